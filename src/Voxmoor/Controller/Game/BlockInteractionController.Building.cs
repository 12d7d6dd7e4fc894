/*
 * Decides what a tap on a block does, and places or uses the item in hand.
 * PerformActionOnBlockPosition gives the block its turn: it is activated, opened, or, if it is a
 * flower pot, filled. Build first goes through the reasons to refuse (map permission, reach,
 * neighbour chunks, spawn, rent, liquids) and only then lets the stack act on the map through
 * UseItem. Effects, sounds, events and signals follow a successful use, so a refused build causes
 * none of them.
 */
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Model.Map.Item;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;

namespace Voxmoor.Controller.Game;

// Using blocks, and building with what is in hand.
public partial class BlockInteractionController
{
    /// <summary>
    /// Returns true only when the block took the action. A sneaking player with something in hand
    /// gets false at once, before the block is even looked at.
    /// </summary>
    public bool PerformActionOnBlockPosition(Vector3i blockPosition)
    {
        if (_playerController.IsSneaking && !_playerController.CurrentItem.IsEmpty)
            return false;
        var cell = _map.GetBlockData(blockPosition);
        var block = _map.GetBlock(cell.Id);
        if (block.IsInteractive)
        {
            // The cake test comes first because OnBlockActivated already acts on the block: a
            // player who isn't hungry must not reach it. A null answer means that nothing was
            // done, so nothing is reported.
            if (block is CakeBlock && !_playerController.IsHungry ||
                block.OnBlockActivated(blockPosition, cell, _playerController.GetPlayerDirection(), "") is not { } changed)
            {
                return false;
            }

            // The position sent is the one the block returned, which need not be the one that was
            // tapped.
            ReportUse(changed);
            return true;
        }

        if (block.CanBeOpened)
        {
            OpenEntity?.Invoke(cell.Id, blockPosition);
            return true;
        }

        // Only a flower pot is left to handle here, and filling it is an edit, so it needs the map
        // permission and a chunk that players may change.
        if (cell.Id != Ids.FlowerPotId || MapEditPermission != InteractionResult.Success ||
            !ChunkOf(blockPosition).IsMutableByPlayers)
        {
            return false;
        }

        _blocksProcessService.PutCurrentItemIntoFlowerPot(blockPosition, _playerController.Inventory);
        return true;
    }

    /// <summary>
    /// Activates the block with the player's text. Unlike PerformActionOnBlockPosition, it ignores
    /// the answer and sends no use action itself.
    /// </summary>
    public void PutBlockText(string text, Vector3i position)
    {
        var cell = _map.GetBlockData(position);
        _map.GetBlock(cell.Id).OnBlockActivated(position, cell, _playerController.GetPlayerDirection(), text);
    }

