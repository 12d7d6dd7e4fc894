using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Controls;

public enum ScrollMovement
{
    Horizontal,
    Vertical,
    Both,
}

/// <summary>
/// Scrolls what lies below its panel: by dragging (see <see cref="DragScroll"/>), the wheel, scroll bars or code. It moves the
/// panel one way and the panel's clip region the other.
/// </summary>
public partial class ScrollView : WidgetContainer
{
    /// <summary>Momentum below this (in world units a second, squared) is rest.</summary>
    private const float Rest = 0.001f;
    private Panel? _panel;
    private ScrollBar? _horizontal, _vertical;
    private bool _setsBars;
    private Vector2 _dragged;
    private bool _checkBounds;
    private Bounds _bounds;
    private int _boundsVersion = -1;

    public Panel Panel => _panel ??= SceneObject.GetOrAddComponent<Panel>();

    public ScrollMovement Movement { get; set; } = ScrollMovement.Vertical;

    public bool CanMoveHorizontally => Movement != ScrollMovement.Vertical;

    public bool CanMoveVertically => Movement != ScrollMovement.Horizontal;

    /// <summary>Whether the content is wider than the view.</summary>
    public bool ShouldMoveHorizontally => CanMoveHorizontally && Bounds.Size.X > Panel.ViewSize.X + 0.5f;

    public bool ShouldMoveVertically => CanMoveVertically && Bounds.Size.Y > Panel.ViewSize.Y + 0.5f;

    /// <summary>Content that fits can't be dragged.</summary>
    public bool DisableDragIfFits { get; set; } = true;

    /// <summary>Brings the content back when it was pulled beyond its ends.</summary>
    public bool RestrictWithinPanel { get; set; } = true;

    /// <summary>Where the content begins, and where it stays when it is smaller than the view.</summary>
    public WidgetPivot ContentPivot { get; set; } = WidgetPivot.TopLeft;

    /// <summary>How far a step of the wheel goes; 0 switches the wheel off.</summary>
    public float ScrollWheelFactor { get; set; } = 1;

    /// <summary>Speed after letting go, in world units a second.</summary>
    public Vector3 CurrentMomentum { get; set; }

    public bool IsDragging { get; private set; }

    public ScrollBar? HorizontalScrollBar
    {
        get => _horizontal.OrNull();
        set => Replace(ref _horizontal, value);
    }

    public ScrollBar? VerticalScrollBar
    {
        get => _vertical.OrNull();
        set => Replace(ref _vertical, value);
    }

    /// <summary>The player began to drag.</summary>
    public event Action? DragStarted;

    /// <summary>The player let go.</summary>
    public event Action? DragFinished;

    /// <summary>The box around the content, in the panel's space.</summary>
    public Bounds Bounds
    {
        get
        {
            if (_boundsVersion == Panel.InnerChanges)
                return _bounds;
            _boundsVersion = Panel.InnerChanges;
            return _bounds = UiTools.CalculateRelativeWidgetBounds(Transform, Transform);
        }
    }

    /// <summary>Measures the content anew, and the view before. Changes of widgets are noticed by themselves.</summary>
    public void InvalidateBounds()
    {
        _boundsVersion = -1;
        Panel.UpdateAnchors();
    }

    /// <summary>Scrolls to the start.</summary>
    public virtual void ResetPosition()
    {
        InvalidateBounds();
        DisableSpring();
        CurrentMomentum = Vector3.Zero;
        var pivot = ContentPivot.ToOffset();
        SetDragAmount(pivot.X, 1 - pivot.Y);
        UpdateScrollBars();
    }

    /// <summary>Keeps the place that the scroll bars show while the content changed.</summary>
    public virtual void UpdatePosition()
    {
        InvalidateBounds();
        var pivot = ContentPivot.ToOffset();
        if (HorizontalScrollBar == null && VerticalScrollBar == null)
            RestrictWithinBounds(true);
        else
            SetDragAmount(HorizontalScrollBar?.Value ?? pivot.X, VerticalScrollBar?.Value ?? 1 - pivot.Y);
        UpdateScrollBars();
    }

    /// <summary>Scrolls to a part of the way: 0 the left or upper end, 1 the right or lower one.</summary>
    public void SetDragAmount(float x, float y)
    {
        DisableSpring();
        var bounds = Bounds;
        var view = Panel.LocalRect;
        var pivot = ContentPivot.ToOffset();
        var move = Vector2.Zero;
        if (CanMoveHorizontally)
        {
            var spare = bounds.Size.X - view.Width;
            move.X = bounds.Min.X + spare * (spare > 0 ? x : pivot.X) - view.XMin;
        }

        if (CanMoveVertically)
        {
            var spare = bounds.Size.Y - view.Height;
            move.Y = bounds.Max.Y - spare * (spare > 0 ? y : 1 - pivot.Y) - view.YMax;
        }

        Shift(-move);
    }

    /// <summary>Brings content that lies beyond its ends back, at once or by a spring.</summary>
    /// <returns>Whether there was anything to do.</returns>
    public bool RestrictWithinBounds(bool instant)
    {
        InvalidateBounds();
        var offset = ConstrainOffset();
        if (offset.LengthSquared() < 0.01f)
            return false;
        if (instant)
        {
            Shift(new Vector2(offset.X, offset.Y));
            CurrentMomentum = Vector3.Zero;
            UpdateScrollBars();
        }
        else
        {
            var target = Transform.LocalPosition + offset;
            SpringPanel.Begin(SceneObject, new Vector3(MathF.Round(target.X), MathF.Round(target.Y), target.Z), 13);
        }

        return true;
    }

    /// <summary>Moves the content by an offset in the panel's units.</summary>
    public virtual void MoveRelative(Vector3 relative)
    {
        Shift(new Vector2(relative.X, relative.Y));
        UpdateScrollBars();
    }

