/*
 * Brings the on-screen controls and the finger service together as one touch device. The
 * constructor subscribes to both; widget events are translated here, while gestures and looking go
 * directly to the finger service. Input counts only after a short delay following Enable, and most
 * button handlers check Enabled for that reason. The fly state is only mirrored: a double jump
 * asks for a change, and the subscriber answers through SetFlyMode.
 */
using Testables.Interface;
using Voxmoor.View.Game.HUD.Controls;

namespace Voxmoor.Service.UserInput;

public class TouchInputController : ITouchInputController
{
    private const int SettleMilliseconds = 50;

    private readonly ITouchControlsWidget _controlsWidget;
    /// <summary>
    /// What was last asked for, set at once; the public Enabled follows only after the delay.
    /// </summary>
    private bool _enabled;
    private bool _isFlyMode;

    public TouchInputController(IControlsWidget controlsWidget, IFingerInputService fingerInputService)
    {
        // A widget that isn't made for touch fails here with an InvalidCastException, not at the
        // first gesture.
        _controlsWidget = (ITouchControlsWidget)controlsWidget;
        _controlsWidget.PositionChanged += ControlsViewOnPositionChanged;
        _controlsWidget.SneakButtonClick += ControlsViewOnSneakButtonClick;
        _controlsWidget.JumpButtonPress += ControlsViewOnJumpButtonPress;
        _controlsWidget.ForwardDoublePressed += ControlsViewOnForwardDoublePressed;
        _controlsWidget.JumpDoublePressed += ControlsViewOnJumpDoublePressed;
        _controlsWidget.DownButtonPress += ControlsViewOnDownButtonPress;
        _controlsWidget.UpButtonPress += ControlsViewOnUpButtonPress;
        FingerInputService = fingerInputService;
        FingerInputService.Subscribe();
    }

    public event Action<Vector2>? Move;
    public event Action<bool>? SneakModeSet;
    public event Action<bool>? FlyUp;
    public event Action<bool>? FlyDown;
    public event Action<bool>? FlyModeSet;
    public event Action? ForwardDoublePressed;
    public event Action? JumpDoublePressed;

    public event Action<Vector3>? Look
    {
        add => FingerInputService.Look += value;
        remove => FingerInputService.Look -= value;
    }

    public IFingerInputService FingerInputService { get; }

    public bool Enabled { get; private set; }

    public bool IsSneakMode
    {
        get => _controlsWidget.IsSneakMode;
        set => _controlsWidget.IsSneakMode = value;
    }

    public void SetFlyMode(bool flyMode)
    {
        _isFlyMode = flyMode;
        _controlsWidget.SetFlyMode(flyMode);
    }

    public void Enable()
    {
        _enabled = true;
        Tasks.Map.Schedule(
            () =>
            {
                // Disable may have come during the wait. Enabled at 0 ms and disabled at 20 ms,
                // the callback at 50 ms finds false and leaves input off.
                if (_enabled)
                    Enabled = FingerInputService.Enabled = true;
            },
            SettleMilliseconds);
        _controlsWidget.Show();
    }

    public void Disable()
    {
        _enabled = false;
        Enabled = false;
        FingerInputService.StopController();
        _controlsWidget.Close();
    }

    public void FinishDig(float elapsedTime) => FingerInputService.FinishDig(elapsedTime);

    public void InitializeRotationAngle(Vector2 angle) => FingerInputService.InitializeRotationAngle(angle);

    public void SetIsNewBlockSelected(bool isNewBlock) => FingerInputService.SetIsNewBlockSelected(isNewBlock);

    public void SetUsingMode(bool isUsing) => FingerInputService.SetUsingMode(isUsing);

    public void SetScale(float buttonsScale) => _controlsWidget.SetScale(buttonsScale);

    public IList<IReleasable> Release()
    {
        _controlsWidget.DownButtonPress -= ControlsViewOnDownButtonPress;
        _controlsWidget.UpButtonPress -= ControlsViewOnUpButtonPress;
        _controlsWidget.JumpDoublePressed -= ControlsViewOnJumpDoublePressed;
        // Clears _enabled before the finger service is unsubscribed, so a callback still waiting
        // from Enable can't switch it on again.
        Disable();
        FingerInputService.Unsubscribe();
        return _controlsWidget is IReleasable widget ? [widget, FingerInputService] : [FingerInputService];
    }

    /// <summary>
    /// Not checked against Enabled here; PlayerInputService.OnMove drops moves by its own flag.
    /// </summary>
    private void ControlsViewOnPositionChanged(Vector2 position, int fingerIndex) => Move?.Invoke(position);

    private void ControlsViewOnSneakButtonClick()
    {
        // The button flips even while input is disabled; only the event is held back.
        IsSneakMode = !IsSneakMode;
        if (Enabled)
            SneakModeSet?.Invoke(IsSneakMode);
    }

    private void ControlsViewOnJumpButtonPress(bool state)
    {
        // In flight the up button raises FlyUp instead, so the jump button is muted.
        if (Enabled && !_isFlyMode)
            FlyUp?.Invoke(state);
    }

    private void ControlsViewOnForwardDoublePressed() => ForwardDoublePressed?.Invoke();

    private void ControlsViewOnJumpDoublePressed()
    {
        if (Enabled)
            FlyModeSet?.Invoke(!_isFlyMode);
        // Checked again because a subscriber to FlyModeSet may have disabled the input in the
        // meantime.
        if (Enabled)
            JumpDoublePressed?.Invoke();
    }

    private void ControlsViewOnDownButtonPress(bool state)
    {
        if (Enabled)
            FlyDown?.Invoke(state);
    }

    private void ControlsViewOnUpButtonPress(bool state)
    {
        if (Enabled)
            FlyUp?.Invoke(state);
    }
}
