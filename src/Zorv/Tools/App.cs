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

    /// <returns>False when no browser took the link; <see cref="Links.Failed"/> has told so.</returns>
    public static bool OpenUrl(string url) => IsTestMode || Links.Open(url);
}
