using Voxmoor.Model.Core.Sales;
using Voxmoor.Protocol;
using Zorv.Signal;

namespace Voxmoor.Signals.Sales.Navigation;

/// <summary>Opens the shop of this type, or the room's own.</summary>
public sealed record ShowShopSignal(
    pShopType? Type = null, Func<bool>? PermitsBoughtInventoryItems = null) : INavigationSignal;

/// <summary>Opens the shop where the currency is sold.</summary>
public sealed record ShowAddCurrencySignal(Currency Currency) : INavigationSignal;

/// <summary>A price can't be paid.</summary>
public sealed record ShowInsufficientFundsSignal(Currency Currency) : INavigationSignal
{
    public ShowInsufficientFundsSignal(Money amount) : this(amount.Currency)
    {
    }
}

/// <summary>Offers a game item for sale, if the shop has it.</summary>
public sealed record ShowBuyItemSignal(int ItemId, short Metadata = 0, int Quantity = 1) : INavigationSignal;

/// <summary>Opens the shop at the skin that the player wears.</summary>
public sealed record ShowEditSkinSignal : INavigationSignal;

public sealed record OwnedRoomSlotPurchaseFailedSignal : INavigationSignal;

public sealed record PurchaseSucceededSignal : INavigationSignal, IOptionalSignal;

/// <summary>Opens the dialog that offers one item.</summary>
public sealed record ShowBuyShopItemSignal(ShopItem Item, int Quantity = 1) : INavigationSignal;

/// <summary>The player has agreed to the price.</summary>
public sealed record BuyShopItemSignal(ShopItem Item, int Quantity = 1) : INavigationSignal;

public sealed record UpdateShopFavoritesSignal(ShopItem Item, bool IsFavorite) : INavigationSignal;
