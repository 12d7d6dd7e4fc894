using Zorv.Signal;

namespace Voxmoor.Signals.Map.Repair.Navigation;

/// <summary>Repairs at an anvil, or without a position from the inventory.</summary>
public sealed record ShowRepairViewSignal(Vector3i? BlockPosition) : INavigationSignal;
