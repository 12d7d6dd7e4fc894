/*
 * Shows a furnace beside the player's inventory. The constructor joins a widget for each of the
 * two inventories in an InventoriesWidget, which the base class reaches through GetWidget. The
 * recipe text changes with the inventories in Update, while the two progress bars are read anew in
 * OnEngineUpdate.
 */
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Module.Map.Inventories;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.View;

namespace Voxmoor.Module.Map.BlockEntities.FurnaceEntity;

public sealed class FurnaceView : BlockEntityView<IFurnace, FurnaceWindowTemplate>
{
    private readonly InventoriesWidget _inventoriesWidget;

    public FurnaceView(FurnaceWindowTemplate template, IFurnace entity, FurnaceController controller, IGenericFactory<SlotListItemView> itemFactory,
        ILocalizationService localizationService, PlayerInventory playerInventory, IButtonEvents<InventorySlot> buttonEvents)
        : base(entity, pBlockEntityType.Furnace, template, localizationService) => _inventoriesWidget = new InventoriesWidget(controller,
        new DynamicInventoryWidget(template.Palette.Grid, itemFactory, playerInventory),
        new StaticInventoryWidget(template.FurnaceSlots, buttonEvents, entity.Inventory));

    protected override InventoriesWidget GetWidget() => _inventoriesWidget;

    /// <summary>
    /// Runs for changes in the player's inventory too, so the recipe text is refreshed then as
    /// well.
    /// </summary>
    protected override void Update(IInventory inventory, int? slot)
    {
        base.Update(inventory, slot);
        Template.Description.Text = Entity.GetRecipeDescription();
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        // Without timers the bars would show the last furnace's work.
        var burning = Entity.GetBurningProgress();
        // The bar shows what is left, so progress is turned round: 0.25 burnt gives 0.75. Progress
        // near zero gives an empty bar, since 1 - 0 would show a full one with nothing burning.
        Template.BurningProgress.FillAmount = burning < MathU.Epsilon ? 0 : 1 - burning;
        Template.CookingProgress.FillAmount = Entity.HasTimers() ? Entity.GetCookingProgress() : 0;
    }
}
