using GameEngine.Graphics;

namespace Voxmoor.Tools.Extensions;

// Boxes and rotations. Collision depends on the order and precision of these calculations.
public static partial class Extensions
{
    private const float SnapSteps = 10_000;

    public static Bounds GetOffsetBoundingBox(this Bounds aabb, float xOffset, float yOffset, float zOffset) =>
        aabb.GetOffsetBoundingBox(new Vector3(xOffset, yOffset, zOffset));

    public static Bounds GetOffsetBoundingBox(this Bounds aabb, Vector3 offset) =>
        Bounds.FromMinMax(aabb.Min + offset, aabb.Max + offset);

    /// <summary>Outlines the box for one frame, while debug lines are switched on.</summary>
    public static void DrawGizmo(this Bounds aabb, Color color) => DebugLines.Box(aabb, color);

    public static Bounds TranslateEntityBB(this Bounds aabb, float x, float y, float z) => aabb.TranslateEntityBB(new Vector3(x, y, z));

    /// <summary>Stands the box on a point.</summary>
    public static Bounds TranslateEntityBB(this Bounds aabb, Vector3 translatePos)
    {
        var extents = aabb.Extents;
        return Bounds.FromMinMax(
            translatePos - extents with { Y = 0 },
            translatePos + extents with { Y = 2 * extents.Y });
    }

    public static Bounds TranslateToCenterBB(this Bounds aabb, float x, float y, float z) => aabb.TranslateToCenterBB(new Vector3(x, y, z));

    public static Bounds TranslateToCenterBB(this Bounds aabb, Vector3 translatePos) =>
        Bounds.FromMinMax(translatePos - aabb.Extents, translatePos + aabb.Extents);

    public static Bounds Offset(this Bounds aabb, float x, float y, float z) => aabb.Offset(new Vector3(x, y, z));

    /// <summary>Moves the box on a grid of 1/10,000, so that errors don't add up.</summary>
    public static Bounds Offset(this Bounds aabb, Vector3 offset)
    {
        var min = MathU.RoundToInt(aabb.Min * SnapSteps);
        var max = MathU.RoundToInt(aabb.Max * SnapSteps);
        var by = MathU.RoundToInt(offset * SnapSteps);
        return Bounds.FromMinMax((min + by) / SnapSteps, (max + by) / SnapSteps);
    }

    /// <summary>Stretches the box along a movement.</summary>
    public static Bounds Inflate(this Bounds aabb, Vector3 direction) =>
        Bounds.FromMinMax(aabb.Min + Vector3.Min(direction, Vector3.Zero), aabb.Max + Vector3.Max(direction, Vector3.Zero));

    /// <summary>Boxes that only touch don't overlap.</summary>
    public static bool Overlaps(this Bounds aabb, Bounds bounds) => Overlaps(aabb, bounds, 0);

    /// <summary>Boxes must overlap by more than a millionth on every axis.</summary>
    public static bool OverlapsWithPrecision(this Bounds aabb, Bounds bounds) => Overlaps(aabb, bounds, MathU.Epsilon);

    /// <summary>The point seen along an axis.</summary>
    public static Vector2 ToV2ByAxis(this Vector3 point, Vector3 axis) =>
        Counts(axis.X) ? new Vector2(point.Y, point.Z) :
        Counts(axis.Z) ? new Vector2(point.X, point.Y) :
        new Vector2(point.X, point.Z);

    public static Rect? ToRectByAxis(this Vector3 point, Vector2 size, Vector3 axis) =>
        Counts(axis.X) ? new Rect(point.Y, point.Z, size.X, size.Y) :
        Counts(axis.Y) ? new Rect(point.X, point.Z, size.X, size.Y) :
        Counts(axis.Z) ? new Rect(point.X, point.Y, size.X, size.Y) :
        null;

    /// <summary>How an arrow that lies flat must be turned to point at a target, in Euler degrees.</summary>
    /// <param name="direction">From the player to the target, on the ground.</param>
    public static Vector3 GetRotationByDirection(this Vector2 direction, Vector3 playerRotation) =>
        new(90, Bearing(direction.X, direction.Y) - playerRotation.Y, 0);

    /// <summary>The same orientation turned half a turn about its own vertical axis.</summary>
    public static Quaternion InverseYaw(this Quaternion rotation) => rotation * Rotations.AngleAxis(180, Vector3.UnitY);

    private static bool Overlaps(Bounds a, Bounds b, double least)
    {
        var (aMin, aMax, bMin, bMax) = (a.Min, a.Max, b.Min, b.Max);
        return (double)bMax.X - aMin.X > least && (double)aMax.X - bMin.X > least &&
               (double)bMax.Y - aMin.Y > least && (double)aMax.Y - bMin.Y > least &&
               (double)bMax.Z - aMin.Z > least && (double)aMax.Z - bMin.Z > least;
    }

    private static bool Counts(float component) => MathU.Abs(component) > MathU.Epsilon;

    private static float Bearing(float x, float y)
    {
        var noX = MathU.Abs(x) < 0.01f;
        if (noX && y != 0)
            return y > 0 ? -90 : 90;
        if (MathU.Abs(y) < 0.01f && x != 0)
            return x > 0 ? 0 : 180;
        if (noX)
            return 0;
        var angle = -MathU.Atan(y / x) * MathU.Rad2Deg;
        return x > 0 ? angle : angle + 180;
    }
}
