/*
 * Keeps the contents and the selection of the hotbar slots and announces changes as signals, so
 * that a view can redraw one slot at a time. SelectSlot moves the selection, while Update and
 * SetProgress change a single slot. An index outside the slots, or an empty slot given to
 * SetProgress or TryDrop, is ignored without a signal. Dropping is handed to the action service
 * and leaves the slot itself as it is.
 */
using Testables.Interface;
using Voxmoor.Data;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;
using Zorv.Model;
using Zorv.Signal;

namespace Voxmoor.Module.Map.HUD.Hotbar.Model;

public sealed record HotbarSlotUpdatedSignal(InventorySlot Slot) : IModelUpdatedSignal, IOptionalSignal;

public interface IHotbar : IReleasable
{
    bool IsInventoryButtonActive { get; set; }

    /// <summary>In hand.</summary>
    int SelectedSlot { get; }

    IReadOnlyList<InventorySlot> Slots { get; }

    void SelectSlot(int index);

    void SetProgress(InventorySlot slot, float progress);

    /// <summary>Throws the whole stack away.</summary>
    void TryDrop(InventorySlot slot);

    void Update(int slotIndex, ItemStack itemStack);
}

/// <summary>The first nine slots of the player's inventory, and which of them is in hand.</summary>
public sealed class Hotbar(IProcessActionService processActionService) : BaseModel, IHotbar
{
    public const int SlotsCount = Limits.HotbarSlots;

    private readonly InventorySlot[] _slots = [.. Enumerable.Range(0, SlotsCount).Select(static i => new InventorySlot(i, InventoryType.Player))];

    public bool IsInventoryButtonActive { get; set; }

    public int SelectedSlot { get; private set; }

    public IReadOnlyList<InventorySlot> Slots => _slots;

    public void SelectSlot(int index)
    {
        if (!_slots.InBounds(index))
            return;
        SelectedSlot = index;
        // Going from slot 2 to slot 5 sends two updates, one for each flag that flips. Selecting
        // the same slot again sends none, yet the selection signal below still goes out.
        foreach (var slot in _slots)
        {
            var selected = slot.Index == index;
            if (slot.Selected == selected)
                continue;
            slot.Selected = selected;
            Publish(new HotbarSlotUpdatedSignal(slot));
        }

        Publish(new HotbarSlotSelectedSignal(index));
    }

    public void Update(int slotIndex, ItemStack itemStack)
    {
        if (!_slots.InBounds(slotIndex))
            return;
        var slot = _slots[slotIndex];
        // Put back after Reinitialize, so that new content can't take the slot out of hand.
        var selected = slot.Selected;
        slot.Reinitialize(itemStack, true);
        slot.Selected = selected;
        Publish(new HotbarSlotUpdatedSignal(slot));
    }

    public void SetProgress(InventorySlot slot, float progress)
    {
        if (slot.ItemStack.IsEmpty)
            return;
        slot.Progress = progress;
        Publish(new HotbarSlotUpdatedSignal(slot));
    }

    public void TryDrop(InventorySlot slot)
    {
        if (slot.ItemStack.IsEmpty)
            return;
        // The slot still holds its stack here and afterwards; Update is what brings in other
        // content.
        Publish(new InventoryItemStackDropped(slot.ItemStack));
        processActionService.MoveInventoryItemsAction(new MoveItemsStack(InventoryType.Player, slot.Index, InventoryType.Drop, -1, slot.ItemStack));
    }

    public override void Dispose()
    {
        foreach (var slot in _slots)
        {
            // Unlike in Update, the selection isn't put back.
            slot.Reinitialize(slot.ItemStack, true);
            Publish(new HotbarSlotUpdatedSignal(slot));
        }

        base.Dispose();
    }

    public IList<IReleasable> Release()
    {
        Dispose();
        // The caller gets nothing further to release.
        return [];
    }
}
