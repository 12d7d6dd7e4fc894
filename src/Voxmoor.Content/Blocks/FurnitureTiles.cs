/*
 * Paints chests, furnaces, workbenches, the enchantment table, the spawner cage and the beacon.
 * Add files them by name, and many build on other pictures: chest fronts on chest sides, furnace
 * fronts on the furnace side, beacon items on glass, obsidian and the beacon's core. Framed gives
 * chests and the workbench top their shared border. In stamps, digits pick tones of the first ramp
 * and letters those of the second one passed at the end.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>What stands in a house: chests, ovens, benches, beds, pots and cakes.</summary>
public static class FurnitureTiles
{
    private static readonly Ramp Oak = WoodTiles.All[0].Plank;
    private static readonly Ramp Dark = Ramp.Of(0x6A4526, 0.85f);
    private static readonly Ramp Steel = Ramp.Of(0xB4B6BA, 0.9f);
    private static readonly Ramp Brass = Ramp.Of(0xE0B348, 1f);
    private static readonly Ramp Cloth = Ramp.Of(0xB6322E, 0.95f);
    private static readonly Ramp Stone = StoneTiles.Grey;

    private const string Lock = "000000\n065540\n054430\n051130\n051130\n054430\n043320\n000000";

    public static void Add(PictureBook book)
    {
        book.Add("chest_top", () => Lid(book["wood"], Oak, Dark));
        book.Add("chest_side", () => Box(book["wood"], Oak, Dark));
        // The lock covers columns 13 to 18 and rows 8 to 15, so it bridges the seam that Box draws
        // from row 10 to 14. Move one and the other has to follow.
        book.Add("chest_front", () => book["chest_side"].Stamp(13, 8, Steel, Lock));
        book.Add("TrappedChestFront", () => book["chest_side"].Stamp(13, 8, Cloth, Lock));
        Ramp violet = Ramp.Of(0x54406E, 0.9f);
        book.Add("private_chest_top", () => Lid(book["obsidian"], violet.Shift(-1), violet.Shift(1)));
        book.Add("private_chest_side", () => Box(book["obsidian"], violet.Shift(-1), violet.Shift(1)));
        // Two dots in the fourth row of this lock let the chest's side show through.
        book.Add("private_chest_front",
            () => book["private_chest_side"].Stamp(13, 8, Ramp.Of(0x3FC6A4, 1f), "000000\n065540\n054430\n0.11.0\n051130\n054430\n043320\n000000"));

        book.Add("furnace_side", () => MasonryTiles.Bevel(book["cobble"].Copy(false), Stone, 5, 0));
        book.Add("furnace_top", () => Hearth(book["stoneslab_top"]));
        book.Add("furnace_front", () => Oven(book["furnace_side"], false));
        book.Add("furnace_front_active", () => Oven(book["furnace_side"], true));
        book.Add("workbench_top", () => Grid(book["wood"]));
        book.Add("workbench_side", () => Bench(book["wood"], "saw"));
        book.Add("workbench_front", () => Bench(book["wood"], "hammer"));

        book.Add("enchantment_table_top", () => Altar());
        book.Add("enchantment_table_side", () => AltarSide(book["obsidian"]));
        book.Add("enchantment_table_bottom", () => MasonryTiles.Bevel(book["obsidian"].Copy(false), Ramp.Of(0x2A2138, 0.9f)));
        book.Add("mob_spawner", Cage);
        book.Add("beacon", () => Core());
        book.Add("beacon_side_item", () => Beacon(book["glass"], book["obsidian"], book["beacon"], true));
        book.Add("beacon_top_item", () => Beacon(book["glass"], book["obsidian"], book["beacon"], false));

    }

    private static Tile Lid(Tile planks, Ramp ramp, Ramp frame) => Framed(planks.Copy(false), ramp, frame);

    private static Tile Framed(Tile tile, Ramp ramp, Ramp frame) => tile.Each((x, y, c) =>
    {
        // Counts rings inwards from the nearest edge, 0 at the rim. A texel is lit if that edge is
        // the left or upper one: (0, 5) is, (31, 5) is not.
        int edge = Math.Min(Math.Min(x, 31 - x), Math.Min(y, 31 - y));
        bool lit = x == edge || y == edge;
        // The rim is light at the upper left and ring 3 is the reverse, so the frame stands up and
        // the panel lies sunk in it. Ring 4 adds the frame's shadow on the lit sides; from ring 5
        // inwards the tile stays as it was.
        return edge switch { 0 => frame[lit ? 4 : 1], 1 or 2 => frame[(x + y) % 9 == 0 ? 2 : 3], 3 => frame[lit ? 1 : 4], 4 => lit ? ramp[1] : c, _ => c };
    });

    private static Tile Box(Tile planks, Ramp ramp, Ramp frame)
    {
        Tile tile = Framed(planks.Copy(false), ramp, frame);
        // The seam between lid and body runs across the frame as well, so it has to be drawn after
        // Framed. Its last shadow row keeps to the panel, columns 4 to 27.
        return tile.Rect(0, 10, 32, 1, frame[5])
            .Rect(0, 11, 32, 1, frame[3])
            .Rect(0, 12, 32, 1, frame[0])
            .Rect(0, 13, 32, 1, frame[5])
            .Rect(4, 14, 24, 1, ramp[1]);
    }

    private static Tile Hearth(Tile slab)
    {
        MasonryTiles.Groove(slab, Stone, 3, 3, 25, 25);
        return slab;
    }

    private static Tile Oven(Tile side, bool burning)
    {
        side = side.Copy(false);
        Ramp dark = Ramp.Of(0x2E2A2A, 0.8f);
        side.Rect(6, 5, 20, 6, Stone[1]).Rect(7, 6, 18, 4, dark[2]).Rect(6, 11, 20, 1, Stone[5]);
        for (int x = 9; x < 24; x += 4)
            side.Rect(x, 6, 1, 4, Stone[2]);
        side.Rect(5, 15, 22, 14, Stone[1]).Rect(7, 15, 18, 1, Stone[0]).Rect(5, 29, 22, 1, Stone[5]).Rect(6, 16, 20, 12, dark[1]);
        // Filling the two upper corners rounds the mouth. This shows in the cold oven alone: the
        // fire has 20 by 12 texels without a dot and covers the whole opening.
        side[6, 16] = side[25, 16] = Stone[1];
        if (!burning)
            return side.Stamp(8, 25, dark.Shift(2), ".33...443...33..\n3443.43344.3443.\n4433444334443344");
        Ramp fire = new(Rgba.Hex(0x8A2A12), Rgba.Hex(0xC4461A), Rgba.Hex(0xE8701E), Rgba.Hex(0xF79A2A), Rgba.Hex(0xFFC648), Rgba.Hex(0xFFE682),
            Rgba.Hex(0xFFF8D0));
        return side.Stamp(6, 16, fire, """
            00000000000000000000
            00001000000001000000
            00012000010001200010
            01012100120012310120
            12123201231123311231
            12234312342234422342
            23345423453345533453
            34456534565445644564
            34566645666556655665
            45666656666666666665
            34565545654555665554
            23343334433343443332
            """);
    }

    private static Tile Grid(Tile planks)
    {
        Tile tile = Framed(planks.Copy(false), Oak, Dark);
        // A dark line with a light one beside it looks like a cut. Starting at 5 with a length of
        // 22, the cuts stop at the frame.
        foreach (int at in new[] { 10, 20 })
            tile.Rect(5, at, 22, 1, Dark[1]).Rect(5, at + 1, 22, 1, Oak[5]).Rect(at, 5, 1, 22, Dark[1]).Rect(at + 1, 5, 1, 22, Oak[5]);
        return tile;
    }

    private static Tile Bench(Tile planks, string tool)
    {
        Tile tile = planks.Copy(false);
        for (int y = 0; y < 32; y++)
        {
            foreach (int x in new[] { 0, 28 })
                tile.Stamp(x, y, Dark, "4321");
        }

        // Drawn after the legs, so that the table top lies across their upper ends.
        tile.Rect(0, 0, 32, 1, Dark[5]).Rect(0, 1, 32, 4, Dark[3]).Rect(0, 5, 32, 1, Dark[0]).Rect(0, 31, 32, 1, Dark[0]);
        // Any word other than "saw" gives the hammer and the tool beside it, without an error.
        return tool == "saw"
            ? tile.Stamp(6, 10, Steel, """
                aaaa................
                abbba55555555555555.
                ab.ba444444444444444
                ab.ba33333333333333.
                abbba2.2.2.2.2.2.2..
                aaaa................
                """, Dark).Stamp(8, 20, Steel, "5555554\n4......3\n4......3").Stamp(20, 20, Brass, "54\n43\n43\n43\n43\n.2")
            : tile.Stamp(7, 8, Steel, """
                ..55555.
                .5444443
                54444442
                .3333322
                ...ba...
                ...ba...
                ...ba...
                ...ba...
                ...ba...
                ...ba...
                ...ba...
                ...aa...
                """, Ramp.Of(0x9C7040, 0.9f)).Stamp(19, 8, Steel, """
                55...43
                544.432
                .54432.
                ..543..
                ..212..
                .bb.ba.
                .ba.ba.
                .ba.ba.
                .ba.ba.
                .aa.aa.
                """, Cloth);
    }

    private static Tile Altar()
    {
        Ramp gem = MineralTiles.Diamond;
        Tile tile = new Tile().Each((x, y, _) => Cloth[3.2f + (x % 4 == 0 || y % 4 == 0 ? -0.6f : 0.3f)]);
        MasonryTiles.Bevel(tile, Cloth, 5, 1);
        tile.Rect(3, 3, 26, 1, Brass[4]).Rect(3, 28, 26, 1, Brass[2]).Rect(3, 3, 1, 26, Brass[4]).Rect(28, 3, 1, 26, Brass[2]);
        // The gems follow the brass lines because they cover the corners where those meet.
        foreach ((int x, int y) in new[] { (1, 1), (27, 1), (1, 27), (27, 27) })
            tile.Stamp(x, y, gem, "5554\n5643\n5432\n4321");
        return tile.Stamp(9, 9, Ramp.Of(0x2A2138, 0.9f), """
            ......44......
            ....443344....
            ..4433333344..
            .443bb33bb334.
            .43b33bb33b33.
            4433b3333b3333
            433b33bb33b332
            433b33bb33b332
            4333b3333b3332
            .33b33bb33b32.
            .333bb33bb332.
            ..2233333322..
            ....223322....
            ......22......
            """, Brass.Shift(2));
    }

    private static Tile AltarSide(Tile obsidian)
    {
        Tile tile = obsidian.Copy(false);
        Ramp gem = MineralTiles.Diamond;
        // Only the lower three quarters are seen.
        for (int x = 0; x < 32; x++)
        {
            // The cloth's lower edge forms points eight columns wide. At column 3 the hang is 17:
            // cloth from row 8, brass in row 16 and a shadow on the obsidian in row 17. At columns
            // 0 and 7 it is 14, three rows shorter.
            int hang = 14 + (x % 8 is 3 or 4 ? 3 : x % 8 is 2 or 5 ? 2 : x % 8 is 1 or 6 ? 1 : 0);
            for (int y = 8; y < hang; y++)
                tile[x, y] = y == 8 ? Cloth[5] : y == hang - 1 ? Brass[3] : Cloth[x % 8 == 7 ? 2 : 3];
            tile[x, hang] = tile[x, hang].Times(0.6f);
        }
        return tile.Stamp(2, 21, gem, ".55.\n5643\n4432\n.21.").Stamp(26, 21, gem, ".55.\n5643\n4432\n.21.");
    }

    private static Tile Cage()
    {
        Ramp ramp = Ramp.Of(0x3C4650, 1f);
        var tile = new Tile();
        // Bars two texels wide at a step of 6 start at 0, 6 and so on up to 30, so the last one
        // ends exactly at column 31.
        for (int i = 0; i < 32; i += 6)
        {
            for (int k = 0; k < 32; k++)
            {
                tile[i, k] = ramp[5];
                tile[i + 1, k] = ramp[1];
            }
        }

        // The crossbars come second and skip the uprights in their light row, so the uprights seem
        // to pass in front. The dark row below does cross them, with a lighter texel where an
        // upright's light side runs.
        for (int i = 0; i < 32; i += 6)
        {
            for (int k = 0; k < 32; k++)
            {
                if (k % 6 > 1)
                    tile[k, i] = ramp[5];
                tile[k, i + 1] = ramp[k % 6 == 0 ? 3 : 1];
            }
        }

        return tile;
    }

    private static Tile Core()
    {
        Ramp light = Ramp.Of(0x7CE4E6, 0.9f);
        return new Tile().Each((x, y, _) =>
        {
            // The larger of the two distances gives square rings: two for the rim, three for the
            // bevel, one dark line, then the glowing field. The sum dx + dy below 6 cuts out a
            // white diamond in its middle.
            float dx = MathF.Abs(x - 15.5f), dy = MathF.Abs(y - 15.5f), d = MathF.Max(dx, dy);
            bool lit = x + y < 31;
            return d > 14
                ? light[lit ? 5 : 1]
                : d > 11 ? light[lit ? 4 : 2] : d > 10 ? light[1] : dx + dy < 6 ? Rgba.Hex(0xF4FFFF) : light[6 - dx * 0.12f - dy * 0.12f];
        });
    }

    private static Tile Beacon(Tile glass, Tile obsidian, Tile core, bool side)
    {
        Tile tile = Tile.Sprite().Fill(Rgba.Hex(0x9CCBD6));
        // Seen from the side the obsidian foot fills rows 26 to 30. For the top view the start of
        // 32 keeps the loop below from running at all.
        int bottom = side ? 26 : 32;
        // The core is shrunk to 20 by 22 texels by whole-number division. The top view starts a
        // row lower and reaches y 26, where 22 * 31 / 22 gives 31, the core's last row; a factor
        // of 32 would read past it.
        for (int y = side ? 4 : 5; y < (side ? 26 : 27); y++)
        {
            for (int x = 6; x < 26; x++)
                tile[x, y] = core[(x - 6) * 32 / 20, (y - 4) * 31 / 22];
        }

        for (int y = bottom; y < 31; y++)
        {
            for (int x = 4; x < 28; x++)
                tile[x, y] = obsidian[x, y];
        }

        return tile.Over(glass);
    }
}
