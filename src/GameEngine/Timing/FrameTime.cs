using System.Diagnostics;

namespace GameEngine.Timing;

/// <summary>The engine's time. Constant within a frame, except for the real-time clock.</summary>
public static class FrameTime
{
    private static readonly Stopwatch Clock = Stopwatch.StartNew();

    /// <summary>Number of the current frame; 0 before the first.</summary>
    public static long FrameCount { get; private set; }

    /// <summary>Length of the last frame in seconds, scaled.</summary>
    public static float DeltaTime { get; private set; }

    public static float UnscaledDeltaTime { get; private set; }

    /// <summary>Moving average of <see cref="DeltaTime"/>.</summary>
    public static float SmoothDeltaTime { get; private set; }

    public static float TimeScale { get; set; } = 1;

    /// <summary>Scaled seconds since the start.</summary>
    public static float Time { get; private set; }

    public static double PreciseTime { get; private set; }

    /// <summary>Unscaled seconds of frames since the start.</summary>
    public static double UnscaledTime { get; private set; }

    /// <summary>Real seconds since the program started, also within a frame. Any thread.</summary>
    public static double RealtimeSinceStartup => Clock.Elapsed.TotalSeconds;

    internal static void Advance(float seconds)
    {
        FrameCount++;
        UnscaledDeltaTime = seconds;
        DeltaTime = seconds * TimeScale;
        SmoothDeltaTime = FrameCount == 1 ? DeltaTime : SmoothDeltaTime * 0.8f + DeltaTime * 0.2f;
        PreciseTime += DeltaTime;
        UnscaledTime += seconds;
        Time = (float)PreciseTime;
    }

    internal static void Reset()
    {
        FrameCount = 0;
        DeltaTime = UnscaledDeltaTime = SmoothDeltaTime = Time = 0;
        PreciseTime = UnscaledTime = 0;
        TimeScale = 1;
    }
}
