/*
 * Holds the callbacks that ParentTask queues through Tasks.AddTaskToMainThread until the drain
 * after a late update takes them one by one with GetTask, up to the first null. The lanes are
 * concurrent queues, so Add may run on any thread, but the iterator behind GetTask is plain state
 * that only one thread at a time may advance. Clear calls Dropped for what it removes, through
 * which ParentTask disposes the handles.
 */
using System.Collections.Concurrent;

namespace Voxmoor.Core.Tasks;

/// <summary>
/// The tasks that wait for the main thread. Immediate ones go first; normal ones and other players' movements take turns,
/// so that neither starves the other.
/// </summary>
public class MainThreadTaskBalancer
{
    private readonly ConcurrentQueue<InputTask> _immediateTaskQueue = new();
    /// <summary>
    /// Index 0 is for Other, index 1 for EnemyActivity; each gives one task a turn.
    /// </summary>
    private readonly PriorityQueue[] _taskQueues = [new(1), new(1)];

    // Keeps its place between frames.
    private readonly IEnumerator<InputTask?> _taskBalancerIterator;

    public MainThreadTaskBalancer() => _taskBalancerIterator = TaskBalancerIterator();

    public enum TaskType
    {
        Immediate = -1,
        Other = 0,
        EnemyActivity = 1,
    }

    /// <summary>
    /// Immediate wins when both flags are set.
    /// </summary>
    public static TaskType GetTaskType(bool immediate, bool enemyActivity) =>
        immediate ? TaskType.Immediate : enemyActivity ? TaskType.EnemyActivity : TaskType.Other;

    /// <param name="dropped">Called instead of the task when the queue is cleared.</param>
    public void Add(Action t, TaskType type, Func<string> name, Action? dropped = null)
    {
        var queue = type switch
        {
            TaskType.Immediate => _immediateTaskQueue,
            TaskType.EnemyActivity => _taskQueues[1].Queue,
            _ => _taskQueues[0].Queue,
        };
        queue.Enqueue(new InputTask(t, name, dropped));
    }

    /// <summary>Only for the drain.</summary>
    public InputTask? GetTask()
    {
        if (_immediateTaskQueue.TryDequeue(out var immediate))
            return immediate;
        _taskBalancerIterator.MoveNext();
        return _taskBalancerIterator.Current;
    }

    public void Clear()
    {
        foreach (var lane in _taskQueues)
            Drop(lane.Queue);
        Drop(_immediateTaskQueue);
    }

    public int EnemyMovesTasksCount() => _taskQueues[1].Queue.Count;

    private static void Drop(ConcurrentQueue<InputTask> queue)
    {
        // The count is taken once, so tasks added by a Dropped callback or another thread
        // meanwhile can't keep the loop going.
        for (var count = queue.Count; count > 0 && queue.TryDequeue(out var task); count--)
            task.Dropped?.Invoke();
    }

    /// <summary>
    /// With A, B, C in lane 0 and X in lane 1 it yields A, X, B, C, then null: an empty lane passes
    /// its turn on.
    /// </summary>
    private IEnumerator<InputTask?> TaskBalancerIterator()
    {
        while (true)
        {
            var found = false;
            foreach (var lane in _taskQueues)
            {
                for (var i = 0; i < lane.TasksCountPerIteration && lane.Queue.TryDequeue(out var task); i++)
                {
                    found = true;
                    yield return task;
                }
            }

            // Null comes only after a pass that found both lanes empty. It ends the drain, not the
            // iterator, which looks again at the next call.
            if (!found)
                yield return null;
        }
    }

    public readonly record struct InputTask(Action Task, Func<string> Name, Action? Dropped);

    private sealed class PriorityQueue(int tasksCountPerIteration)
    {
        public int TasksCountPerIteration { get; } = tasksCountPerIteration;
        public ConcurrentQueue<InputTask> Queue { get; } = new();
    }
}
