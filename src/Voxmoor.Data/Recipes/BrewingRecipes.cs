using static Voxmoor.Data.Ids;

namespace Voxmoor.Data.Recipes;

/// <summary>
/// What brewing makes of a potion. Potions are one item whose metadata names the effect; 32 more is the second level and
/// 64 more the long-lasting form.
/// </summary>
public static class BrewingRecipes
{
    public const int BrewingTicks = 400;

    public const int Water = 0;
    public const int Awkward = 16;
    private const int Thick = 32;
    private const int Mundane = 8192;

    /// <summary>What an ingredient makes of an awkward potion.</summary>
    private static readonly Dictionary<int, int> Effects = new()
    {
        [GhastTear] = 8193,
        [SugarId] = 8194,
        [MagmaCream] = 8195,
        [SpiderEyeId] = 8196,
        [GlisteringMelon] = 8197,
        [GoldenCarrot] = 8198,
        [BlazePowderId] = 8201,
        [RabbitFoot] = 8203,
        [Fish] = 8205,
    };

    /// <summary>What a fermented spider eye turns an effect into.</summary>
    private static readonly Dictionary<int, int> Corrupted = new()
    {
        [8194] = 8202,
        [8203] = 8202,
        [8196] = 8204,
        [8197] = 8204,
        [8198] = 8206,
        [8201] = 8200,
    };

    /// <summary>All potions that exist, so that no step leads to one that doesn't.</summary>
    public static readonly IReadOnlySet<int> Potions = new HashSet<int>
    {
        0, 15, 16, 32, 64, 8192, 8193, 8225, 8257, 8194, 8226, 8258, 8195, 8259, 8196, 8228, 8260, 8197, 8229, 8198,
        8262, 8200, 8264, 8201, 8233, 8265, 8202, 8234, 8266, 8203, 8235, 8267, 8204, 8236, 8205, 8269, 8206, 8270,
    };

    /// <summary>The potion that the ingredient makes of this one; nothing when they don't react.</summary>
    public static int? Brew(int potion, int ingredientId)
    {
        var result = ingredientId switch
        {
            NetherWartItemId => potion == Water ? Awkward : (int?)null,
            _ when potion == Awkward && Effects.TryGetValue(ingredientId, out var effect) => effect,
            GlowstoneDust => potion == Water ? Thick : Strengthen(potion, 32),
            RedstoneDustItemId => potion == Water ? Mundane : Strengthen(potion, 64),
            FermentedSpiderEye => potion == Water ? 8200 : Corrupt(potion),
            _ when potion == Water && Effects.ContainsKey(ingredientId) => Mundane,
            _ => null,
        };
        return result is { } brewed && Potions.Contains(brewed) ? brewed : null;
    }

    private static int? Strengthen(int potion, int by) => potion > Mundane && (potion & 96) == 0 ? potion + by : null;

    private static int? Corrupt(int potion) =>
        Corrupted.TryGetValue(potion & ~96, out var effect) ? effect + (potion & 96) : null;
}
