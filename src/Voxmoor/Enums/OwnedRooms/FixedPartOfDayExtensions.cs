/*
 * Converts the time of day by shifting its number by one in either direction; a value that doesn't
 * fit is logged and replaced by a fixed one.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Enums.OwnedRooms;

/// <summary>The game's values are one higher than the server's, which can't say "disabled".</summary>
public static class FixedPartOfDayExtensions
{
    public static FixedPartOfDay ToFixedPartOfDay(this pPartOfDay value)
    {
        // The cast binds before the addition, so the server's 0 becomes 0 + 1, which is Day.
        if (Enum.IsDefined(value))
            return (FixedPartOfDay)value + 1;
        Log.Error("FixedPartOfDay", new ArgumentOutOfRangeException(nameof(value), value, null));
        return FixedPartOfDay.Disabled;
    }

    public static pPartOfDay ToFixedPartOfDay(this FixedPartOfDay value)
    {
        // Disabled fails this check too, so it is logged and becomes Day. Evening, 2, becomes the
        // server's 1.
        if (value is >= FixedPartOfDay.Day and <= FixedPartOfDay.Morning)
            return (pPartOfDay)(value - 1);
        Log.Error("ToFixedPartOfDay", new ArgumentOutOfRangeException(nameof(value), value, null));
        return pPartOfDay.Day;
    }
}
