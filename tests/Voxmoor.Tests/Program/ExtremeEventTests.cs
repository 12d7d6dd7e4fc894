/*
 * Floods a running game with random server events and checks that it keeps drawing, does not
 * repeat an error in every frame, does not pile up memory and can still be left and entered again.
 * Each round sends a batch from ExtremeEvents through the real server, closes and opens windows,
 * then lets quiet frames pass and compares the log before and after. Stays filters out events that
 * would end the run, and Send waits for a marker event, so that a round's checks start only when
 * its events are processed.
 */
using System.Diagnostics;
using GameEngine.Diagnostics;
using GameEngine.Input;
using Google.Protobuf;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Xunit;
using Zorv.View;

namespace Voxmoor.Tests.Program;

/// <summary>For a long run: EXTREME_SEED=7 EXTREME_EVENTS=10000, with this class alone.</summary>
public sealed class ExtremeEventTests
{
    /// <summary>
    /// Marker is an action number that ExtremeEvents does not produce: its ordinary ones end at 99,
    /// and its extreme whole numbers do not include 12,345. A generated event can therefore not be
    /// taken for the end of a batch.
    /// </summary>
    private const int Batch = 50, QuietFrames = 30, Marker = 12_345;

    private static readonly Key[] Keys = [Key.E, Key.F, Key.T, Key.R, Key.W, Key.Space];
    private static readonly string[] MenuButtons =
        ["PlayerProfileButton", "FriendshipButton", "ClansButton", "StoreButton", "BonusButton", "DailyQuestsButton"];

    /// <param name="card">Null stays in the menu.</param>
    [Theory]
    [InlineData(MenuCard.Survival)]
    [InlineData(MenuCard.Creative)]
    [InlineData(null)]
    public void NoEventHangsTheGameOrLeavesAnErrorInEveryFrame(MenuCard? card)
    {
        // The card shifts the seed, with null counting as 2. A failing run can be repeated by
        // setting the same seed and number of events.
        var events = new ExtremeEvents(Setting("EXTREME_SEED", 1) + (int)(card ?? (MenuCard)2));
        using var game = new WholeGame();
        // An event that is nonsense may be reported, once.
        game.Expect("");
        game.ToMenu();
        var room = 0L;
        if (card != null)
        {
            game.Enter(card.Value);
            // Ordinary positions are to lie around the player, so the place is taken from the
            // server. In the menu room stays 0, which Stays reads as being on no map.
            game.OnServer(player => (events.Place, room) = (player.Place.ToMessage(), player.Room.Id));
        }

        events.UserId = game.Get<IAccount>().Id;
        // The view that is on top before the first event; LookAround closes windows until it is on
        // top again.
        var bottom = game.Get<IViewStack>().VisibleViews().Single(game.Get<IViewStack>().IsOnTop);
        var memory = GC.GetTotalMemory(forceFullCollection: true);
        // With the default of 600 events and batches of 50 this makes 12 rounds, 0 to 11.
        for (var round = 0; round * Batch < Setting("EXTREME_EVENTS", 600); round++)
        {
            // The source is practically endless and lazy. Take counts only events that passed
            // Stays, so a batch has 50 however many were dropped.
            Send(game, [.. Enumerable.Repeat(events, int.MaxValue).Select(source => source.Next()).Where(e => Stays(e, room)).Take(Batch)]);
            LookAround(game, bottom, round);
            var before = Errors(game).Count;
            var clock = Stopwatch.StartNew();
            game.Robot.Frames(QuietFrames);
            Assert.True(clock.Elapsed.TotalSeconds < 60, "The frames take seconds");
            // No events arrive during the quiet frames, so an error that still repeats comes from
            // state left behind. From 28 repetitions in 30 frames it fails; without errors
            // DefaultIfEmpty supplies a count of 0.
            var commonest = Errors(game).Skip(before).CountBy(error => error).DefaultIfEmpty().MaxBy(error => error.Value);
            Assert.True(commonest.Value < QuietFrames - 2, $"In every frame: {commonest.Key}");
            // Shrinking is fine, growth is limited to 500 million bytes. A full collection is
            // forced only in rounds 0, 10, 20 and so on, as it takes time.
            Assert.InRange(GC.GetTotalMemory(forceFullCollection: round % 10 == 0) - memory, long.MinValue, 500_000_000);
            Assert.Equal(card == null, SharedMapContext.Instance == null);
        }

        // The way out still works, and so does the next map.
        Send(game, [new pRemoteLogoutEvent { Reason = pRemoteLogoutReason.UserBanned }]);
        game.Until(() => game.Reads("banned"), "the last words");
        game.ClickText("OK");
        game.Until(() => game.Get<IApplicationStateManager>().IsLoggedIn, "the next login");
        game.Enter(card ?? MenuCard.Creative);
    }

