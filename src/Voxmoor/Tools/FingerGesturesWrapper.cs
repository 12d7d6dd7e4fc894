/*
 * Turns the events of the engine's GestureRecognizer into this class's own, which carry plain
 * numbers and vectors. The constructor subscribes; swipes and touches of UI elements go straight
 * to the public methods that raise the events, while other touches and pinches pass through
 * private handlers that work out rests, taps and the start of a pinch. Between calls,
 * _stationaryFingers remembers which fingers rest and _isPinching whether a pinch has begun.
 */
using GameEngine.Input;
using Testables;

namespace Voxmoor.Tools;

/// <summary>Adds resting fingers and taps to what the engine's recogniser tells. There is one for the whole run.</summary>
public class FingerGesturesWrapper : TestableComponent, IFingerGesturesWrapper
{
    /// <summary>Seconds until a finger that doesn't move rests, and within which it taps.</summary>
    private const float StillTime = 0.3f;

    /// <summary>
    /// A touch whose delta is this long or longer, in pixels, doesn't count as resting.
    /// </summary>
    private const float StillPixels = 3;
    /// <summary>
    /// The limit for a tap, compared with the delta after it is multiplied by UiScreenRatio. With a
    /// ratio of 0.5, a delta of 1 pixel gives 0.5 and taps, while 2 pixels give 1 and don't.
    /// </summary>
    private const float TapUnits = 1;

    private static readonly Log Log = LogGroup.Input.GetLogger();

    /// <summary>
    /// True while a finger rests. Entries stay after the finger is lifted, but as false, so the
    /// next touch with the same index starts afresh.
    /// </summary>
    private readonly Dictionary<int, bool> _stationaryFingers = [];
    private bool _isPinching;

    public FingerGesturesWrapper(TestableSceneObject obj) : base(obj)
    {
        // The handlers are not taken off again, so they last as long as the recogniser's events. A
        // second instance would report the same gestures once more.
        GestureRecognizer.SwipeStart += g => OnDragBegin(g.FingerIndex, g.Position, g.DeltaPosition);
        GestureRecognizer.Swipe += g => OnDragMove(g.FingerIndex, g.Position, g.DeltaPosition);
        GestureRecognizer.SwipeEnd += g => OnDragEnd(g.FingerIndex, g.Position, g.DeltaPosition);
        GestureRecognizer.Pinch += RecognizerOnPinch;
        GestureRecognizer.PinchEnd += RecognizerOnPinchEnd;
        GestureRecognizer.TouchDown += RecognizerOnTouchDown;
        GestureRecognizer.TouchStart += g => OnFingerDown(g.FingerIndex, g.Position);
        GestureRecognizer.TouchUp += RecognizerOnTouchUp;
        GestureRecognizer.OverUiElement += g => OnOverUIElement(g.FingerIndex, g.Position);
        GestureRecognizer.UiElementTouchUp += g => OnUIElementTouchUp(g.FingerIndex);
    }

    public event Action<int, Vector2, Vector2>? DragBegin;
    public event Action<int, Vector2, Vector2>? DragEnd;
    public event Action<int, Vector2, Vector2>? DragMove;
    public event Action<int, Vector2>? FingerDown;
    public event Action<int, Vector2>? FingerMove;
    public event Action<int, Vector2>? FingerStationary;
    public event Action<int, Vector2>? FingerStationaryBegin;
    public event Action<int, Vector2>? FingerStationaryEnd;
    public event Action<int, Vector2>? FingerUp;
    public event Action<int, Vector2>? OverUIElement;
    public event Action? PinchBegin;
    public event Action? PinchEnd;
    public event Action<Vector2, float>? PinchMove;
    public event Action<int, Vector2>? Tap;
    public event Action<int>? UIElementTouchUp;

    // There is nothing to find on the object.
    protected override bool SpecifyInitialization => false;

    public void OnDragBegin(int fingerIndex, Vector2 position, Vector2 delta)
    {
        Log.Info(() => $"OnDragBegin: [Ind: {fingerIndex}|Pos: {position}|Delta: {delta}]");
        DragBegin?.Invoke(fingerIndex, position, delta);
    }

    public void OnDragEnd(int fingerIndex, Vector2 position, Vector2 delta)
    {
        Log.Info(() => $"OnDragEnd: [Ind: {fingerIndex}|Pos: {position}|Delta: {delta}]");
        DragEnd?.Invoke(fingerIndex, position, delta);
    }

    public void OnDragMove(int fingerIndex, Vector2 position, Vector2 delta)
    {
        Log.Info(() => $"OnDragMove: [Pos: {position}|Delta: {delta}]");
        DragMove?.Invoke(fingerIndex, position, delta);
    }

    public void OnFingerDown(int fingerIndex, Vector2 position)
    {
        Log.Info(() => $"OnFingerDown: [Ind: {fingerIndex}|Pos: {position}]");
        FingerDown?.Invoke(fingerIndex, position);
    }

    public void OnFingerMove(int fingerIndex, Vector2 position) => FingerMove?.Invoke(fingerIndex, position);

