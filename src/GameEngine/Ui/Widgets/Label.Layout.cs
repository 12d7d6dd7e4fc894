/*
 * Turns the label's text into lines and then into quads. Process parses and lays out the text when
 * it, the size or the density has changed; PrepareSize calls it early for labels that take their
 * size from their text, and Fill calls it before it builds geometry. BeforeRefresh watches for
 * what changes from outside: density, glyph atlas and clipping mask. The layout works in screen
 * pixels, and Add divides by the density to get back to widget units.
 */
using System.Numerics;
using System.Text;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Text;

namespace GameEngine.Ui.Widgets;

public partial class Label
{
    private const int SmallestPixelSize = 6;

    private readonly TextLayout _layout = new();
    /// <summary>
    /// Says that the layout is stale. A new density sets it too, since the lines are measured in
    /// pixels.
    /// </summary>
    private bool _textChanged = true;
    private bool _isProcessing;
    /// <summary>
    /// The size for which the present layout was made.
    /// </summary>
    private Vector2 _processedSize;
    private string? _processedText;
    /// <summary>
    /// Pixels per widget unit used by the layout; 0 until first measured.
    /// </summary>
    private float _density;
    private float _lastDensity;
    private Vector2 _screen;
    private int _atlasVersion;
    /// <summary>
    /// The mask's rect in this label's space, kept by BeforeRefresh for Add.
    /// </summary>
    private Rect _clip;

    /// <summary>
    /// A font size of 20 at a density of 1.5 gives 30; anything below the smallest size is raised
    /// to it.
    /// </summary>
    private int WantedPixelSize => Math.Max(SmallestPixelSize, (int)MathF.Round(_fontSize * _density));

    public override Texture? MainTexture => GlyphAtlas.Texture;

    protected override void PrepareSize()
    {
        if (_overflow is LabelOverflow.ResizeFreely or LabelOverflow.ResizeHeight)
            Process();
    }

    private protected override void BeforeRefresh()
    {
        RefreshDensity();
        // The glyphs may have moved in the atlas, so the texture coordinates in the present
        // geometry no longer hold.
        if (_atlasVersion != GlyphAtlas.Version)
            RefreshSoon();
        if (ClipTo is not { IsAlive: true } mask)
            return;
        AskAgain();
        var rect = mask.LocalRect;
        // From the mask's space through the world into the label's. Two corners are enough as long
        // as the mask is not turned against the label.
        var toLocal = mask.Transform.LocalToWorld * Transform.WorldToLocal;
        var a = Vector3.Transform(new Vector3(rect.Min, 0), toLocal);
        var b = Vector3.Transform(new Vector3(rect.Max, 0), toLocal);
        var clip = Rect.FromMinMax(a.X, a.Y, b.X, b.Y);
        if (clip == _clip)
            return;
        _clip = clip;
        RefreshSoon();
    }

    protected override void Fill(UiGeometry geometry)
    {
        Process();
        if (_fontSize <= 0 || _text.Length == 0)
            return;
        // A glyph that found no room made the atlas start afresh: then all of them have to be looked up again.
        for (var attempt = 0; attempt < 3; attempt++)
        {
            // Noted before filling: if it is still the same afterwards, all glyphs come from one
            // state of the atlas. If the last attempt fails too, the difference remains and
            // BeforeRefresh asks for another refresh.
            _atlasVersion = GlyphAtlas.Version;
            geometry.Clear();
            FillAll(geometry);
            if (_atlasVersion == GlyphAtlas.Version)
                return;
        }
    }

    private void FillAll(UiGeometry geometry)
    {
        if (_effect != LabelEffect.None && _effectColor.A > 0)
        {
            // One widget unit in whole pixels, but at least one pixel, so that the effect does not
            // vanish on small screens.
            var distance = Math.Max(1, MathF.Round(_density));
            if (_effect == LabelEffect.Shadow)
            {
                FillText(geometry, new Vector2(distance, -distance), true);
            }
            else
            {
                // An outline is eight copies around the text; the middle is left to the text
                // itself, which is added last.
                for (var x = -1; x <= 1; x++)
                {
                    for (var y = -1; y <= 1; y++)
                    {
                        if (x != 0 || y != 0)
                            FillText(geometry, new Vector2(x, y) * distance, true);
                    }
                }
            }
        }

        FillText(geometry, Vector2.Zero, false);
    }

