using System.Collections.Concurrent;
using System.Diagnostics;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Play;

/// <summary>
/// The one thread on which the whole game happens: requests in the order of arrival, and a tick every 50 ms. So nothing of
/// the game needs a lock. Work that throws is reported and the rest goes on.
/// </summary>
internal sealed class GameThread : IDisposable
{
    private const int TickMs = 50;

    private readonly BlockingCollection<Action> _work = [];
    private readonly Action _tick;
    private readonly ILog _log;
    private readonly Thread _thread;
    private volatile bool _isStopping;

    public GameThread(Action tick, ILog log)
    {
        _tick = tick;
        _log = log;
        _thread = new Thread(Run) { IsBackground = true, Name = "game" };
    }

    public void Start() => _thread.Start();

    public void Post(Action action)
    {
        if (!_isStopping)
            _work.Add(action);
    }

    /// <summary>Runs on the game's thread and waits for the result.</summary>
    public Task<T> Ask<T>(Func<T> question)
    {
        var answer = new TaskCompletionSource<T>(TaskCreationOptions.RunContinuationsAsynchronously);
        Post(() =>
        {
            try
            {
                answer.SetResult(question());
            }
            catch (Exception e)
            {
                answer.SetException(e);
            }
        });
        return answer.Task;
    }

    public void Dispose()
    {
        _isStopping = true;
        _work.Add(() => { });
        if (_thread.IsAlive && Thread.CurrentThread != _thread)
            _thread.Join(TimeSpan.FromSeconds(5));
    }

    private void Run()
    {
        var clock = Stopwatch.StartNew();
        var next = clock.ElapsedMilliseconds + TickMs;
        while (!_isStopping)
        {
            var wait = next - clock.ElapsedMilliseconds;
            if (wait > 0)
            {
                if (_work.TryTake(out var action, (int)wait))
                    Do(action);
                continue;
            }
            Do(_tick);
            // Requests are never starved, however slow a tick was.
            for (var i = 0; i < 1000 && _work.TryTake(out var waiting); i++)
                Do(waiting);
            // After a long pause most missed ticks are dropped, or mobs would race.
            next = Math.Max(next + TickMs, clock.ElapsedMilliseconds - (5 * TickMs));
        }
    }

    private void Do(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            _log.Write($"Something failed: {e}");
        }
    }
}
