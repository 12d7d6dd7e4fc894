using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Module.Popup;

/// <summary>Lengthens a popup's slide, so that the popup comes to rest at the highest place where it covers nothing that is <see cref="KeptClear"/>.</summary>
public sealed class PopupClearance : Behaviour
{
    /// <summary>In interface units a second: how fast a resting popup makes way for a window that opens.</summary>
    private const float Speed = 400;

    private float _drop;

    /// <summary>A child of this object: above its origin while hidden, and hanging from the origin while shown.</summary>
    public Widget Slab { get; set; } = null!;

    protected override void OnLateUpdate()
    {
        var height = Slab.Height * Slab.Transform.LocalScale.Y;
        var shown = Math.Clamp(1 - Slab.Transform.LocalPosition.Y / height, 0, 1);
        if (shown > 0.001f)
        {
            var (goal, step) = (FreeDrop(height), Speed * FrameTime.UnscaledDeltaTime);
            _drop = shown < 0.99f ? goal : Math.Clamp(goal, _drop - step, _drop + step);
        }

        Transform.LocalPosition = Transform.LocalPosition with { Y = -_drop * shown };
    }

    private float FreeDrop(float height)
    {
        var (slab, drop) = (RectOf(Slab), 0f);
        foreach (var part in KeptClear.Shown.Select(RectOf).OrderByDescending(static part => part.YMax))
            if (part.XMax > slab.XMin && part.XMin < slab.XMax && -part.YMax < drop + height)
                drop = Math.Max(drop, -part.YMin);
        return drop;
    }

    /// <summary>Measured from the middle of the screen's upper edge.</summary>
    private Rect RectOf(Widget widget)
    {
        var corners = widget.WorldCorners;
        var (low, high) = (Transform.Parent!.InverseTransformPoint(corners[0]), Transform.Parent.InverseTransformPoint(corners[2]));
        return Rect.FromMinMax(low.X, low.Y, high.X, high.Y);
    }
}
