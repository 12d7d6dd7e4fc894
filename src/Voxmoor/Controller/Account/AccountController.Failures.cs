/*
 * Decides what follows when the server refuses a login, a registration or another request, or ends
 * the session itself. The handlers are callbacks of _processEventService, attached in the
 * constructor, and each turns an error into one of a few ways on: a new guest, a dialog whose
 * button calls Login or RestartSession, or CannotProceedLogin with a message. OnActionFailed
 * selects by request type and error together and passes account updates on to
 * OnUpdateUserAccountFailed. What is cleared here decides where the next Login leads, because
 * Login reads the session type and credentials from Prefs.
 */
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Zorv.Signal;
using Tasks = Voxmoor.Core.Tasks.Tasks;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.Controller.Account;

public sealed partial class AccountController
{
    /// <summary>
    /// The stored account is forgotten only when the server says that it's wrong or gone: any other refusal passes, and the
    /// player wants to come back as the same one.
    /// </summary>
    private void OnLoginFailed(ActionError error)
    {
        // Runs for every error, since no session came of this attempt. The credentials in Prefs
        // are a separate matter and go only where a case calls ResetSessionInfo.
        _account.ClearSession();
        _spinnerController.Close(SpinnerPriority.High);
        switch (error)
        {
            // A server that doesn't know whom it has just registered would get one guest after another.
            case ActionError.BadCredentials or ActionError.UserNotFound when !_hasRegistered:
                // The guard covers both errors. Example: a stored key is refused, _hasRegistered
                // is still false, so a guest is registered and OnRegisterSucceeded logs in with
                // the new key. If that login is refused with BadCredentials too, the flag is true
                // and the default case ends the attempt with a message.
                ResetSessionInfo();
                // The login's spinner was closed above, so the wait for the registration needs a
                // new one.
                ShowSpinner(WaitingType.Connecting);
                RegisterGuest();
                break;
            case ActionError.InvalidDeviceId:
                CannotProceedLogin?.Invoke(LangResources.ActionErrors.InvalidDeviceId);
                break;
            case ActionError.DoubleLogin:
                CannotProceedLogin?.Invoke(LangResources.ActionErrors.DoubleLogin);
                break;
            case ActionError.BannedUser:
                CannotProceedLogin?.Invoke(LangResources.ActionErrors.PermanentlyBannedUser);
                break;
            // Kept, these credentials would be refused at every start. After confirming the address, the player signs in again.
            case ActionError.EmailNotConfirmed:
                // This also sets LastSessionType to None, so the next Login takes the guest branch
                // instead of repeating the e-mail login.
                ResetSessionInfo();
                break;
            default:
                CannotProceedLogin?.Invoke(LangResources.ActionErrors.InternalServer);
                Log.Warn($"LoginFailed: {error}");
                break;
        }
    }

    /// <summary>
    /// Leaves the session and the stored credentials as they were, so a dialog that leads back to
    /// Login continues with the session type and id from before this attempt.
    /// </summary>
    private void OnRegisterFailed(ActionError error)
    {
        _spinnerController.Close(SpinnerPriority.High);
        // Dropped whatever the error is. SendEmailRegisterAction reads the password from here, so
        // another e-mail registration needs it set again first.
        _account.AuthPassword = null;
        switch (error)
        {
            case ActionError.InvalidDeviceId:
                CannotProceedLogin?.Invoke(LangResources.ActionErrors.InvalidDeviceId);
                break;
            case ActionError.BadCredentials:
                ShowErrorThenLogin(LangResources.ActionErrors.BadCredentials);
                break;
            case ActionError.UserNotFound:
                Publish(new ShowPopupSignal(LangResources.ActionErrors.UserNotFound));
                Publish(new ShowEmailRegistrationSignal(null));
                break;
            case ActionError.EmailAndPasswordMissmatch:
                // The player can have the password reset or cancel, which goes back to the login
                // stored in Prefs.
                Publish(new ShowDialogSignal(LangResources.MainMenu.WrongPasswordMessage).Warning()
                    .On(LangResources.MainMenu.ResetPasswordButton, () =>
                    {
                        // The answer comes back later as ResetPasswordAction, to OnActionSucceeded
                        // or OnActionFailed, and both lead on to Login through a dialog.
                        _processActionService.ResetPasswordAction(Model.Persistence.Prefs.UserAuthEmail.Value);
                        ShowSpinner();
                    })
                    .OnCancel(Login));
                break;
            case ActionError.EmailAlreadyRegistered:
                ShowErrorThenLogin(LangResources.ActionErrors.EmailAlreadyRegister);
                break;
            default:
                CannotProceedLogin?.Invoke(LangResources.ActionErrors.InternalServer);
                Log.Warn($"RegisterFailed [Uncaught error: {error}]");
                break;
        }
    }

