using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>
/// Torches, wires, switches and machines. Of the small parts the game cuts out fixed pieces: torches of machines lie in
/// columns 12 to 19 and are ten rows high, sticks stand in columns 14 to 17, tops of plates reach the lower edge.
/// </summary>
public static class CircuitTiles
{
    private static readonly Ramp Stick = Ramp.Of(0x86643E, 0.9f);
    private static readonly Ramp Flame = new(Rgba.Hex(0xC2521E), Rgba.Hex(0xE0751E), Rgba.Hex(0xF29A24), Rgba.Hex(0xFBBF36), Rgba.Hex(0xFFDD62), Rgba.Hex(0xFFF0A4), Rgba.Hex(0xFFFCE0));
    private static readonly Ramp Red = MineralTiles.Redstone;
    private static readonly Ramp Ember = new(Rgba.Hex(0x9C1212), Rgba.Hex(0xC41C16), Rgba.Hex(0xE4301E), Rgba.Hex(0xF8502E), Rgba.Hex(0xFF7E54), Rgba.Hex(0xFFB08A), Rgba.Hex(0xFFE0CC));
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
        book.Add("dispenser_top", () => MasonryTiles.Bevel(book["Stone"].Copy(false), Stone));
        book.Add("dropper_top", () => Plate(book["dispenser_top"]));
        book.Add("dispenser_front", () => Mouth(book["dispenser_top"], true));
        book.Add("dropper_front", () => Mouth(book["dispenser_top"], false));
        book.Add("Hopper", HopperUnderside);
        book.Add("HopperSide", () => Casting(301));
        book.Add("HopperItem", HopperItem);
        book.Add("tnt_side", TntSide);
        book.Add("tnt_top", () => Sticks(true));
        book.Add("tnt_bottom", () => Sticks(false));
        book.Add("music_block", () => Resonator(book["wood_jungle"]));
        book.Add("jukebox_top", () => Jukebox(book["music_block"]));
    }

    private static Tile Torch(Ramp head, bool lit)
    {
        Tile tile = Tile.Sprite();
        for (int y = 16; y < 32; y++) tile.Stamp(14, y, Stick, y % 6 == 2 ? "5531" : y % 6 == 5 ? "4321" : "5431");
        return tile.Stamp(14, 12, head, lit ? "4653\n5664\n4653\n3542" : "4432\n4432\n3321\n2211").Stamp(14, 16, Stick, "1000");
    }

    private static Tile SmallTorch(Ramp head)
    {
        Tile tile = Tile.Sprite();
        for (int y = 26; y < 32; y++) tile.Stamp(14, y, Stick, y == 26 ? "2110" : "5431");
        return tile.Stamp(14, 22, head, "4554\n5664\n5653\n3442");
    }

    /// <summary>A trail of dust; a crossing has arms to all edges and a heap in the middle.</summary>
    private static Tile Dust(bool cross)
    {
        var dice = new Dice(cross ? 211 : 212);
        Tile tile = Tile.Sprite();
        for (int y = 0; y < 32; y++)
            for (int x = 0; x < 32; x++)
            {
                float dx = MathF.Abs(x - 15.5f), dy = MathF.Abs(y - 15.5f);
                float off = cross ? MathF.Min(MathF.Min(dx, dy), MathF.Max(0, MathF.Sqrt(dx * dx + dy * dy) - 4.5f)) : dx;
                float grain = Dice.At(213, x / 2, y / 2);
                if (off < 2.2f || off < 4.4f && grain > 0.55f) tile[x, y] = Grey[(off < 1.2f ? 4.4f : 3) + grain * 1.8f - 0.8f];
                else if (off < 6 && dice.Chance(0.05f)) tile[x, y] = Grey[2];
            }
        return tile;
    }

    private static Tile Repeater(Tile slab, Ramp trace)
    {
        slab = slab.Copy(false);
        // The input lies at the lower edge, the far torch at the upper one.
        for (int y = 3; y < 29; y++) slab.Stamp(13, y, trace, y is 3 or 28 ? ".2222" : "024320");
        return slab.Stamp(11, 3, trace, "....44....\n...4443...\n..444333..\n.44443332.");
    }

    private static Tile Comparator(Tile slab, Ramp trace)
    {
        slab = slab.Copy(false);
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
        for (int y = 12; y < 32; y++) tile.Stamp(14, y, Stick, y < 16 ? "6553" : y == 16 ? "1100" : "5431");
        return tile;
    }

    private static Tile Tripwire()
    {
        Ramp thread = Ramp.Of(0xD8D6CE, 0.8f);
        var tile = new Tile();
        for (int x = 0; x < 32; x++)
        {
            int wave = x % 8 < 4 ? 0 : 1;
            tile[x, 14 + wave] = thread[5];
            tile[x, 15 + wave] = thread[x % 4 == 0 ? 1 : 3];
            tile[x, 16 + wave] = thread[1];
        }
        return tile;
    }

    private static Tile TripwireHook()
    {
        Tile tile = Tile.Sprite();
        // The ring, the end of the arm, the arm.
        tile.Rect(10, 6, 12, 12, Iron[4]).Rect(10, 6, 12, 1, Iron[6]).Rect(10, 6, 1, 12, Iron[6]).Rect(10, 17, 12, 1, Iron[1]).Rect(21, 6, 1, 12, Iron[1]);
        tile.Rect(13, 9, 6, 6, Iron[1]).Rect(14, 10, 4, 4, Rgba.Clear);
        for (int y = 18; y < 32; y++) tile.Stamp(14, y, Stick, y < 22 ? "6553" : y == 22 ? "1100" : "5431");
        return tile;
    }

    private static Tile Casing(Tile planks) => MasonryTiles.Bevel(planks.Copy(false), WoodTiles.All[5].Plank);

    private static Tile Cells(Tile planks, Ramp wood, Ramp glass)
    {
        Tile tile = MasonryTiles.Bevel(planks.Copy(false), wood);
        for (int j = 0; j < 4; j++)
            for (int i = 0; i < 4; i++)
                tile.Stamp(2 + i * 7, 2 + j * 7, glass, "111111\n165441\n154431\n144331\n143325\n115555", wood);
        return tile;
    }

    private static Tile Observer(Tile cobble, string mark)
    {
        Ramp dark = Ramp.Of(0x6C6B69, 0.85f);
        Tile tile = MasonryTiles.Bevel(cobble.Copy(false).Map(c => c.Mix(dark[2], 0.35f)), dark, 5, 0);
        foreach ((int x, int y) in new[] { (2, 2), (27, 2), (2, 27), (27, 27) }) tile.Stamp(x, y, Stone, "555\n543\n531");
        return tile.Stamp(8, 11, Stone.Shift(1), mark);
    }

    /// <summary>A face that looks out: two lenses and a grille.</summary>
    private static Tile Watcher(Tile side, Ramp lens)
    {
        side = side.Copy(false).Rect(4, 6, 24, 20, Stone[4]).Rect(4, 6, 24, 1, Stone[6]).Rect(4, 25, 24, 1, Stone[1]).Rect(27, 6, 1, 20, Stone[1]);
        foreach (int x in new[] { 6, 19 }) side.Stamp(x, 9, lens, "0000000\n0565430\n0654320\n0543210\n0000000");
        for (int i = 0; i < 4; i++) side.Rect(9 + i * 4, 18, 2, 5, Iron[0]).Rect(11 + i * 4, 18, 1, 5, Stone[5]);
        return side;
    }

    private static Tile Plate(Tile top)
    {
        MasonryTiles.Groove(top, Stone, 5, 5, 21, 21);
        return top;
    }

    private static Tile Mouth(Tile front, bool round)
    {
        front = front.Copy(false);
        if (!round)
        {
            MasonryTiles.Groove(front, Stone, 5, 5, 21, 21);
            return front.Rect(10, 11, 12, 10, Iron[0]).Rect(10, 10, 12, 1, Stone[0]).Rect(10, 21, 12, 1, Stone[6]).Rect(9, 11, 1, 10, Stone[1]).Rect(22, 11, 1, 10, Stone[5]);
        }
        front.Ball(Stone.Shift(1), 15.5f, 16.5f, 10);
        for (int y = 6; y < 28; y++)
            for (int x = 5; x < 27; x++)
            {
                float dx = x - 15.5f, dy = y - 16.5f, d = MathF.Sqrt(dx * dx + dy * dy);
                if (d < 6.4f) front[x, y] = d > 5.2f ? Stone[dx + dy < 0 ? 0 : 5] : Iron[dy < -1 ? 0 : 1];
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
        void Box(int x, int y, int w, int h) => tile.Rect(x, y, w, h, Iron[3]).Rect(x, y, w, 1, Iron[6]).Rect(x, y, 2, h, Iron[5]).Rect(x + w - 2, y, 2, h, Iron[1]).Rect(x, y + h - 1, w, 1, Iron[0]);
        Box(13, 22, 6, 8);
        Box(8, 15, 16, 8);
        Box(3, 4, 26, 12);
        return tile.Rect(5, 5, 22, 3, Iron[0]).Rect(5, 7, 22, 1, Iron[2]);
    }

    private static Tile TntSide()
    {
        Ramp paper = Ramp.Of(0xCE3A2C, 0.9f), label = Ramp.Of(0xE9E1CF, 0.6f), ink = Ramp.Of(0x3A2C2A, 0.8f);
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
        return tile.Stamp(6, 12, ink, letters);
    }

    private static Tile Sticks(bool fuse)
    {
        Ramp paper = Ramp.Of(0xCE3A2C, 0.9f), core = Ramp.Of(0xB08A5A, 0.8f);
        Tile tile = new Tile().Fill(paper[0]);
        for (int j = 0; j < 4; j++)
            for (int i = 0; i < 4; i++)
                tile.Stamp(i * 8, j * 8, paper, ".155541.\n15544431\n554ccc43\n54ccbb32\n54cbba32\n43cbaa21\n13322211\n.111111.", core);
        if (!fuse) return tile;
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
        box = box.Copy(false).Rect(5, 5, 22, 22, WoodTiles.All[3].Plank[1]);
        box.Each((x, y, c) =>
        {
            float dx = x - 15.5f, dy = y - 15.5f, d = MathF.Sqrt(dx * dx + dy * dy);
            return d > 10.5f ? c : d < 1.2f ? disc[0] : d < 3.8f ? Ramp.Of(0xD29A34, 0.9f)[dx + dy < 0 ? 4 : 2] : disc[(int)d % 2 + (dx * dy < -8 ? 4 : 2)];
        });
        return box.Rect(24, 6, 2, 9, Stone[5]).Rect(22, 14, 3, 2, Stone[4]);
    }
}
