using System.Globalization;
using GameEngine.Maths;

namespace GameEngine.Text;

/// <summary>How a stretch of text looks.</summary>
/// <param name="Color">Multiplies the text's own colour, unless <paramref name="IgnoresTint"/>.</param>
public readonly record struct TextStyle(Color32 Color, bool IgnoresTint = false, bool Bold = false)
{
    public static readonly TextStyle Plain = new(Color32.White);
}

/// <summary>
/// Text with its marks taken out: [RRGGBB] or [RRGGBBAA] up to [-], [b] up to [/b], [c] up to [/c] (colours in there ignore
/// the tint). Any other bracket is plain text.
/// </summary>
public sealed class MarkupText
{
    private readonly List<char> _characters = [];
    private readonly List<TextStyle> _styles = [];
    private readonly List<int> _sources = [];
    private readonly Stack<Color32> _colors = new();

    public int Length => _characters.Count;

    public ReadOnlySpan<char> Characters => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_characters);

    public TextStyle StyleOf(int index) => _styles[index];

    /// <summary>Where a character stood in the marked text.</summary>
    public int SourceOf(int index) => index < _sources.Count ? _sources[index] : _sourceLength;

    private int _sourceLength;

    public void Parse(ReadOnlySpan<char> text, bool withMarks)
    {
        _characters.Clear();
        _styles.Clear();
        _sources.Clear();
        _colors.Clear();
        _sourceLength = text.Length;
        var style = TextStyle.Plain;
        for (var i = 0; i < text.Length;)
        {
            if (withMarks && text[i] == '[')
            {
                var length = ReadMark(text[i..], ref style);
                if (length > 0)
                {
                    i += length;
                    continue;
                }
            }

            if (text[i] != '\r')
            {
                _characters.Add(text[i]);
                _styles.Add(style);
                _sources.Add(i);
            }

            i++;
        }
    }

    /// <summary>The text without its marks.</summary>
    public static string Strip(string text)
    {
        if (!text.Contains('['))
            return text;
        var parsed = new MarkupText();
        parsed.Parse(text, true);
        return new string(parsed.Characters);
    }

    /// <returns>The mark's length; 0 when the bracket is plain text.</returns>
    private int ReadMark(ReadOnlySpan<char> text, ref TextStyle style)
    {
        if (text.StartsWith("[-]"))
        {
            if (_colors.Count > 0)
                _colors.Pop();
            style = style with { Color = _colors.Count > 0 ? _colors.Peek() : Color32.White };
            return 3;
        }

        if (text.StartsWith("[b]") || text.StartsWith("[c]"))
        {
            style = text[1] == 'b' ? style with { Bold = true } : style with { IgnoresTint = true };
            return 3;
        }

        if (text.StartsWith("[/b]") || text.StartsWith("[/c]"))
        {
            style = text[2] == 'b' ? style with { Bold = false } : style with { IgnoresTint = false };
            return 4;
        }

        foreach (var digits in (ReadOnlySpan<int>)[6, 8])
        {
            if (text.Length < digits + 2 || text[digits + 1] != ']')
                continue;
            if (!uint.TryParse(text.Slice(1, digits), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value))
                return 0;
            if (digits == 6)
                value = value << 8 | 255;
            var color = new Color32((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
            _colors.Push(color);
            style = style with { Color = color };
            return digits + 2;
        }

        return 0;
    }
}
