/*
 * Holds the recipe sets, the selection and the state of the craft buttons, and works out from the
 * inventory what can be made. The constructor has the recipe dictionaries filled once; the opened
 * block position and the selected category then decide which set is read. TryCraft switches the
 * buttons off and sends the request, and ProcessCraftingSucceeded or ProcessCraftingFailed
 * switches them on again.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Craft.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Zorv.Model;

namespace Voxmoor.Module.Map.Craft.Model;

public partial class Craft : BaseModel, ICraft
{
    private readonly Dictionary<CraftCategory, OrderedDictionary<int, ItemStack>> _inventoryRecipes = [];
    private readonly Dictionary<CraftCategory, OrderedDictionary<int, ItemStack>> _workbenchRecipes = [];
    private readonly Dictionary<int, List<pItemStack>> _ingredients = [];
    private readonly Dictionary<ItemGroup, List<int>> _itemGroups = [];
    private readonly IPlayerInventory _inventory;
    private readonly IItemStackFactory _itemStackFactory;
    private readonly IProcessActionService _processActionService;
    private bool _buttonsEnabled;

    public Craft(
        ICraftRecipeFactory recipeFactory, IPlayerInventory inventory, IItemStackFactory itemStackFactory,
        IProcessActionService processActionService)
    {
        _inventory = inventory;
        _itemStackFactory = itemStackFactory;
        _processActionService = processActionService;
        recipeFactory.CreateRecipes(_inventoryRecipes, _workbenchRecipes, _ingredients, _itemGroups);
    }

    public bool CraftEnabled
    {
        // The setter stores only the flag, while the getter also asks for a recipe that can be
        // made, so it may read false just after being set to true.
        get => _buttonsEnabled && SelectedRecipe.CanBeCrafted;
        set
        {
            if (_buttonsEnabled == value)
                return;
            _buttonsEnabled = value;
            Publish<CraftButtonsUpdatedSignal>();
        }
    }

    public string MaxAmountResult => $"{GetMaxAmountAvailableToCraft(SelectedRecipe.Id)}";
    public Vector3i? OpenedBlockPosition { get; set; }
    public CraftCategory SelectedCategory { get; private set; }
    public SelectedRecipe SelectedRecipe { get; private set; } = SelectedRecipe.Empty;
    public IReadOnlyList<CraftListItemViewModel> RecipesListItems => _recipesListItems;

    /// <summary>
    /// A new position changes the set at once, but the rows are rebuilt only by SelectCategory,
    /// which therefore has to follow.
    /// </summary>
    private Dictionary<CraftCategory, OrderedDictionary<int, ItemStack>> AllRecipes =>
        OpenedBlockPosition == null ? _inventoryRecipes : _workbenchRecipes;

    private OrderedDictionary<int, ItemStack> ActualRecipes => AllRecipes[SelectedCategory];

    public bool IsCategoryEmpty(CraftCategory category) => AllRecipes[category].Count == 0;

    public void TryCraft(bool isBulk)
    {
        if (!SelectedRecipe.CanBeCrafted)
            return;
        // Switched off before the request goes out, so that an answer, however quick, has the last
        // word on the flag.
        CraftEnabled = false;
        _processActionService.CraftItemAction(SelectedRecipe.Id, isBulk);
    }

    public void ProcessCraftingSucceeded()
    {
        // The counts are refreshed while the buttons are still off, so they come back on only if
        // the recipe can be made again.
        UpdateAbilityToCraft();
        CraftEnabled = true;
    }

    public void ProcessCraftingFailed() => CraftEnabled = true;

    /// <summary>
    /// An id without ingredients on record, such as that of the empty recipe, gives false.
    /// </summary>
    private bool CanBeCrafted(int id) => _ingredients.TryGetValue(id, out var ingredients)
        && ingredients.TrueForAll(ingredient => CountOf(ingredient) >= ingredient.Size);

    /// <summary>
    /// The scarcest ingredient sets the limit. Division drops the part of a craft that can't be
    /// finished: with 10 held, 3 needed and 4 made each time, 10 / 3 * 4 gives 12 items. An unknown
    /// id, as when nothing is selected, gives 0.
    /// </summary>
    private int GetMaxAmountAvailableToCraft(int id)
    {
        if (!ActualRecipes.TryGetValue(id, out var result) || !_ingredients.TryGetValue(id, out var ingredients))
            return 0;
        var amount = int.MaxValue;
        foreach (var ingredient in ingredients)
            amount = Math.Min(amount, CountOf(ingredient, result) / ingredient.Size * result.StackSize);
        return amount;
    }

    /// <param name="result">Doesn't count as its own ingredient.</param>
    private int CountOf(pItemStack ingredient, ItemStack? result = null) => _inventory.GetMainInventoryItemCount(
        (short)ingredient.Item.Type, (short)ingredient.Item.Metadata, ingredient.Item.HasMetadata, result,
        ingredient.Item.HasRgb ? ingredient.Item.Rgb : null);

    /// <summary>
    /// Counts for a stack that the factory has built, as shown beside the ingredients. It passes
    /// null for the result, so nothing is left out of the count.
    /// </summary>
    private int CountOf(ItemStack ingredient) => _inventory.GetMainInventoryItemCount(
        ingredient.Item.Id, ingredient.Metadata, ingredient.MapItem.HasMetadata, null, ingredient.RGB);
}
