/*
 * Leads the application from its start to its end. The constructor subscribes to engine and
 * session events and starts the configuration download; the initial result leads, once the terms
 * of service are accepted, to the queued loading. That creates the application manager a single
 * time, sets the texture pack and starts the session, in debug builds after a choice of server.
 * The manager is null until then, and the event handlers, which may run earlier, allow for that.
 * Quitting, a closed window and a lost game state each end the session on a path of their own.
 */
using GameEngine.Injection;
using GameEngine.Input;
using GameEngine.Loop;
using Shared.ProblemReport;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.DI;
using Voxmoor.Model.ApplicationSettings;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Network;
using Voxmoor.Service.Options;
using Voxmoor.Service.Tools;
using Voxmoor.Tools.Performance;
using Voxmoor.Tools.Plugins;
using Voxmoor.View.SelectServer;
using Zorv.Signal;
using Zorv.Tools;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor;

/// <summary>
/// The application's root, made when the main container is complete. It waits for the game configuration, starts the session,
/// and passes on what the system tells about the window.
/// </summary>
public sealed class MainApplication
{
    /// <summary>
    /// How long QuitApplication waits after asking for the logout; it then closes the session
    /// whether or not an answer has come.
    /// </summary>
    private static readonly TimeSpan LogoutPatience = TimeSpan.FromSeconds(2);

    private readonly IAccount _account;
    private readonly IGenericFactory<IApplicationManager> _applicationManagerFactory;
    private readonly IGameConfigurationService _gameConfigurationService;
    private readonly IOptionsService _optionsService;
    private readonly IProcessActionService _processActionService;
    private readonly IToolsService _toolsService;
    private readonly ILocalizationService _localizationService;
    private readonly InstallerInitializationPhase _appInitialization;
    private readonly MySignals _signals;
    private readonly LazyInject<ITermsOfServiceFancyDialogController> _termsOfServiceDialogController;
    private readonly IProblemReportSender _problemReportSender;
    private readonly LazyInject<SelectServerView> _selectServerView;

    /// <summary>
    /// Null until CreateApplicationManager succeeds, then kept. QueueLoading also reads null as
    /// "not loaded yet".
    /// </summary>
    private IApplicationManager? _applicationManager;

    /// <summary>Whether the screen could go dark when the window lost the focus; none before it ever did.</summary>
    private bool? _savedSleep;

    public MainApplication(
        IAccount account, IGenericFactory<IApplicationManager> applicationManagerFactory,
        IGameConfigurationService gameConfigurationService, IOptionsService optionsService, IProcessActionService processActionService,
        IToolsService toolsService, ILocalizationService localizationService, InstallerInitializationPhase appInitialization,
        MySignals signals, LazyInject<ITermsOfServiceFancyDialogController> termsOfServiceDialogController,
        IProblemReportSender problemReportSender, IEngineEventService engineEventService, LazyInject<SelectServerView> selectServerView)
    {
        _account = account;
        _applicationManagerFactory = applicationManagerFactory;
        _gameConfigurationService = gameConfigurationService;
        _optionsService = optionsService;
        _processActionService = processActionService;
        _toolsService = toolsService;
        _localizationService = localizationService;
        _appInitialization = appInitialization;
        _signals = signals;
        _termsOfServiceDialogController = termsOfServiceDialogController;
        _problemReportSender = problemReportSender;
        _selectServerView = selectServerView;

        // Handed to the main queue instead of being handled inside the event's own call.
        _processActionService.RequiredGameStateProblem += () => Tasks.Root.ExecInMain(OnRequiredGameStateProblem);
        engineEventService.ApplicationPause += OnPause;
        engineEventService.ApplicationQuit += OnEngineQuit;
        engineEventService.Update += OnFrame;
        ConfigureBadWordFilter();
        // Subscribed before the download starts, so the result can't arrive unheard.
        _gameConfigurationService.ConfigurationObtained += OnConfigurationObtained;
        // What another server handed out, its maintenance and its season, would stay for good.
        if (Constants.ConfigServerURL.Length == 0 && Constants.CachedGameConfig is { Exists: true } cached)
            cached.Delete();
        _gameConfigurationService.DownloadConfiguration();
        AnalyticsWrapper.StartSession();
        engineEventService.ApplicationFocus += OnFocus;
        ReporterManager.InstantiateOrEnableTemplate();
    }

