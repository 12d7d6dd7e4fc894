using System.Numerics;

namespace GameEngine.Input;

/// <summary>The first finger on the screen, or else the mouse with its left button.</summary>
public static class PrimaryPointer
{
    public static bool IsDown => Touches.All.Count > 0 || Mouse.IsDown(MouseButton.Left);

    /// <summary>Movement since the last frame, in pixels.</summary>
    public static Vector2 Delta => Touches.All.Count > 0 ? Touches.All[0].Delta : Mouse.Delta;
}
