/*
 * Runs a map on which the player has health, can die and can come back. The constructor attaches
 * the handlers for hits, items, explosions and game over, and Release detaches them. The overrides
 * add survival steps to the base class's stages of joining, loading, restoring and leaving, and
 * several check again whether the player is dead, since he can enter or return to a map in that
 * state. The signals set up in InitSignals start the respawn methods, which share RespawnState
 * with the rejoin and activation code here.
 */
using Testables.Interface;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.Model.Common;
using Voxmoor.Module.Popup.Controller;
using Voxmoor.Protocol;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

/// <summary>Maps where players hunger, fight and die.</summary>
public partial class SurvivalGameProcessController : GameProcessController
{
    /// <summary>
    /// The same object the base constructor receives, kept under its wider type for health, oxygen,
    /// hunger and achievements.
    /// </summary>
    private readonly ISurvivalHUDController _hudController;
    private readonly SurvivalServices _survival;
    /// <summary>
    /// Waits from the start parameters until the first build is finished, and is then cleared, so
    /// that it opens a view at most once.
    /// </summary>
    private string? _achievementCategoryToShow;

    public SurvivalGameProcessController(
        GameProcessServices services, ISurvivalHUDController hudController, SurvivalServices survival)
        : base(services, hudController)
    {
        _hudController = hudController;
        _survival = survival;
        Player.MinTicksBetweenHits = services.ToolsService.SetupProtocolSettings.MinTicksBetweenHits;
        Subscribe(true);
        Tasks.Game.ExecInMain(() => Services.PlayerInputService.SetFlyMode(false));
    }

    protected virtual bool DecreaseRateUsPeriodOnDeath => true;

    protected override bool IsGameOverWindowShown => _gameOverWindowShown;

    /// <summary>
    /// A view that carries the marker interface holds back activation for as long as the stack has
    /// it.
    /// </summary>
    protected override bool CanActivatePlayer => !Services.ViewStack.Has(typeof(IBlockingPlayerActivationView));

    protected override bool IsPossibleToTeleportToFriend => Player.IsAlive;

    public override void Initialize(IGameInitializer gameInitializer, StartGameParams startGameParams, Bounds2i mapBounds)
    {
        base.Initialize(gameInitializer, startGameParams, mapBounds);
        // The stats controller is injected lazily, and reading Value creates it. Modes without
        // user stats do not ask for it here.
        if (gameInitializer.SupportsUserStats)
            _survival.UserStatsController.Value.Enabled = true;
    }

    public override void ProcessJoinMapSucceeded(pPlayer player, bool showAd)
    {
        base.ProcessJoinMapSucceeded(player, showAd);
        InitializeAchievements(player);
    }

    public override void ProcessMapRejoined(pPlayer playerInfo, IList<pChunkPosition> chunkPositions)
    {
        // Must come first, because the IsAlive checks below depend on it. If he was dead with a
        // respawn pending and the record brings 20 health, he is alive but still marked
        // Respawning. ReturnToLife then sets Respawned, which lets the later report of loaded
        // chunks finish the respawn.
        Player.Health = playerInfo.Health;
        // The answer to his respawn was lost with the connection.
        if (Player is { IsAlive: true, RespawnState: RespawnState.Respawning })
            ReturnToLife();
        base.ProcessMapRejoined(playerInfo, chunkPositions);
        _hudController.SetHealth(Player.Health, Player.IsPoisoned);
        InitializeAchievements(playerInfo);
        if (!Player.IsAlive)
            Player.Initialize(GameInitializer.HasIncreasedPlayerSpeed);
    }

    public override void ProcessRestoreSessionSucceeded()
    {
        base.ProcessRestoreSessionSucceeded();
        DisableSpectatorMode();
    }

    public override IList<IReleasable> Release()
    {
        Publish(new SetPopupLevelSignal(PopupLevel.Default));
        if (_survival.CrashWatcherService.CrashedLastTime)
            _survival.CrashWatcherService.ResetCrashFlag();
        // An ad may still be open. Its closing would otherwise call into this controller after its
        // release and could start a respawn.
        UnsubscribeToRewardedAdEvents();
        Subscribe(false);
        // Not part of Subscribe, as it is attached only while a respawn waits for the land.
        // Removing a handler that is not attached does nothing.
        MapController.ChunkletsAroundPlayerBuilt -= MapControllerOnChunkletsAroundPlayerBuilt;
        HUDController.ReleaseDirectionArrow();
        // Hands on the base class's list followed by the survival services. HasValue is tested
        // first so that the stats controller is not created merely to be released.
        return
        [
            .. base.Release(), _survival.PortalActivationService, _survival.DamageController, _survival.DamageSourceLibrary,
            .. _survival.UserStatsController.HasValue ? [_survival.UserStatsController.Value] : Array.Empty<IReleasable>(),
        ];
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // A signal without a respawn point passes null as the position, which StartRespawn hands
        // on to the action unchanged.
        Subscribe<RespawnAtPositionSignal>(signal => StartRespawn(signal.RespawnPoint?.Position, false));
        Subscribe<RespawnPlayerSignal>(_ => OnRespawnPlayerClicked());
        Subscribe<FreeRespawnAtDeathPointSignal>(_ => RespawnForAdvertisement());
        Subscribe<PremiumRespawnAtDeathPointSignal>(_ => PremiumRespawnAtDeathPoint());
    }

