using System.Diagnostics;

namespace Voxmoor.Model.Core;

/// <summary>
/// The client's estimate of the server's clock: what it said at the last synchronisation, and the time that has passed
/// since. Any thread may read it while another synchronises.
/// </summary>
public static class ServerTime
{
    private sealed record Sample(long Millis, long Timestamp);

    private static volatile Sample? _sample;

    /// <summary>0 until the first synchronisation.</summary>
    public static long Initial => _sample?.Millis ?? 0;

    public static long Now => _sample is { } sample ? sample.Millis + Since(sample) : NotSynchronized();

    public static long SinceServerTimeSync => _sample is { } sample ? Since(sample) : NotSynchronized();

    public static void Update(long millis) => _sample = new Sample(millis, Stopwatch.GetTimestamp());

    // A stopwatch: a correction of the device's clock must not move the game.
    private static long Since(Sample sample) => (long)Stopwatch.GetElapsedTime(sample.Timestamp).TotalMilliseconds;

    private static long NotSynchronized()
    {
        Log.Error($"Illegal usage of ServerTime before initial server time sync \n {new StackTrace()}");
        return 0;
    }
}
