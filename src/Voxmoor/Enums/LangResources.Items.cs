/*
 * Holds the keys of item names as compile-time constants, not as ready texts. Reading one gives
 * the key itself, such as "ARROW", and involves neither LanguageWrapper nor the current language.
 * To become a readable name, a key has to go through a lookup such as LangResources.Get or TryGet
 * together with a sheet title, which this class does not supply. Being constants, they also fit in
 * case labels, and their values are copied into the code that uses them when it is compiled.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Keys of the items' names.</summary>
    public static class Items
    {
        public const string Arrow = "ARROW";
        /// <summary>
        /// Key without a colour; the coloured banners append theirs, as in "BANNER_LIGHT_BLUE". The
        /// shields below follow the same pattern but also have a white key, which the banners lack.
        /// </summary>
        public const string Banner = "BANNER";
        public const string BannerBlack = "BANNER_BLACK";
        public const string BannerBlue = "BANNER_BLUE";
        public const string BannerBrown = "BANNER_BROWN";
        public const string BannerCyan = "BANNER_CYAN";
        public const string BannerGreen = "BANNER_GREEN";
        public const string BannerGrey = "BANNER_GREY";
        public const string BannerLightBlue = "BANNER_LIGHT_BLUE";
        public const string BannerLightGrey = "BANNER_LIGHT_GREY";
        public const string BannerLime = "BANNER_LIME";
        public const string BannerMagenta = "BANNER_MAGENTA";
        public const string BannerOrange = "BANNER_ORANGE";
        public const string BannerPink = "BANNER_PINK";
        public const string BannerPurple = "BANNER_PURPLE";
        public const string BannerRed = "BANNER_RED";
        public const string BannerYellow = "BANNER_YELLOW";
        /// <summary>
        /// Boats put the wood in front, as in "BIRCH_SMALL_BOAT" and "DARK_OAK_SMALL_BOAT", whereas
        /// banners put the colour behind.
        /// </summary>
        public const string BirchSmallBoat = "BIRCH_SMALL_BOAT";
        /// <summary>
        /// Spelled like the constant, as are Charcoal, EnchantedBook, EnchantedGoldenApple, Hopper
        /// and Unknown; the other keys are upper case with underscores. So a key can't be derived
        /// from its constant's name: GoldenApple gives "GOLDEN_APPLE", but EnchantedGoldenApple
        /// gives "EnchantedGoldenApple".
        /// </summary>
        public const string Book = "Book";
        public const string Charcoal = "Charcoal";
        public const string Clownfish = "CLOWNFISH";
        public const string Coal = "COAL";
        public const string CookedFish = "COOKED_FISH";
        public const string CookedSalmon = "COOKED_SALMON";
        public const string CreeperHead = "CREEPER_HEAD";
        public const string Crossbow = "CROSSBOW";
        public const string DiamondChest = "DIAMOND_CHEST";
        public const string EnchantedBook = "EnchantedBook";
        public const string EnchantedGoldenApple = "EnchantedGoldenApple";
        public const string GoldenApple = "GOLDEN_APPLE";
        public const string Hopper = "Hopper";
        public const string JungleSmallBoat = "JUNGLE_SMALL_BOAT";
        public const string NameTag = "NAME_TAG";
        public const string OakSmallBoat = "OAK_SMALL_BOAT";
        public const string Pufferfish = "PUFFERFISH";
        public const string RawFish = "RAW_FISH";
        public const string RawSalmon = "RAW_SALMON";
        public const string Shield = "SHIELD";
        public const string ShieldWhite = "SHIELD_WHITE";
        public const string ShieldBlack = "SHIELD_BLACK";
        public const string ShieldBlue = "SHIELD_BLUE";
        public const string ShieldBrown = "SHIELD_BROWN";
        public const string ShieldCyan = "SHIELD_CYAN";
        public const string ShieldGreen = "SHIELD_GREEN";
        public const string ShieldGrey = "SHIELD_GREY";
        public const string ShieldLightBlue = "SHIELD_LIGHT_BLUE";
        public const string ShieldLightGrey = "SHIELD_LIGHT_GREY";
        public const string ShieldLime = "SHIELD_LIME";
        public const string ShieldMagenta = "SHIELD_MAGENTA";
        public const string ShieldOrange = "SHIELD_ORANGE";
        public const string ShieldPink = "SHIELD_PINK";
        public const string ShieldPurple = "SHIELD_PURPLE";
        public const string ShieldRed = "SHIELD_RED";
        public const string ShieldYellow = "SHIELD_YELLOW";
        public const string SkeletonHead = "SKELETON_HEAD";
        public const string SpawnEgg = "SPAWN_EGG";
        public const string SpruceSmallBoat = "SPRUCE_SMALL_BOAT";
        /// <summary>
        /// Differs in case from the "UNKNOWN" that Mobs and Potions use, so the three are not
        /// interchangeable as strings.
        /// </summary>
        public const string Unknown = "Unknown";
        public const string ZombieHead = "ZOMBIE_HEAD";
        public const string AcaciaSmallBoat = "ACACIA_SMALL_BOAT";
        public const string DarkOakSmallBoat = "DARK_OAK_SMALL_BOAT";
        /// <summary>
        /// The themed shields carry their theme in front of "SHIELD", unlike the coloured ones, so
        /// a search for keys starting with "SHIELD_" does not find them.
        /// </summary>
        public const string ObsidianShield = "OBSIDIAN_SHIELD";
        public const string MarsShield = "MARS_SHIELD";
        public const string DeepSeaShield = "DEEP_SEA_SHIELD";
        public const string ImhotepShield = "IMHOTEP_SHIELD";
        public const string MedievalShield = "MEDIEVAL_SHIELD";
        public const string FrostShield = "FROST_SHIELD";
        public const string EgyptianShield = "EGYPTIAN_SHIELD";
        public const string CaptainShield = "CAPTAIN_SHIELD";
    }
}
