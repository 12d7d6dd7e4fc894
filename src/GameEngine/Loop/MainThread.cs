using System.Collections.Concurrent;
using GameEngine.Scene;

namespace GameEngine.Loop;

/// <summary>
/// Code that awaits on the main thread resumes there, once a frame. Apart from the program's task queue on purpose: it
/// must go on when that one is cleared.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    private static readonly MainThread Instance = new();
    private static readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> Waiting = new();
    private static int _threadId;

    private MainThread()
    {
    }

    public static bool IsCurrent => Environment.CurrentManagedThreadId == _threadId;

    /// <summary>Makes the calling thread the main one. Called before anything awaits.</summary>
    public static void Install()
    {
        _threadId = Environment.CurrentManagedThreadId;
        if (Current != Instance) SetSynchronizationContext(Instance);
    }

    /// <summary>Runs an action on the main thread in the next frame.</summary>
    public static void Post(Action action) => Waiting.Enqueue((static a => ((Action)a!)(), action));

    public override void Post(SendOrPostCallback d, object? state) => Waiting.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (IsCurrent)
        {
            d(state);
            return;
        }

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
        if (failure is not null) throw new InvalidOperationException("The call on the main thread failed.", failure);
    }

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Runs what waited when the call began; what that adds waits for the next frame.</summary>
    internal static void Pump()
    {
        for (var count = Waiting.Count; count > 0 && Waiting.TryDequeue(out var item); count--)
        {
            try
            {
                item.Call(item.State);
            }
            catch (Exception e)
            {
                Platform.EngineConsole.Exception(e, nameof(MainThread));
            }
        }
    }

    internal static void Clear() => Waiting.Clear();
}
