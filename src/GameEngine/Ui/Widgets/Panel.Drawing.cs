using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;

namespace GameEngine.Ui.Widgets;

public partial class Panel
{
    private readonly List<UiBatch> _batches = [];
    private int _batchCount;
    /// <summary>Scales that were in motion are looked at until they have come to rest.</summary>
    private const int FramesToRest = 3;

    private readonly List<Widget> _hangingOutside = [];
    private List<Widget> _repainted = [];
    private List<Widget> _spare = [];
    private (int Inner, int Snap, int Atlas, Vector2 Screen) _drawn = (-1, 0, 0, default);
    private (int Search, bool Shows, Vector2 Local) _hits = (-1, false, default);
    private Rect _drawnView;
    private int _settled = -1;
    private int _lookAgain;
    private bool _hasLeavers;
    private float _lastScale;

    /// <summary>Pixels of one panel unit at the time when the vertices were put on whole pixels.</summary>
    internal float SnapScale { get; private set; }

    /// <summary>The part of a pixel at which the panel's origin lay then.</summary>
    internal Vector2 SnapFraction { get; private set; }

    internal int SnapVersion { get; private set; }

    /// <summary>Grows when widgets came, went, moved within the panel, or changed their size, anchors or alpha.</summary>
    internal int InnerChanges { get; set; }

    /// <summary>Draw calls that the panel needs.</summary>
    public int DrawCalls => _batchCount;

