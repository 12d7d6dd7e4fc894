/*
 * Compares the rules that game initializers report with a table kept as text. RulesOf turns an
 * initializer into strings such as "SupportsCraft" or "DeathCameraDelay.0", which is also how the
 * table names its rows, and the columns follow the order of Rooms. One test builds both sets for
 * the listed rooms and accepts no difference; the other checks rooms that the table doesn't cover.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Protocol;
using Xunit;

namespace Voxmoor.Tests.Games;

/// <summary>What each mode switches on and off.</summary>
public sealed class RuleSetTests
{
    /// <summary>Columns: the rooms below. A plus stands for yes. What never applies needs no row.</summary>
    private const string Rules = """
        AllowCannotHitEnemyMessages                     +  +  +  +  +  +  -  +  +
        AllowSystemMessagesOnMapModification            +  +  +  -  +  -  -  -  -
        CanDeactivateIdlePlayer                         +  +  -  -  -  -  -  -  -
        DisableLightRecalculate                         -  -  -  -  -  -  +  -  -
        HasIncreasedPlayerSpeed                         -  -  +  -  -  -  -  -  -
        DeathCameraDelay.0                              +  +  +  +  +  -  +  -  +
        DeathCameraDelay.3000                           -  -  -  -  -  +  -  +  -
        IsEntityInteractionButtonEnabled                +  +  +  -  -  +  -  -  -
        IsFogEnabled                                    +  +  +  +  +  -  +  -  +
        IsSprintAvailable                               +  +  +  -  +  +  +  +  +
        IsBossLevel                                     -  -  -  -  -  -  -  -  +
        IsSurvivalPro                                   -  +  -  -  -  -  -  -  -
        ShouldPushOutOfBlocks                           +  +  +  -  +  +  +  +  +
        ShouldShowGameOverWindow                        -  -  -  -  +  +  +  +  -
        ShowCoordinatesOnDeathWindow                    +  +  -  -  -  -  -  -  -
        StatusEffectParticlesEnabled                    +  +  +  -  +  +  +  +  +
        SupportSpectatorMode                            -  -  -  -  -  +  -  +  -
        SupportsCraft                                   +  +  +  -  -  +  -  +  +
        SupportsUserStats                               -  -  -  -  +  +  +  +  -
        BonusSprite.Kills                               +  +  +  +  -  +  -  +  +
        BonusSprite.Snow                                -  -  -  -  +  -  -  -  -
        BonusSprite.Slime                               -  -  -  -  -  -  +  -  -
        SupportsPipette                                 -  -  +  -  -  -  -  -  -
        HasFreeHomePoints                               -  -  +  -  -  -  -  -  -
        PlayLightningSoundOnPlayerDeath                 -  -  -  -  -  +  -  +  -
        AllowsAdsDuringTeleport                         +  +  +  +  +  +  +  -  +
        CanThrowOutItems                                +  +  +  -  -  +  -  +  +
        DieWindowSettings.All                           +  -  +  -  -  -  +  +  -
        DieWindowSettings.SpawnZone                     -  +  -  +  +  +  -  -  -
        DieWindowSettings.RespawnAtHomePoint            -  +  -  -  -  -  -  -  -
        DieWindowSettings.PlaySurvival                  -  -  -  -  -  -  -  -  +
        DieWindowSettings.RespawnAtDeathPointForMoney   -  -  -  -  -  -  -  -  +
        DieWindowSettings.RespawnAtDeathPointForAds     -  -  -  -  -  -  -  -  +
        DieWindowSettings.InventoryPotion               -  -  -  -  -  -  -  -  +
        EnabledGameMenuButtons.Options                  +  +  +  +  +  +  +  +  +
        EnabledGameMenuButtons.Respawn                  +  +  -  -  -  -  -  -  -
        EnabledGameMenuButtons.KnowledgeBase            +  +  +  +  +  +  +  +  +
        EnabledGameMenuButtons.ReportChunk              +  +  +  -  -  -  -  -  -
        EnabledGameMenuButtons.Map                      -  -  +  -  -  -  -  -  -
        EnabledGameMenuButtons.Leaderboard              -  -  -  -  +  +  +  +  -
        InventoryProtectionEnabled                      +  -  -  -  -  -  -  -  -
        IsAchievementAvailable                          +  -  -  -  -  -  -  -  -
        IsChatAvailable                                 +  +  +  +  +  +  +  +  -
        IsChatBubblesAvailable                          +  +  +  -  +  +  +  +  +
        IsClanButtonActive                              +  +  +  +  +  +  +  +  -
        IsFriendshipAvailable                           +  +  +  +  +  +  +  +  -
        IsHomePointsAvailable                           +  +  +  -  -  -  -  -  -
        IsInventoryButtonActive                         +  +  +  -  -  +  -  +  +
        IsPositionInfoEnabled                           +  +  +  -  -  -  -  -  -
        IsStatusEffectAvailable                         +  +  +  -  -  +  -  +  +
        IsStoreEnabled                                  +  +  +  +  +  +  +  +  +
        IsTeleportEnabled                               +  +  +  -  -  -  -  -  -
        IsTileEntityInteractionDelayEnabled             +  +  +  -  -  -  -  -  -
        IsTradingAvailable                              +  +  -  -  -  -  -  -  -
        IsUserProfileEnabled                            +  +  +  +  +  +  +  +  +
        IsWayPointsAvailable                            +  +  +  -  -  -  -  -  -
        UserInfoTeleportButtonStatus.EnabledForFriends  +  +  -  -  -  -  -  -  -
        UserInfoTeleportButtonStatus.Enabled            -  -  +  -  -  -  -  -  -
        UserInfoTeleportButtonStatus.Disabled           -  -  -  +  +  +  +  +  +
        """;

    /// <summary>
    /// The order is that of the table's columns, so a new room goes in at the same place as its
    /// column, with a sign in every row. Survival and its two room numbers show that the room
    /// matters as well as the type: inventory protection is on in room 2 and off in room 13.
    /// </summary>
    private static readonly (GameType Type, long Room)[] Rooms =
    [
        (GameType.Survival, 2), (GameType.Survival, 13), (GameType.Creative, 1), (GameType.HideAndSeek, 4), (GameType.Spleef, 5),
        (GameType.HungerGames, 6), (GameType.TntRun, 7), (GameType.SkyWars, 8), (GameType.BossBeeQueen, 9),
    ];

    [Fact]
    public void EveryModeHasItsRules()
    {
        var factory = new GameInitializerFactory();
        // Splitting at spaces and dropping the empty parts makes the alignment irrelevant. The
        // name is element 0 and the signs follow from element 1.
        var rows = Rules.Split('\n').Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        // The name takes up element 0, hence the shift by one: Survival in room 2 is column 0 and
        // reads row[1]. A plus there gives an entry such as "(Survival, 2): SupportsCraft". A row
        // with too few signs throws here.
        var changed = Rooms.SelectMany((room, column) => rows.Where(row => row[column + 1] == "+").Select(row => $"{room}: {row[0]}")).ToHashSet();
        // Entries found on both sides cancel out and those on one side stay. A plus for a rule
        // that is off and a rule that is on without a plus are therefore both caught.
        changed.SymmetricExceptWith(Rooms.SelectMany(room =>
            RulesOf(factory.GetGameInitializer(room.Type, new pRoom { Id = room.Room })!).Select(rule => $"{room}: {rule}")));
        // What is left names the room and the rule, so a failure shows which cell of the table
        // disagrees.
        Assert.Empty(changed);
    }

    [Fact]
    public void RoomsChangeSomeRules()
    {
        var factory = new GameInitializerFactory();
        // The flags are compared as a whole, so an extra button fails too. Creative room 1 in the
        // table also has the Map button, which this room with an owner must lack.
        Assert.Equal(GameMenuButtonType.Options | GameMenuButtonType.KnowledgeBase | GameMenuButtonType.ReportChunk,
            factory.GetGameInitializer(GameType.Creative, new pRoom { Id = 99, OwnerId = 5 })!.EnabledGameMenuButtons);
        var other = factory.GetGameInitializer(GameType.Survival, new pRoom { Id = 3 })!;
        // This room takes one rule from each of the survival rooms in the table: no achievements,
        // as in room 13, but protected inventories, as in room 2.
        Assert.Equal((false, true), (other.IsAchievementAvailable, other.InventoryProtectionEnabled));
        // A type can have no initializer, so callers of the factory have to expect null.
        Assert.Null(factory.GetGameInitializer(GameType.OwnedRooms, new pRoom()));
    }

    /// <summary>
    /// Lists what is switched on. A true property gives its name and a false one gives nothing.
    /// Other values are written as text and split at the commas, so a flags value of Options and
    /// Respawn yields two entries, and a delay of 3000 yields "DeathCameraDelay.3000". The
    /// properties of IHUDInitializer are added explicitly because reflection on an interface
    /// doesn't return those it inherits. A null value would throw.
    /// </summary>
    private static IEnumerable<string> RulesOf(IGameInitializer game) =>
        from property in typeof(IGameInitializer).GetProperties().Concat(typeof(IHUDInitializer).GetProperties())
        from rule in property.GetValue(game) switch
        {
            bool isOn => isOn ? [property.Name] : [],
            var value => value!.ToString()!.Split(", ").Select(part => $"{property.Name}.{part}"),
        }
        select rule;
}
