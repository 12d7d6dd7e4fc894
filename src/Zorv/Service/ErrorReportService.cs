using GameEngine.Diagnostics;
using Shared.ProblemReport;
using Zorv.Logger;

namespace Zorv.Service;

/// <summary>
/// Has every Error line sent as an automatic report, and writes what the engine reports on its console into the log.
/// </summary>
public class ErrorReportService
{
    private const int ReasonMaxLength = 40;

    private static EngineConsole.MessageHandler? _engineLogHandler;

    private readonly IProblemReportSender _problemReportSender;
    private readonly string[] _ignoreMessages;
    private readonly HashSet<string> _reportedMessages = [];

    /// <param name="ignoreMessages">Parts of messages about usual network trouble: warnings, never reports.</param>
    public ErrorReportService(IProblemReportSender problemReportSender, string[] ignoreMessages)
    {
        _problemReportSender = problemReportSender;
        _ignoreMessages = ignoreMessages;
        // One handler at a time, as for the log: the last service replaces those before it.
        EngineConsole.MessageReceived -= _engineLogHandler;
        EngineConsole.MessageReceived += _engineLogHandler = EngineLogHandler;
        Log.OnLog = OnLog;
        Guard.WatchProcess();
    }

    public void OnLog(Log.Level level, string formattedLog, string rawLog)
    {
        LogContainer.Enqueue(formattedLog);
        if (level == Log.Level.Error)
            _problemReportSender.Send($"Error: {rawLog[..Math.Min(rawLog.Length, ReasonMaxLength)]}", ProblemReportType.Auto);
    }

    public void EngineLogHandler(string logString, string stacktrace, ConsoleMessageKind type)
    {
        if (Log.IsMine(logString))
            return;
        var message = $"{logString}\n{stacktrace}";
        if (type == ConsoleMessageKind.Log)
            Log.Info(() => message);
        else if (type == ConsoleMessageKind.Warning || ShouldIgnore(message))
            Log.Warn(message);
        else
            Log.Error($"[ULH] {(type == ConsoleMessageKind.Exception ? "Uncaught" : type.ToString())} {message}");
    }

    /// <summary>Also true for everything that was asked about before.</summary>
    private bool ShouldIgnore(string fullMessage)
    {
        if (_ignoreMessages.Any(part => fullMessage.Contains(part, StringComparison.OrdinalIgnoreCase)))
            return true;
        lock (_reportedMessages)
            return !_reportedMessages.Add(fullMessage);
    }
}
