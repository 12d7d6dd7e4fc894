namespace GameEngine.Text;

/// <summary>
/// The interface's own face. Its letters are drawn as cells; at every size the cells are fitted to whole pixels so that all
/// stems of a size are equally thick and no edge is blurred.
/// </summary>
internal sealed class PixelFace : Face
{
    /// <summary>Cells from the lowest to the highest point of ordinary text; the size of the font in cells.</summary>
    private const float CellsPerEm = 10;

    private readonly Dictionary<(int Glyph, int Size, bool Bold), FittedGlyph> _fitted = [];

    public static PixelFace Instance { get; } = new();

    public override bool Has(int codePoint) => codePoint <= ' ' || codePoint == 0xA0 || PixelGlyphs.Find(codePoint) is not null;

    public override void Shape(ReadOnlySpan<char> run, int start, int pixelSize, bool bold, List<ShapedGlyph> into)
    {
        for (var i = 0; i < run.Length;)
        {
            var code = Scripts.CodePointAt(run, i, out var length);
            into.Add(new ShapedGlyph { Glyph = code, Character = start + i, Advance = Fit(code, pixelSize, bold).Advance });
            i += length;
        }
    }

    public override GlyphPicture? Draw(int glyph, int pixelSize, bool bold)
    {
        var fitted = Fit(glyph, pixelSize, bold);
        if (fitted.Shape is not { } shape) return null;
        var (columns, rows) = (fitted.Columns, fitted.Rows);
        var width = columns[^1];
        var height = rows[^1] - rows[0];
        if (width <= 0 || height <= 0) return null;
        var coverage = new byte[width * height];
        for (var row = 0; row < shape.Height; row++)
            for (var column = 0; column < shape.Width; column++)
            {
                if (!shape.Has(column, row - shape.Below)) continue;
                for (var y = rows[row]; y < rows[row + 1]; y++)
                    coverage.AsSpan((rows[^1] - 1 - y) * width + columns[column], columns[column + 1] - columns[column]).Fill(255);
            }

        return new GlyphPicture(width, height, 0, rows[^1], coverage);
    }

    private FittedGlyph Fit(int code, int size, bool bold)
    {
        if (_fitted.TryGetValue((code, size, bold), out var known)) return known;
        var cell = size / CellsPerEm;
        var stem = Math.Max(1, (int)MathF.Round(cell));
        var upright = bold ? stem + Math.Max(1, (int)MathF.Round(cell * 0.6f)) : stem;
        var gap = Math.Max(1, (int)MathF.Round(cell * (bold ? 1.1f : 1.05f)));
        var shape = PixelGlyphs.Find(code);
        FittedGlyph fitted;
        if (code == '\t') fitted = new FittedGlyph(null, [0], [0], (int)MathF.Round(cell * 12));
        else if (code <= ' ' || code == 0xA0) fitted = new FittedGlyph(null, [0], [0], (int)MathF.Round(cell * 4));
        else if (shape is null) fitted = new FittedGlyph(Missing, FitColumns(Missing, cell, upright), FitRows(Missing, cell, stem), size / 2 + gap);
        else if (shape.Width == 0) fitted = new FittedGlyph(null, [0], [0], 0);
        else
        {
            var columns = FitColumns(shape, cell, upright);
            fitted = new FittedGlyph(shape, columns, FitRows(shape, cell, stem), columns[^1] + gap);
        }

        return _fitted[(code, size, bold)] = fitted;
    }

    private static readonly PixelGlyph Missing = new(["####", "#..#", "#..#", "#..#", "#..#", "#..#", "####"], 0, PixelZone.Tall);

