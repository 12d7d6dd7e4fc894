namespace Voxmoor.Model.Map.Block;

/// <summary>One cell that the server changed.</summary>
public record struct BlockInfo(Vector3i LocalPosition, Vector2i ChunkPosition, short BlockType, byte BlockData)
{
    public readonly Vector3i WorldPosition => Chunk.ToWorldPosition(ChunkPosition, LocalPosition);
}
