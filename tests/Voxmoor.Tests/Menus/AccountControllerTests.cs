/*
 * Drives a real AccountController through substituted services and records what reaches the
 * player. Tests raise the events of the server, mostly through Refuse, then compare the messages
 * in _told, the stored account in Prefs and the calls in Requests. Dialogs, popups, the
 * registration form and CannotProceedLogin all write to the one list, so their order can be
 * checked too. The buttons of the latest dialog are kept in _buttons, and tests press the first to
 * see which request follows.
 */
using Service.PushMessaging;
using Voxmoor.Controller.Account;
using Voxmoor.Controller.Shared.Options;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Tests.Core;
using Voxmoor.Tools;
using Xunit;
using Zorv.Signal;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.Tests.Menus;

/// <summary>What the player is told when the server refuses something about the account, and where the buttons lead.</summary>
public sealed class AccountControllerTests : InterfaceTest
{
    private const string Login = nameof(IProcessActionService.LoginAction);
    private const string Reset = nameof(IProcessActionService.ResetPasswordAction);

    private readonly IProcessEventService _events;
    private readonly IProcessActionService _requests;
    private readonly List<string> _told = [];
    private readonly Account _account = new();
    private readonly AccountController _controller;
    private ButtonConfig?[] _buttons = [];

    /// <summary>
    /// Services are bound and the signals subscribed before the controller is instantiated, so that
    /// it finds its dependencies and no message is missed. The stored account is written last,
    /// which gives each test the same guest 42 whatever the constructor does to Prefs.
    /// </summary>
    public AccountControllerTests()
    {
        Container.Bind<IAccount>().ToInstance(_account);
        _events = Container.BindSubstitute<IProcessEventService>();
        _requests = Container.BindSubstitute<IProcessActionService>();
        Container.BindSubstitute<IOptionsController>();
        Container.BindSubstitute<IPushMessagingService>();
        Container.BindSubstitute<IClansService>();
        Container.BindSubstitute<ISpinnerController>();
        Container.BindSubstitute<IDeviceIdProvider>().DeviceId.Returns("device");
        Container.BindSubstitute<IToolsService>();
        var signals = Container.Resolve<SignalBus>();
        signals.Subscribe<ShowDialogSignal>(signal =>
        {
            _told.Add(signal.Message);
            _buttons = signal.ButtonConfigs;
        });
        signals.Subscribe<ShowPopupSignal>(signal => _told.Add(signal.Model.Message));
        signals.Subscribe<ShowEmailRegistrationSignal>(_ => _told.Add("the form"));
        _controller = Container.Instantiate<AccountController>();
        // The prefix tells this event apart from a dialog or popup with the same text.
        _controller.CannotProceedLogin += message => _told.Add($"no login: {message}");
        (Prefs.UserAuthId.Value, Prefs.UserAuthKey.Value, Prefs.LastSessionType.Value) = ("42", "key", SessionType.Guest);
    }

    /// <summary>
    /// Prefs are static and outlive the test, so the account has to be removed or later tests would
    /// find it.
    /// </summary>
    public override void Dispose()
    {
        Prefs.UserAuthId.Remove();
        Prefs.UserAuthKey.Remove();
        Prefs.LastSessionType.Remove();
        base.Dispose();
    }

    /// <summary>
    /// The expected text joins all that is told with "; ". An unknown user at registration
    /// therefore gives two parts, the message and then the form, while the other rows give a single
    /// "no login".
    /// </summary>
    public static TheoryData<Type, ActionError, string> Refusals => new()
    {
        { Type.LoginFailedEvent, ActionError.InvalidDeviceId, $"no login: {LangResources.ActionErrors.InvalidDeviceId}" },
        { Type.LoginFailedEvent, ActionError.DoubleLogin, $"no login: {LangResources.ActionErrors.DoubleLogin}" },
        { Type.LoginFailedEvent, ActionError.BannedUser, $"no login: {LangResources.ActionErrors.PermanentlyBannedUser}" },
        { Type.LoginFailedEvent, ActionError.InternalServer, $"no login: {LangResources.ActionErrors.InternalServer}" },
        { Type.RegisterFailedEvent, ActionError.InvalidDeviceId, $"no login: {LangResources.ActionErrors.InvalidDeviceId}" },
        { Type.RegisterFailedEvent, ActionError.UserNotFound, $"{LangResources.ActionErrors.UserNotFound}; the form" },
        { Type.RegisterFailedEvent, ActionError.InternalServer, $"no login: {LangResources.ActionErrors.InternalServer}" },
    };

