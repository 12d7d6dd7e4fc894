using System.Diagnostics;
using GameEngine.Timing;

namespace Voxmoor.Tools.Performance;

/// <summary>The frame clock: when the running frame started and which one it is.</summary>
public static class CurrentFrame
{
    // UTC at start plus a stopwatch: a correction of the system clock must not look like a stall.
    private static readonly long Origin = DateTime.UtcNow.Ticks;
    private static readonly long Started = Stopwatch.GetTimestamp();

    static CurrentFrame() => OnStartFrame();

    public static long NowTicks => Origin + Stopwatch.GetElapsedTime(Started).Ticks;

    /// <summary>0 between two frames.</summary>
    public static long StartFrameTicks { get; private set; }

    public static long FrameCount { get; private set; }

    /// <summary>0 when no frame runs.</summary>
    public static long DurationTicks => StartFrameTicks is var start and not 0 ? NowTicks - start : 0;

    /// <summary>−1 when no frame runs.</summary>
    public static float DurationMillis => StartFrameTicks is var start and not 0 ? (NowTicks - start) / 10_000f : -1;

    /// <summary>Makes sure that the clock runs.</summary>
    public static void Init()
    {
    }

    public static void OnStartFrame()
    {
        StartFrameTicks = NowTicks;
        FrameCount = FrameTime.FrameCount;
    }

    public static void OnEndFrame()
    {
        FrameProfiler.Instance.OnEndFrame();
        StartFrameTicks = 0;
    }
}
