/*
 * Shows the player's inventory as two grids: the base class handles the main palette, and this
 * view adds a separate hotbar grid. A changed slot, or a question about a slot's position, is
 * tried on the hotbar first and goes to the base class if the hotbar doesn't hold it. Presses and
 * button clicks are passed to the controller, while signals bring back changes to slots, to the
 * trash button and to the armour button's label.
 */
using GameEngine.Scene;
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Map.Inventory.View;

/// <summary>
/// Carries the controls that SurvivalInventoryView wires up. The armour button gets a general text
/// here, which the view replaces with one that depends on the model.
/// </summary>
public sealed class SurvivalInventoryTemplate : InventoryPaletteTemplate
{
    public UIButtonAdv ArmorButton { get; set; } = null!;
    public UIButtonAdv CraftButton { get; set; } = null!;
    public UIButtonAdv RepairButton { get; set; } = null!;
    public UIButtonAdv EffectsButton { get; set; } = null!;
    public UIButtonAdv SortButton { get; set; } = null!;
    public UIButtonAdv TrashButton { get; set; } = null!;
    public SceneObject DropArea { get; set; } = null!;
    public Grid HotbarGrid { get; set; } = null!;
    public Label DropAreaLabel { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Game.Inventory;
        ArmorButton.Text = LangResources.Survival.Armor;
        CraftButton.Text = LangResources.Survival.Craft;
        RepairButton.Text = LangResources.Survival.Repair;
        EffectsButton.Text = LangResources.Survival.StatusEffect;
        DropAreaLabel.Text = LangResources.Survival.DropArea;
    }
}

/// <summary>The player's own things, with the ways to craft, repair, wear and throw them away.</summary>
public sealed class SurvivalInventoryView : InventoryPaletteView<SurvivalInventoryTemplate>
{
    private readonly ISurvivalInventory _model;
    private readonly SlotsWidget _hotbarWidget;

    public SurvivalInventoryView(SurvivalInventoryTemplate template, ISurvivalInventory model, SurvivalInventoryController controller,
        IGenericFactory<InventorySlotWidget> itemFactory, SlotAnimationFactory animationFactory, ILocalizationService localizationService)
        : base(template, model, controller, itemFactory, animationFactory, localizationService)
    {
        _model = model;
        // The slots are passed as a function, so each Update of the widget asks the model again
        // instead of keeping the list from the time of construction.
        _hotbarWidget = new SlotsWidget(template.HotbarGrid, itemFactory, () => model.HotbarSlots);
        // Hotbar presses go to the controller here because this widget belongs to this view and
        // not to the base class.
        _hotbarWidget.Pressed += controller.OnPress;
        template.ArmorButton.Clicked += controller.OnArmorButtonClicked;
        template.CraftButton.Clicked += controller.OnCraftButtonClicked;
        template.RepairButton.Clicked += controller.OnRepairButtonClicked;
        template.EffectsButton.Clicked += controller.OnEffectsButtonClicked;
        template.SortButton.Clicked += controller.OnSortButtonClicked;
        template.TrashButton.Clicked += controller.OnTrashButtonClicked;
        // The drop area is a bare scene object without a Clicked event of its own, so a listener
        // is attached to it. The event's argument isn't needed.
        EventListener.Of(template.DropArea).Clicked += _ => controller.OnDropAreaClicked();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<SlotUpdatedSignal<SurvivalInventory>>(signal => Update(signal.Slot), true);
        Subscribe<TrashButtonUpdatedSignal>(signal => Template.TrashButton.SetColorsSelectedState(signal.Selected), true);
        // The button's label follows the player's state, so it is worked out again whenever the
        // player changes, also while the window stays open.
        Subscribe<MyPlayerUpdatedSignal>(_ => UpdateArmorButtonType(), true);
    }

    protected override void OnVisible()
    {
        // Builds the hotbar items from the model's current slots; until then TryUpdate and Find
        // have no hotbar items to work on.
        _hotbarWidget.Update();
        base.OnVisible();
        UpdateArmorButtonType();
        // Each opening starts with the trash button unselected, whatever it showed when the window
        // was last closed.
        Template.TrashButton.SetColorsSelectedState(false);
    }

    protected override void Update(InventorySlot slot)
    {
        // TryUpdate compares the inventory type as well as the index and returns false for a slot
        // outside the hotbar, so each slot is redrawn in one grid.
        if (!_hotbarWidget.TryUpdate(slot))
            base.Update(slot);
    }

    /// <summary>
    /// Follows the same order as Update. The result is null when neither grid has the slot on show,
    /// so callers must allow for a slot without a position.
    /// </summary>
    protected override Vector3? GetSlotPosition(InventorySlot slot) => _hotbarWidget.Find(slot)?.Transform.Position ?? base.GetSlotPosition(slot);

    /// <summary>
    /// The model gives the type and GetButtonLabel turns it into text, replacing the general armour
    /// label set by the template.
    /// </summary>
    private void UpdateArmorButtonType() => Template.ArmorButton.Text = _model.GetArmorInventoryType.GetButtonLabel();
}
