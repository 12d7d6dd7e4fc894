using GameEngine.Injection;
using Testables.Interface;
using Zorv.Inject;
using Zorv.Logger;
using Zorv.Signal;

namespace Voxmoor.Service;

public abstract class BaseService : ILazyDisposable, IReleasable
{
    protected readonly Log Log;

    private MySignals _mySignals = null!;

    protected BaseService() => Log = LoggerGroup.GetLogger(this);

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

    protected void Publish(ISignal signal) => _mySignals.Publish(signal);

    protected void Publish<TSignal>() where TSignal : ISignal, new() => _mySignals.Publish<TSignal>();

    /// <summary>Ends the subscriptions. Services with parts of their own return them for the same.</summary>
    public virtual IList<IReleasable> Release()
    {
        _mySignals.Dispose();
        return new List<IReleasable>();
    }

    public virtual void Dispose()
    {
    }
}
