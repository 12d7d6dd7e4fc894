/*
 * Turns the polled state of keys into events, and passes digging and using on to the finger input
 * service. OnEngineUpdate drives it once a frame: ReadControl comes first and may stop the rest,
 * then movement, commands and mouse are read. Fields such as _move and _isSpaceHeld keep what
 * listeners were told last, and an event goes out when the keys differ from it. Enable must come
 * before anything is read; Disable, a grab of the input and the Control key go through ReleaseAll,
 * so that no listener is left with a key held.
 */
using GameEngine.Injection;
using GameEngine.Input;
using GameEngine.Timing;
using Testables.Interface;
using Voxmoor.Data;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.UserInput;

namespace Voxmoor.Service;

/// <summary>
/// Reads keys and mouse once a frame, as players of a desktop expect them. What is held is compared with what was told
/// last, so that keys count again by themselves after a window was open.
/// </summary>
public partial class KeyboardInputService(IFingerInputService fingerInputService, LazyInject<IMouseTarget> mouseTarget)
    : BaseService, IKeyboardInputService
{
    /// <summary>
    /// The limit itself is excluded: a press exactly 0.5 after the first begins a new pair.
    /// </summary>
    private const float DoublePressTime = 0.5f;

    /// <summary>
    /// Slot 0 gives Digit1, slot 1 gives Digit2 and so on, which needs the digit keys to follow one
    /// another in Key.
    /// </summary>
    private static readonly Key[] HudKeys = [Key.E, Key.Q, Key.F5, .. Enumerable.Range(0, Limits.HotbarSlots).Select(slot => Key.Digit1 + slot)];

    /// <summary>
    /// Each direction has its own memory, so Space soon after W is no double press.
    /// </summary>
    private readonly DoublePress _space = new();
    private readonly DoublePress _forward = new();
    private bool _enabled;
    private Vector2 _move;
    private bool _isControlHeld;
    private bool _isShiftHeld;
    private bool _isSpaceHeld;

    public event Action<Vector3>? Look;
    public event Action<Vector2>? Move;
    public event Action<bool>? ControlPressed;
    public event Action? F3Pressed;
    public event Action? FPressed;
    public event Action? HPressed;
    public event Action<Key>? HudKeyPressed;
    public event Action? RPressed;
    public event Action? TPressed;
    public event Action? ForwardDoublePressed;
    public event Action<bool>? LeftShiftPressed;
    public event Action<float>? MouseScrolled;
    public event Action<bool>? SpacePressed;
    public event Action? SpaceDoublePressed;

    public IFingerInputService FingerInputService { get; } = fingerInputService;

    /// <summary>Yaw and pitch in degrees.</summary>
    public Vector2 RotationAngle { get; private set; }

    public bool Lock { get; set; }

    public override Enum LoggerGroup => LogGroup.Input;

    /// <summary>
    /// Where this is false, _enabled stays false and OnEngineUpdate returns at once; Enable and
    /// Disable then change only Lock.
    /// </summary>
    private static bool HasDesk => DeviceInfo.IsStandalone || DeviceInfo.IsEditor;

    public void Enable()
    {
        // A second Enable must not start the controller and subscribe again, but it still sets
        // Lock.
        if (HasDesk && !_enabled)
        {
            if (DeviceInfo.IsStandalone)
            {
                FingerInputService.StartController();
                FingerInputService.Subscribe();
            }

            _enabled = true;
        }

        Lock = true;
    }

    public void Disable()
    {
        if (HasDesk)
        {
            // Releases are told while the listeners still follow this service, or a player walking
            // at this moment would go on walking.
            ReleaseAll();
            _enabled = false;
            if (DeviceInfo.IsStandalone)
            {
                FingerInputService.StopController();
                FingerInputService.Unsubscribe();
            }
        }

        Lock = false;
    }

    public void FinishDig(float elapsedTime)
    {
        // A click breaks one block at most.
        _holdTime = float.MinValue;
        FingerInputService.FinishDig(elapsedTime);
    }

    public void SetIsNewBlockSelected(bool isNewBlock) => FingerInputService.SetIsNewBlockSelected(isNewBlock);

    /// <summary>
    /// The finger input service is told false while the left button is held, though _isForUse keeps
    /// the wish as given.
    /// </summary>
    public void SetUsingMode(bool isUsing)
    {
        _isForUse = isUsing;
        FingerInputService.SetUsingMode(isUsing && !IsHolding(MouseButton.Left));
    }

    /// <summary>
    /// Forgets without raising an event. With W held, _move goes from (0, 1) to zero, so the next
    /// ReadMovement sees a difference and raises Move with (0, 1) again. A key no longer held
    /// equals the cleared state and stays silent.
    /// </summary>
    public void RepeatHeldKeys() => (_move, _isSpaceHeld) = (Vector2.Zero, false);

    public void InitializeRotationAngle(Vector2 angle) =>
        RotationAngle = Service.FingerInputService.ToYawAndPitch(angle);

    public void OnEngineUpdate()
    {
        // On a touch screen the controls on it do all this.
        if (!_enabled || Prefs.WSATouchControl.Value || TextEntry.IsActive)
            return;
        if (InputGrab.IsActive)
        {
            ReleaseAll();
            return;
        }

        ReadControl();
        // _enabled is asked again because a listener of ControlPressed may have called Disable
        // just now.
        if (!_enabled || _isControlHeld || !Lock)
            return;
        ReadMovement();
        ReadCommands();
        ReadMouse();
    }

    public void OnEngineLateUpdate()
    {
    }

    public override IList<IReleasable> Release()
    {
        if (_enabled)
            Disable();
        return base.Release();
    }

    private void ReadControl()
    {
        var isHeld = Keyboard.Control;
        if (isHeld == _isControlHeld)
            return;
        if (isHeld)
        {
            // Whatever was held is let go before the controller stops, since movement isn't read
            // again until Control is up.
            ReleaseAll();
            FingerInputService.StopController();
        }
        else
        {
            FingerInputService.StartController();
        }

        _isControlHeld = isHeld;
        ControlPressed?.Invoke(isHeld);
    }

    private void ReadMovement()
    {
        // Opposite keys cancel out: A with D gives 0. W with D gives (1, 1), which isn't shortened
        // to length one.
        var move = new Vector2(
            Axis(Key.D, Key.Right) - Axis(Key.A, Key.Left), Axis(Key.W, Key.Up) - Axis(Key.S, Key.Down));
        if (move != _move)
        {
            _move = move;
            Move?.Invoke(move);
        }

        // IsSecond changes its memory, so it must run only on a frame with a press; the order of
        // the && sees to that. W and Up share one memory, so W followed by Up counts as a double
        // press.
        if ((Keyboard.WasPressed(Key.W) || Keyboard.WasPressed(Key.Up)) && _forward.IsSecond())
            ForwardDoublePressed?.Invoke();
        if (Keyboard.WasPressed(Key.Space) && _space.IsSecond())
            SpaceDoublePressed?.Invoke();
        Compare(ref _isSpaceHeld, Keyboard.IsDown(Key.Space), SpacePressed);
        Compare(ref _isShiftHeld, Keyboard.IsDown(Key.LeftShift), LeftShiftPressed);
    }

    private void ReadCommands()
    {
        Raise(Key.F3, F3Pressed);
        Raise(Key.F, FPressed);
        Raise(Key.H, HPressed);
        Raise(Key.R, RPressed);
        if (Keyboard.WasPressed(Key.T) || Keyboard.WasPressed(Key.Enter))
            TPressed?.Invoke();
        foreach (var key in HudKeys)
        {
            if (Keyboard.WasPressed(key))
                HudKeyPressed?.Invoke(key);
        }
    }

    private void ReleaseAll()
    {
        ReleaseButtons();
        if (_move != Vector2.Zero)
            Move?.Invoke(_move = Vector2.Zero);
        Compare(ref _isSpaceHeld, false, SpacePressed);
        Compare(ref _isShiftHeld, false, LeftShiftPressed);
    }

    /// <summary>
    /// The new state is stored before the listener is told. If a listener of SpacePressed(true)
    /// calls Disable, ReleaseAll finds true here and tells the release; stored afterwards, that
    /// release would be lost.
    /// </summary>
    private static void Compare(ref bool known, bool isHeld, Action<bool>? tell)
    {
        if (known == isHeld)
            return;
        known = isHeld;
        tell?.Invoke(isHeld);
    }

    private static void Raise(Key key, Action? tell)
    {
        if (Keyboard.WasPressed(key))
            tell?.Invoke();
    }

    private static int Axis(Key letter, Key arrow) => Keyboard.IsDown(letter) || Keyboard.IsDown(arrow) ? 1 : 0;

    /// <summary>Tells the second press of a key that comes soon after the first.</summary>
    private sealed class DoublePress
    {
        /// <summary>
        /// The lowest value makes the time since the last press huge, so a first press is never a
        /// second one.
        /// </summary>
        private float _last = float.MinValue;

        public bool IsSecond()
        {
            var isSecond = FrameTime.Time - _last < DoublePressTime;
            // A second press clears the memory, so three quick presses make one pair: at 1.0, 1.3
            // and 1.6 the answers are false, true, false, and 1.6 begins the next pair.
            _last = isSecond ? float.MinValue : FrameTime.Time;
            return isSecond;
        }
    }
}
