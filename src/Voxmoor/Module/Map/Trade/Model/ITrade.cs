using Voxmoor.Model.Core;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Map.Trade.Model;

/// <summary>A trade with another player. What is offered stays in the inventory until both agree.</summary>
public interface ITrade : IInventoryPalette
{
    /// <summary>What both have said, line by line.</summary>
    string ChatMessages { get; }

    /// <summary>The offers as the server knows them.</summary>
    pTradeContract? TradeContract { get; }

    IReadOnlyList<InventorySlot> MyOfferItems { get; }

    /// <summary>The smallest number without a partner.</summary>
    long PartnerId { get; }

    IReadOnlyList<InventorySlot> PartnerOfferItems { get; }
    User? Partner { get; }

    void AcceptOffer();

    void AcceptTrading(pUser partner);

    void AppendChatMessage(string message);

    /// <summary>Takes back the agreement.</summary>
    void RejectOffer();

    void RejectTrading(long partnerId);

    void SendChatMessage(string message);

    void SendTradingRequest(User user);

    void UpdateTradeContract(pTradeContract contract);
}
