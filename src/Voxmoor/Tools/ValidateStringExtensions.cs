namespace Voxmoor.Tools;

public static class ValidateStringExtensions
{
    /// <summary>The place of the first character that a name can't have; −1 for none.</summary>
    public static int ValidateText(this string input) => input.ValidateText(UserTextValidator.IsValidNameSymbol);

    public static int ValidateText(this string input, Func<char, bool> validationSymbolFunction)
    {
        for (var i = 0; i < input.Length; i++)
        {
            if (!validationSymbolFunction(input[i]))
                return i;
        }

        return -1;
    }
}
