/*
 * Forms the base of windows that show the player's inventory beside that of a block. The block's
 * slots are hidden when the view leaves the stack and shown again on BlockEntityOpenedSignal for
 * the view's own block type. Inventory signals run through Update to the widget that GetWidget
 * returns, and derived views extend Update for their own displays.
 */
using Voxmoor.Model.Inventories;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View;

namespace Voxmoor.Module.Map.BlockEntities;

/// <summary>The player's things beside those in a block.</summary>
public abstract class BlockEntityView<TEntity, TTemplate> : View<TTemplate> where TTemplate : BlockEntityWindowTemplate
{
    private readonly pBlockEntityType _type;

    protected BlockEntityView(TEntity entity, pBlockEntityType type, TTemplate template, ILocalizationService localizationService)
        : base(template, localizationService)
    {
        (Entity, _type) = (entity, type);
        template.BackButton.Clicked += OnEscapePressed;
        LeftStack += () => template.SlotsParent.SetActive(false);
    }

    protected TEntity Entity { get; }

    /// <summary>
    /// Derived classes create the widget after this class's constructor has run, so that
    /// constructor must not call this.
    /// </summary>
    protected abstract InventoriesWidget GetWidget();

    protected virtual void Update(IInventory inventory, int? slot) => GetWidget().OnInventoryUpdated(inventory, slot);

    protected override void InitSignals()
    {
        // The slots would show the last block until the server has answered.
        Subscribe<BlockEntityOpenedSignal>(signal =>
        {
            // Views for other block types receive the same signal, hence the check.
            if (signal.BlockEntityType == _type)
                Template.SlotsParent.SetActive(true);
        }, false);
        base.InitSignals();
        // A null slot stands for the whole inventory, a number for that slot alone.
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
