using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Controls;

namespace GameEngine.Ui.Events;

/// <summary>
/// Turns pointers, the wheel and keys into events of the interface's components. The window feeds it; tests do so by hand.
/// </summary>
public static class UiEvents
{
    private const double DoubleClickSeconds = 0.25;

    /// <summary>How far a pressed pointer goes, in interface units, before it drags instead of clicking.</summary>
    private const float MouseDragThreshold = 5;
    private const float FingerDragThreshold = 12;

    private static readonly Vector2 Nowhere = new(-1, -1);
    private static readonly Dictionary<int, UiTouch> Pointers = [];
    private static readonly List<UiEventReceiver> Receivers = [];
    private static SceneObject? _hovered;
    private static Vector2 _mouse;
    private static SceneObject? _selected;
    private static (long Frame, double Time) _newWindow = (long.MinValue, double.NegativeInfinity);

    /// <summary>The pointer whose event is being handled, else the last one.</summary>
    public static UiTouch Current { get; private set; } = TouchOf(UiTouch.LeftMouse);

    public static int CurrentTouchId => Current.Id;

    /// <summary>True only while a click of the right or the middle button is handled. A click made by code is none.</summary>
    public static bool IsSecondaryClick { get; private set; }

    /// <summary>Where the mouse is; no pointer over the interface while the cursor is locked.</summary>
    public static Vector2 PointerPosition { get; private set; } = Nowhere;

    /// <summary>The object below the mouse.</summary>
    public static SceneObject? Hovered => _hovered.OrNull();

    /// <summary>The object that gets the keys.</summary>
    public static SceneObject? Selected
    {
        get => _selected.OrNull();
        set
        {
            if (ReferenceEquals(_selected, value))
                return;
            var old = _selected;
            _selected = value;
            if (old.Exists())
                Send(old, static r => r.OnSelect(false));
            if (value.Exists() && _selected == value)
                Send(value, static r => r.OnSelect(true));
        }
    }

    /// <summary>Raised for every press of a pointer, with the object below it or none.</summary>
    public static event Action<UiTouch>? Pressed;

    /// <summary>The mouse moved without or with buttons down.</summary>
    public static void MoveMouse(Vector2 position)
    {
        PointerPosition = position;
        var anyDown = false;
        foreach (var touch in Pointers.Values)
        {
            if (touch.Id >= 0 || !touch.IsDown)
                continue;
            anyDown = true;
            Move(touch, position);
        }

        if (!anyDown)
            UpdateHover();
    }

    public static void MoveFinger(int id, Vector2 position) => Move(TouchOf(id), position);

    /// <summary>A mouse button or a finger went down.</summary>
    public static void Press(int id, Vector2 position)
    {
        var touch = TouchOf(id);
        if (touch.IsDown)
            Release(id, touch.Position);
        if (id < 0)
            PointerPosition = position;
        Current = touch;
        touch.Position = position;
        touch.Delta = touch.TotalDelta = Vector2.Zero;
        touch.IsDown = true;
        touch.IsDragging = false;
        touch.Current = UiHits.ObjectAt(position);
        touch.Pressed = BeganBeforeNewWindow(touch) ? null : touch.Current;
        if (id == UiTouch.LeftMouse || id >= 0)
        {
            if (Selected is { } selected && selected != touch.Pressed)
                Selected = null;
        }

        if (touch.Pressed is { } target)
            Send(target, static r => r.OnPress(true));
        Guard.Run(() => Pressed?.Invoke(touch));
    }

    public static void Release(int id, Vector2 position)
    {
        var touch = TouchOf(id);
        if (!touch.IsDown)
            return;
        Move(touch, position);
        Current = touch;
        touch.IsDown = false;
        var target = touch.Pressed.OrNull();
        if (target is not null)
        {
            Send(target, static r => r.OnPress(false));
            if (touch.IsDragging)
                Send(target, static r => r.OnDragEnd());
            else if (touch.Current == target)
                Click(touch, target);
        }

        if (touch.IsDragging && touch.DragOver.Exists() && target is not null)
            Send(touch.DragOver, r => r.OnDragOut(target));
        touch.Pressed = touch.DragOver = null;
        touch.IsDragging = false;
        if (id < 0)
            UpdateHover();
    }

