namespace Voxmoor.Data.Recipes;

/// <summary>What a player can make by hand, or at a workbench.</summary>
public sealed record CraftingRecipe(
    int Id, RecipeCategory Category, bool RequiresWorkbench, Ingredient Result, IReadOnlyList<Ingredient> Ingredients);
