/*
 * Turns a GameType into the forms that the protocol, the game rules and the windows need, without
 * keeping any state. The two lookups treat an unlisted type differently: the protocol mapping
 * throws, while the name lookup logs an error and returns normally.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Enums;

public static class GameTypeExtensions
{
    /// <summary>
    /// OwnedRooms has no arm, so it ends in the exception just like an undefined number.
    /// </summary>
    public static pGameMode ToProtoGameMode(this GameType gameType) => gameType switch
    {
        GameType.Survival => pGameMode.Survival,
        GameType.Creative => pGameMode.Creative,
        GameType.HideAndSeek => pGameMode.HideAndSeek,
        GameType.Spleef => pGameMode.Spleef,
        GameType.HungerGames => pGameMode.HungerGames,
        GameType.TntRun => pGameMode.TntRun,
        GameType.SkyWars => pGameMode.SkyWars,
        GameType.BossBeeQueen => pGameMode.BossBeeQueen,
        _ => throw new ArgumentOutOfRangeException(nameof(gameType), gameType, null)
    };

    /// <summary>Games in which names shine through walls.</summary>
    public static bool IsSupportOverlayNicknames(this GameType gameType) =>
        gameType is >= GameType.Spleef and <= GameType.SkyWars;

    /// <summary>
    /// Shares the range test, which relies on the enum's numbers: 4 to 7 pass, while HideAndSeek
    /// (3) and BossBeeQueen (8) do not.
    /// </summary>
    public static bool IsSupportLeaderboards(this GameType gameType) => gameType.IsSupportOverlayNicknames();

    public static bool IsSurvival(this GameType gameType) => gameType == GameType.Survival;

    /// <summary>Mini-games have no name here: theirs come with the configuration.</summary>
    public static string ToLocalizedString(this GameType gameType)
    {
        switch (gameType)
        {
            case GameType.Survival:
                return LangResources.Common.SurvivalMode;
            case GameType.Creative:
                return LangResources.Common.CreativeMode;
            case GameType.OwnedRooms:
                return LangResources.OwnedRooms.Name;
            default:
                Log.Error("ToLocalizedString", new ArgumentOutOfRangeException(nameof(gameType), gameType, null));
                return "";
        }
    }
}
