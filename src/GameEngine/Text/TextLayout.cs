using System.Numerics;

namespace GameEngine.Text;

/// <summary>What a text is laid out with; all measures are pixels.</summary>
/// <param name="MaxWidth">Lines are broken at this width; infinite: only where the text says so.</param>
/// <param name="MaxLines">0: any number.</param>
/// <param name="Cuts">A line that isn't broken ends with the last letter that fits.</param>
public readonly record struct TextFormat(Font Font, int PixelSize, bool Bold = false, float MaxWidth = float.PositiveInfinity,
    float MaxHeight = float.PositiveInfinity, int MaxLines = 0, float SpacingY = 0, bool Breaks = true, bool Cuts = false);

/// <summary>A line: its glyphs in drawing order, and the characters that it holds.</summary>
internal readonly record struct TextLine(int FirstGlyph, int GlyphCount, int FirstCharacter, int EndCharacter, float Width);

/// <summary>
/// Breaks a text into lines and measures it. Reusable: laying out again allocates nothing once the lists have grown.
/// </summary>
internal sealed class TextLayout
{
    private readonly List<ShapedGlyph> _glyphs = [];
    private readonly List<TextLine> _lines = [];
    private byte[] _levels = [];

    public MarkupText Text { get; } = new();

    public IReadOnlyList<TextLine> Lines => _lines;

    public Vector2 Size { get; private set; }

    /// <summary>From one baseline to the next.</summary>
    public float LineStep { get; private set; }

    public int PixelSize { get; private set; }

    /// <summary>Everything is inside the format's limits, and no word was torn apart.</summary>
    public bool Fits { get; private set; }

    /// <summary>The first character that found no place; the text's length when all did.</summary>
    public int VisibleCharacters { get; private set; }

