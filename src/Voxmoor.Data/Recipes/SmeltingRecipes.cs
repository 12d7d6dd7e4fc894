/*
 * Lists what a furnace turns into what, and finds the recipe for an item. The list is built once,
 * partly from Woods.All, and Find walks through it from the start on each call, so the first
 * recipe that fits wins.
 */
using static Voxmoor.Data.Ids;

namespace Voxmoor.Data.Recipes;

/// <summary>What a furnace makes of one item.</summary>
public sealed record SmeltingRecipe(Ingredient Input, Ingredient Result);

public static class SmeltingRecipes
{
    /// <summary>How long one item takes, in ticks of 50 ms.</summary>
    public const int CookingTicks = 200;

    /// <summary>
    /// Where input and result are the same item, the metadata keeps the result from being smelted
    /// again: stone brick 0 becomes 2, and 2 has no recipe.
    /// </summary>
    public static readonly IReadOnlyList<SmeltingRecipe> All =
    [
        new(IronOreId, IronIngotId),
        new(GoldOreId, GoldIngotId),
        new(CoalOreId, (CoalId, 1, 0)),
        new(DiamondOreId, DiamondId),
        new(EmeraldOreId, EmeraldId),
        new(RedstoneOreId, RedstoneDustItemId),
        new(LapisLazuliOreId, (Dye, 1, 4)),
        new(CobbleId, (StoneId, 1, 0)),
        new((SandId, 1, 0), GlassId),
        new((SandId, 1, 1), GlassId),
        new(ClayId, BrickId),
        new(ClayBlockId, HardenedClayId),
        new(NetherrackId, NetherBrickId),
        new((StoneBrickId, 1, 0), (StoneBrickId, 1, 2)),
        new((SandStoneId, 1, 0), (SandStoneId, 1, 3)),
        new((RedSandstoneId, 1, 0), (RedSandstoneId, 1, 3)),
        new((SpongeId, 1, 1), (SpongeId, 1, 0)),
        new(CactusId, (Dye, 1, 2)),
        // Charcoal has no picture of its own: burnt logs are coal.
        .. Woods.All.Select(wood => new SmeltingRecipe((WoodId, 1, wood.LogMetadata), (CoalId, 1, 0))),
        new(RawPorkchopId, CookedPorkchopId),
        new(RawBeefId, SteakId),
        new(RawChickenId, CookedChickenId),
        new(RawMuttonId, CookedMuttonId),
        new(RawRabbit, CookedRabbit),
        new((Fish, 1, 0), (CookedFish, 1, 0)),
        new((Fish, 1, 1), (CookedFish, 1, 1)),
        new(PotatoId, CookedPotatoId),
    ];

    /// <summary>
    /// An input without metadata fits any, since the value asked for then stands in for it;
    /// otherwise both must be equal. Sand with metadata 1 passes over the first sand recipe and
    /// meets the second. Gives null when nothing fits.
    /// </summary>
    public static SmeltingRecipe? Find(int itemId, int metadata) => All.FirstOrDefault(recipe =>
        recipe.Input.ItemId == itemId && (recipe.Input.Metadata ?? metadata) == metadata);
}
