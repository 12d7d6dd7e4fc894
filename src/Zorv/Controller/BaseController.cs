using GameEngine.Injection;
using Testables.Interface;
using Zorv.Inject;
using Zorv.Logger;
using Zorv.Signal;

namespace Zorv.Controller;

public abstract class BaseController : ILazyDisposable, IReleasable
{
    protected readonly Log Log;

    private MySignals _mySignals = null!;

    protected BaseController() => Log = LoggerGroup.GetLogger(this);

    /// <summary>Asked by the base constructor: answer a constant.</summary>
    public virtual Enum LoggerGroup => ZorvLogGroup.Default;

    [Inject]
    public void Initialize(MySignals mySignals)
    {
        _mySignals = mySignals;
        InitSignals();
    }

    /// <summary>The place for subscriptions.</summary>
    protected virtual void InitSignals()
    {
    }

    protected void Subscribe<TSignal>(Action<TSignal> action) => _mySignals.Subscribe(action);

    protected void Publish(INavigationSignal signal) => _mySignals.Publish(signal);

    protected void Publish(IPlaySoundSignal signal) => _mySignals.Publish(signal);

    protected void Publish<T>() where T : ISignal, new() => _mySignals.Publish<T>();

    public virtual void Dispose()
    {
    }

    /// <summary>For owners that release their objects themselves instead of disposing a sub-container.</summary>
    public virtual IList<IReleasable> Release()
    {
        _mySignals.Dispose();
        return new List<IReleasable>();
    }
}
