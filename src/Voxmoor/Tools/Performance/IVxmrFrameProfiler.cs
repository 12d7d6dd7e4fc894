using Testables.Impl;

namespace Voxmoor.Tools.Performance;

/// <summary>What the frame loop and timed operations tell a profiler. The defaults only run the action.</summary>
public interface IVxmrFrameProfiler : IFrameProfiler
{
    void OnBeforeSystem(string systemName)
    {
    }

    void OnAfterSystem(string systemName, long? startedAtTicks)
    {
    }

    void OnEndFrame()
    {
    }

    long? Now() => null;

    void IFrameProfiler.Invoke(Action? action, Func<string>? name, long? inQueueFromTicks) => action?.Invoke();
}
