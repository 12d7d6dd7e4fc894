/*
 * Draws the tiles that stand for something: signs for unknown blocks, prize and present boxes, a
 * television, fluids and the stages of breaking. Add registers a drawing function for each name.
 * The boxes start from a polished or striped ground, get a bevel from MasonryTiles, and then a
 * picture stamped twice, first as a dark shadow and then in ink. The pictures are text constants
 * with one character to a pixel. Water and lava share Waves with the plain fluid, and the cracks
 * are one fixed pattern of which each stage shows more.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Pictures;

namespace Voxmoor.Content.Blocks;

/// <summary>Tiles with a meaning rather than a material: placeholders, prizes, feasts, fluids as icons, and cracks.</summary>
public static class SpecialTiles
{
    private static readonly Ramp Gold = MineralTiles.Gold;
    private static readonly Ramp Violet = Ramp.Of(0x7A4FB4, 1f);
    private static readonly Ramp Screen = Ramp.Of(0x24405E, 1f);
    private static readonly Ramp White = Ramp.Of(0xEFEDE8, 0.6f);

    /// <summary>
    /// In these pictures a dot leaves the ground as it is, a digit is a step of the main ramp, and
    /// a letter is drawn with the extra ramp that Present passes. The indentation of the closing
    /// quotes is cut from each row, so no row may start to the left of them.
    /// </summary>
    private const string Question = """
        ..555555..
        .55444444.
        5544..4443
        444....443
        ......4433
        .....4433.
        ....4433..
        ....433...
        ....433...
        ..........
        ....443...
        ....433...
        """;

    private const string Star = """
        .......6.......
        ......665......
        ......655......
        .....66554.....
        6666665554444443
        .665555555444433
        ..5555555444433.
        ...55555544433..
        ....555554433...
        ...5555544433...
        ...5554.44333...
        ..554.....333...
        ..4.........3...
        """;

    private const string Clover = """
        ....555..444....
        ...55554.44443..
        ..5555444444433.
        ..5554444444433.
        .555.44444444333
        5555544444443333
        5555444433443333
        5544444332444333
        .544443322.4333.
        ..4433..432.33..
        ........32......
        .........32.....
        ..........322...
        """;

    private const string Heart = """
        ..5555....4444..
        .555555..444443.
        5566555544444433
        5665555444444433
        5655554444444433
        5555544444444333
        .55544444444333.
        ..444444443333..
        ...4444433333...
        ....44433333....
        .....433333.....
        ......3332......
        .......32.......
        """;

    private const string Fir = """
        .......6.......
        ......665......
        ......544......
        .....55443.....
        ....5544433....
        ...f54444333...
        .....54433.....
        ....5544433....
        ...554444333...
        ..554444443f3..
        ....5544433....
        ...554f44333...
        ..5544444433332
        .55444444433332
        .f............f
        ......aaa......
        ......aba......
        """;

    private const string Lantern = """
        .......00.......
        ......000.......
        ...554334433....
        .55544344343332.
        5554434434433332
        555gg344344gg332
        55gggg4434gggg32
        5554434434433332
        5554434gg4433332
        55g44344344343g2
        55ggg3gg44gg3gg2
        555gggggggggg332
        .554gg4gg4gg332.
        ..4443344343322.
        """;

    public static void Add(PictureBook book)
    {
        book.Add(AtlasLayout.Empty, () => new Tile());
        book.Add(AtlasLayout.Flame, Flame);
        book.Add("unknown", () => Sign(Ramp.Of(0x5D5A66, 0.9f), White, Question));
        book.Add("missing_block", () => Sign(Ramp.Of(0xA63E9A, 0.9f), White, Question));
        book.Add("barrier", Barrier);
        book.Add("lucky", () => Prize(Ramp.Of(0xE8A628, 0.95f), White, Question));
        book.Add("rewarded", Television);
        book.Add("CustomFest", () => Present(Ramp.Of(0x3E86C4, 0.9f), Gold, Star, Gold));
        book.Add("PatricksDay", () => Present(Ramp.Of(0x2F8A46, 0.9f), Gold, Clover, Ramp.Of(0x86D85A, 1f)));
        book.Add("ValentinesDay", () => Present(Ramp.Of(0xEC9CB6, 0.8f), White, Heart, Ramp.Of(0xD42C4C, 1f)));
        book.Add("Halloween", () => Present(Ramp.Of(0x3C2A4E, 0.9f), White, Lantern, Ramp.Of(0xE8842A, 1f)));
        book.Add("Christmas", () => Present(Ramp.Of(0xB82E30, 0.9f), White, Fir, Ramp.Of(0x3E8E4A, 1f)));

        book.Add("water", () => Pool(Ramp.Of(0x3F7BE0, 1f)));
        book.Add("lava", () => Pool(Ramp.Of(0xEE7A1E, 1.2f)));
        // Grey, because Tints.Of gives "fluid" the colour of water. "water" and "lava" get no tint
        // there and so bring their own colours.
        book.Add("fluid", () => Waves(Ramp.Grey(214, 13), 401));
        for (int i = 0; i < AtlasLayout.Cracks.Length; i++)
        {
            // A for loop has one variable for all its rounds. Without this copy, a function called
            // after the loop would see i at its final value, past the last crack.
            int step = i;
            book.Add(AtlasLayout.Cracks[step], () => Crack(step));
        }
    }

    /// <summary>Particles of fire take single colours from here.</summary>
    private static Tile Flame()
    {
        Rgba[] fire = [Rgba.Hex(0xF7A42C), Rgba.Hex(0xFFC84A), Rgba.Hex(0xF08020), Rgba.Hex(0xFFE38A)];
        // Halving x and y gives blocks of 2 by 2 pixels in one colour. The factor 3.99 keeps a
        // roll of 1 at index 3, the last colour.
        return new Tile().Each((x, y, _) => fire[(int)(Dice.At(411, x / 2, y / 2) * 3.99f)]);
    }

    private static Tile Sign(Ramp ground, Ramp ink, string art) =>
        MasonryTiles.Bevel(MasonryTiles.Polished(ground, 413), ground).Stamp(12, 11, ground.Shift(-3), art).Stamp(11, 10, ink, art);

    private static Tile Barrier()
    {
        Ramp red = Ramp.Of(0xC8322C, 1f);
        Tile tile = Tile.Sprite();
        return tile.Each((x, y, _) =>
        {
            float dx = x - 15.5f, dy = y - 15.5f, d = MathF.Sqrt(dx * dx + dy * dy);
            // The bar runs from upper left to lower right and reaches to 12, one pixel into the
            // ring that starts at 11, so no gap opens between them.
            bool bar = d < 12 && MathF.Abs(dx - dy) < 3.2f;
            return d is > 11 and < 15.4f || bar ? red[d > 14.6f ? 1 : d is > 11 and < 12 ? 2 : dx + dy < 0 ? 4.4f : 3] : Rgba.Clear;
        });
    }

    private static Tile Prize(Ramp box, Ramp mark, string art)
    {
        Tile tile = MasonryTiles.Bevel(MasonryTiles.Polished(box, 415), box, 6, 0);
        // Groove draws into the tile it is given, so its result is not needed.
        MasonryTiles.Groove(tile, box, 3, 3, 25, 25);
        foreach ((int x, int y) in new[] { (5, 5), (25, 5), (5, 25), (25, 25) })
            tile.Stamp(x, y, box, "66\n61");
        // Centres the picture: the star is 16 wide and starts at 8, the question mark is 10 wide
        // and starts at 11.
        int left = art == Star ? 8 : 11;
        return tile.Stamp(left + 1, 11, box.Shift(-3), art).Stamp(left, 10, mark, art);
    }

    /// <summary>Whoever breaks it is offered a video, so it must not look like a box with a prize.</summary>
    private static Tile Television()
    {
        Tile tile = MasonryTiles.Bevel(MasonryTiles.Polished(Violet, 415), Violet, 6, 0);
        MasonryTiles.Groove(tile, Violet, 3, 3, 25, 19);
        tile.Rect(4, 4, 24, 18, Screen[2]).Rect(5, 5, 22, 16, Screen[3]).Line(6, 9, 9, 6, Screen[6]).Line(6, 11, 11, 6, Screen[5]);
        // The play sign, built column by column: 10 rows high at x = 0, and 2 rows at x = 9, as x
        // / 2 is cut from above and below.
        for (int x = 0; x < 10; x++)
            tile.Rect(12 + x, 8 + x / 2, 1, 10 - x / 2 * 2, Gold[x < 2 ? 6 : 4]);
        tile.Rect(5, 25, 11, 1, Violet[0]).Rect(5, 27, 11, 1, Violet[0]);
        foreach (int x in new[] { 20, 25 })
            tile.Stamp(x, 25, Gold, "65\n43");
        return tile;
    }

    /// <summary>Wrapping paper with a ribbon crossed behind a picture.</summary>
    private static Tile Present(Ramp paper, Ramp ribbon, string art, Ramp ink)
    {
        Tile tile = new Tile().Each((x, y, _) => paper[(x + y) % 8 < 2 ? 4 : 3]);
        // The bevel comes before the ribbon, which must run unbroken over the edges of the box.
        MasonryTiles.Bevel(tile, paper, 5, 1);
        for (int i = 0; i < 32; i++)
        {
            // Where the two bands cross, the later i wins, so a pixel takes the shade of the
            // smaller of its two offsets. Pixel (14, 17) gets step 3 at i = 14, then step 5 at i =
            // 17.
            for (int k = 0; k < 6; k++)
                tile[i, 13 + k] = tile[13 + k, i] = ribbon[k == 0 ? 6 : k == 5 ? 1 : k == 1 ? 5 : 3];
        }

        return tile.Stamp(9, 11, paper.Shift(-3), art).Stamp(8, 9, ink, art, Gold);
    }

    private static Tile Waves(Ramp ramp, int seed)
    {
        Field swell = Field.Noise(seed, 4, 6), ripple = Field.Noise(seed + 1, 8, 14);
        return StoneTiles.Paint(Field.Of((x, y) => 3 + swell[x, y] * 1.2f + ripple[x, y] * 1.2f).Steps(2), ramp);
    }

    private static Tile Pool(Ramp ramp) => MasonryTiles.Bevel(Waves(ramp, 403), ramp, 5, 1);

    /// <summary>Cracks that branch out from the middle; every step adds to the one before.</summary>
    private static Tile Crack(int step)
    {
        Tile tile = Tile.Sprite();
        // The seed must not depend on the step. All stages grow the same lines and differ only in
        // how many they show; otherwise the cracks would jump as a block breaks.
        var dice = new Dice(421);
        var lines = new List<(int Step, float X0, float Y0, float X1, float Y1)>();
        // Adds a chain of short pieces, each marked with the stage at which it first shows. A side
        // branch starts two stages after the piece it springs from and has fewer pieces left, so
        // the recursion ends; no piece is marked 10 or later.
        void Grow(float x, float y, float angle, int at, int left)
        {
            while (at < 10 && left-- > 0)
            {
                angle += dice.Float(-0.7f, 0.7f);
                float length = dice.Float(2.4f, 4.2f), nx = x + MathF.Cos(angle) * length, ny = y + MathF.Sin(angle) * length;
                lines.Add((at, x, y, nx, ny));
                if (dice.Chance(0.42f))
                    Grow(nx, ny, angle + dice.Of(-1.1f, 1.1f), at + 2, left - 1);
                (x, y) = (nx, ny);
                at++;
            }
        }
        // Six arms, 60 degrees apart. With i % 3, arms 0 and 3 start at stage 0, and two more join
        // at each of stages 1 and 2.
        for (int i = 0; i < 6; i++)
            Grow(15.5f, 15.5f, i * MathF.PI / 3 + 0.4f, i % 3, 9);
        // Later stages are more opaque, 150 at stage 0 and 222 at stage 9. Beyond stage 13 the sum
        // would no longer fit a byte.
        var shadow = new Rgba(20, 16, 14, (byte)(150 + step * 8));
        var light = new Rgba(255, 250, 240, 70);
        // All light edges go down before any dark line, so that none is drawn across a crack.
        foreach ((int at, float x0, float y0, float x1, float y1) in lines)
        {
            if (at <= step)
                tile.Line(x0 + 1, y0 + 1, x1 + 1, y1 + 1, light);
        }

        foreach ((int at, float x0, float y0, float x1, float y1) in lines)
        {
            if (at > step)
                continue;
            tile.Line(x0, y0, x1, y1, shadow);
            // Pieces more than four stages old become two pixels wide: at stage 9 these are the
            // ones marked 0 to 4.
            if (at < step - 4)
                tile.Line(x0 + 1, y0, x1 + 1, y1, shadow);
        }
        return tile;
    }
}
