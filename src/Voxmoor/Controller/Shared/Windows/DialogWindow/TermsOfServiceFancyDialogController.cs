/*
 * Shows the terms with the choice to accept or quit, and runs the callback that belongs to the
 * answer.
 */
using Voxmoor.Enums.View;
using Voxmoor.View.Shared.Windows.DialogWindow;

namespace Voxmoor.Controller.Shared.Windows.DialogWindow;

public interface ITermsOfServiceFancyDialogController
{
    void Show(string message, Action onAccepted, Action onDenied);
}

public sealed class TermsOfServiceFancyDialogController : LegacyDialogController<ITermsOfServiceFancyDialog>, ITermsOfServiceFancyDialogController
{
    private Action? _onAccepted;
    private Action? _onDenied;

    /// <summary>
    /// Both callbacks are replaced at each call, so an answer reaches the latest caller.
    /// </summary>
    public void Show(string message, Action onAccepted, Action onDenied)
    {
        (_onAccepted, _onDenied) = (onAccepted, onDenied);
        View.SetParameters("", message, LangResources.Windows.Accept, LangResources.MainMenu.Quit);
        ShowView();
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        // Closes first, so the callback runs with the dialog gone. A button other than these two
        // runs neither callback.
        base.OnButtonClicked(button);
        if (button == WindowButtonType.Positive)
            _onAccepted?.Invoke();
        else if (button == WindowButtonType.Negative)
            _onDenied?.Invoke();
    }
}
