using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Module.RentChunk.Model;

/// <summary>The land that the player rents on this map. Positions are the server's.</summary>
public interface IRentChunk
{
    List<Vector2i> ExpiredChunks { get; }

    /// <summary>Chunks that were offered already.</summary>
    HashSet<Vector2i> IgnoredChunkRentSuggestions { get; }

    int MaxChunksPerRentAction { get; }
    List<RentedChunk> RentedChunks { get; }

    RentedChunk? GetRentedChunk(Vector2i chunkPosition);

    bool IsChunkMineAndNotExpired(Vector2i position);

    void Reset();

    /// <summary>Looks at all loaded columns again.</summary>
    void Update();

    void Update(IChunk chunk);

    void UpdateRentedChunks(IReadOnlyList<pRentedChunk> chunks);
}
