/*
 * Holds the table of block kinds and finds a kind by its number. All lists the rows in a readable
 * form, Index spreads them once over an array whose positions are the block numbers, and Find
 * reads that array. BlockDirections, BlockDrops and BlockJoins go through Find to learn a block's
 * shape, variants and solidity, and must cope with its null for a number that no row uses.
 * Everything is built when the class is first initialised and isn't changed afterwards, so a new
 * kind needs just a new row, provided that ById stays below All.
 */
using Voxmoor.Enums;
using Voxmoor.Model.Map.Block.Material;

namespace Voxmoor.Data.Blocks;

/// <summary>All kinds of blocks, by number.</summary>
public static class BlockKinds
{
    /// <summary>
    /// A row names only what differs from the defaults in BlockKind: without a word a block has
    /// opacity 15, one variant and the solidity of its material. MaxMetadata bounds the cell,
    /// Variants the item. Stone has 6 and 7, as metadata 0 to 6 are all variants; slabs have 15 and
    /// 8, as a higher bit isn't part of the variant. Hardness -1 already makes a kind unbreakable,
    /// while the portal has no hardness and says so itself. JoinsFences and JoinsWalls overrule
    /// what solidity and shape would give: slabs join fences though they aren't cubes, and the mob
    /// spawner doesn't.
    /// </summary>
    public static readonly IReadOnlyList<BlockKind> All =
    [
        new(Ids.AirId, BlockMaterial.Air, "", "", ItemGroup.StubBlocks) { Opacity = 0, Shape = BlockShape.Passable },
        new(Ids.StoneId, BlockMaterial.Stone, "STONE", "Stone", ItemGroup.Stones)
            { Hardness = 1.5f, Resistance = 30, MaxMetadata = 6, Variants = 7 },
        new(Ids.DirtWithGrassId, BlockMaterial.Grass, "DIRT_WITH_GRASS", null, ItemGroup.Dirt)
            { Hardness = 0.6f, Resistance = 3, MaxMetadata = 1 },
        new(Ids.DirtId, BlockMaterial.Dirt, "DIRT", "dirt", ItemGroup.Dirt)
            { Hardness = 0.5f, Resistance = 2.5f, MaxMetadata = 2, Variants = 3 },
        new(Ids.CobbleId, BlockMaterial.Stone, "COBBLESTONE", "cobble", ItemGroup.Cobble)
            { Hardness = 2, Resistance = 10 },
        new(Ids.WoodenPlanksId, BlockMaterial.Wood, "WOODEN_PLANKS", null, ItemGroup.Planks)
            { Hardness = 2, Resistance = 15, FuelTime = 300, MaxMetadata = 7, Variants = 8 },
        new(Ids.SaplingId, BlockMaterial.Plants, "SaplingOak", null, ItemGroup.Plant)
            { Hardness = 0.1f, Resistance = 5, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15, Variants = 8 },
        new(Ids.BedrockId, BlockMaterial.Stone, "BEDROCK", "bedrock", ItemGroup.Bedrock)
            { Hardness = -1, Resistance = 6000000 },
        new(Ids.WaterId, BlockMaterial.Water, "WATER", "water", ItemGroup.Water)
            { Hardness = 500, Opacity = 2, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.StillWaterId, BlockMaterial.Water, "STILL_WATER", "water", ItemGroup.Water)
            { Hardness = 500, Opacity = 2, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.LavaId, BlockMaterial.Lava, "LAVA", "lava", ItemGroup.Lava)
            { Hardness = 0, Resistance = 500, Light = 15, Opacity = 2, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.StillLavaId, BlockMaterial.Lava, "STILL_LAVA", "lava", ItemGroup.Lava)
            { Hardness = 500, Light = 15, Opacity = 2, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.SandId, BlockMaterial.Sand, "SAND", null, ItemGroup.Sand)
            { Hardness = 0.5f, Resistance = 2.5f, MaxMetadata = 1, Variants = 2 },
        new(Ids.GravelId, BlockMaterial.Sand, "GRAVEL", "gravel", ItemGroup.Gravel) { Hardness = 0.6f, Resistance = 3 },
        new(Ids.GoldOreId, BlockMaterial.Stone, "GOLD", "gold_ore", ItemGroup.OreBlock)
            { Hardness = 3, Resistance = 15 },
        new(Ids.IronOreId, BlockMaterial.Stone, "IRON", "iron_ore", ItemGroup.OreBlock)
            { Hardness = 3, Resistance = 15 },
        new(Ids.CoalOreId, BlockMaterial.Stone, "COAL_ORE", "coal_ore", ItemGroup.OreBlock)
            { Hardness = 3, Resistance = 15 },
        new(Ids.WoodId, BlockMaterial.Wood, "WOOD_OAK", null, ItemGroup.Wood)
            { Hardness = 2, Resistance = 10, FuelTime = 300, MaxMetadata = 63, Variants = 64 },
        new(Ids.LeavesId, BlockMaterial.Leaves, "LEAVES", null, ItemGroup.Leaves)
            { Hardness = 0.275f, Resistance = 1, Opacity = 1, MaxMetadata = 255, Variants = 8 },
        new(Ids.SpongeId, BlockMaterial.Sponge, "SPONGE", "sponge", ItemGroup.Sponge)
            { Hardness = 0.6f, Resistance = 3, MaxMetadata = 1, Variants = 2 },
        new(Ids.GlassId, BlockMaterial.Glass, "GLASS", "glass", ItemGroup.Glass)
            { Hardness = 0.3f, Resistance = 1.5f, Opacity = 0 },
        new(Ids.LapisLazuliOreId, BlockMaterial.Stone, "LAPISORE", "lapiz_lazuli_ore", ItemGroup.OreBlock)
            { Hardness = 3, Resistance = 15 },
        new(Ids.LapisLazuliBlockId, BlockMaterial.Iron, "LAPISBLOCK", "lapiz_lazuli_block", ItemGroup.OreBlock)
            { Hardness = 3, Resistance = 5 },
        new(Ids.DispenserId, BlockMaterial.Stone, "DISPENSER", null, ItemGroup.Dispenser)
            { Hardness = 3.5f, Resistance = 17.5f, MaxMetadata = 13 },
        new(Ids.SandStoneId, BlockMaterial.Stone, "SANDSTONE", null, ItemGroup.Sand)
            { Hardness = 0.8f, MaxMetadata = 3, Variants = 4 },
        new(Ids.NoteBlockId, BlockMaterial.Wood, "NOTEBLOCK", "music_block", ItemGroup.NoteBlock)
            { Hardness = 0.8f, Resistance = 4, MaxMetadata = 56 },
        new(Ids.BedBlockId, BlockMaterial.Cloth, "BED", "bed", ItemGroup.StubBlocks)
            { Hardness = 0.2f, Resistance = 1, Shape = BlockShape.Bed, MaxMetadata = 15, JoinsFences = true },
        new(Ids.WebId, BlockMaterial.Web, "COBWEB", "cobweb", ItemGroup.Web)
            { Hardness = 4, Resistance = 20, Opacity = 1, Shape = BlockShape.Passable },
        new(Ids.GrassId, BlockMaterial.Vines, "TallGrass", null, ItemGroup.Plant)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 2, Variants = 3 },
        new(Ids.DeadBushId, BlockMaterial.Plants, "DeadBush", "deadbush", ItemGroup.Plant)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.WoolId, BlockMaterial.Cloth, "WOOL", "wool_0", ItemGroup.Wool)
            { Hardness = 0.8f, Resistance = 4, MaxMetadata = 15, Variants = 16 },
        new(Ids.DandelionId, BlockMaterial.Plants, "Dandelion", "flower", ItemGroup.Plant)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.FlowersId, BlockMaterial.Plants, "FLOWER_ROSE", "poppy", ItemGroup.Plant)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 8, Variants = 9 },
        new(Ids.BrownMushroomId, BlockMaterial.Plants, "BROWN_MUSHROOM", "brown_mushroom", ItemGroup.Plant)
            { Hardness = 0.1f, Light = 1, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.RedMushroomId, BlockMaterial.Plants, "RED_MUSHROOM", "red_mushroom", ItemGroup.Plant)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.GoldBlockId, BlockMaterial.Iron, "BLOCK_OF_GOLD", "gold_block", ItemGroup.OreBlock)
            { Hardness = 3, Resistance = 30 },
        new(Ids.IronBlockId, BlockMaterial.Iron, "BLOCK_OF_IRON", "iron_block", ItemGroup.OreBlock)
            { Hardness = 5, Resistance = 30 },
        new(Ids.DoubleSlabId, BlockMaterial.Stone, "DOUBLE_SLAB", null, ItemGroup.Slabs)
            { Hardness = 2, Resistance = 10, MaxMetadata = 15, Variants = 8 },
        new(Ids.SlabId, BlockMaterial.Stone, "SLAB", null, ItemGroup.Slabs)
            { Hardness = 2, Resistance = 10, Shape = BlockShape.Slab, IsGreedyForLight = true, MaxMetadata = 15, Variants = 8, JoinsFences = true },
        new(Ids.BrickBlockId, BlockMaterial.Stone, "BRICKS", "brick", ItemGroup.BrickBlock)
            { Hardness = 2, Resistance = 10 },
        new(Ids.TNTId, BlockMaterial.TNT, "TNT", null, ItemGroup.TNT) { Hardness = 0.1f, Opacity = 0 },
        new(Ids.BookshelfId, BlockMaterial.Wood, "BOOKSHELF", "bookshelf", ItemGroup.Bookshelf)
            { Hardness = 1.5f, Resistance = 7.5f, FuelTime = 300 },
        new(Ids.MossStoneId, BlockMaterial.Stone, "MOSSSTONE", "moss_stone", ItemGroup.Stones)
            { Hardness = 2, Resistance = 10 },
        new(Ids.ObsidianId, BlockMaterial.Stone, "OBSIDIAN", "obsidian", ItemGroup.Obsidian)
            { Hardness = 50, Resistance = 6000 },
        new(Ids.TorchId, BlockMaterial.Circuits, "TORCH", "torch", ItemGroup.Torch)
            { Hardness = 0.1f, Light = 14, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 5 },
        new(Ids.FireId, BlockMaterial.Fire, "", "FireBlock", ItemGroup.Fire)
            { Hardness = 0.1f, Light = 15, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.MobSpawnerBlockId, BlockMaterial.Stone, "MOB_SPAWNER", "mob_spawner", ItemGroup.MobSpawnerBlock)
            { Hardness = 5, Resistance = 25, JoinsFences = false, JoinsWalls = false },
        new(Ids.WoodStairsId, BlockMaterial.Wood, "WOOD_STAIRS", "wood", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.ChestId, BlockMaterial.Wood, "CHEST", null, ItemGroup.Chest)
            { Hardness = 2.5f, Resistance = 12.5f, FuelTime = 300, MaxMetadata = 5 },
        new(Ids.RedstoneDustBlockId, BlockMaterial.Circuits, "", null, ItemGroup.RedstoneDust)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.DiamondOreId, BlockMaterial.Stone, "DIAMOND_ORE", "diamond_ore", ItemGroup.OreBlock)
            { Hardness = 3, Resistance = 15 },
        new(Ids.DiamondBlockId, BlockMaterial.Iron, "BLOCK_OF_DIAMOND", "diamond_block", ItemGroup.OreBlock)
            { Hardness = 5, Resistance = 30 },
        new(Ids.WorkBenchId, BlockMaterial.Wood, "WORKBENCH", null, ItemGroup.WorkBench)
            { Hardness = 2.5f, Resistance = 12.5f, FuelTime = 300 },
        new(Ids.CropsBlockId, BlockMaterial.Plants, "CROPS", null, ItemGroup.CropsBlock)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 7 },
        new(Ids.FarmlandId, BlockMaterial.Dirt, "FARMLAND", null, ItemGroup.Farmland)
            { Hardness = 0.6f, Resistance = 3, MaxMetadata = 7 },
        new(Ids.FurnaceId, BlockMaterial.Stone, "FURNACE", null, ItemGroup.Furnace)
            { Hardness = 3.5f, Resistance = 17.5f, MaxMetadata = 5 },
        new(Ids.FurnaceActiveId, BlockMaterial.Stone, "FURNACE_ACTIVE", null, ItemGroup.Furnace)
            { Hardness = 3.5f, Resistance = 17.5f, Light = 13, MaxMetadata = 5 },
        new(Ids.SignId, BlockMaterial.Wood, "SIGN", "wood", ItemGroup.Sign)
            { Hardness = 1, Resistance = 5, FuelTime = 200, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.WoodDoorId, BlockMaterial.Wood, "WOODEN_DOOR", "doorwood", ItemGroup.Doors)
            { Hardness = 3, Opacity = 0, Shape = BlockShape.Door, MaxMetadata = 63 },
        new(Ids.LadderId, BlockMaterial.Circuits, "LADDER", "ladder", ItemGroup.Ladder)
            { Hardness = 0.4f, Resistance = 2, Opacity = 0, Shape = BlockShape.Ladder, MaxMetadata = 5 },
        new(Ids.StoneStairsId, BlockMaterial.Stone, "COBBLE_STONE_STAIRS", "cobble", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 30, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.WallSignId, BlockMaterial.Wood, "SIGN", "wood", ItemGroup.WallSign)
            { Hardness = 1, Resistance = 5, FuelTime = 200, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 5 },
        new(Ids.LeverId, BlockMaterial.Circuits, "LEVER", "lever", ItemGroup.Lever)
            { Hardness = 0.5f, Resistance = 2.5f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.StonePressurePlateId, BlockMaterial.Stone, "STONE_PRESSURE_PLATE", "Stone", ItemGroup.PressurePlates)
            { Hardness = 0.5f, Resistance = 2.5f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 1 },
        new(Ids.IronDoorId, BlockMaterial.Iron, "IRON_DOOR", "dooriron", ItemGroup.Doors)
            { Hardness = 5, Opacity = 0, Shape = BlockShape.Door, MaxMetadata = 63 },
        new(Ids.WoodPressurePlateId, BlockMaterial.Wood, "WOODEN_PRESSURE_PLATE", "wood", ItemGroup.PressurePlates)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 300, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 1 },
        new(Ids.RedstoneOreId, BlockMaterial.Stone, "REDSTONE_ORE", "redstone_ore", ItemGroup.OreBlock)
            { Hardness = 3, Resistance = 15 },
        new(Ids.GlowingRedstoneOreId, BlockMaterial.Stone, "REDSTONE_ORE", "redstone_ore_glowing", ItemGroup.OreBlock)
            { Hardness = 3, Resistance = 15, Light = 9 },
        new(Ids.RedTorchOffId, BlockMaterial.Circuits, "REDSTONE_TORCH", "redstone_torch_off", ItemGroup.RedstoneTorch)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 5 },
        new(Ids.RedTorchOnId, BlockMaterial.Circuits, "REDSTONE_TORCH", "redstone_torch_on", ItemGroup.RedstoneTorch)
            { Hardness = 0.1f, Light = 7, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 5 },
        new(Ids.StoneButtonId, BlockMaterial.Circuits, "STONE_BUTTON", "Stone", ItemGroup.Buttons)
            { Hardness = 0.5f, Resistance = 2.5f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13 },
        new(Ids.SnowId, BlockMaterial.Snow, "SNOW", "snow", ItemGroup.Snow)
            { Hardness = 0.2f, Resistance = 0.5f, Opacity = 0, Shape = BlockShape.Snow, MaxMetadata = 7 },
        new(Ids.IceId, BlockMaterial.PackedIce, "ICE", "ice", ItemGroup.Ice)
            { Hardness = 0.2f, Resistance = 2.5f, Opacity = 3 },
        new(Ids.SnowBlockId, BlockMaterial.CraftedSnow, "SNOW_BLOCK", "snow", ItemGroup.Snow)
            { Hardness = 0.2f, Resistance = 1, Opacity = 0 },
        new(Ids.CactusId, BlockMaterial.Cactus, "CACTUS", "cactus_item", ItemGroup.Plant)
            { Hardness = 0.4f, Resistance = 2, Opacity = 0, Shape = BlockShape.Cactus, MaxMetadata = 15, JoinsFences = true },
        new(Ids.ClayBlockId, BlockMaterial.Clay, "CLAY", "clay", ItemGroup.ClayBlock)
            { Hardness = 0.6f, Resistance = 3 },
        new(Ids.SugarCaneBlockId, BlockMaterial.Plants, "", "sugar_cane", ItemGroup.SugarCaneBlock)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.JukeboxId, BlockMaterial.Wood, "JUKEBOX", null, ItemGroup.Jukebox) { Hardness = 2, Resistance = 30, MaxMetadata = 1 },
        new(Ids.FenceId, BlockMaterial.Wood, "FENCE", "fence", ItemGroup.Fences)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.Fence },
        new(Ids.PumpkinId, BlockMaterial.Gourd, "PUMPKIN", null, ItemGroup.Plant)
            { Hardness = 1, Resistance = 5, MaxMetadata = 3 },
        new(Ids.NetherrackId, BlockMaterial.Stone, "NETHERRACK", "netherrack", ItemGroup.Netherrack)
            { Hardness = 0.4f, Resistance = 2 },
        new(Ids.SoulSandId, BlockMaterial.Sand, "SOULDSAND", "soulsand", ItemGroup.SoulSand)
            { Hardness = 0.5f, Resistance = 2.5f },
        new(Ids.GlowStoneId, BlockMaterial.Glass, "GLOW_STONE", "glowstone", ItemGroup.GlowStone)
            { Hardness = 0.3f, Resistance = 1.5f, Light = 15, Opacity = 0 },
        new(Ids.NetherPortalId, BlockMaterial.Portal, "PORTAL", "", ItemGroup.StubBlocks)
            { Light = 15, Shape = BlockShape.Passable, MaxMetadata = 3, Variants = 4, IsBreakable = false },
        new(Ids.JackOLanternId, BlockMaterial.Gourd, "LANTERN_PUMPKIN", null, ItemGroup.Plant)
            { Hardness = 1, Resistance = 5, Light = 15, MaxMetadata = 3 },
        new(Ids.CakeId, BlockMaterial.Cake, "CAKE", null, ItemGroup.Cake)
            { Hardness = 0.5f, Opacity = 0, Shape = BlockShape.Cake, MaxMetadata = 6 },
        new(Ids.RepeaterId, BlockMaterial.Circuits, "REPEATER", "unpowered_repeater", ItemGroup.Repeater)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Diode, MaxMetadata = 63 },
        new(Ids.StainedGlassId, BlockMaterial.Glass, null, "stained_glass", ItemGroup.StainedGlassBlock)
            { Hardness = 0.3f, Opacity = 0, MaxMetadata = 15, Variants = 16 },
        new(Ids.TrapDoorId, BlockMaterial.Wood, "TRAP_DOOR", "trapdoor_wood", ItemGroup.TrapDoor)
            { Hardness = 3, Resistance = 15, Opacity = 0, Shape = BlockShape.TrapDoor, MaxMetadata = 47 },
        new(Ids.SilverFishBlockId, BlockMaterial.Stone, "STONE_BRICK_MONSTER_EGG", "Stone", ItemGroup.Fish)
            { Hardness = 1.5f, MaxMetadata = 5, Variants = 6 },
        new(Ids.StoneBrickId, BlockMaterial.Stone, "STONE_BRICK", "stone_brick", ItemGroup.BrickBlock)
            { Hardness = 1.5f, Resistance = 30, MaxMetadata = 3, Variants = 4 },
        new(Ids.HugeBrownMushroomId, BlockMaterial.Wood, "HugeBrownMushroom", "mushroom_block_brown", ItemGroup.StubBlocks)
            { Hardness = 0.2f, MaxMetadata = 15, Variants = 16 },
        new(Ids.HugeRedMushroomId, BlockMaterial.Wood, "HugeRedMushroom", "mushroom_block_red", ItemGroup.StubBlocks)
            { Hardness = 0.2f, MaxMetadata = 15, Variants = 16 },
        new(Ids.IronBarsId, BlockMaterial.Iron, "IRON_BARS", "iron_bars", ItemGroup.IronBars)
            { Hardness = 5, Opacity = 0, Shape = BlockShape.Pane },
        new(Ids.GlassPaneId, BlockMaterial.Glass, "GLASS_PANE", "glass", ItemGroup.GlassPane)
            { Hardness = 0.3f, Resistance = 1.5f, Opacity = 0, Shape = BlockShape.Pane },
        new(Ids.MelonBlockId, BlockMaterial.Gourd, "MELON", null, ItemGroup.Plant) { Hardness = 1, Resistance = 5 },
        new(Ids.PumpkinStemId, BlockMaterial.Plants, "", "pumpkin_seeds", ItemGroup.Plant)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 7 },
        new(Ids.MelonStemId, BlockMaterial.Plants, "", "melon_seeds", ItemGroup.Plant)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 7 },
        new(Ids.VinesId, BlockMaterial.Vines, "VINES", "vines", ItemGroup.Vines)
            { Hardness = 0.2f, Resistance = 1, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.FenceGateId, BlockMaterial.Wood, "FENCE_GATE", "fence_gate", ItemGroup.FenceGates)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.FenceGate, MaxMetadata = 47 },
        new(Ids.BrickStairsId, BlockMaterial.Stone, "BRICK_STAIRS", "brick", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 30, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.StoneBrickStairsId, BlockMaterial.Stone, "STONE_BRICK_STAIRS", "stone_brick", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 30, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.MyceliumId, BlockMaterial.Grass, "MYCELIUM_BLOCK", null, ItemGroup.Mycelium)
            { Hardness = 0.6f, Resistance = 2.5f },
        new(Ids.LilyPadId, BlockMaterial.Plants, "LILY_PAD", "lily_pad", ItemGroup.Plant)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.LilyPad },
        new(Ids.NetherBrickId, BlockMaterial.Stone, "NETHER_BRICK", "nether_brick", ItemGroup.BrickBlock)
            { Hardness = 2, Resistance = 10 },
        new(Ids.NetherBrickStairsId, BlockMaterial.Stone, "NETHER_BRICK_STAIRS", "nether_brick", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 30, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.EnchantmentTableId, BlockMaterial.EnchantmentTable, "EnchantmentTable", null, ItemGroup.EnchantmentTable)
            { Hardness = 5, Resistance = 2000, Light = 12, Opacity = 0, Shape = BlockShape.EnchantmentTable },
        new(Ids.BrewingStandId, BlockMaterial.Iron, "BREWING_STAND", "Stone", ItemGroup.BrewingStand)
            { Hardness = 0.5f, Resistance = 2.5f, Light = 1, Opacity = 0, Shape = BlockShape.BrewingStand, MaxMetadata = 7 },
        new(Ids.CauldronId, BlockMaterial.Iron, "CAULDRON", "cauldron_item", ItemGroup.Cauldron)
            { Hardness = 2, Resistance = 10, Opacity = 0, Shape = BlockShape.Cauldron, MaxMetadata = 7 },
        new(Ids.RedstoneLampOffId, BlockMaterial.RedStoneLight, "REDSTONE_LAMP", "redstone_lamp_off", ItemGroup.Lamp)
            { Hardness = 0.3f, Resistance = 0.3f },
        new(Ids.RedstoneLampOnId, BlockMaterial.RedStoneLight, "REDSTONE_LAMP", "redstone_lamp_on", ItemGroup.Lamp)
            { Hardness = 0.3f, Resistance = 0.3f, Light = 15 },
        new(Ids.DoubleWoodSlabId, BlockMaterial.Wood, "DOUBLE_SLAB", null, ItemGroup.Slabs)
            { Hardness = 2, Resistance = 15, MaxMetadata = 15, Variants = 8 },
        new(Ids.WoodSlabId, BlockMaterial.Wood, "SLAB", null, ItemGroup.Slabs)
            { Hardness = 2, Resistance = 15, Shape = BlockShape.Slab, IsGreedyForLight = true, MaxMetadata = 15, Variants = 8, JoinsFences = true },
        new(Ids.SandstoneStairsId, BlockMaterial.Stone, "SANDSTONE_STAIRS", "sandstone_side", ItemGroup.Stairs)
            { Hardness = 0.8f, Resistance = 4, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.EmeraldOreId, BlockMaterial.Stone, "EMERALD_ORE", "emerald_ore", ItemGroup.OreBlock)
            { Hardness = 5, Resistance = 10 },
        new(Ids.EnderChestId, BlockMaterial.Stone, "PRIVATE_CHEST", null, ItemGroup.Chest)
            { Hardness = 22.5f, Resistance = 1000, FuelTime = 300, Light = 7, MaxMetadata = 5 },
        new(Ids.TripwireHookId, BlockMaterial.Circuits, "TRIPWIRE_HOOK", "TripwireHook", ItemGroup.TripwireHook)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 15 },
        new(Ids.TripwireId, BlockMaterial.Circuits, "", "Tripwire", ItemGroup.StubBlocks)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 9 },
        new(Ids.EmeraldBlockId, BlockMaterial.Iron, "EMERALD", "emerald_block", ItemGroup.OreBlock)
            { Hardness = 5, Resistance = 30 },
        new(Ids.SpruceWoodStairsId, BlockMaterial.Wood, "SPRUCE_WOOD_STAIRS", "wood_spruce", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.BirchWoodStairsId, BlockMaterial.Wood, "BIRCH_WOOD_STAIRS", "wood_birch", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.JungleWoodStairsId, BlockMaterial.Wood, "JUNGLE_WOOD_STAIRS", "wood_jungle", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.CommandBlockId, BlockMaterial.Air, "", "empty", ItemGroup.CommandBlock)
            { Hardness = -1, Resistance = 18000000, Opacity = 0, Shape = BlockShape.Passable },
        new(Ids.BeaconId, BlockMaterial.Glass, "BEACON", "beacon", ItemGroup.Beacon)
            { Hardness = 3, Resistance = 15, Light = 15, Opacity = 0 },
        new(Ids.CobbleStoneWallId, BlockMaterial.Stone, "COBBLESTONE_WALL", null, ItemGroup.CobbleStoneWall)
            { Hardness = 2, Resistance = 30, Opacity = 0, Shape = BlockShape.Wall, MaxMetadata = 1, Variants = 2 },
        new(Ids.FlowerPotId, BlockMaterial.Circuits, "FLOWER_POT", "flower_pot_item", ItemGroup.FlowerPot)
            { Hardness = 0.1f, Resistance = 0, Opacity = 0, Shape = BlockShape.FlowerPot, MaxMetadata = 15 },
        new(Ids.CarrotBlockId, BlockMaterial.Plants, "CARROT", null, ItemGroup.CarrotBlock)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 7 },
        new(Ids.PotatoBlockId, BlockMaterial.Plants, "POTATO", null, ItemGroup.PotatoBlock)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 7 },
        new(Ids.WoodButtonId, BlockMaterial.Circuits, "WOODEN_BUTTON", "wood_jungle", ItemGroup.Buttons)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 100, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13 },
        new(Ids.HeadId, BlockMaterial.Circuits, "PUMPKIN", null, ItemGroup.Head)
            { Hardness = 1, Resistance = 5, MaxMetadata = 4, Variants = 3 },
        new(Ids.AnvilId, BlockMaterial.Anvil, "ANVIL", null, ItemGroup.Anvil)
            { Hardness = 5, Resistance = 6000, Opacity = 0, Shape = BlockShape.Anvil, MaxMetadata = 11 },
        new(Ids.TrappedChestId, BlockMaterial.Wood, "TRAPPED_CHEST", null, ItemGroup.TrappedChest)
            { Hardness = 2.5f, Resistance = 12.5f, FuelTime = 300, MaxMetadata = 5 },
        new(Ids.ComparatorId, BlockMaterial.Circuits, "COMPARATOR", "unpowered_comparator", ItemGroup.Comparator)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Diode, MaxMetadata = 15 },
        new(Ids.DaylightDetectorId, BlockMaterial.Wood, "DAYLIGHT_DETECTOR", null, ItemGroup.DaylightDetector)
            { Hardness = 0.2f, Resistance = 0.2f, Opacity = 0, Shape = BlockShape.DaylightDetector, MaxMetadata = 47 },
        new(Ids.RedstoneBlockId, BlockMaterial.Iron, "REDSTONE_BLOCK", "redstone", ItemGroup.OreBlock)
            { Hardness = 5, Resistance = 30 },
        new(Ids.HopperBlockId, BlockMaterial.Iron, "Hopper", "HopperItem", ItemGroup.Hopper)
            { Hardness = 3, Resistance = 8, Opacity = 0, Shape = BlockShape.Hopper, MaxMetadata = 13 },
        new(Ids.QuartzId, BlockMaterial.Stone, "QUARTZ", null, ItemGroup.Stones)
            { Hardness = 0.8f, Resistance = 4, MaxMetadata = 4, Variants = 3 },
        new(Ids.QuartzStairsId, BlockMaterial.Stone, "QUARTZ_STAIRS", "quartz", ItemGroup.Stairs)
            { Hardness = 0.8f, Resistance = 4, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.DropperId, BlockMaterial.Stone, "DROPPER", null, ItemGroup.Dropper)
            { Hardness = 3.5f, Resistance = 17.5f, MaxMetadata = 13 },
        new(Ids.StainedClayId, BlockMaterial.Stone, null, "stained_clay_0", ItemGroup.ClayBlock)
            { Hardness = 1.25f, Resistance = 30, MaxMetadata = 15, Variants = 16 },
        new(Ids.StainedGlassPaneId, BlockMaterial.Glass, null, "stained_glass", ItemGroup.GlassPane)
            { Hardness = 0.3f, Resistance = 1.5f, Opacity = 0, Shape = BlockShape.Pane, MaxMetadata = 15, Variants = 16 },
        new(Ids.AcaciaStairsId, BlockMaterial.Wood, "ACACIA_STAIRS", "wood_acacia", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.DarkOakStairsId, BlockMaterial.Wood, "DARKOAK_STAIRS", "wood_darkoak", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.SlimeBlockId, BlockMaterial.Clay, "SLIME_BLOCK", "slime", ItemGroup.Slime)
            { Hardness = 0.1f, Opacity = 0, JoinsWalls = false },
        new(Ids.BarrierId, BlockMaterial.Barrier, "BARRIER", "", ItemGroup.AirId)
            { Hardness = -1, Resistance = 6000001, Opacity = 0, JoinsFences = false, JoinsWalls = false },
        new(Ids.IronTrapDoorId, BlockMaterial.Iron, "IRON_TRAP_DOOR", "trapdoor_iron", ItemGroup.TrapDoor)
            { Hardness = 3, Resistance = 25, Opacity = 0, Shape = BlockShape.TrapDoor, MaxMetadata = 47 },
        new(Ids.PrismarineId, BlockMaterial.Stone, "PRISMARINE", null, ItemGroup.Stones)
            { Hardness = 1.5f, Resistance = 30, MaxMetadata = 2, Variants = 3 },
        new(Ids.HayBale, BlockMaterial.Grass, "HAY_BALE", "hay_bale", ItemGroup.Wheat)
            { Hardness = 0.5f, Resistance = 2.5f, MaxMetadata = 8 },
        new(Ids.CarpetId, BlockMaterial.Carpet, null, "wool_0", ItemGroup.CarpetBlock)
            { Hardness = 0.1f, Resistance = 0.5f, Opacity = 0, Shape = BlockShape.Carpet, MaxMetadata = 15, Variants = 16 },
        new(Ids.HardenedClayId, BlockMaterial.Stone, "HARDENED_CLAY", "hardened_clay", ItemGroup.ClayBlock)
            { Hardness = 1.25f, Resistance = 30 },
        new(Ids.CoalBlockId, BlockMaterial.Stone, "CoalBlock", "CoalBlock", ItemGroup.Coal)
            { Hardness = 5, Resistance = 10, FuelTime = 16000 },
        new(Ids.DoublePlantsId, BlockMaterial.Vines, "DoubleTallgrass", null, ItemGroup.Plant)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13, Variants = 6 },
        new(Ids.BannerId, BlockMaterial.Wood, "BANNER", "Banner", ItemGroup.Banner)
            { Hardness = 1, Resistance = 5, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 255, Variants = 16 },
        new(Ids.WallBannerId, BlockMaterial.Wood, "BANNER", "Banner", ItemGroup.Banner)
            { Hardness = 1, Resistance = 5, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 255, Variants = 16 },
        new(Ids.RedSandstoneId, BlockMaterial.Stone, "RED_SANDSTONE", null, ItemGroup.Sand)
            { Hardness = 0.8f, Resistance = 4, MaxMetadata = 3, Variants = 4 },
        new(Ids.RedSandstoneStairsId, BlockMaterial.Stone, "RED_SANDSTONE_STAIRS", "red_sandstone_side", ItemGroup.Stairs)
            { Hardness = 0.8f, Resistance = 4, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.DoubleRedSandstoneSlabId, BlockMaterial.Stone, "DOUBLE_SLAB", null, ItemGroup.Slabs)
            { Hardness = 2, Resistance = 15, MaxMetadata = 8 },
        new(Ids.RedSandstoneSlabId, BlockMaterial.Stone, "SLAB", null, ItemGroup.Slabs)
            { Hardness = 2, Resistance = 15, Shape = BlockShape.Slab, IsGreedyForLight = true, MaxMetadata = 8, JoinsFences = true },
        new(Ids.SpruceFenceGateId, BlockMaterial.Wood, "SPRUCE_FENCE_GATE", "fence_gate_spruce", ItemGroup.FenceGates)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.FenceGate, MaxMetadata = 47 },
        new(Ids.BirchFenceGateId, BlockMaterial.Wood, "BIRCH_FENCE_GATE", "fence_gate_birch", ItemGroup.FenceGates)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.FenceGate, MaxMetadata = 47 },
        new(Ids.JungleFenceGateId, BlockMaterial.Wood, "JUNGLE_FENCE_GATE", "fence_gate_jungle", ItemGroup.FenceGates)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.FenceGate, MaxMetadata = 47 },
        new(Ids.DarkOakFenceGateId, BlockMaterial.Wood, "DARKOAK_FENCE_GATE", "fence_gate_darkoak", ItemGroup.FenceGates)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.FenceGate, MaxMetadata = 47 },
        new(Ids.AcaciaFenceGateId, BlockMaterial.Wood, "ACACIA_FENCE_GATE", "fence_gate_acacia", ItemGroup.FenceGates)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.FenceGate, MaxMetadata = 47 },
        new(Ids.SpruceFenceId, BlockMaterial.Wood, "SPRUCE_FENCE", "fence_spruce", ItemGroup.Fences)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.Fence },
        new(Ids.BirchFenceId, BlockMaterial.Wood, "BIRCH_FENCE", "fence_birch", ItemGroup.Fences)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.Fence },
        new(Ids.JungleFenceId, BlockMaterial.Wood, "JUNGLE_FENCE", "fence_jungle", ItemGroup.Fences)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.Fence },
        new(Ids.DarkOakFenceId, BlockMaterial.Wood, "DARKOAK_FENCE", "fence_darkoak", ItemGroup.Fences)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.Fence },
        new(Ids.AcaciaFenceId, BlockMaterial.Wood, "ACACIA_FENCE", "fence_acacia", ItemGroup.Fences)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.Fence },
        new(Ids.SpruceDoorId, BlockMaterial.Wood, "SPRUCE_DOOR", "door_spruce", ItemGroup.Doors)
            { Hardness = 5, Opacity = 0, Shape = BlockShape.Door, MaxMetadata = 63 },
        new(Ids.BirchDoorId, BlockMaterial.Wood, "BIRCH_DOOR", "door_birch", ItemGroup.Doors)
            { Hardness = 5, Opacity = 0, Shape = BlockShape.Door, MaxMetadata = 63 },
        new(Ids.JungleDoorId, BlockMaterial.Wood, "JUNGLE_DOOR", "door_jungle", ItemGroup.Doors)
            { Hardness = 5, Opacity = 0, Shape = BlockShape.Door, MaxMetadata = 63 },
        new(Ids.AcaciaDoorId, BlockMaterial.Wood, "ACACIA_DOOR", "door_acacia", ItemGroup.Doors)
            { Hardness = 5, Opacity = 0, Shape = BlockShape.Door, MaxMetadata = 63 },
        new(Ids.DarkOakDoorId, BlockMaterial.Wood, "DARKOAK_DOOR", "door_darkoak", ItemGroup.Doors)
            { Hardness = 5, Opacity = 0, Shape = BlockShape.Door, MaxMetadata = 63 },
        new(Ids.TvBlockId, BlockMaterial.Unused, "", "rewarded", ItemGroup.StubBlocks) { Hardness = 0.5f, Opacity = 0 },
        new(Ids.BeetrootStemId, BlockMaterial.Plants, "BEETROOT_CROPS", null, ItemGroup.BeetrootBlock)
            { Hardness = 0.1f, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 7 },
        new(Ids.GrassPath, BlockMaterial.Dirt, "GRASS_PATH", null, ItemGroup.Dirt)
            { Hardness = 0.5f, Resistance = 3.25f },
        new(Ids.NetherWartBlockId, BlockMaterial.Plants, "NETHER_WART", "NetherWart", ItemGroup.NetherWart)
            { Hardness = 1, Resistance = 1 },
        new(Ids.BoneBlockId, BlockMaterial.Stone, "BONE_BLOCK", null, ItemGroup.BoneBlock)
            { Hardness = 2, Resistance = 10, MaxMetadata = 8 },
        new(Ids.ObserverId, BlockMaterial.Stone, "OBSERVER", null, ItemGroup.Observer)
            { Hardness = 3.5f, Resistance = 3.5f, MaxMetadata = 13 },
        new(Ids.LuckyBlockId, BlockMaterial.Unused, "", "lucky", ItemGroup.StubBlocks) { Hardness = 0.5f, Opacity = 0 },
        new(Ids.StubBlockId, BlockMaterial.Unused, "", "", ItemGroup.StubBlocks) { Opacity = 0, IsSolid = true, JoinsFences = false },
        new(Ids.AcaciaButtonId, BlockMaterial.Circuits, "ACACIA_BUTTON", "wood_acacia", ItemGroup.Buttons)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 100, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13 },
        new(Ids.BirchButtonId, BlockMaterial.Circuits, "BIRCH_BUTTON", "wood_birch", ItemGroup.Buttons)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 100, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13 },
        new(Ids.DarkOakButtonId, BlockMaterial.Circuits, "DARKOAK_BUTTON", "wood_darkoak", ItemGroup.Buttons)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 100, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13 },
        new(Ids.JungleButtonId, BlockMaterial.Circuits, "JUNGLE_BUTTON", "wood_jungle", ItemGroup.Buttons)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 100, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13 },
        new(Ids.SpruceButtonId, BlockMaterial.Circuits, "SPRUCE_BUTTON", "wood_spruce", ItemGroup.Buttons)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 100, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13 },
        new(Ids.AcaciaTrapDoorId, BlockMaterial.Wood, "ACACIA_TRAP_DOOR", "trapdoor_acacia", ItemGroup.TrapDoor)
            { Hardness = 3, Resistance = 15, Opacity = 0, Shape = BlockShape.TrapDoor, MaxMetadata = 47 },
        new(Ids.BirchTrapDoorId, BlockMaterial.Wood, "BIRCH_TRAP_DOOR", "trapdoor_birch", ItemGroup.TrapDoor)
            { Hardness = 3, Resistance = 15, Opacity = 0, Shape = BlockShape.TrapDoor, MaxMetadata = 47 },
        new(Ids.DarkOakTrapDoorId, BlockMaterial.Wood, "DARKOAK_TRAP_DOOR", "trapdoor_darkoak", ItemGroup.TrapDoor)
            { Hardness = 3, Resistance = 15, Opacity = 0, Shape = BlockShape.TrapDoor, MaxMetadata = 47 },
        new(Ids.JungleTrapDoorId, BlockMaterial.Wood, "JUNGLE_TRAP_DOOR", "trapdoor_jungle", ItemGroup.TrapDoor)
            { Hardness = 3, Resistance = 15, Opacity = 0, Shape = BlockShape.TrapDoor, MaxMetadata = 47 },
        new(Ids.SpruceTrapDoorId, BlockMaterial.Wood, "SPRUCE_TRAP_DOOR", "trapdoor_spruce", ItemGroup.TrapDoor)
            { Hardness = 3, Resistance = 15, Opacity = 0, Shape = BlockShape.TrapDoor, MaxMetadata = 47 },
        new(Ids.AcaciaPressurePlateId, BlockMaterial.Wood, "ACACIA_PRESSURE_PLATE", "wood_acacia", ItemGroup.PressurePlates)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 300, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 1 },
        new(Ids.BirchPressurePlateId, BlockMaterial.Wood, "BIRCH_PRESSURE_PLATE", "wood_birch", ItemGroup.PressurePlates)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 300, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 1 },
        new(Ids.DarkOakPressurePlateId, BlockMaterial.Wood, "DARKOAK_PRESSURE_PLATE", "wood_darkoak", ItemGroup.PressurePlates)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 300, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 1 },
        new(Ids.JunglePressurePlateId, BlockMaterial.Wood, "JUNGLE_PRESSURE_PLATE", "wood_jungle", ItemGroup.PressurePlates)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 300, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 1 },
        new(Ids.SprucePressurePlateId, BlockMaterial.Wood, "SPRUCE_PRESSURE_PLATE", "wood_spruce", ItemGroup.PressurePlates)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 300, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 1 },
        new(Ids.BambooId, BlockMaterial.Bamboo, "BAMBOO", "BambooItem", ItemGroup.Bamboo)
            { Hardness = 1, Resistance = 5, FuelTime = 50, Opacity = 0, Shape = BlockShape.Bamboo, MaxMetadata = 15 },
        new(Ids.CrimsonDoorId, BlockMaterial.Wood, "CRIMSON_DOOR", "door_crimson", ItemGroup.Doors)
            { Hardness = 5, Opacity = 0, Shape = BlockShape.Door, MaxMetadata = 63 },
        new(Ids.WarpedDoorId, BlockMaterial.Wood, "WARPED_DOOR", "door_warped", ItemGroup.Doors)
            { Hardness = 5, Opacity = 0, Shape = BlockShape.Door, MaxMetadata = 63 },
        new(Ids.CrimsonTrapDoorId, BlockMaterial.Wood, "CRIMSON_TRAP_DOOR", "trapdoor_crimson", ItemGroup.TrapDoor)
            { Hardness = 3, Resistance = 15, Opacity = 0, Shape = BlockShape.TrapDoor, MaxMetadata = 47 },
        new(Ids.WarpedTrapDoorId, BlockMaterial.Wood, "WARPED_TRAP_DOOR", "trapdoor_warped", ItemGroup.TrapDoor)
            { Hardness = 3, Resistance = 15, Opacity = 0, Shape = BlockShape.TrapDoor, MaxMetadata = 47 },
        new(Ids.CrimsonStairsId, BlockMaterial.Wood, "CRIMSON_STAIRS", "wood_crimson", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.WarpedStairsId, BlockMaterial.Wood, "WARPED_STAIRS", "wood_warped", ItemGroup.Stairs)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Shape = BlockShape.Stairs, IsGreedyForLight = true, MaxMetadata = 7 },
        new(Ids.CrimsonFenceId, BlockMaterial.Wood, "CRIMSON_FENCE", "fence_crimson", ItemGroup.Fences)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.Fence },
        new(Ids.WarpedFenceId, BlockMaterial.Wood, "WARPED_FENCE", "fence_warped", ItemGroup.Fences)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.Fence },
        new(Ids.CrimsonFenceGateId, BlockMaterial.Wood, "CRIMSON_FENCE_GATE", "fence_gate_crimson", ItemGroup.FenceGates)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.FenceGate, MaxMetadata = 47 },
        new(Ids.WarpedFenceGateId, BlockMaterial.Wood, "WARPED_FENCE_GATE", "fence_gate_warped", ItemGroup.FenceGates)
            { Hardness = 2, Resistance = 15, FuelTime = 300, Opacity = 0, Shape = BlockShape.FenceGate, MaxMetadata = 47 },
        new(Ids.WarpedButtonId, BlockMaterial.Circuits, "WARPED_BUTTON", "wood_warped", ItemGroup.Buttons)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 100, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13 },
        new(Ids.CrimsonButtonId, BlockMaterial.Circuits, "CRIMSON_BUTTON", "wood_crimson", ItemGroup.Buttons)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 100, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 13 },
        new(Ids.CrimsonPressurePlateId, BlockMaterial.Wood, "CRIMSON_PRESSURE_PLATE", "wood_crimson", ItemGroup.PressurePlates)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 300, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 1 },
        new(Ids.WarpedPressurePlateId, BlockMaterial.Wood, "WARPED_PRESSURE_PLATE", "wood_warped", ItemGroup.PressurePlates)
            { Hardness = 0.5f, Resistance = 2.5f, FuelTime = 300, Opacity = 0, Shape = BlockShape.Passable, MaxMetadata = 1 },
        new(Ids.FestId, BlockMaterial.Unused, "FEST", "CustomFest", ItemGroup.StubBlocks)
            { Hardness = 0.5f, Opacity = 0, MaxMetadata = 4, Variants = 5 },
        new(Ids.BeehiveId, BlockMaterial.Wood, "BEEHIVE", "BeehiveFront", ItemGroup.Honey)
            { Hardness = 0.6f, Resistance = 0.6f, FuelTime = 300, MaxMetadata = 25 },
        new(Ids.BeeNestId, BlockMaterial.Wood, "BEE_NEST", "BeeNestFront", ItemGroup.Honey)
            { Hardness = 0.3f, Resistance = 0.3f, FuelTime = 300, MaxMetadata = 25 },
        new(Ids.HoneyBlockId, BlockMaterial.Clay, "HONEY", "Honey", ItemGroup.Honey)
            { Hardness = 0, Resistance = 0, Opacity = 0, Shape = BlockShape.Honey, JoinsFences = true },
        new(Ids.HoneycombBlockId, BlockMaterial.Clay, "HONEYCOMB", "Honeycomb", ItemGroup.Honey)
            { Hardness = 0.6f, Resistance = 0.6f },
    ];

    /// <summary>
    /// Static fields are initialised in the order in which they are written, so this must stay
    /// below All; above it, Index would meet a null list and the whole class would fail to
    /// initialise. Find needs a single comparison to guard the array, because a negative number
    /// cast to uint becomes huge: -1 turns into 4294967295, which is beyond any length, and gives
    /// null just like a number past the end. A number inside the array that no row uses gives null
    /// as well, from its empty slot.
    /// </summary>
    private static readonly BlockKind?[] ById = Index();

    /// <summary>The kind with this number, or nothing when the number is free.</summary>
    public static BlockKind? Find(int id) => (uint)id < (uint)ById.Length ? ById[id] : null;

    /// <summary>
    /// Runs once, from the initialiser of ById. It goes by the Id in each row and not by the row's
    /// place in the list, so rows may be moved or added anywhere without changing what Find
    /// returns.
    /// </summary>
    private static BlockKind?[] Index()
    {
        // One slot more than the highest number, since slot 0 is used too: if the highest were 10,
        // numbers 0 to 10 would need 11 slots. The array grows with the highest number and not
        // with the count of rows, so a single very high number would leave many empty slots. Max
        // throws on an empty list, so the table needs at least one row.
        var byId = new BlockKind?[All.Max(kind => kind.Id) + 1];
        // If two rows had the same number, the later one would silently replace the earlier one
        // here, though All would still list both; each number must therefore appear in one row
        // only. A negative number would throw and keep the class from initialising. Slots that no
        // row claims stay null, which is how Find reports a free number.
        foreach (var kind in All)
            byId[kind.Id] = kind;
        // From here on the array is only read, so lookups from several threads need no lock.
        return byId;
    }
}
