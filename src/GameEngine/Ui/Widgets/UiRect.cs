using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Layout;

namespace GameEngine.Ui.Widgets;

/// <summary>
/// A rectangle of the interface: a widget or a panel. Its sides can be anchored to other rects, wherever they are in the
/// tree and however they are scaled; anchors settle at the end of each frame.
/// </summary>
public abstract class UiRect : Behaviour
{
    private Vector3[]? _worldCorners;
    private Vector3[]? _localCorners;
    private long _anchorKey = long.MinValue;
    private int _layoutPass;
    private long _reportedKey;
    private Action? _dimensionsChanged;

    protected UiRect()
    {
        LeftAnchor = new AnchorPoint(this, 0);
        RightAnchor = new AnchorPoint(this, 1);
        BottomAnchor = new AnchorPoint(this, 0);
        TopAnchor = new AnchorPoint(this, 1);
    }

    public AnchorPoint LeftAnchor { get; }

    public AnchorPoint RightAnchor { get; }

    public AnchorPoint BottomAnchor { get; }

    public AnchorPoint TopAnchor { get; }

    /// <summary>Own alpha; a rect is drawn with the product of its own and that of all rects above it.</summary>
    public abstract float Alpha { get; set; }

    /// <summary>The rectangle in the object's own space.</summary>
    public abstract Rect LocalRect { get; }

    public Vector2 LocalSize => LocalRect.Size;

    /// <summary>
    /// Called in the layout after the rect was shown, moved or got another size. Replaceable; a handler may remove itself
    /// or all others.
    /// </summary>
    public Action? DimensionsChanged
    {
        get => _dimensionsChanged;
        set
        {
            _dimensionsChanged = value;
            if (value is not null)
                UiLayout.Listen(this);
        }
    }

    /// <summary>Bottom left, top left, top right, bottom right. The array is filled anew by every read.</summary>
    public Vector3[] LocalCorners
    {
        get
        {
            var r = LocalRect;
            _localCorners ??= new Vector3[4];
            _localCorners[0] = new Vector3(r.XMin, r.YMin, 0);
            _localCorners[1] = new Vector3(r.XMin, r.YMax, 0);
            _localCorners[2] = new Vector3(r.XMax, r.YMax, 0);
            _localCorners[3] = new Vector3(r.XMax, r.YMin, 0);
            return _localCorners;
        }
    }

    /// <summary>Bottom left, top left, top right, bottom right. The array is filled anew by every read.</summary>
    public Vector3[] WorldCorners
    {
        get
        {
            var local = LocalCorners;
            var toWorld = Transform.LocalToWorld;
            _worldCorners ??= new Vector3[4];
            for (var i = 0; i < 4; i++)
                _worldCorners[i] = Vector3.Transform(local[i], toWorld);
            return _worldCorners;
        }
    }

    /// <summary>The product of the alphas from here up to the root.</summary>
    public float FinalAlpha
    {
        get
        {
            var alpha = Math.Clamp(Alpha, 0, 1);
            if (SceneObject.InterfacePanel is { } own && own != this)
                alpha *= own.OwnAlpha;
            for (var above = Transform.Parent?.SceneObject; above is not null && alpha > 0; above = above.Parent)
            {
                if (above.InterfaceRect is { } rect)
                    alpha *= Math.Clamp(rect.Alpha, 0, 1);
                if (above.InterfacePanel is { } panel && panel != above.InterfaceRect)
                    alpha *= panel.OwnAlpha;
            }

            return alpha;
        }
    }

    public bool IsAnchored => LeftAnchor.Target is not null || RightAnchor.Target is not null ||
                              BottomAnchor.Target is not null || TopAnchor.Target is not null;

    /// <summary>Left and right give its width and its place.</summary>
    internal bool HangsOnBothSides => LeftAnchor.Target is not null && RightAnchor.Target is not null;

    /// <summary>Ties all four sides to another target; relative positions and offsets stay as they are.</summary>
    public void SetAnchor(Transform? target)
    {
        LeftAnchor.Target = target;
        RightAnchor.Target = target;
        BottomAnchor.Target = target;
        TopAnchor.Target = target;
        ResetAndUpdateAnchors();
    }

    /// <summary>Ties all four sides to the target's edges, with the given distances.</summary>
    public void SetAnchor(Transform? target, int left, int right, int bottom, int top)
    {
        LeftAnchor.Set(0, left);
        RightAnchor.Set(1, right);
        BottomAnchor.Set(0, bottom);
        TopAnchor.Set(1, top);
        SetAnchor(target);
    }

    /// <summary>Places the rect by its anchors now, the rects that it hangs on first.</summary>
    public void ResetAndUpdateAnchors()
    {
        _anchorKey = long.MinValue;
        UiLayout.Settle(this);
    }

    public void UpdateAnchors() => UiLayout.Settle(this);

    /// <summary>A number that changes with the size of the rect.</summary>
    protected internal abstract int SizeVersion { get; }

    /// <summary>Takes the place that the anchored sides give, in the parent's space. NaN: the side isn't anchored.</summary>
    protected abstract void ApplySides(float left, float right, float bottom, float top);

    protected internal override void OnDestroyed()
    {
        if (SceneObject.InterfaceRect == this)
            SceneObject.InterfaceRect = null;
    }

