using Voxmoor.Protocol;

namespace Voxmoor.Module.Achievements.Model;

public static class AchievementsExtensions
{
    /// <summary>By id, in the server's order. Of two with one id the first counts.</summary>
    public static OrderedDictionary<string, pTask> ToDictionary(this pPlayerTasks tasks)
    {
        var byId = new OrderedDictionary<string, pTask>(tasks.Tasks.Count);
        foreach (var task in tasks.Tasks)
            byId.TryAdd(task.Id, task);
        return byId;
    }
}
