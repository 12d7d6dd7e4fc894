/*
 * Signals start an activity through PerformAction, which stores its type and callback and then
 * either shows a video or opens a link. A video ends in the handlers of the ads manager, a link
 * when the game regains focus. One activity is tracked at a time, and UnknownPayableTask0 as the
 * type means that no page visit is awaited. Answers of the server to a claimed reward arrive
 * separately, through OnTaskRewarded and OnRewardRefused, and only lead to popups and analytics.
 */
using System.Globalization;
using Voxmoor.Ads;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Player.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Reward.Navigation;
using Zorv.Signal;
using Zorv.Tools;

namespace Voxmoor.Service.Rewards;

/// <summary>
/// Has players do what they're rewarded for: watch a video, or visit a page. The caller is told once whether it was done, and
/// claims the reward.
/// </summary>
public class RewardService : BaseService, IRewardService
{
    private const string GameTitle = "Voxmoor Forge";

    private readonly IAdsManager _adsManager;
    private pPayableTaskType _currentActionType;
    /// <summary>
    /// Waits for the outcome of the present activity. ProcessCallback empties it, so one request
    /// can't be answered twice.
    /// </summary>
    private Action<bool>? _requestCallback;

    public RewardService(IAdsManager adsManager, IProcessEventService processEventService)
    {
        _adsManager = adsManager;
        processEventService.TaskRewardedEvent += OnTaskRewarded;
        processEventService.ActionFailed += OnRewardRefused;
    }

    public override Enum LoggerGroup => LogGroup.Important;

    /// <summary>A video ends by the word of the ads manager; a visited page by the return to the game.</summary>
    private bool IsVideo => _currentActionType is
        pPayableTaskType.SponsoredVideo or pPayableTaskType.DailyBonusDoubled or pPayableTaskType.MinigameDoubled;

    protected override void InitSignals()
    {
        Subscribe<RewardActionSignal>(signal => PerformAction(signal.Task, RewardedActionSourceType.Store, signal.Callback));
        Subscribe<RequestRewardedVideoSignal>(signal =>
        {
            // While a video is showing the request is dropped here, so it can't replace the
            // callback that the running video still has to answer.
            if (!_adsManager.IsDisplayingRewardedAds)
                PerformAction(new pPayableTask { Type = pPayableTaskType.SponsoredVideo }, signal.Source, signal.Callback);
        });
        // Fires on each change of focus, also when no activity is under way;
        // TryCompleteRewardAction sorts those out.
        Subscribe<AppFocusChangedSignal>(signal => TryCompleteRewardAction(signal.InFocus));
    }

    private void PerformAction(pPayableTask task, RewardedActionSourceType source, Action<bool> callback)
    {
        // IsVideo still speaks of the earlier activity here, because the type is replaced only
        // below. The check has to stay above the two assignments.
        if (_requestCallback != null)
            Log.ErrOrWarn(!IsVideo, $"RewardService: callback is not null when new request is received. source: {source}");
        // Both fields are set before anything starts, since the outcome may arrive during the
        // calls below and needs them.
        _requestCallback = callback;
        _currentActionType = task.Type;
        Log.Info(() => $"RewardService.PerformAction: {task}");
        if (task.Type == pPayableTaskType.SponsoredVideo)
        {
            PerformRewardedVideo(source);
            return;
        }

        AnalyticsWrapper.LogEventWithParameters("RewardedActivityInitiated", "RewardedActivityType", task.Type);
        // If the link can't be opened, no return to the game will follow, so the activity fails
        // right away. The empty message means no popup.
        if (!App.OpenUrl(LinkOf(task)))
            OnActionFailed("");
    }

    /// <summary>
    /// Builds the address to open. Whatever goes into a query is escaped, so that its own signs
    /// can't end the parameter: "a &amp; b" becomes "a%20%26%20b". Follow, like and community tasks
    /// use their address unchanged. Types without a page throw.
    /// </summary>
    public static string LinkOf(pPayableTask task) => task.Type switch
    {
        pPayableTaskType.TwitterPost =>
            $"{CommunityLinks.TwitterPost}?text=" +
            Uri.EscapeDataString(string.Format(CultureInfo.InvariantCulture, LangResources.Shop.TwitterPostText, GameTitle, task.Url)) +
            $"&lang={Uri.EscapeDataString(LanguageWrapper.GetApplicationSystemLanguage().ToCountryCode().First)}",
        pPayableTaskType.FacebookPost => $"{CommunityLinks.FacebookShare}?u={Uri.EscapeDataString(new Uri(task.Url).AbsoluteUri)}",
        pPayableTaskType.TwitterFollow or pPayableTaskType.FacebookLike or pPayableTaskType.Youtube or pPayableTaskType.Community =>
            task.Url,
        _ => throw new ArgumentOutOfRangeException(nameof(task), task.Type, "Nothing to do for this reward."),
    };

