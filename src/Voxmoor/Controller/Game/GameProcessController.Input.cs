/*
 * Turns taps, keys and scrolling into digging, building, looking, moving and opening of views. A
 * tap goes to a creature first, then to the clicked block's own action, and last to building;
 * digging asks for the rights to the chunk before it starts. Results that forbid a change end in
 * ShowRefusal, which chooses the message or hands over to a virtual method of the game mode. Most
 * handlers check for spectator mode themselves, so a new one has to do so too.
 */
using GameEngine.Timing;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Rewards;
using Voxmoor.Service.UserInput;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Map.GameMenu;
using Voxmoor.Signals.Map.Sign;
using Voxmoor.Signals.Report.Navigation;
using Voxmoor.Signals.Reward.Navigation;

namespace Voxmoor.Controller.Game;

// What the player wants to do, and why he may not.
public abstract partial class GameProcessController
{
    /// <summary>
    /// In degrees to each side of the boat's bow.
    /// </summary>
    private const int MaxBoatLookAngle = 90;

    /// <summary>The next tap chooses the chunk to report.</summary>
    protected bool WaitForChunkSelectionForReport { get; set; }

    /// <summary>
    /// Ignored until the game is enabled, and for spectators.
    /// </summary>
    protected override void OnEscapePressed()
    {
        if (_enabled && !Player.SpectatorModeEnabled)
            Publish(new ShowGameMenuSignal());
    }

    protected virtual void PlayerInputServiceOnDigStart(int fingerIndex, Vector2 fingerPosition)
    {
        if (Player.SpectatorModeEnabled || Services.AdsManager.IsDisplayingRewardedAds)
            return;
        var blocks = Services.BlockInteractionController;
        // Without a block under the finger there is nothing to dig and nothing to explain.
        if (blocks.GetInteractionBlockInfoByFingerPosition(fingerPosition, false) is not { } info)
            return;
        var result = blocks.GetChunkRentStatus(info, out var renterId);
        // The player's own chunk counts here just in modes that show these messages. Elsewhere
        // that result goes to ShowRefusal, which stays silent for it. "&&" binds tighter than
        // "||", so plain Success needs no such condition.
        if (result == InteractionResult.Success
            || result == InteractionResult.SuccessInMyChunk && GameInitializer.AllowSystemMessagesOnMapModification)
        {
            DigStart(info.BlockPosition, info.HitPoint);
        }
        else
        {
            ShowRefusal(result, renterId);
        }
    }

    protected virtual void PlayerInputServiceOnDig(Vector2 fingerPosition, DigEventArgs digEventArgs)
    {
        if (Services.AdsManager.IsDisplayingRewardedAds)
            return;
        // Runs while the finger stays down, after DigStart has had its answer about the chunk.
        var result = Services.BlockInteractionController.TryRemoveBlock(fingerPosition, digEventArgs);
        // Other results pass without a message. None of these three makes ShowRefusal read the
        // renter, so null will do.
        if (result is InteractionResult.EditChunkForbidden or InteractionResult.NeighborChunkAbsent or InteractionResult.DigTvBlockInBattleMode)
            ShowRefusal(result, null);
    }

    protected virtual void PlayerInputServiceOnDigStop(int fingerIndex) => Services.BlockInteractionController.DigStop();

    protected virtual void PlayerInputServiceOnBuild(Vector2 fingerPosition)
    {
        // When this check fails, the tap has already been used up by a creature or by a swing at
        // the air, and a pending chunk report keeps waiting.
        if (Player.SpectatorModeEnabled || !CanPerformActionOnBlockAtFingerPosition(fingerPosition, out var info))
            return;
        var blocks = Services.BlockInteractionController;
        var buildPosition = blocks.CalculateBuildPosition(ref info);
        if (WaitForChunkSelectionForReport)
        {
            // Reset before publishing, so that one tap reports one chunk and the next tap builds
            // again.
            WaitForChunkSelectionForReport = false;
            // Positions in the game are relative to a movable origin. The offset is taken out so
            // that the report names the chunk as the server knows it.
            Publish(new ReportChunkSignal(Offset.RemoveOffset(Chunk.ToChunkPosition(buildPosition))));
            return;
        }

        // A block that reacts to the click uses up the tap, so nothing is built against it.
        if (blocks.PerformActionOnBlockPosition(info.BlockPosition))
        {
            Player.PlayBuildAnimation();
            return;
        }

        // A creature in the target cell stops the building without a message.
        if (Services.EntityInteractionService.AnyEntityStandsIn((Vector3)buildPosition))
            return;
        var result = blocks.Build(buildPosition, info.HitPoint, info.Side, out var renterId);
        // Called on success as well, since ShowRefusal has no case for it and shows nothing.
        // EquipItem also arrives this way, and there the item is put on.
        ShowRefusal(result, renterId);
    }

