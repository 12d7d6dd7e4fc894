/*
 * Plays a whole game at the platform that FarLand lays far from the origin, and checks that a
 * place means the same block to client and server. Each test begins with Enter, which opens a map
 * from a menu card and has FarLand.Visit bring the player to Feet. The tests then act through the
 * robot, published signals or the server's own objects, and poll with Until for the effect.
 * Positions are written as the server counts; FloorOf and OnClient convert them wherever the
 * client's scene or map is read.
 */
using System.Numerics;
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using Google.Protobuf;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Model.Map;
using Voxmoor.Module.RentChunk.Controller;
using Voxmoor.Module.RentChunk.Model;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.WayPoints.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.Tools.Map;
using Xunit;
using Zorv.Signal;
using static Voxmoor.Tests.Program.FarLand;
using Player = Voxmoor.LocalServer.Play.Players.Player;

namespace Voxmoor.Tests.Program;

/// <summary>
/// Requests and events that name a place, where client and server count differently. Those of blocks with windows and of a
/// mount's load are in <see cref="WorkshopTests"/>, which plays at the same place.
/// </summary>
public sealed class FarFromTheOriginTests : IDisposable
{
    /// <summary>
    /// In server coordinates (344, 110, -294), over the dirt that Visit lays at height 109. It
    /// shares chunk (21, -19) with Feet, on which the test of rented land relies.
    /// </summary>
    private static readonly BlockPos Ahead = Feet + (0, 0, 2);

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no test sees the land, animals or
    /// items of another.
    /// </summary>
    private readonly WholeGame _game = new();

    private IPlayerController Me => _game.Get<IPlayerController>();

    private IEntityViewService Entities => _game.Get<IEntityViewService>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void TheServerFindsWhatThePlayerTouches()
    {
        Enter(MenuCard.Survival);
        // Allows chunk columns 15 to 27 along x and -25 to -13 along z. The client's own count for
        // this place, chunk (2, -3), lies outside of both.
        OnServer(player => player.Feed.Subscribed.All(chunk => Math.Abs(chunk.X - Feet.Chunk.X) <= 6 && Math.Abs(chunk.Z - Feet.Chunk.Z) <= 6),
            "no land but that around the player");

        Use(Ids.WoodHoeId, Ahead.Down);
        OnServer(player => player.Room.Chunks[Ahead.Down].Id == Ids.FarmlandId, "a field");
        // The click lands on a floor cell, so the trapdoor is expected in the cell above it.
        Use(Ids.TrapDoorId, Ahead.Down + (1, 0, 0));
        OnServer(player => player.Room.Chunks[Ahead + (1, 0, 0)].Id == Ids.TrapDoorId, "a trapdoor");
        // The gate is put there by the server, and only the click that opens it comes from the
        // client.
        Set(Ahead + (-1, 0, 0), Ids.FenceGateId);
        Use(Ids.StickId, Ahead + (-1, 0, 0));
        OnServer(player => player.Room.Chunks[Ahead + (-1, 0, 0)].Data >= 4, "an open gate");
        _game.OnServer(player => player.Room.Life.Drop(Stacks.Make(Ids.DiamondId), player.Place));
        OnServer(player => player.Inventory.Count(Ids.DiamondId, null, 0, Player.MainSlots) == 1, "a diamond in the bag");

        var cow = Meet(pMapEntityType.Cow, Feet + (2, 0, 0), Ids.WheatId, "Feed");
        _game.Robot.Press(Key.F3);
        OnServer(_ => !cow.IsHungry, "a full cow");
        // Meet left the look on the cow, so a click without any length is enough to strike it.
        _game.Robot.Hold(0, MouseButton.Left);
        OnServer(_ => cow.Health < cow.MaxHealth, "a hurt cow");
        _game.OnServer(player => player.Room.Life.Remove(cow));

        var wolf = Meet(pMapEntityType.Wolf, Feet + (0, 0, -2), Ids.StickId, "Sit");
        _game.Robot.Press(Key.F3);
        OnServer(_ => wolf.Stays, "a sitting wolf");
        Hold(Ids.NameTagId);
        // The same key makes the wolf sit or gives it a name, depending on the item in hand.
        // Pressed before the offer has changed, it could still mean the former.
        _game.Until(() => _game.Reads("Name - F3"), "the offer of a name");
        _game.Robot.Press(Key.F3);
        Name("Rex");
        OnServer(_ => wolf.Name == "Rex", "a wolf with a name");
    }

