/*
 * Plays whole sessions over a real connection: each test starts a LocalGameServer on a temporary
 * folder with a Wire in front of it, through which the clients connect and which can cut them off.
 * LogIn builds a HeadlessClient and wraps it in a Visitor, whose calls stand for what a player
 * does. A single MainThread drives the clients of a test, so waiting for one also moves the other
 * on. Requests return before the server has answered, so each step waits for the event or state
 * that proves its effect.
 */
using System.Numerics;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;
using Xunit;

namespace Voxmoor.Tests.Network;

/// <summary>The real network classes play against the real server, in both kinds of map.</summary>
public sealed class SessionTests : IAsyncLifetime
{
    private const short Stone = 1;
    private const short Bedrock = 7;
    private const int CreativeRoom = 1;
    private const int SurvivalRoom = 2;

    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor-session").FullName;
    private readonly LogCapture _log = new();
    private readonly MainThread _mainThread = new();
    private LocalGameServer _server = null!;
    private Wire _wire = null!;

    public async ValueTask InitializeAsync()
    {
        // PlayersAndMobsMeet takes any pig it hears of for the one ann hatched, so the server must
        // not bring mobs of its own.
        _server = await LocalGameServer.StartAsync(new LocalServerOptions { DataFolder = _folder, HasMobs = false });
        _wire = new Wire(_server.Port);
    }

    public async ValueTask DisposeAsync()
    {
        // The clients' way to the server goes first, and the folder last, once the server no
        // longer uses it.
        _wire.Dispose();
        await _server.DisposeAsync();
        Directory.Delete(_folder, true);
        _log.Dispose();
    }

