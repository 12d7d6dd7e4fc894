/*
 * Runs the buttons at the top of the HUD, their drop-down list and the badges on both. Initialize
 * decides from the game's settings which entries are offered, and BuildDropDown turns _itemsModel
 * into pooled items. Badges of list entries are flags in _notifications, changed through
 * SetNotifications and put back after each rebuild; the clan badge is worked out separately from
 * the red dot service. Clicks on list entries and on the bosses button become signals here, while
 * other buttons are passed on through ButtonClick. Release detaches the callbacks from preferences
 * and service, which are not owned by this controller.
 */
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Achievements.Model;
using Voxmoor.Service;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.Friendship.Model;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.WayPoints.Navigation;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.HUD.TopButtons;
using Voxmoor.View.Shared.DropDown.DropDownItem;

namespace Voxmoor.Controller.Game.HUD.TopButtons;

public interface ITopButtonsController : IUIElementController, IReleasable
{
    /// <summary>A button that the HUD answers; those of the list are answered here.</summary>
    event Action<TopButtonsButtonType>? ButtonClick;

    event Action<bool>? DropDownStateChanged;

    /// <summary>
    /// The three backgrounds let other HUD parts hang below a group of buttons.
    /// </summary>
    Sprite ChatButtonsBackground { get; }
    Sprite HelpButtonsBackground { get; }
    Sprite MenuButtonsBackground { get; }

    void AddHudNotificationForButton(HudDropDownButtonType type);

    void RemoveHudNotificationForButton(HudDropDownButtonType type);

    void DisableAchievementsDropDownItem();

    void Initialize(IHUDInitializer hudSettings);

    void UpdateButtons();

    void SetScale(float scale);

    float GetLocalScaleX();
}

public sealed class TopButtonsController : BaseWidgetController<ITopButtonsWidget>, ITopButtonsController
{
    /// <summary>
    /// Category handed over with the signal that opens the bosses page.
    /// </summary>
    private const string BossesCategory = "bee_queen";

    /// <summary>
    /// Starts with friends because Init builds the list from it, whether or not Initialize has
    /// already run; Initialize then replaces the content.
    /// </summary>
    private readonly List<HudDropDownItem> _itemsModel = [Friends];
    private readonly IPoolableFactory<IHudDropDownItem> _dropDownItemFactory;
    private readonly IRedDotNotificationService _redDotService;
    private readonly IProcessActionService _actionService;
    /// <summary>
    /// One bit for each entry with a badge, so several can be lit at once. A bit may be set for an
    /// entry that is not in the list.
    /// </summary>
    private HudDropDownButtonType _notifications;
    /// <summary>
    /// Only stored by Initialize; the view hears of it in UpdateButtons.
    /// </summary>
    private bool _isChatAvailable;

    public TopButtonsController(IPoolableFactory<IHudDropDownItem> dropDownItemFactory, IRedDotNotificationService redDotService,
        IProcessActionService actionService) =>
        (_dropDownItemFactory, _redDotService, _actionService) = (dropDownItemFactory, redDotService, actionService);

    public event Action<TopButtonsButtonType>? ButtonClick;
    public event Action<bool>? DropDownStateChanged;

    public Sprite ChatButtonsBackground => View.ChatButtonsBackground;
    public Sprite HelpButtonsBackground => View.HelpButtonsBackground;
    public Sprite MenuButtonsBackground => View.MenuButtonsBackground;

    private static HudDropDownItem Friends => new("HUD/DropDown/Friends", LangResources.Friendship.Friends, HudDropDownButtonType.ShowFriendshipWindow);

    public void AddHudNotificationForButton(HudDropDownButtonType type)
    {
        // The view is touched only when the flag really changes, so repeated signals cost nothing.
        if (!_notifications.HasFlag(type))
            SetNotifications(_notifications | type);
    }

    public void RemoveHudNotificationForButton(HudDropDownButtonType type)
    {
        if (_notifications.HasFlag(type))
            SetNotifications(_notifications & ~type);
    }

    public void DisableAchievementsDropDownItem()
    {
        // Changes the model and then rebuilds, since items already shown do not follow the list.
        // The badge flags are left as they are.
        _itemsModel.RemoveAll(item => item.Type is HudDropDownButtonType.Achievements or HudDropDownButtonType.Bosses);
        BuildDropDown();
    }

