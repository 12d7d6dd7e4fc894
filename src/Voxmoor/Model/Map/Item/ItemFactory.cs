using Voxmoor.Data;
using Voxmoor.Data.Items;

namespace Voxmoor.Model.Map.Item;

/// <remarks>Inherits the numbers of all blocks and items, so that they can be written as its constants.</remarks>
public partial class ItemFactory : Ids, IItemFactory
{
    /// <summary>Gives a new kind what the shared table says about it.</summary>
    private static Item Complete(Item item)
    {
        var kind = ItemKinds.Find(item.Id)!;
        item.KeyName = kind.Key ?? "";
        item.TextureName = kind.Picture ?? "";
        item.IsFood = kind.FoodPoints > 0;
        item.DontAddToPalette = kind.IsHidden;
        return item.MaxStack(kind.StackLimit).SetFuelTime(kind.FuelTime).SetItemCategory(kind.Group)
            .SetInventoryItemGroup(kind.Section).SetPotionIngredient(kind.IsPotionIngredient);
    }
}
