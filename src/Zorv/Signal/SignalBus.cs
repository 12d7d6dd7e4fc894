using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using GameEngine.Injection;
using Zorv.Logger;
using Zorv.Tools;

namespace Zorv.Signal;

/// <summary>
/// Carries signals from any thread to observers on the main thread. Publishing never calls an observer directly: each
/// publication is one main-thread task. Observers are found by the signal's exact class.
/// </summary>
public class SignalBus
{
    /// <summary>Ends one subscription.</summary>
    public delegate void Unsubscribe();

    private static readonly Log Log = ZorvLogGroup.Signal.GetLogger();

    private IMainThreadExecutor? _mainThread;

    // Publishers on other threads read the map while subscriptions grow it. The lists belong to the main thread.
    private readonly ConcurrentDictionary<Type, List<Observer>> _observers = new();

    private int Identity => RuntimeHelpers.GetHashCode(this);

    [Inject]
    public void Initialize(IMainThreadExecutor mainThread)
    {
        Objects.RequireNull(_mainThread);
        _mainThread = mainThread;
    }

    public Unsubscribe Subscribe<T>(Action<T> consumer)
    {
        Log.Debug(() => $"{Identity} Subscribe {NameOf(consumer)} {typeof(T)}");
        var observers = _observers.GetOrAdd(typeof(T), static _ => []);
        var observer = new Observer(NameOf, signal => consumer((T)signal), consumer);
        observers.Add(observer);
        return () =>
        {
            Log.Debug(() => $"{Identity} Unsubscribe {NameOf(consumer)} {typeof(T)}");
            observers.Remove(observer);
        };
    }

    public void Publish<T>(T signal) where T : notnull
    {
        var type = signal.GetType();
        if (_observers.TryGetValue(type, out var observers))
            _mainThread!.ExecLater(() => Deliver(signal, type, observers), false, () => $"SignalBus.InvokeSubscribers of {type} ");
        else if (signal is not IOptionalSignal)
            Log.Warn($"{Identity} No observers for fired {type} signal");
    }

    private void Deliver(object signal, Type type, List<Observer> observers)
    {
        // A copy: observers may subscribe and unsubscribe while they are called.
        foreach (var observer in observers.ToArray())
        {
            try
            {
                if (Log.Passes(Log.Level.Debug))
                    Trace(observer, signal);
                observer.Call(signal);
            }
            catch (Exception e)
            {
                Log.Error($"Failed to handle {type} in {observer}", e);
            }
        }
    }

    private void Trace(Observer observer, object signal) => Log.Debug(() => $"{Identity} OnSignal {observer} {signal}");

    private static string NameOf(Delegate consumer) =>
        $"{(consumer.Target?.GetType() ?? consumer.Method.DeclaringType)?.Name}.{consumer.Method.Name}";

    private sealed class Observer(Func<Delegate, string> nameOf, Action<object> call, Delegate consumer)
    {
        public Action<object> Call { get; } = call;

        public override string ToString() => nameOf(consumer);
    }
}
