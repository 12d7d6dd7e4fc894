/*
 * Plays the round games and the boss fight from entering to the reward, with the real client as
 * one player and bare protocol connections as the others. Start launches a game whose server uses
 * shortened or stretched phases, Enter leads into an arena, and Walk and Attack steer the player
 * by keys and mouse. Health, roles and lost connections are forced on the server where play would
 * be slow or left to chance. Rewards are checked with Coins, which asks the server's own loop for
 * the balance and so needs a player who has logged in.
 */
using System.Numerics;
using GameEngine.Input;
using GameEngine.Scene;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Rounds;
using Voxmoor.Model.Map;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.Tests.Layout;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

/// <summary>Each small game and the boss fight, played to its end. The other players speak the bare protocol.</summary>
public sealed class SmallGameTests
{
    /// <summary>
    /// The phases set to 600 don't end by themselves during a test, and the small values hurry
    /// through the others. A test that needs a phase to run out, or more time in it, overrides that
    /// one value.
    /// </summary>
    private static readonly RoundTimes Quick = new() { Lonely = 600, Countdown = 0, Hiding = 1, Seeking = 600, ZoneStep = 600, Farewell = 4, Looting = 4 };

    [Fact]
    public async Task SpleefIsLostThroughTheFloorAndANewGameHasItWholeAgain()
    {
        using var game = Start(Quick);
        Enter(game, GameType.Spleef);
        game.Until(() => game.Reads("Waiting for a second player"), "the wait");
        await using var rival = game.Join("rival");
        game.Until(() => game.Reads("Players left: 2"), "the start");
        // Read once the round has begun, when the player stands where he will dig. The same cell
        // is checked again in the next game.
        var hole = game.Get<IPlayerController>().Position3I + Vector3i.Down;

        game.Robot.Look(0, -2000);
        // The button stays down, so the digging goes on until the floor is gone and the player has
        // fallen out of the round.
        InputQueue.Press(MouseButton.Left);
        game.Until(() => game.Reads("The winner is"), "the end");
        InputQueue.Release(MouseButton.Left);
        Assert.True(game.Robot.Sees("SpectateButtonOff"));
        Assert.Equal(0, game.Get<IMap>().GetBlockData(hole).Id);

        var coins = Coins(game);
        game.Robot.Click("NewGameButton");
        game.Until(() => game.Reads("Waiting for a second player"), "the next wait");
        // Both are checked in the new game: the dug cell is snow again, and the coins of the lost
        // round have been paid since the click.
        Assert.Equal((Ids.SnowBlockId, coins + Round.RewardCoins), (game.Get<IMap>().GetBlockData(hole).Id, Coins(game)));
    }

    [Fact]
    public void APlayerWhoStandsStillInTntRunFallsAndAPracticePaysNothing()
    {
        // With so short a wait for a second player the round starts alone, as a practice.
        using var game = Start(Quick with { Lonely = 1 });
        var coins = Coins(game);
        Enter(game, GameType.TntRun);
        game.Until(() => game.Reads("Practice: no reward"), "the start");
        // The jumps are a stack in the first slot, and its size falling below 5 shows that one was
        // used. Space is pressed at each try, because a single press need not make a double jump.
        game.Until(() =>
        {
            game.Robot.Press(Key.Space);
            return game.OnServer(player => player.Inventory[0].Size) < 5;
        }, "a double jump");

        game.Until(() => game.Robot.Sees("GameOverView"), "the end");
        Assert.False(game.Robot.Sees("RewardButton"));
        game.Robot.Click("ExitButton");
        game.ToMenu();
        Assert.Equal(coins, Coins(game));
    }

    [Fact]
    public async Task HungerGamesAreWonByOutlastingTheOtherInTheDangerZone()
    {
        using var game = Start(Quick with { ZoneStep = 1 });
        Enter(game, GameType.HungerGames);
        game.Until(() => SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Transform>())
            .Any(part => part is { SceneObject.Name: "Left", Parent.SceneObject.Name: "SpawnZoneHighlighter" }), "the wall of light");
        await using var rival = game.Join("rival");
        game.Until(() => game.Reads("Players left: 2"), "the start");
        // Leaves the rival 5 of full health, so the zone that hurts both finishes him first.
        game.OnServer(player => player.Room.Players[rival.Id].Vitals.Hurt(Vitals.Most - 5, pDamageType.Potion));

