/*
 * Shows oxygen as bubbles in the second row above the right part of the hotbar, filled from the
 * last place to the first. SetValue draws the bubbles and lets the one next to the full ones
 * burst, and HideLater removes that one after a delay if the value is still the same. Release and
 * Dispose cancel a delay that still runs.
 */
using GameEngine.Scene;
using Testables;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Game.HUD.Stats.OxygenStats;

public interface IOxygenStatsWidget : IStatsWidget;

/// <summary>One bubble for each point; a lost one bursts and is gone a moment later.</summary>
public sealed class OxygenStatsWidget([Resource("View/Game/HUD/Stats/OxygenStats", ScenePath = HudPaths.Hud)] TestableSceneObject obj,
    ILocalizationService localizationService) : StatsWidget(obj, localizationService, "oxygen"), IOxygenStatsWidget
{
    private const int BurstMilliseconds = 250;

    private readonly CancellationTokenSource _released = new();

    public override void SetAnchors(Transform hotbar) => AnchorAboveHotbar(hotbar, RightSideHotbarOffset, 1, 1);

    public override IList<IReleasable> Release()
    {
        _released.Cancel();
        return base.Release();
    }

    public override void Dispose()
    {
        _released.Cancel();
        base.Dispose();
    }

    protected override void SetValue(int value, string fullName, string halfName, string emptyName)
    {
        var last = Sprites.Length - 1;
        CurrentValue = Math.Clamp(value, 0, Sprites.Length);
        for (var i = last; i > last - CurrentValue; i--)
        {
            Sprites[i].SpriteName = fullName;
            Sprites[i].Enabled = true;
        }

        // With 10 bubbles and a value of 7, places 9 to 3 are full, 2 bursts, and 0 and 1 are
        // hidden. A full bar gives -1, so nothing bursts.
        var burst = last - CurrentValue;
        if (burst < 0)
            return;
        // Enabled isn't set here, so a bubble that is already hidden doesn't appear just to burst.
        Sprites[burst].SpriteName = halfName;
        for (var i = 0; i < burst; i++)
            Sprites[i].Enabled = false;
        HideLater(burst);
    }

    private async void HideLater(int place)
    {
        try
        {
            await Task.Delay(BurstMilliseconds, _released.Token);
            // If the value has changed during the delay, this place belongs to a newer drawing and
            // is left alone.
            if (place + CurrentValue == Sprites.Length - 1)
                Sprites[place].Enabled = false;
        }
        catch (OperationCanceledException)
        {
            // The bar is gone.
        }
    }
}
