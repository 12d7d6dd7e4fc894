/*
 * Holds the HUD together: it places, scales, colours, shows and releases parts that come from
 * HUDServices. The constructor attaches the listeners, Initialize copies the settings of the game
 * and queues the setup of the parts, and Show applies the options once and brings the views up.
 * After that, input events, option signals and changes of the screen lead back into the same
 * placing and scaling methods. Derived classes override these steps and call the base to add their
 * own parts. Release detaches the handlers and returns the parts for the caller to release.
 */
using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game.DebugPanel;
using Voxmoor.Controller.Game.HUD.EntityActionButton;
using Voxmoor.Controller.Game.HUD.MicsStats;
using Voxmoor.Controller.Game.HUD.PositionInfo;
using Voxmoor.Controller.Game.HUD.SystemMessagesWindow;
using Voxmoor.Controller.Game.HUD.TopButtons;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Service;
using Voxmoor.Service.UserInput;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Network.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.View.Game.HUD;
using Voxmoor.View.Game.HUD.Controls;
using Zorv.Controller;
using Tasks = Voxmoor.Core.Tasks.Tasks;
using Widget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.Controller.Game.HUD;

/// <summary>Conducts all parts of the HUD. Each kind of game has its own, with more parts.</summary>
public abstract partial class HUDController : BaseController, IHUDController
{
    protected const float DesktopScale = 0.75f;
    private const float PhoneScale = 1.3f;

    private readonly HUDServices _services;
    /// <summary>
    /// Stays null until the arrow is asked for through DirectionArrowController, and is null again
    /// after its release.
    /// </summary>
    private IDirectionArrowController? _directionArrowController;
    private IDebugPanelController? _debugPanelController;
    private UserInfoTeleportButtonStatus _userInfoTeleportButtonStatus;
    private bool _isChatAvailable;
    private bool _isTradeAvailable;
    private bool _isTileEntityInteractionDelayEnabled;
    /// <summary>
    /// Set by the first Show. Until then OptionsInitialize doesn't switch the way to play.
    /// </summary>
    private bool _isInitialized;
    /// <summary>
    /// Has three states: null before the player has been in the spawn zone, false while inside, and
    /// true once the message for leaving has been shown.
    /// </summary>
    private bool? _spawnZoneLeaveMessageShown;

    protected HUDController(IPositionInfoController positionInfoController, HUDServices services)
    {
        _services = services;
        PositionInfoController = positionInfoController;
        TopButtonsController.ButtonClick += OnTopButtonClick;
        // Attached before Initialize registers the input, so the first Registered event is heard
        // and sets the scales.
        Listen(PlayerInputService);
        services.SpriteDisplayer.SetAnchor(positionInfoController.Widget);
        if (DeviceInfo.IsDebugBuild)
            _debugPanelController = services.DebugPanelControllerFactory.Create();
    }

    public event Action<Vector2i?>? DirectionArrowControllerClicked;
    public event Action? EntityActionButtonClicked;
    public event Action<bool>? MainViewsStateChanged;

    /// <summary>
    /// Reading this creates the arrow. Code that only wants to look, hide or release uses the field
    /// instead.
    /// </summary>
    public IDirectionArrowController DirectionArrowController => _directionArrowController ??= CreateDirectionArrow();

    public bool DirectionArrowIsShown => _directionArrowController is { IsShown: true };

    public EntityInteractionType EntityInteractionButtonType => EntityActionButtonController.EntityInteractionType;

    protected IPositionInfoController PositionInfoController { get; }
    protected IPlayerInputService PlayerInputService => _services.PlayerInputService;
    protected IPlayerController PlayerController => _services.PlayerController;
    protected ITopButtonsController TopButtonsController => _services.TopButtonsController;
    protected ISystemMessagesWidgetController SystemMessagesWidgetController => _services.SystemMessagesWidgetController;
    protected IEntityActionButtonController EntityActionButtonController => _services.EntityActionButtonController;
    protected IMiscStatsController MiscStatsController => _services.MiscStatsController;
    protected IControlsWidget ControlsWidget => _services.ControlsWidget;
    protected View.UIRootInheritor.IUIRootInheritor UIRootInheritor => _services.UIRootInheritor;
    protected Widget HotbarWidget => _services.HotbarController.Widget;

    /// <summary>While it's shown.</summary>
    protected IDebugPanelController? ShownDebugPanel => _debugPanelController is { IsShown: true } panel ? panel : null;

