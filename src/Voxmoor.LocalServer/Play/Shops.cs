/*
 * Builds the catalogue of all shops once, in the constructor, and answers from it what an offer is
 * and what it costs. Each shop is put together first; then Index walks through its nested items,
 * gives each its id and enters it in the dictionary that Find and Lists read. Services are instead
 * found by type and quantity in the first shop. Pay and Grant change the balance of the session's
 * account and then send the account to the client, so both need a session that is logged in.
 */
using System.Security.Cryptography;
using System.Text;
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Protocol;
using static Voxmoor.LocalServer.Play.Items.Offers;

namespace Voxmoor.LocalServer.Play;

/// <summary>The catalogues of all shops. Prices are looked up here, never taken from a client.</summary>
internal sealed class Shops
{
    public const long RoomSlotProduct = 7001;

    /// <summary>What every player comes with, and may return to.</summary>
    public const long FirstSkin = 0;

    public const int BonusDays = 7;
    public const int Version = 1;
    /// <summary>
    /// Skins 1 to 8 are sold singly and 9 to 12 in a pack; the earned ones follow as 13 to 16.
    /// Raising AllSkins therefore moves the numbers of the earned skins.
    /// </summary>
    private const int SingleSkins = 8, AllSkins = 12;

    /// <summary>One row at a time, the first with three slots on top, or all that are left.</summary>
    private static readonly (int Slots, int Coins)[] ChestOffers = [(9, 250), (12, 250), (18, 450), (27, 650), (39, 850)];

    /// <summary>Nobody can buy these: they are given for all achievements of a group.</summary>
    private static readonly (string Name, string Group)[] Earned =
        [("AchieverManMining", "mining"), ("AchieverWomanCrafting", "crafting"), ("AchieverManHunting", "hunting"), ("AchieverWomanFarming", "farming")];

    /// <summary>What the coupons of festivals buy.</summary>
    private static readonly (short Item, int Coupons)[] Festive =
        [(Ids.CakeItemId, 5), (Ids.FireworkRocketId, 5), (Ids.NameTagId, 15), (Ids.SaddleId, 20), (Ids.GoldAppleId, 25), (Ids.DiamondId, 40)];

    /// <summary>
    /// Holds the same objects as Catalogue, with nested items beside their groups. The shop is part
    /// of the key, since an id is looked up within one shop.
    /// </summary>
    private readonly Dictionary<(pShopType Shop, long Id), pShopItem> _items = [];

    public Shops()
    {
        var goods = Goods.Categories().ToList();
        // No potion saves a player's things in Survival Pro, and the trader stands there too.
        var unprotected = Goods.Categories(Ids.InventoryProtectionPotionId).ToList();
        // Services must stay first, because Service reads Shops[0].
        Catalogue = new pShopsDataEvent
        {
            Shops =
            {
                Services(), Global(pShopType.GlobalShop, goods), Global(pShopType.TraderShop, unprotected), Global(pShopType.ProShop, unprotected),
                DailyBonus(), MiniGames(), Global(pShopType.EggWarsShop, Goods.Supplies()),
            },
        };
        foreach (var shop in Catalogue.Shops)
            Index(shop.Type, shop.Items);
    }

    public pShopsDataEvent Catalogue { get; }

    /// <summary>Whether a chest with so many bought slots can still grow by that many.</summary>
    public static bool SuitsChest(int bought, int slots) => slots == ChestOffers[^1].Slots - bought
        || (slots == ChestOffers[bought == 0 ? 1 : 0].Slots && bought + slots <= ChestOffers[^1].Slots);

    /// <summary>
    /// Gives null for an unknown shop number as well as for an unknown id.
    /// </summary>
    public pShopItem? Find(int shop, long id) => _items.GetValueOrDefault(((pShopType)shop, id));

    public bool Lists(long id) => Catalogue.Shops.Any(shop => _items.ContainsKey((shop.Type, id)));

    /// <summary>
    /// Takes the numbers that Skin writes into ProductId, not the ids made by Index. FirstSkin, 0,
    /// doesn't count as one.
    /// </summary>
    public static bool IsSkin(long id) => id > 0 && id <= AllSkins + Earned.Length;

