/*
 * Asks for the player's inventory or status effects, and reports a change in the inventory of a
 * ridden mob.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Inventory.Navigation;

public sealed record RidingMobInventoryUpdatedSignal : INavigationSignal, IOptionalSignal;

public sealed record ShowPlayerInventoryViewSignal : INavigationSignal;

public sealed record ShowStatusEffectsViewSignal : INavigationSignal;
