namespace Testables.Impl;

/// <summary>Runs callbacks and measures them.</summary>
public interface IFrameProfiler
{
    /// <param name="action">May be a list of several callbacks.</param>
    /// <param name="name">Only called when a line needs the name.</param>
    /// <param name="inQueueFromTicks">When the action was queued, in ticks of 100 ns.</param>
    void Invoke(Action? action, Func<string>? name, long? inQueueFromTicks);
}
