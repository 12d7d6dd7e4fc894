/*
 * Wires the session, the account, the menu, the ads and the application state together, so that
 * their events and signals reach the handlers of ApplicationManager. The constructor stores the
 * services, then subscribes to windows and server events, and then leads on from the logo; the
 * subscriptions use the stored services, so this order matters. InitSignals adds the signals
 * through which other views ask for a teleport, a game or a return to the menu. The nullable
 * fields describe the present stage: which game is running, which start is waiting, and how the
 * last game ended.
 */
using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Ads;
using Voxmoor.Controller.Account;
using Voxmoor.Controller.MultipleInputWindow;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Controller.Shared.Windows.ReportProblemWindow;
using Voxmoor.Model.Common;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.CrashWatcher;
using Voxmoor.Service.Network;
using Voxmoor.Service.Notification;
using Voxmoor.Service.Options;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.LatestUpdate.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Game;
using Zorv.Controller;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.Controller.Game;

/// <summary>
/// Where the server's answers about the session turn into what the player sees. It owns the game of the joined map, and the
/// containers of the account and the map.
/// </summary>
public sealed partial class ApplicationManager : BaseController, IApplicationManager
{
    /// <summary>Stands for a missing room or friend.</summary>
    private const long None = long.MinValue;

    private static readonly Log ConfLog = LogGroup.Conf.GetLogger();

    /// <summary>
    /// The services are set once in the constructor. The handlers read them later, when an event or
    /// signal arrives.
    /// </summary>
    private readonly IAccount _account;
    private readonly IAccountController _accountController;
    private readonly IAdsManager _adsManager;
    private readonly ICrashWatcherService _crashWatcherService;
    private readonly IGameConfigurationService _gameConfigurationService;
    private readonly IGenericFactory<IGameProcessController> _gameProcessControllerFactory;
    private readonly IGenericFactory<IGameView> _gameViewFactory;
    private readonly LazyInject<IMultipleInputDialogController> _multipleInputDialogController;
    private readonly SharedMapContext.Factory _mapContextFactory;
    private readonly IOptionsService _optionsService;
    private readonly IProcessActionService _processActionService;
    private readonly ISpinnerController _spinnerController;
    private readonly IToolsService _toolsService;
    private readonly IViewControllerManager _viewControllerManager;
    private readonly SharedLoggedInContext.Factory _loggedInFactory;
    private readonly IReportProblemDialogController _reportProblemDialogController;
    private readonly IGameInitializerFactory _gameInitializerFactory;
    private readonly IServerNotificationListenerService _serverNotificationListenerService;

    private SharedMapContext? _mapContext;
    private SharedLoggedInContext? _loggedInContext;
    /// <summary>
    /// Null means that no map is joined. StartAchievementGame, TeleportToUser and
    /// EnsureLoggedInAndExecute choose between their menu and in-game behaviour by this field, so
    /// it must be cleared when the game ends.
    /// </summary>
    private IGameProcessController? _gameProcessController;
    private IGameView? _gameView;

    /// <summary>A game on another server, to be started after the login there.</summary>
    private Couple<GameConfigurationMode, Action>? _callbackAfterReconnectToOtherServer;

    /// <summary>What the player asked to play.</summary>
    private StartGameParams? _startGameParams;

    /// <summary>How the last game ended, and what comes next.</summary>
    private QuitGameParams? _quitGameParams;

    /// <summary>The server has sent the client away: the menu must not connect again by itself.</summary>
    private bool _staysOffline;

    /// <summary>
    /// True from the moment EnsureLoggedInAndExecute is called until its wait has ended or failed.
    /// It is one flag for all such calls, so with two overlapping waits the first to finish clears
    /// it for both.
    /// </summary>
    private bool _isWaitingToShowConnectionRequiringView;
    /// <summary>
    /// Taken from the mode of the game being started. After is the value until the first start, and
    /// again whenever a started room has no mode.
    /// </summary>
    private MapjoinAdType _mapjoinAd = MapjoinAdType.After;
    private ChildTask? _dailyBonusTask;

