using Voxmoor.Model.Map.Item;

namespace Voxmoor.Module.Map.Craft.View;

/// <summary>A row of the recipe list.</summary>
/// <param name="Id">The recipe; negated for the head of a group.</param>
public sealed record CraftListItemViewModel(int Id, ItemStack Result, bool CanBeCrafted, bool Selected, CraftListItemType Type)
{
    public ItemGroup Group => Result.Item.ItemGroup;

    public bool IsGroup => Type is CraftListItemType.MinimizedGroup or CraftListItemType.ExpandedGroup;

    public string Name
    {
        get
        {
            if (!IsGroup)
                return Result.ItemName;
            LangResources.TryGet(out var name, Group.ToString(), "Recipes", logErrorWhenMissing: true);
            return name;
        }
    }
}
