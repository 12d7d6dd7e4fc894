using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Signals.Sales.Navigation;

namespace Voxmoor.Controller;

public abstract partial class ViewController<TView>
{
    /// <summary>Buys one, or sends the player to where the missing money is sold.</summary>
    /// <returns>Whether the player can pay.</returns>
    protected bool RequestBuy(ShopItem item, IAccount account)
    {
        if (item.Price is not { } price)
            throw new InvalidOperationException($"You can't purchase item without price. shopItemId: {item.Id}");
        var canPay = account.HasEnoughMoney(price);
        if (canPay)
            Publish(new BuyShopItemSignal(item, 1));
        else
            Publish(new ShowInsufficientFundsSignal(price));
        return canPay;
    }
}
