namespace GameEngine.Text;

/// <summary>
/// The interface's own face. Its letters are described as cells and fitted to the pixels of every size: outer edges, the
/// baseline and the tops of letters lie on whole pixels, all strokes of a size are equally thick, and cells that only touch at
/// a corner are joined by a slope.
/// </summary>
internal sealed class PixelFace : Face
{
    /// <summary>Cells from the lowest to the highest point of ordinary text: the size of the font.</summary>
    private const float CellsPerEm = 10;
    private const float Upright = 1.3f;
    private const float Level = 1.15f;
    private const float BoldUpright = 1.85f;
    private const float BoldLevel = 1.4f;
    private const int Samples = 6;

    private readonly Dictionary<(int Glyph, int Size, bool Bold), FittedGlyph> _fitted = [];

    private static readonly PixelGlyph Missing = new(["####", "#..#", "#..#", "#..#", "#..#", "#..#", "####"], 0, PixelZone.Tall);

    public static PixelFace Instance { get; } = new();

    public override bool Has(int codePoint) => codePoint <= ' ' || codePoint == 0xA0 || PixelGlyphs.Find(codePoint) is not null;

    public override void Shape(ReadOnlySpan<char> run, int start, int pixelSize, bool bold, List<ShapedGlyph> into)
    {
        for (var i = 0; i < run.Length;)
        {
            var code = Scripts.CodePointAt(run, i, out var length);
            // A variation selector only asks for a sign's plain or coloured form, and this face has one.
            if (code is not (0xFE0E or 0xFE0F))
                into.Add(new ShapedGlyph { Glyph = code, Character = start + i, Advance = Fit(code, pixelSize, bold).Advance });
            i += length;
        }
    }

