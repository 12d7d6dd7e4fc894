/*
 * Draws the 32 by 32 pictures of torches, dust trails, repeaters, comparators, the lever, tripwire
 * parts and daylight detectors. Add files them by name with a method that draws them, and some of
 * those calls first ask the book for a slab or plank picture. The drawing methods share the ramps
 * at the top and paint with text stamps, in which a digit picks a tone and a dot leaves the texel
 * as it was. Later strokes cover earlier ones, so their order within a method matters.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>
/// Torches, wires, switches and machines. Of the small parts the game cuts out fixed pieces: torches of machines lie in
/// columns 12 to 19 and are ten rows high, sticks stand in columns 14 to 17, tops of plates reach the lower edge.
/// </summary>
public static class CircuitTiles
{
    private static readonly Ramp Stick = Ramp.Of(0x86643E, 0.9f);
    private static readonly Ramp Flame = new(Rgba.Hex(0xC2521E), Rgba.Hex(0xE0751E), Rgba.Hex(0xF29A24), Rgba.Hex(0xFBBF36), Rgba.Hex(0xFFDD62),
        Rgba.Hex(0xFFF0A4), Rgba.Hex(0xFFFCE0));
    public static readonly Ramp Ember = new(Rgba.Hex(0x9C1212), Rgba.Hex(0xC41C16), Rgba.Hex(0xE4301E), Rgba.Hex(0xF8502E), Rgba.Hex(0xFF7E54),
        Rgba.Hex(0xFFB08A), Rgba.Hex(0xFFE0CC));
    private static readonly Ramp Dull = Ramp.Of(0x5E1E1A, 0.9f);
    private static readonly Ramp Stone = StoneTiles.Grey;
    private static readonly Ramp Iron = Ramp.Of(0x4E5054, 0.9f);
    private static readonly Ramp Grey = Ramp.Grey(196, 18);

    public static void Add(PictureBook book)
    {
        book.Add("torch", () => Torch(Flame, true));
        book.Add("redstone_torch_on", () => Torch(Ember, true));
        book.Add("redstone_torch_off", () => Torch(Dull, false));
        book.Add("comparator_torch_on", () => SmallTorch(Ember));
        book.Add("comparator_torch_off", () => SmallTorch(Dull));
        book.Add("redstone_wire_cross", () => Dust(true));
        book.Add("redstone_wire_line", () => Dust(false));
        // Off and on states run the same two drawing methods and differ in the ramp alone, so
        // their shapes cannot drift apart.
        foreach ((string name, Ramp trace) in new[] { ("unpowered_", Dull), ("powered_", Ember) })
        {
            book.Add(name + "repeater", () => Repeater(book["stoneslab_top"], trace));
            book.Add(name + "comparator", () => Comparator(book["stoneslab_top"], trace));
        }
        book.Add("lever", Lever);
        book.Add("Tripwire", Tripwire);
        book.Add("TripwireHook", TripwireHook);
        book.Add("daylight_detector_bottom", () => Casing(book["wood_darkoak"]));
        book.Add("daylight_detector_top", () => Cells(book["wood"], WoodTiles.All[0].Plank, Ramp.Of(0xE2C88A, 0.9f)));
        book.Add("daylight_detector_top_inverted", () => Cells(book["wood"], WoodTiles.All[0].Plank, Ramp.Of(0x6F86B0, 0.9f)));
    }

    /// <summary>
    /// The flame's nine rows, 12 to 20, go over the first five rows of the stick, which shows where
    /// the flame has dots. The unlit head sits in rows 12 to 15 instead, with row 16 darkened
    /// beneath it.
    /// </summary>
    private static Tile Torch(Ramp head, bool lit)
    {
        Tile tile = Tile.Sprite();
        for (int y = 16; y < 32; y++)
            tile.Stamp(14, y, Stick, y % 6 == 2 ? "5531" : y % 6 == 5 ? "4321" : "5431");
        if (!lit)
            return tile.Stamp(14, 12, head, "4432\n4432\n3321\n2211").Stamp(14, 16, Stick, "1000");
        // Hands and slots show the lower twenty rows only.
        return tile.Stamp(14, 21, Stick, "1000").Stamp(13, 12, head, """
            ..1...
            ..21..
            .132..
            .2431.
            124421
            235532
            246642
            136631
            .2442.
            """);
    }

    /// <summary>
    /// The head in rows 22 to 25 and the stick in rows 26 to 31 together fill the ten rows cut out
    /// for machines.
    /// </summary>
    private static Tile SmallTorch(Ramp head)
    {
        Tile tile = Tile.Sprite();
        for (int y = 26; y < 32; y++)
            tile.Stamp(14, y, Stick, y == 26 ? "2110" : "5431");
        return tile.Stamp(14, 22, head, "4554\n5664\n5653\n3442");
    }

    /// <summary>A trail of dust; a crossing has arms to all edges and a heap in the middle.</summary>
    private static Tile Dust(bool cross)
    {
        // Rolled only for texels that miss the trail but lie within 6 of it, so changing the
        // thresholds below moves the loose specks too.
        var dice = new Dice(cross ? 211 : 212);
        Tile tile = Tile.Sprite();
        for (int y = 0; y < 32; y++)
        {
            for (int x = 0; x < 32; x++)
            {
                float dx = MathF.Abs(x - 15.5f), dy = MathF.Abs(y - 15.5f);
                // The distance from the nearest arm. In a crossing the heap counts as well: at dx
                // 3.5 and dy 2.5 the middle is 4.3 away, under 4.5, so the result is 0 and not
                // 2.5. A line measures dx alone and so runs from top to bottom.
                float off = cross ? MathF.Min(MathF.Min(dx, dy), MathF.Max(0, MathF.Sqrt(dx * dx + dy * dy) - 4.5f)) : dx;
                float grain = Dice.At(213, x / 2, y / 2);
                if (off < 2.2f || off < 4.4f && grain > 0.55f)
                    tile[x, y] = Grey[(off < 1.2f ? 4.4f : 3) + grain * 1.8f - 0.8f];
                else if (off < 6 && dice.Chance(0.05f))
                    tile[x, y] = Grey[2];
            }
        }

        return tile;
    }

    /// <summary>
    /// The arrowhead is stamped last, over rows 3 to 6 of the strip, and points towards the far
    /// torch.
    /// </summary>
    private static Tile Repeater(Tile slab, Ramp trace)
    {
        slab = slab.Copy(false);
        // The input lies at the lower edge, the far torch at the upper one. The slab's sides show the lowest rows.
        for (int y = 3; y < 28; y++)
            slab.Stamp(13, y, trace, y is 3 or 27 ? ".2222" : "024320");
        return slab.Stamp(11, 3, trace, "....44....\n...4443...\n..444333..\n.44443332.");
    }

    private static Tile Comparator(Tile slab, Ramp trace)
    {
        slab = slab.Copy(false);
        // Two strokes part from column 14 in whole steps: i of 3 moves them by 1, 8 by 3 and 16 by
        // 6. They end in row 22, where the bar below closes the triangle.
        for (int i = 0; i <= 16; i++)
        {
            int y = 6 + i, half = i * 6 / 16;
            slab.Stamp(14 - half, y, trace, "0430").Stamp(14 + half, y, trace, "0430");
        }
        return slab.Rect(7, 23, 18, 1, trace[0]).Rect(7, 24, 18, 1, trace[4]).Rect(7, 25, 18, 1, trace[3]).Rect(7, 26, 18, 1, trace[0]);
    }

    private static Tile Lever()
    {
        Tile tile = Tile.Sprite().Rect(9, 27, 14, 5, Stone[3]).Rect(9, 27, 14, 1, Stone[5]).Rect(9, 31, 14, 1, Stone[1]).Rect(22, 28, 1, 3, Stone[1]);
        for (int y = 12; y < 32; y++)
            tile.Stamp(14, y, Stick, y < 16 ? "6553" : y == 16 ? "1100" : "5431");
        return tile;
    }

    private static Tile Tripwire()
    {
        // Two strips of four rows are cut out. A light and a dark strand, twisted, show on any ground.
        var (light, dark) = (Ramp.Of(0xFFF2C8, 0.5f), Ramp.Of(0x6A4420, 0.5f));
        var tile = new Tile();
        // Because of y % 4, rows 16 to 19 repeat rows 12 to 15, so both strips match. The dark
        // strand moves one column left per row: columns 6 and 7 in row 12, 5 and 6 in row 13. Its
        // period of 8 divides 32, so the wire runs on across the tile's edge.
        for (int y = 12; y < 20; y++)
        {
            for (int x = 0; x < 32; x++)
                tile[x, y] = (x + y % 4) % 8 < 6 ? light[4] : dark[2];
        }

        return tile;
    }

    private static Tile TripwireHook()
    {
        Tile tile = Tile.Sprite();
        // The ring, the end of the arm, the arm.
        tile.Rect(10, 6, 12, 12, Iron[4]).Rect(10, 6, 12, 1, Iron[6]).Rect(10, 6, 1, 12, Iron[6]).Rect(10, 17, 12, 1, Iron[1]).Rect(21, 6, 1, 12, Iron[1]);
        // The hole is cleared after the squares around it are filled; the other way round they
        // would cover it.
        tile.Rect(13, 9, 6, 6, Iron[1]).Rect(14, 10, 4, 4, Rgba.Clear);
        for (int y = 18; y < 32; y++)
            tile.Stamp(14, y, Stick, y < 22 ? "6553" : y == 22 ? "1100" : "5431");
        return tile;
    }

    private static Tile Casing(Tile planks) => MasonryTiles.Bevel(planks.Copy(false), WoodTiles.All[5].Plank);

    private static Tile Cells(Tile planks, Ramp wood, Ramp glass)
    {
        Tile tile = MasonryTiles.Bevel(planks.Copy(false), wood);
        // Panes six wide at a step of 7 start at 2, 9, 16 and 23, which leaves one texel of wood
        // between neighbours.
        for (int j = 0; j < 4; j++)
        {
            for (int i = 0; i < 4; i++)
                tile.Stamp(2 + i * 7, 2 + j * 7, glass, "111111\n165441\n154431\n144331\n143325\n115555", wood);
        }

        return tile;
    }
}