    [Theory]
    [MemberData(nameof(Refusals))]
    public void ARefusalIsToldAndTheStoredAccountStays(Type refused, ActionError error, string told)
    {
        Refuse(refused, error);
        Frame();
        Assert.Equal(told, string.Join("; ", _told));
        Assert.Equal(("42", "key"), (Prefs.UserAuthId.Value, Prefs.UserAuthKey.Value));
        // None of these refusals may send a request by itself, such as a new registration.
        Assert.Empty(Requests);
    }

    [Theory]
    [InlineData(ActionError.BadCredentials)]
    [InlineData(ActionError.UserNotFound)]
    public void WhoIsUnknownToTheServerBecomesANewGuest(ActionError error)
    {
        // The first refusal wipes the stored id to -1 and registers a guest with the device id.
        Refuse(Type.LoginFailedEvent, error);
        Assert.Equal(("-1", SessionType.None), (Prefs.UserAuthId.Value, Prefs.LastSessionType.Value));
        // Refused again, he isn't registered anew before the player reconnects.
        _events.RegisterSucceeded += Raise.Event<Action<pLoginCredentials>>(new pLoginCredentials { Type = pCredentialsType.Guest, Id = 43, AuthKey = "key" });
        // This second refusal comes after a successful registration, and it ends in a message
        // instead of another guest. Without that stop, a server that refuses each new guest would
        // be sent registrations without end.
        Refuse(Type.LoginFailedEvent, error);
        Assert.Equal([$"no login: {LangResources.ActionErrors.InternalServer}"], _told);
        _requests.Received(1).GuestRegisterAction("device", Arg.Any<string>());
        // A new protocol setup marks the reconnection and allows one more registration. Received
        // counts from the start of the test, hence 2 in total.
        _events.SetupProtocolSucceeded += Raise.Event<Action<pProtocolSettings>>(new pProtocolSettings());
        Refuse(Type.LoginFailedEvent, error);
        _requests.Received(2).GuestRegisterAction("device", Arg.Any<string>());
    }

    /// <summary>
    /// Each row gives the refusal, the text of the dialog and the request that its first button
    /// sends. Only a password that doesn't match the address leads to a reset, the others go back
    /// to the login.
    /// </summary>
    public static TheoryData<Type, ActionError, string, string> Questions => new()
    {
        { Type.RegisterFailedEvent, ActionError.BadCredentials, LangResources.ActionErrors.BadCredentials, Login },
        { Type.RegisterFailedEvent, ActionError.EmailAlreadyRegistered, LangResources.ActionErrors.EmailAlreadyRegister, Login },
        { Type.RegisterFailedEvent, ActionError.EmailAndPasswordMissmatch, LangResources.MainMenu.WrongPasswordMessage, Reset },
        { Type.ResetPasswordAction, ActionError.BadCredentials, LangResources.ActionErrors.InvalidRequest, Login },
        { Type.ResetPasswordAction, ActionError.InternalServer, LangResources.ActionErrors.InternalServer, Login },
        { Type.ResetPasswordAction, ActionError.EmailNotConfirmed, LangResources.ActionErrors.EmailNotConfirmed, Login },
    };

    [Theory]
    [MemberData(nameof(Questions))]
    public void AfterAnAnswerTheLoginGoesOn(Type refused, ActionError error, string told, string request)
    {
        Refuse(refused, error);
        Frame();
        Assert.Equal([told], _told);
        _buttons[0]!.OnClick!();
        // The list must match as a whole, so the button may send this one request and nothing
        // before or after it.
        Assert.Equal([request], Requests);
    }

