using System.Collections;
using System.Runtime.CompilerServices;
using Voxmoor.Tools.Performance;
using Zorv.Tools;

namespace Voxmoor.Core.Tasks;

/// <summary>
/// A scope of work: everything queued, waiting or running under it, or under a scope below it, ends with one
/// <see cref="Cancel()"/>, after which the scope takes new work at once. Any thread may use it.
/// </summary>
public class ParentTask
{
    private static readonly List<ParentTask> All = [];

    private readonly IExecutor _executor;
    private readonly ParentTask? _parent;
    private readonly string? _shortName;
    private readonly bool _logCancellation;

    // A source is only made when work needs it: an idle scope holds no place in its parent's source, so that a scope which was
    // cancelled and forgotten is gone.
    private Generation _source = new();

    public ParentTask(ParentTask? parent, string shortName, IExecutor executor)
        : this(parent, new SubTasksCounter(), executor)
    {
        _shortName = shortName;
        All.Add(this);
    }

    public ParentTask(ParentTask? parent, SubTasksCounter counter, IExecutor executor, bool logCancellation = true)
    {
        _parent = parent;
        TasksCounter = counter;
        _executor = executor;
        _logCancellation = logCancellation;
    }

    /// <summary>The named scopes in the order in which they were made.</summary>
    public static IReadOnlyList<ParentTask> AllParentTasks => All;

    /// <summary>Shared with the dependent scopes.</summary>
    public SubTasksCounter TasksCounter { get; }

    /// <summary>Never the token of a cancelled generation, unless the scope is being cancelled right now.</summary>
    public CancellationToken Token => Renew().Token;

    /// <summary>Tells the generations of this scope apart.</summary>
    public int TokenHashCode => RuntimeHelpers.GetHashCode(Volatile.Read(ref _source));

    /// <summary>A scope below this one, for work that is also cancelled on its own.</summary>
    public ParentTask CreateDependentParent() => new(this, TasksCounter, _executor);

    public void Cancel() => Cancel(Volatile.Read(ref _source));

    public ChildTask SubTask(bool mainThread = false)
    {
        TasksCounter.Update(mainThread, 1);
        var source = CancellationTokenSource.CreateLinkedTokenSource(Token);
        var hash = TokenHashCode;
        return new ChildTask(source, () => TasksCounter.Update(mainThread, -1), () => $"{_shortName}@{hash}");
    }

    /// <summary>Queues a callback for the main thread.</summary>
    /// <param name="immediate">Before all others.</param>
    /// <param name="enemyActivity">Into the lane of other players' frequent movements.</param>
    /// <param name="taskName">Only called when a log line needs it.</param>
    /// <param name="force">Queues also in test mode.</param>
    /// <param name="schedulerTask">Another handle that calls the task off; disposed with it.</param>
    public void ExecInMain(Action a, bool immediate = false, bool enemyActivity = false, Func<string>? taskName = null,
        bool force = false, ChildTask? schedulerTask = null)
    {
        if (Executor.IsTerminated)
            return;
        if (App.IsTestMode && !force)
        {
            try
            {
                a();
            }
            finally
            {
                schedulerTask?.Dispose();
            }

            return;
        }

        var child = SubTask(mainThread: true);
        string Name() => $"{child.ParentName()}: {(taskName ?? a.ToStringFunc())()}";
        var scheduledAt = FrameProfiler.Instance.Now();

        void Release()
        {
            child.Dispose();
            schedulerTask?.Dispose();
        }

        void MonitoredMainThreadAction()
        {
            try
            {
                if (!child.IsCancelled && schedulerTask is not { IsCancelled: true })
                    FrameProfiler.Invoke(a, Name, scheduledAt);
            }
            finally
            {
                Release();
            }
        }

        Tasks.AddTaskToMainThread(MonitoredMainThreadAction, MainThreadTaskBalancer.GetTaskType(immediate, enemyActivity), Name, Release);
    }

    /// <summary>
    /// Runs a routine on the main thread, each step as a task of its own; what it yields is ignored. Ends with the scope.
    /// </summary>
    public void ExecInMain(IEnumerator routine)
    {
        var token = Token;

        void Step()
        {
            if (!token.IsCancellationRequested && routine.MoveNext())
                ExecInMain(Step);
        }

        ExecInMain(Step, taskName: () => "ParentTask.ExecInMain(routine)");
    }

    /// <summary>Runs a callback in the background.</summary>
    public void ExecLater(Action a) => _executor.ExecLater(a, SubTask());

    /// <summary>Runs a callback on the main thread after a delay. Cancel the handle to call it off.</summary>
    public ChildTask Schedule(Action a, long delayMilliseconds, bool immediate = true)
    {
        var child = SubTask();
        _ = Wait((int)Math.Clamp(delayMilliseconds, 0, int.MaxValue));
        return child;

        async Task Wait(int delay)
        {
            await _executor.RunWithDelay(() => ExecInMain(a, immediate, false, a.ToStringFunc(), false, child), delay, child, false).ConfigureAwait(false);
            // Otherwise the task in the queue gives it back.
            if (child.IsCancelled || Executor.IsTerminated)
                child.Dispose();
        }
    }

    public override string ToString() =>
        $"{_shortName}@{TokenHashCode}:[{TasksCounter.ActiveTasks};{TasksCounter.ActiveMainThreadTasks}]";

    public string ToColoredString() =>
        $"{_shortName}:[[00ff00]{TasksCounter.ActiveTasks}[-];[ff0000]{TasksCounter.ActiveMainThreadTasks}[-]]";

    private void Cancel(Generation expected)
    {
        if (expected.Source is not { } source ||
            Interlocked.CompareExchange(ref _source, new Generation(), expected) != expected)
        {
            return;
        }

        if (_logCancellation)
            Loggers.Important.Info(() => $"Cancel tasks of {this}; Thread:{Thread.CurrentThread.GetHashCode()}");
        try
        {
            source.Cancel();
        }
        finally
        {
            source.Dispose();
        }
    }

    private Generation Renew()
    {
        while (true)
        {
            var current = Volatile.Read(ref _source);
            if (!current.Token.IsCancellationRequested)
                return current;
            // Cancelled through a scope above.
            Cancel(current);
            if (current.Source != null)
                continue;
            var fresh = new Generation(_parent == null
                ? new CancellationTokenSource()
                : CancellationTokenSource.CreateLinkedTokenSource(_parent.Token));
            if (Interlocked.CompareExchange(ref _source, fresh, current) == current)
                return fresh;
            fresh.Source!.Dispose();
        }
    }

    /// <summary>
    /// The time from one cancellation to the next. Without a source it waits for its first work and counts as cancelled. The
    /// token stands beside the source because a disposed source no longer gives it.
    /// </summary>
    private sealed class Generation(CancellationTokenSource? source = null)
    {
        public CancellationTokenSource? Source { get; } = source;
        public CancellationToken Token { get; } = source?.Token ?? new CancellationToken(true);
    }
}
