/*
 * Joins the survival inventory window to its model and publishes the signals that open the armor,
 * craft, repair and effects windows.
 */
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Signals.Map.Armor.Navigation;
using Voxmoor.Signals.Map.Craft.Navigation;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.Repair.Navigation;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Inventory.Controller;

public sealed class SurvivalInventoryController(ISurvivalInventory model, IButtonEvents<InventorySlot> buttonEvents)
    : InventoryPaletteController<SurvivalInventoryView>(model, buttonEvents)
{
    public override void OnPress(InventorySlot slot, bool pressed)
    {
        // The base call runs TryMove on a press, so the touched slot is already picked when
        // TryRemoveSelected looks for something to remove. That second call follows a release as
        // well, unlike in DoublePalettesController.
        base.OnPress(slot, pressed);
        model.TryRemoveSelected();
    }

    public void OnArmorButtonClicked() => Publish(new ShowArmorViewSignal(model.GetArmorInventoryType));

    public void OnCraftButtonClicked() => Publish(new ShowCraftingWindowSignal(null));

    public void OnRepairButtonClicked() => Publish(new ShowRepairViewSignal(null));

    public void OnEffectsButtonClicked() => Publish(new ShowStatusEffectsViewSignal());

    public void OnSortButtonClicked() => model.Sort(InventoryType.Player);

    public void OnTrashButtonClicked() => model.Trash();

    public void OnDropAreaClicked() => model.TryDrop();

    protected override void InitSignals()
    {
        base.InitSignals();
        // CreativeInventoryController listens to the same signal, so a change to its meaning
        // reaches both windows.
        Subscribe<ShowPlayerInventoryViewSignal>(_ => ShowView());
    }
}
