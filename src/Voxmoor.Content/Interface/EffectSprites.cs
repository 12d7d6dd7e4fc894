/*
 * Adds a badge for each status effect to the HUD sheet. The table gives name, colour and sign, and
 * Add turns a row into a sprite path and a function that draws the badge.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Interface;

internal static class EffectSprites
{
    /// <summary>
    /// A sign may serve twice: Regeneration and Absorption share the heart, so their colour alone
    /// tells them apart.
    /// </summary>
    private static readonly (string Name, int Color, Shape Sign)[] All =
    [
        ("UnknownStatusEffect", 0x7C828C, Signs.Question), ("Hunger", 0x8C9C3C, Signs.Leg), ("Regeneration", 0xEA2CAE, Signs.Heart),
        ("DamageResistance", 0x6C7C98, Signs.Shield), ("FireResistance", 0xF09C1C, Signs.Flame), ("Poison", 0x5CA81C, Signs.Skull),
        ("Absorption", 0xE0A81C, Signs.Heart), ("Nausea", 0x7C6C38, Signs.Spiral), ("MovementSpeed", 0xC85CE0, Signs.Sprint),
        ("Strength", 0x7364FF, Signs.Sword), ("Invisibility", 0x5CB87C, Signs.Ghost), ("Weakness", 0x2D8C5A, Signs.BrokenSword),
        ("Slowness", 0x8C7A1C, Signs.Snail), ("InstantHealth", 0xF05040, Signs.Plus), ("InstantDamage", 0x7A2828, Signs.Cracked),
        ("JumpBoost", 0xF08C3C, Signs.Leap), ("WaterBreathing", 0x4C88F0, Signs.Bubbles), ("NightVision", 0x2C9CC8, Signs.Eye),
        ("Heartbeat", 0xB82C3C, Signs.Pulse), ("InventoryProtection", 0x28A0B0, Signs.Bag),
    ];

    /// <summary>
    /// The name becomes the end of the sprite path, so renaming a row renames its sprite.
    /// </summary>
    public static void Add(SpriteSheet sheet)
    {
        foreach ((string name, int color, Shape sign) in All)
            sheet.Add("HUD/StatusEffect/" + name, () => InterfaceSprites.Badge(Ramp.Of(color, 1.2f), sign, size: 10.6f));
    }
}
