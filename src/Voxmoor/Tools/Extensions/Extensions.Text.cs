using System.Text;
using System.Text.RegularExpressions;

namespace Voxmoor.Tools.Extensions;

public static partial class Extensions
{
    public const string AlphaNumeric = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789";

    private static readonly string[] RomanNumerals = ["", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X"];

    /// <summary>"HELLO_big world" gives "HelloBigWorld"; a text of separators only gives none.</summary>
    public static string? ToCamelCase(this object objString)
    {
        var text = objString.ToString() ?? "";
        if (text.Length <= 1)
            return text;
        var words = LowerWords(text);
        return words.Length == 0 ? null : string.Concat(words.Select(UpperFirst));
    }

    /// <summary>"OPEN_GL" gives "Open Gl", or "Open GL" when the list holds "gl".</summary>
    public static string? CapitalizeEachFirstLetter(this object objString, ICollection<string>? leftUppercaseWordsList = null)
    {
        var text = objString.ToString() ?? "";
        if (text.Length < 2)
            return text;
        var words = LowerWords(text);
        return words.Length == 0 ? null : string.Join(' ', words.Select(word =>
            leftUppercaseWordsList?.Contains(word) == true ? word.ToUpperInvariant() : UpperFirst(word)));
    }

    public static string SplitByCapitalLetter(this string input) => SplitByCapitalLetterRegex().Replace(input, " ");

    public static string FromCamelCaseToSnakeCase(this string s)
    {
        var text = new StringBuilder(s.Length + 8);
        for (var i = 0; i < s.Length; i++)
        {
            if (i > 0 && char.IsUpper(s[i]))
                text.Append('_');
            text.Append(s[i]);
        }

        return text.ToString();
    }

    public static string FromCamelCaseToLowerSnakeCase(this string s) => s.FromCamelCaseToSnakeCase().ToLowerInvariant();

    public static string FromCamelCaseToUpperSnakeCase(this string s) => s.FromCamelCaseToSnakeCase().ToUpperInvariant();

    /// <summary>For 0 (an empty text) to 10.</summary>
    public static string ToRoman(this int number)
    {
        if (RomanNumerals.InBounds(number))
            return RomanNumerals[number];
        Log.Error("ToRoman", new ArgumentOutOfRangeException(nameof(number), number, "insert value between 1 and 10"));
        return "";
    }

    public static string RandomName(string symbols, byte len) =>
        string.Create(len, symbols, static (text, from) =>
        {
            for (var i = 0; i < text.Length; i++)
                text[i] = from[Random.Shared.Next(from.Length)];
        });

    public static string RandomAlphaNumericName(byte len) => RandomName(AlphaNumeric, len);

    /// <summary>A colour tag for labels: "[FF7F00]".</summary>
    public static string ToHex(this Color color) =>
        $"[{(int)(color.R * 255):X2}{(int)(color.G * 255):X2}{(int)(color.B * 255):X2}]";

    private static string[] LowerWords(string text) =>
        text.ToLowerInvariant().Split(['_', ' '], StringSplitOptions.RemoveEmptyEntries);

    private static string UpperFirst(string word) => char.ToUpperInvariant(word[0]) + word[1..];

    [GeneratedRegex("(?<=[A-Z])(?=[A-Z][a-z])|(?<=[^A-Z])(?=[A-Z])|(?<=[A-Za-z])(?=[^A-Za-z])")]
    private static partial Regex SplitByCapitalLetterRegex();
}
