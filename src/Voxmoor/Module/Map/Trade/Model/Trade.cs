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

/// <remarks>A slot of the player's offer remembers the slot of the inventory that it stands for, which is shaded.</remarks>
public class Trade(IProcessActionService processActionService, IItemStackFactory itemStackFactory)
    : InventoryPalette(processActionService), ITrade
{
    private const int OfferInventorySize = Limits.TradeSlots;
    private const long NoPartner = long.MinValue;

    private readonly InventorySlot[] _myOfferSlots = CreateSlots(InventoryType.Private);
    private readonly InventorySlot[] _partnerOfferSlots = CreateSlots(InventoryType.Temp);

    public string ChatMessages { get; private set; } = "";
    public pTradeContract? TradeContract { get; private set; }
    public IReadOnlyList<InventorySlot> MyOfferItems => _myOfferSlots;
    public IReadOnlyList<InventorySlot> PartnerOfferItems => _partnerOfferSlots;
    public long PartnerId { get; private set; } = NoPartner;
    public User? Partner { get; private set; }

    // Between the players

    public void SendTradingRequest(User user)
    {
        SetPartner(user);
        Send(TradeAction.CreateInitiateTrading(user.Id));
        AnalyticsWrapper.LogEventWithHeaders(TradingConstants.AnalyticsInvitationSent);
    }

    public void AcceptTrading(pUser partner)
    {
        Send(TradeAction.CreateAcceptTrading(partner.Id));
        SetPartner(new User(partner));
    }

    public void RejectTrading(long partnerId) => Send(TradeAction.CreateRejectTrading(partnerId));

    public void AcceptOffer()
    {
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
        TradeContract = contract;
        Copy(contract.MyItems, _myOfferSlots);
        Copy(contract.PartnerItems, _partnerOfferSlots);
        Publish<TradeUpdatedSignal>();
    }

    public void SendChatMessage(string message)
    {
        message = message.Trim().Replace("\r", "").Replace("\n", "");
        if (message.Length > 0)
            ProcessActionService.ChatAction(BadWordFilter.ReplaceBadWords(message), targetUserId: PartnerId);
    }

    public void AppendChatMessage(string message)
    {
        ChatMessages += "\n" + message;
        Publish<TradeUpdatedSignal>();
    }

    // The player's inventory

    public override void Clear()
    {
        (TradeContract, Partner, PartnerId, ChatMessages) = (null, null, NoPartner, "");
        foreach (var slot in _myOfferSlots.Concat(_partnerOfferSlots))
        {
            var parent = slot.ParentSlotIndex;
            ResetSlot(slot, clearItemStack: true);
            UpdateShadingState(parent);
        }

        base.Clear();
    }

    public override void SetSlotProgress(InventorySlot slot, float progress)
    {
        if (slot.InventoryType == InventoryType.Player)
            base.SetSlotProgress(slot, progress);
    }

    public override void GroupSimilar(InventorySlot slot)
    {
    }

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<Trade>(slot));

    /// <summary>Items go between the inventory and the player's own offer only.</summary>
    protected override bool IsReadyToMove() => base.IsReadyToMove() && (IsMyOffer(SourceSlot!) || IsMyOffer(TargetSlot!))
        && SourceSlot!.InventoryType != TargetSlot!.InventoryType;

    protected override void ToggleSelectionState(InventorySlot slot)
    {
        if (slot.InventoryType != InventoryType.Temp)
            base.ToggleSelectionState(slot);
    }

    protected override void UpdateShadingState(InventorySlot slot)
    {
        var isShaded = !slot.ItemStack.IsEmpty && _myOfferSlots.Any(offer => offer.ParentSlotIndex == slot.Index);
        if (slot.IsShaded == isShaded)
            return;
        slot.IsShaded = isShaded;
        OnSlotUpdated(slot);
    }

    /// <summary>Nothing moves before the deal: only the offer changes.</summary>
    protected override void SendMoveItemStackAction(MoveItemsStack move)
    {
        if (move.From == InventoryType.Player)
            Offer(Slots[move.SourceSlot], _myOfferSlots[move.TargetSlot]);
        else if (move.To == InventoryType.Player)
            Offer(Slots[move.TargetSlot], _myOfferSlots[move.SourceSlot]);
        Send(TradeAction.CreateOfferChanged(PartnerId, ToStacks(_myOfferSlots)));
    }

    /// <summary>The same slot once more takes the offer back.</summary>
    private void Offer(InventorySlot slot, InventorySlot offer)
    {
        var parent = offer.ParentSlotIndex;
        var stack = parent == slot.Index ? ItemStack.Empty : Selected(slot);
        // What is on offer already goes on to the new place.
        foreach (var other in _myOfferSlots.Where(other => other.ParentSlotIndex == slot.Index))
            ResetSlot(other, clearItemStack: true);
        offer.Reinitialize(stack, resetParent: true);
        if (!stack.IsEmpty)
            offer.ParentSlotIndex = slot.Index;
        OnSlotUpdated(offer);
        slot.Selected = false;
        UpdateShadingState(slot);
        UpdateShadingState(parent);
        OnSlotUpdated(slot);
    }

    private void UpdateShadingState(int slot)
    {
        if (Slots.InBounds(slot))
            UpdateShadingState(Slots[slot]);
    }

    private void Copy(pInventory? inventory, InventorySlot[] slots)
    {
        var stacks = inventory?.ItemStacks;
        for (var i = 0; i < Math.Min(stacks?.Count ?? 0, slots.Length); i++)
            Refill(slots[i], itemStackFactory.CreateItemStack(stacks![i]), resetParent: false);
    }

    private void SetPartner(User user) => (Partner, PartnerId) = (user, user.Id);

    private void Send(TradeAction action) => ProcessActionService.SendTradingAction(action);

    private static bool IsMyOffer(InventorySlot slot) => slot.InventoryType == InventoryType.Private;

    private static IEnumerable<pItemStack> ToStacks(IEnumerable<InventorySlot> slots) =>
        slots.Select(slot => ProtoFactory.CreatePItemStack(slot.ItemStack)!);

    private static InventorySlot[] CreateSlots(InventoryType type) =>
        [.. Enumerable.Range(0, OfferInventorySize).Select(i => new InventorySlot(i, type))];
}
