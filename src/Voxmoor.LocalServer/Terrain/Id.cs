/*
 * Gives names to numeric block ids as compile-time constants, so they can stand in switch labels
 * and in patterns such as "is A or B".
 */
namespace Voxmoor.LocalServer.Terrain;

internal static class Id
{
    /// <summary>
    /// The order follows the numbers only loosely: StoneBrick, 98, stands after Vines, 106. Look
    /// for the value before adding a name.
    /// </summary>
    public const int Air = 0, Stone = 1, Grass = 2, Dirt = 3, Cobble = 4, Planks = 5, Bedrock = 7, Water = 8, StillWater = 9,
        StillLava = 11, Sand = 12, Gravel = 13, GoldOre = 14, IronOre = 15, CoalOre = 16, Log = 17, Leaves = 18, LapisOre = 21,
        Sandstone = 24, Bed = 26, TallGrass = 31, DeadBush = 32, Wool = 35, Dandelion = 37, Flower = 38, BrownMushroom = 39,
        RedMushroom = 40, Slab = 44, MossStone = 48, Torch = 50, OakStairs = 53, Chest = 54, DiamondOre = 56, Workbench = 58,
        Crops = 59, Farmland = 60, Furnace = 61, OakDoor = 64, Ladder = 65, RedstoneOre = 73, SnowLayer = 78, Ice = 79, Cactus = 81,
        Clay = 82, SugarCane = 83, Fence = 85, Pumpkin = 86, GlassPane = 102, Melon = 103, Vines = 106, StoneBrick = 98,
        LilyPad = 111, WoodSlab = 126, EmeraldOre = 129, CobbleWall = 139, HayBale = 170, DoublePlant = 175, RedSandstone = 179,
        GrassPath = 208;
}
