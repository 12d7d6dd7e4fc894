/*
 * Registers a drawing function for each wooden part of each kind of wood, then the stone and iron
 * parts, the ladder and the bookshelf. The functions take their planks or stone from the same book
 * by name and build the picture in layers: material, frame, then panels, windows and fittings.
 * Later layers overwrite earlier ones, so the order of the calls matters. Doors are drawn whole at
 * 32 × 64 and then cut into two tiles. High steps of a Ramp serve as the lit side, mostly left and
 * top, and low steps as shade.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>
/// Doors, hatches, fences, gates, buttons, ladders and shelves. The game cuts the narrow sides of doors and hatches
/// from the left and lower edge of their pictures, so those are plain wood.
/// </summary>
public static class CarpentryTiles
{
    private static readonly Ramp Steel = Ramp.Of(0x9A9CA0, 0.9f);
    private static readonly Ramp Brass = Ramp.Of(0xD9B04C, 1f);
    private static readonly Ramp Leather = Ramp.Of(0x9A4432, 0.9f);

    public static void Add(PictureBook book)
    {
        // The wood with the empty suffix has names of its own: "doorwood_upper" and
        // "trapdoor_wood", where birch has "door_birch_upper" and "trapdoor_birch". It also gets
        // no wooden button here.
        foreach (WoodTiles.Wood wood in WoodTiles.All)
        {
            string planks = "wood" + wood.Suffix;
            string door = wood.Suffix == "" ? "doorwood" : "door" + wood.Suffix;
            // Each half draws the entire door and keeps 32 rows of it, so frame and ornaments meet
            // at the cut.
            book.Add(door + "_upper", () => Half(Door(book[planks], wood), 0));
            book.Add(door + "_lower", () => Half(Door(book[planks], wood), 32));
            book.Add("trapdoor" + (wood.Suffix == "" ? "_wood" : wood.Suffix), () => Hatch(book[planks], wood));
            book.Add("fence" + wood.Suffix, () => Fence(book[planks], wood.Plank));
            book.Add("fence_gate" + wood.Suffix, () => Gate(book[planks], wood.Plank));
            if (wood.Suffix != "")
                book.Add($"wood{wood.Suffix}_button", () => Button(book[planks], wood.Plank));
        }
        book.Add("stone_button", () => Button(book["Stone"], StoneTiles.Grey));
        book.Add("dooriron_upper", () => Half(IronDoor(), 0));
        book.Add("dooriron_lower", () => Half(IronDoor(), 32));
        book.Add("trapdoor_iron", IronHatch);
        book.Add("cobble_wall", () => Wall(book["cobble"]));
        book.Add("moss_stone_wall", () => Wall(book["moss_stone"]));
        book.Add("ladder", () => Ladder(WoodTiles.All[0].Plank));
        book.Add("bookshelf", () => Shelf(book["wood"], WoodTiles.All[0].Plank));
    }

    private static Tile Half(Tile door, int from) => new Tile().Each((x, y, _) => door[x, from + y]);

    /// <summary>Upright boards, 32 × 64, in a frame.</summary>
    private static Tile Boards(Tile planks, Ramp ramp)
    {
        Tile upright = planks.Turn();
        var door = Tile.Sprite(32, 64).Each((x, y, _) => upright[x, y]);
        return Edge(door, ramp, 4);
    }

    /// <summary>
    /// Lays a frame of the given width over the rim of a tile; pixels further in keep their colour.
    /// </summary>
    private static Tile Edge(Tile tile, Ramp ramp, int wide)
    {
        int w = tile.Width, h = tile.Height;
        return tile.Each((x, y, c) =>
        {
            // The distance to the nearest border, 0 on the rim itself. In a 32 × 64 door the pixel
            // (2, 10) has 2.
            int edge = Math.Min(Math.Min(x, w - 1 - x), Math.Min(y, h - 1 - y));
            if (edge >= wide)
                return c;
            // Where two sides meet, left and top win, so the upper right and lower left corners
            // are lit.
            bool lit = x == edge || y == edge, lying = y == edge || h - 1 - y == edge;
            // Dividing by 9 gives nine pixels in a row the same value, which makes streaks along
            // the rail or post. The 50 has the posts read other values than the rails.
            float grain = lying ? Dice.At(5, x / 9, y) : Dice.At(5, y / 9 + 50, x);
            // The rim is light at the left and top, and the innermost line is the other way round,
            // so the frame seems to stand out from what it surrounds.
            return edge == 0 ? ramp[lit ? 4 : 1] : edge == wide - 1 ? ramp[lit ? 1 : 5] : ramp[grain < 0.25f ? 2 : 3];
        });
    }

    /// <summary>
    /// Two nested outlines with opposite light: the outer one looks sunk, the inner one, two pixels
    /// further in, looks raised. It draws into the tile it is given.
    /// </summary>
    private static void Panel(Tile tile, Ramp ramp, int x, int y, int w, int h)
    {
        tile.Rect(x, y, w, 1, ramp[1]).Rect(x, y, 1, h, ramp[1]).Rect(x, y + h - 1, w, 1, ramp[5]).Rect(x + w - 1, y, 1, h, ramp[5]);
        tile.Rect(x + 2, y + 2, w - 4, 1, ramp[5])
            .Rect(x + 2, y + 2, 1, h - 4, ramp[5])
            .Rect(x + 2, y + h - 3, w - 4, 1, ramp[1])
            .Rect(x + w - 3, y + 2, 1, h - 4, ramp[1]);
    }

    /// <summary>
    /// The frame reaches one pixel beyond the given box on each side. The transparent pane comes
    /// last, as it has to cut through the frame's filling.
    /// </summary>
    private static void Window(Tile tile, Ramp ramp, int x, int y, int w, int h) => tile
        .Rect(x - 1, y - 1, w + 2, h + 2, ramp[1]).Rect(x - 1, y + h, w + 2, 1, ramp[5]).Rect(x, y, w, h, ramp[1].WithAlpha(0));

    /// <summary>
    /// An iron band four rows high that leaves the outermost columns free. The rivets sit on its
    /// two middle rows.
    /// </summary>
    private static void Band(Tile tile, int y)
    {
        tile.Rect(1, y, 30, 1, Steel[3]).Rect(1, y + 1, 30, 2, Steel[1]).Rect(1, y + 3, 30, 1, Steel[0]);
        foreach (int x in new[] { 5, 15, 26 })
            tile.Stamp(x, y + 1, Steel, "5\n2");
    }

    /// <summary>
    /// Row 32 is the first of the lower tile, so windows stay above it and the lower panels start
    /// at or below it.
    /// </summary>
    private static Tile Door(Tile planks, WoodTiles.Wood wood)
    {
        Ramp ramp = wood.Plank;
        Tile door = Boards(planks, ramp);
        switch (wood.Suffix)
        {
            case "":
                foreach (int y in new[] { 7, 18 })
                {
                    foreach (int x in new[] { 7, 18 })
                        Window(door, ramp, x, y, 7, 8);
                }

                foreach (int x in new[] { 6, 17 })
                    Panel(door, ramp, x, 32, 9, 24);
                break;
            case "_spruce":
                Band(door, 8);
                Band(door, 50);
                Window(door, ramp, 12, 18, 8, 6);
                // The bar comes after the window, which would otherwise clear it away.
                door.Rect(15, 18, 2, 6, Steel[2]);
                break;
            case "_birch":
                // The upper panel is 22 high to hold the two windows drawn into it afterwards; the
                // other two are 10 high.
                foreach (int y in new[] { 7, 35, 48 })
                    Panel(door, ramp, 6, y, 20, y == 7 ? 22 : 10);
                Window(door, ramp, 11, 12, 4, 12);
                Window(door, ramp, 17, 12, 4, 12);
                break;
            case "_jungle":
                // Twelve panes. The step is the pane plus two pixels of frame, 3 + 2 across and 5
                // + 2 down, so neighbouring frames touch without overlapping.
                for (int i = 0; i < 4; i++)
                {
                    for (int j = 0; j < 3; j++)
                        Window(door, ramp, 6 + i * 5, 7 + j * 7, 3, 5);
                }

                Panel(door, ramp, 6, 34, 20, 23);
                Panel(door, ramp, 11, 39, 10, 13);
                break;
            case "_acacia":
                foreach (int x in new[] { 8, 14, 20 })
                    Window(door, ramp, x, 8, 3, 18);
                foreach (int y in new[] { 33, 41, 49 })
                    Panel(door, ramp, 6, y, 20, 7);
                break;
            case "_darkoak":
                Panel(door, ramp, 6, 6, 20, 24);
                Panel(door, ramp, 6, 33, 20, 25);
                // The inner panels lie five pixels inside the outer ones on all sides, clear of
                // the three pixels that Panel's own lines take up.
                Panel(door, ramp, 11, 11, 10, 14);
                Panel(door, ramp, 11, 38, 10, 15);
                break;
            default:
                // Lozenges of the tree's own glowing wood.
                Ramp glow = wood.Bark.Mix(Ramp.Of(wood.Suffix == "_crimson" ? 0xF0663A : 0x58E0C0, 1f), 0.75f);
                foreach (int cy in new[] { 17, 46 })
                {
                    for (int k = 0; k < 9; k++)
                    {
                        // Half the width grows from 0 to 4 and shrinks again. At k = 4 the row is
                        // 10 wide, from column 11 to 20, the widest of nine rows of two pixels
                        // each.
                        int half = k < 5 ? k : 8 - k;
                        door.Rect(15 - half, cy - 8 + k * 2, half * 2 + 2, 2, k < 5 ? glow[4] : glow[2]);
                        // The filling leaves a rim two pixels wide at each side. The upper lozenge
                        // is cut through as a window, the lower one is filled with dark wood.
                        if (half > 1)
                            door.Rect(17 - half, cy - 8 + k * 2, half * 2 - 2, 2, cy == 17 && half > 1 ? ramp[1].WithAlpha(0) : ramp[1]);
                    }
                }

                break;
        }
        // The handle starts at row 33 and so falls wholly into the lower tile.
        return door.Stamp(26, 33, Brass, ".55.\n5643\n4432\n.21.");
    }

    private static Tile IronDoor()
    {
        // A lighter diagonal stripe, four pixels wide. As it repeats after 32, both halves of the
        // door carry it at the same place.
        Tile door = Edge(Tile.Sprite(32, 64).Each((x, y, _) => Steel[3.4f + ((x + y) % 32 is > 8 and < 13 ? 0.8f : 0)]), Steel, 4);
        Panel(door, Steel, 6, 33, 20, 24);
        for (int i = 0; i < 3; i++)
            Window(door, Steel, 8 + i * 6, 8, 4, 12);
        // The rivets at row 30 end at row 31, the last of the upper tile, so the cut goes through
        // none of them.
        foreach ((int x, int y) in new[] { (2, 2), (28, 2), (2, 30), (28, 30), (2, 60), (28, 60), (8, 24), (22, 24) })
            door.Stamp(x, y, Steel, "55\n51");
        return door.Stamp(25, 34, Steel, "0000\n0660\n0520\n0000");
    }

    private static Tile Hatch(Tile planks, WoodTiles.Wood wood)
    {
        Ramp ramp = wood.Plank;
        // Drawing changes the tile itself, so the hatch works on a copy and leaves the book's
        // planks as they are.
        Tile tile = Edge(planks.Copy(false), ramp, 6);
        switch (wood.Suffix)
        {
            case "" or "_acacia":
                foreach (int x in new[] { 8, 18 })
                {
                    foreach (int y in new[] { 8, 18 })
                        Window(tile, ramp, x, y, 6, 6);
                }

                break;
            case "_spruce" or "_darkoak":
                foreach (int y in new[] { 9, 18 })
                    tile.Rect(6, y, 20, 1, Steel[3]).Rect(6, y + 1, 20, 2, Steel[1]).Rect(6, y + 3, 20, 1, Steel[0]);
                break;
            case "_birch" or "_jungle":
                for (int i = 0; i < 4; i++)
                    Window(tile, ramp, 8 + i * 4, 8, 2, 16);
                break;
            default:
                // Fourteen rows of a lozenge; half runs from 0 to 6 and back. The hole is four
                // pixels narrower than the rim, so the first and last row have none.
                for (int k = 0; k < 14; k++)
                {
                    int half = k < 7 ? k : 13 - k;
                    tile.Rect(14 - half, 9 + k, half * 2 + 4, 1, ramp[k < 7 ? 1 : 5]).Rect(16 - half, 9 + k, half * 2, 1, ramp[1].WithAlpha(0));
                }
                break;
        }
        return tile;
    }

    private static Tile IronHatch()
    {
        Tile tile = Edge(Tile.Sprite().Each((x, y, _) => Steel[3.2f + ((x + y) % 32 is > 8 and < 13 ? 0.8f : 0)]), Steel, 6);
        for (int i = 0; i < 3; i++)
            Window(tile, Steel, 8 + i * 6, 9, 4, 14);
        foreach ((int x, int y) in new[] { (2, 2), (28, 2), (2, 28), (28, 28) })
            tile.Stamp(x, y, Steel, "66\n51");
        return tile;
    }

    /// <summary>
    /// Draws a piece of wood with lit left and top edges over whatever is there. Its longer side
    /// tells whether it lies or stands.
    /// </summary>
    private static void Beam(Tile tile, Tile planks, Ramp ramp, int x, int y, int w, int h)
    {
        for (int j = 0; j < h; j++)
        {
            // A lying beam follows the planks as they are. An upright one repeats their rows 1 to
            // 7, so its row 9 reads row 9 % 7 + 1 = 3.
            for (int i = 0; i < w; i++)
                tile[x + i, y + j] = j == 0 || i == 0 ? ramp[5] : j == h - 1 || i == w - 1 ? ramp[1] : planks[w > h ? i : i + 1, (w > h ? j : j % 7) + 1];
        }
    }

    /// <summary>
    /// The rails run the full width and so join those of the next tile. The posts come second and
    /// cover them; standing 16 apart, they keep an even distance across tiles.
    /// </summary>
    private static Tile Fence(Tile planks, Ramp ramp)
    {
        Tile tile = Tile.Sprite();
        foreach (int y in new[] { 8, 19 })
            Beam(tile, planks, ramp, 0, y, 32, 5);
        foreach (int x in new[] { 4, 20 })
            Beam(tile, planks, ramp, x, 2, 8, 29);
        return tile;
    }

    private static Tile Gate(Tile planks, Ramp ramp)
    {
        Tile tile = Tile.Sprite();
        foreach (int y in new[] { 9, 20 })
            Beam(tile, planks, ramp, 4, y, 24, 5);
        foreach (int x in new[] { 10, 17 })
            Beam(tile, planks, ramp, x, 9, 5, 16);
        // The outer posts come last and hide the ends of the rails, which reach one pixel under
        // each.
        foreach (int x in new[] { 0, 27 })
            Beam(tile, planks, ramp, x, 5, 5, 25);
        // The latch fills the two columns, 15 and 16, left open between the inner uprights.
        return tile.Stamp(15, 13, Brass, "54\n42");
    }

    private static Tile Button(Tile material, Ramp ramp)
    {
        Tile tile = Tile.Sprite();
        for (int j = 0; j < 16; j++)
        {
            // Three dark rows below and one dark column at the right give the button its
            // thickness.
            for (int i = 0; i < 26; i++)
                tile[3 + i, 8 + j] = j == 0 || i == 0 ? ramp[6] : j > 12 || i > 24 ? ramp[j == 15 ? 0 : 1] : material[i, j + 1];
        }

        return tile;
    }

    private static Tile Wall(Tile stone)
    {
        Tile tile = Tile.Sprite();
        for (int y = 8; y < 31; y++)
        {
            // The low wall is darkened to 0.9 inside, so that the pillar, whose inside keeps the
            // full colour of the stone, stands out in front.
            for (int x = 0; x < 32; x++)
                tile[x, y] = stone[x, y].Times(y == 8 ? 1.15f : y == 30 ? 0.7f : 0.9f);
        }

        for (int y = 1; y < 31; y++)
        {
            // The pillar's inside is read five rows further down, so its joints don't run on from
            // those of the wall behind it.
            for (int x = 9; x < 23; x++)
                tile[x, y] = x is 9 or 22 || y is 1 or 30 ? stone[x, y].Times(x == 9 || y == 1 ? 1.25f : 0.6f) : stone[x, y + 5];
        }

        return tile;
    }

    private static Tile Ladder(Ramp ramp)
    {
        var tile = new Tile();
        // Rungs eight rows apart divide the 32 rows evenly, so ladders placed above each other go
        // on without a break.
        foreach (int y in new[] { 3, 11, 19, 27 })
        {
            for (int x = 0; x < 32; x++)
                tile.Stamp(x, y, ramp, x % 7 == 3 ? "5\n3\n3\n1" : "5\n4\n2\n1");
        }

        // The side rails, five wide, come after the rungs and cover their ends.
        foreach (int x in new[] { 0, 27 })
        {
            // The first darker row falls on the second row of each rung: 4, 12, 20 and 28. The
            // other one, every eleven rows, breaks up the pattern.
            for (int y = 0; y < 32; y++)
                tile.Stamp(x, y, ramp, y % 8 == 4 ? "54211" : y % 11 == 7 ? "53331" : "54431");
        }

        return tile;
    }

    /// <summary>Two boards of books; no two neighbours are alike.</summary>
    private static Tile Shelf(Tile planks, Ramp ramp)
    {
        Ramp[] covers = [Leather, Ramp.Of(0x3E6A8A, 0.9f), Ramp.Of(0x5F7A38, 0.9f), Ramp.Of(0xB88A3A, 0.9f), Ramp.Of(0x6A4670, 0.9f), Ramp.Of(0xC9B894, 0.8f)];
        Ramp dark = Ramp.Of(0x3A2A1C, 0.7f);
        // Width, height and cover are drawn from one sequence, so an added or moved call changes
        // the books that follow it.
        var dice = new Dice(201);
        Tile tile = planks.Copy(false);
        foreach (int top in new[] { 3, 18 })
        {
            tile.Rect(1, top, 30, 11, dark[2]).Rect(1, top, 30, 1, dark[0]);
            int last = -1;
            for (int x = 1; x < 30;)
            {
                // The last book is cut to what is left up to column 30: at x = 29 it is 2 wide.
                int wide = Math.Min(dice.Int(3, 4), 31 - x), tall = dice.Int(7, 10), cover = dice.Int(0, covers.Length - 1);
                // A book that would match its left neighbour takes the next cover, and after the
                // last cover the first. With last at -1, the first book of a board is never
                // changed.
                if (cover == last)
                    cover = (cover + 1) % covers.Length;
                last = cover;
                Ramp c = covers[cover];
                for (int y = 0; y < tall; y++)
                {
                    // Books are built upwards from row top + 10. The dark right column goes before
                    // all else and parts a book from the next; then come the lit top and two
                    // bright bands.
                    for (int i = 0; i < wide; i++)
                        tile[x + i, top + 10 - y] = i == wide - 1 ? c[1] : y == tall - 1 ? c[5] : y == tall - 3 || y == 1 ? c[6] : c[i == 0 ? 4 : 3];
                }

                x += wide;
            }
            tile.Rect(0, top + 11, 32, 1, ramp[5]).Rect(0, top + 12, 32, 1, ramp[3]).Rect(0, top + 13, 32, 1, ramp[1]);
        }
        // The side walls come last, over the ends of the boards, which are drawn across the full
        // width.
        return tile.Rect(0, 0, 1, 32, ramp[4]).Rect(31, 0, 1, 32, ramp[1]);
    }
}
