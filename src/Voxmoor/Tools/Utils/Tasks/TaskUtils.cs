/*
 * Polls with Task.Delay between looks: SkipFrames compares the frame counter with its value at the
 * start, and the WaitUntil forms ask a condition. After each delay the code goes on in the
 * synchronization context of the call, if there was one, so a condition begun on the main thread
 * is asked there again.
 */
using System.Diagnostics;
using GameEngine.Timing;

namespace Voxmoor.Tools.Utils.Tasks;

/// <summary>Waits for frames or conditions by looking again every <see cref="TaskTimeDelay"/> milliseconds.</summary>
public static class TaskUtils
{
    public const int TaskTimeDelay = 25;

    public static Task SkipCurrentFrame() => SkipFrames(1);

    public static Task<bool> SkipCurrentFrame(CancellationToken ct) => SkipFrames(1, ct);

    /// <summary>Waits at least once, whatever the number.</summary>
    public static async Task SkipFrames(int frames)
    {
        var start = FrameTime.FrameCount;
        do
            await Task.Delay(TaskTimeDelay);
        while (FrameTime.FrameCount - start < frames);
    }

    /// <returns>False when the wait was cancelled.</returns>
    public static async Task<bool> SkipFrames(int framesCount, CancellationToken ct)
    {
        var start = FrameTime.FrameCount;
        try
        {
            // More frames may pass than were asked for: at 60 frames a second, one delay of 25 ms
            // already spans one or two.
            do
                await Task.Delay(TaskTimeDelay, ct);
            while (FrameTime.FrameCount - start < framesCount);
            return true;
        }
        catch (OperationCanceledException e)
        {
            // The cancellation ends here and isn't thrown on, so a caller must look at the result.
            Log.Warn(e.Message, e);
            return false;
        }
    }

    public static async Task WaitUntil(Func<bool> predicate)
    {
        // Returns without a delay if the condition already holds; otherwise only the condition can
        // end the wait.
        while (!predicate())
            await Task.Delay(TaskTimeDelay);
    }

    public static async Task WaitUntilWithTimeout(Func<bool> predicate, TimeSpan timeout, Action timeoutCallback)
    {
        if (!await WaitUntilWithTimeout(predicate, timeout))
            timeoutCallback();
    }

    /// <returns>Whether the condition held in time; it is asked at least once.</returns>
    public static async Task<bool> WaitUntilWithTimeout(Func<bool> predicate, TimeSpan timeout)
    {
        var start = Stopwatch.GetTimestamp();
        while (!predicate())
        {
            // Reached only when the condition has just failed. With a timeout of 60 ms the looks
            // come at about 0, 25, 50 and 75 ms, and the last one gives up, or still succeeds if
            // the condition holds by then.
            if (Stopwatch.GetElapsedTime(start) >= timeout)
                return false;
            await Task.Delay(TaskTimeDelay);
        }

        return true;
    }
}
