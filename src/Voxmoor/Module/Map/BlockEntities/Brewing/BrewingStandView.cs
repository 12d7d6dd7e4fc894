/*
 * Shows a brewing stand beside the player's inventory. Fuel and description are refreshed in
 * Update when an inventory changes, while the brewing bars are read anew in OnEngineUpdate because
 * they move with time. The InventoriesWidget built in the constructor handles selection and moves,
 * and its OnSelectionUpdated event refreshes the description as well.
 */
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Module.Map.Inventories;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.View;

namespace Voxmoor.Module.Map.BlockEntities.Brewing;

public sealed class BrewingStandView : BlockEntityView<IBrewingStand, BrewingStandWindowTemplate>
{
    /// <summary>
    /// Both constants are indexes into the stand's inventory and must match the order of
    /// StandSlots: 0 is the ingredient, 1 to 3 the bottles, 4 the fuel.
    /// </summary>
    private const int IngredientSlot = 0;
    private const int FuelSlot = 4;

    private readonly InventoriesWidget _inventoriesWidget;

    public BrewingStandView(BrewingStandWindowTemplate template, IBrewingStand entity, BrewingStandController controller,
        IGenericFactory<SlotListItemView> itemFactory, ILocalizationService localizationService, PlayerInventory playerInventory,
        IButtonEvents<InventorySlot> buttonEvents) : base(entity, pBlockEntityType.BrewingStand, template, localizationService)
    {
        _inventoriesWidget = new InventoriesWidget(controller,
            new DynamicInventoryWidget(template.Palette.Grid, itemFactory, playerInventory),
            new StaticInventoryWidget([.. template.StandSlots], buttonEvents, entity.Inventory));
        // Selecting a slot changes no inventory, so Update alone would leave the old text
        // standing.
        _inventoriesWidget.OnSelectionUpdated += UpdateDescription;
    }

    protected override InventoriesWidget GetWidget() => _inventoriesWidget;

    protected override void Update(IInventory inventory, int? slot)
    {
        base.Update(inventory, slot);
        Template.PipeFrame.SetActive(Entity.FuelLevel > 0);
        Template.PipeProgress.FillAmount = Entity.FuelLevel;
        UpdateDescription();
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        // Without a timer the bars would show the last stand's work.
        var progress = Entity.HasBrewingTimer() ? Entity.GetBrewingProgress() : 0;
        // Finished work shows as empty bars rather than full ones: 0.5 stays 0.5, but 1 becomes 0.
        if (progress > 1 - MathU.Epsilon)
            progress = 0;
        Template.BubbleProgress.FillAmount = Template.BrewingProgress.FillAmount = progress;
    }

    /// <summary>
    /// The first matching case wins, so the order matters. Ingredient and fuel slots show their
    /// hint even when filled, whereas a bottle slot shows the result hint only while empty and its
    /// item's name after that.
    /// </summary>
    private void UpdateDescription() => Template.Description.Text = _inventoriesWidget.SelectedSlot switch
    {
        null => "",
        // Only the stand's own slots want something.
        var slot when !ReferenceEquals(slot.Inventory, Entity.Inventory) => slot.Stack.ItemName,
        { Slot: IngredientSlot } => LangResources.Brewing.Ingredient,
        { Slot: FuelSlot } => LangResources.Brewing.Fuel,
        { Stack.IsEmpty: true } => LangResources.Brewing.Result,
        var slot => slot.Stack.ItemName,
    };
}
