/*
 * Registers painters for food, with raw and cooked versions of a meat sharing a helper and
 * differing in their ramps and marks. The helpers stack shapes from back to front on a fresh tile.
 * What they return decides how a caller goes on: some give back an outlined tile, on which callers
 * lay surface marks, while Cut and a filled Bowl come without an outline, so their callers must
 * end with Outlined once the silhouette is final.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

internal static class FoodPictures
{
    private static readonly Ramp Raw = Ramp.Of(0xE88888, 1.1f);
    private static readonly Ramp Beef = Ramp.Of(0xC84440, 1.2f);
    private static readonly Ramp Roast = Ramp.Of(0xA8622E, 1.25f);
    private static readonly Ramp Fat = Ramp.Of(0xF0D8C4, 0.9f);
    private static readonly Ramp Crust = Ramp.Of(0xC88A3C, 1.2f);
    private static readonly Ramp Potato = Ramp.Of(0xCCA050, 1.2f);

    public static void Add(PictureBook book)
    {
        book.Add("apple", () => Apple(Stuff.Red));
        book.Add("golden_apple", () => Apple(Stuff.Gold));
        // Column plus row is constant along a diagonal, so the test tints slanting bands, two
        // steps out of nine: a sum of 10 leaves 1 and is tinted, a sum of 11 leaves 2 and is not.
        // The test on green keeps the tint off dark pixels.
        book.Add("enchanted_golden_apple", () => Apple(Stuff.Gold).Onto((x, y, c) => (x + y) % 9 < 2 && c.G > 90 ? c.Mix(Rgba.Hex(0xD070FF), 0.6f) : c)
            .Spark(5, 7, Stuff.Pink[6], 2).Spark(27, 22, Stuff.Pink[6], 2));
        book.Add("bread", () => Tile.Sprite().Form(Crust, Rod(8, 21, 24, 12, 6.4f), 5, 2.4f)
            .Flat(Stuff.Cream[5], Rod(8, 15, 12, 21, 0.9f).Or(Rod(13, 12.4f, 17, 18.4f, 0.9f), Rod(18, 9.6f, 22, 15.6f, 0.9f))).Outlined());
        book.Add("cookie", () => Tile.Sprite().Form(Crust, Disc(16, 16.5f, 10.5f), 3.4f, 2.2f, 3.6f)
            .Form(Stuff.DarkWood,
                Disc(12, 12.5f, 1.9f).Or(Disc(20, 13.5f, 1.7f), Disc(14.5f, 20.5f, 2), Disc(21, 20.5f, 1.6f), Disc(9.4f, 18, 1.2f)), 1.2f, 1.8f, 2,
                false)
            .Outlined());
        // Rind, pale layer and flesh are discs about the same centre, (16, 8), with radii 18.6, 16
        // and 14.6. Painted in that order they leave 2.6 pixels of green and 1.4 of cream along
        // the lower curve. The polygons cut the discs to a wedge.
        book.Add("melon_slice", () => Tile.Sprite().Form(Stuff.Green, Disc(16, 8, 18.6f).And(Poly(3, 14, 16, 2, 29, 14, 27, 29, 5, 29)), 2, 2)
            .Form(Stuff.Cream, Disc(16, 8, 16).And(Poly(4.4f, 14, 16, 4, 27.6f, 14, 27, 29, 5, 29)), 1, 1)
            .Form(Stuff.Red, Disc(16, 8, 14.6f).And(Poly(5, 14, 16, 4.6f, 27, 14, 27, 29, 5, 29)), 3, 1.8f, apart: false)
            .Flat(Stuff.Black[1], Box(12, 12, 1, 2).Or(Box(19, 12, 1, 2), Box(15.2f, 17, 1, 2), Box(9.4f, 16, 1, 2), Box(21.4f, 17, 1, 2), Box(15.2f, 8, 1, 2)))
            .Outlined());
        // The grain sets columns 4, 8, 12 and so on apart from their neighbours, which gives the
        // crust its crimps. The rim, filling and cream follow as ever smaller ovals, so their
        // order cannot change.
        book.Add("pumpkin_pie", () => Tile.Sprite().Form(Crust, Poly(4, 16, 28, 16, 25, 26, 7, 26), 2, 2, grain: (x, _) => (int)x % 4 == 0 ? -1.4f : 0.3f)
            .Form(Crust, Oval(16, 15, 13.4f, 6.6f), 2, 2, 4)
            .Form(Stuff.Orange, Oval(16, 14.6f, 10.6f, 4.6f), 2.4f, 1.6f)
            .Form(Stuff.White, Oval(16, 13, 3.6f, 2.2f), 2, 2)
            .Outlined());
        book.Add("carrot_item", () => Carrot(Stuff.Orange, Stuff.Green));
        book.Add("carrot_golden", () => Carrot(Stuff.Gold, Ramp.Of(0xB8D048, 1.2f)).Spark(8, 12, Stuff.White[6]));
        book.Add("potato_item", () => Tuber(Potato));
        book.Add("poisonous_potato",
            () => Tuber(Ramp.Of(0xA0A848, 1.2f)).Flat(Stuff.Green[1], Disc(11, 15, 2).Or(Disc(20, 19, 2.4f), Disc(19, 11.5f, 1.4f)))
                .Flat(Rgba.Hex(0xC8F040), Disc(10.8f, 14.6f, 0.8f).Or(Disc(19.6f, 18.6f, 1))));
        // Tuber has already drawn the outline, so the opening and the butter lie on top of it and
        // get none of their own.
        book.Add("cooked_potato",
            () => Tuber(Roast).Form(Stuff.Cream, Oval(16, 14, 7, 3.4f).Turned(25), 1.6f, 1.4f, 4)
                .Form(Stuff.Yellow, Box(14, 11, 4.6f, 3.6f, 0.6f), 1.2f, 1.6f));
        book.Add("beetroot",
            () => Tile.Sprite().Form(Stuff.Green, Rod(15, 13, 9, 4, 1.6f).Or(Rod(16, 13, 17, 3.4f, 1.8f), Rod(17, 13, 24, 5.5f, 1.6f)), 1.6f, 2)
            .Form(Ramp.Of(0x9C2848, 1.25f), Disc(16, 19, 8).Or(Poly(10, 23, 22, 23, 16, 30.4f)), 6, 2.4f).Outlined());
        // The berries overlap, so they are formed one by one rather than joined with Or, which
        // would merge them into a single shape. The lowest comes last and sits in front.
        book.Add("SweetBerries", () => Tile.Sprite().Form(Stuff.Green, Poly(16, 13, 8, 10, 5, 3.6f, 13, 4, 17, 8, 21, 3.6f, 27, 5, 24, 11), 1.6f, 2)
            .Form(Stuff.Red, Disc(10, 18, 5.4f), 4, 2.6f).Form(Stuff.Red, Disc(22, 17, 5), 4, 2.6f).Form(Stuff.Red, Disc(16, 24, 5.4f), 4, 2.6f).Outlined());

        book.Add("raw_porkchop", () => Chop(Raw, Fat));
        // The grill marks take the same polygon as the chop, so they follow the meat if its
        // outline changes.
        book.Add("cooked_porkchop", () => Chop(Roast, Ramp.Of(0xE0B478, 1)).Flat(Roast[0], Grill(Chopped)));
        book.Add("raw_beef", () => Slab(Beef, Fat));
        book.Add("steak", () => Slab(Ramp.Of(0x7C4428, 1.2f), Ramp.Of(0xB07C4C, 1.1f)).Flat(Ramp.Of(0x7C4428)[0], Grill(Slabbed)));
        book.Add("raw_chicken", () => Bird(Ramp.Of(0xF0B8A0, 1.1f)));
        book.Add("cooked_chicken", () => Bird(Ramp.Of(0xD08838, 1.25f)));
        book.Add("raw_rabbit", () => Leg(Ramp.Of(0xE89C8C, 1.1f)));
        book.Add("cooked_rabbit", () => Leg(Roast));
        book.Add("raw_mutton", () => Rack(Ramp.Of(0xD85858, 1.2f)));
        book.Add("cooked_mutton", () => Rack(Ramp.Of(0x94522C, 1.25f)));
        // Built on Cut and not on Slab because the bites, painted in Rgba.Clear, must be taken out
        // before Outlined runs. That way the outline follows the bitten edge.
        book.Add("rotten_flesh",
            () => Cut(Ramp.Of(0x9A7A44, 1.2f), Ramp.Of(0x7C9448, 1.1f))
                .Flat(Ramp.Of(0x5C7A30)[3], Disc(12, 14, 2).Or(Disc(20, 20, 2.2f), Disc(20.5f, 11, 1.2f)))
            .Flat(Rgba.Clear, Disc(27.5f, 13, 3).Or(Disc(10, 28, 3.2f), Disc(5, 12, 1.8f))).Outlined());
        book.Add("spider_eye", () => Eye(Ramp.Of(0xB02838, 1.25f)));
        book.Add("spider_eye_fermented",
            () => Eye(Ramp.Of(0xB06858, 1.2f)).Form(Stuff.Bone, Disc(22, 22, 4.4f).And(Box(16, 16, 12, 6)).Or(Box(20.6f, 21, 2.8f, 5)), 1.6f, 2)
            .Flat(Ramp.Of(0x8CB838)[4], Disc(9, 11, 1.4f).Or(Disc(12, 24, 1.5f))));

        book.Add("bowl", () => Bowl(null));
        // The boxes cut the mushroom caps at y = 14 and y = 14.6, so that they look half sunk in
        // the stew. Bowl leaves a filled bowl without an outline, hence the call at the end.
        book.Add("mushroom_stew",
            () => Bowl(Ramp.Of(0xC49468, 1.1f))
                .Form(Stuff.Red, Disc(12, 13.6f, 3.6f).And(Box(6, 8, 12, 6)), 2, 2)
                .Flat(Stuff.White[6], Box(11, 11.6f, 1.4f, 1.4f))
                .Form(Ramp.Of(0x9C7450, 1.1f), Disc(20.5f, 14.4f, 3.2f).And(Box(14, 8, 12, 6.6f)), 2, 2)
                .Outlined());
        book.Add("beetroot_soup",
            () => Bowl(Ramp.Of(0xB02C48, 1.2f))
                .Form(Stuff.White, Oval(15, 14, 4, 1.5f), 1.4f, 1.2f)
                .Flat(Stuff.Green[4], Box(20, 13, 2, 1).Or(Box(10, 12.4f, 1.4f, 1)))
                .Outlined());
        book.Add("rabbit_stew",
            () => Bowl(Ramp.Of(0xB8703C, 1.2f))
                .Form(Roast, Oval(12, 13, 3.4f, 2.4f), 2, 2)
                .Form(Stuff.Orange, Disc(19, 14.4f, 2), 1.6f, 2)
                .Form(Potato, Disc(23, 12.8f, 1.9f), 1.6f, 2)
                .Outlined());
        // The dripping icing covers the crust, the top oval covers the straight upper edge of the
        // icing, and the berries go over both.
        book.Add("cake",
            () => Tile.Sprite().Form(Crust, Box(4, 14, 24, 14, 1.6f), 2, 1.8f)
                .Form(Stuff.White, Poly(4, 10, 28, 10, 28, 19, 25, 17.6f, 22, 20.4f, 19, 17.6f, 15, 20.6f, 11, 17.6f, 8, 20, 4, 18), 1.8f, 1.6f, 3.6f)
            .Form(Stuff.White, Oval(16, 11, 12.4f, 4.4f), 1.6f, 1.4f, 4.6f, false).Flat(Stuff.Red[4], Box(4.6f, 22.4f, 22.8f, 1.6f))
            .Form(Stuff.Red, Disc(16, 7.4f, 3.2f), 2.6f, 2.4f)
            .Form(Stuff.Red, Disc(9, 10.4f, 2), 1.6f, 2.4f)
            .Form(Stuff.Red, Disc(23, 10.4f, 2), 1.6f, 2.4f)
            .Outlined());
    }

    private static readonly Shape Chopped = Poly(6, 10, 13, 5, 21, 7, 27, 14, 26, 22, 19, 27, 10, 25, 5, 18);
    private static readonly Shape Slabbed = Poly(4, 15, 9, 8, 17, 6, 26, 9, 28.6f, 16, 25, 23, 16, 26.6f, 7, 24);

    /// <summary>
    /// Clips the bars to the shape shrunk by 2.6. That is the very area of lean meat in Chop and
    /// lies a little inside the one in Cut, which shrinks by 2, so the bars stay off the fat.
    /// </summary>
    private static Shape Grill(Shape on) => Rod(8, 18, 17, 8, 0.55f).Or(Rod(12, 22, 22, 11, 0.55f), Rod(17, 24, 25, 15.5f, 0.55f)).And(on.Grow(-2.6f));

    private static Tile Apple(Ramp skin) => Tile.Sprite().Form(Stuff.DarkWood, Rod(16.4f, 10, 18, 4, 1), 1, 1.6f)
        .Form(Stuff.Green, Poly(18, 8, 21, 3.6f, 27, 4, 24, 8.6f), 1.4f, 2)
        .Form(skin, Disc(12, 17, 7.4f).Or(Disc(20, 17, 7.4f), Oval(16, 21.6f, 8.6f, 7)), 6, 2.6f)
        .Flat(skin[6].Mix(Rgba.Grey(255), 0.5f), Oval(9.6f, 14, 1.3f, 2.2f)).Outlined();

    /// <summary>
    /// The root runs along x + y = 32, so x - y changes along its length and draws rings across it,
    /// while x + y &lt; 33 ends them just past the middle. At (5, 27) the sum is 42, which 6
    /// divides, so a ring falls there. Adding 64 keeps the number positive; without it the cast
    /// would round towards zero from both sides and widen the ring at zero.
    /// </summary>
    private static Tile Carrot(Ramp root, Ramp leaf) => Tile.Sprite()
        .Form(leaf, Rod(21, 10, 20, 3.4f, 1.5f).Or(Rod(22, 10, 28.4f, 11, 1.5f), Rod(21.4f, 10.6f, 26.6f, 5, 1.8f)), 1.6f, 2)
        .Form(root, Rod(19.5f, 12.5f, 5, 27, 5, 0.9f), 4, 2.4f, grain: (x, y) => (int)(x - y + 64) % 6 == 0 && x + y < 33 ? -1.4f : 0).Outlined();

    private static Tile Tuber(Ramp skin) => Tile.Sprite().Form(skin, Oval(16, 16.5f, 11.6f, 8.4f).Turned(25), 6, 2.4f)
        .Flat(skin[1], Box(10, 17, 2, 1).Or(Box(20, 12, 2, 1), Box(17, 20, 2, 1), Box(13, 12, 1, 1))).Outlined();

    /// <summary>
    /// The same polygon is painted twice, in fat and then shrunk by 2.6 in meat, and the difference
    /// shows as the rim.
    /// </summary>
    private static Tile Chop(Ramp meat, Ramp fat) => Tile.Sprite().Form(fat, Chopped, 2, 2, 3.6f).Form(meat, Chopped.Grow(-2.6f), 3, 1.8f, apart: false)
        .Form(Stuff.Bone, Disc(11, 12, 2.3f), 1.6f, 1.8f).Outlined();

    private static Tile Slab(Ramp meat, Ramp fat) => Cut(meat, fat).Outlined();

    /// <summary>
    /// The copy moved down by 2 goes first and shows below the slab as its thickness. Fat, lean and
    /// marbling follow. The outline is left to the caller, so that pieces can still be cut away.
    /// </summary>
    private static Tile Cut(Ramp meat, Ramp fat) => Tile.Sprite()
        .Form(meat, Slabbed.Moved(0, 2), 1.6f, 1.6f, 1.4f)
        .Form(fat, Slabbed, 1.8f, 1.8f, 3.6f)
        .Form(meat, Slabbed.Grow(-2), 3, 1.6f, 3.4f, false)
        .Flat(fat[4], Rod(11, 13, 14, 17, 0.8f).Or(Rod(19, 10, 21, 16, 0.8f)));

    /// <summary>
    /// The two small ovals turn about their own centres, so a new angle alters their slant and not
    /// their place. The bone goes first and the skin covers its inner end.
    /// </summary>
    private static Tile Bird(Ramp skin) => Tile.Sprite()
        .Form(Stuff.Bone, Rod(23, 22, 28, 25.4f, 1.1f).Or(Disc(28.4f, 24.4f, 1.4f), Disc(27.6f, 26.4f, 1.4f)), 1.4f, 2)
        .Form(skin, Oval(14, 17, 11, 8.6f), 7, 2.6f)
        .Form(skin, Oval(20, 20, 5.6f, 4.2f).Turned(-30, 20, 20), 3, 2.2f)
        .Form(skin, Oval(9, 15, 3.8f, 2.8f).Turned(30, 9, 15), 2.4f, 2)
        .Outlined();

    private static Tile Leg(Ramp meat) => Tile.Sprite().Form(Stuff.Bone, Rod(20, 20, 26, 26, 1.6f).Or(Disc(27.6f, 25, 1.9f), Disc(25.4f, 27.4f, 1.9f)), 1.8f, 2)
        .Form(meat, Oval(13, 13, 10, 7).Turned(-45, 13, 13), 5, 2.5f).Flat(meat[6], Rod(8, 10, 11, 7.4f, 0.8f)).Outlined();

    private static Tile Rack(Ramp meat)
    {
        Tile tile = Tile.Sprite();
        // The bones end at y = 14, below the upper edge of the joint, which is painted next and
        // hides their feet.
        foreach (int x in new[] { 9, 15, 21 })
            tile.Form(Stuff.Bone, Rod(x + 1, 14, x + 3, 4, 1.3f).Or(Disc(x + 3, 4, 1.6f)), 1.4f, 2);
        // Fat and meat repeat the same corner list, so a change to one must be made to the other
        // or the rim turns uneven. The grain picks columns 8, 14, 20 and 26.
        return tile.Form(Fat, Poly(4, 14, 26, 10.4f, 28.4f, 20, 23, 26.6f, 9, 27.4f, 4, 22), 2, 2)
            .Form(meat, Poly(4, 14, 26, 10.4f, 28.4f, 20, 23, 26.6f, 9, 27.4f, 4, 22).Grow(-2.2f), 3, 1.8f, apart: false,
                grain: (x, _) => (int)x % 6 == 2 ? -1 : 0.2f)
            .Outlined();
    }

    private static Tile Eye(Ramp ball) => Tile.Sprite().Form(ball, Disc(16, 16, 9.6f).Or(Rod(20, 22, 27, 27, 2, 1)), 7, 2.5f)
        .Form(Stuff.Black, Oval(14.5f, 14.5f, 2.6f, 4.4f), 1.4f, 1)
        .Flat(Stuff.White[6], Disc(11.4f, 11, 1.4f)).Outlined();

    /// <summary>
    /// A null soup gives the finished, outlined empty bowl. With soup the tile comes back without
    /// an outline, because the caller still has toppings to add.
    /// </summary>
    private static Tile Bowl(Ramp? soup)
    {
        // The disc is cut at y = 14 to leave its lower half, and the foot reaches y = 28.4, or 1.4
        // below it. The rim and the dark hollow then cover the straight cut.
        Tile tile = Tile.Sprite().Form(Stuff.Wood, Disc(16, 14, 13).And(Box(0, 14, 32, 18)).Or(Box(11, 25, 10, 3.4f)), 4, 2)
            .Form(Stuff.Wood, Oval(16, 14, 13, 5.4f), 1.4f, 1.4f, 4.4f)
            .Flat(Stuff.Wood[0], Oval(16, 14, 10.8f, 3.6f));
        // The soup's upper edge lies at y = 11.4 and that of the hollow at 10.4, so a pixel of
        // dark inner wall stays visible behind it.
        if (soup is not null)
            tile.Form(soup, Oval(16, 14.6f, 10.6f, 3.2f), 1.4f, 1.2f, 3.6f, false);
        return soup == null ? tile.Outlined() : tile;
    }
}
