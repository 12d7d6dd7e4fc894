/*
 * Extends the input dialog with a description, a price and a positive button that can be disabled.
 * The answer takes the inherited path, so callers set OnButton1 and OnButton2 for it.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.View.Shared.Windows.InputWindow;

namespace Voxmoor.Controller.Shared.Windows.InputWindow;

public interface IInputWithDescriptionDialogController : IInputDialogController
{
    /// <param name="defaultText">The hint in an empty field.</param>
    void Show(string message, string? inputText, string? description, int maxChars, string? defaultText, string? positiveButton,
        string? negativeButton, Money? price, bool disablePositiveButton);
}

public sealed class InputWithDescriptionDialogController : InputDialogController<IInputWithDescriptionDialog>, IInputWithDescriptionDialogController
{
    public void Show(string message, string? inputText, string? description, int maxChars, string? defaultText, string? positiveButton,
        string? negativeButton, Money? price, bool disablePositiveButton)
    {
        View.SetParameters(message, inputText, description, positiveButton, negativeButton, maxChars, price, disablePositiveButton);
        // Null turns into an empty text for hint and value alike, so nothing of an earlier showing
        // stays in the field.
        View.Input.DefaultText = defaultText ?? "";
        View.Input.Value = inputText ?? "";
        ShowView();
    }
}