    /// <summary>
    /// The services arrive through injection. processEventService and viewStack are not stored in
    /// fields: the first is needed just for subscribing, the second for leaving the logo and for
    /// the problem report.
    /// </summary>
    public ApplicationManager(
        IGenericFactory<IGameProcessController> gameProcessControllerFactory, IOptionsService optionsService,
        IViewControllerManager viewControllerManager, IGameConfigurationService gameConfigurationService,
        IProcessEventService processEventService, IToolsService toolsService, ISpinnerController spinnerController,
        IAccount account, ICrashWatcherService crashWatcherService, IProcessActionService processActionService,
        IReportProblemDialogController reportProblemDialogController, IAccountController accountController,
        IAdsManager adsManager, IGameInitializerFactory gameInitializerFactory,
        IServerNotificationListenerService serverNotificationListenerService, SharedLoggedInContext.Factory loggedInFactory,
        IGenericFactory<IGameView> gameViewFactory, LazyInject<IMultipleInputDialogController> multipleInputDialogController,
        SharedMapContext.Factory mapContextFactory, IViewStack viewStack)
    {
        _gameProcessControllerFactory = gameProcessControllerFactory;
        _optionsService = optionsService;
        _viewControllerManager = viewControllerManager;
        _gameConfigurationService = gameConfigurationService;
        _toolsService = toolsService;
        _spinnerController = spinnerController;
        _account = account;
        _crashWatcherService = crashWatcherService;
        _processActionService = processActionService;
        _reportProblemDialogController = reportProblemDialogController;
        _accountController = accountController;
        _adsManager = adsManager;
        _gameInitializerFactory = gameInitializerFactory;
        _serverNotificationListenerService = serverNotificationListenerService;
        _loggedInFactory = loggedInFactory;
        _gameViewFactory = gameViewFactory;
        _multipleInputDialogController = multipleInputDialogController;
        _mapContextFactory = mapContextFactory;

        // From here on the assigned fields are needed: MainMenu goes through
        // _viewControllerManager, and State goes through _toolsService. Moving a subscription
        // above those assignments would fail with a null reference.
        SubscribeToWindows();
        SubscribeToServer(processEventService);
        // Comes after both subscriptions, so that events set off by leaving the logo already find
        // their handlers.
        LeadOnFromLogo(viewStack);
        // Passed as a function instead of a finished text, so the header can show the view stack
        // of the time when it is evaluated, not the one at start-up.
        ProblemReportData.AddHeader(() => $"ViewStack = {viewStack}");
        // A volume of exactly 0 is reported as off, and any other value as on.
        AnalyticsWrapper.LogEventWithParameters("MusicSoundVolume",
            ("music", Prefs.MusicVolume.Value == 0 ? "off" : "on"), ("sound", Prefs.SoundVolume.Value == 0 ? "off" : "on"));
    }

    public event Action? QuitApplication;
    /// <summary>
    /// Raised when the player asks in the main menu to select a server; the work is left to the
    /// subscriber.
    /// </summary>
    public event Action? SelectServer;

    public override Enum LoggerGroup => LogGroup.Important;

    /// <summary>
    /// Lets callers ask whether a map is joined without handing them the game controller.
    /// </summary>
    public bool HasGameProcessController => _gameProcessController != null;

    /// <summary>
    /// This property and the two below are looked up on every access instead of being kept, so they
    /// follow the service if it returns another object later. They cannot be used before the
    /// constructor has set the service behind them.
    /// </summary>
    private IApplicationStateManager State => _toolsService.AppStateManager;
    private IMainMenuController MainMenu => _viewControllerManager.MainMenuController;
    private GameConfigurationServer Server => _gameConfigurationService.Server;

