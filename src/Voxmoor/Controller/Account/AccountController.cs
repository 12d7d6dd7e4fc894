/*
 * Takes the player from a confirmed protocol setup to a running session, and from a logout to the
 * next login. OnSetupProtocolSucceeded asks for the old session if the account still holds its
 * secret, and otherwise calls Login, which chooses the way by Prefs.LastSessionType. A
 * registration stores its credentials and continues with a login, and both a login and a restored
 * session end in TakeLogin. Requests leave through _processActionService and their outcomes arrive
 * later as events or calls, so what must last between the two lies in Prefs, _account and two
 * flags.
 */
using Service.PushMessaging;
using Voxmoor.Controller.Shared.Options;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Signals.Sound;
using Zorv.Controller;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Account;

/// <summary>
/// Restores the session of this run or logs in with the stored credentials, and registers a guest when there are none. The
/// session's secret stays in memory. What happens on refusals lies in AccountController.Failures.cs.
/// </summary>
public sealed partial class AccountController : BaseController, IAccountController
{
    /// <summary>
    /// An id with this value counts as no account. It needs its own check, because long.TryParse
    /// would accept it as a number.
    /// </summary>
    private const string NoAccount = "-1";
    private const int CancelSeconds = 3;
    private const int LoginCancelSeconds = 5;

    private readonly IAccount _account;
    private readonly IPushMessagingService _pushMessagingService;
    private readonly IOptionsController _optionsController;
    private readonly IClansService _clansService;
    private readonly IDeviceIdProvider _deviceIdProvider;
    private readonly ILocalizationService _localizationService;
    private readonly IProcessActionService _processActionService;
    private readonly IProcessEventService _processEventService;
    private readonly ISpinnerController _spinnerController;
    private readonly IToolsService _toolsService;

    /// <summary>
    /// Carries the wish of ProcessEmailLogin across the wait for the server's answer to the logout.
    /// OnLogoutSucceeded reads and clears it.
    /// </summary>
    private bool _needLoginViaEmail;

    /// <summary>On this connection.</summary>
    private bool _hasRegistered;

    public AccountController(
        IAccount account, IPushMessagingService pushMessagingService, IOptionsController optionsController, IClansService clansService,
        IDeviceIdProvider deviceIdProvider, ILocalizationService localizationService, IProcessActionService processActionService,
        IProcessEventService processEventService, ISpinnerController spinnerController, IToolsService toolsService)
    {
        _account = account;
        _pushMessagingService = pushMessagingService;
        _optionsController = optionsController;
        _clansService = clansService;
        _deviceIdProvider = deviceIdProvider;
        _localizationService = localizationService;
        _processActionService = processActionService;
        _processEventService = processEventService;
        _spinnerController = spinnerController;
        _toolsService = toolsService;

        // From here on the services drive this class. The handlers of refusals and of successes
        // work on the same account and spinner.
        _optionsController.PasswordChanged += ChangePassword;
        _optionsController.AccountDeleteRequested += DeleteAccount;
        _optionsController.CopyDeviceIdClicked += CopyDeviceId;
        _processActionService.RequiredGameStateProblem += _account.ClearSession;
        _processEventService.SetupProtocolSucceeded += OnSetupProtocolSucceeded;
        _processEventService.RegisterSucceeded += OnRegisterSucceeded;
        _processEventService.RegisterFailed += OnRegisterFailed;
        _processEventService.LoginFailed += OnLoginFailed;
        _processEventService.LogoutSucceeded += OnLogoutSucceeded;
        _processEventService.RemoteLogout += OnRemoteLogout;
        _processEventService.UserAccountUpdated += OnUserAccountUpdated;
        _processEventService.NicknameCorrected += OnNicknameCorrected;
        _processEventService.ActionFailed += OnActionFailed;
        _processEventService.ActionSucceeded += OnActionSucceeded;
    }

    public event Action<string>? CannotProceedLogin;
    public event Action? EmailNotConfirmed;
    public event Action? LoggedOutRemotely;

    private static string Language => Prefs.Account.CurrentLanguage.Value;

    /// <summary>Nothing that needs the account would reach the server.</summary>
    private bool IsOffline => !_processActionService.IsOnline || !_toolsService.AppStateManager.IsLoggedIn;

    public bool IsRoomRated(long roomId) => Prefs.RatedRoomsIdsDict.ContainsKey(roomId);

    public void MarkRoomAsRated(long roomId, bool isLiked)
    {
        // Entries are joined by semicolons, as in 12|True;40|False. Call this once for a room, as
        // the entry is appended without a look at the earlier ones.
        var entry = $"{roomId}|{isLiked}";
        var rated = Prefs.RatedRoomsIds.Value;
        Prefs.RatedRoomsIds.Value = rated.Length == 0 ? entry : $"{rated};{entry}";
    }

