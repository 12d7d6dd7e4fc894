/*
 * Turns runs of text into glyphs with advances, and single glyphs into coverage pictures, using
 * one typeface. Shape measures glyph by glyph unless a character needs shaping; then ShapeJoined
 * gives the whole run to HarfBuzz. Both append to the caller's list in the order of the
 * characters, and Draw later takes the glyph numbers found there. All share the fonts that FontOf
 * keeps, so size and weight must be the same in Shape and Draw for picture and advance to match.
 */
using SkiaSharp;
using SkiaSharp.HarfBuzz;
using Buffer = HarfBuzzSharp.Buffer;

namespace GameEngine.Text;

/// <summary>A face of the operating system. Scripts whose letters join or stack are shaped; all others are set letter by letter.</summary>
internal sealed class SystemFace(SKTypeface typeface) : Face
{
    private readonly Dictionary<(int Size, bool Bold), SKFont> _fonts = [];
    private SKShaper? _shaper;

    /// <summary>
    /// Control characters count as present because Shape sets them as spaces. Which glyphs exist
    /// doesn't depend on the size, so any font will do.
    /// </summary>
    public override bool Has(int codePoint) => codePoint <= ' ' || FontOf(16, false).ContainsGlyph(codePoint);

    public override void Shape(ReadOnlySpan<char> run, int start, int pixelSize, bool bold, List<ShapedGlyph> into)
    {
        var font = FontOf(pixelSize, bold);
        // Single UTF-16 units are enough here, as NeedsShaping knows no range above 0xFFFF.
        foreach (var c in run)
        {
            if (!Scripts.NeedsShaping(c))
                continue;
            ShapeJoined(run, start, font, into);
            return;
        }

        Span<ushort> glyph = stackalloc ushort[1];
        Span<float> width = stackalloc float[1];
        for (var i = 0; i < run.Length;)
        {
            var code = Scripts.CodePointAt(run, i, out var length);
            glyph[0] = code < ' ' ? font.GetGlyph(' ') : font.GetGlyph(code);
            font.GetGlyphWidths(glyph, width, []);
            // Advances are whole pixels here, unlike in ShapeJoined. A surrogate pair gives one
            // glyph, placed at its first half.
            into.Add(new ShapedGlyph { Glyph = glyph[0], Character = start + i, Advance = MathF.Round(width[0]) });
            i += length;
        }
    }

    public override GlyphPicture? Draw(int glyph, int pixelSize, bool bold)
    {
        var font = FontOf(pixelSize, bold);
        Span<ushort> glyphs = [(ushort)glyph];
        Span<SKRect> bounds = stackalloc SKRect[1];
        font.GetGlyphWidths(glyphs, [], bounds);
        // One spare pixel on each side leaves room for soft edges: bounds from 0.6 to 7.2 give
        // left -1 and width 8 + 1 + 1 = 10.
        var left = (int)MathF.Floor(bounds[0].Left) - 1;
        var top = (int)MathF.Floor(bounds[0].Top) - 1;
        var width = (int)MathF.Ceiling(bounds[0].Right) + 1 - left;
        var height = (int)MathF.Ceiling(bounds[0].Bottom) + 1 - top;
        if (bounds[0].Width <= 0 || bounds[0].Height <= 0)
            return null;
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var builder = new SKTextBlobBuilder();
        builder.AddRun(glyphs, font, new SKPoint(-left, -top));
        using var blob = builder.Build();
        surface.Canvas.DrawText(blob, 0, 0, paint);
        surface.Canvas.Flush();
        using var pixels = surface.PeekPixels();
        var source = pixels.GetPixelSpan();
        var coverage = new byte[width * height];
        // The fourth byte of a pixel is its alpha, which is the coverage. Rows are stepped by
        // RowBytes, since they may be longer than width * 4.
        for (var i = 0; i < coverage.Length; i++)
            coverage[i] = source[i / width * pixels.RowBytes + i % width * 4 + 3];
        return new GlyphPicture(width, height, left, -top, coverage);
    }

    private void ShapeJoined(ReadOnlySpan<char> run, int start, SKFont font, List<ShapedGlyph> into)
    {
        _shaper ??= new SKShaper(typeface);
        using var buffer = new Buffer();
        buffer.AddUtf16(run);
        buffer.GuessSegmentProperties();
        var result = _shaper.Shape(buffer, font);
        // The list may already hold earlier runs, which the reversal below must not touch.
        var first = into.Count;
        for (var i = 0; i < result.Codepoints.Length; i++)
        {
            // Points are pen positions, so an advance is the gap to the next: 0, 8, 15 with width
            // 21 give 8, 7 and 6.
            var next = i + 1 < result.Points.Length ? result.Points[i + 1].X : result.Width;
            into.Add(new ShapedGlyph
            {
                Glyph = (int)result.Codepoints[i],
                Character = start + (int)result.Clusters[i],
                Advance = next - result.Points[i].X,
                OffsetY = -result.Points[i].Y,
            });
        }

        // Back into the order of the characters; the line puts them into drawing order.
        if (buffer.Direction == HarfBuzzSharp.Direction.RightToLeft)
            into.Reverse(first, into.Count - first);
    }

    /// <summary>
    /// Callers get the same font object each time, so they must not change it.
    /// </summary>
    private SKFont FontOf(int size, bool bold)
    {
        if (_fonts.TryGetValue((size, bold), out var font))
            return font;
        // What is bold already would run together if it became bolder still, dense Chinese signs above all.
        font = new SKFont(typeface, size)
        {
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.Slight,
            Subpixel = false,
            Embolden = bold && !typeface.IsBold
        };
        return _fonts[(size, bold)] = font;
    }
}
