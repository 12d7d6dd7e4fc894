/*
 * Ties the map to the player, the game's clock and its frames. Initialize starts a map, Destroy
 * empties it so that another can follow, and Release detaches the controller for good. In between,
 * OnTick compares the player's position with the last one and passes a change of chunklet to
 * OnPlayerChangedChunklet, which moves the window, builds what is missing and renews the nearest
 * chunklets. Until the first build is complete, OnUpdate drives the same step from every frame and
 * then reports the end once.
 */
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Protocol;
using Voxmoor.Service.ChunkContent;
using Voxmoor.Service.Map;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Game.SpawnZoneHighlighter;
using Zorv.Controller;

namespace Voxmoor.Controller.Map;

public partial class MapController : BaseController, IMapController
{
    private readonly IMap _map;
    private readonly IChunkletsController _chunkletsController;
    private readonly IChunkContentProvider _chunkContentProvider;
    private readonly ISpawnZoneHighlighter _spawnZoneHighlighter;
    private readonly IToolsService _toolsService;
    private readonly IPortalBuilder _portalBuilder;
    private readonly IChunkletColliderFactory _chunkletColliderFactory;
    private readonly IMapSceneObjectController _mapSceneObjectController;
    private readonly IEngineEventService _engineEventService;
    private readonly ICoordinatesOffsetService _offset;
    private IPlayerController? _playerController;
    /// <summary>
    /// The position OnTick dealt with last; a move is whatever differs from it.
    /// </summary>
    private Vector3i _lastPlayerPosition3I;
    private Vector3i _playerChunkletPosition;

    public MapController(
        IMap map, IChunkletsController chunkletsController, IChunkContentProvider chunkContentProvider,
        ISpawnZoneHighlighter spawnZoneHighlighter, IToolsService toolsService, IPortalBuilder portalBuilder,
        IChunkletColliderFactory chunkletColliderFactory, IMapSceneObjectController mapSceneObjectController,
        IEngineEventService engineEventService)
    {
        _map = map;
        _chunkletsController = chunkletsController;
        _chunkContentProvider = chunkContentProvider;
        _spawnZoneHighlighter = spawnZoneHighlighter;
        _toolsService = toolsService;
        _portalBuilder = portalBuilder;
        _chunkletColliderFactory = chunkletColliderFactory;
        _mapSceneObjectController = mapSceneObjectController;
        _engineEventService = engineEventService;
        _offset = toolsService.CoordinatesOffsetService;
        map.SetCoordinateOffsetService(_offset);
        // These subscriptions last from here to Release. Destroy leaves them in place, so the
        // handlers have to cope with a map that isn't ready.
        chunkletsController.ChunkletBuilt += OnChunkletBuilt;
        chunkletsController.ChunkletVisibilityChanged += OnChunkletVisibilityChanged;
        toolsService.TimeController.Tick += OnTick;
        engineEventService.Update += mapSceneObjectController.UpdateWayPointsAnchors;
        engineEventService.Update += OnUpdate;
    }

    public override Enum LoggerGroup => LogGroup.Map;

    /// <summary>
    /// Throws until SetPlayerController has been called. OnTick tests the field itself, so early
    /// ticks pass quietly.
    /// </summary>
    private IPlayerController Player => _playerController ?? throw new InvalidOperationException("The map has no player yet");

    private Vector2i PlayerChunk => Chunk.ToChunkPosition(Player.Position3I);

    public void SetPlayerController(IPlayerController playerController) => _playerController = playerController;

    public void InitHeight(int worldHeight)
    {
        // The height comes first, since the provider's precalculated data depends on it.
        Model.Map.Map.InitHeight(worldHeight);
        _chunkContentProvider.PreCalculateWorldHeightDependentData();
    }

    /// <summary>
    /// Needs the player, and the look radius from SetLookRadius, because both go into the window
    /// laid out here.
    /// </summary>
    public void Initialize(pMapPosition playerPosition, int maxLookRadius)
    {
        // With this the first tick sees no move unless the player has moved since.
        _lastPlayerPosition3I = Player.Position3I;
        _progressBarValueAccumulator = 0;
        _isConnectionLost = false;
        // The chunks of a former map go while the map still has its old bounds; Init sets new
        // ones.
        if (_map.Ready)
            DisposeChunks(_map.GetChunksPositions(), clearEnemy: true);
        _pendingChunkletsCount = 0;
        var window = new Bounds2i((Vector2i)playerPosition.ChunkPosition, _loadDistance);
        _map.Init(window.Min, window.Max, maxLookRadius);
        _playerChunkletPosition = Chunklet.ToChunkletPosition(Player.Position3I);
        _chunkletsController.Initialize(_loadDistance, _playerChunkletPosition);
        ListenToProvider(isInitial: true);
        UpdateNearChunklets();
        _spawnZoneHighlighter.IsEnabled = _map.SpawnHighlighterEnabled;
    }

    public void Destroy()
    {
        try
        {
            _spawnZoneHighlighter.IsEnabled = false;
            StopListeningToProvider();
            // The keys are copied, so that DeleteCollider may change the dictionary during the
            // loop.
            foreach (var position in _colliders.Keys.ToArray())
                DeleteCollider(position);
            _chunkletsController.Destroy();
            IsAllChunksBuilt = false;
            _map.NearChunklets = Bounds3i.Empty;
            if (_map.Ready)
            {
                foreach (var row in _map.Chunks.GridArray)
                {
                    foreach (var chunk in row)
                    {
                        // The grid has empty places where no chunk was set.
                        if (chunk != null)
                            DisposeChunk(chunk, clearEnemy: true);
                    }
                }
            }
        }
        catch (Exception e)
        {
            // An error ends the clearing early but doesn't reach the caller, and Reset still runs.
            Log.Error($"Error occured {e.Message}", e);
        }
        finally
        {
            Reset();
        }
    }

