namespace Voxmoor.Tools;

public static partial class Vector3Extension
{
    public const float Epsilon = 0.001f;

    public static bool EqualTo(this Vector3 a, Vector3 b) => EqualToWithPrecision(a, b, Epsilon);

    public static bool EqualToWithPrecision(this Vector3 a, Vector3 b, float precision) =>
        MathU.Approximately(a.X, b.X, precision) &&
        MathU.Approximately(a.Y, b.Y, precision) &&
        MathU.Approximately(a.Z, b.Z, precision);

    public static float SquareDistanceTo(this Vector3 a, Vector3 b)
    {
        var x = b.X - a.X;
        var y = b.Y - a.Y;
        var z = b.Z - a.Z;
        return x * x + y * y + z * z;
    }
}
