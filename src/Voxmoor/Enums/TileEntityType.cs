/*
 * Numbers the kinds of such blocks; Unknown is 10, not 0, so an unset value reads as Chest.
 */
namespace Voxmoor.Enums;

/// <summary>Blocks that hold something.</summary>
public enum TileEntityType
{
    Chest = 0,
    Furnace = 1,
    Brewing = 2,
    Cauldron = 3,
    Sign = 4,
    Dropper = 5,
    Dispenser = 6,
    FlowerPot = 7,
    Hopper = 8,
    PrivateChest = 9,
    Unknown = 10,
}
