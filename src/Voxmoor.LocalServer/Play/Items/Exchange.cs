using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>Coins for gems and gems for coins: the categories that the plus buttons beside the balances open.</summary>
internal static class Exchange
{
    public const int CoinsPerGem = 100;

    /// <summary>Gems cost more than they fetch, so that nobody gets rich by changing back and forth.</summary>
    private const int CoinsForAGem = 150;

    private static readonly int[] Lots = [2, 10, 50];

    public static IEnumerable<pShopItem> Categories() =>
    [
        Offers.Group("COINS",
            Lots.Select(gems => Offers.Item(pProductType.GemsToCoins, gems, gems * CoinsPerGem, $"Coins{gems * CoinsPerGem}", pCurrency.Gems))),
        Offers.Group("GEMS", Lots.Select(gems => Offers.Item(pProductType.GemsToCoins, gems * CoinsForAGem, gems, $"Gems{gems}"))),
    ];

    /// <summary>The money that an offer of this kind gives.</summary>
    public static pMoney Yield(pShopItem offer) =>
        new() { Amount = offer.Quantity, Currency = offer.Price.Currency == pCurrency.Gems ? pCurrency.Coins : pCurrency.Gems };
}
