/*
 * Times the breaking of a block and carries it out. DigStart picks the break time and remembers
 * the block, TryRemoveBlock is asked with the finger's position until that time has passed, and
 * DigStop clears the state. The break time and the start position are shared between these calls,
 * so DigStart has to come first. When the time is up, the block under the finger is picked again
 * and the rights are checked before Break changes the map.
 */
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using Voxmoor.Service.UserInput;
using Voxmoor.Signals.Fest.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;

namespace Voxmoor.Controller.Game;

// Breaking blocks. The view shows the cracks by its own clock; what counts is how long the finger has rested.
public partial class BlockInteractionController
{
    private const float InstantBreakTime = 0.1f;

    /// <summary>
    /// Seconds needed for the current block. Zero means that nothing can be finished, as IsDone
    /// demands a time above zero.
    /// </summary>
    private float _breakTime;
    /// <summary>
    /// Ties the waiting time to one block: time spent on one can't be used to break another.
    /// </summary>
    private Vector3i? _digStartedBlockPosition;

    public void DigStart(Vector3i blockPosition, Vector3 hitPoint)
    {
        var cell = _map.GetBlockData(blockPosition);
        var block = _map.GetBlock(cell.Id);
        if (block.IsEmpty || !block.IsBlockBreakable)
        {
            _view.HideBlockHighlighting();
            return;
        }

        _blockSfxController.DigStart(blockPosition, LightOn(block, blockPosition, hitPoint));
        if (!_playerController.CanInteractWithBlock(block.GetSelectedBoundingBoxes(blockPosition, cell.Metadata)))
        {
            _view.HideBlockHighlighting();
            return;
        }

        // The first match wins: a stub cell gets 0 and so never finishes, an instant break beats
        // the creative speed, and only then does the tool count.
        _breakTime = cell.IsStub ? 0 :
            CheckAllowInstantBreak(blockPosition) ? InstantBreakTime :
            _map.GameMode == pGameMode.Creative ? GameConstants.DefaultDigSpeed :
            _playerController.GetCurrentToolDigTime(block);
        Log.Info(() => $"Dig block: {cell.Id} DigTime: {_breakTime}");
        _playerController.DigStart();
        var chunk = ChunkOf(blockPosition);
        Publish(new SuggestChunkRentSignal(chunk, cell.Id));
        DigStarted?.Invoke(chunk, cell.Id);
        _digStartedBlockPosition = blockPosition;
        // A short highlight still waiting to end would otherwise hide the cracks drawn on the next
        // line.
        _tempHighlight?.Kill();
        _view.HighlightBlock(blockPosition, _breakTime);
    }

    /// <summary>
    /// May be called from any thread. The view and the player are touched only on the main one, so
    /// other threads hand the work over.
    /// </summary>
    public void DigStop()
    {
        if (Tasks.IsMainThread)
            StopDigging();
        else
            Tasks.Root.ExecInMain(StopDigging, immediate: true);
    }

