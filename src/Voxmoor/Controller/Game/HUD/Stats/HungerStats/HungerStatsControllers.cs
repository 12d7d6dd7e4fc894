/*
 * Defines an animated hunger bar, which can be highlighted or marked as poisoned, and a plain bar
 * for a horse's lives with an adjustable maximum.
 */
using Voxmoor.View.Game.HUD.Stats.HungerStats;

namespace Voxmoor.Controller.Game.HUD.Stats.HungerStats;

public interface IHungerStatsController : IAnimatingStatsController<IHungerStatsWidget>;

public sealed class HungerStatsController : AnimatingControllerBase<IHungerStatsWidget>, IHungerStatsController;

public interface IHorseLivesStatsController : IStatsController<IHorseLivesStatsWidget>
{
    /// <summary>
    /// Changes the maximum alone; the current value goes through SetValue.
    /// </summary>
    void SetMaxLives(int lives);
}

public sealed class HorseLivesStatsController : StatsController<IHorseLivesStatsWidget>, IHorseLivesStatsController
{
    public void SetMaxLives(int lives) => View.SetMaxLives(lives);
}
