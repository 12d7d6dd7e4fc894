/*
 * Gives derived tests a container with the main bindings, a log capture and an engine that moves
 * only when GameLoop.Step is called. The engine's state is static, so it is reset both before the
 * bindings are made and after the test.
 */
using GameEngine;
using GameEngine.Injection;
using GameEngine.Loop;
using Testables.Impl;
using Zorv.Inject;
using Zorv.Signal;
using Zorv.Tools;

namespace Zorv.Tests;

/// <summary>A main container over an empty scene whose frames are stepped by hand.</summary>
public abstract class SceneTest : IDisposable
{
    protected SceneTest()
    {
        EngineSystems.Reset();
        Container.Install<ZorvInstaller>();
        Container.BindSelfAndInterfaces<ImmediateExecutor>().Single();
        Container.Bind<SignalBus>().Single();
        Container.Bind<MySignals>();
        Container.Resolve<IEngineEventService>().Initialize(new GameEngine.Scene.SceneObject("Scripts"));
    }

    protected Container Container { get; } = new();

    protected LogCapture Lines { get; } = new();

    public virtual void Dispose()
    {
        EngineSystems.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
        Lines.Dispose();
        GC.SuppressFinalize(this);
    }

    protected sealed class ImmediateExecutor : IMainThreadExecutor
    {
        /// <summary>
        /// The thread that creates the executor counts as the main one.
        /// </summary>
        private readonly Thread _thread = Thread.CurrentThread;

        public void ExecLater(Action a, bool cancellable = false, Func<string>? name = null)
        {
            // Actions from the main thread run before ExecLater returns, so signals arrive at
            // once; those from other threads wait for a frame.
            if (IsInMainThread())
                a();
            else
                MainThread.Post(a);
        }

        public bool IsInMainThread() => Thread.CurrentThread == _thread;
    }
}
