/*
 * Holds sprites both in a list, which keeps their order, and in a dictionary by name; Add is where
 * both change, so they stay in step. Version rises with each change of sprites or texture, so that
 * users can tell that what they derived from the atlas is stale. Pack builds an atlas from single
 * pictures: it places them in rows, copies their pixels and then adds a sprite for each.
 */
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;

namespace GameEngine.Ui.Widgets;

/// <summary>Many pictures in one texture, by name and in the order in which they were added.</summary>
public sealed class Atlas : EngineObject
{
    private readonly List<AtlasSprite> _sprites = [];
    private readonly Dictionary<string, AtlasSprite> _byName = new(StringComparer.Ordinal);

    static Atlas() => ResourceLibrary.Register([".atlas"], AtlasFile.Read);

    public Atlas(Texture texture, IEnumerable<AtlasSprite>? sprites = null)
    {
        Texture = texture;
        Name = texture.Name;
        foreach (var sprite in sprites ?? [])
            Add(sprite);
    }

    public Texture Texture { get; private set; }

    public IReadOnlyList<AtlasSprite> Sprites => _sprites;

    /// <summary>Grows when pictures are added or replaced.</summary>
    internal int Version { get; private set; }

    /// <summary>The same pictures in another style.</summary>
    public void ReplaceTexture(Texture texture)
    {
        Texture = texture;
        // The sprites keep their places, so the new texture has to be laid out like the old one.
        Version++;
    }

    /// <summary>
    /// Names are compared by exact case; null or an unknown name gives null.
    /// </summary>
    public AtlasSprite? Find(string? name) => name == null ? null : _byName.GetValueOrDefault(name);

    public bool Has(string? name) => Find(name) is not null;

    public void Add(AtlasSprite sprite)
    {
        // A sprite of a known name takes over the old one's position, so the order of the others
        // stays.
        if (_byName.TryGetValue(sprite.Name, out var old))
            _sprites[_sprites.IndexOf(old)] = sprite;
        else
            _sprites.Add(sprite);
        _byName[sprite.Name] = sprite;
        Version++;
    }

    /// <summary>Lays pictures out in one new texture, each with a copy of its edge around it, so that none bleeds into its neighbour.</summary>
    public static Atlas Pack(string name, IReadOnlyList<(string Name, Texture2D Picture, SpriteBorder Border)> pictures)
    {
        const int gap = 2;
        // Tallest first, so that pictures of like height share a row and little is wasted above
        // them.
        var order = Enumerable.Range(0, pictures.Count).OrderByDescending(i => pictures[i].Picture.Height).ToArray();
        var area = pictures.Sum(p => (p.Picture.Width + 2 * gap) * (p.Picture.Height + 2 * gap));
        var widest = pictures.Count == 0 ? 1 : pictures.Max(p => p.Picture.Width) + 2 * gap;
        // Doubles until the widest picture fits and a square of this side would hold the whole
        // area. Two pictures of 60 x 60 take 64 x 64 each with their gaps, 8192 in all: 64 is too
        // small, 128 does, and both fit in one row.
        var width = 64;
        while (width < widest || width * width < area)
            width *= 2;
        var places = new (int X, int Y)[pictures.Count];
        var (x, y, row) = (0, 0, 0);
        foreach (var i in order)
        {
            var (w, h) = (pictures[i].Picture.Width + 2 * gap, pictures[i].Picture.Height + 2 * gap);
            // The row is full: the next one starts above its tallest picture.
            if (x + w > width)
                (x, y, row) = (0, y + row, 0);
            places[i] = (x + gap, y + gap);
            x += w;
            row = Math.Max(row, h);
        }

        // Only as high as the rows need; without pictures it is 64 x 1.
        var texture = new Texture2D(width, Math.Max(1, y + row)) { Name = name, Filter = TextureFilter.Bilinear };
        var atlas = new Atlas(texture) { Name = name };
        // In the order given, not the one used for packing, so that Sprites matches the caller's
        // list.
        for (var i = 0; i < pictures.Count; i++)
        {
            var (spriteName, picture, border) = pictures[i];
            Copy(picture, texture, places[i].X, places[i].Y, gap);
            atlas.Add(new AtlasSprite(spriteName, new Rect(places[i].X, places[i].Y, picture.Width, picture.Height), border));
        }

        texture.Apply();
        return atlas;
    }

    private static void Copy(Texture2D from, Texture2D to, int x, int y, int gap)
    {
        for (var dy = -gap; dy < from.Height + gap; dy++)
        {
            for (var dx = -gap; dx < from.Width + gap; dx++)
            {
                // Clamping repeats the nearest edge pixel in the gap: dx of -2 and -1 both read
                // column 0.
                var pixel = from.GetPixel(Math.Clamp(dx, 0, from.Width - 1), Math.Clamp(dy, 0, from.Height - 1));
                to.SetPixel(x + dx, y + dy, pixel);
            }
        }
    }
}