    public void Login()
    {
        // Shown with high priority and five seconds instead of the usual three. It stays open
        // after this method returns, and OnLoginFailed closes it by that priority.
        ShowSpinner(WaitingType.None, SpinnerPriority.High, LoginCancelSeconds);
        switch (Prefs.LastSessionType.Value)
        {
            case SessionType.None or SessionType.Guest:
                RegisterAndLoginAsGuest();
                break;
            case SessionType.Email:
                Login(pCredentialsType.Email);
                break;
        }
    }

    public void ProcessEmailLogin()
    {
        // Must be set before the logout is requested, because OnLogoutSucceeded decides by it what
        // comes next.
        _needLoginViaEmail = true;
        ProcessLogout();
    }

    public void ProcessLogout()
    {
        ShowSpinner(request: pMessage.Types.Type.LogoutAction);
        if (_account.IsLoggedIn)
            _processActionService.LogoutAction();
    }

    public void ProcessLoginSucceeded(pUserAccount userAccountInfo, long sessionSecret)
    {
        TakeLogin(userAccountInfo, sessionSecret);
        Loggers.Network.Info(() => $"ProcessEventServiceOnLoginSucceeded - userAccountInfo.user_id: {userAccountInfo.User?.Id}");
        // The private Login stored the session type before it sent the request, so it tells here
        // which way has just succeeded.
        AnalyticsWrapper.LogEvent(Prefs.LastSessionType.Value == SessionType.Email ? "LoginAsEmail" : "LoginAsGuest");
    }

    public void ProcessRestoreSessionSucceeded(pUserAccount userAccountInfo, bool isOnMap, long sessionSecret)
    {
        TakeLogin(userAccountInfo, sessionSecret);
        if (!isOnMap)
            _spinnerController.Close(SpinnerPriority.High);
    }

    public void ProcessRestoreSessionFailed()
    {
        // Cleared before Login starts over. The credentials in Prefs outlast a failed restore, so
        // the player normally comes back to the same account.
        _account.ClearSession();
        Login();
        GameEngine.Loop.Application.AllowScreenSleep = true;
    }

    /// <summary>
    /// The address must already be in Prefs and the password in _account.AuthPassword.
    /// OnRegisterFailed clears the password, so a second try has to set it again.
    /// </summary>
    public void SendEmailRegisterAction(string? nickname)
    {
        _spinnerController.Close(SpinnerPriority.None);
        _processActionService.EmailRegisterAction(
            Prefs.UserAuthEmail.Value, Language, _deviceIdProvider.DeviceId, nickname, _account.AuthPassword);
    }

    /// <summary>
    /// OnLogoutSucceeded would otherwise log in or register again while the program is closing.
    /// </summary>
    public void PrepareToQuit() => _processEventService.LogoutSucceeded -= OnLogoutSucceeded;

    /// <summary>
    /// With the type back at None, Login takes the guest branch. UserAuthEmail isn't touched, so
    /// the address is still there for an e-mail registration or a password reset.
    /// </summary>
    public void ResetSessionInfo()
    {
        Prefs.UserAuthId.Remove();
        Prefs.UserAuthKey.Remove();
        Prefs.FacebookId.Remove();
        Prefs.LastSessionType.Value = SessionType.None;
    }

    public void OnAddCoinsClicked() => Publish(new ShowAddCurrencySignal(Currency.Coins));

