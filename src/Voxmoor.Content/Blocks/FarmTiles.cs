/*
 * Paints trodden path, farmland, melon, pumpkin and hay pictures, which Add files by name. Most
 * are computed texel by texel: noise and a repeating profile of furrows, ribs or grooves add up to
 * a tone on a ramp. Stamps and bands then go on top. The path's side is laid onto the book's dirt,
 * and both pumpkin faces are cut into the plain pumpkin side, so changes to those pictures show
 * here too.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Blocks;

/// <summary>Tilled and trodden soil, and what is harvested in blocks: gourds, hay, bones, combs and caps.</summary>
public static class FarmTiles
{
    private static readonly Ramp Path = Ramp.Of(0xA68858, 0.75f);
    private static readonly Ramp Melon = Ramp.Of(0x6E9A2E, 0.95f);
    private static readonly Ramp Rind = Ramp.Of(0x3E6E26, 0.9f);
    private static readonly Ramp Pumpkin = Ramp.Of(0xD97F24, 0.95f);
    private static readonly Ramp Stalk = Ramp.Of(0x6E7A32, 0.95f);
    private static readonly Ramp Glow = Ramp.Of(0xFFD65A, 0.9f);
    private static readonly Ramp Straw = Ramp.Of(0xC9A132, 0.95f);
    private static readonly Ramp Band = Ramp.Of(0x9C3A2C, 0.9f);

    public static void Add(PictureBook book)
    {
        book.Add("grass_path_top", () => Trodden());
        book.Add("grass_path", () => PathSide(book["dirt"], book["grass_path_top"]));
        // Dry and wet soil differ in the ramp alone. The noise seeds are fixed inside Tilled, so
        // the clods stay in place when a field changes state.
        book.Add("farmland_dry", () => Tilled(EarthTiles.Dirt));
        book.Add("farmland_wet", () => Tilled(Ramp.Of(0x5C3F2A, 0.8f)));
        book.Add("melon_side", () => Ribs(Melon, Rind));
        book.Add("melon_top", () => MelonTop());
        book.Add("pumpkin_side", () => PumpkinSide());
        book.Add("pumpkin_top", PumpkinTop);
        book.Add("pumpkin_face", () => PumpkinFace(Ramp.Of(0x3E1E12, 0.8f)));
        book.Add("pumpkin_jack", () => PumpkinFace(Glow));
        book.Add("hay_bale_side", HaySide);
        book.Add("hay_bale_top", HayTop);
    }

    private static Tile Trodden()
    {
        Tile tile = Paint(Field.Noise(151, 7, 7).Plus(Field.Noise(152, 12, 12), 0.7f).Even().Map(v => 3.2f + v).Steps(2), Path);
        var dice = new Dice(153);
        foreach ((int x, int y) in Spread(dice, 4, 4, 4))
            tile.Stamp(x, y, Path, dice.Of(".55\n543\n.11", "55\n11", "1\n.1", "554\n432\n.11"));
        return tile;
    }

    /// <summary>A path is a little lower than its cell: its top lies two pixels down.</summary>
    private static Tile PathSide(Tile dirt, Tile top)
    {
        var dice = new Dice(155);
        for (int x = 0; x < 32; x++)
        {
            // Every third column rolls from a wider range than the two after it, which gives the
            // lower edge a few longer and shorter teeth.
            int deep = x % 3 == 0 ? dice.Int(4, 7) : dice.Int(5, 6);
            for (int y = 0; y <= deep; y++)
                dirt[x, y] = y < 3 ? Path[4] : top[x, y];
            dirt[x, deep + 1] = dirt[x, deep + 1].Times(0.7f);
        }
        // Dirt texels carry the alpha that marks them as untinted. The whole tile is set to full
        // alpha so that path and soil are alike.
        return dirt.Map(c => c.WithAlpha(255));
    }

    private static Tile Tilled(Ramp ramp)
    {
        float[] furrow = [1.5f, 1.2f, 0.6f, 0.2f, -0.4f, -1.2f, -2.2f, -1.2f];
        Field clods = Field.Noise(157, 9, 16).Plus(Field.Noise(158, 16, 16), 0.6f);
        // The profile repeats every eight rows and is shifted by one. Leaving the clods aside, row
        // 7 is the ridge with tone 4.5 and row 5 the bottom of the furrow with 0.8.
        return Paint(Field.Of((x, y) => 3 + furrow[(y + 1) % 8] + clods[x, y] * 0.9f).Steps(1), ramp);
    }

    private static Tile Ribs(Ramp light, Ramp dark)
    {
        Field edge = Field.Noise(165, 4, 7), soft = Field.Noise(166, 8, 8);
        return new Tile().Each((x, y, _) =>
        {
            // The noise bends the stripes, and 32 is added so that a negative shift cannot make
            // the remainder negative. With no bend, columns 0 to 2 of eight are dark and 3 to 7
            // light, column 3 being the brightest.
            float u = (x + edge[x, y] * 2.2f + 32) % 8;
            return u < 2.6f ? dark[3 + soft[x, y] + (u < 0.8f ? -1 : 0)] : light[3.4f + soft[x, y] + (u < 4 ? 0.9f : u > 7 ? -0.9f : 0)];
        });
    }

    private static Tile MelonTop()
    {
        Field soft = Field.Noise(167, 8, 8);
        return new Tile().Each((x, y, _) =>
        {
            float dx = x - 15.5f, dy = y - 15.5f, d = MathF.Sqrt(dx * dx + dy * dy);
            // The angle becomes -4 to 4, and 8 lifts it above zero, so the fraction runs through
            // eight stripes per turn. Straight right gives 0 and hence rind; 22.5 degrees gives
            // 0.5 and hence flesh.
            float u = (MathF.Atan2(dy, dx) / MathF.PI * 4 + 8 + soft[x, y] * 0.16f) % 1;
            if (d < 2.6f)
                return Stalk[d < 1.5f ? 4 : 2];
            return u is < 0.17f or > 0.83f ? Rind[3 + soft[x, y]] : Melon[3.6f + soft[x, y] - d * 0.03f];
        });
    }

    /// <summary>
    /// Tone offsets across one rib of eight columns; the first is the deep groove between two ribs.
    /// </summary>
    private static readonly float[] PumpkinRib = [-2, -0.2f, 0.9f, 1.2f, 0.6f, 0.1f, -0.4f, -1.2f];

    private static Tile PumpkinSide()
    {
        Field soft = Field.Noise(169, 8, 5);
        return Paint(Field.Of((x, y) => 3.1f + PumpkinRib[x % 8] + soft[x, y] * 0.6f - (y > 27 ? 0.9f : 0) + (y < 3 ? 0.6f : 0)), Pumpkin);
    }

    private static Tile PumpkinTop()
    {
        Field soft = Field.Noise(171, 8, 8);
        Tile tile = new Tile().Each((x, y, _) =>
        {
            float dx = x - 15.5f, dy = y - 15.5f, d = MathF.Sqrt(dx * dx + dy * dy);
            // The extra half turns the grooves by half a rib against the melon's: straight right
            // gives 0.5, a plain rib, and a groove falls at 22.5 degrees.
            float u = (MathF.Atan2(dy, dx) / MathF.PI * 4 + 8.5f) % 1;
            float groove = u is < 0.1f or > 0.9f ? -1.9f : u is < 0.3f ? 0.7f : 0;
            // Grooves start outside a radius of 5. Inside it the skin is evenly darker, a hollow
            // for the stalk.
            return Pumpkin[3.4f + (d > 5 ? groove : -1) + soft[x, y] * 0.7f];
        });
        return tile.Stamp(12, 11, Stalk, """
            ..0000..
            .055440.
            05544330
            05442230
            04432210
            04322110
            .022110.
            ..0000..
            """);
    }

    private static Tile PumpkinFace(Ramp inside)
    {
        const string face = """
            ....00............00....
            ...0110..........0110...
            ..012210........012210..
            ..0122210......0122210..
            .012222210....012222210.
            .012222210....012222210.
            .000000000....000000000.
            ........................
            ...........00...........
            ..........0110..........
            ..........0000..........
            0000................0000
            0110..000......000..0110
            012100121000000121001210
            012221122211112221122210
            .0122222222222222222210.
            ..01222001222210022210..
            ...000...012210...000...
            ..........0000..........
            """;
        // Glow doubles as the switch for the lit face. With it the rim marked 0 turns light and
        // the inside uses tones 3 and 5; any other ramp gives a dark rim and tones 1 and 3.
        bool lit = inside == Glow;
        Tile tile = PumpkinSide();
        // Split leaves a carriage return at the row ends if the source has Windows line endings.
        // The test for 0 to 2 below skips it along with the dots.
        string[] rows = face.Split('\n');
        for (int j = 0; j < rows.Length; j++)
        {
            for (int i = 0; i < rows[j].Length; i++)
            {
                if (rows[j][i] is >= '0' and <= '2' and var c)
                    tile[4 + i, 7 + j] = c == '0' ? Pumpkin[lit ? 5 : 0] : inside[lit ? (c == '1' ? 3 : 5) : c == '1' ? 1 : 3];
            }
        }

        return tile;
    }

    private static Tile HaySide()
    {
        Field straw = Field.Noise(173, 16, 3), fine = Field.Noise(174, 32, 6);
        Tile tile = Paint(Field.Of((x, y) => 3.2f + straw[x, y] * 1.5f + fine[x, y]).Steps(1), Straw);
        foreach (int y in new[] { 6, 22 })
        {
            // The band with its shadow lines fills five rows, y - 1 to y + 3. The dark notch moves
            // one column right from the first band row to the next, which makes the cord look
            // twisted.
            for (int x = 0; x < 32; x++)
            {
                tile[x, y - 1] = Straw[1];
                tile[x, y] = Band[x % 4 == 0 ? 2 : 5];
                tile[x, y + 1] = Band[x % 4 == 1 ? 1 : 3];
                tile[x, y + 2] = Band[1];
                tile[x, y + 3] = Straw[0];
            }
        }

        return tile;
    }

    private static Tile HayTop()
    {
        // The dark ground stays visible between the stamped stalk ends and reads as depth.
        Tile tile = new Tile().Fill(Straw[1]);
        var dice = new Dice(175);
        for (int i = 0; i < 2; i++)
        {
            foreach ((int x, int y) in Spread(dice, 8, 8, 3))
                tile.Stamp(x, y, Straw, dice.Of(".55.\n5104\n4003\n.32.", "54\n32", ".5\n54\n3.", "554\n503\n432"));
        }

        foreach (int x in new[] { 6, 23 })
            tile.Rect(x, 0, 1, 32, Band[5]).Rect(x + 1, 0, 1, 32, Band[3]).Rect(x + 2, 0, 1, 32, Band[1]);
        return tile;
    }
}
