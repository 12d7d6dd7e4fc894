/*
 * Takes the profiler's calls before and after each stage and task and keeps those that are running
 * on a stack, so that each part's own time can be told from that of the parts within it. The
 * outermost parts add up to the frame's time. When the EndFrame stage is over, the frame is stored
 * under the current scene and the sums start anew. Begin and End must come in pairs and on one
 * thread, because the stack has no lock and the clock is that of the calling thread.
 */
using System.Runtime;
using Testables.Impl;
using Voxmoor.Tools.Performance;

namespace Voxmoor.Benchmarks.Games;

/// <summary>
/// Keeps the frames that took most of the main thread's processor time, each with the stage or task that took most of that, until it's
/// disposed.
/// </summary>
internal sealed class LongestFrames : IVxmrFrameProfiler, IDisposable
{
    private const double BudgetMilliseconds = 33;
    private const int Shown = 12;

    private readonly List<Frame> _frames = [];
    /// <summary>
    /// For each running part, the clock at its start and the milliseconds that finished parts
    /// within it have taken.
    /// </summary>
    private readonly Stack<(double Start, double Inner)> _running = [];
    private (double Milliseconds, Func<string>? Name) _longestPart;
    private double _total;
    /// <summary>
    /// This and the next two fields hold the counters as they stood at the end of the last frame.
    /// They are updated for uncounted frames as well, so a counted one isn't charged with what came
    /// before it.
    /// </summary>
    private long _compiledBefore;
    private long _allocatedBefore;
    private int _collectionsBefore;

    /// <summary>
    /// Part is a function, so that a name is put together only for the few frames that are printed.
    /// </summary>
    private readonly record struct Frame(
        double Milliseconds, long Compiled, long Allocated, bool HasCollection, string Scene, double PartMilliseconds, Func<string>? Part);

    public LongestFrames() => FrameProfiler.Use(this);

    /// <summary>What the player does at present; none leaves the frames uncounted, as behind the loading picture.</summary>
    public string? Scene { get; set; }

    public void OnBeforeSystem(string systemName) => Begin();

    public void OnAfterSystem(string systemName, long? startedAtTicks)
    {
        // Drops everything up to the first plus: Stages+Update becomes Update. Without a plus
        // IndexOf gives -1, and the whole name stays.
        End(() => systemName[(systemName.IndexOf('+') + 1)..].Replace('+', '.'));
        // Comes after End, so that the last stage's own time still belongs to this frame.
        if (systemName.EndsWith(nameof(EndFrame), StringComparison.Ordinal))
            FinishFrame();
    }

    void IFrameProfiler.Invoke(Action? action, Func<string>? name, long? inQueueFromTicks)
    {
        // Measures each subscriber on its own, so that a slow one can be named. A null action has
        // none, and nothing happens.
        foreach (var callback in Delegate.EnumerateInvocationList(action))
        {
            Begin();
            try
            {
                callback();
            }
            finally
            {
                // Runs even if the callback throws, since an entry left on the stack would spoil
                // all later times. The exception still goes on to the caller.
                End(name ?? (() => $"{callback.Method.DeclaringType?.Name}.{callback.Method.Name}"));
            }
        }
    }

    public void Report()
    {
        var over = _frames.Count(frame => frame.Milliseconds > BudgetMilliseconds);
        Console.WriteLine($"{over} of {_frames.Count} frames took more than {BudgetMilliseconds} ms without drawing; the longest:");
        foreach (var frame in _frames.OrderByDescending(frame => frame.Milliseconds).Take(Shown))
        {
            Console.WriteLine($"{frame.Milliseconds,7:0.0} ms  {frame.Scene,-22} {frame.Compiled,5} methods compiled {frame.Allocated >> 10,6} KB " +
                              $"{(frame.HasCollection ? "GC" : ""),2}{frame.PartMilliseconds,7:0.0} ms in {frame.Part?.Invoke()}");
        }
    }

    public void Dispose() => FrameProfiler.Use(null);

    private void Begin() => _running.Push((ThreadClock.Milliseconds, 0));

    private void End(Func<string> name)
    {
        var (start, inner) = _running.Pop();
        var whole = ThreadClock.Milliseconds - start;
        // Compares own time only. If a stage takes 10 ms and a task within it 7, the task counts
        // with 7 and the stage with 3, so the task is named.
        if (whole - inner > _longestPart.Milliseconds)
            _longestPart = (whole - inner, name);
        // The whole time goes to the enclosing part as inner time. Only a part without one adds to
        // the total, or nested time would count twice.
        if (_running.TryPop(out var outer))
            _running.Push((outer.Start, outer.Inner + whole));
        else
            _total += whole;
    }

    private void FinishFrame()
    {
        // Methods are counted for this thread alone, allocated bytes for all threads of the
        // process. The count for generation 0 also rises with collections of older generations.
        var (compiled, allocated, collections) = (JitInfo.GetCompiledMethodCount(currentThread: true), GC.GetTotalAllocatedBytes(), GC.CollectionCount(0));
        if (Scene != null)
        {
            _frames.Add(new Frame(_total, compiled - _compiledBefore, allocated - _allocatedBefore, collections > _collectionsBefore, Scene,
                _longestPart.Milliseconds, _longestPart.Name));
        }

        (_total, _longestPart, _compiledBefore, _allocatedBefore, _collectionsBefore) = (0, default, compiled, allocated, collections);
    }
}
