/*
 * Shows the private chest's slots beside the player's and offers up to two purchases of more
 * slots. Clicks go straight to the controller. When PrivateChestButtonsUpdatedSignal arrives, the
 * view reads both offers from the model, fills or disables each button, and then lets the template
 * move the trash button to fit. Slot changes come by their own signal and redraw one slot.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Map.Inventory.View;

public sealed class PrivateChestTemplate : PaletteBlockEntityTemplate
{
    /// <summary>Leaves room for both buttons that sell slots.</summary>
    private const int AboveBothButtons = 388;

    /// <summary>Some slots come for nothing.</summary>
    public SceneObject BonusIcon { get; set; } = null!;
    public UIButtonAdv BuySlotsButton { get; set; } = null!;
    public Label BuySlotsPriceLabel { get; set; } = null!;
    public Sprite BuySlotsCurrencyIcon { get; set; } = null!;
    public UIButtonAdv BuyAllSlotsButton { get; set; } = null!;
    public Label BuyAllSlotsPriceLabel { get; set; } = null!;
    public Sprite BuyAllSlotsCurrencyIcon { get; set; } = null!;
    public Widget ChestTrashButtonWidget { get; set; } = null!;

    /// <summary>
    /// Must run after both buttons have got their Enabled state, since that state decides where the
    /// trash button goes.
    /// </summary>
    public void UpdateButtonsAnchors()
    {
        // Taken before either anchor changes, so that the button moves without changing its
        // height. With the top at 160 and the bottom at 100, the height is 60; when both buy
        // buttons are enabled, the bottom becomes 388 and the top 448.
        var height = ChestTrashButtonWidget.TopAnchor.Absolute - ChestTrashButtonWidget.BottomAnchor.Absolute;
        // With fewer than two buy buttons the trash button takes the bottom edge of the button
        // that buys all slots.
        var bottom = BuySlotsButton.Enabled && BuyAllSlotsButton.Enabled ? AboveBothButtons : BuyAllSlotsButton.Background!.BottomAnchor.Absolute;
        ChestTrashButtonWidget.BottomAnchor.Absolute = bottom;
        ChestTrashButtonWidget.TopAnchor.Absolute = bottom + height;
        ChestTrashButtonWidget.ResetAndUpdateAnchors();
    }
}

public sealed class PrivateChestView : DoublePalettesView<PrivateChestTemplate>
{
    private readonly PrivateChestTemplate _template;
    private readonly IPrivateChest _model;

    public PrivateChestView(PrivateChestTemplate template, IPrivateChest model, PrivateChestController controller,
        IGenericFactory<InventorySlotWidget> itemFactory, SlotAnimationFactory animationFactory, ILocalizationService localizationService)
        : base(template, model, controller, itemFactory, animationFactory, localizationService)
    {
        (_template, _model) = (template, model);
        template.BuySlotsButton.Clicked += controller.OnBuySlotsClicked;
        template.BuyAllSlotsButton.Clicked += controller.OnBuyAllSlotsClicked;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<SlotUpdatedSignal<PrivateChest>>(signal => Update(signal.Slot), true);
        Subscribe<PrivateChestButtonsUpdatedSignal>(_ => UpdateButtons(), true);
    }

    private void UpdateButtons()
    {
        var hasBonus = _model.IsBonusIconShouldBeEnabled;
        _template.BonusIcon.SetActive(hasBonus);
        // The text ends at whichever icon stands next to it: the bonus icon when it is shown,
        // otherwise the currency icon.
        _template.BuySlotsButton.Label!.RightAnchor.Target = hasBonus ? _template.BonusIcon.Transform : _template.BuySlotsCurrencyIcon.Transform;

        var slots = _model.BuySlotsButtonModel;
        // The free slots are taken off the number in the text, as the bonus icon stands for them:
        // with 5 bonus slots, an offer of 20 would read 15. Without an offer the number is null,
        // and the text is dropped by UpdateButton.
        UpdateButton(slots, _template.BuySlotsButton, _template.BuySlotsPriceLabel, _template.BuySlotsCurrencyIcon,
            string.Format(LangResources.Survival.BuyPrivateChestSlots, slots?.Quantity - (hasBonus ? PrivateChest.BonusSlots : 0)));
        var all = _model.BuyAllSlotsButtonModel;
        UpdateButton(all, _template.BuyAllSlotsButton, _template.BuyAllSlotsPriceLabel, _template.BuyAllSlotsCurrencyIcon,
            string.Format(LangResources.Survival.BuyAllPrivateChestSlots, all?.Quantity));
        _template.UpdateButtonsAnchors();
    }

    /// <summary>
    /// A null offer means that there is nothing to sell: the button is disabled and its old text,
    /// price and icon are left as they were, to be overwritten by the next offer.
    /// </summary>
    private static void UpdateButton(ShopItem? offer, UIButtonAdv button, Label priceLabel, Sprite currencyIcon, string text)
    {
        button.Enabled = offer != null;
        if (offer == null)
            return;
        button.Text = text;
        priceLabel.Text = $"{offer.RequirePrice.Amount}";
        currencyIcon.SpriteName = offer.RequirePrice.GetSpriteName();
    }
}
