/*
 * Puts each column that the provider delivers into the map and starts what depends on it.
 * ListenToProvider attaches one of two handlers: the initial one reports progress until nothing is
 * pending, then swaps itself for the second, which builds around each new column. Both go through
 * SetChunk, which drops columns that the window no longer holds. Progress goes out in steps,
 * through an accumulator shared with the chunklet builds.
 */
using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Map;

// Columns arrive. The first ones of a map only count; when all are there, everything near the player is built at once.
public partial class MapController
{
    private const int ChunksLoadingPercent = 70;

    /// <summary>
    /// Percent already reported in the present stage. InitialBuildChunklets sets it back to 0
    /// between loading (70) and building (30), so that the steps of both add up to 100.
    /// </summary>
    private int _progressBarValueAccumulator;

    public event Action<Vector2i>? ChunkReady;
    public event Action<int>? ProgressBarValueChanged;

    private void ListenToProvider(bool isInitial)
    {
        // Both handlers come off first, so that one ChunkSet never runs both of them, nor one
        // twice.
        StopListeningToProvider();
        if (isInitial)
            _chunkContentProvider.ChunkSet += ChunkProviderOnInitialChunkSet;
        else
            _chunkContentProvider.ChunkSet += ContentProviderOnChunkSet;
        _chunkContentProvider.ChunkMetadataUpdated += OnChunkMetadataUpdated;
        _chunkContentProvider.ChunkBroken += OnChunkBroken;
    }

    private void StopListeningToProvider()
    {
        _chunkContentProvider.ChunkSet -= ChunkProviderOnInitialChunkSet;
        _chunkContentProvider.ChunkSet -= ContentProviderOnChunkSet;
        _chunkContentProvider.ChunkMetadataUpdated -= OnChunkMetadataUpdated;
        _chunkContentProvider.ChunkBroken -= OnChunkBroken;
    }

    private void ChunkProviderOnInitialChunkSet(IChunk chunk)
    {
        // A column that wasn't awaited still goes into the map, but doesn't move the count.
        if (!SetChunk(chunk, out var wasAwaited) || !wasAwaited)
            return;
        var pending = _chunkContentProvider.PendingChunksCount;
        Log.Info(() => $"Initial set chunk: {_offset.RemoveOffset(chunk.Position)} count leaves: {pending}");
        UpdateProgressBar(_map.Size - pending, _map.Size, ChunksLoadingPercent);
        if (pending > 0)
            return;
        ListenToProvider(isInitial: false);
        InitialBuildChunklets();
        UpdateHomePointSceneObjects();
        UpdateSpawnZoneHighlighter();
    }

    private void ContentProviderOnChunkSet(IChunk chunk)
    {
        if (!SetChunk(chunk, out _))
            return;
        if (_teleportChunkWaiting == chunk.Position)
        {
            _teleportChunkWaiting = null;
            AllRequestedChunksLoaded?.Invoke(TeleportChunkLoadState.FirstChunkLoaded);
        }
        else
        {
            CheckWhetherAllRequestedChunksLoaded();
        }

        CheckAndBuildNeighborChunks(chunk);
        _chunkletsController.SetChunkMaterial(chunk);
        if (_chunkContentProvider.PendingChunksCount == 0)
            UpdateSpawnZoneHighlighter();
    }

    /// <returns>False for a column that the window has left behind; it is gone then.</returns>
    private bool SetChunk(IChunk chunk, out bool wasAwaited)
    {
        wasAwaited = false;
        // The array must still hold this very object: a column that was replaced at the same
        // position fails here too.
        if (!_map.IsCorrectChunkPosition(chunk.Position, true) || _map.Chunks.Get(chunk.Position) != chunk)
        {
            DisposeChunk(chunk, clearEnemy: false);
            return false;
        }

        var serverPosition = _offset.RemoveOffset(chunk.Position);
        wasAwaited = _chunkContentProvider.RemoveFromPending(serverPosition);
        // AskForMissing reads and clears this; after a round with arrivals it is more patient with
        // what is still awaited.
        _hasArrived = true;
        ForgetMissing(serverPosition);
        chunk.IsReady = true;
        _map.SetChunk(chunk);
        chunk.FindParticles();
        ChunkReady?.Invoke(chunk.Position);
        return true;
    }

    private void OnChunkMetadataUpdated(Vector2i position, pChunkDataEvent message)
    {
        if (!_map.Ready || _map.GetChunk(position) is not { IsDisposed: false } chunk)
            return;
        _map.UpdateChunkMetadata(chunk, message);
        _chunkletsController.SetChunkMaterial(chunk);
    }

    private void UpdateSpawnZoneHighlighter()
    {
        if (!_spawnZoneHighlighter.IsEnabled)
            return;
        if (_map.HasSpawnChunks)
            _spawnZoneHighlighter.UpdateAndShow(_map);
        else
            _spawnZoneHighlighter.Hide();
    }

    /// <summary>
    /// Reports only growth, as a difference. With 50 of 200 columns and a range of 70 the value is
    /// 17; if 10 was reported before, listeners get 7. The check for zero keeps NaN from being cast
    /// to int.
    /// </summary>
    private void UpdateProgressBar(int index, int count, int percentRange)
    {
        var value = count == 0 ? 0 : (int)((float)index / count * percentRange);
        if (value <= _progressBarValueAccumulator)
            return;
        var progress = value - _progressBarValueAccumulator;
        _progressBarValueAccumulator = value;
        ProgressBarValueChanged?.Invoke(progress);
    }
}
