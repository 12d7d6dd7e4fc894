/*
 * Runs the buttons along the top of the HUD: which are visible, where they stand, which badges
 * they carry and what a click reports. The constructor records the template's anchors, Initialize
 * applies the settings of the current mode, and FollowWayToPlay can be repeated when the player
 * changes between fingers and mouse. Button clicks go through Handle and OnClicked to ButtonClick,
 * those on list items to DropDownItemClicked. The chat preference is read anew at each use, but
 * buttons move only when UpdateChatButtonState is called.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Controller.Game;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.DropDown;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.TopButtons;

public interface ITopButtonsWidget : IWidget
{
    event Action<TopButtonsButtonType>? ButtonClick;
    event Action<HudDropDownButtonType>? DropDownItemClicked;

    /// <summary>The list opens (true) or closes.</summary>
    event Action<bool>? DropDownStateChange;

    Sprite ChatButtonsBackground { get; }

    /// <summary>The place of the drop-down's items.</summary>
    ITransform DropDownTransform { get; }

    Sprite HelpButtonsBackground { get; }
    Sprite MenuButtonsBackground { get; }

    void EnableDailyQuestsAvailableBadge(bool enable);

    /// <summary>Fingers and mouse have different buttons at the right.</summary>
    void FollowWayToPlay();

    void HideDropDown();

    void Initialize(IHUDInitializer hudSettings);

    void SetChatFilteredFlag(bool isFiltered);

    void SetHudTopButtonsNotificationEnabled(HudDropDownButtonType flags);

    void SetClansNotificationActive(bool active);

    void SetDropDownListItems(IList<IDropDownItem<HudDropDownButtonType>> items);

    void UpdateChatButtonState(bool isAvailable);
}

/// <summary>The buttons along the upper edge. Those that a mode doesn't offer leave their places to others.</summary>
public sealed class TopButtonsWidget : Widget, ITopButtonsWidget
{
    [Specify("RootWidget")] private readonly UIWidget _rootWidget = null!;
    [Specify("RightButtons/CameraButton")] private readonly UIButtonAdv _cameraButton = null!;
    [Specify("LeftButtons/ChatButton")] private readonly UIButtonAdv _chatButton = null!;
    [Specify("LeftButtons/Clans")] private readonly UIButtonAdv _clansButton = null!;
    [Specify("LeftButtons/Clans/NotificationIcon")] private readonly Sprite _clansBadge = null!;
    [Specify("RightButtons/DailyQuestsButton")] private readonly UIButtonAdv _dailyQuestsButton = null!;
    [Specify("RightButtons/DailyQuestsButton/NotificationIcon")] private readonly Sprite _dailyQuestsBadge = null!;
    /// <summary>
    /// Lies on the same scene object as _dropDownButton: this field controls the list, the other
    /// one the button's visibility, place and clicks.
    /// </summary>
    [Specify("LeftButtons/DropDownButton", CreateIfMissing = true)] private readonly FancyDropDown<HudDropDownButtonType> _dropDown = null!;
    [Specify("LeftButtons/ChatButton/FilterIcon")] private readonly Transform _filterIcon = null!;
    [Specify("RightButtons/HelpButton")] private readonly UIButtonAdv _helpButton = null!;
    [Specify("RightButtons/MenuButton")] private readonly UIButtonAdv _menuButton = null!;
    [Specify("RightButtons/StoreButton")] private readonly UIButtonAdv _storeButton = null!;
    [Specify("RightButtons/StoreStandButton")] private readonly UIButtonAdv _storeStandButton = null!;
    [Specify("LeftButtons/PlayerTeleport")] private readonly UIButtonAdv _playersListButton = null!;
    [Specify("LeftButtons/DropDownButton")] private readonly UIButtonAdv _dropDownButton = null!;
    [Specify("LeftButtons/DropDownButton/Icon")] private readonly Sprite _dropDownArrow = null!;
    [Specify("LeftButtons/DropDownButton/NotificationIcon")] private readonly Sprite _dropDownBadge = null!;
    [Specify("RightButtons/StoreButton/NotificationIcon")] private readonly Sprite _storeBadge = null!;
    [Specify("RightButtons/StoreStandButton/NotificationIcon")] private readonly Sprite _storeStandBadge = null!;
    [Specify("LeftButtons/Bosses")] private readonly UIButtonAdv _bossesButton = null!;
    [Specify("LeftButtons/Bosses/NotificationIcon")] private readonly Sprite _bossesBadge = null!;

    /// <summary>
    /// These four hold the template's places. They are read in the constructor, before any button
    /// is moved, so that a place can be restored or given to another button later.
    /// </summary>
    private readonly AnchorAbsolute _playersListAnchors;
    private readonly AnchorAbsolute _dropDownAnchors;
    private readonly AnchorAbsolute _bossesAnchors;
    private readonly AnchorAbsolute _cameraAnchors;
    private readonly Transform? _safeAreaParent;
    /// <summary>
    /// Kept from Initialize, because FollowWayToPlay needs it again without getting the settings.
    /// </summary>
    private bool _isStoreEnabled;

    public TopButtonsWidget([Resource("View/Game/HUD/TopButtons", ScenePath = HudPaths.Hud)] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        SetAnchorNull = false;
        _safeAreaParent = SafeAreaTransform?.Parent;
        _dropDown.Clicked += OnDropDownItemClicked;
        _dropDown.DropDownStateChanged += OnDropDownStateChanged;
        _rootWidget.SetUnifiedAnchor(_safeAreaParent);
        _playersListAnchors = _playersListButton.Background!.GetAnchorsAbsolute();
        _dropDownAnchors = _dropDownButton.Background!.GetAnchorsAbsolute();
        _bossesAnchors = _bossesButton.Background!.GetAnchorsAbsolute();
        _cameraAnchors = _cameraButton.Background!.GetAnchorsAbsolute();
        // These two don't depend on the settings of a mode, so they get their handlers here and
        // not through Offer.
        Handle(_cameraButton, TopButtonsButtonType.Camera);
        Handle(_dailyQuestsButton, TopButtonsButtonType.DailyQuests);
        // No badge shows until somebody reports news for it.
        foreach (var badge in new[] { _clansBadge, _dailyQuestsBadge, _dropDownBadge, _storeBadge, _storeStandBadge, _bossesBadge })
            badge.Enabled = false;
        SetChatFilteredFlag(false);
    }

    public event Action<TopButtonsButtonType>? ButtonClick;
    public event Action<HudDropDownButtonType>? DropDownItemClicked;
    public event Action<bool>? DropDownStateChange;

    public Sprite ChatButtonsBackground => _chatButton.Background!;
    public Sprite HelpButtonsBackground => _helpButton.Background!;
    public Sprite MenuButtonsBackground => _menuButton.Background!;
    public ITransform DropDownTransform => _dropDown.ItemsTransform;

    protected override bool HasLegacyAlignment => false;

    public override void SetScale(float scale) => base.SetScale(Ipad2048Scale.X * scale);

    public override void Show()
    {
        base.Show();
        HideDropDown();
    }

    public void HideDropDown() => _dropDown.Close();

    public void SetChatFilteredFlag(bool isFiltered) => _filterIcon.SceneObject.SetActive(isFiltered);

    public void EnableDailyQuestsAvailableBadge(bool enable) => _dailyQuestsBadge.Enabled = enable;

    public void SetClansNotificationActive(bool active) => _clansBadge.Enabled = active;

    public void SetDropDownListItems(IList<IDropDownItem<HudDropDownButtonType>> items)
    {
        _dropDown.Initialize(items, DropDownPosition.Below);
        if (LocalizationService != null)
            _dropDownButton.Transform.ChangeFont(LocalizationService.LabelFont);
        // With no items there is nothing to open, so the button goes too.
        _dropDownButton.Enabled = items.Count > 0;
    }

    public void Initialize(IHUDInitializer hudSettings)
    {
        UpdateChatButtonState(hudSettings.IsChatAvailable);
        Handle(_dropDownButton, TopButtonsButtonType.DropDown);
        // The clans button closes the gap of a missing neighbour. If both the bosses and the
        // players list are missing, the second move wins and it stands in the place of the players
        // list; if both are offered, it isn't moved.
        if (!Offer(_bossesButton, hudSettings.IsAchievementAvailable, TopButtonsButtonType.Bosses))
            _clansButton.Background!.SetUnifiedAnchor(_bossesAnchors);
        if (!Offer(_playersListButton, hudSettings.IsTeleportEnabled, TopButtonsButtonType.PlayersList))
            _clansButton.Background!.SetUnifiedAnchor(_playersListAnchors);
        // The result isn't needed, since no other button moves into the place of this one.
        Offer(_clansButton, hudSettings.IsClanButtonActive, TopButtonsButtonType.Clans);
        _isStoreEnabled = hudSettings.IsStoreEnabled;
        // Has to follow the assignment above, because both layouts read _isStoreEnabled.
        FollowWayToPlay();
        _rootWidget.SetUnifiedAnchor(_safeAreaParent);
    }

    public void FollowWayToPlay()
    {
        _helpButton.Enabled = !TouchMode.IsOn;
        _menuButton.Enabled = TouchMode.IsOn;
        // The layout used before may have moved the camera button. The one for touch moves it only
        // when there is no store, so it must start from the template's place.
        _cameraButton.Background!.SetUnifiedAnchor(_cameraAnchors);
        if (TouchMode.IsOn)
            InitializeForTouch();
        else
            InitializeForMouse();
    }

    public void UpdateChatButtonState(bool isAvailable)
    {
        // The button needs both the mode and the preference, but the drop-down moves by the
        // preference alone. With chat switched on and not available in this mode, the chat button
        // is hidden and the drop-down stays in its own place; with chat switched off, it takes the
        // place of the chat button.
        var enabled = Prefs.EnableChat.Value;
        _chatButton.Enabled = isAvailable && enabled;
        Handle(_chatButton, TopButtonsButtonType.Chat);
        _dropDownButton.Background!.SetUnifiedAnchor(enabled ? _dropDownAnchors : _chatButton.Background!.GetAnchorsAbsolute());
    }

    public void SetHudTopButtonsNotificationEnabled(HudDropDownButtonType flags)
    {
        _dropDownBadge.Enabled = false;
        foreach (var item in _dropDown.Items)
        {
            // An item is marked if its bit is among the flags; the friendship window also needs
            // the chat to be switched on. If its flag is the only one set and chat is off, neither
            // the item nor the drop-down gets a badge.
            var show = (flags & item.Model) != 0 && (item.Model != HudDropDownButtonType.ShowFriendshipWindow || Prefs.EnableChat.Value);
            if (item is IHudDropDownItem hudItem)
                hudItem.ShowNotification(show);
            // The button's badge gathers all items, including those that can't show a notification
            // themselves.
            _dropDownBadge.Enabled |= show;
        }

        // Read straight from the flags, because the bosses have a button of their own, whether or
        // not the list has an item for them.
        _bossesBadge.Enabled = flags.HasFlag(HudDropDownButtonType.Bosses);
    }

    public override IList<IReleasable> Release()
    {
        (ButtonClick, DropDownItemClicked, DropDownStateChange) = (null, null, null);
        return base.Release();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<FestUpdatedSignal>(signal =>
        {
            // A signal without a value leaves the badges as they are. Both are set although only
            // one store button can be visible, so the state survives a change between fingers and
            // mouse.
            if (signal.HasUnread is { } hasUnread)
                _storeBadge.Enabled = _storeStandBadge.Enabled = hasUnread;
        }, true);
    }

    private void InitializeForMouse()
    {
        _storeButton.Enabled = false;
        // The camera button stands beside the store stand or, without a store, beside the help
        // button.
        var target = Offer(_storeStandButton, _isStoreEnabled, TopButtonsButtonType.StoreStand) ? _storeStandButton.Background! : _helpButton.Background!;
        var camera = _cameraButton.Background!;
        // The horizontal offsets run from minus its own width to 0 at the target's left edge: a
        // button 80 wide lies from -80 to 0 and touches the target. The vertical offsets stay as
        // they were.
        camera.SetUnifiedAnchor(target.Transform, [-camera.Width, 0, camera.BottomAnchor.Absolute, camera.TopAnchor.Absolute],
            UiExtensions.AnchorRelative.LeftBottomTop);
        Handle(_helpButton, TopButtonsButtonType.Help);
    }

    private void InitializeForTouch()
    {
        _storeStandButton.Enabled = false;
        if (!Offer(_storeButton, _isStoreEnabled, TopButtonsButtonType.Store))
        {
            // Without a store the camera button moves into the gap: it takes the store button's
            // offsets, but measured from the menu button.
            var place = _storeButton.Background!.GetAnchorsAbsolute();
            place.Target = _menuButton.Transform;
            _cameraButton.Background!.SetUnifiedAnchor(place);
        }

        Handle(_menuButton, TopButtonsButtonType.Menu);
    }

    /// <summary>
    /// Returns isOffered unchanged, so that the caller can fill the place of a missing button in
    /// the same step. A button that isn't offered gets no handler yet.
    /// </summary>
    private bool Offer(UIButtonAdv button, bool isOffered, TopButtonsButtonType type)
    {
        button.Enabled = isOffered;
        if (isOffered)
            Handle(button, type);
        return isOffered;
    }

    /// <summary>
    /// The button alone is the key, so the type given first stays; a later call with another type
    /// changes nothing.
    /// </summary>
    private readonly HashSet<UIButtonAdv> _handled = [];

    /// <summary>One click is told once, however often the button is set up.</summary>
    private void Handle(UIButtonAdv button, TopButtonsButtonType type)
    {
        if (_handled.Add(button))
            button.Clicked += () => OnClicked(type);
    }

    private void OnClicked(TopButtonsButtonType type)
    {
        // While chat is switched on, a click on the drop-down button isn't reported here; the list
        // tells of itself through DropDownStateChange.
        if (type != TopButtonsButtonType.DropDown || !Prefs.EnableChat.Value)
            ButtonClick?.Invoke(type);
    }

    private void OnDropDownItemClicked(HudDropDownButtonType type)
    {
        // The list is told to close first, so that a subscriber which opens another window doesn't
        // do so under an open list.
        HideDropDown();
        DropDownItemClicked?.Invoke(type);
    }

    private void OnDropDownStateChanged(bool open)
    {
        _dropDownArrow.Flip = open ? PictureFlip.Vertically : PictureFlip.Nothing;
        DropDownStateChange?.Invoke(open);
    }
}
