/*
 * Lays out one shared dialog as different account forms and hands the player's answer to a single
 * listener. Each Show method sets the title, the first input and the configuration through
 * Prepare, fills further inputs through Ask, and ends in Show, which sets the model and opens the
 * view. A click reaches OnButtonClicked, which stores the inputs in the view model, closes and
 * clears the dialog and then calls the listener. That one may call a Show method again with the
 * model it was given.
 */
using GameEngine.Ui.Controls;
using Voxmoor.Enums.View;
using Voxmoor.Model.View.Windows;
using Voxmoor.Service.Tools;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.MultipleInputWindow;

namespace Voxmoor.Controller.MultipleInputWindow;

using Configuration = MultipleInputDialog.Configuration;

/// <summary>The forms of accounts. Whoever shows one judges the answer and shows it again when something is wrong.</summary>
public interface IMultipleInputDialogController
{
    /// <summary>Has one listener: the last one.</summary>
    event Action<WindowButtonType, IMultipleInputWindowViewModel>? Closed;

    void ShowEmailLogin(IMultipleInputWindowViewModel? model, string email);

    void ShowEmailRegistration(IMultipleInputWindowViewModel? model);

    void ShowNewParentalControlPasswordInput(IMultipleInputWindowViewModel? model);

    void ShowParentalControlRegistration(IMultipleInputWindowViewModel? model);

    void ShowUserAuthPasswordInput(IMultipleInputWindowViewModel? model);
}

