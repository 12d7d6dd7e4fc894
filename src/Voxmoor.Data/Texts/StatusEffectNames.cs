/*
 * Reads the sheet "StatusEffects" once from the lines below, with a name for each effect's key.
 */
namespace Voxmoor.Data.Texts;

/// <summary>English names of the effects that potions and food have.</summary>
public static class StatusEffectNames
{
    /// <summary>
    /// The keys aren't those of the potions: here it's FIRE_RESISTANCE, there FIRERESISTANCE. Some
    /// texts also differ from their key, as MOVEMENT_SPEED is shown as "Speed", so a name can't be
    /// worked out from the key.
    /// </summary>
    public static readonly TextSheet Sheet = TextSheet.Parse("StatusEffects", """
        HUNGER: Hunger
        REGENERATION: Regeneration
        DAMAGE_RESISTANCE: Resistance
        FIRE_RESISTANCE: Fire Resistance
        POISON: Poison
        ABSORPTION: Absorption
        NAUSEA: Nausea
        MOVEMENT_SPEED: Speed
        STRENGTH: Strength
        INVISIBILITY: Invisibility
        WEAKNESS: Weakness
        SLOWNESS: Slowness
        INSTANT_HEALTH: Instant Health
        INSTANT_DAMAGE: Instant Damage
        JUMP_BOOST: Jump Boost
        WATER_BREATHING: Water Breathing
        NIGHT_VISION: Night Vision
        HEARTBEAT: Heartbeat
        INVENTORY_PROTECTION: Inventory Protection
        UNKNOWN_STATUS_EFFECT: Unknown Effect
        """);
}
