/*
 * Defines the bar for lives, which can be animated, and the one for absorption, which its base
 * class doesn't open at a value of 0.
 */
using Voxmoor.View.Game.HUD.Stats.LivesStats;

namespace Voxmoor.Controller.Game.HUD.Stats.LivesStats;

public interface ILivesStatsController : IAnimatingStatsController<ILivesStatsWidget>;

public sealed class LivesStatsController : AnimatingControllerBase<ILivesStatsWidget>, ILivesStatsController;

public interface IAbsorptionStatsController : IStatsController<IAbsorptionStatsWidget>;

public sealed class AbsorptionStatsController : HidingStatsController<IAbsorptionStatsWidget>, IAbsorptionStatsController;