        game.Until(() => game.Reads("You won!"), "the end");
        // The winner's own chunk must be dangerous too, which shows that he outlasted the other
        // and did not just stand outside the zone.
        Assert.Equal(ChunkDangerType.Dangerous, game.Get<IMap>().GetChunk(game.Get<IPlayerController>().ChunkPosition).ChunkDangerType);
        var coins = Coins(game);
        game.Robot.Click("RewardButton");
        game.Until(() => Coins(game) == coins + Round.WinnerCoins, "the reward");
    }

    [Fact]
    public async Task AVideoDoublesTheWinnersReward()
    {
        using var game = Start(Quick);
        Enter(game, GameType.HungerGames);
        await using var rival = game.Join("rival");
        game.Until(() => game.Reads("Players left: 2"), "the start");
        // Twice the full health ends the rival at once, since this test is about the reward and
        // not the fight.
        game.OnServer(player => player.Room.Players[rival.Id].Vitals.Hurt(2 * Vitals.Most, pDamageType.Potion));

        game.Until(() => game.Reads("You won!"), "the end");
        var coins = Coins(game);
        game.Robot.Click("DoubleRewardButton");
        // Waits for any change and compares afterwards, so a reward paid only once fails with both
        // numbers.
        game.Until(() => Coins(game) != coins, "the reward");
        Assert.Equal(coins + 2 * Round.WinnerCoins, Coins(game));
    }

    [Fact]
    public async Task APlayerWhoFallsOffHisSkyIslandWatchesTheRestOfTheRound()
    {
        // The countdown leaves time for the second rival to join after the first.
        using var game = Start(Quick with { Countdown = 4 });
        Enter(game, GameType.SkyWars);
        var coins = Coins(game);
        await using var first = game.Join("first");
        // With three in the round it goes on after the player's fall, so there is something left
        // to watch.
        await using var second = game.Join("second");
        game.Until(() => game.Reads("Players left: 3"), "the start");
        var player = game.Get<IPlayerController>();
        var height = player.Position.Y;

        Walk(game, () => !player.IsAlive, "the fall");
        game.Robot.Click("SpectateButton");
        // The fall took him far below, so being back near the starting height shows that the view
        // has moved up to the islands.
        game.Until(() => player.SpectatorModeEnabled && player.Position.Y > height - 1, "the view of the islands");
        LayoutCheck.AssertTopViewIsWhole(game);
        // Who watches has no buttons, and their keys do nothing.
        game.Robot.Press(Key.Digit2);
        game.Robot.Press(Key.E);
        Assert.Equal(0, player.CurrentSlot);
        var (lookout, yaw) = (player.Position, player.CurrentRotationY);
        game.Robot.Look(300, 0);
        Assert.NotEqual(yaw, player.CurrentRotationY);
        // Walking keys move the watcher as well, here by more than 3 from where he was placed.
        Walk(game, () => Vector3.Distance(player.Position, lookout) > 3, "the flight");

        InputQueue.Press(Key.LeftControl);
        game.Robot.Click("LeaveButton/Button");
        InputQueue.Release(Key.LeftControl);
        game.Robot.Click("SpectateButton");
        game.Until(() => player.SpectatorModeEnabled, "the view once more");

        game.OnServer(known => known.Session.Connection.Close());
        game.Robot.Click("SpectateButton");
        // Both rivals must be known to the client again, though it joined them over a new
        // connection.
        game.Until(() => game.Get<IEntityViewService>().Enemies.Count == 2, "the others after a lost connection");
        var clock = Clock();
        game.Until(() => Clock() != clock, "the clock");

        // Of the two still playing one gives up, which makes the second the winner.
        game.Meanwhile(() => first.Send(new pSuicideAction()));
        game.Until(() => game.Reads($"The winner is Player{second.Id}"), "the end");

        game.Robot.Click("ExitButton");
        // The player has left before the payment is checked, so the reward must reach him outside
        // the map.
        game.Until(() => SharedMapContext.Instance == null && Coins(game) == coins + Round.RewardCoins, "the reward, off the map");

        string? Clock() => game.Texts.Split('\n').FirstOrDefault(line => line.StartsWith("Time: "));
    }

    [Fact]
    public async Task ASeekerHitsTheFalseBlockAndGoesOnToTheNextRound()
    {
        using var game = Start(Quick);
        Enter(game, GameType.HideAndSeek);
        // Chosen before the other joins, so the player is sure to be the seeker when the round is
        // made up.
        game.OnServer(player => ((HideAndSeek)player.Room.Games).Volunteer(player));
        await using var hider = game.Join("hider");
        game.Until(() => game.Reads("You are a seeker") && game.Reads("Time left"), "the search");
        var others = game.Get<IEntityViewService>().Enemies;
        // The hider is looked up by id at each try, as he may not be known to the client yet.
        game.Until(() => others.GetValueOrDefault(hider.Id) is { Enemy.IsInBlockBody: true }, "the disguise");
        var coins = Coins(game);

        Attack(game, () => others.GetValueOrDefault(hider.Id)?.Enemy.Position, () => game.Reads("The seekers have won"));
        game.Until(() => game.Reads("Waiting for a second player"), "the next round");
        Assert.Equal(coins + Round.WinnerCoins, Coins(game));
    }

    [Fact]
    public void AHiderRunsTheClockDownWithATaunt()
    {
        using var game = Start(Quick with { Lonely = 1, Seeking = 20 });
        Enter(game, GameType.HideAndSeek);
        game.Until(() => game.Reads("You are hidden") && game.Reads("Time left"), "the search");
        var heard = new List<string?>();
        game.Get<MySignals>().Subscribe<PlayMiniGamesSoundSignal>(signal => heard.Add(signal.SoundKey));

        // Where there is no inventory, its key does nothing.
        game.Robot.Press(Key.E);
        game.Robot.Press(Key.Digit3);
        // Slot 0 shows that the taunt, chosen with key 3, did not stay in the hand.
        game.Until(() => heard.Contains("hs_taunt_1") && game.Get<IPlayerController>().CurrentSlot == 0, "the taunt, and the empty hand after it");
        game.Until(() => game.Reads("Next round in"), "the end");
    }

    [Fact]
    public void TheBossIsFoughtFromTheFightButtonToTheReward()
    {
        using var game = Start(Quick with { Looting = 10 });
        game.Enter(MenuCard.Survival);
        game.Until(() => BgMusic.Instance!.IsPlayingBgMusic, "the map's music");
        var coins = Coins(game);
        OpenBosses();
        game.Robot.Click("FightButton");
        game.Until(() => game.Robot.Sees("HealthBar") && game.Reads("Time:"), "the queen");

        // The whole fight would take minutes.
        game.OnServer(player => player.Room.Life.Mobs.Single(mob => mob.Type == pMapEntityType.BeeQueen).Hurt(196, pDamageType.Potion, null));
        var mobs = game.Get<IEntityViewService>().MapEntities;
        // The position is read anew at each step, so the aim follows the queen as she moves.
        Attack(game, () => mobs.Values.OfType<IMobEntityView>().FirstOrDefault()?.Mob.Position, () => game.Reads("The queen is defeated"));
        // Waits for the way back to the survival map, as the list of bosses is opened from its
        // HUD.
        game.Until(() => game.Get<IMap>().RoomId == RoomKind.Survival && game.Robot.Sees("Bosses"), "the survival map");
        Assert.Equal(coins + 500, Coins(game));
        OpenBosses();
        game.Until(() => game.Reads("1/1"), "the won fight in the list");
        Assert.False(game.Robot.Sees("FightButton"));

        void OpenBosses()
        {
            InputQueue.Press(Key.LeftControl);
            game.Robot.Click("Bosses");
            InputQueue.Release(Key.LeftControl);
        }
    }

    private static WholeGame Start(RoundTimes times)
    {
        var game = new WholeGame(server: options => options with { RoundTimes = times });
        game.ToMenu();
        // Coins takes the account of the first player online, which is there only after the login.
        game.Until(() => game.Get<IAccount>().IsLoggedIn, "the login");
        return game;
    }

    private static void Enter(WholeGame game, GameType type)
    {
        game.Get<MySignals>().Publish(new StartGameSignal(type));
        game.Until(() => SharedMapContext.Instance is not null && game.Reads("Players"), "the arena");
    }

    /// <summary>Another player enters the same round.</summary>
    private static long Coins(WholeGame game) => game.Server.Realm.Loop.Ask(() => game.Server.Realm.Online.Values.First().Account!.Coins).Result;

    /// <summary>
    /// Holds W down until the condition is met, and lets go of it so that the next step starts at
    /// rest.
    /// </summary>
    private static void Walk(WholeGame game, Func<bool> isThere, string what)
    {
        InputQueue.Press(Key.W);
        game.Until(isThere, what);
        InputQueue.Release(Key.W);
    }

    /// <summary>Walks up to the target and hits it, again and again.</summary>
    private static void Attack(WholeGame game, Func<Vector3?> target, Func<bool> isDone)
    {
        // Each try aims 0.6 above the target's position, steps forward only if it is more than 2.2
        // away, and strikes in either case. At 3 it walks and hits, at 2 it only hits.
        var around = new Surroundings(game.Robot);
        game.Until(() =>
        {
            // The target vanishes when it is beaten, and then there is nothing to aim at, only the
            // result to wait for.
            if (target() is not { } place)
                return isDone();
            around.AimAt(place with { Y = place.Y + 0.6f });
            if (Vector3.Distance(place, around.Player.Position) > 2.2f)
                game.Robot.Hold(0.1, Key.W);
            game.Robot.Hold(0.05, MouseButton.Left);
            return isDone();
        }, "the victory");
    }
}
