using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.View.Ui;

/// <summary>Keeps a widget clear of the left edge of another that changes its size: pushes it aside and lets it return.</summary>
public class CenterUntilOverlapped : Behaviour
{
    private Vector3 _defaultPosition;
    private bool _moved;
    private float _offsetInWorldCoords;
    private Vector2 _previousSize;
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
        _offsetInWorldCoords = _widget.Transform.TransformVector(new Vector3(Offset, 0, 0)).X;
        _defaultPosition = _widget.Transform.Position;
    }

    protected override void OnUpdate()
    {
        var size = Parent.LocalSize;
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

        var position = _widget.Transform.Position;
        var overlap = _widget.WorldCorners[3].X + _offsetInWorldCoords - Parent.WorldCorners[0].X;
        var newX = position.X - overlap;
        if (overlap > 0)
            _moved = true;
        else if (!_moved || overlap == 0 || position.X >= _defaultPosition.X)
            return;
        _widget.Transform.Position = position with { X = Math.Min(newX, _defaultPosition.X) };
    }
}
