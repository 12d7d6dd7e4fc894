using Voxmoor.Protocol;

namespace Voxmoor.Module.DailyQuest.Model;

/// <summary>The tasks of the day. Everything about them is decided by the server.</summary>
public interface IDailyQuests
{
    bool HasActiveQuest { get; }
    bool HasAnyQuest { get; }
    bool HasDoneTasks { get; }

    /// <summary>There are no quests here, but there would be in a game.</summary>
    bool IsPlayButtonEnabled { get; }

    long NextDailyQuestsTimeMs { get; }
    IEnumerable<pTask> Tasks { get; }
    TimeSpan TimeToNewQuests { get; }

    void Clear();

    void SetOnMap(bool isOnMap);

    void Update(IEnumerable<pTask> tasks);

    void Update(pTask task);
}
