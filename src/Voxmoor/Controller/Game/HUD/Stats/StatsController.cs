/*
 * Holds the shared behaviour of the stat bars, from which the concrete controllers are made by
 * naming a widget type. StatsController forwards to the view, which also holds the value; one
 * subclass adds highlighting, poison and an animation, the other refuses to open an empty bar.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.View.Game.HUD.Stats;

namespace Voxmoor.Controller.Game.HUD.Stats;

public interface IStatsController<TStatsView> : IUIElementController, IReleasable where TStatsView : class, IStatsWidget
{
    int CurrentValue { get; }
    Widget Widget { get; }

    void SetAnchors(Transform target);

    void SetValue(int value);
}

public class StatsController<TStatsView> : BaseWidgetController<TStatsView>, IStatsController<TStatsView> where TStatsView : class, IStatsWidget
{
    /// <summary>
    /// Read back from the view, so there is no second copy to keep in step.
    /// </summary>
    public int CurrentValue => View.CurrentValue;

    public Widget Widget => View.Widget;

    public void SetAnchors(Transform target) => View.SetAnchors(target);

    public void SetValue(int value) => View.SetValue(value);
}

public interface IAnimatingStatsController<TWidget> : IStatsController<TWidget> where TWidget : class, IAnimatingStatsWidget
{
    void SetValue(int value, bool highlighted, bool poisoned);

    void PlayAnimation();
}

public abstract class AnimatingControllerBase<TWidget> : StatsController<TWidget>, IAnimatingStatsController<TWidget>
    where TWidget : class, IAnimatingStatsWidget
{
    public void SetValue(int value, bool highlighted, bool poisoned) => View.SetValue(value, highlighted, poisoned);

    public void PlayAnimation() => View.PlayAnimation();

    public override void ShowView()
    {
        base.ShowView();
        // Rewinds after each opening, so the bar doesn't appear with an animation left half
        // played.
        View.RewindAnimation();
    }
}

/// <summary>Of a bar that isn't seen while it is empty.</summary>
public abstract class HidingStatsController<TStatsView> : StatsController<TStatsView> where TStatsView : class, IStatsWidget
{
    public override void ShowView()
    {
        // The value must be set before the call: at 0 nothing happens, at 5 the bar opens.
        // SetValue only forwards the number, so the caller has to show the bar again when the
        // value rises from 0.
        if (CurrentValue != 0)
            base.ShowView();
    }
}
