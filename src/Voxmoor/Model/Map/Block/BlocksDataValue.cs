namespace Voxmoor.Model.Map.Block;

/// <summary>What the metadata of cells means where items ask for it.</summary>
public static class BlocksDataValue
{
    public const byte StrippedWood = 0x20;
    public const byte Podzol = 2;
    public const byte StairsTop = 4;
    public const byte TrapDoorTop = 8;
    public const byte UpperSlabBlock = 8;
    public const byte SnowPlateMaxHeight = 7;
    public const byte BannerDirectionMask = 15;
    public const byte BannerColorMask = 240;
    public const byte CauldronContainsPotion = 4;
    public const byte CauldronFullyFilled = 3;
    public const byte TripwireAttached = 4;
    public const byte TripwireDisarmed = 8;

    /// <summary>Both bits: bees live in it, and there is honey.</summary>
    public const byte BeehiveActivated = 20;

    public static bool IsFilledBeehive(this BlockData cell) =>
        cell.Id is BlockFactory.BeehiveId or BlockFactory.BeeNestId && (cell.Metadata & BeehiveActivated) == BeehiveActivated;
}
