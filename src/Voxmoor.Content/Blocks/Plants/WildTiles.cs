/*
 * Draws wild plants and cobwebs pixel by pixel. Add gives the picture book a name and a drawing
 * function for each picture, and the private methods build the tiles from blades, stalks, leaves
 * and stamped rows. Coordinates run from 0 to 31 with y pointing down, so a smaller y is higher
 * up, and a higher step of a ramp is lighter. Dice start from fixed seeds, which keeps the random
 * shapes the same on each drawing. Grasses, ferns, vines and lily pads are grey because Tints
 * colours them by name.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks.Plants;

/// <summary>Grasses, ferns, creepers, reeds, cacti, bamboo and cobwebs.</summary>
public static class WildTiles
{
    private static readonly Ramp Grey = Ramp.Grey(178, 21);
    private static readonly Ramp Twig = Ramp.Of(0x8A6236, 1f);
    private static readonly Ramp Reed = Ramp.Of(0x86B258, 0.95f);
    private static readonly Ramp Cactus = Ramp.Of(0x4E8A3A, 0.9f);
    private static readonly Ramp Spine = Ramp.Of(0xD9D3A0, 0.8f);
    private static readonly Ramp Bamboo = Ramp.Of(0x7FA838, 0.95f);
    private static readonly Ramp BambooLeaf = Ramp.Of(0x569030, 1f);

    /// <summary>
    /// The names are keys that other code looks up: Tints.Of picks a tint by them, and the cactus
    /// item asks the book for "cactus_side". A renamed grass or fern can lose its tint.
    /// </summary>
    public static void Add(PictureBook book)
    {
        book.Add("grass", () => Tuft(1, 13, 8, 18));
        // The same blades run through both halves; shorter ones hide their feet.
        book.Add("double_plant_grass_bottom", () => Tuft(3, 12, 6, 20, Tuft(2, 16, 2 - Tile.Size, 22 - Tile.Size)));
        // Seed 2 and 16 blades must match the tuft behind the lower half, as must the heights.
        // Everything here lies one Tile.Size lower than there: tips at 2 to 22 instead of -30 to
        // -10, feet at 63 instead of 31. Change one call and the blades break at the seam.
        book.Add("double_plant_grass_top", () => Tuft(2, 16, 2, 22, foot: 31 + Tile.Size));
        book.Add("fern", () => Fern(6, 1));
        book.Add("double_plant_fern_bottom", () => Fern(0, 2));
        book.Add("double_plant_fern_top", () => Fern(5, 3));
        book.Add("deadbush", DeadBush);
        book.Add("cobweb", Cobweb);
        book.Add("sugar_cane", SugarCane);
        book.Add("vines", Vines);
        book.Add("lily_pad", LilyPad);
        book.Add("cactus_side", CactusSide);
        book.Add("cactus_top", CactusTop);
        book.Add("cactus_item", () => CactusItem(book["cactus_side"]));
        book.Add("BambooTrunk", BambooTrunk);
        book.Add("BambooBigLeaves", () => BambooLeaves(11));
        book.Add("BambooSmallLeaves", () => BambooLeaves(7));
        book.Add("BambooSapling", BambooSapling);
        book.Add("BambooItem", BambooItem);
    }

    /// <summary>
    /// Tips fall between highest and lowest, both given as y, so highest is the smaller number. A
    /// tile passed as behind is drawn on and returned, not copied.
    /// </summary>
    private static Tile Tuft(int seed, int blades, int highest, int lowest, Tile? behind = null, int foot = 31)
    {
        Tile tile = behind ?? Tile.Sprite();
        var dice = new Dice(seed * 23);
        for (int layer = 0; layer < 2; layer++)
        {
            for (int i = 0; i < blades; i++)
            {
                // Blades start about 26 / blades pixels apart and lean away from column 16, more
                // so the further out they stand. The order of the dice calls fixes the shape, so
                // an extra roll changes every later blade.
                float x = 3 + i * 26f / blades + dice.Float(-1, 1), lean = (x - 16) * dice.Float(0.1f, 0.5f) + dice.Float(-3, 3);
                // The first layer is darker and reaches higher; the second is drawn over it with
                // tips 4 rows lower, so the dark tips show behind.
                float tip = dice.Float(highest, lowest) + (layer == 0 ? 0 : 4);
                tile.Blade(Grey.Shift(layer - 1), x, foot, x + lean, tip, 2.4f);
            }
        }

        return tile;
    }

    /// <summary>Fronds: leaflets in pairs along a bent rib.</summary>
    private static Tile Fern(int top, int seed)
    {
        // The seed rolls no dice here. It only decides which third of the steps along a rib
        // carries leaflets: seed 1 gives steps 4, 7, 10 and so on.
        Tile tile = Tile.Sprite();
        Ramp ramp = Grey.Shift(-1);
        foreach ((float tipX, float tipY) in new[] { (2f, top + 11f), (29f, top + 12f), (7f, top + 4f), (25f, top + 3f), (16f, top + 0f) })
        {
            const int steps = 22;
            for (int i = 3; i <= steps; i++)
            {
                // Height grows evenly with t but the sideways way lags, so a frond rises first and
                // then bends out. At t = 0.5 it is half way up, yet only 0.5 * 0.675 = 0.34 of the
                // way to the side.
                float t = i / (float)steps, x = 16 + (tipX - 16) * t * (0.35f + 0.65f * t), y = 31 + (tipY - 31) * t;
                // Leaflets are longest, 4 pixels, near t = 0.4 and shrink both ways. The cap of
                // 0.95 leaves 1 pixel at the tip, where the sine would otherwise round to 0.
                int reach = (int)MathF.Round(4.2f * MathF.Sin(MathF.PI * MathF.Min(0.95f, t * 0.8f + 0.18f)));
                if (i % 3 == seed % 3)
                {
                    for (int k = 1; k <= reach; k++)
                    {
                        // Halving k lets the leaflets droop by 0, 1, 1 and 2 rows as they go out.
                        // The left one is a step lighter than the right.
                        tile.Stamp((int)x - k, (int)y + k / 2, ramp, k < reach ? "5\n3" : "5");
                        tile.Stamp((int)x + k, (int)y + k / 2, ramp, k < reach ? "4\n2" : "4");
                    }
                }

                tile[(int)x, (int)y] = ramp[2];
            }
        }
        return tile;
    }

    private static Tile DeadBush()
    {
        Tile tile = Tile.Sprite();
        (float, float, float, float)[] twigs =
        [
            (15, 31, 14, 20), (14, 22, 6, 12), (14, 20, 17, 9), (16, 26, 24, 15), (9, 16, 3, 16), (8, 14, 9, 6),
            (17, 13, 22, 5), (16, 11, 13, 4), (21, 18, 28, 18), (23, 16, 24, 9), (15, 28, 7, 23), (17, 28, 26, 24),
        ];
        // Thickness goes by position in the list: the stem 3, the next three boughs 2, the rest 1.
        // Keep that order when adding twigs.
        for (int i = 0; i < twigs.Length; i++)
            tile.Stalk(Twig, twigs[i].Item1, twigs[i].Item2, twigs[i].Item3, twigs[i].Item4, i == 0 ? 3 : i < 4 ? 2 : 1);
        return tile;
    }

    private static Tile Cobweb()
    {
        Ramp silk = Ramp.Of(0xE6E8EA, 0.7f);
        Tile tile = Tile.Sprite();
        (int X, int Y)[] ends = [(0, 0), (15, 0), (31, 1), (31, 16), (31, 31), (17, 31), (0, 30), (0, 14)];
        // The ends go round the border in order, since the threads below join each end to the next
        // and the last to the first.
        foreach ((int x, int y) in ends)
            tile.Line(16, 15, x, y, silk[4]);
        foreach (float share in new[] { 0.3f, 0.55f, 0.82f })
        {
            for (int i = 0; i < ends.Length; i++)
            {
                (int X, int Y) a = ends[i], b = ends[(i + 1) % ends.Length];
                // Threads sag towards the middle between two spokes.
                float ax = 16 + (a.X - 16) * share, ay = 15 + (a.Y - 15) * share, bx = 16 + (b.X - 16) * share, by = 15 + (b.Y - 15) * share;
                // The middle of a thread is pulled 14% of the way to the hub at (16, 15). At share
                // 0.55 the thread between the second and third spoke has its middle at (19.9,
                // 7.0), which moves to (19.3, 8.1).
                float mx = (ax + bx) / 2 * 0.86f + 16 * 0.14f, my = (ay + by) / 2 * 0.86f + 15 * 0.14f;
                tile.Line(ax, ay, mx, my, silk[5]).Line(mx, my, bx, by, silk[3]);
            }
        }

        return tile;
    }

    private static Tile SugarCane()
    {
        var tile = new Tile();
        (int X, int Joint)[] canes = [(4, 5), (14, 13), (23, 2)];
        foreach ((int x, int joint) in canes)
        {
            for (int y = 0; y < 32; y++)
            {
                // Adding 32 keeps the remainder from going negative above the first joint. As 32 %
                // 11 is 10, the light row falls one below the given number: 5 puts it on rows 6,
                // 17 and 28, each with a dark row beneath.
                int at = (y - joint + 32) % 11;
                tile.Stamp(x, y, Reed, at == 0 ? "6655" : at == 1 ? "1100" : "5431");
            }
        }

        var clip = Tile.Sprite().Over(tile);
        Ramp leaf = Ramp.Of(0x5FA044, 1f);
        return clip.Leaf(leaf, 8, 17, 55, 8, 3.4f).Leaf(leaf, 14, 25, 130, 8, 3.4f).Leaf(leaf, 23, 14, 125, 8, 3.4f)
            .Leaf(leaf, 27, 25, 55, 6, 3).Leaf(leaf, 18, 8, 50, 7, 3.2f).Leaf(leaf, 4, 7, 125, 5, 3);
    }

    private static Tile Vines()
    {
        var tile = new Tile();
        var dice = new Dice(31);
        foreach (int x in new[] { 3, 10, 16, 23, 29 })
        {
            // A wave takes 16 rows, so two fit the tile and the stem's bottom meets its own top
            // when vines hang below each other. Rounding limits the swing to one pixel either way.
            for (int y = 0; y < 32; y++)
                tile[x + (int)MathF.Round(MathF.Sin((y + x) * MathF.PI / 8) * 1.4f), y] = Grey[1];
        }

        for (int layer = 0; layer < 2; layer++)
        {
            // Spread rolls its points as the loop asks for them, so its rolls alternate with the
            // choice of leaf shape on the same dice. Collecting the points first would change the
            // picture.
            foreach ((int x, int y) in StoneTiles.Spread(dice, 5, 6, 4))
                tile.Stamp(x, y, Grey.Shift(layer - 1), dice.Of(".55.\n5543\n4432\n.21.", "55.44\n54443\n.432.\n..1..", ".54\n543\n.32"));
        }

        return tile;
    }

    private static Tile LilyPad()
    {
        Tile tile = Tile.Sprite();
        return tile.Each((x, y, _) =>
        {
            // The notch is the wedge between 0.45 and 0.95 radians, which points down and to the
            // right. It stops 2.5 pixels short of the centre, so the pad holds together.
            float dx = x - 15.5f, dy = y - 15.5f, d = MathF.Sqrt(dx * dx + dy * dy), angle = MathF.Atan2(dy, dx);
            if (d > 13.6f || (d > 2.5f && angle is > 0.45f and < 0.95f))
                return Rgba.Clear;
            // Angle / pi * 5 runs from -5 to 5, which makes ten veins. The 10.2 keeps the value
            // positive, so % 1 gives a true fraction.
            float vein = (angle / MathF.PI * 5 + 10.2f) % 1;
            return Grey[d > 12.4f ? (dx + dy < 0 ? 4.6f : 1) : d > 4 && vein < 0.13f ? 4.6f : 2.9f - (dx + dy) * 0.03f];
        });
    }

    private static Tile CactusSide()
    {
        // One shade for each column from 0 to 29. The test for clear columns comes before the
        // lookup, so columns 30 and 31 never read past the end.
        float[] rib = [0, 0, 1, 3, 5, 4, 3, 1, 2, 4, 5, 4, 3, 1, 2, 4, 5, 4, 3, 2, 1, 3, 4, 4, 3, 1, 2, 3, 2, 1];
        Field soft = Field.Noise(191, 10, 6);
        var tile = new Tile().Each((x, y, _) => x is < 2 or > 29 ? Rgba.Clear : Cactus[rib[x] * 0.85f + 0.3f + soft[x, y] * 0.6f]);
        foreach ((int x, int y) in new[]
        {
            (4, 3), (4, 14), (4, 25), (10, 8), (10, 20), (10, 30), (16, 2), (16, 13), (16, 24), (22, 7), (22, 18), (22, 29), (27, 2), (27, 13), (27, 23)
        })
        {
            // The spine columns 4, 10, 16, 22 and 27 lie on the crests of the rib table; x - 1
            // centres the three-wide stamp on them.
            tile.Stamp(x - 1, y, Spine, "5.5\n.4.");
        }

        // These spines stick out into the two clear columns on either side.
        foreach (int y in new[] { 5, 16, 27 })
            tile.Rect(0, y, 2, 1, Spine[4]).Rect(30, y + 3, 2, 1, Spine[3]);
        return tile;
    }

    private static Tile CactusTop()
    {
        Tile tile = new Tile().Each((x, y, _) =>
        {
            // The larger of the two distances gives square rings. Beyond 14 only the outer two
            // pixels on each side are cleared, the same margin as on the cactus side.
            float dx = x - 15.5f, dy = y - 15.5f, edge = MathF.Max(MathF.Abs(dx), MathF.Abs(dy));
            if (edge > 14)
                return Rgba.Clear;
            float ray = (MathF.Atan2(dy, dx) / MathF.PI * 6 + 12.5f) % 1;
            return Cactus[edge > 13 ? (dx + dy < 0 ? 4 : 1) : edge < 3.5f ? 5 : ray < 0.28f ? 1.6f : 3.6f - edge * 0.05f];
        });
        foreach ((int x, int y) in new[] { (8, 8), (22, 9), (9, 22), (23, 23), (15, 5), (26, 16), (5, 15), (16, 26) })
            tile.Stamp(x - 1, y, Spine, "5.5\n.4.");
        return tile;
    }

    private static Tile CactusItem(Tile side)
    {
        Tile tile = Tile.Sprite();
        for (int y = 6; y < 31; y++)
        {
            for (int x = 2; x < 30; x++)
            {
                if (x is >= 9 and < 23)
                    tile[x, y] = side[x - 1, y];
            }
        }

        // The cap is a pixel narrower at each side than the trunk, which rounds the top.
        for (int x = 10; x < 22; x++)
            tile[x, 5] = tile[x, 4] = Cactus[x < 17 ? 5 : 4];
        foreach ((int x, int y, int up) in new[] { (3, 18, 11), (24, 15, 8) })
        {
            // A bar first joins the arm to the trunk, which fills columns 9 to 22; the upright
            // then covers its outer end. For the left arm the bar takes columns 3 to 8 and the
            // upright 3 to 6, from row 11 to 20.
            tile.Rect(x < 9 ? x : 23, y, x < 9 ? 9 - x : 3, 4, Cactus[3]).Rect(x < 9 ? x : 23, y + 3, x < 9 ? 9 - x : 3, 1, Cactus[1]);
            for (int j = up; j < y + 3; j++)
                tile.Stamp(x, j, Cactus, j == up ? ".54." : "5431");
        }
        return tile;
    }

    private static Tile BambooTrunk()
    {
        var tile = new Tile();
        for (int y = 0; y < 32; y++)
        {
            // Joints fall on rows 4 and 5 and on 15 and 16. The third, on 26 and 27, is covered by
            // the last stamp.
            int at = y % 11;
            string row = at switch { 4 => "665543", 5 => "111000", _ => "554321" };
            tile.Stamp(13, y, Bamboo, row);
        }
        // The lowest rows serve as the cut end of a stalk, too, so they are as light as its inside.
        return tile.Stamp(13, 26, Bamboo, "665544\n655443\n655443\n655443\n655443\n554432");
    }

    /// <summary>
    /// Both sizes share the same nine twigs; only the leaves differ, 14 long for the big and 10 for
    /// the small.
    /// </summary>
    private static Tile BambooLeaves(float length)
    {
        Tile tile = Tile.Sprite();
        foreach ((float x, float y, float angle) in new[]
        {
            (16f, 10f, 25f), (15f, 9f, 155f), (16f, 15f, -20f), (15f, 16f, 200f), (16f, 22f, 35f), (15f, 24f, 150f), (16f, 6f, 75f),
            (15f, 21f, 235f), (17f, 20f, -50f)
        })
        {
            tile.Stalk(Bamboo, 16, y + 1, x, y, 1).Leaf(BambooLeaf, x, y, angle, length + 3, 4.4f);
        }

        return tile;
    }

    private static Tile BambooSapling() => Tile.Sprite().Stalk(Bamboo, 15, 31, 15, 12, 3)
        .Leaf(BambooLeaf, 15, 22, 140, 10, 4).Leaf(BambooLeaf, 18, 20, 40, 10, 4).Leaf(BambooLeaf, 15, 15, 120, 9, 4).Leaf(BambooLeaf, 17, 13, 65, 9, 4);

    private static Tile BambooItem()
    {
        Tile tile = Tile.Sprite();
        for (int i = 0; i < 24; i++)
        {
            // The stalk climbs a row for each step while x moves 19 columns over all 24. Joints
            // come at i = 0, 8 and 16, with the dark row above the light one because y falls.
            int x = 5 + i * 20 / 24, y = 28 - i, at = i % 8;
            tile.Stamp(x, y, Bamboo, at == 0 ? "66543" : at == 1 ? "11000" : "55431");
        }
        return tile.Leaf(BambooLeaf, 20, 12, 175, 11, 4.4f).Leaf(BambooLeaf, 22, 9, 10, 8, 4).Leaf(BambooLeaf, 13, 19, 150, 9, 4);
    }
}
