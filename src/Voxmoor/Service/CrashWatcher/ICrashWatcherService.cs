namespace Voxmoor.Service.CrashWatcher;

/// <summary>Knows whether the last run of the game broke off.</summary>
public interface ICrashWatcherService
{
    event Action<CrashWatcherService.CheckCrashDialogResult>? CrashDialogClosed;

    /// <summary>It did, and the player hasn't been told yet.</summary>
    bool CrashedLastTime { get; }

    /// <summary>Tells the player what was changed because of it.</summary>
    void CheckCrash(bool topNotificationInsteadDialog);

    void ResetCrashFlag();
}
