using Voxmoor.Protocol;

namespace Voxmoor.Service.Map;

/// <summary>
/// The client keeps its coordinates small: its origin is a chunk near the player. "Apply" turns the server's positions
/// into the client's, "remove" turns them back. Only chunks are shifted; heights and places inside a chunk never change.
/// </summary>
public interface ICoordinatesOffsetService
{
    pChunkPosition ApplyOffset(pChunkPosition chunkPosition);
    Vector2i ApplyOffset(int x, int z);

    /// <summary>Of a chunklet: chunk x, row, chunk z.</summary>
    Vector3i ApplyOffset(Vector3i chunkletPosition);

    Vector2i ApplyOffset(Vector2i chunkPosition);
    Bounds2i ApplyOffset(Bounds2i bounds);

    /// <summary>Of a point in blocks.</summary>
    Vector3 ApplyOffset(Vector3 worldPosition);

    /// <summary>Sets the origin. Before the next time it has to be reset.</summary>
    void Initialize(pChunkPosition chunkPosition, bool setPreviousOffset);

    /// <summary>Whether a new place is so far from the player that the origin should follow.</summary>
    bool IsOffsetUpdateNeededForPosition(Vector2i currentChunkPositionWithOffset, pChunkPosition newChunkPosition);

    pChunkPosition RemoveOffset(pChunkPosition chunkPosition);
    Vector2i RemoveOffset(Vector2i chunkPosition);
    Bounds2i RemoveOffset(Bounds2i bounds);
    Vector3i RemoveOffset(Vector3i chunkletPosition);

    /// <summary>Of a block.</summary>
    Vector3i RemoveOffsetForWorldPosition(Vector3i worldPosition);

    /// <summary>For positions that were made before the last reset.</summary>
    Vector2i RemovePreviousOffset(Vector2i chunkPosition);

    void Reset();
}
