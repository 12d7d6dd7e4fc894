/*
 * Paints wool, banner cloth, clear and stained glass and iron bars, filed by name through Add. The
 * cloths compute a tone for each texel from repeating patterns, while panes and bars are built
 * from lines, stamps and rectangles laid over one another. Stained glass shares its method with
 * clear glass and differs by its grey ramp and the leaded switch.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>Dyed goods, drawn in light greys for the dyes, and panes.</summary>
public static class ClothAndGlassTiles
{
    private static readonly Ramp White = Ramp.Grey(222, 11);
    private static readonly Ramp Glass = Ramp.Of(0xC4E2EC, 0.7f);
    private static readonly Ramp Bars = Ramp.Of(0x8C8B8A, 1f);

    public static void Add(PictureBook book)
    {
        book.Add("wool_0", Wool);
        book.Add("BannerCloth", () => Weave(White));
        book.Add("glass", () => Pane(Glass, false));
        book.Add("stained_glass", () => Pane(Ramp.Grey(214, 14), true));
        book.Add("iron_bars", IronBars);
    }

    /// <summary>Knitted: rows of stitches that meet in a point.</summary>
    private static Tile Wool()
    {
        Field soft = Field.Noise(141, 6, 6).Plus(Field.Noise(142, 12, 12), 0.6f);
        return new Tile().Each((x, y, _) =>
        {
            // The slope runs 0 1 2 3 3 2 1 0 across eight columns, so a stitch row dips towards
            // the middle and forms the point.
            int across = x % 8, slope = across < 4 ? across : 7 - across;
            // Adding 32 keeps the remainder from going negative: y 0 with slope 3 gives 29 % 4 =
            // 1, where -3 would fall to the dark default.
            float stitch = ((y - slope + 32) % 4) switch { 0 => 0.9f, 1 => 0.3f, 2 => -0.2f, _ => -1.7f };
            return White[3.3f + stitch + (across is 0 or 7 ? -0.8f : 0) + soft[x, y] * 0.7f];
        });
    }

    private static Tile Weave(Ramp ramp)
    {
        float[] folds = [0.9f, 1.2f, 0.6f, 0, -0.3f, -0.8f, -0.4f, 0.3f];
        return new Tile().Each((x, y, _) => ramp[3.3f + folds[x / 2 % 8] + (y % 4 == 3 ? -0.5f : 0)]);
    }

    /// <summary>A thin frame and a few gleams; tinted panes are held by leads as well, so that their colour shows.</summary>
    private static Tile Pane(Ramp ramp, bool leaded)
    {
        // The clear texels still carry the glass colour, so averaging them with their neighbours
        // brings in no foreign colour.
        Tile tile = new Tile().Fill(ramp[4].WithAlpha(0));
        void Gleam(int x0, int y0, int x1, int y1, int tone) => tile.Line(x0, y0, x1, y1, ramp[tone]);
        if (leaded)
        {
            foreach (int wide in new[] { 0, 1, 2 })
            {
                Gleam(4, 17 + wide, 17 + wide, 4, 5 - wide / 2);
                // Halving drops the fraction, so wide 0 and 1 draw the same line and 2 the next
                // one: this band is two lines thick, the one above three.
                Gleam(17, 28 + wide / 2, 28 + wide / 2, 17, 5 - wide / 2);
            }
            Gleam(4, 12, 12, 4, 6);
            Gleam(24, 27, 27, 24, 4);
        }
        else
        {
            Gleam(5, 11, 11, 5, 6);
            Gleam(5, 14, 14, 5, 5);
            Gleam(19, 27, 27, 19, 5);
            Gleam(23, 26, 26, 23, 6);
        }
        for (int i = 0; i < 32; i++)
        {
            // The light and dark sides share two corners. The last pass, i = 31, sets both to the
            // light tone again after the first pass made them dark.
            tile[i, 0] = tile[0, i] = ramp[5];
            tile[i, 31] = tile[31, i] = ramp[2];
            if (!leaded || i is 0 or 31)
                continue;
            tile[i, 1] = tile[1, i] = ramp[3];
            tile[i, 30] = tile[30, i] = ramp[3];
        }
        return tile;
    }

    private static Tile IronBars()
    {
        var tile = new Tile();
        foreach (int x in new[] { 2, 8, 14, 20, 26 })
        {
            for (int y = 0; y < 32; y++)
                tile.Stamp(x, y, Bars, y % 16 == 7 ? "4431" : "5321");
        }

        // The rails come after the uprights and so cross in front of them.
        foreach (int y in new[] { 3, 26 })
            tile.Rect(0, y, 32, 1, Bars[5]).Rect(0, y + 1, 32, 1, Bars[3]).Rect(0, y + 2, 32, 1, Bars[0]);
        return tile;
    }
}
