/*
 * Turns a piece of a texture into quads for a rectangular widget: stretched, cut into nine,
 * repeated, or partly filled as a bar or a half clock. Subclasses say which piece it is through
 * its texture coordinates, border and size in texels; the settings here say how it is laid out. A
 * setter that really changes a value marks the widget as changed, and Fill then works from the
 * settings as they stand. It flips the texture coordinates first, narrows the place to the draw
 * region, and hands both to the method for the picture's type. Those methods cut place and
 * coordinates by the same shares, so that the two stay in step.
 */
using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Ui.Widgets;

public enum PictureType
{
    /// <summary>Stretched to the widget's size.</summary>
    Simple,

    /// <summary>Edges keep their thickness, the middle is stretched.</summary>
    Sliced,

    /// <summary>Repeated at its own size.</summary>
    Tiled,

    /// <summary>Only a part is shown, see <see cref="PictureWidget.FillAmount"/>.</summary>
    Filled,
}

public enum PictureFlip
{
    Nothing,
    Horizontally,
    Vertically,
}

public enum FillDirection
{
    /// <summary>Grows from the left.</summary>
    Horizontal,

    /// <summary>Grows from below.</summary>
    Vertical,

    /// <summary>The right half of a clock: its hand turns about the middle of the left edge, from the top on, and wipes it away.</summary>
    RadialRightHalf,

    /// <summary>The left half of a clock: the hand turns about the middle of the right edge, from below.</summary>
    RadialLeftHalf,
}

/// <summary>Common part of widgets that show a piece of a texture.</summary>
public abstract class PictureWidget : Widget
{
    private PictureType _type;
    private PictureFlip _flip;
    /// <summary>
    /// Held within 0 to 1 by the setter, where NaN becomes 0; FillPart takes the two ends as cases
    /// of their own.
    /// </summary>
    private float _fillAmount = 1;
    private FillDirection _fillDirection;
    private bool _invertFill;
    private bool _applyGradient;
    private Color _gradientTop = Color.White;
    private Color _gradientBottom = new(0.7f, 0.7f, 0.7f);
    private float _texelSize = 1;
    private Vector2 _tileGap;
    private Rect _drawRegion = Rect.Unit;

    public PictureType Type { get => _type; set => Set(ref _type, value); }

    public PictureFlip Flip { get => _flip; set => Set(ref _flip, value); }

