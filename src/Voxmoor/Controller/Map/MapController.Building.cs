/*
 * Decides which chunklets are built, marks them dirty at _chunkletsController, and tells listeners
 * when enough of them stand. InitialBuildChunklets marks those near the player once loading has
 * ended; later columns come through CheckAndBuildNeighborChunks, which holds a column back until
 * its neighbours are ready. Finished builds come back through OnChunkletBuilt, which repeats the
 * checks and moves the progress bar. Distances are measured from _playerChunkletPosition, which is
 * only as fresh as the last method that set it.
 */
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Map;

// Which chunklets are built, and when everything that matters is.
public partial class MapController
{
    private const int ChunksBuildingPercent = 30;

    // Built since the last request that had something to load.
    private readonly HashSet<Vector2i> _builtChunks = [];

    /// <summary>
    /// Both serve the progress bar: how many builds of the initial run are still open, and how many
    /// it began with.
    /// </summary>
    private int _pendingChunkletsCount;
    private int _maxPendingChunkletsCount;

    public event Action<Vector3i>? ChunkletBuilt;
    public event Action? ChunkletsAroundPlayerBuilt;
    public event Action? AllChunkletsBuilt;
    public event Action? InitialBuildChunksCompleted;
    public event Action<Vector3i, bool>? ChunkletVisibilityChanged;

    public bool IsAllChunksBuilt { get; private set; }

    public void RebuildChunklets()
    {
        _playerChunkletPosition = Chunklet.ToChunkletPosition(Player.Position3I);
        foreach (var chunklet in IterateAllChunklets())
            CheckVisibilityAndBuildChunklet(chunklet, true);
    }

    /// <summary>
    /// Unlike RebuildChunklets, this checks neither radius nor visibility before it marks a
    /// chunklet.
    /// </summary>
    public void RebuildMapLight()
    {
        foreach (var chunklet in IterateAllChunklets())
            _chunkletsController.SetChunkletDirty(chunklet, DirtyStatus.LightDirty);
    }

    public void UpdateChunkletsLOD()
    {
        _playerChunkletPosition = Chunklet.ToChunkletPosition(Player.Position3I);
        _chunkletsController.UpdateLOD(_playerChunkletPosition);
    }

    public void CheckChunkletsBuiltAroundPlayer()
    {
        if (ChunkletsAroundPlayerBuilt != null && IsBuiltAroundPlayer())
            ChunkletsAroundPlayerBuilt.Invoke();
    }

    /// <summary>
    /// Goes through the subscribed columns and stops at the first chunklet that is still to be
    /// built; those outside the look radius or not visible don't count. Each success raises
    /// AllChunkletsBuilt, so two calls can cause two events.
    /// </summary>
    public bool CheckWhetherAllChunkletsBuilt()
    {
        if (!_map.Ready || _chunkContentProvider.PendingChunksCount > 0)
            return false;
        foreach (var serverPosition in _subscribedChunks)
        {
            if (_map.GetChunk(_offset.ApplyOffset(serverPosition)).Chunklets is not { } chunklets)
                return false;
            foreach (var chunklet in chunklets)
            {
                if (chunklet.IsBuilt || !IsInLookRadius(chunklet.Position) || !_map.IsVisibleChunklet(chunklet))
                    continue;
                // Nearly always it waits in the queue already. One that nobody has asked for would be awaited forever.
                if (!chunklet.IsBuilding)
                    _chunkletsController.SetChunkletDirty(chunklet, DirtyStatus.Dirty);
                return false;
            }
        }

        AllChunkletsBuilt?.Invoke();
        return true;
    }

    /// <summary>
    /// Marks the chunklets within the radius with priority and without asking whether they are
    /// visible, and counts them as the full length of the building stage.
    /// </summary>
    private void InitialBuildChunklets() => Tasks.Map.ExecInMain(() =>
    {
        AllRequestedChunksLoaded?.Invoke(TeleportChunkLoadState.AllChunkLoaded);
        _playerChunkletPosition = Chunklet.ToChunkletPosition(Player.Position3I);
        _progressBarValueAccumulator = 0;
        _pendingChunkletsCount = 0;
        foreach (var position in Rings(PlayerChunk, _loadDistance))
        {
            foreach (var chunklet in _map.GetChunk(position).Chunklets ?? [])
            {
                if (!IsInLookRadius(chunklet.Position))
                    continue;
                _pendingChunkletsCount++;
                _chunkletsController.SetChunkletDirty(chunklet, DirtyStatus.PriorityDirty);
            }
        }

        _maxPendingChunkletsCount = _pendingChunkletsCount;
    });

    /// <summary>
    /// Counts down on each call, whichever chunklet it is for, so later builds need the floor of
    /// zero. With 200 at the start and 150 open, 50 / 200 * 30 gives 7.5, cut to 7 percent.
    /// </summary>
    private void OnChunkletBuilt(Vector3i position)
    {
        ChunkletBuilt?.Invoke(position);
        if (!_map.Ready)
            return;
        CheckChunkletsBuiltAroundPlayer();
        if (AllChunkletsBuilt != null)
            CheckWhetherAllChunkletsBuilt();
        _pendingChunkletsCount = MathU.Max(0, _pendingChunkletsCount - 1);
        UpdateProgressBar(
            _maxPendingChunkletsCount - _pendingChunkletsCount, _maxPendingChunkletsCount, ChunksBuildingPercent);
    }

    private void OnChunkletVisibilityChanged(Vector3i position, bool isShown) =>
        ChunkletVisibilityChanged?.Invoke(position, isShown);

