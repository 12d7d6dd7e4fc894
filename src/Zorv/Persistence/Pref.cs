/*
 * Pairs each value type with a setter and a getter that map it to the int, float or string the
 * store can hold. Pref<TType> calls the getter when it is created and again when another store has
 * been opened, and the setter on each set outside test mode. Changing a format here makes values
 * already stored unreadable or read differently.
 */
using System.Globalization;
using System.Numerics;
using GameEngine.Maths;
using GameEngine.Platform;
using Zorv.Extensions;

namespace Zorv.Persistence;

/// <summary>Makes preferences; fixes how each type of value is stored.</summary>
public static class Pref
{
    private const string DateFormat = "O";

    /// <summary>
    /// Looked up on every call, so the delegates below follow a change of store instead of holding
    /// on to the old one.
    /// </summary>
    private static IPreferenceStore Store => Preferences.Store;

    public static Pref<int> Create(string key, int defaultValue) =>
        new(key, defaultValue, static (k, v) => Store.SetInt(k, v), static (k, d) => Store.GetInt(k, d));

    public static Pref<float> Create(string key, float defaultValue) =>
        new(key, defaultValue, static (k, v) => Store.SetFloat(k, v), static (k, d) => Store.GetFloat(k, d));

    public static Pref<string> Create(string key, string defaultValue) =>
        new(key, defaultValue, static (k, v) => Store.SetString(k, v), static (k, d) => Store.GetString(k, d));

    /// <summary>
    /// Stored as 1 or 0; any number other than 0 reads as true.
    /// </summary>
    public static Pref<bool> Create(string key, bool defaultValue) =>
        new(key, defaultValue, static (k, v) => Store.SetInt(k, v ? 1 : 0), static (k, d) => Store.GetInt(k, d ? 1 : 0) != 0);

    /// <summary>
    /// Convert.ToInt32 throws an OverflowException for a member whose number doesn't fit an int.
    /// </summary>
    public static Pref<TIntEnum> Create<TIntEnum>(string key, TIntEnum defaultValue) where TIntEnum : struct, Enum =>
        new(key, defaultValue, static (k, v) => Store.SetInt(k, Convert.ToInt32(v)), ReadEnum);

    /// <summary>
    /// Kept as text, since an int can't hold the full range; text that isn't a number gives the
    /// default.
    /// </summary>
    public static Pref<long> Create(string key, long defaultValue) =>
        new(key, defaultValue,
            static (k, v) => Store.SetString(k, v.ToString(CultureInfo.InvariantCulture)),
            static (k, d) => long.TryParse(Store.GetString(k), CultureInfo.InvariantCulture, out var value) ? value : d);

    public static Pref<DateTime> Create(string key, DateTime defaultValue) =>
        new(key, defaultValue, static (k, v) => Store.SetString(k, v.ToDateTimeString(DateFormat)), ReadDate);

    /// <summary>Alpha isn't stored.</summary>
    public static Pref<Color> Create(string key, Color defaultValue) =>
        new(key, defaultValue,
            static (k, v) => Store.SetString(k, WriteColor(v)),
            static (k, d) => ReadColor(Store.GetString(k, WriteColor(d))));

    /// <summary>
    /// The default takes the same way through text as a stored value, so the getter has just one
    /// format to parse.
    /// </summary>
    public static Pref<Vector2> Create(string key, Vector2 defaultValue) =>
        new(key, defaultValue,
            static (k, v) => Store.SetString(k, v.VectorToSemicolonSeparatedString()),
            static (k, d) => Store.GetString(k, d.VectorToSemicolonSeparatedString()).SemicolonSeparatedStringToVector2());

    // A number that stands for no choice, and so has no name, would stop the game at each start.
    private static TIntEnum ReadEnum<TIntEnum>(string key, TIntEnum defaultValue) where TIntEnum : struct, Enum
    {
        var value = (TIntEnum)Enum.ToObject(typeof(TIntEnum), Store.GetInt(key, Convert.ToInt32(defaultValue)));
        // An undefined number prints as digits, a defined one as its name: for ZorvLogGroup, 9
        // gives "9", which parses, so the default is returned; 2 gives "GUI" and is kept.
        return int.TryParse(value.ToString(), out _) ? defaultValue : value;
    }

    private static DateTime ReadDate(string key, DateTime defaultValue)
    {
        try
        {
            // Without a key there is no text to parse; a damaged text ends in the catch and gives
            // the default as well.
            return Store.HasKey(key) ? Store.GetString(key).FromDateTimeString(DateFormat) : defaultValue;
        }
        catch (FormatException)
        {
            return defaultValue;
        }
    }

    /// <summary>
    /// The invariant culture writes a decimal point whatever the device's language, as Channel
    /// expects when reading.
    /// </summary>
    private static string WriteColor(Color color) =>
        string.Create(CultureInfo.InvariantCulture, $"{color.R};{color.G};{color.B}");

    private static Color ReadColor(string text)
    {
        var parts = text.Split(';');
        // A wrong number of parts gives white, not the preference's default; one unreadable
        // channel only becomes 0, so "1;x;0" reads as 1, 0, 0.
        return parts.Length == 3 ? new Color(Channel(parts[0]), Channel(parts[1]), Channel(parts[2])) : Color.White;
    }

    private static float Channel(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0;
}
