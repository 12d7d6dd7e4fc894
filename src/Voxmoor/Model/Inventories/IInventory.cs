using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Inventories;

namespace Voxmoor.Model.Inventories;

/// <summary>The client's copy of slots that belong to the server.</summary>
public interface IInventory
{
    /// <summary>The server has sent its slots.</summary>
    bool IsInited { get; }

    int Size { get; }

    InventoryType Type { get; }

    ItemStack this[int index] { get; }

    /// <summary>Works out what a drag from one slot to another would move, if the slots allow it.</summary>
    bool ValidateMovement(
        ref InventoryMovement source, ref InventoryMovement target, out InventoryMovement validSrc,
        out InventoryMovement validTarget);
}
