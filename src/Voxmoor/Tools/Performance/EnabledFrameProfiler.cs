/*
 * Turns the calls of the frame loop and of timed operations into lines of a shared journal. Stages
 * arrive through OnBeforeSystem and OnAfterSystem, operations through Invoke, and OnEndFrame
 * decides whether the frame deserves an account before it empties the journal and the per-frame
 * fields. Two background loops run beside this: one looks for a frame that hasn't ended, the other
 * writes status lines. StartWatching has to come after the instance became FrameProfiler.Instance,
 * since the loops stop once it isn't.
 */
using GameEngine.Diagnostics;
using Testables.Impl;
using Voxmoor.Model.Persistence;
using Zorv.Tools;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Tools.Performance;

/// <summary>
/// Times the main thread's operations and writes an account of every frame that was too slow, also while it still hangs.
/// The last line of an account is an Error and so becomes a problem report.
/// </summary>
public class EnabledFrameProfiler : FrameProfiler, IVxmrFrameProfiler
{
    // Engine stages up to 1 ms aren't worth a line.
    private const long MinSystemTrackTicks = 10_000;

    private static readonly FrameJournal LOG = new();

    /// <summary>
    /// Set by the first operation of a frame that waited too long in the queue, and reset when the
    /// frame ends.
    /// </summary>
    private bool _hasSlowQueueProblem;
    private long _slowQueueNotifiedAt;
    /// <summary>
    /// How many operations are nested right now; only the main thread changes it.
    /// </summary>
    private int _depth;
    private float _longestOperationDuration;
    private Func<string>? _longestOperation;
    /// <summary>
    /// Set before the work begins, so that a hanging stage or operation can still be named.
    /// </summary>
    private Func<string>? _startedOperation;

    internal static (long Used, long Reserved) Memory => LOG.Memory;

    public long? Now() => CurrentFrame.NowTicks;

    public void OnBeforeSystem(string systemName)
    {
        // Read now, not inside the function, which may run much later or in another frame.
        var frame = CurrentFrame.DurationMillis;
        _startedOperation = () => $"F{frame} {systemName}";
    }

    public void OnAfterSystem(string systemName, long? startedAtTicks)
    {
        // A start of 0 means that the mark before the stage hasn't run yet, so there is nothing to
        // measure from.
        if (startedAtTicks is not { } start || start == 0 || DurationTicks(start) <= MinSystemTrackTicks)
            return;
        var duration = DurationMillis(start);
        var frame = CurrentFrame.DurationMillis;
        LOG.Add(() => $"{systemName} => {duration} {DurationInfo(duration, frame)}");
    }

    public void OnEndFrame()
    {
        var now = CurrentFrame.NowTicks;
        // The clock resets the frame's start only after this call, so the duration is still valid
        // here.
        var slowFrame = CurrentFrame.DurationTicks > Prefs.SlowFrameDurationTicks.Value;
        // A slow frame is reported each time, a slow queue alone only once per interval. Either
        // report restarts that interval.
        if (slowFrame || (_hasSlowQueueProblem && now - _slowQueueNotifiedAt > Constants.SlowTaskQueueNotificationIntervalTicks))
        {
            LogFrameDetails($"SLOW {_longestOperation?.Invoke()}");
            _slowQueueNotifiedAt = now;
        }

        LOG.Clear();
        _hasSlowQueueProblem = false;
        _startedOperation = null;
        _longestOperation = null;
        _longestOperationDuration = 0;
    }

    void IFrameProfiler.Invoke(Action? action, Func<string>? name, long? inQueueFromTicks)
    {
        // With several targets the given name can't tell them apart, so type and method are
        // appended. A null action has no targets and runs nothing.
        var isSingle = action is { HasSingleTarget: true };
        foreach (var callback in Delegate.EnumerateInvocationList(action))
        {
            var callbackName = isSingle && name != null
                ? name
                : () => $"{name?.Invoke()} : {(callback.Target?.GetType() ?? callback.Method.DeclaringType)?.Name}.{callback.Method}";
            if (Tasks.IsMainThread)
                InvokeOnMainThread(callback, callbackName, inQueueFromTicks);
            else
                InvokeAndLog(callback, callbackName, false);
        }
    }

