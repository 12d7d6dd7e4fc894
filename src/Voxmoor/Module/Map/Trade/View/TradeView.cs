/*
 * Draws the trade window: the inventory, both offers, the two buttons and the chat. Clicks,
 * presses and chat input go to TradeController, and nothing is changed in the model from here.
 * Changes come back as signals: a SlotUpdatedSignal redraws one slot, and a TradeUpdatedSignal
 * runs UpdateView, which redraws everything else from the model. The look of the agreement
 * therefore follows the server's contract, not the click.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Module.Map.Trade.Controller;
using Voxmoor.Module.Map.Trade.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Map.Trade.View;

public sealed class TradeViewTemplate : InventoryPaletteTemplate
{
    public UIInputAdvanced MessageInput { get; set; } = null!;
    public Label ChatMessagesLabel { get; set; } = null!;
    public ScrollView ChatScrollView { get; set; } = null!;
    public Label InventoryLabel { get; set; } = null!;
    public Label PartnerName { get; set; } = null!;
    public TextureWidget PartnerSkin { get; set; } = null!;
    public Sprite PartnerOfferFrame { get; set; } = null!;
    public PaletteTemplate PartnerOffer { get; set; } = null!;
    public Label MyPlayerName { get; set; } = null!;
    public TextureWidget MySkin { get; set; } = null!;
    public Sprite MyOfferFrame { get; set; } = null!;
    public PaletteTemplate MyOffer { get; set; } = null!;
    public UIButtonAdv AcceptOfferButton { get; set; } = null!;

    /// <summary>In the same place, once the offer is accepted.</summary>
    public UIButtonAdv RejectOfferButton { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Title.Text = LangResources.Trading.TradingWindowLabel;
        InventoryLabel.Text = LangResources.Trading.InventoryLabel;
        MessageInput.SetDefaultText(LangResources.Friendship.EnterMessage);
        AcceptOfferButton.Text = LangResources.Windows.Accept;
        RejectOfferButton.Text = LangResources.Windows.Cancel;
    }
}

public sealed class TradeView : InventoryPaletteView<TradeViewTemplate>
{
    private static readonly Color OfferAcceptedColor = Color.FromBytes(125, 255, 0);
    private static readonly Color OfferDefaultColor = Color.FromBytes(157, 173, 184);

    private readonly ITrade _model;
    private readonly TradeController _controller;
    private readonly SlotsWidget _myOfferSlotsWidget;
    private readonly SlotsWidget _partnerOfferSlotsWidget;
    private readonly IAccount _account;
    private readonly int _inputLengthRestrictions;

    public TradeView(TradeViewTemplate template, ITrade model, TradeController controller, IGenericFactory<InventorySlotWidget> itemFactory,
        SlotAnimationFactory animationFactory, ILocalizationService localizationService, IAccount account, IToolsService toolsService)
        : base(template, model, controller, itemFactory, animationFactory, localizationService)
    {
        (_model, _controller, _account) = (model, controller, account);
        // Read once here, and set on the input each time the window opens.
        _inputLengthRestrictions = toolsService.SetupProtocolSettings.MaxChatMessageLength;
        _myOfferSlotsWidget = new SlotsWidget(template.MyOffer.Grid, itemFactory, () => model.MyOfferItems);
        _partnerOfferSlotsWidget = new SlotsWidget(template.PartnerOffer.Grid, itemFactory, () => model.PartnerOfferItems);
        // Presses on both offers take the same way as those on the inventory; the model then
        // refuses to select the partner's slots.
        _myOfferSlotsWidget.Pressed += controller.OnPress;
        _partnerOfferSlotsWidget.Pressed += controller.OnPress;
        template.AcceptOfferButton.Clicked += () =>
        {
            // Switched off until the next UpdateView, so that a second click cannot send the
            // acceptance twice while the answer is on its way. The reject button does the same.
            template.AcceptOfferButton.IsActive = false;
            controller.OnAcceptOfferClicked();
        };
        template.RejectOfferButton.Clicked += () =>
        {
            template.RejectOfferButton.IsActive = false;
            controller.OnRejectOfferClicked();
        };
        var input = template.MessageInput;
        input.SubmitHandlers.Add(() =>
        {
            _controller.OnMessageSubmitted(input.Value);
            input.Value = "";
        });
        // A typed or pasted line break submits the message. The submit handler then empties the
        // input, so the break does not stay in it.
        input.ChangeHandlers.Add(() =>
        {
            if (input.Value.Contains('\n'))
                input.SubmitInput();
        });
        // The line break must pass, or the change handler above would never see it. Other symbols
        // pass only if chat allows them, and '\0' stands for a refused one.
        input.Validator = static (_, _, symbol) => symbol == '\n' || UserTextValidator.IsValidChatMessageSymbol(symbol) ? symbol : '\0';
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<SlotUpdatedSignal<Model.Trade>>(signal => Update(signal.Slot), true);
        Subscribe<TradeUpdatedSignal>(_ => UpdateView(), true);
    }

    protected override void OnVisible()
    {
        AnalyticsWrapper.LogEventWithHeaders(TradingConstants.AnalyticsWindowOpened);
        Template.MyPlayerName.Text = $"{_account.PlayerName} ({LangResources.Trading.OfferAreaYouLabel})";
        Template.MessageInput.Active = Prefs.EnableChat.Value;
        Template.MessageInput.CharacterLimit = _inputLengthRestrictions;
        foreach (var palette in new[] { Template.Palette, Template.MyOffer, Template.PartnerOffer })
            palette.ScrollView.ResetUpdateDelayed(2);
        // Signals may have come while the window was closed, so everything is drawn afresh on
        // opening.
        UpdateView();
        base.OnVisible();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        AnalyticsWrapper.LogEventWithHeaders(TradingConstants.AnalyticsWindowClosed);
    }

    protected override void Update(InventorySlot slot)
    {
        // Slots of different rows share their indexes, so the type picks the widget; what belongs
        // to neither offer goes to the base class.
        if (slot.InventoryType == InventoryType.Temp)
            _partnerOfferSlotsWidget.TryUpdate(slot);
        else if (slot.InventoryType == InventoryType.Private)
            _myOfferSlotsWidget.TryUpdate(slot);
        else
            base.Update(slot);
    }

    /// <summary>
    /// Null when the own offer has no widget for the slot.
    /// </summary>
    protected override Vector3? GetSlotPosition(InventorySlot slot) =>
        slot.InventoryType == InventoryType.Private ? _myOfferSlotsWidget.Find(slot)?.Transform.Position : base.GetSlotPosition(slot);

    private void UpdateView()
    {
        Template.PartnerName.Text = _model.Partner?.Nickname ?? "";
        // There is no partner once the model is cleared, and then the picture is emptied.
        Template.PartnerSkin.MainTexture = _model.Partner is { } partner ? PlayerSkins.Get(partner.Skin).Texture : null;
        Template.MySkin.MainTexture = PlayerSkins.Get(_account.SkinId).Texture;
        ShowNewestMessage();
        var contract = _model.TradeContract;
        // A side agrees only if its decision is present and true; without a contract both are
        // false.
        var (mine, partners) = (contract is { HasMyDecision: true, MyDecision: true }, contract is { HasPartnerDecision: true, PartnerDecision: true });
        // Undoes the switching off by a click. Enabled then chooses between the two buttons: if
        // only the player has agreed, Accept is disabled, Cancel is enabled, and the player's own
        // frame alone has the accepted colour.
        Template.AcceptOfferButton.IsActive = Template.RejectOfferButton.IsActive = true;
        Template.AcceptOfferButton.Enabled = !mine;
        Template.RejectOfferButton.Enabled = mine;
        Template.MyPlayerName.Color = Template.MyOfferFrame.Color = mine ? OfferAcceptedColor : OfferDefaultColor;
        Template.PartnerName.Color = Template.PartnerOfferFrame.Color = partners ? OfferAcceptedColor : OfferDefaultColor;
        _myOfferSlotsWidget.Update();
        _partnerOfferSlotsWidget.Update();
        Invalidate();
    }

    private void ShowNewestMessage()
    {
        var chat = Template.ChatScrollView;
        Template.ChatMessagesLabel.Text = _model.ChatMessages;
        // The bounds must be measured again after the new text, or the scrolling would go by the
        // old height.
        chat.InvalidateBounds();
        // Goes to the end, 1, when the text is taller than the view; a text that fits stays at the
        // top, 0.
        chat.SetDragAmount(0, chat.ShouldMoveVertically ? 1 : 0);
    }
}
