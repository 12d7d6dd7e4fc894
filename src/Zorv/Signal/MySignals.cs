using Zorv.Inject;

namespace Zorv.Signal;

/// <summary>One object's own access to the bus: remembers its subscriptions and ends them together.</summary>
public class MySignals(SignalBus bus) : ILazyDisposable
{
    private readonly SignalBus _bus = bus;
    private readonly List<SignalBus.Unsubscribe> _subscriptions = [];

    public void Subscribe<TSignal>(Action<TSignal> action) => _subscriptions.Add(_bus.Subscribe(action));

    public void Publish<T>(T signal) where T : notnull => _bus.Publish(signal);

    public void Publish<T>() where T : notnull, new() => _bus.Publish(new T());

    public void Dispose()
    {
        foreach (var unsubscribe in _subscriptions.ToArray())
            unsubscribe();
        _subscriptions.Clear();
    }
}
