/*
 * Translates the map's items and stacks into protocol records, leaving the actual filling to the
 * general methods of ProtoFactory.
 */
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf;

public static partial class ProtoFactory
{
    /// <summary>
    /// A MapItem's repair cost is passed as null and so stays unset, which a reader can tell from a
    /// cost of 0.
    /// </summary>
    public static pItem ToPItem(MapItem mapItem) =>
        NewPItem(mapItem.Item.Id, mapItem.Metadata, mapItem.RGB, mapItem.Enchantments, null);

    /// <summary>A stack that is used up becomes an empty one.</summary>
    public static pItemStack? CreatePItemStack(ItemStack? itemStack) =>
        itemStack == null ? null
        : itemStack.NeedToRemove ? CreatePItemStack(0, 0, 0, null, null, null)
        : CreatePItemStack(
            itemStack.Item.Id, itemStack.Metadata, itemStack.StackSize, itemStack.RGB, itemStack.Enchantments,
            itemStack.RepairCost);
}
