using GameEngine.Diagnostics;

namespace GameEngine.Input;

/// <summary>
/// For something that covers the whole program for a while. Keys go to the grab alone, and the cursor is free and visible;
/// afterwards the cursor is as the program last asked for it.
/// </summary>
public static class InputGrab
{
    private static Action<Key>? _keyPressed;

    public static bool IsActive => _keyPressed is not null;

    public static void Begin(Action<Key> keyPressed)
    {
        _keyPressed = keyPressed;
        Mouse.ApplyCursor();
    }

    public static void End()
    {
        if (!IsActive)
            return;
        _keyPressed = null;
        Mouse.ApplyCursor();
    }

    internal static void Press(Key key) => Guard.Run(() => _keyPressed?.Invoke(key), nameof(InputGrab));
}
