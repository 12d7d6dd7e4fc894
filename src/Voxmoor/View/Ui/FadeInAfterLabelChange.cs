/*
 * Makes the widget transparent at the start, then compares the label's width in each frame and
 * fades the widget in once the width has rested. WatchedLabel must be set before OnStart, or the
 * component switches itself off.
 */
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Tweening;
using GameEngine.Ui.Widgets;

namespace Voxmoor.View.Ui;

/// <summary>Hides its widget until a label has stopped changing its width.</summary>
public class FadeInAfterLabelChange : Behaviour
{
    private const int RestFrames = 5;

    private Widget _attachedWidget = null!;
    private long _frame;
    private int _lastLabelWidth;

    public Label? WatchedLabel { get; set; }

    protected override void OnStart()
    {
        if (!WatchedLabel.Exists())
        {
            Loggers.GUI.Error("FadeInAfterLabelChange._watchedLabel shouldn't be null!");
            Enabled = false;
            return;
        }

        _attachedWidget = GetComponent<Widget>()!;
        _attachedWidget.Alpha = 0;
    }

    protected override void OnUpdate()
    {
        var width = WatchedLabel!.Width;
        // Compared with the last accepted width, so small steps add up: 100, 101, 102 counts as a
        // change at 102.
        if (Math.Abs(_lastLabelWidth - width) >= 2)
        {
            _lastLabelWidth = width;
            _frame = FrameTime.FrameCount;
            return;
        }

        // After a change in frame 100 the fade starts in frame 106. The alpha and tween checks
        // keep it from starting twice.
        if (FrameTime.FrameCount - _frame > RestFrames && _attachedWidget.Alpha == 0 && !Tweens.IsTweening(_attachedWidget))
            Tweens.To(() => _attachedWidget.Alpha, alpha => _attachedWidget.Alpha = alpha, 1, 0.3f).SetTarget(_attachedWidget);
    }
}
