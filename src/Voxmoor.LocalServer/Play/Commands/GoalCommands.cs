/*
 * Sets the state and progress of achievements and quests for a player. Each command chooses the
 * goals, the new state and a function that gives the progress for a goal; Set checks the game mode
 * and that there is a goal at all, then writes them one by one through Progress.Set. False means
 * that nothing was changed.
 */
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Commands;

/// <summary>Commands about achievements and quests. Clients know these on the survival map only.</summary>
internal static class GoalCommands
{
    public static bool Activate(Player player, string[] words) => words is [var id] && Set(player, Named(id), pTaskState.Active, _ => 0);

    /// <summary>Without a count, one step is left to do.</summary>
    public static bool SetProgress(Player player, string[] words) =>
        words is [var id, .. var rest] && ChatCommands.Numbers(rest) is { Length: <= 1 } count
        && Set(player, Named(id).Except([Goals.Boss]), pTaskState.Active, goal => Math.Min(goal.Count - 1, count.FirstOrDefault(goal.Count)));

    /// <summary>
    /// Only letters are let through, because Enum.TryParse also accepts numbers, even those without
    /// a named state.
    /// </summary>
    public static bool SetState(Player player, string[] words) =>
        words is [var id, var name] && name.All(char.IsLetter) && Enum.TryParse<pTaskState>(name, ignoreCase: true, out var state)
        && Set(player, Named(id), state, goal => state is pTaskState.Pending or pTaskState.Locked or pTaskState.Active ? 0 : goal.Count);

    public static bool Complete(Player player, string[] words) =>
        Set(player, words is [var id] ? Named(id) : Goals.Achievements, pTaskState.Done, goal => goal.Count);

    public static bool FinishQuests(Player player) => Set(player, Progress.TodaysQuests, pTaskState.Done, goal => goal.Count);

    /// <summary>
    /// An unknown id gives an empty sequence, which Set refuses.
    /// </summary>
    private static IEnumerable<Goal> Named(string id) => Goals.Achievements.Where(goal => goal.Id == id);

    private static bool Set(Player player, IEnumerable<Goal> goals, pTaskState state, Func<Goal, int> progress)
    {
        if (player.Room.Mode != pGameMode.Survival || !goals.Any())
            return false;
        foreach (var goal in goals)
            Progress.Set(player, goal, state, progress(goal));
        return true;
    }
}
