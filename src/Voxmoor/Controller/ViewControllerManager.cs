/*
 * Gives the game one place from which to open, close and query the windows around the main menu.
 * The main menu and the progress bar are handed in; the controllers for the daily bonus, options,
 * online help and owned rooms are resolved from the container on first use and then kept. A null
 * field therefore means that the window was never needed, and queries read the fields so as not to
 * create anything. Signals cover the rest: the state of the daily quests window, the start of a
 * game, the first list of friends and the switches that lead to the debug password.
 */
using GameEngine.Injection;
using GameEngine.Timing;
using Service.PushMessaging;
using Voxmoor.Controller.Clans;
using Voxmoor.Controller.OnlineHelp;
using Voxmoor.Controller.OwnedRooms;
using Voxmoor.Controller.ProgressBar;
using Voxmoor.Controller.Shared.Options;
using Voxmoor.Controller.Shared.Windows.DailyBonusWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.DailyQuests.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Friendship.Model;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Zorv.Controller;

namespace Voxmoor.Controller;

public sealed class ViewControllerManager : BaseController, IViewControllerManager
{
    // After how many quick switches the frame-rate display asks for the password of the debug mode.
    private const int TogglesForDebugMode = 6;
    /// <summary>
    /// Two switches belong to the same run only if they are less than this apart; a gap of exactly
    /// 0.5 starts a new run.
    /// </summary>
    private const float LongestPause = 0.5f;

    private readonly IClanManager _clanManager;
    private readonly Container _container;
    private readonly IPushMessagingService _pushMessagingService;
    private readonly IToolsService _toolsService;

    private IDailyBonusDialogController? _dailyBonusDialogController;
    private IOptionsController? _optionsController;
    private IOnlineHelpController? _onlineHelpController;
    private IOwnedRoomsController? _ownedRoomsController;
    private int _fpsPressedCounter;
    /// <summary>
    /// Starts one full pause before zero, so that even a switch at time 0 begins a run: 0 - (-0.5)
    /// reaches the limit and the count becomes 1.
    /// </summary>
    private float _lastTimeToEnableFPSPressed = -LongestPause;
    /// <summary>
    /// True while the next list of friends counts as the first one; a change of server sets it
    /// again.
    /// </summary>
    private bool _initialFriendListUpdate = true;
    /// <summary>
    /// No controller for the daily quests is held here, so this flag follows the signals for
    /// showing and closing.
    /// </summary>
    private bool _isShownDailyQuestsWindow;

    public ViewControllerManager(
        IMainMenuController mainMenuController, IPushMessagingService pushMessagingService, IToolsService toolsService,
        IProgressBarController progressBarController, IGameConfigurationService gameConfigurationService,
        IClanManager clanManager, Container container)
    {
        MainMenuController = mainMenuController;
        _pushMessagingService = pushMessagingService;
        _toolsService = toolsService;
        ProgressBarController = progressBarController;
        _clanManager = clanManager;
        _container = container;
        ProgressBarController.InitializeSeasonalResources(gameConfigurationService.Configuration.SeasonalResourcesName ?? "");
    }

    public event Action<ClaimState>? ClaimButtonClicked;
    public event Action<StartGameParams>? StartGameSelected;

    public IMainMenuController MainMenuController { get; }

    public IProgressBarController ProgressBarController { get; }

    /// <summary>
    /// Lets callers ask first, as reading DailyBonusDialogController would create the controller.
    /// </summary>
    public bool DailyBonusWindowControllerInitialized => _dailyBonusDialogController != null;

    public IDailyBonusDialogController DailyBonusDialogController
    {
        get
        {
            if (_dailyBonusDialogController != null)
                return _dailyBonusDialogController;
            _dailyBonusDialogController = _container.Resolve<IDailyBonusDialogController>();
            // Attached only on creation, so each click is passed on once. The lambda reads
            // ClaimButtonClicked at the time of the click and so reaches subscribers that came
            // later.
            _dailyBonusDialogController.ClaimButtonClicked += state => ClaimButtonClicked?.Invoke(state);
            return _dailyBonusDialogController;
        }
    }

    /// <summary>
    /// Tests the fields and not the properties: a controller that was never resolved can't be
    /// showing, and asking must not build it.
    /// </summary>
    public bool IsDisplayingConnectionRequiringView =>
        _optionsController is { IsShown: true } || _clanManager.IsShown || _dailyBonusDialogController is { IsShown: true } ||
        _isShownDailyQuestsWindow;

    private IOptionsController OptionsController => _optionsController ??= _container.Resolve<IOptionsController>();
    private IOwnedRoomsController OwnedRoomsController => _ownedRoomsController ??= _container.Resolve<IOwnedRoomsController>();

    public void CloseOtherViewsUntilMainMenuIsVisible()
    {
        MainMenuController.CloseViewStackUntilVisible();
        // Cleared directly, so that the answer of IsDisplayingConnectionRequiringView doesn't have
        // to wait for the closing signal.
        _isShownDailyQuestsWindow = false;
    }

    public void CloseMainMenuToChangeServer()
    {
        MainMenuController.CloseToChangeServer();
        // The list of friends that comes after the change may again open the sender of a push
        // message.
        _initialFriendListUpdate = true;
    }