public class MultipleInputDialogController<T>(IMultipleInputWindowViewModel multipleInputWindowViewModel, IToolsService toolsService)
    : ViewController<T>, IMultipleInputDialogController where T : class, IMultipleInputDialog
{
    private readonly IMultipleInputWindowViewModel _multipleInputWindowViewModel = multipleInputWindowViewModel;
    private readonly IToolsService _toolsService = toolsService;
    private Action<WindowButtonType, IMultipleInputWindowViewModel>? _closed;

    public event Action<WindowButtonType, IMultipleInputWindowViewModel>? Closed
    {
        // Replaces the former listener instead of joining it, so an answer is never handled twice.
        add => _closed = value;
        remove
        {
            // A listener that has been replaced may still sign off late; this keeps it from
            // removing its successor.
            if (_closed == value)
                _closed = null;
        }
    }

    public void ShowEmailLogin(IMultipleInputWindowViewModel? model, string email)
    {
        Prepare(LangResources.Messages.Login, LangResources.MainMenu.EnterEmailLabel, LangResources.MainMenu.EnterEmailMessage, 0, false,
            Configuration.SecondInput | Configuration.NeutralButton);
        View.NeutralButton.Text = LangResources.MainMenu.RegistrationButton;
        Ask(View.SecondInput, LangResources.MainMenu.EnterPasswordLabel, LangResources.MainMenu.EnterPasswordMessage, InputKind.Password);
        View.FirstInput.Value = email;
        Show(model);
    }

    public void ShowEmailRegistration(IMultipleInputWindowViewModel? model)
    {
        Prepare(LangResources.MainMenu.EmailRegistration, LangResources.MainMenu.EnterEmailLabel, LangResources.MainMenu.EnterEmailMessage, 0,
            false, Configuration.Default);
        Ask(View.SecondInput, LangResources.MainMenu.ConfirmEmailLabel, LangResources.MainMenu.EmailConfirmation);
        Ask(View.ThirdInput, LangResources.MainMenu.EnterNicknameLabel, LangResources.MainMenu.EnterNicknameMessage,
            limit: _toolsService.SetupProtocolSettings.MaxNicknameLength);
        View.FirstInput.Keyboard = View.SecondInput.Keyboard = InputKeyboard.Email;
        // Cleared first, so that showing the form again doesn't leave the handler in twice.
        View.FirstInput.ChangeHandlers.Clear();
        View.FirstInput.ChangeHandlers.Add(SuggestNickname);
        Show(model);
    }

    public void ShowNewParentalControlPasswordInput(IMultipleInputWindowViewModel? model) =>
        ShowParentalControl(model, LangResources.ParentalControl.EnterNewPassword, true);

    /// <summary>
    /// The first input gets the focus only on the first showing, when there is no model yet.
    /// </summary>
    public void ShowParentalControlRegistration(IMultipleInputWindowViewModel? model) =>
        ShowParentalControl(model, LangResources.ParentalControl.EnterPasswordLabel, model == null);

    public void ShowUserAuthPasswordInput(IMultipleInputWindowViewModel? model)
    {
        Prepare(LangResources.Options.ChangeAuthPassword, LangResources.Options.CurrentPasswordLabel,
            LangResources.Options.CurrentPasswordMessage, 0, true, Configuration.SecondInput);
        View.FirstInput.Kind = InputKind.Password;
        Ask(View.SecondInput, LangResources.Options.NewPasswordLabel, LangResources.Options.NewPasswordMessage, InputKind.Password,
            Constants.MaxPasswordLength);
        Show(model);
        // After Show, because Prepare has asked for the focus on the first input. Without a model
        // the comparison is false and the focus stays there.
        if (model?.Errors == MultipleInputWindowControllerErrors.Second)
            View.SecondInput.Select();
    }

    protected override void Init(T view)
    {
        base.Init(view);
        // Goes through a lambda to the virtual method, so an override in a derived class gets the
        // click.
        view.ButtonClicked += button => OnButtonClicked(button);
    }

    protected virtual void OnButtonClicked(WindowButtonType button)
    {
        // The neutral button counts as an answer too: going from login to registration hands over
        // what was typed. After the negative one the model keeps its former values.
        if (button != WindowButtonType.Negative)
        {
            // Read before View.Clear below empties the inputs. It is the same model object each
            // time, so the next answer overwrites this one.
            _multipleInputWindowViewModel.Initialize(View.FirstInput.Value, View.SecondInput.Value, View.ThirdInput.Value,
                MultipleInputWindowControllerErrors.Ok);
        }

        CloseView();
        // Taken off before the inputs are cleared, so that clearing them can't set off
        // SuggestNickname.
        View.FirstInput.ChangeHandlers.Clear();
        View.Clear();
        // Comes last, so that the listener can open the next form without having it closed or
        // cleared here.
        _closed?.Invoke(button, _multipleInputWindowViewModel);
    }

    private void ShowParentalControl(IMultipleInputWindowViewModel? model, string firstLabel, bool focus)
    {
        Prepare(LangResources.ParentalControl.Name, firstLabel, LangResources.ParentalControl.EnterPasswordMessage,
            Constants.MaxPasswordLength, focus, Configuration.SecondInput);
        View.FirstInput.Kind = InputKind.Password;
        Ask(View.SecondInput, LangResources.ParentalControl.ConfirmPasswordLabel, LangResources.ParentalControl.ConfirmPasswordMessage,
            InputKind.Password, Constants.MaxPasswordLength);
        Show(model);
    }

    private void Prepare(string title, string message, string hint, int limit, bool focus, Configuration configuration)
    {
        View.SetParameters(title, message, hint, null, null, limit, focus, true);
        View.SetConfiguration(configuration);
        // E-mail addresses and passwords may hold any character.
        View.FirstInput.Validator = null;
    }

    /// <summary>
    /// Sets all four properties each time, since the same inputs serve every form: without the
    /// defaults a nickname could still be masked like the password asked for before. The input must
    /// have a label, or this throws.
    /// </summary>
    private static void Ask(UIInputAdvanced input, string label, string hint, InputKind kind = InputKind.Standard, int limit = 0)
    {
        input.MessageLabel!.Text = label;
        input.DefaultText = hint;
        input.Kind = kind;
        input.CharacterLimit = limit;
    }

    private void Show(IMultipleInputWindowViewModel? model)
    {
        View.SetModel(model);
        ShowView();
    }

    /// <summary>While the player types the address, its first part becomes the name.</summary>
    private void SuggestNickname()
    {
        // Changes made by code while he is elsewhere must not overwrite a name he has chosen.
        if (!View.FirstInput.IsSelected)
            return;
        var email = View.FirstInput.Value;
        // For "kim@" the index is 3 and the name "kim". Without an @ the index is -1, raised to 0,
        // so the name stays empty until the @ is typed.
        View.ThirdInput.Value = email[..Math.Max(email.IndexOf('@'), 0)];
    }
}
