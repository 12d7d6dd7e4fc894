/*
 * Bundles the touch controls behind one interface: its own buttons for jumping, rising and
 * sinking, the aim cross, and an injected joystick whose events it passes on. The joystick has a
 * scene object of its own, so scale, visibility and release are handed to it explicitly.
 * SetFlyMode switches between the buttons for walking and for flying. Wanted visibility is
 * remembered apart from Show and Close, so a reopened widget looks as it did.
 */
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.UIRootInheritor;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.Controls;

/// <summary>The joystick, the buttons for jumping and flying, and the aim cross.</summary>
public sealed class TouchControlsWidget : BaseWidget, ITouchControlsWidget
{
    private const float Scale = 0.4f;
    private const float DoublePressTime = 0.5f;

    [Specify] private readonly UIWidget _root = null!;
    [Specify("BottomRightButtons")] private readonly UIWidget _buttons = null!;
    [Specify("Cross")] private readonly Sprite _cross = null!;
    [Specify("BottomRightButtons/Container/2.JumpButton")] private readonly UIStateButton _jumpButton = null!;
    [Specify("BottomRightButtons/Container")] private readonly SceneObject _container = null!;
    [Specify("BottomRightButtons/Container/3.DownButton")] private readonly UIButtonAdv _downButton = null!;
    [Specify("BottomRightButtons/Container/1.UpButton")] private readonly UIButtonAdv _upButton = null!;

    private bool _isSneakMode;
    /// <summary>
    /// What SetControlsVisibility asked for last. It starts as false, so Show alone brings up
    /// neither joystick nor buttons.
    /// </summary>
    private bool _controlsVisible;
    private float _lastJumpPress = float.MinValue;

    public TouchControlsWidget([Resource("View/Game/HUD/Controls", ScenePath = HudPaths.Game)] TestableSceneObject obj, IJoystick joystick,
        IUIRootInheritor uiRoot, ILocalizationService localizationService) : base(obj, localizationService)
    {
        // Comes first, because SetFlyMode at the end already uses it.
        Joystick = joystick;
        _jumpButton.DisableClickSound();
        _upButton.DisableClickSound();
        _downButton.DisableClickSound();
        SetLocalScale(Scale);
        _root.SetUnifiedAnchor(SafeAreaTransform);
        // The cross is anchored to the whole UI root and not to the safe area like the rest, so
        // the insets of the screen do not shift it.
        _cross.SetAnchor(uiRoot.Transform);
        _jumpButton.Pressed += OnJumpPressed;
        _upButton.Pressed += state => UpButtonPress?.Invoke(state);
        _downButton.Pressed += state => DownButtonPress?.Invoke(state);
        // What counts as a click here is a double click on the joystick's sneak button; single
        // ones are not passed on.
        joystick.SneakButtonDoubleClicked += () => SneakButtonClick?.Invoke();
        joystick.PositionChanged += OnPositionChanged;
        joystick.ForwardDoublePressed += OnForwardDoublePressed;
        // Starts on foot: no buttons for up and down, but the one for sneaking.
        SetFlyMode(false);
    }

    public event Action<bool>? DownButtonPress;
    public event Action<bool>? UpButtonPress;
    public event Action<bool>? JumpButtonPress;
    public event Action? JumpDoublePressed;
    public event Action<Vector2, int>? PositionChanged;
    public event Action? ForwardDoublePressed;
    public event Action? SneakButtonClick;

    public IJoystick Joystick { get; }

    public UIWidget Widget => _buttons;

    public bool IsSneakMode
    {
        get => _isSneakMode;
        set
        {
            _isSneakMode = value;
            // The joystick owns the button, so it is told to show the state. No event is raised.
            Joystick.SetSneakMode(value);
        }
    }

    public void SetFlyMode(bool flyMode)
    {
        _upButton.Enabled = _downButton.Enabled = flyMode;
        _jumpButton.Active = flyMode;
        // Flying ends sneaking, since its button goes away below. Going back to walking does not
        // turn it on again.
        if (flyMode)
            IsSneakMode = false;
        Joystick.EnableSneakButton(!flyMode);
    }

    public void SetScale(float buttonsScale)
    {
        // The joystick gets the plain value, as it multiplies by its own 0.4. A value of 1.5 gives
        // 0.6 for both.
        Joystick.SetScale(buttonsScale);
        SetLocalScale(buttonsScale * Scale);
    }

    public void EnableCross(bool value) => _cross.Enabled = value;

    public void SetControlsVisibility(bool visible)
    {
        _controlsVisible = visible;
        Joystick.Obj.SetActive(visible);
        // Switches the container and not the widget around it, so whatever is anchored to Widget
        // keeps its hold. The cross is not affected either.
        _container.SetActive(visible);
    }

    public override void Show()
    {
        // Close has switched the joystick off; this restores it if the controls were wanted.
        SetControlsVisibility(_controlsVisible);
        base.Show();
    }

    public override void Close()
    {
        // Done directly and not through SetControlsVisibility, which would overwrite the
        // remembered wish.
        Joystick.Obj.SetActive(false);
        base.Close();
    }

    public override IList<IReleasable> Release()
    {
        Joystick.Obj.SetActive(false);
        // These two were attached as named methods so that they can be detached here.
        Joystick.PositionChanged -= OnPositionChanged;
        Joystick.ForwardDoublePressed -= OnForwardDoublePressed;
        (PositionChanged, ForwardDoublePressed, SneakButtonClick) = (null, null, null);
        (JumpButtonPress, JumpDoublePressed, UpButtonPress, DownButtonPress) = (null, null, null, null);
        var next = base.Release();
        // The joystick is left to the caller, who releases what the list holds. The list from the
        // base must be able to grow, or Add throws.
        next.Add(Joystick);
        return next;
    }

    private void OnPositionChanged(Vector2 position, int finger) => PositionChanged?.Invoke(position, finger);

    private void OnForwardDoublePressed() => ForwardDoublePressed?.Invoke();

    private void OnJumpPressed(bool state)
    {
        // The time runs from the last change of the button, not from the last press. Pressed at
        // 2.0, let go at 2.4 and pressed at 2.7 seconds is double: 0.3 since letting go, though
        // 0.7 since the first press.
        var now = FrameTime.Time;
        if (state && now - _lastJumpPress < DoublePressTime)
            JumpDoublePressed?.Invoke();
        JumpButtonPress?.Invoke(state);
        // Also when let go: a press soon after counts.
        _lastJumpPress = now;
    }
}