    /// <summary>
    /// Undoes the constructor's subscriptions one by one. What is returned is left for the caller
    /// to release; the other services are not in the list.
    /// </summary>
    public override IList<IReleasable> Release()
    {
        StopListeningToProvider();
        _chunkletsController.ChunkletBuilt -= OnChunkletBuilt;
        _chunkletsController.ChunkletVisibilityChanged -= OnChunkletVisibilityChanged;
        _toolsService.TimeController.Tick -= OnTick;
        _engineEventService.Update -= _mapSceneObjectController.UpdateWayPointsAnchors;
        _engineEventService.Update -= OnUpdate;
        // Without a player OnTick returns at once, should it still be called.
        _playerController = null;
        _colliders.Clear();
        DropListeners();
        return
        [
            .. base.Release(), _chunkContentProvider, _chunkletColliderFactory, _mapSceneObjectController, _chunkletsController,
        ];
    }

    private void Reset()
    {
        IsAllChunksBuilt = false;
        _pendingChunkletsCount = 0;
        _maxPendingChunkletsCount = 0;
        _isConnectionLost = false;
        StopWatchingForMissing();
        // An empty set also keeps OnUpdate idle until chunks are asked for again, although
        // IsAllChunksBuilt is false by now.
        _subscribedChunks.Clear();
        _chunkContentProvider.ClearPendingChunks();
    }

    private void OnTick()
    {
        if (_playerController == null || !_map.Ready)
            return;
        // Runs even when he stands still, as the time since he left his land goes on.
        LookForRentedChunks();
        var position = _playerController.Position3I;
        if (position == _lastPlayerPosition3I)
            return;
        // Has to be renewed before the call below, since UpdateNearChunklets reads it.
        _playerChunkletPosition = Chunklet.ToChunkletPosition(position);
        if (_playerChunkletPosition != Chunklet.ToChunkletPosition(_lastPlayerPosition3I))
            OnPlayerChangedChunklet(position);
        // Only now, because OnPlayerChangedChunklet still compares the new position with the old
        // one.
        _lastPlayerPosition3I = position;
        _mapSceneObjectController.UpdateWayPointsDistance();
    }

    /// <summary>
    /// A map is loaded when all that is there and can be seen is built. Until then the clock stands, but the server may move the
    /// player all the same. So every frame does what a tick will do later, and asks anew.
    /// </summary>
    private void OnUpdate()
    {
        if (IsAllChunksBuilt || _isConnectionLost || _subscribedChunks.Count == 0)
            return;
        OnTick();
        if (!CheckWhetherAllChunkletsBuilt())
            return;
        // Set before anyone is told, so that the next frame doesn't report the end a second time.
        IsAllChunksBuilt = true;
        // The last awaited land may have been left behind, so that none has come after it.
        ListenToProvider(isInitial: false);
        UpdateProgressBar(1, 1, ChunksBuildingPercent);
        InitialBuildChunksCompleted?.Invoke();
    }

    /// <summary>
    /// Expects _playerChunkletPosition to be new and _lastPlayerPosition3I to be old.
    /// </summary>
    private void OnPlayerChangedChunklet(Vector3i position)
    {
        var chunk = Chunk.ToChunkPosition(position);
        // A chunk is a whole column, so going up or down changes the chunklet but not the chunk,
        // and this part is left out.
        if (chunk != Chunk.ToChunkPosition(_lastPlayerPosition3I))
        {
            Loggers.Player.Info(() => $"Current player position: {_offset.RemoveOffset(chunk)}");
            CheckWhetherNearbyChunksAreMine();
        }

        // While he respawns the window is rebuilt however near its centre he is. Otherwise he has
        // to be further off than the squared limit.
        if (Player.RespawnState != RespawnState.None
            || (_map.CentralChunk - chunk).SqrMagnitude > _chunkRequestTriggerSizeSqr)
        {
            Rebuild();
        }
        // Also after the window has moved: chunklets far below come into reach whose neighbours were there before.
        RebuildNotBuiltChunklets();
        UpdateChunkletsLOD();
        UpdateNearChunklets();
    }

    private void UpdateNearChunklets()
    {
        // The old bounds are taken before they are overwritten, because the signal carries both.
        var (old, near) = (_map.NearChunklets, new Bounds3i(_playerChunkletPosition, 1));
        _map.NearChunklets = near;
        Publish(new NearChunkletsUpdatedSignal(old, near));
    }

    /// <summary>
    /// An event that isn't named here would keep its listeners, and the objects behind them, after
    /// Release.
    /// </summary>
    private void DropListeners()
    {
        SubscribeChunks = null;
        UnsubscribeChunks = null;
        AllRequestedChunksLoaded = null;
        MaxChunksCountExceeded = null;
        ChunkReady = null;
        ChunkletBuilt = null;
        ChunkletsAroundPlayerBuilt = null;
        AllChunkletsBuilt = null;
        InitialBuildChunksCompleted = null;
        ProgressBarValueChanged = null;
        ChunkletVisibilityChanged = null;
        ChunkletDisposed = null;
        ChunkDisposed = null;
        HighlightPlayerRentedChunksChanged = null;
        RentedChunksInLookRadiusChanged = null;
    }
}
