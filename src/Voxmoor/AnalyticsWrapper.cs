/*
 * Sends named events to the statistics service and writes them to the log. StartSession opens the
 * gate on the main thread; until then, and on platforms without analytics, the logging methods
 * return without effect. The overloads with parameters end in the one that takes a dictionary, and
 * each hands its sending to the main thread.
 */
using GameEngine.Platform;

namespace Voxmoor;

/// <summary>The one door to the statistics service. What comes before the session is dropped.</summary>
public static class AnalyticsWrapper
{
    private const string TimestampHeaderParam = "timestamp";

    /// <summary>
    /// Written on the main thread but read by whichever thread logs an event, hence volatile.
    /// </summary>
    private static volatile bool _initialized;

    /// <summary>Without one, events only go to the log.</summary>
    public static IAnalytics? Service { get; set; }

    public static void StartSession() => Tasks.Root.ExecInMain(static () =>
    {
        if (PlatformDependentConstants.SupportsAnalytics)
            Service?.StartSession();
        _initialized = PlatformDependentConstants.SupportsAnalytics;
    });

    public static void LogEvent(string eventName)
    {
        if (!_initialized)
            return;
        Loggers.Stats.Info(() => eventName);
        Tasks.Root.ExecInMain(() => Service?.SendDesignEvent(eventName, null));
    }

    /// <summary>
    /// A null value becomes an empty text. Names must differ, because ToDictionary throws on a
    /// duplicate, even before the session.
    /// </summary>
    public static void LogEventWithParameters(string eventName, params (string Name, object? Value)[] parameters) =>
        LogEventWithParameters(eventName, parameters.ToDictionary(p => p.Name, p => p.Value?.ToString() ?? ""));

    public static void LogEventWithParameters(string eventName, string name, object? value) =>
        LogEventWithParameters(eventName, (name, value));

    public static void LogEventWithParameters(string eventName, Dictionary<string, string> parameters)
    {
        if (!_initialized)
            return;
        Loggers.Stats.Info(() => $"EventName: {eventName}\r\nParameters:" +
                                 string.Concat(parameters.Select(p => $"\r\n{p.Key} : {p.Value}")));
        // The dictionary is captured, not copied, so callers must not change it afterwards.
        Tasks.Root.ExecInMain(() =>
        {
            // Each parameter becomes an event of its own: "Shop" with item = sword is sent as
            // "Shop:item:sword" with the value 1. Without parameters nothing is sent.
            foreach (var (name, value) in parameters)
                Service?.SendDesignEvent($"{eventName}:{name}:{value}", 1);
        });
    }

    /// <summary>The event with the time since the program's start.</summary>
    public static void LogEventWithHeaders(string eventName, params (string Name, object? Value)[] parameters) =>
        LogEventWithParameters(eventName, [.. parameters, (TimestampHeaderParam, (float)GameEngine.Timing.FrameTime.RealtimeSinceStartup)]);
}
