namespace Voxmoor.Tools;

public static class Vector2Extension
{
    public const float Epsilon = 0.001f;

    /// <summary>Turns counter-clockwise by an angle in degrees.</summary>
    public static Vector2 Rotate(this Vector2 vector, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
        return new Vector2(vector.X * cos - vector.Y * sin, vector.X * sin + vector.Y * cos);
    }

    /// <summary>Turns two light levels of 0 to 15 into fractions.</summary>
    public static Vector2 ApplyRelativeLightLevel(this Vector2 vector) => new(vector.X / 15, vector.Y / 15);
}
