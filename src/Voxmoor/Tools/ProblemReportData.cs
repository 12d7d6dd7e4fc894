/*
 * Collects device, build and game facts into the text header of a problem report. Other code
 * registers functions through AddHeader, and GetHeader calls them each time it builds the text.
 * The external address comes from a web request that runs in the background: the constructor
 * starts it early so that the answer may be there when a report is made. No report waits for it.
 */
using System.Globalization;
using System.Text;
using GameEngine.Diagnostics;
using GameEngine.Platform;
using Shared.ProblemReport;
using Voxmoor.Config;

namespace Voxmoor.Tools;

/// <summary>What a problem report tells about the device and the state of the game.</summary>
public class ProblemReportData : IProblemReportDataProvider
{
    private const int MostEchoBytes = 1024;

    /// <summary>
    /// Shared by all instances and also used as its own lock, so any new access must lock it too.
    /// </summary>
    private static readonly List<Func<string?>> CustomHeader = [];
    private static readonly TimeSpan EchoTimeout = TimeSpan.FromSeconds(3);

    private static readonly string Rule = new('=', 26);

    private readonly string _buildInfo = Tools.GetBuildInfo();
    /// <summary>
    /// Volatile because the lookup may write it on a pool thread while a report reads it on
    /// another.
    /// </summary>
    private volatile string _externalIpAddress = "";

    public ProblemReportData() => GetExternalIp();

    /// <summary>Adds a line to all reports; an empty text adds none. The function is called on any thread.</summary>
    public static void AddHeader(Func<string?> f)
    {
        lock (CustomHeader)
            CustomHeader.Add(f);
    }

    public string GetDeviceInfo() =>
        $"{PlatformDependentConstants.BundleId} v.{Constants.ClientVersion} - {DeviceInfo.DeviceModel} "
        + $"({SystemInfo.PlatformName}: {SystemInfo.OperatingSystem})";

    public string GetHeader()
    {
        var header = new StringBuilder();
        header.AppendLine($"{Rule}DEVICE INFO{Rule}");
        header.AppendLine($"App Version: {Constants.ClientVersion}");
        header.AppendLine($"Build: {_buildInfo}");
        header.AppendLine($"IsDebugMode: {DeviceInfo.IsDebugBuild}");
        header.AppendLine($"IsDevBuild: {Constants.IsDevelopmentBuild}");
        header.AppendLine($"IsRunningBlueStacks: {DeviceInfo.IsRunningBlueStacks}");
        header.AppendLine($"TimeZone = {TimeZoneInfo.Local.GetUtcOffset(DateTime.Now)}");
        header.AppendLine($"Device = {SystemInfo.PlatformName}");
        header.AppendLine($"Model = {DeviceInfo.DeviceModel}");
        header.AppendLine($"OS = {SystemInfo.OperatingSystem}");
        header.AppendLine($"BundleId = {PlatformDependentConstants.BundleId}");
        header.AppendLine($"Locale = {LanguageTools.LocalePrefix}");
        header.AppendLine($"Date  = {DateTime.Today.ToString("d", CultureInfo.CurrentCulture)}");
        // Prints what is known at this moment; if the lookup is still running or has failed, the
        // line ends after the equals sign.
        header.AppendLine($"IP = {GetExternalIp()}");
        foreach (var line in ReadCustomLines())
            header.AppendLine(line);
        header.AppendLine(new string('=', 63));
        return header.ToString();
    }

    /// <summary>Empty until it is known, and in builds that name no page to ask.</summary>
    public string GetExternalIp()
    {
        // A known address is kept for the life of this object. While it is empty, each call starts
        // another lookup, so a failed one is tried again with the next report.
        if (_externalIpAddress.Length == 0 && DeploymentSettings.AddressEchoPage.Length > 0)
            FindExternalIp().Forget();
        return _externalIpAddress;
    }

    private static List<string> ReadCustomLines()
    {
        // The functions are copied under the lock and called outside it, so a slow one doesn't
        // block AddHeader, and one that itself calls AddHeader doesn't change the list during the
        // loop.
        Func<string?>[] functions;
        lock (CustomHeader)
            functions = [.. CustomHeader];
        var lines = new List<string>();
        foreach (var function in functions)
        {
            // Caught for each function separately, so one that throws costs only its own line and
            // not the whole report.
            try
            {
                if (function() is { Length: > 0 } line)
                    lines.Add(line);
            }
            catch (Exception e)
            {
                Log.Warn("Failed to evaluate problem report header line", e);
            }
        }

        return lines;
    }

    private async Task FindExternalIp()
    {
        try
        {
            _externalIpAddress = Encoding.UTF8.GetString(
                await Web.GetAsync(DeploymentSettings.AddressEchoPage, EchoTimeout, MostEchoBytes).ConfigureAwait(false));
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or InvalidOperationException or UriFormatException)
        {
            // Being offline or timing out is an expected outcome here, so it isn't logged and the
            // address stays unknown.
            _externalIpAddress = "";
        }
    }
}
