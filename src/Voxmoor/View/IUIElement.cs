using Testables.Interface;

namespace Voxmoor.View;

public interface IUIElement : ITestableComponent, IReleasable
{
    bool IsShown { get; }

    /// <summary>Told of each signal that it or its controller passes over while it isn't shown.</summary>
    void Miss<TSignal>(Action<TSignal> action, TSignal signal);
}
