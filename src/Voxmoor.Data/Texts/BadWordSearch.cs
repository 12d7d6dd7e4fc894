using System.Text;

namespace Voxmoor.Data.Texts;

/// <summary>Finds words that don't belong into a game for children.</summary>
/// <param name="InsideWords">Whether a stem is also found in the middle of a word.</param>
/// <param name="ReadsDisguises">Whether digits and signs are read as the letters that they look like.</param>
public sealed record BadWordSearch(bool InsideWords, bool ReadsDisguises)
{
    private const char Mask = '*';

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

    public bool FindsAny(string text) => Find(text).Any();

    /// <summary>Covers bad words with stars.</summary>
    public string Cover(string text)
    {
        var covered = new StringBuilder(text);
        foreach (var (start, length) in Find(text))
        {
            for (var i = start; i < start + length; i++)
                covered[i] = Mask;
        }

        return covered.ToString();
    }

    private IEnumerable<(int Start, int Length)> Find(string text)
    {
        var plain = string.Concat(text.Select(Plain));
        for (var start = 0; start < text.Length; start++)
        {
            if (LengthOfBadWord(text, plain, start) is var length and > 0)
            {
                yield return (start, length);
                start += length - 1;
            }
        }
    }

    /// <returns>0 when none begins there.</returns>
    private int LengthOfBadWord(string text, string plain, int start)
    {
        if (Array.Find(BadWords.Unspaced, BeginsHere) is { } unspaced)
            return unspaced.Length;
        var beginsWord = start == 0 || !IsSpacedLetter(text[start - 1]);
        if (beginsWord && Array.Find(BadWords.Words, word => BeginsHere(word) && EndOfWord(start + word.Length) == start + word.Length) is { } whole)
            return whole.Length;
        return (beginsWord || InsideWords) && Array.Find(BadWords.Stems, BeginsHere) is { } stem ? EndOfWord(start + stem.Length) - start : 0;

        bool BeginsHere(string word) => plain.AsSpan(start).StartsWith(word);

        int EndOfWord(int from)
        {
            while (from < text.Length && IsSpacedLetter(text[from]))
                from++;
            return from;
        }
    }

    /// <summary>Latin, Greek and Cyrillic letters, whose words stand between blanks and signs.</summary>
    private static bool IsSpacedLetter(char c) => char.IsLetter(c) && c < '\u0530';

    private char Plain(char c) => ReadsDisguises && Disguises.TryGetValue(c, out var letter) ? letter : char.ToLowerInvariant(c);
}