    /// <summary>The shown part of a filled picture, 0 to 1.</summary>
    public float FillAmount { get => _fillAmount; set => Set(ref _fillAmount, float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1)); }

    public FillDirection FillDirection { get => _fillDirection; set => Set(ref _fillDirection, value); }

    /// <summary>Fills from the other end.</summary>
    public bool InvertFill { get => _invertFill; set => Set(ref _invertFill, value); }

    /// <summary>Dyes from <see cref="GradientBottom"/> to <see cref="GradientTop"/> besides the widget's own colour.</summary>
    public bool ApplyGradient { get => _applyGradient; set => Set(ref _applyGradient, value); }

    public Color GradientTop { get => _gradientTop; set => Set(ref _gradientTop, value); }

    public Color GradientBottom { get => _gradientBottom; set => Set(ref _gradientBottom, value); }

    /// <summary>Widget units of one texel, for the edges of sliced pictures and for tiles.</summary>
    public float TexelSize { get => _texelSize; set => Set(ref _texelSize, value); }

    /// <summary>Space between tiles, in widget units.</summary>
    public Vector2 TileGap { get => _tileGap; set => Set(ref _tileGap, value); }

    /// <summary>The part of the widget in which the picture is drawn, 0 to 1 from the lower left corner; for bars.</summary>
    public Rect DrawRegion { get => _drawRegion; set => Set(ref _drawRegion, value); }

    /// <summary>The shown piece in texture coordinates.</summary>
    protected abstract Rect OuterUv { get; }

    /// <summary>
    /// Edge widths in texels as they lie in the unflipped picture; FillSliced swaps them itself
    /// when the picture is flipped.
    /// </summary>
    protected abstract SpriteBorder PictureBorder { get; }

    /// <summary>Size of the shown piece in texels.</summary>
    protected abstract Vector2 PictureSize { get; }

    /// <summary>
    /// The width at which the two edges of a sliced picture just meet, cut down to a whole number:
    /// edges of 7 and 6 texels at 0.5 units give 6.5 and so 6. Other types may shrink to nothing.
    /// </summary>
    public override int MinWidth => _type == PictureType.Sliced ? (int)((PictureBorder.Left + PictureBorder.Right) * _texelSize) : 0;

    public override int MinHeight => _type == PictureType.Sliced ? (int)((PictureBorder.Bottom + PictureBorder.Top) * _texelSize) : 0;

    protected override void Fill(UiGeometry geometry)
    {
        if (MainTexture == null && Material == null)
            return;
        var uv = OuterUv;
        // A flip starts at the far side and gives the rectangle a negative size: 0.25 to 0.5
        // becomes X 0.5 with width -0.25. Later steps therefore have to reckon from X plus a share
        // of the width, and must not take X for the lesser end.
        if (_flip == PictureFlip.Horizontally)
            uv = new Rect(uv.XMax, uv.Y, -uv.Width, uv.Height);
        if (_flip == PictureFlip.Vertically)
            uv = new Rect(uv.X, uv.YMax, uv.Width, -uv.Height);
        var whole = LocalRect;
        // The region counts in shares of the widget: X 0.5 and width 0.25 on a widget 200 wide
        // give a strip 50 wide that begins 100 from its left edge.
        var place = new Rect(whole.X + whole.Width * _drawRegion.X, whole.Y + whole.Height * _drawRegion.Y,
            whole.Width * _drawRegion.Width, whole.Height * _drawRegion.Height);
        // Besides saving work, this keeps the height that Add divides by above zero.
        if (place.Width <= 0 || place.Height <= 0)
            return;
        switch (_type)
        {
            // A sliced picture without edges has nothing to keep in shape and falls through to the
            // single stretched quad.
            case PictureType.Sliced when !PictureBorder.IsEmpty:
                FillSliced(geometry, place, uv);
                break;
            case PictureType.Tiled:
                FillTiled(geometry, place, uv);
                break;
            case PictureType.Filled:
                FillPart(geometry, place, uv);
                break;
            default:
                Add(geometry, place, place, uv);
                break;
        }
    }

    protected void Set<T>(ref T field, T value)
    {
        // Compares the value as the setter hands it over, so a fill amount of 1.5 on a picture
        // that is already full changes nothing and causes no rebuild.
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkAsChanged();
    }

    /// <summary>
    /// Adds one quad. The whole serves only the gradient: it lets pieces of one picture share a
    /// single run of colour instead of starting it anew in each piece.
    /// </summary>
    private void Add(UiGeometry geometry, in Rect whole, in Rect part, in Rect uv)
    {
        var color = Color;
        if (!_applyGradient)
        {
            geometry.AddQuad(part, uv, (Color32)color);
            return;
        }

        // A part from 25 to 50 in a whole from 0 to 100 gets the blends at 0.25 and 0.5, so it
        // joins the part above it without a step.
        var bottom = Color.Lerp(_gradientBottom, _gradientTop, (part.YMin - whole.YMin) / whole.Height);
        var top = Color.Lerp(_gradientBottom, _gradientTop, (part.YMax - whole.YMin) / whole.Height);
        geometry.AddQuad(part, uv, (Color32)(color * bottom), (Color32)(color * top));
    }

    private void FillSliced(UiGeometry geometry, in Rect place, in Rect uv)
    {
        var border = PictureBorder;
        var size = PictureSize;
        var texel = _texelSize;
        // Too small for its edges: they shrink together.
        var squeeze = Math.Min(1, Math.Min(place.Width / Math.Max((border.Left + border.Right) * texel, 1e-3f),
            place.Height / Math.Max((border.Bottom + border.Top) * texel, 1e-3f)));
        // One factor serves both axes, so corners keep their proportions. Edges of 10 and 10 units
        // in a place 10 wide give 0.5: each takes 5, and the middle column vanishes.
        texel *= squeeze;
        var (left, right, bottom, top) = (border.Left, border.Right, border.Bottom, border.Top);
        // The coordinates already run backwards, so the left column on screen shows the picture's
        // right edge and needs that edge's width.
        if (_flip == PictureFlip.Horizontally)
            (left, right) = (right, left);
        if (_flip == PictureFlip.Vertically)
            (bottom, top) = (top, bottom);
        Span<float> xs = [place.XMin, place.XMin + left * texel, place.XMax - right * texel, place.XMax];
        Span<float> ys = [place.YMin, place.YMin + bottom * texel, place.YMax - top * texel, place.YMax];
        // The cuts in the texture use the full border, not the squeezed one: a shrunken edge still
        // shows all its texels, only smaller.
        Span<float> us = [uv.X, uv.X + uv.Width * left / size.X, uv.X + uv.Width * (1 - right / size.X), uv.X + uv.Width];
        Span<float> vs = [uv.Y, uv.Y + uv.Height * bottom / size.Y, uv.Y + uv.Height * (1 - top / size.Y), uv.Y + uv.Height];
        for (var y = 0; y < 3; y++)
        {
            for (var x = 0; x < 3; x++)
            {
                // Leaves out cells without extent, such as the column of an edge that is 0 wide or
                // a middle that was squeezed away.
                if (xs[x + 1] - xs[x] <= 1e-4f || ys[y + 1] - ys[y] <= 1e-4f)
                    continue;
                Add(geometry, place, Rect.FromMinMax(xs[x], ys[y], xs[x + 1], ys[y + 1]), Rect.FromMinMax(us[x], vs[y], us[x + 1], vs[y + 1]));
            }
        }
    }

    private void FillTiled(UiGeometry geometry, in Rect place, in Rect uv)
    {
        var tile = PictureSize * _texelSize;
        var step = tile + _tileGap;
        // A negative gap can eat up the tile; with a step of zero or less the loops below would
        // never reach the far edge.
        if (tile.X < 0.5f || tile.Y < 0.5f || step.X <= 0 || step.Y <= 0)
            return;
        // Tiles start at the lower left corner. The small margin keeps rounding in the summed
        // steps from adding a sliver at the end.
        for (var y = place.YMin; y < place.YMax - 1e-3f; y += step.Y)
        {
            for (var x = place.XMin; x < place.XMax - 1e-3f; x += step.X)
            {
                // The last tile is cut at the edge and its coordinates by the same share: tiles of
                // 32 in a place of 80 without gaps are 32, 32 and 16 wide, the last showing half
                // the picture.
                var part = Rect.FromMinMax(x, y, Math.Min(x + tile.X, place.XMax), Math.Min(y + tile.Y, place.YMax));
                Add(geometry, place, part, new Rect(uv.X, uv.Y, uv.Width * part.Width / tile.X, uv.Height * part.Height / tile.Y));
            }
        }
    }

    private void FillPart(UiGeometry geometry, in Rect place, in Rect uv)
    {
        if (_fillAmount <= 0)
            return;
        if (_fillAmount >= 1)
        {
            Add(geometry, place, place, uv);
            return;
        }

        // Where the shown part begins, as a share of the picture. A fill of 0.25 covers 0 to 0.25,
        // or 0.75 to 1 when inverted; moving the coordinates along uncovers the picture instead of
        // squeezing it.
        var from = _invertFill ? 1 - _fillAmount : 0;
        switch (_fillDirection)
        {
            case FillDirection.Horizontal:
                Add(geometry, place, new Rect(place.X + place.Width * from, place.Y, place.Width * _fillAmount, place.Height),
                    new Rect(uv.X + uv.Width * from, uv.Y, uv.Width * _fillAmount, uv.Height));
                break;
            case FillDirection.Vertical:
                Add(geometry, place, new Rect(place.X, place.Y + place.Height * from, place.Width, place.Height * _fillAmount),
                    new Rect(uv.X, uv.Y + uv.Height * from, uv.Width, uv.Height * _fillAmount));
                break;
            case FillDirection.RadialRightHalf:
                FillClock(geometry, place, uv, new Vector2(0, 0.5f), 0, 180);
                break;
            case FillDirection.RadialLeftHalf:
                FillClock(geometry, place, uv, new Vector2(1, 0.5f), 180, 360);
                break;
        }
    }

    /// <summary>A sector about a point, in degrees clockwise from the top, cut off by the picture's edges.</summary>
    private void FillClock(UiGeometry geometry, Rect place, Rect uv, Vector2 center, float start, float end)
    {
        // For the right half at 0.25 the hand stands at 135 degrees and 135 to 180 is shown;
        // inverted it stands at 45 and 0 to 45 is shown.
        var hand = _invertFill ? start + (end - start) * _fillAmount : end - (end - start) * _fillAmount;
        var (from, to) = _invertFill ? (start, hand) : (hand, end);
        Span<Vector2> corners = stackalloc Vector2[4];
        Span<Vector2> uvs = stackalloc Vector2[4];
        var previous = OnEdge(center, from);
        var angle = from;
        while (angle < to)
        {
            // Stops at corners of the unit square, so that the outer side of a piece is one
            // straight line. The right half from 45 degrees on is cut at about 63.4 and 116.6 and
            // ends at 180: three pieces.
            var next = Math.Min(NextCorner(center, angle), to);
            var point = OnEdge(center, next);
            // A triangle given as a quad whose first and last corners coincide.
            corners[0] = corners[3] = center;
            corners[1] = previous;
            corners[2] = point;
            for (var i = 0; i < 4; i++)
            {
                // Has to come before the next line, which overwrites the corner's unit coordinates
                // with its place in the widget.
                uvs[i] = new Vector2(uv.X + uv.Width * corners[i].X, uv.Y + uv.Height * corners[i].Y);
                corners[i] = new Vector2(place.X + place.Width * corners[i].X, place.Y + place.Height * corners[i].Y);
            }

            geometry.AddQuad(corners, uvs, (Color32)Color);
            previous = point;
            angle = next;
        }
    }

    /// <summary>
    /// Where a ray from the centre leaves the unit square: the shortest reach to a side it heads
    /// for. Clockwise from the top means that sine goes with x and cosine with y; from (0, 0.5), 90
    /// degrees leads to (1, 0.5).
    /// </summary>
    private static Vector2 OnEdge(Vector2 center, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Rotations.ToRadians);
        var reach = float.MaxValue;
        if (sin > 1e-5f)
            reach = Math.Min(reach, (1 - center.X) / sin);
        // The threshold skips sides that run along the ray. At 180 degrees the sine may come out a
        // hair below zero; with the centre on the left edge, the reach would then be 0 and the
        // point would fall onto the centre.
        if (sin < -1e-5f)
            reach = Math.Min(reach, center.X / -sin);
        if (cos > 1e-5f)
            reach = Math.Min(reach, (1 - center.Y) / cos);
        if (cos < -1e-5f)
            reach = Math.Min(reach, center.Y / -cos);
        return center + new Vector2(sin, cos) * reach;
    }

    private static float NextCorner(Vector2 center, float degrees)
    {
        var next = float.MaxValue;
        ReadOnlySpan<Vector2> corners = [new(1, 1), new(1, 0), new(0, 0), new(0, 1)];
        foreach (var corner in corners)
        {
            var to = corner - center;
            var angle = MathF.Atan2(to.X, to.Y) * Rotations.ToDegrees;
            // Atan2 gives -180 to 180, so whole turns are added until the corner lies ahead. The
            // margin passes over the corner just reached, without which the loop in FillClock
            // would stand still.
            while (angle <= degrees + 1e-3f)
                angle += 360;
            next = Math.Min(next, angle);
        }

        return next;
    }
}
