/*
 * Lists the block tile names that AtlasLayout.Arrange turns into places in the block atlas. Each
 * family is an array that Words.Of makes from a text block, and All joins the families in a fixed
 * order. Arrange takes the item pictures first, then the cracks, then these names, and gives each
 * new name the next free tile. The order is therefore data: a name put in the middle moves the
 * ones after it, and the pictures in the texture packs have to move with them.
 */
namespace Voxmoor.Data.Pictures;

/// <summary>
/// The names of all tiles that block kinds cut their faces from, by family.
/// Names are case-sensitive; the few odd spellings are binding, since content packs use them.
/// </summary>
public static class BlockTiles
{
    /// <summary>
    /// First in All, so Stone takes the tile right after the last crack. Adding or removing a name
    /// here shifts the families that follow.
    /// </summary>
    public static readonly string[] PlainCubes = Words.Of("""
        Stone cobble moss_stone stone_brick mossystone_brick crackedstone_brick chiseledstone_brick brick
        nether_brick netherrack bedrock obsidian glowstone gravel clay hardened_clay soulsand ice snow
        bookshelf mob_spawner music_block CoalBlock NetherWart Honeycomb Honey slime sponge wet_sponge
        Granite PolishedGranite Diorite PolishedDiorite Andesite PolishedAndesite quartz quartz_chiseled
        quartz_pillar prismarine prismarine_bricks prismarine_dark
        """);

    /// <summary>
    /// A state that looks different has a name of its own, as with redstone_ore and
    /// redstone_ore_glowing.
    /// </summary>
    public static readonly string[] Ores = Words.Of("""
        gold_ore iron_ore coal_ore diamond_ore emerald_ore lapiz_lazuli_ore redstone_ore
        redstone_ore_glowing gold_block iron_block diamond_block emerald_block lapiz_lazuli_block redstone
        redstone_lamp_off redstone_lamp_on
        """);

    /// <summary>
    /// The sandstones are chieseled here, while PlainCubes has quartz_chiseled. The atlas finds
    /// names by exact match, so each must be copied as it stands.
    /// </summary>
    public static readonly string[] Soils = Words.Of("""
        dirt coarse_dirt podzol_top podzol_side grass_top grass_side snow_grass_side mycelium_top
        mycelium_side grass_path grass_path_top farmland_dry farmland_wet sand red_sand sandstone_side
        sandstone_chieseled sandstone_cut sandstone_smooth red_sandstone_side red_sandstone_chieseled
        red_sandstone_cut red_sandstone_smooth
        """);

    /// <summary>
    /// One pattern does not build all of these names. The plain wood mostly goes without a species,
    /// as in fence beside fence_acacia, yet its sapling is sapling_oak and its door is
    /// doorwood_lower beside door_acacia_lower. Dark oak is darkoak in wood_darkoak and the doors,
    /// but dark_oak in leaves and saplings.
    /// </summary>
    public static readonly string[] Wood = Words.Of("""
        wood wood_acacia wood_birch wood_crimson wood_darkoak wood_jungle wood_spruce wood_warped tree_top
        tree_side tree_clean tree_acacia_top tree_acacia_side tree_acacia_clean tree_birch_top
        tree_birch_side tree_birch_clean tree_crimson_top tree_crimson_side tree_crimson_clean
        tree_darkoak_top tree_darkoak_side tree_darkoak_clean tree_jungle_top tree_jungle_side
        tree_jungle_clean tree_spruce_top tree_spruce_side tree_spruce_clean tree_warped_top
        tree_warped_side tree_warped_clean fence fence_acacia fence_birch fence_crimson fence_darkoak
        fence_jungle fence_spruce fence_warped fence_gate fence_gate_acacia fence_gate_birch
        fence_gate_crimson fence_gate_darkoak fence_gate_jungle fence_gate_spruce fence_gate_warped
        doorwood_lower doorwood_upper dooriron_lower dooriron_upper door_acacia_lower door_acacia_upper
        door_birch_lower door_birch_upper door_crimson_lower door_crimson_upper door_darkoak_lower
        door_darkoak_upper door_jungle_lower door_jungle_upper door_spruce_lower door_spruce_upper
        door_warped_lower door_warped_upper trapdoor_wood trapdoor_iron trapdoor_acacia trapdoor_birch
        trapdoor_crimson trapdoor_darkoak trapdoor_jungle trapdoor_spruce trapdoor_warped stone_button
        wood_acacia_button wood_birch_button wood_crimson_button wood_darkoak_button wood_jungle_button
        wood_spruce_button wood_warped_button leaves leaves_spruce leaves_birch leaves_jungle leaves_acacia
        leaves_dark_oak leaves_crimson leaves_warped sapling_oak sapling_spruce sapling_birch sapling_jungle
        sapling_acacia sapling_dark_oak sapling_crimson sapling_warped
        """);

    /// <summary>
    /// Wool and stained clay have one numbered tile each, so a name built with another number, such
    /// as wool_1, is not in the atlas.
    /// </summary>
    public static readonly string[] SlabsWallsGlass = Words.Of("""
        stoneslab_side stoneslab_top cobble_wall moss_stone_wall wool_0 stained_clay_0 stained_glass
        BannerCloth glass iron_bars water lava fluid
        """);

