using GameEngine.Loop;
using GameEngine.Platform;
using GameEngine.Scene;

namespace Voxmoor.View.CrashWatcher;

/// <summary>Marks the run in the player's folder, and tells when the last run has left its mark behind.</summary>
public class CrashWatcher : Component
{
    public event Action? CrashedLastTime;

    public void ApplicationCrashedLastTime(string param)
    {
        Log.Warn("Engine - CrashWatcher - ApplicationCrashedLastTime");
        CrashedLastTime?.Invoke();
    }

    protected override void OnStart()
    {
        var mark = new RunMark(DeviceInfo.PersistentDataPath);
        Application.Quitting += mark.Dispose;
        if (mark.CrashedLastTime)
            ApplicationCrashedLastTime("");
    }
}
