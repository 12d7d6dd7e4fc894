using System.Numerics;
using GameEngine.Scene;

namespace GameEngine.Ui.Events;

/// <summary>Passes the pointer events of an object on to whoever listens.</summary>
public sealed class EventListener : UiEventReceiver
{
    public event Action<SceneObject>? Clicked;

    public event Action<SceneObject>? DoubleClicked;

    public event Action<SceneObject, bool>? Pressed;

    public event Action<SceneObject, bool>? Hovered;

    public event Action<SceneObject>? DragStarted;

    /// <summary>With the movement in screen pixels.</summary>
    public event Action<SceneObject, Vector2>? Dragged;

    public event Action<SceneObject>? DragEnded;

    public event Action<SceneObject, float>? Scrolled;

    public event Action<SceneObject, bool>? Selected;

    /// <summary>The listener of an object, added when missing.</summary>
    public static EventListener Of(SceneObject obj) => obj.GetOrAddComponent<EventListener>();

    protected internal override void OnClick() => Clicked?.Invoke(SceneObject);

    protected internal override void OnDoubleClick() => DoubleClicked?.Invoke(SceneObject);

    protected internal override void OnPress(bool pressed) => Pressed?.Invoke(SceneObject, pressed);

    protected internal override void OnHover(bool over) => Hovered?.Invoke(SceneObject, over);

    protected internal override void OnDragStart() => DragStarted?.Invoke(SceneObject);

    protected internal override void OnDrag(Vector2 delta) => Dragged?.Invoke(SceneObject, delta);

    protected internal override void OnDragEnd() => DragEnded?.Invoke(SceneObject);

    protected internal override void OnScroll(float delta) => Scrolled?.Invoke(SceneObject, delta);

    protected internal override void OnSelect(bool selected) => Selected?.Invoke(SceneObject, selected);
}
