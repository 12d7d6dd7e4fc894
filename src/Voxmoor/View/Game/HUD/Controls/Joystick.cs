/*
 * Turns touches into a direction for the player. There are two sources: a finger sliding over the
 * pad, whose place is measured from the pad's middle, and four buttons that give a full step in
 * one direction. Both end in ChangePosition, which stores the value and raises PositionChanged
 * when it differs. The pad follows one finger from the moment it is caught until it lifts or Stop
 * is called. Forward and sneak also report double presses.
 */
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui;
using GameEngine.Ui.Events;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.Controls;

/// <summary>A finger slides over the pad, or one of its buttons is held.</summary>
public sealed class Joystick : TestableComponent, IJoystick
{
    private const float Scale = 0.4f;
    private const float DoublePressTime = 0.5f;
    /// <summary>
    /// Marks that no finger is caught; listeners get it as the finger when a button moves the
    /// player.
    /// </summary>
    private const int NoFinger = int.MinValue;

    private static readonly Vector2 Ipad2048Scale = new(0.3125f);

    [Specify("Buttons/1.SneakButton")] private readonly UIStateButton _sneakButton = null!;
    [Specify("Buttons/2.ForwardButton")] private readonly UIButtonAdv _forwardButton = null!;
    [Specify("Buttons/3.BackwardButton")] private readonly UIButtonAdv _backwardButton = null!;
    [Specify("Buttons/4.LeftButton")] private readonly UIButtonAdv _leftButton = null!;
    [Specify("Buttons/5.RightButton")] private readonly UIButtonAdv _rightButton = null!;
    [Specify("Buttons")] private readonly UIWidget _pad = null!;
    [Specify] private readonly UIWidget _root = null!;

    private readonly IFingerGesturesWrapper _fingerGestures;
    /// <summary>
    /// While a button is held its direction counts, and sliding does not overwrite it.
    /// </summary>
    private bool _buttonHeld;
    /// <summary>
    /// Set by a press on the pad or on one of the direction buttons. Finger movements are ignored
    /// without it.
    /// </summary>
    private bool _padPressed;
    private int _finger = NoFinger;
    /// <summary>
    /// The lowest float makes the first press lie far in the past, so it cannot count as double.
    /// </summary>
    private float _lastForwardPress = float.MinValue;
    private float _lastSneakClick = float.MinValue;
    /// <summary>
    /// The area where a finger can be caught. It is taken at creation and once more at the first
    /// resize, while positions are computed from the current rectangle.
    /// </summary>
    private Rect _captureBox;

    public Joystick([Resource("View/Game/HUD/Joystick", ScenePath = HudPaths.Game)] TestableSceneObject obj, IFingerGesturesWrapper fingerGestures)
        : base(obj)
    {
        _fingerGestures = fingerGestures;
        _fingerGestures.OverUIElement += OnFingerOverElement;
        _fingerGestures.UIElementTouchUp += OnFingerUp;
        Listen(_forwardButton, JoystickButton.Forward);
        Listen(_backwardButton, JoystickButton.Backward);
        Listen(_leftButton, JoystickButton.Left);
        Listen(_rightButton, JoystickButton.Right);
        _sneakButton.DisableClickSound();
        _sneakButton.Clicked += OnSneakClicked;
        EventListener.Of(_pad.SceneObject).Pressed += (_, pressed) => JoystickOnPressed(pressed);
        _root.SetUnifiedAnchor(_root.Transform.Parent);
        _captureBox = _pad.LocalRect;
        _pad.DimensionsChanged += OnPadResized;
        SetScale(1);
    }

    public event Action? ForwardDoublePressed;
    public event Action<Vector2, int>? PositionChanged;
    public event Action? SneakButtonDoubleClicked;

    public Vector2 Position { get; private set; }

    public Transform Transform => _pad.Transform;

    public Vector2 Size
    {
        get
        {
            // Scaled size plus the distance from the corner, times 0.3125. At scale 1, a width of
            // 400 and a left anchor of 40 give 440 * 0.3125 = 137.5.
            var scale = _pad.Transform.LocalScale;
            return new Vector2(scale.X * _pad.Width + _pad.LeftAnchor.Absolute, scale.Y * _pad.Height + _pad.BottomAnchor.Absolute) * Ipad2048Scale;
        }
    }

    public void EnableSneakButton(bool enabled) => _sneakButton.Enabled = enabled;

    /// <summary>
    /// Callers count from 1 as the normal size, which is a local scale of 0.4.
    /// </summary>
    public void SetScale(float scale) => SetLocalScale(scale * Scale);

