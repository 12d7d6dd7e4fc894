/*
 * Casts mob modes between game and server by number, which holds only while both enums are
 * numbered alike. Undefined values are logged and become the mode with mobs enabled.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Enums.OwnedRooms;

public static class MobsModeExtensions
{
    public static MobsMode ToMobsMode(this pMobsMode value)
    {
        // The check is made on the game's enum, so a server value that the game has no member for
        // doesn't get through.
        if (Enum.IsDefined((MobsMode)value))
            return (MobsMode)value;
        Log.Error("ToMobsMode", new ArgumentOutOfRangeException(nameof(value), value, null));
        return MobsMode.AllEnabled;
    }

    public static pMobsMode ToMobsMode(this MobsMode value)
    {
        if (Enum.IsDefined(value))
            return (pMobsMode)value;
        Log.Error("ToMobsMode MobsMode", new ArgumentOutOfRangeException(nameof(value), value, null));
        return pMobsMode.MobsEnabled;
    }
}
