using System.Numerics;
using GameEngine.Scene;

namespace GameEngine.Ui.Events;

/// <summary>Passes the pointer events of an object on to whoever listens.</summary>
public sealed class EventListener : UiEventReceiver
{
    public event Action<SceneObject>? Clicked;

    public event Action<SceneObject>? DoubleClicked;

    public event Action<SceneObject, bool>? Pressed;

    /// <summary>With the movement in screen pixels.</summary>
    public event Action<SceneObject, Vector2>? Dragged;

    /// <summary>The listener of an object, added when missing.</summary>
    public static EventListener Of(SceneObject obj) => obj.GetOrAddComponent<EventListener>();

    protected internal override void OnClick() => Clicked?.Invoke(SceneObject);

    protected internal override void OnDoubleClick() => DoubleClicked?.Invoke(SceneObject);

    protected internal override void OnPress(bool pressed) => Pressed?.Invoke(SceneObject, pressed);

    protected internal override void OnDrag(Vector2 delta) => Dragged?.Invoke(SceneObject, delta);
}
