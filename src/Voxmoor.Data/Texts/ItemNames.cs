/*
 * Gives items their English names through one sheet, which also holds names of skins and variants.
 * EnglishTexts.NameOf tries items before blocks: once ItemKinds knows an id, the name comes from
 * here by the item's Key or else from the fallback, and BlockNames isn't asked. That is why things
 * that are both item and block, such as CAULDRON or BREWING_STAND, are listed in both sheets. The
 * same key may mean different things in the two: CLAY is Clay here and Clay Block there, CARROT is
 * Carrot here and Carrots there.
 */
namespace Voxmoor.Data.Texts;

/// <summary>English names of items, their skins and their variants.</summary>
public static class ItemNames
{
    /// <summary>
    /// Not all texts are full item names: Traveler to Fisherman give possessives such as
    /// Traveller's, and SPAWN_EGG holds the sheet's only placeholder, {0}, which NameOf doesn't
    /// fill. Keys of weapon skins end in material and tool, which the text leaves out:
    /// TimberCleaverWoodAxe is Timber Cleaver. Axes and swords have three such skins for each of
    /// five materials; BeeQueenSword stands apart and keeps Sword in its text. Arrows without an
    /// effect in their name, such as ARROW_WATER and ARROW_THICK, share Tipped Arrow. Keys must be
    /// copied letter by letter, as with Aztek for Aztec or CactusGreen for Green Dye.
    /// </summary>
    public static readonly TextSheet Sheet = TextSheet.Parse("Items", """
        APPLE: Apple
        ARROW: Arrow
        BANNER: White Banner
        BANNER_BLACK: Black Banner
        BANNER_BLUE: Blue Banner
        BANNER_BROWN: Brown Banner
        BANNER_CYAN: Cyan Banner
        BANNER_GREEN: Green Banner
        BANNER_GREY: Grey Banner
        BANNER_LIGHT_BLUE: Light Blue Banner
        BANNER_LIGHT_GREY: Light Grey Banner
        BANNER_LIME: Lime Banner
        BANNER_MAGENTA: Magenta Banner
        BANNER_ORANGE: Orange Banner
        BANNER_PINK: Pink Banner
        BANNER_PURPLE: Purple Banner
        BANNER_RED: Red Banner
        BANNER_YELLOW: Yellow Banner
        BED: Bed
        Beetroot: Beetroot
        BeetrootSeeds: Beetroot Seeds
        BeetrootSoup: Beetroot Soup
        BIRCH_DOOR: Birch Door
        BIRCH_SMALL_BOAT: Birch Boat
        BLAZEPOWDER: Blaze Powder
        BlazeRod: Blaze Rod
        BONE: Bone
        BoneMeal: Bone Meal
        Book: Book
        BOW: Bow
        BOWL: Bowl
        BREAD: Bread
        BREWING_STAND: Brewing Stand
        BRICK: Brick
        BUCKET_EMPTY: Bucket
        BUCKET_LAVA: Lava Bucket
        BUCKET_MILK: Milk Bucket
        BUCKET_WATER: Water Bucket
        CactusGreen: Green Dye
        CAKE: Cake
        CARROT: Carrot
        CAULDRON: Cauldron
        CHAIN_BOOTS: Chain Boots
        CHAIN_CHEST: Chain Chestplate
        CHAIN_HELMET: Chain Helmet
        CHAIN_LEGS: Chain Leggings
        Charcoal: Charcoal
        CLAY: Clay
        CLOWNFISH: Clownfish
        COAL: Coal
        CocoaBeans: Cocoa Beans
        COMPARATOR: Comparator
        COOKED_CHICKEN: Cooked Chicken
        COOKED_FISH: Cooked Fish
        CookedMutton: Cooked Mutton
        COOKED_PORKCHOP: Cooked Porkchop
        COOKED_POTATO: Baked Potato
        COOKED_RABBIT: Cooked Rabbit
        COOKED_SALMON: Cooked Salmon
        COOKIE: Cookie
        CREEPER_HEAD: Creeper Head
        CROSSBOW: Crossbow
        CyanDye: Cyan Dye
        DandelionYellow: Yellow Dye
        DIAMOND: Diamond
        DIAMOND_AXE: Diamond Axe
        DIAMOND_BOOTS: Diamond Boots
        DIAMOND_CHEST: Diamond Chestplate
        DIAMOND_HELMET: Diamond Helmet
        DIAMOND_HOE: Diamond Hoe
        DIAMOND_HORSE_ARMOR: Diamond Horse Armour
        DIAMOND_LEGS: Diamond Leggings
        DIAMOND_PICKAXE: Diamond Pickaxe
        DIAMOND_SHOVEL: Diamond Shovel
        DIAMOND_SWORD: Diamond Sword
        EGG: Egg
        ELYTRA: Elytra
        EMERALD: Emerald
        EnchantedBook: Enchanted Book
        EnchantedGoldenApple: Enchanted Golden Apple
        EnderPearl: Ender Pearl
        FEATHER: Feather
        FERMENTED_SPIDER_EYE: Fermented Spider Eye
        FIREBALL: Fire Charge
        FIREWORK_ROCKET: Firework Rocket
        Flint: Flint
        FlintAndSteel: Flint and Steel
        FLOWER_POT: Flower Pot
        GHAST_TEAR: Ghast Tear
        GLASSBOTTLE: Glass Bottle
        GLISTERING_MELON: Glistering Melon
        GLOWSTONE_DUST: Glowstone Dust
        GOLD_AXE: Golden Axe
        GOLD_BOOTS: Golden Boots
        GOLD_CHEST: Golden Chestplate
        GOLDEN_APPLE: Golden Apple
        GOLDEN_CARROT: Golden Carrot
        GOLDEN_HORSE_ARMOR: Golden Horse Armour
        GOLD_HELMET: Golden Helmet
        GOLD_HOE: Golden Hoe
        GOLD_INGOT: Gold Ingot
        GOLD_LEGS: Golden Leggings
        GOLD_NUGGET: Gold Nugget
        GOLD_PICKAXE: Golden Pickaxe
        GOLD_SHOVEL: Golden Shovel
        GOLD_SWORD: Golden Sword
        GrayDye: Grey Dye
        Gunpowder: Gunpowder
        HOME_POINT: Home Point
        Hopper: Hopper
        HONEY_BOTTLE: Honey Bottle
        HONEYCOMB: Honeycomb
        InkSac: Ink Sac
        IRON_AXE: Iron Axe
        IRON_BOOTS: Iron Boots
        IRON_CHEST: Iron Chestplate
        IRON_DOOR: Iron Door
        IRON_HELMET: Iron Helmet
        IRON_HOE: Iron Hoe
        IRON_HORSE_ARMOR: Iron Horse Armour
        IRON_INGOT: Iron Ingot
        IRON_LEGS: Iron Leggings
        IRON_PICKAXE: Iron Pickaxe
        IRON_SHOVEL: Iron Shovel
        IRON_SWORD: Iron Sword
        JUNGLE_DOOR: Jungle Door
        JUNGLE_SMALL_BOAT: Jungle Boat
        LapisLazuli: Lapis Lazuli
        LEAD: Lead
        LEATHER: Leather
        LEATHER_BOOTS: Leather Boots
        LEATHER_CHEST: Leather Tunic
        LEATHER_HELMET: Leather Cap
        LEATHER_HORSE_ARMOR: Leather Horse Armour
        LEATHER_LEGS: Leather Trousers
        LightBlueDye: Light Blue Dye
        LightGrayDye: Light Grey Dye
        LimeDye: Lime Dye
        MagentaDye: Magenta Dye
        MAGMA_CREAM: Magma Cream
        MELON_SEEDS: Melon Seeds
        MELON_SLICE: Melon Slice
        MUSHROOM_STEW: Mushroom Stew
        NAME_TAG: Name Tag
        NETHER_QUARTZ: Nether Quartz
        NETHER_WART: Nether Wart
        OAK_SMALL_BOAT: Oak Boat
        OrangeDye: Orange Dye
        Paper: Paper
        PhantomMembrane: Phantom Membrane
        PinkDye: Pink Dye
        POISONOUS_POTATO: Poisonous Potato
        POTATO: Potato
        PUFFERFISH: Pufferfish
        PUMPKIN_PIE: Pumpkin Pie
        PUMPKIN_SEEDS: Pumpkin Seeds
        PurpleDye: Purple Dye
        RABBIT_FOOT: Rabbit's Foot
        RabbitHide: Rabbit Hide
        RABBIT_STEW: Rabbit Stew
        RAW_BEEF: Raw Beef
        RAW_CHICKEN: Raw Chicken
        RAW_FISH: Raw Fish
        RawMutton: Raw Mutton
        RAW_PORKCHOP: Raw Porkchop
        RAW_RABBIT: Raw Rabbit
        RAW_SALMON: Raw Salmon
        REDSTONE_DUST: Redstone Dust
        REPEATER: Repeater
        RoseRed: Red Dye
        ROTTEN_FLESH_ID: Rotten Flesh
        SADDLE: Saddle
        SEEDS: Wheat Seeds
        SHEARS: Shears
        SHIELD: Shield
        SHIELD_WHITE: White Shield
        SHIELD_BLACK: Black Shield
        SHIELD_BLUE: Blue Shield
        SHIELD_BROWN: Brown Shield
        SHIELD_CYAN: Cyan Shield
        SHIELD_GREEN: Green Shield
        SHIELD_GREY: Grey Shield
        SHIELD_LIGHT_BLUE: Light Blue Shield
        SHIELD_LIGHT_GREY: Light Grey Shield
        SHIELD_LIME: Lime Shield
        SHIELD_MAGENTA: Magenta Shield
        SHIELD_ORANGE: Orange Shield
        SHIELD_PINK: Pink Shield
        SHIELD_PURPLE: Purple Shield
        SHIELD_RED: Red Shield
        SHIELD_YELLOW: Yellow Shield
        SIGN: Sign
        SKELETON_HEAD: Skeleton Head
        SLIMEBALL: Slimeball
        SNOWBALL: Snowball
        SPAWN_EGG: {0} Spawn Egg
        SpiderEye: Spider Eye
        SPRUCE_DOOR: Spruce Door
        SPRUCE_SMALL_BOAT: Spruce Boat
        STEAK: Steak
        STICK: Stick
        STONE_AXE: Stone Axe
        STONE_HOE: Stone Hoe
        STONE_PICKAXE: Stone Pickaxe
        STONE_SHOVEL: Stone Shovel
        STONE_SWORD: Stone Sword
        STRING: String
        SUGAR: Sugar
        SUGAR_CANE: Sugar Cane
        SWEET_BERRIES: Sweet Berries
        Unknown: Unknown
        WHEAT: Wheat
        WOOD_AXE: Wooden Axe
        WOOD_DOOR: Oak Door
        WOOD_HOE: Wooden Hoe
        WOOD_PICKAXE: Wooden Pickaxe
        WOOD_SHOVEL: Wooden Shovel
        WOOD_SWORD: Wooden Sword
        ZOMBIE_HEAD: Zombie Head
        CRIMSON_DOOR: Crimson Door
        WARPED_DOOR: Warped Door
        ACACIA_DOOR: Acacia Door
        DARKOAK_DOOR: Dark Oak Door
        ACACIA_SMALL_BOAT: Acacia Boat
        DARK_OAK_SMALL_BOAT: Dark Oak Boat
        COMPASS: Compass
        OBSIDIAN_SHIELD: Obsidian Shield
        MARS_SHIELD: Mars Shield
        DEEP_SEA_SHIELD: Deep Sea Shield
        IMHOTEP_SHIELD: Imhotep Shield
        MEDIEVAL_SHIELD: Medieval Shield
        FROST_SHIELD: Frost Shield
        EGYPTIAN_SHIELD: Egyptian Shield
        CAPTAIN_SHIELD: Captain Shield
        SWORD: Bee Queen Sword
        HELMET: Bee Queen Helmet
        Traveler: Traveller's
        Lord: Lord's
        Hunter: Hunter's
        Fisherman: Fisherman's
        Cyborg: Cyborg
        Quant: Quant
        Nano: Nano
        Gothic: Gothic
        Invader: Invader
        Aegis: Aegis
        Celestial: Celestial
        Maya: Maya
        Aztek: Aztec
        Sentinel: Sentinel
        Guardian: Guardian
        Feline: Feline
        Warden: Warden
        Imperium: Imperium
        Mistweave: Mistweave
        Archon: Archon
        BeeQueen: Bee Queen
        TimberCleaverWoodAxe: Timber Cleaver
        WoodlandSlayerWoodAxe: Woodland Slayer
        ElderwoodCutterWoodAxe: Elderwood Cutter
        RockSplitterStoneAxe: Rock Splitter
        EarthshatterStoneAxe: Earthshatter
        ColossusBreakerStoneAxe: Colossus Breaker
        IronbaneIronAxe: Ironbane
        SentinelsReaverIronAxe: Sentinel's Reaver
        TitansBaneIronAxe: Titan's Bane
        GildedBladeGoldAxe: Gilded Blade
        SovereignsReaverGoldAxe: Sovereign's Reaver
        SolsticeReaperGoldAxe: Solstice Reaper
        CrystalChopperDiamondAxe: Crystal Chopper
        RadiantReaverDiamondAxe: Radiant Reaver
        EternitysEdgeDiamondAxe: Eternity's Edge
        GleamWoodSword: Gleam
        SilentWhisperWoodSword: Silent Whisper
        EclipseRequiemWoodSword: Eclipse Requiem
        RiftStoneSword: Rift
        NightsEdgeStoneSword: Night's Edge
        StormWraithStoneSword: Storm Wraith
        CleaveIronSword: Cleave
        CrimsonSwiftIronSword: Crimson Swift
        CelestialVanguardIronSword: Celestial Vanguard
        BlazeGoldSword: Blaze
        RoyalGuardGoldSword: Royal Guard
        InfernalGenesisGoldSword: Infernal Genesis
        SparkDiamondSword: Spark
        EchoStrikeDiamondSword: Echo Strike
        PhantomDevastatorDiamondSword: Phantom Devastator
        BeeQueenSword: Bee Queen Sword
        ARROW_AWKWARD: Tipped Arrow
        ARROW_FIRERESISTANCE: Arrow of Fire Resistance
        ARROW_HARMING: Arrow of Harming
        ARROW_HEALING: Arrow of Healing
        ARROW_INVISIBILITY: Arrow of Invisibility
        ARROW_LEAPING: Arrow of Leaping
        ARROW_LUCK: Arrow of Luck
        ARROW_MUNDANE: Tipped Arrow
        ARROW_MUNDANEEXTENDED: Tipped Arrow
        ARROW_NIGHTVISION: Arrow of Night Vision
        ARROW_POISON: Arrow of Poison
        ARROW_REGENERATION: Arrow of Regeneration
        ARROW_SLOWNESS: Arrow of Slowness
        ARROW_STRENGHT: Arrow of Strength
        ARROW_SWIFTNESS: Arrow of Swiftness
        ARROW_THICK: Tipped Arrow
        ARROW_UNKNOWN: Tipped Arrow
        ARROW_WATER: Tipped Arrow
        ARROW_WATERBREATHING: Arrow of Water Breathing
        ARROW_WEAKNESS: Arrow of Weakness
        ARROW_INVENTORY_PROTECTION: Tipped Arrow
        """);
}
