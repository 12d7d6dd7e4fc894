namespace Shared.ProblemReport;

public enum ProblemReportType
{
    /// <summary>Written by the player.</summary>
    General = 0,
    Update = 1,

    /// <summary>Sent by the program for an error.</summary>
    Auto = 2,
    Feedback = 3,
    FPSLog = 4,
}