    public void Initialize(IHUDInitializer hudSettings)
    {
        _isChatAvailable = hudSettings.IsChatAvailable;
        View.Initialize(hudSettings);
        // Removed first so that a second Initialize does not leave the handler subscribed twice;
        // removing one that is not there does nothing.
        _redDotService.NotificationDataUpdated -= RefreshClansBadge;
        if (hudSettings.IsClanButtonActive)
        {
            RefreshClansBadge();
            _redDotService.NotificationDataUpdated += RefreshClansBadge;
        }
        else
        {
            View.SetClansNotificationActive(false);
        }

        // Settings may differ from the last time, so the list starts empty. The order of the calls
        // below is the order in which the view gets the entries.
        _itemsModel.Clear();
        Add(hudSettings.IsFriendshipAvailable, Friends);
        Add(hudSettings.IsHomePointsAvailable, new("HUD/DropDown/SpawnPoints", LangResources.Messages.HomePoints, HudDropDownButtonType.ShowHomePointsWindow));
        Add(hudSettings.IsWayPointsAvailable, new("HUD/DropDown/WayPoints", LangResources.Messages.WayPoints, HudDropDownButtonType.ShowWayPointsWindow));
        // Achievements and bosses hang on the same setting; DisableAchievementsDropDownItem
        // removes them together too.
        Add(hudSettings.IsAchievementAvailable,
            new("HUD/DropDown/Achievements", LangResources.Achievements.AchievementsLabel, HudDropDownButtonType.Achievements));
        Add(hudSettings.IsAchievementAvailable, new("HUD/DropDown/Bosses", LangResources.Achievements.Bosses, HudDropDownButtonType.Bosses));
        BuildDropDown();

        void Add(bool isOffered, HudDropDownItem item)
        {
            if (isOffered)
                _itemsModel.Add(item);
        }
    }

    public void UpdateButtons()
    {
        View.UpdateChatButtonState(_isChatAvailable);
        View.FollowWayToPlay();
    }

    public void SetScale(float scale) => View.SetScale(scale);

    public float GetLocalScaleX() => View.UiWidget.Transform.LocalScale.X;

    public override void ShowView()
    {
        base.ShowView();
        // Reads the stored filter afresh; one parsed entry is enough to set the flag.
        View.SetChatFilteredFlag(Prefs.ChatFilterSelection.Value.FromSemicolonSeparatedStringToList(true).Count > 0);
        RefreshClansBadge();
    }

    public override IList<IReleasable> Release()
    {
        // Undoes the callbacks given in Init and InitSignals. The preferences are static, so a
        // callback left there could still reach a released view.
        Prefs.ChatFilterSelection.OnSet(null);
        Prefs.DailyQuestsNotificationState.OnSet(null);
        (ButtonClick, DropDownStateChanged) = (null, null);
        // Harmless when the clan button was never active, since the handler is then simply not
        // there.
        _redDotService.NotificationDataUpdated -= RefreshClansBadge;
        var next = base.Release();
        if (_dropDownItemFactory is IReleasable factory)
            next.Add(factory);
        return next;
    }

    protected override void Init(ITopButtonsWidget view)
    {
        base.Init(view);
        // Uses the view that was passed in, as does the BuildDropDown call below.
        Prefs.ChatFilterSelection.OnSet(value => view.SetChatFilteredFlag(value.Length > 0));
        view.ButtonClick += OnButtonClick;
        BuildDropDown(view);
        view.DropDownItemClicked += OnDropDownItemClicked;
        view.DropDownStateChange += open => DropDownStateChanged?.Invoke(open);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<FriendUpdatedSignal>(_ => UpdateFriendsBadge());
        Subscribe<FriendListUpdatedSignal>(_ => UpdateFriendsBadge());
        // A preference callback and not a signal, so Release has to clear it by hand.
        Prefs.DailyQuestsNotificationState.OnSet(UpdateDailyQuestsBadge);
        SubscribeWhenShown<HideTopButtonsDropDownSignal>(_ => View.HideDropDown());
    }

    private void SetNotifications(HudDropDownButtonType flags)
    {
        // Stored as well as shown, because BuildDropDown reads the field to mark new items.
        _notifications = flags;
        View.SetHudTopButtonsNotificationEnabled(flags);
    }