    protected internal override void OnEnabled()
    {
        _reportedKey = long.MinValue;
        NoteChange();
    }

    /// <summary>Size, anchors or presence changed: the panel around has to look again.</summary>
    internal abstract void NoteChange();

    /// <summary>Whether it hangs on anything that isn't below the given panel.</summary>
    internal bool HangsOnOutside(Panel panel) =>
        IsOutside(LeftAnchor, panel) || IsOutside(RightAnchor, panel) || IsOutside(BottomAnchor, panel) || IsOutside(TopAnchor, panel);

    /// <returns>Whether anything was placed anew.</returns>
    internal bool Settle(int pass)
    {
        if (_layoutPass == pass || !IsAlive)
            return false;
        _layoutPass = pass;
        if (!IsAnchored)
            return SettleAbove(pass);
        var changed = SettleAbove(pass);
        changed |= SettleTarget(LeftAnchor, pass) | SettleTarget(RightAnchor, pass) |
                   SettleTarget(BottomAnchor, pass) | SettleTarget(TopAnchor, pass);
        var key = AnchorKey();
        if (key == _anchorKey)
            return changed;
        _anchorKey = key;
        var toParent = Transform.Parent?.WorldToLocal ?? Matrix4x4.Identity;
        ApplySides(Side(LeftAnchor, toParent, false), Side(RightAnchor, toParent, false),
            Side(BottomAnchor, toParent, true), Side(TopAnchor, toParent, true));
        return true;
    }

    /// <summary>Tells the listeners when something changed since the last time.</summary>
    internal bool Report()
    {
        if (_dimensionsChanged == null || !IsActiveAndEnabled)
            return false;
        var key = Mix(ChainStamp(null), SizeVersion);
        if (key == _reportedKey)
            return false;
        _reportedKey = key;
        Guard.Run(this, static rect => rect._dimensionsChanged!());
        return true;
    }

    private bool SettleAbove(int pass)
    {
        for (var above = Transform.Parent; above is not null; above = above.Parent)
        {
            if (above.SceneObject.InterfaceRect is { } rect)
                return rect.Settle(pass);
        }

        return false;
    }

    private static bool SettleTarget(AnchorPoint point, int pass)
    {
        if (point.Target == null)
            return false;
        point.FindRect();
        return point.TargetRect is { } rect && rect.Settle(pass);
    }

    /// <summary>Changes whenever the anchors can give another place.</summary>
    private long AnchorKey()
    {
        var key = Mix(LeftAnchor.Version, RightAnchor.Version);
        key = Mix(key, BottomAnchor.Version);
        key = Mix(key, TopAnchor.Version);
        key = Mix(key, KeyOf(LeftAnchor));
        if (RightAnchor.Target != LeftAnchor.Target)
            key = Mix(key, KeyOf(RightAnchor));
        if (BottomAnchor.Target != LeftAnchor.Target)
            key = Mix(key, KeyOf(BottomAnchor));
        if (TopAnchor.Target != LeftAnchor.Target)
            key = Mix(key, KeyOf(TopAnchor));
        return Mix(key, Transform.LocalScale.GetHashCode());
    }

    private long KeyOf(AnchorPoint point)
    {
        if (point.Target is not { } target)
            return 0;
        var size = point.TargetRect?.SizeVersion ?? point.TargetRoot?.SizeVersion ?? 0;

        // Below its target the rect moves along with it, so only what lies between them counts.
        long between = 17;
        for (var above = Transform.Parent; above is not null; above = above.Parent)
        {
            if (above == target)
                return Mix(between, size);
            between = Mix(between, above.LocalStamp);
        }

        return Mix(Mix(WorldStamp(target), WorldStamp(Transform.Parent)), size);
    }

    private static bool IsOutside(AnchorPoint point, Panel panel)
    {
        for (var above = point.Target?.Parent; above is not null; above = above.Parent)
        {
            if (above == panel.Transform)
                return false;
        }

        return point.Target is not null;
    }

    private static int WorldStamp(Transform? transform)
    {
        if (transform == null)
            return 0;
        _ = transform.LocalToWorld; // The stamp only counts on from a placement that was read.
        return transform.Stamp;
    }

    private static float Side(AnchorPoint point, in Matrix4x4 toParent, bool vertical)
    {
        if (point.Target is not { } target)
            return float.NaN;
        var rect = point.TargetRect?.LocalRect ?? point.TargetRoot?.LocalRect ?? default;
        var local = vertical
            ? new Vector3(rect.Center.X, rect.YMin + rect.Height * point.Relative, 0)
            : new Vector3(rect.XMin + rect.Width * point.Relative, rect.Center.Y, 0);
        var place = Vector3.Transform(Vector3.Transform(local, target.LocalToWorld), toParent);
        return (vertical ? place.Y : place.X) + point.Absolute;
    }

    /// <summary>Changes when anything from here up to the given transform (excluded) was moved or re-parented.</summary>
    internal long ChainStamp(Transform? top)
    {
        long stamp = 0;
        for (var at = Transform; at is not null && at != top; at = at.Parent)
            stamp = Mix(stamp, at.LocalStamp);
        return stamp;
    }

    internal static long Mix(long a, long b) => unchecked((a * 0x100000001B3L ^ b) * 0x100000001B3L + (a >>> 29));
}
