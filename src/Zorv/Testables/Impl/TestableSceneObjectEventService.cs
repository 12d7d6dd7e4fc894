/*
 * Turns the engine's enable and disable callbacks of one scene object into plain C# events.
 * SetTestableSceneObject attaches a private component whose overrides raise the events through its
 * Service reference; Release cuts that reference, destroys the component and hands back nothing
 * further to release.
 */
using GameEngine.Scene;
using Testables.Interface;

namespace Testables.Impl;

public class TestableSceneObjectEventService : ITestableSceneObjectEventService
{
    private TestableSceneObjectBridge? _bridge;

    public event Action? Disabled;
    public event Action? Enabled;

    public void SetTestableSceneObject(TestableSceneObject obj)
    {
        _bridge = ((EngineSceneObject)obj).obj.AddComponent<TestableSceneObjectBridge>();
        // Attached only now: the call for the present state isn't news.
        _bridge.Service = this;
    }

    public IList<IReleasable> Release()
    {
        if (_bridge is { } bridge)
        {
            // Cleared before Destroy, so that a disable callback set off by the destruction
            // reaches no subscriber.
            bridge.Service = null;
            bridge.Destroy();
        }

        _bridge = null;
        return [];
    }

    private sealed class TestableSceneObjectBridge : Component
    {
        public TestableSceneObjectEventService? Service { get; set; }

        protected override void OnEnabled() => Service?.Enabled?.Invoke();

        protected override void OnDisabled() => Service?.Disabled?.Invoke();
    }
}
