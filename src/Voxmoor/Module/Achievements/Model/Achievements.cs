/*
 * Keeps the player's tasks as the server reports them and sends the requests to claim or activate
 * them. Player and room data replace the whole collection, while an achievement event replaces one
 * known task; both then check the root's reward and publish the badges. Requests change nothing
 * here: a new state is stored when the server reports it. The collection is static, so it is
 * shared by the static lookups and passes from one instance to the next for the same account.
 */
using Testables.Interface;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Achievements.Model;

namespace Voxmoor.Module.Achievements.Model;

/// <summary>
/// The tree of achievements hangs together by the ids of parents: the root, its two halves, groups, and what there is to do.
/// The server alone moves a task from state to state.
/// </summary>
public partial class Achievements : BaseService, IAchievements
{
    public const string DailyQuestsParentName = "daily_quests";
    public const string RootCategoryName = "root";
    public const string SurvivalCategoryName = "survival";
    public const string BossesCategoryName = "bosses";

    // Outlives the login: a session that is taken up again doesn't bring the tasks.
    private static OrderedDictionary<string, pTask> _all = [];
    /// <summary>
    /// The account that the tasks in _all belong to.
    /// </summary>
    private static long _ownerId;

    private readonly IProcessEventService _processEventService;
    private readonly IProcessActionService _processActionService;
    private readonly IAccount _account;
    private readonly IItemStackFactory _itemStackFactory;

    public Achievements(
        IProcessEventService processEventService, IProcessActionService processActionService, IAccount account,
        IItemStackFactory itemStackFactory)
    {
        _processEventService = processEventService;
        _processActionService = processActionService;
        _account = account;
        _itemStackFactory = itemStackFactory;
        // Compared before _ownerId is overwritten, or the tasks of another account would stay.
        if (_ownerId != account.Id)
            _all = [];
        _ownerId = account.Id;
        // Dispose detaches the same three handlers. Keep both lists in step, or a disposed
        // instance goes on reacting to events.
        processEventService.AchievementEvent += OnAchievementEvent;
        processEventService.MyPlayerUpdated += OnPlayerUpdated;
        processEventService.RoomDataEvent += OnRoomData;
    }

    public AchievementsType SelectedType { get; set; }
    /// <summary>
    /// True until a player update brings a battle tick.
    /// </summary>
    public bool CanClaimDoubleRewardAndActivateBoss { get; private set; } = true;
    public IEnumerable<pTask> All => _all.Values;
    /// <summary>
    /// The filter runs during enumeration, so SelectedType is read then and not when the property
    /// is.
    /// </summary>
    public IEnumerable<pTask> AllSelected => All.Where(task => IsEqualType(task, SelectedType));

    public static pTask? ById(string id) => _all.GetValueOrDefault(id);

    /// <summary>Whether a task or group belongs to that half.</summary>
    public static bool IsEqualType(pTask task, AchievementsType type)
    {
        var name = type == AchievementsType.Survival ? SurvivalCategoryName : BossesCategoryName;
        // Looks two levels up. A group under "survival" matches by its own parent, a task in that
        // group by the group's parent; the half itself, being under "root", doesn't match.
        return task.ParentId == name || ById(task.ParentId)?.ParentId == name;
    }

    /// <summary>
    /// Groups that are Done count too, as IsEqualType accepts them.
    /// </summary>
    public static bool HasAnyUnclaimedAchievements(AchievementsType type) =>
        _all.Values.Any(task => task.State == pTaskState.Done && IsEqualType(task, type));

    /// <summary>
    /// The wish is sent as the state that the task should get.
    /// </summary>
    public void ClaimAchievement(string id, bool isDoubled) =>
        Request(id, isDoubled ? pTaskState.DoubleRewarded : pTaskState.Rewarded);

    public void ActivateTask(string id) => Request(id, pTaskState.Active);

    public override void Dispose()
    {
        _processEventService.AchievementEvent -= OnAchievementEvent;
        _processEventService.MyPlayerUpdated -= OnPlayerUpdated;
        _processEventService.RoomDataEvent -= OnRoomData;
        base.Dispose();
    }

    public override IList<IReleasable> Release()
    {
        // Releasing also detaches the handlers, so no further server event reaches this instance.
        Dispose();
        return base.Release();
    }

    private void OnRoomData(RoomDataEvent e)
    {
        // Room data without a player changes nothing.
        if (e.Player is { } player)
            OnPlayerUpdated(player);
    }

    private void OnPlayerUpdated(pPlayer player)
    {
        // Missing or empty tasks don't mean that there are none; the known ones stay.
        if (player.Achievements is { Tasks.Count: > 0 } tasks)
        {
            _all = tasks.ToDictionary();
            // Comes after the swap, since the root check and the badges both read _all.
            ClaimRoot();
            PublishBadges();
        }

        // A tick of 0 means out of battle and gives true, 1200 gives false, and an update without
        // the field keeps the last answer.
        if (player.HasInBattleTillTick)
            CanClaimDoubleRewardAndActivateBoss = player.InBattleTillTick == 0;
    }

    private void OnAchievementEvent(pTask task)
    {
        // Daily quests arrive by the same event, but touch neither the tree nor the popups and
        // badges.
        if (task.ParentId == DailyQuestsParentName)
            return;
        if (_all.ContainsKey(task.Id))
        {
            // Writing to an existing key keeps the task's place in the server's order.
            _all[task.Id] = task;
            ClaimRoot();
            Publish(new AchievementUpdatedSignal(task));
        }
        else
        {
            Log.Error($"Unknown task: {task.Id}");
        }

        // Runs after the task is stored, because the popup looks up the task and its parents in
        // _all.
        ShowNews(task);
        PublishBadges();
    }

    /// <summary>The reward for completing everything is claimed without a click.</summary>
    private void ClaimRoot()
    {
        // The root is left out of the check, as it is itself only Done at this point. Groups count
        // like tasks: one that is still Done or Active holds the claim back. Once the root is
        // Rewarded, the first condition fails and no further request goes out.
        if (ById(RootCategoryName) is { State: pTaskState.Done }
            && _all.Values.All(task => task.Id == RootCategoryName || task.State is pTaskState.Rewarded or pTaskState.DoubleRewarded))
        {
            Request(RootCategoryName, pTaskState.Rewarded);
        }
    }

    private void PublishBadges() => Publish(new AchievementBadgeUpdatedSignal(
        HasAnyUnclaimedAchievements(AchievementsType.Survival), HasAnyUnclaimedAchievements(AchievementsType.Bosses)));

    private void Request(string id, pTaskState state)
    {
        // Without a login the request is dropped, not kept for later.
        if (_account.IsLoggedIn)
            _processActionService.UpdatePlayerTaskAction(id, state);
    }
}
