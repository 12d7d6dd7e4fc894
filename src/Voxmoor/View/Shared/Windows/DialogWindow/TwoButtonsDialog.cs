/*
 * Serves as the base of dialogs with a message and two answers. SetParameters fills in the texts
 * and adapts the layout to a missing title or message. The positive button and the return key lead
 * to PositiveButtonOnClick, escape and a click outside to OnEscapePressed; both ways end in
 * OnButtonClicked, which restores CloseByOutsideClick and raises ButtonClicked. The constructor
 * calls virtual members, so overrides of these run before the constructor body of the derived
 * class.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Shared.Windows.DialogWindow;

/// <summary>A message with a yes and a no. It only says which button was pressed.</summary>
public class TwoButtonsDialog : LegacyDialog, ITwoButtonsMessageDialog
{
    private const int LoggedMessageLength = 50;

    /// <summary>
    /// The title's layout from the prefab, needed because SetParameters overwrites it when there is
    /// no title.
    /// </summary>
    private readonly WidgetPivot _defaultWindowLabelPivot;
    private readonly int _defaultWindowLabelTopAnchorAbsolute;

    /// <summary>Belongs to the title, and goes with it.</summary>
    private readonly Sprite? _delimiter;

    public TwoButtonsDialog(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService)
    {
        // Read before SetParameters can set the label's size to 0 for an empty message.
        DefaultMessageFontSize = MessageLabel.FontSize;
        _defaultWindowLabelTopAnchorAbsolute = WindowLabel.TopAnchor.Absolute;
        _defaultWindowLabelPivot = WindowLabel.Pivot;
        if (DeviceInfo.IsStandalone && HasLegacyAlignment)
            SetLocalScale(Constants.ResizeIndexForStandalone);
        // A derived class that returns true has to call ChangeInterfaceDesign itself when it is
        // ready.
        if (!HalfSpecifyInitialization)
            ChangeInterfaceDesign();
        _delimiter = _transform!.Find("DelimiterSprite")?.GetComponent<Sprite>();
        SetLocalPosition(0, 0, -200);
        BlockingCollider.GetUIEventListener().Clicked += _ =>
        {
            // Read at the click, so the property can be changed while the dialog is open.
            if (CloseByOutsideClick)
                OnEscapePressed();
        };
        PositiveButton.Clicked += () => PositiveButtonOnClick();
    }

    public event Action<WindowButtonType>? ButtonClicked;

    public virtual bool CloseByOutsideClick { get; set; } = true;

    [Specify("Background")]
    public virtual Sprite Background { get; set; } = null!;

    [Specify("MessageLabel")]
    public virtual Label MessageLabel { get; set; } = null!;

    [Specify("PositiveButton")]
    public UIButtonAdv PositiveButton { get; set; } = null!;

    public int DefaultMessageFontSize { get; }

    /// <summary>The dialog is higher than the screen.</summary>
    public bool IsShrinking { get; set; }

    /// <summary>For dialogs whose constructors have yet to set something up.</summary>
    protected virtual bool HalfSpecifyInitialization => false;

    public virtual void SetParameters(string? windowName, string? messageText, string? positiveButton = null, string? negativeButton = null)
    {
        PositiveButton.Text = positiveButton ?? LangResources.Windows.Ok;
        MessageLabel.Overflow = LabelOverflow.ShrinkContent;
        MessageLabel.Text = messageText ?? "";
        // An empty message gets size 0, and the next one with text gets the stored size back.
        MessageLabel.FontSize = string.IsNullOrEmpty(messageText) ? 0 : DefaultMessageFontSize;
        MessageLabel.MultiLine = true;
        // Set anew on each call, because BackgroundOnChange removes itself after the first change.
        Background.DimensionsChanged = () => BackgroundOnChange();
        base.SetParameters(windowName, negativeButton ?? LangResources.Windows.Cancel);

        var hasTitle = !string.IsNullOrEmpty(windowName);
        // Without a title the label loses its top offset and hangs by its bottom, and the
        // delimiter is hidden. The stored values bring all this back for the next titled message.
        WindowLabel.TopAnchor.Absolute = hasTitle ? _defaultWindowLabelTopAnchorAbsolute : 0;
        WindowLabel.Pivot = hasTitle ? _defaultWindowLabelPivot : WidgetPivot.Bottom;
        _delimiter?.SceneObject.SetActive(hasTitle);
    }

    protected override void OnEscapePressed()
    {
        base.OnEscapePressed();
        OnButtonClicked(WindowButtonType.Negative);
    }

    protected override void OnReturnPressed() => InputOnReturnKeyPressed();

    protected override void OnVisible()
    {
        base.OnVisible();
        Loggers.GUI.Info(() => $"Show [{Describe()}]");
    }

    protected override void OnHidden() => Loggers.GUI.Info(() => $"Close [{Describe()}]");

    protected override void ResetButtonsState()
    {
        PositiveButton.SetState(ButtonState.Normal, true);
        base.ResetButtonsState();
    }

    protected virtual void OnButtonClicked(WindowButtonType button)
    {
        // Reset before the event, so that a handler which sets it to false for the next question
        // isn't overruled.
        CloseByOutsideClick = true;
        ButtonClicked?.Invoke(button);
    }

    protected virtual void InputOnReturnKeyPressed()
    {
        // The return key must not give an answer that the inactive button refuses.
        if (PositiveButton.IsActive)
            PositiveButtonOnClick();
    }

    protected virtual void PositiveButtonOnClick() => OnButtonClicked(WindowButtonType.Positive);

    protected virtual void BackgroundOnChange()
    {
        Background.DimensionsChanged = null;
        // Equal heights still fit: a background of 800 on a screen of 720 counts as shrinking, one
        // of 720 doesn't.
        IsShrinking = UiExtensions.UiScreenResolution.Z < Background.Height;
    }

    protected virtual void ChangeInterfaceDesign()
    {
        // Replaces the standard frame alone, so a dialog with another background keeps it.
        if (Constants.IsAlternativeDesign && Background.SpriteName == "Frame")
            Background.SpriteName = "BlueBackgroundWithWhiteBorder";
    }

    private string Describe()
    {
        // The log names the dialog by its message, else its title, else its type. A message of 60
        // characters is cut to the first 50; a shorter one is kept whole.
        var text = MessageLabel.Text.Length > 0 ? MessageLabel.Text : WindowLabel.Text;
        return text.Length == 0 ? GetType().Name : text[..Math.Min(text.Length, LoggedMessageLength)];
    }
}
