using System.Globalization;
using Voxmoor.Controller.Game;
using Voxmoor.Enums;
using Voxmoor.Protocol;
using Xunit;

namespace Voxmoor.Tests.Games;

/// <summary>What each mode switches on and off.</summary>
public sealed class RuleSetTests
{
    /// <summary>Columns: the rooms below. A plus stands for yes.</summary>
    private const string Rules = """
        AllowCannotHitEnemyMessages           +      +      +      +      +      +      -      +      +
        AllowSystemMessagesOnMapModification  +      +      +      -      +      -      -      -      -
        CanDeactivateIdlePlayer               +      +      -      -      -      -      -      -      -
        DisableLightRecalculate               -      -      -      -      -      -      +      -      -
        HasIncreasedPlayerSpeed               -      -      +      -      -      -      -      -      -
        DeathCameraDelay                      0      0      0      0      0      3000   0      3000   0
        IsEntityInteractionButtonEnabled      +      +      +      -      -      +      -      -      -
        IsFogEnabled                          +      +      +      +      +      -      +      -      +
        IsSprintAvailable                     +      +      +      -      +      +      +      +      +
        IsBossLevel                           -      -      -      -      -      -      -      -      +
        IsSurvivalPro                         -      +      -      -      -      -      -      -      -
        ShouldPushOutOfBlocks                 +      +      +      -      +      +      +      +      +
        ShouldShowGameOverWindow              -      -      -      -      +      +      +      +      -
        ShowCoordinatesOnDeathWindow          +      +      -      -      -      -      -      -      -
        StatusEffectParticlesEnabled          +      +      +      -      +      +      +      +      +
        SupportSpectatorMode                  -      -      -      -      -      +      -      +      -
        SupportsCraft                         +      +      +      -      -      +      -      +      +
        SupportsUserStats                     -      -      -      -      +      +      +      +      -
        BonusSprite                           Kills  Kills  Kills  Kills  Snow   Kills  Slime  Kills  Kills
        SupportsPipette                       -      -      +      -      -      -      -      -      -
        HasFreeHomePoints                     -      -      +      -      -      -      -      -      -
        PlayLightningSoundOnPlayerDeath       -      -      -      -      -      +      -      +      -
        AllowsAdsDuringTeleport               +      +      +      +      +      +      +      -      +
        CanThrowOutItems                      +      +      +      -      -      +      -      +      +
        DieWindowSettings                     47     40     47     32     32     32     47     47     23
        EnabledGameMenuButtons                232    232    202    72     328    328    328    328    72
        InventoryProtectionEnabled            +      -      -      -      -      -      -      -      -
        IsAchievementAvailable                +      -      -      -      -      -      -      -      -
        IsChatAvailable                       +      +      +      +      +      +      +      +      -
        IsChatBubblesAvailable                +      +      +      -      +      +      +      +      +
        IsClanButtonActive                    +      +      +      +      +      +      +      +      -
        IsFriendshipAvailable                 +      +      +      +      +      +      +      +      -
        IsHomePointsAvailable                 +      +      +      -      -      -      -      -      -
        IsInventoryButtonActive               +      +      +      -      -      +      -      +      +
        IsPositionInfoEnabled                 +      +      +      -      -      -      -      -      -
        IsStatusEffectAvailable               +      +      +      -      -      +      -      +      +
        IsStoreEnabled                        +      +      +      +      +      +      +      +      +
        IsTeleportEnabled                     +      +      +      -      -      -      -      -      -
        IsTileEntityInteractionDelayEnabled   +      +      +      -      -      -      -      -      -
        IsTradingAvailable                    +      +      -      -      -      -      -      -      -
        IsUserProfileEnabled                  +      +      +      +      +      +      +      +      +
        IsWayPointsAvailable                  +      +      +      -      -      -      -      -      -
        UserInfoTeleportButtonStatus          2      2      3      1      1      1      1      1      1
        """;

    private static readonly (GameType Type, long Room)[] Rooms =
    [
        (GameType.Survival, 2), (GameType.Survival, 13), (GameType.Creative, 1), (GameType.HideAndSeek, 4), (GameType.Spleef, 5),
        (GameType.HungerGames, 6), (GameType.TntRun, 7), (GameType.SkyWars, 8), (GameType.BossBeeQueen, 9),
    ];

    [Fact]
    public void EveryModeHasItsRules()
    {
        var factory = new GameInitializerFactory();
        var games = Rooms.Select(room => factory.GetGameInitializer(room.Type, new pRoom { Id = room.Room })!).ToArray();
        var rows = Rules.Split('\n');
        Assert.Equal(43, rows.Length);
        foreach (var row in rows)
        {
            var words = row.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var property = typeof(IGameInitializer).GetProperty(words[0]) ?? typeof(IHUDInitializer).GetProperty(words[0])!;
            Assert.Equal(words[1..], games.Select(game => Write(property.GetValue(game)!)));
        }
    }

    [Fact]
    public void RoomsChangeSomeRules()
    {
        var factory = new GameInitializerFactory();
        Assert.Equal("200", Write(factory.GetGameInitializer(GameType.Creative, new pRoom { Id = 99, OwnerId = 5 })!.EnabledGameMenuButtons));
        var other = factory.GetGameInitializer(GameType.Survival, new pRoom { Id = 3 })!;
        Assert.Equal((false, true), (other.IsAchievementAvailable, other.InventoryProtectionEnabled));
        Assert.Null(factory.GetGameInitializer(GameType.OwnedRooms, new pRoom()));
    }

    private static string Write(object value) => value switch
    {
        bool isOn => isOn ? "+" : "-",
        Enum flags => Convert.ToInt32(flags, CultureInfo.InvariantCulture).ToString(CultureInfo.InvariantCulture),
        _ => value.ToString()!,
    };
}