    [Fact]
    public void AVisitToTheCreativeMap()
    {
        var visitor = LogIn("ann");
        var client = visitor.Client;
        Assert.True(client.Settings.ValidBlocks.Count > 100 && client.Settings.CraftRecipes.Count > 0);
        _mainThread.WaitFor(() => ServerTime.Initial != 0, "the server's time");

        IReadOnlyList<pRoom> rooms = [];
        // Handlers are attached before the request is sent, so the answer can't be missed.
        client.Events.RoomList += (_, list) => rooms = list;
        client.Actions.ListRoomsRequestAction(pRoomListType.SharedRooms);
        _mainThread.WaitFor(() => rooms.Any(room => room.Id == CreativeRoom), "the list of rooms");

        visitor.Join(CreativeRoom);
        Assert.Equal(pGameMode.Creative, visitor.Room!.GameMode);
        Assert.Equal(41, visitor.Player!.Inventory.ItemStacks.Count);

        // The ground goes, and comes back as stone.
        var ground = visitor.Ground;
        // Makes sure that there is a block to remove, or the next check would prove nothing.
        Assert.NotEqual(0, visitor.BlockAt(ground));
        visitor.Put(ground, 0);
        visitor.ExpectBlock(ground, 0);
        visitor.Put(ground, Stone);
        visitor.ExpectBlock(ground, Stone);

        // What is out of reach is refused, and the true cell restored.
        var refusals = new List<ActionError>();
        client.Events.PutBlockFailedEvent += refusals.Add;
        var bottom = new Vector3i(ground.X, 0, ground.Z);
        visitor.Put(bottom, 0);
        visitor.ExpectBlock(bottom, Bedrock);
        _mainThread.WaitFor(() => refusals.Count == 1, "the refusal");

        var slots = new List<int>();
        // Collects the slots of all updates, so slot 3 is found even if other changes arrive
        // before or after it.
        client.Events.InventoryUpdated += (changed, _, _) => slots.AddRange(changed);
        visitor.Actions.MoveInventoryItemsAction(new MoveItemsStack(
            InventoryType.Catalog, 0, InventoryType.Player, 3, new ItemStack(Item.GetById((int)Stone) ?? new Item(Stone), 64, null, null, null, null)));
        _mainThread.WaitFor(() => slots.Contains(3), "the new item");

        string? heard = null;
        client.Events.ChatMessageReceived += (source, text) => heard = $"{source!.User.Id}: {text}";
        visitor.Actions.ChatAction("[FFFFFF]hello");
        _mainThread.WaitFor(() => heard != null, "the chat line");
        // The text is compared whole: the bracketed prefix must come back unchanged, under the
        // sender's own id.
        Assert.Equal($"{client.Account!.User.Id}: [FFFFFF]hello", heard);

        visitor.Actions.LeaveMapAction();
        WaitFor(client, ApplicationState.LoggedIn);
        // HeadlessClient doesn't handle a logout, so the test steps the state back itself; the
        // wait below depends on it.
        client.Events.LogoutSucceeded += () => client.State.SetState(ApplicationState.SetupProtocolConfirmed);
        client.Actions.LogoutAction();
        WaitFor(client, ApplicationState.SetupProtocolConfirmed);
        client.Actions.CloseSession(false);
        WaitFor(client, ApplicationState.Offline);
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void LifeAndDeathOnTheSurvivalMap()
    {
        var visitor = LogIn("bob");
        var client = visitor.Client;
        visitor.Join(SurvivalRoom);
        Assert.Equal((pGameMode.Survival, 20), (visitor.Room!.GameMode, visitor.Player!.Health));

        // What is dug drops, and what drops can be picked up.
        long dropped = 0, taken = 0;
        var changes = new List<pItemStack>();
        // Remembers the latest item entity. Its id is needed to pick it up, so the request below
        // has to wait for this event.
        client.Events.MapEntityUpdated += e =>
        {
            if (e.Event.Entity.ItemEntity != null)
                dropped = e.Event.Entity.EntityId;
        };
        client.Events.ItemPickedUp += (id, _) => taken = id;
        client.Events.InventoryUpdated += (_, stacks, _) => changes.AddRange(stacks);
        var ground = visitor.Ground;
        visitor.Actions.HandAction(HandGesture.StartDigging);
        visitor.Put(ground, 0);
        visitor.ExpectBlock(ground, 0);
        _mainThread.WaitFor(() => dropped != 0, "the drop");
        visitor.Actions.PickItemAction(dropped, Chunk.ToChunkPosition(ground));
        _mainThread.WaitFor(() => taken == dropped, "the pick-up");
        // The pick-up event tells only that the entity was taken; the inventory has to report a
        // stack of one as well.
        _mainThread.WaitFor(() => changes.Any(stack => stack.Size == 1), "the item");

        visitor.Actions.SuicideAction();
        // Health is read anew from the visitor's player at each check. Waiting for 0 first
        // matters, because the 20 awaited after the respawn is also the value at the start.
        _mainThread.WaitFor(() => visitor.Player.Health == 0, "the death");
        visitor.Actions.RespawnAction(new pBlockPosition(), false);
        _mainThread.WaitFor(() => visitor.Player.Health == 20, "the respawn");
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void PlayersAndMobsMeet()
    {
        var ann = LogIn("ann");
        ann.Join(CreativeRoom);
        var annId = ann.Client.Account!.User.Id;
        var bob = LogIn("bob");
        var isAnnThere = false;
        // Once true it stays true, though updates about other players may follow.
        bob.Client.Events.EnemyUpdated += player => isAnnThere |= player.User.Id == annId;
        bob.Join(CreativeRoom);
        _mainThread.WaitFor(() => isAnnThere, "ann");

        // Both have the same origin, so bob sees ann where she says she is.
        Vector3? seen = null;
        // Moves of anyone else leave the last sighting of ann as it was.
        bob.Client.Events.EnemyMoved += e => seen = e.Event.UserId == annId ? e.Move.WorldPosition : seen;
        var position = ann.Player!.Position;
        // A step of half a block along X within the same chunk, stamped with the server's present
        // time.
        var step = new PlayerMoveActionData
        {
            ChunkPosition = (Vector2i)position.ChunkPosition,
            BlockPosition = new Vector3(position.X + 0.5f, position.Y, position.Z),
            MoveTimestampMs = ServerTime.Now,
            DurationMs = 200,
        };
        ann.Actions.PlayerMoveAction(step);
        // Vectors are compared exactly, so any rounding on the way would let this wait run out.
        _mainThread.WaitFor(() => seen == Chunk.ToWorldPosition(step.ChunkPosition, step.BlockPosition), "ann's step");

        // Ann hatches a pig at her feet and slays it; bob sees it die.
        long pig = 0;
        var hits = 0;
        var isDead = false;
        // Updates of other entities keep the id already found. The handlers below compare with it,
        // so hits count only for this pig and only when ann strikes.
        ann.Client.Events.MapEntityUpdated += e =>
            pig = e.Event.Entity.Type == pMapEntityType.Pig ? e.Event.Entity.EntityId : pig;
        bob.Client.Events.EntityDamaged += e => hits += e.TargetId == pig && e.AttackerId == annId ? 1 : 0;
        bob.Client.Events.MapEntityRemoved += id => isDead |= id == pig;
        // The egg's metadata says which mob hatches. Shooting straight down then uses it at her
        // feet.
        Take(ann, 0, Item.GetById(Ids.SpawnEggId) ?? new Item(Ids.SpawnEggId), (int)pMapEntityType.Pig);
        ann.Actions.ShootAction(new Vector3(0, -1, 0));
        _mainThread.WaitFor(() => pig != 0, "the pig");
        Take(ann, 1, Item.GetById(Ids.DiamondSwordId) ?? new Item(Ids.DiamondSwordId), 0);
        // Up to 40 blows, 250 ms apart, give the pig ten seconds to die. The loop ends early once
        // bob has seen it removed.
        for (var i = 0; i < 40 && !isDead; i++)
        {
            ann.Actions.HitEntityAction(pig, step.ChunkPosition);
            _mainThread.Run(250);
        }

        Assert.True(isDead && hits > 0, $"The pig took {hits} hits");
    }

    [Fact]
    public void ACutConnectionComesBackIntoTheSameGame()
    {
        var visitor = LogIn("eve");
        var client = visitor.Client;
        visitor.Join(CreativeRoom);
        // The place is kept without the client's offset, since the offset may differ after joining
        // again and world positions would not compare.
        var (account, place) = (client.Account!.User.Id, client.Offset.RemoveOffsetForWorldPosition(visitor.Ground));
        // Removing the ground before laying stone makes both changes visible, so the stone checked
        // after each cut is known to come from this visitor.
        visitor.Put(visitor.Ground, 0);
        visitor.ExpectBlock(visitor.Ground, 0);
        visitor.Put(visitor.Ground, Stone);
        visitor.ExpectBlock(visitor.Ground, Stone);

        for (var i = 0; i < 3; i++)
        {
            // In the middle of a burst, so that requests and answers are torn.
            for (var j = 0; j < 200; j++)
                visitor.Actions.ChatAction("hello");
            _wire.Cut();
            // Without waiting for Offline first, the OnMap from before the cut would satisfy the
            // next wait at once.
            WaitFor(client, ApplicationState.Offline);
            WaitFor(client, ApplicationState.OnMap);
            // The client is back on the map by now; stepping back to LoggedIn lets Join run its
            // full course again.
            client.State.SetState(ApplicationState.LoggedIn);
            visitor.Join(CreativeRoom);
            Assert.Equal(account, client.Account!.User.Id);
            Assert.Equal(place, client.Offset.RemoveOffsetForWorldPosition(visitor.Ground));
            Assert.Equal(Stone, visitor.BlockAt(visitor.Ground));
        }

        Assert.Empty(_log.Errors);
    }

    /// <summary>
    /// Moves one item from the catalog into the player's slot and then takes that slot in hand.
    /// Neither request waits for an answer, so their order matters.
    /// </summary>
    private static void Take(Visitor visitor, int slot, Item item, int metadata)
    {
        visitor.Actions.MoveInventoryItemsAction(new MoveItemsStack(
            InventoryType.Catalog, 0, InventoryType.Player, slot, new ItemStack(item, 1, metadata, null, null, null)));
        visitor.Actions.HandAction(slot);
    }

    private Visitor LogIn(string deviceId)
    {
        // The client goes through the port of the wire, not the server's own, or Cut would have no
        // effect on it. The server's root certificate lets it accept the connection, and the short
        // interval keeps reconnections quick.
        var settings = new NetworkSettings { TrustedRootFile = _server.RootCertificatePath, ReconnectIntervalMs = 50 };
        var client = new HeadlessClient(_mainThread, _server.Host, _wire.Port, settings, deviceId);
        // Starts the chain of set-up, registration and login that HeadlessClient carries on from
        // its event handlers.
        client.Actions.StartSession(out _);
        WaitFor(client, ApplicationState.LoggedIn);
        return new Visitor(_mainThread, client);
    }

    private void WaitFor(HeadlessClient client, ApplicationState state) =>
        _mainThread.WaitFor(() => client.State.CurrentState == state, state.ToString());
}
