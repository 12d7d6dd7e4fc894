using GameEngine.Maths;

namespace GameEngine.Ui.Widgets;

/// <summary>A picture inside an atlas.</summary>
/// <param name="Pixels">Its place in the texture, from the lower left corner.</param>
/// <param name="Border">The edges that keep their thickness when the picture is stretched.</param>
public sealed record AtlasSprite(string Name, Rect Pixels, SpriteBorder Border = default)
{
    public int Width => (int)Pixels.Width;

    public int Height => (int)Pixels.Height;
}

/// <summary>Thickness of the unstretched edges in texels.</summary>
public readonly record struct SpriteBorder(float Left, float Bottom, float Right, float Top)
{
    public SpriteBorder(float all) : this(all, all, all, all)
    {
    }

    public bool IsEmpty => Left <= 0 && Bottom <= 0 && Right <= 0 && Top <= 0;
}
