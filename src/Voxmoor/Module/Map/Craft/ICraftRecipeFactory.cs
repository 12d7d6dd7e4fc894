using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Map.Craft;

/// <summary>Sorts the server's recipes.</summary>
public interface ICraftRecipeFactory
{
    /// <param name="inventoryRecipes">What can be made without a workbench: results by recipe id, for each tab.</param>
    /// <param name="workbenchRecipes">Everything that can be made.</param>
    /// <param name="ingredients">By recipe id.</param>
    /// <param name="itemGroups">Recipe ids.</param>
    void CreateRecipes(
        IDictionary<CraftCategory, OrderedDictionary<int, ItemStack>> inventoryRecipes,
        IDictionary<CraftCategory, OrderedDictionary<int, ItemStack>> workbenchRecipes,
        IDictionary<int, List<pItemStack>> ingredients, IDictionary<ItemGroup, List<int>> itemGroups);
}
