/*
 * Paints observers, dispensers, droppers, hoppers, TNT, the music block and the jukebox. Add
 * registers the painters, and many of them fetch another picture from the book by name and draw on
 * it: cobble leads to observer_side and from there to both fronts and the back, and music_block
 * leads to jukebox_top. Renaming a picture therefore means changing its lookups too. Edges and cut
 * lines come from Bevel and Groove in MasonryTiles, which write into the tile they are given.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>Machines: what watches, throws, sorts, plays and blows up.</summary>
public static class MachineTiles
{
    private static readonly Ramp Red = MineralTiles.Redstone;
    private static readonly Ramp Ember = CircuitTiles.Ember;
    private static readonly Ramp Stone = StoneTiles.Grey;
    private static readonly Ramp Iron = Ramp.Of(0x4E5054, 0.9f);

    public static void Add(PictureBook book)
    {
        book.Add("observer_side", () => Observer(book["cobble"], ""));
        book.Add("observer_top", () => Observer(book["cobble"], """
            .......55.......
            ......5544......
            .....554444.....
            ....55444433....
            ...5544444433...
            ......4443......
            ......4443......
            ......4443......
            ......4443......
            ......3332......
            """));
        book.Add("observer_front", () => Watcher(book["observer_side"], Iron));
        book.Add("observer_front_powered", () => Watcher(book["observer_side"], Ember));
        book.Add("observer_back", () => book["observer_side"].Stamp(12, 12, Red, ".00000.\n0154310\n0544320\n0443210\n0432110\n0321110\n.00000."));
        // The book entry "Stone" is a picture, while the field Stone is the ramp that shades its
        // bevel.
        book.Add("dispenser_top", () => MasonryTiles.Bevel(book["Stone"].Copy(false), Stone));
        book.Add("dropper_top", () => Plate(book["dispenser_top"]));
        // Both fronts start from dispenser_top, not dropper_top, since Mouth cuts the dropper's
        // groove itself.
        book.Add("dispenser_front", () => Mouth(book["dispenser_top"], true));
        book.Add("dropper_front", () => Mouth(book["dispenser_top"], false));
        book.Add("Hopper", HopperUnderside);
        book.Add("HopperSide", () => Casting(301));
        book.Add("HopperItem", () => HopperItem().Outlined());
        book.Add("tnt_side", TntSide);
        book.Add("tnt_top", () => Sticks(true));
        book.Add("tnt_bottom", () => Sticks(false));
        book.Add("music_block", () => Resonator(book["wood_jungle"]));
        book.Add("jukebox_top", () => Jukebox(book["music_block"]));
    }

    private static Tile Observer(Tile cobble, string mark)
    {
        Ramp dark = Ramp.Of(0x6C6B69, 0.85f);
        // Mixing 35 percent of a dark shade into the cobble mutes it, so the rivets and the mark
        // stand out. The bevel must follow the mix, or its edge would be dulled as well.
        Tile tile = MasonryTiles.Bevel(cobble.Copy(false).Map(c => c.Mix(dark[2], 0.35f)), dark, 5, 0);
        foreach ((int x, int y) in new[] { (2, 2), (27, 2), (2, 27), (27, 27) })
            tile.Stamp(x, y, Stone, "555\n543\n531");
        return tile.Stamp(8, 11, Stone.Shift(1), mark);
    }

    /// <summary>A face that looks out: two lenses and a grille.</summary>
    private static Tile Watcher(Tile side, Ramp lens)
    {
        // The plate covers columns 4 to 27 and rows 6 to 25. Its dark right edge is drawn last and
        // so takes both right-hand corners.
        side = side.Copy(false).Rect(4, 6, 24, 20, Stone[4]).Rect(4, 6, 24, 1, Stone[6]).Rect(4, 25, 24, 1, Stone[1]).Rect(27, 6, 1, 20, Stone[1]);
        foreach (int x in new[] { 6, 19 })
            side.Stamp(x, 9, lens, "0000000\n0565430\n0654320\n0543210\n0000000");
        // Four slots, each two dark columns and one light bar, run from column 9 to 23 below the
        // lenses.
        for (int i = 0; i < 4; i++)
            side.Rect(9 + i * 4, 18, 2, 5, Iron[0]).Rect(11 + i * 4, 18, 1, 5, Stone[5]);
        return side;
    }

    private static Tile Plate(Tile top)
    {
        // The same groove as in the square branch of Mouth, so the dropper's top and front match;
        // change both together.
        MasonryTiles.Groove(top, Stone, 5, 5, 21, 21);
        return top;
    }

    private static Tile Mouth(Tile front, bool round)
    {
        front = front.Copy(false);
        if (!round)
        {
            MasonryTiles.Groove(front, Stone, 5, 5, 21, 21);
            // The hole fills columns 10 to 21 and rows 11 to 20. Its rims are dark above and left
            // and bright below and right, the reverse of a bevel, so it looks sunk.
            return front.Rect(10, 11, 12, 10, Iron[0])
                .Rect(10, 10, 12, 1, Stone[0])
                .Rect(10, 21, 12, 1, Stone[6])
                .Rect(9, 11, 1, 10, Stone[1])
                .Rect(22, 11, 1, 10, Stone[5]);
        }
        // The ball, of radius 10, is only the raised surround; the loop below cuts the opening
        // into it and must come after.
        front.Ball(Stone.Shift(1), 15.5f, 16.5f, 10);
        for (int y = 6; y < 28; y++)
        {
            for (int x = 5; x < 27; x++)
            {
                float dx = x - 15.5f, dy = y - 16.5f, d = MathF.Sqrt(dx * dx + dy * dy);
                // Inside 5.2 lies the dark hole, from there to 6.4 its rim. Pixel (15, 11) has dx
                // -0.5 and dy -5.5, so d is about 5.5 and the sum is negative: a dark rim pixel at
                // the upper left.
                if (d < 6.4f)
                    front[x, y] = d > 5.2f ? Stone[dx + dy < 0 ? 0 : 5] : Iron[dy < -1 ? 0 : 1];
            }
        }

        return front.Stamp(6, 5, Stone, "00000\n.5555").Stamp(21, 5, Stone, "00000\n5555.");
    }

    /// <summary>Cast iron: dark, a little rough, with a bevelled edge.</summary>
    public static Tile Casting(int seed)
    {
        Tile tile = StoneTiles.Paint(Field.Noise(seed, 6, 6).Plus(Field.Noise(seed + 1, 11, 11), 0.6f).Map(v => 3 + v * 0.8f).Steps(2), Iron);
        return MasonryTiles.Bevel(tile, Iron, 5, 1);
    }

    private static Tile HopperUnderside()
    {
        Tile tile = Casting(303).Copy(false);
        MasonryTiles.Groove(tile, Iron, 7, 7, 17, 17);
        return tile.Rect(11, 11, 10, 10, Iron[1]).Rect(11, 21, 10, 1, Iron[5]).Rect(21, 11, 1, 10, Iron[5]);
    }

    private static Tile HopperItem()
    {
        Tile tile = Tile.Sprite();
        // Later strips win at the corners: the sides cover the ends of the light top row, and the
        // dark bottom row covers the sides.
        void Box(int x, int y, int w, int h) => tile.Rect(x, y, w, h, Iron[3])
            .Rect(x, y, w, 1, Iron[6])
            .Rect(x, y, 2, h, Iron[5])
            .Rect(x + w - 2, y, 2, h, Iron[1])
            .Rect(x, y + h - 1, w, 1, Iron[0]);
        // Drawn from the spout upwards, each box overlapping the last by one row. The upper box's
        // dark lower edge thus covers the light top of the box below, at rows 22 and 15.
        Box(13, 22, 6, 8);
        Box(8, 15, 16, 8);
        Box(3, 4, 26, 12);
        // The opening is cut last, in rows 5 to 7, and row 7 is lightened again as its near edge.
        return tile.Rect(5, 5, 22, 3, Iron[0]).Rect(5, 7, 22, 1, Iron[2]);
    }

    private static Tile TntSide()
    {
        Ramp paper = Ramp.Of(0xCE3A2C, 0.9f), label = Ramp.Of(0xE9E1CF, 0.6f), ink = Ramp.Of(0x3A2C2A, 0.8f);
        // Shades across one stick, eight pixels wide, so four sticks fill the tile. The added row
        // shading stays within 0 to 6: the 5 becomes 6 at row 0, the 1 becomes 0 at rows 30 and
        // 31.
        int[] round = [1, 4, 5, 4, 4, 3, 2, 1];
        Tile tile = new Tile().Each((x, y, _) => paper[round[x % 8] - (y > 29 ? 1 : 0) + (y == 0 ? 1 : 0)]);
        tile.Rect(0, 10, 32, 12, label[4]).Rect(0, 10, 32, 1, label[6]).Rect(0, 21, 32, 1, label[1]).Rect(0, 9, 32, 1, paper[0]).Rect(0, 22, 32, 1, paper[0]);
        const string letters = """
            000000.00...00.000000
            000000.000..00.000000
            ..00...0000.00...00..
            ..00...00.0000...00..
            ..00...00..000...00..
            ..00...00...00...00..
            ..00...00...00...00..
            """;
        // The letters are 21 by 7 pixels and fill rows 12 to 18, inside the label's rows 10 to 21.
        return tile.Stamp(6, 12, ink, letters);
    }

    private static Tile Sticks(bool fuse)
    {
        Ramp paper = Ramp.Of(0xCE3A2C, 0.9f), core = Ramp.Of(0xB08A5A, 0.8f);
        // The darkest paper shade shows at the clear corners of each stick as the gap between
        // them.
        Tile tile = new Tile().Fill(paper[0]);
        for (int j = 0; j < 4; j++)
        {
            for (int i = 0; i < 4; i++)
                tile.Stamp(i * 8, j * 8, paper, ".155541.\n15544431\n554ccc43\n54ccbb32\n54cbba32\n43cbaa21\n13322211\n.111111.", core);
        }

        if (!fuse)
            return tile;
        // The fuse covers columns and rows 12 to 19, the middle of the tile, where four sticks
        // meet.
        return tile.Stamp(12, 12, Ramp.Of(0xE0DACB, 0.8f), "..5544..\n.554433.\n55400432\n54000032\n54000032\n43300221\n.433221.\n..2211..");
    }

    private static Tile Resonator(Tile planks)
    {
        Ramp wood = WoodTiles.All[3].Plank;
        Tile tile = MasonryTiles.Bevel(planks.Copy(false).Map(c => c.Times(0.82f)), wood.Shift(-1), 5, 0);
        MasonryTiles.Groove(tile, wood.Shift(-1), 4, 4, 23, 23);
        return tile.Stamp(11, 8, Ramp.Of(0x2E1E14, 0.8f), """
            ....333333
            ....333333
            ....33..33
            ....33..33
            ....33..33
            ....33..33
            ....33..33
            .3333.3333
            333333.333
            333333....
            .3333.....
            """);
    }

    private static Tile Jukebox(Tile box)
    {
        Ramp disc = Ramp.Of(0x2C2A30, 0.9f, 0);
        // The wooden field covers the note stamped on the music block before the disc goes on.
        box = box.Copy(false).Rect(5, 5, 22, 22, WoodTiles.All[3].Plank[1]);
        // The result is not used and the next calls work on box, so this relies on Each writing
        // into the tile itself.
        box.Each((x, y, c) =>
        {
            float dx = x - 15.5f, dy = y - 15.5f, d = MathF.Sqrt(dx * dx + dy * dy);
            // Beyond 10.5 the wood stays; inside come the grooves, the label up to 3.8 and the
            // hole up to 1.2. Grooves alternate with the whole part of d, and two opposite wedges
            // shine: dx 5.5 and dy -5.5 give -30.25 and d about 7.8, so shade 1 + 4 = 5.
            return d > 10.5f ? c : d < 1.2f ? disc[0] : d < 3.8f ? Ramp.Of(0xD29A34, 0.9f)[dx + dy < 0 ? 4 : 2] : disc[(int)d % 2 + (dx * dy < -8 ? 4 : 2)];
        });
        // The arm is drawn last because it reaches over the rim of the disc.
        return box.Rect(24, 6, 2, 9, Stone[5]).Rect(22, 14, 3, 2, Stone[4]);
    }
}
