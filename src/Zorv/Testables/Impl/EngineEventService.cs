using System.Diagnostics;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Scene;

namespace Testables.Impl;

public class EngineEventService : IEngineEventService
{
    private readonly Stopwatch _timer = new();

    public IFrameProfiler? FrameProfiler { get; set; }

    public event Action<bool>? ApplicationFocus;
    public event Action<bool>? ApplicationPause;
    public event Action? ApplicationQuit;
    public event Action? DrawGizmos;
    public event Action? LateUpdate;
    public event Action? PostRender;
    public event Action? PreRender;
    public event Action? RenderObject;
    public event Action? Update;

    public long CurrentFrameTimeMilliseconds => _timer.ElapsedMilliseconds;

    public void Initialize(SceneObject sceneObject) => sceneObject.Add(new EngineEventBridge(this));

    internal void RaiseUpdate()
    {
        _timer.Restart();
        RaiseMeasured(Update);
    }

    internal void RaiseLateUpdate() => RaiseMeasured(LateUpdate);

    internal void RaisePreRender() => Raise(PreRender);

    internal void RaisePostRender()
    {
        Raise(RenderObject);
        Raise(PostRender);
    }

    internal void RaiseDrawGizmos()
    {
        if (DebugLines.Enabled)
            Raise(DrawGizmos);
    }

    internal void RaiseQuit() => Raise(ApplicationQuit);

    internal void RaiseFocus(bool inFocus) => Raise(ApplicationFocus, inFocus);

    internal void RaisePause(bool paused) => Raise(ApplicationPause, paused);

    // Each subscriber by itself: the main-thread queue is one of the last and must not suffer from those before it.
    private void RaiseMeasured(Action? callbacks)
    {
        foreach (var callback in Delegate.EnumerateInvocationList(callbacks))
        {
            try
            {
                if (FrameProfiler is { } profiler)
                    profiler.Invoke(callback, null, null);
                else
                    callback();
            }
            catch (Exception e)
            {
                GameEngine.Diagnostics.EngineConsole.Exception(e, callback.Method.DeclaringType?.Name);
            }
        }
    }

    private static void Raise(Action? callbacks)
    {
        foreach (var callback in Delegate.EnumerateInvocationList(callbacks))
            Guard.Run(callback);
    }

    private static void Raise(Action<bool>? callbacks, bool value)
    {
        foreach (var callback in Delegate.EnumerateInvocationList(callbacks))
            Guard.Run(() => callback(value));
    }
}
