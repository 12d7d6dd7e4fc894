using Voxmoor.Data;

namespace Voxmoor.Model.Map.Block;

/// <summary>What the metadata of cells means.</summary>
public static class BlocksDataValue
{
    /// <summary>Of doors, trap doors and gates.</summary>
    public const byte Open = 4;

    /// <summary>Of doors and tall plants; of beds, the head.</summary>
    public const byte UpperHalf = 8;

    public const byte HingeMirrored = 16;
    public const byte TrapDoorTop = 8;
    public const byte StairsTop = 4;
    public const byte UpperSlabBlock = 8;

    /// <summary>Of buttons and levers.</summary>
    public const byte SwitchedOn = 8;

    /// <summary>Somebody stands on the plate, or in the string.</summary>
    public const byte Trodden = 1;

    public const byte TripwireAttached = 4;
    public const byte TripwireDisarmed = 8;
    public const byte HookAttached = 4;
    public const byte HookPowered = 8;

    public const byte RepeaterDelayMask = 12;
    public const byte RepeaterLocked = 16;
    public const byte RepeaterPowered = 32;
    public const byte ComparatorSubtracts = 4;
    public const byte ComparatorPowered = 8;
    public const byte ObserverPowered = 8;
    public const byte DetectsNight = 32;

    public const byte NoteMask = 31;
    public const byte NotesCount = 25;

    /// <summary>A note block that gets this bit sounds, though its note stays the same.</summary>
    public const byte ReplaysNote = 32;

    /// <summary>A treasure: an outline shines in its place.</summary>
    public const byte GlowingChest = 8;

    public const byte CakeSlices = 7;
    public const byte CauldronContainsPotion = 4;
    public const byte CauldronFullyFilled = 3;

    /// <summary>Full of honey.</summary>
    public const byte BeehiveActivated = 20;

    public const byte ThickBamboo = 1;
    public const byte SmallBambooLeaves = 2;
    public const byte BigBambooLeaves = 4;
    public const byte BambooShoot = 8;

    public const byte StrippedWood = 32;
    public const byte Podzol = 2;
    public const byte SnowyGrass = 1;
    public const byte FallingLiquid = 8;
    public const byte SnowPlateMaxHeight = 7;
    public const byte BannerDirectionMask = 15;
    public const byte BannerColorMask = 240;

    public static bool IsFilledBeehive(int id, int metadata) =>
        id is Ids.BeehiveId or Ids.BeeNestId && (metadata & BeehiveActivated) == BeehiveActivated;
}
