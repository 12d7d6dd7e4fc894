using GameEngine.Ui.Controls;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.DialogWindow;

namespace Voxmoor.View.Shared.Windows.InputWindow;

public interface IInputDialog : ITwoButtonsMessageDialog
{
    UIInputAdvanced Input { get; }

    string InputText { get; }

    /// <param name="maxChars">0: no limit.</param>
    /// <param name="focus">A desktop always gives the input the focus.</param>
    /// <param name="trueTypeFont">Whether letters of all languages may be typed.</param>
    void SetParameters(string? windowName, string? message, string? defaultInputText, string? positiveButton, string? negativeButton,
        int maxChars, bool focus, bool trueTypeFont);

    /// <summary>Characters to take although the interface's font lacks them; until the dialog is closed.</summary>
    void SetValidationSymbols(char[] symbols);

    void SetText(string text);
}

/// <summary>Asks for a text.</summary>
public class InputDialog : TwoButtonsDialog, IInputDialog
{
    [Specify("TextInput")] private readonly UIInputAdvanced _input = null!;

    private char[]? _validationSymbols;
    private bool _takesAllLetters;

    public InputDialog([Resource("View/Shared/Windows/InputWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        Input.Validator = OnInputValidate;
        Input.SubmitHandlers.Add(() => OnSubmit());
    }

    public virtual UIInputAdvanced Input => _input;

    public virtual string InputText => Input.Value;

    /// <summary>Whether the input is selected when the dialog appears.</summary>
    protected bool Focus { get; set; }

    public virtual void SetParameters(string? windowName, string? message, string? defaultInputText, string? positiveButton,
        string? negativeButton, int maxChars, bool focus, bool trueTypeFont)
    {
        // Not when it is hidden: a password would be readable after a window that covered the dialog for a while.
        (Input.Value, Input.Kind, _validationSymbols) = ("", InputKind.Standard, null);
        Focus = focus || !DeviceInfo.IsMobile;
        _takesAllLetters = trueTypeFont || !LocalizationService!.CurrentLocalizationSupportsUiFont;
        Input.CharacterLimit = maxChars;
        Input.DefaultText = defaultInputText ?? "";
        Input.SelectAllOnFocus = true;
        SetParameters(windowName, message, positiveButton, negativeButton);
        MessageLabel.ResetAndUpdateAnchors();
    }

    public virtual void SetValidationSymbols(char[] symbols)
    {
        if (symbols is { Length: > 0 })
            _validationSymbols = symbols;
        else
            Log.Error("Validation symbols is empty!");
    }

    public virtual void SetText(string text)
    {
        Input.SelectAllOnFocus = false;
        Input.Value = text;
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        Input.Select(Focus);
    }

    protected override void OnHidden()
    {
        Input.HideKeyboard();
        base.OnHidden();
    }

    protected override void ChangeInterfaceDesign()
    {
        if (Constants.IsAlternativeDesign && _input.Background is { } background)
            background.Color = (Color)Constants.GrayBackground;
        base.ChangeInterfaceDesign();
    }

    protected virtual void OnSubmit() => InputOnReturnKeyPressed();

    private char OnInputValidate(string text, int charIndex, char addedChar)
    {
        if (_takesAllLetters || _validationSymbols?.Contains(addedChar) == true)
            return addedChar;
        return LocalizationService!.GetFontByType(FontType.Ui).HasOwnGlyph(addedChar) ? addedChar : '\0';
    }
}
