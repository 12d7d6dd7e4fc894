/*
 * Builds and edits the rows of the recipe list and keeps the selected recipe in step with them.
 * SelectCategory builds the rows anew, SelectListItem opens or closes a group or selects a recipe,
 * and UpdateAbilityToCraft refreshes the rows in place. Rows are immutable records in one shared
 * list, so a change means putting a new record at the same index. Each path ends in a
 * CraftViewUpdatedSignal, which is soft when no row has come or gone.
 */
using Voxmoor.Module.Map.Craft.View;
using static Voxmoor.Module.Map.Craft.View.CraftListItemType;

namespace Voxmoor.Module.Map.Craft.Model;

// The list: what can be made comes first, and items of one kind lie under one head.
public partial class Craft
{
    private readonly List<CraftListItemViewModel> _recipesListItems = [];

    public void SelectCategory(CraftCategory category)
    {
        SelectedCategory = category;
        CreateRecipesList();
        // The empty recipe's id, int.MinValue, stands for no row, so this only clears the
        // selection and publishes the full update.
        SelectListItem(SelectedRecipe.Empty.Id);
    }

    public void SelectListItem(int id)
    {
        for (var i = 0; i < _recipesListItems.Count; i++)
            _recipesListItems[i] = _recipesListItems[i] with { Selected = false };
        // Stays empty when a group head is clicked or the id is not found; SelectRecipe fills it
        // again for a recipe row.
        SelectedRecipe = SelectedRecipe.Empty;

        var index = _recipesListItems.FindIndex(item => item.Id == id);
        if (index >= 0)
        {
            switch (_recipesListItems[index].Type)
            {
                case ExpandedGroup:
                    MinimizeGroup(index);
                    break;
                case MinimizedGroup:
                    ExpandGroup(index);
                    break;
                default:
                    SelectRecipe(index);
                    Publish(new CraftViewUpdatedSignal(SoftUpdate: true));
                    return;
            }
        }

        Publish(new CraftViewUpdatedSignal(SoftUpdate: false));
    }

    private void CreateRecipesList()
    {
        _recipesListItems.Clear();
        var recipes = ActualRecipes.Keys.ToArray();
        var entries = Arrange(recipes, id => HasNeighbours(id) ? SubItem : Simple);
        // Folds each group into one head at the place of its first entry. Arrange puts craftable
        // recipes first, so the head is marked craftable if any recipe of its group is. The head's
        // id is negated: recipe 12 gives head -12, which can't be mixed up with the recipe's own
        // row.
        var done = new HashSet<ItemGroup>();
        foreach (var entry in entries)
        {
            if (entry.Type == Simple)
                _recipesListItems.Add(entry);
            else if (done.Add(entry.Group))
                _recipesListItems.Add(entry with { Id = -entry.Id, Type = MinimizedGroup });
        }
    }

    /// <summary>What can be made goes to the front, the last first.</summary>
    private List<CraftListItemViewModel> Arrange(IEnumerable<int> recipes, Func<int, CraftListItemType> type)
    {
        var entries = new List<CraftListItemViewModel>();
        foreach (var id in recipes)
        {
            var entry = new CraftListItemViewModel(id, ActualRecipes[id], CanBeCrafted(id), false, type(id));
            // Ids 1, 2, 3, 4 with 2 and 4 craftable come out as 4, 2, 1, 3: inserting at 0 turns
            // the craftable ones round, while the others keep their order.
            entries.Insert(entry.CanBeCrafted ? 0 : entries.Count, entry);
        }

        return entries;
    }

    /// <summary>
    /// Looks for a second recipe without counting them all. Only recipes in the current category
    /// and set count, so a group with one of them there gives a simple row.
    /// </summary>
    private bool HasNeighbours(int id) => RecipesOf(ActualRecipes[id].Item.ItemGroup).Skip(1).Any();

    private IEnumerable<int> RecipesOf(ItemGroup group) => _itemGroups[group].Where(ActualRecipes.ContainsKey);

    private void MinimizeGroup(int index)
    {
        var head = _recipesListItems[index] = _recipesListItems[index] with { Type = MinimizedGroup, Selected = true };
        _recipesListItems.RemoveAll(item => item.Type == SubItem && item.Group == head.Group);
    }

    private void ExpandGroup(int index)
    {
        var head = _recipesListItems[index];
        var entries = Arrange(RecipesOf(head.Group), _ => SubItem);
        // The first entry answers for the whole group, because Arrange puts craftable recipes
        // first. Heads are built only for groups of two or more recipes.
        _recipesListItems[index] = head with { Type = ExpandedGroup, Selected = true, CanBeCrafted = entries[0].CanBeCrafted };
        _recipesListItems.InsertRange(index + 1, entries);
    }

    private void SelectRecipe(int index)
    {
        var entry = _recipesListItems[index];
        if (!_ingredients.TryGetValue(entry.Id, out var ingredients))
            return;
        var stacks = ingredients.Select(_itemStackFactory.CreateItemStack).ToArray();
        // The available amounts are counted from the same stacks in the same order, because the
        // view pairs the two arrays by index.
        SelectedRecipe = new SelectedRecipe(
            entry.Id, entry.CanBeCrafted, entry.Result, stacks, [.. stacks.Select(CountOf)],
            LangResources.Get(CraftRecipeFactory.KeyOf(entry.Result), "Recipes"));
        _recipesListItems[index] = entry with { Selected = true };
    }

    /// <summary>The player has more or less than before. The order stays, so that nothing jumps under the finger.</summary>
    private void UpdateAbilityToCraft()
    {
        for (var i = 0; i < _recipesListItems.Count; i++)
        {
            var entry = _recipesListItems[i];
            // A head's negated id isn't a key in the ingredients, so a group is judged by its
            // recipes, and one that can be made is enough.
            var canBeCrafted = entry.IsGroup ? RecipesOf(entry.Group).Any(CanBeCrafted) : CanBeCrafted(entry.Id);
            _recipesListItems[i] = entry with { CanBeCrafted = canBeCrafted };
            if (entry.Id == SelectedRecipe.Id)
            {
                SelectedRecipe = SelectedRecipe with
                {
                    CanBeCrafted = canBeCrafted,
                    AvailableIngredients = [.. SelectedRecipe.Ingredients.Select(CountOf)],
                };
            }
        }

        Publish(new CraftViewUpdatedSignal(SoftUpdate: true));
    }
}
