/*
 * Works out the result of one brewing step from the numbers of the potion and the ingredient. Brew
 * picks a rule by ingredient, using Effects for awkward potions and leaving the other changes to
 * Strengthen and Corrupt, which do sums on the potion's number. Such a sum can give a number that
 * no potion has, so Brew checks each result against Potions last.
 */
using static Voxmoor.Data.Ids;
using static Voxmoor.Data.PotionIds;

namespace Voxmoor.Data.Recipes;

/// <summary>What brewing makes of a potion.</summary>
public static class BrewingRecipes
{
    public const int BrewingTicks = 400;

    /// <summary>What an ingredient makes of an awkward potion.</summary>
    private static readonly Dictionary<int, int> Effects = new()
    {
        [GhastTear] = Regeneration,
        [SugarId] = Swiftness,
        [MagmaCream] = FireResist,
        [SpiderEyeId] = Poison,
        [GlisteringMelon] = Healing,
        [GoldenCarrot] = NightVision,
        [BlazePowderId] = Strength,
        [RabbitFoot] = Leaping,
        [Fish] = WaterBreathing,
    };

    /// <summary>What a fermented spider eye turns an effect into.</summary>
    private static readonly Dictionary<int, int> Corrupted = new()
    {
        [Swiftness] = Slowness,
        [Leaping] = Slowness,
        [Poison] = Harming,
        [Healing] = Harming,
        [NightVision] = Invisibility,
        [Strength] = Weakness,
    };

    /// <summary>All potions that exist, so that no step leads to one that doesn't.</summary>
    public static readonly IReadOnlySet<int> Potions = new HashSet<int>
    {
        Water, Luck, Awkward, Thick, MundaneExtended, Mundane, Regeneration, Regeneration2, RegenerationPlus, Swiftness, Swiftness2,
        SwiftnessPlus, FireResist, FireResistPlus, Poison, Poison2, PoisonPlus, Healing, Healing2, NightVision, NightVisionPlus, Weakness,
        WeaknessPlus, Strength, Strength2, StrengthPlus, Slowness, Slowness2, SlownessPlus, Leaping, Leaping2, LeapingPlus, Harming,
        Harming2, WaterBreathing, WaterBreathingPlus, Invisibility, InvisibilityPlus,
    };

    /// <summary>The potion that the ingredient makes of this one; nothing when they don't react.</summary>
    public static int? Brew(int potion, int ingredientId)
    {
        // The first arm that fits wins. Sugar makes swiftness of an awkward potion, only a mundane
        // one of water, and nothing of any other.
        var result = ingredientId switch
        {
            NetherWartItemId => potion == Water ? Awkward : (int?)null,
            _ when potion == Awkward && Effects.TryGetValue(ingredientId, out var effect) => effect,
            GlowstoneDust => potion == Water ? Thick : Strengthen(potion, Stronger),
            RedstoneDustItemId => potion == Water ? Mundane : Strengthen(potion, Longer),
            FermentedSpiderEye => potion == Water ? Weakness : Corrupt(potion),
            _ when potion == Water && Effects.ContainsKey(ingredientId) => Mundane,
            _ => null,
        };
        // Strengthening fire resistance gives 8195 + 32 = 8227, which isn't in Potions, so there
        // is no reaction.
        return result is { } brewed && Potions.Contains(brewed) ? brewed : null;
    }

    /// <summary>
    /// Needs an effect (above 8192) that is neither stronger nor longer yet: 8194 becomes 8226 or
    /// 8258, and those go no further.
    /// </summary>
    private static int? Strengthen(int potion, int by) => potion > Mundane && (potion & (Stronger | Longer)) == 0 ? potion + by : null;

    /// <summary>
    /// Looks up the plain effect and puts the stronger or longer bit back: 8226 is 8194 + 32, so it
    /// becomes 8202 + 32 = 8234.
    /// </summary>
    private static int? Corrupt(int potion) =>
        Corrupted.TryGetValue(potion & ~(Stronger | Longer), out var effect) ? effect + (potion & (Stronger | Longer)) : null;
}
