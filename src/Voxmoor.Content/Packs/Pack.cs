using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;

namespace Voxmoor.Content.Packs;

/// <summary>
/// A texture pack. <paramref name="Style"/> replaces the drawings that make a landscape and a house, and with them all that
/// are drawn over these. <paramref name="Redraw"/> may alter single drawings after that, and <paramref name="Grade"/> recolours them all.
/// </summary>
public sealed record Pack(
    string Name, Func<Lch, Lch>? Grade = null, bool IsTinted = true, Action<PictureBook>? Style = null, Func<PictureBook, string, Tile>? Redraw = null)
{
    public static readonly Pack Classic = new("Classic");

    public static readonly Pack[] All =
    [
        Classic,
        new("Medieval", c => (c with { L = 0.5f + (c.L - 0.55f) * 1.08f, C = c.C * 0.7f + 0.008f }).Towards(70, c.C < 0.03f ? 180 : 10),
            Style: MedievalStyle.Apply),
        new("Modern", c => c with { L = 0.58f + (c.L - 0.5f) * 0.88f, C = c.C * 1.05f }, Style: ModernStyle.Apply),
        new("Technology", c => c.C < 0.02f
            ? new Lch(0.5f + (c.L - 0.52f) * 1.15f, 0.022f, 245)
            : c.H is > 100 or < -80 ? (c with { C = c.C * 0.85f }).Towards(200, 24) : c with { C = c.C * 0.6f }, false, TechnologyStyle.Apply),
        new("Renovation", c => (c with { L = c.L * 0.95f + 0.055f, C = c.C * 1.15f }).Towards(80, 4), Style: RenovationStyle.Apply),
        new("Halloween", c => (c with { L = c.L * 0.9f - 0.01f, C = c.C * 0.9f + 0.014f }).Towards(c.L > 0.6f ? 60 : 305, 20), Redraw: Seasons.Autumn),
        new("Christmas", c => (c with { L = c.L * 0.95f + 0.04f }).Towards(250, c.C < 0.03f ? 180 : 0), Redraw: Seasons.Winter),
    ];

    private PictureBook? _ownBook;

    /// <param name="book">The common drawings.</param>
    public Tile Draw(PictureBook book, string name)
    {
        if (Style is not null)
            book = LazyInitializer.EnsureInitialized(ref _ownBook, OwnBook);
        Tile tile = Redraw == null ? book[name] : Redraw(book, name);
        if (ItemTints.Of(name) is not null)
            return Recolour(tile, true);
        if (Tints.Of(name) == null)
            return Recolour(tile);
        // Marked as untinted, art with colours of its own is right at once, also on land that still has the last pack's tints.
        return IsTinted ? Recolour(tile, true) : Recolour(Tints.Apply(name, tile)).Map(c => KeepsTint(name) ? c : Untinted(c));
    }

    /// <summary>Water is drawn in greys; a pack that the game leaves untinted must bring its blue along.</summary>
    public Tile Water(Tile grey) => IsTinted ? grey : Recolour(Tints.Apply("fluid", grey));

    /// <summary>Lava and fire stay hot in a pack of cool colours: pale, they would look like sand.</summary>
    public Tile Fire(Tile tile) => IsTinted ? Recolour(tile) : tile;

    /// <param name="staysGrey">The game will tint the picture, so only its own colours may change their hue.</param>
    public Tile Recolour(Tile tile, bool staysGrey = false)
    {
        if (Grade == null)
            return tile;
        var known = new Dictionary<Rgba, Rgba>();
        return tile.Map(c =>
        {
            if (known.TryGetValue(c, out Rgba graded))
                return graded;
            Lch lch = Grade(Lch.From(c));
            if (staysGrey && c.A != EarthTiles.Untinted)
                lch = lch with { C = 0 };
            return known[c] = lch.ToRgba(c.A);
        });
    }

    /// <summary>Wires, stems and cauldrons are coloured by their state, in every pack.</summary>
    private static bool KeepsTint(string name) => Tints.Of(name) != Tints.Grass && Tints.Of(name) != Tints.Foliage;

    private static Rgba Untinted(Rgba color) => color.A == 255 ? color.WithAlpha(EarthTiles.Untinted) : color;

    private PictureBook OwnBook()
    {
        PictureBook book = AllContent.Pictures();
        Style!(book);
        return book;
    }
}
