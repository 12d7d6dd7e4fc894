/*
 * Holds the state of one trade: the partner, the last contract, the chat text and two rows of
 * offer slots. The player's steps go to the server as TradeActions, and the answers come back
 * through UpdateTradeContract, which fills the slots and publishes TradeUpdatedSignal for the
 * view. Moving a stack sends the whole own offer. Clear returns to the state without a partner and
 * has to follow a rejection, since RejectTrading only sends.
 */
using Voxmoor.Data;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Network.Protobuf.Action.Trading;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Module.Map.Trade.Model;

public class Trade(IProcessActionService processActionService, IItemStackFactory itemStackFactory)
    : BorrowingPalette(processActionService), ITrade
{
    private const int OfferInventorySize = Limits.TradeSlots;
    /// <summary>
    /// TradeController compares PartnerId with the same number to see whether a trade is on, so
    /// change both together.
    /// </summary>
    private const long NoPartner = long.MinValue;

    /// <summary>
    /// The inventory type marks the owner of a slot: Private is the player's own offer and Temp the
    /// partner's. Moving, selecting and drawing all go by it.
    /// </summary>
    private readonly InventorySlot[] _myOfferSlots = CreateSlots(InventoryType.Private);
    private readonly InventorySlot[] _partnerOfferSlots = CreateSlots(InventoryType.Temp);

    public string ChatMessages { get; private set; } = "";
    public pTradeContract? TradeContract { get; private set; }
    public IReadOnlyList<InventorySlot> MyOfferItems => _myOfferSlots;
    public IReadOnlyList<InventorySlot> PartnerOfferItems => _partnerOfferSlots;
    public long PartnerId { get; private set; } = NoPartner;
    public User? Partner { get; private set; }

    protected override InventorySlot[] Copies => _myOfferSlots;

    // Between the players

    public void SendTradingRequest(User user)
    {
        // The partner is set before the request goes out, so the controller already knows whose
        // answer to expect.
        SetPartner(user);
        Send(TradeAction.CreateInitiateTrading(user.Id));
        AnalyticsWrapper.LogEventWithHeaders(TradingConstants.AnalyticsInvitationSent);
    }

    public void AcceptTrading(pUser partner)
    {
        Send(TradeAction.CreateAcceptTrading(partner.Id));
        SetPartner(new User(partner));
    }

    /// <summary>
    /// Takes the id as a parameter because an invitation is also refused while no partner is set,
    /// or while PartnerId is about to be cleared.
    /// </summary>
    public void RejectTrading(long partnerId) => Send(TradeAction.CreateRejectTrading(partnerId));

    public void AcceptOffer()
    {
        // Sends both offers as they stand here. The agreement is not noted locally: it shows once
        // a contract with the decision comes back.
        Send(TradeAction.CreateOfferAccepted(PartnerId, ToStacks(_myOfferSlots), ToStacks(_partnerOfferSlots)));
        AnalyticsWrapper.LogEventWithHeaders(TradingConstants.AnalyticsOfferAccepted);
    }

    public void RejectOffer()
    {
        Send(TradeAction.CreateOfferRejected(PartnerId, ToStacks(_myOfferSlots)));
        AnalyticsWrapper.LogEventWithHeaders(TradingConstants.AnalyticsOfferRejected);
    }

    public void UpdateTradeContract(pTradeContract contract)
    {
        // Contract and slots are all in place before the signal, because listeners read them from
        // the model at once.
        TradeContract = contract;
        Copy(contract.MyItems, _myOfferSlots);
        Copy(contract.PartnerItems, _partnerOfferSlots);
        Publish<TradeUpdatedSignal>();
    }

    public void SendChatMessage(string message)
    {
        // Line breaks inside the text vanish without a space, so "a\nb" becomes "ab", and a
        // message of blanks alone is not sent. The text is not added to ChatMessages here; it
        // appears when the server sends it back.
        message = message.Trim().Replace("\r", "").Replace("\n", "");
        if (message.Length > 0)
            ProcessActionService.ChatAction(BadWordFilter.ReplaceBadWords(message), targetUserId: PartnerId);
    }

    public void AppendChatMessage(string message)
    {
        // Each line brings its break in front, so the text begins with an empty line: the first
        // "Hi" gives "\nHi".
        ChatMessages += "\n" + message;
        Publish<TradeUpdatedSignal>();
    }

    // The player's inventory

    public override void Clear()
    {
        (TradeContract, Partner, PartnerId, ChatMessages) = (null, null, NoPartner, "");
        // Only the partner's slots are reset here; the own ones are known to the base class
        // through Copies.
        foreach (var slot in _partnerOfferSlots)
            ResetSlot(slot, clearItemStack: true);
        base.Clear();
    }

    public override void SetSlotProgress(InventorySlot slot, float progress)
    {
        if (slot.InventoryType == InventoryType.Player)
            base.SetSlotProgress(slot, progress);
    }

    /// <summary>
    /// Does nothing on purpose of the override: the base class's grouping does not run during a
    /// trade.
    /// </summary>
    public override void GroupSimilar(InventorySlot slot)
    {
    }

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<Trade>(slot));

    /// <summary>Items go between the inventory and the player's own offer only.</summary>
    protected override bool IsReadyToMove() => base.IsReadyToMove() && (IsMyOffer(SourceSlot!) || IsMyOffer(TargetSlot!))
        && SourceSlot!.InventoryType != TargetSlot!.InventoryType;

    protected override void ToggleSelectionState(InventorySlot slot)
    {
        // The partner's slots cannot be selected, so they never become one end of a move that way.
        if (slot.InventoryType != InventoryType.Temp)
            base.ToggleSelectionState(slot);
    }

    /// <summary>Nothing moves before the deal: only the offer changes.</summary>
    protected override void SendMoveItemStackAction(MoveItemsStack move)
    {
        base.SendMoveItemStackAction(move);
        // Comes after the base call, so that any change it makes to the slots is in the message.
        // The full offer is sent, not just the moved stack.
        Send(TradeAction.CreateOfferChanged(PartnerId, ToStacks(_myOfferSlots)));
    }

    private void Copy(pInventory? inventory, InventorySlot[] slots)
    {
        var stacks = inventory?.ItemStacks;
        // Stops at the shorter of the two: surplus stacks are ignored, and a missing inventory
        // counts as 0 stacks and changes nothing.
        for (var i = 0; i < Math.Min(stacks?.Count ?? 0, slots.Length); i++)
            Refill(slots[i], itemStackFactory.CreateItemStack(stacks![i]), resetParent: false);
    }

    private void SetPartner(User user) => (Partner, PartnerId) = (user, user.Id);

    private void Send(TradeAction action) => ProcessActionService.SendTradingAction(action);

    private static bool IsMyOffer(InventorySlot slot) => slot.InventoryType == InventoryType.Private;

    /// <summary>
    /// Gives one entry for each slot, empty ones included, so the place in the sequence is the
    /// slot's index. The slots are read when the sequence is walked, not when this method returns.
    /// </summary>
    private static IEnumerable<pItemStack> ToStacks(IEnumerable<InventorySlot> slots) =>
        slots.Select(slot => ProtoFactory.CreatePItemStack(slot.ItemStack)!);

    /// <summary>
    /// Both rows count from 0, so an index alone does not identify a slot; the type is needed too.
    /// </summary>
    private static InventorySlot[] CreateSlots(InventoryType type) =>
        [.. Enumerable.Range(0, OfferInventorySize).Select(i => new InventorySlot(i, type))];
}
