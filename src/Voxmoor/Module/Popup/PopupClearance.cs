using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates;

namespace Voxmoor.Module.Popup;

/// <summary>
/// Brings a popup to rest at the highest place where it covers nothing that is <see cref="KeptClear"/>: it moves aside where that is
/// enough, and slides further down where it isn't. What <see cref="YieldsToPopups"/> fades under it.
/// </summary>
public sealed class PopupClearance : Behaviour
{
    /// <summary>In interface units a second: how fast a resting popup makes way for a window that opens.</summary>
    private const float Speed = 400;

    /// <summary>In interface units. A notice gets no narrower to fit between two parts.</summary>
    private const float LeastWidth = 300;

    private static PopupClearance? _current;

    private Vector2 _place;

    /// <summary>A child of this object: above its origin while hidden, and hanging from the origin while shown.</summary>
    public Widget Slab { get; set; } = null!;

    /// <summary>In the slab's units: the room at the screen's upper edge, up to a width, or the usual width if there is too little.</summary>
    /// <param name="height">In interface units: of the band that has to be free.</param>
    public int Fit(int usual, int most, float height = Heights.Plank)
    {
        var (left, right, _) = Gap(0, height);
        return right - left < LeastWidth ? usual : (int)Math.Min(most, (right - left) / Slab.Transform.LocalScale.X);
    }

    /// <summary>In interface units: how far the popup reaches below the lower edge of a widget, and so into what hangs there.</summary>
    public static int ReachBelow(Widget above) =>
        _current is { } popup ? (int)MathF.Ceiling(Math.Max(0, popup.RectOf(above).YMin - popup.RectOf(popup.Slab).YMin)) : 0;

    protected override void OnEnabled() => _current = this;

    protected override void OnDisabled() => _current = null;

    protected override void OnLateUpdate()
    {
        var size = Slab.LocalSize * Slab.Transform.LocalScale.Y;
        var shown = Math.Clamp(1 - Slab.Transform.LocalPosition.Y / size.Y, 0, 1);
        if (shown > 0.001f)
        {
            var (goal, step) = (FreePlace(size), new Vector2(Speed * FrameTime.UnscaledDeltaTime));
            _place = shown < 0.99f ? goal : Vector2.Clamp(goal, _place - step, _place + step);
        }

        Transform.LocalPosition = Transform.LocalPosition with { X = _place.X, Y = -_place.Y * shown };
        foreach (var part in YieldsToPopups.Shown)
            part.Alpha = shown > 0.001f && RectOf(Slab).Contains(RectOf(part).Center) ? 1 - shown : 1;
    }

    /// <summary>To the right of the middle of the screen's upper edge, and below it.</summary>
    private Vector2 FreePlace(Vector2 size)
    {
        var drop = 0f;
        while (true)
        {
            var (left, right, next) = Gap(drop, size.Y);
            if (right - left >= size.X || next == float.MaxValue)
                return new Vector2(Math.Min(Math.Max(0, left + size.X / 2), right - size.X / 2), drop);
            drop = next;
        }
    }

    /// <summary>The free stretch around the middle of a band across the screen, and the drop at which the first part in the band ends.</summary>
    private (float Left, float Right, float Next) Gap(float drop, float height)
    {
        var edge = Transform.Parent!.GetComponent<Widget>()!.Width / 2f;
        var (left, right, next) = (-edge, edge, float.MaxValue);
        foreach (var mark in KeptClear.All)
        {
            if (mark.Shown is not { } widget)
                continue;
            var part = RectOf(widget);
            if (-part.YMin <= drop || -part.YMax >= drop + height)
                continue;
            if (part.XMin < 0)
                left = Math.Max(left, part.XMax);
            if (part.XMax > 0)
                right = Math.Min(right, part.XMin);
            next = Math.Min(next, -part.YMin);
        }

        return (left, right, next);
    }

    /// <summary>Measured from the middle of the screen's upper edge.</summary>
    private Rect RectOf(Widget widget)
    {
        var corners = widget.WorldCorners;
        var (low, high) = (Transform.Parent!.InverseTransformPoint(corners[0]), Transform.Parent.InverseTransformPoint(corners[2]));
        return Rect.FromMinMax(low.X, low.Y, high.X, high.Y);
    }
}
