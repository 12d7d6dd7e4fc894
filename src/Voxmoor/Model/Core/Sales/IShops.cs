namespace Voxmoor.Model.Core.Sales;

/// <summary>The shops of the account.</summary>
public interface IShops
{
    /// <summary>The one of the room that the player is in.</summary>
    IShop GetRoomShop();

    IServicesShop GetServices();

    IShop GetDailyBonuses();

    IMiniGameRewardsShop GetMiniGameRewards();
}
