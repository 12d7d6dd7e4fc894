using System.Numerics;
using GameEngine.Scene;

namespace GameEngine.Ui.Events;

/// <summary>One pointer: a mouse button or a finger.</summary>
public sealed class UiTouch
{
    public const int LeftMouse = -1;
    public const int RightMouse = -2;
    public const int MiddleMouse = -3;

    internal UiTouch(int id) => Id = id;

    /// <summary>-1, -2, -3 for the left, right and middle mouse button; fingers count from 0.</summary>
    public int Id { get; }

    /// <summary>Screen pixels from the lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Movement since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Movement since the press.</summary>
    public Vector2 TotalDelta { get; internal set; }

    /// <summary>What lies under the pointer now.</summary>
    public SceneObject? Current { get; internal set; }

    /// <summary>What got the press.</summary>
    public SceneObject? Pressed { get; internal set; }

    public bool IsDown { get; internal set; }

    public bool IsDragging { get; internal set; }

    internal SceneObject? DragOver { get; set; }

    internal double LastClickTime { get; set; } = double.NegativeInfinity;

    internal Vector2 LastClickPosition { get; set; }

    internal SceneObject? LastClicked { get; set; }
}
