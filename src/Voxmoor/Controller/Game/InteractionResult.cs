namespace Voxmoor.Controller.Game;

/// <summary>How a player's attempt to build, dig or use something ended.</summary>
public enum InteractionResult
{
    Success = 0,
    SpawnZone = 1,
    Failed = 2,
    RentedChunk = 3,
    SuccessInMyChunk = 4,
    DigTvBlockInBattleMode = 5,
    NeighborChunkAbsent = 6,
    EditMapForbidden = 7,
    EditMapAllowedOnlyForFriends = 8,
    EditChunkForbidden = 9,
    HomePoint = 10,
    ModifyUpperBlocks = 11,
    TryToPutEmptyStack = 12,
    PlaceInYourPosition = 13,
    ApplyItemError = 14,
    EquipItem = 15,
    LiquidSpillForbidden = 16,
}
