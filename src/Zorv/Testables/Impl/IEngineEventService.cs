using GameEngine.Scene;

namespace Testables.Impl;

/// <summary>The engine's calls as events. A failing subscriber never keeps the others from being called.</summary>
public interface IEngineEventService
{
    /// <summary>Measures the per-frame callbacks when set.</summary>
    IFrameProfiler? FrameProfiler { get; set; }

    /// <summary>True when the program gains the focus.</summary>
    event Action<bool>? ApplicationFocus;

    /// <summary>True when the window is minimised.</summary>
    event Action<bool>? ApplicationPause;
    event Action? ApplicationQuit;

    /// <summary>For editors, which draw marks for objects; never raised in the game.</summary>
    event Action? DrawGizmos;

    /// <summary>After the late updates of all components, in subscription order.</summary>
    event Action? LateUpdate;

    /// <summary>After all cameras have drawn.</summary>
    event Action? PostRender;

    /// <summary>Before the first camera draws.</summary>
    event Action? PreRender;

    /// <summary>When the scene's objects have been drawn, before <see cref="PostRender"/>.</summary>
    event Action? RenderObject;

    /// <summary>After the updates of all components, in subscription order.</summary>
    event Action? Update;

    /// <summary>Since this frame's update began.</summary>
    long CurrentFrameTimeMilliseconds { get; }

    /// <summary>Attaches the service to the scene; before that, and after the object's end, it raises nothing.</summary>
    void Initialize(SceneObject sceneObject);
}
