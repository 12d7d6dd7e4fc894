using System.Numerics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;

namespace GameEngine.Ui.Widgets;

public enum PanelClipping
{
    None,

    /// <summary>What lies outside the clip region is neither drawn nor hit.</summary>
    Clip,
}

/// <summary>
/// Draws the widgets below it, up to the next panel, and may clip them. Panels with a greater depth are drawn and hit above
/// those with a lesser one, whatever the depths of their widgets.
/// </summary>
public partial class Panel : UiRect
{
    private static readonly List<Panel> Active = [];
    private static int _created;
    private readonly List<Widget> _widgets = [];
    private float _alpha = 1;
    private int _depth;
    private PanelClipping _clipping;
    private Vector4 _baseClipRegion = new(0, 0, 300, 200);
    private Vector2 _clipOffset;
    private int _sizeVersion;
    private bool _orderDirty = true;

    /// <summary>All active panels in drawing order.</summary>
    public static IReadOnlyList<Panel> All => Active;

    public int Depth
    {
        get => _depth;
        set
        {
            if (_depth == value)
                return;
            _depth = value;
            if (Active.Remove(this))
                Insert();
        }
    }

    public override float Alpha
    {
        get => _alpha;
        set => _alpha = value;
    }

    internal float OwnAlpha => Math.Clamp(_alpha, 0, 1);

    /// <summary>Newer panels lie above older ones of the same depth.</summary>
    internal int Order { get; } = ++_created;

    public PanelClipping Clipping
    {
        get => _clipping;
        set
        {
            if (_clipping == value)
                return;
            _clipping = value;
            MarkClipChanged();
        }
    }

    public bool HasClipping => _clipping != PanelClipping.None;

    /// <summary>Centre x, centre y, width and height in the panel's space, before <see cref="ClipOffset"/>.</summary>
    public Vector4 BaseClipRegion
    {
        get => _baseClipRegion;
        set
        {
            if (_baseClipRegion == value)
                return;
            var before = _baseClipRegion;
            _baseClipRegion = value;
            MarkClipChanged();
            ClipResized?.Invoke(before);
        }
    }

    /// <summary>Moves the clip region; scrolling moves the panel one way and this the other.</summary>
    public Vector2 ClipOffset
    {
        get => _clipOffset;
        set
        {
            if (_clipOffset == value)
                return;
            _clipOffset = value;
            ClipMoved?.Invoke(this);
        }
    }

    /// <summary>Centre x, centre y, width and height of what is visible, in the panel's space.</summary>
    public Vector4 FinalClipRegion
    {
        get
        {
            if (HasClipping)
                return _baseClipRegion with { X = _baseClipRegion.X + _clipOffset.X, Y = _baseClipRegion.Y + _clipOffset.Y };
            var screen = ScreenRect();
            return new Vector4(screen.Center, screen.Width, screen.Height);
        }
    }

    public float Width => ViewSize.X;

    public float Height => ViewSize.Y;

    /// <summary>Size of the clip region, else of the screen, in the panel's units.</summary>
    public Vector2 ViewSize => HasClipping ? new Vector2(_baseClipRegion.Z, _baseClipRegion.W) : ScreenRect().Size;

    public override Rect LocalRect
    {
        get
        {
            var region = FinalClipRegion;
            return new Rect(region.X - region.Z / 2, region.Y - region.W / 2, region.Z, region.W);
        }
    }

    /// <summary>The panel's widgets in drawing order.</summary>
    public IReadOnlyList<Widget> Widgets
    {
        get
        {
            DropLeavers();
            SortWidgets();
            return _widgets;
        }
    }

    /// <summary>The clip region was moved: the content was scrolled.</summary>
    public event Action<Panel>? ClipMoved;

    /// <summary>The clip region without its offset has another size or place; comes with the one before.</summary>
    internal event Action<Vector4>? ClipResized;

    /// <summary>The widgets were laid out and their geometry brought up to date; comes for each frame that changed any.</summary>
    public event Action? GeometryUpdated;

    /// <summary>The nearest panel on the object or above it.</summary>
    public static Panel? Of(SceneObject obj)
    {
        for (var at = obj; at is not null; at = at.Parent)
        {
            if (at.InterfacePanel is { IsAlive: true } panel)
                return panel;
        }

        return null;
    }

    /// <summary>The next panel above this one, which also clips it.</summary>
    public Panel? ParentPanel => SceneObject.Parent is { } parent ? Of(parent) : null;

    /// <summary>Builds the geometry of the panel anew with the next frame, of all panels below it too if wished.</summary>
    public void Invalidate(bool includeChildren = false)
    {
        _orderDirty = true;
        InnerChanges++;
        foreach (var widget in _widgets)
            widget.MarkAsChanged();
        if (!includeChildren)
            return;
        foreach (var panel in SceneObject.GetComponentsInChildren<Panel>())
        {
            if (panel != this)
                panel.Invalidate();
        }
    }

    /// <summary>Whether a point of the world's plane lies within this panel's clip region and those above it.</summary>
    public bool Shows(Vector2 world)
    {
        for (var panel = this; panel is not null; panel = panel.ParentPanel)
        {
            if (!panel.HasClipping)
                continue;
            var local = panel.Transform.InverseTransformPoint(new Vector3(world, panel.Transform.Position.Z));
            if (!panel.LocalRect.Contains(new Vector2(local.X, local.Y)))
                return false;
        }

        return true;
    }

