/*
 * Turns chunk messages into filled columns and keeps the set of chunks still awaited. A message
 * with cells is decoded in the handler of the network event, into a content from the factory; Bind
 * then gives that content to the waiting column, and HandOver is queued for the main thread, where
 * it raises ChunkSet and frays the biome borders. A message without cells only raises
 * ChunkMetadataUpdated. PreCalculateWorldHeightDependentData has to run before the first decoding,
 * because it sizes the decoder's buffers.
 */
using Testables.Interface;
using Voxmoor.Controller.Map;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Service.ChunkContent;

public class ChunkContentProvider : IChunkContentProvider
{
    private static readonly Log Log = Log.Get(nameof(ChunkContentProvider), LogGroup.Map);

    private readonly IProcessEventService _processEventService;
    private readonly IChunkletsController _chunkletsController;
    private readonly IMap _map;
    private readonly IBlockSet _blockSet;
    private readonly IChunkContentFactory _chunkContentFactory;
    private readonly ICoordinatesOffsetService _coordinatesOffsetService;
    private readonly ChunkDecoder _decoder;
    private readonly BiomeEdges _biomeEdges = new();
    /// <summary>
    /// Holds server positions; each access locks the set itself.
    /// </summary>
    private readonly HashSet<Vector2i> _pendingChunks = [];

    public ChunkContentProvider(
        IProcessEventService processEventService, IChunkletsController chunkletsController, IMap map, IBlockSet blockSet,
        IChunkContentFactory chunkContentFactory, ICoordinatesOffsetService coordinatesOffsetService)
    {
        _processEventService = processEventService;
        _chunkletsController = chunkletsController;
        _map = map;
        _blockSet = blockSet;
        _chunkContentFactory = chunkContentFactory;
        _coordinatesOffsetService = coordinatesOffsetService;
        _decoder = new ChunkDecoder(blockSet);
        processEventService.ChunkDataEvent += ProcessEventServiceOnChunkDataEvent;
    }

    public event Action<IChunk>? ChunkSet;
    public event Action<Vector2i, pChunkDataEvent>? ChunkMetadataUpdated;
    public event Action<Vector2i>? ChunkBroken;

    public int PendingChunksCount
    {
        get
        {
            lock (_pendingChunks)
                return _pendingChunks.Count;
        }
    }

    public IChunk Create(Vector2i chunkPosition) =>
        new Chunk(chunkPosition) { ServerPosition = _coordinatesOffsetService.RemoveOffset(chunkPosition) };

    /// <summary>
    /// HandOver runs directly here instead of being queued, so this has to be called on the main
    /// thread for ChunkSet to be raised there.
    /// </summary>
    public void SetEmpty(Vector2i chunkPosition)
    {
        var content = _chunkContentFactory.Create();
        ChunkDecoder.MakeEmpty(content);
        if (Bind(_coordinatesOffsetService.RemoveOffset(chunkPosition), content, isSpawn: false) is { } column)
            HandOver(column);
        else
            content.Dispose();
    }

    public void AddChunksToPending(IReadOnlyCollection<Vector2i> serverPositions)
    {
        lock (_pendingChunks)
            _pendingChunks.UnionWith(serverPositions);
    }

    public bool RemoveFromPending(Vector2i serverPosition)
    {
        lock (_pendingChunks)
            return _pendingChunks.Remove(serverPosition);
    }

    public void ClearPendingChunks()
    {
        lock (_pendingChunks)
            _pendingChunks.Clear();
    }

    public Vector2i[] GetPendingChunks()
    {
        // A copy, so the caller can go through it without the lock while other threads change the
        // set.
        lock (_pendingChunks)
            return [.. _pendingChunks];
    }

    public void PreCalculateWorldHeightDependentData()
    {
        // Contents and decoder buffers both depend on the height, so they are renewed together; a
        // mismatch would make the decoder slice beyond a content's cells or leave some unwritten.
        _chunkContentFactory.Recreate();
        _decoder.PreCalculate();
    }

