/*
 * Draws flowers and small mushrooms as sprites on a clear ground. Most flowers start from Stem,
 * which gives the stalk and two leaves, and then stamp a head of text art over its upper end;
 * Bluets and Mushroom build their own stalks. In the art, digits take steps of the first ramp and
 * letters take colours of the second, so art with letters needs both. Add registers the drawings
 * with the book, which runs them later.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks.Plants;

/// <summary>Flowers and mushrooms: a stalk, a few leaves, and a head that tells them apart from afar.</summary>
public static class FlowerTiles
{
    /// <summary>
    /// Shared with GardenTiles, so a change here recolours the saplings' neighbours there too:
    /// stalks and leaves of crops and tall flowers.
    /// </summary>
    public static readonly Ramp Green = Ramp.Of(0x4F8A34, 1f);
    private static readonly Ramp Yellow = Ramp.Of(0xF2C62E, 1f);
    private static readonly Ramp Red = Ramp.Of(0xD2322A, 1f);
    private static readonly Ramp Blue = Ramp.Of(0x3FA4DC, 1f);
    private static readonly Ramp Purple = Ramp.Of(0xA864CC, 1f);
    private static readonly Ramp White = Ramp.Of(0xE4E6E8, 0.7f);
    private static readonly Ramp Orange = Ramp.Of(0xEC8426, 1f);
    private static readonly Ramp Pink = Ramp.Of(0xEE9CBE, 0.9f);
    private static readonly Ramp Black = Ramp.Of(0x3A2A34, 1f);

    /// <summary>
    /// One shape for four tulips, which differ only by the ramp passed with it. Its eight rows
    /// start at row 6 and end on row 13, just where their stalk begins.
    /// </summary>
    private const string Tulip = """
        5..44..3
        55.44.33
        55444433
        55544332
        55544332
        55544332
        .5443321
        ..44321.
        """;

    public static void Add(PictureBook book)
    {
        // The head covers rows 8 to 15 and the stalk stops at row 14, so the two overlap. Keep
        // such an overlap when moving a head or changing the second argument of Stem.
        book.Add("flower", () => Stem(15, 14).Stamp(11, 8, Yellow, """
            ..55.55...
            .55655544.
            5565655443
            .566655443
            5655555432
            .555454432
            ..5444321.
            ...32.21..
            """));
        // The letters a and b form the dark heart and come from Black, the last argument.
        book.Add("poppy", () => Stem(15, 13).Stamp(10, 6, Red, """
            ...5555....
            ..555444...
            .5544444433
            55444aa4433
            5444abba432
            5433abba332
            .4332aa3321
            ..3322222..
            ...2211....
            """, Black));
        // The second stamp adds a side bud. Its art has digits only, so it needs no second ramp.
        book.Add("blue_orchid", () => Stem(15, 12).Stamp(8, 5, Blue, """
            .55....44.
            5544..4443
            .54444433.
            ..54ff43..
            .544ff433.
            54433.4332
            443....332
            .2......2.
            """, Yellow).Stamp(17, 14, Blue, ".54.\n5443\n.32."));
        book.Add("allium", () => Stem(15, 13).Stamp(10, 3, Purple, """
            ...5.545...
            ..55554443.
            .5565455443
            55655444432
            .5554544332
            55445443322
            .4544433322
            .3443433221
            ..33232221.
            ...2.212...
            """));
        book.Add("azure_bluet", Bluets);
        book.Add("red_tulip", () => Stem(15, 13).Stamp(12, 6, Red, Tulip));
        book.Add("orange_tulip", () => Stem(15, 13).Stamp(12, 6, Orange, Tulip));
        book.Add("white_tulip", () => Stem(15, 13).Stamp(12, 6, White, Tulip));
        book.Add("pink_tulip", () => Stem(15, 13).Stamp(12, 6, Pink, Tulip));
        book.Add("oxeye_daisy", () => Stem(15, 14).Stamp(10, 5, White, """
            ...55.44...
            .5.55.44.4.
            555.5544433
            .555eff443.
            ..45fffe4..
            5544effd332
            5543.ed.332
            ..443.33.2.
            .44.43.322.
            ....42.....
            """, Yellow));
        book.Add("brown_mushroom", () => Mushroom(Ramp.Of(0xA07850, 0.9f), """
            ...55544...
            .555444433.
            55444444332
            44444333322
            .2221112211
            """));
        // White supplies the letters e and f, the spots on the cap; the brown mushroom has none
        // and leaves that ramp out.
        book.Add("red_mushroom", () => Mushroom(Ramp.Of(0xC8302A, 1f), """
            ...5ff54...
            ..55fe4443.
            .5544444ff.
            5ff4444fee3
            5ee44443ee2
            44444f43322
            .222111221.
            """, White));
    }

    /// <summary>A stalk with a pair of leaves at its foot; the head is stamped over its upper end.</summary>
    public static Tile Stem(int x, int top) => Tile.Sprite()
        .Leaf(Green, x - 0.5f, 29, 140, 9, 4).Leaf(Green, x + 2, 30, 42, 8.5f, 4)
        .Stalk(Green, x, 31, x, top).Rimmed(0.85f);

    private static Tile Bluets()
    {
        // Stalks come first, then leaves, then heads, in separate loops, so no stalk can run
        // across a flower drawn before it. A stalk ends at x + 2, y + 3, right under the middle of
        // the 5 by 5 head, where a dot in the art lets its tip show.
        Tile tile = Tile.Sprite();
        (int X, int Y)[] heads = [(6, 14), (14, 8), (21, 13), (10, 19), (18, 19)];
        foreach ((int x, int y) in heads)
            tile.Stalk(Green, 15, 31, x + 2, y + 3, 1);
        tile.Leaf(Green, 14, 30, 145, 8, 3.5f).Leaf(Green, 17, 30, 35, 8, 3.5f);
        foreach ((int x, int y) in heads)
            tile.Stamp(x, y, White, ".55.4\n55.44\n.5f4.\n54.33\n.4.3.", Yellow);
        return tile;
    }

    private static Tile Mushroom(Ramp cap, string art, Ramp? spots = null)
    {
        Ramp stem = Ramp.Of(0xD9CDB4, 0.7f);
        // Counting line breaks puts the last row of the cap on row 25 whatever its height: five
        // rows hold 4 breaks, so top is 22 and the cap fills rows 21 to 25. The stalk starts at
        // row 24 and is covered there. A line break at the end of the art would lift the cap by
        // one row.
        int top = 26 - art.Count(c => c == '\n');
        // Three strips from light to dark round the stalk, and a wider foot painted over its last
        // two rows. The cap is stamped last to hide the upper end.
        return Tile.Sprite().Rect(14, 24, 2, 8, stem[5]).Rect(16, 24, 2, 8, stem[3]).Rect(18, 24, 1, 8, stem[1])
            .Rect(13, 30, 7, 2, stem[2]).Stamp(11, top - 1, cap, art, spots);
    }
}
