using Testables.Interface;

namespace Voxmoor.Service.UserInput;

/// <summary>Gestures on the world and the controls on the screen, behind one face.</summary>
public interface ITouchInputController : IFingerIntents, IReleasable
{
    event Action? JumpDoublePressed;

    bool IsSneakMode { get; set; }

    void Disable();

    /// <summary>Shows the controls; they count a moment later.</summary>
    void Enable();

    void FinishDig(float elapsedTime);

    void InitializeRotationAngle(Vector2 angle);

    void SetIsNewBlockSelected(bool isNewBlock);

    void SetScale(float buttonsScale);

    void SetUsingMode(bool isUsing);

    void SetFlyMode(bool flyMode);

    event Action<Vector2>? Move;
    event Action<bool>? SneakModeSet;
    event Action<bool>? FlyUp;
    event Action<bool>? FlyDown;
    event Action<bool>? FlyModeSet;
    event Action<Vector3>? Look;
    event Action? ForwardDoublePressed;
}
