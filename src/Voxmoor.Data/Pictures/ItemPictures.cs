/*
 * Names the item pictures and, through All, decides where they lie in the block atlas.
 * AtlasLayout.Arrange walks All before the cracks and the block tiles and gives each new name the
 * next tile, 32 to a row, so the order of families and of names within them fixes the layout.
 * EquipmentLayout also reads Swords, Axes and Shields and places them by index in a second
 * picture. The families are fixed text except SpawnEggs, which is derived from BodySizes.
 */
using Voxmoor.Data.Entities;

namespace Voxmoor.Data.Pictures;

/// <summary>
/// The names of all pictures of items, 32 x 32 each, by family. A few of them are block tiles too.
/// </summary>
public static class ItemPictures
{
    /// <summary>
    /// Sorted by material, then by piece, then by look. The 20 leather and 12 chain names fill the
    /// top row of the atlas exactly, so DefaultIronHelmet, at place 32, lies at column 0, row 1.
    /// BeeQueenHelmet is the one piece of its set.
    /// </summary>
    public static readonly string[] Armour = Words.Of("""
        DefaultLeatherHelmet TravelerLeatherHelmet LordLeatherHelmet HunterLeatherHelmet
        FishermanLeatherHelmet DefaultLeatherChestPlate TravelerLeatherChestPlate LordLeatherChestPlate
        HunterLeatherChestPlate FishermanLeatherChestPlate DefaultLeatherLeggins TravelerLeatherLeggins
        LordLeatherLeggins HunterLeatherLeggins FishermanLeatherLeggins DefaultLeatherBoots
        TravelerLeatherBoots LordLeatherBoots HunterLeatherBoots FishermanLeatherBoots DefaultChainHelmet
        MistweaveChainHelmet ArchonChainHelmet DefaultChainChestPlate MistweaveChainChestPlate
        ArchonChainChestPlate DefaultChainLeggins MistweaveChainLeggins ArchonChainLeggins DefaultChainBoots
        MistweaveChainBoots ArchonChainBoots DefaultIronHelmet CyborgIronHelmet QuantIronHelmet
        NanoIronHelmet GothicIronHelmet InvaderIronHelmet DefaultIronChestPlate CyborgIronChestPlate
        QuantIronChestPlate NanoIronChestPlate GothicIronChestPlate InvaderIronChestPlate DefaultIronLeggins
        CyborgIronLeggins QuantIronLeggins NanoIronLeggins GothicIronLeggins InvaderIronLeggins
        DefaultIronBoots CyborgIronBoots QuantIronBoots NanoIronBoots GothicIronBoots InvaderIronBoots
        DefaultDiamondHelmet SentinelDiamondHelmet GuardianDiamondHelmet FelineDiamondHelmet
        WardenDiamondHelmet ImperiumDiamondHelmet DefaultDiamondChestPlate SentinelDiamondChestPlate
        GuardianDiamondChestPlate FelineDiamondChestPlate WardenDiamondChestPlate ImperiumDiamondChestPlate
        DefaultDiamondLeggins SentinelDiamondLeggins GuardianDiamondLeggins FelineDiamondLeggins
        WardenDiamondLeggins ImperiumDiamondLeggins DefaultDiamondBoots SentinelDiamondBoots
        GuardianDiamondBoots FelineDiamondBoots WardenDiamondBoots ImperiumDiamondBoots DefaultGoldHelmet
        AegisGoldHelmet CelestialGoldHelmet MayaGoldHelmet AztekGoldHelmet DefaultGoldChestPlate
        AegisGoldChestPlate CelestialGoldChestPlate MayaGoldChestPlate AztekGoldChestPlate
        DefaultGoldLeggins AegisGoldLeggins CelestialGoldLeggins MayaGoldLeggins AztekGoldLeggins
        DefaultGoldBoots AegisGoldBoots CelestialGoldBoots MayaGoldBoots AztekGoldBoots BeeQueenHelmet
        """);

