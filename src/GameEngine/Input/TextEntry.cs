using GameEngine.Diagnostics;
using GameEngine.Maths;

namespace GameEngine.Input;

/// <summary>
/// Typed text, also from input methods that compose letters first. Runs between <see cref="Start"/> and
/// <see cref="Stop"/>, for whoever has the focus.
/// </summary>
public static class TextEntry
{
    /// <summary>Finished text; may hold several letters.</summary>
    public static event Action<string>? Entered;

    /// <summary>Text that is still being composed, with the place and the length of its selected part. Empty: done or given up.</summary>
    public static event Action<string, int, int>? Composing;

    public static bool IsActive { get; private set; }

    /// <param name="area">Where the text stands, in pixels from the lower left corner, so that choices appear beside it.</param>
    public static void Start(Rect area = default)
    {
        IsActive = true;
        InputDevices.Current?.StartText(area);
    }

    public static void Stop()
    {
        if (!IsActive)
            return;
        IsActive = false;
        InputDevices.Current?.StopText();
    }

    internal static void RaiseEntered(string text)
    {
        if (IsActive && Entered is { } handlers)
            Guard.Run(() => handlers(text), nameof(TextEntry));
    }

    internal static void RaiseComposing(string text, int start, int length)
    {
        if (IsActive && Composing is { } handlers)
            Guard.Run(() => handlers(text, start, length), nameof(TextEntry));
    }

    internal static void Reset()
    {
        Stop();
        Entered = null;
        Composing = null;
    }
}
