/*
 * Replaces the drawings of a PictureBook with plain geometry. Pack runs Apply on a book of its own
 * and recolours what it reads from it. The methods compute each pixel's tone from its place; the
 * one variation is a tone for each slab.
 */
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Packs;

/// <summary>Flat and tidy: cast concrete, paving, parquet, mown lawns and clipped hedges, without any grain.</summary>
internal static class ModernStyle
{
    private static readonly Ramp Concrete = Ramp.Of(0x94969A, 0.6f);

    public static void Apply(PictureBook book)
    {
        book.Replace("Stone", CastConcrete);
        book.Replace("cobble", () => Slabs(Pieces.Rows(16, 16, [0], 1), Concrete.Shift(-1), 1.4f));
        book.Replace("stone_brick", () => Slabs(Pieces.Rows(8, 32, [0, 16], 1), Concrete.Shift(1), 0.7f));
        book.Replace("brick", () => Slabs(Pieces.Rows(4, 16, [0, 8], 1), Ramp.Of(0xB4604A, 0.7f), 1));
        book.Replace("gravel", () => Dotted(Concrete.Shift(-1), 4));
        book.Replace("dirt", () => EarthTiles.Keep(Dotted(Ramp.Of(0x8E6646, 0.7f), 8)));
        book.Replace("sand", () => Dotted(Ramp.Of(0xE4D29E, 0.4f), 8));
        // Two bands of 16 pixels look like mown stripes. They are grey because grass gets its
        // colour later.
        book.Replace("grass_top", () => new Tile().Each((x, _, _) => Rgba.Grey(x < 16 ? 204 : 186)));
        book.Replace("glass", Plate);
        Styles.Turf(book, _ => 8);
        Styles.Planks(book, wood => Parquet(wood.Plank));
        // Grooves stand in columns 3, 11, 19 and 27, 20 pixels long. The x * 2 staggers them:
        // column 3 starts at row 26 and wraps round, column 11 at row 10.
        Styles.Bark(book, wood => Styles.Toned(wood.Bark, (x, y) => x % 8 == 3 && (y + x * 2) % 32 < 20 ? 1 : x % 16 < 8 ? 4 : 3));
        Styles.Leaves(book, (ramp, _) => Hedge(ramp));
    }

    private static Tile CastConcrete()
    {
        Tile tile = MasonryTiles.Bevel(new Tile().Fill(Concrete[3]), Concrete, 4, 2);
        // The 2-pixel marks sit 5 pixels from each edge. Dark above and light below makes them
        // look sunken.
        foreach (int x in new[] { 5, 25 })
        {
            foreach (int y in new[] { 5, 25 })
                tile.Stamp(x, y, Concrete, "01\n15");
        }

        return tile;
    }

    private static Tile Slabs(Pieces slabs, Ramp ramp, float variety) =>
        Styles.Toned(ramp, (x, y) => slabs[x, y] == 0 ? 0 : 3.4f + slabs.Tone(slabs[x, y], 5) * variety);

    /// <summary>
    /// Every second row of dots moves by half a step and is light instead of dark. With step 8, row
    /// 1 has dots at x = 0 and 1, row 9 at 4 and 5. Twice the step must divide 32, or the pattern
    /// breaks at the tile's edge.
    /// </summary>
    private static Tile Dotted(Ramp ramp, int step) =>
        Styles.Toned(ramp, (x, y) => (x + y / step * (step / 2)) % step < 2 && y % step is 1 or 2 ? y / step % 2 == 0 ? 2 : 4 : 3);

    private static Tile Plate() => new Tile().Each((x, y, _) =>
        x is 0 or 31 || y is 0 or 31 ? Rgba.Hex(0x3C4248) : Rgba.Hex(0xDCF0F8).WithAlpha(x + y is 9 or 10 or 14 && x > 2 && y > 2 ? 255 : 0));

    private static Tile Parquet(Ramp ramp) => Styles.Toned(ramp, (x, y) =>
    {
        // Squares of 16 pixels take turns in direction; strips are counted across their own
        // length.
        bool lies = (x / 16 + y / 16) % 2 == 0;
        int across = lies ? y : x;
        return across % 4 == 3 ? 2 : (lies ? 4 : 3) + across / 4 % 2;
    });

    private static Tile Hedge(Ramp ramp) => new Tile().Each((x, y, _) =>
    {
        // The sum runs from 1 to 7 and reaches 7 just in a cell's corners, so four cells meet in a
        // hole of 2 by 2.
        float rhomb = MathF.Abs(x % 8 - 3.5f) + MathF.Abs(y % 8 - 3.5f);
        return rhomb > 6.5f ? Styles.Gap(ramp) : ramp[rhomb > 3.5f ? 1 : y % 8 < 4 ? 3 : 2];
    });
}
