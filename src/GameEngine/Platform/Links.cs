using SDL;

namespace GameEngine.Platform;

/// <summary>Hands a link to the system's browser. The caller decides which links are safe.</summary>
public static class Links
{
    /// <summary>Replaces the system's browser, for tests.</summary>
    public static Action<string>? Opener { get; set; }

    public static void Open(string url)
    {
        if (Opener is { } opener)
            opener(url);
        else if (!SDL3.SDL_OpenURL(url))
            EngineConsole.Warn($"The system can't open {url}: {SDL3.SDL_GetError()}");
    }
}
