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
using Voxmoor.Tests.Models;
using Voxmoor.Tools;
using Xunit;
using Zorv.Signal;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.Tests.Menus;

/// <summary>What the player is told when the server refuses something about the account, and where the buttons lead.</summary>
public sealed class AccountControllerTests : InterfaceTest
{
    private readonly Recorder<IProcessEventService> _events = new();
    private readonly Recorder<IProcessActionService> _requests = new();
    private readonly List<string> _told = [];
    private readonly Account _account = new();
    private readonly AccountController _controller;
    private ButtonConfig?[] _buttons = [];

    public AccountControllerTests()
    {
        Container.Bind<IAccount>().ToInstance(_account);
        Container.Bind<IProcessEventService>().ToInstance(_events.Object);
        Container.Bind<IProcessActionService>().ToInstance(_requests.Object);
        Container.Bind<IOptionsController>().ToInstance(Fake.Of<IOptionsController>());
        Container.Bind<IPushMessagingService>().ToInstance(Fake.Of<IPushMessagingService>());
        Container.Bind<IClansService>().ToInstance(Fake.Of<IClansService>());
        Container.Bind<ISpinnerController>().ToInstance(Fake.Of<ISpinnerController>());
        Container.Bind<IDeviceIdProvider>().ToInstance(Fake.With<IDeviceIdProvider>((nameof(IDeviceIdProvider.DeviceId), "device")));
        Container.Bind<IToolsService>().ToInstance(Fake.With<IToolsService>(
            (nameof(IToolsService.AppStateManager), Fake.Of<IApplicationStateManager>())));
        var signals = Container.Resolve<SignalBus>();
        signals.Subscribe<ShowDialogSignal>(signal =>
        {
            _told.Add(signal.Message);
            _buttons = signal.ButtonConfigs;
        });
        signals.Subscribe<ShowPopupSignal>(signal => _told.Add(signal.Model.Message));
        signals.Subscribe<ShowEmailRegistrationSignal>(_ => _told.Add("the form"));
        _controller = Container.Instantiate<AccountController>();
        _controller.CannotProceedLogin += message => _told.Add($"no login: {message}");
        (Prefs.UserAuthId.Value, Prefs.UserAuthKey.Value, Prefs.LastSessionType.Value) = ("42", "key", SessionType.Guest);
    }

    public override void Dispose()
    {
        Prefs.UserAuthId.Remove();
        Prefs.UserAuthKey.Remove();
        Prefs.LastSessionType.Remove();
        base.Dispose();
    }

    public static TheoryData<string, ActionError, string> Refusals => new()
    {
        { "LoginFailed", ActionError.InvalidDeviceId, $"no login: {LangResources.ActionErrors.InvalidDeviceId}" },
        { "LoginFailed", ActionError.DoubleLogin, $"no login: {LangResources.ActionErrors.DoubleLogin}" },
        { "LoginFailed", ActionError.BannedUser, $"no login: {LangResources.ActionErrors.PermanentlyBannedUser}" },
        { "LoginFailed", ActionError.InternalServer, $"no login: {LangResources.ActionErrors.InternalServer}" },
        { "RegisterFailed", ActionError.InvalidDeviceId, $"no login: {LangResources.ActionErrors.InvalidDeviceId}" },
        { "RegisterFailed", ActionError.UserNotFound, $"{LangResources.ActionErrors.UserNotFound}; the form" },
        { "RegisterFailed", ActionError.InternalServer, $"no login: {LangResources.ActionErrors.InternalServer}" },
    };

    [Theory]
    [MemberData(nameof(Refusals))]
    public void ARefusalIsToldAndTheStoredAccountStays(string news, ActionError error, string told)
    {
        _events.Raise(news, error);
        Frame();
        Assert.Equal(told, string.Join("; ", _told));
        Assert.Equal(("42", "key"), (Prefs.UserAuthId.Value, Prefs.UserAuthKey.Value));
        Assert.Empty(_requests.Calls);
    }

    [Theory]
    [InlineData(ActionError.BadCredentials)]
    [InlineData(ActionError.UserNotFound)]
    public void WhoIsUnknownToTheServerBecomesANewGuest(ActionError error)
    {
        _events.Raise("LoginFailed", error);
        Assert.Equal(("-1", SessionType.None), (Prefs.UserAuthId.Value, Prefs.LastSessionType.Value));
        Assert.StartsWith("GuestRegisterAction(device", Assert.Single(_requests.Calls));
    }

    public static TheoryData<Type, ActionError, string, string> Questions => new()
    {
        { Type.RegisterFailedEvent, ActionError.BadCredentials, LangResources.ActionErrors.BadCredentials, "LoginAction" },
        { Type.RegisterFailedEvent, ActionError.EmailAlreadyRegistered, LangResources.ActionErrors.EmailAlreadyRegister, "LoginAction" },
        { Type.RegisterFailedEvent, ActionError.EmailAndPasswordMissmatch, LangResources.MainMenu.WrongPasswordMessage, "ResetPasswordAction" },
        { Type.ResetPasswordAction, ActionError.BadCredentials, LangResources.ActionErrors.InvalidRequest, "LoginAction" },
        { Type.ResetPasswordAction, ActionError.InternalServer, LangResources.ActionErrors.InternalServer, "LoginAction" },
        { Type.ResetPasswordAction, ActionError.EmailNotConfirmed, LangResources.ActionErrors.EmailNotConfirmed, "LoginAction" },
    };

    [Theory]
    [MemberData(nameof(Questions))]
    public void AfterAnAnswerTheLoginGoesOn(Type refused, ActionError error, string told, string request)
    {
        if (refused == Type.RegisterFailedEvent)
            _events.Raise("RegisterFailed", error);
        else
            _events.Raise("ActionFailed", error, refused);
        Frame();
        Assert.Equal([told], _told);
        _buttons[0]!.OnClick!();
        Assert.StartsWith(request, Assert.Single(_requests.Calls));
    }

    [Fact]
    public void WhoHasNotConfirmedHisAddressCanStillPlayAsAGuest()
    {
        Prefs.LastSessionType.Value = SessionType.Email;
        _events.Raise("LoginFailed", ActionError.EmailNotConfirmed);
        _controller.Login();
        Assert.StartsWith("GuestRegisterAction(device", Assert.Single(_requests.Calls));
    }

    [Fact]
    public void ARequestOutOfStepCostsTheSessionButNotTheAccount()
    {
        _account.UpdateInfo(new pUserAccount { User = new pUser { Id = 42 } }, 7);
        _requests.Raise("RequiredGameStateProblem");
        Assert.False(_account.HasRestoreSessionSecret);
        Assert.Equal("42", Prefs.UserAuthId.Value);
    }

    [Theory]
    [InlineData(pRemoteLogoutReason.LoginFromAnotherClient, "-1")]
    [InlineData(pRemoteLogoutReason.UserBanned, "42")]
    [InlineData(pRemoteLogoutReason.UserRemoved, "-1")]
    public void WhoWasLoggedOutCanStartAnew(pRemoteLogoutReason reason, string account)
    {
        _events.Raise("RemoteLogout", reason);
        Frame();
        Assert.Single(_told);
        Assert.Equal(account, Prefs.UserAuthId.Value);
        _buttons[0]!.OnClick!();
        Assert.StartsWith("StartSession", _requests.Calls[^1]);
    }
}
