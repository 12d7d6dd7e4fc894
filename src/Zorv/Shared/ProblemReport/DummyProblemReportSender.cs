using Zorv;

namespace Shared.ProblemReport;

/// <summary>Only notes reports in the log: for builds without a report server.</summary>
public class DummyProblemReportSender : IProblemReportSender
{
    public event Action? ReportSent;

    public bool AutoReportsEnabled { get; set; } = true;

    public bool Send(string fromEmail, string message, ProblemReportType type, string subjectSuffix, string? stacktrace = null, string? logDump = null)
    {
        Log.Warn($"DummyProblemReportSender: [Email:{fromEmail}; Type:{type}; '{message}'; suffix:{subjectSuffix}]");
        ReportSent?.Invoke();
        return true;
    }
}
