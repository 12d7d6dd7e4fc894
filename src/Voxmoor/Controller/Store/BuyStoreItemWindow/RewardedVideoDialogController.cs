/*
 * Offers the coin reward for a video and deals with the outcome. Account updates keep the task
 * current, and the show signal opens the dialog only if there is one, otherwise a popup. A
 * positive click publishes a request whose callback returns as RewardedVideoCallbackSignal;
 * FinishVideo then claims the reward.
 */
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Rewards;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Reward.Navigation;
using Voxmoor.View.Store.BuyStoreItemWindow;
using Zorv.Signal;

namespace Voxmoor.Controller.Store.BuyStoreItemWindow;

/// <summary>Offers coins for watching a video.</summary>
public sealed class RewardedVideoDialogController(IAccount account, IProcessActionService processActionService)
    : LegacyDialogController<IRewardedVideoDialog>
{
    private readonly IAccount _account = account;
    private readonly IProcessActionService _processActionService = processActionService;
    /// <summary>
    /// Null until an account update brings a task, and again once the account has none.
    /// </summary>
    private pPayableTask? _task;
    /// <summary>
    /// Remembered from the show signal, because both the request and the return from the video
    /// depend on it.
    /// </summary>
    private RewardedActionSourceType _source;

    protected override void InitSignals()
    {
        Subscribe<AccountUpdatedSignal>(_ => UpdateTask());
        Subscribe<ShowRewardedVideoDialogSignal>(signal => Show(signal.Source));
        Subscribe<RewardedVideoCallbackSignal>(signal => FinishVideo(signal.Success));
        base.InitSignals();
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        base.OnButtonClicked(button);
        // The result is published as a signal, so FinishVideo runs through its subscription and
        // not inside the callback.
        if (button == WindowButtonType.Positive)
            Publish(new RequestRewardedVideoSignal(_source, success => Publish(new RewardedVideoCallbackSignal(success))));
    }

    private void UpdateTask()
    {
        _task = _account.RewardedVideoPayableTask;
        if (_task != null)
            View.SetParameters($"{_task.RewardCoins}");
    }

    private void Show(RewardedActionSourceType source)
    {
        _source = source;
        if (_task == null)
            Publish(new ShowPopupSignal(LangResources.Messages.UnableToLoadRewardedVideo));
        else
            ShowView();
    }

    private void FinishVideo(bool success)
    {
        // Only a successful video is reported for the reward, while the way back to the dialog
        // from the main menu is open after a failure too.
        if (success)
            _processActionService.RewardedActivityAction(pPayableTaskType.SponsoredVideo);
        if (_source == RewardedActionSourceType.MainMenu)
            ShowView();
    }

    public sealed record RewardedVideoCallbackSignal(bool Success) : INavigationSignal;
}
