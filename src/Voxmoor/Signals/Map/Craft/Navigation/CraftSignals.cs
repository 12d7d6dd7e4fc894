using Zorv.Signal;

namespace Voxmoor.Signals.Map.Craft.Navigation;

/// <summary>Crafts at a table, or without a position from the inventory.</summary>
public sealed record ShowCraftingWindowSignal(Vector3i? Position) : INavigationSignal;
