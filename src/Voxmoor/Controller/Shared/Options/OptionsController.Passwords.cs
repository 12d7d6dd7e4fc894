/*
 * Runs the password dialogs of the options window: changing the account password, and registering,
 * entering and replacing the one for parental control. The forms are shown by the shared
 * MultipleInputDialogController, whose Closed event brings back the button and the typed texts.
 * The account password leaves through the PasswordChanged event, while the parental one is stored
 * here as a digest. _multipleInputWindowViewModel carries a rejected form over to its next
 * showing.
 */
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.Windows;
using Voxmoor.Signals.Dialogs.Navigation;

namespace Voxmoor.Controller.Shared.Options;

using Errors = MultipleInputWindowControllerErrors;

public sealed partial class OptionsController
{
    private static string PasswordIsShort =>
        string.Format(LangResources.ParentalControl.PasswordIsShort, $"{Constants.MinPasswordLength}", $"{Constants.MaxPasswordLength}");

    /// <summary>
    /// Does nothing when no form is kept.
    /// </summary>
    public void InitializeMultipleInputWindowViewModel() => _multipleInputWindowViewModel?.Initialize(null, null, null, Errors.First);

    /// <summary>
    /// Without a kept model the next account password form starts from scratch.
    /// </summary>
    public void ResetMultipleInputWindowViewModel() => _multipleInputWindowViewModel = null;

    public void OnCopyDeviceIdClicked() => CopyDeviceIdClicked?.Invoke();

    public void OnAccountDeleted() => AccountDeleteRequested?.Invoke();

    public void OnPasswordChanged(string oldPassword, string newPassword) => PasswordChanged?.Invoke(oldPassword, newPassword);

    public void ShowUserAuthPasswordInputWindow()
    {
        MultipleInputDialogController.ShowUserAuthPasswordInput(_multipleInputWindowViewModel);
        MultipleInputDialogController.Closed += UserAuthPasswordInputDialogControllerOnClosed;
    }

    private void UserAuthPasswordInputDialogControllerOnClosed(WindowButtonType button, IMultipleInputWindowViewModel model)
    {
        // Detached before the button is checked, so that cancelling detaches as well. Showing the
        // form attaches the handler again, and a leftover one would make a single close run this
        // twice.
        MultipleInputDialogController.Closed -= UserAuthPasswordInputDialogControllerOnClosed;
        if (button != WindowButtonType.Positive)
            return;
        // Signing in trims the password, so it must be trimmed here, too.
        var (current, next) = ((model.FirstInputText ?? "").Trim(), (model.SecondInputText ?? "").Trim());
        // The flags are combined so that both inputs can be marked at once: a good current
        // password with a short new one gives Second alone, two short ones give First and Second.
        var errors = (IsShort(current) ? Errors.First : Errors.Ok) | (IsShort(next) ? Errors.Second : Errors.Ok);
        _multipleInputWindowViewModel = model;
        if (errors != Errors.Ok)
        {
            // The form comes back only when the message is confirmed. By then the model, kept in
            // the field above, has its error marks; it retains the current password and asks for
            // the new one again.
            Publish(new ShowDialogSignal(PasswordIsShort).Error().OnOk(ShowUserAuthPasswordInputWindow));
            model.Initialize(current, null, null, errors);
            return;
        }

        // Only hands the passwords to the subscribers of the event; nothing is stored here.
        OnPasswordChanged(current, next);
        Refresh();
    }

    private void ShowParentalControlPasswordPrompt() => Publish(
        new ShowInputDialogSignal(LangResources.ParentalControl.EnterYourPassword, LangResources.ParentalControl.Name)
            .Input(password: true).OnOk(EnterParentalControl).OnCancel());

