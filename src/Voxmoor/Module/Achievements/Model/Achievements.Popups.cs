/*
 * Tells the player by popup what has become of a task. OnAchievementEvent calls ShowNews, which
 * chooses by state and by whether the task is a category. A finished task offers two ways on, to
 * the claim dialog or to its place in the achievements window, while a claimed task or category
 * just gets a confirmation.
 */
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View.Materials;
using Texts = Voxmoor.Enums.LangResources.Achievements;

namespace Voxmoor.Module.Achievements.Model;

// What the player hears of a task.
public partial class Achievements
{
    private void ShowNews(pTask task)
    {
        // Other combinations pass silently, among them a category that is Done and a task that is
        // DoubleRewarded.
        switch (task)
        {
            case { IsCategory: false, State: pTaskState.Done }:
                ShowDone(task);
                break;
            case { IsCategory: false, State: pTaskState.Rewarded }:
                Publish(new ShowPopupSignal(string.Format(Texts.ClaimAchievementConfirmation, task.Name)));
                Prefs.IsLastEventPositiveForRating.Value = true;
                break;
            case { IsCategory: true, State: pTaskState.Rewarded }:
                // Uses the same key as AchievementGroupListItemView.TitleOf, so popup and list
                // name a group alike.
                var group = LangResources.Get($"{task.Id.ToCamelCase()}Group", Texts.SheetTitle);
                Publish(new ShowPopupSignal(string.Format(Texts.YouGotSkin, $"[00ff00]{group}[-]")));
                break;
        }
    }

    private void ShowDone(pTask task)
    {
        // Unknown ids get this far, because OnAchievementEvent calls ShowNews for them too. The
        // stored task is needed for the parent's id, at which the window opens.
        if (ById(task.Id) is not { } known)
        {
            Log.Error($"TaskUpdated [Not found achievement with id: {task.Id}]");
            return;
        }

        // Whatever isn't found under the survival half is taken for a boss task.
        var type = IsEqualType(task, AchievementsType.Survival) ? AchievementsType.Survival : AchievementsType.Bosses;
        // The icon's path starts with the parent's id in a capital: task "first" under "mining"
        // gives "Mining/first", and a task without a parent gives its bare id.
        Publish(new ShowPopupSignal(
            string.Format(Texts.TaskStateComplete, task.Name, task.Reward?.Amount), Texts.Claim, Texts.AllAchievements,
            positiveAction: () => Publish(new ShowClaimRewardDialogSignal(task.Id)),
            negativeAction: () => Publish(new ShowAchievementViewSignal(known.ParentId, task.Id, type)),
            metadata: task.TargetItem?.ToMapItem(_itemStackFactory),
            atlas: AtlasResources.AchievementAtlas, iconPath: IconOf(task)));
    }

    /// <summary>The picture of a task in the achievements' atlas.</summary>
    internal static string IconOf(pTask task) =>
        task.ParentId.Length == 0 ? task.Id : $"{char.ToUpperInvariant(task.ParentId[0])}{task.ParentId[1..]}/{task.Id}";
}
