/*
 * Wires the game session to the signals and events that drive it. The constructor calls
 * Subscribe() once Services and HUDController are set, and from then on input, server, map, HUD,
 * ad and entity events run handlers of this class or go straight from one service to another.
 * InitSignals adds the handlers for published signals, which Unsubscribe does not touch.
 * Unsubscribe takes back the event handlers, together with some that Subscribe() does not add. A
 * removal only works while Services still gives the same objects, since a delegate is matched by
 * its target and its method.
 */
using GameEngine.Graphics;
using Voxmoor.Protocol;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Model;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.Player.Navigation;
using Voxmoor.Signals.Network.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.Signals.Sound;

namespace Voxmoor.Controller.Game;

// Who listens to whom. What is added here is taken back in the other half.
public abstract partial class GameProcessController
{
    /// <summary>
    /// Name of the global shader vector that SetChatSizeShaderPosition writes. It has to match the
    /// name used in the shader, or the value does not get there.
    /// </summary>
    private const string ChatSize = "_ChatSize";

    /// <summary>
    /// Besides adding handlers this mutes the game at once. The lambdas read Services,
    /// GameInitializer and the virtual properties when a signal arrives, not when it is subscribed
    /// to.
    /// </summary>
    protected override void InitSignals()
    {
        // Sound stays off until the player is really in the game: FinishTeleport and
        // EnableSpectatorMode both publish the opposite.
        Publish(new SetEnableAudioSignal(false));
        Subscribe<ActivatePlayerSignal>(_ =>
        {
            // Asked anew for each signal, so a mode that overrides CanActivatePlayer can refuse at
            // one moment and agree at another.
            if (!CanActivatePlayer)
                return;
            // A dig still under way is ended before the player becomes active again, so it does
            // not run on into the new state.
            Services.BlockInteractionController.DigStop();
            ActivatePlayer();
        });
        Subscribe<StartSpectateSignal>(_ =>
        {
            // GameInitializer starts out null and is set later, so it must be read in here and not
            // while subscribing. In a mode without spectators the signal does nothing.
            if (GameInitializer.SupportSpectatorMode)
                EnableSpectatorMode();
        });
        // Goes through Teleport, so this jump is kept in LastTeleportAction like one to a player.
        Subscribe<TeleportToHomePointSignal>(signal => OnTeleportToHomePoint(signal.SelectedPoint.Position));
        Subscribe<ChangeCameraModeSignal>(signal => CameraModeChanged(signal.CameraMode));
        // Only raises a flag. The report itself waits until a chunk has been chosen.
        Subscribe<InitiateReportChunkSignal>(_ => WaitForChunkSelectionForReport = true);
        Subscribe<GpcChatCommandSignal>(signal => ProcessedChatCommand(signal.Command));
        Subscribe<OptionsUpdatedSignal>(signal => OnOptionsUpdated(signal.OptionsCategory));
        Subscribe<HotbarSlotSelectedSignal>(signal => OnHotbarSlotSelected(signal.Index));
        Subscribe<MapEventMessageClickedSignal>(signal => OnMapEventMessageClicked(signal.Metadata, signal.Message));
        // Size fills the leading components of the vector and the last one is 0. The value is
        // global, so it holds for all shaders that read this name.
        Subscribe<SetChatSizeShaderPosition>(signal => ShaderGlobals.SetVector(ChatSize, new Vector4(signal.Size, 0)));
        Subscribe<LeaveMapSignal>(ProcessLeaveMapSignal);
        Subscribe<LivingEntityAddedSignal>(signal => TakeSeat(signal.LivingMapEntityView));
        Subscribe<ActionFailedSignal>(signal =>
        {
            // The signal carries failures of many kinds of action. Only a failed chat message is
            // dealt with here, and the others fall through without effect.
            if (signal.ActionType == pMessage.Types.Type.ChatFailedEvent)
                OnChatFailed(signal.Error);
        });
    }

