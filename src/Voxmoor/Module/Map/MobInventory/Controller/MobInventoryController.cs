/*
 * Opens, refreshes and closes the window for the ridden animal's inventory. It opens on the signal
 * to show armour unless that signal carries the default type, refreshes the model when the
 * animal's inventory changes, and closes once the player no longer rides.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.MobInventory.Model;
using Voxmoor.Module.Map.MobInventory.View;
using Voxmoor.Signals.Map.Armor.Navigation;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.View;

namespace Voxmoor.Module.Map.MobInventory.Controller;

public sealed class MobInventoryController(IMobInventory model, IButtonEvents<InventorySlot> buttonEvents, IPlayer player)
    : InventoryPaletteController<MobInventoryView>(model, buttonEvents)
{
    protected override void InitSignals()
    {
        base.InitSignals();
        SubscribeWhenShown<RidingMobInventoryUpdatedSignal>(_ => model.UpdateMobInventory());
        Subscribe<ShowArmorViewSignal>(signal =>
        {
            if (signal.ButtonType == SurvivalInventoryArmorButtonType.Default)
                return;
            // Fills the slots before the window shows, so that it doesn't open with the last
            // animal's things.
            model.UpdateMobInventory();
            ShowView();
        });
        Subscribe<MyPlayerUpdatedSignal>(_ =>
        {
            // MyPlayerUpdatedSignal has no riding detail that is used here, so the state is read
            // from the player.
            if (player.RidingState == RidingState.None)
                CloseView();
        });
    }
}
