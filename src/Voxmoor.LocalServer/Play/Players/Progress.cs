/*
 * Turns deeds reported by the room into progress on the account and messages to the client. Count
 * picks the goals a deed fits, Advance moves each one on, and Tell sends the new state. Nearly
 * everything is kept in Account.Tasks under goal and group ids; an instance itself holds only its
 * room and the day whose quests it last showed. StateOf is the way to a goal's entry, since it
 * creates missing ones and starts old daily ones afresh. Claims from the client go through Update,
 * while a boss victory is paid directly by DefeatedBoss.
 */
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>Counts what players do towards achievements and daily quests, and pays for it.</summary>
internal sealed class Progress(Room room)
{
    private const int QuestsPerDay = 3;

    /// <summary>
    /// The day whose quests this room's players were last shown. It must lag behind Today until
    /// Tick has seen the difference, or the old quests would not be taken back.
    /// </summary>
    private long _day = Today;

    /// <summary>
    /// Whole days by integer division, so it changes at a multiple of Clock.Day and not a day after
    /// the room opened.
    /// </summary>
    private static long Today => Clock.Now / Clock.Day;

    public static IEnumerable<Goal> TodaysQuests => QuestsOf(Today);

    /// <summary>Whoever owns a map has whatever he likes there.</summary>
    private bool Counts => room.Mode == pGameMode.Survival && !room.Record.HasOwnerId;

    public void Tick()
    {
        if (_day != Today)
            RenewQuests(_day);
    }

    /// <summary>A day has ended: its quests go from everybody's list, and today's come.</summary>
    public void RenewQuests(long endedDay)
    {
        // Set even when nothing counts here, or Tick would call again at each tick.
        _day = Today;
        foreach (var player in Counts ? room.Players.Values.ToArray() : [])
        {
            // A quest that belongs to both days is left out, or the client would be told that a
            // running quest had expired.
            foreach (var quest in QuestsOf(endedDay).Except(TodaysQuests))
                player.Send(new pDailyTaskEvent { Task = new pTask { Id = quest.Id, ParentId = quest.Parent, State = pTaskState.Expired } });
            // Describing the quest also resets progress left from an earlier day, through StateOf.
            foreach (var quest in TodaysQuests)
                Tell(player.Session, quest);
        }
    }

    /// <summary>
    /// Fills in the lists of the player's record. It also changes the account, since an unfinished
    /// boss fight goes back to pending.
    /// </summary>
    public void Write(Player player, pPlayer record)
    {
        if (room.Mode != pGameMode.Survival)
            return;
        // A fight that was begun and not won can be begun again.
        if (StateOf(player.Account, Goals.Boss) is { State: pTaskState.Active } fight)
            fight.State = pTaskState.Pending;
        record.Achievements = new pPlayerTasks();
        foreach (var (id, _) in Goals.Groups)
            record.Achievements.Tasks.Add(DescribeGroup(player.Account, id));
        foreach (var goal in Goals.Achievements)
            record.Achievements.Tasks.Add(Describe(player.Account, goal));
        // Achievements are listed on any survival map, but quests only where deeds count, so not
        // on an owned one.
        if (Counts)
            record.DailyTasks = new pPlayerTasks { Tasks = { TodaysQuests.Select(goal => Describe(player.Account, goal)) } };
    }

    /// <summary>
    /// The number in what is a type or one of the Deeds values, and has a meaning only together
    /// with the task type.
    /// </summary>
    public void Count(Player player, pTaskType type, int what, int amount = 1)
    {
        if (!Counts)
            return;
        // Listed before any is counted: an action that unlocks a goal doesn't count for that goal.
        foreach (var goal in Goals.Achievements.Concat(TodaysQuests).Where(goal => goal.Counts(type, what) && !IsLocked(player.Account, goal)).ToList())
        {
            // A goal with several things to collect wants different ones: the key of goal id and
            // what can be added only once, so a second find of the same thing changes nothing, and
            // amount is ignored.
            if (goal.Collection.Count <= 1)
                Advance(player, goal, amount);
            else if (player.Account.Tasks.TryAdd($"{goal.Id}/{what}", new TaskProgress { State = pTaskState.Done }))
                Advance(player, goal, 1);
        }
    }

    /// <summary>An item lies in the player's inventory, wherever it came from.</summary>
    public void Received(Player player, pItem item)
    {
        Count(player, pTaskType.Receive, item.Type);
        // Counted again under a number made from type and metadata, so that a goal can ask for one
        // variant only.
        Count(player, pTaskType.Receive, Deeds.Variant(item.Type, item.Metadata));
    }

    public void HitWithArrow(Player player, Mob mob, double distance)
    {
        // A far shot is counted twice, once for the kind of target and once for the distance.
        Count(player, pTaskType.Shoot, mob.Kind.IsMonster ? Deeds.Monster : Deeds.Animal);
        if (distance >= Deeds.FarShot)
            Count(player, pTaskType.Shoot, Deeds.FromAfar);
    }

