using System.Numerics;
using GameEngine.Loop;

namespace GameEngine.Input;

/// <summary>
/// What devices report between two frames. The window fills it; tests call the same methods. A press and its release
/// never fall into one frame, so that nobody misses a short one.
/// </summary>
public static class InputQueue
{
    private enum Kind
    {
        KeyDown,
        KeyRepeat,
        KeyUp,
        ButtonDown,
        ButtonUp,
        Move,
        Wheel,
        Touch,
        Text,
        Composition,
        ReleaseAll,
    }

    private readonly record struct Report(Kind Kind, int Number = 0, Vector2 Position = default, Vector2 Delta = default, long Device = 0,
        string Text = "", int Length = 0);

    private static readonly Queue<Report> Waiting = new();
    private static readonly List<(ButtonStates Buttons, int Button)> Late = [];
    private static Vector2 _lastReported;

    /// <summary>Joins the frame loop. Once after each reset of the loop, before anything that reads input.</summary>
    public static void Install() => GameLoop.AddTo<Stages.Input>(Step);

    /// <param name="isRepeat">The key is held, and the system types it once more.</param>
    public static void Press(Key key, bool isRepeat = false) => Waiting.Enqueue(new Report(isRepeat ? Kind.KeyRepeat : Kind.KeyDown, (int)key));

    public static void Release(Key key) => Waiting.Enqueue(new Report(Kind.KeyUp, (int)key));

    public static void Press(MouseButton button) => Waiting.Enqueue(new Report(Kind.ButtonDown, (int)button));

    public static void Release(MouseButton button) => Waiting.Enqueue(new Report(Kind.ButtonUp, (int)button));

    /// <param name="position">Pixels from the lower left corner.</param>
    public static void MoveMouse(Vector2 position) => MoveMouse(position, position - _lastReported);

    /// <summary>Reports a movement apart from the position, as a locked cursor gives it.</summary>
    public static void MoveMouse(Vector2 position, Vector2 delta)
    {
        _lastReported = position;
        Waiting.Enqueue(new Report(Kind.Move, Position: position, Delta: delta));
    }

    public static void TurnWheel(Vector2 turns) => Waiting.Enqueue(new Report(Kind.Wheel, Delta: turns));

    /// <param name="device">The device's number for the finger; stays the same until the finger lifts.</param>
    public static void Touch(long device, TouchPhase phase, Vector2 position) =>
        Waiting.Enqueue(new Report(Kind.Touch, (int)phase, position, Device: device));

    public static void Enter(string text) => Waiting.Enqueue(new Report(Kind.Text, Text: text));

    public static void Compose(string text, int start, int length) =>
        Waiting.Enqueue(new Report(Kind.Composition, start, Text: text, Length: length));

    /// <summary>Lets go of everything: the window lost the focus and won't hear of releases.</summary>
    public static void ReleaseAll() => Waiting.Enqueue(new Report(Kind.ReleaseAll));

    /// <summary>Begins a frame: forgets the changes of the last one and applies what was reported since.</summary>
    public static void Step()
    {
        Keyboard.Keys.BeginFrame();
        Mouse.BeginFrame();
        Touches.BeginFrame();
        foreach (var (buttons, button) in Late)
            buttons.Set(button, false);
        Late.Clear();
        for (var count = Waiting.Count; count > 0; count--)
            Apply(Waiting.Dequeue());
        GestureRecognizer.Step();
    }

    public static void Reset()
    {
        _lastReported = default;
        Waiting.Clear();
        Late.Clear();
        InputGrab.End();
        Keyboard.Reset();
        Mouse.Reset();
        Touches.Reset();
        TextEntry.Reset();
        ScreenKeyboard.IsShown = false;
        GestureRecognizer.Reset();
    }

    private static void Apply(in Report report)
    {
        switch (report.Kind)
        {
            case Kind.KeyDown when InputGrab.IsActive:
                InputGrab.Press((Key)report.Number);
                break;
            case Kind.KeyRepeat or Kind.Text when InputGrab.IsActive:
                break;
            case Kind.KeyDown:
                Keyboard.Keys.Set(report.Number, true);
                Keyboard.RaiseTyped((Key)report.Number);
                break;
            case Kind.KeyRepeat:
                Keyboard.RaiseTyped((Key)report.Number);
                break;
            case Kind.KeyUp:
                Lift(Keyboard.Keys, report.Number);
                break;
            case Kind.ButtonDown:
                Mouse.Buttons.Set(report.Number, true);
                Mouse.PressPosition = Mouse.Position;
                break;
            case Kind.ButtonUp:
                Lift(Mouse.Buttons, report.Number);
                break;
            case Kind.Move:
                Mouse.Move(report.Position, report.Delta);
                break;
            case Kind.Wheel:
                Mouse.Wheel += report.Delta;
                break;
            case Kind.Touch:
                Touches.Apply(report.Device, (TouchPhase)report.Number, report.Position);
                break;
            case Kind.Text:
                TextEntry.RaiseEntered(report.Text);
                break;
            case Kind.Composition:
                TextEntry.RaiseComposing(report.Text, report.Number, report.Length);
                break;
            case Kind.ReleaseAll:
                Keyboard.Keys.ReleaseAll();
                Mouse.Buttons.ReleaseAll();
                TextEntry.RaiseComposing("", 0, 0);
                break;
        }
    }

    private static void Lift(ButtonStates buttons, int button)
    {
        if (buttons.WasPressed(button))
            Late.Add((buttons, button));
        else
            buttons.Set(button, false);
    }
}
