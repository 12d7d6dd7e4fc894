/*
 * Holds potion keys as constants that callers must look up themselves, plus one property that
 * returns a finished text from the sheet "Potions".
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Keys of the potions' names.</summary>
    public static class Potions
    {
        public const string Awkward = "AWKWARD";
        /// <summary>
        /// Words run together without an underscore, as in "NIGHTVISION" and "MUNDANEEXTENDED",
        /// unlike the item keys.
        /// </summary>
        public const string FireResistance = "FIRERESISTANCE";
        public const string Harming = "HARMING";
        public const string Healing = "HEALING";
        public const string Invisibility = "INVISIBILITY";
        public const string Leaping = "LEAPING";
        public const string Luck = "LUCK";
        public const string Mundane = "MUNDANE";
        public const string MundaneExtended = "MUNDANEEXTENDED";
        public const string NightVision = "NIGHTVISION";
        public const string Poison = "POISON";
        public const string Regeneration = "REGENERATION";
        public const string Slowness = "SLOWNESS";
        public const string Strength = "STRENGHT";
        public const string Swiftness = "SWIFTNESS";
        public const string Thick = "THICK";
        public const string Unknown = "UNKNOWN";
        public const string Water = "WATER";
        public const string WaterBreathing = "WATERBREATHING";
        public const string Weakness = "WEAKNESS";

        /// <summary>
        /// Looks its text up at once, so its result must not be passed on as a key like the
        /// constants above. Its key does use an underscore.
        /// </summary>
        public static string InventoryProtection => Text("Potions", "INVENTORY_PROTECTION");
    }
}
