/*
 * Feeds a quest's name and progress to a bar widget and decides when the bar may be seen. An
 * update stores the state first, then the maximum, and that in turn tries to show the view.
 * ShowView lets this happen for an active quest with a positive maximum.
 */
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Protocol;
using Voxmoor.View.Game.Quest;

namespace Voxmoor.Controller.Game.Quest;

public interface IQuestProgressBarController : IUIElementController, IReleasable
{
    Widget Widget { get; }

    void SetAnchor(Widget parent);

    /// <param name="quest">None hides the bar.</param>
    void UpdateProgressBar(pTask? quest);
}

public sealed class QuestProgressBarController : BaseWidgetController<IQuestProgressBarWidget>, IQuestProgressBarController
{
    private const int MinAvailableProgress = 1;

    private int _maxProgress;
    private pTaskState _questStatus;

    public Widget Widget => View.UiWidget;

    public void SetAnchor(Widget parent) => View.SetAnchor(parent);

    public void UpdateProgressBar(pTask? quest)
    {
        if (quest == null)
        {
            _questStatus = pTaskState.Locked;
            CloseView();
            return;
        }

        // Has to be stored before SetMaxProgress, because ShowView checks it.
        _questStatus = quest.State;
        View.SetQuestName(quest.Name);
        if (quest.HasRequiredProgress)
            SetMaxProgress(quest.RequiredProgress);
        // A quest that names a goal but no progress starts at zero, so a goal of 10 shows as 0 of
        // 10.
        if (quest.HasProgress || quest.HasRequiredProgress)
            View.UpdateProgress(quest.HasProgress ? quest.Progress : 0);
    }

    public override void ShowView()
    {
        // Also holds for callers outside: after a null quest the state is Locked, and the bar
        // stays closed.
        if (_questStatus == pTaskState.Active && _maxProgress > 0)
            base.ShowView();
    }

    private void SetMaxProgress(int maxProgress)
    {
        _maxProgress = maxProgress;
        if (maxProgress < MinAvailableProgress)
        {
            CloseView();
            return;
        }

        View.SetProgressMaxValue(maxProgress);
        ShowView();
    }
}
