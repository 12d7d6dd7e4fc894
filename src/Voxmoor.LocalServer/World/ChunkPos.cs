namespace Voxmoor.LocalServer.World;

/// <summary>A chunk column: 16 × 16 blocks, in chunk units of the map.</summary>
public readonly record struct ChunkPos(int X, int Z)
{
    public static ChunkPos OfBlock(int x, int z) => new(x >> 4, z >> 4);

    public int MinX => X << 4;
    public int MinZ => Z << 4;
}
