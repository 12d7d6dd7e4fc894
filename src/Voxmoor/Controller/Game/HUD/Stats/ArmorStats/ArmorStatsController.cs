/*
 * Shows armor in a bar that its base class doesn't open while the value is 0.
 */
using Voxmoor.View.Game.HUD.Stats.ArmorStats;

namespace Voxmoor.Controller.Game.HUD.Stats.ArmorStats;

public interface IArmorStatsController : IStatsController<IArmorStatsWidget>;

public sealed class ArmorStatsController : HidingStatsController<IArmorStatsWidget>, IArmorStatsController;
