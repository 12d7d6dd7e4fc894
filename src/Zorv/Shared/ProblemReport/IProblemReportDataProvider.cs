namespace Shared.ProblemReport;

public interface IProblemReportDataProvider
{
    /// <summary>One short text that names the client and the device.</summary>
    string GetDeviceInfo();

    /// <summary>Several lines about the device.</summary>
    string GetHeader();
}
