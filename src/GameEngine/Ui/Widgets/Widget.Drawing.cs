using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Layout;

namespace GameEngine.Ui.Widgets;

public partial class Widget
{
    private readonly UiGeometry _geometry = new();
    private bool _changed = true;
    private long _chainStamp = long.MinValue;
    private int _placeVersion;
    private (int Place, int Size) _boundsVersion = (-1, -1);
    private (int Place, int Snap) _geometryVersion = (-1, -1);
    private Rect _placedBounds;
    private Matrix4x4 _toPanel = Matrix4x4.Identity;
    private float _chainAlpha = 1;
    private bool _isUpright;

    /// <summary>The panel that draws the widget.</summary>
    public Panel? Panel { get; private set; }

    /// <summary>The panel whose list holds the widget; it may lag behind <see cref="Panel"/>.</summary>
    internal Panel? ListedIn { get; set; }

    internal int Serial { get; } = ++_created;

    internal UiGeometry Geometry => _geometry;

    /// <summary>Equal for widgets that can be drawn in one go.</summary>
    internal int BatchKey => HashCode.Combine(MainTexture is { } t ? RuntimeHash(t) : 0, _material == null ? 0 : RuntimeHash(_material));

    /// <summary>Where the widget's vertices lie in the mesh of its run.</summary>
    internal UiBatch? Batch { get; set; }

    internal int BatchStart { get; set; }

    internal int BatchCount { get; set; }

    /// <summary>Takes the widget out of its panel; it finds one again with the next frame.</summary>
    public void RemoveFromPanel()
    {
        LeavePanel();
        if (IsActiveAndEnabled)
            UiLayout.AddLoose(this);
    }

    internal void LeavePanel()
    {
        Panel?.MarkLeaver();
        Panel = null;
        _chainStamp = long.MinValue;
    }

    internal void FindPanel()
    {
        var found = IsActiveAndEnabled ? Panel.Of(SceneObject) : null;
        if (found == null && IsActiveAndEnabled && SceneObject.GetComponentInParent<UiRoot>() is { } root)
            found = root.SceneObject.AddComponent<Panel>();
        if (found == null && IsActiveAndEnabled)
            UiLayout.AddLoose(this);
        if (found == Panel)
            return;
        if (Panel is not null)
            LeavePanel();
        Panel = found;
        IsShown = false;
        found?.Add(this);
    }

    internal bool IsShown { get; set; }

    /// <summary>Finds out where the widget lies in the panel, if that changed.</summary>
    /// <returns>False when it belongs to another panel by now.</returns>
    internal bool RefreshPlace(Panel panel)
    {
        if (Panel != panel)
            return false;
        var stamp = ChainStamp(panel.Transform);
        if (stamp != _chainStamp)
        {
            FindPanel();
            if (Panel != panel)
                return false;
            _chainStamp = stamp;
            _placeVersion++;
            _toPanel = SceneObject == panel.SceneObject ? Matrix4x4.Identity : Transform.LocalToWorld * panel.Transform.WorldToLocal;
            _isUpright = MathF.Abs(_toPanel.M12) + MathF.Abs(_toPanel.M21) < 1e-5f * (MathF.Abs(_toPanel.M11) + MathF.Abs(_toPanel.M22));
            _chainAlpha = AlphaBelow(panel);
        }
        else if (_boundsVersion == (_placeVersion, SizeVersion))
        {
            return true;
        }

        _placedBounds = BoundsInPanel();
        _boundsVersion = (_placeVersion, SizeVersion);
        return true;
    }

    /// <summary>Whether the widget reaches into this part of the panel; what sticks out of it (effects of texts) counts too.</summary>
    internal bool MayShowIn(Rect view)
    {
        const float margin = 8;
        return _placedBounds.XMin - margin < view.XMax && _placedBounds.XMax + margin > view.XMin &&
               _placedBounds.YMin - margin < view.YMax && _placedBounds.YMax + margin > view.YMin;
    }

    /// <summary>Whether a point of the panel lies in the widget's box.</summary>
    internal bool Encloses(Vector2 point) =>
        point.X >= _placedBounds.XMin && point.X <= _placedBounds.XMax && point.Y >= _placedBounds.YMin && point.Y <= _placedBounds.YMax;

    /// <summary>Builds what changed.</summary>
    /// <returns>Whether the panel has to draw something else.</returns>
    internal bool RefreshGeometry(Panel panel)
    {
        BeforeRefresh();
        var placed = (_placeVersion, panel.SnapVersion);
        if (!_changed && _geometryVersion == placed)
            return false;
        if (_changed)
        {
            _changed = false;
            _geometry.Clear();
            // One that can't be drawn stays empty, and the others are drawn.
            if (_color.A > 0)
                Guard.Run(this, static widget => widget.Fill(widget._geometry));
        }

        _geometryVersion = placed;
        _geometry.Place(_toPanel, _chainAlpha, _isUpright ? panel.SnapScale : 0, panel.SnapFraction);
        return true;
    }

    /// <summary>Called for every visible widget and frame, before anything is compared.</summary>
    private protected virtual void BeforeRefresh()
    {
    }

    /// <summary>Builds the picture anew without telling those who override <see cref="MarkAsChanged"/>.</summary>
    private protected void RefreshSoon()
    {
        if (_changed)
            return;
        _changed = true;
        Panel?.NotePicture(this);
    }

    /// <summary>The picture depends on things that nobody reports; the panel asks in every frame.</summary>
    private protected void AskAgain() => Panel?.NotePicture(this);

    internal override void NoteChange()
    {
        if (Panel is { } panel)
            panel.InnerChanges++;
        else if (HasSceneObject)
            UiLayout.NoteInside(SceneObject);
    }

    private float AlphaBelow(Panel panel)
    {
        var alpha = 1f;
        for (var above = Transform.Parent?.SceneObject; above is not null && above != panel.SceneObject; above = above.Parent)
        {
            if (above.InterfaceRect is { } rect)
                alpha *= Math.Clamp(rect.Alpha, 0, 1);
        }

        return alpha;
    }

    private Rect BoundsInPanel()
    {
        var r = LocalRect;
        var a = Vector3.Transform(new Vector3(r.XMin, r.YMin, 0), _toPanel);
        var b = Vector3.Transform(new Vector3(r.XMin, r.YMax, 0), _toPanel);
        var c = Vector3.Transform(new Vector3(r.XMax, r.YMax, 0), _toPanel);
        var d = Vector3.Transform(new Vector3(r.XMax, r.YMin, 0), _toPanel);
        var min = Vector3.Min(Vector3.Min(a, b), Vector3.Min(c, d));
        var max = Vector3.Max(Vector3.Max(a, b), Vector3.Max(c, d));
        return Rect.FromMinMax(min.X, min.Y, max.X, max.Y);
    }

    private static int RuntimeHash(object o) => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(o);
}