    /// <summary>Closes what is open and opens another window, so that what the events left behind is shown too.</summary>
    private static void LookAround(WholeGame game, IView bottom, int round)
    {
        var views = game.Get<IViewStack>();
        // Limited to 20 attempts, so a window that Escape does not close cannot hold up the run.
        for (var i = 0; i < 20 && !views.IsOnTop(bottom); i++)
        {
            // Escape on a spinner would drop the connection.
            game.Get<ISpinnerController>().Close(SpinnerPriority.High);
            if (!views.IsOnTop(bottom))
                game.Robot.Press(Key.Escape);
        }

        if (SharedMapContext.Instance != null)
        {
            // On a map a key takes the place of a menu button. Keys take turns by round: with six
            // of them, round 7 holds F again.
            game.Robot.Hold(0.1, Keys[round % Keys.Length]);
            return;
        }

        try
        {
            game.Robot.Click(MenuButtons[round % MenuButtons.Length], seconds: 1);
        }
        catch (RobotException)
        {
            // A notice covers the button, or an event has hidden it.
        }
    }

    /// <summary>Events that rightly end the map or the session would cut the run short.</summary>
    private static bool Stays(IMessage e, long room) => e.CalculateSize() < 1_000_000 && e switch
    {
        pRemoteLogoutEvent or pLogoutSucceededEvent or pMapLeftEvent => false,
        pRoomDataEvent data => data.Room == null || (room != 0 && (!data.Room.HasId || data.Room.Id == room)),
        _ => e.Descriptor.FindFieldByName("error_code")?.Accessor.GetValue(e)
            is not (ActionError.UserNotLoggedIn or ActionError.MapNotJoined or ActionError.ProtocolSetupRequired),
    };

    /// <summary>Plays until all events are processed.</summary>
    private static void Send(WholeGame game, IMessage[] events)
    {
        // The logout ends the session, so no marker could be awaited after it; sent alone, it
        // counts as through at once.
        var isThrough = events is [pRemoteLogoutEvent];
        void OnSucceeded(MessageType type) => isThrough |= type == (MessageType)Marker;
        game.Get<IProcessEventService>().ActionSucceeded += OnSucceeded;
        var realm = game.Server.Realm;
        // Posted to the server's own loop, with the marker behind the events. Single relies on the
        // game being the only player online.
        realm.Loop.Post(() =>
        {
            foreach (var e in events.Append(new pActionSucceededEvent { ActionType = Marker }))
                realm.Online.Values.Single().Send(e);
        });
        game.Until(() => isThrough, "the last event");
        game.Get<IProcessEventService>().ActionSucceeded -= OnSucceeded;
    }

    /// <summary>Without the time at which each was written.</summary>
    private static List<string> Errors(WholeGame game)
    {
        lock (game.Lines)
        {
            // Digits are dropped so that "entity 12" and "entity 7" count as the same error. Only
            // the first 300 characters matter.
            return [.. game.Lines.Where(line => line.Kind is ConsoleMessageKind.Error or ConsoleMessageKind.Exception)
                .Select(line => string.Concat(line.Text.Take(300).Where(c => !char.IsDigit(c))))];
        }
    }

    /// <summary>
    /// A missing or unreadable variable gives the default.
    /// </summary>
    private static int Setting(string name, int otherwise) => int.TryParse(Environment.GetEnvironmentVariable(name), out var value) ? value : otherwise;
}
