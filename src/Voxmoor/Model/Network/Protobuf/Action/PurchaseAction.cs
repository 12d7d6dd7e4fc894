/*
 * Builds a purchase request from the shop, its version, the item and the quantity.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action;

/// <summary>Buys a shop item.</summary>
public sealed class PurchaseAction : ProtoAction
{
    /// <summary>
    /// Marks a purchase for which no quantity was given. It goes out as 0, and other values are
    /// sent unchanged.
    /// </summary>
    private const int NoQuantity = int.MinValue;

    public PurchaseAction(int shopId, long shopItemId, int shopVersion, int quantity)
        : base(MessageType.PurchaseAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.PurchaseAction = new pPurchaseAction
        {
            ShopId = shopId,
            ShopItemId = shopItemId,
            ShopVersion = shopVersion,
            Quantity = quantity == NoQuantity ? 0 : quantity,
        };
}