    [Fact]
    public void ThePlayerSeesAndHearsThingsWhereTheyHappen()
    {
        Enter(MenuCard.Survival);
        // Collects positions as the client counts them. It is never cleared, so each noise below
        // needs a cell of its own.
        var heard = new List<Vector3?>();
        _game.Get<MySignals>().Subscribe<PlayPlayerSoundSignal>(signal => heard.Add(signal.Position));
        _game.Get<MySignals>().Subscribe<PlayMiniGamesSoundSignal>(signal => heard.Add(signal.Position));
        Func<pMapPosition, IMessage>[] noises =
        [
            static at => new pExplosionEvent { Position = at, Power = 1 },
            static at => new pSplashEvent { Position = at },
            static at => new pTextMessageEvent { Position = at, Sound = "hs_taunt_1" },
        ];
        // The cells differ by one along x, so a sound already heard can't satisfy the wait for the
        // next one. Contains compares exactly: a position that is off by any amount isn't found.
        foreach (var (i, noise) in noises.Index())
        {
            _game.OnServer(player => player.Send(noise(Place.On(Ahead + (i, 0, 3)).ToMessage())));
            _game.Until(() => heard.Contains(FloorOf(Ahead + (i, 0, 3))), $"noise {i}");
        }

        // An explosion tells its cells in bulk.
        Set(Feet + (-6, 0, -6), Ids.WoolId);
        _game.OnServer(player => player.Room.Explosions.Explode(Place.On(Feet + (-6, 0, -6)), 1.5, null));
        _game.Until(() => _game.Get<IMap>().GetBlockData(OnClient(_game, Feet + (-6, 0, -6))).IsEmpty, "a crater");

        Set(Ahead, Ids.SignId);
        _game.OnServer(player => player.Room.Containers.WriteSign(Ahead, "Far"));
        _game.Until(() => Stands("SignText", Ahead), "the sign's text");

        var beside = Feet + (3, 0, 0);
        var bob = _game.Join("bob");
        _game.OnServer(player => player.Room.Travel.Put(player.Room.Players[bob.Id], Place.On(beside)));
        _game.Until(() => IsSeen(beside), "another player");
        // Bob's step is sent as a message in server coordinates; the game under test only has to
        // show it one block further along x.
        _game.Meanwhile(() => bob.Send(new pPlayerMoveAction { PlayerPosition = Place.On(beside + (1, 0, 0)).ToMessage() }));
        _game.Until(() => IsSeen(beside + (1, 0, 0)), "his step");
        _game.Meanwhile(() => bob.Send(new pChatAction { Message = "Hello there" }));
        _game.Until(HasBubble, "his words over his head");

        // Only the client is told to go back, and nothing here moves the player on the server.
        // WaitUntilAt asks both sides, so it also waits for the server to learn of the new
        // position.
        _game.OnServer(player => player.Send(
            new pPlayerMoveFailedEvent { ErrorCode = ActionError.MoveSpeedExceeded, RollbackPosition = Place.On(Feet + (-2, 0, 0)).ToMessage() }));
        WaitUntilAt(_game, Feet + (-2, 0, 0));

        // To the spawn and back: the origin moves each time, and sign and player come again with their land.
        foreach (var goal in new[] { _game.OnServer(player => player.Room.SpawnPlace), Place.On(Feet) })
        {
            _game.OnServer(player => player.Room.Travel.Teleport(player, goal));
            WaitUntilAt(_game, goal.Block);
            Assert.False(HasBubble(), "The next player who is met would seem to say what another said");
        }

        _game.Until(() => IsSeen(beside + (1, 0, 0)), "the other player again");
        _game.Until(() => Stands("SignText", Ahead), "the sign's text again");
        _game.Meanwhile(async () => await bob.DisposeAsync());

        // Looks through inactive objects too, and asks only for the thing's own switch. Words left
        // switched on under a hidden player view therefore count, which is what the check after
        // each teleport is looking for.
        bool HasBubble() => SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Transform>(true))
            .Any(thing => thing.Name == "Hello there" && thing.SceneObject.ActiveSelf);

