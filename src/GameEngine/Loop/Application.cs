using GameEngine.Diagnostics;

namespace GameEngine.Loop;

/// <summary>The program as the system sees it: focus, pause, quit, frame rate. Events come on the main thread.</summary>
public static class Application
{
    public static event Action<bool>? FocusChanged;

    /// <summary>True when the window was minimised, false when it came back.</summary>
    public static event Action<bool>? PauseChanged;

    public static event Action? Quitting;

    public static bool HasFocus { get; private set; } = true;

    public static bool IsPaused { get; private set; }

    /// <summary>Frames a second at most; 0 or less: as the display gives them.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>Whether the display may go dark by itself.</summary>
    public static bool AllowScreenSleep { get; set; } = true;

    public static bool QuitRequested { get; private set; }

    /// <summary>Ends the program after this frame.</summary>
    public static void Quit() => QuitRequested = true;

    /// <summary>For the window: reports a change of focus.</summary>
    public static void ReportFocus(bool hasFocus)
    {
        if (HasFocus == hasFocus)
            return;
        HasFocus = hasFocus;
        Guard.Run(() => FocusChanged?.Invoke(hasFocus));
    }

    /// <summary>For the window: reports that it was minimised or restored.</summary>
    public static void ReportPause(bool paused)
    {
        if (IsPaused == paused)
            return;
        IsPaused = paused;
        Guard.Run(() => PauseChanged?.Invoke(paused));
    }

    /// <summary>For the window: the last call before the program ends.</summary>
    public static void ReportQuit()
    {
        QuitRequested = true;
        if (Quitting is not { } handlers)
            return;
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
            Guard.Run(handler);
    }

    public static void Reset()
    {
        FocusChanged = null;
        PauseChanged = null;
        Quitting = null;
        HasFocus = true;
        IsPaused = false;
        QuitRequested = false;
        TargetFrameRate = 60;
    }
}
