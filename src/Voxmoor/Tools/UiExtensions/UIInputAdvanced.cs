using GameEngine.Input;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>
/// A text input with an optional button that first submits and then clears, and with long texts in an optional scroll view.
/// </summary>
public class UIInputAdvanced : InputField
{
    private Sprite? _background;
    private KeyNavigation? _keyNavigation;
    private string _defaultIcon = "";
    private string _initialDefaultText = "";
    private int _lastHeight;

    public Sprite? ActionButton { get; set; }

    /// <summary>The action button's picture while it clears; empty: it always submits.</summary>
    public string CancelIcon { get; set; } = "";

    /// <summary>A hint beside the field, written by its users.</summary>
    public Label? MessageLabel { get; set; }

    public ScrollView? ScrollView { get; set; }

    /// <summary>Shown by users around a text that isn't valid.</summary>
    public Sprite? ValidationFrameSprite { get; set; }

    public override string Value
    {
        get => base.Value;
        set
        {
            base.Value = value;
            if (Selection == this && ScrollView != null)
                ResetPosition();
        }
    }

    public Sprite? Background => _background ??= GetComponent<Sprite>();

    public KeyNavigation? UIKeyNavigation => _keyNavigation ??= GetComponent<KeyNavigation>();

    /// <summary>Shows or hides the whole field.</summary>
    public new bool Enabled
    {
        get => SceneObject.ActiveSelf;
        set
        {
            SceneObject.SetActive(value);
            if (MessageLabel is { } message)
                message.Enabled = value;
        }
    }

    /// <summary>An inactive field shows its background only.</summary>
    public bool Active
    {
        set
        {
            base.Enabled = value;
            if (ScrollView is { } scrollView)
                scrollView.Panel.Enabled = value;
            if (Label is { } label)
                label.Enabled = value;
            if (ActionButton is { } button)
                button.Enabled = value;
        }
    }

    public void SetDefaultText(string defText)
    {
        _initialDefaultText = defText;
        DefaultText = defText;
    }

    public void ClearInput()
    {
        Value = "";
        if (_defaultIcon.Length > 0)
            ActionButton!.SpriteName = _defaultIcon;
        if (_initialDefaultText.Length > 0)
            DefaultText = _initialDefaultText;
    }

    public void SubmitInput()
    {
        Submit();
        HideKeyboard();
    }

    public void HideKeyboard() => ScreenKeyboard.Hide();

    public void ActionButtonOnClick()
    {
        ChangeActionIcon();
        Submit();
    }

    public void ChangeActionIcon()
    {
        if (_defaultIcon.Length == 0)
            return;
        if (ActionButton!.SpriteName != _defaultIcon)
            ClearInput();
        else if (Value.Trim().Length > 0)
            ActionButton.SpriteName = CancelIcon;
    }

    /// <summary>Shows the start of a text that has grown beyond the view; dragging it is only possible then.</summary>
    public void ResetPosition()
    {
        if (ScrollView is not { } scrollView || Label is not { } label || label.Height == _lastHeight)
            return;
        // A short text stays where the field has it.
        var overflows = scrollView.RestrictWithinPanel = scrollView.Panel.Height < label.Height;
        // Only with the first layout does the field know how much fits.
        _lastHeight = overflows ? label.Height : 0;
        if (overflows)
            scrollView.ResetPosition();
        else
            scrollView.MoveRelative(new Vector3(0, -scrollView.Transform.LocalPosition.Y, 0));

        if (label.GetComponent<BoxCollider>() is { } collider)
            collider.Enabled = overflows;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (ActionButton is { } button)
        {
            button.GetUIEventListener().Clicked += _ => ActionButtonOnClick();
            if (CancelIcon.Length > 0)
            {
                _defaultIcon = button.SpriteName;
                SubmitHandlers.Add(InputOnSubmit);
            }
        }

        if (ScrollView == null)
            return;
        ChangeHandlers.Add(ResetPosition);
        if (Label?.GetComponent<BoxCollider>() is not { } collider)
            return;
        SelectAllOnFocus = false;
        Label.GetUIEventListener().Clicked += _ => LabelOnClick();
        collider.Enabled = false;
    }

    protected override void OnSelect(bool selected)
    {
        base.OnSelect(selected);
        if (selected)
            Loggers.GUI.Debug(() => $"Click on: {Transform.GetPath()}");
    }

    private void InputOnSubmit()
    {
        if (Value.Length == 0)
            ClearInput();
        else if (ActionButton!.SpriteName == _defaultIcon)
            ChangeActionIcon();
    }

    private void LabelOnClick()
    {
        if (!IsSelected)
            IsSelected = true;
        _lastHeight = 0;
        ResetPosition();
    }
}
