using GameEngine.Diagnostics;

namespace GameEngine.Input;

/// <summary>Keys in this frame.</summary>
public static class Keyboard
{
    internal static readonly ButtonStates Keys = new(256);

    /// <summary>A key went down, again and again while it is held: for editing texts and walking through lists.</summary>
    public static event Action<Key>? Typed;

    /// <summary>Whether the device has real keys.</summary>
    public static bool IsPresent { get; set; } = true;

    public static bool AnyPressed => Keys.AnyPressed;

    /// <summary>Either control key.</summary>
    public static bool Control => IsDown(Key.LeftControl) || IsDown(Key.RightControl);

    public static bool Shift => IsDown(Key.LeftShift) || IsDown(Key.RightShift);

    /// <summary>The key that goes with letters for copying and pasting on this system.</summary>
    public static bool Command => OperatingSystem.IsMacOS() ? IsDown(Key.LeftCommand) || IsDown(Key.RightCommand) : Control;

    public static bool IsDown(Key key) => Keys.IsDown((int)key);

    public static bool WasPressed(Key key) => Keys.WasPressed((int)key);

    public static bool WasReleased(Key key) => Keys.WasReleased((int)key);

    /// <summary>What stands on the key at that place of the player's keyboard.</summary>
    public static string NameOf(Key key) => InputDevices.Current?.NameOf(key) is { Length: > 0 } name ? name : $"{key}";

    /// <summary>For the control that a key is meant for: nobody else acts on the same press, also when it closes a window.</summary>
    internal static void UsePress(Key key) => Keys.UsePress((int)key);

    internal static void RaiseTyped(Key key)
    {
        if (Typed is { } handlers)
            Guard.Run(() => handlers(key), nameof(Keyboard));
    }

    internal static void Reset()
    {
        Keys.ReleaseAll();
        Keys.BeginFrame();
        Typed = null;
    }
}
