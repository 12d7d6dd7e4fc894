/*
 * Answers whether the player may change a block and how fast. GetChunkRentStatus judges a picked
 * block without changing anything, going from reach through prize blocks and map permission to the
 * state of the chunk. The smaller checks are shared with building and digging, which run their own
 * sequence of tests.
 */
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Game;

// Who may change what.
public partial class BlockInteractionController
{
    /// <summary>
    /// The renter's id is set only with RentedChunk, so a caller can name who refuses. Nothing
    /// picked or out of reach gives Failed.
    /// </summary>
    public InteractionResult GetChunkRentStatus(RaycastBlockInfo? info, out long? renterId)
    {
        renterId = null;
        if (info is not { } pick || !IsBlockInsideInteractionRadius(pick.BlockPosition))
            return InteractionResult.Failed;
        // Comes before the map permission, so a prize block is allowed even where the map may not
        // be edited.
        if (IsEverybodys(_map.GetBlockData(pick.BlockPosition).Id))
            return InteractionResult.Success;
        if (MapEditPermission is var permission && permission != InteractionResult.Success)
            return permission;
        var chunk = ChunkOf(pick.BlockPosition);
        switch (chunk.RentStatus)
        {
            case ChunkRentStatus.RentedByCurrentPlayer:
                return InteractionResult.SuccessInMyChunk;
            case ChunkRentStatus.SpawnZone:
                return InteractionResult.SpawnZone;
            case ChunkRentStatus.RentedByOtherPlayer when CanEditRentedChunk(chunk.RenterId):
                return InteractionResult.Success;
            case ChunkRentStatus.RentedByOtherPlayer:
                renterId = chunk.RenterId;
                return InteractionResult.RentedChunk;
            default:
                return chunk.IsMutableByPlayers ? InteractionResult.Success : InteractionResult.EditChunkForbidden;
        }
    }

    /// <summary>Blocks with prizes may be broken wherever they stand.</summary>
    private static bool IsEverybodys(short blockId) => blockId is Ids.TvBlockId or Ids.LuckyBlockId;

    /// <summary>
    /// A renter who isn't found among the friends gives null, which counts as no.
    /// </summary>
    private static bool CanEditRentedChunk(long renterId) => Friends.ById(renterId) is { AllowsChunksEdit: true };

    private bool CheckAllowInstantBreak(Vector3i position)
    {
        var chunk = ChunkOf(position);
        // A running rent is enough in any game mode; once the time left is 0, the room's rules
        // below decide.
        if (chunk is { RentStatus: ChunkRentStatus.RentedByCurrentPlayer, RentLeftTime: > 0 })
            return true;
        if (!_map.IsOwnedRoom || _map.GameMode != pGameMode.Creative)
            return false;
        var isOwner = _playerController.Id == _map.RoomOwnerId;
        // Each level includes the one before it: the owner passes all three, a friend of the owner
        // the last two. Any other value allows nobody.
        return _map.InstantBreakBlocks switch
        {
            pMapPrivilege.Owner => isOwner,
            pMapPrivilege.Friends => isOwner || Friends.IsFriend(_map.RoomOwnerId),
            pMapPrivilege.All => true,
            _ => false,
        };
    }
}
