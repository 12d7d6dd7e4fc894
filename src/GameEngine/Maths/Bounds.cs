/*
 * Keeps a box as centre and half size and derives its corners and full size from them on each
 * read. Encapsulate and SetMinMax change the box in place, while Transform returns a new one. Half
 * sizes must not be negative, or Contains rejects every point.
 */
using System.Numerics;

namespace GameEngine.Maths;

/// <summary>An axis-aligned box held as centre and half size, in single precision; block collision depends on this form.</summary>
public record struct Bounds(Vector3 Center, Vector3 Extents)
{
    public readonly Vector3 Min => Center - Extents;

    public readonly Vector3 Max => Center + Extents;

    public readonly Vector3 Size => Extents * 2;

    public static Bounds FromCenterSize(Vector3 center, Vector3 size) => new(center, size * 0.5f);

    public static Bounds FromMinMax(Vector3 min, Vector3 max)
    {
        var extents = (max - min) * 0.5f;
        return new Bounds(min + extents, extents);
    }

    public void SetMinMax(Vector3 min, Vector3 max)
    {
        Extents = (max - min) * 0.5f;
        // Needs the half size set just before: from 2 to 6 gives extents 2 and centre 4.
        Center = min + Extents;
    }

    public void Encapsulate(Vector3 point) => SetMinMax(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public readonly bool Contains(Vector3 p)
    {
        var d = Vector3.Abs(p - Center);
        return d.X <= Extents.X && d.Y <= Extents.Y && d.Z <= Extents.Z;
    }

    /// <summary>The box around this one after a transformation.</summary>
    public readonly Bounds Transform(in Matrix4x4 m)
    {
        var center = Vector3.Transform(Center, m);
        var e = Extents;
        // Absolute values keep matrix terms of opposite sign from cancelling: a cube with half
        // size 0.5, turned 45 degrees about y, reaches 0.354 + 0.354 = 0.707 along x.
        return new Bounds(center, new Vector3(
            MathF.Abs(m.M11) * e.X + MathF.Abs(m.M21) * e.Y + MathF.Abs(m.M31) * e.Z,
            MathF.Abs(m.M12) * e.X + MathF.Abs(m.M22) * e.Y + MathF.Abs(m.M32) * e.Z,
            MathF.Abs(m.M13) * e.X + MathF.Abs(m.M23) * e.Y + MathF.Abs(m.M33) * e.Z));
    }
}
