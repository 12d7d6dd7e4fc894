/*
 * Holds a position together with the costs and links of a search. Equality and hash code rest on
 * position and Hash alone, so distances, Previous and the heap's Index can change while the point
 * is a key in a hash table.
 */
namespace Voxmoor.Service.Path;

/// <summary>A block position with what a path search notes about it.</summary>
public class PathPoint : IPathPoint
{
    public PathPoint(int x, int y, int z)
    {
        X = x;
        Y = y;
        Z = z;
        // Computed once, like Hash: setting X, Y or Z later updates neither.
        PointVec = new Vector3(x, y, z);
        Hash = MakeHash(x, y, z);
    }

    public float DistanceToNext { get; set; }

    /// <summary>The estimate by which a heap orders its points.</summary>
    public float DistanceToTarget { get; set; }

    public int Hash { get; set; }

    /// <summary>The place in a heap; −1 when in none.</summary>
    public int Index { get; set; } = -1;

    public bool IsFirst { get; set; }
    public Vector3 PointVec { get; set; }
    public PathPoint? Previous { get; set; }

    /// <summary>From the start.</summary>
    public float TotalPathDistance { get; set; }

    public int X { get; set; }
    public int Y { get; set; }
    public int Z { get; set; }

    public bool IsAsigned => Index >= 0;

    /// <summary>
    /// Packs y into bits 0 to 7, x from bit 8 and z from bit 24, with marks for negative x and z.
    /// Position 1, 2, 3 gives 2 + 256 + 50331648 = 50331906. Heights 0 and 256 collide, which is
    /// why Equals compares coordinates too.
    /// </summary>
    public static int MakeHash(int x, int y, int z) =>
        (y & 0xFF) | ((x & 0x7FFF) << 8) | ((z & 0xFF) << 24) | (x < 0 ? int.MinValue : 0) | (z < 0 ? 0x8000 : 0);

    public float DistanceTo(PathPoint pathPoint) => MathF.Sqrt(SqrDistanceTo(pathPoint));

    /// <summary>
    /// From 1, 2, 3 to 4, 6, 3 this gives 9 + 16 + 0 = 25, and DistanceTo gives 5.
    /// </summary>
    public float SqrDistanceTo(PathPoint pathPoint)
    {
        float dx = pathPoint.X - X;
        float dy = pathPoint.Y - Y;
        float dz = pathPoint.Z - Z;
        return dx * dx + dy * dy + dz * dz;
    }

    public override bool Equals(object? obj) =>
        obj is PathPoint other && other.Hash == Hash && other.X == X && other.Y == Y && other.Z == Z;

    public override int GetHashCode() => Hash;

    public override string ToString() => $"{X}, {Y}, {Z}";
}
