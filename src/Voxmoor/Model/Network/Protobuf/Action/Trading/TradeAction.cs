/*
 * Builds the steps of a trade as contracts with the partner's id, both offers and an optional
 * decision. Instances come only from the static factory methods, which choose what the private
 * constructor gets; the kind of step isn't sent, only this combination.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Trading;

/// <summary>One step of a trade with another player. Both offers are always sent, empty ones too.</summary>
public sealed class TradeAction : ProtoAction
{
    private TradeAction(
        long partnerId,
        IEnumerable<pItemStack>? myOffer = null,
        IEnumerable<pItemStack>? partnerOffer = null,
        bool? myDecision = null)
        : base(MessageType.TradeAction, ApplicationState.LoggedIn | ApplicationState.OnMap)
    {
        var contract = new pTradeContract
        {
            PartnerId = partnerId,
            MyItems = new pInventory { ItemStacks = { myOffer ?? [] } },
            PartnerItems = new pInventory { ItemStacks = { partnerOffer ?? [] } },
        };
        // True accepts the offers, false turns down the invitation, and null leaves the decision
        // unassigned.
        if (myDecision is { } decision)
            contract.MyDecision = decision;
        Msg.TradeAction = new pTradeAction { Contract = contract };
    }

    public static TradeAction CreateInitiateTrading(long partnerId) => new(partnerId);

    /// <summary>Accepting an invitation is inviting back.</summary>
    public static TradeAction CreateAcceptTrading(long partnerId) => new(partnerId);

    public static TradeAction CreateRejectTrading(long partnerId) => new(partnerId, myDecision: false);

    public static TradeAction CreateOfferChanged(long partnerId, IEnumerable<pItemStack> newOfferItems) =>
        new(partnerId, newOfferItems);

    /// <summary>
    /// Repeats both offers next to the decision, so the message states exactly what is accepted.
    /// </summary>
    public static TradeAction CreateOfferAccepted(
        long partnerId, IEnumerable<pItemStack> myOffer, IEnumerable<pItemStack> partnerOffer) =>
        new(partnerId, myOffer, partnerOffer, true);

    /// <summary>
    /// Sends no decision, since false belongs to CreateRejectTrading. The message equals that of
    /// CreateOfferChanged with the same items.
    /// </summary>
    public static TradeAction CreateOfferRejected(long partnerId, IEnumerable<pItemStack> myOffer) =>
        new(partnerId, myOffer);

    public override string ToString() => $"{ProtoActionType}: {Msg.TradeAction.ToCustomJsonString()}";
}
