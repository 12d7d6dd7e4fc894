/*
 * Adds the rules for worn armor to the general inventory palette. Armor slots count as restricted
 * slots, and the overrides decide which stacks may enter them, how many items move at once and
 * which signal tells of a changed slot.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Module.Map.Armor.Model;

public interface IArmor : IInventoryPalette
{
    /// <summary>Shield, helmet, chest plate, leggings, boots.</summary>
    IEnumerable<InventorySlot> ArmorSlots { get; }
}

/// <summary>What the player wears. Each slot takes one piece of its kind.</summary>
public sealed class Armor(IProcessActionService processActionService) : InventoryPalette(processActionService), IArmor
{
    /// <summary>
    /// Relies on the armor slots coming after the main inventory in Slots.
    /// </summary>
    public IEnumerable<InventorySlot> ArmorSlots => Slots.Skip(PlayerInventory.MainInventorySize);

    public override bool IsRestrictedSlot(InventorySlot? slot) => slot is { InventoryType: InventoryType.Player } && PlayerInventory.IsArmorSlot(slot.Index);

    /// <summary>
    /// An empty stack fits each armor slot; any other must hold armor whose type matches that of
    /// the slot.
    /// </summary>
    protected override bool CanItemStackMoveToRestrictedSlot(ItemStack stack, int slotIndex) =>
        stack.IsEmpty || stack.Item is IItemArmor armor && armor.ArmorSlotType == PlayerInventory.ToArmorSlot(slotIndex).ToArmorType();

    /// <summary>
    /// One item moves whether the armor slot is the source or the target.
    /// </summary>
    protected override int CalcMoveItemsCount() => IsRestrictedSlot(SourceSlot) || IsRestrictedSlot(TargetSlot) ? 1 : base.CalcMoveItemsCount();

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<Armor>(slot));
}
