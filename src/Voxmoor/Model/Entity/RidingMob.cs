/*
 * Keeps the inventory of a mob that can be ridden and picks the interaction that fits the held
 * item. Subclasses supply the array, whose first slot decides Saddled. GetInteractionType goes
 * from the passenger over the owner's tools to food and then to riding; CanTameUsingItem and
 * CanBreedUsingItem together decide what is food.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

/// <summary>Carries a player once it has a saddle.</summary>
public abstract class RidingMob(IMap map) : TamableMobEntity(map), IRidingMob
{
    public const int SaddleSlotIndex = 0;
    public const int InventorySize = 2;
    public const float OffsetEpsilon = 0.0001f;

    public bool HasPassenger { get; set; }
    public abstract ItemStack[] Inventory { get; }
    public bool Saddled => !Inventory[SaddleSlotIndex].IsEmpty;
    public virtual MobSpecificAudioType FootstepsSound => MobSpecificAudioType.EquineFootsteps;
    public virtual bool HasChest => false;
    public Vector3 MountedOffset => new(0, BodySizes.SeatOf(Height) + OffsetEpsilon, 0);

    public void ClearInventory() => Array.Fill(Inventory, ItemStack.Empty);

    public bool UpdateInventory(int slot, ItemStack itemStack)
    {
        // True means that the slot has changed; a slot outside the array or an equal stack gives
        // false. Sizes are compared apart from the item, so going from 3 to 4 of the same item is
        // a change.
        if (!Inventory.InBounds(slot))
            return false;
        var old = Inventory[slot];
        if (old.IsItemEqual(itemStack, true) && old.StackSize == itemStack.StackSize)
            return false;
        Inventory[slot] = itemStack;
        return true;
    }

    /// <summary>
    /// Hay bales are left to CanTameUsingItem, so the two never accept the same item.
    /// </summary>
    public override bool CanBreedUsingItem(short itemId) => IsHungry && TamingState is TamingState.TamedByMe or TamingState.Wild
        && Diets.Equine.Contains(itemId) && itemId != BlockFactory.HayBale;

    /// <summary>
    /// Holds only for a hungry mob that is already the player's. A wild one isn't tamed by an item
    /// here; it answers Mount below.
    /// </summary>
    public override bool CanTameUsingItem(short itemId) =>
        IsHungry && TamingState == TamingState.TamedByMe && itemId == BlockFactory.HayBale;

    public override EntityInteractionType GetInteractionType(ItemStack itemStack)
    {
        if (HasPassenger)
            return EntityInteractionType.None;
        var itemId = itemStack.Item.Id;
        if (TamingState == TamingState.TamedByMe)
        {
            // These items go before food and riding. A saddle for a mob that has one matches no
            // case and goes on to the checks below.
            switch (itemId)
            {
                case BlockFactory.NameTagId:
                    return EntityInteractionType.Name;
                case BlockFactory.LeadItemId:
                    return FollowOwner ? EntityInteractionType.Stand : EntityInteractionType.Follow;
                case BlockFactory.SaddleId when !Saddled:
                    return EntityInteractionType.Saddle;
            }
        }

        if (CanTameUsingItem(itemId) || CanBreedUsingItem(itemId))
            return EntityInteractionType.Feed;
        return TamingState switch
        {
            TamingState.Wild => EntityInteractionType.Mount,
            TamingState.TamedByMe => EntityInteractionType.Ride,
            _ => EntityInteractionType.None,
        };
    }

    protected static ItemStack[] CreateInventory(int size) => Enumerable.Repeat(ItemStack.Empty, size).ToArray();
}
