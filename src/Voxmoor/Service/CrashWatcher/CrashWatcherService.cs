using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Popup.Navigation;

namespace Voxmoor.Service.CrashWatcher;

/// <summary>
/// The preferences tell while the game runs in front. When they still do at the next start, the game has crashed. On small
/// devices the view distance is lowered then.
/// </summary>
public class CrashWatcherService : BaseService, ICrashWatcherService
{
    private int _startLookRadius;
    private int _finalLookRadius;

    public CrashWatcherService()
    {
        Loggers.Options.Info(() => "ApplicationStarted");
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
        CrashedLastTime = false;
        if (_startLookRadius == _finalLookRadius)
            return;
        var message = string.Format(LangResources.Messages.ReducingChunkLoadRadius, _startLookRadius, _finalLookRadius);
        if (topNotificationInsteadDialog)
            Publish(new ShowPopupSignal(message));
        else
            Publish(new ShowDialogSignal(message, LangResources.Messages.ApplicationCrashedWarning)
                .On(LangResources.Windows.Change, () => Close(CheckCrashDialogResult.ChangeViewDistance))
                .On(LangResources.Windows.Ok, () => Close(CheckCrashDialogResult.NoAction), isEscapeButton: true)
                .On(LangResources.Common.Reconnect, () => Close(CheckCrashDialogResult.Reconnect)));
    }

    private void Close(CheckCrashDialogResult result) => CrashDialogClosed?.Invoke(result);

    private void OnCrashed()
    {
        CrashedLastTime = true;
        _startLookRadius = _finalLookRadius = Prefs.ChunkletLookRadius.Value;
        if (DeviceInfo.IsStandalone)
            return;
        if (DeviceInfo.HardwareLevel != HardwareLevel.Weak && _startLookRadius > GameConstants.MinChunkletRadius)
        {
            Log.Warn($"Crash Watcher Service - DecrementChunkletLookRadius! {Prefs.IsApplicationStarted.Value}");
            _finalLookRadius = --Prefs.ChunkletLookRadius.Value;
            Prefs.Save();
        }

        AnalyticsWrapper.LogEventWithParameters(
            "ApplicationCrashedLastTime", ("DeviceModel", DeviceInfo.DeviceModel),
            ("OSversion", GameEngine.Platform.SystemInfo.OperatingSystem), ("SystemMemory", DeviceInfo.SystemMemorySize));
    }
}
