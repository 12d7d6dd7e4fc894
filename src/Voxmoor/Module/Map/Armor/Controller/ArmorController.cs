/*
 * Opens the armor window when ShowArmorViewSignal arrives with the Default button type and ignores
 * the signal for other types. The handling of slots comes from InventoryPaletteController, which
 * receives the model and the button events.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Armor.Model;
using Voxmoor.Module.Map.Armor.View;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Signals.Map.Armor.Navigation;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Armor.Controller;

public sealed class ArmorController(IArmor model, IButtonEvents<InventorySlot> buttonEvents) : InventoryPaletteController<ArmorView>(model, buttonEvents)
{
    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowArmorViewSignal>(signal =>
        {
            if (signal.ButtonType == SurvivalInventoryArmorButtonType.Default)
                ShowView();
        });
    }
}
