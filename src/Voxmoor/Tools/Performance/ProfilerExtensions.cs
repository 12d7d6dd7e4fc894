/*
 * Helpers for the profiler's texts and for timing an action that never queued.
 */
namespace Voxmoor.Tools.Performance;

public static class ProfilerExtensions
{
    /// <summary>The number of decimal digits, without the sign.</summary>
    public static int DigitsCount(this int n)
    {
        // Starts at 1 because 0 has one digit; 250 leaves 25, 2 and 0, which makes 3.
        var digits = 1;
        for (var rest = n / 10; rest != 0; rest /= 10)
            digits++;
        return digits;
    }

    public static void InvokeWithProfiler(this Action? a, Func<string>? name) => FrameProfiler.Invoke(a, name, null);
}