    public void SetSneakMode(bool active)
    {
        _sneakButton.Active = active;
        _sneakButton.SetSelectedState(active);
    }

    public void Stop()
    {
        // Cleared first, so the event for the return to the middle carries no finger.
        _finger = NoFinger;
        ChangePosition(Vector2.Zero);
    }

    public void ButtonOnDrag() => _buttonHeld = false;

    public void JoystickOnPressed(bool pressed) => _padPressed = pressed;

    public IList<IReleasable> Release()
    {
        // The gestures object is handed in from outside and would go on calling a destroyed
        // joystick.
        _fingerGestures.OverUIElement -= OnFingerOverElement;
        _fingerGestures.UIElementTouchUp -= OnFingerUp;
        Obj.Destroy();
        return [];
    }

    private void Listen(UIButtonAdv button, JoystickButton direction)
    {
        button.DisableClickSound();
        button.Pressed += state => OnButtonPressed(state, direction);
    }

    private void OnPadResized()
    {
        _captureBox = _pad.LocalRect;
        _pad.DimensionsChanged = null;
    }

    private void OnFingerOverElement(int finger, Vector2 screen)
    {
        if (!_padPressed)
            return;
        if (_finger == NoFinger)
        {
            var point = ToPad(screen);
            // The finger must start in the circle inside the box. In a box 200 wide, a point 90
            // right and 90 up of the centre lies in the box but 127 away, beyond the radius of
            // 100, and is not taken. Once caught, the finger may leave the circle.
            if (!_captureBox.Contains(point) || Vector2.Distance(point, _captureBox.Center) >= _captureBox.Width / 2)
                return;
            UpdatePosition(screen);
            _finger = finger;
        }
        else if (finger == _finger)
        {
            UpdatePosition(screen);
        }
    }

    private void OnFingerUp(int finger)
    {
        // Other fingers, such as one on the jump button, lift without stopping the player.
        if (finger == _finger)
            Stop();
    }

    private void UpdatePosition(Vector2 screen)
    {
        if (_buttonHeld)
            return;
        var box = _pad.LocalRect;
        // Counted from the pad's middle.
        var point = ToPad(screen) - box.Center;
        // Half the pad's size counts as 1: on a pad 200 wide, 50 to the right gives 0.5. Nothing
        // is clamped, so a finger beyond the edge gives more than 1.
        ChangePosition(new Vector2(point.X / (box.Width / 2), point.Y / (box.Height / 2)));
    }

    private Vector2 ToPad(Vector2 screen)
    {
        // Without a UI root the screen point cannot be converted; this value lies outside the
        // capture box, so no finger is caught.
        if (_pad.SceneObject.GetComponentInParent<UiRoot>() is not { } root)
            return new Vector2(float.MaxValue);
        var point = _pad.Transform.InverseTransformPoint(root.ScreenToWorld(screen));
        return new Vector2(point.X, point.Y);
    }

    private void ChangePosition(Vector2 position)
    {
        // Distances below 0.00001 count as no change, so a resting finger raises no events.
        if (Vector2.DistanceSquared(position, Position) < 1e-10f)
            return;
        // Stored before the event, so listeners that read Position see the new value.
        Position = position;
        PositionChanged?.Invoke(position, _finger);
    }

    private void OnButtonPressed(bool state, JoystickButton button)
    {
        _padPressed = _buttonHeld = state;
        var direction = button switch
        {
            JoystickButton.Forward => Vector2.UnitY,
            JoystickButton.Backward => -Vector2.UnitY,
            JoystickButton.Left => -Vector2.UnitX,
            JoystickButton.Right => Vector2.UnitX,
            _ => throw new ArgumentOutOfRangeException("joystickButton", button, null),
        };
        // The state is tested first, so letting go does not touch the time of the last press.
        if (state && button == JoystickButton.Forward && IsDouble(ref _lastForwardPress))
            ForwardDoublePressed?.Invoke();
        ChangePosition(state ? direction : Vector2.Zero);
    }

    private void OnSneakClicked()
    {
        // A single click just notes its time; the sneak button acts on the second.
        if (IsDouble(ref _lastSneakClick))
            SneakButtonDoubleClicked?.Invoke();
    }

    private static bool IsDouble(ref float last)
    {
        var now = FrameTime.Time;
        var isDouble = now - last < DoublePressTime;
        // Updated in every case. Presses at 1.0, 1.3 and 1.6 seconds therefore give two doubles,
        // at 1.3 and at 1.6.
        last = now;
        return isDouble;
    }
}
