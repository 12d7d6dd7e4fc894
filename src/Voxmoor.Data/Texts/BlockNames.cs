/*
 * Gives blocks their English names through one sheet that pairs a key with a text on each line.
 * EnglishTexts.NameOf finds the block kind of an id, takes its Key and looks that up in
 * Sheet.Texts, while EnglishTexts.Sheets hands out the same sheet together with the others. NameOf
 * asks for items first, so an id that is known as an item never gets its name from here. A block
 * whose key is empty or not listed raises no error: it gets the fallback name, which is "Unknown"
 * for ids without one of their own.
 */
namespace Voxmoor.Data.Texts;

/// <summary>English names of blocks and their variants.</summary>
public static class BlockNames
{
    /// <summary>
    /// Keys are identifiers, not names in another spelling, so copy them exactly and don't derive
    /// one from the other: GOLD is Gold Ore while BLOCK_OF_GOLD is the block, CROPS is Wheat, and
    /// plain WOOL is White Wool. They mix styles (ACACIA_LEAVES, AcaciaSapling) and spellings
    /// (CARPET_GRAY, WOOL_GREY), though the texts say Grey throughout. Texts aren't unique either:
    /// FURNACE and FURNACE_ACTIVE are both Furnace, so a name can't be turned back into a key. The
    /// raw string drops the indentation of its closing quotes; a line indented less than that
    /// doesn't compile.
    /// </summary>
    public static readonly TextSheet Sheet = TextSheet.Parse("Blocks", """
        ACACIA_LEAVES: Acacia Leaves
        AcaciaSapling: Acacia Sapling
        CrimsonSapling: Crimson Sapling
        WarpedSapling: Warped Sapling
        AcaciaWoodSlab: Acacia Slab
        Allium: Allium
        Andesite: Andesite
        ANVIL: Anvil
        AzureBluet: Azure Bluet
        BAMBOO: Bamboo
        BANNER: Banner
        BARRIER: Barrier
        BEACON: Beacon
        BED: Bed
        BEDROCK: Bedrock
        BEEHIVE: Beehive
        BEE_NEST: Bee Nest
        BEETROOT_CROPS: Beetroots
        BIRCH_DOOR: Birch Door
        BIRCH_FENCE: Birch Fence
        BIRCH_FENCE_GATE: Birch Fence Gate
        BIRCH_LEAVES: Birch Leaves
        BirchWoodSlab: Birch Slab
        BIRCH_WOOD_STAIRS: Birch Stairs
        BlueOrchid: Blue Orchid
        BONE_BLOCK: Bone Block
        BOOKSHELF: Bookshelf
        BREWING_STAND: Brewing Stand
        BRICKS: Bricks
        BricksSlab: Brick Slab
        BRICK_STAIRS: Brick Stairs
        BROWN_MUSHROOM: Brown Mushroom
        CACTUS: Cactus
        CAKE: Cake
        CARPET_BLACK: Black Carpet
        CARPET_BLUE: Blue Carpet
        CARPET_BROWN: Brown Carpet
        CARPET_CYAN: Cyan Carpet
        CARPET_GRAY: Grey Carpet
        CARPET_GREEN: Green Carpet
        CARPET_LIGHT_BLUE: Light Blue Carpet
        CARPET_LIGHT_GRAY: Light Grey Carpet
        CARPET_LIME: Lime Carpet
        CARPET_MAGENTA: Magenta Carpet
        CARPET_ORANGE: Orange Carpet
        CARPET_PINK: Pink Carpet
        CARPET_PURPLE: Purple Carpet
        CARPET_RED: Red Carpet
        CARPET_WHITE: White Carpet
        CARPET_YELLOW: Yellow Carpet
        CARROT: Carrots
        CAULDRON: Cauldron
        CHEST: Chest
        CHISELED_QUARTZ: Chiseled Quartz
        CHISELED_SANDSTONE: Chiseled Sandstone
        CHISELED_STONE_BRICK: Chiseled Stone Bricks
        CHISELED_STONE_BRICK_MONSTER_EGG: Chiseled Stone Brick Monster Egg
        CLAY: Clay Block
        CoalBlock: Block of Coal
        COAL_ORE: Coal Ore
        COARSE_DIRT: Coarse Dirt
        COBBLESTONE: Cobblestone
        COBBLESTONE_MONSTER_EGG: Cobblestone Monster Egg
        CobblestoneSlab: Cobblestone Slab
        COBBLESTONE_WALL: Cobblestone Wall
        COBWEB: Cobweb
        COMPARATOR: Comparator
        CRACKED_STONE_BRICK: Cracked Stone Bricks
        CRACKED_STONE_BRICK_MONSTER_EGG: Cracked Stone Brick Monster Egg
        CROPS: Wheat
        CUT_SANDSTONE: Cut Sandstone
        Dandelion: Dandelion
        DARK_OAK_LEAVES: Dark Oak Leaves
        CRIMSON_LEAVES: Crimson Leaves
        WARPED_LEAVES: Warped Leaves
        DarkOakSapling: Dark Oak Sapling
        DarkOakWoodSlab: Dark Oak Slab
        DAYLIGHT_DETECTOR: Daylight Detector
        DeadBush: Dead Bush
        BLOCK_OF_DIAMOND: Block of Diamond
        DIAMOND_ORE: Diamond Ore
        Diorite: Diorite
        DIRT: Dirt
        DIRT_WITH_GRASS: Grass Block
        DISPENSER: Dispenser
        DoubleAcaciaWoodSlab: Double Acacia Slab
        DoubleBirchWoodSlab: Double Birch Slab
        DoubleBricksSlab: Double Brick Slab
        DoubleCobblestoneSlab: Double Cobblestone Slab
        DoubleDarkOakWoodSlab: Double Dark Oak Slab
        DoubleCrimsonWoodSlab: Double Crimson Slab
        DoubleWarpedWoodSlab: Double Warped Slab
        DoubleJungleWoodSlab: Double Jungle Slab
        DoubleNetherBrickSlab: Double Nether Brick Slab
        DoubleOakWoodSlab: Double Oak Slab
        DoubleQuartzSlab: Double Quartz Slab
        DoubleRedSandstoneSlab: Double Red Sandstone Slab
        DoubleSandstoneSlab: Double Sandstone Slab
        DOUBLE_SLAB: Double Slab
        DoubleSpruceWoodSlab: Double Spruce Slab
        DoubleStoneBrickSlab: Double Stone Brick Slab
        DoubleStoneSlab: Double Stone Slab
        DoubleStoneWoodenSlab: Double Old Wooden Slab
        DoubleTallgrass: Double Tall Grass
        DROPPER: Dropper
        FEST: Festive Block
        WOOD_CRIMSON: Crimson Wood
        STRIPPED_WOOD_CRIMSON: Stripped Crimson Wood
        LOG_CRIMSON: Crimson Log
        STRIPPED_LOG_CRIMSON: Stripped Crimson Log
        WOOD_WARPED: Warped Wood
        STRIPPED_WOOD_WARPED: Stripped Warped Wood
        LOG_WARPED: Warped Log
        STRIPPED_LOG_WARPED: Stripped Warped Log
        CRIMSON_PRESSURE_PLATE: Crimson Pressure Plate
        WARPED_PRESSURE_PLATE: Warped Pressure Plate
        CRIMSON_BUTTON: Crimson Button
        WARPED_BUTTON: Warped Button
        CRIMSON_FENCE_GATE: Crimson Fence Gate
        WARPED_FENCE_GATE: Warped Fence Gate
        CRIMSON_FENCE: Crimson Fence
        WARPED_FENCE: Warped Fence
        CRIMSON_STAIRS: Crimson Stairs
        WARPED_STAIRS: Warped Stairs
        CRIMSON_TRAP_DOOR: Crimson Trapdoor
        WARPED_TRAP_DOOR: Warped Trapdoor
        CRIMSON_DOOR: Crimson Door
        WARPED_DOOR: Warped Door
        ACACIA_STAIRS: Acacia Stairs
        DARKOAK_STAIRS: Dark Oak Stairs
        EMERALD: Block of Emerald
        EMERALD_ORE: Emerald Ore
        EnchantmentTable: Enchanting Table
        FARMLAND: Farmland
        FENCE: Oak Fence
        FENCE_GATE: Oak Fence Gate
        Fern: Fern
        FLOWER_POT: Flower Pot
        FURNACE: Furnace
        FURNACE_ACTIVE: Furnace
        GLASS: Glass
        GLASS_PANE: Glass Pane
        GLOW_STONE: Glowstone
        GOLD: Gold Ore
        BLOCK_OF_GOLD: Block of Gold
        Granite: Granite
        GRASS_PATH: Grass Path
        GRAVEL: Gravel
        HARDENED_CLAY: Hardened Clay
        HAY_BALE: Hay Bale
        HONEY: Honey Block
        HONEYCOMB: Honeycomb Block
        Hopper: Hopper
        HugeBrownMushroom: Huge Brown Mushroom
        HugeRedMushroom: Huge Red Mushroom
        ICE: Ice
        IRON: Iron Ore
        IRON_BARS: Iron Bars
        BLOCK_OF_IRON: Block of Iron
        IRON_DOOR: Iron Door
        IRON_TRAP_DOOR: Iron Trapdoor
        JUKEBOX: Jukebox
        JUNGLE_DOOR: Jungle Door
        ACACIA_DOOR: Acacia Door
        DARKOAK_DOOR: Dark Oak Door
        JUNGLE_FENCE: Jungle Fence
        ACACIA_FENCE: Acacia Fence
        DARKOAK_FENCE: Dark Oak Fence
        JUNGLE_FENCE_GATE: Jungle Fence Gate
        ACACIA_FENCE_GATE: Acacia Fence Gate
        DARKOAK_FENCE_GATE: Dark Oak Fence Gate
        JUNGLE_LEAVES: Jungle Leaves
        JungleWoodSlab: Jungle Slab
        JUNGLE_WOOD_STAIRS: Jungle Stairs
        LADDER: Ladder
        LANTERN_PUMPKIN: Jack o'Lantern
        LAPISBLOCK: Block of Lapis Lazuli
        LAPISORE: Lapis Lazuli Ore
        LargeFern: Large Fern
        LAVA: Lava
        LEVER: Lever
        Lilac: Lilac
        LILY_PAD: Lily Pad
        MELON: Melon
        MOB_SPAWNER: Monster Spawner
        MOSSSTONE: Mossy Cobblestone
        MOSSY_COBBLESTONE_WALL: Mossy Cobblestone Wall
        STONEBRICKMOSSY: Mossy Stone Bricks
        MOSSY_STONE_BRICK_MONSTER_EGG: Mossy Stone Brick Monster Egg
        MYCELIUM_BLOCK: Mycelium
        NETHER_BRICK: Nether Bricks
        NetherBrickSlab: Nether Brick Slab
        NETHER_BRICK_STAIRS: Nether Brick Stairs
        NETHERRACK: Netherrack
        NETHER_WART: Nether Wart Block
        NOTEBLOCK: Note Block
        LEAVES: Oak Leaves
        OakWoodSlab: Oak Slab
        CrimsonWoodSlab: Crimson Slab
        WarpedWoodSlab: Warped Slab
        OBSERVER: Observer
        OBSIDIAN: Obsidian
        OrangeTulip: Orange Tulip
        OxeyeDaisy: Oxeye Daisy
        Peony: Peony
        PILLAR_QUARTZ: Quartz Pillar
        PinkTulip: Pink Tulip
        PODZOL: Podzol
        PolishedAndesite: Polished Andesite
        PolishedDiorite: Polished Diorite
        PolishedGranite: Polished Granite
        POPPY: Poppy
        PORTAL: Portal
        POTATO: Potatoes
        PRISMARINE: Prismarine
        PRISMARINE_BRICKS: Prismarine Bricks
        PRISMARINE_DARK: Dark Prismarine
        PRIVATE_CHEST: Private Chest
        PUMPKIN: Pumpkin
        QUARTZ: Block of Quartz
        QuartzSlab: Quartz Slab
        QUARTZ_STAIRS: Quartz Stairs
        RED_MUSHROOM: Red Mushroom
        RED_SAND: Red Sand
        RED_SANDSTONE: Red Sandstone
        RedSandstoneSlab: Red Sandstone Slab
        RED_SANDSTONE_STAIRS: Red Sandstone Stairs
        REDSTONE_BLOCK: Block of Redstone
        REDSTONE_LAMP: Redstone Lamp
        REDSTONE_ORE: Redstone Ore
        REDSTONE_TORCH: Redstone Torch
        RedTulip: Red Tulip
        REPEATER: Repeater
        FLOWER_ROSE: Poppy
        RoseBush: Rose Bush
        SAND: Sand
        SANDSTONE: Sandstone
        SandstoneSlab: Sandstone Slab
        SANDSTONE_STAIRS: Sandstone Stairs
        SaplingBirch: Birch Sapling
        SaplingJungle: Jungle Sapling
        SaplingOak: Oak Sapling
        SaplingSpruce: Spruce Sapling
        Shrub: Shrub
        SIGN: Sign
        SLAB: Slab
        SLIME_BLOCK: Slime Block
        SLIME_DOUBLE_JUMP: Double Jump
        SmoothDoubleRedSandstoneSlab: Smooth Double Red Sandstone Slab
        SMOOTH_SANDSTONE: Smooth Sandstone
        SNOW: Snow
        SNOW_BLOCK: Snow Block
        SOULDSAND: Soul Sand
        SPONGE: Sponge
        SPRUCE_DOOR: Spruce Door
        SPRUCE_FENCE: Spruce Fence
        SPRUCE_FENCE_GATE: Spruce Fence Gate
        SPRUCE_LEAVES: Spruce Leaves
        SpruceWoodSlab: Spruce Slab
        SPRUCE_WOOD_STAIRS: Spruce Stairs
        STAINED_CLAY_BLACK: Black Stained Clay
        STAINED_CLAY_BLUE: Blue Stained Clay
        STAINED_CLAY_BROWN: Brown Stained Clay
        STAINED_CLAY_CYAN: Cyan Stained Clay
        STAINED_CLAY_GREEN: Green Stained Clay
        STAINED_CLAY_GREY: Grey Stained Clay
        STAINED_CLAY_LIGHT_BLUE: Light Blue Stained Clay
        STAINED_CLAY_LIGHT_GREY: Light Grey Stained Clay
        STAINED_CLAY_LIME: Lime Stained Clay
        STAINED_CLAY_MAGENTA: Magenta Stained Clay
        STAINED_CLAY_ORANGE: Orange Stained Clay
        STAINED_CLAY_PINK: Pink Stained Clay
        STAINED_CLAY_PURPLE: Purple Stained Clay
        STAINED_CLAY_RED: Red Stained Clay
        STAINED_CLAY: White Stained Clay
        STAINED_CLAY_YELLOW: Yellow Stained Clay
        STAINED_GLASS_BLACK: Black Stained Glass
        STAINED_GLASS_BLUE: Blue Stained Glass
        STAINED_GLASS_BROWN: Brown Stained Glass
        STAINED_GLASS_CYAN: Cyan Stained Glass
        STAINED_GLASS_GRAY: Grey Stained Glass
        STAINED_GLASS_GREEN: Green Stained Glass
        STAINED_GLASS_LIGHT_BLUE: Light Blue Stained Glass
        STAINED_GLASS_LIGHT_GRAY: Light Grey Stained Glass
        STAINED_GLASS_LIME: Lime Stained Glass
        STAINED_GLASS_MAGENTA: Magenta Stained Glass
        STAINED_GLASS_ORANGE: Orange Stained Glass
        STAINED_GLASS_PINK: Pink Stained Glass
        STAINED_GLASS_PURPLE: Purple Stained Glass
        STAINED_GLASS_RED: Red Stained Glass
        STAINED_GLASS_WHITE: White Stained Glass
        STAINED_GLASS_YELLOW: Yellow Stained Glass
        STAINED_GLASS_PANE_BLACK: Black Stained Glass Pane
        STAINED_GLASS_PANE_BLUE: Blue Stained Glass Pane
        STAINED_GLASS_PANE_BROWN: Brown Stained Glass Pane
        STAINED_GLASS_PANE_CYAN: Cyan Stained Glass Pane
        STAINED_GLASS_PANE_GRAY: Grey Stained Glass Pane
        STAINED_GLASS_PANE_GREEN: Green Stained Glass Pane
        STAINED_GLASS_PANE_LIGHT_BLUE: Light Blue Stained Glass Pane
        STAINED_GLASS_PANE_LIGHT_GRAY: Light Grey Stained Glass Pane
        STAINED_GLASS_PANE_LIME: Lime Stained Glass Pane
        STAINED_GLASS_PANE_MAGENTA: Magenta Stained Glass Pane
        STAINED_GLASS_PANE_ORANGE: Orange Stained Glass Pane
        STAINED_GLASS_PANE_PINK: Pink Stained Glass Pane
        STAINED_GLASS_PANE_PURPLE: Purple Stained Glass Pane
        STAINED_GLASS_PANE_RED: Red Stained Glass Pane
        STAINED_GLASS_PANE_WHITE: White Stained Glass Pane
        STAINED_GLASS_PANE_YELLOW: Yellow Stained Glass Pane
        STILL_LAVA: Lava
        STILL_WATER: Water
        STONE: Stone
        STONE_BRICK: Stone Bricks
        STONE_BRICK_MONSTER_EGG: Stone Brick Monster Egg
        StoneBrickSlab: Stone Brick Slab
        STONE_BRICK_STAIRS: Stone Brick Stairs
        STONE_BUTTON: Stone Button
        STONE_MONSTER_EGG: Stone Monster Egg
        STONE_PRESSURE_PLATE: Stone Pressure Plate
        StoneSlab: Stone Slab
        COBBLE_STONE_STAIRS: Cobblestone Stairs
        StoneWoodenSlab: Old Wooden Slab
        Sunflower: Sunflower
        TallGrass: Tall Grass
        TNT: TNT
        TORCH: Torch
        TRAP_DOOR: Oak Trapdoor
        ACACIA_TRAP_DOOR: Acacia Trapdoor
        DARKOAK_TRAP_DOOR: Dark Oak Trapdoor
        BIRCH_TRAP_DOOR: Birch Trapdoor
        JUNGLE_TRAP_DOOR: Jungle Trapdoor
        SPRUCE_TRAP_DOOR: Spruce Trapdoor
        TRAPPED_CHEST: Trapped Chest
        TRIPWIRE_HOOK: Tripwire Hook
        Unknown: Unknown
        VINES: Vines
        WATER: Water
        WetSponge: Wet Sponge
        WhiteTulip: White Tulip
        WOOD_ACACIA: Acacia Wood
        STRIPPED_WOOD_ACACIA: Stripped Acacia Wood
        LOG_ACACIA: Acacia Log
        STRIPPED_LOG_ACACIA: Stripped Acacia Log
        WOODEN_ACACIA_PLANKS: Acacia Planks
        WOOD_BIRCH: Birch Wood
        STRIPPED_WOOD_BIRCH: Stripped Birch Wood
        LOG_BIRCH: Birch Log
        STRIPPED_LOG_BIRCH: Stripped Birch Log
        WOODEN_BIRCH_PLANKS: Birch Planks
        WOODEN_BUTTON: Wooden Button
        ACACIA_BUTTON: Acacia Button
        DARKOAK_BUTTON: Dark Oak Button
        SPRUCE_BUTTON: Spruce Button
        JUNGLE_BUTTON: Jungle Button
        BIRCH_BUTTON: Birch Button
        WOOD_DARK_OAK: Dark Oak Wood
        STRIPPED_WOOD_DARK_OAK: Stripped Dark Oak Wood
        LOG_DARK_OAK: Dark Oak Log
        STRIPPED_LOG_DARK_OAK: Stripped Dark Oak Log
        WOODEN_DARK_OAK_PLANKS: Dark Oak Planks
        WOODEN_CRIMSON_PLANKS: Crimson Planks
        WOODEN_WARPED_PLANKS: Warped Planks
        WOODEN_DOOR: Oak Door
        WOOD_JUNGLE: Jungle Wood
        STRIPPED_WOOD_JUNGLE: Stripped Jungle Wood
        LOG_JUNGLE: Jungle Log
        STRIPPED_LOG_JUNGLE: Stripped Jungle Log
        WOODEN_JUNGLE_PLANKS: Jungle Planks
        WOOD_OAK: Oak Wood
        LOG_OAK: Oak Log
        STRIPPED_WOOD_OAK: Stripped Oak Wood
        STRIPPED_LOG_OAK: Stripped Oak Log
        WOODEN_PLANKS: Oak Planks
        WOODEN_PRESSURE_PLATE: Wooden Pressure Plate
        ACACIA_PRESSURE_PLATE: Acacia Pressure Plate
        DARKOAK_PRESSURE_PLATE: Dark Oak Pressure Plate
        BIRCH_PRESSURE_PLATE: Birch Pressure Plate
        SPRUCE_PRESSURE_PLATE: Spruce Pressure Plate
        JUNGLE_PRESSURE_PLATE: Jungle Pressure Plate
        WOOD_SPRUCE: Spruce Wood
        STRIPPED_WOOD_SPRUCE: Stripped Spruce Wood
        LOG_SPRUCE: Spruce Log
        STRIPPED_LOG_SPRUCE: Stripped Spruce Log
        WOODEN_SPRUCE_PLANKS: Spruce Planks
        WOOD_STAIRS: Oak Stairs
        WOOL: White Wool
        WOOL_BLACK: Black Wool
        WOOL_BLUE: Blue Wool
        WOOL_BROWN: Brown Wool
        WOOL_CYAN: Cyan Wool
        WOOL_GREEN: Green Wool
        WOOL_GREY: Grey Wool
        WOOL_LIGHT_BLUE: Light Blue Wool
        WOOL_LIGHT_GREY: Light Grey Wool
        WOOL_LIME: Lime Wool
        WOOL_MAGENTA: Magenta Wool
        WOOL_ORANGE: Orange Wool
        WOOL_PINK: Pink Wool
        WOOL_PURPLE: Purple Wool
        WOOL_RED: Red Wool
        WOOL_YELLOW: Yellow Wool
        WORKBENCH: Workbench
        RED_CHISELED_SANDSTONE: Chiseled Red Sandstone
        RED_CUT_SANDSTONE: Cut Red Sandstone
        RED_SMOOTH_SANDSTONE: Smooth Red Sandstone
        """);
}
