using GameEngine.Scene;

namespace Voxmoor.View.CrashWatcher;

/// <summary>Hears from the platform that the last run ended in a crash.</summary>
public class CrashWatcher : Component
{
    public event Action? CrashedLastTime;

    public void ApplicationCrashedLastTime(string param)
    {
        Log.Warn("Engine - CrashWatcher - ApplicationCrashedLastTime");
        CrashedLastTime?.Invoke();
    }
}
