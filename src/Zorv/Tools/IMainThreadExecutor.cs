namespace Zorv.Tools;

public interface IMainThreadExecutor
{
    /// <summary>Queues an action to run once on the main thread.</summary>
    /// <param name="name">The task's name in logs; only called when a line needs it.</param>
    void ExecLater(Action a, bool cancellable = false, Func<string>? name = null);

    bool IsInMainThread();
}
