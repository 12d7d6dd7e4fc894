/*
 * Prepares a map for play, from the first setup to the moment when the view opens and the player
 * can be activated. Initialize stores the mode's settings and subscribes to events; a first join
 * or a rejoin then sets the origin, places the player and asks for chunks. When the first chunks
 * are built, MapControllerOnInitialBuildChunksCompleted shows the game and tries to finish. A
 * fullscreen ad may still cover the screen then, so its dismissal runs the same finishing step
 * again. The origin in Offset must be set before any server position is converted.
 */
using GameEngine.Loop;
using Voxmoor.Ads;
using Voxmoor.Model.Common;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.Tools.Performance;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// From the answer of the server to a player who can move.
public abstract partial class GameProcessController
{
    /// <summary>
    /// Marks start parameters without a friend. In TeleportToFriendId itself, 0 stands for no
    /// friend.
    /// </summary>
    private const long NoFriend = long.MinValue;

    /// <summary>
    /// 0 until the first room update. HeightOf never returns 0, so that first update always sets up
    /// the height.
    /// </summary>
    private int _worldHeight;

    public virtual void Initialize(IGameInitializer gameInitializer, StartGameParams startGameParams, Bounds2i mapBounds)
    {
        Step("GPC.Initialize 1", () =>
        {
            // Stored in the first step, because other methods of this class read the mode's
            // settings from this property.
            GameInitializer = gameInitializer;
            Map.SupportsStatusEffectVisualization = gameInitializer.StatusEffectParticlesEnabled;
            Map.DisableLightRecalculate = gameInitializer.DisableLightRecalculate;
        });
        Publish(new UpdateOptionsSignal(gameInitializer.IsUserProfileEnabled, Map.IsMapRentable));
        Step("GPC.Initialize 2", () => HUDController.Initialize(gameInitializer));
        Step("GPC.Initialize 3", () =>
        {
            Services.EntityInteractionService.SetEntityInteractionButtonEnabled(gameInitializer.IsEntityInteractionButtonEnabled);
            Player.SetShouldPushOutOfBlocks(gameInitializer.ShouldPushOutOfBlocks);
        });
        Step("GPC.Initialize 5", () =>
        {
            // The handlers are attached on each call, so a second call without detaching them
            // would make every failure report twice.
            SubscribeOnTeleportEvents();
            Services.ProcessEventService.LeaveMapFailed += ProcessEventServiceOnLeaveMapFailed;
            Services.ProcessEventService.ActionFailed += ProcessEventServiceOnActionFailed;
            Services.ProcessEventService.PutBlockFailedEvent += ProcessEventServiceOnPutBlockFailed;
            Services.ProcessEventService.TaskRewardedEvent += ProcessEventServiceOnTaskRewarded;
        });
        Step("GPC.Initialize 6", () =>
        {
            SetStartGameParams(startGameParams);
            Map.InitBounds(mapBounds);
        });
    }

    public void ProcessRoomUpdate(pRoom room)
    {
        // Must come first, since the next step reads Map.WorldHeight after the room has been
        // applied.
        Step("GPC ProcessRoomUpdate 1", () => Map.UpdateRoom(room));
        Step("GPC ProcessRoomUpdate 2", () =>
        {
            // Once for each game: its map services are new, even when the last map was as high.
            if (_worldHeight == HeightOf(Map.WorldHeight))
                return;
            // A room without a height gives 128. On the first update 0 differs from 128 and the
            // map is set up; on the next one both are 128 and the step returns. That return leaves
            // just this step, so the chunk height below is still handled.
            _worldHeight = HeightOf(Map.WorldHeight);
            MapController.InitHeight(_worldHeight);
        });
        Step("GPC ProcessRoomUpdate 3", () =>
        {
            // A height of zero or less means the room doesn't give one, and the present value
            // stays.
            if (room.ChunkHeight > 0)
                Services.EnvironmentController.UpdateChunkHeight(room.ChunkHeight);
        });
    }

