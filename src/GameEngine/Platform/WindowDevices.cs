using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Maths;
using SDL;
using static SDL.SDL3;

namespace GameEngine.Platform;

/// <summary>Cursor, text entry and clipboard of a real window.</summary>
internal sealed unsafe class WindowDevices(SDL_Window* window) : InputDevices
{
    private readonly SDL_Window* _window = window;

    public override void ApplyMouse()
    {
        SDL_SetWindowRelativeMouseMode(_window, Mouse.Locked);
        if (Mouse.Visible && !Mouse.Locked)
            SDL_ShowCursor();
        else
            SDL_HideCursor();
    }

    public override void StartText(Rect area)
    {
        var density = Screen.PixelDensity;
        var place = new SDL_Rect
        {
            x = (int)(area.XMin / density),
            y = (int)((Screen.Height - area.YMax) / density),
            w = (int)(area.Width / density),
            h = (int)(area.Height / density),
        };
        SDL_SetTextInputArea(_window, &place, 0);
        SDL_StartTextInput(_window);
    }

    public override void StopText() => SDL_StopTextInput(_window);

    public override string ReadClipboard() => SDL_GetClipboardText() ?? "";

    public override void WriteClipboard(string text) => SDL_SetClipboardText(text);

    /// <summary>Where the layout has no Latin letters, the system names those of a US keyboard, as they are printed beside its own.</summary>
    public override string NameOf(Key key) =>
        SDL_GetKeyName(SDL_GetKeyFromScancode((SDL_Scancode)key, SDL_Keymod.SDL_KMOD_NONE, true)) ?? "";
}