    public void CloseProgressBar() => ProgressBarController.CloseView();

    /// <summary>
    /// Goes through the field on purpose: if the owned rooms were never opened, nothing happens.
    /// </summary>
    public void ProcessOwnedRoomNotAccessible() => _ownedRoomsController?.ShowViewAndRequestRooms();

    public void ShowDailyBonusWindow(bool rewardedAdsReady) => DailyBonusDialogController.Show(true, rewardedAdsReady);

    public void ShowOnlineHelp() => (_onlineHelpController ??= _container.Resolve<IOnlineHelpController>()).ShowView();

    public void ShowOptionsWindow(bool inGame) => OptionsController.Show(inGame);

    public void ShowOptionsWindowAndHighlightItem(OptionsItemType itemType, bool inGame) =>
        OptionsController.ShowAndHighlightItem(itemType, inGame);

    public void ShowOwnedRoomsViewAndHighlightRoom(long roomId)
    {
        // The id is handed over before the menu item is selected, so the controller already knows
        // it when the selection takes effect.
        OwnedRoomsController.SetRoomIdToHighlightInOwnMaps(roomId);
        MainMenuController.SelectOwnedRoomsItem();
    }

    public void ShowOwnedRoomsWindow(bool saveViewCurrentState)
    {
        var state = _toolsService.AppStateManager;
        // The order of the cases matters. Without a login and off the map the main menu comes
        // instead; a window that is already shown stays untouched; the last state is restored only
        // on request and if the controller exists, since a new one has no state to return to.
        if (!state.IsLoggedIn && !state.IsOnMap)
            MainMenuController.ShowView();
        else if (_ownedRoomsController is { IsShown: true })
            return;
        else if (saveViewCurrentState && _ownedRoomsController != null)
            _ownedRoomsController.ShowLastStateAndRefreshLikes();
        else
            OwnedRoomsController.ShowView();
    }

    public void ShowProgressBarWithLabel(string label)
    {
        // The title goes first, so that the bar doesn't appear with the label of an earlier use.
        ProgressBarController.SetTitle(label);
        ProgressBarController.Show();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<FriendListUpdatedSignal>(_ => ShowSenderOfPushMessage());
        Subscribe<ShowDailyQuestsSignal>(_ => _isShownDailyQuestsWindow = true);
        Subscribe<DailyQuestsOnClosedSignal>(_ => _isShownDailyQuestsWindow = false);
        Subscribe<StartGameSignal>(signal => StartGameSelected?.Invoke(new StartGameParams(signal.GameType, long.MinValue)));
        Subscribe<ChangeEnableFPSSignal>(_ => CountToggle());
    }

    /// <summary>The first list of friends after the start opens the friend whose message led here.</summary>
    private void ShowSenderOfPushMessage()
    {
        if (!_initialFriendListUpdate)
            return;
        // Cleared before the sender is looked up, so later lists open nothing, even if this one
        // found no message.
        _initialFriendListUpdate = false;
        // Only a positive id counts as a sender; with 0 or less no window opens.
        if (_pushMessagingService.GetSenderId() is var sender and > 0)
            Publish(new ShowFriendsViewSignal(sender));
    }

    private void CountToggle()
    {
        // Switches made on the map neither count nor break a run.
        if (_toolsService.AppStateManager.PlayerOnMap)
            return;
        var now = FrameTime.Time;
        // Switches at 10.0, 10.3 and 10.6 count 1, 2, 3, as only the gap to the previous one
        // matters; the next at 11.2 comes 0.6 later and starts again at 1.
        _fpsPressedCounter = now - _lastTimeToEnableFPSPressed >= LongestPause ? 1 : _fpsPressedCounter + 1;
        _lastTimeToEnableFPSPressed = now;
        if (_fpsPressedCounter < TogglesForDebugMode)
            return;
        // The next prompt takes a full run of six switches again.
        _fpsPressedCounter = 0;
        // Removing before adding keeps a single subscription when the prompt is opened again
        // before any update has come.
        DeviceInfo.OnDebugBuildUpdated -= OnDebugBuildUpdated;
        DeviceInfo.OnDebugBuildUpdated += OnDebugBuildUpdated;
        // Both answers go to DeviceInfo; whether the debug mode changed is learned only through
        // OnDebugBuildUpdated.
        Publish(new ShowInputDialogSignal(LangResources.ParentalControl.EnterYourPassword, "Password")
            .OnOk(text => DeviceInfo.UpdatePassword(text))
            .OnCancel(_ => DeviceInfo.UpdatePassword(""))
            .Input(password: true));
    }

    private void OnDebugBuildUpdated()
    {
        // Serves one update per prompt, then detaches from the static event, which would otherwise
        // keep this manager alive.
        DeviceInfo.OnDebugBuildUpdated -= OnDebugBuildUpdated;
        MainMenuController.UpdateChangeServerButton();
        // The button is refreshed after every such update, but the menu closes for a change of
        // server only if the debug mode is now on.
        if (DeviceInfo.IsDebugBuild)
            CloseMainMenuToChangeServer();
    }
}
