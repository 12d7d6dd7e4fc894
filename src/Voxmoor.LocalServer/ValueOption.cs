using System.CommandLine;

namespace Voxmoor.LocalServer;

/// <summary>An option of a program. A wrong value is answered with what the option means; of several values the last one counts.</summary>
/// <typeparam name="T">Null is no value.</typeparam>
public sealed class ValueOption<T> : Option<T>
{
    /// <param name="read">Null for what it can't understand.</param>
    public ValueOption(string name, string value, string meaning, Func<string, T?> read) : base(name)
    {
        HelpName = value;
        Description = meaning;
        AllowMultipleArgumentsPerToken = true;
        CustomParser = given =>
        {
            var text = given.Tokens[^1].Value;
            try
            {
                // An option whose value was forgotten gets the next option.
                if (text.Length > 0 && !text.StartsWith("--", StringComparison.Ordinal) && read(text) is { } known)
                    return known;
                given.AddError($"Can't understand {name} {text}. {value}: {meaning}");
            }
            catch (Exception e) when (e is FormatException or IOException or UnauthorizedAccessException)
            {
                given.AddError(e.Message);
            }

            return default;
        };
    }
}