    /// <summary>The health of the ridden animal, once there was one.</summary>
    protected Stats.HungerStats.IHorseLivesStatsController? HorseLives =>
        _services.HorseLivesStatsController.HasValue ? _services.HorseLivesStatsController.Value : null;

    protected bool IsRidingMob => PlayerController.RidingState.IsRidingMob();

    /// <summary>Of what stands along the upper edge.</summary>
    protected static float TopScale => !TouchMode.IsOn ? 1 : DeviceInfo.IsLargeScreen ? LargeScreenScale : DeviceInfo.IsStandalone ? DesktopScale : PhoneScale;

    /// <summary>Of what fingers press.</summary>
    protected static float ButtonsScale => TouchMode.IsOn && DeviceInfo.Is4To3Screen ? 0.9f : 1;

    /// <summary>
    /// Matters only in touch mode on a large screen. IOS is tested first, so an ultra wide IOS
    /// screen gets 0.8 and not 1.3.
    /// </summary>
    private static float LargeScreenScale => DeviceInfo.Platform == DeviceInfo.PlatformType.IOS ? 0.8f : DeviceInfo.IsUltraWideScreen ? PhoneScale : 1;

    private static bool IsControlsVisible => TouchMode.IsOn && !Prefs.HideMovePad.Value;

    public virtual void Initialize(IHUDInitializer hudInitializer)
    {
        // Comes first because derived classes set the fly mode after this method, and the
        // permission has to be in place by then.
        ResetAllowFlyMode();
        UIRootInheritor.NonControlsHUD?.SetActive(true);
        // These settings are copied at once, not in the queued steps, since Show and the signal
        // handlers read them later.
        _userInfoTeleportButtonStatus = hudInitializer.UserInfoTeleportButtonStatus;
        _isTileEntityInteractionDelayEnabled = hudInitializer.IsTileEntityInteractionDelayEnabled;
        _isChatAvailable = hudInitializer.IsChatAvailable;
        _isTradeAvailable = hudInitializer.IsTradingAvailable;
        // Step by step, so that no frame is long.
        Tasks.Game.ExecInMain(() => PlayerInputService.Register());
        Tasks.Game.ExecInMain(() => PositionInfoController.SetPositionInfoLabelsEnabled(hudInitializer.IsPositionInfoEnabled));
        Tasks.Game.ExecInMain(() => TopButtonsController.Initialize(hudInitializer));
        Tasks.Game.ExecInMain(() => _services.HotbarController.InitSettings(hudInitializer));
        Tasks.Game.ExecInMain(() => MiscStatsController.SetAnchor(HotbarWidget));
        Tasks.Game.ExecInMain(() =>
        {
            // Marks the buttons only after the queued TopButtonsController.Initialize, which is
            // given the same settings.
            if (SharedLoggedInContext.Instance.Friends.HasUnread())
                TopButtonsController.AddHudNotificationForButton(HudDropDownButtonType.ShowFriendshipWindow);
            if (_services.OptionsService.Options.GameUpdated)
                TopButtonsController.AddHudNotificationForButton(HudDropDownButtonType.ShowWayPointsWindow);
            UpdateDebugPanelAnchors();
        });
        Tasks.Game.ExecInMain(SetBlockNameLabelsAnchors);
        Tasks.Game.ExecInMain(() =>
        {
            // Queued last, when the parts have been set up. A resize before this step isn't heard,
            // and the anchors set here already fit the current screen.
            UpdateAnchorsAttachedToHotbar();
            EntityActionButtonController.Clicked += OnEntityActionClicked;
            Screen.Resized += FitScreen;
        });
    }

    public virtual void Show()
    {
        if (!_isInitialized)
        {
            // Runs while _isInitialized is still false, so applying all options doesn't unregister
            // and register the input again. Later option changes do.
            OptionsInitialize(OptionsItemType.All);
            PositionInfoController.EnablePrivilegeLabel(_services.Account.IsPrivilegeStatus);
            _isInitialized = true;
        }

        // The chat gets its place before ShowMainViews publishes whether it is available.
        PlaceChat();
        ShowMainViews();
        ShowHotbar();
    }

    public void AddSystemMessage(string message, SystemMessagesType messagesType, FontType fontType) =>
        SystemMessagesWidgetController.Add(message, messagesType, fontType);