    public void ResizeMap(int lookRadius) => _chunkContentFactory.Resize(lookRadius);

    public IList<IReleasable> Release()
    {
        // Callbacks already queued for the main thread may still run after this, but find no
        // subscribers.
        _processEventService.ChunkDataEvent -= ProcessEventServiceOnChunkDataEvent;
        ChunkSet = null;
        ChunkMetadataUpdated = null;
        ChunkBroken = null;
        return [];
    }

    private void ProcessEventServiceOnChunkDataEvent(Vector2i chunkPosition, pChunkDataEvent message)
    {
        // The client's origin may move at any time until the main thread takes the column over.
        var serverPosition = (Vector2i)message.ChunkPosition;
        if (message.PackedTdls.IsEmpty)
        {
            // The offset is applied inside the callback, so the position fits the origin at the
            // time the subscribers see it.
            Tasks.Map.ExecInMain(() =>
                ChunkMetadataUpdated?.Invoke(_coordinatesOffsetService.ApplyOffset(serverPosition), message));
            return;
        }

        try
        {
            // No column means that nobody waits for it any more; this is no error, and no event is
            // raised.
            if (CreateChunk(serverPosition, message) is { } column)
                Tasks.Map.ExecInMain(() => HandOver(column));
            if (message.IsSpawn)
                Log.Info(() => $"Spawn chunk: {serverPosition.X}, {serverPosition.Z}");
        }
        catch (Exception e)
        {
            Log.Error(
                $"Failed to parse chunk data [{nameof(ProcessEventServiceOnChunkDataEvent)}]: {chunkPosition}", e);
            Tasks.Map.ExecInMain(() => ChunkBroken?.Invoke(serverPosition));
        }
    }

    private void HandOver(IChunk column)
    {
        // A subscriber may dispose the column, hence the check before its neighbours are smoothed.
        ChunkSet?.Invoke(column);
        if (!column.IsDisposed)
            _biomeEdges.SmoothAround(_map, column);
    }

    private IChunk? CreateChunk(Vector2i serverPosition, pChunkDataEvent message)
    {
        // The content belongs to this method until Bind returns a column. If decoding throws or no
        // column takes it, it is disposed here, which sends it back to the factory.
        var content = _chunkContentFactory.Create();
        try
        {
            _decoder.Decode(message, content);
            if (Bind(serverPosition, content, message.IsSpawn) is { } column)
                return column;
        }
        catch
        {
            content.Dispose();
            throw;
        }

        content.Dispose();
        return null;
    }

    /// <returns>None when the player has moved on and nobody waits for the column.</returns>
    private IChunk? Bind(Vector2i serverPosition, IChunkContent content, bool isSpawn)
    {
        // The origin may move between any two of these lines; only the column itself knows for sure what it waits for.
        var position = _coordinatesOffsetService.ApplyOffset(serverPosition);
        // Both positions have to match. If the origin moved after the offset was applied, the
        // column found at this position belongs to another server position, and filling it would
        // show the wrong terrain there.
        if (!_map.IsCorrectChunkPosition(position, true) || _map.Chunks.Get(position) is not { } column
            || column.Position != position || column.ServerPosition != serverPosition)
        {
            return null;
        }

        // From here on the entities go by the client's position, so this comes before the column
        // receives them.
        foreach (var entity in content.OpenBlockEntities)
            entity.ChunkPosition = (pChunkPosition)position;
        column.IsSpawnChunk = isSpawn;
        try
        {
            // A failure here doesn't reach CreateChunk, which would dispose a content that the
            // column already holds.
            column.Initialize(position, content, _chunkletsController, _blockSet);
        }
        catch (Exception e)
        {
            // The column holds the cells already, so it is shown as far as possible.
            Log.Error($"Failed to parse chunk data [UpdateChunkData]: {position}", e);
        }

        return column;
    }
}