    /// <summary>
    /// Follows 101 armour names, so the first axe is at column 101 % 32 = 5, row 101 / 32 = 3 of
    /// the atlas. EquipmentLayout puts the swords first instead, which gives the 20 axes index 21
    /// to 40 there.
    /// </summary>
    public static readonly string[] Axes = Words.Of("""
        DefaultIronAxe IronbaneIronAxe SentinelsReaverIronAxe TitansBaneIronAxe DefaultWoodAxe
        TimberCleaverWoodAxe WoodlandSlayerWoodAxe ElderwoodCutterWoodAxe DefaultStoneAxe
        RockSplitterStoneAxe EarthshatterStoneAxe ColossusBreakerStoneAxe DefaultDiamondAxe
        CrystalChopperDiamondAxe RadiantReaverDiamondAxe EternitysEdgeDiamondAxe DefaultGoldAxe
        GildedBladeGoldAxe SovereignsReaverGoldAxe SolsticeReaperGoldAxe
        """);

    /// <summary>
    /// These open EquipmentLayout.Tools: DefaultIronSword lies at x 0, y 512 and BeeQueenSword,
    /// index 20, at x 640, y 512. A new sword moves the axes, shields and other tools in that
    /// picture, besides the later names in the atlas.
    /// </summary>
    public static readonly string[] Swords = Words.Of("""
        DefaultIronSword CleaveIronSword CrimsonSwiftIronSword CelestialVanguardIronSword DefaultWoodSword
        GleamWoodSword SilentWhisperWoodSword EclipseRequiemWoodSword DefaultStoneSword RiftStoneSword
        NightsEdgeStoneSword StormWraithStoneSword DefaultDiamondSword SparkDiamondSword
        EchoStrikeDiamondSword PhantomDevastatorDiamondSword DefaultGoldSword BlazeGoldSword
        RoyalGuardGoldSword InfernalGenesisGoldSword BeeQueenSword
        """);

    /// <summary>
    /// Index 41 to 50 in EquipmentLayout.Tools, after 21 swords and 20 axes. Shield therefore lies
    /// at x = 41 % 32 * 32 = 288 and y = 512 + 41 / 32 * 32 = 544.
    /// </summary>
    public static readonly string[] Shields = Words.Of("""
        Shield ObsidianShield MarsShield DeepSeaShield ImhotepShield MedievalShield FrostShield
        EgyptianShield CaptainShield ColoredShield
        """);

    /// <summary>
    /// The worn looks go by other names in EquipmentLayout.Armour, such as HorseIron for
    /// HorseArmorIron and Elytra for elytra.
    /// </summary>
    public static readonly string[] HorseArmourAndElytra = Words.Of("""
        HorseArmorLeather HorseArmorIron HorseArmorGold HorseArmorDiamond elytra elytra_broken
        """);

    /// <summary>
    /// After arrow_arrow come the same 14 effects, in the same order, as in Potions and
    /// SplashPotions. Poison is of_poison in all three, so a name built from prefix and effect must
    /// include the of.
    /// </summary>
    public static readonly string[] BowsAndArrows = Words.Of("""
        bow crossbow crossbow_charged arrow_arrow arrow_luck arrow_regeneration arrow_swiftness
        arrow_fire_resistance arrow_of_poison arrow_healing arrow_night_vision arrow_weakness arrow_strength
        arrow_slowness arrow_leaping arrow_harming arrow_water_breathing arrow_invisibility
        """);

    public static readonly string[] Potions = Words.Of("""
        potion_water potion_luck potion_regeneration potion_swiftness potion_fire_resistance
        potion_of_poison potion_healing potion_night_vision potion_weakness potion_strength potion_slowness
        potion_leaping potion_harming potion_water_breathing potion_invisibility
        """);

    /// <summary>
    /// Matches Potions entry for entry, with splash_ in place of potion_.
    /// </summary>
    public static readonly string[] SplashPotions = Words.Of("""
        splash_water splash_luck splash_regeneration splash_swiftness splash_fire_resistance
        splash_of_poison splash_healing splash_night_vision splash_weakness splash_strength splash_slowness
        splash_leaping splash_harming splash_water_breathing splash_invisibility
        """);

    public static readonly string[] Dyes = Words.Of("""
        inc_sac rose_red cactus_green cocoa_beans lapis_lazuli purple_dye cyan_dye light_gray_dye gray_dye
        pink_dye lime_dye dandelion_yellow light_blue_dye magenta_dye orange_dye bone_meal
        """);

