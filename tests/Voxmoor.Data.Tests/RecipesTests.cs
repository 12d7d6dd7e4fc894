/*
 * Checks the recipe tables against the table of items, and the brewing rules by examples.
 */
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Xunit;

namespace Voxmoor.Data.Tests;

public class RecipesTests
{
    [Fact]
    public void RecipesUseItemsThatExist()
    {
        var items = BlockItems.AllItemIds.ToHashSet();
        Assert.All(CraftingRecipes.All, recipe =>
        {
            // Finding a recipe by its id must give this very object, so two recipes with the same
            // id would fail here.
            Assert.Same(recipe, CraftingRecipes.Find(recipe.Id));
            Assert.NotEmpty(recipe.Ingredients);
            Assert.All(recipe.Ingredients.Append(recipe.Result), part => Assert.Contains(part.ItemId, items));
            Assert.InRange(recipe.Result.Count, 1, BlockItems.StackLimit(recipe.Result.ItemId));
        });
        Assert.All(SmeltingRecipes.All, recipe => Assert.True(
            items.Contains(recipe.Input.ItemId) && items.Contains(recipe.Result.ItemId)));
    }

    /// <summary>
    /// A null result means that nothing happens. Glowstone dust turns 8194 into 8226, but changes
    /// neither 8226 itself nor 8195.
    /// </summary>
    [Theory]
    [InlineData(0, Ids.NetherWartItemId, 16)]
    [InlineData(16, Ids.SugarId, 8194)]
    [InlineData(8194, Ids.GlowstoneDust, 8226)]
    [InlineData(8226, Ids.GlowstoneDust, null)]
    [InlineData(8258, Ids.FermentedSpiderEye, 8266)]
    [InlineData(8195, Ids.GlowstoneDust, null)]
    [InlineData(8229, Ids.FermentedSpiderEye, 8236)]
    public void PotionsReact(int potion, short ingredient, int? result) =>
        Assert.Equal(result, BrewingRecipes.Brew(potion, ingredient));
}