    internal ReadOnlySpan<UiBatch> Batches => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_batches)[.._batchCount];

    internal void MarkLeaver()
    {
        _hasLeavers = true;
        _orderDirty = true;
        InnerChanges++;
    }

    /// <summary>Lets the widgets follow their anchors: all when anything changed in here, else those that hang on things outside.</summary>
    internal bool SettleInside(int pass)
    {
        DropLeavers();
        var changed = false;
        if (_settled == InnerChanges)
        {
            foreach (var widget in _hangingOutside)
                changed |= widget.Settle(pass);
            return changed;
        }

        _settled = InnerChanges;
        _hangingOutside.Clear();
        for (var i = 0; i < _widgets.Count; i++)
        {
            changed |= _widgets[i].Settle(pass);
            if (_widgets[i].HangsOnOutside(this))
                _hangingOutside.Add(_widgets[i]);
        }

        return changed;
    }

    /// <summary>A widget has another picture.</summary>
    internal void NotePicture(Widget widget) => _repainted.Add(widget);

    /// <summary>Brings the meshes up to date, touching only what changed.</summary>
    internal void RefreshDrawing()
    {
        RefreshSnapping();
        DropLeavers();
        var regroup = _orderDirty;
        var changed = false;
        var state = (InnerChanges, SnapVersion, Text.GlyphAtlas.Version, Screen.Size);
        if (state != _drawn)
            _lookAgain = FramesToRest;
        _drawn = state;
        var view = HasClipping ? LocalRect : default;
        // Widgets that ask again meanwhile mean the next frame.
        var repainted = _repainted;
        (_repainted, _spare) = (_spare, _repainted);
        if (_lookAgain > 0)
        {
            _lookAgain--;
            for (var i = 0; i < _widgets.Count; i++)
                Refresh(_widgets[i], view, ref regroup, ref changed);
        }
        else
        {
            if (view != _drawnView)
            {
                for (var i = 0; i < _widgets.Count; i++)
                {
                    if (_widgets[i].MayShowIn(view) != _widgets[i].IsShown)
                        Refresh(_widgets[i], view, ref regroup, ref changed);
                }
            }

            for (var i = 0; i < repainted.Count; i++)
                Refresh(repainted[i], view, ref regroup, ref changed);
        }

        _drawnView = view;
        repainted.Clear();
        DropLeavers();
        if (regroup)
            Regroup();
        for (var i = 0; i < _batchCount; i++)
            _batches[i].Finish();
        if (changed || regroup)
            GeometryUpdated?.Invoke();
    }

    private void Refresh(Widget widget, in Rect view, ref bool regroup, ref bool changed)
    {
        if (!widget.RefreshPlace(this))
            return;
        var visible = !HasClipping || widget.MayShowIn(view);
        if (visible != widget.IsShown)
        {
            widget.IsShown = visible;
            regroup = true;
        }

        if (!visible || !widget.RefreshGeometry(this))
            return;
        changed = true;
        if (!regroup && (widget.Batch == null ? widget.Geometry.VertexCount > 0 : widget.BatchCount != widget.Geometry.VertexCount))
            regroup = true;
        if (!regroup)
            widget.Batch?.Rewrite(widget);
    }

    /// <summary>Whether a pointer at this place of the world can hit anything in here, and where it lies in the panel.</summary>
    internal bool TakesHits(Vector2 world, int search, out Vector2 local)
    {
        if (_hits.Search != search)
        {
            var at = Transform.InverseTransformPoint(new Vector3(world, Transform.Position.Z));
            _hits = (search, Shows(world), new Vector2(at.X, at.Y));
        }

        local = _hits.Local;
        return _hits.Shows;
    }

    /// <summary>Nothing changed since the widgets were placed for the last drawing.</summary>
    internal bool IsUpToDate => _drawn.Inner == InnerChanges;

    private void Regroup()
    {
        SortWidgets();
        _orderDirty = false;
        _batchCount = 0;
        UiBatch? batch = null;
        foreach (var widget in _widgets)
        {
            widget.Batch = null;
            if (!widget.IsShown || widget.Geometry.VertexCount == 0)
                continue;
            var (texture, material) = (widget.MainTexture, widget.Material);
            if (batch == null || batch.Texture != texture || batch.Material != material)
            {
                if (_batchCount == _batches.Count)
                    _batches.Add(new UiBatch());
                batch = _batches[_batchCount++];
                batch.Begin(texture, material);
            }

            batch.Append(widget);
        }
    }

    private void DropLeavers()
    {
        if (!_hasLeavers)
            return;
        _hasLeavers = false;
        _orderDirty = true;
        _widgets.RemoveAll(widget =>
        {
            if (widget.Panel == this)
                return false;
            if (widget.ListedIn == this)
                widget.ListedIn = null;
            widget.Batch = null;
            return true;
        });
    }

    /// <summary>
    /// Vertices lie on whole pixels for the panel's present scale. While that changes from frame to frame, the old ones are
    /// drawn scaled; they are placed anew when it has come to rest.
    /// </summary>
    private void RefreshSnapping()
    {
        if (UiRoot.Active is not { } root)
            return;
        var toWorld = Transform.LocalToWorld;
        var scale = new Vector3(toWorld.M11, toWorld.M12, toWorld.M13).Length() * Screen.Size.Y / 2;
        var resting = scale == _lastScale;
        _lastScale = scale;
        if (!resting && SnapScale != 0)
            return;
        var origin = root.WorldToScreen(toWorld.Translation);
        var fraction = new Vector2(origin.X - MathF.Floor(origin.X), origin.Y - MathF.Floor(origin.Y));
        var sameFraction = HasClipping || Vector2.DistanceSquared(fraction, SnapFraction) < 1e-4f;
        if (SnapScale != 0 && MathF.Abs(scale - SnapScale) < scale * 1e-4f && sameFraction)
            return;
        SnapScale = scale;
        SnapFraction = fraction;
        SnapVersion++;
    }

    /// <summary>How far the panel has to be moved in pixels so that its vertices lie on whole ones again.</summary>
    internal Vector2 SnapCorrection(UiRoot root)
    {
        var origin = root.WorldToScreen(Transform.Position);
        var steps = origin - SnapFraction;
        return new Vector2(MathF.Floor(steps.X + 0.5f), MathF.Floor(steps.Y + 0.5f)) - steps;
    }

    /// <summary>The pixels that this panel and those above it let through; none when nothing clips.</summary>
    /// <returns>False when nothing is left to draw in.</returns>
    internal bool TryGetScissor(UiRoot root, out Rect? scissor)
    {
        scissor = null;
        for (var panel = this; panel is not null; panel = panel.ParentPanel)
        {
            if (!panel.HasClipping)
                continue;
            var rect = panel.LocalRect;
            var a = root.WorldToScreen(panel.Transform.TransformPoint(new Vector3(rect.Min, 0)));
            var b = root.WorldToScreen(panel.Transform.TransformPoint(new Vector3(rect.Max, 0)));
            var pixels = Rect.FromMinMax(MathF.Round(a.X), MathF.Round(a.Y), MathF.Round(b.X), MathF.Round(b.Y));
            scissor = scissor?.Intersect(pixels) ?? pixels;
        }

        return scissor is not { } result || result.Width > 0 && result.Height > 0;
    }

    private void ReleaseDrawing()
    {
        foreach (var batch in _batches)
            batch.Mesh.Destroy();
        _batches.Clear();
        _batchCount = 0;
    }
}