    private void UpdateFriendsBadge()
    {
        // Asks the friend list as a whole each time and does not count signals, so the badge goes
        // out once nothing is unread.
        if (SharedLoggedInContext.Instance.Friends.HasUnread())
            AddHudNotificationForButton(HudDropDownButtonType.ShowFriendshipWindow);
        else
            RemoveHudNotificationForButton(HudDropDownButtonType.ShowFriendshipWindow);
    }

    private void UpdateDailyQuestsBadge(DailyQuestsNotificationType news)
    {
        // The news value is a set of flags; only the one for the top buttons matters here.
        var show = news.HasFlag(DailyQuestsNotificationType.TopButtons);
        Loggers.Quest.Info(() => $"TopButtonsController UpdateDailyQuestsAvailableBadge enableDailyQuestsBadge {show}");
        View.EnableDailyQuestsAvailableBadge(show);
    }

    /// <summary>
    /// Being async void, it fits the service's event, but no caller can wait for it or catch its
    /// exceptions; hence the catch around the whole body.
    /// </summary>
    private async void RefreshClansBadge()
    {
        try
        {
            // Offline, the service is not asked and the badge is put out.
            if (!_actionService.IsOnline)
            {
                View.SetClansNotificationActive(false);
                return;
            }

            // The && binds tighter than the ||: any clan notification is enough, and unread chat
            // counts only when its preference is on. Chat is looked at only if the first answer is
            // false.
            var show = await _redDotService.HasAnyClanNotification() || Prefs.ClanChatNotificationsEnabled.Value && _redDotService.HasUnreadChatMessages();
            // The view may have gone while the answer was awaited.
            if (IsViewInitialized())
                View.SetClansNotificationActive(show);
        }
        catch (Exception e)
        {
            // The badge stays as it was.
            Log.Warn($"Clan notifications are unknown: {e.Message}");
        }
    }

    private void BuildDropDown() => BuildDropDown(View);

    private void BuildDropDown(ITopButtonsWidget view)
    {
        // Items of the last build go back to the pool before new ones are created.
        _dropDownItemFactory.PutAll();
        var items = new List<IDropDownItem<HudDropDownButtonType>>();
        foreach (var model in _itemsModel)
        {
            var item = _dropDownItemFactory.Create();
            item.Initialize(view.DropDownTransform, model.Type, model.LabelText, model.IconName);
            items.Add(item);
        }

        view.SetDropDownListItems(items);
        // New items come without their marks.
        view.SetHudTopButtonsNotificationEnabled(_notifications);
    }

    private void OnButtonClick(TopButtonsButtonType type)
    {
        // The one button that does not reach ButtonClick; it opens the same page as the bosses
        // entry of the list.
        if (type == TopButtonsButtonType.Bosses)
            ShowBosses();
        else
            ButtonClick?.Invoke(type);
    }

    /// <summary>
    /// Opens the window for the entry and then puts out its badge. With friends and achievements
    /// both lit, a click on friends leaves achievements; a click on achievements leaves both.
    /// </summary>
    private void OnDropDownItemClicked(HudDropDownButtonType type)
    {
        switch (type)
        {
            case HudDropDownButtonType.ShowFriendshipWindow:
                Publish(new ShowFriendsViewSignal());
                break;
            case HudDropDownButtonType.ShowHomePointsWindow:
                Publish(new ShowHomePointsListSignal());
                break;
            case HudDropDownButtonType.Achievements:
                Publish(new ShowAchievementViewSignal());
                break;
            case HudDropDownButtonType.ShowWayPointsWindow:
                Publish(new ShowWayPointsView());
                break;
            case HudDropDownButtonType.Bosses:
                ShowBosses();
                break;
            default:
                // The exception is logged and not thrown, so the code after the switch still runs
                // and clears the flag of the unknown type.
                Log.Error("ViewOnDropDownItemClicked", new ArgumentOutOfRangeException("buttonType", type, null));
                break;
        }

        // Achievements keep their badge until they are claimed.
        SetNotifications(type == HudDropDownButtonType.Achievements ? _notifications : _notifications & ~type);
    }

    private void ShowBosses() => Publish(new ShowAchievementViewSignal(BossesCategory, null, AchievementsType.Bosses));

    public readonly record struct HudDropDownItem(string IconName, string LabelText, HudDropDownButtonType Type);
}
