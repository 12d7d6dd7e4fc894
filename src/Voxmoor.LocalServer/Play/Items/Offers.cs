/*
 * Builds shop entries as protocol messages. Item makes the priced base that Thing completes with
 * an inventory item, and Group makes a named node without a price, which Pack turns into a
 * discounted offer.
 */
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>The nodes that catalogues are made of.</summary>
internal static class Offers
{
    private const int PackPercent = 80;

    public static pShopItem Item(pProductType type, long price, int quantity = 1, string? name = null, pCurrency currency = pCurrency.Coins)
    {
        var item = new pShopItem { Type = type, Quantity = quantity, Price = new pMoney { Amount = price, Currency = currency } };
        // Protobuf strings refuse null, so a missing name must be left unset.
        if (name != null)
            item.Name = name;
        return item;
    }

    /// <summary>A thing for the inventory.</summary>
    public static pShopItem Thing(pItem thing, long price, pCurrency currency = pCurrency.Coins)
    {
        var item = Item(pProductType.InventoryItem, price, currency: currency);
        item.Item = thing;
        return item;
    }

    public static pShopItem Group(string name, IEnumerable<pShopItem> items) => new() { Type = pProductType.Pack, Name = name, Subitems = { items } };

    /// <summary>Things that belong together, for less than one by one.</summary>
    public static pShopItem Pack(string name, IEnumerable<pShopItem> parts)
    {
        var pack = Group(name, parts);
        // Whole-number division rounds down: parts of 33 and 20 coins give 53 * 80 / 100 = 42.
        // Each part needs a price of its own, so a bare Group can't be one.
        pack.Price = new pMoney { Amount = pack.Subitems.Sum(part => part.Price.Amount) * PackPercent / 100 };
        return pack;
    }
}
