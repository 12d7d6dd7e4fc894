/*
 * Shows the ridden animal's health on the right above the hotbar. SetMaxLives fits the row to the
 * animal: it sets both the highest value and the number of icons in use.
 */
using GameEngine.Scene;
using Testables;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Game.HUD.Stats.HungerStats;

public interface IHorseLivesStatsWidget : IStatsWidget
{
    void SetMaxLives(int lives);
}

/// <summary>The health of the animal that the player rides, in the place of hunger.</summary>
public sealed class HorseLivesStatsWidget([Resource("View/Game/HUD/Stats/HorseLivesStats", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
    ILocalizationService localizationService) : StatsWidget(obj, localizationService, "horse-life"), IHorseLivesStatsWidget
{
    private int _maxLives;

    protected override int MaxValue => _maxLives;

    public override void SetAnchors(Transform hotbar) => AnchorAboveHotbar(hotbar, RightSideHotbarOffset, 1);

    public void SetMaxLives(int lives)
    {
        if (lives == _maxLives)
            return;
        // One icon stands for two lives, so the sprites set the limit: with 10 of them, 30 becomes
        // 20.
        _maxLives = Math.Clamp(lives, 0, 2 * Sprites.Length);
        // The division drops the remainder: 15 lives leave 7 icons active, those from 0 to 6.
        for (var i = 0; i < Sprites.Length; i++)
            Sprites[i].SceneObject.SetActive(i < _maxLives / 2);
    }
}
