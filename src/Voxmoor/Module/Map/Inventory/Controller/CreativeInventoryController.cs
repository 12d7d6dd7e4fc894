/*
 * Opens the creative window when the player inventory signal arrives, and turns its tabs and
 * search field into catalogue filters. The model holds the chosen group and the filtered list; the
 * methods here only decide when a new filter is set. The catalogue is built at construction, so a
 * pipette signal can search it before the window has ever been shown.
 */
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.Player.Navigation;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Inventory.Controller;

public sealed class CreativeInventoryController(ICreativeInventory model, IButtonEvents<InventorySlot> buttonEvents)
    : InventoryPaletteController<CreativeInventoryView>(model, buttonEvents)
{
    public void OnSearchInputChanged(string text)
    {
        // Text counts only while the group is None, because the filter ignores it for a real
        // group.
        if (model.SelectedItemGroup == InventoryItemGroup.None)
            model.SetCatalogFilter(InventoryItemGroup.None, text);
    }

    public void OnGroupButtonClicked(InventoryItemGroup group)
    {
        // Touching the chosen group again does nothing; with None chosen, the search text would
        // otherwise be lost.
        if (group != model.SelectedItemGroup)
            model.SetCatalogFilter(group, "");
    }

    /// <summary>The catalogue is there from the beginning: the pipette needs it too.</summary>
    protected override void OnConstructed()
    {
        base.OnConstructed();
        model.InitCatalog();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowPlayerInventoryViewSignal>(_ =>
        {
            // Each opening starts from Natural without a search text, whatever was chosen before.
            model.SetCatalogFilter(InventoryItemGroup.Natural, "");
            ShowView();
            // The model's news can come a frame later.
            View.UpdateCatalog();
        });
        Subscribe<ApplyPipetteToBlockSignal>(signal => model.TryApplyPipette(signal.Block, signal.Metadata, signal.CurrentSlot));
    }
}
