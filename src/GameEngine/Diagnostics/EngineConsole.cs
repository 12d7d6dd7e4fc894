namespace GameEngine.Diagnostics;

/// <summary>
/// The console of the whole process. The engine reports here what callbacks throw; anyone may listen to all messages,
/// on the thread that writes them.
/// </summary>
public static class EngineConsole
{
    /// <param name="text">The message.</param>
    /// <param name="stackTrace">Where it came from; may be empty.</param>
    public delegate void MessageHandler(string text, string stackTrace, ConsoleMessageKind kind);

    // A handler that writes to the console itself must not be called for its own message.
    [ThreadStatic] private static bool _notifying;

    public static event MessageHandler? MessageReceived;

    /// <summary>Where messages are printed; null keeps them silent.</summary>
    public static TextWriter? Output { get; set; } = Console.Error;

    public static void Info(string text) => Write(text, "", ConsoleMessageKind.Log);

    public static void Warn(string text) => Write(text, "", ConsoleMessageKind.Warning);

    public static void Error(string text) => Write(text, Environment.StackTrace, ConsoleMessageKind.Error);

    /// <param name="context">What failed, such as the name of a scene object and its component.</param>
    public static void Exception(Exception exception, string? context = null)
    {
        var text = $"{exception.GetType().Name}: {exception.Message}";
        Write(context == null ? text : $"{context}: {text}", exception.StackTrace ?? "", ConsoleMessageKind.Exception);
    }

    private static void Write(string text, string stackTrace, ConsoleMessageKind kind)
    {
        Output?.WriteLine(kind == ConsoleMessageKind.Exception ? $"{text}\n{stackTrace}" : text.TrimEnd('\n'));
        if (_notifying || MessageReceived is not { } handlers)
            return;
        _notifying = true;
        try
        {
            handlers(text, stackTrace, kind);
        }
        finally
        {
            _notifying = false;
        }
    }
}
