using System.Numerics;
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui.Events;

namespace GameEngine.Ui.Controls;

/// <summary>
/// A bar whose value the player sets by pressing and dragging, on the bar itself or on its thumb, wherever there are colliders.
/// </summary>
public class Slider : ProgressBar
{
    private float _grip;
    private int _seenSize = -1;

    /// <summary>Raised when the player moved it, never by code.</summary>
    public event Action<Slider>? Moved;

    /// <summary>Raised when the player lets go.</summary>
    public event Action<Slider>? DragFinished;

    public bool IsPressed { get; private set; }

    protected internal override void OnStart()
    {
        base.OnStart();
        Listen(BackgroundWidget.OrNull()?.SceneObject, false);
        Listen(ForegroundWidget?.SceneObject, false);
        Listen(Thumb.OrNull()?.SceneObject, true);
    }

    /// <summary>The thumb follows a bar that got another size.</summary>
    protected internal override void OnLateUpdate()
    {
        if (Thumb == null || ForegroundWidget is not { } foreground || _seenSize == foreground.SizeVersion)
            return;
        _seenSize = foreground.SizeVersion;
        Show();
    }

    protected internal override void OnPress(bool pressed) => Press(pressed, false);

    protected internal override void OnDrag(Vector2 delta) => Drag();

    protected internal override void OnKey(Key key)
    {
        var step = NumberOfSteps > 1 ? 1f / (NumberOfSteps - 1) : 0.05f;
        var (less, more) = IsVertical ? (Key.Down, Key.Up) : (Key.Left, Key.Right);
        if (key == less)
            MoveTo(Value - step);
        if (key == more)
            MoveTo(Value + step);
    }

    /// <summary>What a press on the bar does: by default the value jumps there.</summary>
    protected virtual void Press(bool pressed, bool onThumb)
    {
        if (!Enabled)
            return;
        IsPressed = pressed;
        if (!pressed)
        {
            DragFinished?.Invoke(this);
            return;
        }

        _grip = onThumb ? Value - ValueAt(UiEvents.Current.Position) : 0;
        if (!onThumb)
            MoveTo(ValueAt(UiEvents.Current.Position));
    }

    protected virtual void Drag()
    {
        if (IsPressed)
            MoveTo(ValueAt(UiEvents.Current.Position) + _grip);
    }

    protected void MoveTo(float value)
    {
        var before = Value;
        Value = value;
        if (Value != before)
            Moved?.Invoke(this);
    }

    private void Listen(SceneObject? part, bool isThumb)
    {
        if (part == null || part == SceneObject || part.GetComponent<BoxCollider>() == null)
            return;
        var listener = EventListener.Of(part);
        listener.Pressed += (_, pressed) => Press(pressed, isThumb);
        listener.Dragged += (_, _) => Drag();
    }
}
