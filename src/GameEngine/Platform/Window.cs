using GameEngine.Graphics;
using GameEngine.Graphics.Gl;
using GameEngine.Input;
using GameEngine.Loop;
using SDL;
using static SDL.SDL3;

namespace GameEngine.Platform;

/// <summary>The program's window: shows what cameras draw, reports what devices do, and runs the frames.</summary>
public sealed unsafe class Window : IDisposable
{
    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly WindowEvents _events;
    private readonly FramePacer _pacer = new();
    private bool _sleepAllowed = true;
    private bool _vSync;

    /// <summary>Opens the window and makes it the target of all drawing. There can be one at a time.</summary>
    public Window(string title, int width, int height, bool visible = true)
    {
        // Without a name of its own, the desktop lists the program under that of its runtime.
        SDL_SetAppMetadata(title, null, title);
        // Text fields show what an input method composes; else nobody does.
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition");
        // Touches are read as such; without this they would come a second time as a mouse.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        // Pictures can be made on a machine without a display, too.
        if (!visible && !HasDisplay)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"There is no display: {SDL_GetError()}");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        // macOS gives newer contexts only without the old functions.
        if (OperatingSystem.IsMacOS())
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (!visible)
            flags |= SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        _window = SDL_CreateWindow(title, width, height, flags);
        if (_window == null)
            throw new InvalidOperationException($"The window can't be opened: {SDL_GetError()}");
        _context = SDL_GL_CreateContext(_window);
        if (_context == null)
            throw new InvalidOperationException($"This machine offers no OpenGL 3.3: {SDL_GetError()}");
        Device.Attach(static name => SDL_GL_GetProcAddress(name));
        SDL_SetWindowMinimumSize(_window, 320, 240);
        ReadSize();
        VSync = true;
        _events = new WindowEvents(ReadSize);
        WindowEvents.ReadDevices();
        InputDevices.Current = new WindowDevices(_window);
    }

    /// <summary>Whether there is a screen that can show a window.</summary>
    public static bool HasDisplay => !OperatingSystem.IsLinux() ||
        !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")) || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("WAYLAND_DISPLAY"));

    /// <summary>Waits for the display before showing a frame, so that pictures don't tear.</summary>
    public bool VSync
    {
        get => _vSync;
        set => SDL_GL_SetSwapInterval((_vSync = value) ? 1 : 0);
    }

    /// <summary>Makes a touch screen of the window, with the mouse as its one finger.</summary>
    public void ImitateTouchScreen() => Touches.IsScreenPresent = _events.MouseStandsForFinger = true;

    /// <summary>Runs frames until the program quits.</summary>
    public void Run()
    {
        while (!Application.QuitRequested)
            RunFrame();
        Application.ReportQuit();
    }

    /// <summary>Reads the devices, runs one frame of the loop, shows it, and waits for the next one's time.</summary>
    public void RunFrame()
    {
        _events.Read();
        FetchMouse();
        _pacer.Step();
        if (!Application.IsPaused)
            SDL_GL_SwapWindow(_window);
        if (_sleepAllowed != Application.AllowScreenSleep)
        {
            _sleepAllowed = Application.AllowScreenSleep;
            if (_sleepAllowed)
                SDL_EnableScreenSaver();
            else
                SDL_DisableScreenSaver();
        }

        _pacer.WaitForNextFrame(VSync);
    }

    public void Dispose()
    {
        InputDevices.Current = null;
        Device.Detach();
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>The system locks the mouse only over the window, and the player may have left it elsewhere.</summary>
    private void FetchMouse()
    {
        if (!Mouse.Locked || SDL_GetKeyboardFocus() != _window || SDL_GetMouseFocus() == _window)
            return;
        // With a button held it may be moving the window, which would follow it.
        if (SDL_GetGlobalMouseState(null, null) != 0)
            return;
        int x, y, width, height;
        SDL_GetWindowPosition(_window, &x, &y);
        SDL_GetWindowSize(_window, &width, &height);
        SDL_WarpMouseGlobal(x + width / 2, y + height / 2);
    }

    private void ReadSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        Screen.SetSize(width, height, SDL_GetWindowPixelDensity(_window));
    }
}
