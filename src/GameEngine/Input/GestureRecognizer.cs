using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Timing;

namespace GameEngine.Input;

/// <summary>
/// Reads gestures from fingers, or from the left mouse button as one finger. A touch that begins over the interface
/// reports only <see cref="OverUiElement"/> and <see cref="UiElementTouchUp"/> until it lifts, wherever it moves.
/// Two fingers pinch when both began over the interface, or neither did. A swipe ends before its touch does.
/// </summary>
public static class GestureRecognizer
{
    /// <summary>A finger that moves less than this, in pixels, rests.</summary>
    public const float SwipeTolerance = 10;

    private static readonly List<Finger> Fingers = [];
    private static bool _pinching;
    private static bool _isPinchOverUi;
    private static float _spread;

    private sealed class Finger
    {
        public int Index;
        public bool IsOverUi;
        public bool Swipes;
        public bool Ended;
        public Vector2 Start;
        public Vector2 Position;
        public Vector2 Delta;
        public float Seconds;

        public Gesture Gesture => new(Index, Position, Delta, Seconds);
    }

    public static event Action<Gesture>? TouchStart;

    /// <summary>In every frame in which a finger is down.</summary>
    public static event Action<Gesture>? TouchDown;

    public static event Action<Gesture>? TouchUp;
    public static event Action<Gesture>? SwipeStart;
    public static event Action<Gesture>? Swipe;
    public static event Action<Gesture>? SwipeEnd;
    public static event Action<Gesture>? Pinch;
    public static event Action<Gesture>? PinchEnd;
    public static event Action<Gesture>? OverUiElement;
    public static event Action<Gesture>? UiElementTouchUp;

    /// <summary>Whether a widget lies under a point of the screen; the interface sets it.</summary>
    public static Func<Vector2, bool>? IsOverInterface { get; set; }

    internal static void Step()
    {
        foreach (var touch in Touches.All)
            Update(touch.Finger, touch.Phase, touch.Position, touch.Delta);
        if (Touches.All.Count == 0)
        {
            if (!Mouse.Locked)
            {
                ReadMouse();
            }
            // A locked mouse reports no release here, so the finger that it stands for ends.
            else
            {
                foreach (var finger in Fingers)
                    finger.Ended = true;
            }
        }

        StepPinch();
        for (var i = 0; i < Fingers.Count; i++)
            Report(Fingers[i]);
        Fingers.RemoveAll(static finger => finger.Ended);
    }

    internal static void Reset()
    {
        TouchStart = TouchDown = TouchUp = SwipeStart = Swipe = SwipeEnd = Pinch = PinchEnd = OverUiElement = UiElementTouchUp = null;
        IsOverInterface = null;
        Fingers.Clear();
        _pinching = false;
    }

    private static void ReadMouse()
    {
        if (Mouse.WasPressed(MouseButton.Left))
            Update(0, TouchPhase.Began, Mouse.PressPosition, default);
        else if (Mouse.IsDown(MouseButton.Left))
            Update(0, TouchPhase.Held, Mouse.Position, Mouse.Delta);
        else if (Mouse.WasReleased(MouseButton.Left))
            Update(0, TouchPhase.Ended, Mouse.Position, Mouse.Delta);
    }

    private static void Update(int index, TouchPhase phase, Vector2 position, Vector2 delta)
    {
        var finger = Fingers.Find(f => f.Index == index);
        if (finger == null)
        {
            if (phase == TouchPhase.Ended)
                return;
            finger = new Finger { Index = index, Start = position, Position = position, IsOverUi = IsOverInterface?.Invoke(position) ?? false };
            Fingers.Add(finger);
            if (!finger.IsOverUi)
                Raise(TouchStart, finger.Gesture);
            return;
        }

        finger.Position = position;
        finger.Delta = delta;
        finger.Ended = phase == TouchPhase.Ended;
        // The finger lifted somewhere within the last frame: a slow one must not make a tap too long.
        if (!finger.Ended)
            finger.Seconds += FrameTime.UnscaledDeltaTime;
    }

    private static void Report(Finger finger)
    {
        var gesture = finger.Gesture;
        if (finger.IsOverUi)
        {
            Raise(finger.Ended ? UiElementTouchUp : OverUiElement, gesture);
            return;
        }

        // Two fingers pinch; one that stays behind may swipe again.
        var pinches = _pinching && !_isPinchOverUi;
        if (!finger.Swipes && !pinches && Vector2.Distance(finger.Position, finger.Start) >= SwipeTolerance)
        {
            finger.Swipes = true;
            Raise(SwipeStart, gesture);
        }

        // Also in the first and the last frame of a swipe: on a slow machine those are most of it.
        if (finger.Swipes && !pinches && finger.Delta != default)
            Raise(Swipe, gesture);
        if (finger.Swipes && (finger.Ended || pinches))
        {
            finger.Swipes = false;
            finger.Start = finger.Position;
            Raise(SwipeEnd, gesture);
        }

        Raise(finger.Ended ? TouchUp : TouchDown, gesture);
    }

    private static void StepPinch()
    {
        if (!_pinching)
            _isPinchOverUi = FirstTwo(overUi: false).Second == null;
        var (first, second) = FirstTwo(_isPinchOverUi);
        if (first == null || second == null)
        {
            if (!_pinching)
                return;
            _pinching = false;
            foreach (var finger in Fingers)
                finger.Start = finger.Position;
            Raise(PinchEnd, first?.Gesture ?? default);
            return;
        }

        var spread = Vector2.Distance(first.Position, second.Position);
        var change = _pinching ? spread - _spread : 0;
        _pinching = true;
        _spread = spread;
        var middle = (first.Position + second.Position) / 2;
        Raise(Pinch, new Gesture(first.Index, middle, (first.Delta + second.Delta) / 2, first.Seconds, change));
    }

    private static (Finger? First, Finger? Second) FirstTwo(bool overUi)
    {
        Finger? first = null, second = null;
        foreach (var finger in Fingers)
        {
            if (finger.IsOverUi != overUi || finger.Ended)
                continue;
            if (first == null)
                first = finger;
            else
                second ??= finger;
        }

        return (first, second);
    }

    private static void Raise(Action<Gesture>? handlers, Gesture gesture)
    {
        if (handlers == null)
            return;
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            try
            {
                handler(gesture);
            }
            catch (Exception e)
            {
                EngineConsole.Exception(e, nameof(GestureRecognizer));
            }
        }
    }
}
