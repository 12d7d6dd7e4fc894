using System.Security.Cryptography;
using System.Text;
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>The catalogues of all shops. Prices are looked up here, never taken from a client.</summary>
internal sealed class Shops
{
    public const long RoomSlotProduct = 7001;
    public const int BonusDays = 7;
    private const int Version = 1;
    private const int SingleSkins = 8, AllSkins = 12;
    private const int PackPercent = 80;

    /// <summary>One row at a time, the first with three slots on top, or all that are left.</summary>
    private static readonly (int Slots, int Coins)[] ChestOffers = [(9, 250), (12, 250), (18, 450), (27, 650), (39, 850)];

    /// <summary>Nobody can buy these: they are given for all achievements of a group.</summary>
    private static readonly (string Name, string Group)[] Earned =
        [("AchieverManMining", "mining"), ("AchieverWomanCrafting", "crafting"), ("AchieverManHunting", "hunting"), ("AchieverWomanFarming", "farming")];

    private static readonly short[] IronTools = [Ids.IronPickId, Ids.IronAxeId, Ids.IronShovelId];
    private static readonly short[] DiamondTools = [Ids.DiamondPickId, Ids.DiamondAxeId, Ids.DiamondShovelId];
    private static readonly short[] IronArmor = [Ids.IronHelmet, Ids.IronChestPlate, Ids.IronLeggins, Ids.IronBoots];
    private static readonly short[] DiamondArmor = [Ids.DiamondHelmet, Ids.DiamondChestPlate, Ids.DiamondLeggins, Ids.DiamondBoots];

    /// <summary>What the coupons of festivals buy.</summary>
    private static readonly (short Item, int Coupons)[] Festive =
        [(Ids.CakeItemId, 5), (Ids.FireworkRocketId, 5), (Ids.NameTagId, 15), (Ids.SaddleId, 20), (Ids.JukeboxId, 25), (Ids.DiamondId, 40)];

    private readonly Dictionary<(pShopType Shop, long Id), pShopItem> _items = [];

    public Shops()
    {
        Catalogue = new pShopsDataEvent
        {
            Shops = { Services(), Global(pShopType.GlobalShop), Global(pShopType.TraderShop), Global(pShopType.ProShop), DailyBonus(), MiniGames() }
        };
        foreach (var shop in Catalogue.Shops)
            Index(shop.Type, shop.Items);
    }

    public pShopsDataEvent Catalogue { get; }

    /// <summary>Whether a chest with so many bought slots can still grow by that many.</summary>
    public static bool SuitsChest(int bought, int slots) => slots == ChestOffers[^1].Slots - bought
        || (slots == ChestOffers[bought == 0 ? 1 : 0].Slots && bought + slots <= ChestOffers[^1].Slots);

    public pShopItem? Find(int shop, long id) => _items.GetValueOrDefault(((pShopType)shop, id));

    /// <summary>The first service of a kind; for clan levels the one of that level.</summary>
    public pShopItem? Service(pProductType type, int quantity = 0) =>
        Catalogue.Shops[0].Items.FirstOrDefault(item => item.Type == type && (quantity == 0 || item.Quantity == quantity));

    /// <summary>The skin that is the reward of a group of achievements; some have none.</summary>
    public static long? SkinFor(string group) => Array.FindIndex(Earned, skin => skin.Group == group) is >= 0 and var i ? AllSkins + 1 + i : null;

    public long DailyBonusOf(int day) => Catalogue.Shops.First(shop => shop.Type == pShopType.DailyBonusShop).Items[day % BonusDays].Price.Amount;

