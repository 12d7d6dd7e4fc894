using Zorv.Tools;

namespace Voxmoor.Tests;

/// <summary>Runs on the spot what is meant for the main thread.</summary>
internal sealed class AtOnce : IMainThreadExecutor
{
    public void ExecLater(Action a, bool cancellable = false, Func<string>? name = null) => a();

    public bool IsInMainThread() => true;
}
