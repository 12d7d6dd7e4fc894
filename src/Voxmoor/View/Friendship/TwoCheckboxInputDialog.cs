/*
 * Asks for a text and offers two checkboxes beside it. SetParameters fills labels and boxes, then
 * leaves window, text field and buttons to the base dialog. The answer to the boxes is not sent
 * with an event: whoever handles the dialog reads the two properties.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.View.Shared.Windows.InputWindow;

namespace Voxmoor.View.Friendship;

public interface ITwoCheckboxInputDialog : IInputDialog
{
    /// <summary>
    /// Both properties are read live from the toggles, so they give what the user has ticked by
    /// now, not what SetParameters put in.
    /// </summary>
    bool FirstCheckboxToggle { get; }
    bool SecondCheckboxToggle { get; }

    void SetParameters(string? windowName, string? messageText, string? positiveButton, string? negativeButton,
        bool firstCheckbox, string firstCheckboxText, bool secondCheckbox, string secondCheckboxText, int maxChars, string? inputText);
}

/// <summary>Asks for a text, with two boxes to tick.</summary>
public sealed class TwoCheckboxInputDialog : InputDialog, ITwoCheckboxInputDialog
{
    [Specify("FirstCheckbox")] private readonly Toggle _firstCheckbox = null!;
    [Specify("SecondCheckbox")] private readonly Toggle _secondCheckbox = null!;
    [Specify("FirstCheckbox/Label")] private readonly Label _firstCheckboxLabel = null!;
    [Specify("SecondCheckbox/Label")] private readonly Label _secondCheckboxLabel = null!;

    public TwoCheckboxInputDialog([Resource("View/Shared/Windows/TwoCheckboxInputWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService) => SetLocalPosition(Vector3.Zero);

    public bool FirstCheckboxToggle => _firstCheckbox.Value;

    public bool SecondCheckboxToggle => _secondCheckbox.Value;

    protected override bool HasLegacyAlignment => false;

    /// <summary>
    /// Sets both boxes afresh, so a dialog that is used again does not keep the ticks of its last
    /// use.
    /// </summary>
    public void SetParameters(string? windowName, string? messageText, string? positiveButton, string? negativeButton,
        bool firstCheckbox, string firstCheckboxText, bool secondCheckbox, string secondCheckboxText, int maxChars, string? inputText)
    {
        CloseByOutsideClick = false;
        (_firstCheckboxLabel.Text, _firstCheckbox.Value) = (firstCheckboxText, firstCheckbox);
        (_secondCheckboxLabel.Text, _secondCheckbox.Value) = (secondCheckboxText, secondCheckbox);
        // The base overload takes the arguments in another order: the input text comes before the
        // button captions, though it is the last parameter here. Both are strings, so the compiler
        // would not notice a swap.
        SetParameters(windowName, messageText, inputText, positiveButton, negativeButton, maxChars, false, true);
    }
}
