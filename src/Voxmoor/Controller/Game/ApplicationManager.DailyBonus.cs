/*
 * Tells the player when the daily bonus is ready and claims it, plain or doubled by a rewarded ad.
 * A change of the account's data either shows the popup or starts a timer, and OnDailyBonusDue
 * shows the popup when the time is up. The claim button leads to ClaimBonus directly or after the
 * ad.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Popup.Navigation;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

/// <summary>The gift that waits for the player once a day.</summary>
public sealed partial class ApplicationManager
{
    private void AccountOnDailyBonusDataChanged()
    {
        if (_account.BonusAvailable)
        {
            ShowDailyBonusAvailablePopup();
            return;
        }

        if (_viewControllerManager.DailyBonusWindowControllerInitialized)
            _viewControllerManager.DailyBonusDialogController.Update();
        WaitForDailyBonus();
    }

    private void WaitForDailyBonus()
    {
        // Data can change many times before the bonus is due; without this each change would leave
        // another timer running.
        _dailyBonusTask?.Cancel();
        // Zero or negative time left becomes 1 ms.
        _dailyBonusTask = Tasks.Account.Schedule(OnDailyBonusDue, Math.Max(1, _account.BonusTimeLeftMs));
    }

    private void OnDailyBonusDue()
    {
        // The timer and the account's clock may be a moment apart.
        if (!_account.BonusAvailable)
        {
            WaitForDailyBonus();
            return;
        }

        ShowDailyBonusAvailablePopup();
        _account.ResetBonusTimeLeft();
        MainMenu.EnableDailyBonusAvailableBadge(true);
    }

    private void ShowDailyBonusAvailablePopup() => Publish(new ShowPopupSignal(
        LangResources.Messages.RegularBonusNotification, iconPath: "Shared/GiftBox",
        soundKey: GuiAudioType.Bonus, bgClick: _ =>
        {
            // Tested on the click, not when the popup appears: on a map the click opens nothing.
            if (!State.IsOnMap)
                _viewControllerManager.ShowDailyBonusWindow(_adsManager.IsRewardedAdReady);
        }));

    private void ViewControllerManagerOnClaimButtonClicked(ClaimState state)
    {
        AnalyticsWrapper.LogEventWithParameters("DailyBonusClaimButtonClick", ("ButtonClick", state.ToString()));
        if (state == ClaimState.Claim)
        {
            ClaimBonus(pPayableTaskType.DailyBonus);
            return;
        }

        // Handlers left from an earlier ad would otherwise be added twice, and one ad would claim
        // twice. Removing absent ones does no harm.
        UnsubscribeToRewardedAdEvents();
        _adsManager.RewardedAdClosed += AdsManagerOnRewardedAdClosed;
        // A failed load only drops both handlers; nothing is claimed.
        _adsManager.RewardedAdFailedToLoad += UnsubscribeToRewardedAdEvents;
        _adsManager.ShowRewardedAd();
    }

    private void UnsubscribeToRewardedAdEvents()
    {
        _adsManager.RewardedAdClosed -= AdsManagerOnRewardedAdClosed;
        _adsManager.RewardedAdFailedToLoad -= UnsubscribeToRewardedAdEvents;
    }

    private void AdsManagerOnRewardedAdClosed(bool finished)
    {
        UnsubscribeToRewardedAdEvents();
        // An ad closed before its end earns nothing here, not even the plain bonus.
        if (finished)
            ClaimBonus(pPayableTaskType.DailyBonusDoubled);
    }

    private void ClaimBonus(pPayableTaskType type)
    {
        Prefs.IsLastEventPositiveForRating.Value = true;
        _processActionService.RewardedActivityAction(type);
    }
}
