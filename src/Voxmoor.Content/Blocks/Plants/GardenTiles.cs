/*
 * Draws saplings, crops by growth stage and the two halves of tall flowers, as sprites on a clear
 * ground. Add registers a lambda for each name; the crop loops turn a stage number into a height
 * and hand it to Wheat, Vine or Roots. Roots draws four plants and leaves their foliage to a
 * method passed in: Feather, Bushy or RedRibbed. Bush is the base of the leafy tall flowers, and
 * Lilac adds its own blossom to it. Rows count downwards, so 31 is the ground and a taller plant
 * has a smaller top.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks.Plants;

/// <summary>Saplings, crops in their stages, and flowers as tall as a player.</summary>
public static class GardenTiles
{
    /// <summary>
    /// Taken from FlowerTiles so that garden plants and flowers have the same green.
    /// </summary>
    private static readonly Ramp Green = FlowerTiles.Green;
    private static readonly Ramp Young = Ramp.Of(0x6CA83A, 1f);
    private static readonly Ramp Ripe = Ramp.Of(0xD3AE46, 1f);
    private static readonly Ramp Brown = Ramp.Of(0x6A4A2C, 0.9f);
    private static readonly Ramp Grey = Ramp.Grey(182, 20);

    public static void Add(PictureBook book)
    {
        foreach ((string name, int leaf, int bark, int shape) in new[]
        {
            ("oak", 0x5C9A34, 0x6E5334, 0), ("spruce", 0x3C6A3C, 0x4A3322, 1), ("birch", 0x86B04C, 0xD8D4C4, 0),
            ("jungle", 0x4CA22C, 0x64562C, 2), ("acacia", 0x8AA83C, 0x787168, 3), ("dark_oak", 0x3E7426, 0x3C2E1E, 0),
            ("crimson", 0xB02E36, 0x5A2230, 4), ("warped", 0x26988C, 0x3A2C48, 4),
        })
        {
            // The loop variables are new in each round of foreach, so the lambda can hold them
            // without a copy.
            book.Add("sapling_" + name, () => Sapling(Ramp.Of(leaf, 1f), Ramp.Of(bark, 0.9f), shape));
        }

        // Height in pixels by stage; the loop below needs one entry for each of its eight stages.
        float[] wheat = [5, 7, 13, 16, 22, 27, 28, 30];
        for (int i = 0; i < 8; i++)
        {
            // The lambda would otherwise share the one i of the for loop and, run after the loop,
            // find it at 8, past the end of the heights.
            int stage = i;
            book.Add($"crops_{stage}", () => Wheat(stage, wheat[stage]));
            book.Add($"stem_{stage}", () => Vine(stage));
        }
        book.Add("stem_side", BentVine);
        int[] height = [7, 12, 17, 23];
        for (int i = 0; i < 4; i++)
        {
            // Copied for the same reason as in the loop above.
            int stage = i;
            book.Add($"carrots_{stage}", () => Roots(stage, height[stage], Feather, Ramp.Of(0xE8862A, 1f)));
            book.Add($"potatoes_{stage}", () => Roots(stage, height[stage], Bushy, Ramp.Of(0xC9A25C, 0.9f)));
            book.Add($"beetroot_{stage}", () => Roots(stage, height[stage], RedRibbed, Ramp.Of(0x9E2A44, 0.95f)));
        }

        book.Add("double_plant_sunflower_bottom", () => Tall(0, 14));
        // The stalk starts at column 14 with width 3, matching the one Tall carries up to row 0,
        // so the two halves join.
        book.Add("double_plant_sunflower_top",
            () => Tile.Sprite().Stalk(Green, 14, 31, 15, 22, 3).Leaf(Green, 14, 29, 160, 9, 5).Leaf(Green, 18, 27, 20, 8, 5));
        book.Add("double_plant_sunflower_front", () => Sunflower(true));
        book.Add("double_plant_sunflower_back", () => Sunflower(false));
        // Each call of Bush has its own seed, which keeps the leaves of the halves from repeating.
        book.Add("double_plant_syringa_bottom", () => Bush(1, null, false));
        book.Add("double_plant_syringa_top", () => Lilac());
        book.Add("double_plant_rose_bottom", () => Bush(2, Ramp.Of(0xCC2C30, 1f), false));
        book.Add("double_plant_rose_top", () => Bush(3, Ramp.Of(0xCC2C30, 1f), true));
        book.Add("double_plant_paeonia_bottom", () => Bush(4, null, false));
        book.Add("double_plant_paeonia_top", () => Bush(5, Ramp.Of(0xE7A2CC, 0.9f), true));
    }

    private static Tile Sapling(Ramp leaf, Ramp bark, int shape)
    {
        Tile tile = Tile.Sprite();
        if (shape == 4)
        {
            // A young fungus: a bent stalk and a cap.
            tile.Stalk(bark, 14, 31, 15, 16, 4);
            // The order matters: a ball is drawn, its lower part is wiped by the clear Rect on
            // rows 14 to 19, and as that also wipes the stalk, a piece of stalk is put back before
            // the underside and the specks are stamped.
            return tile.Ball(leaf, 16, 13, 9.5f, 0.62f).Rect(6, 14, 21, 6, Rgba.Clear).Stalk(bark, 14, 19, 14, 14, 4)
                .Stamp(8, 13, leaf, "1222211111111111\n.00000000000000.").Stamp(10, 9, Ramp.Of(0xF0B048, 0.9f), "44......\n43...4..\n.....43.");
        }
        tile.Stalk(bark, 15, 31, 15, 14, 3).Stalk(bark, 15, 23, 10, 18, 2).Stalk(bark, 17, 21, 22, 16, 2);
        if (shape == 1)
        {
            for (int y = 4; y < 27; y++)
            {
                // Tiers of seven rows widen downwards, and each starts two pixels wider than the
                // last: half is 2 at row 4, 8 at row 10, then 4 at row 11.
                int tier = (y - 4) % 7, half = 2 + (y - 4) / 7 * 2 + tier;
                for (int x = -half; x <= half; x++)
                {
                    // The two lowest rows of a tier lose every third pixel, which frays its hem.
                    // On row 9 half is 7, so x below -3 is light, x below 2 middling and the rest
                    // dark; the last row of a tier is all shade.
                    if ((x + y) % 3 != 0 || tier < 5)
                        tile[16 + x, y] = leaf[tier == 6 ? 1 : x < -half / 2 ? 5 : x < half / 3 ? 3.4f : 2];
                }
            }
            return tile;
        }
        if (shape == 3)
        {
            tile.Ball(leaf, 9, 14, 6.5f, 0.5f).Ball(leaf, 23, 12, 6.5f, 0.5f).Ball(leaf, 16, 8, 7.5f, 0.5f);
            return tile;
        }
        (float, float, float)[] leaves =
        [
            (10, 18, 200), (22, 17, -20), (10, 16, 140), (22, 15, 40), (15, 14, 165), (18, 14, 15), (15, 12, 120), (18, 12, 60), (16, 11, 90)
        ];
        // Shapes 0 and 2 end up here; shape 2 has longer, narrower leaves. Angles are in degrees,
        // with 0 to the right and 90 straight up.
        foreach ((float x, float y, float angle) in leaves)
            tile.Leaf(leaf, x, y, angle, shape == 2 ? 11 : 8.5f, shape == 2 ? 5 : 6);
        return tile.Rimmed(0.82f);
    }

    private static Tile Wheat(int stage, float height)
    {
        Tile tile = Tile.Sprite();
        // Green up to stage 4, then a third, two thirds and wholly ripe at stages 5, 6 and 7.
        Ramp ramp = stage < 5 ? Young : Young.Mix(Ripe, (stage - 4) / 3f);
        var dice = new Dice(stage + 41);
        for (int i = 0; i < 9; i++)
        {
            // The random part only lowers a blade, by up to a quarter of its height, so none rises
            // above the height of its stage.
            float x = 1.5f + i * 3.4f, top = 31 - height + dice.Float(0, height * 0.25f);
            tile.Blade(ramp, x, 31, x + dice.Float(-2.5f, 2.5f), top, stage < 2 ? 1.4f : 2.2f);
            if (stage < 5)
                continue;
            // Ears appear from stage 5 and follow the blade's upper end, which is rounded to whole
            // pixels for Stamp.
            int ear = (int)MathF.Round(x), head = (int)top;
            tile.Stamp(ear - 1, head, stage == 7 ? Ripe : ramp, stage == 7 ? ".5.\n554\n543\n554\n543\n432\n.2." : "55\n43\n54\n32");
        }
        return tile;
    }

    private static Tile Vine(int stage)
    {
        // Each stage adds 3.7 rows: top is 27.3 at stage 0 and 1.4 at stage 7.
        float top = 31 - (stage + 1) * 3.7f;
        Tile tile = Tile.Sprite();
        for (float y = 31; y >= top; y--)
        {
            // The sine sways the vine by one pixel at most to either side of column 15.
            int x = 15 + (int)MathF.Round(MathF.Sin(y * 0.55f) * 1.5f);
            tile.Stamp(x, (int)y, Grey, "42");
            // Leaves grow at rows 24, 17, 10 and 3, left and right by turns; row 31 would fit too,
            // but y < 29 keeps the ground free. Stage 0 stops at row 28 and has none.
            if ((int)y % 7 == 3 && y < 29)
                tile.Leaf(Grey, (int)y % 14 == 3 ? x : x + 2, y, (int)y % 14 == 3 ? 150 : 30, 5 + stage * 0.5f, 4.5f);
        }
        return tile;
    }

    /// <summary>The ripe vine lies over to the fruit, which is at the left of the picture.</summary>
    private static Tile BentVine()
    {
        Tile tile = Tile.Sprite();
        for (int x = 0; x <= 16; x++)
        {
            // The cube keeps the vine nearly level at the left and drops it steeply at the right,
            // from row 13 at x = 0 to row 27 at x = 16. At x = 15 it is on row 24, where the
            // upright stalk below ends.
            int y = 13 + (int)MathF.Round(MathF.Pow(x / 16f, 3) * 15 - MathF.Sin(x * 0.5f));
            tile.Stamp(x, y, Grey, "5\n3\n1");
        }
        tile.Stalk(Grey, 15, 31, 15, 24, 2);
        return tile.Leaf(Grey, 7, 13, 70, 7, 5).Leaf(Grey, 11, 17, -70, 7, 5);
    }

    private static Tile Roots(int stage, int height, Action<Tile, float, int, int> top, Ramp root)
    {
        Tile tile = Tile.Sprite();
        for (int i = 0; i < 4; i++)
        {
            float x = 4 + i * 8;
            // Every other plant is two pixels shorter, so the row looks less even. The top method
            // must be able to draw at height - 2, which is 5 at stage 0.
            top(tile, x, height - i % 2 * 2, stage);
            // Only ripe crops show the root. It is stamped after the foliage, to cover its foot,
            // and fills rows 28 to 31.
            if (stage == 3)
                tile.Stamp((int)x - 2, 28, root, ".554.\n55443\n54432\n44321");
        }
        return tile;
    }

    private static void Feather(Tile tile, float x, int height, int stage)
    {
        // The upright blade comes last and lies over the two leaning ones, whose tips are 3 rows
        // lower.
        foreach (float lean in new[] { -3f, 3f, 0f })
        {
            tile.Blade(Young, x, 31, x + lean, 31 - height + MathF.Abs(lean), 1);
            for (int y = 31 - height + 2; stage > 0 && y < 29; y += 3)
            {
                // The share of the height reached, squared below so that leaflets follow a blade
                // bending outwards. With height 12, row 21 and lean 3, t is 0.83 and the shift
                // about 2 pixels. The cast avoids whole-number division, which would give 0.
                float t = (31 - y) / (float)height;
                tile.Stamp((int)(x + lean * t * t) - 1, y, Young, "5.4\n.3.");
            }
        }
    }

    private static void Bushy(Tile tile, float x, int height, int stage)
    {
        tile.Stalk(Green, x, 31, x, 31 - height + 3, 1);
        // Pairs of leaves every four rows from the ground up: one pair at stage 0, five at stage
        // 3.
        for (int y = 30; y > 31 - height + 2; y -= 4)
            tile.Leaf(Green, x, y, 155, 4.5f, 4).Leaf(Green, x + 1, y - 1, 25, 4.5f, 4);
        tile.Leaf(Young, x, 31 - height + 5, 90, 5, 4);
        if (stage == 3)
            tile.Stamp((int)x, 31 - height, Ramp.Of(0xEDE7F2, 0.6f), ".5\n554\n.4");
    }

    private static void RedRibbed(Tile tile, float x, int height, int stage)
    {
        Ramp rib = Ramp.Of(0xA83250, 0.9f);
        foreach (float lean in new[] { -3f, 2.5f, 0f })
        {
            // Eleven degrees for each pixel of lean turns the leaf the same way as its rib: lean
            // -3 gives 123 degrees, to the left. The rib is drawn afterwards, or the leaf would
            // hide it.
            tile.Leaf(Green, x + lean * 0.4f, 31 - height * 0.35f, 90 - lean * 11, height * 0.68f, 2.5f + stage);
            tile.Line(x, 31, x + lean, 31 - height * 0.8f, rib[4]);
        }
    }

    private static Tile Tall(int top, int leaves)
    {
        Tile tile = Tile.Sprite().Stalk(Green, 14, 31, 14, top, 3);
        // Leaf pairs at rows 28, 20 and 12, the right one four rows higher and starting at column
        // 17, on the far side of the stalk.
        for (int y = 28; y > 4; y -= 8)
            tile.Leaf(Green, 14, y, 150, leaves - 2, 6).Leaf(Green, 17, y - 4, 30, leaves - 2, 6);
        return tile;
    }

    private static Tile Sunflower(bool front)
    {
        Ramp petal = Ramp.Of(0xF2BE2C, 1f), heart = Ramp.Of(0x6A4424, 1f);
        Tile tile = Tile.Sprite();
        for (int ring = 0; ring < 2; ring++)
        {
            for (int i = 0; i < 12; i++)
            {
                // Twelve petals stand 30 degrees apart; the second ring is turned by 15, so it
                // fills the gaps of the darker first ring behind it.
                float a = (i + ring * 0.5f) * 30, r = a * MathF.PI / 180;
                // The sine is subtracted because rows count downwards while angles turn upwards.
                tile.Leaf(ring == 0 ? petal.Shift(-1) : petal, 15.5f + MathF.Cos(r) * 5, 15.5f - MathF.Sin(r) * 5, a, 10 - ring, 5);
            }
        }

        // Seen from behind, green leaves and a small ball hide the middle, and the seeds are left
        // out.
        if (!front)
        {
            for (int i = 0; i < 8; i++)
                tile.Leaf(Green, 15.5f, 15.5f, i * 45 + 10, 10, 5);
            return tile.Ball(Green, 15.5f, 15.5f, 4);
        }
        tile.Ball(heart, 15.5f, 15.5f, 7.4f);
        var dice = new Dice(5);
        for (int i = 0; i < 26; i++)
        {
            // A spiral of 2.4 radians a step; the square root spreads the seeds evenly. The last,
            // i = 25, lies at 6.5 from the middle, still inside the heart's radius of 7.4.
            float a = i * 2.4f, d = MathF.Sqrt(i) * 1.3f;
            tile[(int)(15.5f + MathF.Cos(a) * d), (int)(15.5f + MathF.Sin(a) * d)] = heart[dice.Int(4, 6)];
        }
        return tile;
    }

    /// <summary>Two stalks full of leaves; with flowers on them if asked for.</summary>
    private static Tile Bush(int seed, Ramp? flowers, bool isTop)
    {
        Tile tile = Tile.Sprite();
        var dice = new Dice(seed * 9);
        // The upper half stops at row 9, the lower half runs to row 0, the border to the picture
        // above it.
        int top = isTop ? 9 : 0;
        foreach (int x in new[] { 8, 15, 22 })
            tile.Stalk(Brown, 13 + x / 8, 31, x, top + Math.Abs(x - 15) / 2, isTop ? 1 : 2);
        for (int layer = 0; layer < 2; layer++)
        {
            for (int y = 29; y > top; y -= 4)
            {
                // The first layer is one step darker, so the second stands out in front of it. The
                // draws depend on this order, and changing one moves the leaves after it.
                foreach (int x in new[] { 7, 12, 18, 23 })
                    tile.Leaf(Green.Shift(layer - 1), x + dice.Int(-2, 2), y + dice.Int(-1, 2), dice.Of(20, 45, 70, 110, 135, 160), dice.Float(5, 7), 4);
            }
        }

        if (flowers == null)
            return tile.Rimmed(0.85f);
        // The rim is applied before the flowers, which therefore keep their own colours.
        tile.Rimmed(0.85f);
        const string rose = ".554.\n54543\n55343\n44332\n.321.";
        const string bloom = "..55.44.\n.5554443\n55565443\n55654433\n.5544332\n.4443321\n..3.22..";
        (int, int)[] places = isTop ? [(11, 3), (3, 10), (20, 9), (12, 16), (22, 20), (3, 21)] : [(4, 3), (20, 7), (10, 15)];
        // The seed has a second job here: 5 selects the full bloom, other seeds the rose. Giving
        // that plant another seed would change its flower as well.
        foreach ((int x, int y) in places)
            tile.Stamp(x, y, flowers, seed == 5 ? bloom : rose);
        return tile;
    }

    private static Tile Lilac()
    {
        Tile tile = Bush(6, null, true);
        Ramp lilac = Ramp.Of(0xC08ADA, 0.95f);
        var dice = new Dice(77);
        // The middle spike is listed last so that it covers its neighbours.
        foreach ((int cx, int top, int length) in new[] { (7, 7, 13), (24, 6, 13), (15, 1, 16) })
        {
            for (int y = 0; y < length; y += 2)
            {
                // The first part swells towards the middle and the second widens the foot: with
                // length 16, half is 1 at the tip, 4 at y = 8 and 3 at y = 14.
                int half = 1 + Math.Min(y, length - y) / 3 + y / 6;
                for (int x = -half; x <= half; x += 2)
                    tile.Stamp(cx + x + dice.Int(-1, 0), top + y, lilac, x < 0 ? "55\n43" : "44\n32");
            }
        }

        return tile;
    }
}
