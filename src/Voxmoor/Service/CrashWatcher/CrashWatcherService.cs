/*
 * Detects that the last run crashed, lowers the view distance on some devices, and frees memory
 * when it runs short. The constructor subscribes to the memory and crash events and checks the
 * preference left by the last run. OnCrashed records the crash and the radius before and after;
 * CheckCrash later turns this into one popup or dialog, whose button is reported through
 * CrashDialogClosed. The memory handlers are separate from this and meet only in ReleaseResources.
 */
using GameEngine.Platform;
using GameEngine.Resources;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Tools.Performance;

namespace Voxmoor.Service.CrashWatcher;

/// <summary>
/// The preferences tell while the game runs in front. When they still do at the next start, the game has crashed. On small
/// devices the view distance is lowered then. When the memory runs short, unused assets are freed.
/// </summary>
public class CrashWatcherService : BaseService, ICrashWatcherService
{
    private readonly MemoryWatch _memoryWatch;
    /// <summary>
    /// Equal values mean that nothing was lowered, and CheckCrash then shows no message.
    /// </summary>
    private int _startLookRadius;
    private int _finalLookRadius;

    public CrashWatcherService(View.CrashWatcher.CrashWatcher crashWatcher, MemoryWatch memoryWatch)
    {
        _memoryWatch = memoryWatch;
        memoryWatch.LowMemory += OnLowMemory;
        memoryWatch.UsageChanged += OnMemoryUsageChanged;
        crashWatcher.CrashedLastTime += OnCrashed;
        Loggers.Options.Info(() => "ApplicationStarted");
        // Has to be read before it is set below, or every start would look like a crash.
        if (Prefs.IsApplicationStarted.Value)
            OnCrashed();
        Prefs.IsApplicationStarted.Value = true;
    }

    public event Action<CheckCrashDialogResult>? CrashDialogClosed;

    public enum CheckCrashDialogResult
    {
        NoAction = 0,
        ChangeViewDistance = 1,
        Reconnect = 2,
    }

    public bool CrashedLastTime { get; private set; }

    public void ResetCrashFlag() => CrashedLastTime = false;

    public void CheckCrash(bool topNotificationInsteadDialog)
    {
        if (!CrashedLastTime)
            return;
        // Cleared before the radii are compared, so a crash is dealt with once even if there is
        // nothing to show.
        CrashedLastTime = false;
        if (_startLookRadius == _finalLookRadius)
            return;
        var message = string.Format(LangResources.Messages.ReducingChunkLoadRadius, _startLookRadius, _finalLookRadius);
        if (topNotificationInsteadDialog)
        {
            Publish(new ShowPopupSignal(message));
        }
        else
        {
            // The lower radius is already stored when this opens. The buttons only tell the
            // listeners what the player wants next.
            Publish(new ShowDialogSignal(message, LangResources.Messages.ApplicationCrashedWarning)
                .On(LangResources.Windows.Change, () => Close(CheckCrashDialogResult.ChangeViewDistance))
                .On(LangResources.Windows.Ok, () => Close(CheckCrashDialogResult.NoAction), isEscapeButton: true)
                .On(LangResources.Common.Reconnect, () => Close(CheckCrashDialogResult.Reconnect)));
        }
    }

    private void Close(CheckCrashDialogResult result) => CrashDialogClosed?.Invoke(result);

    private static void ReleaseResources()
    {
        ResourceLibrary.UnloadUnused();
        // Aggressive mode demands the highest generation, blocking and compacting. The game stands
        // still meanwhile, so this is kept for real shortage.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    private void OnLowMemory()
    {
        // Handles only the first warning; later shortages are covered by OnMemoryUsageChanged,
        // which stays subscribed.
        _memoryWatch.LowMemory -= OnLowMemory;
        // Taken before the release, to report the state at the warning. The committed size dates
        // from the last collection and may be below the current allocation: 100 MB against 120 MB
        // gives 0 unused, not -20.
        var (allocated, reserved) = (GC.GetTotalMemory(false), GC.GetGCMemoryInfo().TotalCommittedBytes);
        Log.Warn($"Low Memory warning: {MemoryStats.ToMB(allocated)} allocated, {MemoryStats.ToMB(reserved)} reserved. {MemoryStats.Describe()}");
        AnalyticsWrapper.LogEventWithParameters(
            "MemoryWarning", ("DeviceModel", DeviceInfo.DeviceModel), ("OSversion", SystemInfo.OperatingSystem),
            ("UnusedMemory", Math.Max(0, reserved - allocated)), ("AllocatedMemory", allocated), ("ReservedMemory", reserved),
            ("SystemMemory", DeviceInfo.SystemMemorySize));
        ReleaseResources();
    }

    private void OnMemoryUsageChanged(MemoryUsage usage)
    {
        if (usage != MemoryUsage.Critical)
            return;
        Log.Warn("ApplicationMemoryUsage.Critical. UnloadUnusedAssets and GC.Collect");
        ReleaseResources();
    }

    private void OnCrashed()
    {
        // The preferences and the platform may tell of the same crash.
        if (CrashedLastTime)
            return;
        CrashedLastTime = true;
        _startLookRadius = _finalLookRadius = Prefs.ChunkletLookRadius.Value;
        // Standalone devices keep their radius and send no event, but the flag stays set.
        if (DeviceInfo.IsStandalone)
            return;
        // Weak devices, and those already at the minimum, keep their radius.
        if (DeviceInfo.HardwareLevel != HardwareLevel.Weak && _startLookRadius > GameConstants.MinChunkletRadius)
        {
            Log.Warn($"Crash Watcher Service - DecrementChunkletLookRadius! {Prefs.IsApplicationStarted.Value}");
            // Writes the preference and takes the new value in one step: 8 becomes 7, one step for
            // a crash. Saved at once, so that another crash does not lose it.
            _finalLookRadius = --Prefs.ChunkletLookRadius.Value;
            Prefs.Save();
        }

        AnalyticsWrapper.LogEventWithParameters(
            "ApplicationCrashedLastTime", ("DeviceModel", DeviceInfo.DeviceModel),
            ("OSversion", SystemInfo.OperatingSystem), ("SystemMemory", DeviceInfo.SystemMemorySize));
    }
}
