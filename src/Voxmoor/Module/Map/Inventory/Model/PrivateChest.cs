/*
 * Keeps the slots of the player's private chest and picks the two shop offers for enlarging it.
 * Update changes single slots, and ClearBlockSlots is overridden to do nothing, so a call of it
 * leaves them in place. The offers are worked out from the number of slots held, so
 * UpdateBuySlotsButtons has to run again once that number changes; Reinitialize does it by itself.
 */
using Voxmoor.Data;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Module.Map.Inventory.Model;

public interface IPrivateChest : IDoublePalettes
{
    /// <summary>The offer for all slots that can still be had.</summary>
    ShopItem? BuyAllSlotsButtonModel { get; }

    /// <summary>The smallest offer.</summary>
    ShopItem? BuySlotsButtonModel { get; }

    bool IsBonusIconShouldBeEnabled { get; }

    void Update(int slot, pItemStack stack);

    void UpdateBuySlotsButtons();
}

/// <summary>The player's own chest, the same in all blocks of its kind. It can be enlarged for money.</summary>
public sealed class PrivateChest : DoublePalettes, IPrivateChest
{
    /// <summary>The first purchase brings some slots for nothing.</summary>
    public const int BonusSlots = 3;
    private const int DefaultInventorySize = Limits.FreePrivateChestSlots;

    public PrivateChest(IProcessActionService processActionService, IItemStackFactory itemStackFactory)
        : base(processActionService, itemStackFactory) => BlockId = Ids.EnderChestId;

    public ShopItem? BuyAllSlotsButtonModel { get; private set; }
    public ShopItem? BuySlotsButtonModel { get; private set; }
    /// <summary>
    /// Compares exact counts, so it turns false as soon as one slot is added to the free ones.
    /// </summary>
    public bool IsBonusIconShouldBeEnabled => BlockSlots.Count == DefaultInventorySize;
    public override InventoryType InventoryType => InventoryType.Private;

    public override void Reinitialize(short blockId)
    {
        base.Reinitialize(blockId);
        UpdateBuySlotsButtons();
    }

    public void Update(int slot, pItemStack stack) => UpdateBlockSlot(slot, stack, OnSlotUpdated);

    public void UpdateBuySlotsButtons()
    {
        // Without a shop the array is empty, and DefaultIfEmpty then makes max and min 0, where
        // Max and Min over nothing would throw.
        var offers = SharedLoggedInContext.Instance.ServicesShop?.GetPrivateChestSlots().ToArray() ?? [];
        var max = offers.Select(static offer => offer.Quantity).DefaultIfEmpty().Max();
        var min = offers.Select(static offer => offer.Quantity).DefaultIfEmpty().Min();
        // Slots beyond the free ones count as bought. If the largest offer is 27 and 9 are bought,
        // 18 remain.
        var remaining = max - BlockSlots.Count + DefaultInventorySize;
        (BuyAllSlotsButtonModel, BuySlotsButtonModel) = (null, null);
        // With nothing left to buy both offers stay null.
        if (remaining > 0)
        {
            // Only an exact quantity matches. If the smallest offer is 9, the chest looks for 12
            // while the bonus holds and for 9 afterwards; no match leaves null.
            var wanted = min + (IsBonusIconShouldBeEnabled ? BonusSlots : 0);
            BuySlotsButtonModel = offers.FirstOrDefault(offer => offer.Quantity == wanted);
            BuyAllSlotsButtonModel = offers.FirstOrDefault(offer => offer.Quantity == remaining);
        }

        Publish(new PrivateChestButtonsUpdatedSignal());
    }

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<PrivateChest>(slot));

    /// <summary>They come with the player's data, not with the window.</summary>
    protected override void ClearBlockSlots()
    {
    }
}
