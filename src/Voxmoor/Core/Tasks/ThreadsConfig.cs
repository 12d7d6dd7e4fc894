namespace Voxmoor.Core.Tasks;

/// <summary>How many threads each kind of work gets on this machine.</summary>
public static class ThreadsConfig
{
    private static readonly int Cores = Environment.ProcessorCount;
    private static readonly int ReservedForMainThreadAndRendering = Cores < 5 ? 1 : 2;

    public static int LiteTasksThreads => 1;

    public static int HeavyTasksThreads => HeavyThreadsFor(Cores);

    public static int HeavyThreadsFor(int cores) => Math.Max(1, cores - (cores < 5 ? 1 : 2) - LiteTasksThreads);

    /// <summary>Fits the process's thread pool to the machine. No job may block a pool thread for long.</summary>
    public static void SetupThreadPool()
    {
        ThreadPool.GetMinThreads(out _, out var minPorts);
        var minUpdated = ThreadPool.SetMinThreads(Math.Max(1, Cores - ReservedForMainThreadAndRendering), minPorts);
        ThreadPool.GetMaxThreads(out _, out var maxPorts);
        var maxUpdated = ThreadPool.SetMaxThreads(Cores, maxPorts);
        ThreadPool.GetMinThreads(out var minWorkers, out minPorts);
        ThreadPool.GetMaxThreads(out var maxWorkers, out maxPorts);
        Log.Warn($"Current threadpool config. Workers [{minWorkers} - {maxWorkers}]; portThreads: [{minPorts} - {maxPorts}]; minUpdated: {minUpdated}; maxUpdated: {maxUpdated}");
        Log.Warn($"CPU cores: {Cores}; Reserved for MainThread:{ReservedForMainThreadAndRendering}; Heavy:{HeavyTasksThreads}");
    }
}
