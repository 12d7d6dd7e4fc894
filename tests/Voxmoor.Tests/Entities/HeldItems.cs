using Voxmoor.Model.Map.Item;

namespace Voxmoor.Tests.Entities;

/// <summary>Items to hold. All kinds stand in one table for the whole run, so each is made only once.</summary>
internal static class HeldItems
{
    public static ItemStack Stack(short id, int metadata = 0, byte size = 1) => new(Get(id), size, metadata, null, null, null);

    public static ItemStack Food(short id, byte maxStackSize, byte size)
    {
        var item = Get(id);
        (item.IsFood, item.MaxStackSize) = (true, maxStackSize);
        return new ItemStack(item, size, 0, null, null, null);
    }

    public static Item Get(short id, Func<Item>? make = null) => Item.GetById(id) ?? make?.Invoke() ?? new Item(id);
}
