/*
 * Decides whether a finger digs, builds or turns the view, and raises an event for each. A resting
 * finger first selects a block, then after a short delay starts to dig, and digs on in every
 * frame; a tap builds after a pause; a drag moves the stored angle and reports it. Touch arrives
 * through the subscribed gesture handlers, while Press, Hold, Lift and Click feed a pointer into
 * the same state as finger 0. The flags for selecting, digging and building are shared by these
 * paths, so a change in one handler affects the others.
 */
using System.Globalization;
using GameEngine.Timing;
using Testables.Interface;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.UserInput;

namespace Voxmoor.Service;

public class FingerInputService(IFingerGesturesWrapper fingerGesturesWrapper) : IFingerInputService
{
    /// <summary>Seconds that a finger must rest on a block before it digs.</summary>
    public const float DigTimeDelay = 0.05f;

    private const int NoFinger = -1;
    private const int SettleMilliseconds = 50;
    /// <summary>
    /// Must stay below LiftAfterTapMilliseconds: the block has to be still selected when Build is
    /// raised.
    /// </summary>
    private const int BuildMilliseconds = 200;
    private const int LiftAfterTapMilliseconds = 300;
    /// <summary>
    /// A tap reported this soon after the end of a drag belongs to the drag and must not build.
    /// </summary>
    private const float LookOfDragSeconds = 0.01f;

    private int _digFinger = NoFinger;
    private int _dragLookFinger = NoFinger;
    /// <summary>
    /// Set by a drag that begins before digging. Until it ends, a resting finger can select but not
    /// dig.
    /// </summary>
    private bool _dontDig;
    private bool _isBuilding;
    private bool _isDigging;
    private bool _isSelecting;
    private bool _isUsing;
    private bool _isSubscribed;
    /// <summary>
    /// X is yaw and Y is pitch, the other way round than in Look and InitializeRotationAngle.
    /// </summary>
    private Vector2 _rotationAngle;
    /// <summary>
    /// A point on the FrameTime clock, not a duration. Dig hands it on, so listeners can tell how
    /// long the block has been worked on.
    /// </summary>
    private float _timeDigStart;
    /// <summary>
    /// Starts far in the past, so that a tap before any drag counts.
    /// </summary>
    private float _timeDragEnd = float.MinValue;
    private ChildTask? _startControllerTask;
    private ChildTask? _buildTask;
    private ChildTask? _fingerUpTask;

    public event Action<Vector2>? Build;
    public event Action<Vector2, DigEventArgs>? Dig;
    public event Action<int, Vector2>? DigStart;
    public event Action<int>? DigStop;
    public event Action<int, Vector2>? DragBegin;
    public event Action<int, Vector2>? DragEnd;
    public event Action<Vector2>? DragMove;
    public event Action<Vector3>? Look;
    public event Action<bool, Vector2>? Select;

    public bool Enabled { get; set; }

    /// <summary>How far a pixel turns the view, in degrees.</summary>
    public static float LookFactor => Prefs.Sensitivity.Value * (DeviceInfo.IsLargeScreen ? 0.5f : 0.4f);

    public void Subscribe()
    {
        if (_isSubscribed)
            return;
        _isSubscribed = true;
        fingerGesturesWrapper.DragMove += OnDragMove;
        fingerGesturesWrapper.DragBegin += OnDragBegin;
        fingerGesturesWrapper.DragEnd += OnDragEnd;
        fingerGesturesWrapper.FingerStationaryBegin += OnFingerStationaryBegin;
        fingerGesturesWrapper.FingerStationary += OnFingerStationary;
        fingerGesturesWrapper.FingerStationaryEnd += OnFingerStationaryEnd;
        fingerGesturesWrapper.FingerUp += OnFingerUp;
        fingerGesturesWrapper.Tap += OnTap;
    }

    public void Unsubscribe()
    {
        CancelSteps();
        if (!_isSubscribed)
            return;
        _isSubscribed = false;
        fingerGesturesWrapper.DragMove -= OnDragMove;
        fingerGesturesWrapper.DragBegin -= OnDragBegin;
        fingerGesturesWrapper.DragEnd -= OnDragEnd;
        fingerGesturesWrapper.FingerStationaryBegin -= OnFingerStationaryBegin;
        fingerGesturesWrapper.FingerStationary -= OnFingerStationary;
        fingerGesturesWrapper.FingerStationaryEnd -= OnFingerStationaryEnd;
        fingerGesturesWrapper.FingerUp -= OnFingerUp;
        fingerGesturesWrapper.Tap -= OnTap;
    }

