using Voxmoor.Controller;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Module.Map.Death.Model;
using Voxmoor.Module.Map.Death.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Signals.Sales.Navigation;

namespace Voxmoor.Module.Map.Death.Controller;

public sealed class DeathController(IDeath model, IPlayer player, IProcessEventService events) : ViewController<DeathView>
{
    public void OnMenuButtonClicked() => Publish(new LeaveMapSignal());

    public void ShowSkinCategory() => Publish(new ShowEditSkinSignal());

    public void OnHomePointRespawnClicked() => Publish(new ShowRespawnOnHomePointSignal());

    public void OnDeathPlaceForMoneyRespawn() => Publish(new PremiumRespawnAtDeathPointSignal());

    public void OnDeathPlaceForAdsRespawn() => Publish(new FreeRespawnAtDeathPointSignal());

    public void OnProtectInventoryButtonClicked() => Publish(new ShowBuyItemSignal(DeathView.InventoryProtectionPotionId));

    public void OnRespawnOnSpawnZoneClicked() => Publish(new RespawnAtPositionSignal(null));

    public void OnPlaySurvivalClicked() => Publish(new LeaveMapSignal(GameType.Survival));

    public override void Dispose()
    {
        events.MapEntityUpdated -= OnMapEntityUpdated;
        events.MapEntityRemoved -= OnItemGone;
        events.ItemPickedUp -= OnItemPickedUp;
        base.Dispose();
    }

    protected override void OnConstructed()
    {
        base.OnConstructed();
        events.MapEntityUpdated += OnMapEntityUpdated;
        events.MapEntityRemoved += OnItemGone;
        events.ItemPickedUp += OnItemPickedUp;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowDeathViewSignal>(signal => Show(signal.Message, signal.DeathCoordinate, signal.RespawnSettings));
        Subscribe<RespawnAtPositionSignal>(_ => CloseView());
        Subscribe<CloseDeathViewSignal>(_ => CloseView());
        SubscribeWhenShown<ShopsUpdatedSignal>(_ => View.Update());
        SubscribeWhenShown<MyPlayerUpdatedSignal>(_ => View.Update());
        SubscribeWhenShown<MyInventorySlotUpdatedSignal>(_ => View.Update());
    }

    /// <summary>What a dead player has lost bears his id until he gets up.</summary>
    private void OnMapEntityUpdated(MapEntityUpdatedEvent e)
    {
        if (e.Event.Entity is not { Type: pMapEntityType.ItemEntity, HasOwnerId: true } item)
            return;
        if (item.OwnerId != player.Id)
        {
            OnItemGone(item.EntityId);
            return;
        }

        model.AddLostItem(item.EntityId);
        if (IsShown)
            View.Update();
    }

    private void OnItemPickedUp(long id, long collectorId) => OnItemGone(id);

    private void OnItemGone(long id)
    {
        if (model.RemoveLostItem(id) && IsShown)
            View.Update();
    }

    private void Show(string message, string coordinate, RespawnSettings settings)
    {
        model.Init(message, coordinate, settings);
        model.HadItems = player.Inventory.NonEmptySlots.Any();
        View.Show();
        ShowView();
    }
}
