using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Enums.Audio;
using Voxmoor.Signals.Sound;
using Zorv.Signal;
using Zorv.Tools;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>The button of every window: it clicks audibly, passes over hasty second clicks, and can stay selected like a tab.</summary>
public class UIButtonAdv : Button
{
    public const long SecondClickThresholdMs = 30;

    private Label? _label;
    private BoxCollider? _collider;
    private MySignals? _signals;
    private bool _click = true;
    private long _previousClickTime;

    /// <summary>Raised for each accepted click.</summary>
    public event Action? Clicked;

    /// <summary>Raised for each movement of a pointer that pressed the button.</summary>
    public event Action? Dragged;

    public event Action<bool>? Pressed;

    public Sprite? BackgroundSprite { get; set; }

    /// <summary>Whether the button can be shown as selected.</summary>
    public bool Selectable { get; set; }

    /// <summary>Of a selected button, whatever the pointer does with it, and also while it is out of use.</summary>
    public Color SelectedColor { get; set => SetColor(ref field, value); } = new(0.5f, 0.5f, 0.5f);

    /// <summary>Another name of <see cref="Button.DefaultColor"/>.</summary>
    public Color UnselectedColor
    {
        get => DefaultColor;
        set => DefaultColor = value;
    }

    public bool IsSelected { get; set; }

    /// <summary>The first label in the button.</summary>
    public Label? Label
    {
        get => _label ??= SceneObject.GetComponentInChildren<Label>(true);
        set => _label = value;
    }

    public string Text
    {
        set => Label!.Text = value;
    }

    public Sprite? Background => BackgroundSprite ??= GetComponent<Sprite>();

    public BoxCollider? Collider => _collider ??= GetComponent<BoxCollider>();

    /// <summary>Shows or hides the whole button.</summary>
    public new bool Enabled
    {
        get => SceneObject.ActiveSelf;
        set
        {
            SceneObject.SetActive(value);
            if (value)
                ResetAndUpdateAnchors();
        }
    }

    /// <summary>An inactive button is faint and takes no clicks.</summary>
    public bool IsActive
    {
        get => base.Enabled;
        set
        {
            if (Label is { } label)
                label.Alpha = value ? 1 : 0.5f;
            base.Enabled = value;
            // What can be clicked finds back to its colour by itself.
            if (!value)
                SetState(ButtonState.Disabled, true);
        }
    }

    public void ResetAndUpdateAnchors()
    {
        if (Background is { SceneObject.ActiveInHierarchy: true } background)
            background.ResetAndUpdateAnchorsDelayed();
        if (Label is { SceneObject.ActiveInHierarchy: true } label)
            label.ResetAndUpdateAnchorsDelayed();
    }

    public void DisableClickSound() => _click = false;

    public void SetSelectedState(bool selectedState)
    {
        if (!Selectable)
        {
            Log.Error("Set Selectable property");
            return;
        }

        IsSelected = selectedState;
        SetState(State, true);
    }

    /// <summary>Also keeps the colour of an unselected button while the pointer is over it.</summary>
    public void SetColorsSelectedState(bool selectedState)
    {
        if (!Selectable)
            return;
        HoverColor = PressedColor = UnselectedColor;
        SetSelectedState(selectedState);
    }

    /// <summary>Does what a real click does, with all its checks.</summary>
    public void SimulateClick()
    {
        if (SceneObject.ActiveSelf)
            OnClick();
    }

    public void OnClicked() => Clicked?.Invoke();

    /// <summary>The place for what subclasses set up when the component is made.</summary>
    protected virtual void AwakeInternal()
    {
        var events = EventListener.Of(SceneObject);
        events.Dragged += (_, _) => OnDragged();
        events.Pressed += (_, isDown) => OnPressed(isDown);
    }

    /// <summary>The same before the first frame.</summary>
    protected virtual void StartInternal()
    {
    }

    protected virtual void OnDragged() => Dragged?.Invoke();

    protected virtual void OnPressed(bool state) => Pressed?.Invoke(state);

    protected override void OnCreated() => AwakeInternal();

    protected override void OnStart() => StartInternal();

    protected override Color ColorOf(ButtonState state) => IsSelected ? SelectedColor : base.ColorOf(state);

    protected override void OnClick()
    {
        Loggers.GUI.Debug(() => $"Click on: {Transform.GetPath()}, HashCode: {GetHashCode()}");
        var now = Voxmoor.Tools.Performance.CurrentFrame.NowTicks / TimeSpan.TicksPerMillisecond;
        if (now - _previousClickTime < SecondClickThresholdMs && !App.IsTestMode)
        {
            Loggers.GUI.Trace(() => $"Click happened faster than {SecondClickThresholdMs} ms");
            return;
        }

        base.OnClick();
        if (!IsEnabled || UiEvents.IsSecondaryClick)
            return;
        if (_click)
            Signals.Publish(new PlayGuiAudioSignal(GuiAudioType.ButtonClick));
        _previousClickTime = now;
        OnClicked();
    }

    private MySignals Signals => _signals ??= global::Testables.Testables.Resolve<MySignals>();
}
