using System.Numerics;
using GameEngine.Timing;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Controls;

public partial class ScrollView
{
    /// <summary>World units a second that one step of the wheel adds.</summary>
    private const float WheelSpeed = 2.6f;
    private const float Friction = 7;
    private const float FrictionBeyondEnds = 25;

    private long _barsVersion = -1;

    protected internal override void OnCreated()
    {
        base.OnCreated();
        Panel.ClipResized += FollowStart;
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        ShowBarsWhenNeeded();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        ShowBarsWhenNeeded();
    }

    protected internal override void OnLateUpdate()
    {
        if (_barsVersion != Panel.InnerChanges)
        {
            // The content may have grown or shrunk without any scrolling.
            UpdateScrollBars();
            UiLayout.AtTheEnd(KeepWithinEnds);
            _barsVersion = Panel.InnerChanges;
        }

        var delta = FrameTime.UnscaledDeltaTime;
        if (delta <= 0)
            return;
        if (IsDragging)
        {
            // The speed of the last moments; a pointer that rests before it lets go throws nothing.
            CurrentMomentum = Vector3.Lerp(CurrentMomentum, new Vector3(_dragged / delta, 0), 0.4f);
            _dragged = Vector2.Zero;
            return;
        }

        if (CurrentMomentum.LengthSquared() > Rest)
        {
            MoveAbsolute(CurrentMomentum * delta);
            var beyond = RestrictWithinPanel && ConstrainOffset().LengthSquared() > 0.25f;
            CurrentMomentum *= MathF.Exp(-(beyond ? FrictionBeyondEnds : Friction) * delta);
            if (CurrentMomentum.LengthSquared() > Rest)
                return;
            CurrentMomentum = Vector3.Zero;
            _checkBounds = true;
        }

        if (!_checkBounds)
            return;
        _checkBounds = false;
        if (RestrictWithinPanel)
            RestrictWithinBounds(false);
    }

    /// <summary>In a view of another size, the content lies as far from where it begins as before.</summary>
    private void FollowStart(Vector4 before)
    {
        if (!RestrictWithinPanel)
            return;
        var by = StartOf(Panel.BaseClipRegion) - StartOf(before);
        Shift(new Vector2(CanMoveHorizontally ? by.X : 0, CanMoveVertically ? by.Y : 0));
        _barsVersion = -1;

        Vector2 StartOf(Vector4 region) => new Vector2(region.X, region.Y) + (ContentPivot.ToOffset() - new Vector2(0.5f)) * new Vector2(region.Z, region.W);
    }

    /// <summary>Content that has become shorter would leave a gap, or lie out of sight.</summary>
    private void KeepWithinEnds()
    {
        if (!RestrictWithinPanel || !IsActiveAndEnabled)
            return;
        // A spring goes on to where the end was; a drag and a throw look for it when they are over.
        if (GetComponent<SpringPanel>() is { Enabled: true })
            _checkBounds = true;
        else if (!IsDragging && !_checkBounds && CurrentMomentum.LengthSquared() <= Rest)
            RestrictWithinBounds(true);
    }
}
