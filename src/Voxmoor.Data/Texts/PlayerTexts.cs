namespace Voxmoor.Data.Texts;

/// <summary>What players may write, whatever their language.</summary>
public static class PlayerTexts
{
    private static readonly BadWordSearch Search = new(InsideWords: false, ReadsDisguises: true);

    /// <summary>Letters, digits, blanks and a few marks: nothing that a label could take for more than text.</summary>
    public static bool IsNameSymbol(char symbol) => char.IsLetterOrDigit(symbol) || symbol is '\'' or '-' or '.' or '`' or ' ';

    public static bool HasBadWord(string text) => Search.FindsAny(text);

    public static string CoverBadWords(string text) => Search.Cover(text);
}
