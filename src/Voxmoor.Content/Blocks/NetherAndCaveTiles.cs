/*
 * Draws the blocks of the depths, plus clay and ice, from seeded noise. A method usually builds a
 * Field of ramp steps around 3, rounds it with Steps and colours it with Paint, then adds details
 * by Stamp or Line; Glowstone instead picks a colour pixel by pixel. Paint and Spread come from
 * StoneTiles through the static using. Add only registers the methods and lambdas with the book.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Blocks;

/// <summary>What lies deep below: hot rock, glass from lava, glowing crystals, and clay and ice nearer the top.</summary>
public static class NetherAndCaveTiles
{
    private static readonly Ramp Flesh = Ramp.Of(0x7E3836, 0.9f);
    private static readonly Ramp Night = Ramp.Of(0x2A2138, 0.75f);
    private static readonly Ramp Amber = Ramp.Of(0xEDB858, 1f);
    private static readonly Ramp Amberbed = Ramp.Of(0x9C6A38, 0.9f);
    private static readonly Ramp Clay = Ramp.Of(0x9AA3B2, 0.7f);
    private static readonly Ramp Baked = Ramp.Of(0x9A5F45, 0.65f);
    private static readonly Ramp Soul = Ramp.Of(0x59453A, 0.8f);
    private static readonly Ramp Ice = Ramp.Of(0x94BFEE, 0.7f);

    public static void Add(PictureBook book)
    {
        book.Add("netherrack", Netherrack);
        book.Add("bedrock", Bedrock);
        book.Add("obsidian", Obsidian);
        book.Add("glowstone", Glowstone);
        book.Add("clay", () => Smooth(Clay, 131, 0.85f));
        // Hardened and stained clay share seed and roughness, so they have the same grain and
        // differ only in their ramp.
        book.Add("hardened_clay", () => Smooth(Baked, 133, 0.8f));
        book.Add("stained_clay_0", () => Smooth(Ramp.Grey(206, 9), 133, 0.8f));
        book.Add("soulsand", SoulSand);
        book.Add("ice", FrozenWater);
    }

    private static Tile Netherrack()
    {
        Tile tile = Paint(Field.Noise(111, 8, 7).Plus(Field.Noise(112, 13, 12), 0.8f).Even().Map(v => 3.2f + v * 1.3f).Steps(2), Flesh);
        // One Dice serves both the places and the choice of chip. An extra draw, or another entry
        // in the list, therefore changes the finished picture.
        var dice = new Dice(113);
        foreach ((int x, int y) in Spread(dice, 4, 4, 4))
            tile.Stamp(x, y, Flesh, dice.Of(".00.\n0111\n.445", "000\n.11\n.55", "00\n011\n.55", ".0\n00\n15", "6.\n55\n.4"));
        return tile;
    }

    private static Tile Bedrock()
    {
        Ramp ramp = Ramp.Of(0x57575B, 1.35f, 0);
        Pieces rocks = Pieces.Stones(115, 4, 5, 0, 0.8f, 1.4f);
        Field grain = Field.Noise(116, 9, 12);
        // Whole rocks differ by tone, and grain and rim vary the pixels within them. Tone has the
        // largest factor, 2.1, so that single rocks stay readable through the noise.
        return Paint(Field.Of((x, y) => 2.9f + rocks.Tone(rocks[x, y], 8) * 2.1f + grain[x, y] * 0.9f + rocks.Rim(x, y) * 0.9f).Steps(1), ramp);
    }

    /// <summary>Glass from a volcano: broad dark planes, violet where they catch light.</summary>
    private static Tile Obsidian()
    {
        Pieces planes = Pieces.Stones(118, 3, 4, 0, 0.8f, 1.3f);
        Field soft = Field.Noise(119, 7, 7);
        // Max drops negative rim values, so edges only ever get lighter: a rim of 1 adds 1.9
        // steps, a rim of -1 adds nothing.
        Tile tile = Paint(Field.Of((x, y) =>
            2.2f + planes.Tone(planes[x, y], 4) * 0.45f + soft[x, y] * 0.4f + Math.Max(0, planes.Rim(x, y)) * 1.9f).Steps(1), Night);
        var dice = new Dice(120);
        // A second, brighter ramp for the streaks, as Night is too dark to give a clear glint.
        Ramp gleam = Ramp.Of(0x7A62A8, 1f);
        foreach ((int x, int y) in Spread(dice, 3, 3, 5))
            tile.Stamp(x, y, gleam, dice.Of("..3\n.4.\n3..", "43", "3", ".4\n3."));
        return tile;
    }

    private static Tile Glowstone()
    {
        Pieces crystals = Pieces.Stones(122, 4, 4, 1.1f, 0.6f, 1f);
        Field grain = Field.Noise(123, 11, 11);
        return new Tile().Each((x, y, _) =>
        {
            int id = crystals[x, y];
            // Piece number 0 is the gap between crystals. It has to be caught before Tone is
            // asked, and takes the duller bed colours.
            if (id == 0)
                return Amberbed[2 + grain[x, y] * 1.5f];
            float tone = 3.4f + crystals.Tone(id, 6) * 1.3f + grain[x, y] * 1.1f + crystals.Rim(x, y);
            // The brightest spots leave the ramp for one fixed pale colour. With tone and rim both
            // at 1 and no grain, 3.4 + 1.3 + 1 is 5.7 and passes the limit of 5.6.
            return tone > 5.6f ? Rgba.Hex(0xFFF3C4) : Amber[tone];
        });
    }

    /// <summary>
    /// Takes two noise seeds, seed and seed + 1, so callers should stay two apart: 131 uses 131 and
    /// 132, and 133 uses 133 and 134. The factor rough sets the contrast; 0.85 becomes 1.02 steps
    /// for each unit of noise.
    /// </summary>
    private static Tile Smooth(Ramp ramp, int seed, float rough)
    {
        Tile tile = Paint(Field.Noise(seed, 5, 9).Plus(Field.Noise(seed + 1, 9, 14), 0.7f).Map(v => 3 + v * rough * 1.2f).Steps(3), ramp);
        var dice = new Dice(seed);
        foreach ((int x, int y) in Spread(dice, 3, 4, 5))
            tile.Stamp(x, y, ramp, dice.Of("1\n5", "222\n555", "11\n.5", "4"));
        return tile;
    }

    /// <summary>Sand with hollows that look back.</summary>
    private static Tile SoulSand()
    {
        Tile tile = Paint(Field.Noise(125, 6, 6).Plus(Field.Noise(126, 12, 12), 0.9f).Even().Map(v => 3.1f + v * 1.05f).Steps(2), Soul);
        // Pits are dark digits with a light lower lip of 4, as if lit from above. Dots let the
        // sand show between the eyes and the mouth.
        const string face = """
            .22...22.
            2112.2112
            1002.1002
            .44...44.
            ...22....
            ..2112...
            ..1002...
            ...44....
            """;
        const string hollow = """
            .222.
            21112
            10012
            .444.
            """;
        // Places are fixed, not diced, because the shapes are large: the four neither overlap nor
        // cross the border. A face is 9 by 8 pixels, so the one at (19, 18) ends at (27, 25).
        return tile.Stamp(3, 3, Soul, face).Stamp(19, 18, Soul, face).Stamp(20, 5, Soul, hollow).Stamp(5, 21, Soul, hollow);
    }

    private static Tile FrozenWater()
    {
        Tile tile = Paint(Field.Noise(128, 4, 5).Plus(Field.Noise(129, 8, 8), 0.5f).Map(v => 3.4f + v * 0.9f).Steps(3), Ice);
        foreach ((int x0, int y0, int x1, int y1) in new[]
        {
            (4, 12, 13, 3), (6, 13, 12, 7), (19, 27, 29, 17), (24, 26, 28, 22), (21, 7, 25, 3), (2, 29, 7, 24)
        })
        {
            tile.Line(x0, y0, x1, y1, Ice[6]);
        }

        // Dark cracks come after the light scratches and win where they cross. The first three
        // meet at (20, 19) to form a fork. The last two reach column 35, so Line must accept
        // points beyond 31.
        foreach ((int x0, int y0, int x1, int y1) in new[] { (14, 16, 20, 19), (20, 19, 22, 24), (20, 19, 26, 16), (30, 4, 35, 8), (35, 8, 34, 13) })
            tile.Line(x0, y0, x1, y1, Ice[1]);
        return tile;
    }
}
