using System.Runtime.CompilerServices;
using Voxmoor.Core.Tasks;

namespace Voxmoor.Tests.Core;

internal static class TaskSystem
{
    /// <summary>Before any test, so that the lines about the thread pool appear in none.</summary>
    [ModuleInitializer]
    internal static void Start()
    {
        using var lines = new LogCapture();
        _ = ThreadsConfig.HeavyTasksThreads;
    }
}
