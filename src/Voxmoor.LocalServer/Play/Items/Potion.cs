using Voxmoor.Data;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pStatusEffectType;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>The effect of a potion on players and mobs.</summary>
/// <param name="Level">0 for the first degree.</param>
/// <param name="Ticks">0 for the effects that work at once.</param>
/// <param name="IsImproved">Stronger or longer than the plain form.</param>
internal readonly record struct Potion(pStatusEffectType Effect, int Level, int Ticks, bool IsImproved)
{
    private static readonly Dictionary<int, (pStatusEffectType Effect, int Seconds)> Plain = new()
    {
        [PotionIds.Regeneration] = (Regeneration, 45),
        [PotionIds.Swiftness] = (MovementSpeed, 180),
        [PotionIds.FireResist] = (FireResistance, 180),
        [PotionIds.Poison] = (Poison, 45),
        [PotionIds.Healing] = (InstantHealth, 0),
        [PotionIds.NightVision] = (NightVision, 180),
        [PotionIds.Weakness] = (Weakness, 90),
        [PotionIds.Strength] = (Strength, 180),
        [PotionIds.Slowness] = (Slowness, 90),
        [PotionIds.Leaping] = (JumpBoost, 180),
        [PotionIds.Harming] = (InstantDamage, 0),
        [PotionIds.WaterBreathing] = (WaterBreathing, 180),
        [PotionIds.Invisibility] = (Invisibility, 180),
    };

    public bool IsHarmful => Effect is InstantDamage or Poison or Weakness or Slowness;

    public int Healing => Effect == InstantHealth ? 4 * (Level + 1) : 0;

    public int Harm => Effect == InstantDamage ? 6 * (Level + 1) : 0;

    public static IEnumerable<int> PlainOnes(bool harmful) => Plain.Keys.Where(metadata => Of(metadata)!.Value.IsHarmful == harmful);

    public static int PlainOf(int metadata) => metadata & ~(PotionIds.Stronger | PotionIds.Longer);

    /// <summary>Nothing for water and the other potions without an effect.</summary>
    public static Potion? Of(int metadata)
    {
        if (!Plain.TryGetValue(PlainOf(metadata), out var plain))
            return null;
        var isStrong = (metadata & PotionIds.Stronger) != 0;
        var factor = (metadata & PotionIds.Longer) != 0 ? 2.6 : isStrong ? 0.5 : 1;
        // The strong potion of slowness has the fourth degree, as its name says.
        var level = !isStrong ? 0 : plain.Effect == Slowness ? 3 : 1;
        return new Potion(plain.Effect, level, (int)(plain.Seconds * factor * 20), (metadata & (PotionIds.Stronger | PotionIds.Longer)) != 0);
    }
}
