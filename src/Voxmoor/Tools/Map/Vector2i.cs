/*
 * Adds, scales, measures and compares pairs of integers as immutable values, so the operators
 * return new ones. The static distance methods take the difference b - a first and then measure it
 * as a straight line, a square ring or grid steps. Both Equals methods rest on the == operator,
 * and the hash uses the same two fields, so positions can serve as dictionary keys.
 */
namespace Voxmoor.Tools.Map;

/// <summary>The integer position of a chunk column on the horizontal plane, or an offset between two.</summary>
public readonly partial struct Vector2i : IEquatable<Vector2i>
{
    public static readonly Vector2i Zero = new(0, 0);
    public static readonly Vector2i One = new(1, 1);
    public static readonly Vector2i Forward = new(0, 1);
    public static readonly Vector2i Back = new(0, -1);
    public static readonly Vector2i Left = new(-1, 0);
    public static readonly Vector2i Right = new(1, 0);
    public static readonly Vector2i LeftForward = new(-1, 1);
    public static readonly Vector2i RightForward = new(1, 1);
    public static readonly Vector2i LeftBack = new(-1, -1);
    public static readonly Vector2i RightBack = new(1, -1);

    /// <summary>
    /// Static initializers run in textual order, so the unit vectors must stay above these arrays,
    /// which would otherwise hold (0, 0). Readonly guards only the reference: an element written
    /// here changes for all callers.
    /// </summary>
    public static readonly Vector2i[] Directions = [Forward, Back, Right, Left];
    public static readonly Vector2i[] DiagonalDirections = [LeftForward, RightForward, LeftBack, RightBack];
    public static readonly Vector2i[] AllDirections =
        [Forward, Back, Right, Left, LeftForward, RightForward, LeftBack, RightBack];

    public readonly int X;
    public readonly int Z;

    public Vector2i(int x, int z)
    {
        X = x;
        Z = z;
    }

    /// <summary>
    /// Fits an int only while the sum is at most 2,147,483,647: with Z = 0, X may reach 46,340.
    /// </summary>
    public int SqrMagnitude => X * X + Z * Z;

    public float Magnitude => (float)Math.Sqrt(SqrMagnitude);

    /// <summary>Computed in 32 bits and only then widened.</summary>
    public static long DistanceSquared(Vector2i a, Vector2i b) => (b - a).SqrMagnitude;

    public long DistanceSquared(Vector2i v) => DistanceSquared(this, v);

    public static int Distance(Vector2i a, Vector2i b) => MathU.RoundToInt(MathF.Sqrt((b - a).SqrMagnitude));

    /// <summary>The number of the square ring around a on which b lies.</summary>
    public static int RoughDistance(Vector2i a, Vector2i b)
    {
        // An offset of (3, -5) gives 5 here and 8 in ManhattanDistance.
        var d = b - a;
        return MathU.Max(MathU.Abs(d.X), MathU.Abs(d.Z));
    }

    public static int ManhattanDistance(Vector2i a, Vector2i b)
    {
        var d = b - a;
        return MathU.Abs(d.X) + MathU.Abs(d.Z);
    }

    public static Vector2i operator +(Vector2i a, Vector2i b) => new(a.X + b.X, a.Z + b.Z);
    public static Vector2i operator -(Vector2i a, Vector2i b) => new(a.X - b.X, a.Z - b.Z);
    public static Vector2i operator *(Vector2i v, int factor) => new(v.X * factor, v.Z * factor);
    /// <summary>
    /// Truncates toward zero, so -3 / 2 gives -1 and not -2; a zero divisor throws.
    /// </summary>
    public static Vector2i operator /(Vector2i v, int divisor) => new(v.X / divisor, v.Z / divisor);
    public static bool operator ==(Vector2i a, Vector2i b) => a.X == b.X && a.Z == b.Z;
    public static bool operator !=(Vector2i a, Vector2i b) => !(a == b);

    public static explicit operator Vector2(Vector2i v) => new(v.X, v.Z);
    /// <summary>
    /// The Y of the engine's vector becomes Z, and fractions are cut toward zero.
    /// </summary>
    public static explicit operator Vector2i(Vector2 v) => new((int)v.X, (int)v.Y);

    public bool Equals(Vector2i other) => this == other;
    public override bool Equals(object? obj) => obj is Vector2i other && this == other;
    /// <summary>
    /// Different positions may share a hash: (0, 1) and (65536, 0) both give 65536.
    /// </summary>
    public override int GetHashCode() => X ^ (Z << 16);
    public override string ToString() => $"Vector2i({X}, {Z})";

    /// <param name="format">A composite format: {0} is X, {1} is Z.</param>
    public string ToString(string format) => string.Format(format, X, Z);
}
