/*
 * Describes a dialog that the caller builds by chained calls and then sends as one signal. The
 * button methods all end in the overload that takes a ButtonConfig, which appends to a fixed array
 * in call order. The title can be replaced along the way, while the message is fixed at
 * construction.
 */
using Voxmoor.Model.Core.Sales;
using Zorv.Signal;

namespace Voxmoor.Signals.Dialogs.Navigation;

/// <summary>Asks the player something: a message and up to three buttons. Without any, an "Ok" is shown.</summary>
public sealed class ShowDialogSignal(string message, string title = "") : INavigationSignal
{
    /// <summary>
    /// Also sizes the button arrays of ShowInputDialogSignal, so changing it affects both kinds of
    /// dialog.
    /// </summary>
    internal const int MaxButtons = 3;

    public string Title { get; private set; } = title;
    public string Message { get; } = message;

    /// <summary>The buttons in their order, and empty places after them.</summary>
    public ButtonConfig?[] ButtonConfigs { get; } = new ButtonConfig?[MaxButtons];

    /// <summary>
    /// Doubles as the index of the next free place: at 1, the next button goes to index 1 and the
    /// count becomes 2.
    /// </summary>
    public int ButtonsAmount { get; private set; }

    /// <summary>
    /// Overwrites a title given to the constructor; of several title calls, the last wins.
    /// </summary>
    public ShowDialogSignal Error()
    {
        Title = LangResources.Errors.Error;
        return this;
    }

    public ShowDialogSignal Warning()
    {
        Title = LangResources.Messages.Warning;
        return this;
    }

    public ShowDialogSignal OnOk(Action? onClick = null, Money? price = null, bool isButtonClickable = false) =>
        On(LangResources.Windows.Ok, onClick, price, isButtonClickable);

    public ShowDialogSignal OnYes(Action? onClick, Money? price = null, bool isButtonClickable = false) =>
        On(LangResources.Common.Yes, onClick, price, isButtonClickable);

    public ShowDialogSignal OnNo(Action? onClick = null) => On(LangResources.Common.No, onClick, isEscapeButton: true);

    public ShowDialogSignal OnCancel(Action? onClick = null) => On(LangResources.Windows.Cancel, onClick, isEscapeButton: true);

    public ShowDialogSignal On(string label, Action? onClick = null, Money? price = null, bool isButtonClickable = false,
        bool isEscapeButton = false) => On(new ButtonConfig(label, onClick, price, isButtonClickable, isEscapeButton));

    public ShowDialogSignal On(ButtonConfig button)
    {
        // Checked before the write, so a fourth button throws with a clear message and leaves the
        // count at 3.
        ThrowIfFull(ButtonsAmount);
        ButtonConfigs[ButtonsAmount++] = button;
        return this;
    }

    internal static void ThrowIfFull(int buttons)
    {
        if (buttons == MaxButtons)
            throw new InvalidOperationException($"Max supported buttons amount is {MaxButtons}");
    }
}
