/*
 * Maps configuration flags to a single GameType and tests them for groups of creative games. The
 * mapping compares the whole value, while the Has methods test bits, so a combination can pass the
 * tests and still have no game type.
 */
namespace Voxmoor.Enums;

public static class GlobalGameTypeExtensions
{
    /// <summary>
    /// The mask is 2 + 4 + 64 = 70.
    /// </summary>
    private const GlobalGameType MultiplayerCreative =
        GlobalGameType.CreativeRentable | GlobalGameType.CreativeRenewable | GlobalGameType.CreativeEarth;

    /// <summary>Only single kinds of game have a game type; groups and combinations have none.</summary>
    public static GameType ToGameType(this GlobalGameType value) => FindGameType(value) ??
        throw new ArgumentOutOfRangeException(nameof(value), value, null);

    /// <summary>
    /// Survival with Spleef is 1 + 256 = 257, which equals no arm and gives null.
    /// </summary>
    public static GameType? FindGameType(this GlobalGameType value) => value switch
    {
        GlobalGameType.Survival or GlobalGameType.SurvivalPro => GameType.Survival,
        GlobalGameType.CreativeRentable or GlobalGameType.CreativeRenewable or GlobalGameType.CreativeEarth => GameType.Creative,
        GlobalGameType.OwnedRooms => GameType.OwnedRooms,
        GlobalGameType.HideAndSeek => GameType.HideAndSeek,
        GlobalGameType.Spleef => GameType.Spleef,
        GlobalGameType.HungerGames => GameType.HungerGames,
        GlobalGameType.TntRun => GameType.TntRun,
        GlobalGameType.SkyWars => GameType.SkyWars,
        GlobalGameType.BossBeeQueen => GameType.BossBeeQueen,
        _ => null
    };

    public static bool HasOwnedRooms(this GlobalGameType value) => (value & GlobalGameType.OwnedRooms) != 0;

    public static bool HasGlobalMultiplayerCreative(this GlobalGameType value) => (value & MultiplayerCreative) != 0;

    /// <summary>
    /// OwnedRooms (32) shares no bit with the mask of 70, so it needs its own test here.
    /// </summary>
    public static bool HasCreative(this GlobalGameType value) => value.HasGlobalMultiplayerCreative() || value.HasOwnedRooms();
}
