/*
 * Gives derived models a logger at construction and a way to publish signals once the container
 * has called Initialize.
 */
using GameEngine.Injection;
using Zorv.Inject;
using Zorv.Logger;
using Zorv.Signal;

namespace Zorv.Model;

/// <summary>A model: has a logger, and tells others about its changes.</summary>
public class BaseModel : ILazyDisposable
{
    private MySignals? _mySignals;

    /// <summary>
    /// Reads LoggerGroup before a derived constructor's body runs, so an override must not rely on
    /// fields set there.
    /// </summary>
    public BaseModel() => Log = LoggerGroup.GetLogger(this);

    protected Log Log { get; }

    /// <summary>Asked during construction.</summary>
    public virtual Enum LoggerGroup => ZorvLogGroup.Default;

    [Inject]
    public void Initialize(MySignals mySignals) => _mySignals = mySignals;

    /// <summary>
    /// Before Initialize the field is null and the signal is dropped silently.
    /// </summary>
    protected void Publish(IModelUpdatedSignal signal) => _mySignals?.Publish(signal);

    protected void Publish<T>() where T : IModelUpdatedSignal, new() => _mySignals?.Publish(new T());

    public virtual void Dispose()
    {
    }

    public virtual void ForceDispose() => _mySignals?.Dispose();
}
