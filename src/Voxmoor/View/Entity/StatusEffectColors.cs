using Voxmoor.Protocol;

namespace Voxmoor.View.Entity;

/// <summary>The colours of the bubbles around those on whom potions work.</summary>
public static class StatusEffectColors
{
    private static readonly Color32 UnknownStatusEffectColor = new(88, 118, 83);

    private static readonly Dictionary<pStatusEffectType, Color32> Colors = new()
    {
        [pStatusEffectType.Hunger] = UnknownStatusEffectColor,
        [pStatusEffectType.Regeneration] = new(234, 44, 174),
        [pStatusEffectType.DamageResistance] = new(253, 92, 255),
        [pStatusEffectType.FireResistance] = new(255, 234, 0),
        [pStatusEffectType.Poison] = new(144, 255, 0),
        [pStatusEffectType.Absorption] = new(37, 82, 165),
        [pStatusEffectType.Nausea] = new(85, 29, 74),
        [pStatusEffectType.MovementSpeed] = new(253, 92, 255),
        [pStatusEffectType.Strength] = new(115, 100, 255),
        [pStatusEffectType.Invisibility] = new(145, 255, 166),
        [pStatusEffectType.Weakness] = new(45, 181, 106),
        [pStatusEffectType.Slowness] = new(187, 160, 0),
        [pStatusEffectType.InstantHealth] = new(255, 83, 66),
        [pStatusEffectType.InstantDamage] = new(102, 35, 35),
        [pStatusEffectType.JumpBoost] = new(255, 156, 87),
        [pStatusEffectType.WaterBreathing] = new(100, 166, 255),
        [pStatusEffectType.NightVision] = new(57, 224, 255),
        [pStatusEffectType.InventoryProtection] = new(255, 255, 255, 0),
    };

    /// <summary>Stronger effects count more; the least transparent one decides the alpha.</summary>
    public static Color32 Mix(IReadOnlyDictionary<pStatusEffectType, int> levels)
    {
        var (sum, weights, alpha) = (Vector3.Zero, 0f, (byte)0);
        foreach (var (type, level) in levels)
        {
            var color = Colors.GetValueOrDefault(type, UnknownStatusEffectColor);
            var weight = level + 1;
            sum += new Vector3(color.R, color.G, color.B) * weight;
            weights += weight;
            alpha = Math.Max(alpha, color.A);
        }

        if (weights <= 0)
            return UnknownStatusEffectColor;
        var mean = sum / weights;
        return new Color32((byte)mean.X, (byte)mean.Y, (byte)mean.Z, alpha);
    }
}
