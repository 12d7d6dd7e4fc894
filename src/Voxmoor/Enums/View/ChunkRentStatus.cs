/*
 * Tells free, own, others', spawn and unrentable chunks apart; an unset value reads as
 * AvailableForRent.
 */
namespace Voxmoor.Enums.View;

/// <summary>Whose a chunk is.</summary>
public enum ChunkRentStatus
{
    AvailableForRent = 0,
    RentedByCurrentPlayer = 1,
    RentedByOtherPlayer = 2,
    SpawnZone = 3,
    NonRentable = 4,
}
