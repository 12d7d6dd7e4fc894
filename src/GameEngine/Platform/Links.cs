using GameEngine.Diagnostics;
using static SDL.SDL3;

namespace GameEngine.Platform;

/// <summary>Opens web pages in the browser. Addresses come from servers too, so nothing but http and https is handed on.</summary>
public static class Links
{
    /// <summary>A link wasn't opened. Gives the address that the player could visit by hand; null when it is no web address.</summary>
    public static event Action<string?>? Failed;

    /// <summary>Replaces the browser, for tests.</summary>
    public static Func<string, bool> Opener { get; set; } = static address => SDL_OpenURL(address);

    public static bool IsWebAddress(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp);

    /// <summary>False when the address isn't a web address or no browser took it.</summary>
    public static bool Open(string? address)
    {
        var page = IsWebAddress(address) ? new Uri(address!).AbsoluteUri : null;
        if (page is not null && Opener(page))
            return true;
        EngineConsole.Warn(page == null ? "A link that is no web address was not opened." : "No browser took a link.");
        Failed?.Invoke(page);
        return false;
    }
}
