using GameEngine.Graphics;

namespace Voxmoor.Tools.Utils.Textures;

/// <summary>Fills one square picture with many small ones, without gaps.</summary>
public static class TexturePacker
{
    public const int DefaultMaxSize = 2048;

    /// <summary>Resizes the atlas as needed. What doesn't fit into the largest size is packed at half size.</summary>
    /// <returns>Where each picture lies, in 0..1 and in the order in which they were given.</returns>
    public static Rect[] Pack(Texture2D atlas, IReadOnlyList<Texture2D> textures, int maxSize = DefaultMaxSize)
    {
        var sources = textures.ToArray();
        var places = new (int X, int Y)[sources.Length];
        var side = 1;
        while (!TryPlace(sources, side, places))
        {
            if (side * 2 <= maxSize)
                side *= 2;
            else
                sources = [.. sources.Select(texture => texture.Halved())];
        }

        atlas.Resize(side, side);
        var rects = new Rect[sources.Length];
        for (var i = 0; i < sources.Length; i++)
        {
            var (x, y) = places[i];
            for (var row = 0; row < sources[i].Height; row++)
                sources[i].Pixels.Slice(row * sources[i].Width, sources[i].Width).CopyTo(atlas.Pixels[((y + row) * side + x)..]);
            rects[i] = new Rect((float)x / side, (float)y / side, (float)sources[i].Width / side, (float)sources[i].Height / side);
        }

        atlas.Apply();
        return rects;
    }

    // Rows of falling height.
    private static bool TryPlace(Texture2D[] textures, int side, (int X, int Y)[] places)
    {
        var (x, y, rowHeight) = (0, 0, 0);
        foreach (var i in Enumerable.Range(0, textures.Length).OrderByDescending(i => textures[i].Height))
        {
            var texture = textures[i];
            if (x + texture.Width > side)
                (x, y, rowHeight) = (0, y + rowHeight, 0);
            if (texture.Width > side || y + texture.Height > side)
                return false;
            places[i] = (x, y);
            x += texture.Width;
            rowHeight = Math.Max(rowHeight, texture.Height);
        }

        return true;
    }
}
