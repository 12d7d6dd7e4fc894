/*
 * Queues actions from callers and runs them on one to six background threads, each taking the next
 * from a shared blocking queue until Dispose closes it.
 */
using System.Collections.Concurrent;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.World;

/// <summary>A few threads of low priority that make, light and pack land, first come, first served.</summary>
internal sealed class Workers : IDisposable
{
    private readonly BlockingCollection<Action> _work = [];
    private readonly ILog _log;

    public Workers(ILog log)
    {
        _log = log;
        // 2 processors give one thread, 4 give two, 8 or more give six.
        for (var i = 0; i < Math.Clamp(Environment.ProcessorCount - 2, 1, 6); i++)
            new Thread(Run) { IsBackground = true, Name = "land", Priority = ThreadPriority.BelowNormal }.Start();
    }

    public void Run(Action work)
    {
        if (!_work.IsAddingCompleted)
            _work.Add(work);
    }

    /// <summary>
    /// Does not wait for the threads: they work off what is queued, then their loops end.
    /// </summary>
    public void Dispose() => _work.CompleteAdding();

    private void Run()
    {
        foreach (var work in _work.GetConsumingEnumerable())
        {
            try
            {
                work();
            }
            catch (Exception e)
            {
                // Caught here so that one failed piece of work does not end the thread.
                _log.Write($"Land could not be made: {e}");
            }
        }
    }
}
