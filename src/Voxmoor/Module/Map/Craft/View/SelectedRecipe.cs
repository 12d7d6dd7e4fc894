using Voxmoor.Model.Map.Item;

namespace Voxmoor.Module.Map.Craft.View;

/// <summary>What the right side of the window shows.</summary>
/// <param name="AvailableIngredients">How much the player has of each ingredient.</param>
public sealed record SelectedRecipe(
    int Id, bool CanBeCrafted, ItemStack CraftingResult, ItemStack[] Ingredients, int[] AvailableIngredients, string Description)
{
    public static readonly SelectedRecipe Empty = new(int.MinValue, false, ItemStack.Empty, [], [], "");
}
