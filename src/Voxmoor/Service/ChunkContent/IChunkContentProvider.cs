using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Service.ChunkContent;

/// <summary>
/// Turns what the server sends into columns, in the background. Its events come on the main thread, in the order in which
/// columns are done.
/// </summary>
public interface IChunkContentProvider : IReleasable
{
    /// <summary>A column has its cells.</summary>
    event Action<IChunk>? ChunkSet;

    /// <summary>News about a column that has its cells already.</summary>
    event Action<Vector2i, pChunkDataEvent>? ChunkMetadataUpdated;

    /// <summary>What came for a chunk (in the server's coordinates) can't be read.</summary>
    event Action<Vector2i>? ChunkBroken;

    /// <summary>Chunks that were asked for and haven't arrived.</summary>
    int PendingChunksCount { get; }

    /// <summary>A column that waits for its cells.</summary>
    IChunk Create(Vector2i chunkPosition);

    /// <summary>Gives a column nothing but air, as if that had come.</summary>
    void SetEmpty(Vector2i chunkPosition);

    /// <param name="serverPositions">In the server's coordinates, which outlive a move of the client's origin.</param>
    void AddChunksToPending(IReadOnlyCollection<Vector2i> serverPositions);

    /// <returns>False when nobody waited for it.</returns>
    bool RemoveFromPending(Vector2i serverPosition);

    void ClearPendingChunks();

    /// <summary>In the server's coordinates.</summary>
    Vector2i[] GetPendingChunks();

    /// <summary>After every change of the world's height, before the first chunk of a map.</summary>
    void PreCalculateWorldHeightDependentData();

    void ResizeMap(int lookRadius);
}
