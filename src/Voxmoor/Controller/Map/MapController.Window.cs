/*
 * Moves the window of loaded chunks along with the player and through teleports.
 * SyncChunkPositions first lets UnsubscribeAndDispose drop what lies outside and resize the map,
 * then lets RequestChunks ask for what is missing; Rebuild is the plain case of it. A far teleport
 * takes two calls: SubscribeChunk for the target alone, then SubscribeChunksAfterTeleport for the
 * rest of the window. _subscribedChunks is the record these steps share.
 */
namespace Voxmoor.Controller.Map;

// The window of columns that follows the player.
public partial class MapController
{
    // In the server's coordinates: they outlive a move of the client's origin.
    private readonly HashSet<Vector2i> _subscribedChunks = [];

    private int _loadDistance;
    /// <summary>
    /// Squared distance in chunks that the player may be from the map's centre before the window
    /// follows; at 0 it follows into every new chunk.
    /// </summary>
    private int _chunkRequestTriggerSizeSqr;
    private RequestChunksAlgorithm _currentRequestChunksAlgorithm = RequestChunksAlgorithm.Simple;
    private Vector2i? _teleportChunkWaiting;
    private bool _isSubscribingNow;

    /// <summary>
    /// Hands out client coordinates, while UnsubscribeChunks hands out server coordinates.
    /// </summary>
    public event Action<List<Vector2i>>? SubscribeChunks;
    public event Action<List<Vector2i>, bool>? UnsubscribeChunks;
    public event Action<TeleportChunkLoadState>? AllRequestedChunksLoaded;
    public event Action? MaxChunksCountExceeded;

    public bool SkipSubscriptionChunks { get; set; }

    private Bounds2i LoadBounds => new(PlayerChunk, _loadDistance);

    public void SetRequestChunksAlgorithm(RequestChunksAlgorithm algorithm) => _currentRequestChunksAlgorithm = algorithm;

    /// <summary>
    /// Reads the algorithm, so SetRequestChunksAlgorithm has to come first; a later change of it
    /// acts only from the next call on.
    /// </summary>
    public void SetLookRadius(int chunkletLookRadius)
    {
        _loadDistance = chunkletLookRadius;
        _chunkContentProvider.ResizeMap(chunkletLookRadius);
        _chunkletsController.ResizeMap((uint)(2 * chunkletLookRadius + 1));
        // A radius of 2 gives 1, so that no ring is asked for by itself; from 4 on it stays 3.
        _subscriptionRound = MathU.Min(chunkletLookRadius - 1, DefaultSubscriptionRound);
        _chunkRequestTriggerSizeSqr = 0;
        if (_currentRequestChunksAlgorithm != RequestChunksAlgorithm.Extended)
            return;
        if (chunkletLookRadius <= 1)
            Log.Error($"Unexpected _loadDistance {chunkletLookRadius}");
        // Big windows don't move with every step.
        _chunkRequestTriggerSizeSqr = chunkletLookRadius switch { <= 3 => 0, 4 => 1, _ => 4 };
    }

    public void Rebuild()
    {
        if (_isSubscribingNow)
            return;
        SyncChunkPositions(null, false, false);
        UpdateHomePointSceneObjects();
        if (_map.Size < _subscribedChunks.Count)
            Log.Error($"Subscribe chunks count: {_subscribedChunks.Count} max: {_map.Size}");
    }

    public void SyncChunkPositions(
        List<Vector2i>? oldChunkPositionsToUnsubscribe, bool forceRequestChunks, bool removePreviousOffsetForUnsubscription)
    {
        if (SkipSubscriptionChunks)
            return;
        // Goes first, because it also takes the dropped chunks out of the count that RequestChunks
        // holds against the map's size.
        UnsubscribeAndDispose(
            oldChunkPositionsToUnsubscribe, forceRequestChunks, removePreviousOffsetForUnsubscription);
        RequestChunks(forceRequestChunks);
        UpdateSpawnZoneHighlighter();
    }

    /// <summary>
    /// The filter runs before the window moves, so the map as it is now decides which places are
    /// passed on.
    /// </summary>
    public void SyncChunkPositionsFiltered(
        List<Vector2i>? oldChunkPositionsToUnsubscribe, bool forceRequestChunks, bool removePreviousOffsetForUnsubscription) =>
        SyncChunkPositions(
            oldChunkPositionsToUnsubscribe?.FindAll(position => !_map.IsCorrectChunkPosition(position, true)),
            forceRequestChunks, removePreviousOffsetForUnsubscription);

