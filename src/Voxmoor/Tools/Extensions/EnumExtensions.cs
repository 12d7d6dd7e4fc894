using System.Collections.Frozen;

namespace Voxmoor.Tools.Extensions;

public static partial class EnumExtensions
{
    /// <summary>
    /// The member's name, without building it anew. A value that isn't declared gives its decimal number: a newer server
    /// may send one.
    /// </summary>
    public static string FastToString<T>(this T value) where T : struct, Enum => EnumStrings<T>.GetEnumString(value);

    /// <summary>The declared members whose bits are all set; a member 0 always is.</summary>
    public static List<T> ConvertFlagsToList<T>(this T flags) where T : struct, Enum =>
        [.. Enum.GetValues<T>().Where(member => flags.HasFlag(member))];

    public static T EnumGetRandomItem<T>() where T : struct, Enum => Tools.GetRandomItem(Enum.GetValues<T>());

    public static IEnumerable<TEnum> GetValues<TEnum>()
    {
        if (!typeof(TEnum).IsEnum)
            throw new ArgumentException(null);
        return (TEnum[])Enum.GetValues(typeof(TEnum));
    }

    /// <param name="eEnum">Only names the type.</param>
    /// <param name="skipNone">Leaves out the member 0.</param>
    public static List<T> GetValues<T>(this T eEnum, bool skipNone) where T : struct, Enum
    {
        var values = Enum.GetValues<T>().ToList();
        if (skipNone)
            values.Remove(default);
        return values;
    }

    public static class EnumStrings<T> where T : struct, Enum
    {
        private static readonly FrozenDictionary<T, string> EnumDict =
            Enum.GetValues<T>().ToFrozenDictionary(static value => value, static value => value.ToString());

        public static string GetEnumString(T enumValue) =>
            EnumDict.TryGetValue(enumValue, out var name) ? name : enumValue.ToString("D");
    }
}
