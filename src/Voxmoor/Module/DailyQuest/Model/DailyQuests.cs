/*
 * Keeps the quests the server has sent, by id and in order, and answers the questions of window
 * and controller about them. Both Update methods leave out locked and expired quests and end in
 * OnUpdated, which finds the active quest and publishes DailyQuestsUpdatedSignal. Clear and
 * SetOnMap publish nothing.
 */
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.DailyQuests.Model;
using Zorv.Model;

namespace Voxmoor.Module.DailyQuest.Model;

public class DailyQuests(IToolsService toolsService) : BaseModel, IDailyQuests
{
    /// <summary>
    /// A quest that is updated keeps its place in the list, since writing to an existing key does
    /// not move it.
    /// </summary>
    private readonly OrderedDictionary<string, pTask> _dailyQuests = [];
    private pTask? _activeQuest;
    private bool _isOnMap;

    public bool HasActiveQuest => _activeQuest != null;
    public bool HasAnyQuest => _dailyQuests.Count > 0;
    public bool HasDoneTasks => _dailyQuests.Values.Any(static task => task.State == pTaskState.Done);
    public bool IsPlayButtonEnabled => !HasAnyQuest && !_isOnMap;
    /// <summary>
    /// The latest deadline counts: 3000 and 8000 give 8000. Without quests the result is 0.
    /// </summary>
    public long NextDailyQuestsTimeMs => _dailyQuests.Values.Select(static task => task.DeadlineTime).DefaultIfEmpty().Max();
    public IEnumerable<pTask> Tasks => _dailyQuests.Values;

    /// <summary>
    /// Uses the saved deadline, so it works with an empty list too, and stops at zero once the
    /// deadline has passed.
    /// </summary>
    public TimeSpan TimeToNewQuests =>
        TimeSpan.FromMilliseconds(Math.Max(0, Prefs.NextDailyQuestsTimeMs.Value - toolsService.TimeController.ServerTimeMilliseconds));

    public void Clear() => _dailyQuests.Clear();

    public void SetOnMap(bool isOnMap)
    {
        _isOnMap = isOnMap;
        if (!isOnMap)
            Clear();
    }

    public void Update(IEnumerable<pTask> tasks)
    {
        Clear();
        foreach (var task in tasks)
        {
            Loggers.Quest.Info(() => $"{task}");
            if (IsDisplayed(task))
                _dailyQuests[task.Id] = task;
        }

        Loggers.Quest.Info(() => $"DailyQuestsModel Update tasks.Count {_dailyQuests.Count}");
        OnUpdated();
    }

    public void Update(pTask task)
    {
        // A quest that becomes locked or expired disappears from the list; removing an unknown id
        // does nothing.
        if (IsDisplayed(task))
            _dailyQuests[task.Id] = task;
        else
            _dailyQuests.Remove(task.Id);
        OnUpdated();
    }

    private static bool IsDisplayed(pTask task) => task.State is not (pTaskState.Locked or pTaskState.Expired);

    private void OnUpdated()
    {
        // Must run before the signal, which carries the quest found here.
        _activeQuest = _dailyQuests.Values.FirstOrDefault(static task => task.State == pTaskState.Active);
        Publish(new DailyQuestsUpdatedSignal(_activeQuest));
    }
}