    public virtual bool CheckConditionsToShowCross()
    {
        // Despite its name this also acts: it switches the cross on or off to match the split
        // control option, and returns what it chose.
        var isShown = Prefs.IsSplitControlMode.Value;
        ControlsWidget.EnableCross(isShown);
        return isShown;
    }

    public void EnableSpectatorMode() => UIRootInheritor.NonControlsHUD?.SetActive(false);

    public void DisableSpectatorMode()
    {
        UIRootInheritor.NonControlsHUD?.SetActive(true);
        // The permission to fly is decided anew by the derived class when the player returns from
        // spectating.
        ResetAllowFlyMode();
    }

    public void ScrollHotbar(float value) => _services.HotbarController.Scroll(value);

    public void SelectHotbarSlot(int index) => _services.HotbarController.SelectSlot(index);

    public virtual void SetEntityActionButtonType(EntityInteractionType type)
    {
        EntityActionButtonController.SetEntityInteractionType(type);
        UpdateDebugPanelAnchors();
    }

    public void UpdateHUDColor(ChunkRentStatus currentChunkRentStatus, bool isOwnedMap, bool isMapEditForbidden)
    {
        // On a map that isn't owned the rent status gives the colour and isMapEditForbidden is
        // ignored. On an owned map the colour changes only if editing is forbidden; otherwise it
        // stays as it was.
        if (!isOwnedMap)
            SetComponentsColor(HudColors.Of(currentChunkRentStatus));
        else if (isMapEditForbidden)
            SetComponentsColor(GameConstants.RentedByOtherPlayerColor);
    }

    public void UpdatePositionInfo(float yaw, Vector2i chunkPosition, Vector3i localPosition, ChunkRentStatus rentStatus, bool changedBlock)
    {
        // The offset is removed before anything else, so the label and the world position computed
        // below use the same coordinates.
        chunkPosition = _services.ToolsService.CoordinatesOffsetService.RemoveOffset(chunkPosition);
        PositionInfoController.Update(CardinalDirectionsExtensions.GetCardinalDirectionByRotation(yaw), chunkPosition);
        // The direction and the chunk are updated on each call; the detailed positions and the
        // spawn zone message wait for a change of block.
        if (!changedBlock)
            return;
        if (DeviceInfo.IsDebugBuild)
        {
            PositionInfoController.UpdateLocalAndWorldPosition(
                localPosition, Model.Map.Chunk.ToWorldPosition(chunkPosition, localPosition), Prefs.ChunkletLookRadius.Value);
        }

        UpdateSpawnZoneLeaveMessage(rentStatus);
    }

    public virtual void UpdateRidingEntityLiveStats(int health, int maxHealth)
    {
        var bar = _services.HorseLivesStatsController;
        if (IsRidingMob)
        {
            // Has to be asked before Value is read, because that creates the bar. So the anchor is
            // set here just once; later changes come from UpdateAnchorsAttachedToHotbar.
            if (!bar.HasValue)
                bar.Value.SetAnchors(HotbarWidget.Transform);
            bar.Value.SetMaxLives(maxHealth);
            bar.Value.SetValue(health);
            bar.Value.ShowView();
        }
        else
        {
            // A bar that never existed isn't created only to be closed. The value 0 matters beyond
            // the display: UpdateVerticalOffset takes it as no bar and hangs the messages on the
            // hotbar again.
            if (bar.HasValue)
            {
                bar.Value.SetValue(0);
                bar.Value.CloseView();
            }

            UpdateDebugPanelAnchors();
        }

        // Must follow the change of value above, because the choice of parent depends on it.
        UpdateVerticalOffset();
    }

    public override IList<IReleasable> Release()
    {
        // Screen outlives the HUD, so a handler left on it would keep this object alive and resize
        // released parts.
        Screen.Resized -= FitScreen;
        UIRootInheritor.OnLeaveMap();
        _services.SpriteDisplayer.CloseView();
        ControlsWidget.IsSneakMode = false;
        TopButtonsController.ButtonClick -= OnTopButtonClick;
        EntityActionButtonController.Clicked -= OnEntityActionClicked;
        (DirectionArrowControllerClicked, EntityActionButtonClicked, MainViewsStateChanged) = (null, null, null);
        var next = base.Release();
        // Collects the parts without releasing them; the caller does that. The type test drops
        // nulls and parts that need no release, and lazy parts are taken only if they exist, so
        // leaving a map creates none.
        foreach (var part in new object?[]
                 {
                     _services.ItemInfoController, PlayerInputService, TopButtonsController, ControlsWidget, PositionInfoController,
                     SystemMessagesWidgetController, EntityActionButtonController, MiscStatsController, _services.HotbarController,
                     _services.SpriteDisplayer, HorseLives, _services.FPSController.HasValue ? _services.FPSController.Value : null,
                     _debugPanelController,
                 })
        {
            if (part is IReleasable releasable)
                next.Add(releasable);
        }

        _debugPanelController = null;
        if (_directionArrowController is { } arrow)
            next.Add(arrow);
        // Forgotten here, so an arrow that reports Disappeared during its later release isn't
        // released twice.
        _directionArrowController = null;
        return next;
    }

