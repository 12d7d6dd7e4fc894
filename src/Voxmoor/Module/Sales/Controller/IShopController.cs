using Voxmoor.Model.Core.Sales;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Controller;

/// <summary>What the player does in the shop's window.</summary>
public interface IShopController
{
    /// <param name="scrollTo">What the player should see first in it.</param>
    void OnShopItemClicked(ShopItem shopItem, ShopItem? scrollTo);

    void OnBuyPackButtonClicked(ShopItem shopItem);

    void OnExitButtonClicked();

    void OnSearchSubmitted(pShopType shopType, string value);

    void OnFestButtonClicked();
}