    /// <summary>
    /// The renter's id is filled in only together with RentedChunk; with other results it stays
    /// null. The position and side must fit each other, as CalculateBuildPosition leaves them,
    /// because the hit block is worked out from both.
    /// </summary>
    public InteractionResult Build(Vector3i buildPosition, Vector3 hitPoint, CardinalDirections side, out long? renterId)
    {
        renterId = null;
        // The hand swings before any check, so even an empty hand or a refused build is seen and
        // heard.
        _playerController.PlayBuildAnimation();
        _playerController.PlaySwingHandSound();
        var stack = _playerController.CurrentItem;
        if (stack.IsEmpty)
            return InteractionResult.Failed;
        var id = stack.Item.Id;
        var isHomePoint = id == Ids.HomePointId;
        // Only blocks and home points get the exact reason for the refusal; other items just fail.
        if (MapEditPermission is var permission && permission != InteractionResult.Success)
            return stack.Item.IsBlock || isHomePoint ? permission : InteractionResult.Failed;
        if (buildPosition.Y >= Chunk.SIZE_Y || !IsBlockInsideInteractionRadius(buildPosition))
            return InteractionResult.Failed;
        if (!AreNeighborsReady(buildPosition))
            return InteractionResult.NeighborChunkAbsent;

        // One step back against the side. With side Top and build position (3,11,3) this is
        // (3,10,3). If the hit block itself is being replaced, it is the cell behind that block.
        var hitPosition = buildPosition - side;
        var hit = _map.GetBlockData(hitPosition);
        var chunk = ChunkOf(buildPosition);
        // Success here only means that the spawn rule lets the item pass, as with flint and steel
        // on TNT; the checks below still apply.
        if (chunk.IsSpawnChunk &&
            CheckPossibilityToUseItem(stack, hit, InteractionResult.SpawnZone) is var inSpawn && inSpawn != InteractionResult.Success)
        {
            return inSpawn;
        }

        // A home point passes the rent check in a stranger's chunk, but not the check for fixed
        // chunks that follows.
        if (chunk.RentStatus == ChunkRentStatus.RentedByOtherPlayer && !isHomePoint && !CanEditRentedChunk(chunk.RenterId))
        {
            renterId = chunk.RenterId;
            return InteractionResult.RentedChunk;
        }

        if (!chunk.IsMutableByPlayers &&
            CheckPossibilityToUseItem(stack, hit, InteractionResult.EditChunkForbidden) is var inFixed && inFixed != InteractionResult.Success)
        {
            return inFixed;
        }

        if (chunk.IsPopular && id is Ids.BucketWaterId or Ids.BucketLavaId)
            return InteractionResult.LiquidSpillForbidden;

        // Read before the use, which can take the item away or change it.
        var (item, metadata) = (stack.Item, stack.Metadata);
        // Must be read before UseItem too, since poured water may replace the fire that decides
        // the sound.
        var isFireBeside = _map.GetBlockData(buildPosition).Id == Ids.FireId;
        if (!stack.UseItem(
                side, hitPosition, HalfOf(side, hitPoint), _map, _blockDataFactory, _playerController, _blocksProcessService, out var result))
        {
            return result;
        }

        _blockSfxController.PlayUsageEffect(buildPosition, item.GetUsageEffect((Vector3)buildPosition, hit, metadata));
        if (id == Ids.SignItemId)
            OpenEntity?.Invoke(Ids.SignId, buildPosition);
        else if (result == InteractionResult.HomePoint)
            PutHomePoint(buildPosition);
        Sound(PutSoundOf(id, hit, isFireBeside));
        if (isHomePoint)
            return InteractionResult.HomePoint;
        // In the player's own rented chunk there is no BuiltOnChunk event and no suggestion to
        // rent.
        if (chunk.RentStatus == ChunkRentStatus.RentedByCurrentPlayer)
            return InteractionResult.SuccessInMyChunk;
        BuiltOnChunk?.Invoke(chunk);
        Publish(new SuggestChunkRentSignal(chunk));
        return InteractionResult.Success;
    }

    /// <summary>Where nothing may be built, dynamite may still be lit.</summary>
    private static InteractionResult CheckPossibilityToUseItem(ItemStack stack, BlockData hit, InteractionResult refusal) =>
        stack.Item.CanBePlaced || stack.Item.Id == Ids.HomePointId ? refusal :
        stack.Item.Id == Ids.FlintAndSteelId && hit.Id == Ids.TNTId ? InteractionResult.Success :
        InteractionResult.Failed;

    /// <summary>
    /// The hit cell must be the one read before the use: an empty bucket is told water from lava by
    /// what it was filled from.
    /// </summary>
    private static PlayerAudioType PutSoundOf(short itemId, BlockData hit, bool isFireBeside) => itemId switch
    {
        Ids.BucketWaterId => isFireBeside ? PlayerAudioType.FireExtinguishing : PlayerAudioType.PutWater,
        Ids.BucketLavaId => PlayerAudioType.PutLava,
        Ids.BucketEmptyId when hit.Id is Ids.WaterId or Ids.StillWaterId => PlayerAudioType.RemoveWater,
        Ids.BucketEmptyId when hit.Id is Ids.LavaId or Ids.StillLavaId => PlayerAudioType.RemoveLava,
        Ids.AnvilId => PlayerAudioType.PutAnvil,
        Ids.FlintAndSteelId => PlayerAudioType.Flint,
        _ => PlayerAudioType.PutBlock,
    };

    /// <summary>
    /// Against a top face the new block takes the lower half, against a bottom face the upper one.
    /// On the other sides the hit point decides.
    /// </summary>
    private EnumBlockHalf HalfOf(CardinalDirections side, Vector3 hitPoint) => side switch
    {
        CardinalDirections.Top => EnumBlockHalf.Bottom,
        CardinalDirections.Bottom => EnumBlockHalf.Top,
        _ => _rayBoxCollisionService.GetHalfPartOfSide(hitPoint),
    };

    private void PutHomePoint(Vector3i position)
    {
        // Home points are compared and sent in server coordinates, so the offset is removed first.
        // A point already at that position brings a popup and no request.
        var serverPosition = _toolsService.CoordinatesOffsetService.RemoveOffsetForWorldPosition(position);
        foreach (var point in _playerController.HomePoints.Values)
        {
            if (point.Position.ToVector3I() == serverPosition)
            {
                Publish(new ShowPopupSignal(LangResources.Messages.HomePointAtPositionAlreadyExists));
                return;
            }
        }

        Publish(new PutHomePointSignal(serverPosition));
    }
}