    /// <summary>The first service of a kind; for clan levels the one of that level.</summary>
    public pShopItem? Service(pProductType type, int quantity = 0) =>
        Catalogue.Shops[0].Items.FirstOrDefault(item => item.Type == type && (quantity == 0 || item.Quantity == quantity));

    /// <summary>The skin that is the reward of a group of achievements; some have none.</summary>
    public static long? SkinFor(string group) => Array.FindIndex(Earned, skin => skin.Group == group) is >= 0 and var i ? AllSkins + 1 + i : null;

    /// <summary>
    /// Days count from 0 and start over after a week: day 0 and day 7 both give the first entry,
    /// day 6 the gems. A negative day would fall outside the list.
    /// </summary>
    public pMoney DailyBonusOf(int day) => Catalogue.Shops.First(shop => shop.Type == pShopType.DailyBonusShop).Items[day % BonusDays].Price;

    /// <summary>
    /// Returns true without touching the account when the catalogue has no such service.
    /// </summary>
    public bool Pay(Session session, pProductType service, int quantity = 0) =>
        Service(service, quantity) is not { } item || Pay(session, item.Price);

    /// <summary>
    /// Takes the whole amount or nothing: a price of 20 with a count of 3 needs at least 60 and
    /// leaves 0 of exactly 60. Too small a balance, or a currency without a case, ends in the
    /// default branch before anything changes. A missing price counts as 0 coins.
    /// </summary>
    public static bool Pay(Session session, pMoney? price, int count = 1)
    {
        var account = session.Account!;
        var amount = (price?.Amount ?? 0) * count;
        switch (price?.Currency ?? pCurrency.Coins)
        {
            case pCurrency.Coins when account.Coins >= amount:
                account.Coins -= amount;
                break;
            case pCurrency.Gems when account.Gems >= amount:
                account.Gems -= amount;
                break;
            case pCurrency.Coupons when account.Coupons >= amount:
                account.Coupons -= amount;
                break;
            default:
                return false;
        }
        session.Realm.People.SendAccount(session);
        return true;
    }

    /// <summary>
    /// Only gems are told apart; an amount in another currency is added to the coins.
    /// </summary>
    public static void Grant(Session session, pMoney money)
    {
        var account = session.Account!;
        if (money.Currency == pCurrency.Gems)
            account.Gems += money.Amount;
        else
            account.Coins += money.Amount;
        session.Realm.People.SendAccount(session);
    }

    /// <summary>An offer is known by what it is, so that what players like or bought stays the same when others come or go.</summary>
    private void Index(pShopType shop, IEnumerable<pShopItem> items, string group = "")
    {
        foreach (var (i, item) in items.Index())
        {
            // An entry with neither name nor item is known by its position, so its id changes when
            // another is put in before it.
            var what = item.HasName ? item.Name : item.Item?.Type.ToString() ?? $"#{i}";
            var variant = item.Item is { Metadata: not 0 } or { Rgb: not 0 } ? $" {item.Item.Metadata} {item.Item.Rgb}" : "";
            var place = $"{group}/{item.Type} {what} {item.Quantity}{variant}";
            // The first four bytes of the hash make the id. The price is left out, so it can
            // change while the id stays; a new name, quantity or parent group makes a new id, for
            // nested items too.
            item.Id = BitConverter.ToUInt32(SHA256.HashData(Encoding.UTF8.GetBytes($"{shop}{place}")));
            // Add throws if two entries of a shop get the same id, so siblings must differ in
            // type, name, item or quantity.
            _items.Add((shop, item.Id), item);
            Index(shop, item.Subitems, place);
        }
    }