    private void PerformRewardedVideo(RewardedActionSourceType source)
    {
        if (_adsManager.IsDisplayingRewardedAds)
            return;
        if (!_adsManager.IsRewardedAdReady)
        {
            // Reported before OnActionFailed, which resets the type that the analytics event
            // carries.
            SendActionFailureAnalytics("RewardedAdsArentAvailable");
            OnActionFailed(LangResources.Messages.UnableToLoadRewardedVideo);
            return;
        }

        AnalyticsWrapper.LogEventWithParameters(
            "RewardedActivityInitiated", "RewardedActivityType", $"{pPayableTaskType.SponsoredVideo}-{source}");
        // The answer may come before the call returns.
        _adsManager.RewardedAdClosed += OnRewardedAdClosed;
        _adsManager.RewardedAdFailedToLoad += OnRewardedAdFailedToLoad;
        _adsManager.ShowRewardedAd();
    }

    private void OnRewardedAdClosed(bool finished)
    {
        // The handlers are hooked anew for each video. Without this step the next one would call
        // them twice.
        ForgetVideo();
        if (finished)
        {
            OnActionSucceeded();
            return;
        }

        SendActionFailureAnalytics("RewardedAdSkipped");
        OnActionFailed("");
    }

    private void OnRewardedAdFailedToLoad()
    {
        // A failure to load is of no interest while a video is showing, since that one still ends
        // through RewardedAdClosed, nor when no activity is under way.
        if (_adsManager.IsDisplayingRewardedAds || _currentActionType == pPayableTaskType.UnknownPayableTask0)
            return;
        // Unhooks before the callback runs, because the callback may request another video, whose
        // handlers must stay hooked.
        ForgetVideo();
        ProcessCallback(false);
    }

    private void ForgetVideo()
    {
        _adsManager.RewardedAdClosed -= OnRewardedAdClosed;
        _adsManager.RewardedAdFailedToLoad -= OnRewardedAdFailedToLoad;
    }

    /// <summary>Coming back from a page counts as done: what the player did there can't be checked.</summary>
    private void TryCompleteRewardAction(bool inFocus)
    {
        // Focus also returns after a video, and that alone mustn't earn the reward; hence the test
        // for IsVideo. Losing focus does nothing.
        if (inFocus && !IsVideo && _currentActionType != pPayableTaskType.UnknownPayableTask0)
            OnActionSucceeded();
    }

    private void OnActionSucceeded()
    {
        Publish<ActivatePlayerSignal>();
        // Logged while the type is still known; the next line clears it.
        AnalyticsWrapper.LogEventWithParameters("RewardedActivitySucceeded", "RewardedActivityType", _currentActionType);
        // Cleared before the callback, so that an activity started from within it keeps its own
        // type.
        _currentActionType = pPayableTaskType.UnknownPayableTask0;
        ProcessCallback(true);
    }

    private void OnActionFailed(string message)
    {
        Publish<ActivatePlayerSignal>();
        if (message.Length > 0)
            ShowPopup(message);
        _currentActionType = pPayableTaskType.UnknownPayableTask0;
        ProcessCallback(false);
    }

    /// <summary>It may ask for the next activity at once.</summary>
    private void ProcessCallback(bool succeeded)
    {
        var callback = _requestCallback;
        // Emptied before the call: a new request made inside the callback stores its own, which
        // clearing afterwards would wipe out.
        _requestCallback = null;
        callback?.Invoke(succeeded);
    }

    private void OnTaskRewarded(pTaskRewardedEvent reward)
    {
        var text = reward.Currency == pCurrency.Coins ? LangResources.Shop.RewardSucceededCoins : LangResources.Shop.RewardSucceededGems;
        ShowPopup(string.Format(CultureInfo.InvariantCulture, text, reward.Amount), "Shared/GiftBox");
    }

    private void OnRewardRefused(ActionError error, MessageType type)
    {
        // ActionFailed also reports other kinds of actions, and only a refused reward claim
        // concerns this service.
        if (type != MessageType.RewardTaskAction)
            return;
        var duplicate = error == ActionError.DuplicateTaskRewarding;
        SendActionFailureAnalytics(duplicate ? "Duplicate" : "InternalError");
        ShowPopup(duplicate ? LangResources.Shop.DuplicateReward : LangResources.ActionErrors.InternalServer);
    }

    private void SendActionFailureAnalytics(string reason)
    {
        Log.Info(() => $"ProcessActionFailed [reason: {reason}]");
        AnalyticsWrapper.LogEventWithParameters(
            "RewardedActivityFailed", ("RewardedActivityType", _currentActionType), ("FailReason", reason));
    }

    private void ShowPopup(string message, string? icon = null) =>
        Publish(new ShowPopupSignal(message, iconPath: icon, priority: true));
}
