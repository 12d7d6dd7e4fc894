/*
 * Checks that block kinds, items and the results of crafting recipes have English texts.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Voxmoor.Data.Texts;
using Xunit;

namespace Voxmoor.Data.Tests;

public class TextsTests
{
    [Fact]
    public void EveryKindHasAnEnglishName()
    {
        Assert.All(BlockKinds.All.Where(kind => !string.IsNullOrEmpty(kind.Key)),
            kind => Assert.Contains(kind.Key!, BlockNames.Sheet.Texts));
        // Only items whose block has an empty key are let off. An item without a block kind gives
        // null here, which isn't "", so it is checked.
        Assert.All(BlockItems.AllItemIds.Where(id => BlockKinds.Find(id)?.Key != ""),
            id => Assert.NotEqual("Unknown", EnglishTexts.NameOf(id)));
        Assert.All(CraftingRecipes.All, recipe =>
            Assert.Contains($"CraftRecipe_{recipe.Result.ItemId}", RecipeTexts.Sheet.Texts));
    }
}
