/*
 * Checks the shop catalogues: savings, navigation between offers, favourites, search and
 * purchases. The constructor builds all the shop models around one account and gives the services
 * shop a rate for turning gems into coins. Tests send whole catalogues through Shops.Update, which
 * passes each one to the shop of its type, and then query the global shop. The helpers at the end
 * build the catalogue messages as trees of packs and offers.
 */
using Voxmoor.Model.Options;
using Voxmoor.Module.Sales.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Tests.World;
using Xunit;

namespace Voxmoor.Tests.Models;

public class ShopTests
{
    private readonly IProcessActionService _actions = Substitute.For<IProcessActionService>();
    private readonly IAccount _account = Substitute.For<IAccount>();
    private readonly ServicesShop _services;
    private readonly GlobalShop _shop;
    private readonly Shops _shops;

    public ShopTests()
    {
        TestItems.Create(new TestWorld());
        // The account returns this same room object each time, so a test can change the permission
        // on it later.
        _account.Room.Returns(new pRoom { PermitsInventoryShopping = true });
        _services = new ServicesShop(_account);
        _shop = new GlobalShop(_services, _account);
        _shops = new Shops(
            _account, _actions, _services, _shop, new TraderShop(_services, _account), new DailyBonusShop(_services, _account),
            new MiniGameRewardsShop(_services, _account), new ProShop(_services, _account), new EggWarsShop(_services, _account));
        // One gem is worth 100 coins; the saving of packs priced in gems depends on this.
        _shops.Update([Shop(pShopType.ServicesShop, Offer(90, pProductType.GemsToCoins, quantity: 100))]);
    }

    [Fact]
    public void PacksTellWhatTheySave()
    {
        // The saving is measured against the pack's price: parts of 1500 against 1000 give 50.
        // Parts of 2000 would give 100 but are held at 99, and a price of 0 gives 0.
        Assert.Equal((0, 50, 21, 99, 0), (Saving(1000, 500, 500), Saving(1000, 750, 750), Saving(1000, 600, 600),
            Saving(1000, 1000, 1000), Saving(0, 500)));
        // At 100 coins each, 10 gems are 1000 coins, and the parts cost 1500, which again makes
        // 50.
        var inGems = new MutableShopItem(Pack(1, [Offer(2, price: 750), Offer(3, price: 750)], 10, pCurrency.Gems), _shop, null);
        Assert.Equal(50, inGems.SavePercentage);
    }

    [Fact]
    public void ManyFaultyCataloguesAreToldInOneLine()
    {
        using var log = new LogCapture();
        // Offers outside a pack belong to no category and count as faulty. Here 2000 of them must
        // still give just one logged error.
        _shops.Update(Enumerable.Range(0, 1000).Select(_ => Shop(pShopType.GlobalShop, Offer(7), Offer(8))));
        Assert.Single(log.Errors);
    }

    [Fact]
    public void OffersKnowTheirNeighboursAndCategories()
    {
        // Pack 1 holds 2, 3 and 6, and pack 3 holds 4 and 5. Offer 7 stands outside any pack and
        // is therefore not found afterwards.
        _shops.Update([Shop(pShopType.GlobalShop, Pack(1, [Offer(2), Pack(3, [Offer(4), Offer(5)]), Offer(6)]), Offer(7))]);
        var first = _shop.GetByShopItemId(2)!;
        Assert.Equal([1L], _shop.Categories().Select(item => item.Id));
        // Neighbours form a ring: before the first entry comes the last one, 6.
        Assert.Equal((6, 3), (first.Prev().Id, first.Next().Id));
        Assert.Equal(1, _shop.GetByShopItemId(5)!.RootCategory().Id);
        // Offer 2 is passed over; the result is the first offer inside the nested pack.
        Assert.Equal(4, _shop.Categories()[0].FirstChildWithItem().Id);
        Assert.Null(_shop.GetByShopItemId(7));
    }

