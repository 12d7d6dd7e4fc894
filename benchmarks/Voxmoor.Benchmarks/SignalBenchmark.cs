/*
 * Compares SignalBus.Publish with a loop over the same ten delegates, which Prepare both stores in
 * a list and subscribes to the bus. The executor runs its work in place, so nothing handed to it
 * is left for a later frame.
 */
using BenchmarkDotNet.Attributes;
using Zorv.Signal;
using Zorv.Tools;

namespace Voxmoor.Benchmarks;

/// <summary>A signal on its way to ten observers, against calling them directly.</summary>
[MemoryDiagnoser]
public class SignalBenchmark
{
    private readonly SignalBus _bus = new();
    private readonly List<Action<AppFocusChangedSignal>> _observers = [];
    /// <summary>
    /// Both benchmarks return this count, which gives the observers' work a result that can't be
    /// optimised away.
    /// </summary>
    private int _received;

    [GlobalSetup]
    public void Prepare()
    {
        _bus.Initialize(new Immediately());
        for (var i = 0; i < 10; i++)
        {
            _observers.Add(_ => _received++);
            _bus.Subscribe(_observers[i]);
        }
    }

    [Benchmark(Baseline = true)]
    public int CallDirectly()
    {
        foreach (var observer in _observers)
            observer(AppFocusChangedSignal.Focused);
        return _received;
    }

    [Benchmark]
    public int Publish()
    {
        _bus.Publish(AppFocusChangedSignal.Focused);
        return _received;
    }

    private sealed class Immediately : IMainThreadExecutor
    {
        /// <summary>
        /// Runs the action before returning, on the caller's thread, and ignores the other
        /// arguments.
        /// </summary>
        public void ExecLater(Action a, bool cancellable = false, Func<string>? name = null) => a();

        public bool IsInMainThread() => true;
    }
}
