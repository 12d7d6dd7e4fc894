/*
 * Runs the dialog in which the reward of a finished task is claimed, single or doubled.
 * ShowClaimRewardDialogSignal opens it and stores the task's id, which Claim sends to the model at
 * once. ClaimDoubled sets the id aside, requests a video, and claims when
 * AchievementRewardCallbackSignal brings the result. A claim uses up its id, so the next one needs
 * the dialog to be opened again.
 */
using Voxmoor.Ads;
using Voxmoor.Controller;
using Voxmoor.Module.Achievements.Model;
using Voxmoor.Module.Achievements.View;
using Voxmoor.Service.Rewards;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Reward.Navigation;

namespace Voxmoor.Module.Achievements.Controller;

public interface IRewardAchievementController
{
    void Claim();

    /// <summary>First shows a video.</summary>
    void ClaimDoubled();
}

public sealed class RewardAchievementController(IAchievements achievements, IAdsManager adsManager)
    : ViewController<IRewardAchievementDialog>, IRewardAchievementController
{
    private string? _taskId;

    // The dialog may be opened for another task while the video runs.
    private string? _videoTaskId;

    public void Claim() => Claim(ref _taskId, false);

    public void ClaimDoubled()
    {
        if (!achievements.CanClaimDoubleRewardAndActivateBoss)
        {
            Publish(new ShowPopupSignal(LangResources.Achievements.ClaimWhileInBattle));
            // The refused id is dropped as well, so trying again starts from a newly opened
            // dialog.
            _taskId = null;
            return;
        }

        // A second click would overwrite _videoTaskId with null, as _taskId is empty by then.
        View.EnableDoubleRewardButton(false);
        (_videoTaskId, _taskId) = (_taskId, null);
        Publish(new RequestRewardedVideoSignal(RewardedActionSourceType.Achievement,
            success => Publish(new AchievementRewardCallbackSignal(success))));
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowClaimRewardDialogSignal>(signal =>
        {
            ShowView();
            _taskId = signal.Id;
            // The server gives no skin twice, and would refuse the claim after the video.
            View.EnableDoubleRewardButton(adsManager.IsRewardedAdReady && Model.Achievements.ById(signal.Id) is not { IsCategory: true });
        });
        // A video that failed passes false, which still claims the single reward.
        Subscribe<AchievementRewardCallbackSignal>(signal => Claim(ref _videoTaskId, signal.Success));
    }

    /// <summary>
    /// The id comes by reference so that the field it was taken from is cleared. A second claim
    /// from the same field then throws instead of sending the request twice.
    /// </summary>
    private void Claim(ref string? taskId, bool isDoubled)
    {
        achievements.ClaimAchievement(taskId ?? throw new InvalidOperationException("Object is null"), isDoubled);
        taskId = null;
    }
}
