/*
 * Models an open furnace: slot rules, the progress of its two timers and a text on what the
 * ingredient becomes. The constructor builds a map from ingredients to text keys out of the
 * server's recipes, and that map decides both which items the ingredient slot takes and which text
 * is shown. Timers come from the last record and are measured against the current tick.
 */
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;

namespace Voxmoor.Model.Map.Block.Entities;

public class Furnace : BlockEntity<pFurnace>, IFurnace
{
    private const string DescriptionPrefix = "FurnaceRecipe";
    private const string Sheet = "Recipes";
    private const int IngredientSlot = 0;
    private const int FuelSlot = 1;
    private const int ResultSlot = 2;

    private readonly IToolsService _toolsService;

    /// <summary>The key of the text for each ingredient.</summary>
    private readonly Dictionary<MapItem, string> _recipeDescription;

    public Furnace(IToolsService toolsService, IProcessActionService actionService, EntityInventory inventory)
        : base(actionService, inventory, record => record.Furnace)
    {
        _toolsService = toolsService;
        // Filled before the constraints are handed over, because the ingredient predicate reads
        // it. No recipes at all count as an empty list.
        _recipeDescription = DescribeRecipes(toolsService.SetupProtocolSettings.FurnaceRecipes ?? []);
        // The result slot accepts only an empty stack, so items can be taken from it but not put
        // in.
        inventory.SetConstraints(new Dictionary<int, Predicate<ItemStack>>
        {
            [IngredientSlot] = stack => TryGetRecipeDescription(stack, out _),
            [FuelSlot] = stack => stack.Item.FuelTime > 0,
            [ResultSlot] = stack => stack.IsEmpty,
        });
    }

    public override bool IsMyBlock(short blockId) => blockId is BlockFactory.FurnaceId or BlockFactory.FurnaceActiveId;

    public virtual bool HasTimers() => PEntity is { BurningTimer: not null, CookingTimer: not null };

    public virtual float GetCookingProgress() => Progress(PEntity?.CookingTimer);

    public virtual float GetBurningProgress() => Progress(PEntity?.BurningTimer);

    /// <summary>
    /// The slot is read only once the inventory is inited. The map holds keys, not texts, so the
    /// text is looked up at each call.
    /// </summary>
    public virtual string GetRecipeDescription() =>
        Inventory.IsInited && TryGetRecipeDescription(Inventory[IngredientSlot], out var key) ? LanguageWrapper.Get(key, Sheet) : "";

    /// <summary>
    /// Colour is taken off the item before the search. When it returns false, key is null in spite
    /// of its type.
    /// </summary>
    public bool TryGetRecipeDescription(ItemStack ingredient, out string key) =>
        _recipeDescription.TryGetValue(ingredient.MapItem.WithoutColor(), out key!);

    private float Progress(pTimer? timer) => timer == null ? 0 : timer.GetProgress(_toolsService.TimeController.Ticks);

    private Dictionary<MapItem, string> DescribeRecipes(IReadOnlyList<pFurnaceRecipe> recipes)
    {
        var descriptions = new Dictionary<MapItem, string>();
        foreach (var recipe in recipes)
        {
            var (ingredient, result) = (ItemStack.Of(recipe.Ingredient), ItemStack.Of(recipe.Result));
            // Built from the result alone: a result with id 20 gives FurnaceRecipe_20, shared by
            // all recipes that yield it.
            var key = $"{DescriptionPrefix}_{result.Item.Id}";
            // A recipe without a text is left out, and so its ingredient isn't accepted by the
            // slot either. TryAdd keeps the first of two recipes with the same ingredient.
            if (ingredient.IsSupported() && result.IsSupported() && LanguageWrapper.TryGet(out _, key, Sheet, true))
                descriptions.TryAdd(ingredient.MapItem, key);
        }

        // Skipped and repeated recipes both lower the count: 10 recipes with one repeat and one
        // missing text leave 8. This is only logged; the furnace works with the rest.
        if (descriptions.Count != recipes.Count)
            Log.Error($"Furnace recipes mapping size miss-match. Server amount:{recipes.Count} clientAmount:{descriptions.Count}");
        return descriptions;
    }
}
