using Voxmoor.Protocol;

namespace Voxmoor.Model.Core.Sales;

/// <summary>One shop's catalogue as the server sent it last.</summary>
public interface IShop
{
    int Id { get; }
    pShopType Type { get; }

    IReadOnlyList<ShopItem> Categories();

    ShopItem? GetByShopItemId(long shopItemId);

    ShopItem? GetByProductId(long productId);

    /// <summary>Whoever sells this item.</summary>
    ShopItem? GetByItem(int itemId, int itemMetadata);

    /// <summary>The first category that has something to buy.</summary>
    ShopItem? GetFirstActiveCategory();

    /// <summary>Makes prices comparable.</summary>
    Money ConvertToCoins(Money p);

    bool IsEmpty();
}
