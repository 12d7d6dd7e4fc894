/*
 * Holds the MinigameRewardsShop catalogue and gives direct access to its leaderboard offers.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Model;

public class MiniGameRewardsShop(IServicesShop services, IAccount account)
    : Shop(pShopType.MinigameRewardsShop, requiresItemsUnderCategory: true, services, account), IMiniGameRewardsShop
{
    /// <summary>
    /// Null if the catalogue has no such category.
    /// </summary>
    public IEnumerable<ShopItem>? LeaderboardCategory => GetCategory(LeaderboardCategoryName)?.Children();
}
