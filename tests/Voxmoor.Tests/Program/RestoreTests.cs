/*
 * Cuts the connection between client and server at awkward moments and checks that play goes on as
 * before. The tests remember the session, close its connection, and wait until the server's player
 * holds another session and the client shows the expected state. That comparison matters, because
 * the old state may still be visible just after the cut and would pass for a restored one. Walk
 * then proves that input reaches the server again.
 */
using System.Numerics;
using GameEngine.Input;
using GameEngine.Loop;
using Voxmoor.Controller;
using Voxmoor.Controller.Entity;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class RestoreTests
{
    [Theory]
    [InlineData(MenuCard.Survival)]
    [InlineData(MenuCard.Creative)]
    public void AfterALostConnectionThePlayerGoesOnWhereHeStood(MenuCard card)
    {
        using var game = new WholeGame();
        game.Enter(card);
        // Position and time are taken before the cut, to be compared with those after it.
        var (player, place) = (game.Get<IPlayerController>(), game.Get<IPlayerController>().Position);
        var onServer = game.OnServer(known => known);
        var lost = onServer.Session;
        var (clock, time) = (game.Get<ITimeController>(), game.Get<ITimeController>().DayTicks);

        lost.Connection.Close();
        // The answer is lost, too.
        game.Get<ITeleportService>().TeleportToChunk(default);
        game.Until(() =>
        {
            // Checked whenever the condition is polled, so a loading screen that shows in between
            // fails the test, too.
            Assert.False(game.Robot.Sees("ProgressBarView"));
            // The sun doesn't jump.
            Assert.InRange(clock.DayTicks, time - 20, time + 2000);
            // The server has to have a new session and a visible player, and the client has to be
            // enabled and online; one side alone may be ready earlier.
            return onServer.Session != lost && onServer.CanBeSeen && player.Enabled && game.Get<IProcessActionService>().IsOnline;
        }, "the restored session");
        // The same controller object means that the map was kept and not loaded anew.
        Assert.Same(player, game.Get<IPlayerController>());
        Assert.InRange(Vector3.Distance(place, player.Position), 0, 0.1);

        // As when the window is minimised for a moment.
        Application.ReportPause(true);
        Application.ReportPause(false);
        Walk(game);
    }

    [Fact]
    public void AConnectionLostWhileAMapBeginsToLoadLeavesItWhole()
    {
        using var game = new WholeGame();
        game.ToMenu();
        // The client hears of the map and of the loss within one frame.
        var loop = game.Server.Realm.Loop;
        using var held = new ManualResetEventSlim();
        // The server's loop stands still at this wait, so the choice of the map is made but not
        // answered until the event is set.
        loop.Post(held.Wait);
        game.Choose(MenuCard.Survival);
        held.Set();
        WholeGame.WhileFrozen(async () =>
        {
            // Asked on the server's loop, which owns the players: once there is a player, the
            // server has begun to let him in.
            while (!await loop.Ask(() => game.Server.Realm.Online.Values.Single().Player != null))
                await Task.Delay(1);
            game.Server.Realm.Online.Values.Single().Connection.CloseSoon();
            // The game may go on only when the loss is in its log; otherwise it could handle the
            // map in one frame and the loss in a later one.
            while (!HasNoticed())
                await Task.Delay(1);
            return true;
        });

        game.UntilOnMap();
        Walk(game);

        bool HasNoticed()
        {
            // The lines are written by other threads while this one reads them.
            lock (game.Lines)
                return game.Lines.Any(static line => line.Text.Contains("NetworkFailed"));
        }
    }

    /// <summary>A mount without a saddle doesn't name its rider, and may come into sight after him.</summary>
    [Fact]
    public void AfterALostConnectionEverybodySitsWhereHeSat()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        var bob = game.Join("bob");
        var (me, entities) = (game.OnServer(player => player), game.Get<IEntityViewService>());
        game.Until(() => entities.Enemies.ContainsKey(bob.Id), "another player");
        // Runs for both players, so the ride is tested once for the player himself and once for
        // somebody he sees.
        foreach (var rider in game.OnServer(player => player.Room.Players.Values.ToArray()))
        {
            // The horse is made on the server's loop, belongs to the robot's player whoever rides
            // it, and gets no saddle, hence the uncontrolled riding below.
            var horse = game.OnServer(_ =>
            {
                var mob = new Mob(me.Room, MobKind.All[pMapEntityType.Horse], me.Place);
                mob.BelongTo(me);
                me.Room.Life.Add(mob);
                return mob;
            });
            // The client has to know the horse before it hears that somebody mounts it.
            game.Until(() => entities.MapEntities.ContainsKey(horse.Id), "a horse");
            game.OnServer(_ => me.Room.Riding.Change(rider, horse));
        }

        game.Until(BothRide, "the ride");
        var lost = me.Session;
        lost.Connection.Close();
        game.Until(() => me.Session != lost && me.CanBeSeen && BothRide(), "the ride again");
        game.Meanwhile(async () => await bob.DisposeAsync());

        // If Bob isn't in sight, the lookup gives null, which equals no riding state, so the
        // answer is false and the wait goes on.
        bool BothRide() => game.Get<IPlayerController>().RidingState == RidingState.UncontrolledRiding
            && entities.Enemies.GetValueOrDefault(bob.Id)?.Enemy.RidingState == RidingState.UncontrolledRiding;
    }

    [Fact]
    public void TheDeathWindowGoesOnNamingTheKiller()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        var bob = game.Join("bob");
        var (me, message) = (game.OnServer(player => player), $"You were slain. Killer: Player{bob.Id}");
        game.Until(() => game.Get<IEntityViewService>().Enemies.ContainsKey(bob.Id), "another player");
        // The blow names Bob as attacker, which is where the window gets its killer from.
        game.OnServer(_ => me.Vitals.Hurt(100, pDamageType.Hit, attacker: me.Room.Players[bob.Id]));
        game.Until(() => game.Reads(message), "the killer's name");

        var lost = me.Session;
        lost.Connection.Close();
        // The message has to vanish first, or the old window would be taken for the restored one.
        game.Until(() => !game.Reads(message), "the lost connection");
        game.Until(() => me.Session != lost && game.Robot.Sees("DeathView"), "the death window again");
        Assert.Contains(message, game.Texts);
        game.Meanwhile(async () => await bob.DisposeAsync());
    }

    /// <summary>All that belongs to the login or to the map is new then.</summary>
    [Fact]
    public void AfterALostConnectionThePlayerReadsWhatHeReadBefore()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        var me = game.OnServer(player => player);
        var bob = game.Meanwhile(async () =>
        {
            var client = await RawClient.LogInAsync(game.Server, "bob");
            await client.JoinAsync(RoomKind.Survival);
            await client.Send(new pTradeAction { Contract = new pTradeContract { PartnerId = me.Id } });
            return client;
        });
        // Bob is put one block away from the player, so that the two are close enough to trade.
        game.OnServer(player => player.Room.Travel.Put(player.Room.Players[bob.Id], player.Place with { X = player.Place.X + 1 }));
        game.OnServer(player => player.Whisper(new Line("Server/CommandDone", "marker")));
        new Surroundings(game.Robot).Aim(90, 10);
        // All three kinds of news have to be there before the cut, or their presence or absence
        // afterwards would prove nothing.
        game.Until(() => game.Reads("marker") && game.Reads("wants to trade") && HasNewQuests(), "the news");
        // Nobody opens a chest in a fight.
        game.Until(() =>
        {
            game.Robot.Hold(0.1, MouseButton.Left);
            return game.Robot.Sees("Lock");
        }, "the lock");

        var lost = me.Session;
        lost.Connection.Close();
        // The lock belonged to the old session, so it has to be closed along with the player's
        // return.
        game.Until(() => me.Session != lost && me.CanBeSeen && game.Get<IPlayerController>().Enabled && !game.Robot.Sees("Lock"), "the open lock");
        game.Until(() => game.Reads("marker") && HasNewQuests(), "the news again");
        // His answer would be heard by nobody.
        Assert.False(game.Reads("wants to trade"));
        game.Meanwhile(async () => await bob.DisposeAsync());

        // Both the icon on the button and the stored flag must be set, since the one could come
        // back without the other.
        bool HasNewQuests() => game.Robot.Sees("DailyQuestsButton/NotificationIcon") &&
            Prefs.DailyQuestsNotificationState.Value.HasFlag(DailyQuestsNotificationType.TopButtons);
    }

    private static void Walk(WholeGame game)
    {
        // The starting point is the server's, not the client's: a client that walks on without a
        // connection would not pass.
        var start = game.OnServer(known => known.Place);
        InputQueue.Press(Key.W);
        // Half a block is more than a small correction of the place would amount to.
        game.Until(() => game.OnServer(known => known.Place.DistanceTo(start)) > 0.5, "a step that the server hears of");
    }
}
