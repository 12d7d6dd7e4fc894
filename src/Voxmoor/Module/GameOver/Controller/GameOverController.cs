/*
 * Connects the end of a match with rewards, spectating, the leaderboard and leaving the map.
 * ShowGameOverSignal opens the window and fills it from the event, and the view reports clicks
 * back through IGameOverController. A plain reward is taken at once, while a double one waits for
 * the result of a video, which comes back as GameOverRewardCallbackSignal.
 */
using Voxmoor.Ads;
using Voxmoor.Controller;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.GameOver.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Rewards;
using Voxmoor.Signals.Leaderboard.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Reward.Navigation;
using Zorv.Signal;

namespace Voxmoor.Module.GameOver.Controller;

public interface IGameOverController
{
    void OnDoubleRewardClicked();

    void OnExitClicked(bool rewardAvailable);

    void OnNewGameClicked(bool rewardAvailable);

    void OnRewardClicked();

    void OnSpectateButtonClicked();

    void OnLeaderboardButtonClicked();
}

/// <summary>The video for the double reward ended.</summary>
public sealed record GameOverRewardCallbackSignal(bool Success) : INavigationSignal;

public sealed class GameOverController(IProcessActionService processActionService, IAdsManager adsManager, IMap map)
    : ViewController<IGameOverView>, IGameOverController
{
    public void OnRewardClicked() => TakeReward(pPayableTaskType.Minigame);

    public void OnDoubleRewardClicked() => Publish(new RequestRewardedVideoSignal(
        RewardedActionSourceType.GameOver, success => Publish(new GameOverRewardCallbackSignal(success))));

    /// <summary>
    /// Null means that no next game was chosen.
    /// </summary>
    public void OnExitClicked(bool rewardAvailable) => Leave(rewardAvailable, null);

    public void OnNewGameClicked(bool rewardAvailable) => Leave(rewardAvailable, Prefs.LastGameType.Value);

    public void OnSpectateButtonClicked()
    {
        // Spectating closes the window but doesn't leave the map or take the reward.
        CloseView();
        Publish(new StartSpectateSignal());
    }

    public void OnLeaderboardButtonClicked()
    {
        AnalyticsWrapper.LogEvent("LeaderboardFromGameOver");
        Publish(new ShowLeaderboardSignal(map.RoomId));
    }

    protected override void InitSignals()
    {
        Subscribe<ShowGameOverSignal>(Show);
        // A failed video still brings the single reward. The view has switched both reward buttons
        // off by then, so the player couldn't ask for it himself.
        SubscribeWhenShown<GameOverRewardCallbackSignal>(signal =>
        {
            if (signal.Success)
                View.SetDoubleRewardReceived();
            TakeReward(signal.Success ? pPayableTaskType.MinigameDoubled : pPayableTaskType.Minigame);
        });
        base.InitSignals();
    }

    /// <summary>
    /// Left empty so that escape doesn't close the window; Exit and New Game pass through Leave,
    /// which takes an open reward.
    /// </summary>
    protected override void OnEscapePressed()
    {
    }

    private void Show(ShowGameOverSignal signal)
    {
        ShowView();
        // A signal without an event just shows the window and leaves its contents unchanged.
        if (signal.GameOverEvent is not { } e)
            return;
        View.Initialize(e, adsManager.IsRewardedAdReady, signal.DeathMessage, signal.BonusSprite);
        Prefs.IsLastEventPositiveForRating.Value = e.IsWinner;
    }

    private void Leave(bool rewardAvailable, GameType? next)
    {
        // Taken before the signal to leave the map is published.
        if (rewardAvailable)
            TakeReward(pPayableTaskType.Minigame);
        Publish(new LeaveMapSignal(next));
    }

    private void TakeReward(pPayableTaskType task) => processActionService.RewardedActivityAction(task);
}