    [Fact]
    public void FavouritesFollowTheAccountAndPurchasesNameTheCatalogue()
    {
        // The favourites keep the account's order, 5 before 2, and 99 is skipped because the
        // catalogue does not have it.
        _account.FavoriteShopItemIds.Returns([5L, 99, 2]);
        _shops.Update([Shop(pShopType.GlobalShop, Pack(1, [Offer(2), Offer(5)]), Pack(10, [], name: "FAVORITE"))]);
        Assert.Equal([5L, 2L], _shop.GetCategory("FAVORITE")!.SubItems().Select(item => item.Id));
        Assert.True(_shop.GetByShopItemId(2)!.IsFavorite());

        _shops.Buy(_shop.GetByShopItemId(2)!, 3);
        // The 17 is the version that the Shop helper gives each catalogue; the purchase sends it
        // along with the item id and the amount.
        _actions.Received(1).PurchaseAction(pShopType.GlobalShop, 2, 17, 3);
    }

    [Fact]
    public void SearchFindsBeginningsOfWordsAndPutsWhatCanBeBoughtFirst()
    {
        // Inventory items can no longer be bought, which moves 2 and 3 behind offer 4 in the
        // results.
        _account.Room!.PermitsInventoryShopping = false;
        _shops.Update([Shop(pShopType.GlobalShop,
            Pack(1, [Item(2, 267), Item(3, 268), Offer(4, name: "Swamp oak"), Offer(5, name: "Answer")]), Pack(10, [], name: "SEARCH"))]);
        // Spaces around the text and upper case do not matter. "Answer" contains "sw" only inside
        // a word and is not found. Items 2 and 3 are both named "Offer", so they are matched
        // through their item type instead.
        _shop.UpdateSearchResults(" SW ");
        Assert.Equal([4L, 2L, 3L], _shop.GetCategory("SEARCH")!.SubItems().Select(item => item.Id));
        // A blank search empties the category instead of listing everything.
        _shop.UpdateSearchResults(" ");
        Assert.Empty(_shop.GetCategory("SEARCH")!.SubItems());
    }

    [Fact]
    public void ShopsThatThisClientDoesNotKnowArePassedOver()
    {
        // No shop model takes the wardrobe catalogue. It must not stop the global one that follows
        // it from being loaded.
        _shops.Update([Shop(pShopType.WardrobeShop, Pack(1, [])), Shop(pShopType.GlobalShop, Pack(2, []))]);
        Assert.Equal(2, _shops.GetRoomShop().Categories()[0].Id);
        Assert.Equal(0, _services.GetMaxClanLevel());
    }

    /// <summary>
    /// The pack has id 1, so the parts are numbered from 2 to keep the ids distinct.
    /// </summary>
    private int Saving(int price, params int[] parts) =>
        new MutableShopItem(Pack(1, [.. parts.Select((part, i) => Offer(i + 2, price: part))], price), _shop, null).SavePercentage;

    private static pShop Shop(pShopType type, params pShopItem[] items) => new() { Type = type, Version = 17, Items = { items } };

    private static pShopItem Pack(long id, pShopItem[] items, int? price = null, pCurrency currency = pCurrency.Coins, string name = "PACK") =>
        Offer(id, pProductType.Pack, price, currency, name, items: items);

    private static pShopItem Item(long id, int item)
    {
        var offer = Offer(id, pProductType.InventoryItem);
        offer.Item = new pItem { Type = item };
        return offer;
    }

    /// <summary>
    /// Without a price the field stays unset, which is not the same as a price of 0.
    /// </summary>
    private static pShopItem Offer(
        long id, pProductType type = pProductType.Skin, int? price = null, pCurrency currency = pCurrency.Coins,
        string name = "Offer", int quantity = 1, pShopItem[]? items = null) => new()
        {
            Id = id,
            Type = type,
            Name = name,
            Quantity = quantity,
            Subitems = { items ?? [] },
            Price = price is { } amount ? new pMoney { Amount = amount, Currency = currency } : null,
        };
}
