/*
 * Stands between the quest window, the quest model and the server. A button press becomes a task
 * action, the server's events go into the model, and the model's DailyQuestsUpdatedSignal comes
 * back here to release the next action and renew deadline and badge. Two fields hold what is
 * pending: _waitingTaskUpdateEvent blocks further actions until an update or a failure, and
 * _doubleRewardQuestId remembers the quest while its video runs. The state of a quest is never
 * changed here, only asked for.
 */
using Voxmoor.Ads;
using Voxmoor.Controller;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.DailyQuest.Model;
using Voxmoor.Module.DailyQuest.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Rewards;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.DailyQuests.Model;
using Voxmoor.Signals.DailyQuests.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Reward.Navigation;

namespace Voxmoor.Module.DailyQuest.Controller;

/// <summary>Sends the player's choices, one at a time, and tells of new and finished quests.</summary>
public sealed partial class DailyQuestsController : ViewController<IDailyQuestsView>, IDailyQuestsController
{
    private readonly IDailyQuests _questsModel;
    private readonly IProcessEventService _processEventService;
    private readonly IProcessActionService _processActionService;
    private readonly IAdsManager _adsManager;
    private readonly IToolsService _toolsService;
    /// <summary>
    /// The quest whose video is running; a length above zero means that one is pending.
    /// </summary>
    private string _doubleRewardQuestId = "";
    private bool _waitingTaskUpdateEvent;
    /// <summary>
    /// True until the server reports a battle, since OnRoomData and OnPlayerUpdated are what set
    /// it.
    /// </summary>
    private bool _canClaimDoubleReward = true;

    public DailyQuestsController(IDailyQuests questsModel, IProcessEventService processEventService,
        IProcessActionService processActionService, IAdsManager adsManager, IToolsService toolsService)
    {
        (_questsModel, _processEventService, _processActionService) = (questsModel, processEventService, processActionService);
        (_adsManager, _toolsService) = (adsManager, toolsService);
        processEventService.RoomDataEvent += OnRoomData;
        processEventService.DailyTaskEvent += OnDailyTask;
        processEventService.MyPlayerUpdated += OnPlayerUpdated;
        processEventService.ActionFailed += OnActionFailed;
    }

    public bool IsRewardedAdReady => _adsManager.IsRewardedAdReady;

    public void OnGoButtonClicked(string questId)
    {
        // One quest can be active at a time, so a second one is refused here without asking the
        // server.
        if (_questsModel.HasActiveQuest)
            Publish(new ShowPopupSignal(LangResources.Messages.YouAlreadyHaveActiveDailyQuest, enqueue: false));
        else
            SendPlayerTaskAction(questId, pTaskState.Active);
    }

    public void OnSkipButtonClicked(string questId) => SendPlayerTaskAction(questId, pTaskState.Skipped);

    public void OnCollectButtonClicked(string questId) => SendPlayerTaskAction(questId, pTaskState.Rewarded);

    public void OnDoubleRewardButtonClicked(string questId)
    {
        // Neither a second video nor one during an open action is started, because
        // SendPlayerTaskAction would drop the claim after the player had watched it.
        if (_waitingTaskUpdateEvent || _doubleRewardQuestId.Length > 0)
            return;
        if (!_canClaimDoubleReward)
        {
            Publish(new ShowPopupSignal(LangResources.Achievements.ClaimWhileInBattle));
            return;
        }

        // The id is stored before the request, so it is there however soon the answer comes. The
        // signal that brings the answer carries success alone and not the quest.
        _doubleRewardQuestId = questId;
        Publish(new RequestRewardedVideoSignal(RewardedActionSourceType.DailyQuest,
            success => Publish(new DailyQuestRewardCallbackSignal(success))));
    }

    public void OnPlayButtonClicked()
    {
        // Guards against a double click, which would publish StartGameSignal twice.
        if (!IsSufficientInteractIntervalPassed)
        {
            Log.Info(static () => "Ignoring PlayButtonClicked in DailyQuestsController. Multiple simultaneous calls in a short period of time");
            return;
        }

        Publish<DailyQuestsOnClosedSignal>();
        Publish(new StartGameSignal(GameType.Survival));
    }

