using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;

namespace Voxmoor.Content.Packs;

/// <summary>
/// A texture pack: the same drawings in another light. <paramref name="Grade"/> recolours them all,
/// <paramref name="Redraw"/> may give single ones another look first.
/// </summary>
public sealed record Pack(string Name, Func<Lch, Lch>? Grade = null, bool IsTinted = true, Func<PictureBook, string, Tile>? Redraw = null)
{
    public static readonly Pack Classic = new("Classic");

    public static readonly Pack[] All =
    [
        Classic,
        new("Medieval", c => (c with { L = 0.5f + (c.L - 0.56f) * 1.08f, C = c.C * 0.62f + 0.012f }).Towards(70, c.C < 0.03f ? 180 : 14)),
        new("Modern", c => c with { L = 0.58f + (c.L - 0.5f) * 0.84f, C = c.C * 1.12f }),
        new("Technology", c => c.C < 0.02f
            ? new Lch(0.5f + (c.L - 0.52f) * 1.15f, 0.022f, 245)
            : c.H is > 100 and < 280 ? (c with { C = c.C * 0.72f }).Towards(200, 24) : c with { C = c.C * 0.55f }, false),
        new("Renovation", c => (c with { L = c.L * 0.95f + 0.055f, C = c.C * 1.2f }).Towards(80, 4)),
        new("Halloween", c => (c with { L = c.L * 0.9f - 0.01f, C = c.C * 0.9f + 0.014f }).Towards(c.L > 0.6f ? 60 : 305, 20), Redraw: Seasons.Autumn),
        new("Christmas", c => (c with { L = c.L * 0.95f + 0.04f }).Towards(250, c.C < 0.03f ? 180 : 0), Redraw: Seasons.Winter),
    ];

    public Tile Draw(PictureBook book, string name)
    {
        Tile tile = Redraw is null ? book[name] : Redraw(book, name);
        if (ItemTints.Of(name) is not null) return Recolour(tile, true);
        if (!IsTinted) return Recolour(Tints.Apply(name, tile));
        return Recolour(tile, Tints.Of(name) is not null);
    }

    /// <param name="staysGrey">The game will tint the picture, so only its own colours may change their hue.</param>
    public Tile Recolour(Tile tile, bool staysGrey = false)
    {
        if (Grade is null) return tile;
        var known = new Dictionary<Rgba, Rgba>();
        return tile.Map(c =>
        {
            if (known.TryGetValue(c, out Rgba graded)) return graded;
            Lch lch = Grade(Lch.From(c));
            if (staysGrey && c.A != EarthTiles.Untinted) lch = lch with { C = 0 };
            return known[c] = lch.ToRgba(c.A);
        });
    }
}