    private pShop Services()
    {
        var shop = new pShop
        {
            Type = pShopType.ServicesShop,
            Version = Version,
            Items =
            {
                Item(pProductType.GemsToCoins, 1, Exchange.CoinsPerGem, currency: pCurrency.Gems),
                Item(pProductType.NicknameChange, 500),
                Item(pProductType.ClanCustomImage, 200),
                Item(pProductType.ClanNameChange, 300),
                Item(pProductType.ClanTagChange, 300),
                Item(pProductType.RoomModeChange, 100),
                Item(pProductType.PremiumHomePoint, 150),
                Item(pProductType.Teleport, 20),
                Item(pProductType.PremiumRespawn, 50),
                Item(pProductType.WayPoint, 20),
            },
        };
        var room = Item(pProductType.OwnedRoom, 1000);
        (room.ProductId, room.MaxProductQuantity) = (RoomSlotProduct, 4);
        shop.Items.Add(room);
        // SuitsChest picks from ChestOffers by position, so their order matters. An empty chest
        // can take 12 or all 39; after 12 come 9 or the last 27, after 21 come 9 or the last 18.
        shop.Items.Add(ChestOffers.Select(offer => Item(pProductType.PrivateChestSlot, offer.Coins, offer.Slots)));
        // The level is also the quantity, by which Service tells the ten apart: level 3 costs
        // 1500.
        for (var level = 1; level <= 10; level++)
            shop.Items.Add(Item(pProductType.ClanLevel, 500 * level, level));
        return shop;
    }

    /// <summary>The shop of every room. Traders have only what coins buy.</summary>
    private pShop Global(pShopType type, IEnumerable<pShopItem> goods)
    {
        var shop = new pShop { Type = type, Version = Version };
        foreach (var name in (ReadOnlySpan<string>)["FAVORITE", "RECENT", "SEARCH"])
            shop.Items.Add(Group(name, []));
        if (type == pShopType.GlobalShop)
        {
            shop.Items.Add(Skins());
            shop.Items.Add(Goods.Rarities());
        }
        if (type is pShopType.GlobalShop or pShopType.ProShop)
        {
            shop.Items.Add(Group("EVENTSYSTEM",
                Festive.Select(thing => Thing(new pItem { Type = thing.Item, Metadata = 0 }, thing.Coupons, pCurrency.Coupons))));
        }
        // Index writes an id into each item, and it differs by shop. The trader and the pro shop
        // get the same list, so without copies the later shop would overwrite the ids of the
        // earlier one.
        shop.Items.Add(goods.Select(category => category.Clone()));
        if (type is pShopType.ProShop or pShopType.EggWarsShop)
            shop.Items.Add(Skins());
        if (type != pShopType.TraderShop)
            shop.Items.Add(Exchange.Categories());
        return shop;
    }

    private pShopItem Skins() => Group("SKINS",
    [
        Unsold(FirstSkin, "Skin0"), .. Skins(1, SingleSkins), Pack("Default", Skins(SingleSkins + 1, AllSkins)),
        Group("Achiever", Earned.Select(skin => Unsold(SkinFor(skin.Group)!.Value, skin.Name))),
    ]);

    /// <summary>
    /// Both ends are included: 9 to 12 gives four skins.
    /// </summary>
    private IEnumerable<pShopItem> Skins(int from, int to) => Enumerable.Range(from, to - from + 1).Select(skin => Skin(skin, $"Skin{skin}"));

    private pShopItem Skin(long id, string name)
    {
        var item = Item(pProductType.Skin, 300, name: name);
        (item.ProductId, item.MaxProductQuantity) = (id, 1);
        return item;
    }

    /// <summary>
    /// Stays in the catalogue and gets an id like the others, but carries no price.
    /// </summary>
    private pShopItem Unsold(long id, string name)
    {
        var item = Skin(id, name);
        item.Price = null;
        return item;
    }

    /// <summary>
    /// The price holds the bonus: six entries from 50 to 300, then 5 gems. Their number must stay
    /// BonusDays, by which DailyBonusOf wraps around.
    /// </summary>
    private pShop DailyBonus() => new()
    {
        Type = pShopType.DailyBonusShop,
        Version = Version,
        Items =
        {
            Enumerable.Range(1, BonusDays - 1).Select(day => Item(pProductType.VoidProduct, day * 50)),
            Item(pProductType.VoidProduct, 5, currency: pCurrency.Gems),
        },
    };

    private pShop MiniGames() => new()
    {
        Type = pShopType.MinigameRewardsShop,
        Version = Version,
        Items = { Group("LEADER_BOARD", Leaderboards.Prizes.Select(coins => Item(pProductType.VoidProduct, coins))) },
    };
}