    private void EnterParentalControl(string password)
    {
        // The preference holds a digest, so the typed text can't be compared with it directly.
        if (ParentalPassword.Matches(password, Prefs.ParentalControlPassword.Value))
        {
            OpenParentalControlGroup();
        }
        else
        {
            // Retry opens the prompt again, so the player can try until the password fits or the
            // prompt is cancelled.
            Publish(new ShowDialogSignal(LangResources.ParentalControl.WrongPasswordVXMR5737).Error()
                .On(LangResources.Windows.Retry, ShowParentalControlPasswordPrompt));
        }
    }

    private void OpenParentalControlGroup()
    {
        // Leaves the group as the only one in reach; Show or a click on an ordinary item brings
        // the buttons back.
        View.HideGroupButtons();
        View.SelectGroup(OptionsGroupType.ParentalControl);
    }

    private void ShowParentalControlRegistration(IMultipleInputWindowViewModel? model)
    {
        MultipleInputDialogController.ShowParentalControlRegistration(model);
        MultipleInputDialogController.Closed += ParentalControlRegistrationDialogControllerOnClosed;
    }

    private void ParentalControlRegistrationDialogControllerOnClosed(WindowButtonType button, IMultipleInputWindowViewModel model)
    {
        if (button != WindowButtonType.Positive)
            return;
        var (first, second, third) = (model.FirstInputText ?? "", model.SecondInputText ?? "", (model.ThirdInputText ?? "").Trim());
        // Both conditions must hold; testing the first text is enough for the length, since the
        // second equals it.
        if (!IsShort(first) && first == second)
        {
            StoreParentalControlPassword(first);
            OpenParentalControlGroup();
            return;
        }

        // Equal texts can only have failed by being short, so the first input is marked. Short and
        // different marks both, long enough but different marks the repetition. With a minimum of
        // 4, "abcd" and "abce" give Second.
        var errors = first == second ? Errors.First : IsShort(first) ? Errors.First | Errors.Second : Errors.Second;
        model.Initialize(first, second, third, errors);
        _multipleInputWindowViewModel = model;
        // One complaint at a time: each brings the form back.
        Publish(new ShowDialogSignal(IsShort(first) ? PasswordIsShort : LangResources.ParentalControl.PasswordsMismatch)
            .OnOk(() => ShowParentalControlRegistration(_multipleInputWindowViewModel)));
    }

    private void ShowNewParentalControlPassword(IMultipleInputWindowViewModel? model)
    {
        MultipleInputDialogController.ShowNewParentalControlPasswordInput(model);
        MultipleInputDialogController.Closed += NewParentalControlPasswordInputDialogControllerOnClosed;
    }

    private void NewParentalControlPasswordInputDialogControllerOnClosed(WindowButtonType button, IMultipleInputWindowViewModel model)
    {
        if (button != WindowButtonType.Positive)
            return;
        var (first, second) = (model.FirstInputText ?? "", model.SecondInputText ?? "");
        if (!IsShort(first) && first == second)
        {
            StoreParentalControlPassword(first);
        }
        else
        {
            // Length is complained about before a mismatch, so a short password that was also
            // repeated wrongly gets the message about length.
            Publish(new ShowDialogSignal(IsShort(first) ? PasswordIsShort : LangResources.ParentalControl.PasswordsMismatch).Error()
                .OnOk(() => ShowNewParentalControlPassword(_multipleInputWindowViewModel)));
        }
    }

    /// <summary>
    /// Shared by registration and replacement. Refresh makes the view read the preferences again,
    /// and dropping the model keeps the typed texts out of the next form.
    /// </summary>
    private void StoreParentalControlPassword(string password)
    {
        Prefs.ParentalControlPassword.Value = ParentalPassword.Digest(password);
        Refresh();
        _multipleInputWindowViewModel = null;
    }

    /// <summary>
    /// Checks the lower limit only; an empty text, which also stands for null input, is short as
    /// long as the minimum is above zero.
    /// </summary>
    private static bool IsShort(string password) => password.Length < Constants.MinPasswordLength;
}
