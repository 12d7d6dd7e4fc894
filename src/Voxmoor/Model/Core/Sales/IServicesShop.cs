namespace Voxmoor.Model.Core.Sales;

/// <summary>What other windows sell at their own buttons. A service that isn't offered gives none.</summary>
public interface IServicesShop : IShop
{
    ShopItem? GetOwnedRoomSlot();

    ShopItem? GetChangeGameMode();

    ShopItem? GetRespawnAtDeathPoint();

    ShopItem? GetTeleportToHomePoint();

    ShopItem? GetPremiumHomePoint();

    ShopItem? GetWayPoint();

    ShopItem? GetClanCustomImage();

    ShopItem? GetRenameClan();

    ShopItem? GetClanTagChange();

    IEnumerable<ShopItem> GetPrivateChestSlots();

    ShopItem? GetClanLevelUpgrade(int level);

    ShopItem? GetNicknameChange();

    /// <summary>0 when no levels are sold.</summary>
    int GetMaxClanLevel();
}
