/*
 * Replaces the drawings of a PictureBook with round, soft shapes. Pack runs Apply on a book of its
 * own and recolours the results. Pillows, Waves and Scallops turn a ramp into a pattern and serve
 * several materials, while Bow gives the curve for both the turf's edge and the scallops.
 */
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Packs;

/// <summary>Freshly done up, like a picture book: round stones, scalloped turf with daisies, shingles and blossom.</summary>
internal static class RenovationStyle
{
    private static readonly Ramp Pebble = Ramp.Of(0x8E8C9C, 0.9f);
    /// <summary>
    /// Flowers lie on grey art that the game tints. This alpha marks their pixels, so that
    /// Pack.Recolour doesn't take their colour away with that of the greys around them.
    /// </summary>
    private static readonly Ramp Petal = Ramp.Of(0xF6F0E6, 0.6f).WithAlpha(EarthTiles.Untinted);
    private static readonly Ramp Pollen = Ramp.Of(0xF4C440, 0.8f).WithAlpha(EarthTiles.Untinted);
    private static readonly Ramp Blossom = Ramp.Of(0xF4A0B8, 0.8f).WithAlpha(EarthTiles.Untinted);

    public static void Apply(PictureBook book)
    {
        book.Replace("Stone", () => Pillows(Pieces.Stones(51, 2, 2, 1, 0.7f, 1.3f), Pebble, 2));
        book.Replace("cobble", () => Pillows(Pieces.Stones(52, 3, 3, 2, 0.3f), Pebble, 0));
        book.Replace("stone_brick", () => Pillows(Pieces.Rows(16, 16, [0, 8], 2), Pebble.Shift(1), 0));
        book.Replace("brick", () => Pillows(Pieces.Rows(8, 16, [0, 8], 1), Ramp.Of(0xC8644C, 0.9f), 6));
        book.Replace("dirt", () => EarthTiles.Keep(Waves(Ramp.Of(0xA06C48, 0.8f), 16)));
        book.Replace("sand", () => Waves(Ramp.Of(0xEAD49C, 0.5f), 8));
        book.Replace("grass_top", Lawn);
        book.Replace("glass", CottageWindow);
        // Bow is cut to 1 at both ends of each 8 columns and to 3 between, so the turf hangs 8
        // pixels deep there and 10 elsewhere.
        Styles.Turf(book, x => 7 + (int)Bow(x, 8));
        Styles.Planks(book, wood => Scallops(wood.Plank));
        Styles.Bark(book, wood => Waves(wood.Bark.Shift(1), 8).Turn());
        Styles.Leaves(book, InBloom);
    }

    /// <summary>The height of a row of half circles.</summary>
    private static float Bow(int x, int width) => MathF.Sqrt(width * width / 4f - MathF.Pow(x % width - (width - 1) / 2f, 2));

    /// <summary>Pieces that bulge: a broad light on the upper left, a broad shade on the lower right.</summary>
    private static Tile Pillows(Pieces pieces, Ramp ramp, int joint) => Styles.Toned(ramp, (x, y) =>
    {
        int own = pieces[x, y];
        // Joints leave first; otherwise they would get light and shade like a stone.
        if (own == 0)
            return joint;
        // Looks for another piece up and to the left, then down and to the right. Where both are
        // found, light wins. Before the piece's own tone this gives 4.7, 2.3 or 3.3.
        float light = pieces[x - 1, y - 2] != own ? 1.4f : pieces[x + 2, y + 2] != own ? -1 : 0;
        return 3.3f + pieces.Tone(own, 4) * 0.6f + light;
    });

    /// <summary>
    /// Each band moves the wave on by 5 pixels. Adding 32 keeps the sum positive: at y = 0 the sine
    /// can reach -1.6, whose negative remainder would count as light. The height must divide 32.
    /// </summary>
    private static Tile Waves(Ramp ramp, int height) => Styles.Toned(ramp, (x, y) =>
        ((y + 32 + MathF.Sin((x + y / height * 5) * MathF.PI / 8) * 1.6f) % height) switch { < 1.5f => 4, < 3.5f => 2, _ => 3 });

    private static Tile Scallops(Ramp ramp) => Styles.Toned(ramp, (x, y) =>
    {
        // Measures how far a pixel lies above its scale's lower edge; every second row moves by
        // half a scale. At x = 3, row 0 gives 7.6 (body), row 5 gives 2.6 (light) and row 7 gives
        // 0.6 (dark rim).
        float above = 3.6f + Bow(x + y / 8 * 4, 8) - y % 8;
        return above < 0 ? 2 : above < 1.2f ? 1 : above < 3 ? 5 : 4;
    });

    private static Tile Lawn()
    {
        Tile tile = new Tile().Fill(EarthTiles.Grass[4]);
        foreach ((int x, int y) in Spread(new Dice(53), 3, 4, 4))
            tile.Stamp(x, y, EarthTiles.Grass, "2.2.2\n.222.");
        return tile.Stamp(6, 19, Petal, ".5.\n5e5\n.4.", Pollen).Stamp(23, 5, Pollen, "54\n43");
    }

    /// <summary>
    /// Bars are 2 pixels wide at 0, 15 and 30, which makes four panes. Each has a slanting glint of
    /// 4 pixels.
    /// </summary>
    private static Tile CottageWindow() => new Tile().Each((x, y, _) =>
        x % 15 < 2 || y % 15 < 2 ? Rgba.Hex(x % 15 == 1 || y % 15 == 1 ? 0xD4D0C8 : 0xF8F4EC)
        : Rgba.Hex(0xC8E8F4).WithAlpha(x % 15 + y % 15 == 9 && x % 15 is > 2 and < 7 ? 255 : 0));

    private static Tile InBloom(Ramp ramp, int seed)
    {
        // Opens every second notch between the scales, in the last two rows of a course.
        Tile tile = Scallops(ramp.Shift(-1)).Each((x, y, c) => (x + y / 8 * 4) % 16 is 0 or 15 && y % 8 > 5 ? Styles.Gap(ramp) : c);
        // Adding x / 2 to y keeps the blossoms from standing in a row.
        foreach ((int x, int y) in Spread(new Dice(seed), 2, 1, 14))
            tile.Stamp(x, y + x / 2, Blossom, ".54.\n5ee3\n4ee2\n.32.", Pollen);
        return tile;
    }
}
