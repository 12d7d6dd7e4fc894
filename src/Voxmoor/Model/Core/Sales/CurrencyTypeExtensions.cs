/*
 * Casts between the two currency enums by number. Both directions test the value against the
 * model's enum first, so a number that it doesn't define is logged and becomes coins instead of
 * travelling on as a nameless value.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Core.Sales;

/// <summary>Both sides number the currencies alike; an unknown one counts as coins.</summary>
public static class CurrencyTypeExtensions
{
    public static Currency ToCurrencyType(this pCurrency pCurrency)
    {
        if (Enum.IsDefined((Currency)pCurrency))
            return (Currency)pCurrency;
        Log.Error("ToCurrencyType", new ArgumentOutOfRangeException(nameof(pCurrency), pCurrency, null));
        return Currency.Coins;
    }

    public static pCurrency ToProtoCurrency(this Currency c)
    {
        if (Enum.IsDefined(c))
            return (pCurrency)c;
        Log.Error("Failed ToProtoCurrency", new ArgumentOutOfRangeException(nameof(c), c.ToString(), null));
        return pCurrency.Coins;
    }
}
