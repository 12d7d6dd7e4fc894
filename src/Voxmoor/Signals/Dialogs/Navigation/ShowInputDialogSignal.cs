/*
 * Describes a dialog with a text field, built by chained calls and then sent as one signal. The
 * buttons live in two parallel arrays under a shared count, with the limit taken from
 * ShowDialogSignal. Field settings and the priced description are set separately, each group in a
 * single call.
 */
using Voxmoor.Model.Core.Sales;
using Zorv.Signal;

namespace Voxmoor.Signals.Dialogs.Navigation;

/// <summary>Asks the player for a text. The buttons get what was entered.</summary>
public sealed class ShowInputDialogSignal(string message, string title = "") : INavigationSignal
{
    public string Title { get; } = title;
    public string Message { get; } = message;
    /// <summary>
    /// Entry i belongs with entry i of ButtonAction; both are null from ButtonsAmount onwards.
    /// </summary>
    public string?[] ButtonLabels { get; } = new string?[ShowDialogSignal.MaxButtons];
    public Action<string>?[] ButtonAction { get; } = new Action<string>?[ShowDialogSignal.MaxButtons];
    public int ButtonsAmount { get; private set; }

    /// <summary>The hint in an empty field.</summary>
    public string? DefaultInputText { get; private set; }

    public bool InputsPassword { get; private set; }
    public string? InputValue { get; private set; }
    public int MaxInputLength { get; private set; }

    /// <summary>With one, the dialog shows it and the price in place of the title.</summary>
    public string? Description { get; private set; }

    public Money? Price { get; private set; }
    public bool DisablePositiveButton { get; private set; }

    public ShowInputDialogSignal OnOk(Action<string>? onClick = null) => On(LangResources.Windows.Ok, onClick);

    public ShowInputDialogSignal OnYes(Action<string>? onClick = null) => On(LangResources.Common.Yes, onClick);

    public ShowInputDialogSignal OnNo(Action<string>? onClick = null) => On(LangResources.Common.No, onClick);

    public ShowInputDialogSignal OnCancel(Action<string>? onClick = null) => On(LangResources.Windows.Cancel, onClick);

    /// <summary>
    /// A null action still takes up a place: the button has its label but no callback, so whoever
    /// runs the actions must check for null.
    /// </summary>
    public ShowInputDialogSignal On(string label, Action<string>? onClick = null)
    {
        ShowDialogSignal.ThrowIfFull(ButtonsAmount);
        ButtonLabels[ButtonsAmount] = label;
        // The count moves on only here, after both arrays were written at the same index;
        // advancing it earlier would part a label from its action.
        ButtonAction[ButtonsAmount++] = onClick;
        return this;
    }

    /// <summary>
    /// Sets all four values together, so a second call returns those left out to their defaults
    /// instead of keeping them.
    /// </summary>
    public ShowInputDialogSignal Input(
        string? defaultInputText = null, bool password = false, string? inputValue = null, int maxInputLength = 0)
    {
        (DefaultInputText, InputsPassword, InputValue, MaxInputLength) = (defaultInputText, password, inputValue, maxInputLength);
        return this;
    }

    /// <summary>
    /// Replaces all three values at once; the price may be null even with a description.
    /// </summary>
    public ShowInputDialogSignal WithDescription(string description, Money? price, bool disablePositiveButton)
    {
        (Description, Price, DisablePositiveButton) = (description, price, disablePositiveButton);
        return this;
    }
}
