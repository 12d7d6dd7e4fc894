using Voxmoor.Protocol;

namespace Voxmoor.Tools;

/// <summary>A rectangle of chunk positions. Both corners are inside; it always holds at least one position.</summary>
public struct Bounds2i : IEquatable<Bounds2i>
{
    /// <summary>The single position at the origin; also the answer of <see cref="Intersect"/> when nothing is shared.</summary>
    public static readonly Bounds2i Empty = new(Vector2i.Zero, Vector2i.Zero);

    public Vector2i Min;
    public Vector2i Max;

    public Bounds2i(Vector2i min, Vector2i max)
    {
        if (max.X < min.X || max.Z < min.Z)
            throw new ArgumentException($"Min point {min} greater then Max {max} ");
        Min = min;
        Max = max;
    }

    public Bounds2i(pChunkPosition min, pChunkPosition max) : this((Vector2i)min, (Vector2i)max)
    {
    }

    public Bounds2i(Vector2i center, int extends)
        : this(center - new Vector2i(extends, extends), center + new Vector2i(extends, extends))
    {
    }

    public Bounds2i(Vector2i min, int xSize, int zSize)
        : this(min, new Vector2i(min.X + xSize - 1, min.Z + zSize - 1))
    {
    }

    public readonly Vector2i Size => Max - Min + Vector2i.One;

    public readonly Vector2i Center => (Min + Max) / 2;

    public readonly bool Contains(Vector2i pos) =>
        Min.X <= pos.X && pos.X <= Max.X && Min.Z <= pos.Z && pos.Z <= Max.Z;

    /// <summary>Replaces the list's content by all positions, X in the outer loop.</summary>
    public readonly void GetVectorsIntoList(List<Vector2i> resultList)
    {
        resultList.Clear();
        for (var x = Min.X; x <= Max.X; x++)
        {
            for (var z = Min.Z; z <= Max.Z; z++)
                resultList.Add(new Vector2i(x, z));
        }
    }

    /// <summary>Appends every position of this box that <paramref name="b"/> doesn't contain.</summary>
    public readonly void Substract(Bounds2i b, ICollection<Vector2i> resultVectorList)
    {
        for (var x = Min.X; x <= Max.X; x++)
        {
            for (var z = Min.Z; z <= Max.Z; z++)
            {
                if (!b.Contains(new Vector2i(x, z)))
                    resultVectorList.Add(new Vector2i(x, z));
            }
        }
    }

    public readonly Bounds2i Intersect(Bounds2i b)
    {
        var lowX = MathU.Max(Min.X, b.Min.X);
        var lowZ = MathU.Max(Min.Z, b.Min.Z);
        var highX = MathU.Min(Min.X + Size.X, b.Min.X + b.Size.X);
        var highZ = MathU.Min(Min.Z + Size.Z, b.Min.Z + b.Size.Z);
        return lowX < highX && lowZ < highZ
            ? new Bounds2i(new Vector2i(lowX, lowZ), highX - lowX, highZ - lowZ)
            : Empty;
    }

    /// <summary>Boxes that share only a border row or column don't overlap.</summary>
    public readonly bool OverlapsWith(Bounds2i other) =>
        Min.X < other.Max.X && other.Min.X < Max.X && Min.Z < other.Max.Z && other.Min.Z < Max.Z;

    public static bool operator ==(Bounds2i a, Bounds2i b) => a.Min == b.Min && a.Max == b.Max;
    public static bool operator !=(Bounds2i a, Bounds2i b) => !(a == b);

    public readonly bool Equals(Bounds2i other) => this == other;
    public override readonly bool Equals(object? obj) => obj is Bounds2i other && this == other;
    public override readonly int GetHashCode() => Min.GetHashCode() ^ (Max.GetHashCode() << 16);
    public override readonly string ToString() => $"Bounds2i(min = {Min}, max = {Max}; center: {Center})";
}