    protected virtual void PlayerInputServiceOnSelect(bool state, Vector2 fingerPosition)
    {
        // A creature under the finger takes the tap, so the block behind it isn't highlighted.
        if (Player.Initialized && !Player.SpectatorModeEnabled
            && !Services.EntityInteractionService.IsEntityHit(fingerPosition, out _, out var distanceToEntity))
        {
            Services.BlockInteractionController.HighlightBlock(state, fingerPosition, distanceToEntity);
        }
    }

    protected virtual void PlayerInputServiceOnPlayerInputStateChanged(bool state)
    {
        if (!state)
            Player.Stop();
    }

    protected virtual void PlayerInputServiceOnTButtonPressed()
    {
        if (!Player.SpectatorModeEnabled)
            Publish(new ShowChatViewSignal());
    }

    protected virtual void BlockInteractionControllerOnOpenEntity(short blockId, Vector3i position)
    {
        // Signs are opened from here. Blocks in HasWindow pass without action or error, and any
        // other id is logged, so a new block with a window must be added to that list.
        if (blockId is BlockFactory.SignId or BlockFactory.WallSignId)
            Publish(new ShowSignViewSignal(position));
        else if (!HasWindow(blockId))
            Log.Error($"Failed to open entity with id {blockId}");
    }

    protected virtual void DigStart(Vector3i blockPosition, Vector3 hitPoint) =>
        Services.BlockInteractionController.DigStart(blockPosition, hitPoint);

    protected virtual bool TryToEquipSelectedItem() => Services.BlockInteractionController.TryToEquipSelectedItem();

    protected virtual void SetFlyMode(bool isFlying) => Player.SetFlyMode(isFlying);

    /// <summary>
    /// ShowRefusal calls this with the renter's id when a chunk or map belongs to somebody. A mode
    /// where that can happen has to override it, as the base does no more than log.
    /// </summary>
    protected virtual void ProcessAttemptToEditRentedChunk(long renterId) =>
        Log.Error("ProcessAttemptToEditRentedChunk method shouldn't be called in anything except Creative mode");

    /// <summary>
    /// Empty by default, so a mode without such a dialog refuses without a word. ShowRefusal calls
    /// it when the chunk is rented but the renter is unknown.
    /// </summary>
    protected virtual void ShowModifyRentedChunkRestrictionDialog()
    {
    }

    protected virtual void ShowSpawnZoneRestrictionMessage()
    {
    }

    /// <summary>Otherwise the tap is spent: it has hit a creature or, without a block in reach, the air.</summary>
    protected bool CanPerformActionOnBlockAtFingerPosition(Vector2 fingerPosition, out RaycastBlockInfo info)
    {
        info = default;
        // The creature check comes first and also yields the distance, which the block check below
        // takes into account.
        if (CheckForLivingEntityHit(fingerPosition, out var distanceToEntity))
            return false;
        if (Services.BlockInteractionController.CanInteractAtFingerPosition(fingerPosition, distanceToEntity, out info))
            return true;
        // With no block in reach the tap may still put on the held item. The swing sound is for
        // when that fails, while the attack animation plays either way.
        if (!TryToEquipSelectedItem())
            Player.PlaySwingHandSound();
        Player.PlayAttackAnimation();
        return false;
    }

    /// <summary>What the fingers do follows what is in hand.</summary>
    protected void CheckUseMode()
    {
        var item = Player.CurrentItem;
        // An empty hand leaves the last mode in place instead of switching it off.
        if (!item.IsEmpty)
        {
            Services.PlayerInputService.SetUseMode(
                Player.IsHoldingRangeWeapon || BlockFactory.ItemsCanBeUsed.Contains(item.Item.Id) || Player.ItemCanBeEaten);
        }
    }

    protected void CancelShooting()
    {
        Player.CancelShooting();
        Publish(new UpdateChatStateSignal());
    }