    public bool IsSubscribed(Vector2i chunkPosition) => _subscribedChunks.Contains(_offset.RemoveOffset(chunkPosition));

    public void CheckWhetherAllRequestedChunksLoaded()
    {
        // Raised on every call that finds the map full, not just on the first.
        if (IsAllChunksLoaded())
            AllRequestedChunksLoaded?.Invoke(TeleportChunkLoadState.AllChunkLoaded);
    }

    public void DumpMapStateToReport() =>
        Log.Warn($"LoadBounds: {_map.Chunks} _map.CentralChunk: {_map.CentralChunk}");

    public void SubscribeChunk(Vector2i chunkPosition, Action delayedSubscription, bool isTeleportToNearChunk)
    {
        // While this is set Rebuild returns at once, so a move of the player during the steps
        // below can't shift the window a second time. The finally clears it after the early return
        // and after an exception too.
        _isSubscribingNow = true;
        try
        {
            if (isTeleportToNearChunk)
            {
                // Near by, the origin stays, and only what falls outside the window around the
                // player is dropped.
                UnsubscribeAndDispose(null, false, false);
            }
            else
            {
                var old = new List<Vector2i>();
                _map.Chunks.Bounds.GetVectorsIntoList(old);
                // All old places go. The last argument says that they are counted from the origin
                // before the present one.
                UnsubscribeAndDispose(old, false, true);
            }

            delayedSubscription();
            if (isTeleportToNearChunk)
            {
                AllRequestedChunksLoaded?.Invoke(TeleportChunkLoadState.FirstChunkLoaded);
                return;
            }

            _map.SetChunk(_chunkContentProvider.Create(chunkPosition));
            // Set before the request goes out, so that an answer given at once finds it.
            _teleportChunkWaiting = chunkPosition;
            SubscribeForChunks([chunkPosition]);
        }
        finally
        {
            _isSubscribingNow = false;
        }
    }

    public void SubscribeChunksAfterTeleport()
    {
        RequestChunks(false);
        UpdateHomePointSceneObjects();
    }

    private bool IsAllChunksLoaded()
    {
        if (!_map.Ready)
            return false;
        var (min, max) = (_map.MinChunk, _map.MaxChunk);
        for (var x = min.X; x <= max.X; x++)
        {
            for (var z = min.Z; z <= max.Z; z++)
            {
                var position = new Vector2i(x, z);
                // Places the map doesn't accept are never asked for, so they don't count as
                // missing.
                if (_map.IsCorrectChunkPosition(position, true) && !_map.IsChunkPresent(position))
                    return false;
            }
        }

        return true;
    }

    private void UnsubscribeAndDispose(List<Vector2i>? oldPositions, bool force, bool removePreviousOffset)
    {
        // Forgets every subscription, also of chunks that stay in the window; RequestChunks then
        // asks for those again.
        if (force)
        {
            _subscribedChunks.Clear();
            _chunkContentProvider.ClearPendingChunks();
            StopWatchingForMissing();
        }

        var bounds = LoadBounds;
        var toDispose = _map.GetOldChunks(bounds);
        // These would be translated with the present offset below and name the wrong land, so the
        // caller's list alone counts.
        if (oldPositions != null && removePreviousOffset)
            toDispose.Clear();
        // A set, since a place may come both from the map and from the caller.
        var toUnsubscribe = new HashSet<Vector2i>(toDispose.Select(_offset.RemoveOffset));
        foreach (var position in oldPositions ?? [])
        {
            if (!toDispose.Contains(position))
                toDispose.Add(position);
            toUnsubscribe.Add(removePreviousOffset ? _offset.RemovePreviousOffset(position) : _offset.RemoveOffset(position));
        }

        foreach (var serverPosition in toUnsubscribe)
        {
            _chunkContentProvider.RemoveFromPending(serverPosition);
            _subscribedChunks.Remove(serverPosition);
            ForgetMissing(serverPosition);
        }

        if (toUnsubscribe.Count > 0)
            UnsubscribeChunks?.Invoke([.. toUnsubscribe], false);
        DisposeChunks(toDispose, clearEnemy: false);
        Log.Info(() => $"Map center: {_offset.RemoveOffset(bounds.Center)}");
        _map.Resize(bounds);
        // From a new origin the same places are other land.
        if (removePreviousOffset)
            _map.Chunks.Clear();
    }
}
