/*
 * Builds item stacks from loose values or from protocol messages, so that callers depend on no
 * static method.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Map.Item;

public interface IItemStackFactory
{
    ItemStack CreateItemStack(
        int itemId, byte stackSize, int? itemDamage = null, int? rgb = null, byte[]? enchantments = null,
        int? repairCost = null);

    ItemStack CreateItemStack(pItemStack pItemStack);

    ItemStack CreateItemStack(pItem item);
}