    public void SetWeather(pWeatherState weatherState) => Services.EnvironmentController.ToggleWeatherState(weatherState);

    public virtual void ProcessJoinMapSucceeded(pPlayer player, bool showAd)
    {
        // The origin moves to the player's chunk before StartGameInitialization, which converts
        // his position with it.
        Offset.Initialize(player.Position.ChunkPosition, true);
        StartGameInitialization(player);
        Services.EnvironmentController.EnableAndSetCameraContainer(Player.CameraContainer);
        ResetFieldOfView();
        // Passes null where a rejoin passes the server's list of chunks.
        MapController.SyncChunkPositions(null, true, false);
        Tasks.Map.ExecInMain(() => Services.ProgressBarController.EnableBackButton(true));
        if (showAd)
        {
            // The ad is asked for after the chunks, so loading goes on behind it.
            Log.Info(() => "Calling fullscreen ad AFTER game start");
            ScheduleShowFullscreenAd();
        }

        ReportSettings();
        if (Map.IsOwnedRoom)
            Services.OptionsService.AddRecentJoinRoom(RoomId);
    }

    public virtual void ProcessMapRejoined(pPlayer playerInfo, IList<pChunkPosition> chunkPositions)
    {
        // Block updates still waiting from before the break are dropped before the map is brought
        // up to date.
        Services.BlocksProcessService.ClearDelayedUpdateBlockProcessDict();
        // The land around the player was kept, so the origin stays, wherever the player is now.
        Offset.Initialize(playerInfo.Position.ChunkPosition, false);
        StartGameInitialization(playerInfo);
        Services.EnvironmentController.EnableAndSetCameraContainer(Player.CameraContainer);
        ResetFieldOfView();
        // The server's chunk positions are converted to the local origin first, so this must
        // follow Offset.Initialize.
        MapController.SyncChunkPositionsFiltered(
            [.. chunkPositions.Select(position => Offset.ApplyOffset((Vector2i)position))], true, false);
    }

    public void PauseGame(bool isPaused)
    {
        Log.Info(() => $"Player position on PauseGame: {isPaused}; pos: {PlayerServerChunk}");
        // Both ways have their own conditions: pausing does nothing in modes that don't deactivate
        // idle players, and resuming does nothing while chunks are missing or a teleport is
        // running.
        if (isPaused)
            DeactivatePlayer(false);
        else
            ActivatePlayer();
    }

    /// <summary>A player who follows a friend loads little land at first, so that he arrives sooner.</summary>
    protected virtual void SetStartGameParams(StartGameParams startGameParams)
    {
        // Without a friend the property keeps its value, so the marker never reaches the teleport
        // code.
        if (startGameParams.FriendId != NoFriend)
            TeleportToFriendId = startGameParams.FriendId;
    }

    protected virtual void MapControllerOnInitialBuildChunksCompleted()
    {
        PrepareHUDAfterInitialChunksBuilt();
        EntityViewService.Initialize();
        Services.ParticleGeneratorService.Activate();
        Services.EnvironmentController.SkyLightLevelChanged += EnvironmentControllerOnSkyLightLevelChanged;
        MapController.ChunkletVisibilityChanged += MapControllerOnChunkletVisibilityChanged;
        // Detaches itself, so that the steps here, with their own subscriptions, run once for each
        // time it was attached.
        MapController.InitialBuildChunksCompleted -= MapControllerOnInitialBuildChunksCompleted;
        // The event reports later changes, so the handler is called once by hand for the present
        // light.
        EnvironmentControllerOnSkyLightLevelChanged();
        // Must be set before FinishInitialBuild, which returns early without it.
        _allInitialChunksLoaded = true;
        FinishInitialBuild();
        Services.ToolsService.TimeController.SetPaused(false);
        // An interval of zero or less switches the measurement off.
        if (Prefs.AverageFPSInterval.Value <= 0)
            return;
        Services.AverageFps.Value.Reset();
        Services.AverageFps.Value.StartRecord();
    }

