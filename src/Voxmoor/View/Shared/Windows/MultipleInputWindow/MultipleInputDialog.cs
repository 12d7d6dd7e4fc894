/*
 * Extends the one-input dialog with a second and a third input and a neutral button, each of which
 * can be switched off. SetConfiguration chooses what is shown and moves the buttons below the
 * lowest input; SetModel then fills in the texts and marks errors. The order matters: Clear
 * returns to the default configuration and lifts the character limits, so it comes before
 * SetParameters and SetConfiguration, and SetModel comes last, because SetParameters empties the
 * first input and overwrites Focus. Return is handled by OnSubmit, which all three inputs share.
 */
using GameEngine.Ui.Controls;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.View.Windows;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.InputWindow;

namespace Voxmoor.View.Shared.Windows.MultipleInputWindow;

public interface IMultipleInputDialog : IInputDialog
{
    UIInputAdvanced FirstInput { get; }
    UIButtonAdv NeutralButton { get; }
    UIInputAdvanced SecondInput { get; }
    UIInputAdvanced ThirdInput { get; }

    /// <summary>Empties and resets all inputs.</summary>
    void Clear();

    void SetConfiguration(MultipleInputDialog.Configuration configuration);

    /// <summary>Fills the inputs and marks those with errors.</summary>
    void SetModel(IMultipleInputWindowViewModel? model);
}

/// <summary>Asks for up to three texts, for the forms of accounts.</summary>
public class MultipleInputDialog : InputDialog, IMultipleInputDialog
{
    // Makes room for a third button in the middle.
    private const int NeutralGap = 115;

    [Specify("NeutralButton")] private readonly UIButtonAdv _neutralButton = null!;
    [Specify("SecondTextInput")] private readonly UIInputAdvanced _secondInput = null!;
    [Specify("ThirdTextInput")] private readonly UIInputAdvanced _thirdInput = null!;

    /// <summary>
    /// The places from the scene, taken before SetConfiguration first moves the buttons. Each
    /// configuration starts from copies of them, so shifts do not add up over several calls.
    /// </summary>
    private readonly AnchorAbsolute _negativeButtonOriginalAnchor;
    private readonly AnchorAbsolute _positiveButtonOriginalAnchor;
    private readonly AnchorAdvanced _neutralButtonOriginalAnchor;

