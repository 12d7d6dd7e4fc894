/*
 * Wires the real map, chunklet, content and edit classes to a HeadlessClient, with substitutes for
 * rendering and the remaining services. Join sends the request, the server's room data arrives in
 * OnRoomData, and that sets up origin, bounds and player before it asks for the first chunks. The
 * controller's subscriptions then go to the server through the client's actions, and IsComplete
 * ends the wait in Join. Tests steer it by writing Player and by replacing the hooks IsForgotten,
 * FailsToBuild and ShapeOf. After Leave the same instance can join again, while Dispose releases
 * the controllers for good.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.Map;
using Voxmoor.Controller.SFX;
using Voxmoor.Core.Tasks;
using Voxmoor.Enums;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Service.ChestHighlighter;
using Voxmoor.Service.ChunkContent;
using Voxmoor.Service.Map;
using Voxmoor.Service.NativeAds;
using Voxmoor.Service.Tools;
using Voxmoor.Tests.Network;
using Voxmoor.Tests.World;
using Voxmoor.Tools.Extensions;
using Voxmoor.Tools.Map;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.SpawnZoneHighlighter;
using Voxmoor.View.Map;
using Voxmoor.View.Materials;
using Zorv.Signal;

namespace Voxmoor.Tests.Streaming;

/// <summary>
/// The classes that stream a map, at work with a client that has logged in. A bare point stands in for the player, and
/// the drawing of chunklets is only counted.
/// </summary>
public sealed class StreamedWorld : IDisposable
{
    private readonly MainThread _mainThread;
    private readonly SignalBus _signals = new();

    public StreamedWorld(MainThread mainThread, HeadlessClient client)
    {
        _mainThread = mainThread;
        Client = client;
        _signals.Initialize(new MainThreadExecutor());
        var material = Substitute.For<IMaterialResources>();
        Blocks = new BlockSet(new BlockFactory(Substitute.For<IBiomeColorService>()), TestWorld.Builders(), material);
        Map = new Model.Map.Map(Blocks);
        Map.Initialize(new MySignals(_signals));
        var tools = Substitute.For<IToolsService>();
        // The offset, clock and settings are the client's own objects, so the streaming classes
        // and the network side work from the same origin and the same time.
        tools.CoordinatesOffsetService.Returns(client.Offset);
        tools.TimeController.Returns(client.Clock);
        tools.SetupProtocolSettings.Returns(client.Settings);
        var sceneObjects = Substitute.For<IChunkletSceneObjectFactory>();
        // The null is only a placeholder, since ReturnsForAnyArgs ignores arguments. Each call
        // makes a new scene object that remembers the position of its chunklet.
        sceneObjects.CreateChunkletSceneObject(null!).ReturnsForAnyArgs(call => CreateSceneObject(call.Arg<IChunklet>().Position));
        var meshes = Substitute.For<IChunkletBuilder>();
        meshes.IsReadyToBuild.Returns(true);
        // Build calls back before it returns, on the thread that called it, so a slow or throwing
        // hook acts on the real build path.
        meshes.WhenForAnyArgs(it => it.Build(null!, null!, null, false)).Do(call => Build(call.Arg<IChunklet>(), call.Arg<Action<IMeshData>>()));
        var highlighters = Substitute.For<IChestHighlighterService>();
        highlighters.ChestHighlighters.Returns([]);
        Chunklets = new ChunkletsController(
            sceneObjects, Map, meshes, material, mainThread, Substitute.For<IItemStackFactory>(),
            Substitute.For<IPoolableFactory<ITextMeshSceneObject>>(), highlighters, Substitute.For<INativeAdsService>(),
            Substitute.For<IGenericFactory<IEnchantedTableBookSceneObjectService>>());
        Chunklets.Initialize(new MySignals(_signals));
        Content = new ChunkContentProvider(
            client.Events, Chunklets, Map, Blocks, new ChunkContentFactory(() => new ChunkContent()), client.Offset);
        Controller = new MapController(
            Map, Chunklets, Content, Substitute.For<ISpawnZoneHighlighter>(), tools, Substitute.For<IPortalBuilder>(),
            Substitute.For<IChunkletColliderFactory>(), Substitute.For<IMapSceneObjectController>(), mainThread);
        Controller.Initialize(new MySignals(_signals));
        var player = Substitute.For<IPlayerController>();
        // The lambdas are evaluated at each read, so a test moves the player just by assigning
        // Player. A plain value would freeze him where he was when this was set up.
        player.Position.Returns(_ => Player);
        player.Position3I.Returns(_ => Vector3i.Engine2MapPosition(Player));
        player.ChunkPosition.Returns(_ => Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(Player)));
        player.LookDirection.Returns(Vector3.UnitZ);
        player.HomePoints.Returns([]);
        player.WayPoints.Returns([]);
        Controller.SetPlayerController(player);
        // The controller counts chunks from the client's moving origin, while IsForgotten expects
        // server coordinates, so the offset is taken off for the question only. The positions that
        // are sent keep it.
        Controller.SubscribeChunks += positions => client.Actions.SubscribeChunksAction(
            positions.FindAll(position => !IsForgotten(client.Offset.RemoveOffset(position))));
        Controller.UnsubscribeChunks += client.Actions.UnsubscribeChunksAction;
        Controller.InitialBuildChunksCompleted += () =>
        {
            IsComplete = true;
            client.Clock.SetPaused(false);
        };
        // The event brings increments, so they are summed; a whole join should add up to 100.
        Controller.ProgressBarValueChanged += percent => Progress += percent;
        Edits = new BlocksProcessService(
            new BlockDataFactory(Blocks), new LightCalculationService(Map), Map, client.Actions, tools,
            Substitute.For<IEnvironmentController>(), Substitute.For<IBlockSfxController>(), Chunklets, new ItemBlockValidator(tools, Blocks));
        // A change goes straight to Edits, which may hold it back while its column is missing or
        // locked. The ChunkReady handler below is what applies the held changes once the column is
        // there.
        client.Events.ModifiedBlock += (change, _) => Edits.ProcessModifiedBlockEvent(change);
        // The event tells that a bulk update is over, while the method wants to know whether the
        // column is locked, hence the negation.
        client.Events.BulkBlockUpdates += (chunk, isOver) => Edits.UpdateLockedForRebuildChunkState((Vector2i)chunk, !isOver);
        Controller.ChunkReady += Edits.ProcessDelayedUpdateBlockOnChunk;
        client.Events.RoomDataEvent += OnRoomData;
    }

    public HeadlessClient Client { get; }
    public BlockSet Blocks { get; }
    public Model.Map.Map Map { get; }
    public ChunkletsController Chunklets { get; }
    public ChunkContentProvider Content { get; }
    public MapController Controller { get; }
    public BlocksProcessService Edits { get; }
    public Vector3 Player { get; set; }
    /// <summary>
    /// Read when the room data arrives, so a new value takes effect with the next Join.
    /// </summary>
    public int Radius { get; set; } = 3;
    public bool IsComplete { get; private set; }
    public int Progress { get; private set; }

    /// <summary>Keeps the server from hearing of a chunk, in its own coordinates.</summary>
    public Func<Vector2i, bool> IsForgotten { get; set; } = _ => false;

    /// <summary>Makes the build of a chunklet fail.</summary>
    public Func<IChunklet, bool> FailsToBuild { get; set; } = _ => false;

    /// <summary>Stands for the mesh of a chunklet.</summary>
    public Func<IChunklet, int> ShapeOf { get; set; } = _ => 0;

    /// <summary>What is shown at the moment.</summary>
    public ConcurrentDictionary<Vector3i, int> Shapes { get; } = [];

    /// <summary>
    /// Both values are reset before the request goes out; otherwise the completion of an earlier
    /// join would end the wait at once. The wait also keeps the main thread's work going, without
    /// which the build couldn't finish.
    /// </summary>
    public void Join(long roomId)
    {
        IsComplete = false;
        Progress = 0;
        Client.Actions.JoinMapAction(roomId);
        _mainThread.WaitFor(() => IsComplete, "the first build", 30);
    }

    /// <summary>
    /// Returns without waiting for the server. A caller who wants to join again first waits for
    /// MapLeft and sets the state back to LoggedIn.
    /// </summary>
    public void Leave()
    {
        Client.Clock.SetPaused(true);
        Controller.Destroy();
        Client.Offset.Reset();
        Client.Actions.LeaveMapAction();
    }

    /// <summary>
    /// The client isn't closed here: whoever created it also ends its session, after this.
    /// </summary>
    public void Dispose()
    {
        Controller.Release();
        Content.Release();
        Chunklets.Release();
    }

    private void OnRoomData(RoomDataEvent e)
    {
        if (e.Player == null)
            return;
        // The order matters. The origin is set first, because unpacking the player's position
        // applies it, and Player is computed from the unpacked position. Bounds, room, height and
        // look radius are in place before the controller is initialized, and only the last call
        // asks for chunks.
        Client.Offset.Initialize(e.Player.Position.ChunkPosition, true);
        Map.InitBounds(e.MapBounds);
        Map.UpdateRoom(e.Room!);
        Controller.InitHeight(e.Room!.ChunkHeight);
        e.Player.Position.UnpackRotationAndApplyOffset(Client.Offset);
        Player = Chunk.ToWorldPosition(e.Player.Position);
        Client.State.SetState(ApplicationState.OnMap);
        Controller.SetLookRadius(Radius);
        Controller.Initialize(e.Player.Position, 10);
        Controller.SyncChunkPositions(null, true, false);
    }

    private void Build(IChunklet chunklet, Action<IMeshData> callback)
    {
        // Throws before the callback, so a failed build delivers no mesh and Shapes keeps what it
        // had.
        if (FailsToBuild(chunklet))
            throw new InvalidOperationException("It was asked to fail");
        callback(new MeshData { Shape = ShapeOf(chunklet) });
    }

    private IChunkletSceneObject CreateSceneObject(Vector3i position)
    {
        // Each scene object has its own flag: it reports itself empty until the first mesh is set
        // and filled from then on.
        var isSet = false;
        var sceneObject = Substitute.For<IChunkletSceneObject>();
        sceneObject.IsEmpty.Returns(_ => !isSet);
        sceneObject.IsMeshSet.Returns(_ => isSet);
        sceneObject.TrySetMesh(null!).ReturnsForAnyArgs(call =>
        {
            Shapes[position] = call.Arg<IMeshData>().Shape;
            return isSet = true;
        });
        return sceneObject;
    }
}