    protected virtual void PrepareHUDAfterInitialChunksBuilt()
    {
        Player.HandGestureChanged += PlayerControllerOnActionTypeChanged;
        // Happens before the loading screen closes, so the player doesn't first see the place he
        // is about to leave.
        if (TeleportToFriendId != 0 && IsPossibleToTeleportToFriend)
            TeleportToPlayerInCurrentRoom(TeleportToFriendId, false);
        Log.Info(() => "PrepareHUDAfterAllChunksBuilt");
        // Loading can no longer be cancelled from here on.
        Services.ProgressBarController.CancelButtonClicked -= ProgressBarControllerOnCancelButtonClicked;
        Player.UpdateHandItemLightLevel();
        OnLoadingFinished();
        Player.PlayTeleportSFX(HandGesture.MapJoined);
        PlayTimeReporter.ReportMapBuildTime(Prefs.ChunkletLookRadius.Value);
        Publish(new SetEnableAudioSignal(true));
    }

    protected virtual void OnLoadingFinished()
    {
        // The position is shown before the view opens, so that it isn't empty or stale at first
        // sight.
        ShowWhereThePlayerIs();
        ShowView();
        Services.ProgressBarController.CloseView();
        IsLoadingFinished = true;
    }

    protected virtual void OnInitialBuildFinished() => Tasks.Game.ExecInMain(() =>
    {
        Services.AudioListenerService.SwitchToGameListener();
    });

    /// <summary>Without this the compass waits for the first move, also after a teleport.</summary>
    protected void ShowWhereThePlayerIs() => UpdatePositionInfo(
        Player.ChunkPosition, Player.CurrentRotationY, Model.Map.Chunk.ToLocalPosition(Player.Position), true);

    protected virtual void ActivatePlayer()
    {
        // Each condition guards against moving on land that isn't there: the chunks must be built,
        // no teleport may be running, and the player's own chunk must be more than a stub. Callers
        // may try at any time, as a failed check changes nothing.
        if (CanActivatePlayer && MapController.IsAllChunksBuilt && !Services.TeleportService.IsTeleporting
            && !Map.GetChunk(Player.ChunkPosition).IsStub)
        {
            Player.Activate(GameInitializer.CanDeactivateIdlePlayer, false);
        }
    }

    protected void DeactivatePlayer(bool force)
    {
        if (GameInitializer.CanDeactivateIdlePlayer)
            Player.Deactivate(force);
    }

    /// <summary>Rooms that don't say how high they are have the usual height.</summary>
    private static int HeightOf(int worldHeight) => worldHeight > 0 ? worldHeight : 128;

    /// <summary>
    /// Runs the step under a label in the profiler. The steps run one after another, so later ones
    /// can rely on earlier ones.
    /// </summary>
    private static void Step(string label, Action step) => FrameProfiler.Invoke(step, () => label, null);

    private void StartGameInitialization(pPlayer player)
    {
        // Changes the position in place. The yaw, the placing of the player and the map setup
        // below all use the converted values, so this has to come first.
        player.Position.UnpackRotationAndApplyOffset(Offset);
        Services.ToolsService.AppStateManager.SetState(ApplicationState.OnMap);
        // The locally stored nickname replaces the one in the server's answer. An answer without
        // user data is accepted.
        if (player.User != null)
            player.User.Nickname = Prefs.Nickname.Value;
        Application.AllowScreenSleep = false;
        UpdateLookRadius();
        // Back on the map he looks on where he looks, and tells it anew: what he told last may be lost with the connection.
        if (_knownYaw != null)
            _knownYaw = player.Position.Yaw;
        Services.PlayerModel.LastSentYaw = player.Position.Yaw;
        PlacePlayer(player.Position);
        EntityViewService.Initialize();
        MapController.Initialize(player.Position, ChunkletLookRadius);
        // Removing before adding keeps a single subscription when the player joins again before
        // all chunks have come. Removing a handler that isn't attached does nothing.
        MapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoaded;
        MapController.AllRequestedChunksLoaded += MapControllerOnAllRequestedChunksLoaded;
        UpdatePlayerInfo(player);
        Log.Info(() => $"JoinMap with radius: {Prefs.ChunkletLookRadius.Value}");
    }