    public MultipleInputDialog([Resource("View/Shared/Windows/MultipleInputWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        _neutralButton.Clicked += () => OnButtonClicked(WindowButtonType.Neutral);
        _secondInput.SubmitHandlers.Add(() => OnSubmit());
        _thirdInput.SubmitHandlers.Add(() => OnSubmit());
        _positiveButtonOriginalAnchor = PositiveButton.Background!.GetAnchorsAbsolute();
        _negativeButtonOriginalAnchor = NegativeButton.Background!.GetAnchorsAbsolute();
        _neutralButtonOriginalAnchor = _neutralButton.Background!.GetAnchorsAdvanced();
    }

    /// <summary>What is there besides the first input.</summary>
    [Flags]
    public enum Configuration
    {
        /// <summary>
        /// Has no bit of its own: the first input is there in each combination and cannot be
        /// switched off by a flag.
        /// </summary>
        FirstInput = 0,
        SecondInput = 1,
        ThirdInput = 2,
        NeutralButton = 4,
        Default = SecondInput | ThirdInput,
        All = Default | NeutralButton,
    }

    public override bool SupportsBanner => false;

    public virtual UIInputAdvanced FirstInput => Input;

    public virtual UIButtonAdv NeutralButton => _neutralButton;

    public virtual UIInputAdvanced SecondInput => _secondInput;

    public virtual UIInputAdvanced ThirdInput => _thirdInput;

    /// <summary>
    /// From top to bottom; SetConfiguration relies on this order to find the lowest one.
    /// </summary>
    private UIInputAdvanced[] Inputs => [FirstInput, SecondInput, ThirdInput];

    public virtual void Clear()
    {
        SecondInput.Value = ThirdInput.Value = "";
        foreach (var input in Inputs)
        {
            input.CharacterLimit = 0;
            // Clear is what takes the error frames away; SetModel just switches them on.
            input.ValidationFrameSprite!.Enabled = false;
            input.Kind = InputKind.Standard;
            input.DefaultText = "";
            input.Keyboard = InputKeyboard.Default;
        }

        SetConfiguration(Configuration.Default);
    }

    /// <summary>
    /// With SecondInput | NeutralButton, for example, the third input is hidden, all three buttons
    /// hang on the second input, and the outer two move 115 away from the middle. With FirstInput
    /// alone the two remaining buttons hang on the first input and keep their original offsets.
    /// </summary>
    public virtual void SetConfiguration(Configuration configuration)
    {
        SecondInput.Enabled = configuration.HasFlag(Configuration.SecondInput);
        ThirdInput.Enabled = configuration.HasFlag(Configuration.ThirdInput);
        var hasNeutralButton = configuration.HasFlag(Configuration.NeutralButton);
        NeutralButton.Enabled = hasNeutralButton;

        // The buttons hang below the lowest input.
        var target = Inputs.Last(input => input.Enabled).Transform;
        var positive = new AnchorAbsolute(_positiveButtonOriginalAnchor) { Target = target };
        var negative = new AnchorAbsolute(_negativeButtonOriginalAnchor) { Target = target };
        if (hasNeutralButton)
        {
            NeutralButton.Background!.SetAnchorAdvanced(new AnchorAdvanced(_neutralButtonOriginalAnchor) { Bottom = target, Top = target });
            positive.RightAbsolute = -NeutralGap;
            negative.LeftAbsolute = NeutralGap;
        }

        PositiveButton.Background!.SetUnifiedAnchor(positive);
        NegativeButton.Background!.SetUnifiedAnchor(negative);
    }

    /// <summary>
    /// Null leaves the dialog as it is; a null text becomes an empty one. Call it before the dialog
    /// becomes visible, since Focus is read at that moment.
    /// </summary>
    public virtual void SetModel(IMultipleInputWindowViewModel? model)
    {
        if (model == null)
            return;
        FirstInput.Value = model.FirstInputText ?? "";
        SecondInput.Value = model.SecondInputText ?? "";
        ThirdInput.Value = model.ThirdInputText ?? "";
        // A hidden third input must not take the keyboard, so its error is passed over. If the
        // third and the second both have errors, the third is selected after 90 ms and the second
        // after 95 ms, so the upper one ends up with the focus.
        if (model.Errors.HasFlag(MultipleInputWindowControllerErrors.Third) && ThirdInput.Enabled)
            Mark(ThirdInput, 90);
        if (model.Errors.HasFlag(MultipleInputWindowControllerErrors.Second))
            Mark(SecondInput, 95);
        if (!model.Errors.HasFlag(MultipleInputWindowControllerErrors.First))
            return;
        FirstInput.ValidationFrameSprite!.Enabled = true;
        // Set after the calls to Mark, which may have turned it off for the other inputs.
        Focus = true;
    }

    protected override void OnReturnPressed()
    {
        // The inputs decide what return does.
    }

    /// <summary>
    /// Adds the third button to the reset that runs when the dialog appears.
    /// </summary>
    protected override void ResetButtonsState()
    {
        base.ResetButtonsState();
        _neutralButton.SetState(ButtonState.Normal, true);
    }

    /// <summary>
    /// Return moves on to the next input as long as that one is shown and still empty; otherwise it
    /// confirms the dialog. From the first input, an empty second is selected; if the second
    /// already has text, return confirms at once, whatever the third contains.
    /// </summary>
    protected override void OnSubmit()
    {
        if (FirstInput.IsSelected && SecondInput.Enabled && SecondInput.Value.Length == 0)
            SecondInput.IsSelected = true;
        else if (SecondInput.IsSelected && ThirdInput.Enabled && ThirdInput.Value.Length == 0)
            ThirdInput.IsSelected = true;
        else
            InputOnReturnKeyPressed();
    }

    /// <summary>
    /// The inherited method colours the first input; these are the other two.
    /// </summary>
    protected override void ChangeInterfaceDesign()
    {
        if (Constants.IsAlternativeDesign)
            SecondInput.Background!.Color = ThirdInput.Background!.Color = (Color)Constants.GrayBackground;
        base.ChangeInterfaceDesign();
    }

    /// <summary>
    /// Shows the error frame and selects the input after the delay, when the dialog has had time to
    /// appear.
    /// </summary>
    private void Mark(UIInputAdvanced input, long focusDelayMilliseconds)
    {
        input.ValidationFrameSprite!.Enabled = true;
        // The first input would take the keyboard a moment later.
        Focus = false;
        Core.Tasks.Tasks.Root.Schedule(() => input.IsSelected = true, focusDelayMilliseconds);
    }
}
