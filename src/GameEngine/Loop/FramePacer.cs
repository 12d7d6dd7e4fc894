using System.Diagnostics;

namespace GameEngine.Loop;

/// <summary>Steps the loop by the time that really passed, and no more often than the target frame rate asks.</summary>
public sealed class FramePacer
{
    private const float LongestFrame = 1 / 3f;
    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private double _lastFrame;

    /// <summary>One frame and the wait for the next, where nothing is shown in between.</summary>
    public void RunFrame()
    {
        Step();
        WaitForNextFrame(isPacedByDisplay: false);
    }

    public void Step()
    {
        var now = _clock.Elapsed.TotalSeconds;
        var passed = (float)Math.Clamp(now - _lastFrame, 0.0001, LongestFrame);
        _lastFrame = now;
        GameLoop.Step(passed);
    }

    /// <param name="isPacedByDisplay">Showing a frame waits for the display; waiting the full time as well would skip some.</param>
    public void WaitForNextFrame(bool isPacedByDisplay)
    {
        var rate = Application.IsPaused ? 10 : Application.TargetFrameRate;
        if (rate <= 0)
            return;
        var end = _lastFrame + (isPacedByDisplay ? 0.95 : 1) / rate;
        // Sleeping is coarse: the last fraction of a millisecond isn't worth keeping a processor busy.
        for (var left = end - _clock.Elapsed.TotalSeconds; left >= 0.001; left = end - _clock.Elapsed.TotalSeconds)
            Thread.Sleep((int)(left * 1000));
    }
}
