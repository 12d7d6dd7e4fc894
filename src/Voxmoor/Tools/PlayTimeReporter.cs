/*
 * Keeps two independent records and sends them as analytics events. For play time, a timer ticks
 * every five seconds, looks up the kind of connection on its own thread and hands the counting to
 * the main thread; ReportPlayTime stops the timer and sends the sums. For map building, only a
 * start time is kept until ReportMapBuildTime arrives with the same look radius. A report without
 * a started record does nothing.
 */
using System.Net.NetworkInformation;

namespace Voxmoor.Tools;

/// <summary>Tells the statistics how long players stay in a mode, and how long the first land around them takes.</summary>
public static class PlayTimeReporter
{
    private const int GameTimeLoggingIntervalSeconds = 5;
    private const string EventNameTotal = "TotalGameModeTime";
    private const string EventNameByReach = "GameModeTimeByReachability";
    private const string EventNameMapBuilding = "MapBuildingTime";

    /// <summary>Shorter visits don't count.</summary>
    private const int MinReportedSeconds = 21;

    private static readonly Dictionary<string, long> TotalTimeByInternetReachability = [];

    /// <summary>
    /// Also tells whether a recording runs: null means none.
    /// </summary>
    private static Timer? _playTimeLoggingTimer;
    private static long _totalGameModeTime;
    private static GameType _trackingGameType;
    private static int _lookRadius;
    private static HardwareLevel _deviceTier;
    private static DateTime? _mapBuildStartTime;

    /// <summary>The time doesn't count.</summary>
    public static bool IsPaused { get; set; }

    public static void StartRecordingPlayTime(GameType gameType)
    {
        _trackingGameType = gameType;
        _totalGameModeTime = 0;
        TotalTimeByInternetReachability.Clear();
        // A second start without a report drops the earlier recording.
        _playTimeLoggingTimer?.Dispose();
        var interval = TimeSpan.FromSeconds(GameTimeLoggingIntervalSeconds);
        _playTimeLoggingTimer = new Timer(OnTimer, null, interval, interval);
    }

    public static void ReportPlayTime(GameType gameType)
    {
        if (_playTimeLoggingTimer == null)
            return;
        // Stopped before the checks, so a recording is used up even when it's rejected below.
        _playTimeLoggingTimer.Dispose();
        _playTimeLoggingTimer = null;
        if (gameType != _trackingGameType)
        {
            Loggers.Stats.Warn($"PlayTimeReporter start GameType {_trackingGameType} != report GameType {gameType}");
            return;
        }

        // Time grows in steps of 5 seconds, so 20 is dropped and 25 is the least that is sent.
        if (_totalGameModeTime < MinReportedSeconds)
            return;
        AnalyticsWrapper.LogEventWithParameters(EventNameTotal, $"{gameType}", _totalGameModeTime);
        // The minimum applies to the total alone; a single kind of connection may report just 5
        // seconds.
        foreach (var (reachability, seconds) in TotalTimeByInternetReachability)
            AnalyticsWrapper.LogEventWithParameters(EventNameByReach, $"{gameType}-{reachability}", seconds);
    }

    public static void StartRecordingInitialMapBuilding(int lookRadius, HardwareLevel deviceTier) =>
        (_lookRadius, _deviceTier, _mapBuildStartTime) = (lookRadius, deviceTier, DateTime.UtcNow);

    /// <summary>The land around the player is there.</summary>
    public static void ReportMapBuildTime(int lookRadius)
    {
        if (_mapBuildStartTime is not { } start)
            return;
        // The start time is kept here, so a later call with the expected radius still reports,
        // measured from the original start.
        if (lookRadius != _lookRadius)
        {
            Log.Warn($"Look radius changed while tracking MapBuildTime! [_lookRadius: {_lookRadius}; lookRadius: {lookRadius}]");
            return;
        }

        // Cleared so that one start gives at most one event.
        _mapBuildStartTime = null;
        AnalyticsWrapper.LogEventWithParameters(
            EventNameMapBuilding, $"Tier{_deviceTier}-LookRadius{lookRadius}", (int)(DateTime.UtcNow - start).TotalSeconds);
    }

    /// <summary>The system is asked on the timer's thread, because its answer may take a while.</summary>
    private static void OnTimer(object? state)
    {
        var reachability = Reachability();
        Tasks.Map.ExecInMain(() => Count(reachability));
    }

    private static string Reachability()
    {
        try
        {
            // Loopback and tunnel links can be up without any network, so they don't count as a
            // connection.
            var kinds = NetworkInterface.GetAllNetworkInterfaces().Where(static link => link.OperationalStatus == OperationalStatus.Up)
                .Select(static link => link.NetworkInterfaceType).Except([NetworkInterfaceType.Loopback, NetworkInterfaceType.Tunnel]).ToArray();
            if (kinds.Length > 0)
            {
                // Mobile only when every remaining link is; one cable or Wi-Fi link beside it
                // makes the connection local.
                return kinds.All(static kind => kind is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2 or NetworkInterfaceType.Wman)
                    ? "ReachableViaCarrierDataNetwork"
                    : "ReachableViaLocalAreaNetwork";
            }
        }
        catch (NetworkInformationException e)
        {
            Loggers.Stats.Warn("The kind of connection is unknown", e);
        }

        return "NotReachable";
    }

    private static void Count(string reachability)
    {
        // Disposing the timer doesn't recall a count that is already on its way; the null check
        // drops it. A pause is judged at this moment and discards the whole step.
        if (IsPaused || _playTimeLoggingTimer == null)
            return;
        _totalGameModeTime += GameTimeLoggingIntervalSeconds;
        // The first step for a kind of connection starts from 0.
        TotalTimeByInternetReachability[reachability] =
            TotalTimeByInternetReachability.GetValueOrDefault(reachability) + GameTimeLoggingIntervalSeconds;
    }
}
