using System.Numerics;
using GameEngine.Scene;
using GameEngine.Ui.Events;

namespace GameEngine.Ui.Controls;

/// <summary>Lets an object inside a scroll view, or beside it, be dragged and wheeled to scroll the view.</summary>
public class DragScroll : UiEventReceiver
{
    private ScrollView? _view;
    private bool _isPressed;

    /// <summary>The view that it scrolls; the nearest above when none is set.</summary>
    public ScrollView? ScrollView
    {
        get => _view.OrNull() ?? SceneObject.GetComponentInParent<ScrollView>();
        set => _view = value;
    }

    protected internal override void OnDragStart()
    {
        if (ScrollView is not { } view)
            return;
        _isPressed = true;
        view.Press(true);
    }

    protected internal override void OnDrag(Vector2 delta)
    {
        if (_isPressed)
            ScrollView?.Drag();
    }

    protected internal override void OnDragEnd() => Release();

    protected internal override void OnScroll(float delta) => ScrollView?.Scroll(delta);

    protected internal override void OnDisabled() => Release();

    private void Release()
    {
        if (!_isPressed)
            return;
        _isPressed = false;
        ScrollView?.Press(false);
    }
}