    public override void Dispose()
    {
        // The service holds these handlers, so without this it would go on calling a disposed
        // controller. A handler added in the constructor needs its line here.
        _processEventService.RoomDataEvent -= OnRoomData;
        _processEventService.DailyTaskEvent -= OnDailyTask;
        _processEventService.MyPlayerUpdated -= OnPlayerUpdated;
        _processEventService.ActionFailed -= OnActionFailed;
        base.Dispose();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowDailyQuestsSignal>(signal => Show(signal.IsOnMap));
        Subscribe<DailyQuestRewardCallbackSignal>(signal => OnDoubleRewardAnswer(signal.Success));
        Subscribe<DailyQuestsUpdatedSignal>(_ =>
        {
            // Every update of the model lifts the block, whether it answers the player's own
            // action or not.
            _waitingTaskUpdateEvent = false;
            UpdateTimeTillNewQuests();
            UpdateNotificationBadge(true);
        });
        // Checks the deadline saved by an earlier run, so a player who returns after it hears of
        // new quests without waiting for an update.
        UpdateNewQuestsAvailablePopup();
    }

    protected override void OnEscapePressed()
    {
        base.OnEscapePressed();
        Publish<DailyQuestsOnClosedSignal>();
    }

    private void Show(bool isOnMap)
    {
        // A video that never answered must not lock the other quests.
        _doubleRewardQuestId = "";
        // The model is told first, because off the map it empties its list, and the view should
        // not open on the old quests.
        _questsModel.SetOnMap(isOnMap);
        ShowView();
        // Opening the window on the map counts as having seen the quests. It must happen before
        // the badge is worked out, which then stays only for finished quests.
        if (isOnMap)
            _isNewQuestsAvailable = false;
        UpdateNotificationBadge(isOnMap);
    }

    private void OnDoubleRewardAnswer(bool success)
    {
        // The id is taken out and cleared whatever the answer, so a failed video can be tried
        // again. Show clears it too, so an answer that comes after the window was opened anew
        // claims nothing.
        var questId = _doubleRewardQuestId;
        _doubleRewardQuestId = "";
        if (success && questId.Length > 0 && IsShown)
            SendPlayerTaskAction(questId, pTaskState.DoubleRewarded);
    }

    private void SendPlayerTaskAction(string id, pTaskState state)
    {
        // An action during the wait is dropped, not queued. The wait ends with
        // DailyQuestsUpdatedSignal or with a failed UpdatePlayerTaskAction.
        if (_waitingTaskUpdateEvent)
            return;
        _processActionService.UpdatePlayerTaskAction(id, state);
        _waitingTaskUpdateEvent = true;
    }

    private void OnRoomData(RoomDataEvent e)
    {
        if (e.Player is not { } player)
            return;
        // A battle ends with the map where it was.
        _canClaimDoubleReward = player.InBattleTillTick == 0;
        // Update clears the list itself, so this matters for a player without DailyTasks, whose
        // old quests would otherwise remain.
        _questsModel.Clear();
        if (player.DailyTasks is { } quests)
            _questsModel.Update(quests.Tasks);
    }

    private void OnDailyTask(pTask task)
    {
        // The model comes first: its signal has renewed the badge by the time the popup for a
        // finished quest is published.
        _questsModel.Update(task);
        if (task.State != pTaskState.Done)
            return;
        Publish(News(LangResources.Messages.QuestSuccessfullyCompleted));
        Prefs.IsLastEventPositiveForRating.Value = true;
    }

    private void OnPlayerUpdated(pPlayer player)
    {
        // An update without this field says nothing about the battle, so the last known answer is
        // kept.
        if (player.HasInBattleTillTick)
            _canClaimDoubleReward = player.InBattleTillTick == 0;
    }

    private void OnActionFailed(ActionError error, MessageType type)
    {
        // Failures of other messages must not release the block, as the quest action may still be
        // under way.
        if (type == MessageType.UpdatePlayerTaskAction)
            _waitingTaskUpdateEvent = false;
    }
}