    /// <summary>Moves the content by an offset in the world.</summary>
    public void MoveAbsolute(Vector3 absolute)
    {
        var parent = Transform.Parent;
        MoveRelative(parent == null ? absolute : Vector3.TransformNormal(absolute, parent.WorldToLocal));
    }

    /// <summary>Begins or ends a drag.</summary>
    public void Press(bool pressed)
    {
        if (!IsActiveAndEnabled)
            return;
        IsDragging = pressed;
        _dragged = Vector2.Zero;
        if (pressed)
        {
            DisableSpring();
            CurrentMomentum = Vector3.Zero;
            DragStarted?.Invoke();
            return;
        }

        _checkBounds = true;
        DragFinished?.Invoke();
    }

    /// <summary>Follows the current pointer.</summary>
    public virtual void Drag()
    {
        if (!IsActiveAndEnabled)
            return;
        var delta = UiEvents.Current.Delta * 2 / Screen.Height;
        if (!CanMoveHorizontally || DisableDragIfFits && !ShouldMoveHorizontally)
            delta.X = 0;
        if (!CanMoveVertically || DisableDragIfFits && !ShouldMoveVertically)
            delta.Y = 0;
        if (delta == Vector2.Zero)
            return;
        _dragged += delta;
        // Beyond the ends it gets harder to pull.
        if (ConstrainOffset().LengthSquared() > 1)
            delta *= 0.5f;
        MoveAbsolute(new Vector3(delta, 0));
    }

    /// <summary>Scrolls by steps of the wheel, positive towards the start.</summary>
    public virtual void Scroll(float delta)
    {
        if (!IsActiveAndEnabled || ScrollWheelFactor == 0)
            return;
        DisableSpring();
        var speed = delta * ScrollWheelFactor * WheelSpeed;
        if (ShouldMoveVertically)
            CurrentMomentum -= new Vector3(0, speed, 0);
        else if (ShouldMoveHorizontally)
            CurrentMomentum += new Vector3(speed, 0, 0);
        _checkBounds = true;
    }

    public void DisableSpring()
    {
        if (GetComponent<SpringPanel>() is { } spring)
            spring.Enabled = false;
    }

    /// <summary>Shows the place and the visible part on the scroll bars.</summary>
    public void UpdateScrollBars()
    {
        if (HorizontalScrollBar == null && VerticalScrollBar == null || _setsBars)
            return;
        _setsBars = true;
        var bounds = Bounds;
        var view = Panel.LocalRect;
        Show(HorizontalScrollBar, view.XMin - bounds.Min.X, bounds.Max.X - view.XMax, view.Width, ShouldMoveHorizontally);
        Show(VerticalScrollBar, bounds.Max.Y - view.YMax, view.YMin - bounds.Min.Y, view.Height, ShouldMoveVertically);
        _setsBars = false;
    }

    /// <summary>What would bring the content back within its ends.</summary>
    protected Vector3 ConstrainOffset()
    {
        var bounds = Bounds;
        var offset = Panel.CalculateConstrainOffset(new Vector2(bounds.Min.X, bounds.Min.Y), new Vector2(bounds.Max.X, bounds.Max.Y));
        // Content that fits doesn't scroll; its pivot says where it lies.
        var view = Panel.LocalRect;
        var pivot = ContentPivot.ToOffset();
        if (bounds.Size.X <= view.Width)
            offset.X = view.XMin + view.Width * pivot.X - (bounds.Min.X + bounds.Size.X * pivot.X);
        if (bounds.Size.Y <= view.Height)
            offset.Y = view.YMin + view.Height * pivot.Y - (bounds.Min.Y + bounds.Size.Y * pivot.Y);
        if (!CanMoveHorizontally)
            offset.X = 0;
        if (!CanMoveVertically)
            offset.Y = 0;
        return offset;
    }

    private void Shift(Vector2 by)
    {
        if (by == Vector2.Zero)
            return;
        Transform.LocalPosition += new Vector3(by, 0);
        Panel.ClipOffset -= by;
    }

    private void Show(ScrollBar? bar, float before, float behind, float view, bool needed)
    {
        if (bar == null)
            return;
        var hidden = Math.Max(before, 0) + Math.Max(behind, 0);
        // Pulled beyond an end, the handle gets shorter.
        var beyond = Math.Max(0, -before) + Math.Max(0, -behind);
        bar.BarSize = needed ? Math.Max(0, view - beyond) / (view + hidden) : 1;
        bar.Value = hidden > 0 ? Math.Clamp(before / (before + behind), 0, 1) : 0;
        ShowWhenNeeded(bar);
    }

    /// <summary>A bar can lie outside the view. Without the content it would stand beside whatever took its place.</summary>
    private void ShowWhenNeeded(ScrollBar? bar)
    {
        if (bar == null)
            return;
        var alpha = IsActiveAndEnabled && bar.BarSize < 1 ? 1 : 0;
        if (bar.Alpha != alpha)
            bar.Alpha = alpha;
    }

    private void ShowBarsWhenNeeded()
    {
        ShowWhenNeeded(HorizontalScrollBar);
        ShowWhenNeeded(VerticalScrollBar);
    }

    private void Replace(ref ScrollBar? field, ScrollBar? bar)
    {
        if (field is not null)
            field.Moved -= FollowBar;
        field = bar;
        if (bar is not null)
            bar.Moved += FollowBar;
    }

    private void FollowBar(Slider _)
    {
        if (_setsBars)
            return;
        CurrentMomentum = Vector3.Zero;
        SetDragAmount(HorizontalScrollBar?.Value ?? 0, VerticalScrollBar?.Value ?? 0);
    }
}