    private void MapControllerOnAllRequestedChunksLoaded(TeleportChunkLoadState state)
    {
        // Other load states are ignored and the handler stays attached until all chunks are there.
        // Then it detaches itself and updates the light of the entities once.
        if (state != TeleportChunkLoadState.AllChunkLoaded)
            return;
        MapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoaded;
        UpdateEntitiesLight();
    }

    private void ScheduleShowFullscreenAd()
    {
        // Once all chunks are loaded there is no wait left to fill, so no ad is asked for. The
        // skip flag is cleared just when an ad was really shown.
        if (_allChunksLoaded || !Services.AdsManager.ShowFullscreenAd(FullscreenAdLocation.Loading, false))
            return;
        Log.Info(() => "ScheduleShowFullscreenAd");
        Services.AdsManager.SkipDisplayingFullscreenAdOnce = false;
    }

    private void FinishInitialBuild()
    {
        // Called both when the first chunks are built and when an ad is dismissed. If the build
        // ends behind an ad, the first call returns here and the dismissal finishes the job; if
        // the ad goes first, the missing chunks stop that call and the build finishes it.
        if (IsGameOverWindowShown || !_allInitialChunksLoaded || Services.AdsManager.IsDisplayingFullscreenAds)
            return;
        Log.Info(() => "FinishInitialBuild");
        OnInitialBuildFinished();
    }

    private void AdsManagerOnFullscreenAdDismissed()
    {
        // Comes before the check of _enabled, so on standalone devices the cursor lock is switched
        // even when the game isn't enabled.
        if (DeviceInfo.IsStandalone)
            HUDController.ToggleCursorLockState();
        if (!_enabled)
            return;
        if (CanActivatePlayer)
            ActivatePlayer();
        Loggers.Ads.Info(() => "AdsManagerOnFullscreenAdDismissed");
        // An ad can also cover a teleport, and then the teleport is what has to be finished.
        if (Services.TeleportService.IsTeleporting)
            FinishTeleport();
        else
            FinishInitialBuild();
    }

    /// <summary>
    /// Forced, unlike the pause, though modes that don't deactivate idle players still ignore it.
    /// </summary>
    private void AdsManagerOnRewardedAdDisplayed() => DeactivatePlayer(true);

    private void ProgressBarControllerOnCancelButtonClicked() => ForceQuit(true);

    private static void ReportSettings()
    {
        // Sent on a first join but not on a rejoin, so a lost connection doesn't count the
        // settings twice.
        AnalyticsWrapper.LogEventWithParameters("SetStartGameParams", new Dictionary<string, string>
        {
            ["InvertYAxis"] = Prefs.InvertYAxis.Value.ToString(),
            ["IsSplitControlMode"] = Prefs.IsSplitControlMode.Value.ToString(),
            ["HideMovePad"] = Prefs.HideMovePad.Value.ToString(),
            ["Skin"] = Prefs.SkinId.Value.ToString(),
        });
        AnalyticsWrapper.LogEventWithParameters("JoinMapGraphicsOption", new Dictionary<string, string>
        {
            ["EnableClouds"] = Prefs.EnableClouds.Value.ToString(),
            ["ChunkletLookRadius"] = Prefs.ChunkletLookRadius.Value.ToString(),
            ["DisableNight"] = Prefs.DisableNight.Value.ToString(),
            ["FieldOfView"] = Prefs.FieldOfView.Value.ToString(),
            ["TexturePack"] = Prefs.TexturePack.Value.ToString(),
        });
    }
}
