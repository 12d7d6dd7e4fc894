using Voxmoor.Model.Core;
using Zorv.Signal;

namespace Voxmoor.Module.Map.Inventory.Model;

// The models are filled with the first news of the player, long before anybody opens their windows.

/// <summary>A move was asked for; the slots are copies of that moment.</summary>
public sealed record InventoryItemMoved(InventorySlot Source, InventorySlot Target) : IModelUpdatedSignal;

/// <summary>A selected trash button destroys the next slot that is touched.</summary>
public sealed record TrashButtonUpdatedSignal(bool Selected, InventoryType InventoryType) : IModelUpdatedSignal, IOptionalSignal;

public sealed record PaletteBlockEntityUpdatedSignal : IModelUpdatedSignal, IOptionalSignal;

public sealed record CatalogUpdatedSignal : IModelUpdatedSignal, IOptionalSignal;

public sealed record PrivateChestButtonsUpdatedSignal : IModelUpdatedSignal, IOptionalSignal;
