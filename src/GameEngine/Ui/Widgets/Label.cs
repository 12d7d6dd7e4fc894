using System.Numerics;
using GameEngine.Maths;
using GameEngine.Text;

namespace GameEngine.Ui.Widgets;

public enum LabelOverflow
{
    /// <summary>The letters shrink until the text fits.</summary>
    ShrinkContent,

    /// <summary>What doesn't fit is left out.</summary>
    ClampContent,

    /// <summary>The label takes the text's size.</summary>
    ResizeFreely,

    /// <summary>The width stays, the height follows the text.</summary>
    ResizeHeight,
}

public enum LabelEffect
{
    None,
    Shadow,
    Outline,
}

public enum TextAlignment
{
    /// <summary>As the pivot says.</summary>
    Automatic,
    Left,
    Center,
    Right,
}

/// <summary>
/// Text. Colours and weight may change inside it: [RRGGBB] or [RRGGBBAA] up to [-], [b] up to [/b]; inside [c] up to [/c] they
/// ignore the label's own colour. All measures are right at any time, also before the first drawing.
/// </summary>
public partial class Label : Widget
{
    private string _text = "";
    private Font _font = Font.Ui;
    private int _fontSize = 16;
    private bool _bold;
    private LabelOverflow _overflow;
    private int _overflowWidth;
    private int _maxLineCount;
    private bool _endsWithinWords;
    private bool _supportsMarkup = true;
    private TextAlignment _alignment;
    private LabelEffect _effect;
    private Color _effectColor = Color.Black;
    private int _spacingY;

    public string Text
    {
        get => _text;
        set => SetText(ref _text, value ?? "");
    }

    public Font Font { get => _font; set => SetText(ref _font, value); }

    /// <summary>Height of a line of text in widget units. 0 shows nothing.</summary>
    public int FontSize { get => _fontSize; set => SetText(ref _fontSize, value); }

    public bool Bold { get => _bold; set => SetText(ref _bold, value); }

    public LabelOverflow Overflow { get => _overflow; set => SetText(ref _overflow, value); }

    /// <summary>For labels that resize freely: lines are broken at this width; 0 for none.</summary>
    public int OverflowWidth { get => _overflowWidth; set => SetText(ref _overflowWidth, value); }

    /// <summary>0: as many as fit.</summary>
    public int MaxLineCount { get => _maxLineCount; set => SetText(ref _maxLineCount, value); }

    public bool MultiLine
    {
        get => _maxLineCount != 1;
        set => MaxLineCount = value ? 0 : 1;
    }

    /// <summary>For clamped texts of one line: the line ends with the last letter that fits, not with the last word.</summary>
    public bool EndsWithinWords { get => _endsWithinWords; set => SetText(ref _endsWithinWords, value); }

    /// <summary>Off for texts that players typed: their brackets are plain text.</summary>
    public bool SupportsMarkup { get => _supportsMarkup; set => SetText(ref _supportsMarkup, value); }

    public TextAlignment Alignment { get => _alignment; set => SetPicture(ref _alignment, value); }

    public LabelEffect Effect { get => _effect; set => SetPicture(ref _effect, value); }

    public Color EffectColor { get => _effectColor; set => SetPicture(ref _effectColor, value); }

    /// <summary>Space between lines, beyond the face's own.</summary>
    public int SpacingY { get => _spacingY; set => SetText(ref _spacingY, value); }

    /// <summary>Draws the letters anew for another scale, once that has come to rest. Off for labels that are scaled all the time.</summary>
    public bool KeepCrisp { get; set; } = true;

    /// <summary>Only what lies within this widget is shown.</summary>
    public Widget? ClipTo { get; set; }

    /// <summary>Size of the text itself, in widget units.</summary>
    public Vector2 PrintedSize
    {
        get
        {
            Process();
            return _layout.Size / _density;
        }
    }

    /// <summary>The text as it was broken into lines, marks included.</summary>
    public string ProcessedText
    {
        get
        {
            Process();
            return _processedText ??= BuildProcessedText();
        }
    }

    /// <summary>As much of the text as the label shows.</summary>
    public string FittedText
    {
        get
        {
            Process();
            return _text[..Math.Min(_text.Length, _layout.Text.SourceOf(_layout.VisibleCharacters))];
        }
    }

    /// <summary>The size of the letters as they are drawn, which is less than <see cref="FontSize"/> when the text was shrunk to fit.</summary>
    public float PrintedFontSize
    {
        get
        {
            Process();
            return _layout.PixelSize / _density;
        }
    }

    /// <summary>Whether all of the text is shown at its full size.</summary>
    public bool TextFits
    {
        get
        {
            Process();
            return _layout.Fits && _layout.PixelSize == WantedPixelSize;
        }
    }

    public int LineCount
    {
        get
        {
            Process();
            return _layout.Lines.Count;
        }
    }

    /// <summary>Place of a caret before a character of the text: its lower end, in the label's space.</summary>
    public Vector2 CaretPosition(int index, out float height)
    {
        Process();
        height = _layout.PixelSize / _density;
        var lines = _layout.Lines;
        if (lines.Count == 0)
            return Start(default, 0) / _density - new Vector2(0, height);
        var character = CharacterOf(index);
        var line = lines.Count - 1;
        while (line > 0 && lines[line].FirstCharacter > character)
            line--;
        var start = Start(lines[line], line);
        return new Vector2(start.X + _layout.CaretX(lines[line], character), start.Y - _layout.PixelSize) / _density;
    }

    /// <summary>The character of the text that lies nearest to a point in the label's space.</summary>
    public int CharacterAt(Vector2 local)
    {
        Process();
        var lines = _layout.Lines;
        if (lines.Count == 0)
            return 0;
        var point = local * _density;
        var index = 0;
        while (index < lines.Count - 1 && point.Y < Start(lines[index], index).Y - _layout.LineStep)
            index++;
        var line = lines[index];
        var x = Start(line, index).X;
        var best = line.EndCharacter;
        foreach (ref readonly var glyph in _layout.GlyphsOf(line))
        {
            if (point.X < x + glyph.Advance / 2)
            {
                best = glyph.Character;
                break;
            }

            x += glyph.Advance;
        }

        return _layout.Text.SourceOf(best);
    }

    private void SetText<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        _textChanged = true;
        MarkAsChanged();
    }

    private void SetPicture<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkAsChanged();
    }
}
