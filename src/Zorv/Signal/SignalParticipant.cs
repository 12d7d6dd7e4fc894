using GameEngine.Injection;
using Testables.Interface;
using Zorv.Inject;
using Zorv.Logger;

namespace Zorv.Signal;

/// <summary>What controllers and services have in common: a log and subscriptions that end with them.</summary>
public abstract class SignalParticipant : ILazyDisposable, IReleasable
{
    protected readonly Log Log;

    protected SignalParticipant() => Log = LoggerGroup.GetLogger(this);

    /// <summary>Asked by the base constructor: answer a constant.</summary>
    public virtual Enum LoggerGroup => ZorvLogGroup.Default;

    protected MySignals MySignals { get; private set; } = null!;

    [Inject]
    public void Initialize(MySignals mySignals)
    {
        MySignals = mySignals;
        InitSignals();
    }

    /// <summary>The place for subscriptions.</summary>
    protected virtual void InitSignals()
    {
    }

    protected void Subscribe<TSignal>(Action<TSignal> action) => MySignals.Subscribe(action);

    /// <summary>
    /// Ends the subscriptions, for owners that release their objects themselves instead of disposing a sub-container. Those with parts
    /// of their own return them for the same.
    /// </summary>
    public virtual IList<IReleasable> Release()
    {
        MySignals.Dispose();
        return new List<IReleasable>();
    }

    public virtual void Dispose()
    {
    }
}