    /// <summary>
    /// Each signal is unpacked here, so the handlers take plain values and can also be called
    /// directly.
    /// </summary>
    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<TeleportToUserSignal>(signal => TeleportToUser(signal.User));
        Subscribe<StartAchievementGameSignal>(signal => StartAchievementGame(signal.CategoryName));
        Subscribe<QuitToMainMenuSignal>(_ =>
        {
            // The session is closed before the menu is built, so the menu does not open on top of
            // the old one.
            _processActionService.CloseSession(false);
            QuitToMainMenu();
        });
        Subscribe<UpdateLaterClickedSignal>(_ => OnUpdateLaterClicked());
        Subscribe<AppQuitSignal>(_ => OnQuitApplication());
        Subscribe<ShowEmailRegistrationSignal>(signal => ShowEmailRegistrationWindow(signal.Model));
        // The choice of an owned room enters the start of a game here, and the handler ignores it
        // when the main menu has no selected item.
        Subscribe<StartOwnedRoomGameSignal>(signal => StartOwnedRoomGame(signal.Room));
    }

    /// <summary>
    /// Called once by the constructor. A second call would add the handlers again, and one click
    /// would then run its handler twice.
    /// </summary>
    private void SubscribeToWindows()
    {
        _account.DailyBonusDataChanged += AccountOnDailyBonusDataChanged;
        _accountController.CannotProceedLogin += EndSession;
        _accountController.EmailNotConfirmed += AccountControllerOnEmailNotConfirmed;
        _accountController.LoggedOutRemotely += StayOffline;
        _crashWatcherService.CrashDialogClosed += CrashWatcherServiceOnCrashDialogClosed;
        _viewControllerManager.StartGameSelected += ViewControllerManagerOnStartGameSelected;
        // This is where a mode picked in the menu enters Play. StartGameSelected above carries
        // ready parameters instead, and those may be null.
        MainMenu.GameConfigurationModeSelected += MainMenuControllerOnGameConfigurationModeSelected;
        MainMenu.MainMenuButtonClicked += MainMenuControllerOnMainMenuButtonClicked;
        MainMenu.Shown += MainMenuControllerOnShown;
        MainMenu.SelectServer += MainMenuControllerOnSelectServer;
        MainMenu.LeaderboardClicked += MainMenuControllerOnLeaderboardClicked;
        // This is the bar that StartGame shows while the join is under way, so a cancel can arrive
        // after the request has been sent.
        _viewControllerManager.ProgressBarController.CancelButtonClicked += ProgressBarControllerOnCancelButtonClicked;
        _viewControllerManager.ClaimButtonClicked += ViewControllerManagerOnClaimButtonClicked;
        // Raised by the service that sends the requests, not by the server's event service, which
        // is why it is subscribed here.
        _processActionService.SessionInterrupted += ProcessActionServiceOnSessionInterrupted;
        _spinnerController.Interrupted += SpinnerControllerOnInterrupted;
    }

    /// <summary>
    /// Attaches the handlers for the server's answers. Requests such as JoinMapAction return no
    /// result to their caller, so what happens next is decided in these handlers.
    /// </summary>
    private void SubscribeToServer(IProcessEventService events)
    {
        events.RestoreSessionSucceeded += ProcessEventServiceOnRestoreSessionSucceeded;
        events.RestoreSessionFailed += OnRestoreSessionFailed;
        events.SetupProtocolFailed += ProcessEventServiceOnSetupProtocolFailed;
        // Bound straight to the service, without a handler in between. The delegate takes the
        // object that the field holds now, so the field must be set already.
        events.SetupProtocolSucceeded += _processActionService.ProcessSetupProtocolSucceeded;
        events.LoginFailed += ProcessEventServiceOnLoginFailed;
        events.LoginSucceeded += ProcessEventServiceOnLoginSucceeded;
        events.RoomDataEvent += ProcessEventServiceOnRoomDataEvent;
        // The answer to a join that was refused, which can come long after StartGame has returned.
        events.JoinMapFailed += ProcessEventServiceOnJoinMapFailed;
        events.MapLeft += ProcessEventServiceOnMapLeft;
        events.ActionFailed += ProcessEventServiceOnActionFailed;
        events.RoomList += ProcessEventServiceOnRoomList;
        // MainMenu is evaluated here, once. The handler stays with this menu controller even if
        // the manager were to return another one later.
        events.TaskRewardedEvent += MainMenu.ProcessTaskRewardedEvent;
        // The dismissal of an ad and the changes of the application state do not come from the
        // server, but they too can decide how a game goes on.
        _adsManager.FullscreenAdDismissed += AdsManagerOnFullscreenAdDismissed;
        State.StateChanged += ApplicationStateManagerOnStateChanged;
    }
}
