/*
 * Reads the lines below once into the sheet "Potions", which gives a potion's English name for its
 * key.
 */
namespace Voxmoor.Data.Texts;

/// <summary>English names of potions.</summary>
public static class PotionNames
{
    /// <summary>
    /// Parse trims each line and cuts it at the first ": " only, so a later colon would stay in the
    /// text. A blank line, or one without that mark, has no second part and makes Parse throw.
    /// </summary>
    public static readonly TextSheet Sheet = TextSheet.Parse("Potions", """
        AWKWARD: Awkward Potion
        FIRERESISTANCE: Potion of Fire Resistance
        HARMING: Potion of Harming
        HEALING: Potion of Healing
        INVISIBILITY: Potion of Invisibility
        LEAPING: Potion of Leaping
        LUCK: Potion of Luck
        MUNDANE: Mundane Potion
        MUNDANEEXTENDED: Long Mundane Potion
        NIGHTVISION: Potion of Night Vision
        POISON: Potion of Poison
        REGENERATION: Potion of Regeneration
        SLOWNESS: Potion of Slowness
        STRENGHT: Potion of Strength
        SWIFTNESS: Potion of Swiftness
        THICK: Thick Potion
        UNKNOWN: Unknown Potion
        WATER: Water Bottle
        WATERBREATHING: Potion of Water Breathing
        WEAKNESS: Potion of Weakness
        INVENTORY_PROTECTION: Potion of Inventory Protection
        """);
}
