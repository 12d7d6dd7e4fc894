namespace GameEngine.Text;

/// <summary>A source of glyphs at exact pixel sizes. Measures are whole pixels wherever the face can do that.</summary>
internal abstract class Face
{
    private static int _created;

    public int Number { get; } = ++_created;

    public abstract bool Has(int codePoint);

    /// <summary>Appends the glyphs of a run in the order of its characters.</summary>
    /// <param name="start">Index of the run's first character in the whole text.</param>
    public abstract void Shape(ReadOnlySpan<char> run, int start, int pixelSize, bool bold, List<ShapedGlyph> into);

    /// <summary>Draws a glyph as coverage; null when it has no ink.</summary>
    public abstract GlyphPicture? Draw(int glyph, int pixelSize, bool bold);
}

/// <summary>A placed glyph of a text.</summary>
internal struct ShapedGlyph
{
    public Face Face;
    public int Glyph;

    /// <summary>Index of the character that it belongs to.</summary>
    public int Character;
    public float Advance;
    public float OffsetY;
    public bool Bold;

    /// <summary>Odd levels run from right to left.</summary>
    public byte Level;
}

/// <summary>Coverage of a glyph, top row first; Left and Top lead from the pen on the baseline to its upper left corner.</summary>
internal sealed record GlyphPicture(int Width, int Height, int Left, int Top, byte[] Coverage);
