/*
 * Joins touch controls and keyboard with mouse into one source of player events, and passes the
 * game's settings back to the device in use. TouchMode is asked at each such call, and the devices
 * are injected lazily, so several methods check HasValue rather than create touch controls for
 * nothing. Marks on blocks run through MergeSelect, which remembers the last one for OnMove to
 * send again. In split control mode a tick handler keeps the mark at the middle of the screen.
 * Release detaches that handler and hands over the devices that exist.
 */
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Input;
using Testables.Interface;
using Voxmoor.Service.Tools;

namespace Voxmoor.Service.UserInput;

public partial class PlayerInputService(
    LazyInject<IKeyboardInputService> keyboardInputService, IToolsService toolsService,
    LazyInject<ITouchInputController> touchInputController) : IPlayerInputService
{
    /// <summary>
    /// Both axes must lie below it for a stick to count as resting: (0.2, 0.2) gives zero, (0.2,
    /// 0.4) is a direction.
    /// </summary>
    private const float DeadZone = 0.3f;
    private const float ShortestDirection = 1e-5f;

    private bool _isSplitControlMode;
    /// <summary>
    /// True while control is held. It mutes marks and the start of digs, but lets the remembered
    /// selection stand.
    /// </summary>
    private bool _processControlPress;
    /// <summary>
    /// Null when no block is marked; otherwise the point that OnMove sends again.
    /// </summary>
    private Vector2? _selectPosition;
    private bool _flyMode;

    public event Action<Vector2>? Build;
    public event Action<bool>? ControlButtonPressed;
    public event Action<Vector2, DigEventArgs>? Dig;
    public event Action<int, Vector2>? DigStart;
    public event Action<int>? DigStop;
    public event Action? JumpDoublePressed;
    public event Action? F3ButtonPressed;
    public event Action? FButtonPressed;
    public event Action<bool>? FlyDown;
    public event Action<bool>? FlyModeSet;
    public event Action<bool>? FlyUp;
    public event Action? HButtonPressed;
    public event Action<Key>? HudKeyPressed;
    public event Action<Vector3>? Look;
    public event Action<float>? MouseScrolled;
    public event Action<Vector2>? Move;
    public event Action? RButtonPressed;
    public event Action? Registered;
    public event Action<bool, Vector2>? Select;
    public event Action<bool>? SneakModeSet;
    public event Action? Sprinted;
    public event Action? TButtonPressed;
    public event Action<bool>? UserInputStateChanged;

    public bool Enabled { get; private set; }
    public bool AllowFlyMode { get; set; }
    public bool IsUsing => TouchMode.IsOn || Keys.IsUsing;

    public bool IsSneakMode
    {
        get => TouchMode.IsOn ? Touch.IsSneakMode : _isKeyboardSneaking;
        set
        {
            if (touchInputController.HasValue)
                Touch.IsSneakMode = value;
            // Can only clear the flag: false & true stays false, since keyboard sneaking begins
            // with the key alone.
            _isKeyboardSneaking &= value;
        }
    }

    // The window may change its size at any time.
    private static Vector2 ScreenCenter => Screen.Size * 0.5f;

    private IKeyboardInputService Keys => keyboardInputService.Value;

    private ITouchInputController Touch => touchInputController.Value;

    public void SetEnabled(bool enabled)
    {
        SetState(enabled);
        if (enabled)
            return;
        _selectPosition = null;
        // Must be cleared before MergeSelect, which would otherwise keep the removal of the mark
        // from the listeners.
        _processControlPress = false;
        if (_isSplitControlMode)
            MergeSelect(false, ScreenCenter);
    }

    public void FinishDig(float elapsedTime)
    {
        if (TouchMode.IsOn)
            Touch.FinishDig(elapsedTime);
        else
            Keys.FinishDig(elapsedTime);
    }

    public void InitializeRotationAngle(Vector2 angle)
    {
        if (TouchMode.IsOn)
            Touch.InitializeRotationAngle(angle);
        else
            Keys.InitializeRotationAngle(angle);
    }

    public void SetIsNewBlockSelected(bool isNewBlock)
    {
        if (TouchMode.IsOn)
            Touch.SetIsNewBlockSelected(isNewBlock);
        else
            Keys.SetIsNewBlockSelected(isNewBlock);
    }

    public void SetUseMode(bool isUsing)
    {
        if (TouchMode.IsOn)
            Touch.SetUsingMode(isUsing);
        else
            Keys.SetUsingMode(isUsing);
    }

    public void RepeatHeldKeys()
    {
        if (!TouchMode.IsOn)
            Keys.RepeatHeldKeys();
    }

    /// <summary>
    /// SetState calls this in touch mode too, so the keyboard is switched along with the touch
    /// controls.
    /// </summary>
    public void KeyboardSetState(bool enabled)
    {
        if (enabled)
            Keys.Enable();
        else
            Keys.Disable();
    }

    public void SetFlyMode(bool state)
    {
        // A refused request is still announced, as false. The result also goes back to Touch,
        // whose own double jump only asks for the change and waits for the answer here.
        _flyMode = state && AllowFlyMode;
        if (_flyMode)
            SneakModeSet?.Invoke(false);
        FlyModeSet?.Invoke(_flyMode);
        if (touchInputController.HasValue)
            Touch.SetFlyMode(_flyMode);
    }

    public void SetScale(float buttonsScale)
    {
        if (touchInputController.HasValue)
            Touch.SetScale(buttonsScale);
    }

    public void SetSplitControlMode(bool isSplitControlMode)
    {
        // Without this return, repeating true would attach the tick handler twice.
        if (_isSplitControlMode == isSplitControlMode)
            return;
        if (isSplitControlMode)
        {
            toolsService.TimeController.Tick += TimeControllerOnTick;
        }
        else
        {
            toolsService.TimeController.Tick -= TimeControllerOnTick;
            if (!_processControlPress)
                Select?.Invoke(false, Vector2.Zero);
        }

        _isSplitControlMode = isSplitControlMode;
    }

    public void OnEngineUpdate() => Keys.OnEngineUpdate();

    public void OnEngineLateUpdate() => Keys.OnEngineLateUpdate();

    /// <remarks>The mouse knows the player and the blocks of one map, so it goes with them.</remarks>
    public IList<IReleasable> Release()
    {
        // Removing a handler that isn't attached does nothing, so this holds in either control
        // mode.
        toolsService.TimeController.Tick -= TimeControllerOnTick;
        return
        [
            .. touchInputController.HasValue ? [Touch] : Array.Empty<IReleasable>(),
            .. keyboardInputService.HasValue ? [Keys] : Array.Empty<IReleasable>(),
        ];
    }

    /// <summary>Whatever a stick's way, the direction has the length 1.</summary>
    public static Vector2 Normalize(Vector2 position)
    {
        if (MathU.Abs(position.X) < DeadZone && MathU.Abs(position.Y) < DeadZone)
            return Vector2.Zero;
        var length = position.Length();
        // Past the dead zone the length is about 0.3 or more, so the fallback is for NaN, which
        // fails the comparison. For example, (0.3, 0.4) has length 0.5 and becomes (0.6, 0.8).
        return length > ShortestDirection ? position / length : Vector2.Zero;
    }

    private void SetState(bool enabled)
    {
        if (TouchMode.IsOn)
        {
            if (enabled)
                Touch.Enable();
            else
                Touch.Disable();
        }
        else
        {
            SetCursorLocked(enabled);
        }

        Loggers.UserInput.Info(() => $"UserInputService enabled: {enabled}");
        // Set before the event, so that a subscriber who reads Enabled sees the new value.
        Enabled = enabled;
        KeyboardSetState(enabled);
        UserInputStateChanged?.Invoke(enabled);
    }

    private static void SetCursorLocked(bool isLocked)
    {
        Mouse.Locked = isLocked;
        Mouse.Visible = !isLocked;
    }

    private void TimeControllerOnTick()
    {
        // The view may have turned or the blocks changed since the last tick, so the same point is
        // marked anew.
        if (Enabled)
            MergeSelect(true, ScreenCenter);
    }

    private void MergeSelect(bool state, Vector2 position)
    {
        if (_isSplitControlMode)
            position = ScreenCenter;
        // Remembered even while control mutes the event, so that OnMove can send it once the key
        // is let go.
        _selectPosition = state ? position : null;
        if (!_processControlPress)
            Select?.Invoke(state, position);
    }

    private Vector2 Aim(Vector2 position) => _isSplitControlMode ? ScreenCenter : position;
}
