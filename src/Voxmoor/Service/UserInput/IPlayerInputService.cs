using GameEngine.Input;
using Testables.Interface;

namespace Voxmoor.Service.UserInput;

/// <summary>What the player wants, whatever the device. Positions are pixels of the screen.</summary>
public interface IPlayerInputService : IReleasable
{
    /// <summary>A click or a tap: builds, uses what is there, or hits whom it meets.</summary>
    event Action<Vector2>? Build;

    /// <summary>While the control key is held the cursor is free.</summary>
    event Action<bool>? ControlButtonPressed;

    event Action<Vector2, DigEventArgs>? Dig;
    event Action<int, Vector2>? DigStart;
    event Action<int>? DigStop;
    event Action? JumpDoublePressed;
    event Action? F3ButtonPressed;
    event Action? FButtonPressed;
    event Action<bool>? FlyDown;
    event Action<bool>? FlyModeSet;

    /// <summary>Also jumps.</summary>
    event Action<bool>? FlyUp;

    event Action? HButtonPressed;

    /// <summary>A key that stands for a button of the HUD.</summary>
    event Action<Key>? HudKeyPressed;

    /// <summary>Pitch, yaw and 0 in degrees.</summary>
    event Action<Vector3>? Look;

    event Action<float>? MouseScrolled;

    /// <summary>x to the right, y forward; of length 1 or 0.</summary>
    event Action<Vector2>? Move;

    event Action? RButtonPressed;
    event Action? Registered;

    /// <summary>Marks the block at the position, or takes the mark away.</summary>
    event Action<bool, Vector2>? Select;

    event Action<bool>? SneakModeSet;
    event Action? Sprinted;
    event Action? TButtonPressed;

    /// <summary>After every <see cref="SetEnabled"/>, whether it changed something or not.</summary>
    event Action<bool>? UserInputStateChanged;

    bool Enabled { get; }
    bool IsSneakMode { get; set; }
    bool AllowFlyMode { get; set; }

    void SetEnabled(bool enabled);

    void FinishDig(float elapsedTime);

    /// <param name="angle">Pitch and yaw.</param>
    void InitializeRotationAngle(Vector2 angle);

    void KeyboardSetState(bool enabled);

    /// <summary>Listens to the device of this map.</summary>
    void Register();

    void SetFlyMode(bool state);

    void SetIsNewBlockSelected(bool isNewBlock);

    void SetScale(float buttonsScale);

    /// <summary>Everything happens at the middle of the screen.</summary>
    void SetSplitControlMode(bool isSplitControlMode);

    void SetUseMode(bool isUsing);

    /// <summary>Whether what the player holds down uses the thing in his hand. A finger does both, a mouse has a button to dig.</summary>
    bool IsUsing { get; }

    /// <summary>For after the player was stopped: keys that are still held count again.</summary>
    void RepeatHeldKeys();

    void Unregister();

    void OnEngineUpdate();

    void OnEngineLateUpdate();
}
