/*
 * Connects the events of the touch controls or of the keyboard and mouse to the events that the
 * game hears. Register picks the device by the touch mode, and Unregister detaches whichever was
 * attached, going by flags. Gestures common to both devices pass through Listen and Ignore. On the
 * way the handlers drop or change events according to shared state: the held control key, the
 * fixed aim and whether input is enabled. A handler added on one side needs its counterpart on the
 * other.
 */
using GameEngine.Input;
using Voxmoor.Model.Persistence;

namespace Voxmoor.Service.UserInput;

// What the devices tell.
public partial class PlayerInputService
{
    /// <summary>
    /// Tells Unregister whether there is anything to detach, so that Touch isn't asked for when it
    /// was never registered.
    /// </summary>
    private bool _isTouchRegistered;
    private bool _isKeyboardRegistered;
    private bool _isKeyboardSneaking;

    public void Register()
    {
        if (TouchMode.IsOn)
            RegisterTouch();
        else
            RegisterKeyboard();
    }

    public void Unregister()
    {
        // Both devices are checked by their own flags, not by TouchMode, so a mode that changed
        // since Register still leaves the right one detached.
        UnregisterKeyboard();
        if (!_isTouchRegistered)
            return;
        _isTouchRegistered = false;
        Touch.FlyDown -= OnFlyDown;
        Touch.Look -= OnLook;
        Touch.Select -= MergeSelect;
        Ignore(Touch);
        Touch.ForwardDoublePressed -= OnForwardDoublePressed;
        Touch.FlyUp -= OnFlyUp;
        Touch.Move -= OnMove;
        Touch.SneakModeSet -= OnSneakModeSet;
        Touch.FlyModeSet -= SetFlyMode;
        Touch.JumpDoublePressed -= OnJumpDoublePressed;
        Touch.SetFlyMode(false);
        if (!Touch.IsSneakMode)
            return;
        // OnSneakModeSet is already detached by now, so the listeners are told directly on the
        // next line.
        Touch.IsSneakMode = false;
        SneakModeSet?.Invoke(false);
    }

    private void RegisterTouch()
    {
        _isTouchRegistered = true;
        // Flying comes back only if it was both saved and allowed: a saved true with AllowFlyMode
        // false gives false. AllowFlyMode must therefore be set before Register.
        Touch.SetFlyMode(AllowFlyMode && Prefs.IsFlying.Value);
        Touch.FlyDown += OnFlyDown;
        Touch.Look += OnLook;
        Touch.Select += MergeSelect;
        Listen(Touch);
        Touch.ForwardDoublePressed += OnForwardDoublePressed;
        Touch.FlyUp += OnFlyUp;
        Touch.Move += OnMove;
        Touch.SneakModeSet += OnSneakModeSet;
        Touch.FlyModeSet += SetFlyMode;
        Touch.JumpDoublePressed += OnJumpDoublePressed;
        Registered?.Invoke();
    }

    private void RegisterKeyboard()
    {
        // A second pass would attach the handlers twice, and one key press would then be reported
        // twice.
        if (_isKeyboardRegistered)
            return;
        _isKeyboardRegistered = true;
        _flyMode = AllowFlyMode && Prefs.IsFlying.Value;
        Keys.Look += OnLook;
        Keys.Select += KeyboardInputServiceOnSelect;
        Listen(Keys);
        Keys.Move += OnMove;
        Keys.ForwardDoublePressed += OnForwardDoublePressed;
        Keys.SpacePressed += OnFlyUp;
        Keys.SpaceDoublePressed += KeyboardInputServiceSpaceDoublePressed;
        Keys.LeftShiftPressed += KeyboardInputServiceOnLeftShiftPressed;
        Keys.ControlPressed += KeyboardInputServiceOnControlPressed;
        Keys.MouseScrolled += KeyboardInputServiceMouseScrolled;
        Keys.F3Pressed += KeyboardInputServiceF3Pressed;
        Keys.FPressed += KeyboardInputServiceFButtonPressed;
        Keys.HPressed += KeyboardInputServiceHButtonPressed;
        Keys.HudKeyPressed += KeyboardInputServiceHudKeyPressed;
        Keys.RPressed += KeyboardInputServiceRButtonPressed;
        Keys.TPressed += KeyboardInputServiceTButtonPressed;
    }

    private void UnregisterKeyboard()
    {
        if (!_isKeyboardRegistered)
            return;
        _isKeyboardRegistered = false;
        _flyMode = false;
        Keys.Look -= OnLook;
        Keys.Select -= KeyboardInputServiceOnSelect;
        Ignore(Keys);
        Keys.Move -= OnMove;
        Keys.ForwardDoublePressed -= OnForwardDoublePressed;
        Keys.SpacePressed -= OnFlyUp;
        Keys.SpaceDoublePressed -= KeyboardInputServiceSpaceDoublePressed;
        Keys.LeftShiftPressed -= KeyboardInputServiceOnLeftShiftPressed;
        Keys.ControlPressed -= KeyboardInputServiceOnControlPressed;
        Keys.MouseScrolled -= KeyboardInputServiceMouseScrolled;
        Keys.F3Pressed -= KeyboardInputServiceF3Pressed;
        Keys.FPressed -= KeyboardInputServiceFButtonPressed;
        Keys.HPressed -= KeyboardInputServiceHButtonPressed;
        Keys.HudKeyPressed -= KeyboardInputServiceHudKeyPressed;
        Keys.RPressed -= KeyboardInputServiceRButtonPressed;
        Keys.TPressed -= KeyboardInputServiceTButtonPressed;
    }

