/*
 * Shows the slots of a block and the player's own in one window, together with the block's name
 * and the buttons for armour, taking all, sorting and trashing. Clicks go to the controller, while
 * signals bring back changes of the block and of the trash buttons. Slots are told apart by
 * comparing their type with the model's InventoryType, so a model must not use
 * InventoryType.Player there, or the player's slots would be looked for in the block's grid.
 */
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Map.Inventory.View;

public class PaletteBlockEntityTemplate : InventoryPaletteTemplate
{
    public PaletteTemplate BlockEntityPalette { get; set; } = null!;
    public Label BlockEntityLabel { get; set; } = null!;
    public Label InventoryLabel { get; set; } = null!;
    public UIButtonAdv ArmorButton { get; set; } = null!;
    public UIButtonAdv TakeAllButton { get; set; } = null!;
    public UIButtonAdv SortButton { get; set; } = null!;
    public UIButtonAdv InventoryTrashButton { get; set; } = null!;
    public UIButtonAdv BlockTrashButton { get; set; } = null!;

    /// <summary>
    /// The window's title and the label over the block's grid carry the same name.
    /// </summary>
    public void SetBlockEntityName(string name) => BlockEntityLabel.Text = Template.Title.Text = name;

    public void SetMaxCellsPerLine(int count)
    {
        // The new limit has to be in place before the recalculation that works with it.
        BlockEntityPalette.MaxCellsPerLine = count;
        BlockEntityPalette.RecalculateCellsPerLine();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        InventoryLabel.Text = LangResources.Game.Inventory;
    }
}

public interface IDoublePalettesView : IInventoryPaletteView;

/// <summary>The grid of a block over the player's.</summary>
public abstract class DoublePalettesView<T> : InventoryPaletteView<T>, IDoublePalettesView where T : PaletteBlockEntityTemplate
{
    private readonly IDoublePalettes _model;
    private readonly SlotsWidget _blockSlotsWidget;

    protected DoublePalettesView(T template, IDoublePalettes model, IDoublePalettesController controller,
        IGenericFactory<InventorySlotWidget> itemFactory, SlotAnimationFactory animationFactory, ILocalizationService localizationService)
        : base(template, model, controller, itemFactory, animationFactory, localizationService)
    {
        _model = model;
        // Passed as a function, so that after a change of block the next Update reads that block's
        // slots.
        _blockSlotsWidget = new SlotsWidget(template.BlockEntityPalette.Grid, itemFactory, () => model.BlockInventorySlots);
        _blockSlotsWidget.Pressed += controller.OnPress;
        template.ArmorButton.Clicked += controller.OnArmorButtonClicked;
        template.TakeAllButton.Clicked += controller.OnTakeAllButtonClicked;
        template.SortButton.Clicked += controller.OnSortButtonClicked;
        template.InventoryTrashButton.Clicked += () => controller.OnTrashButtonClicked(InventoryType.Player);
        // The type is read from the model at the click, not when the view is built.
        template.BlockTrashButton.Clicked += () => controller.OnTrashButtonClicked(model.InventoryType);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<TrashButtonUpdatedSignal>(signal => UpdateTrashButtons(signal.InventoryType, signal.Selected), true);
        Subscribe<PaletteBlockEntityUpdatedSignal>(_ => UpdateView(), true);
    }

    protected override void OnVisible()
    {
        // Others may have taken something while the armour's window lay above.
        _blockSlotsWidget.Update();
        base.OnVisible();
        // Both buttons are drawn unselected at each showing, whatever colour they had when the
        // window was last hidden.
        UpdateTrashButtons(InventoryType.Player, false);
        UpdateTrashButtons(_model.InventoryType, false);
    }

    protected override void Update(InventorySlot slot)
    {
        // A slot of the block ends here even if no widget shows it; it must not go on to the
        // player's grid.
        if (slot.InventoryType == _model.InventoryType)
            _blockSlotsWidget.TryUpdate(slot);
        else
            base.Update(slot);
    }

    /// <summary>
    /// Uses the same test as Update. Null, for a slot without a widget, makes the base class skip
    /// the flight.
    /// </summary>
    protected override Vector3? GetSlotPosition(InventorySlot slot) => slot.InventoryType == _model.InventoryType
        ? _blockSlotsWidget.Find(slot)?.Transform.Position
        : base.GetSlotPosition(slot);

    private void UpdateView()
    {
        // The number of columns is set before the slots are drawn, and Invalidate comes last, so
        // it covers the new name, columns and slots together.
        Template.SetBlockEntityName(_model.BlockName);
        Template.SetMaxCellsPerLine(_model.MaxCellsPerLine);
        _blockSlotsWidget.Update();
        Invalidate();
    }

    /// <summary>
    /// Any type but Player means the block's button, so containers with a type of their own, such
    /// as Private, need no case here.
    /// </summary>
    private void UpdateTrashButtons(InventoryType type, bool selected) =>
        (type == InventoryType.Player ? Template.InventoryTrashButton : Template.BlockTrashButton).SetColorsSelectedState(selected);
}
