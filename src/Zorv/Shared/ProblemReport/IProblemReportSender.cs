namespace Shared.ProblemReport;

public interface IProblemReportSender
{
    /// <summary>A report has reached the server. Raised on any thread.</summary>
    event Action? ReportSent;

    /// <summary>While false, no report of any kind is sent.</summary>
    bool AutoReportsEnabled { get; set; }

    void Send(string message, ProblemReportType type) => Send("", " " + message, type, "");

    /// <param name="stacktrace">Tells automatic reports apart; without it their subject does.</param>
    /// <param name="logDump">The log history when missing.</param>
    /// <returns>Whether a report is on its way.</returns>
    bool Send(string fromEmail, string message, ProblemReportType type, string subjectSuffix, string? stacktrace = null, string? logDump = null);
}
