/*
 * Draws the window with an animal's inventory beside the player's own. Presses on the slots go to
 * the controller, and changed slots come back by signal to Update, which sends Chunk slots to the
 * animal's side and others to the hotbar or, failing that, to the base palette. On the animal's
 * side, restricted slots are drawn as icon slots and the rest in a grid. OnVisible brings all of
 * this up to date from the model before the base does its part.
 */
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Module.Map.MobInventory.Controller;
using Voxmoor.Module.Map.MobInventory.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Module.Map.MobInventory.View;

public sealed class MobInventoryTemplate : InventoryPaletteTemplate
{
    public Label PlayerInventoryLabel { get; set; } = null!;
    public MobIconTemplate MobIcon { get; set; } = null!;

    /// <summary>The saddle, and armour or a chest.</summary>
    public IconSlotTemplate[] IconSlots { get; set; } = null!;
    public Label MobInventoryLabel { get; set; } = null!;
    public PaletteTemplate MobPalette { get; set; } = null!;
    public Grid HotbarGrid { get; set; } = null!;
    public Widget MobIconWidget { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        PlayerInventoryLabel.Text = LangResources.Game.Inventory;
    }
}

public sealed class MobInventoryView : InventoryPaletteView<MobInventoryTemplate>
{
    private const string HorseArmorSprite = "Inventory/HorseArmor";
    private const string ChestSprite = "Inventory/Chest";

    private readonly IMobInventory _model;
    /// <summary>
    /// Kept from the template because UpdateMobSlot overwrites the anchor when there is no chest.
    /// </summary>
    private readonly int _iconLeft;
    private readonly int _iconWidth;
    private readonly SlotsWidget _mobInventoryWidget;
    private readonly SlotsWidget _hotbarWidget;

    public MobInventoryView(MobInventoryTemplate template, IMobInventory model, MobInventoryController controller,
        IGenericFactory<InventorySlotWidget> itemFactory, SlotAnimationFactory animationFactory, ILocalizationService localizationService)
        : base(template, model, controller, itemFactory, animationFactory, localizationService)
    {
        (_model, _iconLeft) = (model, template.MobIconWidget.LeftAnchor.Absolute);
        // The widget itself is laid out only once it was seen.
        _iconWidth = template.MobIconWidget.RightAnchor.Absolute - _iconLeft;
        // The slots are passed as a function, so the model's property is read when the widget asks
        // and not once at construction.
        _mobInventoryWidget = new SlotsWidget(template.MobPalette.Grid, itemFactory, () => model.MobPaletteSlots);
        _hotbarWidget = new SlotsWidget(template.HotbarGrid, itemFactory, () => model.HotbarSlots);
        _mobInventoryWidget.Pressed += controller.OnPress;
        _hotbarWidget.Pressed += controller.OnPress;
        foreach (var slot in template.IconSlots)
            slot.Pressed += controller.OnPress;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // The signal is typed by the model, so slots published for another model don't arrive
        // here.
        Subscribe<SlotUpdatedSignal<Model.MobInventory>>(signal => Update(signal.Slot), true);
    }

    protected override void OnVisible()
    {
        Template.Template.Title.Text = Template.MobInventoryLabel.Text = _model.Title;
        // Slot 1 is the one whose meaning depends on the animal, so its picture is chosen anew at
        // each opening.
        Template.IconSlots[1].Icon.SpriteName = _model.HasArmorSlot ? HorseArmorSprite : ChestSprite;
        _mobInventoryWidget.Update();
        _hotbarWidget.Update();
        // A restricted slot also lays out the animal's picture again, so this loop shows or hides
        // the chest grid too.
        foreach (var slot in _model.MobIconSlots)
            UpdateMobSlot(slot);
        base.OnVisible();
    }

    protected override void Update(InventorySlot slot)
    {
        if (slot.InventoryType == InventoryType.Chunk)
            UpdateMobSlot(slot);
        else if (!_hotbarWidget.TryUpdate(slot))
            base.Update(slot);
    }

    /// <summary>
    /// Follows the same routing as Update. A Chunk slot that the grid doesn't hold gives null.
    /// </summary>
    protected override Vector3? GetSlotPosition(InventorySlot slot)
    {
        if (slot.InventoryType != InventoryType.Chunk)
            return _hotbarWidget.Find(slot)?.Transform.Position ?? base.GetSlotPosition(slot);
        return _model.IsRestrictedSlot(slot) ? Template.IconSlots[slot.Index].Transform.Position : _mobInventoryWidget.Find(slot)?.Transform.Position;
    }

    private void UpdateMobSlot(InventorySlot slot)
    {
        if (_model.IsRestrictedSlot(slot))
        {
            // The slot's index is also its place in IconSlots, so the template needs an icon slot
            // for each index that the model calls restricted.
            Template.IconSlots[slot.Index].Show(SlotsWidget.NameOf(slot), slot);
            Template.MobIcon.UpdateInventory();
            // Without a chest the animal has the place for itself.
            var hasChest = _model.MobPaletteSlots.Any();
            Template.MobPalette.SceneObject.SetActive(hasChest);
            // With anchors at 40 and 240 the width is 200; without a chest they become -100 and
            // 100, which centres the picture on its anchor point.
            var left = hasChest ? _iconLeft : -_iconWidth / 2;
            (Template.MobIconWidget.LeftAnchor.Absolute, Template.MobIconWidget.RightAnchor.Absolute) = (left, left + _iconWidth);
            Template.MobIconWidget.ResetAndUpdateAnchors();
        }
        else if (!_mobInventoryWidget.TryUpdate(slot))
        {
            // When the grid can't update the slot by itself, the whole grid is updated from the
            // model.
            _mobInventoryWidget.Update();
            Invalidate();
        }
    }
}
