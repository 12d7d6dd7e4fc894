/*
 * Keeps two separate atomic counts, main-thread tasks and the rest, which ParentTask.SubTask
 * raises by one and its handle's release callback lowers again.
 */
namespace Voxmoor.Core.Tasks;

/// <summary>Counts the handles of a scope that haven't finished.</summary>
public class SubTasksCounter
{
    private int _activeTasks;
    private int _activeMainThreadTasks;

    public int ActiveTasks => Volatile.Read(ref _activeTasks);

    public int ActiveMainThreadTasks => Volatile.Read(ref _activeMainThreadTasks);

    public void Update(bool mainThread, int delta) =>
        Interlocked.Add(ref mainThread ? ref _activeMainThreadTasks : ref _activeTasks, delta);
}
