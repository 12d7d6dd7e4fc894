/*
 * Paints worked stone: bricks, slabs, speckled rock, quartz, prismarine and sandstone. Add
 * registers each picture with a painter, and most painters lay a ground first and then cut lines
 * or stamp figures into it. Polished, Bevel and Groove are the shared steps, and MachineTiles uses
 * the last two as well. Paint, Lay, Spread and the Grey ramp come from StoneTiles through the
 * static using. Depth comes from one rule of light: upper and left edges of raised parts are
 * bright, lower and right ones dark, and cut parts are the other way round.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Blocks;

/// <summary>Cut, polished, baked and carved stone.</summary>
public static class MasonryTiles
{
    private static readonly Ramp Clay = Ramp.Of(0x9E5340, 0.85f);
    private static readonly Ramp Wine = Ramp.Of(0x4A2A30, 0.8f);
    private static readonly Ramp Rose = Ramp.Of(0xA77A66, 0.85f);
    private static readonly Ramp Chalk = Ramp.Of(0xC9C8C3, 0.8f);
    private static readonly Ramp Ash = Ramp.Of(0x8D9089, 0.8f);
    private static readonly Ramp Quartz = Ramp.Of(0xE9E3D8, 0.5f);
    private static readonly Ramp Sea = Ramp.Of(0x68A596, 0.85f);
    private static readonly Ramp Deep = Ramp.Of(0x34605A, 0.8f);
    private static readonly Ramp Sandstone = Ramp.Of(0xDCC68E, 0.62f);
    private static readonly Ramp RedSandstone = Ramp.Of(0xBA6C3A, 0.7f);

    public static void Add(PictureBook book)
    {
        book.Add("crackedstone_brick", () => Cracked(book["stone_brick"]));
        book.Add("chiseledstone_brick", () => Carved(Grey, 3));
        book.Add("brick", () => SmallBricks(Clay, Ramp.Of(0xB0A597, 0.7f), 41));
        book.Add("nether_brick", () => SmallBricks(Wine, Wine.Shift(-3), 47));
        book.Add("stoneslab_top", () => Polished(Grey, 15));
        book.Add("stoneslab_side", () => Slab(Grey));
        // Speckled takes seed and seed + 1 for noise, which is why these seeds lie two apart.
        book.Add("Granite", () => Speckled(Rose, Ramp.Of(0xC9A38E, 0.7f), 101));
        book.Add("Diorite", () => Speckled(Chalk, Ramp.Of(0x8F8E8C, 0.8f), 103));
        book.Add("Andesite", () => Speckled(Ash, Ramp.Of(0xA9ACA2, 0.7f), 105));
        book.Add("PolishedGranite", () => Framed(book["Granite"], Rose));
        book.Add("PolishedDiorite", () => Framed(book["Diorite"], Chalk));
        book.Add("PolishedAndesite", () => Framed(book["Andesite"], Ash));
        book.Add("quartz", () => Polished(Quartz, 25));
        book.Add("quartz_chiseled", () => Carved(Quartz, 5));
        book.Add("quartz_pillar", () => Fluted(Quartz));
        book.Add("prismarine", Prismarine);
        // One offset is given for each course: two courses of 16 pixels here, four of 8 in
        // prismarine_dark. Both make up the 32 pixels of a tile.
        book.Add("prismarine_bricks", () => Lay(Pieces.Rows(16, 16, [0, 8], 1), Sea, 0.7f, 35, 0));
        book.Add("prismarine_dark", () => Lay(Pieces.Rows(8, 16, [0, 8, 0, 8], 1), Deep, 0.5f, 37, 1));
        // Each pass of the loop has its own red, ramp and seed, so the painters keep the right
        // values even if they run after the loop has ended.
        foreach ((string red, Ramp ramp, int seed) in new[] { ("", Sandstone, 1), ("red_", RedSandstone, 2) })
        {
            book.Add(red + "sandstone_smooth", () => Polished(ramp, seed * 50));
            book.Add(red + "sandstone_side", () => Layers(ramp, seed));
            book.Add(red + "sandstone_cut", () => Cut(ramp, seed));
            book.Add(red + "sandstone_chieseled", () => Relief(Cut(ramp, seed), ramp));
        }
    }

    private static Tile SmallBricks(Ramp ramp, Ramp mortar, int seed)
    {
        Pieces bricks = Pieces.Rows(8, 16, [2, 10, 2, 10], 1);
        Tile tile = Lay(bricks, ramp, 1.1f, seed, 0);
        // Piece 0 is the joint. Mortar right below a brick takes the darker shade 1, as if in its
        // shadow, and other mortar takes shade 2.
        return tile.Each((x, y, c) => bricks[x, y] != 0 ? c : mortar[bricks[x, y - 1] != 0 ? 1 : 2]);
    }

    /// <summary>Cracks run from joint to joint; their lower edge catches the light.</summary>
    private static Tile Cracked(Tile bricks)
    {
        (int X, int Y)[][] cracks =
        [
            [(6, 0), (8, 4), (5, 8), (9, 13)], [(8, 4), (13, 6), (16, 5)], [(24, 1), (21, 6), (25, 10), (23, 14)],
            [(3, 16), (5, 21), (2, 26), (5, 30)], [(20, 17), (18, 21), (22, 25), (20, 30)], [(22, 25), (28, 27), (31, 26)],
        ];
        // All light edges are drawn first, one pixel down and right. In a single loop, the light
        // edge of a later crack could cover the dark line of an earlier one where they meet.
        foreach ((int X, int Y)[] crack in cracks)
        {
            for (int i = 1; i < crack.Length; i++)
                bricks.Line(crack[i - 1].X + 1, crack[i - 1].Y + 1, crack[i].X + 1, crack[i].Y + 1, Grey[5]);
        }

        foreach ((int X, int Y)[] crack in cracks)
        {
            for (int i = 1; i < crack.Length; i++)
                bricks.Line(crack[i - 1].X, crack[i - 1].Y, crack[i].X, crack[i].Y, Grey[0]);
        }

        return bricks;
    }

    /// <summary>A framed block with rings cut into its face.</summary>
    private static Tile Carved(Ramp ramp, int seed)
    {
        Tile tile = Polished(ramp, seed * 9);
        Groove(tile, ramp, 4, 4, 24, 24);
        Groove(tile, ramp, 8, 8, 16, 16);
        return tile.Stamp(12, 12, ramp, """
            44444441
            45555521
            45111621
            45155621
            45154421
            45666621
            42222221
            11111111
            """);
    }

    /// <summary>A cut line round a field: dark where it turns from the light, bright where it meets it.</summary>
    public static void Groove(Tile tile, Ramp ramp, int x, int y, int w, int h)
    {
        for (int i = 0; i < w; i++)
        {
            tile[x + i, y] = ramp[1];
            tile[x + i, y + h - 1] = ramp[1];
            tile[x + i, y + h] = ramp[5];
            // Leaving out both ends keeps the bright inner line off the dark lines at the corners.
            if (i > 0 && i < w - 1)
                tile[x + i, y + 1] = ramp[5];
        }
        for (int i = 0; i < h; i++)
        {
            tile[x, y + i] = ramp[1];
            tile[x + w - 1, y + i] = ramp[1];
            tile[x + w, y + i] = ramp[5];
            if (i > 0 && i < h - 1)
                tile[x + 1, y + i] = ramp[5];
        }
    }

    /// <summary>One smooth plate with a thin bevel all round.</summary>
    public static Tile Polished(Ramp ramp, int seed)
    {
        // The noise is centred on shade 3.3 and scaled by 0.75, so the plate stays near the middle
        // of the ramp. Equal seeds give the same plate, which Slab uses to match stoneslab_top,
        // and Cut to match the smooth sandstone.
        Field soft = Field.Noise(seed, 5, 5).Plus(Field.Noise(seed + 1, 9, 9), 0.6f).Map(v => 3.3f + v * 0.75f).Steps(3);
        return Bevel(Paint(soft, ramp), ramp);
    }

    /// <summary>
    /// Writes into the tile and returns that same tile for chaining. Swapping or changing light and
    /// dark alters the relief; 31 is the last index of a 32-pixel tile.
    /// </summary>
    public static Tile Bevel(Tile tile, Ramp ramp, int light = 5, int dark = 1)
    {
        for (int i = 0; i < Tile.Size; i++)
        {
            tile[i, 0] = tile[0, i] = ramp[light];
            tile[i, 31] = tile[31, i] = ramp[dark];
        }
        // At these two corners a bright edge meets a dark one and the loop leaves the bright
        // shade, so a middle shade is set afterwards.
        tile[31, 0] = tile[0, 31] = ramp[3];
        return tile;
    }

    private static Tile Framed(Tile rock, Ramp ramp)
    {
        // Pulling each pixel 45 percent towards the middle shade weakens the speckles, so the rock
        // looks polished but keeps its pattern.
        Tile soft = rock.Each((_, _, c) => c.Mix(ramp[3], 0.45f));
        Bevel(soft, ramp, 5, 1);
        for (int i = 2; i < 30; i++)
        {
            // The colour of row 2 is used for column 2 too, so the inner frame is mirrored on the
            // diagonal. It is dark above and left, light below and right, against the outer bevel,
            // and so reads as a cut line.
            soft[i, 2] = soft[2, i] = soft[i, 2].Mix(ramp[1], 0.45f);
            soft[i, 29] = soft[29, i] = soft[i, 29].Mix(ramp[6], 0.5f);
        }
        return soft;
    }

    private static Tile Slab(Ramp ramp)
    {
        Tile tile = Polished(ramp, 15);
        for (int x = 0; x < 32; x++)
        {
            // Row 15 is the shadowed joint and row 16 the lit upper edge of the lower half, so the
            // side shows two slabs.
            tile[x, 15] = ramp[0];
            tile[x, 16] = ramp[5];
        }
        for (int y = 0; y < 32; y++)
        {
            // Done after the joint, since those rows ran over the side bevels. Row 15 stays dark
            // right to the edges.
            tile[0, y] = y == 15 ? ramp[0] : ramp[5];
            tile[31, y] = y == 15 ? ramp[0] : ramp[1];
        }
        return tile;
    }

    /// <summary>Grown rock with two kinds of crystals in it.</summary>
    private static Tile Speckled(Ramp ramp, Ramp crystal, int seed)
    {
        Tile tile = Paint(Field.Noise(seed, 6, 6).Plus(Field.Noise(seed + 1, 11, 11), 0.8f).Even().Map(v => 3 + v * 1.1f).Steps(2), ramp);
        // Both scatterings draw from this one dice, so changing the first moves the second too.
        // The dark flecks come later and may lie on crystals.
        var dice = new Dice(seed);
        foreach ((int x, int y) in Spread(dice, 5, 5, 4))
            tile.Stamp(x, y, crystal, dice.Of("44\n.33", ".4\n443\n.2", "44\n3", "4\n3\n.3", ".44\n33"));
        foreach ((int x, int y) in Spread(dice, 4, 5, 5))
            tile.Stamp(x, y, ramp, dice.Of("11\n.0", "1\n1", "00\n1", "1"));
        return tile;
    }

    private static Tile Fluted(Ramp ramp)
    {
        // One flute is eight pixels wide and brightest at its third column; four of them fill the
        // tile and join without a break.
        int[] flute = [1, 4, 5, 4, 3, 3, 2, 1];
        Field soft = Field.Noise(61, 8, 2);
        return new Tile().Each((x, y, _) => ramp[flute[x % 8] + soft[x, y] * 0.6f]);
    }

    private static Tile Prismarine()
    {
        Ramp blue = Ramp.Of(0x6A9DAE, 0.85f);
        Pieces stones = Pieces.Stones(63, 4, 5, 0.8f, 0.6f, 1.3f);
        Field grain = Field.Noise(64, 12, 12);
        return new Tile().Each((x, y, _) =>
        {
            int id = stones[x, y];
            Ramp ramp = id % 3 == 0 ? blue : Sea;
            // Number 0 is the joint and gets a deep shade without grain. Of the stones, those with
            // numbers divisible by 3, such as 3 and 6, are blue. Tone shifts a whole stone, Rim
            // its border.
            return id == 0 ? Deep[3] : ramp[3 + stones.Tone(id, 2) + grain[x, y] * 0.9f + stones.Rim(x, y)];
        });
    }

    /// <summary>Beds of sand turned to stone, a smooth course above and below.</summary>
    private static Tile Layers(Ramp ramp, int seed)
    {
        Field bend = Field.Noise(seed * 71, 4, 3), grain = Field.Noise(seed * 71 + 1, 10, 16);
        // One shade for each of the 32 rows, so the list must keep its length.
        float[] beds =
        [
            5, 4.2f, 4, 3.6f, 1.4f, 3.6f, 4, 3.4f, 3, 3.4f, 2, 3.2f, 3.8f, 3.2f, 2.6f, 1.8f, 3.4f, 3, 3.4f, 2.8f, 2.2f, 3.2f, 3.6f, 2.4f, 1.8f, 2.8f,
            3.2f, 3, 2.6f, 2.4f, 2, 1.2f
        ];
        return Paint(Field.Of((x, y) =>
        {
            // Rows 0 to 4 and 29 to 31 stay straight. Between them the noise bends the beds, and
            // the clamp stops them from borrowing shades of the smooth courses. Row 10 with a bend
            // of 0.9 gives 11.44, so it takes bed 11, shade 3.2.
            int bed = y is < 5 or > 28 ? y : Math.Clamp((int)MathF.Round(y + bend[x, y] * 1.6f), 5, 28);
            return beds[bed] + grain[x, y] * 0.55f;
        }).Steps(1), ramp);
    }

    private static Tile Cut(Ramp ramp, int seed)
    {
        Tile tile = Polished(ramp, seed * 50);
        for (int x = 0; x < 32; x++)
        {
            // Two cut lines split the block into three bands. Each has a soft shade above, the
            // dark cut, and a lit edge below.
            tile[x, 7] = tile[x, 23] = ramp[1];
            tile[x, 8] = tile[x, 24] = ramp[5];
            tile[x, 6] = tile[x, 22] = ramp[2];
        }
        return tile;
    }

    /// <summary>A row of waves and a sun in the middle band.</summary>
    private static Tile Relief(Tile tile, Ramp ramp)
    {
        // The figures sit between the cut lines: the sun in rows 10 to 19, the side pieces in 11
        // to 17, at columns 3 and 23 so that both margins are equal.
        tile.Stamp(11, 10, ramp, """
            ...1111...
            .11555511.
            .15544441.
            1554114421
            1541661421
            1541661421
            1544114221
            .14422221.
            .11222211.
            ...1111...
            """);
        foreach (int x in new[] { 3, 23 })
        {
            tile.Stamp(x, 11, ramp, """
                111111
                1.5551
                1.1111
                1.1555
                1.1111
                1....5
                111111
                """);
        }

        return tile;
    }
}