    public override GlyphPicture? Draw(int glyph, int pixelSize, bool bold)
    {
        var fitted = Fit(glyph, pixelSize, bold);
        if (fitted.Shape is not { } shape)
            return null;
        var bottom = (int)MathF.Floor(fitted.Rows[0]);
        var width = (int)MathF.Ceiling(fitted.Columns[^1]);
        var height = (int)MathF.Ceiling(fitted.Rows[^1]) - bottom;
        if (width <= 0 || height <= 0)
            return null;
        var across = Locate(fitted.Columns, 0, width * Samples);
        var up = Locate(fitted.Rows, bottom, height * Samples);
        var coverage = new byte[width * height];
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var hits = 0;
                for (var j = 0; j < Samples; j++)
                {
                    for (var i = 0; i < Samples; i++)
                    {
                        if (shape.Covers(across[x * Samples + i], up[y * Samples + j]))
                            hits++;
                    }
                }

                coverage[(height - 1 - y) * width + x] = (byte)(hits * 255 / (Samples * Samples));
            }
        }

        return new GlyphPicture(width, height, 0, bottom + height, coverage);
    }

    /// <summary>Cell and place in it for each sample along an axis.</summary>
    private static (int Cell, float At)[] Locate(float[] edges, int start, int count)
    {
        var places = new (int, float)[count];
        var cell = 0;
        for (var i = 0; i < count; i++)
        {
            var at = start + (i + 0.5f) / Samples;
            while (cell < edges.Length - 2 && at >= edges[cell + 1])
                cell++;
            var part = (at - edges[cell]) / Math.Max(edges[cell + 1] - edges[cell], 1e-4f);
            places[i] = part is >= 0 and < 1 ? (cell, part) : (-1, 0);
        }

        return places;
    }

    private FittedGlyph Fit(int code, int size, bool bold)
    {
        if (_fitted.TryGetValue((code, size, bold), out var known))
            return known;
        var cell = size / CellsPerEm;
        var gap = Math.Max(1, (int)MathF.Round(cell * 1.05f));
        var shape = PixelGlyphs.Find(code);
        FittedGlyph fitted;
        if (code == '\t')
        {
            fitted = new FittedGlyph(null, [], [], (int)MathF.Round(cell * 12));
        }
        else if (code <= ' ' || code == 0xA0)
        {
            fitted = new FittedGlyph(null, [], [], (int)MathF.Round(cell * 3.4f));
        }
        else if (shape?.Width == 0)
        {
            fitted = new FittedGlyph(null, [], [], 0);
        }
        else
        {
            shape ??= Missing;
            var columns = FitColumns(shape, cell, Math.Max(1, cell * (bold ? BoldUpright : Upright)));
            fitted = new FittedGlyph(shape, columns, FitRows(shape, cell, Math.Max(1, cell * (bold ? BoldLevel : Level))), (int)columns[^1] + gap);
        }

        return _fitted[(code, size, bold)] = fitted;
    }

    /// <summary>Left edges of the columns in pixels, and the right edge of the last. Columns with upright strokes are stems.</summary>
    private static float[] FitColumns(PixelGlyph shape, float cell, float stem)
    {
        var width = shape.Width;
        if (shape.Zone == PixelZone.Square)
            return Squares(width, cell);
        Span<int> runs = stackalloc int[width];
        for (var column = 0; column < width; column++)
            runs[column] = shape.LongestColumn(column);
        var (stems, halfStems) = (0, 0);
        foreach (var run in runs)
        {
            if (run >= 3)
                stems++;
            if (run == 2)
                halfStems++;
        }

        if (width == 1)
            return [0, MathF.Max(1, MathF.Round(stem))];
        var shortest = stems + halfStems <= (width + 1) / 2 ? 2 : 3;
        if (shortest == 2)
            stems += halfStems;
        // Thicker strokes take half of their surplus from the counters and widen the letter by the other half; letters with
        // three uprights need more room.
        var total = Math.Max(MathF.Round(width * cell + stems * (stem - cell) * (stems > 2 ? 1.4f : 0.5f)), MathF.Ceiling(stems * stem));
        var rest = width == stems ? 0 : (total - stems * stem) / (width - stems);
        if (width == stems)
            stem = total / width;
        var edges = new float[width + 1];
        for (var column = 0; column < width; column++)
            edges[column + 1] = edges[column] + (runs[column] >= shortest ? stem : rest);
        edges[width] = total;
        return edges;
    }

    /// <summary>Lower edges of the rows in pixels above the baseline, and the upper edge of the last.</summary>
    private static float[] FitRows(PixelGlyph shape, float cell, float bar)
    {
        var small = MathF.Max(MathF.Round(5 * cell + (bar - cell)), 5);
        var tall = MathF.Max(MathF.Round(7 * cell + (bar - cell)), small + 2);
        var edges = new float[shape.Height + 1];
        var zero = shape.Below;
        if (shape.Zone == PixelZone.Square)
            return Squares(shape.Height, cell);
        var at = zero;
        if (shape.Zone == PixelZone.Small)
        {
            at = Fill(shape, edges, at, 5, small, bar);
            at = Fill(shape, edges, at, 2, tall - small, bar);
        }
        else
        {
            at = Fill(shape, edges, at, 7, tall, bar);
        }

        for (; at < shape.Height; at++)
            edges[at + 1] = edges[at] + (shape.IsBar(at) ? bar : cell);
        for (var row = zero - 1; row >= 0; row--)
        {
            edges[row] = edges[row + 1]
                - (shape.IsBar(row) || shape.LongestRow(row) == 2 ? bar : zero == 2 && row == 1 ? MathF.Max(MathF.Round(2 * cell) - bar, 0.5f) : cell);
        }

        return edges;
    }

    private static float[] Squares(int count, float cell) =>
        [.. Enumerable.Range(0, count + 1).Select(i => i * MathF.Max(1, MathF.Round(cell * 1.1f)))];

    /// <summary>Spreads up to so many rows over a height; rows with level strokes get a stroke's thickness.</summary>
    private static int Fill(PixelGlyph shape, float[] edges, int from, int count, float height, float bar)
    {
        var rows = Math.Min(count, shape.Height - from);
        if (rows <= 0)
            return from;
        height *= rows / (float)count;
        var bars = 0;
        for (var i = 0; i < rows; i++)
        {
            if (shape.IsBar(from + i))
                bars++;
        }

        var rest = bars == rows ? height / rows : (height - bars * bar) / (rows - bars);
        for (var i = from; i < from + rows; i++)
            edges[i + 1] = edges[i] + (bars < rows && shape.IsBar(i) ? bar : rest);
        return from + rows;
    }

    private sealed record FittedGlyph(PixelGlyph? Shape, float[] Columns, float[] Rows, int Advance);
}