    protected override void SetStartGameParams(StartGameParams startGameParams)
    {
        _achievementCategoryToShow = startGameParams.AchievementCategory;
        base.SetStartGameParams(startGameParams);
    }

    protected override void MapControllerOnInitialBuildChunksCompleted()
    {
        Player.Initialize(GameInitializer.HasIncreasedPlayerSpeed);
        // The constructor switched flying off. From here on it follows whether the player is a
        // spectator.
        SetFlyMode(Player.SpectatorModeEnabled);
        base.MapControllerOnInitialBuildChunksCompleted();
    }

    protected override void MapControllerOnAllRequestedChunksLoadedAfterRestoreSession(TeleportChunkLoadState state)
    {
        // Reports of a partial load are dropped, so neither the base class nor the steps below act
        // before all chunks are there.
        if (state != TeleportChunkLoadState.AllChunkLoaded)
            return;
        base.MapControllerOnAllRequestedChunksLoadedAfterRestoreSession(state);
        Tasks.Map.ExecInMain(() =>
        {
            // Selects the current slot anew after the interruption, and gives up a shot whose
            // charging had begun before it.
            Player.SelectInventoryItem(Player.CurrentSlot, false);
            if (Player.RangeWeaponIsCharging)
                CancelShooting();
        });
    }

    protected override void PrepareHUDAfterInitialChunksBuilt()
    {
        base.PrepareHUDAfterInitialChunksBuilt();
        // A dead player gets no survival values on the HUD. He is laid down instead, in a task of
        // its own.
        if (Player.IsAlive)
        {
            _hudController.SetHealth(Player.Health, Player.IsPoisoned);
            _hudController.SetOxygen(Player.OxygenValue);
            _hudController.SetHunger(Player.FoodPoints, Player.IsFoodPoisoned);
            _hudController.SetAbsorption(Player.Absorption);
            _hudController.CheckConditionsToShowCross();
        }
        else
        {
            Tasks.Map.ExecInMain(LieDeadAfterLoading);
        }

        _survival.CrashWatcherService.CheckCrash(true);
    }

    protected override void OnLoadingFinished()
    {
        base.OnLoadingFinished();
        // A game over event held back until now is handled once loading is finished. Clearing it
        // keeps a later loading from handling it again.
        if (_cachedGameOverEvent == null)
            return;
        ProcessEventServiceOnGameOverEvent(_cachedGameOverEvent);
        _cachedGameOverEvent = null;
    }

    protected override void OnInitialBuildFinished()
    {
        base.OnInitialBuildFinished();
        Tasks.Map.ExecInMain(() =>
        {
            // A dead player does not get the view, and the category is dropped all the same, so it
            // cannot pop up after a later build.
            if (_achievementCategoryToShow != null && Player.IsAlive)
                Publish(new ShowAchievementViewSignal(_achievementCategoryToShow));
            _achievementCategoryToShow = null;
        });
    }

    protected override void OnRestoreSessionFinished()
    {
        base.OnRestoreSessionFinished();
        if (!Player.IsAlive)
            PlayerDie();
    }

    protected override void ActivatePlayer()
    {
        base.ActivatePlayer();
        // The base call activates a dead player as well, so he has to die again. Spectators are
        // left out, and so is a player whose request is still unanswered, since StartRespawn has
        // already taken him out of the death menu's choices.
        if (Player is { IsAlive: false, SpectatorModeEnabled: false, RespawnState: not RespawnState.Respawning })
            Player.Die();
    }

    protected override void ProcessLeaveMapSignal(LeaveMapSignal signal)
    {
        // Goes straight to the action, past StartRespawn, so there is no spinner and no change of
        // RespawnState. It is sent before the base class starts leaving, whether the player is
        // alive or dead.
        if (GameInitializer.IsBossLevel)
            Actions.RespawnAction(null, false);
        base.ProcessLeaveMapSignal(signal);
    }