    /// <summary>Its lists are part of the program, so there is nothing to wait for.</summary>
    private static void ConfigureBadWordFilter()
    {
        Log.Info(static () => "The bad-word filter is ready");
        BadWordFilter.SimpleCheck = LanguageTools.LocalePrefix is "zh" or "ja" or "ko" or "th";
        BadWordFilter.Mode = BadWordFilter.ReplaceMode.LeetSpeak;
    }

    /// <summary>
    /// Runs for each configuration that arrives. The steps before the check refresh what depends on
    /// it; only the initial one goes on to load, so a later download doesn't start a second
    /// session.
    /// </summary>
    private void OnConfigurationObtained(bool initialDownloadedConfiguration)
    {
        RestorePlayedMode();
        _localizationService.MergeDynamicLocalization(_gameConfigurationService.GetDynamicLocalization());
        // Automatic problem reports are sent only while the server asks for no update of the
        // client.
        _problemReportSender.AutoReportsEnabled = _gameConfigurationService.Server.UpdateUrgency == ClientUpdateUrgency.None;
        if (!initialDownloadedConfiguration)
            return;
        if (Prefs.TermsOfServiceAccepted.Value)
        {
            ResumeLoading();
            return;
        }

        // Accepting stores the answer before loading resumes, so the next start skips the dialog.
        // The last callback quits instead.
        _termsOfServiceDialogController.Value.Show(LangResources.Windows.TermsOfServiceDescription, () =>
        {
            Prefs.TermsOfServiceAccepted.Value = true;
            ResumeLoading();
        }, QuitApplication);
    }

    private void RestorePlayedMode()
    {
        var id = Prefs.LastPlayedGameConfigurationMode.Value;
        // int.MinValue means that no mode is stored; any other number, 0 included, is taken as an
        // id. Without a stored one, the first mode that isn't a container is used, and if there is
        // none, nothing is set.
        if (id != int.MinValue)
            _gameConfigurationService.SetLastPlayedMode(id);
        else if (_gameConfigurationService.GetFirstNonContainerMode() is { } first)
            _gameConfigurationService.SetLastPlayedMode(first);
    }

    private void ResumeLoading() => FrameProfiler.Invoke(QueueLoading, static () => "resume loading", null);

    /// <summary>Everything goes through one queue, so it happens in this order, with frames between.</summary>
    private void QueueLoading()
    {
        // Once the manager exists, a further run skips this part and only sets the texture pack
        // and starts the session again.
        if (_applicationManager == null)
        {
            _appInitialization.ResumeLoading();
            Tasks.NonCancellable.ExecInMain(CreateApplicationManager);
        }

        // Queued behind the creation, so the manager is there when the session starts.
        Tasks.NonCancellable.ExecInMain(() =>
        {
            // Only queued here, while the texture pack is set by a direct call, so the pack is in
            // place before the session starts.
            Tasks.Root.ExecInMain(StartSession);
            InitializeTexturePack();
        });
    }

    private void CreateApplicationManager()
    {
        try
        {
            _applicationManager = _applicationManagerFactory.Create();
        }
        catch (Exception e)
        {
            // The field stays null after a failure, so a later Connect starts no session.
            InstallerInitializationPhase.Fail(e);
            return;
        }

        _applicationManager.QuitApplication += QuitApplication;
        // The running session is closed before the choice is shown; the next one starts from
        // OnServerSelected.
        _applicationManager.SelectServer += () =>
        {
            _processActionService.CloseSession(false);
            SelectServer();
            ReporterManager.InstantiateOrEnableTemplate();
        };
    }

    private void StartSession()
    {
        // Debug builds outside the test mode ask for a server first; the others connect at once.
        if (DeviceInfo.IsDebugBuild && !App.IsTestMode)
            SelectServer();
        else
            Connect();
    }

    /// <summary>Runs again when another server was chosen, and the frame rate may have changed with it.</summary>
    private void Connect()
    {
        Application.TargetFrameRate = ApplicationSettings.TargetFrameRate;
        _applicationManager?.StartSession();
    }

