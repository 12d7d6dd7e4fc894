namespace Zorv.Extensions;

/// <summary>Bit operations on flag enumerations.</summary>
public static class EnumExtensions
{
    /// <summary>Whether every bit of the flag is set; a flag of 0 always is.</summary>
    public static bool Has<EnumType>(this EnumType value, EnumType flag) where EnumType : struct, Enum => value.HasFlag(flag);

    public static EnumType Add<EnumType>(this EnumType value, EnumType flags) where EnumType : struct, Enum =>
        Cast<EnumType>(value.ToULong() | flags.ToULong());

    public static EnumType Remove<EnumType>(this EnumType value, EnumType flags) where EnumType : struct, Enum =>
        Cast<EnumType>(value.ToULong() & ~flags.ToULong());

    public static EnumType Toggle<EnumType>(this EnumType value, EnumType flags) where EnumType : struct, Enum =>
        Cast<EnumType>(value.ToULong() ^ flags.ToULong());

    /// <summary>Refuses negative values with an overflow error.</summary>
    public static ulong ToULong(this Enum value) => Convert.ToUInt64(value);

    public static EnumType Cast<EnumType>(ulong res) where EnumType : struct, Enum =>
        (EnumType)Enum.ToObject(typeof(EnumType), res);
}
