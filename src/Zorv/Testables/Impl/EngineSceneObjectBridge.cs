using GameEngine.Scene;

namespace Testables.Impl;

/// <summary>Tells a wrapper when the engine destroys its object, and leads back from the object to the wrapper.</summary>
internal sealed class EngineSceneObjectBridge(EngineSceneObject wrapping) : Component
{
    public EngineSceneObject Wrapping { get; } = wrapping;

    protected override void OnDestroyed() => Wrapping.Destroy();
}
