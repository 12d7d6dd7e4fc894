/*
 * Opens the death window with the details of a death and turns its clicks into navigation signals.
 * It respawns nobody itself; the buttons only publish what the player chose. The window closes on
 * the close signal and on any RespawnAtPositionSignal, including the one its own spawn zone button
 * publishes. Shop and player updates refresh the view while it is shown.
 */
using Voxmoor.Controller;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Module.Map.Death.Model;
using Voxmoor.Module.Map.Death.View;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Signals.Sales.Navigation;

namespace Voxmoor.Module.Map.Death.Controller;

public sealed class DeathController(IDeath model) : ViewController<DeathView>
{
    public void OnMenuButtonClicked() => Publish(new LeaveMapSignal());

    public void ShowSkinCategory() => Publish(new ShowEditSkinSignal());

    public void OnHomePointRespawnClicked() => Publish(new ShowRespawnOnHomePointSignal());

    public void OnDeathPlaceForMoneyRespawn() => Publish(new PremiumRespawnAtDeathPointSignal());

    public void OnDeathPlaceForAdsRespawn() => Publish(new FreeRespawnAtDeathPointSignal());

    public void OnProtectInventoryButtonClicked() => Publish(new ShowBuyItemSignal(Ids.InventoryProtectionPotionId));

    /// <summary>
    /// Null means that no position is given.
    /// </summary>
    public void OnRespawnOnSpawnZoneClicked() => Publish(new RespawnAtPositionSignal(null));

    public void OnPlaySurvivalClicked() => Publish(new LeaveMapSignal(GameType.Survival));

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowDeathViewSignal>(signal => Show(signal.Message, signal.DeathCoordinate, signal.RespawnSettings));
        Subscribe<RespawnAtPositionSignal>(_ => CloseView());
        Subscribe<CloseDeathViewSignal>(_ => CloseView());
        SubscribeWhenShown<ShopsUpdatedSignal>(_ => View.Update());
        SubscribeWhenShown<MyPlayerUpdatedSignal>(_ => View.Update());
    }

    private void Show(string message, string coordinate, RespawnSettings settings)
    {
        // The model is filled before the window opens, so whatever reads it while opening finds
        // this death and not the one before.
        model.Init(message, coordinate, settings);
        View.Show();
        ShowView();
    }
}
