/*
 * Reports a scroll view's movement and its arrival at an end as events. Drag and Scroll let the
 * base move the content and then start ProcessDrag after a short wait, which compares the present
 * position with the one kept from the last check. Reset mutes the checks that drags would start
 * through _allowToProcessDrag, while _lastTime holds checks back for a time once an end has been
 * found.
 */
using GameEngine.Timing;
using GameEngine.Ui.Controls;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>A scroll view that tells which way the player moves its content, and when an end was reached.</summary>
public class UIScrollViewAdv : ScrollView
{
    private const float ProcessDelay = 0.04f;
    private const float QuietTime = 0.3f;
    private const float LeastMove = 0.02f;
    private const float LeastPull = 0.001f;

    private bool _allowToProcessDrag = true;
    /// <summary>
    /// Starts one QuietTime back so that a check at time 0 passes: 0 - (-0.3) is not below 0.3.
    /// </summary>
    private float _lastTime = -QuietTime;
    private Vector3 _oldPosition;

    public event Action? BottomReached;
    public event Action? LeftReached;
    public event Action? RightReached;
    public event Action? TopReached;
    public event Action? MovedBottom;
    public event Action? MovedLeft;
    public event Action? MovedRight;
    public event Action? MovedTop;
    public event Action<Vector3>? MovedRelative;

    /// <summary>Back to the start, without telling.</summary>
    public void Reset()
    {
        if (!IsActiveAndEnabled)
            return;
        _allowToProcessDrag = false;
        StartRoutine(UiExtensions.DelayedStartRoutine(() => _allowToProcessDrag = true, QuietTime));
        ResetPosition();
    }

    public override void MoveRelative(Vector3 relative)
    {
        base.MoveRelative(relative);
        MovedRelative?.Invoke(relative);
    }

    public override void Drag()
    {
        base.Drag();
        if (_allowToProcessDrag && IsActiveAndEnabled)
            ProcessSoon();
    }

    public override void Scroll(float delta)
    {
        if (!IsActiveAndEnabled || ScrollWheelFactor == 0)
            return;
        base.Scroll(delta);
        ProcessSoon();
    }

    protected override void OnStart()
    {
        base.OnStart();
        _oldPosition = Transform.Position;
    }

    private void ProcessSoon() => StartRoutine(UiExtensions.DelayedStartRoutine(ProcessDrag, ProcessDelay));

    private void ProcessDrag()
    {
        // For 0.3 s after an end was found nothing is told and _oldPosition stays, so the next
        // check that passes measures the whole way since then.
        if (FrameTime.Time - _lastTime < QuietTime)
            return;
        var position = Transform.Position;
        var moved = position - _oldPosition;
        if (ShouldMoveHorizontally && Math.Abs(moved.X) > LeastMove)
            (moved.X > 0 ? MovedLeft : MovedRight)?.Invoke();
        if (ShouldMoveVertically && Math.Abs(moved.Y) > LeastMove)
            (moved.Y > 0 ? MovedTop : MovedBottom)?.Invoke();
        _oldPosition = position;

        var pull = ConstrainOffset();
        if (pull.Length() <= LeastPull)
            return;
        _lastTime = FrameTime.Time;
        // One end is told per check, and the vertical pull goes first: (-5, 3) raises TopReached,
        // and X only counts when Y is 0.
        var reached = pull.Y < 0 ? BottomReached : pull.Y > 0 ? TopReached : pull.X < 0 ? LeftReached : RightReached;
        reached?.Invoke();
    }
}
