using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Inventory.View;

namespace Voxmoor.Module.Map.BlockEntities.Brewing;

public sealed class BrewingStandWindowTemplate : BlockEntityWindowTemplate
{
    /// <summary>The ingredient, three bottles, the fuel.</summary>
    public IconSlotTemplate[] StandSlots { get; set; } = null!;
    public Sprite BubbleProgress { get; set; } = null!;

    /// <summary>The fuel that is left.</summary>
    public Sprite PipeProgress { get; set; } = null!;
    public SceneObject PipeFrame { get; set; } = null!;
    public Sprite BrewingProgress { get; set; } = null!;

    /// <summary>What belongs into the selected slot.</summary>
    public Label Description { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Windows.Brewing;
    }
}
