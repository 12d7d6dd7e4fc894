/*
 * Derives a price for any item. Of rounds what Exact finds, and Exact asks in turn for a special
 * variant, a fixed raw price and the cheapest recipe, calling itself for the ingredients. Items
 * without a usable recipe get a price by block hardness, or a flat one. Nothing is cached, so each
 * call walks the recipes anew.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Recipes;
using static Voxmoor.Data.Ids;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>What things cost in coins: raw materials by how hard they are to get, all others by what they are made of.</summary>
internal static class Worth
{
    /// <summary>What the work adds to the ingredients of a recipe.</summary>
    private const double Labour = 1.15;

    private const int CommonItem = 5;

    /// <summary>
    /// Prices here hold for all metadata of an item. An item may stand in one row only, since
    /// ToDictionary throws on a second.
    /// </summary>
    private static readonly Dictionary<int, int> Raw = new (int Coins, short[] Items)[]
    {
        (1, [DirtId, SandId, GravelId, CobbleId, SnowBallId, SeedsId, LeavesId, GrassId]),
        (3, [WheatId, SugarCaneId, ClayId, MelonId, RottenFleshId, PoisonousPotatoId, BambooId, DandelionId, FlowersId, BeetrootSeeds]),
        (4, [WoodId, FeatherId, EggId, CarrotId, PotatoId, BeetrootId, SweetBerriesItemId, Dye]),
        (8, [CoalId, FlintId, StringId, BoneId, AppleId, RawBeefId, RawPorkchopId, RawChickenId, RawMuttonId, RawRabbit, Fish, PumpkinId]),
        (12, [CoalOreId, WoolId, RedstoneDustItemId, NetherQuartzId, GlowstoneDust, SpiderEyeId]),
        (15, [LeatherId, HomePointId, Slimeball, HoneycombItemId, HoneyBottleItemId]),
        (25, [Gunpowder, NetherWartItemId, RabbitFoot, IronOreId]),
        (30, [IronIngotId]),
        (50, [ObsidianId, RedstoneOreId, LapisLazuliOreId, PhantomMembraneId, SpongeId]),
        (65, [GoldOreId]),
        (75, [GoldIngotId, BlazeRodId, ChainBoots]),
        (100, [BucketWaterId, BucketMilkId, EnderPearlId, GhastTear, NameTagId, ChainHelmet, InventoryProtectionPotionId]),
        (150, [BucketLavaId, ChainLeggins, ChainChestPlate, SaddleId, SpawnEggId]),
        (200, [EmeraldId, EmeraldOreId, IronHorseArmorId, HeadItemId]),
        (300, [DiamondId, DiamondOreId, GoldenHorseArmorId]),
        (600, [EnderChestId, MobSpawnerBlockId]),
        (1200, [DiamondHorseArmorId, BeaconId]),
        (3000, [ElytraId]),
    }.SelectMany(row => row.Items.Select(item => (Item: (int)item, row.Coins))).ToDictionary(raw => raw.Item, raw => raw.Coins);

    /// <summary>
    /// Smelting counts as a recipe with a single ingredient; fuel adds nothing. The key is the item
    /// alone, so Exact still has to compare the metadata. A lookup answers an unknown item with an
    /// empty sequence, not an exception.
    /// </summary>
    private static readonly ILookup<int, (Ingredient Result, IReadOnlyList<Ingredient> Parts)> Recipes = CraftingRecipes.All
        .Select(recipe => (recipe.Result, Parts: recipe.Ingredients))
        .Concat(SmeltingRecipes.All.Select(recipe => (recipe.Result, Parts: (IReadOnlyList<Ingredient>)[recipe.Input])))
        .ToLookup(recipe => (int)recipe.Result.ItemId);

    /// <summary>The price of one piece, in round numbers once it is high.</summary>
    public static int Of(int itemId, int metadata = 0)
    {
        var coins = Math.Ceiling(Exact(itemId, metadata, []));
        // Rounding goes up to the next step: 47 stays 47, 123 becomes 125 and 510 becomes 525.
        var step = coins < 50 ? 1 : coins < 500 ? 5 : 25;
        return (int)Math.Ceiling(coins / step) * step;
    }

    /// <param name="above">The things that this one is an ingredient of: recipes that lead back to them don't count.</param>
    private static double Exact(int itemId, int metadata, List<(int, int)> above)
    {
        // This must come before the raw prices, or dye with metadata 4 would cost 4 coins like the
        // other dyes instead of 10.
        if (Special(itemId, metadata) is { } special)
            return special;
        // A raw price ends the recursion, even if the item also has a recipe.
        if (Raw.TryGetValue(itemId, out var raw))
            return raw;
        // A new list for each call keeps the branches apart: an item met under one ingredient
        // doesn't bar it under the next.
        List<(int, int)> path = [.. above, (itemId, metadata)];
        // A result without metadata fits any variant, and a part without it is priced as 0. Two
        // parts of 4 coins that yield 4 pieces cost 8 * 1.15 / 4 = 2.3 each. If no recipe fits or
        // all lead back into the path, a block of hardness 1.5 costs 2 + 2 * 1.5 = 5, and hardness
        // above 4 adds no more, so 10 is the most.
        return Recipes[itemId]
            .Where(recipe => (recipe.Result.Metadata ?? metadata) == metadata && !recipe.Parts.Any(part => path.Contains((part.ItemId, part.Metadata ?? 0))))
            .Select(recipe => recipe.Parts.Sum(part => part.Count * Exact(part.ItemId, part.Metadata ?? 0, path)) * Labour / recipe.Result.Count)
            .DefaultIfEmpty(BlockKinds.Find(itemId) is { } block ? 2 + (2 * Math.Min(block.Hardness ?? 0, 4)) : CommonItem)
            .Min();
    }

    /// <summary>The variants that are worth more than others of their kind.</summary>
    private static double? Special(int itemId, int metadata) => (itemId, Potion.Of(metadata)) switch
    {
        (PotionId, null) => 10,
        (PotionId, { } potion) => potion.IsImproved ? 90 : 60,
        (SplashItemId, _) => Special(PotionId, metadata) + 15,
        (ArrowId, { } potion) => potion.IsImproved ? 12 : 9,
        (GoldAppleId, _) when metadata != 0 => 2500,
        // Lapis lazuli.
        (Dye, _) when metadata == 4 => 10,
        _ => null,
    };
}
