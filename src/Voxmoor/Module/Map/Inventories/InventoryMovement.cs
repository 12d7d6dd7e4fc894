using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Module.Map.Inventories;

/// <summary>One end of a move between slots.</summary>
/// <param name="Position">Where the slot is on the screen.</param>
/// <param name="Stack">As much of the slot's content as moves.</param>
public readonly record struct InventoryMovement(int Slot, IInventory? Inventory, Vector3 Position, ItemStack Stack)
{
    public InventoryMovement(int slot, IInventory? inventory, int stackSize, Vector3 position)
        : this(slot, inventory, position, inventory?[slot].WithSize(stackSize) ?? ItemStack.Empty)
    {
    }

    /// <summary>To be asked of the target.</summary>
    public bool IsValid(InventoryMovement source) => !IsInvalid(source);

    /// <summary>There is nothing to move, or no way to move it.</summary>
    public bool IsInvalid(InventoryMovement source) =>
        Inventory == null || source.Inventory == null
        || (Stack.IsEmpty && source.Stack.IsEmpty)
        || (Stack.IsItemEqual(source.Stack, true) && Stack.IsFull && source.Stack.IsFull)
        || (Slot == source.Slot && ReferenceEquals(Inventory, source.Inventory));

    public InventoryMovement WithSize(int movementSize) => new(Slot, Inventory, movementSize, Position);
}
