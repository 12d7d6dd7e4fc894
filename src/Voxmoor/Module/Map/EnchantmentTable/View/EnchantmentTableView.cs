/*
 * Draws the enchanting table: a row of offer buttons, a description, a preview and the apply
 * button. Clicks go to the controller, which changes the model; the model then publishes
 * EnchantmentTableUpdatedSignal, and UpdateView redraws everything from it. UpdateView also runs
 * when the window becomes visible. An offer is tied to its button by number, so the order of the
 * ResultButtons array and the names of their objects must agree.
 */
using System.Globalization;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Module.Map.EnchantmentTable.Controller;
using Voxmoor.Module.Map.EnchantmentTable.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Enchant.Model;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Tools.UiExtensions;
using Zorv.View;

namespace Voxmoor.Module.Map.EnchantmentTable.View;

/// <summary>An offer; the object's name is its number.</summary>
public sealed class EnchantmentResultButtonTemplate : BaseTemplate
{
    public UIButtonAdv ResultButton { get; set; } = null!;
    public Label Coins { get; set; } = null!;
    public Label Lazuli { get; set; } = null!;
    public SceneObject Overlay { get; set; } = null!;

    /// <summary>
    /// A null offer blanks the button: all texts become empty and the overlay covers it.
    /// </summary>
    public void Show(MixItemsResultData? offer, bool selected)
    {
        ResultButton.SetColorsSelectedState(selected);
        ResultButton.Text = offer?.Text ?? "";
        // The invariant culture keeps the digits the same whatever the language of the device.
        Coins.Text = offer?.Coins.ToString(CultureInfo.InvariantCulture) ?? "";
        Lazuli.Text = offer?.LazuliCost.ToString(CultureInfo.InvariantCulture) ?? "";
        // Covers the button unless there is an offer with a result. For a null offer the
        // expression is null, and null != false is true, so the overlay shows.
        Overlay.SetActive(offer?.Result.IsEmpty != false);
    }
}

public sealed class EnchantmentTableWindowTemplate : InventoryPaletteTemplate
{
    /// <summary>Turns its pages while nothing is chosen.</summary>
    public SceneObject FlipBookAnimation { get; set; } = null!;
    public ItemIconTemplate PreviewItemIcon { get; set; } = null!;
    public UIButtonAdv ApplyButton { get; set; } = null!;
    public Label Description { get; set; } = null!;
    /// <summary>
    /// The button at index 0 shows the offer with ResultId 1, and so on. Its object must therefore
    /// be named "1", or a click would select another offer than the one displayed.
    /// </summary>
    public EnchantmentResultButtonTemplate[] ResultButtons { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Survival.EnchantmentTable;
        ApplyButton.Text = LangResources.Enchantments.Enchant;
    }
}

public sealed class EnchantmentTableView : InventoryPaletteView<EnchantmentTableWindowTemplate>
{
    private readonly IEnchantmentTable _model;

    public EnchantmentTableView(EnchantmentTableWindowTemplate template, IEnchantmentTable model, EnchantmentTableController controller,
        IGenericFactory<InventorySlotWidget> itemFactory, SlotAnimationFactory animationFactory, ILocalizationService localizationService)
        : base(template, model, controller, itemFactory, animationFactory, localizationService)
    {
        _model = model;
        template.ApplyButton.Clicked += controller.OnApplyButtonClicked;
        // The name is parsed at the click and not here, so a name that is no whole number throws
        // only when its button is used.
        foreach (var button in template.ResultButtons)
            button.ResultButton.Clicked += () => controller.OnResultButtonClicked(int.Parse(button.SceneObject.Name, CultureInfo.InvariantCulture));
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<SlotUpdatedSignal<Model.EnchantmentTable>>(signal => Update(signal.Slot), true);
        Subscribe<EnchantmentTableUpdatedSignal>(_ => UpdateView(), true);
    }

    /// <summary>
    /// Brings the window in line with the model on opening, without waiting for the next signal.
    /// </summary>
    protected override void OnVisible()
    {
        base.OnVisible();
        UpdateView();
    }

    private void UpdateView()
    {
        Template.Description.Text = _model.Description;
        // Blanks all buttons before filling in the offers, since the server may send fewer than
        // there are buttons. With offers 1 and 3, the second button stays blank instead of keeping
        // an old offer.
        foreach (var button in Template.ResultButtons)
            button.Show(null, false);
        foreach (var offer in _model.EnchantmentResults)
        {
            // Skips an offer whose id has no button: with three buttons, ids 0 and 4 give the
            // indexes -1 and 3, both outside the array.
            if (Template.ResultButtons.InBounds(offer.ResultId - 1))
                Template.ResultButtons[offer.ResultId - 1].Show(offer, offer.ResultId == _model.SelectedResultButton);
        }

        Template.PreviewItemIcon.Initialize(_model.Preview);
        // The preview is empty until an item is picked, so the book stops turning as soon as there
        // is something to show.
        Template.FlipBookAnimation.SetActive(_model.Preview.IsEmpty);
    }
}
