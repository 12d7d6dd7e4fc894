/*
 * Draws cauldrons, anvils, brewing stands, beehives and bee nests, both as block faces and as
 * items. Add ties each name to a drawing function; several begin with a finished tile, either a
 * casting from MachineTiles or a picture taken from the book, and work on a copy of it. The fronts
 * of hives and nests are their sides with an entrance cut in, so a change to a side shows on the
 * front as well. Items are drawn on an empty sprite and outlined last.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>Cast iron and hives: cauldrons, anvils, brewing stands, and where bees live.</summary>
public static class VesselTiles
{
    private static readonly Ramp Iron = Ramp.Of(0x4E5054, 0.9f);
    private static readonly Ramp Steel = Ramp.Of(0x66686E, 0.9f);
    private static readonly Ramp Rod = Ramp.Of(0xE8B040, 1f);
    private static readonly Ramp Glass = Ramp.Of(0xBFD8E0, 0.8f);
    private static readonly Ramp Drink = Ramp.Of(0xC2408A, 1f);
    private static readonly Ramp Hive = Ramp.Of(0xC79A54, 0.75f);
    private static readonly Ramp Nest = Ramp.Of(0xD2A048, 0.85f);
    private static readonly Ramp Honey = Ramp.Of(0xF2A428, 1f);
    private static readonly Ramp Hole = Ramp.Of(0x3C2818, 0.8f);

    public static void Add(PictureBook book)
    {
        book.Add("cauldron_side", () => Rimmed(MachineTiles.Casting(311)));
        book.Add("cauldron_bottom", () => MachineTiles.Casting(313));
        book.Add("cauldron_inner", () => MachineTiles.Casting(315).Map(c => c.Times(0.8f)));
        book.Add("cauldron_top", () => Tile.Sprite().Each((x, y, _) =>
        {
            // Distance to the nearest border, which gives a frame four pixels wide round an open
            // middle. The outer ring is light at the top and left and dark opposite, and the inner
            // ring is the reverse, so the rim seems raised.
            int edge = Math.Min(Math.Min(x, 31 - x), Math.Min(y, 31 - y));
            bool lit = x == edge || y == edge;
            return edge > 3 ? Rgba.Clear : Iron[edge == 0 ? lit ? 5 : 2 : edge == 3 ? lit ? 1 : 5 : 4];
        }));
        book.Add("cauldron_item", () => CauldronItem().Outlined());

        book.Add("anvil_bottom", () => Plain(321));
        book.Add("anvil_top", () => AnvilTop(0));
        book.Add("anvil_slightly_damaged", () => AnvilTop(1));
        book.Add("anvil_very_damaged", () => AnvilTop(2));
        book.Add("anvil_item", () => AnvilItem().Outlined());

        book.Add("brewing_stand_block", BrewingStandBlock);
        book.Add("brewing_stand", () => BrewingStand().Outlined());

        book.Add("BeehiveSide", () => HiveSide(book["wood_birch"]));
        // The bevel draws into its tile, so it works on a copy and the planks in the book stay as
        // they are.
        book.Add("BeehiveTop", () => MasonryTiles.Bevel(book["wood"].Copy(false).Map(c => c.Mix(Hive[4], 0.4f)), Hive, 5, 0));
        book.Add("BeehiveFront", () => Entrance(book["BeehiveSide"], false));
        book.Add("BeehiveFrontActivated", () => Entrance(book["BeehiveSide"], true));
        book.Add("BeeNestSide", NestSide);
        book.Add("BeeNestTop", NestTop);
        book.Add("BeeNestFront", () => Entrance(book["BeeNestSide"], false));
        book.Add("BeeNestFrontActivated", () => Entrance(book["BeeNestSide"], true));
    }

    private static Tile Rimmed(Tile tile)
    {
        tile = tile.Copy(false)
            .Rect(0, 0, 32, 1, Iron[6])
            .Rect(0, 1, 32, 3, Iron[4])
            .Rect(0, 4, 32, 1, Iron[0])
            .Rect(0, 27, 32, 1, Iron[0])
            .Rect(0, 28, 32, 1, Iron[5]);
        foreach (int x in new[] { 4, 15, 26 })
            tile.Stamp(x, 14, Iron, "66\n51");
        return tile;
    }

    private static Tile CauldronItem()
    {
        Tile tile = Tile.Sprite();
        for (int y = 6; y < 27; y++)
        {
            // Pixels taken off each side: none at the lip, 1 along the body, then 3, 4 and 5 on
            // rows 24 to 26 for a rounded belly.
            int cut = y < 9 ? 0 : y > 23 ? y - 21 : 1;
            for (int x = 3 + cut; x < 29 - cut; x++)
                tile[x, y] = Iron[x < 7 + cut ? 5 : x > 23 - cut ? 1 : y > 23 ? 2 : 3];
        }
        // Rim, opening and water cover the top rows of the body, so they must follow the loop.
        tile.Rect(3, 5, 26, 1, Iron[6])
            .Rect(5, 6, 22, 3, Iron[0])
            .Rect(6, 7, 20, 2, Ramp.Of(0x3F76E4, 0.9f)[3])
            .Rect(8, 7, 6, 1, Ramp.Of(0x3F76E4, 0.9f)[5])
            .Rect(3, 9, 26, 1, Iron[5]);
        foreach (int x in new[] { 6, 22 })
            tile.Rect(x, 26, 4, 4, Iron[2]).Rect(x, 26, 1, 4, Iron[4]);
        return tile;
    }

    /// <summary>The game covers an anvil's many small sides with pieces of this plate.</summary>
    private static Tile Plain(int seed) =>
        StoneTiles.Paint(Field.Noise(seed, 6, 6).Plus(Field.Noise(seed + 1, 12, 12), 0.6f).Map(v => 2.8f + v * 0.8f).Steps(2), Steel);

    /// <summary>
    /// Starts from the same plate as anvil_bottom, seed 321. Damage adds up: level 2 keeps the
    /// marks of level 1 and adds its own, so the anvil seems to wear on, not to change.
    /// </summary>
    private static Tile AnvilTop(int damage)
    {
        Tile tile = Plain(321).Copy(false).Rect(0, 6, 32, 20, Steel[4]);
        for (int x = 0; x < 32; x++)
        {
            tile[x, 6] = Steel[6];
            tile[x, 25] = Steel[1];
            if (x % 11 == 4)
                tile[x, 12] = tile[x + 1, 12] = Steel[5];
        }
        // Side edges come after the long ones and take the corners. The small square hole gets a
        // light row beneath it, over the fleck the loop left at columns 4 and 5.
        tile.Rect(0, 6, 1, 20, Steel[5]).Rect(31, 6, 1, 20, Steel[1]).Rect(4, 9, 3, 3, Steel[0]).Rect(4, 12, 3, 1, Steel[6]);
        const string scar = "00..\n.00.\n.500\n..55";
        if (damage > 0)
            tile.Stamp(12, 9, Steel, scar).Stamp(22, 18, Steel, scar).Rect(9, 24, 4, 2, Steel[1]);
        if (damage > 1)
        {
            tile.Stamp(17, 13, Steel, scar)
                .Stamp(8, 17, Steel, scar)
                .Stamp(25, 9, Steel, scar)
                .Rect(18, 6, 5, 2, Steel[1])
                .Rect(27, 23, 5, 3, Steel[0])
                .Line(14, 13, 17, 25, Steel[0]);
        }

        return tile;
    }

    private static Tile AnvilItem()
    {
        Tile tile = Tile.Sprite();
        // A block lit from the upper left. The dark edges are drawn last and win at the corners
        // they share with light ones.
        void Slab(int x, int y, int w, int h) => tile.Rect(x, y, w, h, Steel[3])
            .Rect(x, y, w, 2, Steel[5])
            .Rect(x, y, 1, h, Steel[5])
            .Rect(x, y + h - 1, w, 1, Steel[0])
            .Rect(x + w - 1, y, 1, h, Steel[1]);
        // The order matters: the neck covers the waist's dark bottom row, and the foot covers the
        // neck's on row 23. The three run together, and only foot and head keep a dark underside.
        Slab(12, 15, 8, 8);
        Slab(9, 21, 14, 3);
        Slab(5, 23, 22, 6);
        Slab(6, 5, 23, 10);
        // The horn, three bars that get shorter towards the bottom, set against the head's left
        // edge at column 6.
        return tile.Rect(1, 6, 5, 3, Steel[5]).Rect(2, 9, 4, 2, Steel[3]).Rect(4, 11, 2, 2, Steel[1]);
    }

    /// <summary>Left of the rod an arm that holds a bottle, right of it an empty one.</summary>
    private static Tile BrewingStandBlock()
    {
        Tile tile = Tile.Sprite();
        for (int y = 4; y < 32; y++)
            tile.Stamp(14, y, Rod, y == 4 ? "6655" : y % 6 == 1 ? "4321" : "5431");
        foreach (int side in new[] { 0, 1 })
        {
            // Mirrors a column for the right arm: 4 to 13 become 27 to 18, which meet the rod at
            // columns 14 to 17.
            int X(int x) => side == 0 ? x : 31 - x;
            for (int x = 4; x < 14; x++)
            {
                tile[X(x), 9] = Steel[5];
                tile[X(x), 10] = Steel[2];
            }
            // The arm's end hangs down to row 14. On the left the bottle's neck, drawn later,
            // covers that last row; on the right the dark end stays in view.
            for (int y = 9; y < 15; y++)
                tile[X(4), y] = tile[X(5), y] = Steel[y == 14 ? 1 : 3];
        }
        return tile.Stamp(1, 14, Glass, """
            ..2662..
            ..5.43..
            ..5.43..
            .5....3.
            5......3
            5feeeed3
            5eeeedd3
            5eeedddc
            4eedddcc
            .4ddccc.
            ..3322..
            """, Drink);
    }

    private static Tile BrewingStand()
    {
        Tile tile = Tile.Sprite();
        for (int y = 2; y < 26; y++)
            tile.Stamp(14, y, Rod, y == 2 ? "6655" : y % 6 == 1 ? "4321" : "5431");
        const string plate = "5555555555\n4444444443\n1111111111";
        // The plates follow the rod and hide its foot.
        tile.Stamp(11, 24, StoneTiles.Grey, plate).Stamp(2, 27, StoneTiles.Grey, plate).Stamp(20, 27, StoneTiles.Grey, plate);
        tile.Rect(5, 8, 9, 1, Steel[5]).Rect(18, 8, 9, 1, Steel[5]).Rect(5, 9, 9, 1, Steel[1]).Rect(18, 9, 9, 1, Steel[1]);
        const string bottle = "..2662..\n..5.43..\n.5....3.\n5feeeed3\n5eeeddd3\n5eedddc3\n4eddccc2\n.433332.";
        return tile.Stamp(2, 11, Glass, bottle, Drink).Stamp(22, 11, Glass, bottle, Drink);
    }

    private static Tile HiveSide(Tile planks)
    {
        // Mixing in little more than half of the hive colour lets the grain of the planks show
        // through.
        Tile tile = planks.Copy(false).Map(c => c.Mix(Hive[3], 0.55f));
        // Each band is four rows: light, two middle, dark. The last starts at 28 and so ends on
        // the bottom row.
        foreach (int y in new[] { 0, 15, 28 })
            tile.Rect(0, y, 32, 1, Hive[6]).Rect(0, y + 1, 32, 2, Hive[4]).Rect(0, y + 3, 32, 1, Hive[0]);
        return tile.Rect(0, 0, 1, 32, Hive[5]).Rect(31, 0, 1, 32, Hive[0]);
    }

    private static Tile Entrance(Tile side, bool full)
    {
        // The copy keeps the side in the book whole, since the empty and the full front both start
        // from it. The hole takes columns 9 to 22, and the sill is a pixel wider at each end.
        side = side.Copy(false).Rect(9, 19, 14, 6, Hole[1]).Rect(9, 19, 14, 1, Hole[0]).Rect(8, 25, 16, 1, Hive[6]).Rect(8, 26, 16, 1, Hive[2]);
        side[9, 19] = side[22, 19] = Hive[1];
        if (!full)
            return side;
        // The honey is as wide as the hole, 14 pixels. It starts inside on row 21 and runs over
        // the sill down to row 29.
        side.Stamp(9, 21, Honey, """
            55445544554455
            44344434443444
            43443344334433
            4343.43.43.443
            54...3..3...43
            43......5...43
            .3..........43
            ............33
            ............2.
            """);
        return side.Stamp(4, 5, Honey, ".55.\n5443\n.32.").Stamp(22, 6, Honey, ".55.\n5443\n.32.");
    }

    /// <summary>Wound layers of wax and mud.</summary>
    private static Tile NestSide()
    {
        float[] layer = [1, 4.2f, 5, 4.2f, 3.4f, 2.6f, 1.6f, 0.6f];
        Field bend = Field.Noise(331, 4, 4), soft = Field.Noise(332, 9, 9);
        // The eight shades repeat four times over the height, and the noise bends them by a row or
        // so. Adding 32, a multiple of 8, keeps the index from going negative without moving the
        // layers.
        return new Tile().Each((x, y, _) => Nest[layer[(y + (int)MathF.Round(bend[x, y] * 1.4f) + 32) % 8] + soft[x, y] * 0.9f]);
    }

    private static Tile NestTop()
    {
        Field soft = Field.Noise(333, 9, 9);
        return new Tile().Each((x, y, _) =>
        {
            // The larger of the round and the slightly stretched square distance: straight out
            // from the middle the square one wins and flattens the rings along the sides, while
            // towards the corners they stay round. At (10, 10) it is 14.1 against 10.5.
            float dx = x - 15.5f, dy = y - 15.5f,
                d = MathF.Max(MathF.Sqrt(dx * dx + dy * dy), MathF.Max(MathF.Abs(dx), MathF.Abs(dy)) * 1.05f) + soft[x, y] * 0.6f;
            // Beyond the dark middle the shades repeat every 4 pixels, one dark ring followed by
            // three that fade from light.
            return Nest[d < 2.2f ? 0 : (d % 4) switch { < 1 => 1.4f, < 2 => 4.6f, < 3 => 3.8f, _ => 2.8f }];
        });
    }
}
