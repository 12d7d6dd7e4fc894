/*
 * Supplies stateless rounding, clamping, interpolation and angle functions. FloorToInt carries the
 * integer rounding: RoundToInt adds a half and calls it, and Vector3i finds the block of a point
 * with it, so a change there moves block borders. Repeat brings angles into one turn for
 * DeltaAngle, on which LerpAngle builds, and Clamp01 limits both interpolations. The wrapping
 * functions take degrees, the trigonometric ones radians.
 */
using Voxmoor.Data;

namespace Voxmoor.Tools;

/// <summary>
/// The game's single-precision mathematics. Integer positions and collision depend on these exact rounding rules:
/// don't replace them by <see cref="MathF"/>.
/// </summary>
public static class MathU
{
    /// <summary>
    /// One float step above MathF.PI, so swapping the two changes results.
    /// </summary>
    public const float PI = 3.141593f;
    public const float PIx2 = 6.283186f;
    public const float Infinity = float.PositiveInfinity;
    public const float NegativeInfinity = float.NegativeInfinity;
    public const float Deg2Rad = 0.017453290f;
    public const float Rad2Deg = 57.29578f;
    public const float Epsilon = 0.000001f;

    // Angles travel to and from the server as one byte.
    public const float Rad2Byte = 40.764332f;
    /// <summary>
    /// The inverse of Rad2Byte; Byte2Deg is the same step in degrees, so a byte of 64 gives about
    /// 89.95. Change them together.
    /// </summary>
    public const float Byte2Rad = 0.024531299f;
    public const float Byte2Deg = 1.4055399f;
    public const float Deg2Byte = Angles.BytesPerDegree;

    /// <summary>
    /// The cast cuts toward zero, which is too high for negative fractions: -2.3 becomes -2, which
    /// is greater, so the result is -3. A whole -2 stays. The input must lie within the range of
    /// int.
    /// </summary>
    public static int FloorToInt(float x)
    {
        var truncated = (int)x;
        return truncated > x ? truncated - 1 : truncated;
    }

    public static int FastFloor(float x) => FloorToInt(x);

    public static int CeilToInt(float x) => (int)MathF.Ceiling(x);

    /// <summary>Halves round up, also below zero.</summary>
    public static int RoundToInt(float x) => FloorToInt(x + 0.5f);

    public static Vector3 RoundToInt(Vector3 v) => new(RoundToInt(v.X), RoundToInt(v.Y), RoundToInt(v.Z));

    public static float Floor(float x) => MathF.Floor(x);

    public static float Ceil(float x) => MathF.Ceiling(x);

    /// <summary>Halves round to the even neighbour.</summary>
    public static float Round(float x, int digits) => (float)Math.Round((double)x, digits);

    public static Vector3 Round(Vector3 v, int digits) => new(Round(v.X, digits), Round(v.Y, digits), Round(v.Z, digits));

    /// <summary>
    /// int.MinValue has no positive counterpart and comes back negative.
    /// </summary>
    public static int Abs(int value) => value < 0 ? -value : value;

    public static float Abs(float value) => value < 0 ? -value : value;

    /// <summary>
    /// When either argument is NaN the comparison fails and a is returned, unlike MathF.Min, which
    /// returns NaN; Max behaves alike.
    /// </summary>
    public static float Min(float a, float b) => a >= b ? b : a;

    public static float Max(float a, float b) => a <= b ? b : a;

    public static int Min(int a, int b) => a < b ? a : b;

    public static int Max(int a, int b) => a > b ? a : b;

    /// <summary>
    /// Starts from the first value rather than 0, so that all-negative input works; no values give
    /// 0. Two plain ints bind to the overload above and need no array.
    /// </summary>
    public static int Max(params int[] values)
    {
        if (values.Length == 0)
            return 0;
        var max = values[0];
        foreach (var value in values)
            max = Max(max, value);
        return max;
    }

    /// <summary>Zero counts as positive.</summary>
    public static float Sign(float x) => x < 0 ? -1 : 1;

    /// <summary>
    /// Tests min first and doesn't throw when min exceeds max, as Math.Clamp would.
    /// </summary>
    public static float Clamp(float value, float min, float max) => value < min ? min : value > max ? max : value;

    public static int Clamp(int value, int min, int max) => value < min ? min : value > max ? max : value;

    public static Vector3 Clamp(Vector3 v, float min, float max) =>
        new(Clamp(v.X, min, max), Clamp(v.Y, min, max), Clamp(v.Z, min, max));

    public static int ClampMax(int value, int max) => value > max ? max : value;

    /// <summary>
    /// NaN fails both comparisons and becomes 1.
    /// </summary>
    public static float Clamp01(float value) => value < 0 ? 0 : value <= 1 ? value : 1;

    /// <summary>
    /// The comparison is strict, so an epsilon of 0 rejects even equal values.
    /// </summary>
    public static bool Approximately(float a, float b, float epsilon) => Abs(b - a) < epsilon;

    public static float Lerp(float from, float to, float t) => from + (to - from) * Clamp01(t);

    /// <summary>
    /// Flooring keeps negative input in the positive range: Repeat(-30, 360) gives 330, where %
    /// would give -30.
    /// </summary>
    public static float Repeat(float t, float length) => t - Floor(t / length) * length;

    /// <summary>The shortest signed turn from one angle to another, in (−180, 180].</summary>
    public static float DeltaAngle(float current, float target)
    {
        // From 350 to 10 the difference -340 repeats to 20; from 10 to 350 it is 340, which
        // becomes -20.
        var delta = Repeat(target - current, 360);
        return delta > 180 ? delta - 360 : delta;
    }

    /// <summary>
    /// The result isn't wrapped: halfway from 350 to 10 is 360.
    /// </summary>
    public static float LerpAngle(float a, float b, float t) => a + DeltaAngle(a, b) * Clamp01(t);

    /// <summary>The same angle in [−180, 180).</summary>
    public static float WrapAngleTo180(float value)
    {
        // The remainder lies between -360 and 360, so one correction is enough: 270 becomes -90,
        // -270 becomes 90, and 180 becomes -180.
        var rest = value % 360;
        if (rest >= 180)
            rest -= 360;
        if (rest < -180)
            rest += 360;
        return rest;
    }

    /// <summary>The same angle in [0, 360).</summary>
    public static float Clamp0360(float value)
    {
        // Rounding the turns up leaves zero or less, which the next line lifts: 370 becomes -350
        // and then 10, while 360 gives 0 directly.
        var rest = value - CeilToInt(value / 360) * 360;
        return rest < 0 ? rest + 360 : rest;
    }

    /// <param name="angles">Euler angles in degrees.</param>
    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Vector3 angles) =>
        pivot + Vector3.Transform(point - pivot, Rotations.FromEuler(angles));

    /// <summary>
    /// Computed in double precision and then narrowed, as are the functions below except Sqrt.
    /// </summary>
    public static float Sin(float f) => (float)Math.Sin(f);
    public static float Cos(float f) => (float)Math.Cos(f);
    public static float Acos(float f) => (float)Math.Acos(f);
    public static float Atan(float f) => (float)Math.Atan(f);
    public static float Atan2(float y, float x) => (float)Math.Atan2(y, x);
    public static float Pow(float f, float p) => (float)Math.Pow(f, p);
    /// <summary>
    /// p is the base of the logarithm.
    /// </summary>
    public static float Log(float f, float p) => (float)Math.Log(f, p);
    public static float Sqrt(float f) => MathF.Sqrt(f);
}
