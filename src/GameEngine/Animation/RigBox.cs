using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Animation;

/// <summary>
/// A box of a body, in texels. Its six pictures lie unfolded in the skin: over the front the top, beside the top the
/// bottom, and in the lower row the right, front, left and back sides.
/// </summary>
/// <param name="Min">The corner with the smallest coordinates, in the space of the whole body.</param>
/// <param name="TextureX">Left edge of the unfolded box in the skin.</param>
/// <param name="TextureY">Upper edge, counted from the top of the skin.</param>
public sealed record RigBox(Vector3 Min, Vector3 Size, int TextureX, int TextureY)
{
    /// <summary>Shows the pictures mirrored, as the left limbs do that share the right ones' place.</summary>
    public bool Mirrored { get; init; }

    /// <summary>Makes the box larger on all sides without changing its pictures: clothes, wool, shells.</summary>
    public float Grow { get; init; }

    /// <summary>Boxes of one name form a mesh of their own.</summary>
    public string Layer { get; init; } = "";

    private (int W, int H, int D) Texels => ((int)MathF.Ceiling(Size.X), (int)MathF.Ceiling(Size.Y), (int)MathF.Ceiling(Size.Z));

    /// <summary>Where the picture of a side lies, in texels from the upper left corner of the skin.</summary>
    public Rect TextureOf(BoxSide side)
    {
        var (w, h, d) = Texels;
        var (x, y, width, height) = side switch
        {
            BoxSide.Top => (d, 0, w, d),
            BoxSide.Bottom => (d + w, 0, w, d),
            BoxSide.Right => (0, d, d, h),
            BoxSide.Front => (d, d, w, h),
            BoxSide.Left => (d + w, d, d, h),
            _ => (2 * d + w, d, w, h),
        };
        return new Rect(TextureX + x, TextureY + y, width, height);
    }
}

/// <summary>Sides of a body as it sees itself: it looks forward (+z), its right hand is at +x.</summary>
public enum BoxSide
{
    Front,
    Back,
    Right,
    Left,
    Top,
    Bottom,
}
