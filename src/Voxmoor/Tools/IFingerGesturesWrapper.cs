namespace Voxmoor.Tools;

/// <summary>
/// What fingers do on the screen; the mouse is one while its cursor is free. Positions and movements are pixels, the
/// first number is the finger's.
/// </summary>
public interface IFingerGesturesWrapper
{
    event Action<int, Vector2, Vector2>? DragBegin;
    event Action<int, Vector2, Vector2>? DragEnd;
    event Action<int, Vector2, Vector2>? DragMove;
    event Action<int, Vector2>? FingerDown;
    event Action<int, Vector2>? FingerMove;

    /// <summary>In every frame in which a finger rests that has begun to.</summary>
    event Action<int, Vector2>? FingerStationary;

    event Action<int, Vector2>? FingerStationaryBegin;
    event Action<int, Vector2>? FingerStationaryEnd;
    event Action<int, Vector2>? FingerUp;
    event Action<int, Vector2>? OverUIElement;
    event Action? PinchBegin;
    event Action? PinchEnd;

    /// <summary>The middle between the fingers, and how far they went apart.</summary>
    event Action<Vector2, float>? PinchMove;

    event Action<int, Vector2>? Tap;
    event Action<int>? UIElementTouchUp;
}
