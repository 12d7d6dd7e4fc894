using Voxmoor.Protocol;

namespace Voxmoor.Model.Map;

/// <summary>The window of columns around the player. Positions count chunks, from the client's origin.</summary>
public interface IMapBase
{
    Grid<IChunk> Chunks { get; }

    /// <summary>The stub column when there is none that is ready.</summary>
    IChunk GetChunk(Vector2i chunkPosition);

    void Init(Vector2i minChunkPosition, Vector2i maxChunkPosition, int lookRadius);

    bool IsCorrectChunkPosition(Vector2i position, bool checkLookRadius);

    void SetChunk(IChunk chunk);

    void UpdateRoom(pRoom pRoom);
}
