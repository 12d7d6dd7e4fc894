using GameEngine.Input;
using Testables.Interface;
using Voxmoor.Service.UserInput;

namespace Voxmoor.Service;

/// <summary>Keys and a mouse that turns the view.</summary>
public interface IKeyboardInputService : IFingerIntents, IReleasable
{
    /// <summary>Pitch, yaw and 0 in degrees.</summary>
    event Action<Vector3>? Look;

    /// <summary>x to the right, y forward.</summary>
    event Action<Vector2>? Move;

    /// <summary>While the control key is held the cursor is free for the interface.</summary>
    event Action<bool>? ControlPressed;

    event Action? F3Pressed;
    event Action? FPressed;
    event Action? HPressed;

    /// <summary>One that stands for a button of the HUD.</summary>
    event Action<Key>? HudKeyPressed;

    event Action? RPressed;
    event Action? TPressed;
    event Action? ForwardDoublePressed;
    event Action<bool>? LeftShiftPressed;
    event Action<float>? MouseScrolled;
    event Action<bool>? SpacePressed;
    event Action? SpaceDoublePressed;

    /// <summary>The mouse belongs to the world, not to a cursor.</summary>
    bool Lock { get; set; }

    void FinishDig(float elapsedTime);

    /// <param name="angle">Pitch and yaw.</param>
    void InitializeRotationAngle(Vector2 angle);

    void SetIsNewBlockSelected(bool isNewBlock);

    void SetUsingMode(bool isUsing);

    /// <summary>Whether the button for using things is held, not the one for digging.</summary>
    bool IsUsing { get; }

    /// <summary>Tells the keys for walking and jumping again in the next frame, if they are held.</summary>
    void RepeatHeldKeys();

    void OnEngineUpdate();

    void OnEngineLateUpdate();

    void Enable();

    void Disable();
}
