/*
 * Tabulates the shared rooms: RoomList looks one up by Id, then derives its land and rules from
 * Mode, or from Id where modes coincide.
 */
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>The rooms that everybody shares, under the numbers that clients know them by.</summary>
internal sealed record RoomKind(long Id, string Name, pGameMode Mode)
{
    /// <summary>
    /// Survival and SurvivalPro share one mode, so only these numbers tell them apart.
    /// </summary>
    public const long Creative = 1, Survival = 2, Boss = 11, SurvivalPro = 13;

    /// <summary>Its rooms live for one round each.</summary>
    public bool HasRounds => Mode is not (pGameMode.Creative or pGameMode.Survival);

    /// <summary>
    /// Hide and Seek and Bee Queen have rounds but no leaderboard.
    /// </summary>
    public bool HasLeaderboard => Mode is pGameMode.Spleef or pGameMode.HungerGames or pGameMode.TntRun or pGameMode.SkyWars;

    /// <summary>
    /// Ids must be unique, or RoomList's constructor throws; they also shift the land's seed, 4 by
    /// 3 * 7919.
    /// </summary>
    public static readonly IReadOnlyList<RoomKind> Shared =
    [
        new(Creative, "Creative", pGameMode.Creative),
        new(Survival, "Survival", pGameMode.Survival),
        new(4, "Hide and Seek", pGameMode.HideAndSeek),
        new(6, "Spleef", pGameMode.Spleef),
        new(7, "Hunger Games", pGameMode.HungerGames),
        new(9, "TNT Run", pGameMode.TntRun),
        new(10, "Sky Wars", pGameMode.SkyWars),
        new(Boss, "Bee Queen", pGameMode.BossBeeQueen),
        new(SurvivalPro, "Survival Pro", pGameMode.Survival),
    ];
}
