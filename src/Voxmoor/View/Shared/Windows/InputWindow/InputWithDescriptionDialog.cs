/*
 * Extends the text dialog with a letter counter, an optional description and an optional price on
 * the positive button. The long SetParameters sets up the inherited dialog first and then writes
 * its own widgets through the template, ending with UpdatePrice, which has the last word on the
 * positive button. After that the counter follows the input through a change handler that is added
 * once, in the constructor.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Zorv.View;

namespace Voxmoor.View.Shared.Windows.InputWindow;

public class InputWithDescriptionTemplate : BaseTemplate
{
    public UIInputAdvanced TextInput { get; set; } = null!;
    public Label Progress { get; set; } = null!;
    public SceneObject DescriptionContainer { get; set; } = null!;
    public Label DescriptionText { get; set; } = null!;
    public Sprite Currency { get; set; } = null!;
    public Sprite PositiveIcon { get; set; } = null!;
    public UIButtonAdv PositiveButton { get; set; } = null!;
    public Sprite Background { get; set; } = null!;
}

public interface IInputWithDescriptionDialog : IInputDialog
{
    /// <param name="description">With one the dialog is higher.</param>
    void SetParameters(string message, string? inputText, string? description, string? positiveButton, string? negativeButton,
        int maxChars, Money? price, bool disablePositiveButton);
}

/// <summary>Asks for a text that may cost something, explains it, and counts its letters.</summary>
public sealed class InputWithDescriptionDialog : InputDialog, IInputWithDescriptionDialog
{
    public const int HeightWithDescription = 914;
    public const int HeightWithoutDescription = 660;

    private readonly InputWithDescriptionTemplate _template;
    private int _maxChars;

    public InputWithDescriptionDialog(InputWithDescriptionTemplate template, ILocalizationService localizationService)
        : base(new EngineSceneObject(template.SceneObject), localizationService)
    {
        _template = template;
        // Reads _maxChars at the time of the change, so one handler serves each later limit.
        _template.TextInput.ChangeHandlers.Add(() => _template.Progress.Text = $"{InputText.Length}/{_maxChars}");
    }

    protected override bool HasLegacyAlignment => false;

    public void SetParameters(string message, string? inputText, string? description, string? positiveButton, string? negativeButton,
        int maxChars, Money? price, bool disablePositiveButton)
    {
        // A click beside the dialog must not throw away what was typed.
        CloseByOutsideClick = false;
        // Set before the inherited call empties the input, so a count written during that call
        // already has the new limit.
        _maxChars = maxChars;
        // The input text goes in as the default text while the value itself becomes empty, which
        // is why the counter below starts at 0. The last two arguments ask for the focus and for
        // letters of all languages.
        SetParameters(null, message, inputText, positiveButton, negativeButton, maxChars, true, true);
        _template.Background.Height = description != null ? HeightWithDescription : HeightWithoutDescription;
        _template.DescriptionContainer.SetActive(!string.IsNullOrEmpty(description));
        _template.Progress.Text = $"0/{maxChars}";
        _template.DescriptionText.Text = description ?? "";
        UpdatePrice(price, positiveButton, disablePositiveButton);
    }

    /// <summary>
    /// Has to run after the inherited SetParameters, which is given the button's text as well. With
    /// a price of 50 the currency icon replaces the plain one and the button reads "50" in place of
    /// its text; without a price the text stays, or the localized OK if it is null.
    /// </summary>
    private void UpdatePrice(Money? price, string? positiveButton, bool disablePositiveButton)
    {
        _template.PositiveIcon.Enabled = price == null;
        _template.Currency.Enabled = price != null;
        _template.PositiveButton.Text = positiveButton ?? LangResources.Windows.Ok;
        _template.PositiveButton.IsActive = !disablePositiveButton;
        if (price is not { } money)
            return;
        _template.Currency.SpriteName = money.GetSpriteName();
        _template.PositiveButton.Text = $"{money.Amount}";
    }
}
