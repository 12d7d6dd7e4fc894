/*
 * Shows the creative window: the catalogue filtered by group and search text, the hotbar, and the
 * player's main slots from the base class. Clicks, presses and search input go to the controller,
 * and the view redraws when signals report a change. The catalogue is filled in portions:
 * UpdateCatalog begins a run and OnEngineUpdate continues it frame by frame. A changed slot is
 * sent to the catalogue by its type, otherwise to the hotbar and then to the base grid.
 */
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Map.Inventory.View;

public sealed class CreativeInventoryTemplate : InventoryPaletteTemplate
{
    private readonly Color32 _selectedColor = new(255, 255, 255);
    private readonly Color32 _unselectedColor = new(96, 107, 115);

    public Label InventoryLabel { get; set; } = null!;
    public Label CatalogLabel { get; set; } = null!;
    public UIInputAdvanced SearchInput { get; set; } = null!;
    public UIButtonAdv AllFilterButton { get; set; } = null!;
    public UIButtonAdv ConstructionFilterButton { get; set; } = null!;
    public UIButtonAdv ItemsFilterButton { get; set; } = null!;
    public UIButtonAdv EquipmentFilterButton { get; set; } = null!;
    public UIButtonAdv NatureFilterButton { get; set; } = null!;
    public PaletteTemplate CatalogPalette { get; set; } = null!;
    public Grid HotbarGrid { get; set; } = null!;

    public void SetButtonSelectedState(UIButtonAdv button, bool selected)
    {
        // Both colours go in before the state, so that the change of state finds them.
        button.SelectedColor = _selectedColor;
        button.UnselectedColor = _unselectedColor;
        button.SetSelectedState(selected);
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Game.BlockCatalog;
        SearchInput.SetDefaultText(LangResources.Game.SearchItem);
        InventoryLabel.Text = LangResources.Game.Inventory;
    }
}

/// <summary>The catalogue of all items, by groups and by name.</summary>
public sealed class CreativeInventoryView : InventoryPaletteView<CreativeInventoryTemplate>
{
    /// <summary>More than the window shows without scrolling.</summary>
    private const int SlotsAtOnce = 120;
    /// <summary>
    /// Spreads the rest of a long list over frames: of 600 slots, 120 come at once and the other
    /// 480 take 40 frames.
    /// </summary>
    private const int SlotsPerFrame = 12;

    private readonly ICreativeInventory _model;
    private readonly SlotsWidget _catalogWidget;
    private readonly SlotsWidget _hotbarWidget;
    private readonly Dictionary<InventoryItemGroup, UIButtonAdv> _buttons;

    public CreativeInventoryView(CreativeInventoryTemplate template, ICreativeInventory model, CreativeInventoryController controller,
        IGenericFactory<InventorySlotWidget> itemFactory, SlotAnimationFactory animationFactory, ILocalizationService localizationService)
        : base(template, model, controller, itemFactory, animationFactory, localizationService)
    {
        _model = model;
        // The widgets get functions instead of lists, so they can ask the model for its slots of
        // the moment after the filter has changed.
        _catalogWidget = new SlotsWidget(template.CatalogPalette.Grid, itemFactory, () => model.FilteredSlots);
        _hotbarWidget = new SlotsWidget(template.HotbarGrid, itemFactory, () => model.HotbarSlots);
        // Serves twice: for the click handlers below and for marking the chosen button in
        // UpdateCatalog. None stands for the button that shows all groups.
        _buttons = new Dictionary<InventoryItemGroup, UIButtonAdv>
        {
            [InventoryItemGroup.None] = template.AllFilterButton,
            [InventoryItemGroup.Constructions] = template.ConstructionFilterButton,
            [InventoryItemGroup.Items] = template.ItemsFilterButton,
            [InventoryItemGroup.Equipment] = template.EquipmentFilterButton,
            [InventoryItemGroup.Natural] = template.NatureFilterButton,
        };
        // The loop variable is new in each pass, so each handler keeps the group of its own
        // button.
        foreach (var (group, button) in _buttons)
            button.Clicked += () => controller.OnGroupButtonClicked(group);
        _hotbarWidget.Pressed += controller.OnPress;
        _catalogWidget.Pressed += controller.OnPress;
        // The text is read when the handler runs, not when it is added.
        template.SearchInput.ChangeHandlers.Add(() => controller.OnSearchInputChanged(template.SearchInput.Value));
    }

    public void UpdateCatalog()
    {
        var group = _model.SelectedItemGroup;
        // Searching by name is possible only without a group. Choosing a group also empties the
        // field, so no old text stays in a box that can't be edited.
        Template.SearchInput.Enabled = group == InventoryItemGroup.None;
        if (group != InventoryItemGroup.None)
            Template.SearchInput.Value = "";
        // Few things would lie above what a long list has scrolled to.
        Template.CatalogPalette.ScrollView.ResetPosition();
        foreach (var (buttonGroup, button) in _buttons)
            Template.SetButtonSelectedState(button, buttonGroup == group);
        // The name of the enum member is the key of the text, so renaming a member of
        // InventoryItemGroup also needs a change in the language resources.
        Template.CatalogLabel.Text = group == InventoryItemGroup.None ? "" : LangResources.Get(group.ToString(), "Game");
        // Starts the filling over for the new filter; OnEngineUpdate brings what is beyond the
        // first portion.
        _catalogWidget.Begin(SlotsAtOnce);
        Invalidate();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<SlotUpdatedSignal<CreativeInventory>>(signal => Update(signal.Slot), true);
        Subscribe<CatalogUpdatedSignal>(_ => UpdateCatalog(), true);
    }

    protected override void OnVisible()
    {
        // Comes before the base call because that one ends with Invalidate, which then finds the
        // hotbar up to date.
        _hotbarWidget.Update();
        base.OnVisible();
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        _catalogWidget.Continue(SlotsPerFrame);
    }

    protected override void Update(InventorySlot slot)
    {
        // The result is ignored for the catalogue, as a slot hidden by the filter has no widget to
        // redraw. For other slots, false from the hotbar means that the main grid has to try.
        if (slot.InventoryType == InventoryType.Catalog)
            _catalogWidget.TryUpdate(slot);
        else if (!_hotbarWidget.TryUpdate(slot))
            base.Update(slot);
    }

    /// <summary>
    /// Searches in the same order as Update. Null means that no widget shows the slot, and the base
    /// class then lets nothing fly.
    /// </summary>
    protected override Vector3? GetSlotPosition(InventorySlot slot) => slot.InventoryType == InventoryType.Catalog
        ? _catalogWidget.Find(slot)?.Transform.Position
        : _hotbarWidget.Find(slot)?.Transform.Position ?? base.GetSlotPosition(slot);
}