    public ReadOnlySpan<ShapedGlyph> GlyphsOf(in TextLine line) =>
        System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_glyphs).Slice(line.FirstGlyph, line.GlyphCount);

    /// <summary>Distance from the top of a line to its baseline.</summary>
    public static float Ascent(int pixelSize) => MathF.Round(pixelSize * 0.85f);

    /// <summary>Lays out <see cref="Text"/>, which has to be parsed before.</summary>
    public void Run(in TextFormat format)
    {
        _glyphs.Clear();
        _lines.Clear();
        PixelSize = format.PixelSize;
        LineStep = MathF.Round(format.PixelSize * 1.2f) + format.SpacingY;
        Fits = true;
        VisibleCharacters = Text.Length;
        var characters = Text.Characters;
        var start = 0;
        var more = true;
        while (more && start <= characters.Length)
        {
            var end = characters[start..].IndexOf('\n');
            end = end < 0 ? characters.Length : start + end;
            var first = _glyphs.Count;
            Shape(characters, start, end, format);
            more = Break(characters, first, start, end, format);
            start = end + 1;
        }

        var width = 0f;
        foreach (var line in _lines)
            width = Math.Max(width, line.Width);
        Size = new Vector2(width, _lines.Count == 0 ? 0 : format.PixelSize + LineStep * (_lines.Count - 1));
        if (Size.X > format.MaxWidth + 0.01f)
            Fits = false;
        for (var i = 0; i < _lines.Count; i++)
            Direction.Reorder(Span(_lines[i]));
    }

    /// <summary>Advances of the characters, for carets: the distance from the line's start to the character's left edge.</summary>
    public float CaretX(in TextLine line, int character)
    {
        var x = 0f;
        foreach (ref readonly var glyph in GlyphsOf(line))
        {
            if (glyph.Character >= character && glyph.Level % 2 == 0)
                return x;
            if (glyph.Character < character && glyph.Level % 2 == 1)
                return x;
            x += glyph.Advance;
        }

        return x;
    }

    private Span<ShapedGlyph> Span(in TextLine line) =>
        System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_glyphs).Slice(line.FirstGlyph, line.GlyphCount);

    /// <summary>Cuts a paragraph into runs of one face, weight and direction and shapes each.</summary>
    private void Shape(ReadOnlySpan<char> characters, int start, int end, in TextFormat format)
    {
        if (_levels.Length < end - start)
            _levels = new byte[Math.Max(end - start, 64)];
        var levels = _levels.AsSpan(0, end - start);
        Direction.FindLevels(characters[start..end], levels);
        var runStart = start;
        Face? runFace = null;
        var runBold = false;
        for (var i = start; i < end;)
        {
            var code = Scripts.CodePointAt(characters, i, out var length);
            // Joining and combining marks stay with the face of what they belong to.
            var face = runFace is not null && code is >= 0x0300 and <= 0x036F or 0x200C or 0x200D or 0xFE0F
                ? runFace ?? format.Font.FaceFor(code)
                : format.Font.FaceFor(code);
            var bold = format.Bold || Text.StyleOf(i).Bold;
            if (face != runFace || bold != runBold || i > start && levels[i - start] != levels[i - 1 - start])
            {
                ShapeRun(characters, runStart, i, runFace, runBold, levels, start, format);
                (runStart, runFace, runBold) = (i, face, bold);
            }

            i += length;
        }

        ShapeRun(characters, runStart, end, runFace, runBold, levels, start, format);
    }

    private void ShapeRun(ReadOnlySpan<char> characters, int from, int to, Face? face, bool bold, ReadOnlySpan<byte> levels, int paragraph,
        in TextFormat format)
    {
        if (face == null || from >= to)
            return;
        var first = _glyphs.Count;
        face.Shape(characters[from..to], from, format.PixelSize, bold, _glyphs);
        var level = levels[from - paragraph];
        foreach (ref var glyph in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_glyphs)[first..])
        {
            glyph.Face = face;
            glyph.Bold = bold;
            glyph.Level = level;
        }
    }

    /// <returns>False when the following text has no place any more.</returns>
    private bool Break(ReadOnlySpan<char> characters, int first, int start, int end, in TextFormat format)
    {
        var lineStart = first;
        var lineCharacter = start;
        var width = 0f;
        var breakAt = -1;
        for (var i = first; i < _glyphs.Count; i++)
        {
            var glyph = _glyphs[i];
            var character = characters[glyph.Character];
            if (i > lineStart && MayBreakBefore(characters, _glyphs[i - 1].Character, glyph.Character))
                breakAt = i;
            if (format.Breaks && width + glyph.Advance > format.MaxWidth + 0.01f && i > lineStart && !char.IsWhiteSpace(character))
            {
                var at = breakAt > lineStart ? breakAt : i;
                if (breakAt <= lineStart)
                    Fits = false;
                if (!AddLine(characters, lineStart, at, lineCharacter, _glyphs[at].Character, format))
                    return false;
                lineStart = at;
                lineCharacter = _glyphs[at].Character;
                breakAt = -1;
                width = 0;
                for (var k = at; k < i; k++)
                    width += _glyphs[k].Advance;
            }

            width += glyph.Advance;
        }

        return AddLine(characters, lineStart, _glyphs.Count, lineCharacter, end, format);
    }

    private bool AddLine(ReadOnlySpan<char> characters, int from, int to, int firstCharacter, int endCharacter, in TextFormat format)
    {
        var lines = _lines.Count + 1;
        var tooMany = format.MaxLines > 0 && lines > format.MaxLines;
        var tooHigh = format.PixelSize + LineStep * (lines - 1) > format.MaxHeight + 0.51f;
        if (tooHigh)
            Fits = false;
        if (tooMany || tooHigh && lines > 1)
        {
            Fits = false;
            VisibleCharacters = Math.Min(VisibleCharacters, firstCharacter);
            return false;
        }

        if (format.Cuts)
            CutOff(from, ref to, format.MaxWidth);
        // Spaces at the end hang over the edge.
        var inked = to;
        while (inked > from && characters[_glyphs[inked - 1].Character] == ' ')
            inked--;
        var width = 0f;
        for (var i = from; i < (endCharacter == characters.Length ? to : inked); i++)
            width += _glyphs[i].Advance;
        _lines.Add(new TextLine(from, to - from, firstCharacter, endCharacter, width));
        return true;
    }

    private void CutOff(int from, ref int to, float maxWidth)
    {
        var width = 0f;
        for (var i = from; i < to; i++)
        {
            width += _glyphs[i].Advance;
            if (width <= maxWidth + 0.01f)
                continue;
            Fits = false;
            VisibleCharacters = Math.Min(VisibleCharacters, _glyphs[i].Character);
            to = i;
        }
    }

    private static bool MayBreakBefore(ReadOnlySpan<char> characters, int previous, int next)
    {
        if (previous == next)
            return false;
        var before = characters[previous];
        var after = characters[next];
        if (after is ' ' or '\u00A0' || before == '\u00A0')
            return false;
        if (before is ' ' or '\t' or '\u200B')
            return true;
        if (before is '-' or '–' or '—')
            return char.IsLetter(after);
        if (!Scripts.IsIdeographic(before) && !Scripts.IsIdeographic(after))
            return false;
        return !Scripts.ClosesLine(after) && !Scripts.OpensLine(before);
    }
}
