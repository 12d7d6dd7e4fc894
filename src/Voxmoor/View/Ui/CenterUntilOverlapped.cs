using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.View.Ui;

/// <summary>Keeps a widget clear of the left edge of another that changes its size: pushes it aside and lets it return.</summary>
public class CenterUntilOverlapped : Behaviour
{
    private Vector3 _defaultPosition;
    private Vector2 _previousSize = new(-1);
    private Widget _widget = null!;

    /// <summary>What isn't to be overlapped.</summary>
    public Widget Parent { get; set; } = null!;

    /// <summary>The gap, in the widget's own units.</summary>
    public int Offset { get; set; }

    public WidgetSide WidgetSide { get; set; } = WidgetSide.Right;

    protected override void OnStart()
    {
        _widget = GetComponent<Widget>()!;
        Parent.DimensionsChanged += ParentOnChange;
        _defaultPosition = _widget.Transform.LocalPosition;
    }

    protected override void OnUpdate()
    {
        var size = Parent.SceneObject.ActiveInHierarchy ? Parent.LocalSize : Vector2.Zero;
        if ((size - _previousSize).LengthSquared() < 1e-10f)
            return;
        _previousSize = size;
        ProcessParentChange();
    }

    protected override void OnDestroyed()
    {
        if (Parent.Exists())
            Parent.DimensionsChanged -= ParentOnChange;
    }

    private void ParentOnChange() => ProcessParentChange();

    private void ProcessParentChange()
    {
        if (WidgetSide != WidgetSide.Right)
        {
            Log.Error("CenterUntilOverlapped ProcessParentChange", new NotImplementedException($"This side {WidgetSide} is not implemented"));
            return;
        }

        if (!Parent.SceneObject.ActiveInHierarchy)
        {
            Transform.LocalPosition = Transform.LocalPosition with { X = _defaultPosition.X };
            return;
        }

        // Measured where the widget lies, so that it holds however its window is moved or scaled.
        var (position, space) = (Transform.LocalPosition, Transform.Parent!);
        var overlap = space.InverseTransformPoint(_widget.WorldCorners[3]).X + Offset - space.InverseTransformPoint(Parent.WorldCorners[0]).X;
        Transform.LocalPosition = position with { X = Math.Min(position.X - overlap, _defaultPosition.X) };
    }
}
