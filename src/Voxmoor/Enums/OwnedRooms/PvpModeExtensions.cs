/*
 * Casts PvP modes between game and server by number, which holds only while both enums are
 * numbered alike. Undefined values are logged and become PvpEnabled.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Enums.OwnedRooms;

public static class PvpModeExtensions
{
    public static PvpMode ToPvpMode(this pPvpMode value)
    {
        // Tested after the cast, against the game's members, so a mode known only to the server
        // takes the fallback below.
        if (Enum.IsDefined((PvpMode)value))
            return (PvpMode)value;
        Log.Error("ToPvpMode", new ArgumentOutOfRangeException(nameof(value), value, null));
        return PvpMode.PvpEnabled;
    }

    public static pPvpMode ToPvpMode(this PvpMode value)
    {
        if (Enum.IsDefined(value))
            return (pPvpMode)value;
        Log.Error("ToPvpMode PvpMode", new ArgumentOutOfRangeException(nameof(value), value, null));
        return pPvpMode.PvpEnabled;
    }
}
