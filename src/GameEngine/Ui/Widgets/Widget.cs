using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;

namespace GameEngine.Ui.Widgets;

/// <summary>
/// A rectangle inside a panel. By itself it draws nothing and serves as an anchor target or a tap area; the widgets that
/// draw derive from it.
/// </summary>
public partial class Widget : UiRect
{
    private static int _created;
    private Vector2 _size = new(100, 100);
    private WidgetPivot _pivot = WidgetPivot.Center;
    private Color _color = Color.White;
    private int _depth;
    private int _sizeVersion;
    private float _aspectRatio = 1;
    private Material? _material;

    public virtual int Width
    {
        get
        {
            PrepareSize();
            return (int)MathF.Round(_size.X);
        }
        set => SetSize(value, _size.Y);
    }

    public virtual int Height
    {
        get
        {
            PrepareSize();
            return (int)MathF.Round(_size.Y);
        }
        set => SetSize(_size.X, value);
    }

    /// <summary>The least size at which the widget's picture isn't squeezed.</summary>
    public virtual int MinWidth => 0;

    public virtual int MinHeight => 0;

    /// <summary>Widgets with a greater depth are drawn and hit above others of the same panel.</summary>
    public int Depth
    {
        get => _depth;
        set
        {
            if (_depth == value)
                return;
            _depth = value;
            Panel?.MarkOrderChanged();
        }
    }

    /// <summary>The point that the transform stands for. Changing it moves the transform and keeps the picture in place.</summary>
    public WidgetPivot Pivot
    {
        get => _pivot;
        set
        {
            if (_pivot == value)
                return;
            PrepareSize();
            var move = (value.ToOffset() - _pivot.ToOffset()) * _size;
            _pivot = value;
            _sizeVersion++;
            Transform.LocalPosition += Vector3.Transform(new Vector3(move, 0) * Transform.LocalScale, Transform.LocalRotation);
            MarkAsChanged();
        }
    }

    public Vector2 PivotOffset => _pivot.ToOffset();

    /// <summary>The dye of the picture, its alpha included.</summary>
    public Color Color
    {
        get => _color;
        set
        {
            if (_color == value)
                return;
            var alphaChanged = _color.A != value.A;
            _color = value;
            MarkAsChanged();
            if (alphaChanged)
                Transform.Touch();
        }
    }

    public override float Alpha
    {
        get => _color.A;
        set => Color = _color with { A = value };
    }

    /// <summary>The width follows the height.</summary>
    public bool KeepAspectRatio
    {
        get;
        set
        {
            field = value;
            if (value && _size.Y > 0)
                _aspectRatio = _size.X / _size.Y;
        }
    }

    /// <summary>Width by height; kept when <see cref="KeepAspectRatio"/> asks for it.</summary>
    public float AspectRatio
    {
        get => _aspectRatio;
        set
        {
            _aspectRatio = value;
            SetSize(_size.X, _size.Y);
        }
    }

    /// <summary>Keeps the box collider of the object as large as the widget.</summary>
    public bool AutoResizeBoxCollider { get; set; }

    public virtual Texture? MainTexture
    {
        get => null;
        set => throw new NotSupportedException($"{GetType().Name} takes no texture.");
    }

    /// <summary>Draws with another material than the interface's own.</summary>
    public virtual Material? Material
    {
        get => _material.OrNull();
        set
        {
            if (ReferenceEquals(_material, value))
                return;
            _material = value;
            MarkAsChanged();
            Panel?.MarkOrderChanged();
        }
    }

    public override Rect LocalRect
    {
        get
        {
            PrepareSize();
            var pivot = _pivot.ToOffset();
            return new Rect(-pivot.X * _size.X, -pivot.Y * _size.Y, _size.X, _size.Y);
        }
    }

    /// <summary>Both sides at once.</summary>
    public void SetDimensions(int width, int height) => SetSize(width, height);

    /// <summary>The picture is built anew with the next frame.</summary>
    public virtual void MarkAsChanged() => RefreshSoon();

    /// <summary>Gives the widget's box collider the widget's place and size.</summary>
    public void ResizeCollider()
    {
        if (GetComponent<BoxCollider>() is not { } collider)
            return;
        var rect = LocalRect;
        collider.Size = new Vector3(rect.Width, rect.Height, 0);
        collider.Center = new Vector3(rect.Center, 0);
    }

    /// <summary>Fills in the quads to draw, in the widget's own space.</summary>
    protected virtual void Fill(UiGeometry geometry)
    {
    }

    /// <summary>For widgets whose size follows their content: brings it up to date.</summary>
    protected virtual void PrepareSize()
    {
    }

    protected internal override int SizeVersion
    {
        get
        {
            PrepareSize();
            return _sizeVersion;
        }
    }

    protected Vector2 ExactSize => _size;

    protected internal override void OnCreated()
    {
        SceneObject.InterfaceRect = this;
        Transform.ReportMovesTo(UiLayout.Moves);
        if (AutoResizeBoxCollider)
            ResizeCollider();
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        _changed = true;
        FindPanel();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        LeavePanel();
    }

    protected override void ApplySides(float left, float right, float bottom, float top)
    {
        var scale = Transform.LocalScale;
        var position = Transform.LocalPosition;
        PrepareSize();
        var pivot = _pivot.ToOffset();
        var (x, width) = Span(left, right, position.X, scale.X, _size.X, pivot.X);
        var (y, height) = Span(bottom, top, position.Y, scale.Y, _size.Y, pivot.Y);
        Transform.LocalPosition = new Vector3(x, y, position.Z);
        Resize(new Vector2(width, height));
    }

    /// <summary>Sets the size without touching the anchors.</summary>
    protected void Resize(Vector2 size)
    {
        size = Vector2.Max(size, Vector2.Zero);
        if (KeepAspectRatio)
            size.X = size.Y * _aspectRatio;
        if ((size - _size).LengthSquared() < 1e-8f)
            return;
        _size = size;
        _sizeVersion++;
        NoteChange();
        MarkAsChanged();
        if (AutoResizeBoxCollider)
            ResizeCollider();
    }

    /// <summary>A size given by code also holds for a side that hangs on anchors: their offsets give way.</summary>
    private void SetSize(float width, float height)
    {
        var old = _size;
        Resize(new Vector2(width, height));
        var pivot = _pivot.ToOffset();
        var scale = Transform.LocalScale;
        Adjust(LeftAnchor, RightAnchor, (_size.X - old.X) * scale.X, pivot.X);
        Adjust(BottomAnchor, TopAnchor, (_size.Y - old.Y) * scale.Y, pivot.Y);
    }

    private static void Adjust(AnchorPoint low, AnchorPoint high, float growth, float pivot)
    {
        if (growth == 0 || low.Target == null || high.Target == null)
            return;
        var below = (int)MathF.Round(growth * pivot);
        low.Absolute -= below;
        high.Absolute += (int)MathF.Round(growth) - below;
    }

    private static (float Position, float Size) Span(float low, float high, float position, float scale, float size, float pivot)
    {
        if (scale == 0 || float.IsNaN(low) && float.IsNaN(high))
            return (position, size);
        if (float.IsNaN(low))
            low = high - size * scale;
        else if (float.IsNaN(high))
            high = low + size * scale;
        return (low + (high - low) * pivot, Math.Max((high - low) / scale, 0));
    }
}
