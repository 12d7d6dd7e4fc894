using Voxmoor.Model.Inventories;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.View;

namespace Voxmoor.Module.Map.BlockEntities;

/// <summary>The player's things beside those in a block.</summary>
public abstract class BlockEntityView<TEntity, TTemplate> : View<TTemplate> where TTemplate : InventoryPaletteTemplate
{
    protected BlockEntityView(TEntity entity, TTemplate template, ILocalizationService localizationService) : base(template, localizationService)
    {
        Entity = entity;
        template.BackButton.Clicked += OnEscapePressed;
    }

    protected TEntity Entity { get; }

    protected abstract InventoriesWidget GetWidget();

    protected virtual void Update(IInventory inventory, int? slot) => GetWidget().OnInventoryUpdated(inventory, slot);

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<InventoryUpdatedSignal>(signal => Update(signal.Inventory, null), true);
        Subscribe<InventorySlotUpdatedSignal>(signal => Update(signal.Inventory, signal.Slot), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        GetWidget().OnVisible();
        Invalidate();
    }
}
