using Voxmoor.Enums.View;
using Zorv.Signal;

namespace Voxmoor.Signals.Map.Armor.Navigation;

/// <summary>Opens the player's armour, or that of the mount.</summary>
public sealed record ShowArmorViewSignal(SurvivalInventoryArmorButtonType ButtonType) : INavigationSignal;
