using Voxmoor.Model.Core;
using Zorv.Signal;

namespace Voxmoor.Module.Map.Inventory.Model;

/// <summary>A move was asked for; the slots are copies of that moment.</summary>
public sealed record InventoryItemMoved(InventorySlot Source, InventorySlot Target) : IModelUpdatedSignal;

/// <summary>A selected trash button destroys the next slot that is touched.</summary>
public sealed record TrashButtonUpdatedSignal(bool Selected, InventoryType InventoryType) : IModelUpdatedSignal;

public sealed record PaletteBlockEntityUpdatedSignal : IModelUpdatedSignal;

public sealed record CatalogUpdatedSignal : IModelUpdatedSignal;

public sealed record PrivateChestButtonsUpdatedSignal : IModelUpdatedSignal;
