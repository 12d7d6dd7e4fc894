/*
 * Builds sample shop items, packs and the events that carry them. NewShopItem makes priced items
 * and NewPack bare packs; WithSubItems fills either, and NewShop and Event wrap the result. Most
 * samples are properties that build a new object with a new id at each read, so keep the result if
 * you need the same item twice.
 */
using Voxmoor.Data;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;

namespace Voxmoor.Tools;

/// <summary>Ready-made records to try windows and models with: shops here, people and their messages in the other half.</summary>
public static partial class TestData
{
    private const long ItemProduct = 2110773327;
    private const long CoinsProduct = 65287138;

    /// <summary>
    /// Must stay above the two pack fields below: static fields are set in the order of the text,
    /// and building those packs already reads this table through NewShopItem.
    /// </summary>
    private static readonly Dictionary<pProductType, int> GreatestQuantities = new()
    {
        [pProductType.Skin] = 1,
        [pProductType.Pack] = 1,
        [pProductType.OwnedRoom] = 1,
        [pProductType.PrivateChestSlot] = 23,
    };

    /// <summary>
    /// A field, unlike most samples here, so this pack and its id stay the same for the whole run.
    /// Changing the object changes it for every later user.
    /// </summary>
    private static readonly pShopItem SkinsPack = Pack("SKINS", [ChristmasSkinPackWithSantaAndClownSkins, HalloweenSkinPack]);
    private static readonly pShopItem TestPack = Pack("TEST", [ChristmasSkinPackWithSantaAndClownSkins, HalloweenSkinPack]);

    public static pShopItem ClownSkin => NewShopItem(pProductType.Skin, "Clown", 65203805, 200, pCurrency.Coins);

    /// <summary>
    /// The clown inside has the same product id as ClownSkin but costs 80 instead of 200 coins. The
    /// pack's own price of 1500 is set separately and isn't a sum of its parts.
    /// </summary>
    public static pShopItem ChristmasSkinPackWithSantaAndClownSkins =>
        NewShopItem(pProductType.Pack, "Christmas", 1235317602, 1500, pCurrency.Coins).WithSubItems(
        [
            NewShopItem(pProductType.Skin, "Santa", 79651373, 80, pCurrency.Coins),
            NewShopItem(pProductType.Skin, "Clown", 65203805, 80, pCurrency.Coins),
        ]);

    public static pShopItem HalloweenSkinPack =>
        NewShopItem(pProductType.Pack, "Halloween", 525429805, 2000, pCurrency.Coins).WithSubItems([ClownSkin]);

    public static pShopItem ArrowPoison0 => InventoryItem("ARROW_POISON_0", ItemProduct, PotionIds.Poison, 64);

    /// <summary>
    /// Built as an arrow with poison metadata, just like ArrowPoison0; only the name and the
    /// greatest quantity, 1 instead of 64, set it apart.
    /// </summary>
    public static pShopItem DiamondChest => InventoryItem("DIAMOND_CHEST", ItemProduct, PotionIds.Poison, 1);

    /// <summary>
    /// The function reads the property five times, so the pack holds five separate objects with
    /// their own ids but one common product id.
    /// </summary>
    public static pShopItem TestPackWith5ArrowsAndPrice => Pack("ITEMS", Generate(_ => ArrowPoison0, 5), Coins(100));

    public static pShopItem TestPackWith5ArrowsWithoutPrice => Pack("ITEMS", Generate(_ => ArrowPoison0, 5));

    public static pShopItem TestPackWith5DiamondChestAndPrice => Pack("ITEMS", Generate(_ => DiamondChest, 5), Coins(100));

    public static pShopItem EmptyGemsPack => NewPack("GEMS");

    public static pShopItem EmptyCoinsPack => NewPack("COINS");

    public static pShopItem EmptyPopularPack => NewPack("POPULAR");

    public static pShopItem EmptyRecentPack => NewPack("RECENT");

    public static pShopItem EmptyFavoritesPack => NewPack("FAVORITE");

    public static pShopItem EmptySkinsPack => NewPack("SKINS");

    /// <summary>
    /// This and the next two match EmptySkinsPack in type and name; each read takes a new id, so a
    /// shop can list several categories of one name.
    /// </summary>
    public static pShopItem EmptySkinsPack1 => NewPack("SKINS");

    public static pShopItem EmptySkinsPack2 => NewPack("SKINS");

    public static pShopItem EmptySkinsPack3 => NewPack("SKINS");

    public static pShopItem SearchPack => NewPack("SEARCH");

