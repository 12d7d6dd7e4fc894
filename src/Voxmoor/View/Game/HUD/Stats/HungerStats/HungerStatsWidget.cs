/*
 * Draws the hunger row just above the right part of the hotbar, from 0.6 of its width to its right
 * edge.
 */
using GameEngine.Scene;
using Testables;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Game.HUD.Stats.HungerStats;

public interface IHungerStatsWidget : IAnimatingStatsWidget;

/// <summary>Fills from the right.</summary>
public sealed class HungerStatsWidget([Resource("View/Game/HUD/Stats/HungerStats", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
    ILocalizationService localizationService) : AnimatingStatsWidget(obj, localizationService, "eat", "HungerStats"), IHungerStatsWidget
{
    public override void SetAnchors(Transform hotbar) => AnchorAboveHotbar(hotbar, RightSideHotbarOffset, 1);

    protected override void SetValue(int value, string fullName, string halfName, string emptyName)
    {
        CurrentValue = value;
        // The order runs from the last place to the first: with 10 icons, 5 points make places 9
        // and 8 full, 7 half and the rest empty.
        Draw(Math.Clamp(value, 0, 2 * Sprites.Length), Sprites.Length, fullName, halfName, emptyName, place => Sprites.Length - 1 - place);
    }
}
