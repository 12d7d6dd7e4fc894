/*
 * Draws small language flags in layers. Flag fills the cloth from one of three tables, Stripes,
 * Columns or Crosses, then Details adds emblems by country code, and a wave and an outline finish
 * it. Add registers a sprite for every code in the tables, so a plain new flag needs just a table
 * entry, and one with an emblem also a case in Details.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Interface;

/// <summary>Flags for the languages, by country, simplified to what 28 × 18 pixels can tell.</summary>
internal static class FlagSprites
{
    private const int Wide = 28, High = 18;

    /// <summary>
    /// Shared colours; a flag whose shade differs writes its own number in the tables.
    /// </summary>
    private const int White = 0xF4F4F2, Red = 0xD0242C, Blue = 0x1F4FA0, Green = 0x1E8C46, Yellow = 0xF8CE30, Black = 0x24242A;

    /// <summary>Stripes from above, the second number of each is its share.</summary>
    private static readonly Dictionary<string, (int Color, int Share)[]> Stripes = new()
    {
        ["DE"] = [(Black, 1), (Red, 1), (Yellow, 1)],
        ["RU"] = [(White, 1), (Blue, 1), (Red, 1)],
        ["UA"] = [(0x2C6CC8, 1), (Yellow, 1)],
        ["NL"] = [(0xB02030, 1), (White, 1), (Blue, 1)],
        ["PL"] = [(White, 1), (Red, 1)],
        ["ID"] = [(Red, 1), (White, 1)],
        ["HU"] = [(Red, 1), (White, 1), (Green, 1)],
        ["BG"] = [(White, 1), (Green, 1), (Red, 1)],
        ["EE"] = [(0x2C7CD0, 1), (Black, 1), (White, 1)],
        ["LT"] = [(Yellow, 1), (Green, 1), (Red, 1)],
        ["LV"] = [(0x8C2434, 2), (White, 1), (0x8C2434, 2)],
        ["ES"] = [(Red, 1), (Yellow, 2), (Red, 1)],
        ["TH"] = [(Red, 1), (White, 1), (0x2C2C68, 2), (White, 1), (Red, 1)],
        ["RS"] = [(Red, 1), (Blue, 1), (White, 1)],
        ["SK"] = [(White, 1), (Blue, 1), (Red, 1)],
        ["SI"] = [(White, 1), (Blue, 1), (Red, 1)],
        ["CZ"] = [(White, 1), (Red, 1)],
        ["BY"] = [(Red, 2), (Green, 1)],
        ["US"] = [(Red, 1), (White, 1), (Red, 1), (White, 1), (Red, 1), (White, 1), (Red, 1)],
        ["GR"] = [(0x2C6CC0, 1), (White, 1), (0x2C6CC0, 1), (White, 1), (0x2C6CC0, 1), (White, 1), (0x2C6CC0, 1), (White, 1), (0x2C6CC0, 1)],
        ["IL"] = [(White, 2), (0x2C5CC0, 2), (White, 10), (0x2C5CC0, 2), (White, 2)],
        ["JP"] = [(White, 1)],
        ["KR"] = [(White, 1)],
        ["CN"] = [(Red, 1)],
        ["VN"] = [(Red, 1)],
        ["TR"] = [(Red, 1)],
        ["SA"] = [(Green, 1)],
        ["ZA"] = [(Red, 1), (Blue, 1)],
    };

    /// <summary>
    /// Bands from left to right, with shares as in Stripes: PT gives two fifths to green and three
    /// to red.
    /// </summary>
    private static readonly Dictionary<string, (int Color, int Share)[]> Columns = new()
    {
        ["FR"] = [(Blue, 1), (White, 1), (Red, 1)],
        ["IT"] = [(Green, 1), (White, 1), (Red, 1)],
        ["RO"] = [(Blue, 1), (Yellow, 1), (Red, 1)],
        ["PT"] = [(Green, 2), (Red, 3)],
    };

    /// <summary>Ground, cross and the cross inside it.</summary>
    private static readonly Dictionary<string, (int Ground, int Cross, int Inner)> Crosses = new()
    {
        ["SE"] = (0x1C64A8, Yellow, Yellow),
        ["FI"] = (White, 0x1C4C98, 0x1C4C98),
        ["DK"] = (Red, White, White),
        ["NO"] = (Red, White, 0x1C3C80),
        ["IS"] = (0x1C4C98, White, Red),
        ["FO"] = (White, 0x1C5CA8, Red),
    };

    /// <summary>
    /// The keys are joined without a check for doubles, so a code should stand in one table only.
    /// Two more names share a globe that belongs to no country.
    /// </summary>
    public static void Add(SpriteSheet sheet)
    {
        foreach (string code in Stripes.Keys.Concat(Columns.Keys).Concat(Crosses.Keys))
            sheet.Add(code, () => Flag(code));
        foreach (string name in new[] { "ALL", "UniversalFlag" })
        {
            // The land is cut to a disc slightly smaller than the sea, so a rim of blue stays
            // around it.
            sheet.Add(name,
                () => Tile.Sprite(Wide, High + 4)
                    .Form(Stuff.Blue, Disc(14, 11, 9), 5, 2)
                    .Form(Stuff.Green, Poly(6, 7, 11, 3.6f, 15, 6, 13, 10, 9, 11).Or(Poly(15, 12, 20, 9, 22, 13, 17, 18)).And(Disc(14, 11, 8.6f)),
                        1.4f, 1.6f, 4, false)
                    .Outlined());
        }
    }

    /// <summary>
    /// The tables are asked in turn, and a code that is in none of them throws at Crosses.
    /// </summary>
    private static Tile Flag(string code)
    {
        Tile cloth = Tile.Sprite(Wide, High);
        if (Stripes.TryGetValue(code, out var rows))
        {
            cloth.Each((_, y, _) => At(rows, (y + 0.5f) / High));
        }
        else if (Columns.TryGetValue(code, out var columns))
        {
            cloth.Each((x, _, _) => At(columns, (x + 0.5f) / Wide));
        }
        else
        {
            (int ground, int cross, int inner) = Crosses[code];
            // The smaller distance to the two centre lines decides. The inner cross is two pixels
            // wide, columns 9 and 10, and the outer one six, columns 7 to 12. Where both have the
            // same colour, as for FI, they merge into one plain cross.
            cloth.Each((x, y, _) => Rgba.Hex(Math.Min(Math.Abs(x - 9.5f), Math.Abs(y - 8.5f)) switch { < 1 => inner, < 2.6f => cross, _ => ground }));
        }
        // Emblems come before the wave, so that they are shaded together with the cloth.
        Details(cloth, code);
        // A soft wave, and a rim.
        cloth.Each((x, y, c) => c.Times(0.94f + 0.08f * MathF.Sin(x * 0.42f + 0.6f)));
        // One column at each side and two rows above and below stay free around the cloth.
        return Tile.Sprite(Wide + 2, High + 4).Over(cloth, 1, 2).Outlined();
    }

    /// <summary>
    /// Paints straight onto the cloth, in its 28 × 18 pixels. A code without a case keeps its plain
    /// bands or cross.
    /// </summary>
    private static void Details(Tile c, string code)
    {
        Rgba white = Rgba.Hex(White), red = Rgba.Hex(Red), blue = Rgba.Hex(Blue), yellow = Rgba.Hex(Yellow);
        switch (code)
        {
            case "CZ": c.Flat(blue, Poly(0, 0, 13, 9, 0, 18)); break;
            case "US":
                c.Rect(0, 0, 12, 10, blue);
                // Three rows of four stars, the middle row moved one pixel to the right: i = 5
                // lands on 5, 4.
                for (int i = 0; i < 12; i++)
                    c[1 + i % 4 * 3 + i / 4 % 2, 1 + i / 4 * 3] = white;
                break;
            case "GR": c.Rect(0, 0, 10, 10, Rgba.Hex(0x2C6CC0)).Rect(4, 0, 2, 10, white).Rect(0, 4, 10, 2, white); break;
            // A smaller star cut out of a larger one leaves only the outline.
            case "IL": c.Flat(Rgba.Hex(0x2C5CC0), Star(14, 9, 4.4f, 2.5f, 6).Without(Star(14, 9, 2.4f, 1.6f, 6))); break;
            case "JP": c.Flat(red, Disc(14, 9, 5)); break;
            case "KR":
                // The whole disc is red first, then its half from row 9 downwards is covered in
                // blue.
                c.Flat(red, Disc(14, 9, 4.6f)).Flat(blue, Disc(14, 9, 4.6f).And(Box(0, 9, 28, 9)));
                foreach ((int x, int y) in new[] { (3, 2), (21, 2), (3, 13), (21, 13) })
                    c.Rect(x, y, 4, 1, Rgba.Hex(Black)).Rect(x, y + 2, 4, 1, Rgba.Hex(Black));
                break;
            case "CN":
                c.Flat(yellow, Star(6, 6, 3.8f, 1.5f, 5));
                foreach ((int x, int y) in new[] { (11, 2), (13, 5), (13, 8), (11, 11) })
                    c[x, y] = yellow;
                break;
            case "VN": c.Flat(yellow, Star(14, 9.4f, 6, 2.4f, 5)); break;
            // The disc taken away sits 1.6 to the right, which leaves a crescent open on that
            // side.
            case "TR": c.Flat(white, Disc(11, 9, 5).Without(Disc(12.6f, 9, 4))).Flat(white, Star(17.4f, 9, 2.7f, 1.1f, 5, 180)); break;
            case "SA": c.Rect(6, 5, 16, 2, white).Rect(8, 4, 2, 1, white).Rect(14, 3, 2, 2, white).Rect(8, 11, 13, 1, white).Rect(19, 10, 1, 3, white); break;
            case "PT": c.Flat(yellow, Disc(11.2f, 9, 4)).Flat(red, Box(9.6f, 7, 3.2f, 4)).Flat(white, Box(10.6f, 8, 1.2f, 2)); break;
            case "ES": c.Rect(6, 7, 4, 4, Rgba.Hex(0xA03028)).Rect(7, 6, 2, 1, Rgba.Hex(0xA03028)); break;
            case "BY":
                c.Rect(0, 0, 3, 18, white);
                // Two red pixels out of every three rows leave white gaps in the strip.
                for (int y = 0; y < 18; y += 3)
                    c.Rect(1, y, 1, 2, red);
                break;
            case "RS" or "SK" or "SI":
                // These three share their stripes or shield with one another, so the colour and
                // place of the shield set SI apart from SK. The white box, one pixel larger on
                // every side, becomes its border.
                int left = code == "SI" ? 5 : 6, top = code == "SI" ? 2 : 5;
                c.Rect(left - 1, top - 1, 7, 9, white).Rect(left, top, 5, 7, code == "SI" ? blue : red).Rect(left + 2, top + 1, 1, 5, white);
                c.Rect(left + 1, top + 2, 3, 1, white);
                break;
            case "ZA":
                // The rods start and end outside the cloth, so their ends are not seen. The same
                // shape shrunk by 1.2 is laid over the white one and leaves it as an edge.
                Shape arm = Rod(-3, -2, 11, 9, 3.4f).Or(Rod(-3, 20, 11, 9, 3.4f), Rod(11, 9, 30, 9, 3.4f));
                c.Flat(white, arm)
                    .Flat(Rgba.Hex(Green), arm.Grow(-1.2f))
                    .Flat(yellow, Poly(0, 3.6f, 7, 9, 0, 14.4f))
                    .Flat(Rgba.Hex(Black), Poly(0, 5.4f, 5, 9, 0, 12.6f));
                break;
        }
    }

    /// <summary>
    /// Finds the band at a place from 0 to 1 by taking off one share after another. Callers pass
    /// pixel centres: for ES, row 4 gives 4.5 / 18 × 4 = 1, which is no longer below the first
    /// share, so yellow begins there and lasts through row 12.
    /// </summary>
    private static Rgba At((int Color, int Share)[] bands, float place)
    {
        float left = place * bands.Sum(b => b.Share);
        foreach ((int color, int share) in bands)
        {
            if (left < share)
                return Rgba.Hex(color);
            left -= share;
        }
        // Reached when the place is at or past the end of the last band, which then gives its
        // colour.
        return Rgba.Hex(bands[^1].Color);
    }
}
