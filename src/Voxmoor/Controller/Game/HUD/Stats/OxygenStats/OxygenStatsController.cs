/*
 * Shows oxygen in a plain bar, which unlike armor may open at 0.
 */
using Voxmoor.View.Game.HUD.Stats.OxygenStats;

namespace Voxmoor.Controller.Game.HUD.Stats.OxygenStats;

public interface IOxygenStatsController : IStatsController<IOxygenStatsWidget>;

public sealed class OxygenStatsController : StatsController<IOxygenStatsWidget>, IOxygenStatsController;
