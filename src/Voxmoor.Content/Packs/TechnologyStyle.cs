/*
 * Replaces the drawings of a PictureBook with panels, circuits and cables. Pack runs Apply on a
 * book of its own; as this pack is untinted, Draw then puts the tints on itself before it
 * recolours. Riveted is the base for stone, stone bricks and planks, Board for soil and grass, and
 * Cells for sand and leaves.
 */
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Packs;

/// <summary>A built world: riveted panels, tread plate, circuit boards, cables and cells.</summary>
internal static class TechnologyStyle
{
    private static readonly Ramp Steel = Ramp.Of(0x82868A, 1f);
    private static readonly Ramp Signal = Ramp.Of(0x38E0F0, 1f);

    public static void Apply(PictureBook book)
    {
        book.Replace("Stone", () => Riveted(Steel));
        book.Replace("cobble", TreadPlate);
        // The dark groove fills rows 14 to 17, and the light strip must follow it to lie inside,
        // in rows 15 and 16.
        book.Replace("stone_brick", () => Riveted(Steel.Shift(-1)).Rect(0, 14, 32, 4, Steel[0]).Rect(3, 15, 26, 2, Signal[4]));
        book.Replace("dirt", () => EarthTiles.Keep(Board(Ramp.Of(0x6A5444, 0.9f), Ramp.Of(0xE09448, 0.8f))));
        book.Replace("sand", () => Cells(Ramp.Of(0xE4CC88, 0.6f), 4));
        book.Replace("grass_top", () => Board(EarthTiles.Grass, Ramp.Grey(232, 10)));
        // The turf hangs down in square teeth: 10 pixels deep in columns 4 to 11 of each 16, 6 in
        // the others.
        Styles.Turf(book, x => x % 16 is >= 4 and < 12 ? 10 : 6);
        Styles.Planks(book, wood => Louvred(wood.Plank));
        Styles.Bark(book, wood => Cables(wood.Bark));
        // Holes of 2 by 2 pixels open in every second row of cells, the one that isn't moved
        // sideways.
        Styles.Leaves(book, (ramp, _) => Cells(ramp, 8).Each((x, y, c) => x % 8 is 3 or 4 && y % 16 is 3 or 4 ? Styles.Gap(ramp) : c));
    }

    private static Tile Riveted(Ramp ramp)
    {
        // One throw serves up to 11 pixels of a row, which gives short level streaks like brushed
        // metal.
        Tile tile = MasonryTiles.Bevel(Styles.Toned(ramp, (x, y) => Dice.At(3, x / 11, y) > 0.8f ? 4 : 3), ramp, 5, 0);
        foreach (int x in new[] { 3, 27 })
        {
            foreach (int y in new[] { 3, 27 })
                tile.Stamp(x, y, ramp, "65\n40");
        }

        return tile;
    }

    private static Tile TreadPlate()
    {
        Tile tile = new Tile().Fill(Steel[2]);
        // Ribs change direction like a chessboard. Without i / 4 each column would repeat one
        // direction, since a row holds four.
        for (int i = 0; i < 16; i++)
            tile.Stamp(i % 4 * 8 + 1, i / 4 * 8 + 1, Steel, (i + i / 4) % 2 == 0 ? "55\n055\n.055\n..055\n...00" : "...55\n..550\n.550\n550\n00");
        return tile;
    }

    /// <summary>Traces that bend once and end in a pad.</summary>
    private static Tile Board(Ramp ground, Ramp trace)
    {
        Tile tile = MasonryTiles.Bevel(new Tile().Fill(ground[2]), ground, 3, 1);
        // Each trace runs 6 pixels level and 4 aslant, up or down by way. The first goes from (0,
        // 5) over (6, 5) to (10, 9), the middle of its pad's left side.
        foreach ((int x, int y, int way) in new[] { (0, 5, 1), (17, 12, -1), (2, 19, 1), (16, 27, -1) })
            tile.Line(x, y, x + 6, y, trace[2]).Line(x + 6, y, x + 10, y + way * 4, trace[2]).Stamp(x + 10, y + way * 4 - 1, trace, "444\n4.4\n444");
        return tile;
    }

    private static Tile Cells(Ramp ramp, int side)
    {
        // Rows take turns between no offset and half a cell; side is the height.
        Pieces cells = Pieces.Rows(side, 8, [0, 4], 1);
        return Styles.Toned(ramp, (x, y) => cells[x, y] == 0 ? 1 : 3 + cells.Tone(cells[x, y], 2) * 0.8f + cells.Rim(x, y));
    }

    /// <summary>
    /// The opening leaves 7 pixels free at the sides and 8 above and below, clear of the rivets.
    /// Its 16 rows make four slats, each lighter towards its lower edge.
    /// </summary>
    private static Tile Louvred(Ramp ramp) =>
        Riveted(ramp).Each((x, y, c) => x is > 6 and < 25 && y is > 7 and < 24 ? ramp[(y % 4) switch { 0 => 0, 1 => 2, 2 => 4, _ => 5 }] : c);

    /// <summary>
    /// The brightest tone lies left of each cable's middle, which makes it look round. The clamp
    /// and its lamp are painted over the cables.
    /// </summary>
    private static Tile Cables(Ramp ramp) => Styles.Toned(ramp, (x, _) => (x % 8) switch { 0 or 7 => 0, 1 or 6 => 2, 2 or 3 => 5, _ => 3 })
        .Rect(0, 13, 32, 1, Steel[5]).Rect(0, 14, 32, 3, Steel[3]).Rect(0, 17, 32, 1, Steel[0]).Rect(14, 14, 4, 2, Signal[4]);
}
