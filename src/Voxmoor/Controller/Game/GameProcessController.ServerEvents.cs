/*
 * Applies the server's events to the player, the map and the HUD, and tells the player why an
 * action was refused. UpdatePlayerPositionFromServer takes positions in the server's coordinates,
 * moves the origin if needed, converts them with Offset and hands them to PlacePlayer. That method
 * decides by _knownYaw and _earlier, both written by the player's own moves, whether his look
 * changes along with his place. Changed blocks go to the blocks process service, and inventory
 * updates are applied slot by slot.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Sound;

namespace Voxmoor.Controller.Game;

// What the server says.
public abstract partial class GameProcessController
{
    protected const int TicksPerSecond = TimeController.TickPerSecond;

    /// <summary>Why a block was refused, where the player is told. Each text is looked up when it is shown.</summary>
    private static readonly Dictionary<ActionError, Func<string>> PutBlockRefusals = new()
    {
        [ActionError.UserNotLoggedIn] = () => LangResources.ActionErrors.UserNotLoggedIn,
        [ActionError.NonsubscribedChunk] = () => LangResources.ActionErrors.NonsubscribedChunk,
        [ActionError.PutBlockFailed] = () => LangResources.ActionErrors.PutBlockFailed,
        [ActionError.ImmutableBlockPosition] = () => LangResources.ActionErrors.PutBlockFailed,
        [ActionError.PermissionDenied] = () => LangResources.ActionErrors.SpawnZoneRestriction,
        [ActionError.InvalidBlockIndex] = () => LangResources.ActionErrors.InvalidBlockIndex,
        [ActionError.InvalidBlockType] = () => LangResources.ActionErrors.InvalidBlockType,
        [ActionError.InvalidBlockData] = () => LangResources.ActionErrors.InvalidBlockData,
        [ActionError.PutBlockDistanceExceeded] = () => LangResources.ActionErrors.PutBlockDistanceExceeded,
        [ActionError.BasementNotSpecified] = () => LangResources.ActionErrors.BasementNotSpecified,
        [ActionError.IllegalBlockPosition] = () => LangResources.ActionErrors.IllegalBlockPosition,
        [ActionError.InvalidBasement] = () => LangResources.ActionErrors.IllegalBasement,
        [ActionError.InvalidPlacement] = () => LangResources.ActionErrors.BlockReplacement,
        [ActionError.ImmutableBlock] = () => LangResources.ActionErrors.ImmutableBlock,
        [ActionError.PrivateChunkRestriction] = () => LangResources.ActionErrors.PrivateChunkPutBlockRestriction,
    };

    /// <summary>
    /// Neither shown nor logged. An error that is missing both here and in PutBlockRefusals is
    /// logged as a warning.
    /// </summary>
    private static readonly ActionError[] SilentPutBlockRefusals =
        [ActionError.InvalidVitalStatus, ActionError.NewbieRestriction, ActionError.GameModeRestriction];

    /// <summary>Puts the player where the server says, and has him look where it says. A passenger stays as he sits.</summary>
    /// <param name="position">In the client's coordinates.</param>
    protected virtual void InitializePlayerMapPosition(pMapPosition position)
    {
        // The server knows this yaw, since it sent it. The next position with the same yaw will
        // leave the look alone.
        _knownYaw = position.Yaw;
        MovePlayer(position);
        if (Player.RidingState == RidingState.UncontrolledRiding)
            return;
        // Brings any angle into the range from -180 up to, but not including, 180. 350 gives 890 %
        // 360 = 170 and so -10; -10 gives 530 % 360 = 170 and also -10. Adding 540 rather than 180
        // keeps the sum positive when the first remainder is negative. Without this step the clamp
        // would turn 350 into the upper limit.
        var pitch = (position.Pitch % 360 + 540) % 360 - 180;
        pitch = Math.Clamp(pitch, -(int)GameConstants.CameraMaxPitch, (int)GameConstants.CameraMaxPitch);
        Player.SetRotation((int)pitch, (int)position.Yaw);
    }

    /// <summary>
    /// Who is to face as the server last heard keeps his look: a newer one may not have been told, and up or down alone never is.
    /// </summary>
    /// <param name="position">In the client's coordinates.</param>
    protected void PlacePlayer(pMapPosition position)
    {
        // The server may have sent this position before it heard of the last move, so the yaw
        // before that one counts as well, but only until its time runs out. Without this, a late
        // answer would turn the player back to where he looked a moment ago.
        var isEarlier = position.Yaw == _earlier.Yaw && Services.ToolsService.TimeController.ServerTimeMilliseconds < _earlier.Till;
        if (position.Yaw == _knownYaw || isEarlier)
            MovePlayer(position);
        else
            InitializePlayerMapPosition(position);
    }

    /// <summary>All that a refused step does: where the player looks is his own affair. He falls from there.</summary>
    private void MovePlayer(pMapPosition position)
    {
        // The fall is forgotten for a passenger too, although his position is left to what he
        // rides.
        Player.ForgetFall();
        if (Player.RidingState != RidingState.UncontrolledRiding)
            Player.SetPosition(Chunk.ToWorldPosition(position));
    }

    /// <param name="position">In the server's coordinates.</param>
    protected void UpdatePlayerPositionFromServer(pMapPosition position)
    {
        // No land would ever come there.
        if (!Map.IsInBounds(Offset.ApplyOffset((Vector2i)position.ChunkPosition)))
        {
            Log.Warn($"The position {position} is ignored: it lies outside the map");
            return;
        }

        Log.Info(() => $"Player position before server changed: {PlayerServerChunk}");
        // Read before the origin can move: SyncChunkPositions needs the chunks as they were under
        // the old one.
        var oldPositions = Map.GetChunksPositions();
        var movesOrigin = Offset.IsOffsetUpdateNeededForPosition(Player.ChunkPosition, position.ChunkPosition);
        // UpdateOffset gets the position still in the server's coordinates.
        if (movesOrigin)
            UpdateOffset(position.ChunkPosition);
        // Has to follow UpdateOffset. Converted by the old origin, the position would lie in the
        // wrong place on the new map.
        position.ChunkPosition = Offset.ApplyOffset(position.ChunkPosition);
        PlacePlayer(position);
        // With the origin unchanged, the chunks and the home points keep their places.
        if (!movesOrigin)
            return;
        MapController.SyncChunkPositions(oldPositions, true, true);
        MapController.UpdateHomePointSceneObjects();
    }

    protected void UpdateOffset(pChunkPosition chunkPosition)
    {
        // First of all: their places mean nothing from the new origin.
        EntityViewService.ClearEntities();
        Offset.Reset();
        Offset.Initialize(chunkPosition, false);
        MapController.UpdateWayPointSceneObjects();
    }

    protected virtual void ProcessEventServiceOnActionFailed(ActionError actionError, MessageType actionType)
    {
        // Errors without a case here are passed over.
        switch (actionError)
        {
            // The server no longer counts the player as logged in or on the map, so no leave
            // request is sent, and QuitGame is told to leave the session open.
            case ActionError.UserNotLoggedIn or ActionError.MapNotJoined:
                QuitGame(false);
                break;
            case ActionError.UnsubscribeFromCurrentChunk:
                Log.Error($"Unsubscribed from current chunk: {PlayerServerChunk}");
                break;
            case ActionError.InBattleRestriction:
                ShowWarning(LangResources.ActionErrors.InBattleRestriction);
                break;
        }
    }

    protected virtual void ProcessEventServiceOnInventoryUpdated(
        IReadOnlyList<int> slots, IReadOnlyList<pItemStack> stacks, bool hasBrokenItem)
    {
        if (hasBrokenItem)
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.BreakItem));
        var inventory = Player.Inventory;
        var hasArmorChanged = false;
        // Slots and stacks belong together by index; Zip ends with the shorter list.
        foreach (var (slot, stack) in slots.Zip(stacks))
        {
            if (slot < 0 || slot >= inventory.Size)
            {
                Log.Warn($"There is no slot {slot} among {inventory.Size}");
                // Only this entry is dropped, the others are still applied.
                continue;
            }

            // A slot outside the main inventory counts as armour. It is only noted here, so that
            // UpdateArmor runs once after the loop, however many pieces have changed.
            hasArmorChanged |= !inventory.IsMainInventorySlot(slot);
            // Compared before UpdateInventorySlot overwrites the former stack. The sound comes
            // only for another item or another colour; a shield that comes back with the same type
            // and colour stays silent, and so does a type of 0.
            if (PlayerInventory.ToArmorSlot(slot) == ArmorType.Shield.ToArmorSlot() && stack.Item is { Type: not 0 } item
                && (inventory[slot].Item.Id != item.Type || inventory[slot].RGBValue != item.Rgb))
            {
                Publish(new PlayPlayerSoundSignal(PlayerAudioType.EquipShield));
            }

            inventory.UpdateInventorySlot(slot, stack);
            // The item in hand has just been replaced, so its slot is selected again.
            if (slot == Player.CurrentSlot)
                Player.SelectInventoryItem(slot, false);
        }

        if (hasArmorChanged)
            Player.UpdateArmor();
    }

    protected virtual void ProcessEventServiceOnTextMessageEvent(TextMessageEvent e)
    {
        // Sign texts count as chat: without chat they appear neither as a popup nor as a message.
        if (e.MessageType != pTextMessageType.SignPost || !Prefs.EnableChat.Value || e.Messages.Count == 0)
            return;
        var text = string.Join('\n', e.Messages);
        // The popup needs a position and can be switched off by its own option; the chat message
        // below comes in any case. DisplayTimeout is in ticks, so a value of 5 * TicksPerSecond
        // shows the popup for 5 seconds.
        if (!Prefs.DisableMansionFinderPopup.Value && e.MapPosition != null)
            ShowMapEventPopup((Vector2i)e.MapPosition.ChunkPosition, text, e.MapPosition, e.DisplayTimeout / TicksPerSecond);
        Publish(new AddChatMessageSignal(ChatMessageType.MapEvent, "", "[00FF00]" + text, e.MapPosition));
    }

    protected virtual void ProcessEventServiceOnBlockEntityUpdated(pBlockEntity blockEntity) =>
        Services.BlocksProcessService.ProcessBlockEntityUpdatedEvent(blockEntity);

    private void ProcessEventServiceOnModifiedBlock(BlockInfo blockInfo, long playerId)
    {
        Services.BlocksProcessService.ProcessModifiedBlockEvent(blockInfo);
        // After the block has been processed, so that the player is checked against the changed
        // land.
        Player.CheckCollisionWithBlocks();
    }

    private void ProcessEventServiceOnBulkBlockUpdates(pChunkPosition chunkPosition, bool isStopped) =>
        Services.BlocksProcessService.UpdateLockedForRebuildChunkState((Vector2i)chunkPosition, !isStopped);

    private void ProcessEventServiceOnUseBlockFailed(ActionError actionError) =>
        ShowWarning(LangResources.ActionErrors.UseBlockFailed);

    private void ProcessEventServiceOnPutBlockFailed(ActionError actionError)
    {
        if (SilentPutBlockRefusals.Contains(actionError))
            return;
        // For an error without an entry, GetValueOrDefault gives null and ?. passes it on, so text
        // is null and the error goes to the log.
        var text = PutBlockRefusals.GetValueOrDefault(actionError)?.Invoke();
        if (string.IsNullOrEmpty(text))
            Log.Warn($"PutBlockFailedEvent: {actionError}");
        else
            ShowWarning(text);
    }

    private void ProcessEventServiceOnSubscribeChunksFailed(ActionError actionError, IReadOnlyList<Vector2i> chunkPositions)
    {
        // Dumped first, so that the report shows the map as it was when the refusal came.
        MapController.DumpMapStateToReport();
        MapController.SyncChunkPositionsFiltered([.. chunkPositions], false, false);
        MapController.ProcessSubscriptionRefused(chunkPositions);
    }

    private void ProcessEventServiceOnMyPlayerUpdated(pPlayer playerInfo)
    {
        // Before UpdatePlayerInfo, which replaces Player.HomePoints: until then the former points
        // are still there to compare with.
        ShowNewRespawnPointPopup(playerInfo.HomePoints);
        UpdatePlayerInfo(playerInfo);
    }

    private void ProcessEventServiceOnClanChatReceived(pUser user, string chatMessage)
    {
        if (Prefs.EnableChat.Value)
        {
            Publish(new AddChatMessageSignal(
                ChatMessageType.ClanMessage, user.Nickname, chatMessage, new pPlayer { User = user }));
        }
    }

    private void ProcessEventServiceOnTaskRewarded(pTaskRewardedEvent e) => Publish(new PlayGuiAudioSignal(GuiAudioType.Bonus));

    private void OnChatFailed(ActionError error)
    {
        // Only these two errors are shown; any other passes without a word.
        if (error == ActionError.BadWord)
            ShowWarning(LangResources.Errors.BadWord);
        else if (error == ActionError.InvalidChatMessage)
            ShowWarning(LangResources.Errors.InvalidChatMessage);
    }
}
