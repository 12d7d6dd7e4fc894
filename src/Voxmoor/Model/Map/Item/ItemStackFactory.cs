/*
 * Passes stack creation on to the static methods of ItemStack and keeps no state of its own, so
 * Release has nothing to hand back.
 */
using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Map.Item;

public class ItemStackFactory : IItemStackFactory, IReleasable
{
    public ItemStack CreateItemStack(
        int itemId, byte stackSize, int? itemDamage = null, int? rgb = null, byte[]? enchantments = null,
        int? repairCost = null) =>
        ItemStack.CreateItemStack(itemId, stackSize, itemDamage, rgb, enchantments, repairCost);

    /// <summary>
    /// A null message or one without an item gives ItemStack.Empty.
    /// </summary>
    public ItemStack CreateItemStack(pItemStack pItemStack) => ItemStack.Of(pItemStack);

    public ItemStack CreateItemStack(pItem item) => ItemStack.Of(item);

    public IList<IReleasable> Release() => [];
}
