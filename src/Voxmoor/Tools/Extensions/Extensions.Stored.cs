using System.Globalization;

namespace Voxmoor.Tools.Extensions;

// Small values as text, in the forms in which preferences and settings keep them.
public static partial class Extensions
{
    public static List<string> FromSemicolonSeparatedStringToList(this string str, bool removeEmpty = false) =>
        [.. str.Split(';', removeEmpty ? StringSplitOptions.RemoveEmptyEntries : StringSplitOptions.None)];

    public static string ToSemicolonSeparatedString<T>(this IEnumerable<T>? list)
    {
        if (list != null)
            return string.Join(';', list);
        Log.Error("ToSemicolonSeparatedString", new ArgumentNullException(nameof(list)));
        return "";
    }

    public static string ToSemicolonSeparatedString<TK, TV>(this IDictionary<TK, TV>? dictionary)
    {
        if (dictionary != null)
            return string.Join(';', dictionary.Select(entry => $"{entry.Key}|{entry.Value}"));
        Log.Error("ToSemicolonSeparatedString", new ArgumentNullException(nameof(dictionary)));
        return "";
    }

    /// <summary>Reads entries of two numbers, of a long number and a truth value, or of two texts; skips malformed ones.</summary>
    public static T FromSemicolonSeparatedStringToDictionary<T, TK, TV>(this string? str) where T : IDictionary<TK, TV>, new()
    {
        var result = new T();
        foreach (var part in (str ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            var pieces = part.Split('|');
            if (pieces.Length != 2)
            {
                Log.Warn("Can't parse FromSemicolonSeparatedStringToDictionary kvp.Length != 2");
            }
            else if (result is IDictionary<int, int> numbers)
            {
                if (TryReadInt(pieces[0], out var key) && TryReadInt(pieces[1], out var value))
                    numbers.Add(key, value);
                else
                    Log.Warn("Can't parse FromSemicolonSeparatedStringToDictionary typeof(TK) == typeof(int) && typeof(TV) == typeof(int)");
            }
            else if (result is IDictionary<long, bool> flags)
            {
                if (TryReadLong(pieces[0], out var key) && bool.TryParse(pieces[1], out var value))
                    flags.Add(key, value);
                else
                    Log.Warn("Can't parse FromSemicolonSeparatedStringToDictionary typeof(TK) == typeof(long) && typeof(TV) == typeof(bool)");
            }
            else
            {
                try
                {
                    result.Add((TK)(object)pieces[0], (TV)(object)pieces[1]);
                }
                catch (Exception e)
                {
                    Log.Error("FromSemicolonSeparatedStringToDictionary", e);
                }
            }
        }

        return result;
    }

    /// <summary>Reads entries of a number and a couple of text and number, such as "1|host:443"; skips malformed ones.</summary>
    public static Dictionary<TKey, Couple<TValueFirst, TValueSecond>> FromSemicolonSeparatedStringToCoupleDictionary<TKey, TValueFirst, TValueSecond>(
        this string str) where TKey : notnull
    {
        var result = new Dictionary<TKey, Couple<TValueFirst, TValueSecond>>();
        if (result is not Dictionary<int, Couple<string, int>> addresses)
            return result;
        foreach (var part in str.Split(';'))
        {
            var pieces = part.Split('|');
            if (pieces.Length != 2)
                continue;
            var couple = new Couple<string, int>();
            if (couple.Parse(pieces[1]) && TryReadInt(pieces[0], out var key))
                addresses.Add(key, couple);
            else
                Loggers.GameConfiguration.Error($"Can't parse FromSemicolonSeparatedStringToCoupleDictionary {str}");
        }

        return result;
    }

    /// <summary>
    /// Reads int or long numbers. An empty piece before a number is its minus sign ("1--5" is 1 and −5); what is no
    /// number is skipped, so that one bad entry doesn't cost the whole list.
    /// </summary>
    public static List<T> FromHyphenSeparatedStringToList<T>(this string str)
    {
        var result = new List<T>();
        if (result is not List<int> and not List<long>)
            throw new NotSupportedException("Unsupported type");
        var negative = false;
        foreach (var piece in str.Split('-'))
        {
            var text = negative ? "-" + piece : piece;
            negative = piece.Length == 0;
            if (negative)
                continue;
            if (result is List<int> ints && TryReadInt(text, out var number))
                ints.Add(number);
            else if (result is List<long> longs && TryReadLong(text, out var longNumber))
                longs.Add(longNumber);
            else
                Log.Warn($"Skipped \"{text}\" in a list of numbers");
        }

        return result;
    }

    public static string ToHyphenSeparatedString<T>(this IEnumerable<T> value) => string.Join('-', value);

    /// <summary>Of enumeration values only the declared ones are written.</summary>
    public static string ToJoinString<T>(this IEnumerable<T> source, string separator)
    {
        ArgumentNullException.ThrowIfNull(source);
        ArgumentNullException.ThrowIfNull(separator);
        return string.Join(separator, typeof(T).IsEnum
            ? source.Where(item => Enum.IsDefined(typeof(T), item!)).Select(item => item!.ToString())
            : source.Select(item => item?.ToString()));
    }

    /// <summary>"r;g;b" without alpha.</summary>
    public static string Color2String(this Color value) =>
        string.Create(CultureInfo.InvariantCulture, $"{value.R};{value.G};{value.B}");

    // No extension methods: the framework's own of the same names write the same text.

    public static string VectorToSemicolonSeparatedString(Vector3 vector) => VectorExtensions.VectorToSemicolonSeparatedString(vector);

    public static string VectorToSemicolonSeparatedString(Vector2 vector) => VectorExtensions.VectorToSemicolonSeparatedString(vector);

    public static Vector3 SemicolonSeparatedStringToVector3(string sVector) => VectorExtensions.Read(sVector, Loggers.Tools.Error);

    public static Vector2 SemicolonSeparatedStringToVector2(string sVector)
    {
        var vector = SemicolonSeparatedStringToVector3(sVector);
        return new Vector2(vector.X, vector.Y);
    }

    private static bool TryReadInt(string text, out int value) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);

    private static bool TryReadLong(string text, out long value) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);
}
