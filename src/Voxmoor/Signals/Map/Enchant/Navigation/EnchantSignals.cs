/*
 * Opens the enchanting view for the table at the given block position.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Enchant.Navigation;

public sealed record ShowEnchantingTableViewSignal(Vector3i BlockPosition) : INavigationSignal;
