using System.Numerics;

namespace Voxmoor.Data.Bodies;

/// <summary>
/// A box on a bone. Its sides lie unfolded in the picture: above the top and the bottom, below the right side, the front, the
/// left side and the back.
/// </summary>
/// <param name="Part">What painters call it. Boxes of one name and size share their place in the picture.</param>
public sealed record BodyBox(string Part, int Bone, Vector3 Min, Vector3 Size)
{
    /// <summary>Empty for the body itself; others are objects of their own, which can be shown and hidden.</summary>
    public string Layer { get; init; } = "";

    /// <summary>Empty for the body's skin.</summary>
    public string Picture { get; init; } = "";

    /// <summary>Makes it larger on all sides, as clothes are.</summary>
    public float Grow { get; init; }

    /// <summary>A hair's breadth, so that no side flickers in the same plane as another box's.</summary>
    public float Clearance { get; internal set; }

    public int TextureX { get; internal set; }

    public int TextureY { get; internal set; }

    /// <summary>Shows the pictures of a twin on the other side of the body.</summary>
    public bool Mirrored { get; internal set; }

    public Vector3 Center => Min + Size / 2;

    public int Width => (int)MathF.Ceiling(Size.X);

    public int Height => (int)MathF.Ceiling(Size.Y);

    public int Depth => (int)MathF.Ceiling(Size.Z);

    /// <summary>Whether a side lies in the same plane as one of the other box and looks the same way, so that both would be seen.</summary>
    public bool Flickers(BodyBox other)
    {
        const float plane = 0.03f, seen = 0.3f;
        var (low, high) = (Min - new Vector3(Grow), Min + Size + new Vector3(Grow));
        var (otherLow, otherHigh) = (other.Min - new Vector3(other.Grow), other.Min + other.Size + new Vector3(other.Grow));
        var shared = Vector3.Min(high, otherHigh) - Vector3.Max(low, otherLow);
        for (var axis = 0; axis < 3; axis++)
        {
            var (a, b) = (shared[(axis + 1) % 3], shared[(axis + 2) % 3]);
            if (a > 0 && b > 0 && a * b > seen && (MathF.Abs(low[axis] - otherLow[axis]) < plane || MathF.Abs(high[axis] - otherHigh[axis]) < plane))
                return true;
        }

        return false;
    }

    /// <summary>Where the picture of a side lies.</summary>
    public (int X, int Y, int Width, int Height) TextureOf(BodySide side)
    {
        var (w, h, d) = (Width, Height, Depth);
        var (x, y, width, height) = side switch
        {
            BodySide.Top => (d, 0, w, d),
            BodySide.Bottom => (d + w, 0, w, d),
            BodySide.Right => (0, d, d, h),
            BodySide.Front => (d, d, w, h),
            BodySide.Left => (d + w, d, d, h),
            _ => (2 * d + w, d, w, h),
        };
        return (TextureX + x, TextureY + y, width, height);
    }

    /// <summary>The point of the body that a place of a side's picture shows.</summary>
    /// <param name="u">From 0 at the left to 1.</param>
    /// <param name="v">From 0 at the top to 1.</param>
    public Vector3 PointOf(BodySide side, float u, float v)
    {
        var (normal, up) = side switch
        {
            BodySide.Front => (Vector3.UnitZ, Vector3.UnitY),
            BodySide.Back => (-Vector3.UnitZ, Vector3.UnitY),
            BodySide.Right => (Vector3.UnitX, Vector3.UnitY),
            BodySide.Left => (-Vector3.UnitX, Vector3.UnitY),
            BodySide.Top => (Vector3.UnitY, -Vector3.UnitZ),
            _ => (-Vector3.UnitY, Vector3.UnitZ),
        };
        return Center + (normal + Vector3.Cross(up, -normal) * (u * 2 - 1) + up * (1 - v * 2)) * Size / 2;
    }
}
