using Zorv.Tools;

namespace Voxmoor.Core.Tasks;

/// <summary>The framework's way to the main thread. Must be built there.</summary>
public class MainThreadExecutor : IMainThreadExecutor
{
    private readonly Thread _mainThread = Thread.CurrentThread;

    public void ExecLater(Action a, bool cancellable = false, Func<string>? name = null) =>
        Tasks.Root.ExecInMain(a, taskName: name);

    public bool IsInMainThread() => Thread.CurrentThread == _mainThread;
}
