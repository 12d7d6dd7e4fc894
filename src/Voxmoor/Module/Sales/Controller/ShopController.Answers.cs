/*
 * Takes the server's answers about catalogues and purchases and turns them into model updates,
 * signals and popups. New catalogues go to Shops, which tells the views by itself. A failed
 * purchase is first matched to its offer, then to the room slot's own handling, and last to a
 * message chosen by error code.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Navigation;

namespace Voxmoor.Module.Sales.Controller;

// What the server says.
public sealed partial class ShopController
{
    public void Process(ShopsDataEvent e)
    {
        Log.Debug(() => $"Detailed ShopsDataEvent : {string.Join(", ", e.Shops)}");
        _shops.Update(e.Shops);
    }

    /// <summary>What was bought and what is left comes with the account.</summary>
    public void Process(PurchaseSucceededEvent e)
    {
        Log.Info(() => $"Purchase of {_shops.Get(e.ShopType).GetByShopItemId(e.ShopItemId)?.Name} shopItemId:{e.ShopItemId} in {e.ShopType} succeeded");
        Publish<PurchaseSucceededSignal>();
    }

    public void Process(PurchaseFailedEvent e)
    {
        // The offer may be gone from the current catalogue. Without it there is nothing to name or
        // offer again, so the failure is logged and the player gets no message.
        if (_shops.Get(e.ShopType).GetByShopItemId(e.ShopItemId) is not { } offer)
        {
            Log.Error($"PurchaseFailedEvent. Unable to find shopItem in {e.ShopType} shopItemId {e.ShopItemId}");
            return;
        }

        // Compared by id, since nodes are replaced with each catalogue. A failed room slot skips
        // the general messages below: its signal goes out for every error code, and the popup is
        // added for the account limit alone.
        if (e.ShopType == pShopType.ServicesShop && _shops.GetServices().GetOwnedRoomSlot()?.Id == offer.Id)
        {
            if (e.ErrorCode == ActionError.AccountLimitReached)
                Publish(new ShowPopupSignal(LangResources.ActionErrors.RoomLimitExceeded));
            Publish<OwnedRoomSlotPurchaseFailedSignal>();
            return;
        }

        switch (e.ErrorCode)
        {
            case ActionError.NewbieRestriction:
                Publish(new ShowPopupSignal(LangResources.ActionErrors.NewbieRestrictionPurchase));
                break;
            // Must stand before the case without a condition. With room for 3, the player is
            // offered 3; with 0 or no number given, the inventory counts as full.
            case ActionError.NotEnoughInventorySpace when e.AvailableInventorySpace is >= 1 and var space:
                OfferFewer(offer, space);
                break;
            case ActionError.NotEnoughInventorySpace:
                Publish(new ShowPopupSignal(LangResources.Messages.InventoryIsFullWarning));
                break;
            case ActionError.InsufficientFunds:
                Publish(new ShowPopupSignal(LangResources.Shop.InsufficientFunds));
                break;
            default:
                Log.Error($"Unhandled error {e.ErrorCode} in purchase failed event");
                Publish(new ShowPopupSignal(LangResources.ActionErrors.BadRequest));
                break;
        }
    }

    /// <summary>
    /// Yes doesn't buy at once: it opens the purchase dialog again with the smaller quantity, and
    /// the player confirms there.
    /// </summary>
    private void OfferFewer(ShopItem offer, int space) => Publish(new ShowPopupSignal(
        string.Format(LangResources.Shop.NotEnoughInventorySpace, space), LangResources.Common.Yes, LangResources.Windows.Cancel,
        positiveAction: () => OnBuyButtonClicked(offer, space)));
}