    /// <summary>Writes the account of the running frame in the background.</summary>
    public void LogFrameDetails(string errorMsg)
    {
        var frameId = $"[f:{CurrentFrame.FrameCount} t:{Environment.CurrentManagedThreadId}]";
        var frameMillis = CurrentFrame.DurationMillis is var millis and >= 0 ? $"{millis}" : "??ms";
        // Copied before the task is queued, because OnEndFrame clears the journal right after this
        // call. The texts themselves are built in the background.
        var lines = LOG.Copy();
        Tasks.NonCancellable.ExecLater(() =>
        {
            Log.Warn($"-------------- start frame details---------- {frameId}");
            Log.Warn($"Frame duration: {frameMillis} {frameId}");
            for (var i = 0; i < lines.Length; i++)
                Log.Warn($"({i + 1}/{lines.Length}):{lines[i]()} {frameId}");
            Log.Warn($"-------------- end frame details---------- {frameId}");
            Log.Warn($"Latest started OP : {_startedOperation?.Invoke()} {frameId}");
            Log.Error(errorMsg);
        });
    }

    /// <summary>Runs the two background loops until another profiler takes over.</summary>
    internal void StartWatching()
    {
        if (App.IsTestMode)
            return;
        Task.Run(WatchForStalls).Forget();
        Task.Run(WriteStatus).Forget();
    }

    private bool IsInForce => Instance == this && !Executor.IsTerminated;

    private void InvokeOnMainThread(Action callback, Func<string> name, long? inQueueFromTicks)
    {
        var depth = ++_depth;
        string Started() => $"{depth} {new string('-', depth)} {name()}";
        // The line takes its place before the callback runs, so nested operations follow their
        // parent, and a hang shows the line without a duration. A nested operation gets depth 2
        // and reads "2 -- name".
        var index = LOG.Add(Started);
        var startedInFrame = CurrentFrame.DurationMillis;
        _startedOperation = () => $"F{startedInFrame} {name()}";
        var start = CurrentFrame.NowTicks;
        try
        {
            callback();
        }
        finally
        {
            // Must also happen when the callback throws, or later operations would look nested.
            // The exception passes on, and the line stays without a duration.
            _depth--;
        }

        var duration = DurationMillis(start);
        var frame = CurrentFrame.DurationMillis;
        var queueInfo = QueueInfo(start - inQueueFromTicks);
        LOG.Replace(index, () => $"{Started()} {duration}{queueInfo} {DurationInfo(duration, frame)}");
        // A parent's time includes its nested operations, so the outermost one usually wins; on a
        // tie the first to finish stays.
        if (duration <= _longestOperationDuration)
            return;
        _longestOperationDuration = duration;
        _longestOperation = () => $"O{duration} {name()}";
    }

    private string QueueInfo(long? queueTicks)
    {
        // Without a queue time there is nothing to tell. After one slow wait, later queued
        // operations of the same frame are described too, even those below the limit.
        if (queueTicks is not { } ticks || (!_hasSlowQueueProblem && ticks <= Prefs.SlowMainThreadTaskQueueTicks.Value))
            return "";
        _hasSlowQueueProblem = true;
        return $"; TimeInQueue:{ticks / TimeSpan.TicksPerMillisecond} Queue:{Tasks.Describe()}";
    }

    private async Task WatchForStalls()
    {
        // Counts reports, not separate hangs: one long hang raises it again and again.
        var stalls = 0;
        while (IsInForce)
        {
            await Task.Delay(Constants.ANRCheckIntervalMillis).ConfigureAwait(false);
            // Checked again because the profiler may have been replaced during the wait. Between
            // two frames the duration is 0.
            if (!IsInForce || CurrentFrame.DurationTicks <= Prefs.ANRFrameDurationTicks.Value)
                continue;
            stalls++;
            LogFrameDetails($"ANR {stalls} {(_startedOperation ?? _longestOperation)?.Invoke()}");
            // Spaces out the accounts of a hang that goes on.
            await Task.Delay(5000).ConfigureAwait(false);
        }
    }

    private async Task WriteStatus()
    {
        while (IsInForce)
        {
            await Task.Delay(2000).ConfigureAwait(false);
            Loggers.Important.Info(() => $"Tasks: {Tasks.Describe()}");
            Loggers.Important.Info(() => $"Memory: {MemoryStats.Describe()}");
        }
    }
}
