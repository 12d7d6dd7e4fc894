/*
 * Compares what the client knows with what the local server can give. The first test collects the
 * items that are sold, dropped or won, adds what recipes make of them until nothing more can be
 * made, and looks for variants left over. The second compares the shop's offers with the client's
 * items and looks, the third the mobs that appear in the world with the known kinds and the spawn
 * eggs. Variants supplies the client's side from its item set, and Offers flattens the tree of the
 * shop.
 */
using Voxmoor.Data;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Rounds;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Protocol;
using Xunit;

namespace Voxmoor.Tests.World;

/// <summary>Whatever useful item or mob the client knows, a player of the local server can come by.</summary>
public sealed class SourcesTests : IDisposable
{
    private readonly Menagerie _client = new();
    /// <summary>
    /// Read once into a list, as the tests go through the offers several times.
    /// </summary>
    private readonly List<pItem> _sold = [.. Offers(new Shops().Catalogue.Shops.Single(shop => shop.Type == pShopType.GlobalShop).Items)];

    public void Dispose() => _client.Dispose();

    [Fact]
    public void EveryItemInEveryVariantIsSoldDroppedOrMade()
    {
        // Drops and prizes count as metadata 0 only, so other variants have to come from the shop
        // or from a recipe.
        HashSet<(int Id, int Metadata)> reached =
        [
            .. _sold.Select(item => (item.Type, item.Metadata)),
            .. MobKind.All.Values.SelectMany(kind => kind.Drops).Select(drop => ((int)drop.Item, 0)),
            .. BossFight.Prizes.Select(prize => (prize, 0)),
            // A book at the enchanting table.
            (Ids.EnchantedBookId, 0),
        ];
        var recipes = CraftingRecipes.All.Select(recipe => (recipe.Result, recipe.Ingredients))
            .Concat(SmeltingRecipes.All.Select(recipe => (recipe.Result, Ingredients: (IReadOnlyList<Ingredient>)[recipe.Input]))).ToList();
        // A recipe is used as soon as all its ingredients are reached, and its result may open up
        // others: logs give planks, and planks then give sticks. Each pass removes one recipe, so
        // the loop ends when FindIndex finds none and returns -1.
        while (recipes.FindIndex(recipe => recipe.Ingredients.All(Has)) is >= 0 and var next)
        {
            reached.Add(Key(recipes[next].Result));
            recipes.RemoveAt(next);
        }

        // What is left has an ingredient that can't be had, perhaps because recipes need each
        // other's results.
        Assert.Empty(recipes.Select(recipe => recipe.Result));
        var missing = Variants().Where(variant => !reached.Contains(variant) && !IsUseless(variant.Id, variant.Metadata)).ToList();
        Assert.True(missing.Count == 0, $"Without a source: {string.Join(", ", missing)}");

        bool Has(Ingredient part) => reached.Contains(Key(part));
        // Festive blocks turn into coupons when they are broken, and nobody misses what does nothing.
        static bool IsUseless(int id, int metadata) => id is Ids.FestId or Ids.MobSpawnerBlockId or Ids.CompassId
            || (id is Ids.PotionId or Ids.SplashItemId or Ids.ArrowId && Potion.Of(metadata) == null);
        // An ingredient without a metadata counts as variant 0, so that variant has to be reached
        // even where the recipe names none.
        static (int, int) Key(Ingredient part) => (part.ItemId, part.Metadata ?? 0);
    }

    [Fact]
    public void TheShopSellsNothingUnknownAndEveryLookOfArmourAndWeapons()
    {
        var unknown = _sold.Select(item => (item.Type, item.Metadata)).Except(Variants()).ToList();
        Assert.True(unknown.Count == 0, $"Unknown to the client: {string.Join(", ", unknown)}");
        foreach (var item in ItemSet.Items.Where(item => item is ItemArmor or ItemSword or ItemAxe or ItemShield))
        {
            // The number of a look sits in the top byte of the colour, so look 3 is 3 << 24.
            // Numbers that give the plain face are no looks of their own, and Except also drops
            // repeated faces.
            var looks = Enumerable.Range(1, 20).Select(skin => item.GetFace(0, skin << 24)).Except([item.GetFace(0, null), item.GetFace(0, 0)]);
            var offered = _sold.Where(offer => offer.Type == item.Id && offer.Rgb >> 24 != 0).Select(offer => item.GetFace(0, offer.Rgb));
            // Sequences are compared in order, so the shop has to list the looks by rising number
            // and without repeats.
            Assert.Equal(looks, offered);
        }
    }

    [Fact]
    public void EveryKindOfMobLivesSomewhereOrIsCalledBuiltOrBred()
    {
        HashSet<pMapEntityType> met =
        [
            .. Enum.GetValues<Biome>().SelectMany(biome => Habitats.Animals(biome).Concat(Habitats.Monsters(biome))),
            .. Habitats.Caves,
            .. Treasure.Guards,
            // Called by evokers, built of iron, and met in the boss fight.
            pMapEntityType.Vex, pMapEntityType.IronGolem, pMapEntityType.BeeQueen, pMapEntityType.MagicFlower,
        ];
        // The metadata of a spawn egg is the number of the mob that it calls.
        var withEggs = Variants().Where(variant => variant.Id == Ids.SpawnEggId).Select(egg => (pMapEntityType)egg.Metadata);

        // The two checks work in both directions: no egg or kind without a place to meet it, and
        // no mob in the world without a kind.
        Assert.Empty(withEggs.Union(MobKind.All.Keys).Except(met));
        Assert.Empty(met.Except(MobKind.All.Keys));
    }

    /// <summary>
    /// A node with an item is a leaf, and a node without one is a group whose subitems are searched
    /// in the same way.
    /// </summary>
    private static IEnumerable<pItem> Offers(IEnumerable<pShopItem> nodes) =>
        nodes.SelectMany(node => node.Item is { } item ? [item] : Offers(node.Subitems));

    /// <summary>The items that the server calls valid, in all the variants that the client has.</summary>
    private IEnumerable<(int Id, int Metadata)> Variants() =>
        from id in Settings.All.ValidItemTypes
        let item = _client.Container.Resolve<IItemSet>()[id]
        from metadata in item.HasSubtypes
            ? Enumerable.Range(0, 9000).Where(metadata => item.IsValidInventoryMetadata((short)metadata)).Take(item.SubItemsCount)
            : [0]
        select (id, metadata);
}
