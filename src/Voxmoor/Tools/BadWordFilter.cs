using Voxmoor.Data.Texts;

namespace Voxmoor.Tools;

/// <summary>Finds words that don't belong into a game for children. The server has the last word; this spares players the wait.</summary>
public static class BadWordFilter
{
    public enum ReplaceMode
    {
        /// <summary>Words are read as they are written.</summary>
        Default,

        /// <summary>Digits and signs are read as the letters that they look like.</summary>
        LeetSpeak,
    }

    /// <summary>For players whose language writes no blanks: a stem is also found in the middle of a word.</summary>
    public static bool SimpleCheck { get; set; }

    public static ReplaceMode Mode { get; set; }

    private static BadWordSearch Search => new(InsideWords: SimpleCheck, ReadsDisguises: Mode == ReplaceMode.LeetSpeak);

    public static bool ContainsBadWord(string? text) => Search.FindsAny(text ?? "");

    /// <summary>Covers bad words with stars.</summary>
    public static string ReplaceBadWords(string text) => Search.Cover(text);
}