    public void OnAddGemsClicked() => Publish(new ShowAddCurrencySignal(Currency.Gems));

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShopsUpdatedSignal>(_ => _account.OnShopUpdated());
        Subscribe<EquipSkinSignal>(signal =>
        {
            // UpdateAccount publishes this signal too, after the account has taken over the
            // server's skin. The comparison keeps that from being sent back to the server as a new
            // request.
            if (_account.SkinId != signal.SkinId)
                _processActionService.UpdateUserAccountAction(new UpdateUserModel { SkinId = signal.SkinId });
        });
        Subscribe<ChangeLanguageSignal>(signal =>
        {
            // Stored first, because SendLanguage reads the language from Prefs. Without a login
            // nothing is sent now, and TakeLogin makes up for it.
            Prefs.Account.CurrentLanguage.Value = signal.LanguageCode;
            _localizationService.ChangeLocalization(signal.LanguageCode);
            if (_account.IsLoggedIn)
                SendLanguage();
        });
    }

    private void ShowSpinner(
        WaitingType type = WaitingType.None, SpinnerPriority priority = SpinnerPriority.None, int cancelSeconds = CancelSeconds,
        pMessage.Types.Type? request = null) => _spinnerController.Show(type, cancelSeconds, priority, request);

    private void OnSetupProtocolSucceeded(pProtocolSettings settings)
    {
        Loggers.Network.Info(static () => "AccountController - ProcessEventServiceOnSetupProtocolSucceeded");
        _toolsService.InitializeProtocolSettings(settings);
        _toolsService.AppStateManager.SetState(ApplicationState.SetupProtocolConfirmed);
        // Reset before any login on this connection, so that one refusal of stored credentials may
        // again lead to a new guest.
        _hasRegistered = false;
        if (!_account.HasRestoreSessionSecret)
        {
            Login();
            return;
        }

        ShowSpinner();
        // The answer arrives at ProcessRestoreSessionSucceeded or ProcessRestoreSessionFailed, and
        // the latter falls back to Login.
        _processActionService.RestoreSessionAction(_account.Id, _account.SessionSecret);
    }

    private void RegisterAndLoginAsGuest()
    {
        // A login needs both key and id. If either is missing, a new guest is registered.
        if (Prefs.UserAuthKey.Value.Length == 0 || Prefs.UserAuthId.Value == NoAccount)
            RegisterGuest();
        else
            Login(pCredentialsType.Guest);
    }

    private void RegisterGuest() => _processActionService.GuestRegisterAction(_deviceIdProvider.DeviceId, Language);

    /// <summary>
    /// Works from the id and key in Prefs, so OnRegisterSucceeded must store them before it calls
    /// this. An id such as 12a fails to parse and never reaches the server.
    /// </summary>
    private void Login(pCredentialsType type)
    {
        if (!long.TryParse(Prefs.UserAuthId.Value, out var id))
        {
            // The stored id is damaged. A new guest is better than no game.
            ResetSessionInfo();
            RegisterGuest();
            return;
        }

        // Stored before the answer is known, because the next Login, the logout and the analytics
        // entry go by it.
        Prefs.LastSessionType.Value = type.ToSessionType();
        _processActionService.LoginAction(type, id, Prefs.UserAuthKey.Value, _deviceIdProvider.DeviceId,
            type == pCredentialsType.Facebook ? Prefs.FacebookId.Value : null);
    }

    private void OnRegisterSucceeded(pLoginCredentials credentials)
    {
        // An e-mail registration without a key can't log in yet. Nothing is stored, so the earlier
        // credentials stay, and listeners of EmailNotConfirmed take over.
        if (credentials.Type == pCredentialsType.Email && string.IsNullOrEmpty(credentials.AuthKey))
        {
            EmailNotConfirmed?.Invoke();
            return;
        }

        // Set before the login below, so that a refusal of this new account ends in a message and
        // not in another registration.
        _hasRegistered = true;
        _account.Initialize(credentials.Id);
        Prefs.UserAuthId.Value = $"{credentials.Id}";
        Prefs.UserAuthKey.Value = credentials.AuthKey;
        if (credentials.Type == pCredentialsType.Facebook)
            Prefs.FacebookId.Value = credentials.ForeignId;
        // The server knows the account now, so a crash in the next seconds mustn't lose it.
        Prefs.Save();
        Login(credentials.Type);
    }

    /// <summary>
    /// The shared end of a login and a restored session. The account gets its id before
    /// UpdateAccount fills in the rest and stores the session secret.
    /// </summary>
    private void TakeLogin(pUserAccount info, long sessionSecret)
    {
        GameConfigurationService.CheckConfigServerAddr();
        ScheduleReminders();
        _account.Initialize(info.User.Id);
        _localizationService.ChangeLocalization(Language);
        // Sent at every login, since a language chosen while logged out was only stored on the
        // device.
        SendLanguage();
        UpdateAccount(info, sessionSecret);
        _pushMessagingService.SendPushToken();
        _clansService.RequestMyClanInfo();
        // Kept until now because OnLogoutSucceeded passes it to the e-mail registration. Once a
        // login has succeeded it has served its purpose.
        _account.AuthNickname = null;
    }

    private void SendLanguage() => _processActionService.UpdateUserAccountAction(new UpdateUserModel { Language = Language });

    /// <summary>
    /// The secret comes only with a login or a restored session. An ordinary account update passes
    /// none, which reaches UpdateInfo as null.
    /// </summary>
    private void UpdateAccount(pUserAccount info, long? sessionSecret = null)
    {
        _account.UpdateInfo(info, sessionSecret);
        Prefs.Nickname.Value = _account.PlayerName;
        // Published only when the skin differs from the stored one, so an update of coins alone
        // doesn't equip it again.
        if (Prefs.SkinId.Value != _account.SkinId)
        {
            Prefs.SkinId.Value = _account.SkinId;
            Publish(new EquipSkinSignal(_account.SkinId));
        }

        if (_optionsController.IsShown)
            _optionsController.Refresh();
    }

    private void OnUserAccountUpdated(pUserAccount info)
    {
        // Compared before UpdateAccount overwrites the old amounts. Any difference plays the
        // sound, so going from 100 coins to 90 does so as well as a gain.
        if (info.Coins != _account.Coins || info.Gems != _account.Gems)
            Publish(new PlayGuiAudioSignal(GuiAudioType.Coins));
        UpdateAccount(info);
        // Scheduled again after the update, because the first reminder may depend on the account's
        // remaining bonus time.
        ScheduleReminders();
    }

    private void OnLogoutSucceeded()
    {
        Tasks.Account.Cancel();
        _toolsService.AppStateManager.SetState(ApplicationState.SetupProtocolConfirmed);
        _account.ClearSession();
        // Copied and cleared at once, so that the wish holds for this logout and not for a later
        // one.
        var needsEmail = _needLoginViaEmail;
        _needLoginViaEmail = false;
        switch (Prefs.LastSessionType.Value)
        {
            case SessionType.None or SessionType.Guest when needsEmail:
                SendEmailRegisterAction(_account.AuthNickname);
                break;
            case SessionType.Email:
                // Must come before the guest login. RegisterAndLoginAsGuest looks only at the
                // stored id and key, and would try those of the e-mail account as a guest's.
                ResetSessionInfo();
                RegisterAndLoginAsGuest();
                break;
            // A guest has no other account to go to.
            default:
                Login();
                break;
        }
    }

    private void RestartSession()
    {
        ShowSpinner(WaitingType.Connecting);
        // Only the connection is started here. Once the protocol is set up,
        // OnSetupProtocolSucceeded restores the session or logs in.
        _processActionService.StartSession(out _);
    }

    private void ChangePassword(string oldPassword, string newPassword)
    {
        if (IsOffline)
        {
            Publish(new ShowDialogSignal(LangResources.Errors.ErrorConnection).Error());
            return;
        }

        // The spinner is tied to this request, and OnActionSucceeded closes it by the same waiting
        // type and request type.
        ShowSpinner(WaitingType.Connecting, request: pMessage.Types.Type.ChangePasswordAction);
        _processActionService.ChangePasswordAction(oldPassword, newPassword);
    }

    private void DeleteAccount()
    {
        // Without a connection the account would stay on the server, and only the way into it would be gone.
        if (IsOffline)
        {
            Publish(new ShowDialogSignal(LangResources.Errors.AccountNotDeleted).Error());
            return;
        }

        ShowSpinner(WaitingType.Connecting);
        // Requested while the session still exists. The local account then goes at once, without
        // waiting for the answer, and a refusal is reported by OnActionFailed.
        _processActionService.DeleteAccountAction();
        DeleteLocalAccount();
        CancelReminders();
    }

    /// <summary>
    /// Used both when the player deletes the account and when the server reports the user as
    /// removed. Only the first of these also sends a request.
    /// </summary>
    private void DeleteLocalAccount()
    {
        _account.Delete();
        ResetSessionInfo();
        Publish(new DeleteAccountSignal());
    }

    private void CopyDeviceId()
    {
        GameEngine.Input.Clipboard.Text = _deviceIdProvider.DeviceId;
        Publish(new ShowPopupSignal(LangResources.Messages.CopyDeviceIdMessage));
    }

    /// <summary>
    /// Tells the player that the nickname was changed and to what, and offers the way to the
    /// profile to choose another.
    /// </summary>
    private void OnNicknameCorrected(string oldValue, string newValue) => Publish(
        new ShowDialogSignal(string.Format(LangResources.MainMenu.NicknameCorrected, oldValue, newValue)).Warning()
            .OnOk()
            .On(LangResources.MainMenu.Change, () => _optionsController.ShowAndOpenClickableItem(false, OptionsItemType.UserProfile)));

    /// <summary>
    /// Only the two password requests need an answer on the screen here. Successes of other types
    /// pass without effect.
    /// </summary>
    private void OnActionSucceeded(pMessage.Types.Type type)
    {
        if (type == pMessage.Types.Type.ChangePasswordAction)
        {
            // The typed passwords' window model is reset before the dialog, whose OK button
            // refreshes the options.
            _optionsController.ResetMultipleInputWindowViewModel();
            _spinnerController.Close(WaitingType.Connecting, type);
            Publish(new ShowDialogSignal(
                LangResources.ActionErrors.SuccessfulChangePasswordMessage, LangResources.ActionErrors.SuccessfulChangePasswordLabel)
                .OnOk(_optionsController.Refresh));
        }
        else if (type == pMessage.Types.Type.ResetPasswordAction)
        {
            // Closes the spinner that was shown with priority None after the reset request. Login
            // waits for OK, as the player has to read the e-mail first.
            _spinnerController.Close(SpinnerPriority.None);
            Publish(new ShowDialogSignal(LangResources.MainMenu.CheckEmailMessage, LangResources.MainMenu.CheckEmailLabel).OnOk(Login));
        }
    }
}
