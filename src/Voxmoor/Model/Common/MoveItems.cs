namespace Voxmoor.Model.Common;

/// <summary>From where to where items move. Slot −1 is none.</summary>
public readonly record struct MoveItems(InventoryType From, int SourceSlot, InventoryType To, int TargetSlot)
{
    /// <summary>A whole inventory moves, for instance when a chest is emptied or an inventory sorted.</summary>
    public bool IsBulk => SourceSlot == -1 && TargetSlot == -1;
}
