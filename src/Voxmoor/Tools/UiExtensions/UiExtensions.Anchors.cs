/*
 * Sets the anchors of a rect's four sides in one call: what each side hangs on, at which relative
 * point of it and with what offset. Forms that take relative positions, and SetUnifiedAnchor with
 * an array of offsets, also lay the rect out at once. RemoveAnchors and SetAbsoluteValues only
 * store values, so the caller decides when the layout follows.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>All arrays are in the order left, right, bottom, top.</summary>
public static partial class UiExtensions
{
    public static void SetAnchor(this Widget widget, Widget parent) => widget.SetAnchor(parent.Transform);

    /// <summary>
    /// Only the targets go; offsets and relative positions stay as they are. The cast chooses the
    /// overload for a Transform.
    /// </summary>
    public static void RemoveAnchors(this UiRect widget) => widget.SetUnifiedAnchor((Transform?)null);

    public static bool HasAnchors(this UiRect widget) => widget.IsAnchored;

    /// <summary>Takes effect with the next layout, like the other forms that only set values.</summary>
    public static void SetUnifiedAnchor(this UiRect widget, Transform? target)
    {
        foreach (var side in SidesOf(widget))
            side.Target = target;
    }

    /// <summary>
    /// Stores the same signed offset for all four sides and makes no layout itself.
    /// </summary>
    public static void SetUnifiedAnchor(this UiRect widget, Transform? target, int value)
    {
        widget.SetUnifiedAnchor(target);
        widget.SetAbsoluteValues(value, value, value, value);
    }

    public static void SetUnifiedAnchor(this UiRect rect, Transform? target, int[] absolute)
    {
        rect.SetUnifiedAnchor(target);
        rect.SetAbsoluteValues(absolute);
        rect.ResetAndUpdateAnchors();
    }

    /// <summary>
    /// Lays the rect out twice: SetRelativeAnchor still does it with the old target and offsets,
    /// and only the second call sees all the new values.
    /// </summary>
    public static void SetUnifiedAnchor(this UiRect widget, Transform? target, int[] absolute, float[] relative)
    {
        widget.SetRelativeAnchor(relative);
        widget.SetUnifiedAnchor(target, absolute);
    }

    public static void SetUnifiedAnchor(this UiRect widget, Transform? target, int[] absolute, int[] relative) =>
        widget.SetUnifiedAnchor(target, absolute, Array.ConvertAll(relative, static r => (float)r));

    public static void SetUnifiedAnchor(this UiRect widget, AnchorAbsolute anchor) =>
        widget.SetUnifiedAnchor(anchor.Target, anchor.Absolute, anchor.Relative);

    /// <summary>
    /// Reads one entry per side. With fewer than four it throws after the sides before the gap have
    /// been changed; further entries are ignored.
    /// </summary>
    public static void SetRelativeAnchor(this UiRect rect, float[] relative)
    {
        var sides = SidesOf(rect);
        for (var i = 0; i < sides.Length; i++)
            sides[i].Relative = relative[i];
        rect.ResetAndUpdateAnchors();
    }

    public static void SetAbsoluteValues(this UiRect rect, int[] absolute) =>
        rect.SetAbsoluteValues(absolute[0], absolute[1], absolute[2], absolute[3]);

    public static void SetAbsoluteValues(this UiRect rect, int left, int right, int bottom, int top)
    {
        rect.LeftAnchor.Absolute = left;
        rect.RightAnchor.Absolute = right;
        rect.BottomAnchor.Absolute = bottom;
        rect.TopAnchor.Absolute = top;
    }

    public static AnchorAbsolute GetAnchorsAbsolute(this UiRect rect) => new(rect);

    public static AnchorAdvanced GetAnchorsAdvanced(this UiRect rect) => new(rect);

    /// <summary>
    /// Each side may have its own target. SetRelativeAnchor comes last because it makes the layout,
    /// which then finds the targets and offsets already in place.
    /// </summary>
    public static void SetAnchorAdvanced(this UiRect rect, AnchorAdvanced anchorAdvanced)
    {
        rect.LeftAnchor.Target = anchorAdvanced.Left;
        rect.RightAnchor.Target = anchorAdvanced.Right;
        rect.BottomAnchor.Target = anchorAdvanced.Bottom;
        rect.TopAnchor.Target = anchorAdvanced.Top;
        rect.SetAbsoluteValues(anchorAdvanced.Absolute);
        rect.SetRelativeAnchor(anchorAdvanced.Relative);
    }

    /// <summary>
    /// The array is new but holds the rect's own anchor points, so writing through it changes the
    /// rect.
    /// </summary>
    private static AnchorPoint[] SidesOf(UiRect rect) => [rect.LeftAnchor, rect.RightAnchor, rect.BottomAnchor, rect.TopAnchor];

    /// <summary>Named sets of relative positions: on which edges of the target the sides lie. Never change them.</summary>
    public static class AnchorRelative
    {
        /// <summary>
        /// Both horizontal sides start from the middle and both vertical ones from the lower edge,
        /// so the rect's size comes from its offsets alone. The sets are shared, and readonly
        /// doesn't protect their entries.
        /// </summary>
        public static readonly float[] Bottom = [0.5f, 0.5f, 0, 0];
        public static readonly float[] BottomLeft = [0, 0, 0, 0];
        public static readonly float[] BottomRight = [1, 1, 0, 0];
        public static readonly float[] Left = [0, 0, 0.5f, 0.5f];
        public static readonly float[] LeftBottomTop = [0, 0, 0, 1];
        public static readonly float[] LeftRightBottom = [0, 1, 0, 0];
        public static readonly float[] LeftRightBottomTop = [0, 1, 0, 1];
        public static readonly float[] LeftRightCenter = [0, 1, 0.5f, 0.5f];
        public static readonly float[] LeftRightTop = [0, 1, 1, 1];
        /// <summary>
        /// Bottom and top are crossed: on a target 100 high, offsets of -80 and 80 put the bottom
        /// at 100 - 80 = 20 and the top at 0 + 80 = 80.
        /// </summary>
        public static readonly float[] LeftRightTopBottom = [0, 1, 1, 0];
        public static readonly float[] LeftTopBottom = [0, 0, 1, 0];
        public static readonly float[] Right = [1, 1, 0.5f, 0.5f];
        public static readonly float[] RightLeftBottomBottom = [1, 0, 0, 0];
        public static readonly float[] RightLeftTopBottom = [1, 0, 1, 0];
        public static readonly float[] RightRightBottomBottom = [1, 1, 0, 0];
        public static readonly float[] RightRightTopBottom = [1, 1, 1, 0];
        public static readonly float[] TopLeft = [0, 0, 1, 1];
        public static readonly float[] TopRight = [1, 1, 1, 1];

        public static class Horizontal
        {
            public const float Left = 0;
            public const float Center = 0.5f;
            public const float Right = 1;
        }

        public static class Vertical
        {
            public const float Bottom = 0;
            public const float Center = 0.5f;
            public const float Top = 1;
        }
    }
}
