using GameEngine.Timing;
using GameEngine.Ui.Events;

namespace Voxmoor.View.Ui;

/// <summary>
/// Lies over a window that comes up in the middle of a fight, and takes the first clicks: they are still meant for the foe.
/// Whoever goes on clicking fast hasn't seen the window yet.
/// </summary>
public class ClickShield : UiEventReceiver
{
    private const double Seconds = 0.7, Pause = 0.3;

    private double _end;

    private BoxCollider Collider => GetComponent<BoxCollider>()!;

    /// <summary>To be called when the window interrupts the game, not when the player comes back to it from another window.</summary>
    public void Raise()
    {
        _end = FrameTime.RealtimeSinceStartup + Seconds;
        Collider.Enabled = true;
    }

    protected override void OnPress(bool pressed) => _end = Math.Max(_end, FrameTime.RealtimeSinceStartup + Pause);

    protected override void OnUpdate()
    {
        if (FrameTime.RealtimeSinceStartup >= _end)
            Collider.Enabled = false;
    }
}