    /// <summary>
    /// Used to tell blocks that are known to have a window from ids that nobody handles.
    /// </summary>
    private static bool HasWindow(short blockId) => blockId is BlockFactory.DispenserId or BlockFactory.ChestId
        or BlockFactory.WorkBenchId or BlockFactory.FurnaceId or BlockFactory.FurnaceActiveId or BlockFactory.EnchantmentTableId
        or BlockFactory.BrewingStandId or BlockFactory.EnderChestId or BlockFactory.AnvilId or BlockFactory.TrappedChestId
        or BlockFactory.HopperBlockId or BlockFactory.DropperId;

    /// <summary>Modes without such messages tell only of land that nobody may change.</summary>
    private void ShowRefusal(InteractionResult result, long? renterId)
    {
        // These modes use the general EditChunkForbidden text even for the spawn zone, and drop
        // every other result, EquipItem included.
        if (!GameInitializer.AllowSystemMessagesOnMapModification)
        {
            if (result == InteractionResult.SpawnZone)
            {
                HUDController.AddSystemMessage(
                    LangResources.Messages.EditChunkForbidden, SystemMessagesType.Message, FontType.Engine);
            }

            return;
        }

        // Results without a case, such as Success and Failed, do nothing. The order of the cases
        // matters where a "when" depends on renterId.
        switch (result)
        {
            case InteractionResult.DigTvBlockInBattleMode:
                HUDController.AddSystemMessage(
                    LangResources.Messages.DigTvBlockInBattleMode, SystemMessagesType.Error, FontType.Ui);
                break;
            case InteractionResult.NeighborChunkAbsent:
                ShowWarning(LangResources.Messages.BuildWithoutNeighborChunksLoadMessage);
                break;
            case InteractionResult.EditChunkForbidden:
                ShowWarning(LangResources.Messages.EditChunkForbidden);
                break;
            case InteractionResult.SpawnZone:
                ShowSpawnZoneRestrictionMessage();
                break;
            // Catches the unknown renter first, so that the shared case further down can rely on
            // an id.
            case InteractionResult.RentedChunk when renterId == null:
                ShowModifyRentedChunkRestrictionDialog();
                break;
            // The "when" belongs to the second label alone: EditMapForbidden always lands here,
            // but EditMapAllowedOnlyForFriends just without a renter.
            case InteractionResult.EditMapForbidden:
            case InteractionResult.EditMapAllowedOnlyForFriends when renterId == null:
                ShowWarning(LangResources.Messages.EditMapForbidden);
                break;
            case InteractionResult.RentedChunk or InteractionResult.EditMapAllowedOnlyForFriends:
                // The id can't be null here, because both results were caught above when it was. A
                // RentedChunk with renter 42 skips those cases and passes 42 on.
                ProcessAttemptToEditRentedChunk(renterId!.Value);
                break;
            case InteractionResult.ModifyUpperBlocks:
                ShowWarning(LangResources.Messages.ModifyUpperBlocks);
                break;
            case InteractionResult.TryToPutEmptyStack:
                ShowWarning(LangResources.Messages.TryToPutEmptyStack);
                break;
            // Not a refusal: the held item is meant to be worn, so the tap puts it on.
            case InteractionResult.EquipItem:
                TryToEquipSelectedItem();
                break;
            case InteractionResult.LiquidSpillForbidden:
                ShowWarning(LangResources.Messages.LiquidsSpillForbidden);
                break;
        }
    }

    private void PlayerInputServiceOnLook(Vector3 angle)
    {
        if (Player.RidingState == RidingState.ControlledBoat)
        {
            // Who already looks further back may stay so.
            var side = MathU.DeltaAngle(Player.RidingEntityRotationYaw, Player.CurrentRotationY);
            // Normally 90. At 120 degrees from the bow the limit is 120, and once he has turned
            // back to 100 it is 100, so it shrinks towards 90 and never snaps the view round.
            var farthest = MathF.Max(MaxBoatLookAngle, MathF.Abs(side));
            // The boat's direction, counted in the same full turns as the player's own rotation.
            // With the boat at 10 and the view at 380, side is 10 and bow is 370, so a wish for
            // 500 is held at 460. Clamping round the raw 10 would spin the view by a turn.
            var bow = Player.CurrentRotationY - side;
            angle.Y = bow + Math.Clamp(angle.Y - bow, -farthest, farthest);
        }

        Player.Look(angle);
    }

