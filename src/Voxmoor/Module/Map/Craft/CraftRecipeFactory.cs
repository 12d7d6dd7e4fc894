/*
 * Fills four dictionaries owned by the caller from the recipes in the protocol settings: results
 * by category with and without a workbench, ingredients by recipe, and recipe ids by item group.
 * An unsupported recipe is skipped before anything is written, so an id found among the results
 * also has its ingredients and its place in a group. Craft hands in its own dictionaries once and
 * looks everything up in them afterwards.
 */
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;

namespace Voxmoor.Module.Map.Craft;

public class CraftRecipeFactory(IToolsService toolsService) : ICraftRecipeFactory
{
    public void CreateRecipes(
        IDictionary<CraftCategory, OrderedDictionary<int, ItemStack>> inventoryRecipes,
        IDictionary<CraftCategory, OrderedDictionary<int, ItemStack>> workbenchRecipes,
        IDictionary<int, List<pItemStack>> ingredients, IDictionary<ItemGroup, List<int>> itemGroups)
    {
        ingredients.Clear();
        itemGroups.Clear();
        foreach (var category in Enum.GetValues<CraftCategory>())
        {
            // Each category gets an entry even if it stays empty, because Craft looks categories
            // up by indexer without a check.
            inventoryRecipes[category] = [];
            workbenchRecipes[category] = [];
        }

        foreach (var recipe in toolsService.SetupProtocolSettings.CraftRecipes)
        {
            var result = ItemStack.Of(recipe.Result);
            if (!IsSupported(recipe, result))
                continue;
            ingredients[recipe.Id] = Merge(recipe.Ingredients);
            if (!itemGroups.TryGetValue(result.Item.ItemGroup, out var group))
                itemGroups[result.Item.ItemGroup] = group = [];
            group.Add(recipe.Id);
            var category = ToCategory(recipe.Category);
            workbenchRecipes[category][recipe.Id] = result;
            if (!recipe.RequiresWorkbench)
                inventoryRecipes[category][recipe.Id] = result;
        }
    }

    /// <summary>What a thing is good for, for the player. A thing without words of its own shares those of its group.</summary>
    public static string KeyOf(ItemStack result) =>
        LanguageWrapper.Exist($"CraftRecipe_{result.Item.Id}", "Recipes") ? $"CraftRecipe_{result.Item.Id}" : $"CraftRecipe_{result.Item.ItemGroup}";

    /// <summary>
    /// The result is checked first, so a missing text is logged only for results that are
    /// supported. A recipe without a text under KeyOf is dropped, as is one with any unsupported
    /// ingredient.
    /// </summary>
    private static bool IsSupported(pCraftingRecipe recipe, ItemStack result) => result.IsSupported()
        && LangResources.TryGet(out _, KeyOf(result), "Recipes", logErrorWhenMissing: true)
        && recipe.Ingredients.All(ingredient => ItemStack.Of(ingredient).IsSupported());

    /// <summary>
    /// Joins stacks whose items compare equal, so 2 and 3 of one item become a single entry of 5.
    /// Sizes of zero or less are dropped, which matters because Craft divides by these sizes.
    /// </summary>
    private static List<pItemStack> Merge(IEnumerable<pItemStack> ingredients) =>
        [
            .. ingredients.Where(stack => stack.Size > 0).GroupBy(stack => stack.Item)
                .Select(same => new pItemStack { Item = same.Key, Size = same.Sum(stack => stack.Size) }),
        ];

    /// <summary>
    /// A category outside the four named ones falls to Other, so its recipes are still filed.
    /// </summary>
    private static CraftCategory ToCategory(pCraftingRecipeCategory category) => category switch
    {
        pCraftingRecipeCategory.Block => CraftCategory.Block,
        pCraftingRecipeCategory.Tool => CraftCategory.Tool,
        pCraftingRecipeCategory.Armor => CraftCategory.Armor,
        pCraftingRecipeCategory.Food => CraftCategory.Food,
        _ => CraftCategory.Other,
    };
}
