/*
 * Passes text to and from SDL while its video subsystem runs, and uses a static string otherwise;
 * the choice is made anew at each access.
 */
using SDL;

namespace GameEngine.Platform;

/// <summary>The system's clipboard; without a window, one of the program's own.</summary>
public static class Clipboard
{
    private static string _own = "";

    public static string Text
    {
        get => HasSystemClipboard ? SDL3.SDL_GetClipboardText() ?? "" : _own;
        set
        {
            // Kept in both cases, so text set here stays readable after video has shut down.
            _own = value;
            if (HasSystemClipboard && !SDL3.SDL_SetClipboardText(value))
                EngineConsole.Warn($"The clipboard refused a text: {SDL3.SDL_GetError()}");
        }
    }

    private static bool HasSystemClipboard =>
        SDL3.SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) != 0;
}
