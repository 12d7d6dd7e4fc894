namespace Voxmoor.LocalServer.World;

/// <summary>Where players arrive: the free cell at their feet, and the direction of the best view in degrees.</summary>
public readonly record struct Site(int X, int Y, int Z, float Yaw)
{
    private const int Reach = 8;

    /// <summary>Whether the chunk is one of the four around the place: they go at least eight blocks from it in each direction.</summary>
    public bool IsAmid(ChunkPos chunk)
    {
        ChunkPos first = ChunkPos.OfBlock(X - Reach, Z - Reach), last = ChunkPos.OfBlock(X + Reach, Z + Reach);
        return chunk.X >= first.X && chunk.X <= last.X && chunk.Z >= first.Z && chunk.Z <= last.Z;
    }
}
