using System.Collections.Concurrent;
using GameEngine.Diagnostics;

namespace Voxmoor.Core.Tasks;

/// <summary>Runs a limited number of jobs at once, in the order in which they came, to leave cores for the rest.</summary>
public class HeavyTasksExecutor : Executor
{
    private readonly AsyncAutoResetEvent _waitingForTasks = new();
    private readonly SemaphoreSlim _concurrencyLimit;
    private readonly ConcurrentQueue<Func<Task>> _taskQueue = new();

    public HeavyTasksExecutor(int maxConcurrency)
    {
        _concurrencyLimit = new SemaphoreSlim(maxConcurrency);
        Task.Run(ProcessQueue).Forget();
    }

    public override void ExecLater(Action action, ChildTask subTask) => Enqueue(async () =>
    {
        try
        {
            await RunWithDelay(action, 0, subTask).ConfigureAwait(false);
        }
        finally
        {
            _concurrencyLimit.Release();
        }
    });

    private void Enqueue(Func<Task> taskFunc)
    {
        _taskQueue.Enqueue(taskFunc);
        _waitingForTasks.Set();
    }

    private async Task ProcessQueue()
    {
        // Also after the termination, when jobs no longer start: the next game in the same process needs this loop.
        while (true)
        {
            if (_taskQueue.TryDequeue(out var start))
            {
                await _concurrencyLimit.WaitAsync().ConfigureAwait(false);
                _ = start();
            }
            else
            {
                await _waitingForTasks.WaitAsync().ConfigureAwait(false);
            }
        }
    }
}