    /// <summary>
    /// Of the four fish, fish and salmon have a cooked picture.
    /// </summary>
    public static readonly string[] Fish = Words.Of("""
        fish salmon clownfish pufferfish cooked_fish cooked_salmon
        """);

    public static readonly string[] Boats = Words.Of("""
        boat_oak boat_spruce boat_birch boat_jungle boat_acacia boat_darkoak
        """);

    /// <summary>
    /// One name for each entry of BodySizes.Eggs, in its order, then the plain egg. The families
    /// before hold 234 names, so the first spawn egg lies at column 10, row 7. A mob added to Eggs
    /// pushes Tools, Food, Materials, the cracks and the block tiles on by one tile.
    /// </summary>
    public static readonly string[] SpawnEggs = [.. BodySizes.Eggs.Select(mob => $"{mob}_spawn_egg"), "egg"];

    /// <summary>
    /// EquipmentLayout does not read this list. It takes pickaxes, shovels and hoes from ItemKinds
    /// by their use, so a name added here alone gets a place in the atlas but none in the equipment
    /// picture.
    /// </summary>
    public static readonly string[] Tools = Words.Of("""
        iron_shovel iron_pickaxe flint_and_steel wood_shovel wood_pickaxe stone_shovel stone_pickaxe
        diamond_shovel diamond_pickaxe gold_shovel gold_pickaxe wood_hoe stone_hoe iron_hoe diamond_hoe
        gold_hoe shears
        """);

    /// <summary>
    /// carrot_item, potato_item and beetroot are the items; the numbered carrots_0, potatoes_0 and
    /// beetroot_0 are in BlockTiles.Plants.
    /// </summary>
    public static readonly string[] Food = Words.Of("""
        apple mushroom_stew bread raw_porkchop cooked_porkchop cookie melon_slice raw_beef steak raw_chicken
        cooked_chicken rotten_flesh spider_eye carrot_item potato_item cooked_potato poisonous_potato
        carrot_golden pumpkin_pie raw_rabbit cooked_rabbit rabbit_stew raw_mutton cooked_mutton beetroot
        beetroot_soup SweetBerries golden_apple enchanted_golden_apple
        """);

    /// <summary>
    /// brewing_stand, cauldron_item, flower_pot_item and HopperItem are block tiles too, and their
    /// entry here decides the place. nether_wart and NetherWart in BlockTiles.PlainCubes are
    /// different names and get a tile each.
    /// </summary>
    public static readonly string[] Materials = Words.Of("""
        diamond_ingot iron_ingot gold_ingot stick bowl string feather gunpowder seeds wheat flint sign
        wooddoor_item bucket water_bucket lava_bucket Saddle irondoor_item redstone_dust snowball leather
        milk_bucket brick_item clay_item sugar_cane_item paper book slimeball glowstone_dust bone sugar cake
        bed_item repeater_item pumpkin_seeds melon_seeds ender_pearl blaze_rod ghast_tear gold_nugget
        nether_wart bottle_empty spider_eye_fermented blaze_powder magma_cream brewing_stand cauldron_item
        melon_glistering fire_charge emerald flower_pot_item FireworkRocket charcoal
        enchanted_book comparator_item
        NetherQuartz HopperItem rabbit_foot rabbit_hide lead NameTag BannerItem sprucedoor_item
        birchdoor_item jungledoor_item acaciadoor_item darkoakdoor_item beetroot_seed phantom_membrane
        crimsondoor_item warpeddoor_item HoneyBottle HoneycombItem home_point Compass coal unknown_item
        inventory_protection_potion unknown_projectile
        """);

    /// <summary>
    /// Joined anew at each read, in the order written. Even a name added at the very end shifts the
    /// cracks and block tiles, which are placed after these.
    /// </summary>
    public static IEnumerable<string> All =>
    [
        .. Armour,
        .. Axes,
        .. Swords,
        .. Shields,
        .. HorseArmourAndElytra,
        .. BowsAndArrows,
        .. Potions,
        .. SplashPotions,
        .. Dyes,
        .. Fish,
        .. Boats,
        .. SpawnEggs,
        .. Tools,
        .. Food,
        .. Materials,
    ];
}
