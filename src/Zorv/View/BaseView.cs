/*
 * Base for views that listen to signals. Construction fills the marked members and sets up the
 * logger; injection then calls Initialize, which stores the signal bus and runs InitSignals.
 * Subscribe, Publish and Release need that bus, so they can't be used in constructors.
 */
using GameEngine.Injection;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Zorv.Inject;
using Zorv.Logger;
using Zorv.Signal;

namespace Zorv.View;

public abstract class BaseView : TestableComponent, ILazyDisposable, IReleasable
{
    protected readonly Log Log;

    private MySignals _mySignals = null!;

    protected BaseView(TestableSceneObject obj) : base(obj) => Log = LoggerGroup.GetLogger(this);

    protected BaseView(BaseTemplate template) : this(new EngineSceneObject(template.SceneObject))
    {
    }

    /// <summary>Asked by the base constructor: answer a constant.</summary>
    public virtual Enum LoggerGroup => ZorvLogGroup.Default;

    [Inject]
    public void Initialize(MySignals mySignals)
    {
        // Stored before InitSignals, since subscriptions made there go through this field.
        _mySignals = mySignals;
        InitSignals();
    }

    /// <summary>The place for subscriptions.</summary>
    protected virtual void InitSignals()
    {
    }

    protected void Subscribe<TSignal>(Action<TSignal> action) where TSignal : IModelUpdatedSignal => _mySignals.Subscribe(action);

    protected void Publish(IPlaySoundSignal signal) => _mySignals.Publish(signal);

    /// <summary>
    /// Empty here: the signals are disposed in Release, not by this call.
    /// </summary>
    public virtual void Dispose()
    {
    }

    /// <summary>For owners that release their objects themselves instead of disposing a sub-container.</summary>
    public virtual IList<IReleasable> Release()
    {
        _mySignals.Dispose();
        // A new list that can grow, so an override can add what the caller must release next.
        return new List<IReleasable>();
    }
}
