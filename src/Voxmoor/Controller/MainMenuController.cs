/*
 * Shows the main menu, keeps its money, badges and cards up to date, and passes the player's
 * choices on as events. Init wires the view and builds the carousel once the view exists; ShowView
 * then does the work of each new showing and raises Shown. Account, notification, language and
 * fest updates arrive on their own and change the view or the state shared with the carousel, such
 * as _panelMoved and _fest.
 */
using Testables.Interface;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.LatestUpdate.Navigation;
using Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;
using Voxmoor.View.MainMenu.MainMenuView;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.Controller;

/// <summary>
/// Drives the main menu. It starts nothing by itself: what the player chooses goes to the application manager as an event.
/// The carousel of modes lies in MainMenuController.Carousel.cs.
/// </summary>
public sealed partial class MainMenuController : ViewController<IMainMenuView>, IMainMenuController
{
    private readonly IAccount _account;
    private readonly IGameConfigurationService _gameConfigurationService;
    private readonly IGenericFactory<IGameModeListItem> _gameModeItemFactory;
    private readonly IOptions _options;
    private readonly ISpinnerController _spinnerController;
    private readonly IRedDotNotificationService _redDotNotificationService;
    private readonly IProcessActionService _processActionService;
    private readonly IViewStack _viewStack;

    private bool _wasLatestUpdateWindowShown;
    /// <summary>
    /// Set when the player goes to a map with the menu still in the stack. IsShown alone can't tell
    /// that case from a repeated call, so ShowView checks both.
    /// </summary>
    private bool _wasLeft;

    public MainMenuController(
        IAccount account, IGameConfigurationService gameConfigurationService, IGenericFactory<IGameModeListItem> gameModeItemFactory,
        IOptions options, ISpinnerController spinnerController, IRedDotNotificationService redDotNotificationService,
        IProcessActionService processActionService, IViewStack viewStack)
    {
        _account = account;
        _gameConfigurationService = gameConfigurationService;
        _gameModeItemFactory = gameModeItemFactory;
        _options = options;
        _spinnerController = spinnerController;
        _redDotNotificationService = redDotNotificationService;
        _processActionService = processActionService;
        _viewStack = viewStack;
        _account.Updated += AccountOnUpdated;
        // Skipped while the menu is hidden, because ShowView asks for the badge itself.
        _redDotNotificationService.NotificationDataUpdated += () =>
        {
            if (IsShown)
                UpdateClansBadge();
        };
    }

    public event Action<GameConfigurationMode>? GameConfigurationModeSelected;
    public event Action<MainMenuActionType>? MainMenuButtonClicked;
    public event Action? SelectServer;
    public event Action? Shown;
    public event Action<long>? LeaderboardClicked;

    public override void ShowView()
    {
        // A second call during the same showing does nothing, so the signals, the centering and
        // Shown aren't repeated. After MarkAsLeft the whole sequence runs again, even if the menu
        // still counts as shown.
        if (IsShown && !_wasLeft)
            return;
        _wasLeft = false;
        base.ShowView();
        Publish(new ShowRateUsSignal());
        _gameConfigurationService.ResetSkipMainMenu();
        View.UpdateMoney(_account.Money);
        _spinnerController.Close(SpinnerPriority.None);
        // Runs up to its first wait before returning, so a missing selection is already filled in
        // when OnShown raises Shown and subscribers can read SelectedItem.
        CenterSelectedItem();
        OnShown();
        ShowDebugVersion();
        UpdateClansBadge();
        // The news window opens only in this edition, after an update, and at most once in the
        // life of this controller, however often the menu returns.
        if (!Constants.IsVoxmoorForge || !_options.GameUpdated || _wasLatestUpdateWindowShown)
            return;
        _wasLatestUpdateWindowShown = true;
        Publish(new ShowWhatIsNewSignal());
    }

    public void MarkAsLeft() => _wasLeft = true;

    public void CloseToChangeServer()
    {
        Log.Info(static () => "MainMenuController - CloseToChangeServer");
        // Raised before the close, so subscribers run while the menu is still in place.
        SelectServer?.Invoke();
        CloseView();
    }

    public void CloseViewStackUntilVisible()
    {
        // While the game starts there is no menu yet.
        if (_viewStack.Has(View.GetType()))
            _viewStack.CloseOtherToMakeVisible(View);
    }

    public void EnableDailyBonusAvailableBadge(bool isEnabled) => View.EnableDailyBonusAvailableBadge(isEnabled);

