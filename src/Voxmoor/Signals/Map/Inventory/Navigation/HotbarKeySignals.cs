using Zorv.Signal;

namespace Voxmoor.Signals.Map.Inventory.Navigation;

/// <summary>A key asks for a place of the hotbar, counted from 0.</summary>
public sealed record SelectHotbarSlotSignal(int Index) : ICommandSignal, IOptionalSignal;

/// <summary>A key asks to drop what is in hand.</summary>
public sealed record DropHandItemSignal : ICommandSignal, IOptionalSignal;
