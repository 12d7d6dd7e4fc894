namespace Voxmoor.LocalServer.World;

/// <summary>One cell of the map.</summary>
public readonly record struct BlockPos(int X, int Y, int Z)
{
    /// <summary>The steps to the neighbours on the same level.</summary>
    public static readonly (int X, int Y, int Z)[] Flat = [(1, 0, 0), (-1, 0, 0), (0, 0, 1), (0, 0, -1)];

    /// <summary>The steps to all neighbours.</summary>
    public static readonly (int X, int Y, int Z)[] Sides = [.. Flat, (0, 1, 0), (0, -1, 0)];

    public ChunkPos Chunk => new(X >> 4, Z >> 4);

    public int Index => Column.IndexOf(X & 15, Y, Z & 15);

    public BlockPos Up => this with { Y = Y + 1 };
    public BlockPos Down => this with { Y = Y - 1 };

    public static BlockPos Of(ChunkPos chunk, int index)
    {
        var (x, y, z) = Column.Unpack(index);
        return new BlockPos(chunk.MinX + x, y, chunk.MinZ + z);
    }

    /// <summary>Written out: the generated text would follow <see cref="Up"/> for ever.</summary>
    public override string ToString() => $"{X}, {Y}, {Z}";

    public static BlockPos operator +(BlockPos a, (int X, int Y, int Z) b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
}
