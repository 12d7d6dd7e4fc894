using System.Collections.Concurrent;
using GameEngine.Diagnostics;

namespace GameEngine.Loop;

/// <summary>
/// Code that awaits on the main thread resumes there, once a frame. Apart from the program's task queue on purpose: it
/// must go on when that one is cleared.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    // One for each start: what a former one still awaits must not go on in the next.
    private static volatile MainThread _instance = new();
    private static int _threadId;

    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _waiting = new();

    private MainThread()
    {
    }

    public static bool IsCurrent => Environment.CurrentManagedThreadId == _threadId;

    /// <summary>Makes the calling thread the main one. Called before anything awaits.</summary>
    public static void Install()
    {
        _threadId = Environment.CurrentManagedThreadId;
        if (Current != _instance)
            SetSynchronizationContext(_instance);
    }

    /// <summary>Runs an action on the main thread in the next frame.</summary>
    public static void Post(Action action) => _instance.Post(static a => ((Action)a!)(), action);

    public override void Post(SendOrPostCallback d, object? state) => _waiting.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (IsCurrent)
        {
            d(state);
            return;
        }

        if (_instance != this)
            throw new InvalidOperationException("This run of the program has ended.");
        using var done = new ManualResetEventSlim();
        Exception? failure = null;
        Post(_ =>
        {
            try
            {
                d(state);
            }
            catch (Exception e)
            {
                failure = e;
            }
            finally
            {
                done.Set();
            }
        }, null);
        done.Wait();
        if (failure is not null)
            throw new InvalidOperationException("The call on the main thread failed.", failure);
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Runs what waited when the call began; what that adds waits for the next frame.</summary>
    internal static void Pump()
    {
        var waiting = _instance._waiting;
        for (var count = waiting.Count; count > 0 && waiting.TryDequeue(out var item); count--)
        {
            try
            {
                item.Call(item.State);
            }
            catch (Exception e)
            {
                EngineConsole.Exception(e, nameof(MainThread));
            }
        }
    }

    internal static void Clear() => _instance = new MainThread();
}
