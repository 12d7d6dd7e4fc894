/*
 * Holds all shops by type and is the way to them for controllers. Catalogues from the server go to
 * the matching shop, then the account's recent purchases and favourites are filled in, and
 * ShopsUpdatedSignal is published last so that listeners see finished data. Purchases and changes
 * of favourites are only sent as requests. Their effect shows when the account is updated.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Sales.Model;
using Zorv.Model;

namespace Voxmoor.Module.Sales.Model;

public class Shops : BaseModel, IShops
{
    private readonly IAccount _account;
    private readonly IProcessActionService _processActionService;
    private readonly Dictionary<pShopType, Shop> _shops;

    public Shops(
        IAccount account, IProcessActionService processActionService, ServicesShop services, GlobalShop global,
        TraderShop trader, DailyBonusShop dailyBonuses, MiniGameRewardsShop miniGameRewards, ProShop proShop,
        EggWarsShop eggWarsShop)
    {
        _account = account;
        _processActionService = processActionService;
        // Each shop must have its own type, because ToDictionary throws on a duplicate key.
        _shops = new Shop[] { services, global, trader, dailyBonuses, miniGameRewards, proShop, eggWarsShop }
            .ToDictionary(shop => shop.Type);
    }

    /// <summary>A room whose shop this client doesn't know has the global one.</summary>
    public IShop GetRoomShop() => _shops.GetValueOrDefault(_account.ShopType) ?? Get(pShopType.GlobalShop);

    public IServicesShop GetServices() => (IServicesShop)Get(pShopType.ServicesShop);

    public IShop GetDailyBonuses() => Get(pShopType.DailyBonusShop);

    public IMiniGameRewardsShop GetMiniGameRewards() => (IMiniGameRewardsShop)Get(pShopType.MinigameRewardsShop);

    /// <summary>
    /// Throws for a type that has no shop, unlike GetRoomShop, which falls back to the global one.
    /// </summary>
    public Shop Get(pShopType shopType) => _shops[shopType];

    /// <summary>Takes over the catalogues that the server sent.</summary>
    public void Update(IEnumerable<pShop> shops)
    {
        // Of several catalogues for one shop the last one counts.
        foreach (var pShop in shops.GroupBy(shop => shop.Type).Select(same => same.Last()))
        {
            // A type this client doesn't know is passed over, and the others are still updated.
            if (!_shops.TryGetValue(pShop.Type, out var shop))
                continue;
            try
            {
                shop.Update(pShop);
            }
            catch (Exception e)
            {
                // Names the shop that failed. The exception also ends the loop, so later shops and
                // the refill below are left out.
                throw new InvalidOperationException($"Failed to update shop {pShop.Type}", e);
            }
        }

        // New catalogues bring new nodes, so recent purchases and favourites must be filled from
        // them before anyone is told.
        OnAccountUpdated();
    }

    public void OnAccountUpdated()
    {
        UpdateRecent();
        UpdateFavorites();
        Publish<ShopsUpdatedSignal>();
    }

    public void UpdateRecent() => UpdateCategory(Shop.RecentCategory, _account.RecentShopItemIds);

    public void UpdateFavorites() => UpdateCategory(Shop.FavoriteCategory, _account.FavoriteShopItemIds);

    /// <summary>Asks for a purchase. What comes of it arrives with the account.</summary>
    public void Buy(ShopItem item, int quantity) =>
        _processActionService.PurchaseAction(item.ShopType(), item.Id, item.ShopVersion(), quantity);

    public void UpdateFavorite(ShopItem item, bool isFavorite) =>
        _processActionService.UpdateFavoriteShopItem(item.Id, isFavorite);

    /// <summary>
    /// Every shop gets all ids and keeps those it sells.
    /// </summary>
    private void UpdateCategory(string categoryName, IReadOnlyCollection<long> shopItemIds)
    {
        foreach (var shop in _shops.Values)
            shop.UpdateCategory(categoryName, shopItemIds);
    }
}
