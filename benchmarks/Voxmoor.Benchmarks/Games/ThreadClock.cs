/*
 * Asks the C library for the processor time of the calling thread and turns it into milliseconds;
 * Measure takes the difference of two such readings.
 */
using System.Runtime.InteropServices;

namespace Voxmoor.Benchmarks.Games;

/// <summary>The processor's time of the calling thread: other programs on the machine hardly change it.</summary>
internal static partial class ThreadClock
{
    private const int ThreadTime = 3;

    [StructLayout(LayoutKind.Sequential)]
    private struct TimeSpec
    {
        public nint Seconds;
        public nint Nanoseconds;
    }

    public static double Milliseconds
    {
        get
        {
            GetTime(ThreadTime, out var time);
            // 2 seconds and 500,000 nanoseconds give 2000.5.
            return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
        }
    }

    /// <summary>
    /// Leaves out time spent asleep or waiting, and work that the action hands to other threads.
    /// </summary>
    public static double Measure(Action action)
    {
        var start = Milliseconds;
        action();
        return Milliseconds - start;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out TimeSpec time);
}
