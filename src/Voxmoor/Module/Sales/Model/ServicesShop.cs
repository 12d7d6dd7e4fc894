/*
 * Holds single services, such as room slots, clan levels and teleports, which the rest of the game
 * looks up by product type. They lie at the root without categories, so lookups search Roots and
 * nothing deeper. It also sets the worth of gems in coins, which the other shops use through
 * ConvertToCoins. It gets no services shop itself and therefore must override that method.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Model;

public class ServicesShop(IAccount account)
    : Shop(pShopType.ServicesShop, requiresItemsUnderCategory: false, services: null, account), IServicesShop
{
    /// <summary>How many coins a gem is worth; 0 until the server has told.</summary>
    public long GemsToCoinsRate { get; private set; }

    public override void Update(pShop pShop)
    {
        // Must come first, since the rate is read from the new catalogue. Without a rate offer the
        // result is 1, so conversion never multiplies by 0 after an update.
        base.Update(pShop);
        GemsToCoinsRate = Math.Max(1, First(pProductType.GemsToCoins)?.Quantity ?? 0);
    }

    /// <summary>
    /// Coins pass unchanged and other amounts are multiplied: at a rate of 100, 5 gems become 500
    /// coins.
    /// </summary>
    public override Money ConvertToCoins(Money p) =>
        p.Currency == Currency.Coins ? p : Money.Coins(p.Amount * GemsToCoinsRate);

    public ShopItem? GetOwnedRoomSlot() => First(pProductType.OwnedRoom);

    public ShopItem? GetChangeGameMode() => First(pProductType.RoomModeChange);

    public ShopItem? GetRespawnAtDeathPoint() => First(pProductType.PremiumRespawn);

    public ShopItem? GetTeleportToHomePoint() => First(pProductType.Teleport);

    public ShopItem? GetPremiumHomePoint() => First(pProductType.PremiumHomePoint);

    public ShopItem? GetWayPoint() => First(pProductType.WayPoint);

    public ShopItem? GetClanCustomImage() => First(pProductType.ClanCustomImage);

    public ShopItem? GetRenameClan() => First(pProductType.ClanNameChange);

    public ShopItem? GetClanTagChange() => First(pProductType.ClanTagChange);

    public ShopItem? GetNicknameChange() => First(pProductType.NicknameChange);

    public IEnumerable<ShopItem> GetPrivateChestSlots() => ByType(pProductType.PrivateChestSlot);

    public IEnumerable<ShopItem> GetClanLevels() => ByType(pProductType.ClanLevel);

    /// <summary>
    /// The quantity of a clan level offer is the level it leads to; null if that level isn't sold.
    /// </summary>
    public ShopItem? GetClanLevelUpgrade(int level) => GetClanLevels().FirstOrDefault(item => item.Quantity == level);

    /// <summary>
    /// DefaultIfEmpty supplies a 0, as Max would throw on an empty catalogue.
    /// </summary>
    public int GetMaxClanLevel() => GetClanLevels().Select(item => item.Quantity).DefaultIfEmpty().Max();

    public IEnumerable<ShopItem> ByType(pProductType t) => Roots.Where(item => item.Type == t);

    private ShopItem? First(pProductType type) => ByType(type).FirstOrDefault();
}