    private void FillText(UiGeometry geometry, Vector2 offset, bool isEffect)
    {
        var tint = Color;
        var lines = _layout.Lines;
        var ascent = TextLayout.Ascent(_layout.PixelSize);
        for (var i = 0; i < lines.Count; i++)
        {
            var pen = Start(lines[i], i) + offset;
            // From the top of the line down to its baseline.
            pen.Y -= ascent;
            foreach (ref readonly var glyph in _layout.GlyphsOf(lines[i]))
            {
                if (GlyphAtlas.Find(glyph, _layout.PixelSize) is { } place)
                {
                    var style = _layout.Text.StyleOf(glyph.Character);
                    var color = (Color)style.Color;
                    // The effect keeps its own colour but fades with glyph and label: alphas of
                    // 0.5, 1 and 0.5 give 0.25. Text that ignores the tint still takes its alpha.
                    color = isEffect ? _effectColor with { A = _effectColor.A * color.A * tint.A }
                        : style.IgnoresTint ? color with { A = color.A * tint.A } : color * tint;
                    var x = pen.X + place.Left;
                    var y = MathF.Round(pen.Y + glyph.OffsetY) + place.Top;
                    Add(geometry, new Rect(x, y - place.Height, place.Width, place.Height), place.Uv, (Color32)color);
                }

                pen.X += glyph.Advance;
            }
        }
    }

    private void Add(UiGeometry geometry, Rect pixels, Rect uv, Color32 color)
    {
        var rect = new Rect(pixels.X / _density, pixels.Y / _density, pixels.Width / _density, pixels.Height / _density);
        if (ClipTo is { IsAlive: true })
        {
            var cut = rect.Intersect(_clip);
            if (cut.Width <= 0 || cut.Height <= 0)
                return;
            // The texture part shrinks by the same share as the quad: if 4 of 10 units are cut off
            // on the left, it starts at 0.4 of its width and keeps 0.6.
            uv = new Rect(uv.X + uv.Width * (cut.X - rect.X) / rect.Width, uv.Y + uv.Height * (cut.Y - rect.Y) / rect.Height,
                uv.Width * cut.Width / rect.Width, uv.Height * cut.Height / rect.Height);
            rect = cut;
        }

        geometry.AddQuad(rect, uv, color);
    }

    /// <summary>Upper left corner of a line, in pixels of the label's space.</summary>
    private Vector2 Start(in TextLine line, int index)
    {
        var size = ExactSize * _density;
        var pivot = PivotOffset;
        var across = _alignment switch
        {
            TextAlignment.Left => 0,
            TextAlignment.Center => 0.5f,
            TextAlignment.Right => 1,
            _ => pivot.X,
        };
        // Whole pixels of free space keep the glyphs sharp. A line of 41 centred in 100 with the
        // pivot in the middle starts at -50 + 30 = -20.
        var x = -pivot.X * size.X + MathF.Floor((size.X - line.Width) * across + 0.5f);
        // The block of lines stands in the height as the pivot does: at the top for 1, at the
        // bottom for 0.
        var y = (1 - pivot.Y) * size.Y - MathF.Floor((size.Y - _layout.Size.Y) * (1 - pivot.Y) + 0.5f) - index * _layout.LineStep;
        return new Vector2(x, y);
    }

    /// <summary>No screen shows more characters, and their geometry would take seconds.</summary>
    private const int MaxLength = 16_384;

    /// <summary>Lays the text out when anything changed that matters for it.</summary>
    private void Process()
    {
        // Resizing below may lead back here.
        if (_isProcessing)
            return;
        if (_density == 0 || _screen != Screen.Size)
            RefreshDensity();
        // A label that resizes freely sets its own size, so only its text counts; for the others a
        // new size means a new layout.
        if (!_textChanged && (_overflow == LabelOverflow.ResizeFreely || _processedSize == ExactSize))
            return;
        _isProcessing = true;
        // After a mere change of size the parsed text is still good.
        if (_textChanged)
            _layout.Text.Parse(_text.AsSpan(0, Math.Min(_text.Length, MaxLength)), _supportsMarkup);
        _textChanged = false;
        _processedText = null;
        var size = ExactSize * _density;
        var single = _maxLineCount == 1;
        var format = new TextFormat(_font, WantedPixelSize, _bold, MaxLines: _maxLineCount, SpacingY: MathF.Round(_spacingY * _density));
        switch (_overflow)
        {
            case LabelOverflow.ResizeFreely:
                _layout.Run(_overflowWidth > 0 ? format with { MaxWidth = _overflowWidth * _density } : format);
                // At least one pixel wide and one font size high, so that an empty label still has
                // a size.
                Resize(Vector2.Max(_layout.Size, new Vector2(1, format.PixelSize)) / _density);
                break;
            case LabelOverflow.ResizeHeight:
                _layout.Run(format with { MaxWidth = size.X });
                Resize(new Vector2(ExactSize.X, Math.Max(_layout.Size.Y, format.PixelSize) / _density));
                break;
            case LabelOverflow.ClampContent:
                var cuts = single && _endsWithinWords;
                _layout.Run(format with { MaxWidth = size.X, MaxHeight = Math.Max(size.Y, format.PixelSize), Breaks = !cuts, Cuts = cuts });
                break;
            default:
                Shrink(format with { MaxWidth = size.X, MaxHeight = size.Y, Breaks = !single });
                break;
        }

        // Read after resizing, so that the size just set does not count as a change next time.
        _processedSize = ExactSize;
        _isProcessing = false;
    }

