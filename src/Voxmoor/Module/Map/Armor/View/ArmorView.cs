/*
 * Shows the player's inventory together with the armor slots and a bar of armor points. OnVisible
 * draws all armor slots and the bar, after which SlotUpdatedSignal redraws single slots and
 * MyPlayerUpdatedSignal the bar. Update and GetSlotPosition ask the model whether a slot is
 * restricted: armor slots are served by the template's own array, the others by the base class.
 */
using System.Globalization;
using GameEngine.Ui.Controls;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Module.Map.Armor.Controller;
using Voxmoor.Module.Map.Armor.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Map.Armor.View;

public sealed class ArmorWindowTemplate : InventoryPaletteTemplate
{
    /// <summary>By the numbers of their kinds.</summary>
    public IconSlotTemplate[] ArmorSlots { get; set; } = null!;
    /// <summary>
    /// UpdateStats divides the points by NumberOfSteps minus one, so with 21 steps 10 points give
    /// 10 / 20 = 0.5. The bar therefore needs more than one step.
    /// </summary>
    public ProgressBar ArmorStats { get; set; } = null!;
    public PlayerIconTemplate PlayerIcon { get; set; } = null!;
    public ScrollView ArmorScrollView { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Survival.Armor;
    }

    protected override void OnEnabled() => ArmorScrollView.ResetUpdateDelayed(2);
}

public sealed class ArmorView : InventoryPaletteView<ArmorWindowTemplate>
{
    private readonly IArmor _model;
    private readonly IPlayer _player;

    public ArmorView(ArmorWindowTemplate template, IArmor model, ArmorController controller, IGenericFactory<InventorySlotWidget> itemFactory,
        SlotAnimationFactory animationFactory, ILocalizationService localizationService, IPlayer player)
        : base(template, model, controller, itemFactory, animationFactory, localizationService)
    {
        (_model, _player) = (model, player);
        // The armor slots are fixed parts of the template, so their presses are connected here by
        // hand.
        foreach (var slot in template.ArmorSlots)
            slot.Pressed += controller.OnPress;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // The prefix is needed because Armor alone would mean the namespace
        // Voxmoor.Module.Map.Armor here, not the class.
        Subscribe<SlotUpdatedSignal<Model.Armor>>(signal => Update(signal.Slot), true);
        Subscribe<MyPlayerUpdatedSignal>(_ => UpdateStats(_player.ArmorPoints), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        foreach (var slot in _model.ArmorSlots)
            UpdateArmorSlot(slot);
        UpdateStats(_player.ArmorPoints);
    }

    /// <summary>
    /// Armor slots must not reach the base method, since their widgets are found by armor type and
    /// not by slot index.
    /// </summary>
    protected override void Update(InventorySlot slot)
    {
        if (_model.IsRestrictedSlot(slot))
            UpdateArmorSlot(slot);
        else
            base.Update(slot);
    }

    protected override Vector3? GetSlotPosition(InventorySlot slot) =>
        _model.IsRestrictedSlot(slot) ? Template.ArmorSlots[TypeOf(slot)].Transform.Position : base.GetSlotPosition(slot);

    /// <summary>
    /// Turns an inventory index into the number of the armor type, which is the position in
    /// Template.ArmorSlots. The order of that array must follow the enum's values, and callers pass
    /// only armor slots.
    /// </summary>
    private static int TypeOf(InventorySlot slot) => (int)PlayerInventory.ToArmorSlot(slot.Index).ToArmorType();

    /// <summary>
    /// The type's number serves both as the position in the array and as the name of the shown
    /// slot.
    /// </summary>
    private void UpdateArmorSlot(InventorySlot slot) =>
        Template.ArmorSlots[TypeOf(slot)].Show(TypeOf(slot).ToString(CultureInfo.InvariantCulture), slot);

    /// <summary>A step for each point.</summary>
    private void UpdateStats(int points) => Template.ArmorStats.Value = points / (Template.ArmorStats.NumberOfSteps - 1f);
}
