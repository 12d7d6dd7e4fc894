using System.Numerics;
using GameEngine.Input;
using GameEngine.Scene;

namespace GameEngine.Ui.Events;

/// <summary>
/// Base of components that react to the pointer on their object, which needs a <see cref="BoxCollider"/>. The object that
/// got the press also gets the drags and the release, wherever the pointer is by then.
/// </summary>
public abstract class UiEventReceiver : Behaviour
{
    /// <summary>A press and a release on this object without a drag between.</summary>
    protected internal virtual void OnClick()
    {
    }

    /// <summary>A second click shortly after the first; both clicks come as well.</summary>
    protected internal virtual void OnDoubleClick()
    {
    }

    protected internal virtual void OnPress(bool pressed)
    {
    }

    protected internal virtual void OnHover(bool over)
    {
    }

    /// <summary>The pressed pointer went far enough to count as dragging.</summary>
    protected internal virtual void OnDragStart()
    {
    }

    /// <param name="delta">Movement in screen pixels, y up.</param>
    protected internal virtual void OnDrag(Vector2 delta)
    {
    }

    protected internal virtual void OnDragEnd()
    {
    }

    /// <summary>A dragged pointer came over this object.</summary>
    protected internal virtual void OnDragOver(SceneObject dragged)
    {
    }

    protected internal virtual void OnDragOut(SceneObject dragged)
    {
    }

    /// <param name="delta">Steps of the wheel, positive away from the player.</param>
    protected internal virtual void OnScroll(float delta)
    {
    }

    /// <summary>The object became the selected one, which gets the keys, or lost that.</summary>
    protected internal virtual void OnSelect(bool selected)
    {
    }

    /// <summary>A key went down, or repeats, while the object is selected.</summary>
    protected internal virtual void OnKey(Key key)
    {
    }

    /// <summary>Typed text arrived while the object is selected.</summary>
    protected internal virtual void OnText(string text)
    {
    }

    /// <summary>An input method is composing text that isn't final yet; empty when it stopped.</summary>
    protected internal virtual void OnComposition(string text)
    {
    }
}
