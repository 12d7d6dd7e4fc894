using Voxmoor.Model.Core;
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Item;
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Inventory.Model;

public sealed record HotbarSlotSelectedSignal(int Index) : IModelUpdatedSignal;

public sealed record InventoryItemStackDropped(ItemStack Stack) : IModelUpdatedSignal;

public sealed record InventoryItemStackRemoved(ItemStack Stack) : IModelUpdatedSignal;

public sealed record InventorySlotUpdatedSignal(IInventory Inventory, int Slot) : IModelUpdatedSignal, IOptionalSignal;

/// <summary>All slots of the inventory were replaced or emptied.</summary>
public sealed record InventoryUpdatedSignal(IInventory Inventory) : IModelUpdatedSignal, IOptionalSignal;

/// <summary>Items are about to change places: their pictures fly from slot to slot.</summary>
public sealed record InventoryMovementSignal(
    ItemStack Source, ItemStack Target, Vector3 SourcePosition, Vector3 TargetPosition) : IModelUpdatedSignal;

/// <summary>Armour slots included.</summary>
public sealed record MyInventorySizeUpdatedSignal(int Size) : IModelUpdatedSignal;

public sealed record MyInventorySlotUpdatedSignal(int Slot, ItemStack ItemStack) : IModelUpdatedSignal;

/// <summary>One slot of a window's model has changed.</summary>
/// <typeparam name="T">The model: every window hears only its own.</typeparam>
public sealed record SlotUpdatedSignal<T>(InventorySlot Slot) : IModelUpdatedSignal, IOptionalSignal;
