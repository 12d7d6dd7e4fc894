/*
 * Checks that the camera keeps its direction through seats, refused steps, lost connections,
 * changes of camera and teleports. Try is the core of the first test: it turns the look aside,
 * causes one event, and measures for thirty frames how far the look strays. Ride and
 * TryInEachCamera build on it and run the same events on foot and on each seat. Strayed looks are
 * gathered in _jumps and judged at the end, while the pearl test compares the look before and
 * after directly.
 */
using System.Numerics;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Maths;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.Network;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class LookTests : IDisposable
{
    private readonly WholeGame _game = new();
    /// <summary>
    /// Try adds to this list and does not fail, so one run names each event that moved the look.
    /// </summary>
    private readonly List<string> _jumps = [];

    // Half a second of the game needs less than that.
    private readonly Robot _quick = new(static () =>
    {
        GameLoop.Step();
        Thread.Sleep(1);
    });

    private IPlayerController Player => _game.Get<IPlayerController>();

    /// <summary>What the camera shows: pitch and yaw. The one in front of the player looks back at him.</summary>
    private Vector2 Look => Player.CameraRotation + new Vector2(0, Player.PlayerCameraMode == CameraMode.SecondPerson ? 180 : 0);

    /// <summary>How far beside the seat's heading the player looks.</summary>
    private float Side => Rotations.DeltaAngle(Player.RidingEntityRotationYaw, Look.Y);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void OnlyTheMouseTurnsTheLookAndABoatTakesItAlong()
    {
        _game.Enter(MenuCard.Survival);
        TryInEachCamera("on foot");
        var (horse, boat) = _game.OnServer(player =>
        {
            // Speed 0 keeps the horse where it is between the rides. The with expression makes a
            // copy, so the shared entry in MobKind.All stays as it was.
            var mob = new Mob(player.Room, MobKind.All[pMapEntityType.Horse] with { Speed = 0 }, player.Place with { Pitch = 0 });
            mob.BelongTo(player);
            var hull = new Boat(player.Room, player.Place, 0);
            player.Room.Life.Add(mob);
            player.Room.Life.Add(hull);
            return (mob, hull);
        });
        // The client must know both seats before the player is put on one.
        _game.Until(() => _game.Get<IEntityViewService>().MapEntities.Count == 2, "the seats");

        // Without a saddle the player is only carried. The saddle comes during the ride and hands
        // him the reins, and that change must not move the look either.
        Ride(horse, RidingState.UncontrolledRiding, () => Try("with the reins", RidingState.ControlledRidingMob, () => _game.OnServer(player =>
        {
            horse.Load[0] = Stacks.Make(Ids.SaddleId, 1);
            player.Room.Riding.Saddled(horse);
        })));
        Ride(boat, RidingState.ControlledBoat, () =>
        {
            // The turns to the right have left the look a quarter turn beside the boat. Side must
            // stay the same while the boat turns: from heading 0 and look 90, a boat at 25 needs a
            // look of 115.
            Assert.Equal(90, MathF.Abs(Side), 1f);
            var (side, heading) = (Side, Player.RidingEntityRotationYaw);
            InputQueue.Press(Key.D);
            _quick.Until(() => MathF.Abs(Rotations.DeltaAngle(heading, Player.RidingEntityRotationYaw)) > 20, "a turn");
            InputQueue.Release(Key.D);
            _quick.Frames(2);
            Assert.Equal(side, Side, 1f);
        });
        // The saddle is still on from the first ride, so the player has the reins from the start.
        Ride(horse, RidingState.ControlledRidingMob);
        // The seat may be told before its driver is.
        Try("as a passenger", RidingState.UncontrolledRiding, () => _game.OnServer(player => player.Vitals.Tell(record => record.TransportId = boat.Id)));
        Ride(boat, RidingState.ControlledBoat);
        Assert.True(_jumps.Count == 0, string.Join('\n', _jumps));
    }

    [Fact]
    public void WhereAPearlLandsThePlayerLooksAsBefore()
    {
        _game.Enter(MenuCard.Survival);
        Throw();
        var boat = _game.OnServer(player =>
        {
            var hull = new Boat(player.Room, player.Place, 0);
            player.Room.Life.Add(hull);
            return hull;
        });
        _game.Until(() => _game.Get<IEntityViewService>().MapEntities.ContainsKey(boat.Id), "the boat");
        _game.OnServer(player => player.Room.Riding.Change(player, boat));
        _game.Until(() => Player.RidingState == RidingState.ControlledBoat, "the seat");
        // This throw starts in the boat, so the arrival must also end the ride, which is why Throw
        // waits for the state None.
        Throw();

        void Throw()
        {
            Turn(250, 0);
            // The turn is told by then, and what follows never is.
            _game.Robot.Wait(0.5);
            Turn(0, -120);
            var (look, hasLanded) = (Look, false);
            // Subscribed before the player is moved, so that the event cannot be missed.
            _game.Get<IProcessEventService>().PositionChangedEventReceived += _ => hasLanded = true;
            _game.OnServer(player => player.Room.Travel.Put(player, player.Upright));
            _game.Until(() => hasLanded && Player.RidingState == RidingState.None, "the arrival");
            _quick.Frames(30);
            Assert.Equal(0, (look - Look).Length(), 1f);
        }
    }

    private void Ride(Being seat, RidingState state, Action? meanwhile = null)
    {
        // The same call to Change seats the player here and takes him off at the end, so the two
        // must stay in pairs. What is passed as meanwhile runs between them, while he sits.
        Try($"on the {seat.Type}", state, () => _game.OnServer(player => player.Room.Riding.Change(player, seat)));
        // A step that is refused before that would set the horse into the ground.
        if (state == RidingState.ControlledRidingMob)
            _game.Until(() => _game.OnServer(player => Math.Abs(player.Place.Y - Player.Position.Y) < 0.1), "the news of his seat");
        TryInEachCamera($"on the {seat.Type}");
        meanwhile?.Invoke();
        // Another camera for the next seat.
        _quick.Press(Key.F5);
        Try($"off the {seat.Type}", RidingState.None, () => _game.OnServer(player => player.Room.Riding.Change(player, seat)));
    }

    private void TryInEachCamera(string place)
    {
        for (var i = 0; i < 3; i++)
        {
            Try($"after a refused step {place}", Player.RidingState, () =>
            {
                var isRefused = false;
                _game.Get<IProcessEventService>().PlayerMoveFailedReceived += _ => isRefused = true;
                // The rollback carries a yaw and a pitch of its own. A client that took them over
                // along with the position would show a jump.
                _game.OnServer(player => player.Send(new pPlayerMoveFailedEvent
                {
                    ErrorCode = ActionError.PlayerMoveFailed,
                    RollbackPosition = (player.Place with { Yaw = 77, Pitch = 33 }).ToMessage(),
                }));
                _quick.Until(() => isRefused, "the refusal");
            });
            Try($"in the next camera {place}", Player.RidingState, () => _quick.Press(Key.F5));
        }

        Try($"after a lost connection {place}", Player.RidingState, () =>
        {
            var (state, heading) = (Player.RidingState, Player.RidingEntityRotationYaw);
            // He has told of his turn by then, but that is lost, too.
            _game.Robot.Wait(0.5);
            var (me, lost) = _game.OnServer(player =>
            {
                // Flips the highest bit of the yaw byte, which is half a turn: 10 becomes 138. The
                // server now holds a look opposite to the player's, and the client must not take
                // it over on its return.
                player.Place = player.Place with { Yaw = player.Place.Yaw ^ 128 };
                player.Session.Connection.Close();
                return (player, player.Session);
            });
            // The new session is part of the wait because the client may still show the old map
            // and seat before it notices the loss.
            _game.Until(() => me.Session != lost && me.CanBeSeen && Player.Enabled && Player.RidingState == state, "the map again");
            // In the boat the heading must come back to within two degrees. Elsewhere the client
            // has to tell its own look again, which overwrites the flipped yaw on the server.
            if (state == RidingState.ControlledBoat)
                Assert.Equal(0, Rotations.DeltaAngle(heading, Player.RidingEntityRotationYaw), 2f);
            else
                _game.Until(() => me.Place.Yaw == Place.AngleByte(Player.CurrentRotationY), "the news of his look");
        });
    }

    /// <summary>Looks aside and lets something happen: no frame of the next half second may show another look, nor a touch of the mouse.</summary>
    private void Try(string when, RidingState state, Action happen)
    {
        // The mouse goes up or down depending on the present pitch, so that many tries in a row do
        // not pile up in one direction.
        Turn(250, Look.X < 180 ? 120 : -120);
        var (before, farthest) = (Look, Vector2.Zero);
        happen();
        _quick.Until(() => Player.RidingState == state, when);
        for (var frame = 0; frame < 30; frame++)
        {
            Measure();
            _quick.Frames(1);
        }

        // The smallest touch of the mouse brings out a jump that stays hidden until the next
        // motion, as when an old angle is still kept somewhere.
        Turn(1, 0);
        Measure();
        // Up to one degree is let pass, since the touch above turns the look a little itself.
        if (farthest.Length() > 1)
            _jumps.Add($"{when}, {Player.PlayerCameraMode}: {before}, and {farthest} beside it");

        void Measure()
        {
            // Differences are taken around the circle, so a yaw that goes from 359 to 1 counts as
            // 2 degrees and not as 358.
            var way = new Vector2(Rotations.DeltaAngle(before.X, Look.X), Rotations.DeltaAngle(before.Y, Look.Y));
            farthest = way.Length() > farthest.Length() ? way : farthest;
        }
    }

    private void Turn(float right, float up)
    {
        InputQueue.MoveMouse(Mouse.Position, new Vector2(right, up));
        // Lets the motion take full effect. If the look were noted too early, the rest of the turn
        // would count as a jump.
        _quick.Frames(30);
    }
}