    private void OnRemoteLogout(pRemoteLogoutReason reason)
    {
        // The state falls back to the one that OnSetupProtocolSucceeded sets, as after an ordinary
        // logout.
        _toolsService.AppStateManager.SetState(ApplicationState.SetupProtocolConfirmed);
        // Closed with false, whereas ProtocolSetupRequired passes true for a session that is to be
        // taken up again. The next connection is opened by RestartSession, once the player presses
        // a button.
        _processActionService.CloseSession(false);
        _account.ClearSession();
        _spinnerController.Close(SpinnerPriority.High);
        LoggedOutRemotely?.Invoke();
        Tasks.Account.Cancel();
        ShowDialogSignal dialog;
        // Each case must assign the dialog, because the Quit button is added to it after the
        // switch. The cases also settle which credentials survive: a removed user and a login from
        // another client lose them, while a ban or an unknown reason keeps them for the restart.
        switch (reason)
        {
            case pRemoteLogoutReason.UserRemoved:
                DeleteLocalAccount();
                dialog = new ShowDialogSignal(LangResources.ActionErrors.UserRemoved).Warning()
                    .On(LangResources.Messages.PlayAsGuest, RestartSession);
                break;
            case pRemoteLogoutReason.UserBanned:
                dialog = new ShowDialogSignal(LangResources.ActionErrors.DeviceBanned).Error().OnOk(RestartSession);
                break;
            case pRemoteLogoutReason.LoginFromAnotherClient:
                // Without the stored credentials the restart doesn't sign in to the same account,
                // where it could end the other client's session in turn.
                ResetSessionInfo();
                dialog = new ShowDialogSignal(LangResources.ActionErrors.DoubleLogin).Error().OnOk(RestartSession);
                break;
            default:
                Loggers.Network.Error($"RemoteLogout [Uncaught error: {reason}]");
                dialog = new ShowDialogSignal(LangResources.ActionErrors.InternalServer).Error().OnOk(RestartSession);
                break;
        }

        Publish(dialog.On(LangResources.MainMenu.Quit, () => Publish(new AppQuitSignal())));
    }

    /// <summary>
    /// The first matching case wins, so ProtocolSetupRequired closes the connection whatever the
    /// request was, even for types that have cases of their own below. A request without a case
    /// gets no reaction here.
    /// </summary>
    private void OnActionFailed(ActionError error, Type type)
    {
        switch (type, error)
        {
            // The server has forgotten this connection. The next one takes up the session.
            case (_, ActionError.ProtocolSetupRequired):
                _processActionService.CloseSession(true);
                break;
            case (Type.UpdateUserAccountAction, _):
                OnUpdateUserAccountFailed(error);
                break;
            case (Type.ResetPasswordAction, ActionError.BadCredentials or ActionError.InvalidRequest):
                _spinnerController.Close(SpinnerPriority.High);
                ShowErrorThenLogin(LangResources.ActionErrors.InvalidRequest);
                break;
            // Together with its neighbours this covers every error of a password reset: a bad
            // address or request above, an unconfirmed address below, and the rest here as a
            // server error.
            case (Type.ResetPasswordAction, not ActionError.EmailNotConfirmed):
                _spinnerController.Close(SpinnerPriority.High);
                ShowErrorThenLogin(LangResources.ActionErrors.InternalServer);
                break;
            case (Type.ResetPasswordAction, ActionError.EmailNotConfirmed):
                _spinnerController.Close(SpinnerPriority.High);
                Publish(new ShowDialogSignal(LangResources.ActionErrors.EmailNotConfirmed).Warning().OnOk(Login));
                break;
            case (Type.ChangePasswordAction, ActionError.EmailAndPasswordMissmatch):
                // The input model is set up anew before the dialog opens, because its OK button
                // shows that password window again.
                _optionsController.InitializeMultipleInputWindowViewModel();
                Publish(new ShowDialogSignal(LangResources.ActionErrors.PasswordsMismatch).Error()
                    .OnOk(_optionsController.ShowUserAuthPasswordInputWindow));
                break;
            case (Type.ChangePasswordAction, _):
                Publish(new ShowDialogSignal(LangResources.ActionErrors.BadRequest).Error());
                break;
            // This device has forgotten the account already, so silence would read as success.
            case (Type.DeleteAccountAction, _):
                // DeleteAccount shows its spinner with priority None, so it is closed with the
                // same priority.
                _spinnerController.Close(SpinnerPriority.None);
                Publish(new ShowDialogSignal(LangResources.ActionErrors.InternalServer).Error());
                break;
        }
    }

    /// <summary>
    /// Sorts by who needs to hear of it: a forbidden word is told to the player, a skin problem
    /// goes only to the log, and an unexpected error goes to both.
    /// </summary>
    private void OnUpdateUserAccountFailed(ActionError error)
    {
        switch (error)
        {
            case ActionError.BadWord:
                Publish(new ShowPopupSignal(LangResources.Errors.ErrorInputTextBadWord));
                break;
            case ActionError.DuplicateNickname:
                break;
            case ActionError.UnknownStandardSkinId or ActionError.SkinNotPurchased:
                Log.Error($"ChangeSkinFailed [actionError: {error}]");
                break;
            default:
                Publish(new ShowDialogSignal(LangResources.ActionErrors.InternalServer).Error().OnOk());
                Log.Error($"OnUpdateUserAccountFailed [Uncaught error: {error}]");
                break;
        }
    }

    /// <summary>
    /// Login runs on OK and not at once, so the player can read the message first. It uses the
    /// session type that Prefs holds at that moment.
    /// </summary>
    private void ShowErrorThenLogin(string message) => Publish(new ShowDialogSignal(message).Error().OnOk(Login));
}