    protected abstract void ResetAllowFlyMode();

    /// <summary>The player has left the zone where nobody may build.</summary>
    protected abstract void ShowBuildZonePopup();

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowPlayerInfoSignal>(signal => ShowUserInfoWindow(signal.EnemyInfo, signal.ShowSource, signal.OnTerminalAction));
        Subscribe<OptionsUpdatedSignal>(signal => OptionsInitialize(signal.OptionsCategory));
        Subscribe<BadConnectionStateChangedSignal>(signal => SetBadConnectionSpriteState(signal.State));
        Subscribe<EquipSkinSignal>(_ => PlayerController.UpdateSkin());
    }

    protected virtual void HideDropDowns() => Publish(new HideTopButtonsDropDownSignal());

    protected virtual void SetComponentsColor(Color color) => PositionInfoController.UpdateHudColors(color);

    protected virtual void UpdateDebugPanelAnchors() => ShownDebugPanel?.SetAnchor(HotbarWidget.Transform, 0);

    /// <summary>
    /// Messages stand on the animal's bar while it has a value, for example 12, and on the hotbar
    /// when the value is 0 or there is no bar.
    /// </summary>
    protected virtual void UpdateVerticalOffset() => SystemMessagesWidgetController.SetVerticalParent(
        HorseLives is { CurrentValue: not 0 } horse ? horse.Widget.Transform : HotbarWidget.Transform);

    protected virtual void UpdateAnchorsAttachedToHotbar()
    {
        // The order follows the chain of anchors: the hotbar is fitted first, the animal's bar and
        // the messages hang on it, and the action button hangs on the messages.
        _services.HotbarController.FitScreen();
        HorseLives?.SetAnchors(HotbarWidget.Transform);
        SystemMessagesWidgetController.SetAnchor(HotbarWidget);
        EntityActionButtonController.SetAnchor(SystemMessagesWidgetController.Widget);
    }

    protected virtual void ShowMainViews()
    {
        PositionInfoController.ShowView();
        TopButtonsController.ShowView();
        Publish(new UpdateChatStateSignal(_isChatAvailable));
        SystemMessagesWidgetController.ShowView();
        // Stays hidden if there is no action, since the button's own ShowView checks the type.
        EntityActionButtonController.ShowView();
        MiscStatsController.ShowView();
        if (DeviceInfo.IsStandalone)
            ControlsWidget.Show();
        // Value is read only if the option is on, so players without the counter never create it
        // here.
        if (Prefs.EnableFPS.Value)
            _services.FPSController.Value.ShowView();
        MainViewsStateChanged?.Invoke(true);
        _debugPanelController?.ShowView();
        ShowHotbar();
        if (IsRidingMob)
            _services.HorseLivesStatsController.Value.ShowView();
        // Uses the field, because the property would create an arrow that nobody asked for.
        _directionArrowController?.ShowView();
        // Comes after the panel's ShowView, since ShownDebugPanel is null for a hidden panel and
        // nothing would be anchored.
        UpdateDebugPanelAnchors();
    }

    protected virtual void PlayerInputServiceOnRegistered()
    {
        // What stands along the top and what is pressed scale separately: on a 4 to 3 touch screen
        // the input gets 0.9, whatever TopScale is. Overrides add their parts to this pass.
        PositionInfoController.SetScale(TopScale);
        TopButtonsController.SetScale(TopScale);
        PlayerInputService.SetScale(ButtonsScale);
    }

    /// <summary>The window has another size, or the player another way to play.</summary>
    private void FitScreen()
    {
        // Scales come first, so that the anchors are then set for parts of the new size.
        PlayerInputServiceOnRegistered();
        UpdateAnchorsAttachedToHotbar();
        UpdateVerticalOffset();
    }

    private void ShowHotbar()
    {
        _services.HotbarController.ShowView();
        _services.ItemInfoController.CloseView();
    }

    private void SetBlockNameLabelsAnchors() =>
        _services.ItemInfoController.SetAnchor(SystemMessagesWidgetController.Widget.Transform, UIRootInheritor.Transform);

    /// <summary>Once each time the player leaves the zone.</summary>
    private void UpdateSpawnZoneLeaveMessage(ChunkRentStatus rentStatus)
    {
        // Entering sets false, and the next other status shows the popup and sets true, so further
        // blocks outside stay silent until the player enters again. A player who starts outside
        // has null and sees no popup.
        if (rentStatus == ChunkRentStatus.SpawnZone)
        {
            _spawnZoneLeaveMessageShown = false;
        }
        else if (_spawnZoneLeaveMessageShown == false)
        {
            _spawnZoneLeaveMessageShown = true;
            ShowBuildZonePopup();
        }
    }

    private void OptionsInitialize(OptionsItemType category)
    {
        // On standalone devices the cross is set here only when all options are applied; elsewhere
        // any change of options sets it.
        if (!DeviceInfo.IsStandalone || category == OptionsItemType.All)
            CheckConditionsToShowCross();
        if (_isInitialized && category.HasFlag(OptionsItemType.WSATouchOrClassical))
            ChangeWayToPlay();
        PlayerInputService.SetSplitControlMode(Prefs.IsSplitControlMode.Value);
        // The category is a set of flags, so either of these two is enough. Both affect
        // IsControlsVisible, which needs touch mode and a move pad that isn't hidden.
        if ((category & (OptionsItemType.HideMovePad | OptionsItemType.WSATouchOrClassical)) != 0)
        {
            ControlsWidget.SetControlsVisibility(IsControlsVisible);
            SetBlockNameLabelsAnchors();
        }

        if (category.HasFlag(OptionsItemType.EnableChat))
        {
            TopButtonsController.UpdateButtons();
            if (!PlayerController.SpectatorModeEnabled)
                Publish(new UpdateChatStateSignal());
        }

        if (category.HasFlag(OptionsItemType.EnableFPS))
        {
            // Turning the counter on may create it; turning it off closes only one that exists.
            if (Prefs.EnableFPS.Value)
                _services.FPSController.Value.ShowView();
            else if (_services.FPSController.HasValue)
                _services.FPSController.Value.CloseView();
        }
    }

    /// <summary>From fingers to mouse and keys, or back.</summary>
    private void ChangeWayToPlay()
    {
        // The input is taken down and registered again for the new mode. The rest follows because
        // the scales, the buttons, the chat and the cross depend on it, so each is set anew.
        PlayerInputService.Unregister();
        PlayerInputService.Register();
        TopButtonsController.UpdateButtons();
        FitScreen();
        PlaceChat();
        CheckConditionsToShowCross();
        // Fingers get theirs with the input.
        if (!TouchMode.IsOn)
            ControlsWidget.Show();
    }

    private void PlaceChat() => Publish(new InitializeChatWidgetSignal(
        TopButtonsController, _services.GameView, HotbarWidget, UIRootInheritor.Transform, ControlsWidget));

    private void SetBadConnectionSpriteState(bool isBad)
    {
        if (isBad)
            _services.SpriteDisplayer.ShowBadConnectionSprite();
        else
            _services.SpriteDisplayer.CloseView();
    }

    /// <summary>The input ends with the HUD, and its events with it.</summary>
    private void Listen(IPlayerInputService input)
    {
        input.Registered += PlayerInputServiceOnRegistered;
        input.Select += OnSelect;
        input.FlyDown += OnFly;
        input.FlyUp += OnFly;
        input.FlyModeSet += OnFly;
        input.SneakModeSet += OnFly;
        input.Move += OnMove;
        input.HudKeyPressed += OnHudKeyPressed;
    }

    /// <summary>
    /// Serves flying up and down, the fly mode and the sneak mode alike, and ignores the state, so
    /// ending one of them closes the lists too.
    /// </summary>
    private void OnFly(bool state) => HideDropDowns();

    private void OnMove(Vector2 direction) => HideDropDowns();

    private void OnSelect(bool state, Vector2 position)
    {
        // Only the start of a selection closes the lists, and in split control mode not even that.
        if (state && !Prefs.IsSplitControlMode.Value)
            HideDropDowns();
    }

    private void OnEntityActionClicked() => EntityActionButtonClicked?.Invoke();
}
