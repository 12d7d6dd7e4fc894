using System.Numerics;

namespace GameEngine.Input;

/// <summary>The mouse in this frame. Positions are pixels from the lower left corner of the window.</summary>
public static class Mouse
{
    internal static readonly ButtonStates Buttons = new(5);
    private static bool _locked;
    private static bool _visible = true;
    private static bool _skipMotion;

    public static Vector2 Position { get; internal set; }

    /// <summary>Where the cursor was when a button went down last. In a long frame it may have moved on since.</summary>
    public static Vector2 PressPosition { get; internal set; }

    /// <summary>Movement since the last frame in pixels; also while the cursor is locked.</summary>
    public static Vector2 Delta { get; internal set; }

    /// <summary>Turns of the wheel; positive y is away from the user.</summary>
    public static Vector2 Wheel { get; internal set; }

    public static bool AnyPressed => Buttons.AnyPressed;

    /// <summary>Keeps the cursor where it is and hides it; only <see cref="Delta"/> goes on.</summary>
    public static bool Locked
    {
        get => _locked && !InputGrab.IsActive;
        set
        {
            if (_locked == value)
                return;
            _locked = value;
            ApplyCursor();
        }
    }

    public static bool Visible
    {
        get => _visible || InputGrab.IsActive;
        set
        {
            if (_visible == value)
                return;
            _visible = value;
            InputDevices.Current?.ApplyMouse();
        }
    }

    public static bool IsDown(MouseButton button) => Buttons.IsDown((int)button);

    public static bool WasPressed(MouseButton button) => Buttons.WasPressed((int)button);

    public static bool WasReleased(MouseButton button) => Buttons.WasReleased((int)button);

    internal static void ApplyCursor()
    {
        // Locking moves the cursor, which must not count as a movement of the mouse.
        _skipMotion = Locked;
        InputDevices.Current?.ApplyMouse();
    }

    internal static void BeginFrame()
    {
        Buttons.BeginFrame();
        Delta = Wheel = default;
    }

    internal static void Move(Vector2 position, Vector2 delta)
    {
        if (!Locked)
            Position = position;
        if (_skipMotion)
            _skipMotion = false;
        else
            Delta += delta;
    }

    internal static void Reset()
    {
        Buttons.ReleaseAll();
        BeginFrame();
        Position = default;
        (_locked, _visible, _skipMotion) = (false, true, false);
    }
}
