/*
 * Compares vectors within a tolerance, measures between them and turns rotations smoothly.
 */
namespace Voxmoor.Tools;

public static class Vector3Extension
{
    public const float Epsilon = 0.001f;

    public static bool EqualTo(this Vector3 a, Vector3 b) => EqualToWithPrecision(a, b, Epsilon);

    /// <summary>
    /// Goes axis by axis and not by distance, so a single axis that is out makes the vectors
    /// differ.
    /// </summary>
    public static bool EqualToWithPrecision(this Vector3 a, Vector3 b, float precision) =>
        MathU.Approximately(a.X, b.X, precision) &&
        MathU.Approximately(a.Y, b.Y, precision) &&
        MathU.Approximately(a.Z, b.Z, precision);

    /// <summary>
    /// Leaves out the root, so compare it with a squared range: from (0, 0, 0) to (3, 4, 0) it
    /// gives 25, to be held against 5 * 5.
    /// </summary>
    public static float SquareDistanceTo(this Vector3 a, Vector3 b)
    {
        var x = b.X - a.X;
        var y = b.Y - a.Y;
        var z = b.Z - a.Z;
        return x * x + y * y + z * z;
    }

    /// <summary>Turns from one rotation to another; all in Euler degrees, the result in [0, 360).</summary>
    public static Vector3 SmoothRotationTo(this Vector3 startRotation, Vector3 endRotation, float smoothTime) =>
        Rotations.ToEuler(Quaternion.Slerp(
            Rotations.FromEuler(startRotation), Rotations.FromEuler(endRotation), MathU.Clamp01(smoothTime)));
}