    /// <summary>Left edges of the columns in pixels, and the right edge of the last. Columns with upright strokes are stems.</summary>
    private static int[] FitColumns(PixelGlyph shape, float cell, int stem)
    {
        var width = shape.Width;
        Span<int> runs = stackalloc int[width];
        for (var column = 0; column < width; column++) runs[column] = LongestRun(shape, column, shape.Height);
        var stems = 0;
        foreach (var run in runs) stems += run >= 3 ? 1 : 0;
        var alsoShort = 0;
        foreach (var run in runs) alsoShort += run == 2 ? 1 : 0;
        var shortest = stems + alsoShort <= (width + 1) / 2 ? 2 : 3;
        if (shortest == 2) stems += alsoShort;
        // What the stems don't take is shared by the columns between them; equal groups come out equally wide.
        var normal = Math.Max(1, (int)MathF.Round(cell));
        var rest = width == stems ? 0 : (width * cell - stems * normal) / (width - stems);
        var edges = new int[width + 1];
        for (var column = 0; column < width;)
        {
            if (runs[column] >= shortest)
            {
                edges[column + 1] = edges[column] + stem;
                column++;
                continue;
            }

            var end = column;
            while (end < width && runs[end] < shortest) end++;
            Share(edges, column, end, Math.Max(end - column, (int)MathF.Round((end - column) * rest)));
            column = end;
        }

        return edges;
    }

    /// <summary>Lower edges of the rows in pixels above the baseline, and the upper edge of the last.</summary>
    private static int[] FitRows(PixelGlyph shape, float cell, int bar)
    {
        var smallGap = Math.Max(1, (int)MathF.Round((5 * cell - 3 * bar) / 2));
        var tallGap = Math.Max(2, (int)MathF.Round((7 * cell - 3 * bar) / 2));
        var edges = new int[shape.Height + 1];
        var zero = shape.Below;
        // Bars lie in the same rows of all letters: bottom, middle, top.
        var at = zero;
        if (shape.Zone == PixelZone.Small)
        {
            for (var i = 0; i < 5 && at < shape.Height; i++, at++) edges[at + 1] = edges[at] + (i % 2 == 0 ? bar : smallGap);
            var above = Math.Min(2, shape.Height - at);
            if (above > 0) ShareWithBars(shape, edges, at, at + above, Math.Max(above, (3 * bar + 2 * tallGap - 3 * bar - 2 * smallGap) * above / 2), bar);
            at += above;
        }
        else
        {
            for (var part = 0; part < 5 && at < shape.Height; part++)
            {
                if (part % 2 == 0)
                {
                    edges[at + 1] = edges[at] + bar;
                    at++;
                    continue;
                }

                var end = Math.Min(at + 2, shape.Height);
                ShareWithBars(shape, edges, at, end, tallGap * (end - at) / 2, bar);
                at = end;
            }
        }

        for (; at < shape.Height; at++) edges[at + 1] = edges[at] + bar;
        for (var row = zero - 1; row >= 0; row--)
            edges[row] = edges[row + 1] - (row == zero - 1 && zero == 2 ? Math.Max(1, (int)MathF.Round(2 * cell) - bar) : bar);
        return edges;
    }

    /// <summary>Two rows between the usual bars; one that holds a bar itself gets a bar's thickness.</summary>
    private static void ShareWithBars(PixelGlyph shape, int[] edges, int from, int to, int total, int bar)
    {
        if (to - from == 2 && total > bar)
        {
            var lower = LongestRow(shape, from) >= 3;
            var upper = LongestRow(shape, from + 1) >= 3;
            if (lower != upper)
            {
                edges[from + 1] = edges[from] + (lower ? bar : total - bar);
                edges[to] = edges[from] + total;
                return;
            }
        }

        Share(edges, from, to, total);
    }

    private static void Share(int[] edges, int from, int to, int total)
    {
        var start = edges[from];
        for (var i = from; i < to; i++)
            edges[i + 1] = start + (int)MathF.Round((i + 1 - from) * total / (float)(to - from), MidpointRounding.AwayFromZero);
    }

    private static int LongestRun(PixelGlyph shape, int column, int height)
    {
        var (longest, run) = (0, 0);
        for (var row = 0; row < height; row++)
        {
            run = shape.Has(column, row - shape.Below) ? run + 1 : 0;
            longest = Math.Max(longest, run);
        }

        return longest;
    }

    private static int LongestRow(PixelGlyph shape, int row)
    {
        var (longest, run) = (0, 0);
        for (var column = 0; column < shape.Width; column++)
        {
            run = shape.Has(column, row - shape.Below) ? run + 1 : 0;
            longest = Math.Max(longest, run);
        }

        return longest;
    }

    private sealed record FittedGlyph(PixelGlyph? Shape, int[] Columns, int[] Rows, int Advance);
}
