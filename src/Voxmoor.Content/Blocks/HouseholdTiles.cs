/*
 * Paints the pictures of beds, cakes, flower pots and the banner, pixel by pixel from shade ramps,
 * and registers them by name. Add leads to AddBed and AddCake, whose local functions draw the
 * variants of one piece, and registers the pot and banner painters itself. Painting goes in layers
 * from the ground up, so later loops and Rect calls cover earlier ones and their order matters. In
 * the chained conditions the first match wins, which decides the shade where two edges meet.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>Beds, cakes, flower pots and banners.</summary>
public static class HouseholdTiles
{
    private static readonly Ramp Oak = WoodTiles.All[0].Plank;
    private static readonly Ramp Cloth = Ramp.Of(0xB6322E, 0.95f);
    private static readonly Ramp Linen = Ramp.Of(0xE6E0D4, 0.6f);
    private static readonly Ramp Terracotta = Ramp.Of(0xA6583A, 0.9f);

    public static void Add(PictureBook book)
    {
        AddBed(book);
        AddCake(book);
        book.Add("flower_pot", FlowerPot);
        book.Add("flower_pot_item", () => FlowerPotItem().Outlined());
        book.Add("Banner", Banner);
    }

    private static void AddBed(PictureBook book)
    {
        // The bed frame takes the second wood, while the banner's Oak ramp is the first.
        Ramp frame = WoodTiles.All[1].Plank;
        // Seen from above; the head end lies at the lower edge of its picture, the foot end at the upper edge of the other.
        book.Add("bed_top_0", () => Blanket(0));
        // The quilt fills the whole picture first, but the sheet covers it from row 10 down, so
        // only rows 0 to 9 stay cloth. The pillow and the frame's edge then go over the sheet.
        book.Add("bed_top_1", () =>
        {
            Tile tile = Blanket(5);
            for (int y = 10; y < 32; y++)
            {
                for (int x = 0; x < 32; x++)
                    tile[x, y] = Linen[x == 0 || y == 10 ? 5 : x == 31 ? 1 : 3];
            }

            // The pillow spans columns 4 to 27 and rows 15 to 28, lit above and left, dark below
            // and right. The diagonal test adds faint creases: (10, 17) sums to 27, a multiple of
            // 9, and drops from 5 to 4.
            for (int y = 15; y < 29; y++)
            {
                for (int x = 4; x < 28; x++)
                    tile[x, y] = Linen[y == 15 || x == 4 ? 6 : y == 28 || x == 27 ? 0 : (x + y) % 9 == 0 ? 4 : 5];
            }

            return tile.Rect(0, 30, 32, 2, frame[3]).Rect(0, 30, 32, 1, frame[5]);
        });
        // Mattress in rows 14 to 22, frame in 23 to 26, and one leg at the outer end: column 0 for
        // the foot, 26 for the head.
        Tile Side(bool head)
        {
            Tile tile = Tile.Sprite();
            for (int x = 0; x < 32; x++)
            {
                // The sheet starts at column 10, matching row 10 in bed_top_1, so cloth and linen
                // meet at the same place round the edge.
                bool sheet = head && x > 9;
                for (int y = 14; y < 23; y++)
                    tile[x, y] = (sheet ? Linen : Cloth)[y == 14 ? 5 : y == 22 ? 1 : !sheet && x % 8 == 7 ? 2 : 3];
                for (int y = 23; y < 27; y++)
                    tile[x, y] = frame[y == 23 ? 5 : y == 26 ? 1 : 3];
            }
            // The leg starts on row 26 and so covers the frame's dark lower edge there; drawn
            // earlier, it would be cut by that line.
            return tile.Rect(head ? 26 : 0, 26, 6, 6, frame[3]).Rect(head ? 26 : 0, 26, 1, 6, frame[5]).Rect(head ? 31 : 5, 26, 1, 6, frame[1]);
        }
        // At the head end, frame wood replaces the cloth in the upper rows, with the same shading.
        // Both ends have two legs, at columns 0 and 26.
        Tile End(bool head)
        {
            Tile tile = Tile.Sprite();
            for (int x = 0; x < 32; x++)
            {
                for (int y = 14; y < 23; y++)
                    tile[x, y] = head ? frame[y == 14 ? 5 : y == 22 ? 1 : x % 8 == 7 ? 2 : 3] : Cloth[y == 14 ? 5 : y == 22 ? 1 : x % 8 == 7 ? 2 : 3];
                for (int y = 23; y < 27; y++)
                    tile[x, y] = frame[y == 23 ? 5 : y == 26 ? 1 : 3];
            }
            foreach (int x in new[] { 0, 26 })
                tile.Rect(x, 26, 6, 6, frame[3]).Rect(x, 26, 1, 6, frame[5]).Rect(x + 5, 26, 1, 6, frame[1]);
            return tile;
        }
        book.Add("bed_side_0", () => Side(false));
        book.Add("bed_side_1", () => Side(true));
        book.Add("bed_front", () => End(false));
        book.Add("bed_back", () => End(true));
    }

    /// <summary>A quilt; its seams run on from the foot to the head.</summary>
    private static Tile Blanket(int seed)
    {
        // The seed changes only the soft noise. Seams depend on x and y modulo 8, and 8 divides
        // the 32 pixels, so they line up between both halves.
        Field soft = Field.Noise(221 + seed, 6, 6);
        // A seam is a dark pixel followed by a light one: x = 7 gives 1.8 and x = 8 gives 4. The
        // outer columns are tested first, so x = 31 becomes the dark edge, not a seam.
        return new Tile().Each((x, y, _) =>
            Cloth[(x == 0 ? 5 : x == 31 ? 1 : x % 8 == 7 ? 1.8f : y % 8 == 7 ? 2 : x % 8 == 0 || y % 8 == 0 ? 4 : 3.1f) + soft[x, y] * 0.5f]);
    }

    private static void AddCake(PictureBook book)
    {
        Ramp sponge = Ramp.Of(0xC98B4A, 0.85f), icing = Ramp.Of(0xF4EDE6, 0.5f), jam = Ramp.Of(0xCE3344, 0.95f);
        Tile Side(bool inside)
        {
            Tile tile = Tile.Sprite();
            Field crumb = Field.Noise(231, 11, 11);
            for (int x = 2; x < 30; x++)
            {
                // The last row of icing. On the outside it drips in a pattern of seven columns: x
                // = 7 ends at row 20, x = 8 at 21 and x = 9 at 23. The cut face is level at row
                // 18.
                int run = inside ? 18 : 20 + (x % 7 is 2 or 3 ? 3 : x % 7 is 4 or 1 ? 1 : 0);
                for (int y = 16; y < 32; y++)
                {
                    // Jam fills rows 23 and 24 on the cut face only, where the sponge is also
                    // lighter, 4.4 against 3.2.
                    tile[x, y] = y <= run ? icing[y == 16 ? 6 : y == run ? 1 : 4]
                        : inside && y is 23 or 24 ? jam[y == 23 ? 4 : 2]
                        : sponge[(inside ? 4.4f : 3.2f) + crumb[x, y] * 1.3f - (y > 30 ? 1 : 0)];
                }
            }
            return tile;
        }
        book.Add("cake_side", () => Side(false));
        book.Add("cake_inner", () => Side(true));
        // Keeps a clear margin two pixels wide, the same columns 2 to 29 that Side fills, so the
        // top and bottom fit the walls.
        Tile Flat(Func<int, int, Rgba> color) => Tile.Sprite().Each((x, y, _) => x is < 2 or > 29 || y is < 2 or > 29 ? Rgba.Clear : color(x, y));
        book.Add("cake_top", () =>
        {
            // The smallest distance to an edge equals 5 along a square ring, which gives a faint
            // line in the icing.
            Tile tile = Flat((x, y) => icing[x == 2 || y == 2 ? 6 : x == 29 || y == 29 ? 1 : Math.Min(Math.Min(x, 31 - x), Math.Min(y, 31 - y)) == 5 ? 3 : 4]);
            foreach ((int x, int y) in new[] { (6, 6), (20, 5), (13, 13), (5, 20), (21, 20), (14, 24) })
                tile.Stamp(x, y, jam, ".554.\n56443\n54432\n.321.");
            return tile;
        });
        book.Add("cake_bottom", () => Flat((x, y) => sponge[2 + Dice.At(233, x / 2, y / 2) * 1.6f]));
    }

    /// <summary>Three pieces that the game cuts out: the soil above, the rim from above, and the side.</summary>
    private static Tile FlowerPot()
    {
        // The three pieces lie at fixed places: soil in rows 0 to 7, rim in 8 to 19, side in 20 to
        // 31. Moving one breaks the cut.
        Tile tile = Tile.Sprite();
        for (int y = 0; y < 8; y++)
        {
            for (int x = 12; x < 20; x++)
                tile[x, y] = EarthTiles.Dirt[1 + Dice.At(235, x / 2, y / 2) * 3];
        }

        for (int y = 8; y < 20; y++)
        {
            for (int x = 10; x < 22; x++)
            {
                // Only the ring is painted; the 8 by 8 middle is left out, the size of the soil
                // piece. Pixels with x + y below 30 are lit, so the upper left corner is bright.
                if (x is < 12 or > 19 || y is < 10 or > 17)
                    tile[x, y] = Terracotta[x + y < 30 ? 5 : 3];
            }
        }

        for (int y = 20; y < 32; y++)
        {
            for (int x = 10; x < 22; x++)
                tile[x, y] = Terracotta[y == 20 ? 6 : y == 23 ? 4 : y == 24 ? 1 : y == 31 ? 1 : x < 12 ? 4 : x > 19 ? 2 : 3];
        }

        return tile;
    }

    private static Tile FlowerPotItem()
    {
        Tile tile = Tile.Sprite();
        for (int y = 9; y < 28; y++)
        {
            // Rows 9 to 14 are the full-width rim. Below it the body narrows by steps: the cut is
            // 2 at row 15, 3 at row 21 and 4 at row 27, on both sides.
            int cut = y < 15 ? 0 : 2 + (y - 15) / 6;
            for (int x = 6 + cut; x < 26 - cut; x++)
                tile[x, y] = Terracotta[y == 9 ? 6 : y is 10 or 11 && x is > 7 and < 24 ? 0 : y == 14 || y == 27 ? 1 : x < 10 + cut ? 5 : x > 20 - cut ? 2 : 3];
        }
        return tile;
    }

    /// <summary>A cross-bar along the upper edge and a pole below its end.</summary>
    private static Tile Banner()
    {
        Tile tile = Tile.Sprite();
        // Each stamp is one column, four pixels high. Columns 5, 14 and 23 are a shade darker as
        // grain, and the first four end lighter below, where the pole joins.
        for (int x = 0; x < 30; x++)
            tile.Stamp(x, 0, Oak, x < 4 ? "5\n4\n3\n2" : x % 9 == 5 ? "4\n3\n2\n1" : "5\n4\n3\n1");
        for (int y = 4; y < 32; y++)
            tile.Stamp(0, y, Oak, y % 9 == 6 ? "4321" : "5431");
        return tile;
    }
}
