using Voxmoor.Module.Map.Craft.View;

namespace Voxmoor.Module.Map.Craft.Model;

/// <summary>The recipes, and what the player can make of what is there.</summary>
public interface ICraft
{
    /// <summary>False while the server makes something.</summary>
    bool CraftEnabled { get; set; }

    /// <summary>How many items can be made at once.</summary>
    string MaxAmountResult { get; }

    /// <summary>The workbench; none when the player uses bare hands.</summary>
    Vector3i? OpenedBlockPosition { get; set; }

    CraftCategory SelectedCategory { get; }
    SelectedRecipe SelectedRecipe { get; }
    IReadOnlyList<CraftListItemViewModel> RecipesListItems { get; }

    bool IsCategoryEmpty(CraftCategory category);

    void SelectCategory(CraftCategory category);

    /// <summary>Folds and unfolds groups.</summary>
    void SelectListItem(int id);

    void TryCraft(bool isBulk);

    void ProcessCraftingSucceeded();

    void ProcessCraftingFailed();
}
