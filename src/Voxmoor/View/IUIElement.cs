using Testables.Interface;

namespace Voxmoor.View;

public interface IUIElement : ITestableComponent, IReleasable
{
    bool IsShown { get; }
}