    [Fact]
    public void WhoHasNotConfirmedHisAddressCanStillPlayAsAGuest()
    {
        // The last session was by email, so a plain repeat of it would be refused again. After the
        // refusal, Login has to register a guest instead.
        Prefs.LastSessionType.Value = SessionType.Email;
        Refuse(Type.LoginFailedEvent, ActionError.EmailNotConfirmed);
        _controller.Login();
        _requests.Received(1).GuestRegisterAction("device", Arg.Any<string>());
    }

    [Fact]
    public void ARequestOutOfStepCostsTheSessionButNotTheAccount()
    {
        // Gives the account a user and session data first, so that there is a session to lose when
        // the problem is raised.
        _account.UpdateInfo(new pUserAccount { User = new pUser { Id = 42 } }, 7);
        _requests.RequiredGameStateProblem += Raise.Event<Action>();
        Assert.False(_account.HasRestoreSessionSecret);
        Assert.Equal("42", Prefs.UserAuthId.Value);
    }

    /// <summary>
    /// A ban keeps the stored id, while the other two reasons reset it to -1. In all three cases
    /// one message is told and its first button starts a session.
    /// </summary>
    [Theory]
    [InlineData(pRemoteLogoutReason.LoginFromAnotherClient, "-1")]
    [InlineData(pRemoteLogoutReason.UserBanned, "42")]
    [InlineData(pRemoteLogoutReason.UserRemoved, "-1")]
    public void WhoWasLoggedOutCanStartAnew(pRemoteLogoutReason reason, string account)
    {
        _events.RemoteLogout += Raise.Event<Action<pRemoteLogoutReason>>(reason);
        Frame();
        Assert.Single(_told);
        Assert.Equal(account, Prefs.UserAuthId.Value);
        _buttons[0]!.OnClick!();
        _requests.ReceivedWithAnyArgs().StartSession(out _);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ANewPasswordNeedsAConnection(bool isOnline)
    {
        // Connection and login are switched together, so the cases are fully online and fully
        // offline.
        _requests.IsOnline.Returns(isOnline);
        Container.Resolve<IToolsService>().AppStateManager.IsLoggedIn.Returns(isOnline);
        // Drops the calls recorded so far, while the answer set for IsOnline stays.
        _requests.ClearReceivedCalls();
        Container.Resolve<IOptionsController>().PasswordChanged += Raise.Event<Action<string, string>>("secret", "another");
        Frame();
        Assert.Equal(isOnline ? [nameof(IProcessActionService.ChangePasswordAction)] : [], Requests);
        Assert.Equal(isOnline ? [] : [LangResources.Errors.ErrorConnection], _told);
        // Counts any call to the spinner: exactly one when the request goes out, and none when
        // only the error is told.
        Assert.Equal(isOnline ? 1 : 0, Container.Resolve<ISpinnerController>().ReceivedCalls().Count());
    }

    /// <summary>
    /// Names of the methods called, in order. Accessors of properties and events have special names
    /// and are left out, so reading IsOnline doesn't count as a request.
    /// </summary>
    private IEnumerable<string> Requests =>
        _requests.ReceivedCalls().Select(call => call.GetMethodInfo()).Where(method => !method.IsSpecialName).Select(method => method.Name);

    /// <summary>
    /// Login and registration have failure events of their own that carry just the error. Any other
    /// type goes through ActionFailed, which also gets the type of the refused action.
    /// </summary>
    private void Refuse(Type refused, ActionError error)
    {
        if (refused == Type.LoginFailedEvent)
            _events.LoginFailed += Raise.Event<Action<ActionError>>(error);
        else if (refused == Type.RegisterFailedEvent)
            _events.RegisterFailed += Raise.Event<Action<ActionError>>(error);
        else
            _events.ActionFailed += Raise.Event<Action<ActionError, Type>>(error, refused);
    }
}