    /// <summary>
    /// Must run once per controller. A second call would add each handler again, so one event would
    /// be handled twice, and a single Unsubscribe would take back only one of the two. A handler
    /// added here needs its counterpart there, or the longer-lived services would go on calling
    /// this controller and keep it in memory.
    /// </summary>
    private void Subscribe()
    {
        var input = Services.PlayerInputService;
        // Movement goes straight to the player controller. The handlers further down belong to
        // this class, which can look at the state of the game before it acts.
        input.Move += Player.SetForwardAndStrafing;
        input.FlyUp += Player.FlyUp;
        input.FlyDown += Player.FlyDown;
        input.SneakModeSet += PlayerInputServiceOnSneakModeSet;
        input.Look += PlayerInputServiceOnLook;
        input.FlyModeSet += PlayerInputServiceOnFlyModeSet;
        input.Sprinted += PlayerInputServiceOnSprinted;
        input.DigStart += PlayerInputServiceOnDigStart;
        input.Dig += PlayerInputServiceOnDig;
        input.DigStop += PlayerInputServiceOnDigStop;
        input.Select += PlayerInputServiceOnSelect;
        input.Build += PlayerInputServiceOnBuild;
        input.UserInputStateChanged += PlayerInputServiceOnPlayerInputStateChanged;
        // These keys and the mouse wheel are listened to on standalone devices only. Unsubscribe
        // does not repeat the check, because removing a handler that was not added does nothing.
        if (DeviceInfo.IsStandalone)
        {
            input.ControlButtonPressed += PlayerInputServiceOnControlButtonPressed;
            input.HButtonPressed += PlayerInputServiceOnHButtonPressed;
            input.TButtonPressed += PlayerInputServiceOnTButtonPressed;
            input.FButtonPressed += PlayerInputServiceOnFButtonPressed;
            input.F3ButtonPressed += PlayerInputServiceOnF3ButtonPressed;
            input.MouseScrolled += PlayerInputServiceOnMouseScrolled;
        }

        Player.TransformChanged += PlayerControllerOnTransformChanged;
        // The HUD takes the health of the ridden mob directly, without a step in this class. The
        // delegate holds the HUDController of this moment.
        Player.RidingMobHealthChanged += HUDController.UpdateRidingEntityLiveStats;
        Player.CurrentItemUpdated += PlayerControllerOnCurrentItemUpdated;

        var server = Services.ProcessEventService;
        // What the server reports, both news and refusals. Handlers here change the state of the
        // map, the player and the chat, so they must not outlive the session.
        server.BulkBlockUpdates += ProcessEventServiceOnBulkBlockUpdates;
        server.UseBlockFailed += ProcessEventServiceOnUseBlockFailed;
        server.ModifiedBlock += ProcessEventServiceOnModifiedBlock;
        server.SubscribeChunksFailed += ProcessEventServiceOnSubscribeChunksFailed;
        // A refused move ends in MovePlayer, which puts the player where the server's answer says,
        // while an unasked change of position has its own handler on the next line.
        server.PlayerMoveFailedReceived += MovePlayer;
        server.PositionChangedEventReceived += UpdatePlayerPositionFromServer;
        server.MyPlayerUpdated += ProcessEventServiceOnMyPlayerUpdated;
        server.ClanChatReceived += ProcessEventServiceOnClanChatReceived;
        server.InventoryUpdated += ProcessEventServiceOnInventoryUpdated;
        server.TextMessageEvent += ProcessEventServiceOnTextMessageEvent;
        server.BlockEntityUpdated += ProcessEventServiceOnBlockEntityUpdated;
        server.ChatMessageReceived += AddChatMessage;

        MapController.InitialBuildChunksCompleted += MapControllerOnInitialBuildChunksCompleted;
        // When a chunklet is disposed of, its entities are cleared with it, and for a whole chunk
        // the block updates still waiting are dropped on the next line. Without these two,
        // entities and updates would be left for land that is no longer there.
        MapController.ChunkletDisposed += EntityViewService.ClearChunkletEntities;
        MapController.ChunkDisposed += Services.BlocksProcessService.ClearDelayedUpdateBlockFromChunk;
        MapController.ChunkletBuilt += MapControllerOnChunkletBuilt;
        MapController.MaxChunksCountExceeded += MapControllerOnMaxChunksCountExceeded;
        MapController.ProgressBarValueChanged += Services.ProgressBarController.ChangeProgress;
        MapController.ChunkReady += MapControllerOnChunkReady;
        // The map controller decides which chunks it wants, and the action service carries the
        // request out. This line and the next are the only link between them here.
        MapController.SubscribeChunks += Actions.SubscribeChunksAction;
        MapController.UnsubscribeChunks += Actions.UnsubscribeChunksAction;
        MapController.AllChunkletsBuilt += MapControllerOnAllChunkletsBuilt;

        // Closes the circle of digging: input raises Dig, the block interaction controller reports
        // DigFinished, and the input service is told to end its own dig.
        Services.BlockInteractionController.DigFinished += input.FinishDig;
        Services.BlockInteractionController.Selected += input.SetIsNewBlockSelected;
        Services.BlockInteractionController.BlockDestroyed += BlockInteractionControllerOnBlockDestroyed;
        Services.BlockInteractionController.OpenEntity += BlockInteractionControllerOnOpenEntity;
        // FinishTeleport returns without effect while a fullscreen ad is on display, so the end of
        // an ad matters to a teleport as well.
        Services.AdsManager.FullscreenAdDismissed += AdsManagerOnFullscreenAdDismissed;
        Services.AdsManager.RewardedAdDisplayed += AdsManagerOnRewardedAdDisplayed;
        HUDController.MainViewsStateChanged += HUDControllerOnMainViewsStateChanged;
        HUDController.EntityActionButtonClicked += TryToInteractWithEntity;
        HUDController.DirectionArrowControllerClicked += HUDControllerOnDirectionArrowControllerClicked;
        Services.ProgressBarController.CancelButtonClicked += ProgressBarControllerOnCancelButtonClicked;
        EntityViewService.UpdateChunkletCollider += EntityViewServiceOnUpdateChunkletCollider;
        EntityViewService.DriverIdChanged += EntityViewServiceOnDriverIdChanged;
        EntityViewService.MobControlledByPlayerRemoved += EntityViewServiceOnMobControlledByPlayerRemoved;
        // The kind of interaction the service finds decides which action button the HUD shows. A
        // click on it comes back through EntityActionButtonClicked above.
        Services.EntityInteractionService.EntityInteractionTypeChanged += HUDController.SetEntityActionButtonType;
        Services.ToolsService.TimeController.Tick += TimeControllerOnTick;
        Services.ViewStack.TopViewUpdated += OnViewOnTopChanged;
        Services.ViewStack.OnUpdated += OnViewStackUpdated;
        Actions.Disconnected += OnConnectionLost;
        Services.PlayerModel.WalledUpdated += ProcessCameras;
        // A turn made in the player model is passed back to the input service, so that its
        // rotation angle starts from the new direction and not from the old one.
        Services.PlayerModel.Turned += input.InitializeRotationAngle;
    }

