/*
 * Shows a dialog with a text field and passes the entered text to the callback of the pressed
 * button. Callers set the callbacks with OnButton1 and OnButton2, then call ShowView; the click
 * closes the dialog and runs the matching one. Subclasses bring their own view and may override
 * the click handling.
 */
using GameEngine.Ui.Controls;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.View.Shared.Windows.InputWindow;

namespace Voxmoor.Controller.Shared.Windows.InputWindow;

public interface IInputDialogController : IReleasable
{
    event Action? LeftStack;

    /// <summary>What the first button does with the text; stays until it is replaced.</summary>
    void OnButton1(Action<string>? callback);

    void OnButton2(Action<string>? callback);

    void ShowView(string? title, string? message, string? defaultInputText, string? buttonLabel = null, string? buttonLabel2 = null,
        bool inputsPassword = false, string? inputValue = null, int maxInputLength = 0);
}

/// <summary>Asks for a text and hands it on unjudged.</summary>
public class InputDialogController<T> : ViewController<T>, IInputDialogController where T : class, IInputDialog
{
    private Action<string>? _onButton1;
    private Action<string>? _onButton2;

    /// <summary>
    /// Replaces the former callback instead of adding to it; null leaves the button with closing
    /// alone.
    /// </summary>
    public void OnButton1(Action<string>? callback) => _onButton1 = callback;

    public void OnButton2(Action<string>? callback) => _onButton2 = callback;

    public virtual void ShowView(string? title, string? message, string? defaultInputText, string? buttonLabel = null,
        string? buttonLabel2 = null, bool inputsPassword = false, string? inputValue = null, int maxInputLength = 0)
    {
        View.SetParameters(title, message, defaultInputText, buttonLabel, buttonLabel2, maxInputLength, true, true);
        if (inputsPassword)
            View.Input.Kind = InputKind.Password;
        // Null keeps what SetParameters has left in the field, while an empty string clears it.
        if (inputValue != null)
            View.Input.Value = inputValue;
        ShowView();
    }

    protected override void Init(T view)
    {
        base.Init(view);
        view.ButtonClicked += button => OnButtonClicked(button);
    }

    protected virtual void OnButtonClicked(WindowButtonType button)
    {
        // Closed before the callback runs, so that the callback can show this dialog again without
        // having it closed afterwards.
        CloseView();
        var callback = button switch
        {
            WindowButtonType.Positive => _onButton1,
            WindowButtonType.Negative => _onButton2,
            _ => null,
        };
        callback?.Invoke(View.InputText);
    }
}
