using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Network;

namespace Voxmoor.Module.Map.Inventory.Model;

/// <summary>
/// A window that only borrows. Its own slots hold copies, each of which knows the player's slot that lends it: the things stay there, and
/// that slot is dark until the copy is given back.
/// </summary>
public abstract class BorrowingPalette(IProcessActionService processActionService) : InventoryPalette(processActionService)
{
    /// <summary>The window's own slots.</summary>
    protected abstract InventorySlot[] Copies { get; }

    public override void Clear()
    {
        GiveBackAll();
        base.Clear();
    }

    protected bool IsLent(int slot) => Copies.Any(copy => copy.ParentSlotIndex == slot);

    protected override bool IsShaded(InventorySlot slot) => !slot.ItemStack.IsEmpty && IsLent(slot.Index);

    protected override void SendMoveItemStackAction(MoveItemsStack move)
    {
        switch (move.From, move.To)
        {
            case (InventoryType.Player, InventoryType.Player):
                base.SendMoveItemStackAction(move);
                break;
            case (InventoryType.Player, _):
                Borrow(Slots[move.SourceSlot], Copies[move.TargetSlot]);
                break;
            case (_, InventoryType.Player):
                Borrow(Slots[move.TargetSlot], Copies[move.SourceSlot]);
                break;
        }
    }

    /// <summary>What is lent already goes on to the new place. In the same place once more, it is given back.</summary>
    protected virtual void Borrow(InventorySlot slot, InventorySlot copy)
    {
        var stack = copy.ParentSlotIndex == slot.Index ? ItemStack.Empty : Selected(slot);
        copy.Reinitialize(stack, resetParent: true);
        foreach (var earlier in Copies.Where(other => other.ParentSlotIndex == slot.Index))
            ResetSlot(earlier, clearItemStack: true);
        if (!stack.IsEmpty)
            copy.ParentSlotIndex = slot.Index;
        slot.Selected = false;
        OnSlotUpdated(copy);
        OnSlotUpdated(slot);
        UpdateShadingStateForAllInventory();
    }

    protected virtual void GiveBackAll()
    {
        foreach (var copy in Copies)
            ResetSlot(copy, clearItemStack: true);
        UpdateShadingStateForAllInventory();
    }
}
