/*
 * Gives enchantments their English names in one sheet of keys and texts, which EnglishTexts.Sheets
 * hands out with the others. The names carry no level.
 */
namespace Voxmoor.Data.Texts;

/// <summary>English names of enchantments.</summary>
public static class EnchantmentNames
{
    /// <summary>
    /// Keys run their words together with only the first letter large, so the text can't be worked
    /// out from the key: Baneofarthropods is Bane of Arthropods, Silktouch is Silk Touch. A new key
    /// should keep that form, unlike the keys in the sheets of blocks and items.
    /// </summary>
    public static readonly TextSheet Sheet = TextSheet.Parse("Enchantment", """
        Protection: Protection
        Fireprotection: Fire Protection
        Featherfalling: Feather Falling
        Blastprotection: Blast Protection
        Projectileprotection: Projectile Protection
        Respiration: Respiration
        Aquaaffinity: Aqua Affinity
        Thorns: Thorns
        Depthstrider: Depth Strider
        Sharpness: Sharpness
        Smite: Smite
        Baneofarthropods: Bane of Arthropods
        Knockback: Knockback
        Fireaspect: Fire Aspect
        Looting: Looting
        Efficiency: Efficiency
        Silktouch: Silk Touch
        Unbreaking: Unbreaking
        Fortune: Fortune
        Power: Power
        Punch: Punch
        Flame: Flame
        Infinity: Infinity
        Quickcharge: Quick Charge
        Multishot: Multishot
        Piercing: Piercing
        """);
}
