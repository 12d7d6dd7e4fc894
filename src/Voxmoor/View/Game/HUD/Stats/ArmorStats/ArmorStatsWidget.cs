/*
 * Shows the armour as a row above the absorption or the lives. SetValue switches the row on and
 * off by its value, but only between Show and Close, which _isWanted records. The place is chosen
 * when SetAnchors runs, so it has to be called again once the absorption appears or goes.
 */
using GameEngine.Scene;
using Testables;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.View.Game.HUD.Stats.LivesStats;

namespace Voxmoor.View.Game.HUD.Stats.ArmorStats;

public interface IArmorStatsWidget : IStatsWidget;

/// <summary>Stands on the absorption, or on the lives while there is none. At 0 it isn't seen.</summary>
public sealed class ArmorStatsWidget([Resource("View/Game/HUD/Stats/ArmorStats", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
    ILocalizationService localizationService, ILivesStatsWidget livesWidget, IAbsorptionStatsWidget absorptionWidget)
    : StatsWidget(obj, localizationService, "armor"), IArmorStatsWidget
{
    private bool _isWanted;

    public override void SetAnchors(Transform hotbar) => AnchorAbove(absorptionWidget.CurrentValue >= 1 ? absorptionWidget : livesWidget);

    public override void SetValue(int value)
    {
        if (value == CurrentValue)
            return;
        // Kept here because the base isn't called for 0, and the next comparison needs the value.
        CurrentValue = value;
        // A value that arrives while the row is closed must not make it visible.
        if (_isWanted)
            Obj.SetActive(value > 0);
        if (value > 0)
            base.SetValue(value);
    }

    public override void Show()
    {
        _isWanted = true;
        base.Show();
    }

    public override void Close()
    {
        _isWanted = false;
        base.Close();
    }
}
