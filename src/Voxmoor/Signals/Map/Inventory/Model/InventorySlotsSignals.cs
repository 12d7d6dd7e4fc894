using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Item;
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Inventory.Model;

/// <summary>All slots were filled or emptied.</summary>
public sealed record InventoryUpdatedSignal(IInventory Inventory) : IModelUpdatedSignal, IOptionalSignal;

public sealed record InventorySlotUpdatedSignal(IInventory Inventory, int Slot) : IModelUpdatedSignal, IOptionalSignal;

/// <summary>A stack moves from slot to slot, to be shown as a flight between the positions.</summary>
public sealed record InventoryMovementSignal(
    ItemStack Source, ItemStack Target, Vector3 SourcePosition, Vector3 TargetPosition) : IModelUpdatedSignal;

public sealed record InventoryItemStackDropped(ItemStack Stack) : IModelUpdatedSignal;

public sealed record InventoryItemStackRemoved(ItemStack Stack) : IModelUpdatedSignal;

public sealed record MyInventorySlotUpdatedSignal(int Slot, ItemStack ItemStack) : IModelUpdatedSignal;
