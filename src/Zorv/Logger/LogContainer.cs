/*
 * Log's default handler adds each formatted line to one shared queue, and Dump joins them into a
 * text.
 */
using System.Collections.Concurrent;

namespace Zorv.Logger;

/// <summary>The newest log lines, kept in memory for problem reports.</summary>
public static class LogContainer
{
    public const int MaxCapacity = 4000;

    public static ConcurrentQueue<string> LogHistory { get; } = new();

    public static void Enqueue(string message)
    {
        LogHistory.Enqueue(message);
        // Each call adds one line and drops at most one, so parallel writers can pass the limit
        // only briefly.
        if (LogHistory.Count > MaxCapacity)
            LogHistory.TryDequeue(out _);
    }

    /// <summary>All lines, newest first.</summary>
    public static string Dump()
    {
        try
        {
            // Works on a copy, so other threads may go on logging; lines from Log.Format bring
            // their own line break.
            var lines = LogHistory.ToArray();
            Array.Reverse(lines);
            return string.Concat(lines);
        }
        catch (Exception e)
        {
            return $"Caught exception while dumping LogBuilder: {e.Message}\n{e.StackTrace}";
        }
    }
}
