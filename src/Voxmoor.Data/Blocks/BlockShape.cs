namespace Voxmoor.Data.Blocks;

/// <summary>How a block bars its cell to bodies. <see cref="SolidBoxes"/> knows the boxes of each.</summary>
public enum BlockShape
{
    /// <summary>The whole cell.</summary>
    Cube,

    /// <summary>Nothing.</summary>
    Passable,

    Anvil,
    Bamboo,
    Bed,
    BrewingStand,
    Cactus,
    Cake,
    Carpet,
    Cauldron,
    DaylightDetector,

    /// <summary>A repeater or comparator.</summary>
    Diode,

    Door,
    EnchantmentTable,
    Fence,
    FenceGate,
    FlowerPot,
    Honey,
    Hopper,
    Ladder,
    LilyPad,

    /// <summary>Of glass, or iron bars.</summary>
    Pane,

    Slab,
    Snow,
    Stairs,
    TrapDoor,
    Wall,
}
