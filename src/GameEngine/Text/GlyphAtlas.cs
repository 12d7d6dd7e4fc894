using GameEngine.Graphics;
using GameEngine.Maths;

namespace GameEngine.Text;

/// <summary>
/// One texture with all glyphs that labels show, each at its exact pixel size. When it is full it grows, later it starts
/// afresh; <see cref="Version"/> tells those who hold places in it.
/// </summary>
internal static class GlyphAtlas
{
    private const int Side = 1024;
    private const int MaxHeight = 4096;
    private const int Gap = 1;
    private static readonly Dictionary<(int Face, int Glyph, int Size, bool Bold), Place?> Places = [];
    private static Texture2D? _texture;
    private static int _x, _y, _rowHeight;

    /// <summary>Where a glyph lies: its texture rectangle, and its pixels relative to the pen.</summary>
    public sealed record Place(Rect Uv, int Left, int Top, int Width, int Height);

    public static int Version { get; private set; }

    public static Texture2D Texture
    {
        get
        {
            if (_texture is { IsAlive: true })
                return _texture;
            Start(Side);
            return _texture!;
        }
    }

    /// <summary>None for glyphs without ink.</summary>
    public static Place? Find(in ShapedGlyph glyph, int pixelSize)
    {
        var texture = Texture;
        var key = (glyph.Face.Number, glyph.Glyph, pixelSize, glyph.Bold);
        if (Places.TryGetValue(key, out var known))
            return known;
        var picture = glyph.Face.Draw(glyph.Glyph, pixelSize, glyph.Bold);
        if (picture == null || picture.Width + Gap > Side || picture.Height + Gap > MaxHeight)
            return Places[key] = null;
        if (_x + picture.Width + Gap > Side)
            (_x, _y, _rowHeight) = (Gap, _y + _rowHeight, 0);
        if (_y + picture.Height + Gap > texture.Height)
        {
            // A new texture changes all texture coordinates, so labels have to ask for their letters again.
            Start(Math.Min(texture.Height * 2, MaxHeight));
            texture = _texture!;
        }

        for (var y = 0; y < picture.Height; y++)
        {
            for (var x = 0; x < picture.Width; x++)
                texture.SetPixel(_x + x, _y + picture.Height - 1 - y, new Color32(255, 255, 255, picture.Coverage[y * picture.Width + x]));
        }

        texture.Apply();
        var uv = new Rect(_x / (float)Side, _y / (float)texture.Height, picture.Width / (float)Side, picture.Height / (float)texture.Height);
        _x += picture.Width + Gap;
        _rowHeight = Math.Max(_rowHeight, picture.Height + Gap);
        return Places[key] = new Place(uv, picture.Left, picture.Top, picture.Width, picture.Height);
    }

    private static void Start(int height)
    {
        if (_texture is not { IsAlive: true })
            _texture = new Texture2D(Side, height) { Name = "Glyphs", Filter = TextureFilter.Bilinear };
        else
            _texture.Resize(Side, height);
        _texture.Pixels.Fill(new Color32(255, 255, 255, 0));
        _texture.Apply();
        Places.Clear();
        (_x, _y, _rowHeight) = (Gap, Gap, 0);
        Version++;
    }
}
