/*
 * Places the lives row just above the hotbar, from its left edge to 0.4 of its width, and inherits
 * the drawing.
 */
using GameEngine.Scene;
using Testables;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Game.HUD.Stats.LivesStats;

public interface ILivesStatsWidget : IAnimatingStatsWidget;

public sealed class LivesStatsWidget([Resource("View/Game/HUD/Stats/LivesStats", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
    ILocalizationService localizationService) : AnimatingStatsWidget(obj, localizationService, "life", "LivesStats"), ILivesStatsWidget
{
    public override void SetAnchors(Transform hotbar) => AnchorAboveHotbar(hotbar, 0, LeftSideHotbarOffset);
}