    public void Killed(Player player, Mob mob)
    {
        Count(player, pTaskType.Kill, (int)mob.Type);
        if (mob.Kind.IsMonster)
        {
            // The statistics and the kill score below don't pass through Count, so they grow even
            // where goals don't. A monster with 31 health adds to both figures, one with 30 only
            // to the first.
            player.Account.CountStats(stats =>
            {
                stats.PveFrags++;
                if (mob.Kind.Health > 30)
                    stats.PveHardFrags++;
            });
            Count(player, pTaskType.Kill, Deeds.Monster);
        }
        player.Account.ScoreIn(room.Id).Kills++;
    }

    /// <summary>Clients offer no button to claim a boss's reward or that of its group, so the victory pays both at once.</summary>
    public static void DefeatedBoss(Player player)
    {
        var (goal, progress) = (Goals.Boss, StateOf(player.Account, Goals.Boss));
        // A second victory pays nothing, because the first left the state at Rewarded.
        if (IsPaid(progress.State))
            return;
        (progress.State, progress.Progress) = (pTaskState.Rewarded, goal.Count);
        RewardGroup(player.Account, goal.Parent);
        player.Reward(goal.Reward);
    }

    /// <summary>For commands: puts a goal into any state.</summary>
    public static void Set(Player player, Goal goal, pTaskState state, int count)
    {
        // Fetched first so that the entry exists; the boss's Done is left to DefeatedBoss, which
        // pays and ends at Rewarded instead.
        var progress = StateOf(player.Account, goal);
        if (goal == Goals.Boss && state == pTaskState.Done)
            DefeatedBoss(player);
        else
            (progress.State, progress.Progress) = (state, count);
        Tell(player.Session, goal);
        if (goal == Goals.Boss && state == pTaskState.Active)
            player.Session.SendOn(RoomKind.Boss);
    }

    /// <summary>
    /// Steps of two through the list, wrapping at its end. With ten daily goals, day 19 would give
    /// indexes 9, 1 and 3, and day 20 would give 0, 2 and 4.
    /// </summary>
    private static IEnumerable<Goal> QuestsOf(long day) =>
        Enumerable.Range(0, QuestsPerDay).Select(i => Goals.Daily[(int)((day + (i * 2)) % Goals.Daily.Count)]);

    private static void RewardGroup(Account account, string group)
    {
        // Marks the group before the skin is given. A skin already owned isn't added again, nor
        // counted in the statistics.
        account.Tasks[group] = new TaskProgress { State = pTaskState.Rewarded };
        if (Shops.SkinFor(group) is { } skin && account.Purchases.TryAdd(skin, 1))
            account.CountStats(stats => stats.Skins++);
    }

    /// <summary>
    /// Returns the stored entry itself, so callers change the account by writing to it.
    /// </summary>
    private static TaskProgress StateOf(Account account, Goal goal)
    {
        if (!account.Tasks.TryGetValue(goal.Id, out var progress))
            account.Tasks[goal.Id] = progress = new TaskProgress { Day = Today };
        // Only quests start over with a new day; achievements keep their progress whatever day
        // their entry bears.
        if (goal.Parent == Goals.DailyParent && progress.Day != Today)
            (progress.Day, progress.Progress, progress.State) = (Today, 0, pTaskState.Pending);
        return progress;
    }

    private static void Advance(Player player, Goal goal, int amount)
    {
        var progress = StateOf(player.Account, goal);
        // A quest must have been started before deeds count for it. An achievement gathers
        // progress without that, and stays Pending meanwhile.
        var isOpen = goal.Parent == Goals.DailyParent ? progress.State == pTaskState.Active : progress.State is pTaskState.Pending or pTaskState.Active;
        if (!isOpen)
            return;
        // Capped at the goal: 8 of 10 and 5 more gives 10, and the state becomes Done. Further
        // deeds then find the goal closed.
        progress.Progress = Math.Min(goal.Count, progress.Progress + amount);
        if (progress.Progress >= goal.Count)
            progress.State = pTaskState.Done;
        Tell(player.Session, goal);
    }

    private static bool IsReached(pTaskState state) => state == pTaskState.Done || IsPaid(state);

    /// <summary>
    /// Locked is worked out and never stored. A goal that has been started or has any progress
    /// stays open, even if the one before it isn't reached; a predecessor without an entry counts
    /// as pending.
    /// </summary>
    private static bool IsLocked(Account account, Goal goal) => goal.After != null && StateOf(account, goal) is { State: pTaskState.Pending, Progress: 0 }
        && !IsReached(account.Tasks.GetValueOrDefault(goal.After)?.State ?? pTaskState.Pending);

    private static void Tell(Session session, Goal goal)
    {
        var task = Describe(session.Account!, goal);
        if (goal.Parent == Goals.DailyParent)
            session.Send(new pDailyTaskEvent { Task = task });
        else
            session.Send(new pAchievementEvent { Task = task });
        // Goals that waited for this one are no longer locked, so the client needs them again. The
        // calls go down the chain until a goal isn't Done.
        foreach (var next in Goals.Achievements.Where(next => next.After == goal.Id && task.State == pTaskState.Done))
            Tell(session, next);
    }

