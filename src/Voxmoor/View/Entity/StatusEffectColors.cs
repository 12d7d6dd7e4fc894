/*
 * Maps status effects to colours and blends those of several active effects into one. Most colours
 * come from the potion table, so bubbles match the potions. Mix keeps running totals over the
 * given effects and holds no state between calls.
 */
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Protocol;

namespace Voxmoor.View.Entity;

/// <summary>The colours of the bubbles around those on whom potions work.</summary>
public static class StatusEffectColors
{
    /// <summary>
    /// Has to stay above Colors: static initialisers run in textual order, and the Hunger entry
    /// reads this value.
    /// </summary>
    private static readonly Color32 UnknownStatusEffectColor = new(88, 118, 83);

    private static readonly Dictionary<pStatusEffectType, Color32> Colors = new()
    {
        [pStatusEffectType.Hunger] = UnknownStatusEffectColor,
        [pStatusEffectType.Regeneration] = PotionHelper.InfoPotionColors[PotionHelper.Regeneration],
        [pStatusEffectType.DamageResistance] = PotionHelper.InfoPotionColors[PotionHelper.Swiftness],
        [pStatusEffectType.FireResistance] = PotionHelper.InfoPotionColors[PotionHelper.FireResist],
        [pStatusEffectType.Poison] = PotionHelper.InfoPotionColors[PotionHelper.Poison],
        [pStatusEffectType.Absorption] = new(37, 82, 165),
        [pStatusEffectType.Nausea] = new(85, 29, 74),
        [pStatusEffectType.MovementSpeed] = PotionHelper.InfoPotionColors[PotionHelper.Swiftness],
        [pStatusEffectType.Strength] = PotionHelper.InfoPotionColors[PotionHelper.Strength],
        [pStatusEffectType.Invisibility] = PotionHelper.InfoPotionColors[PotionHelper.Invisibility],
        [pStatusEffectType.Weakness] = PotionHelper.InfoPotionColors[PotionHelper.Weakness],
        [pStatusEffectType.Slowness] = PotionHelper.InfoPotionColors[PotionHelper.Slowness],
        [pStatusEffectType.InstantHealth] = PotionHelper.InfoPotionColors[PotionHelper.Healing],
        [pStatusEffectType.InstantDamage] = PotionHelper.InfoPotionColors[PotionHelper.Harming],
        [pStatusEffectType.JumpBoost] = PotionHelper.InfoPotionColors[PotionHelper.Leaping],
        [pStatusEffectType.WaterBreathing] = PotionHelper.InfoPotionColors[PotionHelper.WaterBreathing],
        [pStatusEffectType.NightVision] = PotionHelper.InfoPotionColors[PotionHelper.NightVision],
        [pStatusEffectType.InventoryProtection] = new(255, 255, 255, 0),
    };

    /// <summary>Stronger effects count more; the least transparent one decides the alpha.</summary>
    public static Color32 Mix(IReadOnlyDictionary<pStatusEffectType, int> levels)
    {
        var (sum, weights, alpha) = (Vector3.Zero, 0f, (byte)0);
        foreach (var (type, level) in levels)
        {
            var color = Colors.GetValueOrDefault(type, UnknownStatusEffectColor);
            // Levels count from 0, so the added 1 keeps a level 0 effect in the mean.
            var weight = level + 1;
            // Absorption at level 0 and Nausea at level 1 have weights 1 and 2: red is (37 + 2 *
            // 85) / 3 = 69, and the whole mix is (69, 46, 104) after the casts cut off the
            // fractions.
            sum += new Vector3(color.R, color.G, color.B) * weight;
            weights += weight;
            alpha = Math.Max(alpha, color.A);
        }

        // With no effects the weights stay 0, and the division below would have no meaningful
        // result.
        if (weights <= 0)
            return UnknownStatusEffectColor;
        var mean = sum / weights;
        return new Color32((byte)mean.X, (byte)mean.Y, (byte)mean.Z, alpha);
    }
}
