using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Core;

/// <summary>A slot of an item window.</summary>
public class InventorySlot(int index, InventoryType inventoryType)
{
    public const int NoParent = int.MinValue;

    public InventoryType InventoryType { get; } = inventoryType;
    public int Index { get; } = index;

    /// <summary>The slot that the item comes from, where a window only borrows it.</summary>
    public int ParentSlotIndex { get; set; } = NoParent;

    /// <summary>Its item is lent to the window, or of no use there.</summary>
    public bool IsShaded { get; set; }

    public ItemStack ItemStack { get; set; } = ItemStack.Empty;

    /// <summary>About to be moved.</summary>
    public bool Selected { get; set; }

    /// <summary>The part of the stack that is chosen; 0 for all of it.</summary>
    public float Progress { get; set; }

    /// <summary>Whole items only. A share that stands for a whole number of them may lie a hair below it.</summary>
    public int SelectedStackSize => (int)((MathU.Approximately(Progress, 0, MathU.Epsilon) ? 1 : Progress + MathU.Epsilon) * ItemStack.StackSize);

    public void Reinitialize(ItemStack itemStack, bool resetParent)
    {
        ItemStack = itemStack;
        Selected = false;
        Progress = 0;
        if (resetParent)
            ParentSlotIndex = NoParent;
    }

    public InventorySlot Clone() => new(Index, InventoryType)
    {
        ItemStack = ItemStack.Clone(),
        ParentSlotIndex = ParentSlotIndex,
        Selected = Selected,
        IsShaded = IsShaded,
        Progress = Progress,
    };

    public override bool Equals(object? obj) => ReferenceEquals(this, obj)
        || (obj is InventorySlot other && Index == other.Index && InventoryType == other.InventoryType
            && ItemStack.Equals(other.ItemStack));

    public override int GetHashCode() => HashCode.Combine(Index, InventoryType);
}
