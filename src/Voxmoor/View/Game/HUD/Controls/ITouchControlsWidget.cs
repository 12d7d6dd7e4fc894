namespace Voxmoor.View.Game.HUD.Controls;

/// <summary>Joystick and buttons for fingers.</summary>
public interface ITouchControlsWidget : IControlsWidget
{
    event Action? ForwardDoublePressed;
    event Action<bool>? JumpButtonPress;

    /// <summary>Raised before the press itself.</summary>
    event Action? JumpDoublePressed;

    /// <summary>The joystick's place, x to the right and y forward, and the finger.</summary>
    event Action<Vector2, int>? PositionChanged;

    event Action? SneakButtonClick;
    event Action<bool>? DownButtonPress;
    event Action<bool>? UpButtonPress;

    IJoystick Joystick { get; }

    void SetFlyMode(bool flyMode);

    void SetScale(float buttonsScale);
}