    /// <summary>
    /// Failed covers both too early and no longer on the same block. The other refusals name their
    /// reason, in the order in which they are tested.
    /// </summary>
    public InteractionResult TryRemoveBlock(Vector2 finger, DigEventArgs args)
    {
        // Returns before the highlight is hidden, so the cracks go on while the finger is still
        // waiting.
        if (!IsDone(args, _breakTime))
            return InteractionResult.Failed;
        _view.HideBlockHighlighting();
        DigFinished?.Invoke(Now);
        // The finger may rest on another block by now.
        var ray = _playerController.ScreenPointToRay(finger);
        var pick = _rayBoxCollisionService.IntersectBlockHighlightingBox(ray, _playerController.InteractionLength);
        // A miss, a different block than the one begun, or one now out of reach all end the
        // attempt, though DigFinished has already been raised.
        if (pick is not { BlockPosition: var position, HitPoint: var hitPoint } || position != _digStartedBlockPosition ||
            !IsBlockInsideInteractionRadius(position))
        {
            return InteractionResult.Failed;
        }

        var cell = _map.GetBlockData(position);
        var chunk = ChunkOf(position);
        var isEverybodys = IsEverybodys(cell.Id);
        // Prize blocks skip the neighbour check and the renter check, but not the two checks for
        // spawn zones and fixed chunks.
        if (!isEverybodys && !AreNeighborsReady(position))
            return InteractionResult.NeighborChunkAbsent;
        if (chunk.RentStatus == ChunkRentStatus.SpawnZone)
            return InteractionResult.SpawnZone;
        if (chunk.RentStatus == ChunkRentStatus.RentedByOtherPlayer && !isEverybodys && !CanEditRentedChunk(chunk.RenterId))
            return InteractionResult.RentedChunk;
        if (!chunk.IsMutableByPlayers)
            return InteractionResult.EditChunkForbidden;

        var block = _map.GetBlock(cell.Id);
        if (!block.IsEmpty && block.IsBlockBreakable)
        {
            if (cell.Id == Ids.TvBlockId && _playerController.InBattle)
                return InteractionResult.DigTvBlockInBattleMode;
            Break(block, cell, position, hitPoint, ray);
        }

        return chunk.RentStatus == ChunkRentStatus.RentedByCurrentPlayer
            ? InteractionResult.SuccessInMyChunk
            : InteractionResult.Success;
    }

    /// <summary>Whether the finger has rested long enough after it began to dig or to eat.</summary>
    private static bool IsDone(DigEventArgs args, float neededTime) =>
        neededTime > 0 && Now - args.TimeDigStart - args.DigTimeDelay >= neededTime;

    private void Break(Block block, BlockData cell, Vector3i position, Vector3 hitPoint, Ray ray)
    {
        // Read before the block is gone: afterwards it wouldn't hide the light any more.
        var light = (Color)LightOn(block, position, hitPoint);
        // The boxes give the place for the particles and are taken along with the light, while the
        // block still stands. A block without boxes breaks without particles.
        var boxes = block.GetSelectedBoundingBoxes(position, cell.Metadata);
        block.BreakBlock(position, true);
        PlayRemoveBlockSound(cell, position);
        Log.Info(() => $"DigDirection: {ray}; alphaBlockCoord: {FaceNeighbour(position, hitPoint)}; particlesLight: {light}");
        if (boxes.Length > 0)
            _blockSfxController.ShowCrashParticles(boxes[0].Center, block, cell.Metadata, light);
        BlockDestroyed?.Invoke(cell.Id);
        if (cell.Id == Ids.FestId)
            Publish<FestBlockDestroyedSignal>();
    }

    /// <summary>
    /// A transparent block is lit as its own cell is. For others the light is read from the cell in
    /// front of the face that was hit.
    /// </summary>
    private Color32 LightOn(Block block, Vector3i position, Vector3 hitPoint) =>
        _environmentController.GetBlockLight(block.IsTransparent ? position : FaceNeighbour(position, hitPoint));

    private Vector3i FaceNeighbour(Vector3i position, Vector3 hitPoint) => position + _rayBoxCollisionService.GetBlockSide(hitPoint, position);

    private void StopDigging()
    {
        _blockSfxController.DigStop();
        _breakTime = 0;
        _view.HideBlockHighlighting();
        _playerController.DigStop();
    }

    /// <summary>
    /// Fire is heard from where it burned, the rest without a position. Bamboo has its own sound
    /// only while the shoot bit is clear.
    /// </summary>
    private void PlayRemoveBlockSound(BlockData cell, Vector3i position)
    {
        if (cell.Id == Ids.FireId)
        {
            Sound(PlayerAudioType.FireExtinguishing, (Vector3)position);
        }
        else
        {
            Sound(cell.Id switch
            {
                Ids.BeaconId => PlayerAudioType.RemoveBeacon,
                Ids.BambooId when (cell.Metadata & BlocksDataValue.BambooShoot) == 0 => PlayerAudioType.RemoveBamboo,
                _ => PlayerAudioType.RemoveBlock,
            });
        }
    }
}
