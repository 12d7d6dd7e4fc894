/*
 * Runs the crafting model against three fixed recipes and an inventory that is nothing but a
 * dictionary of item counts. The constructor hands Craft substitutes for the tools, the inventory
 * and the server actions, while recipe factory and stack factory are real. A test sets counts,
 * selects a category and a list entry, and reads the state that results. After a count changes,
 * Craft has to be driven again, by a new selection or by ProcessCraftingSucceeded, before the test
 * reads the effect.
 */
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Craft;
using Voxmoor.Module.Map.Craft.Model;
using Voxmoor.Module.Map.Craft.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Tests.World;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Models;

public class CraftTests
{
    private readonly IProcessActionService _actions = Substitute.For<IProcessActionService>();
    private readonly Dictionary<short, int> _inventory = [];
    private readonly Craft _craft;

    public CraftTests()
    {
        TestItems.Create(new TestWorld());
        // Recipe 1 lists planks twice; the first test expects them merged into a single ingredient
        // of 2.
        var recipes = new[]
        {
            Recipe(1, Ids.StickId, 4, (Ids.WoodenPlanksId, 1), (Ids.WoodenPlanksId, 1)),
            Recipe(2, Ids.WoodPickId, 1, (Ids.WoodenPlanksId, 3), (Ids.StickId, 2)),
            Recipe(3, Ids.StonePickId, 1, (Ids.CobbleId, 3), (Ids.StickId, 2)),
        };
        recipes[2].RequiresWorkbench = true;
        var tools = Substitute.For<IToolsService>();
        tools.SetupProtocolSettings.CraftRecipes.Returns(recipes);
        var inventory = Substitute.For<IPlayerInventory>();
        // The arguments in the setup are ignored; the callback looks up the first argument of the
        // actual call. The cast unboxes, so that argument must really be a short. An item without
        // an entry counts as 0.
        inventory.GetMainInventoryItemCount(default, default, default, null).ReturnsForAnyArgs(call => _inventory.GetValueOrDefault((short)call[0]));
        _craft = new Craft(new CraftRecipeFactory(tools), inventory, new ItemStackFactory(), _actions)
        {
            CraftEnabled = true,
        };
    }

    [Fact]
    public void IngredientsAreAddedUpAndTellHowMuchCanBeMade()
    {
        _inventory[Ids.WoodenPlanksId] = 5;
        _craft.SelectCategory(CraftCategory.Tool);
        _craft.SelectListItem(1);
        // One craft takes 1 + 1 = 2 planks, so 5 planks allow 2 crafts, and at 4 sticks each that
        // makes "8".
        Assert.Equal((true, "8", 2), (_craft.CraftEnabled, _craft.MaxAmountResult, _craft.SelectedRecipe.Ingredients[0].StackSize));
        Assert.Equal([5], _craft.SelectedRecipe.AvailableIngredients);

        _craft.TryCraft(isBulk: true);
        _craft.TryCraft(isBulk: true);
        Assert.False(_craft.CraftEnabled);
        // One plank is less than the 2 needed. The success message makes Craft look at the
        // inventory again, and the recipe can no longer be made.
        _inventory[Ids.WoodenPlanksId] = 1;
        _craft.ProcessCraftingSucceeded();
        Assert.False(_craft.SelectedRecipe.CanBeCrafted);
        _actions.Received().CraftItemAction(1, true);
    }

    [Fact]
    public void WorkbenchesKnowMoreAndItemsOfAKindLieTogether()
    {
        _craft.SelectCategory(CraftCategory.Tool);
        // Without an opened block the recipe that requires a workbench is left out, so sticks and
        // the wooden pick stand as two simple entries.
        Assert.Equal([CraftListItemType.Simple, CraftListItemType.Simple], _craft.RecipesListItems.Select(item => item.Type));

        _craft.OpenedBlockPosition = Vector3i.Zero;
        (_inventory[Ids.CobbleId], _inventory[Ids.StickId]) = (3, 2);
        _craft.SelectCategory(CraftCategory.Tool);
        var head = _craft.RecipesListItems[0];
        // With a block open both picks are known and fold into one group, which leaves two
        // entries: the group and the sticks. The group counts as craftable because 3 cobble and 2
        // sticks are enough for one of its members.
        Assert.Equal((CraftListItemType.MinimizedGroup, true, 2), (head.Type, head.CanBeCrafted, _craft.RecipesListItems.Count));
        _craft.SelectListItem(head.Id);
        // Opened, the group shows its head followed by its members. Recipe 3, which can be made,
        // comes before recipe 2, which lacks planks.
        Assert.Equal([head.Id, 3, 2, 1], _craft.RecipesListItems.Select(item => item.Id));
        // Selecting the head a second time folds the group again.
        _craft.SelectListItem(head.Id);
        Assert.Equal(2, _craft.RecipesListItems.Count);
    }

    /// <summary>
    /// The sequence inside the braces goes to the repeated field's Add overload for sequences,
    /// which appends each stack.
    /// </summary>
    private static pCraftingRecipe Recipe(int id, short result, int size, params (short Item, int Size)[] ingredients) => new()
    {
        Id = id,
        Category = pCraftingRecipeCategory.Tool,
        Result = Stack(result, size),
        Ingredients = { ingredients.Select(ingredient => Stack(ingredient.Item, ingredient.Size)) },
    };

    private static pItemStack Stack(short item, int size) => new() { Item = new pItem { Type = item }, Size = size };
}
