/*
 * Shows a palette block entity's slots in the two-palette window that DoublePalettesView builds,
 * and redraws a single slot when a SlotUpdatedSignal for this kind of model arrives.
 */
using Testables.Interface;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Module.Map.Inventory.View;

public sealed class PaletteBlockEntityView(PaletteBlockEntityTemplate template, IPaletteBlockEntity model, PaletteBlockEntityController controller,
    IGenericFactory<InventorySlotWidget> itemFactory, SlotAnimationFactory animationFactory, ILocalizationService localizationService)
    : DoublePalettesView<PaletteBlockEntityTemplate>(template, model, controller, itemFactory, animationFactory, localizationService)
{
    protected override void InitSignals()
    {
        base.InitSignals();
        // The type argument separates the windows: SlotUpdatedSignal<PrivateChest>, for one, is a
        // different signal type.
        Subscribe<SlotUpdatedSignal<PaletteBlockEntity>>(signal => Update(signal.Slot), true);
    }
}
