using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;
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
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Service.ChestHighlighter;
using Voxmoor.Service.ChunkContent;
using Voxmoor.Service.Map;
using Voxmoor.Service.NativeAds;
using Voxmoor.Service.Tools;
using Voxmoor.Tests.Network;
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
    private static readonly ConcurrentDictionary<Vector3i, IChestHighlighterSceneObject> Highlighted = new();
    private static readonly Dictionary<long, IPoint> NoPoints = [];
    private static readonly Dictionary<long, WayPoint> NoWays = [];

    public StreamedWorld(MainThread mainThread, HeadlessClient client)
    {
        _mainThread = mainThread;
        Client = client;
        _signals.Initialize(new MainThreadExecutor());
        var material = Fake.Of<IMaterialResources>();
        var builders = Fake.Of<IBlockBuilder>((method, _) => method.Name == "get_Vertices" ? BlockBuilder.SimpleCubeVertices : null);
        Blocks = new BlockSet(
            new BlockFactory(Fake.Of<IBiomeColorService>()), Fake.Of<IBlockBuilderFactory>((_, _) => builders), material);
        Map = new Model.Map.Map(Blocks);
        Map.Initialize(new MySignals(_signals));
        var tools = Fake.Of<IToolsService>((method, _) => method.Name switch
        {
            "get_CoordinatesOffsetService" => client.Offset,
            "get_TimeController" => client.Clock,
            "get_SetupProtocolSettings" => client.Settings,
            _ => null,
        });
        Chunklets = new ChunkletsController(
            Fake.Of<IChunkletSceneObjectFactory>((method, arguments) =>
                method.Name.StartsWith("Create") ? CreateSceneObject(((IChunklet)arguments[0]!).Position) : null),
            Map, Fake.Of<IChunkletBuilder>(Build), material, mainThread, Fake.Of<IItemStackFactory>(),
            Fake.Of<IPoolableFactory<ITextMeshSceneObject>>((_, _) => Fake.Of<ITextMeshSceneObject>()),
            Fake.Of<IChestHighlighterService>((method, _) => method.ReturnType == typeof(void) ? null : Highlighted),
            Fake.Of<INativeAdsService>((method, _) => method.Name == "get_Positions" ? Array.Empty<Vector3i>() : null),
            Fake.Of<IGenericFactory<IEnchantedTableBookSceneObjectService>>(
                (_, _) => Fake.Of<IEnchantedTableBookSceneObjectService>()));
        Chunklets.Initialize(new MySignals(_signals));
        Content = new ChunkContentProvider(
            client.Events, Chunklets, Map, Blocks, new ChunkContentFactory(() => new ChunkContent()), client.Offset);
        Controller = new MapController(
            Map, Chunklets, Content, Fake.Of<ISpawnZoneHighlighter>(), tools, Fake.Of<IPortalBuilder>(),
            Fake.Of<IChunkletColliderFactory>(), Fake.Of<IMapSceneObjectController>(), mainThread);
        Controller.Initialize(new MySignals(_signals));
        Controller.SetPlayerController(Fake.Of<IPlayerController>(AnswerForPlayer));
        Controller.SubscribeChunks += positions => client.Actions.SubscribeChunksAction(
            positions.FindAll(position => !IsForgotten(client.Offset.RemoveOffset(position))));
        Controller.UnsubscribeChunks += client.Actions.UnsubscribeChunksAction;
        Controller.InitialBuildChunksCompleted += () => IsComplete = true;
        Controller.ProgressBarValueChanged += percent => Progress += percent;
        Edits = new BlocksProcessService(
            new BlockDataFactory(Blocks), new LightCalculationService(Map), Map, client.Actions, tools,
            Fake.Of<IEnvironmentController>(), Fake.Of<IBlockSfxController>(), Chunklets, new ItemBlockValidator(tools, Blocks));
        client.Events.ModifiedBlock += (change, _) => Edits.ProcessModifiedBlockEvent(change);
        client.Events.BulkBlockUpdates += (chunk, isOver) => Edits.UpdateLockedForRebuildChunkState((Vector2i)chunk, !isOver);
        Controller.ChunkReady += Edits.ProcessDelayedUpdateBlockOnChunk;
        client.Events.RoomDataEvent += OnRoomData;
        client.Clock.SetPaused(false);
    }

    public HeadlessClient Client { get; }
    public BlockSet Blocks { get; }
    public Model.Map.Map Map { get; }
    public ChunkletsController Chunklets { get; }
    public ChunkContentProvider Content { get; }
    public MapController Controller { get; }
    public BlocksProcessService Edits { get; }
    public Vector3 Player { get; set; }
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

    public void Join(long roomId)
    {
        IsComplete = false;
        Progress = 0;
        Client.Actions.JoinMapAction(roomId);
        _mainThread.WaitFor(() => IsComplete, "the first build", 30);
    }

    public void Leave()
    {
        Controller.Destroy();
        Client.Offset.Reset();
        Client.Actions.LeaveMapAction();
    }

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

    private object? AnswerForPlayer(MethodInfo method, object?[] arguments) => method.Name switch
    {
        "get_Position" => Player,
        "get_Position3I" => Vector3i.Engine2MapPosition(Player),
        "get_ChunkPosition" => Chunk.ToChunkPosition(Vector3i.Engine2MapPosition(Player)),
        "get_LookDirection" => Vector3.UnitZ,
        "get_HomePoints" => NoPoints,
        "get_WayPoints" => NoWays,
        _ => null,
    };

    private object? Build(MethodInfo method, object?[] arguments)
    {
        if (method.Name != nameof(IChunkletBuilder.Build))
            return true;
        if (FailsToBuild((IChunklet)arguments[1]!))
            throw new InvalidOperationException("It was asked to fail");
        ((Action<IMeshData>)arguments[2]!)(new MeshData { Shape = ShapeOf((IChunklet)arguments[1]!) });
        return null;
    }

    private IChunkletSceneObject CreateSceneObject(Vector3i position)
    {
        var isSet = false;
        return Fake.Of<IChunkletSceneObject>((method, arguments) =>
        {
            if (method.Name != nameof(IChunkletSceneObject.TrySetMesh))
                return method.Name switch { "get_IsEmpty" => !isSet, "get_IsMeshSet" => isSet, _ => null };
            Shapes[position] = ((IMeshData)arguments[0]!).Shape;
            return isSet = true;
        });
    }
}
