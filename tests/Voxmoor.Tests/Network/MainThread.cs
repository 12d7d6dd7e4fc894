/*
 * Gives tests an engine whose frames they drive themselves. WaitFor and Run call Frame in a loop
 * on the test's own thread, so handlers of Update and LateUpdate run there, and their exceptions
 * surface in the test. Between frames the thread sleeps briefly, which lets network threads get on
 * with their work.
 */
using System.Diagnostics;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Core.Tasks;
using Voxmoor.Tools.Performance;
using Xunit;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Tests.Network;

/// <summary>Plays the engine's frame loop for a test: frames run only while the test waits for something.</summary>
public sealed class MainThread : IEngineEventService
{
    public MainThread()
    {
        // The object isn't kept here, but it holds on to this engine. Clear is called on the type,
        // so what it clears is shared between tests.
        _ = new Tasks(this, new MainThreadExecutor());
        Tasks.Clear();
    }

    public event Action<bool>? ApplicationFocus;
    public event Action<bool>? ApplicationPause;
    public event Action? ApplicationQuit;
    public event Action? DrawGizmos;
    public event Action? LateUpdate;
    public event Action? PostRender;
    public event Action? PreRender;
    public event Action? RenderObject;
    public event Action? Update;

    public IFrameProfiler? FrameProfiler { get; set; }
    public long CurrentFrameTimeMilliseconds => 0;

    public void Initialize(SceneObject sceneObject)
    {
    }

    public void Frame()
    {
        CurrentFrame.OnStartFrame();
        Update?.Invoke();
        LateUpdate?.Invoke();
        CurrentFrame.OnEndFrame();
    }

    /// <summary>
    /// The condition is checked before the first frame, so one that already holds costs no frame.
    /// It is evaluated between frames on this thread, never in the middle of a handler called by
    /// Frame.
    /// </summary>
    public void WaitFor(Func<bool> condition, string what, int seconds = 10)
    {
        var watch = Stopwatch.StartNew();
        while (!condition())
        {
            Assert.True(watch.Elapsed.TotalSeconds < seconds, $"Waited in vain for {what}");
            Frame();
            Thread.Sleep(1);
        }
    }

    /// <summary>
    /// Runs frames for the whole time, whatever happens; use it to show that something does not
    /// occur.
    /// </summary>
    public void Run(int milliseconds)
    {
        var watch = Stopwatch.StartNew();
        while (watch.ElapsedMilliseconds < milliseconds)
        {
            Frame();
            Thread.Sleep(1);
        }
    }

    // The engine raises these; the network doesn't listen to them.
    public void Quit()
    {
        ApplicationFocus?.Invoke(false);
        ApplicationPause?.Invoke(true);
        ApplicationQuit?.Invoke();
        DrawGizmos?.Invoke();
        PostRender?.Invoke();
        PreRender?.Invoke();
        RenderObject?.Invoke();
    }
}
