/*
 * Checks how the signal bus delivers: later, on the main thread, in the order of subscription and
 * by the signal's exact class. Publishing puts an action into the test's own queue, and nothing
 * reaches an observer until Run empties it. That gap lets the tests change subscriptions between
 * publishing and delivery. Warnings about unheard signals and errors of observers are read from
 * the log capture.
 */
using Xunit;
using Zorv.Signal;
using Zorv.Tools;

namespace Zorv.Tests;

public sealed class SignalBusTests : IDisposable
{
    private readonly LogCapture _log = new();
    private readonly Queue _mainThread = new();
    private readonly SignalBus _bus = new();

    public SignalBusTests() => _bus.Initialize(_mainThread);

    private record First(int Number) : INavigationSignal;

    /// <summary>
    /// The optional marker is what spares this signal the warning when nobody listens.
    /// </summary>
    private record Unheard : ISignal, IOptionalSignal;

    public void Dispose() => _log.Dispose();

    [Fact]
    public void ObserversAreCalledLaterInOrderAndByExactClass()
    {
        var seen = new List<string>();
        _bus.Subscribe<First>(s => seen.Add($"a{s.Number}"));
        // Stands between the two others to show that a failing observer does not stop those after
        // it. It fails once per signal, hence two errors.
        _bus.Subscribe<First>(_ => throw new InvalidOperationException());
        _bus.Subscribe<First>(s => seen.Add($"b{s.Number}"));
        _bus.Subscribe<INavigationSignal>(_ => seen.Add("interface"));

        // Published under its interface, yet delivered to observers of First, because the object's
        // own class decides. The observer of the interface hears nothing.
        _bus.Publish<INavigationSignal>(new First(1));
        _bus.Publish(new First(2));
        Assert.Empty(seen);
        _mainThread.Run();

        Assert.Equal(["a1", "b1", "a2", "b2"], seen);
        Assert.Equal(2, _log.Errors.Count(e => e.Contains("Failed to handle") && e.Contains(nameof(First))));
    }

    [Fact]
    public void SubscriptionsMayChangeUntilAndDuringTheDelivery()
    {
        var seen = new List<string>();
        var signals = new MySignals(_bus);
        // Observers are picked when a delivery starts. The late one, added after publishing, is
        // therefore included, and still gets signal 1 though the first observer has just disposed
        // its subscriptions. Signal 2, published meanwhile, waits its turn and finds only the
        // first.
        _bus.Subscribe<First>(s =>
        {
            signals.Dispose();
            if (s.Number == 1)
                _bus.Publish(new First(2));
            seen.Add($"a{s.Number}");
        });
        _bus.Publish(new First(1));
        signals.Subscribe<First>(s => seen.Add($"late{s.Number}"));
        _mainThread.Run();
        Assert.Equal(["a1", "late1", "a2"], seen);
    }

    [Fact]
    public void OnlyAnUnobservedSignalThatMattersIsWorthAWarning()
    {
        _bus.Publish(new Unheard());
        Assert.Empty(_log.Lines);
        _bus.Publish(new AppQuitSignal());
        Assert.Single(_log.Warnings);

        // Subscribe returns the action that ends the subscription, called here at once. The signal
        // is unheard again, but no second warning follows.
        _bus.Subscribe<AppQuitSignal>(_ => { })();
        _bus.Publish(new AppQuitSignal());
        Assert.Single(_log.Lines);
    }

    [Fact]
    public void SignalsPrintTheirProperties()
    {
        Assert.Equal("AppQuitSignal { }", new AppQuitSignal().ToString());
        Assert.Equal("AppFocusChangedSignal { InFocus = False }", AppFocusChangedSignal.Get(false).ToString());
    }

    [Fact]
    public async Task OtherThreadsPublishWhileSubscriptionsGrow()
    {
        var count = 0;
        // The counter needs no lock, since observers run only inside Run, on the test's thread: 4
        // * 500 = 2000.
        _bus.Subscribe<First>(_ => count++);
        var publishers = Enumerable.Range(0, 4).Select(_ => Task.Run(() =>
        {
            for (var i = 0; i < 500; i++)
                _bus.Publish(new First(i));
        })).ToArray();
        // Subscribing to 300 different classes makes the bus grow while the other threads publish.
        // Open generic types are left out because they cannot be used for the call below.
        foreach (var type in typeof(object).Assembly.GetTypes()
            .Where(t => t is { IsClass: true, IsPublic: true, IsAbstract: false, ContainsGenericParameters: false }).Take(300))
        {
            typeof(SignalBusTests).GetMethod(nameof(SubscribeTo), System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Instance)!
                .MakeGenericMethod(type).Invoke(this, null);
        }

        await Task.WhenAll(publishers);
        _mainThread.Run();
        Assert.Equal(2000, count);
    }

    private void SubscribeTo<T>() => _bus.Subscribe<T>(_ => { });

    private sealed class Queue : IMainThreadExecutor
    {
        /// <summary>
        /// Publishers on several threads add to it at the same time, so it has to be a concurrent
        /// queue.
        /// </summary>
        private readonly System.Collections.Concurrent.ConcurrentQueue<Action> _actions = new();

        public void ExecLater(Action a, bool cancellable = false, Func<string>? name = null) => _actions.Enqueue(a);

        public bool IsInMainThread() => true;

        public void Run()
        {
            // Also runs actions added by the ones being run, such as signals published by an
            // observer.
            while (_actions.TryDequeue(out var action))
                action();
        }
    }
}
