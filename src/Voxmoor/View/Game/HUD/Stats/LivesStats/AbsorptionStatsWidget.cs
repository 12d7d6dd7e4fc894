/*
 * Shows absorption points in a row that stands on the lives row and is hidden when the points run
 * out.
 */
using GameEngine.Scene;
using Testables;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Game.HUD.Stats.LivesStats;

public interface IAbsorptionStatsWidget : IStatsWidget;

/// <summary>Stands on the lives. At 0 it hides itself, and comes back only when it is shown again.</summary>
public sealed class AbsorptionStatsWidget([Resource("View/Game/HUD/Stats/AbsorptionStats", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
    ILocalizationService localizationService, ILivesStatsWidget livesWidget)
    : StatsWidget(obj, localizationService, "absorption"), IAbsorptionStatsWidget
{
    public override void SetAnchors(Transform hotbar) => AnchorAbove(livesWidget);

    public override void SetValue(int value)
    {
        if (value == CurrentValue)
            return;
        // Stored here because the base call below is skipped at 0, and the check above would then
        // compare with an outdated value.
        CurrentValue = value;
        if (IsShown)
            Obj.SetActive(value > 0);
        if (value > 0)
            base.SetValue(value);
    }
}
