namespace Voxmoor.Model.Core.Sales;

public interface IMiniGameRewardsShop : IShop
{
    /// <summary>The rewards of the ranks, from the first down.</summary>
    IEnumerable<ShopItem>? LeaderboardCategory { get; }
}