    private static pTask Describe(Account account, Goal goal)
    {
        var progress = StateOf(account, goal);
        var task = new pTask
        {
            Id = goal.Id,
            ParentId = goal.Parent,
            Type = goal.Type,
            State = IsLocked(account, goal) ? pTaskState.Locked : progress.State,
            Progress = progress.Progress,
            RequiredProgress = goal.Count,
            Name = goal.Name.For(account),
            Info = goal.Info.For(account),
            Reward = goal.IsSurprise && !IsReached(progress.State) ? null : new pMoney { Amount = goal.Reward, Currency = goal.Currency },
        };
        if (goal.Subjects.Count > 0)
            task.Info += $": {string.Join(", ", goal.Subjects.Select(subject => subject.For(account)))}";
        if (goal.Icon != 0)
            task.TargetItem = new pItem { Type = goal.Icon, Metadata = 0 };
        // Quests end when the next day begins: on day 100 the deadline is 101 times Clock.Day.
        if (goal.Parent == Goals.DailyParent)
            task.DeadlineTime = (Today + 1) * Clock.Day;
        return task;
    }

    /// <remarks>Its reward is a skin, not money.</remarks>
    private static pTask DescribeGroup(Account account, string group)
    {
        // The group must be one of Goals.Groups, or First below throws. Progress counts goals that
        // are Done, but the state needs them paid, so a group can show 5 of 5 and still be Pending
        // until the last reward is claimed.
        var goals = GoalsOf(group).ToList();
        return new pTask
        {
            Id = group,
            ParentId = Goals.Groups.First(known => known.Id == group).Parent,
            IsCategory = true,
            State = GroupState(account, group),
            Progress = goals.Count(goal => IsReached(StateOf(account, goal).State)),
            RequiredProgress = goals.Count,
            Reward = new pMoney(),
        };
    }

    private static IEnumerable<Goal> GoalsOf(string group) => Goals.Achievements.Where(goal => goal.Parent == group);

    private static pTaskState GroupState(Account account, string group)
    {
        if (account.Tasks.TryGetValue(group, out var known) && known.State == pTaskState.Rewarded)
            return pTaskState.Rewarded;
        // Done is derived from the goals each time; only Rewarded is stored under the group's id.
        return GoalsOf(group).All(goal => IsPaid(StateOf(account, goal).State)) ? pTaskState.Done : pTaskState.Pending;
    }

    private static bool IsPaid(pTaskState state) => state is pTaskState.Rewarded or pTaskState.DoubleRewarded;

    /// <summary>The player starts, skips or claims; the server knows whether he may.</summary>
    public static ActionError? Update(Session session, pTask? request)
    {
        var account = session.Account!;
        if (request == null)
            return ActionError.InvalidRequest;
        if (Goals.Groups.Any(group => group.Id == request.Id))
        {
            // A group can only be claimed, and only once: afterwards its state is Rewarded and the
            // same request is refused.
            if (GroupState(account, request.Id) != pTaskState.Done || request.State != pTaskState.Rewarded)
                return ActionError.StaleClientData;
            RewardGroup(account, request.Id);
            session.Realm.People.SendAccount(session);
            session.Send(new pAchievementEvent { Task = DescribeGroup(account, request.Id) });
            return null;
        }
        if (Goals.Achievements.Concat(TodaysQuests).FirstOrDefault(goal => goal.Id == request.Id) is not { } goal)
            return ActionError.StaleClientData;
        var progress = StateOf(account, goal);
        var isDaily = goal.Parent == Goals.DailyParent;
        switch (request.State)
        {
            // Must stand before the general case for Active, which would otherwise let a player
            // start the boss fight while dead, in battle or away from the survival map.
            case pTaskState.Active when goal == Goals.Boss
                && session.Player is not { Room.Id: RoomKind.Survival, Vitals: { IsInBattle: false, IsDead: false } }:
                return ActionError.InBattleRestriction;
            // One quest at a time: another can start once the active one is done or skipped.
            // Achievements have no such limit.
            case pTaskState.Active when progress.State == pTaskState.Pending
                && (!isDaily || TodaysQuests.All(quest => StateOf(account, quest).State != pTaskState.Active)):
            case pTaskState.Skipped when isDaily && progress.State == pTaskState.Active:
                progress.State = request.State;
                break;
            case pTaskState.Rewarded or pTaskState.DoubleRewarded when progress.State == pTaskState.Done:
                // Leaves Done, so that a repeated claim falls through to the refusal and isn't
                // paid again.
                progress.State = request.State;
                var amount = Videos.Doubled(goal.Reward, request.State == pTaskState.DoubleRewarded);
                Shops.Grant(session, new pMoney { Amount = amount, Currency = goal.Currency });
                break;
            default:
                return ActionError.StaleClientData;
        }
        Tell(session, goal);
        if (goal == Goals.Boss && progress.State == pTaskState.Active)
            session.SendOn(RoomKind.Boss);
        // The last reward of a group opens the group's own.
        if (!isDaily && GroupState(account, goal.Parent) == pTaskState.Done)
            session.Send(new pAchievementEvent { Task = DescribeGroup(account, goal.Parent) });
        return null;
    }
}
