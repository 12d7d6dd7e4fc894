/*
 * Reads the sheet "Splashes" once from the lines below; its keys are those of PotionNames, except
 * for INVENTORY_PROTECTION, which has no splash name.
 */
namespace Voxmoor.Data.Texts;

/// <summary>English names of splash potions.</summary>
public static class SplashNames
{
    /// <summary>
    /// The same key may stand in both sheets, because the sheet's name is part of the term: WATER
    /// is "Water Bottle" under Potions and "Splash Water Bottle" here.
    /// </summary>
    public static readonly TextSheet Sheet = TextSheet.Parse("Splashes", """
        AWKWARD: Splash Awkward Potion
        FIRERESISTANCE: Splash Potion of Fire Resistance
        HARMING: Splash Potion of Harming
        HEALING: Splash Potion of Healing
        INVISIBILITY: Splash Potion of Invisibility
        LEAPING: Splash Potion of Leaping
        LUCK: Splash Potion of Luck
        MUNDANE: Splash Mundane Potion
        MUNDANEEXTENDED: Splash Long Mundane Potion
        NIGHTVISION: Splash Potion of Night Vision
        POISON: Splash Potion of Poison
        REGENERATION: Splash Potion of Regeneration
        SLOWNESS: Splash Potion of Slowness
        STRENGHT: Splash Potion of Strength
        SWIFTNESS: Splash Potion of Swiftness
        THICK: Splash Thick Potion
        UNKNOWN: Splash Unknown Potion
        WATER: Splash Water Bottle
        WATERBREATHING: Splash Potion of Water Breathing
        WEAKNESS: Splash Potion of Weakness
        """);
}
