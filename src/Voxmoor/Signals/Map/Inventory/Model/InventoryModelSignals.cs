using Zorv.Signal;

namespace Voxmoor.Signals.Map.Inventory.Model;

public sealed record HotbarSlotSelectedSignal(int Index) : IModelUpdatedSignal;

/// <summary>Armour slots included.</summary>
public sealed record MyInventorySizeUpdatedSignal(int Size) : IModelUpdatedSignal;
