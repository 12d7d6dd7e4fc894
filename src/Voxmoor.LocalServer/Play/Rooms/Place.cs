using Voxmoor.Data;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>A point of the map and where somebody there looks; angles are bytes, as they travel.</summary>
internal readonly record struct Place(double X, double Y, double Z, int Yaw = 0, int Pitch = 0, int Heading = 0)
{
    public BlockPos Block => new((int)Math.Floor(X), (int)Math.Floor(Y), (int)Math.Floor(Z));

    public ChunkPos Chunk => Block.Chunk;

    public bool IsFinite => double.IsFinite(X) && double.IsFinite(Y) && double.IsFinite(Z);

    public static Place Of(pMapPosition position) => new(
        ((double)(position.ChunkPosition?.X ?? 0) * 16) + position.X,
        position.Y,
        ((double)(position.ChunkPosition?.Z ?? 0) * 16) + position.Z,
        position.Yaw, position.Pitch, position.Heading);

    /// <summary>The middle of a cell's floor.</summary>
    public static Place On(BlockPos block) => new(block.X + 0.5, block.Y, block.Z + 0.5);

    public static Place At(Site site) => On(new BlockPos(site.X, site.Y, site.Z)).Facing(site.Yaw);

    public static int AngleByte(double degrees) => (int)MathF.Floor(((float)(degrees % 360) * Angles.BytesPerDegree) + 0.5f) & 0xFF;

    /// <summary>Whether a request names this chunk or one beside it: the border may have been crossed since the client last heard.</summary>
    public bool IsAround(pChunkPosition? named) => named != null && Math.Abs((long)named.X - Chunk.X) <= 1 && Math.Abs((long)named.Z - Chunk.Z) <= 1;

    public Place Facing(double degrees) => this with { Yaw = AngleByte(degrees) };

    /// <summary>The place at this distance in the direction of the look, at the same height. What stands there isn't tilted.</summary>
    public Place Ahead(double distance)
    {
        var (sin, cos) = Math.SinCos(Yaw / Angles.BytesPerDegree * Math.PI / 180);
        return this with { X = X + (sin * distance), Z = Z + (cos * distance), Pitch = 0 };
    }

    /// <summary>The point on the straight way to another place, after a share of it.</summary>
    public Place Towards(Place to, double share) =>
        this with { X = X + (share * (to.X - X)), Y = Y + (share * (to.Y - Y)), Z = Z + (share * (to.Z - Z)) };

    public double DistanceTo(Place other) => Math.Sqrt(SquareTo(other));

    public double SquareTo(Place other)
    {
        double x = X - other.X, y = Y - other.Y, z = Z - other.Z;
        return (x * x) + (y * y) + (z * z);
    }

    public pMapPosition ToMessage()
    {
        var chunk = Chunk;
        return new pMapPosition
        {
            ChunkPosition = chunk.ToMessage(),
            X = (float)(X - chunk.MinX),
            Y = (float)Y,
            Z = (float)(Z - chunk.MinZ),
            Yaw = Yaw,
            Pitch = Pitch,
            Heading = Heading,
        };
    }
}

internal static class Positions
{
    public static pChunkPosition ToMessage(this ChunkPos chunk) => new() { X = chunk.X, Z = chunk.Z };

    public static ChunkPos ToChunk(this pChunkPosition? position) => position == null ? default : new ChunkPos(position.X, position.Z);

    public static pBlockPosition ToMessage(this BlockPos block) =>
        new() { ChunkPosition = block.Chunk.ToMessage(), BlockIndex = block.Index };

    /// <summary>The cell that a request names, or nothing when there is no such cell.</summary>
    public static BlockPos? ToBlock(this pChunkPosition? chunk, int index) =>
        chunk == null || (uint)index >= Column.CellCount ? null : BlockPos.Of(chunk.ToChunk(), index);
}
