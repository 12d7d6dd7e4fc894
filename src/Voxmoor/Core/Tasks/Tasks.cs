using Testables.Impl;
using Voxmoor.Tools.Performance;
using Zorv.Tools;

namespace Voxmoor.Core.Tasks;

/// <summary>
/// The tree of scopes and the main thread's queue, which is drained after every frame's late update within a budget.
/// </summary>
public class Tasks
{
    /// <summary>In a frame that has already lasted too long, the drain still gets 5 ms. In ticks of 100 ns.</summary>
    public const long MinFrameBudgetTicks = 50_000;

    public static readonly IExecutor HeavyTasksExecutor = new HeavyTasksExecutor(ThreadsConfig.HeavyTasksThreads);
    public static readonly IExecutor LiteTasksExecutor = new Executor();

    /// <summary>For work that outlives every reset.</summary>
    public static readonly ParentTask NonCancellable = new(null, "NC", LiteTasksExecutor);
    public static readonly ParentTask Root = new(NonCancellable, "R", LiteTasksExecutor);
    public static readonly ParentTask Sounds = new(Root, "SN", LiteTasksExecutor);

    /// <summary>Ends when the player leaves the map, but outlives a lost connection: for what is done once for each map.</summary>
    public static readonly ParentTask Game = new(Root, "G", LiteTasksExecutor);

    /// <summary>Ends with the connection.</summary>
    public static readonly ParentTask Socket = new(Root, "S", LiteTasksExecutor);

    /// <summary>Ends with the login.</summary>
    public static readonly ParentTask Account = new(Socket, "A", LiteTasksExecutor);

    /// <summary>Ends when the player leaves the map.</summary>
    public static readonly ParentTask Map = new(Account, "M", LiteTasksExecutor);
    public static readonly ParentTask Chunks = new(Map, "C", HeavyTasksExecutor);

    private static readonly MainThreadTaskBalancer MainThreadTaskBalancer = new();
    public const long UsualFrameBudgetTicks = 330_000;

    private static IMainThreadExecutor? _mainThreadExecutor;

    public Tasks(IEngineEventService eventService, IMainThreadExecutor mainThreadExecutor)
    {
        _mainThreadExecutor = mainThreadExecutor;
        CurrentFrame.Init();
        eventService.LateUpdate += EventServiceOnUpdate;
    }

    /// <summary>
    /// Tasks may fill a frame up to this length. Drawing comes after, so a fast display wants less than the usual 33 ms.
    /// </summary>
    public static long MaxFrameBudgetTicks { get; set; } = UsualFrameBudgetTicks;

    public static bool IsMainThread => _mainThreadExecutor!.IsInMainThread();

    public static void AddTaskToMainThread(Action task, MainThreadTaskBalancer.TaskType type, Func<string> name, Action? dropped = null) =>
        MainThreadTaskBalancer.Add(task, type, name, dropped);

    /// <summary>Drops everything that waits for the main thread and cancels all scopes but <see cref="NonCancellable"/>.</summary>
    public static void Clear()
    {
        MainThreadTaskBalancer.Clear();
        Root.Cancel();
    }

    /// <summary>For good: from now on nothing new starts.</summary>
    public static void Terminate() => Executor.IsTerminated = true;

    public static void ParseAndLogException(Exception e, string taskName)
    {
        var frame = e.StackTrace?.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries).FirstOrDefault()?.Trim() ?? "";
        var arguments = frame.LastIndexOf('(');
        if (arguments < 0)
        {
            Log.Error($"ThreadProcessor task exception in {taskName}", e);
            return;
        }

        var method = frame[..arguments];
        Log.Error($"{e.GetType().Name}: {method[(method.LastIndexOf('.') + 1)..]} in {taskName}", e);
    }

    public override string ToString() => Describe();

    /// <summary>All scopes with their counts, and how many movements of other players wait.</summary>
    public static string Describe() =>
        $"{string.Join(", ", ParentTask.AllParentTasks)} MV:{MainThreadTaskBalancer.EnemyMovesTasksCount()}";

    public static string ToColoredString() =>
        $"{string.Join(", ", ParentTask.AllParentTasks.Select(t => t.ToColoredString()))}, MV:[ff0000]{MainThreadTaskBalancer.EnemyMovesTasksCount()}[-]";

    /// <summary>Runs waiting tasks: at least one, and more as long as the frame or the drain itself has time left.</summary>
    public void EventServiceOnUpdate()
    {
        var start = CurrentFrame.NowTicks;
        while (MainThreadTaskBalancer.GetTask() is { } task)
        {
            try
            {
                task.Task();
            }
            catch (Exception e)
            {
                ParseAndLogException(e, task.Name());
            }

            if (CurrentFrame.DurationTicks >= MaxFrameBudgetTicks && CurrentFrame.NowTicks - start > MinFrameBudgetTicks)
                return;
        }
    }
}
