/*
 * Shows the state of the task queues in a debug panel and renews it every 1000 ms while the panel
 * is open. ShowView starts the timer, CloseView stops it and Release disposes of it, after which
 * the panel cannot be shown again.
 */
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.View.Game.DebugPanelView;
using Tasks = Voxmoor.Core.Tasks.Tasks;
using Timer = System.Timers.Timer;

namespace Voxmoor.Controller.Game.DebugPanel;

public interface IDebugPanelController : IUIElementController, IReleasable
{
    void SetAnchor(Transform transform, int offset);
}

public sealed class DebugPanelController : BaseWidgetController<IDebugPanelView>, IDebugPanelController
{
    private readonly Timer _timer = new(1000);

    /// <summary>
    /// The timer raises Elapsed on a pool thread, so the view is reached through ExecInMain. The
    /// view is checked inside, at the moment of use.
    /// </summary>
    public DebugPanelController() => _timer.Elapsed += (_, _) => Tasks.Map.ExecInMain(() =>
    {
        if (IsViewInitialized())
            View.Update(Tasks.ToColoredString());
    });

    public void SetAnchor(Transform transform, int offset) => View.SetAnchor(transform, offset);

    public override void ShowView()
    {
        _timer.Start();
        base.ShowView();
    }

    public override void CloseView()
    {
        _timer.Stop();
        base.CloseView();
    }

    public override IList<IReleasable> Release()
    {
        _timer.Dispose();
        return base.Release();
    }
}
