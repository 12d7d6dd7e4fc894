/*
 * Shows the statistics lines of a mini-game as one block of text, and opens itself from Update, so
 * its owner only has to anchor it first.
 */
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.View.Game.HUD.MiniGameStatsWidget;

namespace Voxmoor.Controller.Game.HUD.MiniGameStatsWidget;

public interface IMiniGameStatsWidgetController : IUIElementController, IReleasable
{
    void SetAnchor(Widget parent);

    void Update(IReadOnlyList<string> lines);
}

public sealed class MiniGameStatsWidgetController : BaseWidgetController<IMiniGameStatsWidget>, IMiniGameStatsWidgetController
{
    public void SetAnchor(Widget parent) => View.SetAnchor(parent);

    public void Update(IReadOnlyList<string> lines)
    {
        if (!IsShown && !lines.Any(string.IsNullOrWhiteSpace))
            ShowView();
        // The text is set whether or not the widget is open; the lines "A" and "B" become two
        // rows.
        View.Update(string.Join('\n', lines));
    }
}
