namespace Voxmoor.Core.Tasks;

/// <summary>How many threads each kind of work gets on this machine. The first use fits the process's thread pool to it.</summary>
public static class ThreadsConfig
{
    // A job that waits for another one must not stop the pool of a small machine.
    private const int LeastMaximum = 4;

    private static readonly int Cores = Environment.ProcessorCount;

    static ThreadsConfig() => SetupThreadPool();

    public static int LiteTasksThreads => 1;

    public static int HeavyTasksThreads => HeavyThreadsFor(Cores);

    public static int HeavyThreadsFor(int cores) => Math.Max(1, cores - ReservedForMainThreadAndRendering(cores) - LiteTasksThreads);

    private static int ReservedForMainThreadAndRendering(int cores) => cores < 5 ? 1 : 2;

    private static void SetupThreadPool()
    {
        var reserved = ReservedForMainThreadAndRendering(Cores);
        ThreadPool.GetMinThreads(out _, out var minPorts);
        var minUpdated = ThreadPool.SetMinThreads(Math.Max(1, Cores - reserved), minPorts);
        ThreadPool.GetMaxThreads(out _, out var maxPorts);
        var maxUpdated = ThreadPool.SetMaxThreads(Math.Max(LeastMaximum, Cores), maxPorts);
        ThreadPool.GetMinThreads(out var minWorkers, out minPorts);
        ThreadPool.GetMaxThreads(out var maxWorkers, out maxPorts);
        Log.Warn($"Current threadpool config. Workers [{minWorkers} - {maxWorkers}]; portThreads: [{minPorts} - {maxPorts}]; " +
            $"minUpdated: {minUpdated}; maxUpdated: {maxUpdated}");
        Log.Warn($"CPU cores: {Cores}; Reserved for MainThread:{reserved}; Heavy:{HeavyTasksThreads}");
    }
}
