/*
 * Holds the widgets of the furnace window and sets its title when the localization is updated.
 * FurnaceView hands the slots to its inventory widget and fills the bars and the description.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Inventory.View;

namespace Voxmoor.Module.Map.BlockEntities.FurnaceEntity;

public sealed class FurnaceWindowTemplate : BlockEntityWindowTemplate
{
    /// <summary>Ingredient, fuel, result.</summary>
    public InventorySlotTemplate[] FurnaceSlots { get; set; } = null!;

    /// <summary>The fuel that is left.</summary>
    public Sprite BurningProgress { get; set; } = null!;
    public Sprite CookingProgress { get; set; } = null!;
    /// <summary>
    /// Receives the text of Entity.GetRecipeDescription.
    /// </summary>
    public Label Description { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Survival.Furnace;
    }
}
