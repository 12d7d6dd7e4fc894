/*
 * Draws blocks made of grown matter: bone, honeycomb, jelly, sponge and mushroom. Most surfaces
 * are noise around step 3, coloured by Paint and then stamped with holes or spots; Honeycomb
 * repeats one cell, and Jelly also sets alpha. Blocks that come in variants share a method and
 * pass in their ramps, with the fixed seeds kept inside Porous and Cap. Add registers them by
 * name, and the book calls back to draw.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Blocks;

/// <summary>Grown things in blocks: bones, combs, jelly, sponges and the caps of giant mushrooms.</summary>
public static class OrganicTiles
{
    private static readonly Ramp Bone = Ramp.Of(0xDDD8BE, 0.6f);
    private static readonly Ramp Comb = Ramp.Of(0xE09A2C, 0.95f);
    private static readonly Ramp Honey = Ramp.Of(0xF0A82C, 0.85f);
    private static readonly Ramp Slime = Ramp.Of(0x74BE62, 0.85f);
    private static readonly Ramp Sponge = Ramp.Of(0xCDC04C, 0.9f);
    private static readonly Ramp WetSponge = Ramp.Of(0x9FA046, 0.9f);

    public static void Add(PictureBook book)
    {
        book.Add("bone_side", BoneSide);
        book.Add("bone_top", BoneTop);
        book.Add("Honeycomb", Honeycomb);
        book.Add("Honey", () => Jelly(Honey, 0xB4, 161));
        book.Add("slime", () => Jelly(Slime, 0xA4, 163));
        // Both sponges run through the same seeds, so the holes stay in place when the block turns
        // wet; only the ramp changes.
        book.Add("sponge", () => Porous(Sponge));
        book.Add("wet_sponge", () => Porous(WetSponge));
        book.Add("mushroom_block_brown", () => Cap(Ramp.Of(0x94704E, 0.8f), Ramp.Of(0xB79A76, 0.8f)));
        book.Add("mushroom_block_red", () => Cap(Ramp.Of(0xBE2E28, 0.95f), Ramp.Of(0xEBDDD0, 0.6f)));
        book.Add("mushroom_block_stem", () => Stem());
        book.Add("mushroom_block_inside", () => Pores());
    }

    private static Tile BoneSide()
    {
        Field soft = Field.Noise(177, 9, 3);
        // Columns 0 and 16 drop by 2 to about step 1.4, and the columns beside them rise by 1.5 to
        // about 4.9, which reads as a groove with a lit edge.
        Tile tile = Paint(Field.Of((x, y) => 3.4f + soft[x, y] * 1.2f + (x % 16 is 0 ? -2 : x % 16 == 1 ? 1.5f : 0)).Steps(1), Bone);
        // These places keep the three-pixel pits clear of the grooves at columns 0, 1, 16 and 17,
        // and the lowest pit ends on row 31.
        foreach ((int x, int y) in new[] { (5, 4), (21, 12), (11, 20), (26, 27) })
            tile.Stamp(x, y, Bone, ".11\n100\n100\n100\n.55");
        return tile;
    }

    private static Tile BoneTop()
    {
        Ramp marrow = Ramp.Of(0xB59A74, 0.8f);
        Field soft = Field.Noise(179, 8, 8);
        return MasonryTiles.Bevel(new Tile().Each((x, y, _) =>
        {
            // Cubes in place of squares give a rounded square, not a circle: at (22, 22) both
            // offsets are 6.5 and d is about 8.2, where a circle would give 9.2. Abs is needed, as
            // negative cubes would cancel and could make Pow return NaN.
            float dx = MathF.Abs(x - 15.5f), dy = MathF.Abs(y - 15.5f), d = MathF.Pow(dx * dx * dx + dy * dy * dy, 1 / 3f);
            // The rim from 8 to 9.5 is dark at the upper left and light at the lower right, so the
            // marrow lies in a hollow.
            return d > 9.5f ? Bone[3.6f + soft[x, y]] : d > 8 ? Bone[x + y < 32 ? 0 : 5] : marrow[2.6f + soft[x, y] * 2];
        }), Bone, 5, 1);
    }

    private static Tile Honeycomb()
    {
        // The dots at the corners leave the background free, so neighbouring cells meet in a dark
        // wall.
        const string cell = """
            ..4444..
            .455553.
            45211233
            42100123
            42100123
            45211233
            .433332.
            ..2222..
            """;
        // This fill has to come first, since it is the wax seen between cells. Odd rows then shift
        // by 4, half a cell, to give the staggered comb.
        Tile tile = new Tile().Fill(Comb[1]);
        for (int j = 0; j < 5; j++)
        {
            for (int i = 0; i < 4; i++)
                tile.Stamp(i * 8 + j % 2 * 4, j * 8 - (j == 4 ? 0 : 0), Comb, cell);
        }

        return tile;
    }

    /// <summary>Clear jelly: the game draws it with a smaller cube inside, so most of it is seen through.</summary>
    private static Tile Jelly(Ramp ramp, int alpha, int seed)
    {
        Field soft = Field.Noise(seed, 5, 5);
        // Alpha must stay at 205 or below, because the frame adds 50. The two callers pass 180 and
        // 164, giving frames of 230 and 214.
        Tile tile = new Tile().Each((x, y, _) => ramp[3 + soft[x, y] * 1.2f].WithAlpha(alpha));
        for (int i = 0; i < 32; i++)
        {
            for (int k = 0; k < 2; k++)
            {
                // The frame is two pixels deep and less clear than the body, so the cube keeps
                // visible edges. Light sides win the corners they share with dark ones, as they
                // are written last there.
                tile[i, k] = tile[k, i] = ramp[5 - k].WithAlpha(alpha + 50);
                tile[i, 31 - k] = tile[31 - k, i] = ramp[1 + k].WithAlpha(alpha + 50);
            }
        }

        // Two gleams, each a corner of five pixels across and five down, written straight over the
        // body with their own alpha.
        foreach ((int x, int y) in new[] { (5, 6), (21, 19) })
        {
            for (int i = 0; i < 5; i++)
                tile[x + i, y] = tile[x, y + i] = ramp[6].WithAlpha(alpha + 40);
        }

        return tile;
    }

    private static Tile Porous(Ramp ramp)
    {
        Tile tile = Paint(Field.Noise(181, 7, 7).Plus(Field.Noise(182, 12, 12), 0.6f).Map(v => 3.5f + v).Steps(2), ramp);
        // The Dice is shared between places and hole shapes, so a new shape in the list reshuffles
        // the sponge.
        var dice = new Dice(183);
        foreach ((int x, int y) in Spread(dice, 4, 5, 3))
            tile.Stamp(x, y, ramp, dice.Of(".11.\n1001\n1002\n.55.", ".1\n10\n.5", "11\n00\n55", ".111.\n10001\n10001\n.5551"));
        return tile;
    }

    private static Tile Cap(Ramp skin, Ramp spots)
    {
        Tile tile = Paint(Field.Noise(185, 5, 5).Plus(Field.Noise(186, 10, 10), 0.5f).Map(v => 3.2f + v).Steps(2), skin);
        const string big = """
            ..4555..
            .555544.
            45554443
            45544433
            44444332
            .443322.
            ..2222..
            """;
        const string small = """
            .55.
            5543
            4432
            .22.
            """;
        // The spots sit at fixed places without touching each other or the border; a big one takes
        // 8 by 7 pixels, a small one 4 by 4.
        return tile.Stamp(3, 3, spots, big)
            .Stamp(19, 12, spots, big)
            .Stamp(21, 2, spots, small)
            .Stamp(6, 18, spots, small)
            .Stamp(13, 24, spots, big)
            .Stamp(27, 25, spots, small);
    }

    private static Tile Stem()
    {
        Ramp ramp = Ramp.Of(0xDCD3BF, 0.6f);
        Field fibre = Field.Noise(187, 14, 3);
        // Columns 7, 15, 23 and 31 fall by 1.2 to about step 2.1, splitting the stem into four
        // strands of equal width.
        return Paint(Field.Of((x, y) => 3.3f + fibre[x, y] * 1.6f + (x % 8 == 7 ? -1.2f : 0)).Steps(1), ramp);
    }

    private static Tile Pores()
    {
        Ramp ramp = Ramp.Of(0xC9A87C, 0.7f);
        var dice = new Dice(189);
        // A flat ground with no noise: the small pores stamped below are the only texture.
        Tile tile = new Tile().Fill(ramp[4]);
        foreach ((int x, int y) in Spread(dice, 8, 8, 1))
            tile.Stamp(x, y, ramp, dice.Of("11\n15", "22\n15", "1\n5", "11\n22"));
        return tile;
    }
}
