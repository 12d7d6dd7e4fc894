using GameEngine.Diagnostics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Timing;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Controls;

public enum ButtonState
{
    Normal,
    Hover,
    Pressed,
    Disabled,
}

/// <summary>
/// Reacts to clicks, and shows by colour or picture what the pointer does with it. It always has the colour of its state, whichever
/// of the two changes: whoever wants another one sets the button's colours, not its widget's.
/// </summary>
public class Button : UiEventReceiver
{
    private const float FadeSeconds = 0.1f;
    private Color _defaultColor = Color.White;
    private SceneObject? _tweenTarget;
    private Widget? _widget;
    private long _clickFrame = -1;
    private string _normalSprite = "";

    /// <summary>Called by a click, in order. Replaceable.</summary>
    public List<Action> ClickHandlers { get; } = [];

    /// <summary>The object whose widget is dyed; the button's own when none is set.</summary>
    public SceneObject? TweenTarget
    {
        get => _tweenTarget.OrNull();
        set
        {
            _tweenTarget = value;
            IsInitialized = false;
        }
    }

    /// <summary>The colour to which the button returns; the one that the widget has at first.</summary>
    public Color DefaultColor
    {
        get
        {
            Init();
            return _defaultColor;
        }
        set
        {
            Init();
            SetColor(ref _defaultColor, value);
        }
    }

    public Color HoverColor { get; set => SetColor(ref field, value); } = Color.White;

    public Color PressedColor { get; set => SetColor(ref field, value); } = new(0.72f, 0.72f, 0.72f);

    public Color DisabledColor { get; set => SetColor(ref field, value); } = new(0.5f, 0.5f, 0.5f);

    /// <summary>The picture while it isn't pressed; the one that the sprite has at first.</summary>
    public string NormalSprite
    {
        get
        {
            Init();
            return _normalSprite;
        }
        set
        {
            Init();
            _normalSprite = value;
            if (State == ButtonState.Normal)
                ShowSprite(value);
        }
    }

    /// <summary>The picture while it is pressed; empty: the normal one.</summary>
    public string PressedSprite { get; set; } = "";

    public ButtonState State { get; protected set; }

    public bool IsInitialized { get; private set; }

    /// <summary>Whether the button takes clicks: the component is enabled, and its collider too.</summary>
    public bool IsEnabled => Enabled && GetComponent<BoxCollider>() is not { Enabled: false };

    /// <summary>Takes the present colour and picture as the normal ones.</summary>
    public void Init()
    {
        if (IsInitialized)
            return;
        IsInitialized = true;
        OnInit();
    }

    protected virtual void OnInit()
    {
        _tweenTarget ??= SceneObject;
        _widget = _tweenTarget.GetComponent<Widget>();
        if (_widget == null)
            return;
        _defaultColor = _widget.Color;
        if (_widget is Sprite sprite)
            _normalSprite = sprite.SpriteName;
    }

    /// <summary>Shows a state, at once or by a short fade.</summary>
    public virtual void SetState(ButtonState state, bool immediate)
    {
        Init();
        if (State == state && !immediate)
            return;
        State = state;
        ShowSprite(state == ButtonState.Pressed ? PressedSprite : "");
        if (_widget != null && TweenTarget is { } target)
            TweenColor.Begin(target, immediate ? 0 : FadeSeconds, ColorOf(state));
    }

    protected virtual Color ColorOf(ButtonState state) => state switch
    {
        ButtonState.Hover => HoverColor,
        ButtonState.Pressed => PressedColor,
        ButtonState.Disabled => DisabledColor,
        _ => _defaultColor,
    };

    protected void SetColor(ref Color color, Color value)
    {
        color = value;
        if (IsInitialized)
            SetState(State, true);
    }

    // Only the pointer makes a button fade: one that is shown, hidden or switched has its colour at once.
    protected internal override void OnEnabled()
    {
        if (IsInitialized && IsEnabled)
            SetState(UiEvents.Hovered == SceneObject ? ButtonState.Hover : ButtonState.Normal, true);
    }

    protected internal override void OnDisabled()
    {
        if (IsInitialized)
            SetState(State == ButtonState.Disabled ? State : ButtonState.Normal, true);
    }

    protected internal override void OnHover(bool over)
    {
        if (IsEnabled)
            SetState(over ? ButtonState.Hover : ButtonState.Normal, false);
    }

    protected internal override void OnPress(bool pressed)
    {
        if (!IsEnabled)
            return;
        var isOver = UiEvents.Current.Current == SceneObject;
        SetState(pressed ? ButtonState.Pressed : isOver && UiEvents.CurrentTouchId < 0 ? ButtonState.Hover : ButtonState.Normal, false);
    }

    protected internal override void OnDragOver(SceneObject dragged)
    {
        if (IsEnabled && dragged == SceneObject)
            SetState(ButtonState.Pressed, false);
    }

    protected internal override void OnDragOut(SceneObject dragged)
    {
        if (IsEnabled)
            SetState(ButtonState.Normal, false);
    }

    protected internal override void OnClick()
    {
        if (!IsEnabled || UiEvents.IsSecondaryClick)
            return;
        if (_clickFrame == FrameTime.FrameCount && _clickFrame > 0)
            return;
        _clickFrame = FrameTime.FrameCount;
        foreach (var handler in ClickHandlers.ToArray())
            Guard.Run(handler, SceneObject.Path);
    }

    private void ShowSprite(string name)
    {
        if (_widget is not Sprite sprite)
            return;
        if (name.Length == 0)
            name = _normalSprite;
        if (name.Length > 0)
            sprite.SpriteName = name;
    }
}
