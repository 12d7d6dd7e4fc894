using Voxmoor.Protocol;

namespace Voxmoor.Model.Core.Sales;

/// <summary>A price, a reward or a balance. What may be missing is an optional value, never an amount of 0.</summary>
public readonly record struct Money(Currency Currency, long Amount)
{
    // Sprites of the store's atlas.
    public const string CoinSpriteName = "Store/CoinIcon";
    public const string GemSpriteName = "Store/GemIcon";
    public const string CustomFestSpriteName = "Store/Sun";

    public static Money Coins(long amount) => new(Currency.Coins, amount);

    public static Money Gems(long amount) => new(Currency.Gems, amount);

    public static Money Create(pMoney money) => new(money.Currency.ToCurrencyType(), money.Amount);

    public string GetSpriteName() => GetSpriteName(Currency);

    public static string GetSpriteName(Currency currency)
    {
        switch (currency)
        {
            case Currency.Coupons:
                return CustomFestSpriteName;
            case Currency.Gems:
                return GemSpriteName;
            case Currency.Coins:
                return CoinSpriteName;
            default:
                Log.Warn($"Currency {currency} not supported");
                return CoinSpriteName;
        }
    }

    public override string ToString() => $"{Amount} {Currency}";
}