    /// <summary>
    /// Missing achievements and an empty task list both switch the button off.
    /// </summary>
    private void InitializeAchievements(pPlayer player) =>
        _hudController.SetAchievementsButtonState(player.Achievements is { Tasks.Count: > 0 });

    private void LieDeadAfterLoading()
    {
        // A non-zero id means that he came to join a friend. The dead cannot do that, so the look
        // radius is restored and he is told why.
        if (TeleportToFriendId != 0)
        {
            RestoreLookRadius();
            ShowPopup(LangResources.Messages.CantTeleportToFriendWhileYouDead);
        }

        // Set before PlayerDie, so that this death counts as suicide whatever killed him before
        // the load.
        Player.LethalDamageType = pDamageType.Suicide;
        if (!_gameOverWindowShown)
            PlayerDie();
    }

    /// <summary>
    /// Attaches or detaches one fixed set of handlers, so a new event has to be entered in both
    /// halves. Named methods are used because -= must find an equal delegate, which a lambda
    /// written anew would not be. Calling it with true twice would run each handler twice per
    /// event.
    /// </summary>
    private void Subscribe(bool isOn)
    {
        var server = Services.ProcessEventService;
        if (isOn)
        {
            MapController.AllRequestedChunksLoaded += MapControllerOnAllRequestedChunksLoadedAfterRespawn;
            EntityViewService.PlayerHit += EntityViewServiceOnPlayerHit;
            EntityViewService.EntityKilled += EntityViewServiceOnEntityKilled;
            EntityViewService.PlayersArrowAdded += EntityViewServiceOnPlayersArrowAdded;
            EntityViewService.DroppableItemNearPlayerUpdated += PickUpDroppableItem;
            Player.HealthChanged += PlayerControllerOnHealthChanged;
            Player.CameraModeChanged += PlayerControllerOnCameraModeChanged;
            _hudController.MapRegionsWindowClosed += HUDControllerOnMapRegionsWindowClosed;
            server.GameOverEvent += ProcessEventServiceOnGameOverEvent;
            server.ItemPickUpFailed += ProcessEventServiceOnItemPickUpFailed;
            server.ItemPickedUp += ProcessEventServiceOnItemPickedUp;
            server.MoveInventoryItemFailed += _hudController.DisplayMoveInventoryItemFailedError;
            server.Explosion += ProcessEventServiceOnExplosion;
            server.Splash += ProcessEventServiceOnSplash;
            _survival.PortalActivationService.MapRegionsEvent += PortalActivationServiceOnMapRegionsEvent;
            Services.PlayerInputService.FlyUp += PlayerInputServiceOnFlyUp;
            Services.BlockInteractionController.DigFinished += BlockInteractionControllerOnDigFinished;
            // Separate from CountdownInterrupted, which PremiumRespawnAtDeathPoint attaches for
            // the length of its countdown.
            Services.SpinnerController.Interrupted += SpinnerControllerOnInterrupted;
            return;
        }

        MapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoadedAfterRespawn;
        EntityViewService.PlayerHit -= EntityViewServiceOnPlayerHit;
        EntityViewService.EntityKilled -= EntityViewServiceOnEntityKilled;
        EntityViewService.PlayersArrowAdded -= EntityViewServiceOnPlayersArrowAdded;
        EntityViewService.DroppableItemNearPlayerUpdated -= PickUpDroppableItem;
        Player.HealthChanged -= PlayerControllerOnHealthChanged;
        Player.CameraModeChanged -= PlayerControllerOnCameraModeChanged;
        _hudController.MapRegionsWindowClosed -= HUDControllerOnMapRegionsWindowClosed;
        server.GameOverEvent -= ProcessEventServiceOnGameOverEvent;
        server.ItemPickUpFailed -= ProcessEventServiceOnItemPickUpFailed;
        server.ItemPickedUp -= ProcessEventServiceOnItemPickedUp;
        server.MoveInventoryItemFailed -= _hudController.DisplayMoveInventoryItemFailedError;
        server.Explosion -= ProcessEventServiceOnExplosion;
        server.Splash -= ProcessEventServiceOnSplash;
        _survival.PortalActivationService.MapRegionsEvent -= PortalActivationServiceOnMapRegionsEvent;
        Services.PlayerInputService.FlyUp -= PlayerInputServiceOnFlyUp;
        Services.BlockInteractionController.DigFinished -= BlockInteractionControllerOnDigFinished;
        Services.SpinnerController.Interrupted -= SpinnerControllerOnInterrupted;
    }
}
