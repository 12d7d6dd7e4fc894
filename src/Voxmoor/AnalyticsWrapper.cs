namespace Voxmoor;

/// <summary>
/// The one door to a statistics service. Without a service, as on desktops, every event is dropped.
/// </summary>
public static class AnalyticsWrapper
{
    /// <summary>Takes a name and an optional number. Called on the main thread.</summary>
    public static Action<string, float?>? Service { get; set; }

    public static void LogEvent(string eventName)
    {
        if (Service is not { } service)
            return;
        Loggers.Stats.Info(() => eventName);
        Tasks.Root.ExecInMain(() => service(eventName, null));
    }

    public static void LogEventWithParameters(string eventName, params (string Name, object? Value)[] parameters) =>
        LogEventWithParameters(eventName, parameters.ToDictionary(p => p.Name, p => p.Value?.ToString() ?? ""));

    public static void LogEventWithParameters(string eventName, string name, object? value) =>
        LogEventWithParameters(eventName, (name, value));

    public static void LogEventWithParameters(string eventName, Dictionary<string, string> parameters)
    {
        if (Service is not { } service)
            return;
        Loggers.Stats.Info(() => $"EventName: {eventName}\r\nParameters:" +
                                 string.Concat(parameters.Select(p => $"\r\n{p.Key} : {p.Value}")));
        Tasks.Root.ExecInMain(() =>
        {
            foreach (var (name, value) in parameters)
                service($"{eventName}:{name}:{value}", 1);
        });
    }
}