    /// <summary>Whether any part of the widget lies within the clip region.</summary>
    public bool IsVisible(Widget widget)
    {
        if (!HasClipping)
            return true;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in widget.WorldCorners)
        {
            var local = Transform.InverseTransformPoint(corner);
            min = Vector2.Min(min, new Vector2(local.X, local.Y));
            max = Vector2.Max(max, new Vector2(local.X, local.Y));
        }

        return LocalRect.Overlaps(Rect.FromMinMax(min.X, min.Y, max.X, max.Y));
    }

    /// <summary>
    /// The offset that would bring content with these bounds (in the panel's space) back into the clip region. Content that
    /// is larger than the region may not leave a gap at its edges; smaller content has to be inside.
    /// </summary>
    public Vector3 CalculateConstrainOffset(Vector2 min, Vector2 max)
    {
        var view = LocalRect;
        return new Vector3(Constrain(min.X, max.X, view.XMin, view.XMax), Constrain(min.Y, max.Y, view.YMin, view.YMax), 0);
    }

    /// <summary>Moves the target so that all its widgets lie within the clip region.</summary>
    public bool ConstrainTargetToBounds(Transform target, bool immediate)
    {
        var bounds = UiTools.CalculateRelativeWidgetBounds(Transform, target);
        var offset = CalculateConstrainOffset(new Vector2(bounds.Min.X, bounds.Min.Y), new Vector2(bounds.Max.X, bounds.Max.Y));
        if (offset.LengthSquared() < 1e-6f)
            return false;
        if (immediate)
            target.LocalPosition += offset;
        else
            SpringPosition.Begin(target.SceneObject, target.LocalPosition + offset, 13);
        return true;
    }

    internal override void NoteChange()
    {
        if (HasSceneObject)
            UiLayout.NoteMove(SceneObject);
    }

    protected internal override int SizeVersion => HasClipping ? _sizeVersion : UiRoot.Active?.SizeVersion ?? 0;

    protected internal override void OnCreated()
    {
        SceneObject.InterfacePanel = this;
        Transform.ReportMovesTo(UiLayout.Moves);
        SceneObject.InterfaceRect ??= this;
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        Insert();
        AdoptWidgets();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Active.Remove(this);
    }

    protected internal override void OnDestroyed()
    {
        base.OnDestroyed();
        if (SceneObject.InterfacePanel == this)
            SceneObject.InterfacePanel = null;
        foreach (var widget in _widgets)
        {
            if (widget.Panel == this)
                widget.RemoveFromPanel();
            if (widget.ListedIn == this)
                widget.ListedIn = null;
        }

        _widgets.Clear();
        ReleaseDrawing();
    }

    /// <summary>Takes the given place as the clip region, without the part that was scrolled.</summary>
    protected override void ApplySides(float left, float right, float bottom, float top)
    {
        var scale = Transform.LocalScale;
        var position = Transform.LocalPosition;
        var region = _baseClipRegion;
        var (x, width) = Span(left, right, position.X, scale.X, region.X + _clipOffset.X, region.Z);
        var (y, height) = Span(bottom, top, position.Y, scale.Y, region.Y + _clipOffset.Y, region.W);
        BaseClipRegion = new Vector4(x - _clipOffset.X, y - _clipOffset.Y, width, height);
    }

    internal void Add(Widget widget)
    {
        _orderDirty = true;
        InnerChanges++;
        if (widget.ListedIn == this)
            return;
        widget.ListedIn = this;
        _widgets.Add(widget);
    }

    internal void MarkOrderChanged() => _orderDirty = true;

    private void SortWidgets()
    {
        if (!_orderDirty)
            return;
        _widgets.Sort(WidgetOrder.Instance);
    }

    private void Insert()
    {
        var at = Active.Count;
        while (at > 0 && (Active[at - 1]._depth, Active[at - 1].Order).CompareTo((_depth, Order)) > 0)
            at--;
        Active.Insert(at, this);
    }

    /// <summary>The widgets below belonged to the panel above until now.</summary>
    private void AdoptWidgets()
    {
        foreach (var widget in SceneObject.GetComponentsInChildren<Widget>())
            widget.FindPanel();
    }

    private void MarkClipChanged()
    {
        _sizeVersion++;
        NoteChange();
    }

    private Rect ScreenRect()
    {
        if (UiRoot.Active is not { } root)
            return new Rect(-1, -1, 2, 2);
        var screen = root.LocalRect;
        var a = Transform.InverseTransformPoint(root.Transform.TransformPoint(new Vector3(screen.Min, 0)));
        var b = Transform.InverseTransformPoint(root.Transform.TransformPoint(new Vector3(screen.Max, 0)));
        return Rect.FromMinMax(a.X, a.Y, b.X, b.Y);
    }

    private static (float Center, float Size) Span(float low, float high, float position, float scale, float center, float size)
    {
        if (scale == 0 || float.IsNaN(low) && float.IsNaN(high))
            return (center, size);
        var from = (low - position) / scale;
        var to = (high - position) / scale;
        if (float.IsNaN(low))
            from = to - size;
        if (float.IsNaN(high))
            to = from + size;
        return ((from + to) / 2, Math.Max(to - from, 0));
    }

    private static float Constrain(float min, float max, float low, float high)
    {
        if (max - min > high - low)
        {
            // Larger than the view: it must cover it.
            if (min > low)
                return low - min;
            return max < high ? high - max : 0;
        }

        if (min < low)
            return low - min;
        return max > high ? high - max : 0;
    }
}
