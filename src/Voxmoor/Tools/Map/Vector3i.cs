/*
 * Does integer arithmetic on block positions and turns engine points, faces and directions into
 * them. Values are immutable, and the distance methods measure the difference b - a. Points become
 * blocks through the rounding rules of MathU, while faces and cardinal directions become offsets
 * by indexing Directions, so the order of that array is part of the contract. RotateAroundYAxis
 * works by lookup in Clockwise rather than by trigonometry, which keeps its results exact but
 * limits it to unit vectors.
 */
namespace Voxmoor.Tools.Map;

/// <summary>
/// The integer position of a block or chunklet, or an offset between two: x right (east), y up, z forward (north).
/// All arithmetic wraps in 32 bits.
/// </summary>
public readonly struct Vector3i : IEquatable<Vector3i>
{
    /// <summary>
    /// These must stay above the arrays built from them: static initializers run in textual order,
    /// and a later one would still read as (0, 0, 0).
    /// </summary>
    public static readonly Vector3i Zero = new(0, 0, 0);
    public static readonly Vector3i One = new(1, 1, 1);
    public static readonly Vector3i Forward = new(0, 0, 1);
    public static readonly Vector3i Back = new(0, 0, -1);
    public static readonly Vector3i Up = new(0, 1, 0);
    public static readonly Vector3i Down = new(0, -1, 0);
    public static readonly Vector3i Left = new(-1, 0, 0);
    public static readonly Vector3i Right = new(1, 0, 0);

    /// <summary>Indexed by <see cref="CubeFace"/> and by <see cref="CardinalDirections"/>.</summary>
    public static readonly Vector3i[] Directions = [Forward, Back, Right, Left, Up, Down];

    /// <summary>
    /// The eight neighbours on the same level, the four that share a side before the four diagonal
    /// ones.
    /// </summary>
    public static readonly Vector3i[] DirectionsAround =
        [Back, Right, Left, Forward, Forward + Left, Forward + Right, Back + Left, Back + Right];

    /// <summary>
    /// The eight corner neighbours, the four below before the four above.
    /// </summary>
    public static readonly Vector3i[] DiagonalDirections =
    [
        new(-1, -1, 1), new(1, -1, 1), new(-1, -1, -1), new(1, -1, -1),
        new(-1, 1, 1), new(1, 1, 1), new(-1, 1, -1), new(1, 1, -1),
    ];

    public static readonly Vector3i[] HorizontalDirections = [Forward, Back, Right, Left];
    public static readonly Vector3i[] VerticalDirections = [Up, Down];

    // Quarter turns clockwise seen from above visit these in order.
    private static readonly Vector3i[] Clockwise = [Forward, Right, Back, Left];

    public readonly int X;
    public readonly int Y;
    public readonly int Z;

    public Vector3i(int x, int y, int z)
    {
        X = x;
        Y = y;
        Z = z;
    }

    /// <summary>
    /// The second argument is z, not y; the height becomes 0.
    /// </summary>
    public Vector3i(int x, int z) : this(x, 0, z)
    {
    }

    public int this[int index] => index switch
    {
        0 => X,
        1 => Y,
        2 => Z,
        _ => throw new IndexOutOfRangeException("Vector3i component index out of range"),
    };

    /// <summary>The position of the block that contains a point.</summary>
    public static Vector3i Engine2MapPosition(Vector3 point) =>
        new(MathU.FloorToInt(point.X), MathU.FloorToInt(point.Y), MathU.FloorToInt(point.Z));

    /// <summary>
    /// Yields the lowest corner of the block, not its centre; Engine2MapPosition leads from there
    /// back to the same block.
    /// </summary>
    public static Vector3 Map2EnginePosition(Vector3i position) => new(position.X, position.Y, position.Z);

    /// <summary>
    /// Picks the nearest integer point, with halves going up: 2.5 becomes 3 and -2.5 becomes -2.
    /// </summary>
    public static Vector3i Round(Vector3 point) =>
        new(MathU.RoundToInt(point.X), MathU.RoundToInt(point.Y), MathU.RoundToInt(point.Z));

    /// <summary>
    /// The sum stays within an int for differences up to 26,754 on all three axes at once, or
    /// 46,340 on a single one.
    /// </summary>
    public static int DistanceSquared(Vector3i a, Vector3i b)
    {
        var d = b - a;
        return d.X * d.X + d.Y * d.Y + d.Z * d.Z;
    }

    public int DistanceSquared(Vector3i v) => DistanceSquared(this, v);

    public static int Distance(Vector3i a, Vector3i b) => MathU.RoundToInt(MathF.Sqrt(DistanceSquared(a, b)));

    /// <summary>
    /// The largest difference on one axis: (2, -7, 3) gives 7, where ManhattanDistance gives 12.
    /// </summary>
    public static int MaxiDistance(Vector3i a, Vector3i b)
    {
        var d = b - a;
        return MathU.Max(MathU.Max(MathU.Abs(d.X), MathU.Abs(d.Y)), MathU.Abs(d.Z));
    }

    /// <summary>
    /// LightQueueUtils numbers its offsets by this measure, so a change here alters which positions
    /// the light queue accepts.
    /// </summary>
    public static int ManhattanDistance(Vector3i a, Vector3i b)
    {
        var d = b - a;
        return MathU.Abs(d.X) + MathU.Abs(d.Y) + MathU.Abs(d.Z);
    }

    /// <summary>Turns a unit vector by quarter turns; a positive angle turns forward towards right.</summary>
    public Vector3i RotateAroundYAxis(int angle)
    {
        // Vertical vectors lie on the axis and return before the angle is checked, so Up with 45
        // doesn't throw.
        if (angle == 0 || this == Up || this == Down)
            return this;
        if (angle % 90 != 0)
            throw new ArgumentException("use only values multiple of 90");
        // The remainder keeps the sign of the angle, hence the added 360: -90 becomes 270 and so 3
        // turns, 450 becomes 1.
        var turns = (angle % 360 + 360) % 360 / 90;
        // Whole turns return before the lookup, so they accept vectors of other lengths too.
        if (turns == 0)
            return this;
        var from = Array.IndexOf(Clockwise, this);
        if (from < 0)
            throw new InvalidOperationException("use only for 'unit vectors'");
        // Wraps past the end of the list: Left (3) plus one turn gives index 0, Forward.
        return Clockwise[(from + turns) % 4];
    }

    public static Vector3i operator +(Vector3i a, Vector3i b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static Vector3i operator -(Vector3i a, Vector3i b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static Vector3i operator -(Vector3i v) => new(-v.X, -v.Y, -v.Z);
    public static Vector3i operator *(Vector3i v, int factor) => new(v.X * factor, v.Y * factor, v.Z * factor);
    /// <summary>
    /// Multiplies axis by axis; this is neither a dot nor a cross product.
    /// </summary>
    public static Vector3i operator *(Vector3i a, Vector3i b) => new(a.X * b.X, a.Y * b.Y, a.Z * b.Z);
    public static bool operator ==(Vector3i a, Vector3i b) => a.X == b.X && a.Y == b.Y && a.Z == b.Z;
    public static bool operator !=(Vector3i a, Vector3i b) => !(a == b);

    /// <summary>Truncates toward zero; see <see cref="Engine2MapPosition"/> for the block that contains a point.</summary>
    public static explicit operator Vector3i(Vector3 v) => new((int)v.X, (int)v.Y, (int)v.Z);
    public static explicit operator Vector3(Vector3i v) => Map2EnginePosition(v);
    /// <summary>
    /// Drops the height, and the cast back sets it to 0, so a round trip loses Y.
    /// </summary>
    public static explicit operator Vector2i(Vector3i v) => new(v.X, v.Z);
    public static explicit operator Vector3i(Vector2i v) => new(v.X, 0, v.Z);
    /// <summary>
    /// None has to be caught before its value is used as an index.
    /// </summary>
    public static implicit operator Vector3i(CardinalDirections direction) =>
        direction == CardinalDirections.None ? Zero : Directions[(int)direction];
    public static implicit operator Vector3i(CubeFace face) => Directions[(int)face];

    public bool Equals(Vector3i other) => this == other;
    public override bool Equals(object? obj) => obj is Vector3i other && this == other;
    /// <summary>
    /// Y and Z overlap once Z leaves 0 to 1023: (0, 1, 0) and (0, 0, 1024) both give 1024.
    /// </summary>
    public override int GetHashCode() => (X << 20) ^ (Y << 10) ^ Z;
    public override string ToString() => $"Vector3i({X}, {Y}, {Z})";
}
