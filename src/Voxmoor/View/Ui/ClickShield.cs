using GameEngine.Timing;
using GameEngine.Ui.Events;

namespace Voxmoor.View.Ui;

/// <summary>
/// Lies over a window that comes up in the middle of a fight, and takes the first clicks: they are still meant for the foe.
/// Whoever goes on clicking hasn't seen the window yet, for a while.
/// </summary>
public class ClickShield : UiEventReceiver
{
    private const double Seconds = 1, Pause = 0.6, Longest = 2.5;

    private double _end, _lastEnd;

    private BoxCollider Collider => GetComponent<BoxCollider>()!;

    /// <summary>To be called when the window interrupts the game, not when the player comes back to it from another window.</summary>
    public void Raise()
    {
        (_end, _lastEnd) = (FrameTime.RealtimeSinceStartup + Seconds, FrameTime.RealtimeSinceStartup + Longest);
        Collider.Enabled = true;
    }

    protected override void OnPress(bool pressed) => _end = Math.Clamp(FrameTime.RealtimeSinceStartup + Pause, _end, _lastEnd);

    protected override void OnUpdate()
    {
        if (FrameTime.RealtimeSinceStartup >= _end)
            Collider.Enabled = false;
    }
}
