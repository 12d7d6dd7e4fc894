using Testables.Interface;

namespace Testables.Impl;

/// <summary>Tells when one scene object is switched on or off.</summary>
public interface ITestableSceneObjectEventService : IReleasable
{
    event Action? Disabled;
    event Action? Enabled;

    void SetTestableSceneObject(TestableSceneObject obj);
}