    /// <summary>A window has come over what was there. It gets no press that began before it could be seen.</summary>
    public static void OnNewWindow() => _newWindow = (FrameTime.FrameCount, FrameTime.UnscaledTime);

    /// <summary>Takes all fingers off what they have pressed, without a click: they have become a gesture.</summary>
    public static void CancelFingers()
    {
        foreach (var touch in Pointers.Values.Where(static touch => touch is { Id: >= 0, IsDown: true }).ToList())
        {
            touch.Current = null;
            Release(touch.Id, touch.Position);
        }
    }

    /// <summary>The wheel turned; goes to the object below the mouse, and moves the scroll view that it lies in.</summary>
    public static void Scroll(float delta)
    {
        if (delta == 0)
            return;
        if (UiHits.ObjectAt(PointerPosition) is not { } target)
            return;
        Send(target, r => r.OnScroll(delta));
        if (target.GetComponent<DragScroll>() == null)
            target.GetComponentInParent<ScrollView>()?.Scroll(delta);
    }

    /// <summary>A key went down, or repeats.</summary>
    public static void TypeKey(Key key)
    {
        if (Selected is { } selected)
            Send(selected, r => r.OnKey(key));
    }

    public static void TypeText(string text)
    {
        if (Selected is { } selected)
            Send(selected, r => r.OnText(text));
    }

    public static void Compose(string text)
    {
        if (Selected is { } selected)
            Send(selected, r => r.OnComposition(text));
    }

    /// <summary>Tells gestures where the widgets are, and hears what is typed: once, also when a reset of the loop left it listening.</summary>
    internal static void Install()
    {
        GestureRecognizer.IsOverInterface = static position => UiHits.ObjectAt(position) is not null;
        Keyboard.Typed -= TypeKey;
        Keyboard.Typed += TypeKey;
        TextEntry.Entered -= TypeText;
        TextEntry.Entered += TypeText;
        TextEntry.Composing -= Compose;
        TextEntry.Composing += Compose;
    }

    /// <summary>Once a frame: passes on what the devices did, and looks what lies under a resting mouse now.</summary>
    internal static void Process()
    {
        foreach (var touch in Touches.All)
        {
            if (touch.Phase == TouchPhase.Began)
                Press(touch.Finger, touch.Position);
            else if (touch.Phase == TouchPhase.Ended)
                Release(touch.Finger, touch.Position);
            else if (touch.Delta != Vector2.Zero)
                MoveFinger(touch.Finger, touch.Position);
        }

        // A locked cursor turns the player's head: what it was left on gets no clicks.
        var mouse = Mouse.Locked ? Nowhere : Mouse.Position;
        if (_mouse != mouse)
            MoveMouse(_mouse = mouse);
        ReadButton(MouseButton.Left, UiTouch.LeftMouse);
        ReadButton(MouseButton.Right, UiTouch.RightMouse);
        ReadButton(MouseButton.Middle, UiTouch.MiddleMouse);
        if (Mouse.Wheel.Y != 0)
            Scroll(Mouse.Wheel.Y);
        foreach (var pointer in Pointers.Values)
        {
            if (pointer.Id < 0 && pointer.IsDown)
                return;
        }

        UpdateHover();
    }

    private static void Compose(string text, int start, int length) => Compose(text);

    private static void ReadButton(MouseButton button, int id)
    {
        if (Mouse.WasPressed(button))
            Press(id, _mouse);
        if (Mouse.WasReleased(button))
            Release(id, _mouse);
    }