    /// <summary>
    /// Select is left out because the devices differ there: touch goes straight to MergeSelect, the
    /// keyboard through a handler that may set the mark again.
    /// </summary>
    private void Listen(IFingerIntents device)
    {
        device.Dig += OnDig;
        device.DigStart += OnDigStart;
        device.DigStop += OnDigStop;
        device.Build += OnBuild;
        device.DragBegin += OnDragBegin;
        device.DragEnd += OnDragEnd;
        device.DragMove += OnDragMove;
    }

    private void Ignore(IFingerIntents device)
    {
        device.Dig -= OnDig;
        device.DigStart -= OnDigStart;
        device.DigStop -= OnDigStop;
        device.Build -= OnBuild;
        device.DragBegin -= OnDragBegin;
        device.DragEnd -= OnDragEnd;
        device.DragMove -= OnDragMove;
    }

    private void OnFlyDown(bool state) => FlyDown?.Invoke(state);

    private void OnFlyUp(bool state) => FlyUp?.Invoke(state);

    private void OnForwardDoublePressed() => Sprinted?.Invoke();

    private void OnJumpDoublePressed() => JumpDoublePressed?.Invoke();

    private void OnSneakModeSet(bool isSneakMode) => SneakModeSet?.Invoke(isSneakMode);

    private void OnLook(Vector3 rotation) => Look?.Invoke(rotation);

    private void OnDig(Vector2 position, DigEventArgs eventArgs)
    {
        // With control held the cursor is free and belongs to no block, so the dig is dropped.
        if (!_processControlPress)
            Dig?.Invoke(Aim(position), eventArgs);
    }

    private void OnDigStart(int finger, Vector2 position)
    {
        if (!_processControlPress)
            DigStart?.Invoke(finger, Aim(position));
    }

    /// <summary>
    /// Passes even while control is held, so that a dig begun before the key went down can still
    /// end.
    /// </summary>
    private void OnDigStop(int finger) => DigStop?.Invoke(finger);

    private void OnBuild(Vector2 position) => Build?.Invoke(Aim(position));

    private void OnDragBegin(int finger, Vector2 position)
    {
        // A finger that starts to drag no longer digs. With the aim fixed at the middle, the drag
        // moves no target and the dig goes on.
        if (!_isSplitControlMode)
            DigStop?.Invoke(finger);
    }

    private void OnDragEnd(int finger, Vector2 position)
    {
        if (_isSplitControlMode)
            return;
        if (!_processControlPress)
            Select?.Invoke(false, Vector2.Zero);
        DigStop?.Invoke(finger);
    }

    private void OnDragMove(Vector2 position)
    {
        if (!_isSplitControlMode && !_processControlPress)
            Select?.Invoke(true, position);
    }

    private void OnMove(Vector2 position)
    {
        if (!Enabled)
            return;
        // Walking changes which block lies under a resting pointer, so the remembered point is
        // sent again before the move.
        if (_selectPosition is { } selected && !_processControlPress)
            Select?.Invoke(true, selected);
        Move?.Invoke(Normalize(position));
    }

    // With a fixed aim the next tick would set the mark again. Set it now, so that it doesn't blink.
    private void KeyboardInputServiceOnSelect(bool state, Vector2 position)
    {
        MergeSelect(state, position);
        // While input is disabled the tick sets no mark, so none is set here either.
        if (!state && _isSplitControlMode && Enabled)
            MergeSelect(true, position);
    }

    private void KeyboardInputServiceF3Pressed() => F3ButtonPressed?.Invoke();

    private void KeyboardInputServiceFButtonPressed() => FButtonPressed?.Invoke();

    private void KeyboardInputServiceHButtonPressed() => HButtonPressed?.Invoke();

    private void KeyboardInputServiceHudKeyPressed(Key key) => HudKeyPressed?.Invoke(key);

    private void KeyboardInputServiceRButtonPressed() => RButtonPressed?.Invoke();

    private void KeyboardInputServiceTButtonPressed() => TButtonPressed?.Invoke();

    private void KeyboardInputServiceMouseScrolled(float value) => MouseScrolled?.Invoke(value);

    private void KeyboardInputServiceSpaceDoublePressed()
    {
        // SetFlyMode may refuse: without AllowFlyMode the state stays false, yet the double jump
        // is still reported.
        SetFlyMode(!_flyMode);
        JumpDoublePressed?.Invoke();
    }

    private void KeyboardInputServiceOnLeftShiftPressed(bool isPressed)
    {
        // The same key descends in flight and sneaks on the ground, so in flight the sneaking flag
        // isn't touched.
        if (_flyMode)
        {
            FlyDown?.Invoke(isPressed);
            return;
        }

        _isKeyboardSneaking = isPressed;
        SneakModeSet?.Invoke(isPressed);
    }

    private void KeyboardInputServiceOnControlPressed(bool isPressed)
    {
        // Enabled is set directly instead of through SetEnabled: Keys isn't disabled, the
        // remembered selection survives and UserInputStateChanged isn't raised. Pressing gives
        // Lock false, a visible cursor and Enabled false; releasing turns all three round.
        _processControlPress = isPressed;
        Keys.Lock = !isPressed;
        SetCursorLocked(!isPressed);
        Enabled = !isPressed;
        ControlButtonPressed?.Invoke(isPressed);
    }
}
