/*
 * Asks a question with up to three buttons and reports the answer together with the state of two
 * checkboxes. SetParameters fills the boxes and leaves the rest of the window to the base class. A
 * click on a button ends in OnButtonClicked, which reads both boxes and raises the three-argument
 * event.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.DialogWindow;

namespace Voxmoor.View.Friendship;

/// <summary>
/// Subscribe through this type: the event hides the inherited one of the same name, which a
/// reference typed as the base interface would bind to.
/// </summary>
public interface ITwoCheckboxDialog : ITwoButtonsMessageDialog
{
    /// <summary>With the state of both boxes.</summary>
    new event Action<WindowButtonType, bool, bool>? ButtonClicked;

    void SetParameters(string? windowName, string? messageText, string? positiveButton, string? negativeButton,
        bool firstCheckbox, string firstCheckboxText, bool secondCheckbox, string secondCheckboxText);
}

/// <summary>A question with two boxes to tick.</summary>
public sealed class TwoCheckboxDialog : TwoButtonsDialog, ITwoCheckboxDialog
{
    [Specify("NeutralButton")] private readonly UIButtonAdv _neutralButton = null!;
    [Specify("FirstCheckbox")] private readonly Toggle _firstCheckbox = null!;
    [Specify("SecondCheckbox")] private readonly Toggle _secondCheckbox = null!;
    [Specify("FirstCheckbox/Label")] private readonly Label _firstCheckboxLabel = null!;
    [Specify("SecondCheckbox/Label")] private readonly Label _secondCheckboxLabel = null!;

    public TwoCheckboxDialog([Resource("View/Shared/Windows/TwoCheckboxWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        CloseByOutsideClick = false;
        // The neutral button belongs to this class, so it is wired here and joins the same path as
        // the others.
        _neutralButton.Clicked += () => OnButtonClicked(WindowButtonType.Neutral);
    }

    public new event Action<WindowButtonType, bool, bool>? ButtonClicked;

    protected override bool HasLegacyAlignment => false;

    public void SetParameters(string? windowName, string? messageText, string? positiveButton, string? negativeButton,
        bool firstCheckbox, string firstCheckboxText, bool secondCheckbox, string secondCheckboxText)
    {
        (_firstCheckboxLabel.Text, _firstCheckbox.Value) = (firstCheckboxText, firstCheckbox);
        (_secondCheckboxLabel.Text, _secondCheckbox.Value) = (secondCheckboxText, secondCheckbox);
        // Four arguments select the inherited overload, so this is no recursion.
        SetParameters(windowName, messageText, positiveButton, negativeButton);
    }

    /// <summary>
    /// The boxes are read at the moment of the click. With the first ticked and the second not, the
    /// neutral button gives (Neutral, true, false).
    /// </summary>
    protected override void OnButtonClicked(WindowButtonType button) =>
        ButtonClicked?.Invoke(button, _firstCheckbox.Value, _secondCheckbox.Value);
}
