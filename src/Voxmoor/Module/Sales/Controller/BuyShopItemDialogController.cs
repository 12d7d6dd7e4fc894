/*
 * Links the purchase dialog to the rest of the shop through signals. ShowBuyShopItemSignal fills
 * the view and then shows it. The player's choice leaves as another signal, and ShopController
 * turns purchases and favourites into requests to the server.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Module.Sales.View;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Sales.Navigation;

namespace Voxmoor.Module.Sales.Controller;

public interface IBuyShopItemDialogController
{
    void OnBuyShopItemClicked(ShopItem item, int quantity);

    void OnEquipShopItemClicked(ShopItem item);

    void UpdateFavorites(ShopItem item, bool isFavorite);
}

/// <summary>Offers one thing, and passes on what the player decides.</summary>
public sealed class BuyShopItemDialogController : ViewController<BuyShopItemDialog>, IBuyShopItemDialogController
{
    public void OnBuyShopItemClicked(ShopItem item, int quantity)
    {
        // Closing comes first, so a popup that a subscriber opens in answer to the signal appears
        // after the dialog is gone.
        CloseView();
        Publish(new BuyShopItemSignal(item, quantity));
    }

    public void OnEquipShopItemClicked(ShopItem item)
    {
        CloseView();
        Publish(new EquipSkinSignal(item.ProductId ?? 0));
    }

    public void UpdateFavorites(ShopItem item, bool isFavorite) => Publish(new UpdateShopFavoritesSignal(item, isFavorite));

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowBuyShopItemSignal>(signal =>
        {
            // Filled before it is shown, so the dialog's OnVisible finds it filled and doesn't do
            // the work twice.
            View.SetShopItem(signal.Item, signal.Quantity);
            ShowView();
        });
    }
}
