/*
 * Adds a chest to a mob that can be ridden: the item in slot 1 tells whether there is one, and
 * attaching it goes before the base's interactions.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

/// <summary>Slot 0 is for the saddle, 1 for the chest, and the rest lies in the chest.</summary>
public abstract class RidingMobWithChest(IMap map) : RidingMob(map)
{
    public const int ChestSlotIndex = 1;
    public const int InventoryWithChestSize = 17;

    /// <summary>
    /// Has its full length even without a chest: 2 slots for the equipment and 15 for the contents.
    /// </summary>
    public override ItemStack[] Inventory { get; } = CreateInventory(InventoryWithChestSize);

    public override bool HasChest => !Inventory[ChestSlotIndex].IsEmpty;

    public override EntityInteractionType GetInteractionType(ItemStack itemStack)
    {
        if (HasPassenger)
            return EntityInteractionType.None;
        // With a chest in place, another one is treated like other items by the base.
        return TamingState != TamingState.Wild && itemStack.Item.Id == BlockFactory.ChestId && !HasChest
            ? EntityInteractionType.AttachChest
            : base.GetInteractionType(itemStack);
    }
}