    private void SelectServer()
    {
        // This method can run many times. Removing the handler first, which does nothing if it
        // isn't there, keeps one subscription; otherwise the second choice would call
        // OnServerSelected twice.
        _selectServerView.Value.ServerSelectionCompleted -= OnServerSelected;
        _selectServerView.Value.ServerSelectionCompleted += OnServerSelected;
        _selectServerView.Value.Show();
    }

    private void OnServerSelected()
    {
        // The login is dropped before Connect is queued, so it isn't carried over to the chosen
        // server.
        if (_account.IsLoggedIn)
            _account.ClearSession();
        Tasks.Root.ExecInMain(Connect);
    }

    private void InitializeTexturePack()
    {
        // TryParse ignores case but also accepts any number that fits, so IsDefined is needed to
        // turn away numbers without a member. An empty or unknown name restores the usual pack.
        if (Enum.TryParse<TexturePack>(_gameConfigurationService.Configuration.SeasonalResourcesName, true, out var pack) && Enum.IsDefined(pack))
            _optionsService.SetSeasonalTexturePack(pack);
        else
            _optionsService.RestoreTexturePack();
    }

    /// <summary>The client no longer knows where the session stands: what runs ends, and the menu connects anew.</summary>
    private void OnRequiredGameStateProblem()
    {
        Log.Error("RequiredGameStateProblem");
        // Must come first: ending the game puts new tasks into the same queues.
        Tasks.Clear();
        _processActionService.CloseSession(false);
        // Told only after the session is closed; without a manager there is nothing to bring back
        // to the menu.
        _applicationManager?.ProcessRequiredGameStateProblem();
    }

    private void OnPause(bool isPaused)
    {
        Loggers.Important.Info(() => $"Application pause: {isPaused}");
        _applicationManager?.ProcessApplicationPause(isPaused);
    }

    private void OnFocus(bool isFocused)
    {
        // True while the window has the focus and false after an orderly end, so a true found at
        // the next start means that the last run broke off.
        Prefs.IsApplicationStarted.Value = isFocused;
        _signals.Publish(AppFocusChangedSignal.Get(isFocused));
        // In the editor the flag and the signal still follow the focus, but reconnecting and the
        // screen's sleep are left as they are.
        if (DeviceInfo.IsEditor)
            return;
        Loggers.Important.Info(() => $"Application focus: {isFocused}");
        // Automatic reconnecting is allowed only while the window has the focus.
        _processActionService.SetIsAutomaticReconnectAllowed(isFocused);
        if (!isFocused)
        {
            // Read before it is overwritten, so that the returning focus can restore the game's
            // own choice. In between, the system may darken the screen.
            _savedSleep = Application.AllowScreenSleep;
            Application.AllowScreenSleep = true;
        }
        else if (_savedSleep is { } saved)
        {
            Application.AllowScreenSleep = saved;
        }
    }

    private void OnFrame()
    {
        // Checked in each frame. Being online is tested first, so input while offline isn't
        // reported as activity.
        if (_processActionService.IsOnline && (Keyboard.AnyPressed || Mouse.AnyPressed || Touches.All.Count > 0))
            _processActionService.UserActivity();
    }

    private void OnEngineQuit()
    {
        // A window that is closed doesn't lose the focus first, and the next start would take that for a crash.
        Prefs.IsApplicationStarted.Value = false;
        Tasks.Clear();
        // No logout and no waiting here, unlike in QuitApplication: the engine is already closing.
        if (_processActionService.IsOnline)
            _processActionService.CloseSession(false);
        Tasks.Terminate();
    }

    /// <summary>
    /// Returns void because it serves as an event handler and a dialog callback, so callers can
    /// neither await it nor catch what it throws after the wait.
    /// </summary>
    private async void QuitApplication()
    {
        // Both the account and the application state must be logged in; otherwise the wait is
        // skipped and the game quits at once.
        if (_account.IsLoggedIn && _toolsService.AppStateManager.IsLoggedIn)
        {
            _processActionService.LogoutAction();
            // Awaiting instead of blocking leaves the thread free, so the logout can go out before
            // the session is closed.
            await Task.Delay(LogoutPatience);
        }

        _processActionService.CloseSession(false);
        // Cleared before App.Quit, so the next start doesn't take this end for a crash.
        Prefs.IsApplicationStarted.Value = false;
        App.Quit();
    }
}
