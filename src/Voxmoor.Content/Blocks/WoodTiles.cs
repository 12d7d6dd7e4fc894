/*
 * Registers four pictures for each wood in All and paints them as 32-pixel tiles. Add only stores
 * closures in the PictureBook; a painter runs when its picture is first looked up or when DrawAll
 * runs them in parallel, so each builds the fields and Dice it needs itself. The usual path is
 * noise and a repeating pattern that give a tone per pixel, Steps to clean it, Paint to colour it
 * through a Ramp, and any stamps last. The seed picks the noise and the dice, so changing it
 * redraws that wood.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Blocks;

/// <summary>Planks, bark, cut trunks and what carpenters make of them, for each kind of tree.</summary>
public static class WoodTiles
{
    /// <param name="Suffix">What the names of this wood end in; nothing for oak.</param>
    public sealed record Wood(string Suffix, Ramp Plank, Ramp Bark, Func<Ramp, int, Tile> Grows, int Seed);

    /// <summary>
    /// Suffixes must differ, because PictureBook.Add throws on a name it already holds. Seed does
    /// more than vary the noise: Veins compares it with 7 to choose the red glow.
    /// </summary>
    public static readonly Wood[] All =
    [
        new("", Ramp.Of(0xB48A52, 0.72f), Ramp.Of(0x6E5334, 0.85f), Furrows, 1),
        new("_spruce", Ramp.Of(0x7E5834, 0.72f), Ramp.Of(0x4A3322, 0.85f), Scales, 2),
        new("_birch", Ramp.Of(0xD6C48C, 0.6f), Ramp.Of(0xDEDBD0, 0.6f), Papery, 3),
        new("_jungle", Ramp.Of(0xB07850, 0.72f), Ramp.Of(0x64562C, 0.8f), Ringed, 4),
        new("_acacia", Ramp.Of(0xBC6236, 0.72f), Ramp.Of(0x787168, 0.8f), Diamonds, 5),
        new("_darkoak", Ramp.Of(0x543820, 0.75f), Ramp.Of(0x3C2E1E, 0.8f), Furrows, 6),
        new("_crimson", Ramp.Of(0x7C3A54, 0.75f), Ramp.Of(0x5A2230, 0.9f), Veins, 7),
        new("_warped", Ramp.Of(0x33807A, 0.75f), Ramp.Of(0x3A2C48, 0.9f), Veins, 8),
    ];

    public static void Add(PictureBook book)
    {
        foreach (Wood wood in All)
        {
            book.Add("wood" + wood.Suffix, () => Planks(wood.Plank, wood.Seed));
            book.Add($"tree{wood.Suffix}_side", () => wood.Grows(wood.Bark, wood.Seed));
            book.Add($"tree{wood.Suffix}_clean", () => Stripped(wood.Plank, wood.Seed));
            book.Add($"tree{wood.Suffix}_top", () => Rings(wood));
        }
    }

    public static Tile Planks(Ramp ramp, int seed)
    {
        // A row holds one board of 32 pixels and one joint, at start + 31 wrapped: columns 2, 18,
        // 10 and 26. Joints of neighbouring rows, the last and first included, thus stay at least
        // 8 pixels apart.
        int[] starts = [3, 19, 11, 27];
        Pieces boards = Pieces.Rows(8, 32, starts, 1);
        Field grain = Field.Noise(seed * 10, 3, 16), fine = Field.Noise(seed * 10 + 1, 5, 32);
        Tile tile = Paint(Field.Of((x, y) =>
        {
            int id = boards[x, y];
            if (id == 0)
                return 0.6f;
            float lit = y % 8 == 0 ? 1.1f : y % 8 == 6 ? -0.7f : 0;
            return 3.1f + boards.Tone(id, seed) * 0.45f + grain[x, y] * 0.85f + fine[x, y] * 0.5f + lit;
        }).Steps(1), ramp);
        // Nails come after Steps, whose speck pass could dissolve marks of single pixels.
        for (int row = 0; row < 4; row++)
        {
            // A nail on either side of each joint.
            int joint = starts[row] + 31;
            foreach (int x in new[] { joint - 3, joint + 3 })
                tile.Stamp(x, row * 8 + 3, ramp, "1\n5");
        }
        return tile;
    }

    private static Tile Stripped(Ramp ramp, int seed)
    {
        // Many columns and few rows draw the noise out into upright grain; with 32 columns each
        // pixel column has its own value.
        Field grain = Field.Noise(seed * 10 + 2, 12, 2), fine = Field.Noise(seed * 10 + 3, 32, 4);
        Tile tile = Paint(Field.Of((x, y) => 3.2f + grain[x, y] * 1.1f + fine[x, y] * 0.8f).Steps(1), ramp);
        var dice = new Dice(seed);
        foreach ((int x, int y) in Spread(dice, 2, 2, 6))
            tile.Stamp(x, y, ramp, "1\n1\n2\n1\n.5");
        return tile;
    }

    private static Tile Rings(Wood wood)
    {
        Field wobble = Field.Noise(wood.Seed * 10 + 4, 5, 5);
        Tile bark = wood.Grows(wood.Bark, wood.Seed);
        return new Tile().Each((x, y, _) =>
        {
            float dx = MathF.Abs(x - 15.5f), dy = MathF.Abs(y - 15.5f);
            float edge = MathF.Max(dx, dy);
            // Distances from the centre run from 0.5 to 15.5, so the bark frame is three pixels
            // wide.
            if (edge > 13)
                return (edge > 15 ? wood.Bark[(x + y) / 2 % 5 == 0 ? 2 : 3] : wood.Bark[x < 4 || y < 4 ? 1 : 2]).Mix(bark[x, y], 0.35f);
            // Rings grow from round to nearly square.
            float round = MathF.Sqrt(dx * dx + dy * dy), r = round + (edge - round) * MathF.Min(1, edge / 13f) + wobble[x, y] * 0.9f;
            // A ring repeats every 3.4 pixels: dark, light, then middling. Without wobble, dx = dy
            // = 12.5 gives r of about 12.7 and ring 2.5, so tone 3.4. Near the centre r can be
            // negative, but r < 1.4 catches that first.
            float ring = r % 3.4f;
            return wood.Plank[r < 1.4f ? 1 : ring < 1.1f ? 1.6f : ring < 2.2f ? 4 : 3.4f];
        });
    }

    /// <summary>Upright ridges that part and join: oak and its like.</summary>
    private static Tile Furrows(Ramp ramp, int seed)
    {
        Field bend = Field.Noise(seed * 7, 3, 4), fine = Field.Noise(seed * 7 + 1, 16, 8), cut = Field.Noise(seed * 7 + 2, 8, 5);
        return Paint(Field.Of((x, y) =>
        {
            // Seven whole ridges fit in 32 pixels, so the pattern meets itself at the tile's edge.
            // A remainder keeps its sign: x = 0 with bend -0.5 gives -0.26, which the next step
            // lifts to 0.74.
            float u = (x + bend[x, y] * 2.4f) / 32f * 7 % 1;
            if (u < 0)
                u++;
            float ridge = u < 0.2f ? -2.3f : u < 0.45f ? 1.3f : u < 0.8f ? 0.2f : -0.8f;
            // Where cut is high the ridge shrinks to a tenth, so a furrow of -2.3 becomes -0.23
            // and the ridges beside it join.
            return 3.1f + ridge * (cut[x, y] > 0.45f ? 0.1f : 1) + fine[x, y] * 0.7f;
        }).Steps(1), ramp);
    }

    /// <summary>Small overlapping plates: spruce.</summary>
    private static Tile Scales(Ramp ramp, int seed)
    {
        // Stretch 0.55 makes sideways distance count about 1.8 times, which keeps the plates
        // taller than wide.
        Pieces plates = Pieces.Stones(seed * 7, 6, 4, 0.9f, 0.45f, 0.55f);
        return Lay(plates, ramp, 0.8f, seed, 1);
    }

    /// <summary>Smooth and pale with dark lying marks: birch.</summary>
    private static Tile Papery(Ramp ramp, int seed)
    {
        Ramp dark = Ramp.Of(0x4A453F, 0.8f);
        Tile tile = Paint(Field.Noise(seed * 7, 4, 12).Plus(Field.Noise(seed * 7 + 1, 8, 16), 0.5f).Map(v => 3.3f + v).Steps(2), ramp);
        var dice = new Dice(seed * 7);
        foreach ((int x, int y) in Spread(dice, 3, 5, 4))
            tile.Stamp(x, y, dark, dice.Of("33333\n.443", "3334", "33\n.3", ".3333.\n333322\n..44", "43"));
        return tile;
    }

    /// <summary>Soft lying bands and a little green: jungle trees.</summary>
    private static Tile Ringed(Ramp ramp, int seed)
    {
        Field wide = Field.Noise(seed * 7, 5, 8), fine = Field.Noise(seed * 7 + 1, 16, 4);
        Tile tile = Paint(Field.Of((x, y) => 3 + wide[x, y] * 1.1f + fine[x, y] * 1.3f).Steps(1), ramp);
        Ramp moss = Ramp.Of(0x6E7A34, 0.8f);
        var dice = new Dice(seed * 7);
        // Position, colour and shape draw on one dice, so an added draw changes the marks after
        // it.
        foreach ((int x, int y) in Spread(dice, 3, 4, 5))
            tile.Stamp(x, y, dice.Chance(0.5f) ? moss : ramp, dice.Of("44\n3\n2", "0\n0\n1", "4\n43\n.2", "00\n.5"));
        return tile;
    }

    /// <summary>Long crossing cracks: acacia.</summary>
    private static Tile Diamonds(Ramp ramp, int seed)
    {
        Field bend = Field.Noise(seed * 7, 4, 4), fine = Field.Noise(seed * 7 + 1, 12, 8);
        return Paint(Field.Of((x, y) =>
        {
            // Both patterns repeat every 8 pixels across and 16 down, so they tile. Adding 640, a
            // multiple of 32, keeps the remainder positive without moving the cracks.
            float a = (x * 4 + y * 2 + bend[x, y] * 9 + 640) % 32, b = (x * 4 - y * 2 + bend[x, y] * 9 + 640) % 32;
            float crack = a < 5 || b < 5 ? -1.9f : a < 10 ? 1.1f : 0;
            return 3.2f + crack + fine[x, y] * 0.7f;
        }).Steps(1), ramp);
    }

    /// <summary>Giant fungi: dark flesh with glowing veins that climb it.</summary>
    private static Tile Veins(Ramp ramp, int seed)
    {
        Ramp glow = seed == 7 ? Ramp.Of(0xC23A3E, 0.9f) : Ramp.Of(0x2FA89A, 0.9f);
        Field bend = Field.Noise(seed * 7, 3, 4), wide = Field.Noise(seed * 7 + 1, 10, 4);
        return new Tile().Each((x, y, _) =>
        {
            // Four veins, 8 pixels apart; adding 32 outweighs a bend of at most 4 to the left.
            // Without bend, x = 8 gives u = 0, the bright core, and x = 9 gives 0.125, its dimmer
            // right side.
            float u = (x + bend[x, y] * 4 + 32) % 32 / 32f * 4 % 1;
            return u < 0.11f ? glow[4] : u < 0.2f ? glow[2] : ramp[3 + wide[x, y] * 1.6f + (u > 0.9f ? -1 : 0)];
        });
    }
}
