/*
 * Keeps the state of achievements and daily quests in each account's Tasks, under the goal's id.
 * Count finds the goals that an event matches, Advance raises their progress, and Tell sends the
 * result to the client. Reaching the required count only makes a goal Done; the coins are paid
 * when the client claims them through Update. StateOf stands between all of these and the stored
 * goal progress, creating entries on first use and resetting daily ones on a new day. Write and
 * Count do nothing outside survival rooms.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Life;
using Voxmoor.LocalServer.Play;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Rooms;

/// <summary>A thing to do, as an achievement for good or as a quest for a day.</summary>
/// <param name="Target">The block, item or kind of mob that counts; 0 counts all.</param>
internal sealed record Goal(string Id, string Parent, pTaskType Type, int Target, int Count, int Coins, string Name, string Info, int Icon = 0);

/// <summary>Counts what players do towards achievements and daily quests, and pays for it.</summary>
internal sealed class Progress(Room room)
{
    private const string DailyParent = "daily_quests";
    private const int QuestsPerDay = 3;
    private const long Day = 86_400_000;

    /// <summary>
    /// The root group covers all achievements, the others those that name them as parent. A group
    /// without achievements would count as done at once.
    /// </summary>
    public static readonly IReadOnlyList<(string Id, string Parent)> Groups =
        [("root", ""), ("mining", "survival"), ("crafting", "survival"), ("hunting", "survival"), ("farming", "survival"), ("bee_queen", "bosses")];

    /// <summary>
    /// Ids share one dictionary per account with the groups and the daily quests, so they must
    /// differ across all three. Changing an id leaves the progress stored under the old one behind.
    /// </summary>
    public static readonly IReadOnlyList<Goal> Achievements =
    [
        new("first_stone", "mining", pTaskType.Dig, Ids.StoneId, 1, 10, "First stone", "Dig a block of stone", Ids.CobbleId),
        new("coal_miner", "mining", pTaskType.Dig, Ids.CoalOreId, 10, 25, "Black gold", "Dig 10 blocks of coal ore", Ids.CoalId),
        new("iron_miner", "mining", pTaskType.Dig, Ids.IronOreId, 10, 50, "Iron age", "Dig 10 blocks of iron ore", Ids.IronOreId),
        new("diamond_miner", "mining", pTaskType.Dig, Ids.DiamondOreId, 3, 150, "Deep down", "Dig 3 blocks of diamond ore", Ids.DiamondId),
        new("workbench", "crafting", pTaskType.Craft, Ids.WorkBenchId, 1, 10, "To work", "Make a workbench", Ids.WorkBenchId),
        new("pickaxe", "crafting", pTaskType.Craft, Ids.StonePickId, 1, 15, "Better tools", "Make a stone pickaxe", Ids.StonePickId),
        new("furnace", "crafting", pTaskType.Craft, Ids.FurnaceId, 1, 15, "Warm inside", "Make a furnace", Ids.FurnaceId),
        new("iron_sword", "crafting", pTaskType.Craft, Ids.IronSwordId, 1, 40, "Sharp and shiny", "Make an iron sword", Ids.IronSwordId),
        new("zombies", "hunting", pTaskType.Kill, (int)pMapEntityType.Zombie, 10, 50, "Quiet nights", "Defeat 10 zombies", Ids.RottenFleshId),
        new("skeletons", "hunting", pTaskType.Kill, (int)pMapEntityType.Skeleton, 10, 50, "Bone collector", "Defeat 10 skeletons", Ids.BoneId),
        new("creepers", "hunting", pTaskType.Kill, (int)pMapEntityType.Creeper, 5, 60, "Before it bursts", "Defeat 5 creepers", Ids.Gunpowder),
        new("wheat", "farming", pTaskType.Dig, Ids.CropsBlockId, 20, 30, "Harvest", "Cut 20 plants of wheat", Ids.WheatId),
        new("bread", "farming", pTaskType.Craft, Ids.BreadId, 5, 25, "Baker", "Bake 5 loaves of bread", Ids.BreadId),
        new("bee_queen_fight", "bee_queen", pTaskType.KillBoss, (int)pMapEntityType.BeeQueen, 1, 500, "The Bee Queen", "Defeat the queen of the bees"),
    ];

    private static readonly Goal[] Daily =
    [
        new("dig", DailyParent, pTaskType.Dig, 0, 60, 40, "Busy shovel", "Dig 60 blocks"),
        new("build", DailyParent, pTaskType.PutBlock, 0, 60, 40, "Brick by brick", "Place 60 blocks"),
        new("hunt", DailyParent, pTaskType.Kill, 0, 5, 60, "On the hunt", "Defeat 5 creatures"),
        new("craft", DailyParent, pTaskType.Craft, 0, 8, 40, "Handicraft", "Craft 8 times"),
        new("eat", DailyParent, pTaskType.Consume, 0, 4, 30, "Good appetite", "Eat 4 meals"),
        new("coal", DailyParent, pTaskType.Dig, Ids.CoalOreId, 8, 60, "Keep warm", "Dig 8 blocks of coal ore"),
    ];

    /// <summary>
    /// Whole days since the clock's zero, so the quests change for all players at the same moment.
    /// </summary>
    private static long Today => Clock.Now / Day;

    /// <summary>
    /// Steps of two from the day's number pick the quests: remainder 0 gives entries 0, 2 and 4
    /// (dig, hunt, eat), remainder 1 gives 1, 3 and 5 (build, craft, coal). With six entries the
    /// three differ; a list of four would repeat one.
    /// </summary>
    private static IEnumerable<Goal> TodaysQuests => Enumerable.Range(0, QuestsPerDay).Select(i => Daily[(Today + (i * 2)) % Daily.Length]);

    /// <summary>
    /// Describing a goal goes through StateOf, so filling the record also creates missing entries
    /// and resets outdated quests.
    /// </summary>
    public void Write(Player player, pPlayer record)
    {
        if (room.Mode != pGameMode.Survival)
            return;
        record.Achievements = new pPlayerTasks();
        foreach (var (id, parent) in Groups)
            record.Achievements.Tasks.Add(new pTask { Id = id, ParentId = parent, IsCategory = true, State = GroupState(player.Account, id) });
        foreach (var goal in Achievements)
            record.Achievements.Tasks.Add(Describe(player.Account, goal));
        record.DailyTasks = new pPlayerTasks { Tasks = { TodaysQuests.Select(goal => Describe(player.Account, goal)) } };
    }

    public void Count(Player player, pTaskType type, int what, int amount = 1)
    {
        if (room.Mode != pGameMode.Survival)
            return;
        // One event may advance several goals: a block of coal ore counts for the coal achievement
        // and, if active today, for both the digging and the coal quest.
        foreach (var goal in Achievements.Concat(TodaysQuests))
        {
            // Kills are reported as Kill, even those of bosses, so boss goals accept that type as
            // well and are told apart by their target.
            if ((goal.Type == type || (goal.Type == pTaskType.KillBoss && type == pTaskType.Kill)) && (goal.Target == 0 || goal.Target == what))
                Advance(player, goal, amount);
        }
    }

    /// <summary>
    /// Statistics and the room's games hear of the kill in every mode; Count itself leaves out
    /// rooms that aren't survival.
    /// </summary>
    public void Killed(Player player, Mob mob)
    {
        player.Account.CountStats(stats =>
        {
            stats.PveFrags++;
            // More than 30 health is needed; a mob with exactly 30 isn't a hard one.
            if (mob.Kind.Health > 30) stats.PveHardFrags++;
        });
        Count(player, pTaskType.Kill, (int)mob.Type);
        room.Games.Killed(player, mob);
    }

    private static TaskProgress StateOf(Account account, Goal goal)
    {
        if (!account.Tasks.TryGetValue(goal.Id, out var progress))
            account.Tasks[goal.Id] = progress = new TaskProgress { Day = Today };
        // No timer resets the quests; the first look on a new day does. A finished quest whose
        // reward wasn't claimed by then loses it.
        if (goal.Parent == DailyParent && progress.Day != Today)
            (progress.Day, progress.Progress, progress.State) = (Today, 0, pTaskState.Pending);
        return progress;
    }

    private static void Advance(Player player, Goal goal, int amount)
    {
        var progress = StateOf(player.Account, goal);
        // A daily quest must have been started to count, while an achievement also counts when it
        // is still pending. Done, skipped and rewarded goals stay as they are.
        var isOpen = goal.Parent == DailyParent ? progress.State == pTaskState.Active : progress.State is pTaskState.Pending or pTaskState.Active;
        if (!isOpen)
            return;
        // Progress stops at the goal: 58 of 60 plus 5 gives 60, and the goal is done.
        progress.Progress = Math.Min(goal.Count, progress.Progress + amount);
        if (progress.Progress >= goal.Count)
            progress.State = pTaskState.Done;
        player.Session.Realm.Accounts.Changed();
        Tell(player.Session, goal);
    }

    private static void Tell(Session session, Goal goal)
    {
        var task = Describe(session.Account!, goal);
        if (goal.Parent == DailyParent)
            session.Send(new pDailyTaskEvent { Task = task });
        else
            session.Send(new pAchievementEvent { Task = task });
    }

    private static pTask Describe(Account account, Goal goal)
    {
        var progress = StateOf(account, goal);
        var task = new pTask
        {
            Id = goal.Id, ParentId = goal.Parent, Type = goal.Type, State = progress.State, Progress = progress.Progress,
            RequiredProgress = goal.Count, Name = goal.Name, Info = goal.Info, Reward = new pMoney { Amount = goal.Coins },
        };
        if (goal.Icon != 0)
            task.TargetItem = new pItem { Type = goal.Icon, Metadata = 0 };
        // The quest ends where the next day begins: on day 10 the deadline is 11 * Day.
        if (goal.Parent == DailyParent)
            task.DeadlineTime = (Today + 1) * Day;
        return task;
    }

    /// <summary>
    /// Just the claimed state of a group is stored. Done or pending is worked out anew from its
    /// achievements on each call.
    /// </summary>
    private static pTaskState GroupState(Account account, string group)
    {
        if (account.Tasks.TryGetValue(group, out var known) && known.State == pTaskState.Rewarded)
            return pTaskState.Rewarded;
        var goals = group == "root" ? Achievements : Achievements.Where(goal => goal.Parent == group);
        // Achievements must be claimed, not merely finished, before their group is done.
        return goals.All(goal => IsPaid(StateOf(account, goal).State)) ? pTaskState.Done : pTaskState.Pending;
    }

    private static bool IsPaid(pTaskState state) => state is pTaskState.Rewarded or pTaskState.DoubleRewarded;

    /// <summary>The player starts, skips or claims; the server knows whether he may.</summary>
    public static ActionError? Update(Session session, pTask? request)
    {
        var account = session.Account!;
        if (request == null)
            return ActionError.InvalidRequest;
        if (Groups.Any(group => group.Id == request.Id))
        {
            // A group can't be started or skipped. The one request accepted is the claim of a
            // finished group that hasn't been claimed yet.
            if (GroupState(account, request.Id) != pTaskState.Done || request.State != pTaskState.Rewarded)
                return ActionError.StaleClientData;
            // GroupState looks for this entry first, so a second claim is refused. Claiming a
            // group changes no coins.
            account.Tasks[request.Id] = new TaskProgress { State = pTaskState.Rewarded };
            session.Realm.Accounts.Changed();
            var parent = Groups.First(group => group.Id == request.Id).Parent;
            session.Send(new pAchievementEvent { Task = new pTask { Id = request.Id, ParentId = parent, IsCategory = true, State = pTaskState.Rewarded } });
            return null;
        }
        // Of the daily quests just today's are searched, so a late claim for a quest that is no
        // longer on the list is refused.
        if (Achievements.Concat(TodaysQuests).FirstOrDefault(goal => goal.Id == request.Id) is not { } goal)
            return ActionError.StaleClientData;
        var progress = StateOf(account, goal);
        var isDaily = goal.Parent == DailyParent;
        switch (request.State)
        {
            // One daily quest may be active at a time, while achievements have no such limit.
            // Skipping an active quest makes way for another, and the skipped one can't be started
            // again that day, since no case leads out of that state.
            case pTaskState.Active when progress.State == pTaskState.Pending
                && (!isDaily || TodaysQuests.All(quest => StateOf(account, quest).State != pTaskState.Active)):
            case pTaskState.Skipped when isDaily && progress.State == pTaskState.Active:
                progress.State = request.State;
                break;
            case pTaskState.Rewarded or pTaskState.DoubleRewarded when progress.State == pTaskState.Done:
                // There are no videos here, so nothing is ever doubled.
                progress.State = pTaskState.Rewarded;
                // Paid on the step from Done to Rewarded. A repeated claim no longer finds Done
                // and ends in the default case.
                account.Coins += goal.Coins;
                session.Realm.People.SendAccount(session);
                break;
            default:
                return ActionError.StaleClientData;
        }
        session.Realm.Accounts.Changed();
        Tell(session, goal);
        return null;
    }
}
