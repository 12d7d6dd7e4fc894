using GameEngine.Diagnostics;
using static SDL.SDL3;

namespace GameEngine.Platform;

/// <summary>A plain system dialog, for messages that come before or after the game's own windows.</summary>
public static unsafe class MessageBox
{
    /// <summary>Replaces the dialog, for tests and for runs that nobody watches.</summary>
    public static Action<string, string>? Handler { get; set; }

    /// <summary>Waits until the message was read. Without a display it goes to the console.</summary>
    public static void Show(string title, string text)
    {
        if (Handler is { } handler)
            handler(title, text);
        else if (!SDL_ShowSimpleMessageBox(SDL.SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null))
            EngineConsole.Error($"{title}: {text}");
    }
}