    public void OnFingerStationary(int fingerIndex, Vector2 position) => FingerStationary?.Invoke(fingerIndex, position);

    /// <summary>
    /// Only raises the event. The mark in _stationaryFingers is set by RecognizerOnTouchDown, so a
    /// direct call doesn't make the finger count as resting.
    /// </summary>
    public void OnFingerStationaryBegin(int fingerIndex, Vector2 position) =>
        FingerStationaryBegin?.Invoke(fingerIndex, position);

    public void OnFingerStationaryEnd(int fingerIndex, Vector2 position)
    {
        Log.Info(() => $"OnFingerStationaryEnd: [Ind: {fingerIndex}|Pos: {position}]");
        // Cleared before the event is raised, so the finger already counts as moving when
        // listeners run, and its next rest starts with a new begin.
        _stationaryFingers[fingerIndex] = false;
        FingerStationaryEnd?.Invoke(fingerIndex, position);
    }

    public void OnFingerUp(int fingerIndex, Vector2 position) => FingerUp?.Invoke(fingerIndex, position);

    public void OnOverUIElement(int fingerIndex, Vector2 position) => OverUIElement?.Invoke(fingerIndex, position);

    public void OnPinchBegin() => PinchBegin?.Invoke();

    public void OnPinchEnd() => PinchEnd?.Invoke();

    public void OnPinchMove(Vector2 position, float delta) => PinchMove?.Invoke(position, delta);

    public void OnTap(int fingerIndex, Vector2 position) => Tap?.Invoke(fingerIndex, position);

    public void OnUIElementTouchUp(int fingerIndex) => UIElementTouchUp?.Invoke(fingerIndex);

    /// <summary>
    /// Compares whether the finger rested at the last call with whether it rests now, and raises
    /// exactly one event for each of the four combinations.
    /// </summary>
    private void RecognizerOnTouchDown(Gesture gesture)
    {
        var (finger, position) = (gesture.FingerIndex, gesture.Position);
        var rested = _stationaryFingers.GetValueOrDefault(finger);
        _stationaryFingers.TryAdd(finger, false);
        // Both conditions must hold: a delta of 1 pixel after 0.5 seconds rests, but 5 pixels
        // after 0.5 seconds or 1 pixel after 0.2 seconds don't.
        var rests = gesture.DeltaPosition.Length() < StillPixels && gesture.ActionTime > StillTime;
        switch (rested, rests)
        {
            case (true, true):
                Log.Info(() => $"OnFingerStationary: [Ind: {finger}|Pos: {position}]");
                OnFingerStationary(finger, position);
                break;
            // The first call of a rest raises only the begin; FingerStationary follows from the
            // next call on.
            case (false, true):
                _stationaryFingers[finger] = true;
                Log.Info(() => $"OnFingerStationaryBegin: [Ind: {finger}|Pos: {position}]");
                OnFingerStationaryBegin(finger, position);
                break;
            // The call that ends a rest raises no FingerMove, even though the finger moved. Moves
            // are reported again from the next call on. OnFingerStationaryEnd clears the mark
            // itself.
            case (true, false):
                OnFingerStationaryEnd(finger, position);
                break;
            default:
                Log.Info(() => $"OnFingerMove: [Ind: {finger}|Pos: {position}]");
                OnFingerMove(finger, position);
                break;
        }
    }

    /// <summary>
    /// Listeners get FingerUp first, then Tap if the touch was short and still enough, and last the
    /// end of a rest that was still going on.
    /// </summary>
    private void RecognizerOnTouchUp(Gesture gesture)
    {
        var (finger, position) = (gesture.FingerIndex, gesture.Position);
        var way = gesture.DeltaPosition.Length();
        Log.Info(() => $"OnFingerUp: [Ind: {finger}|Pos: {position}|Delta.magnitude: {way}|Ratio: {UiExtensions.UiExtensions.UiScreenRatio}]");
        OnFingerUp(finger, position);
        if (gesture.ActionTime < StillTime && way * UiExtensions.UiExtensions.UiScreenRatio < TapUnits)
            OnTap(finger, position);
        // A finger can be lifted while it rests. Without this its rest would have no end, and the
        // mark would carry over to the next touch with the same index.
        if (_stationaryFingers.GetValueOrDefault(finger))
            OnFingerStationaryEnd(finger, position);
    }

    private void RecognizerOnPinch(Gesture gesture)
    {
        // The begin is derived from the first Pinch event, which raises both PinchBegin and
        // PinchMove. Later ones raise only PinchMove until the pinch ends.
        if (!_isPinching)
        {
            Log.Info(() => "OnPinchBegin");
            OnPinchBegin();
            _isPinching = true;
        }

        Log.Info(() => $"OnPinchMove: [Pos: {gesture.Position}|Delta: {gesture.DeltaPinch}]");
        OnPinchMove(gesture.Position, gesture.DeltaPinch);
    }

    private void RecognizerOnPinchEnd(Gesture gesture)
    {
        Log.Info(() => "OnPinchEnd");
        OnPinchEnd();
        // Lets the next Pinch event count as a new beginning.
        _isPinching = false;
    }
}