    /// <summary>
    /// The new column may be the last neighbour that others waited for, so they are checked along
    /// with it.
    /// </summary>
    private void CheckAndBuildNeighborChunks(IChunk chunk)
    {
        CheckAndBuildSurroundChunk(chunk);
        // Soft shadows reach around corners.
        foreach (var direction in Prefs.FancyGraphics.Value ? Vector2i.AllDirections : Vector2i.Directions)
        {
            if (_map.GetChunk(chunk.Position + direction) is { IsDisposed: false } neighbour)
                CheckAndBuildSurroundChunk(neighbour);
        }
    }

    private void CheckAndBuildSurroundChunk(IChunk chunk)
    {
        // A column enters the set only once its neighbours are ready; until then each arrival
        // beside it tries again. ForgetMissing takes it out when a hole is filled, which lets it
        // be built anew.
        if (!_builtChunks.Contains(chunk.Position) && _map.CheckIsNeighborChunksReady(chunk.Position))
        {
            _builtChunks.Add(chunk.Position);
            BuildChunklets(chunk, true);
        }
    }

    /// <summary>The player's row first, then one above and one below in turn.</summary>
    private void BuildChunklets(IChunk chunk, bool forceRebuild)
    {
        if (chunk.Chunklets is not { } chunklets)
            return;
        _playerChunkletPosition = Chunklet.ToChunkletPosition(Player.Position3I);
        // The clamp gives a player below or above the column its nearest row. With 8 chunklets and
        // row 2 the order is 2, 3, 1, 4, 0, 5, 6, 7.
        var row = MathU.Clamp(_playerChunkletPosition.Y, 0, chunklets.Length - 1);
        CheckVisibilityAndBuildChunklet(chunklets[row], forceRebuild);
        for (var i = 1; i < chunklets.Length; i++)
        {
            if (row + i < chunklets.Length)
                CheckVisibilityAndBuildChunklet(chunklets[row + i], forceRebuild);
            if (row - i >= 0)
                CheckVisibilityAndBuildChunklet(chunklets[row - i], forceRebuild);
        }
    }

    /// <summary>
    /// Beyond the radius nothing is built, even by force. Within it, a built chunklet is marked
    /// again only by force or for a stub neighbour, and one that isn't visible not at all.
    /// </summary>
    private void CheckVisibilityAndBuildChunklet(IChunklet chunklet, bool forceRebuild)
    {
        if (!IsInLookRadius(chunklet.Position))
        {
            // What is built stays, and saves work when the player comes back.
            if (!chunklet.IsBuilt && !chunklet.IsDisposed)
                chunklet.Disable();
        }
        else if ((forceRebuild || !chunklet.IsBuilt || chunklet.HasStubNeighbor) && _map.IsVisibleChunklet(chunklet))
        {
            _chunkletsController.SetChunkletDirty(chunklet, DirtyStatus.Dirty);
        }
    }

    /// <summary>
    /// Passes false, so that finished chunklets keep their meshes unless they have a stub
    /// neighbour; _builtChunks isn't consulted.
    /// </summary>
    private void RebuildNotBuiltChunklets()
    {
        var (min, max) = (_map.MinChunk, _map.MaxChunk);
        for (var x = min.X; x <= max.X; x++)
        {
            for (var z = min.Z; z <= max.Z; z++)
            {
                if (_map.GetChunk(x, z) is { IsDisposed: false } chunk)
                    BuildChunklets(chunk, false);
            }
        }
    }

    private IEnumerable<IChunklet> IterateAllChunklets()
    {
        for (var x = _map.MinChunk.X; x <= _map.MaxChunk.X; x++)
        {
            for (var z = _map.MinChunk.Z; z <= _map.MaxChunk.Z; z++)
            {
                foreach (var chunklet in _map.GetChunk(x, z).Chunklets ?? [])
                    yield return chunklet;
            }
        }
    }

    /// <summary>
    /// Height counts too, and the limit is included: with a load distance of 8, a distance of 8
    /// passes and 9 doesn't.
    /// </summary>
    private bool IsInLookRadius(Vector3i chunklet) => Vector3i.Distance(chunklet, _playerChunkletPosition) <= _loadDistance;

    /// <summary>
    /// Checks at most 27 chunklets, the player's own in the middle. That one must be built in any
    /// case, the others only if they are in the frustum and visible. Rows end with the column: from
    /// row 0 only 0 and 1 are checked. Columns out of bounds or without chunklets don't hold the
    /// result back.
    /// </summary>
    private bool IsBuiltAroundPlayer()
    {
        var own = Chunklet.ToChunkletPosition(Player.Position3I);
        var top = Model.Map.Map.MaxChunkletY - 1;
        var center = (Vector2i)_playerChunkletPosition;
        for (var x = center.X - 1; x <= center.X + 1; x++)
        {
            for (var z = center.Z - 1; z <= center.Z + 1; z++)
            {
                if (_map.GetChunk(x, z).Chunklets is not { } chunklets || !_map.IsInBounds(new Vector2i(x, z)))
                    continue;
                for (var y = MathU.Max(own.Y - 1, 0); y <= MathU.Min(own.Y + 1, top); y++)
                {
                    var chunklet = chunklets[y];
                    if (!chunklet.IsBuilt
                        && (chunklet.Position == own || (chunklet.IsInFrustum && _map.IsVisibleChunklet(chunklet))))
                    {
                        return false;
                    }
                }
            }
        }

        return true;
    }
}