    /// <summary>
    /// Numbered names run from 0 without gaps: crops and stem up to 7, carrots, potatoes and
    /// beetroot up to 3. A name built from a number beyond that, such as carrots_4, has no tile.
    /// cactus_item and BambooItem are item pictures that ItemPictures does not list, so removing
    /// them here removes them from the atlas.
    /// </summary>
    public static readonly string[] Plants = Words.Of("""
        deadbush grass fern flower poppy blue_orchid allium azure_bluet red_tulip orange_tulip white_tulip
        pink_tulip oxeye_daisy brown_mushroom red_mushroom cobweb sugar_cane vines lily_pad
        double_plant_sunflower_bottom double_plant_sunflower_top double_plant_syringa_bottom
        double_plant_syringa_top double_plant_grass_bottom double_plant_grass_top double_plant_fern_bottom
        double_plant_fern_top double_plant_rose_bottom double_plant_rose_top double_plant_paeonia_bottom
        double_plant_paeonia_top double_plant_sunflower_front double_plant_sunflower_back cactus_side
        cactus_top cactus_item BambooTrunk BambooBigLeaves BambooSmallLeaves BambooSapling BambooItem
        mushroom_block_brown mushroom_block_red mushroom_block_stem mushroom_block_inside melon_side
        melon_top pumpkin_face pumpkin_jack pumpkin_side pumpkin_top hay_bale_side hay_bale_top bone_side
        bone_top crops_0 crops_1 crops_2 crops_3 crops_4 crops_5 crops_6 crops_7 carrots_0 carrots_1
        carrots_2 carrots_3 potatoes_0 potatoes_1 potatoes_2 potatoes_3 beetroot_0 beetroot_1 beetroot_2
        beetroot_3 stem_0 stem_1 stem_2 stem_3 stem_4 stem_5 stem_6 stem_7 stem_side
        """);

    /// <summary>
    /// HopperItem is in ItemPictures.Materials too. Item pictures are placed first, so TryAdd
    /// refuses the name here and it uses up no second tile.
    /// </summary>
    public static readonly string[] Circuits = Words.Of("""
        redstone_wire_cross redstone_wire_line torch redstone_torch_off redstone_torch_on unpowered_repeater
        unpowered_comparator powered_repeater powered_comparator comparator_torch_on comparator_torch_off
        lever Tripwire TripwireHook daylight_detector_bottom daylight_detector_top
        daylight_detector_top_inverted observer_back observer_front observer_front_powered observer_side
        observer_top Hopper HopperSide HopperItem dispenser_front dispenser_top dropper_front dropper_top
        tnt_bottom tnt_side tnt_top
        """);

    /// <summary>
    /// brewing_stand, cauldron_item and flower_pot_item already have their tiles from
    /// ItemPictures.Materials and are skipped here. Taking one out of that list would not lose the
    /// tile but move it in among the furniture.
    /// </summary>
    public static readonly string[] Furniture = Words.Of("""
        chest_front chest_side chest_top TrappedChestFront private_chest_front private_chest_side
        private_chest_top furnace_front furnace_front_active furnace_side furnace_top workbench_front
        workbench_side workbench_top jukebox_top ladder brewing_stand brewing_stand_block cauldron_bottom
        cauldron_side cauldron_top cauldron_inner cauldron_item anvil_bottom anvil_top
        anvil_slightly_damaged anvil_very_damaged anvil_item enchantment_table_bottom enchantment_table_side
        enchantment_table_top bed_front bed_back bed_side_0 bed_side_1 bed_top_0 bed_top_1 cake_side
        cake_top cake_bottom cake_inner flower_pot flower_pot_item Banner beacon beacon_top_item
        beacon_side_item BeehiveFront BeehiveFrontActivated BeehiveSide BeehiveTop BeeNestFront
        BeeNestFrontActivated BeeNestSide BeeNestTop
        """);

    /// <summary>
    /// Each head takes six tiles in the same order: left, face, top, right, back, bottom. The front
    /// is named face, not front as on the furniture.
    /// </summary>
    public static readonly string[] Heads = Words.Of("""
        zombie_head_left zombie_head_face zombie_head_top zombie_head_right zombie_head_back
        zombie_head_bottom skeleton_head_left skeleton_head_face skeleton_head_top skeleton_head_right
        skeleton_head_back skeleton_head_bottom creeper_head_left creeper_head_face creeper_head_top
        creeper_head_right creeper_head_back creeper_head_bottom
        """);

    /// <summary>
    /// Arrange has already put empty at column 0, row 31, so its entry here takes no new tile. This
    /// family is last in All, so a name added at its end moves no other.
    /// </summary>
    public static readonly string[] Specials = Words.Of("""
        unknown missing_block empty barrier lucky rewarded CustomFest PatricksDay ValentinesDay Halloween
        Christmas
        """);

    /// <summary>
    /// Joined anew at each read, in the order written; a family left out here gets no tiles. Item
    /// pictures, cracks and block tiles together may take 32 * 31 = 992 running places, since these
    /// must stay out of the bottom row. One more and Arrange throws.
    /// </summary>
    public static IEnumerable<string> All =>
    [
        .. PlainCubes,
        .. Ores,
        .. Soils,
        .. Wood,
        .. SlabsWallsGlass,
        .. Plants,
        .. Circuits,
        .. Furniture,
        .. Heads,
        .. Specials,
    ];
}
