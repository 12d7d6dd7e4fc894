/*
 * Draws the repair window and passes presses on its slots and its apply button to the controller.
 * The model answers with two signals: one redraws a single slot, the other the button, the arrow
 * and the price. Repair slots are found in the template by their index, and other slots are left
 * to the base palette.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Module.Map.Repair.Controller;
using Voxmoor.Module.Map.Repair.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Map.Repair.View;

public sealed class RepairWindowTemplate : InventoryPaletteTemplate
{
    /// <summary>By their types.</summary>
    public InventorySlotTemplate[] RepairSlots { get; set; } = null!;
    public UIButtonAdv ApplyButton { get; set; } = null!;
    public SceneObject Arrow { get; set; } = null!;
    public SceneObject Price { get; set; } = null!;
    public Label PriceLabel { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        ApplyButton.Text = LangResources.Survival.Repair;
    }

    /// <summary>
    /// Null hides the price and leaves the label empty, while 0 counts as a price and is shown.
    /// </summary>
    public void SetPrice(long? price)
    {
        Price.SetActive(price != null);
        PriceLabel.Text = $"{price}";
    }
}

public sealed class RepairView : InventoryPaletteView<RepairWindowTemplate>
{
    private readonly IRepair _model;

    public RepairView(RepairWindowTemplate template, IRepair model, RepairController controller, IGenericFactory<InventorySlotWidget> itemFactory,
        SlotAnimationFactory animationFactory, ILocalizationService localizationService)
        : base(template, model, controller, itemFactory, animationFactory, localizationService)
    {
        _model = model;
        foreach (var slot in template.RepairSlots)
            slot.Pressed += controller.OnPress;
        template.ApplyButton.Clicked += controller.OnApplyButtonClicked;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<SlotUpdatedSignal<Model.Repair>>(signal => Update(signal.Slot), true);
        // Kept apart from the slot signal because price and button belong to no single slot; a new
        // hint publishes both.
        Subscribe<RepairWindowUpdatedSignal>(_ => UpdateView(), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // The title follows the position, which is null when the player repairs without an anvil.
        Template.Template.Title.Text = _model.Position != null ? LangResources.Survival.Anvil : LangResources.Survival.Repair;
        UpdateView();
        // Slots are drawn from the model at each opening, so the window doesn't depend on signals
        // that came earlier.
        foreach (var slot in _model.RepairSlots)
            Update(slot);
    }

    /// <summary>
    /// A repair slot is shown under the name of its type, so the one at the index of Source gets
    /// "Source". The template's array has to follow the same numbering.
    /// </summary>
    protected override void Update(InventorySlot slot)
    {
        if (_model.IsRestrictedSlot(slot))
            Template.RepairSlots[slot.Index].Show($"{(RepairButtonType)slot.Index}", slot);
        else
            base.Update(slot);
    }

    protected override Vector3? GetSlotPosition(InventorySlot slot) =>
        _model.IsRestrictedSlot(slot) ? Template.RepairSlots[slot.Index].Transform.Position : base.GetSlotPosition(slot);

    private void UpdateView()
    {
        // True only while the result slot is filled, so the button stays disabled until a hint
        // with a result has come.
        Template.ApplyButton.Enabled = _model.CanItemsBeMixed;
        Template.Arrow.SetActive(_model.CanItemsBeMixed);
        Template.SetPrice(_model.Price);
    }
}
