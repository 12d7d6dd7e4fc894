/*
 * Connects the achievements window with the model and the dialogs. ShowAchievementViewSignal opens
 * the window at a category and task, and clicks come back through IAchievementsController. A claim
 * goes on as a signal, details go straight to their controller, and a fight goes to the model
 * unless the player is in battle.
 */
using Testables.Interface;
using Voxmoor.Controller;
using Voxmoor.Module.Achievements.Model;
using Voxmoor.Module.Achievements.View;
using Voxmoor.Protocol;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.Popup.Navigation;

namespace Voxmoor.Module.Achievements.Controller;

public interface IAchievementsController
{
    void OnClaimButtonClicked(string id);

    void OnGroupSelected(pTask task);

    void OnItemClicked(pTask task);

    void OnFightButtonClicked(string id);
}

/// <summary>Opens the achievements, and from them their details and rewards.</summary>
public sealed class AchievementsController(IAchievements achievements, IAchievementDetailsController detailsController)
    : ViewController<IAchievementsView>, IAchievementsController
{
    /// <summary>
    /// Nothing is claimed yet: RewardAchievementController answers this signal by opening its
    /// dialog.
    /// </summary>
    public void OnClaimButtonClicked(string id) => Publish(new ShowClaimRewardDialogSignal(id));

    public void OnGroupSelected(pTask task) => View.SelectGroup(task.Id);

    public void OnItemClicked(pTask task) => detailsController.Show(task);

    public void OnFightButtonClicked(string id)
    {
        // Asked at each click, since server updates change the flag while the window is open.
        if (achievements.CanClaimDoubleRewardAndActivateBoss)
            achievements.ActivateTask(id);
        else
            Publish(new ShowPopupSignal(LangResources.ActionErrors.InBattleRestriction));
    }

    public override IList<IReleasable> Release()
    {
        var next = base.Release();
        // Hands the details controller on to be released along with this one.
        next.Add(detailsController);
        return next;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowAchievementViewSignal>(signal =>
        {
            ShowView();
            // AllSelected filters by this half, so it is set before the view updates its data.
            achievements.SelectedType = signal.Type;
            View.UpdateData(signal.Category, signal.Id);
        });
    }
}

public interface IAchievementDetailsController : IReleasable
{
    void Show(pTask task);
}

public sealed class AchievementDetailsController : ViewController<IAchievementDetailsDialog>, IAchievementDetailsController
{
    public void Show(pTask task)
    {
        // Filled before it is shown, so that the previous task doesn't appear first.
        View.SetModel(task);
        ShowView();
    }
}