    public bool Pay(Session session, pProductType service, int quantity = 0) =>
        Service(service, quantity) is not { } item || Pay(session, item.Price);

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
        session.Realm.Accounts.Changed();
        session.Realm.People.SendAccount(session);
        return true;
    }

    /// <summary>An offer is known by what it is, so that what players like or bought stays the same when others come or go.</summary>
    private void Index(pShopType shop, IEnumerable<pShopItem> items, string group = "")
    {
        foreach (var (i, item) in items.Index())
        {
            var what = item.HasName ? item.Name : item.Item?.Type.ToString() ?? $"#{i}";
            var place = $"{group}/{item.Type} {what} {item.Quantity}";
            item.Id = BitConverter.ToUInt32(SHA256.HashData(Encoding.UTF8.GetBytes($"{shop}{place}")));
            _items.Add((shop, item.Id), item);
            Index(shop, item.Subitems, place);
        }
    }

    private pShopItem Item(pProductType type, long coins, int quantity = 1, string? name = null, pCurrency currency = pCurrency.Coins)
    {
        var item = new pShopItem { Type = type, Quantity = quantity, Price = new pMoney { Amount = coins, Currency = currency } };
        if (name != null)
            item.Name = name;
        return item;
    }

    private pShopItem Group(string name, IEnumerable<pShopItem> items) =>
        new() { Type = pProductType.Pack, Name = name, Subitems = { items } };

    private pShop Services()
    {
        var shop = new pShop
        {
            Type = pShopType.ServicesShop,
            Version = Version,
            Items =
            {
                Item(pProductType.GemsToCoins, 1, 100, currency: pCurrency.Gems),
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
        shop.Items.Add(ChestOffers.Select(offer => Item(pProductType.PrivateChestSlot, offer.Coins, offer.Slots)));
        for (var level = 1; level <= 10; level++)
            shop.Items.Add(Item(pProductType.ClanLevel, 500 * level, level));
        return shop;
    }

    private pShop Global(pShopType type)
    {
        var shop = new pShop { Type = type, Version = Version };
        foreach (var name in (ReadOnlySpan<string>)["FAVORITE", "RECENT", "SEARCH"])
            shop.Items.Add(Group(name, []));
        if (type == pShopType.GlobalShop)
        {
            shop.Items.Add(Group("SKINS",
            [
                .. Skins(1, SingleSkins),
                Pack("Default", Skins(SingleSkins + 1, AllSkins)),
                Group("Achiever", Earned.Select(EarnedSkin))
            ]));
            shop.Items.Add(Group("EVENTSYSTEM", Festive.Select(thing => Goods(thing.Item, thing.Coupons, pCurrency.Coupons))));
        }
        shop.Items.Add(Group("BLOCKS",
            BlockKinds.All.Where(kind => kind.Shape == BlockShape.Cube && kind.IsBreakable && BlockItems.Contains(kind.Id))
                .Select(kind => Goods(kind.Id, 2 + (int)(kind.Hardness ?? 1)))));
        shop.Items.Add(Group("TOOLS",
        [
            Set("IronTools", IronTools, 40),
            Set("DiamondTools", DiamondTools, 40),
            .. Kinds(kind => kind.Use is ItemUse.Pickaxe or ItemUse.Axe or ItemUse.Shovel or ItemUse.Hoe or ItemUse.Shears, 40)
        ]));
        shop.Items.Add(Group("WEAPONS",
            Kinds(kind => kind.Use is ItemUse.Sword or ItemUse.Bow or ItemUse.Crossbow or ItemUse.Shield || kind.Id == Ids.ArrowId, 50)));
        shop.Items.Add(Group("ARMOR", [Set("IronArmor", IronArmor, 0), Set("DiamondArmor", DiamondArmor, 0), .. Kinds(kind => kind.Use == ItemUse.Armor, 0)]));
        shop.Items.Add(Group("FOOD", Kinds(kind => kind.IsFood, 6)));
        shop.Items.Add(Group("MATERIALS", Kinds(kind => kind.Section == Enums.InventoryItemGroup.Items && !kind.IsFood, 15)));
        return shop;
    }

    private List<pShopItem> Kinds(Func<ItemKind, bool> isIn, int price) =>
        ItemKinds.All.Where(isIn).Select(kind => Goods(kind.Id, PriceOf(kind, price))).ToList();

    /// <summary>Tools cost more the harder they are, armour by what it keeps off.</summary>
    private static int PriceOf(ItemKind kind, int price) => kind.Use == ItemUse.Armor
        ? 30 * Math.Max(1, kind.Protection)
        : price * (kind.Tier switch { ToolTier.Diamond => 8, ToolTier.Iron => 3, ToolTier.Gold => 3, ToolTier.BeeQueen => 20, _ => 1 });

    private IEnumerable<pShopItem> Skins(int from, int to) => Enumerable.Range(from, to - from + 1).Select(skin => Skin(skin, $"Skin{skin}"));

    private pShopItem Skin(long id, string name)
    {
        var item = Item(pProductType.Skin, 300, name: name);
        (item.ProductId, item.MaxProductQuantity) = (id, 1);
        return item;
    }

    private pShopItem EarnedSkin((string Name, string Group) skin)
    {
        var item = Skin(SkinFor(skin.Group)!.Value, skin.Name);
        item.Price = null;
        return item;
    }

    /// <summary>Things that belong together, for less than one by one.</summary>
    private pShopItem Pack(string name, IEnumerable<pShopItem> parts)
    {
        var pack = Group(name, parts);
        pack.Price = new pMoney { Amount = pack.Subitems.Sum(part => part.Price.Amount) * PackPercent / 100 };
        return pack;
    }

    private pShopItem Set(string name, short[] itemIds, int price) => Pack(name, itemIds.Select(id => Goods(id, PriceOf(ItemKinds.Find(id)!, price))));

    private pShopItem Goods(int itemId, int price, pCurrency currency = pCurrency.Coins)
    {
        var item = Item(pProductType.InventoryItem, price, currency: currency);
        item.Item = new pItem { Type = itemId, Metadata = 0 };
        return item;
    }

    private pShop DailyBonus() => new()
    {
        Type = pShopType.DailyBonusShop,
        Version = Version,
        Items = { Enumerable.Range(1, BonusDays).Select(day => Item(pProductType.VoidProduct, day * 50, name: $"Day{day}")) },
    };

    private pShop MiniGames() => new()
    {
        Type = pShopType.MinigameRewardsShop,
        Version = Version,
        Items = { Group("LEADER_BOARD", Enumerable.Range(0, 10).Select(rank => Item(pProductType.VoidProduct, 1000 - (rank * 90))).ToList()) },
    };
}
