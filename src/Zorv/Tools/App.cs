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

    /// <summary>Opens a web page. Links come from servers and files, so nothing but http and https is handed to the system.</summary>
    public static void OpenUrl(string url)
    {
        if (IsTestMode)
            return;
        if (IsWebAddress(url))
            Links.Open(url);
        else
            Log.Warn($"Refused to open {url}");
    }

    public static bool IsWebAddress(string? url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var uri) &&
        (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);
}