    /// <summary>
    /// Mirrors Subscribe() and follows its order, which makes the two easy to compare. It may run
    /// when some handlers are not attached, since removing an absent one is harmless.
    /// </summary>
    private void Unsubscribe()
    {
        var input = Services.PlayerInputService;
        input.Move -= Player.SetForwardAndStrafing;
        input.FlyUp -= Player.FlyUp;
        input.FlyDown -= Player.FlyDown;
        input.SneakModeSet -= PlayerInputServiceOnSneakModeSet;
        input.Look -= PlayerInputServiceOnLook;
        input.FlyModeSet -= PlayerInputServiceOnFlyModeSet;
        input.Sprinted -= PlayerInputServiceOnSprinted;
        input.DigStart -= PlayerInputServiceOnDigStart;
        input.Dig -= PlayerInputServiceOnDig;
        input.DigStop -= PlayerInputServiceOnDigStop;
        input.Select -= PlayerInputServiceOnSelect;
        input.Build -= PlayerInputServiceOnBuild;
        input.UserInputStateChanged -= PlayerInputServiceOnPlayerInputStateChanged;
        // Removed on every device, though added on standalone ones only.
        input.ControlButtonPressed -= PlayerInputServiceOnControlButtonPressed;
        input.HButtonPressed -= PlayerInputServiceOnHButtonPressed;
        input.TButtonPressed -= PlayerInputServiceOnTButtonPressed;
        input.FButtonPressed -= PlayerInputServiceOnFButtonPressed;
        input.F3ButtonPressed -= PlayerInputServiceOnF3ButtonPressed;
        input.MouseScrolled -= PlayerInputServiceOnMouseScrolled;

        Player.TransformChanged -= PlayerControllerOnTransformChanged;
        Player.RidingMobHealthChanged -= HUDController.UpdateRidingEntityLiveStats;
        Player.CurrentItemUpdated -= PlayerControllerOnCurrentItemUpdated;
        // Not added in Subscribe(). It is removed here all the same, so that whoever attached it
        // during the session need not do so.
        Player.HandGestureChanged -= PlayerControllerOnActionTypeChanged;

        var server = Services.ProcessEventService;
        server.BulkBlockUpdates -= ProcessEventServiceOnBulkBlockUpdates;
        server.UseBlockFailed -= ProcessEventServiceOnUseBlockFailed;
        server.ModifiedBlock -= ProcessEventServiceOnModifiedBlock;
        server.SubscribeChunksFailed -= ProcessEventServiceOnSubscribeChunksFailed;
        server.PlayerMoveFailedReceived -= MovePlayer;
        server.PositionChangedEventReceived -= UpdatePlayerPositionFromServer;
        server.MyPlayerUpdated -= ProcessEventServiceOnMyPlayerUpdated;
        server.ClanChatReceived -= ProcessEventServiceOnClanChatReceived;
        server.InventoryUpdated -= ProcessEventServiceOnInventoryUpdated;
        server.TextMessageEvent -= ProcessEventServiceOnTextMessageEvent;
        server.BlockEntityUpdated -= ProcessEventServiceOnBlockEntityUpdated;
        server.ChatMessageReceived -= AddChatMessage;
        // This handler and the next three are not added in Subscribe() either, and go in the same
        // way.
        server.LeaveMapFailed -= ProcessEventServiceOnLeaveMapFailed;
        server.ActionFailed -= ProcessEventServiceOnActionFailed;
        server.PutBlockFailedEvent -= ProcessEventServiceOnPutBlockFailed;
        server.TaskRewardedEvent -= ProcessEventServiceOnTaskRewarded;
        // Takes the teleport handlers too, among them the one for loaded chunks that is attached
        // only while a teleport is on its way.
        UnsubscribeFromTeleportEvents();

        MapController.InitialBuildChunksCompleted -= MapControllerOnInitialBuildChunksCompleted;
        MapController.ChunkletDisposed -= EntityViewService.ClearChunkletEntities;
        MapController.ChunkDisposed -= Services.BlocksProcessService.ClearDelayedUpdateBlockFromChunk;
        MapController.ChunkletBuilt -= MapControllerOnChunkletBuilt;
        MapController.MaxChunksCountExceeded -= MapControllerOnMaxChunksCountExceeded;
        MapController.ProgressBarValueChanged -= Services.ProgressBarController.ChangeProgress;
        MapController.ChunkReady -= MapControllerOnChunkReady;
        MapController.SubscribeChunks -= Actions.SubscribeChunksAction;
        MapController.UnsubscribeChunks -= Actions.UnsubscribeChunksAction;
        MapController.AllChunkletsBuilt -= MapControllerOnAllChunkletsBuilt;
        MapController.ChunkletVisibilityChanged -= MapControllerOnChunkletVisibilityChanged;
        // Two different handlers can hang on this event, one for ordinary loading and one for a
        // restored session. Each has to be removed by its own name.
        MapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoaded;
        MapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoadedAfterRestoreSession;

        Services.BlockInteractionController.DigFinished -= input.FinishDig;
        Services.BlockInteractionController.Selected -= input.SetIsNewBlockSelected;
        Services.BlockInteractionController.BlockDestroyed -= BlockInteractionControllerOnBlockDestroyed;
        Services.BlockInteractionController.OpenEntity -= BlockInteractionControllerOnOpenEntity;
        Services.AdsManager.FullscreenAdDismissed -= AdsManagerOnFullscreenAdDismissed;
        Services.AdsManager.RewardedAdDisplayed -= AdsManagerOnRewardedAdDisplayed;
        HUDController.MainViewsStateChanged -= HUDControllerOnMainViewsStateChanged;
        HUDController.EntityActionButtonClicked -= TryToInteractWithEntity;
        HUDController.DirectionArrowControllerClicked -= HUDControllerOnDirectionArrowControllerClicked;
        Services.ProgressBarController.CancelButtonClicked -= ProgressBarControllerOnCancelButtonClicked;
        EntityViewService.UpdateChunkletCollider -= EntityViewServiceOnUpdateChunkletCollider;
        EntityViewService.DriverIdChanged -= EntityViewServiceOnDriverIdChanged;
        EntityViewService.MobControlledByPlayerRemoved -= EntityViewServiceOnMobControlledByPlayerRemoved;
        Services.EntityInteractionService.EntityInteractionTypeChanged -= HUDController.SetEntityActionButtonType;
        // Another handler that Subscribe() does not attach, removed whether it is there or not.
        Services.EnvironmentController.SkyLightLevelChanged -= EnvironmentControllerOnSkyLightLevelChanged;
        Services.ToolsService.TimeController.Tick -= TimeControllerOnTick;
        Services.ViewStack.TopViewUpdated -= OnViewOnTopChanged;
        Services.ViewStack.OnUpdated -= OnViewStackUpdated;
        Actions.Disconnected -= OnConnectionLost;
        Services.PlayerModel.WalledUpdated -= ProcessCameras;
        Services.PlayerModel.Turned -= input.InitializeRotationAngle;
    }
}
