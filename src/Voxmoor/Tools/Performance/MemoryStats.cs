/*
 * Builds one line of text from a table of named counters, each read anew when Describe is called.
 * Init and Dispose only flip the switch that Describe obeys; they hold no resources.
 */
using System.Diagnostics;
using System.Globalization;
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Resources;

namespace Voxmoor.Tools.Performance;

/// <summary>The memory counters of the log's status lines. Sounds and pictures reserve no more than they use.</summary>
public static class MemoryStats
{
    /// <summary>
    /// Functions rather than values, so that nothing is measured while the counters are off.
    /// </summary>
    private static readonly (string Name, Func<long> Bytes)[] Counters =
    [
        ("System Used Memory", () => Environment.WorkingSet),
        ("Total Used Memory", () => GC.GetTotalMemory(false) + NativeBytes()),
        ("Total Reserved Memory", PrivateBytes),
        ("GC Reserved Memory", () => GC.GetGCMemoryInfo().TotalCommittedBytes),
        ("GC Used Memory", () => GC.GetTotalMemory(false)),
        ("Profiler Used Memory", () => EnabledFrameProfiler.Memory.Used),
        ("Profiler Reserved Memory", () => EnabledFrameProfiler.Memory.Reserved),
        ("Audio Used Memory", AudioBytes),
        ("Audio Reserved Memory", AudioBytes),
        ("Video Used Memory", () => Rendering.MemoryBytes),
        ("Video Reserved Memory", () => Rendering.MemoryBytes),
    ];

    private static bool _isStarted;

    public static void Init() => _isStarted = true;

    public static void Dispose() => _isStarted = false;

    /// <summary>All counters; an empty text while they are off.</summary>
    public static string Describe() => _isStarted
        ? string.Join(';', Counters.Select(counter => $"{counter.Name} : {ToMB(counter.Bytes())}"))
        : "";

    /// <summary>
    /// The invariant culture keeps the decimal point on every system: 1,572,864 bytes give "1.50
    /// MB".
    /// </summary>
    public static string ToMB(long bytes) => string.Create(CultureInfo.InvariantCulture, $"{bytes / 1024f / 1024f:F2} MB");

    private static long AudioBytes() => ResourceLibrary.FindObjectsOfTypeAll<AudioClip>().Sum(static clip => clip.MemoryBytes);

    /// <summary>
    /// What the process holds beyond the managed heap. Committed heap memory needn't be resident,
    /// so the difference can fall below zero and is cut off there.
    /// </summary>
    private static long NativeBytes() => Math.Max(0, Environment.WorkingSet - GC.GetGCMemoryInfo().TotalCommittedBytes);

    private static long PrivateBytes()
    {
        using var process = Process.GetCurrentProcess();
        return process.PrivateMemorySize64;
    }
}
