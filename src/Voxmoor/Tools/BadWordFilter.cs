using System.Text;

namespace Voxmoor.Tools;

/// <summary>Finds words that don't belong into a game for children. The server has the last word; this spares players the wait.</summary>
public static class BadWordFilter
{
    private const char Mask = '*';

    // Beginnings of words, in plain small letters.
    private static readonly string[] BadWords =
    [
        "fuck", "shit", "bitch", "bastard", "asshole", "cunt", "whore", "slut", "nigg", "faggot", "motherf",
        "scheiss", "scheiß", "arschloch", "hurensohn", "wichser", "fotze",
        "сука", "хуй", "хуя", "пизд", "блядь", "бляд", "єбан", "ебан", "підар", "пидор",
    ];

    // Digits and signs that stand for letters.
    private static readonly Dictionary<char, char> Disguises = new()
    {
        ['0'] = 'o',
        ['1'] = 'i',
        ['3'] = 'e',
        ['4'] = 'a',
        ['5'] = 's',
        ['7'] = 't',
        ['@'] = 'a',
        ['$'] = 's',
        ['!'] = 'i',
    };

    public static bool ContainsBadWord(string? text) => Find(text ?? "").Any();

    /// <summary>Covers bad words with stars.</summary>
    public static string ReplaceBadWords(string text)
    {
        var covered = new StringBuilder(text);
        foreach (var (start, length) in Find(text))
            for (var i = start; i < start + length; i++)
                covered[i] = Mask;
        return covered.ToString();
    }

    private static IEnumerable<(int Start, int Length)> Find(string text)
    {
        for (var start = 0; start < text.Length; start++)
        {
            if (!IsPart(text[start]))
                continue;
            var end = start;
            while (end < text.Length && IsPart(text[end]))
                end++;
            var word = string.Concat(text[start..end].Select(Plain));
            if (BadWords.Any(bad => word.StartsWith(bad, StringComparison.Ordinal)))
                yield return (start, end - start);
            start = end;
        }
    }

    private static bool IsPart(char c) => char.IsLetterOrDigit(c) || Disguises.ContainsKey(c);

    private static char Plain(char c) => Disguises.GetValueOrDefault(c, char.ToLowerInvariant(c));
}
