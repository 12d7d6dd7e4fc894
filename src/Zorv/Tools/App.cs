using GameEngine.Loop;
using GameEngine.Platform;

namespace Zorv.Tools;

public static class App
{
    /// <summary>
    /// Set by a test that wants everything inline: main-thread and light background work run at once on the caller, and
    /// preferences stay in memory.
    /// </summary>
    public static string? RunningTestName { get; set; }

    public static bool IsTestMode => !string.IsNullOrEmpty(RunningTestName);

    public static void Quit()
    {
        Log.Warn("App.Quit()");
        Application.Quit();
    }

    public static void OpenUrl(string url)
    {
        if (!IsTestMode)
            Links.Open(url);
    }
}