        // A player whom the client doesn't know gives null, and so false. The view must also be
        // enabled, and within a tenth of a block of the middle of the cell's floor.
        bool IsSeen(BlockPos at) =>
            Entities.Enemies.GetValueOrDefault(bob.Id) is { Enabled: true } view && Vector3.Distance(view.Enemy.Position, FloorOf(at)) < 0.1f;
    }

    [Fact]
    public void PointsOfThePlayerLeadBackToTheirPlaces()
    {
        Enter(MenuCard.Survival);
        _game.OnServer(player => player.Reward(5000));
        Use(Ids.HomePointId, Ahead.Down);
        Name("Cottage");
        // The server has to store the place in its own count, so it is compared with Ahead without
        // any conversion.
        OnServer(player => player.HomePoints.HomePoints.Any(point => point.Position.Equals(Ahead.ToMessage())), "a home point");
        _game.Until(() => Stands("HomePoint", Ahead), "its mark");

        _game.Get<MySignals>().Publish(new ShowWayPointsView());
        _game.Robot.Click("Content/PositiveButton");
        Name("Tower");
        OnServer(player => player.WayPoints.WayPoints.Any(point => point.Position.Equals(Feet.ToMessage())), "a way point");
        _game.Robot.Click("Content/BackButton");
        _game.Until(() => Mouse.Locked, "the map");

        _game.OnServer(player => player.Vitals.Hurt(100, pDamageType.Fall));
        _game.Robot.Click("RespawnOptionsButton");
        _game.Robot.Click("RespawnOnSpawnZoneButton");
        // ChunkPosition counts from the client's movable origin: it was (2, -3) at Feet, and zero
        // means that the origin has come along to the spawn.
        _game.Until(() => Me is { IsAlive: true, Enabled: true } && Me.ChunkPosition == Vector2i.Zero && Mouse.Locked, "the spawn");
        _game.Get<MySignals>().Publish(new TeleportToHomePointSignal(Me.HomePoints.Values.Single()));
        WaitUntilAt(_game, Ahead);
        _game.Until(() => Stands("HomePoint", Ahead), "the home point's mark again");
        // The teleport left the player at Ahead, two blocks from the way point, so he has to look
        // back at Feet before its name can be read.
        Aim(Feet.Down);
        _game.Until(() => _game.Reads("Tower"), "the way point's mark, where he looks");
    }

    [Fact]
    public void LandIsRentedNamedAndGivenUp()
    {
        Enter(MenuCard.Creative);
        Aim(Ahead.Down);
        // Pressed and released by separate calls, because the button must stay down until the
        // offer shows, however long that takes.
        InputQueue.Press(MouseButton.Left);
        _game.Until(() => _game.Reads("Nobody rents the chunk"), "the offer");
        InputQueue.Release(MouseButton.Left);
        _game.Robot.Wait(0.6f);
        _game.Robot.Press(Key.Y);
        _game.Robot.Click("Card/PositiveButton");
        OnServer(player => player.Room.Rents.Find(Feet.Chunk) != null, "the rent");

        var (land, list) = (SharedMapContext.Instance!.Resolve<IRentChunk>(), SharedMapContext.Instance.Resolve<IRentedChunksListController>());
        // The rent exists on the server first. Single below would throw if the client's list were
        // still empty.
        _game.Until(() => land.RentedChunks.Count == 1, "the list of land");
        list.OnRenameChunkClicked(land.RentedChunks.Single());
        Name("Meadow");
        OnServer(player => player.Room.Rents.Find(Feet.Chunk)!.Title == "Meadow", "its name");
        _game.OnServer(player => player.Room.Rents.Find(Feet.Chunk)!.Until = 1);
        list.OnRemoveChunkClicked(land.RentedChunks.Single());
        _game.ClickText(LangResources.Common.Yes);
        _game.Until(() => land.RentedChunks.Count == 0, "an empty list");
    }

    private void Enter(MenuCard card)
    {
        _game.Enter(card);
        Visit(_game);
    }

    /// <summary>
    /// Polls the server until the condition holds, and names the wait by its second argument. The
    /// method of the same name on the game runs its function once and returns the result.
    /// </summary>
    private void OnServer(Func<Player, bool> condition, string what) => _game.Until(() => _game.OnServer(condition), what);

    /// <summary>
    /// The middle of a cell's floor in the client's coordinates. The result holds only until the
    /// origin moves again, so conditions call it anew at each poll instead of keeping a value
    /// across a teleport.
    /// </summary>
    private Vector3 FloorOf(BlockPos at) => (Vector3)OnClient(_game, at) + new Vector3(0.5f, 0, 0.5f);

    /// <summary>Whether a thing of the scene stands in a cell, or on it.</summary>
    private bool Stands(string name, BlockPos at) => SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Transform>())
        .Any(thing => thing.Name.StartsWith(name) && Vector3.Distance(thing.Position, FloorOf(at)) < 2);

    /// <summary>
    /// Changes the block on the server and returns when the client's map shows it, so that a
    /// following click can't come before the block.
    /// </summary>
    private void Set(BlockPos at, int block)
    {
        _game.OnServer(player => player.Room.Edits.Set(at, block));
        _game.Until(() => _game.Get<IMap>().GetBlockData(OnClient(_game, at)).Id == block, $"block {block}");
    }

    /// <summary>
    /// Overwrites whatever the hand's slot held. The slot is written directly, so the inventory is
    /// sent explicitly before waiting for the client to show the item.
    /// </summary>
    private void Hold(short item)
    {
        _game.OnServer(player =>
        {
            player.Inventory[player.HandSlot] = Stacks.Make(item);
            player.SendInventory();
        });
        _game.Until(() => Me.IsHolding(item), $"item {item}");
    }

    /// <summary>
    /// The usual height of 0.9 points just below the top of a full block: for Ahead.Down that is
    /// 109.9. The look is corrected at each poll until it is within about 1.8 degrees of the
    /// target, the angle whose cosine is 0.9995.
    /// </summary>
    private void Aim(BlockPos at, float height = 0.9f)
    {
        var target = FloorOf(at) + new Vector3(0, height, 0);
        _game.Until(() =>
        {
            new Surroundings(_game.Robot).AimAt(target);
            return Vector3.Dot(Me.CameraContainer.Forward, Vector3.Normalize(target - Me.CameraContainer.Position)) > 0.9995f;
        }, $"a look at {at}");
    }

    private void Use(short item, BlockPos at)
    {
        Hold(item);
        Aim(at);
        _game.Robot.Hold(0, MouseButton.Right);
    }

    /// <summary>An animal of the player's that stands still before him.</summary>
    private Mob Meet(pMapEntityType type, BlockPos at, short item, string offer)
    {
        // The item comes first because the offer awaited at the end depends on what the player
        // holds.
        Hold(item);
        var mob = _game.OnServer(player =>
        {
            // The copy with no speed keeps the animal in the cell that Aim looks at, and leaves
            // the shared entry in MobKind.All as it is.
            var still = new Mob(player.Room, MobKind.All[type] with { Speed = 0 }, Place.On(at));
            player.Room.Life.Add(still);
            if (still.Kind.Treat != 0)
                still.BelongTo(player);
            return still;
        });
        _game.Until(() => Entities.MapEntities.ContainsKey(mob.Id), $"a {type}");
        Aim(at, 0.5f);
        _game.Until(() => _game.Reads(offer), offer);
        return mob;
    }

    private void Name(string name)
    {
        // Writing goes to whichever field is selected, so the dialog must have opened and taken
        // the selection first. Enter then confirms the name.
        _game.Until(() => InputField.Selection != null, $"a field for {name}");
        InputField.Selection!.Value = name;
        _game.Robot.Press(Key.Enter);
    }
}
