using Voxmoor.Protocol;
using static Voxmoor.Protocol.pStatusEffectType;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>The effect of a potion on players and mobs.</summary>
/// <param name="Level">0 for the first degree.</param>
/// <param name="Ticks">0 for the effects that work at once.</param>
/// <param name="IsImproved">Stronger or longer than the plain form.</param>
internal readonly record struct Potion(pStatusEffectType Effect, int Level, int Ticks, bool IsImproved)
{
    public const int OfSwiftness = 8194, OfFireResistance = 8195, OfPoison = 8196, OfHealing = 8197;
    private const int StrongBit = 32, LongBit = 64;

    private static readonly Dictionary<int, (pStatusEffectType Effect, int Seconds)> Plain = new()
    {
        [8193] = (Regeneration, 45),
        [OfSwiftness] = (MovementSpeed, 180),
        [OfFireResistance] = (FireResistance, 180),
        [OfPoison] = (Poison, 45),
        [OfHealing] = (InstantHealth, 0),
        [8198] = (NightVision, 180),
        [8200] = (Weakness, 90),
        [8201] = (Strength, 180),
        [8202] = (Slowness, 90),
        [8203] = (JumpBoost, 180),
        [8204] = (InstantDamage, 0),
        [8205] = (WaterBreathing, 180),
        [8206] = (Invisibility, 180),
    };

    public bool IsHarmful => Effect is InstantDamage or Poison or Weakness or Slowness;

    public int Healing => Effect == InstantHealth ? 4 * (Level + 1) : 0;

    public int Harm => Effect == InstantDamage ? 6 * (Level + 1) : 0;

    public static IEnumerable<int> PlainOnes(bool harmful) => Plain.Keys.Where(metadata => Of(metadata)!.Value.IsHarmful == harmful);

    public static int PlainOf(int metadata) => metadata & ~(StrongBit | LongBit);

    /// <summary>Nothing for water and the other potions without an effect.</summary>
    public static Potion? Of(int metadata)
    {
        if (!Plain.TryGetValue(PlainOf(metadata), out var plain))
            return null;
        var isStrong = (metadata & StrongBit) != 0;
        var factor = (metadata & LongBit) != 0 ? 2.6 : isStrong ? 0.5 : 1;
        // The strong potion of slowness has the fourth degree, as its name says.
        var level = !isStrong ? 0 : plain.Effect == Slowness ? 3 : 1;
        return new Potion(plain.Effect, level, (int)(plain.Seconds * factor * 20), (metadata & (StrongBit | LongBit)) != 0);
    }
}