    internal static void Reset()
    {
        Pointers.Clear();
        _hovered = _selected = null;
        _newWindow = (long.MinValue, double.NegativeInfinity);
        Pressed = null;
        PointerPosition = Nowhere;
        _mouse = default;
        Current = TouchOf(UiTouch.LeftMouse);
    }

    /// <summary>Calls all receivers on an object; one that fails doesn't stop the others.</summary>
    internal static void Send(SceneObject target, Action<UiEventReceiver> call)
    {
        var start = Receivers.Count;
        foreach (var component in target.Components)
        {
            if (component is UiEventReceiver receiver)
                Receivers.Add(receiver);
        }

        var end = Receivers.Count;
        for (var i = start; i < end; i++)
        {
            var receiver = Receivers[i];
            if (!receiver.IsAlive)
                continue;
            try
            {
                call(receiver);
            }
            catch (Exception e)
            {
                EngineConsole.Exception(e, target.Path);
            }
        }

        Receivers.RemoveRange(start, end - start);
    }

    private static void Click(UiTouch touch, SceneObject target)
    {
        IsSecondaryClick = touch.Id is UiTouch.RightMouse or UiTouch.MiddleMouse;
        Send(target, static r => r.OnClick());
        IsSecondaryClick = false;
        var now = FrameTime.UnscaledTime;
        if (touch.LastClicked == target && now - touch.LastClickTime < DoubleClickSeconds)
        {
            touch.LastClicked = null;
            if (target.IsAlive)
                Send(target, static r => r.OnDoubleClick());
            return;
        }

        touch.LastClicked = target;
        touch.LastClickTime = now;
        touch.LastClickPosition = touch.Position;
    }

    /// <summary>What the next frame reads came before the window was drawn, and the second half of a double click belongs to the first.</summary>
    private static bool BeganBeforeNewWindow(UiTouch touch) => FrameTime.FrameCount <= _newWindow.Frame + 1
        || touch.LastClickTime <= _newWindow.Time && FrameTime.UnscaledTime - touch.LastClickTime < DoubleClickSeconds
        && Vector2.Distance(touch.LastClickPosition, touch.Position) < ThresholdOf(touch);

    private static float ThresholdOf(UiTouch touch) =>
        (touch.Id < 0 ? MouseDragThreshold : FingerDragThreshold) * (UiRoot.Active?.PixelsPerUnit ?? 1);

    private static void Move(UiTouch touch, Vector2 position)
    {
        Current = touch;
        var delta = position - touch.Position;
        if (delta == Vector2.Zero || !touch.IsDown)
            return;
        touch.Position = position;
        touch.Delta = delta;
        touch.TotalDelta += delta;
        touch.Current = UiHits.ObjectAt(position);
        if (touch.Pressed.OrNull() is not { } target)
            return;
        if (!touch.IsDragging)
        {
            if (touch.TotalDelta.Length() < ThresholdOf(touch))
                return;
            touch.IsDragging = true;
            Send(target, static r => r.OnDragStart());
            touch.DragOver = target;
        }

        if (touch.Current != touch.DragOver)
        {
            if (touch.DragOver.Exists())
                Send(touch.DragOver, r => r.OnDragOut(target));
            touch.DragOver = touch.Current;
            if (touch.Current is { } over)
                Send(over, r => r.OnDragOver(target));
        }

        if (target.IsAlive)
            Send(target, r => r.OnDrag(delta));
    }

    private static void UpdateHover()
    {
        var now = UiHits.ObjectAt(PointerPosition);
        if (ReferenceEquals(now, _hovered))
            return;
        var old = _hovered;
        _hovered = now;
        Current = TouchOf(UiTouch.LeftMouse);
        Current.Current = now;
        if (old.Exists())
            Send(old, static r => r.OnHover(false));
        if (now.Exists())
            Send(now, static r => r.OnHover(true));
    }

    private static UiTouch TouchOf(int id)
    {
        if (!Pointers.TryGetValue(id, out var touch))
            Pointers[id] = touch = new UiTouch(id);
        return touch;
    }
}
