using System.Collections.Concurrent;
using GameEngine.Diagnostics;
using Shared.NetworkTools;
using Zorv.Logger;

namespace Shared.ProblemReport;

/// <summary>
/// Uploads reports with the log history. Automatic ones go out once per stack trace or subject in a run.
/// </summary>
public class ProblemReportSender(
    string projectName, string clientBuildNumber, string problemReportServerUrl, bool isDebugBuild,
    IProblemReportDataProvider? problemReportDataProvider) : IProblemReportSender
{
    private const int ReasonMaxLength = 50;

    // The word by which the server knows the client's platform, as name and as value.
    private const string PlatformTag = "desktop";

    private readonly ConcurrentDictionary<string, bool> _sentAutomatically = new();

    public event Action? ReportSent;

    public bool AutoReportsEnabled { get; set; } = true;

    public bool Send(string fromEmail, string message, ProblemReportType type, string subjectSuffix, string? stacktrace = null, string? logDump = null)
    {
        if (!AutoReportsEnabled)
            return false;
        try
        {
            var subject = (isDebugBuild ? "[Dev_build] " : "") + GetMailSubject(type) + subjectSuffix;
            if (type == ProblemReportType.Auto)
            {
                subject = $"{message[..Math.Min(message.Length, ReasonMaxLength)]} [{subject}]";
                // Before the history is put together: most errors come in swarms.
                if (!_sentAutomatically.TryAdd(stacktrace ?? subject, true))
                    return false;
            }

            SendData(GetServerReportType(type), fromEmail, subject, message, logDump ?? LogContainer.Dump());
            return true;
        }
        catch (Exception e)
        {
            EngineConsole.Error($"Exception while sending {type} problem report while SendData: {e}");
            return false;
        }
    }

    public string GetMailSubject(ProblemReportType type) =>
        $"{GetPrefixByType(type)} ({problemReportDataProvider?.GetDeviceInfo()})";

    public static string GetPrefixByType(ProblemReportType type) => type switch
    {
        ProblemReportType.General => "General problem report",
        ProblemReportType.Update => "Update problem report",
        ProblemReportType.Auto => "APR",
        ProblemReportType.Feedback => "Feedback problem report",
        ProblemReportType.FPSLog => "FPS record",
        _ => type.ToString("D"),
    };

    public static string GetServerReportType(ProblemReportType type) => type switch
    {
        ProblemReportType.Auto => "auto",
        ProblemReportType.Feedback => "feedback",
        _ => "manual",
    };

    private void SendData(string type, string fromEmail, string mailSubject, string message, string logDump)
    {
        var header = problemReportDataProvider?.GetHeader() ?? "";
        var data = header + logDump + header;
        if (data.Length == 0)
            return;
        BlockingPostWebRequest.SendDataAsync(problemReportServerUrl,
        [
            (PlatformTag, PlatformTag),
            ("type", type),
            ("build", clientBuildNumber),
            ("project", projectName),
            ("subject", mailSubject),
            ("fromEmail", fromEmail),
            ("message", message),
        ], data, () => ReportSent?.Invoke());
    }
}