    private void PlayerInputServiceOnFlyModeSet(bool isFlying)
    {
        // Riding has to end before flying starts. Switching flying off needs no such step.
        if (isFlying && Player.RidingState != RidingState.None)
        {
            GetOff();
            SetRidingEntity(0);
        }

        SetFlyMode(isFlying);
    }

    private void PlayerInputServiceOnSneakModeSet(bool isSneak)
    {
        // On foot the key means sneaking. On a mount or in a boat it means getting off, and
        // releasing it there does nothing.
        if (Player.RidingState == RidingState.None)
        {
            Player.SetSneakMode(isSneak);
            return;
        }

        if (!isSneak)
            return;
        GetOff();
        // Clears the sneak state in the input service, since this press was spent on getting off.
        Services.PlayerInputService.IsSneakMode = false;
    }

    private void PlayerInputServiceOnSprinted()
    {
        if (GameInitializer.IsSprintAvailable)
            Player.StartSprinting();
    }

    private void OnHotbarSlotSelected(int slotIndex)
    {
        // Choosing the current slot again is ignored, so it doesn't break off eating or drawing a
        // bow. The slot without an item can be chosen just in modes with a pipette.
        if (slotIndex == Player.CurrentSlot || slotIndex == GameConstants.SlotIndexWithoutItem && !GameInitializer.SupportsPipette)
            return;
        Player.SetCurrentItemSlot(slotIndex);
        // Must follow the slot change, because it reads the current item.
        CheckUseMode();
        // A dead player still changes slots, but has no eating or shooting to stop.
        if (!Player.IsAlive)
            return;
        if (Player.IsEating)
            Player.EatingStop();
        else if (Player.RangeWeaponIsCharging)
            CancelShooting();
        Log.Info(() => $"Select item: [index: {slotIndex}; {Player.CurrentItem}]");
    }

    private void PlayerControllerOnCurrentItemUpdated()
    {
        // The item can change without a slot change, so a charge is dropped here too once the hand
        // no longer holds a ranged weapon.
        if (Player is { RangeWeaponIsCharging: true, IsHoldingRangeWeapon: false })
            CancelShooting();
        HUDController.CheckConditionsToShowCross();
        Services.EntityInteractionService.UpdateEntityActionButton();
    }

    private void PlayerControllerOnActionTypeChanged() => Actions.HandAction(Player.CurrentHandGesture);

    private void PlayerInputServiceOnControlButtonPressed(bool state)
    {
        if (state)
            Player.Stop();
    }

    private void PlayerInputServiceOnHButtonPressed()
    {
        if (Player.SpectatorModeEnabled || !GameInitializer.IsChatAvailable)
            return;
        // The choice is stored before the signal goes out, so that whoever reads the preference on
        // the signal finds the new value.
        Prefs.ChatWidgetVisible.Value = !Prefs.ChatWidgetVisible.Value;
        Publish(new UpdateChatStateSignal());
    }

    private void PlayerInputServiceOnFButtonPressed()
    {
        if (!Player.SpectatorModeEnabled && GameInitializer.IsFriendshipAvailable)
            Publish(new ShowFriendsViewSignal());
    }

    private void PlayerInputServiceOnF3ButtonPressed()
    {
        if (!Player.SpectatorModeEnabled)
            TryToInteractWithEntity();
    }

    private void PlayerInputServiceOnMouseScrolled(float value)
    {
        if (!Player.SpectatorModeEnabled)
            HUDController.ScrollHotbar(value);
    }

    private void BlockInteractionControllerOnBlockDestroyed(short blockId)
    {
        // Just the TV block offers a video, and premium builds show none.
        if (blockId != BlockFactory.TvBlockId || Constants.IsPremiumBuild)
            return;
        // Digging is ended on both sides, in the controller and in the input service, before a
        // dialog or video takes over the screen.
        Services.BlockInteractionController.DigStop();
        Services.PlayerInputService.FinishDig(FrameTime.Time);
        if (Services.GameConfigurationService.TvBlockDialogEnabled)
        {
            Publish(new ShowRewardedVideoDialogSignal(RewardedActionSourceType.VideoBlock));
        }
        else
        {
            // Without the dialog the video is asked for at once. The reward action is sent just
            // when the callback says it was watched to the end that counts.
            Publish(new RequestRewardedVideoSignal(RewardedActionSourceType.VideoBlock, wasWatched =>
            {
                if (wasWatched)
                    Actions.RewardedActivityAction(pPayableTaskType.SponsoredVideo);
            }));
        }
    }
}