    /// <summary>What each of ten days gives.</summary>
    public static IList<pShopItem> DailyBonusItems =>
        new (int Price, pCurrency Currency)[]
        {
            (10, pCurrency.Coins), (20, pCurrency.Coins), (30, pCurrency.Coins), (1, pCurrency.Gems), (50, pCurrency.Coins),
            (100, pCurrency.Coins), (200, pCurrency.Coins), (10, pCurrency.Gems), (300, pCurrency.Coins), (400, pCurrency.Coins),
        }.Select(day => NewShopItem(pProductType.VoidProduct, "Coins", CoinsProduct, day.Price, day.Currency)).ToList();

    /// <summary>
    /// Takes a new product id with each call, where ArrowPoison0 uses the fixed one.
    /// </summary>
    public static pShopItem ArrowWithMetadataAndName(int metadata, string name) => InventoryItem(name, Id.Next(), metadata, 64);

    /// <summary>
    /// Types missing from the quantity table get int.MaxValue, in effect no limit: a skin is
    /// limited to 1, an inventory item isn't until InventoryItem sets its own figure.
    /// </summary>
    public static pShopItem NewShopItem(pProductType type, string name, long productId, long price, pCurrency currency) => new()
    {
        Id = Id.Next(),
        Type = type,
        Name = name,
        ProductId = productId,
        Quantity = 1,
        Price = new pMoney { Amount = price, Currency = currency },
        MaxProductQuantity = GreatestQuantities.GetValueOrDefault(type, int.MaxValue),
    };

    /// <summary>A pack with a cost is sold as one product; without, only its parts are.</summary>
    public static pShopItem Pack(string name, IEnumerable<pShopItem> subItems, pMoney? cost = null)
    {
        var pack = NewPack(name).WithSubItems(subItems);
        if (cost == null)
            return pack;
        // The cost object is stored as it is, and the product id is set only on this path. A pack
        // without a cost returns above with both left unset.
        pack.Price = cost;
        pack.ProductId = Id.Next();
        return pack;
    }

    /// <summary>
    /// Sets neither price, quantity, product id nor greatest quantity, so these keep the defaults
    /// of the message. The limit of 1 for packs in the table applies only to those made by
    /// NewShopItem.
    /// </summary>
    public static pShopItem NewPack(string name) => new() { Id = Id.Next(), Type = pProductType.Pack, Name = name };

    /// <summary>
    /// Changes the given item and returns that same object, so calls can be chained. A second call
    /// adds to the parts already there.
    /// </summary>
    public static pShopItem WithSubItems(this pShopItem item, IEnumerable<pShopItem> subItems)
    {
        item.Subitems.AddRange(subItems);
        return item;
    }

    public static ShopsDataEvent Shop(pShopType type, IEnumerable<pShopItem> categories) => Event(NewShop(type, categories));

    public static ShopsDataEvent GlobalShop(IEnumerable<pShopItem> categories) => Shop(pShopType.GlobalShop, categories);

    public static ShopsDataEvent ShopDataEvent(IEnumerable<pShopItem> global, IEnumerable<pShopItem> dailyBonuses) =>
        Event(NewShop(pShopType.GlobalShop, global), NewShop(pShopType.DailyBonusShop, dailyBonuses));

    /// <summary>
    /// Mixes two filled packs with empty ones, to try both cases in one shop. The daily shop gets
    /// ten entries, mostly coins, with 1 gem on the fourth day and 10 on the eighth.
    /// </summary>
    public static ShopsDataEvent ShopDataEvent() => ShopDataEvent(
    [
        SkinsPack, TestPack, EmptyCoinsPack, EmptyFavoritesPack, EmptyGemsPack, EmptyPopularPack, EmptyRecentPack,
        EmptySkinsPack, EmptySkinsPack1, EmptySkinsPack2, EmptySkinsPack3,
    ], DailyBonusItems);

    private static pMoney Coins(long amount) => new() { Amount = amount, Currency = pCurrency.Coins };

    /// <summary>
    /// Every such item is an arrow for 20 coins; the metadata tells the kinds apart. The greatest
    /// quantity has to be set after NewShopItem, which fills in the value from the table.
    /// </summary>
    private static pShopItem InventoryItem(string name, long productId, int metadata, int greatestQuantity)
    {
        var item = NewShopItem(pProductType.InventoryItem, name, productId, 20, pCurrency.Coins);
        item.Item = new pItem { Type = Ids.ArrowId, Metadata = metadata };
        item.MaxProductQuantity = greatestQuantity;
        return item;
    }

    private static pShop NewShop(pShopType type, IEnumerable<pShopItem> categories)
    {
        var shop = new pShop { Type = type, Version = 1 };
        shop.Items.AddRange(categories);
        return shop;
    }

    /// <summary>
    /// Puts all given shops into one event, so a receiver gets the global and the daily shop
    /// together.
    /// </summary>
    private static ShopsDataEvent Event(params pShop[] shops)
    {
        var data = new pShopsDataEvent();
        data.Shops.AddRange(shops);
        return new ShopsDataEvent(data);
    }
}
