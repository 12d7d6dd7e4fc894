using System.Diagnostics;
using GameEngine.Diagnostics;
using GameEngine.Input;
using Google.Protobuf;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>For a long run: EXTREME_SEED=7 EXTREME_EVENTS=10000, with this class alone.</summary>
public sealed class ExtremeEventTests
{
    private const int Batch = 50, QuietFrames = 30, Marker = 12_345;

    [Theory]
    [InlineData(MenuCard.Survival)]
    [InlineData(MenuCard.Creative)]
    public void NoEventHangsTheGameOrLeavesAnErrorInEveryFrame(MenuCard card)
    {
        var events = new ExtremeEvents(Setting("EXTREME_SEED", 1) + (int)card);
        using var game = new WholeGame();
        // An event that is nonsense may be reported, once.
        game.Expect("");
        game.Enter(card);
        game.OnServer(player => (events.Place, events.UserId) = (player.Place.ToMessage(), player.Id));
        var room = game.OnServer(player => player.Room.Id);
        var memory = GC.GetTotalMemory(forceFullCollection: true);

        for (var sent = 0; sent < Setting("EXTREME_EVENTS", 600); sent += Batch)
        {
            Send(game, [.. Enumerable.Repeat(events, int.MaxValue).Select(source => source.Next()).Where(e => Stays(e, room)).Take(Batch)]);
            var before = Errors(game).Count;
            var clock = Stopwatch.StartNew();
            game.Robot.Frames(QuietFrames);
            Assert.True(clock.Elapsed.TotalSeconds < 60, "The frames take seconds");
            var commonest = Errors(game).Skip(before).CountBy(error => error).DefaultIfEmpty().MaxBy(error => error.Value);
            Assert.True(commonest.Value < QuietFrames - 2, $"In every frame: {commonest.Key}");
            Assert.NotNull(SharedMapContext.Instance);
            game.Robot.Press(Key.Escape);
        }

        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true) - memory, long.MinValue, 400_000_000);
        // The way out still works, and so does the next map.
        Send(game, [new pRemoteLogoutEvent { Reason = pRemoteLogoutReason.UserBanned }]);
        game.Until(() => game.Reads("banned"), "the last words");
        game.ClickText("OK");
        game.Until(() => game.Get<IApplicationStateManager>().IsLoggedIn, "the next login");
        game.Enter(card);
    }

    /// <summary>Events that rightly end the map would cut the run short.</summary>
    private static bool Stays(IMessage e, long room) => e.CalculateSize() < 1_000_000 && e switch
    {
        pRemoteLogoutEvent or pMapLeftEvent => false,
        pRoomDataEvent data => data.Room is null or { HasId: false } || data.Room.Id == room,
        _ => e.Descriptor.FindFieldByName("error_code")?.Accessor.GetValue(e)
            is not (ActionError.UserNotLoggedIn or ActionError.MapNotJoined or ActionError.ProtocolSetupRequired),
    };

    /// <summary>Plays until all events are processed.</summary>
    private static void Send(WholeGame game, IMessage[] events)
    {
        var isThrough = events is [pRemoteLogoutEvent];
        void OnSucceeded(MessageType type) => isThrough |= type == (MessageType)Marker;
        game.Get<IProcessEventService>().ActionSucceeded += OnSucceeded;
        var realm = game.Server.Realm;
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
            return [.. game.Lines.Where(line => line.Kind is ConsoleMessageKind.Error or ConsoleMessageKind.Exception)
                .Select(line => string.Concat(line.Text.Take(300).Where(c => !char.IsDigit(c))))];
        }
    }

    private static int Setting(string name, int otherwise) => int.TryParse(Environment.GetEnvironmentVariable(name), out var value) ? value : otherwise;
}
