/*
 * Finds the cell glyph of a code point in a table that the first call to Find builds whole and
 * keeps in _all. Build works in steps that lean on each other: Read cuts the text sheets into
 * glyphs, twins are copied from these, Over and Under compose accented letters, and a few are
 * written out. A step can use only letters already in the table, and a later entry for a character
 * replaces the earlier one.
 */
namespace GameEngine.Text;

internal static partial class PixelGlyphs
{
    /// <summary>Accents: their rows, and the letters that they make of others. The last flag: below the letter.</summary>
    private static readonly (string[] Rows, string Letters, string Bases, bool Below)[] Accents =
    [
        (["..#", ".#."], "ÁÉÍÓÚÝĆŃŚŹĹŔáéíóúýćńśźĺŕЃЌѓќ", "AEIOUYCNSZLRaeıouycnszlrГКгк", false),
        (["#..", ".#."], "ÀÈÌÒÙǸàèìòùǹ", "AEIOUNaeıoun", false),
        ([".#.", "#.#"], "ÂÊÎÔÛĈĜĤĴŜŴŶâêîôûĉĝĥĵŝŵŷ", "AEIOUCGHJSWYaeıoucghjswy", false),
        ([".#.#", "#.#."], "ÃÑÕĨŨãñõĩũ", "ANOIUanoıu", false),
        (["#.#"], "ÄËÏÖÜŸäëïöüÿЁЇёї", "AEIOUYaeıouyЕІеı", false),
        ([".#.", "#.#", ".#."], "ÅŮåů", "AUau", false),
        (["#.#", ".#."], "ČĎĚŇŘŠŤŽǍčěňřšžǎ", "CDENRSTZAcenrsza", false),
        (["#..#", ".##."], "ĂĞŬЙЎăğŭйў", "AGUИУaguиу", false),
        (["###"], "ĀĒĪŌŪāēīōū", "AEIOUaeıou", false),
        (["#"], "ĠİŻĖĊġżėċ", "GIZECgzec", false),
        ([".#.#", "#.#."], "ŐŰőű", "OUou", false),
        (["..#", ".##"], "ÇŞçş", "CScs", true),
        (["#..", ".##"], "ĄĘĮŲąęįų", "AEIUaeiu", true),
        ([".#", "#."], "ȘȚĢĶĻŅŖșțķļņŗ", "STGKLNRstklnr", true),
    ];

    // The sheets lie in several files, whose fields are set in no certain order: so not before the first question.
    private static Dictionary<int, PixelGlyph>? _all;

    /// <summary>
    /// Null for a code point without a glyph. If Build throws, _all stays null and the next call
    /// builds again.
    /// </summary>
    public static PixelGlyph? Find(int codePoint) => (_all ??= Build()).GetValueOrDefault(codePoint);

    private static Dictionary<int, PixelGlyph> Build()
    {
        var all = new Dictionary<int, PixelGlyph>();
        Read(all, Capitals, 0, PixelZone.Tall);
        Read(all, SmallLetters, 0, PixelZone.Small);
        Read(all, HangingLetters, 2, PixelZone.Small);
        Read(all, Digits, 0, PixelZone.Tall);
        Read(all, CyrillicCapitals, 0, PixelZone.Tall);
        Read(all, CyrillicHanging, 1, PixelZone.Tall);
        Read(all, CyrillicSmall, 0, PixelZone.Small);
        Read(all, CyrillicTall, 2, PixelZone.Small);
        Read(all, Signs, 2, PixelZone.Tall);
        Read(all, Pictures, 0, PixelZone.Square);
        // Has to come before the twins: a twin made from one of these would keep the old zone.
        foreach (var small in "дцщ")
            all[small] = all[small] with { Zone = PixelZone.Small };
        foreach (var (letters, same) in Twins)
        {
            for (var i = 0; i < letters.Length; i++)
                all[letters[i]] = all[same[i]];
        }

        // Letter and base pair up by position: 'í' comes from the dotless 'ı', so the accent
        // replaces the dot. A base missing from the table throws.
        foreach (var (rows, letters, bases, below) in Accents)
        {
            for (var i = 0; i < letters.Length; i++)
                all[letters[i]] = below ? Under(all[bases[i]], rows) : Over(all[bases[i]], rows);
        }

        // In these the mark crosses the letter or stands beside it, which neither Over nor Under
        // can compose.
        all['ł'] = new PixelGlyph([".#.", ".#.", ".#.", ".##", "##.", ".#.", ".##"], 0, PixelZone.Small);
        all['Ł'] = new PixelGlyph([".#...", ".#...", ".#.#.", ".##..", "##...", ".#...", ".####"], 0, PixelZone.Tall);
        all['ď'] = new PixelGlyph(["....#.#", "....#.#", ".####..", "#...#..", "#...#..", "#...#..", ".####.."], 0, PixelZone.Small);
        all['ť'] = new PixelGlyph([".#.#", ".#.#", "###.", ".#..", ".#..", ".#..", "..#."], 0, PixelZone.Small);
        all['-'] = all['-'] with { Zone = PixelZone.Small };
        all['\u2010'] = all['\u2011'] = all['-'];
        all['\u00AD'] = all['\u200B'] = new PixelGlyph([""], 0, PixelZone.Tall);
        return all;
    }

    private static void Read(Dictionary<int, PixelGlyph> all, string sheets, int below, PixelZone zone)
    {
        // Blank lines part the sheets; with \r\n endings left in, the split would find none.
        foreach (var sheet in sheets.ReplaceLineEndings("\n").Split("\n\n"))
        {
            var lines = sheet.Split('\n').Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
            for (var i = 0; i < lines[0].Length; i++)
            {
                // The first line names the glyphs and each further line holds one row of them all,
                // so glyph i is word i of every line.
                var rows = lines.Skip(1).Select(line => line[i]).ToArray();
                if (lines.Any(line => line.Length != lines[0].Length) || rows.Any(row => row.Length != rows[0].Length))
                    throw new InvalidOperationException($"The sheet of \"{lines[0][i]}\" is uneven.");
                all[char.ConvertToUtf32(lines[0][i] + "\0", 0)] = new PixelGlyph(rows, below, zone);
            }
        }
    }

    /// <summary>An accent stands one row above what the letter itself fills, in its middle.</summary>
    private static PixelGlyph Over(PixelGlyph letter, string[] accent)
    {
        // Empty top rows go first, or the accent would float: two empty and five inked rows with a
        // two-row accent give 2 + 1 + 5 = 8. A letter without ink would run out of rows and throw.
        var rows = letter.Rows.ToList();
        while (rows[0].All(c => c == '.'))
            rows.RemoveAt(0);
        var width = Math.Max(letter.Width, accent[0].Length);
        var wide = rows.Select(row => Center(row, width)).Prepend(new string('.', width));
        return new PixelGlyph([.. accent.Select(row => Center(row, width)), .. wide], letter.Below, letter.Zone);
    }

    private static PixelGlyph Under(PixelGlyph letter, string[] accent)
    {
        var width = Math.Max(letter.Width, accent[0].Length);
        // The accent takes the place of whatever the letter has below the baseline, so its height
        // becomes the new Below.
        var rows = letter.Rows.SkipLast(letter.Below).Select(row => Center(row, width));
        return new PixelGlyph([.. rows, .. accent.Select(row => Center(row, width))], accent.Length, letter.Zone);
    }

    private static string Center(string row, int width)
    {
        // An odd cell left over goes to the left: two cells in a width of five get two before and
        // one after.
        var left = (width - row.Length + 1) / 2;
        return (new string('.', left) + row).PadRight(width, '.');
    }
}
