/*
 * Describes an axis-aligned box by its two inclusive corners, which don't change after
 * construction. The constructors and the shift operators go through one check that keeps the
 * minimum at or below the maximum on each axis. Contains and IterateVectors rely on that order,
 * and equality and hashing use the two corners alone.
 */
namespace Voxmoor.Tools;

/// <summary>A box of block or chunklet positions. Both corners are inside; it always holds at least one position.</summary>
public readonly struct Bounds3i : IEquatable<Bounds3i>
{
    /// <summary>
    /// Despite the name it contains one position, the origin.
    /// </summary>
    public static readonly Bounds3i Empty = new(Vector3i.Zero, Vector3i.Zero);

    private readonly Vector3i _min;
    private readonly Vector3i _max;

    public Bounds3i(Vector3i min, Vector3i max)
    {
        // Equal corners pass and give a box of one position.
        if (max.X < min.X || max.Y < min.Y || max.Z < min.Z)
            throw new ArgumentException($"Min {min} greater then Max {max}");
        _min = min;
        _max = max;
    }

    /// <summary>
    /// Reaches this far to both sides of the center: 1 gives 3 positions on each axis, 27 in all. A
    /// negative value is refused by the check above.
    /// </summary>
    public Bounds3i(Vector3i center, int extends)
        : this(center - Vector3i.One * extends, center + Vector3i.One * extends)
    {
    }

    public bool Contains(Vector3i pos) =>
        _min.X <= pos.X && pos.X <= _max.X &&
        _min.Y <= pos.Y && pos.Y <= _max.Y &&
        _min.Z <= pos.Z && pos.Z <= _max.Z;

    /// <summary>Every position, X outermost, Z innermost, all ascending.</summary>
    public IEnumerable<Vector3i> IterateVectors => Iterate(_min, _max);

    /// <summary>
    /// Runs lazily, so positions are made one by one while the caller enumerates, and each
    /// enumeration starts over.
    /// </summary>
    private static IEnumerable<Vector3i> Iterate(Vector3i min, Vector3i max)
    {
        for (var x = min.X; x <= max.X; x++)
        {
            for (var y = min.Y; y <= max.Y; y++)
            {
                for (var z = min.Z; z <= max.Z; z++)
                    yield return new Vector3i(x, y, z);
            }
        }
    }

    /// <summary>
    /// Both corners move by the same vector, so the size stays; the box itself is unchanged and a
    /// new one is returned.
    /// </summary>
    public static Bounds3i operator +(Bounds3i box, Vector3i v) => new(box._min + v, box._max + v);
    public static Bounds3i operator -(Bounds3i box, Vector3i v) => new(box._min - v, box._max - v);
    public static bool operator ==(Bounds3i a, Bounds3i b) => a._min == b._min && a._max == b._max;
    public static bool operator !=(Bounds3i a, Bounds3i b) => !(a == b);

    public bool Equals(Bounds3i other) => this == other;
    public override bool Equals(object? obj) => obj is Bounds3i other && this == other;
    public override int GetHashCode() => _min.GetHashCode() ^ (_max.GetHashCode() << 2);
    public override string ToString() => $"Bounds3i(min = {_min}, max = {_max})";
}