    public void StartController()
    {
        // Of several calls only the last one enables, 50 ms after it.
        _startControllerTask?.Cancel();
        _startControllerTask = Tasks.Map.Schedule(() => Enabled = true, SettleMilliseconds);
    }

    public void StopController()
    {
        // A start that is still waiting would otherwise enable the input again after this stop.
        _startControllerTask?.Cancel();
        Enabled = false;
        // The end of a running drag will be ignored, so it must not keep the next dig from starting.
        _dontDig = false;
        _dragLookFinger = _digFinger = NoFinger;
        Tasks.Map.Schedule(() => _isDigging = _isSelecting = false, SettleMilliseconds);
        DigStop?.Invoke(0);
    }

    public void SetUsingMode(bool isUsing) => _isUsing = isUsing;

    public void SetIsNewBlockSelected(bool isNewBlock)
    {
        // A new block starts its own delay and its own DigStart. An item in use goes on whatever
        // block comes into view.
        if (!isNewBlock || _isUsing)
            return;
        _timeDigStart = FrameTime.Time;
        _isDigging = false;
    }

    public void FinishDig(float elapsedTime)
    {
        _timeDigStart = elapsedTime;
        // With both flags down, the next resting frame selects again and restarts the clock, so
        // DigStart comes once more after the delay.
        _isDigging = false;
        _isSelecting = false;
        DragBegin?.Invoke(0, Vector2.Zero);
    }

    public void InitializeRotationAngle(Vector2 angle) => _rotationAngle = ToYawAndPitch(angle);

    public void Press(Vector2 position)
    {
        // Ends the mark of the block that the player looked at.
        Select?.Invoke(false, position);
        OnFingerStationaryBegin(0, position);
        // Marks the selection as made. Otherwise the first Hold would select again and overwrite
        // the time set below. With a frame of 0.06 s, a Hold in the same frame is already past the
        // delay of 0.05 s and starts to dig.
        _isSelecting = true;
        // The press came somewhere within the last frame. Counted from its end, slow frames would make digging longer.
        _timeDigStart = FrameTime.Time - FrameTime.DeltaTime;
    }

    public void Hold(Vector2 position) => OnFingerStationary(0, position);

    public void Lift(Vector2 position)
    {
        // A pointer's lift takes effect at once, without the wait that OnFingerUp gives a touch.
        OnFingerStationaryEnd(0, position);
        FingerUpStep(0);
    }

    public void Click(Vector2 position)
    {
        if (!_isDigging)
            Build?.Invoke(position);
    }

    public IList<IReleasable> Release()
    {
        Build = null;
        Dig = null;
        DigStart = null;
        DigStop = null;
        DragBegin = null;
        DragEnd = null;
        DragMove = null;
        Look = null;
        Select = null;
        CancelSteps();
        return [];
    }

    /// <summary>Looking up comes as 271..360.</summary>
    internal static Vector2 ToYawAndPitch(Vector2 angle) => new(angle.Y, angle.X > GameConstants.CameraMaxPitch ? angle.X - 360 : angle.X);

    /// <summary>
    /// A movement to the right turns right, one up the screen looks up, or down for those who want it so. That turns only
    /// what comes: the view stays where it is when the option changes.
    /// </summary>
    internal static Vector2 Turn(Vector2 yawAndPitch, Vector2 pixels, float factor)
    {
        var up = Prefs.InvertYAxis.Value ? -pixels.Y : pixels.Y;
        // With a factor of 0.4, a movement of (10, 20) adds 4 to yaw and takes 8 from pitch, as
        // looking up is negative. Pitch stops at the camera's limits; yaw runs on beyond 360.
        return new Vector2(
            yawAndPitch.X + pixels.X * factor,
            MathU.Clamp(yawAndPitch.Y - up * factor, -GameConstants.CameraMaxPitch, GameConstants.CameraMaxPitch));
    }

    private void OnFingerStationaryBegin(int finger, Vector2 position)
    {
        _digFinger = finger;
        Select?.Invoke(true, position);
    }

