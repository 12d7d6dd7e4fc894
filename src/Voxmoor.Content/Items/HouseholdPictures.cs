/*
 * Registers painters for doors, buckets, books, furniture and other household things. Simple items
 * are stacked in place from back to front, and variants go through a helper. Doors differ: they
 * are shrunk from tiles that the same book holds under other names, so those must be there when a
 * door is painted. Plate returns a tile without an outline for its callers to build on, whereas
 * Bucket and Book return outlined ones.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>What one carries, reads, opens and sets up.</summary>
internal static class HouseholdPictures
{
    /// <summary>
    /// Tile is the stem of two book keys: "doorwood" stands for "doorwood_upper" and
    /// "doorwood_lower".
    /// </summary>
    private static readonly (string Name, string Tile)[] Doors =
    [
        ("wooddoor_item", "doorwood"), ("irondoor_item", "dooriron"), ("sprucedoor_item", "door_spruce"),
        ("birchdoor_item", "door_birch"), ("jungledoor_item", "door_jungle"), ("acaciadoor_item", "door_acacia"),
        ("darkoakdoor_item", "door_darkoak"), ("crimsondoor_item", "door_crimson"), ("warpeddoor_item", "door_warped"),
    ];

    public static void Add(PictureBook book)
    {
        // The halves are looked up inside the painter, so this happens when it is run and not
        // while the names are being registered.
        foreach ((string name, string tile) in Doors)
            book.Add(name, () => Door(book[tile + "_upper"], book[tile + "_lower"]));

        book.Add("bucket", () => Bucket(null));
        book.Add("water_bucket", () => Bucket(Stuff.Blue));
        book.Add("lava_bucket", () => Bucket(Stuff.Orange).Flat(Stuff.Yellow[6], Oval(13, 10, 3, 1)));
        // The drips lie on the front of the bucket, inside the outline that Bucket has already
        // drawn, so no second outline is needed.
        book.Add("milk_bucket", () => Bucket(Stuff.Cream).Form(Stuff.Cream, Rod(11, 13.6f, 11, 19, 1.7f).Or(Rod(15, 14, 15, 16, 1.5f)), 1.2f, 1.4f, 5));
        // The grain marks rows 4, 9, 14 and 19 of the board, which reads as joints between planks.
        book.Add("sign",
            () => Tile.Sprite().Form(Stuff.DarkWood, Box(14, 18, 4, 12), 1.2f, 1.8f)
                .Form(Stuff.Wood, Box(3, 4, 26, 16, 1), 1.5f, 1.8f, grain: (_, y) => (int)y % 5 == 4 ? -1.2f : 0)
            .Flat(Stuff.DarkWood[0], Box(7, 8, 15, 1.2f).Or(Box(7, 11.6f, 18, 1.2f), Box(7, 15, 11, 1.2f))).Outlined());
        // Painted from the bottom up: the strap and stirrup ring first, then the flap over the top
        // of the strap, then the seat over the flap.
        book.Add("Saddle",
            () => Tile.Sprite().Form(Stuff.Leather, Box(13, 15, 5, 9), 1.2f, 1.8f, 2).Form(Stuff.Steel, Arc(15.5f, 25.6f, 3.4f, 1.8f, 0, 360), 1, 1.8f)
            .Form(Stuff.Leather, Poly(4, 12, 28, 12, 26, 20, 6, 20), 2, 2, 2)
            .Form(Stuff.Leather, Poly(2.6f, 8, 6, 5, 11, 10, 20, 10, 24, 3, 28, 3, 29.4f, 8, 27, 14, 5, 14), 3, 2.3f, 3.6f)
            .Form(Stuff.Gold, Disc(26, 5.4f, 1.8f), 1.4f, 2).Outlined());
        book.Add("lead", () => Tile.Sprite().Form(Stuff.Leather, Arc(18, 12, 7, 2.6f, 0, 360), 1.4f, 2, grain: (x, y) => (int)(x + y) % 4 == 0 ? -1.2f : 0.4f)
            .Form(Stuff.Leather, Rod(13, 17, 5, 27, 1.3f), 1.3f, 2)
            .Form(Stuff.Steel, Arc(5.6f, 26, 2.6f, 1.5f, 0, 360), 1, 2)
            .Form(Stuff.Gold, Disc(13, 17, 2), 1.6f, 2)
            .Outlined());
        book.Add("NameTag",
            () => Tile.Sprite()
                .Form(Stuff.Cream, Poly(4, 18, 16, 6, 25, 6, 26, 15, 14, 27.4f), 1.6f, 2)
                .Flat(Stuff.Leather[1], Disc(22.4f, 9.6f, 1.7f))
                .Flat(Stuff.Red[3], Rod(22.4f, 9.6f, 29, 3, 0.8f))
            .Flat(Stuff.Leather[2], Rod(11, 17, 17, 11, 0.6f).Or(Rod(14, 20, 21, 13, 0.6f))).Outlined());
        // Painted in greys because ItemTints lists this name among the items whose colour is
        // multiplied in. The sine repeats about every 7 columns, which lays nearly three folds
        // across the 20 pixels of cloth.
        book.Add("BannerItem",
            () => Tile.Sprite().Form(Stuff.DarkGrey, Box(14.8f, 2, 2.4f, 28), 1, 1.6f, 2)
                .Form(Stuff.Grey, Poly(6, 5.6f, 26, 5.6f, 26, 25, 21, 22, 16, 26, 11, 22, 6, 25), 1.6f, 1.4f, 4, grain: (x, _) => MathF.Sin(x * 0.9f))
            .Form(Stuff.DarkGrey, Box(4, 3.6f, 24, 2.8f, 1), 1.2f, 2, 2).Outlined());

        book.Add("paper",
            () => Tile.Sprite().Form(Stuff.White, Poly(7, 3, 20, 3, 26, 9, 25, 29, 6, 28), 1.3f, 1.2f, 4.4f)
                .Form(Stuff.White, Poly(20, 3, 26, 9, 19.6f, 9.4f), 1.2f, 1.6f, 2.6f)
            .Flat(Stuff.Steel[4], Box(9.4f, 12, 13, 1).Or(Box(9.4f, 16, 13, 1), Box(9.4f, 20, 9, 1))).Outlined());
        book.Add("book", () => Book(Stuff.Leather, Stuff.Gold));
        // Book returns an outlined tile, but the sparks come after that, so Outlined runs again to
        // take them in.
        book.Add("enchanted_book",
            () => Book(Stuff.Violet, Stuff.Gold)
                .Flat(Stuff.Yellow[6], Star(14, 13, 4.6f, 1.7f, 4))
                .Spark(27, 5, Stuff.Pink[6], 2)
                .Spark(4, 25, Stuff.Pink[6])
                .Outlined());
        // The needle halves share the corners (14, 16) and (18, 18), whose midpoint is the centre
        // of the dial at (16, 17). Move the dial and the needle and hub must move with it.
        book.Add("Compass",
            () => Tile.Sprite()
                .Form(Stuff.Gold, Disc(16, 17, 12), 2.4f, 2.2f)
                .Form(Stuff.Gold, Box(14, 2, 4, 4, 1), 1.2f, 2)
                .Form(Stuff.Cream, Disc(16, 17, 8.6f), 2, -1.2f, 4)
            .Form(Stuff.Red, Poly(14, 16, 21, 10, 18, 18), 1, 1.2f, apart: false)
            .Form(Stuff.Steel, Poly(14, 16, 11, 24, 18, 18), 1, 1.2f, apart: false)
            .Flat(Stuff.Black[1], Disc(16, 17, 1))
            .Outlined());
        // The parts are written about an upright axis at x = 0 and Held carries them into the
        // picture, so y here is a length along the rocket and may pass 32, as the tip at 36.5
        // does. The tube covers the end of the stick, and the cone, 8.8 wide, overhangs the 6 of
        // the tube by 1.4 on either side.
        book.Add("FireworkRocket", () => Tile.Sprite()
            .Form(Stuff.Wood, Box(-0.8f, 1, 1.6f, 16).Held(), 1, 1.4f)
            .Form(Stuff.White, Box(-3, 15, 6, 13).Held(), 2, 2)
            .Form(Stuff.Green, Box(-3, 21, 6, 2.6f).Held(), 1, 1.2f, apart: false)
            .Form(Stuff.Green, Poly(-4.4f, 27, 4.4f, 27, 0, 36.5f).Held(), 2, 2.2f)
            .Outlined());
        book.Add("charcoal", () => Tile.Sprite()
            .Form(Stuff.Black, Rod(8, 22, 23, 10, 5.6f), 3, 2.4f, 3.4f, grain: (x, y) => (int)(x * 0.8f + y) % 4 == 0 ? -2 : 0)
            .Form(Stuff.DarkWood, Oval(23, 10, 4.6f, 5), 2, 1.4f, 2).Flat(Stuff.Black[1], Arc(23, 10, 2.4f, 1, 0, 360)).Outlined());
        book.Add("bed_item",
            () => Tile.Sprite().Form(Stuff.DarkWood, Box(3, 20, 3, 7).Or(Box(26, 20, 3, 7)), 1.2f, 1.8f)
                .Form(Stuff.DarkWood, Box(2.6f, 8, 3.4f, 15, 1), 1.2f, 2)
            .Form(Stuff.Red, Poly(6, 15, 26, 12.6f, 29.4f, 16, 29.4f, 23, 6, 23), 2, 2, grain: (x, _) => (int)x % 7 == 0 ? -1 : 0)
            .Form(Stuff.White, Box(5, 11.6f, 9, 6.4f, 2.4f), 2.4f, 2).Outlined());
        // The red posts start at y = 9, above the plate's back edge at 14, so they change the
        // silhouette and the outline has to wait until they stand.
        book.Add("repeater_item",
            () => Plate()
                .Flat(Stuff.Red[2], Rod(9, 18, 23, 18, 0.8f))
                .Form(Stuff.Red, Box(9.4f, 9, 3.4f, 9), 1.2f, 2, 4)
                .Form(Stuff.Red, Box(19, 9, 3.4f, 9), 1.2f, 2, 4)
                .Outlined());
        book.Add("comparator_item",
            () => Plate()
                .Flat(Stuff.Red[2], Poly(16, 12, 23, 20, 9, 20))
                .Form(Stuff.Red, Box(8, 12, 3.2f, 8), 1.2f, 2, 4)
                .Form(Stuff.Red, Box(21, 12, 3.2f, 8), 1.2f, 2, 4)
                .Form(Stuff.Red, Box(14.4f, 6, 3.2f, 8), 1.2f, 2, 4)
                .Outlined());
        book.Add("home_point",
            () => Tile.Sprite()
                .Form(Stuff.Orange, Disc(16, 12.6f, 9.6f).Or(Poly(7.4f, 17, 24.6f, 17, 16, 30)), 4, 2.3f)
                .Form(Stuff.White, Signs.House.At(16, 12.2f, 6.4f), 1, 1.2f, 5, false)
                .Outlined());
        book.Add("unknown_item",
            () => Tile.Sprite().Form(Stuff.Violet, Box(4, 4, 24, 24, 4), 3, 2).Form(Stuff.White, Signs.Question.At(16, 16, 8.6f), 1, 1, 5).Outlined());
    }

    /// <summary>The real door, half as large.</summary>
    private static Tile Door(Tile upper, Tile lower)
    {
        // Fills columns 8 to 23 and rows 2 to 29, with 14 rows for either half, which leaves a
        // margin around the door for the outline.
        Tile tile = Tile.Sprite();
        for (int y = 0; y < 28; y++)
        {
            for (int x = 0; x < 16; x++)
            {
                Tile half = y < 14 ? upper : lower;
                // Squeezes 32 rows into 14 by sampling at the middle of a step: row 0 reads 1 and
                // row 13 reads 30, so the index stays within the tile. Width is simply halved by
                // reading the odd columns 1 to 31.
                int from = (int)((y % 14 + 0.5f) * 32 / 14);
                tile[8 + x, 2 + y] = half[x * 2 + 1, from];
            }
        }

        return tile.Outlined();
    }

    /// <summary>
    /// Null gives an empty bucket, whose dark opening stays in view.
    /// </summary>
    private static Tile Bucket(Ramp? filled)
    {
        // The handle goes first so that the body hides its ends. The grain sets rows 20 and 21
        // against each other, which draws a seam around the body.
        Tile tile = Tile.Sprite().Form(Stuff.Steel, Arc(16, 12, 11, 1.6f, -10, 190), 1, 1.6f)
            .Form(Stuff.Iron, Poly(4, 10, 28, 10, 25, 28, 22, 29.4f, 10, 29.4f, 7, 28), 5, 2.2f, 2.8f,
                grain: (_, y) => (int)y == 20 ? -1.2f : (int)y == 21 ? 0.8f : 0)
            .Form(Stuff.Iron, Oval(16, 10.4f, 12.4f, 4.2f), 1.3f, 1.4f, 4.6f).Flat(Stuff.Steel[0], Oval(16, 10.4f, 10.4f, 2.7f));
        if (filled is not null)
            tile.Form(filled, Oval(16, 10.8f, 10.2f, 2.5f), 1.4f, 1.2f, 3.8f, false);
        return tile.Outlined();
    }

    /// <summary>
    /// Back cover, pages, front cover, then the corners: the front must follow the pages, since it
    /// hides their upper edge. The grain alternates by row to suggest single leaves.
    /// </summary>
    private static Tile Book(Ramp cover, Ramp clasp) => Tile.Sprite()
        .Form(cover, Poly(5, 6, 22, 3, 27.4f, 6, 27.4f, 24, 10, 29, 5, 25), 1.4f, 1.8f, 2)
        .Form(Stuff.Cream, Poly(9, 24.4f, 27, 19.4f, 27, 22.4f, 10, 27.6f), 1, 1, 4, false, (_, y) => (int)y % 2 == 0 ? -1 : 0.4f)
        .Form(cover, Poly(5, 6, 22, 3, 27, 6, 27, 19.6f, 9, 24.6f, 5, 23), 1.6f, 2, 3.4f)
        .Form(clasp, Poly(23, 5, 27, 5, 27, 10), 1, 1.6f)
        .Form(clasp, Poly(27, 15, 27, 19.4f, 22, 20.6f), 1, 1.6f)
        .Outlined();

    /// <summary>
    /// The full slab comes first and the top face over it, so that a front edge about 3 pixels high
    /// stays visible. Callers add the outline.
    /// </summary>
    private static Tile Plate() => Tile.Sprite().Form(Stuff.Stone, Poly(8, 14, 24, 14, 29.4f, 24, 29.4f, 27, 2.6f, 27, 2.6f, 24), 1.3f, 1.8f, 2)
        .Form(Stuff.Stone, Poly(8, 14, 24, 14, 29, 24, 3, 24), 1.4f, 1.6f, 4.2f, false);
}
