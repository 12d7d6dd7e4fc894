/*
 * Runs the two e-mail dialogs, login and registration, on one shared dialog controller and hands
 * checked input on to the account code. Each Show method opens the dialog and subscribes a handler
 * to Closed; the handler unsubscribes itself first and then branches on the button. Input that
 * fails a check goes back into the same model together with error flags, and the dialog is shown
 * again. Input that passes is left in Prefs and _account, where ContinueByEmail picks it up.
 */
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.Windows;

namespace Voxmoor.Controller.Game;

/// <summary>Logging in and registering with an e-mail address. What isn't valid never reaches the server.</summary>
public sealed partial class ApplicationManager
{
    /// <summary>
    /// The model is null when the dialog opens afresh, as after an unconfirmed e-mail, and filled
    /// when a rejected input comes back for correction.
    /// </summary>
    private void ShowEmailLoginWindow(IMultipleInputWindowViewModel? model)
    {
        var dialog = _multipleInputDialogController.Value;
        dialog.ShowEmailLogin(model, Prefs.UserAuthEmail.Value);
        dialog.Closed += EmailLoginDialogControllerOnClosed;
    }

    private void EmailLoginDialogControllerOnClosed(WindowButtonType button, IMultipleInputWindowViewModel model)
    {
        // Has to come before the switch: LogInByEmail may open the dialog again and subscribe
        // anew, and unsubscribing afterwards would take that new handler away.
        _multipleInputDialogController.Value.Closed -= EmailLoginDialogControllerOnClosed;
        switch (button)
        {
            case WindowButtonType.Neutral:
                // Keeps the typed address but empties the second field, which held the password
                // here and holds the repeated address in the registration.
                model.Initialize(model.FirstInputText!, "", "", MultipleInputWindowControllerErrors.Ok);
                ShowEmailRegistrationWindow(model);
                break;
            // Giving up on the e-mail falls back to the ordinary login if the setup protocol is
            // confirmed. Without that there is nothing to log in to yet, and the case below just
            // updates the menu.
            case WindowButtonType.Negative when State.IsSetupProtocolConfirmed:
                _accountController.Login();
                break;
            case WindowButtonType.Negative:
                MainMenu.Update();
                break;
            case WindowButtonType.Positive:
                LogInByEmail(model);
                break;
        }
    }

    private void LogInByEmail(IMultipleInputWindowViewModel model)
    {
        // Both are trimmed before the checks, so a password made of spaces counts as empty.
        var (email, password) = (model.FirstInputText!.Trim(), model.SecondInputText!.Trim());
        // The errors are flags gathered over all the checks, so that the player sees them
        // together: a bad address with an empty password gives First | Second.
        var errors = MultipleInputWindowControllerErrors.Ok;
        if (!UserTextValidator.CheckEmail(email))
            errors |= MultipleInputWindowControllerErrors.First;
        if (password.Length == 0)
            errors |= MultipleInputWindowControllerErrors.Second;
        if (errors != MultipleInputWindowControllerErrors.Ok)
        {
            model.Initialize(email, password, "", errors);
            ShowEmailLoginWindow(model);
            return;
        }

        Prefs.UserAuthEmail.Value = email;
        _account.AuthPassword = password;
        ContinueByEmail();
    }

    private void ShowEmailRegistrationWindow(IMultipleInputWindowViewModel? model)
    {
        var dialog = _multipleInputDialogController.Value;
        dialog.ShowEmailRegistration(model);
        dialog.Closed += EmailRegistrationDialogControllerOnClosed;
    }

    private void EmailRegistrationDialogControllerOnClosed(WindowButtonType button, IMultipleInputWindowViewModel model)
    {
        _multipleInputDialogController.Value.Closed -= EmailRegistrationDialogControllerOnClosed;
        // The order of the tests matters: Negative leads to a login if the setup protocol is
        // confirmed, and otherwise to a menu update like other buttons. With a confirmed protocol,
        // a button that is neither Positive nor Negative does nothing.
        if (button == WindowButtonType.Positive)
            RegisterByEmail(model);
        else if (!State.IsSetupProtocolConfirmed)
            MainMenu.Update();
        else if (button == WindowButtonType.Negative)
            _accountController.Login();
    }

    private void RegisterByEmail(IMultipleInputWindowViewModel model)
    {
        var (email, repeated, nickname) = (model.FirstInputText!.Trim(), model.SecondInputText!.Trim(), model.ThirdInputText!.Trim());
        var settings = _toolsService.SetupProtocolSettings;
        var errors = MultipleInputWindowControllerErrors.Ok;
        if (!UserTextValidator.CheckEmail(email))
            errors |= MultipleInputWindowControllerErrors.First;
        // Letter case makes no difference between the two addresses; the first one is what gets
        // stored.
        if (!string.Equals(email, repeated, StringComparison.OrdinalIgnoreCase))
            errors |= MultipleInputWindowControllerErrors.Second;
        // The nickname goes in by reference, so what the validator makes of it is what is shown
        // again or stored. Null means that it is valid.
        if (UserTextValidator.ValidatePlayerName(ref nickname, settings.MinNicknameLength, settings.MaxNicknameLength) != null)
            errors |= MultipleInputWindowControllerErrors.Third;
        if (errors != MultipleInputWindowControllerErrors.Ok)
        {
            model.Initialize(email, repeated, nickname, errors);
            ShowEmailRegistrationWindow(model);
            return;
        }

        _account.AuthNickname = nickname;
        Prefs.UserAuthEmail.Value = email;
        ContinueByEmail();
    }

    /// <summary>Whoever is logged in must log out first, and without a connection there has to be one.</summary>
    private void ContinueByEmail()
    {
        var (password, nickname) = (_account.AuthPassword, _account.AuthNickname);
        // With the protocol confirmed on an open connection the action goes out in the session
        // that is there. In the other cases the work is wrapped in a callback that runs when a
        // login is in place.
        if (_processActionService.IsOnline && State.IsSetupProtocolConfirmed)
        {
            _accountController.SendEmailRegisterAction(nickname);
            return;
        }

        EnsureLoggedInAndExecute(() =>
        {
            // A login that was waited for has cleared them.
            (_account.AuthPassword, _account.AuthNickname) = (password, nickname);
            _accountController.ProcessEmailLogin();
        });
    }
}