    public void SetFriendshipButtonNotificationState(bool isEnabled) => View.SetFriendshipButtonNotificationState(isEnabled);

    public void Update() => View.UpdateInfo();

    public void UpdateChangeServerButton() => View.UpdateChangeServerButton();

    public void ProcessTaskRewardedEvent(pTaskRewardedEvent e)
    {
        // Only a reward for a sponsored video plays the coin animation, and only if the menu is
        // there to show it.
        if (IsShown && e.TaskType == pPayableTaskType.SponsoredVideo)
            View.StartAnimationCoinsReward(e.Currency.ToCurrencyType());
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<LanguageChangedSignal>(_ =>
        {
            // Cards hold localized text of their own and have to be told. Those made later, on
            // opening or leaving a group, aren't in AllItems yet.
            foreach (var item in AllItems())
                item.UpdateLocalization();
        });
        // Only stored here; cards receive the fest when MakeItems creates them.
        Subscribe<FestUpdatedSignal>(signal => _fest = signal.Fest);
    }

    protected override void Init(IMainMenuView view)
    {
        base.Init(view);
        view.ButtonClicked += ViewOnButtonClicked;
        view.NewLanguageSelected += code => Publish(new ChangeLanguageSignal(code));
        view.Initialize();
        view.Ready += () => SetItemsSize((int)view.List.Panel.Height);
        view.Change += height =>
        {
            // Resizing also moves the cards, so the selected one has to be centered again
            // afterwards.
            SetItemsSize(height);
            CenterOnSelected();
        };
        // Only a flag is set, however often the list moves; the scaling is done once in the next
        // frame.
        view.List.Panel.ClipMoved += _ => _panelMoved = true;
        view.LoadSeasonalResources(_gameConfigurationService.Configuration.SeasonalResourcesName ?? "");
        BuildCarousel();
        // Attached last, when the cards it scales have been built.
        view.OnEngineFrameUpdate += ScaleItems;
    }

    /// <summary>
    /// Escape doesn't close the menu. It asks first, and the quit signal is sent only on OK.
    /// </summary>
    protected override void OnEscapePressed() => Publish(
        new ShowDialogSignal(LangResources.MainMenu.ExitConfirmation, LangResources.MainMenu.Quit)
            .OnOk(() => Publish(new AppQuitSignal()))
            .OnCancel());

    private void OnShown()
    {
        View.SetFriendshipButtonNotificationState(SharedLoggedInContext.Instance.Friends.HasUnread());
        Shown?.Invoke();
    }

    private void ViewOnButtonClicked(MainMenuActionType action)
    {
        AnalyticsWrapper.LogEventWithParameters("MainMenuView", ("button", action.ToString()));
        // Back stays within the carousel and does nothing on the first level; every other button
        // is left to subscribers of MainMenuButtonClicked.
        if (action == MainMenuActionType.Back)
            DecrementNestedLevel();
        else
            MainMenuButtonClicked?.Invoke(action);
    }

    private void AccountOnUpdated()
    {
        View.UpdateMoney(_account.Money);
        // Makes ScaleItems work through the cards again in the next frame, though the list itself
        // hasn't moved.
        _panelMoved = true;
        View.EnableDailyBonusAvailableBadge(_account.BonusAvailable);
    }

    private void ShowDebugVersion()
    {
        if (!DeviceInfo.IsDebugBuild)
            return;
        var label = View.VersionLabel;
        // Needed for the bracketed tags in the text to act as formatting.
        label.SupportsMarkup = true;
        label.Text = $"[b]{Constants.ClientVersion}|[ff9900]{Constants.ClientBuildNumber}[-][/b] " +
                     $"[99ff00]{Tools.Tools.GetBuildInfo()} [{_gameConfigurationService.Server}][-]";
    }

    private async void UpdateClansBadge()
    {
        // Clan news comes from an online request, so offline the badge is switched off without
        // asking.
        if (!_processActionService.IsOnline)
        {
            View.SetClansNotificationActive(false);
            return;
        }

        try
        {
            var hasNews = await _redDotNotificationService.HasAnyClanNotification();
            // Checked after the wait, in which the menu may have closed.
            if (IsShown)
            {
                // Clan news lights the badge regardless of settings; unread chat messages do so
                // only if the player has chat notifications enabled.
                View.SetClansNotificationActive(hasNews ||
                    Prefs.ClanChatNotificationsEnabled.Value && _redDotNotificationService.HasUnreadChatMessages());
            }
        }
        catch (OperationCanceledException)
        {
            // The next update asks again.
        }
    }
}