    /// <summary>Finds the greatest size at which everything fits.</summary>
    private void Shrink(TextFormat format)
    {
        _layout.Run(format);
        if (_layout.Fits || format.MaxWidth < 1 || format.MaxHeight < 1)
            return;
        // Halves the range between a size known to be too large and one taken as fitting: from 6
        // and 30 it tries 18, then 24 or 12. The smallest size is never tested here, but used if
        // nothing else fits.
        var (fitting, tooLarge) = (SmallestPixelSize, format.PixelSize);
        while (tooLarge - fitting > 1)
        {
            var middle = (fitting + tooLarge) / 2;
            _layout.Run(format with { PixelSize = middle });
            if (_layout.Fits)
                fitting = middle;
            else
                tooLarge = middle;
        }

        // The last size tried may have been too large, so the layout is made once more.
        _layout.Run(format with { PixelSize = fitting });
    }

    /// <summary>Pixels of one widget unit. Followed at once when the window changes, and when the label's own scale has come to rest.</summary>
    private void RefreshDensity()
    {
        var toWorld = Transform.LocalToWorld;
        var normal = UiRoot.Active?.PixelsPerUnit ?? Screen.Height / 480f;
        // The root makes the screen 2 world units high, hence the half. With 1080 pixels and a
        // design height of 480, one unit is 2 / 480 in the world, which gives 2.25 pixels.
        var density = new Vector3(toWorld.M11, toWorld.M12, toWorld.M13).Length() * Screen.Height / 2;
        // Not below a root yet, or blown up from nothing by a tween.
        if (density > normal * 16)
            density = normal;
        // Keeps the density above zero for a label scaled to nothing, as Add divides by it.
        density = Math.Max(density, normal * 0.2f);
        var screenChanged = _screen != Screen.Size;
        _screen = Screen.Size;
        var resting = density == _lastDensity;
        _lastDensity = density;
        if (MathF.Abs(density - _density) < density * 1e-3f)
            return;
        // While a scale is being animated, a new layout in each frame would be costly. From a
        // density of 2, a crisp label waits at 2.5 until two calls measure the same, but follows 3
        // at once.
        if (_density != 0 && !screenChanged && (!KeepCrisp || !resting && density < _density * 1.4f))
            return;
        _density = density;
        _textChanged = true;
        RefreshSoon();
    }

    /// <summary>
    /// Finds the first parsed character that stems from this place in the source or later. With
    /// three characters of markup before "Hi", source 4 starts at index 2 and steps back to 1, the
    /// "i".
    /// </summary>
    private int CharacterOf(int source)
    {
        var text = _layout.Text;
        var index = Math.Min(source, text.Length);
        while (index > 0 && text.SourceOf(index - 1) >= source)
            index--;
        return index;
    }

    /// <summary>
    /// Cuts the lines out of the source text, so markup stays in. The layout must belong to the
    /// present text, or the places would not match.
    /// </summary>
    private string BuildProcessedText()
    {
        var result = new StringBuilder();
        var lines = _layout.Lines;
        for (var i = 0; i < lines.Count; i++)
        {
            if (i > 0)
                result.Append('\n');
            // The first line starts at 0 to keep markup that stands before its first character.
            var start = i == 0 ? 0 : _layout.Text.SourceOf(lines[i].FirstCharacter);
            var end = i + 1 < lines.Count ? _layout.Text.SourceOf(lines[i + 1].FirstCharacter) : _layout.Text.SourceOf(lines[i].EndCharacter);
            // The line's own break goes first, then the spaces before it, as a break is put
            // between lines above.
            result.Append(_text.AsSpan(start, end - start).TrimEnd('\n').TrimEnd(' '));
        }

        return result.ToString();
    }
}
