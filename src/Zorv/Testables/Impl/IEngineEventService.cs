using GameEngine.Scene;

namespace Testables.Impl;

/// <summary>The engine's calls as events. A failing subscriber never keeps the others from being called.</summary>
public interface IEngineEventService
{
    /// <summary>Measures the per-frame callbacks when set.</summary>
    IFrameProfiler? FrameProfiler { get; set; }

    event Action<bool>? OnApplicationFocus;
    event Action<bool>? OnApplicationPause;
    event Action? OnApplicationQuit;
    event Action? OnDrawGizmos;

    /// <summary>After the late updates of all components, in subscription order.</summary>
    event Action? OnLateUpdate;
    event Action? OnPostRender;
    event Action? OnPreRender;
    event Action? OnRenderObject;

    /// <summary>After the updates of all components, in subscription order.</summary>
    event Action? OnUpdate;

    /// <summary>Since this frame's update began.</summary>
    long CurrentFrameTimeMilliseconds { get; }

    /// <summary>Attaches the service to the scene; before that it raises nothing.</summary>
    void Initialize(SceneObject sceneObject);
}