    private void OnFingerStationary(int finger, Vector2 position)
    {
        if (!Enabled || finger != _digFinger)
            return;
        // The first resting frame only selects and starts the clock; digging is looked at from the
        // next one on.
        if (!_isSelecting)
        {
            _timeDigStart = FrameTime.Time;
            _isSelecting = true;
            Select?.Invoke(true, position);
            return;
        }

        if (_dontDig)
            return;
        if (!_isDigging)
        {
            if (FrameTime.Time - _timeDigStart < DigTimeDelay)
                return;
            _isDigging = true;
            // Set back by exactly the delay, so a slow frame gives no extra progress: selected at
            // 10.00 and noticed at 10.08, the dig counts from 10.03.
            _timeDigStart = FrameTime.Time - DigTimeDelay;
            Loggers.UserInput.Info(() => $"OnDigStart: [Ind: {finger}|Pos: {Describe(position)}]");
            DigStart?.Invoke(finger, position);
            return;
        }

        Loggers.UserInput.Info(() => $"OnDig: [Ind: {finger}|Pos: {Describe(position)}]");
        Dig?.Invoke(position, new DigEventArgs(_timeDigStart, DigTimeDelay));
    }

    private void OnFingerStationaryEnd(int finger, Vector2 position)
    {
        if (finger == _digFinger)
            _digFinger = NoFinger;
    }

    private void OnDragBegin(int finger, Vector2 position, Vector2 delta)
    {
        if (!Enabled)
            return;
        // A finger that slides while digging turns the view and digs on; one that slides earlier
        // only looks.
        if (!_isDigging)
            _dontDig = true;
        _dragLookFinger = finger;
    }

    private void OnDragMove(int finger, Vector2 position, Vector2 delta)
    {
        // Without a listener the angle stays as it is too, so it does not run ahead of the view.
        if (Look is not { } look || !Enabled || finger != _dragLookFinger)
            return;
        _rotationAngle = Turn(_rotationAngle, delta, LookFactor);
        look(new Vector3(_rotationAngle.Y, _rotationAngle.X, 0));
        if (!_isDigging)
            DragMove?.Invoke(position);
    }

    private void OnDragEnd(int finger, Vector2 position, Vector2 delta)
    {
        if (!Enabled)
            return;
        if (finger == _dragLookFinger)
            _dragLookFinger = NoFinger;
        _timeDragEnd = FrameTime.Time;
        DragEnd?.Invoke(finger, position);
        _isDigging = false;
        _dontDig = false;
    }

    private void OnFingerUp(int finger, Vector2 position)
    {
        // While a finger is resting, the lifting of another is ignored. With none resting any
        // finger passes, as the end of the rest may have cleared it already.
        if (_digFinger != NoFinger && _digFinger != finger || !Enabled)
            return;
        // After a tap the step waits 300 ms, so that it comes after the Build at 200 ms and does
        // not take the mark away too early.
        _fingerUpTask = Tasks.Map.Schedule(
            () => FingerUpStep(finger), _isBuilding ? LiftAfterTapMilliseconds : SettleMilliseconds);
    }

    private void FingerUpStep(int finger)
    {
        // A tap never began to dig, so there is no dig to stop.
        if (!_isBuilding)
        {
            DigStop?.Invoke(finger);
            _isDigging = false;
        }

        Select?.Invoke(false, Vector2.Zero);
        _isSelecting = false;
        _isBuilding = false;
    }

    private void OnTap(int finger, Vector2 position)
    {
        if (!Enabled || _isDigging || FrameTime.Time - _timeDragEnd < LookOfDragSeconds)
            return;
        Select?.Invoke(true, position);
        _buildTask = Tasks.Map.Schedule(() => Build?.Invoke(position), BuildMilliseconds);
        // Read by OnFingerUp for its wait and by FingerUpStep, which clears it.
        _isBuilding = true;
    }

    private void CancelSteps()
    {
        _startControllerTask?.Cancel();
        _buildTask?.Cancel();
        _fingerUpTask?.Cancel();
    }

    private static string Describe(Vector2 position) =>
        string.Create(CultureInfo.InvariantCulture, $"({position.X:0.00}, {position.Y:0.00})");
}
