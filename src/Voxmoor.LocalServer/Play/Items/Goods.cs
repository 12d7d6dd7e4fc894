using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Entities;
using Voxmoor.Data.Items;
using Voxmoor.Data.Recipes;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.Protocol;
using static Voxmoor.LocalServer.Play.Items.Offers;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>The things for the inventory that shops sell, sorted into their categories.</summary>
internal static class Goods
{
    /// <summary>
    /// The boss's things must be won, a book gets its enchantment at the table, festive blocks are only found, and nobody should pay
    /// for what does nothing: there are no records for a jukebox.
    /// </summary>
    private static readonly HashSet<int> NotForSale =
    [
        Ids.BeeQueenSwordId, Ids.BeeQueenHelmetId, Ids.EnchantedBookId, Ids.FestId, Ids.JukeboxId, Ids.MobSpawnerBlockId, Ids.CompassId,
    ];

    private static readonly string[] Shelves = ["BLOCKS", "TOOLS", "WEAPONS", "ARMOR", "FOOD", "POTIONS", "CREATURES", "MATERIALS"];

    private static readonly (string Shelf, string Name, short[] Items)[] Sets =
    [
        ("TOOLS", "IronTools", [Ids.IronPickId, Ids.IronAxeId, Ids.IronShovelId]),
        ("TOOLS", "DiamondTools", [Ids.DiamondPickId, Ids.DiamondAxeId, Ids.DiamondShovelId]),
        ("ARMOR", "IronArmor", [Ids.IronHelmet, Ids.IronChestPlate, Ids.IronLeggins, Ids.IronBoots]),
        ("ARMOR", "DiamondArmor", [Ids.DiamondHelmet, Ids.DiamondChestPlate, Ids.DiamondLeggins, Ids.DiamondBoots]),
    ];

    /// <summary>Everything that coins buy.</summary>
    /// <param name="without">What is of no use where the shop stands.</param>
    public static IEnumerable<pShopItem> Categories(params short[] without)
    {
        var stock = BlockItems.AllItemIds.Except(without).Where(id => !NotForSale.Contains(id))
            .OrderBy(id => id != Ids.InventoryProtectionPotionId).ThenBy(id => ItemKinds.Find(id)?.Use is null or ItemUse.None)
            .ThenBy(id => ItemKinds.Find(id)?.Use).ThenBy(id => ItemKinds.Find(id)?.Use is null or ItemUse.None or ItemUse.Armor ? id : Worth.Of(id))
            .ToLookup(ShelfOf);
        return Shelves.Select(shelf => Group(shelf,
        [
            .. Sets.Where(set => set.Shelf == shelf).Select(set => Pack(set.Name, set.Items.Select(id => ForCoins(id, 0)))),
            .. stock[shelf].SelectMany(id => VariantsOf(id).Select(metadata => ForCoins(id, metadata))),
        ]));
    }

    /// <summary>What fighters in the sky may buy: enough for a bridge and a meal, and nothing that wins a fight.</summary>
    public static IEnumerable<pShopItem> Supplies() =>
        new[] { Ids.WoodenPlanksId, Ids.LadderId, Ids.ArrowId, Ids.BreadId, Ids.AppleId, Ids.EggId, Ids.SnowBallId }
            .GroupBy(ShelfOf).Select(shelf => Group(shelf.Key, shelf.Select(id => ForCoins(id, 0))));

    /// <summary>
    /// Armour, weapons and shields with other looks, for gems. Clients take the last offer of an item for the plain one, so this
    /// category stands before the others.
    /// </summary>
    public static pShopItem Rarities()
    {
        var weapons = ItemKinds.All.Where(kind => kind.Use is ItemUse.Sword or ItemUse.Axe).OrderByDescending(kind => kind.Use)
            .ThenBy(kind => Worth.Of(kind.Id));
        var shield = ItemKinds.Find(Ids.ShieldId)!;
        return Group("RARITIES",
        [
            Group("ARMOR", ItemKinds.All.Where(kind => kind.Armor != null).GroupBy(kind => kind.Armor!)
                .SelectMany(suit => Enumerable.Range(1, suit.Key.Skins).SelectMany(skin => suit.Select(piece => Skinned(piece, skin))))),
            Group("WEAPONS", weapons.SelectMany(AllSkins)),
            Group("SHIELDS",
            [
                .. AllSkins(shield),
                .. Enumerable.Range(0, 16).Select(dye => Thing(new pItem { Type = shield.Id, Metadata = 0, Rgb = DyeColours.Of(dye) }, 1, pCurrency.Gems)),
            ]),
        ]);
    }

    private static IEnumerable<pShopItem> AllSkins(ItemKind kind) => Enumerable.Range(1, kind.Skins).Select(skin => Skinned(kind, skin));

    private static pShopItem Skinned(ItemKind kind, int skin) =>
        Thing(new pItem { Type = kind.Id, Metadata = 0, Rgb = skin << 24 }, (Worth.Of(kind.Id) / Exchange.CoinsPerGem) + 2, pCurrency.Gems);

    private static pShopItem ForCoins(int itemId, int metadata) => Thing(new pItem { Type = itemId, Metadata = metadata }, Worth.Of(itemId, metadata));

    private static string ShelfOf(short itemId) => ItemKinds.Find(itemId) switch
    {
        null or { Section: InventoryItemGroup.Constructions } or { Id: Ids.BannerItemId } => "BLOCKS",
        { Use: ItemUse.Sword or ItemUse.Bow or ItemUse.Crossbow or ItemUse.Shield } or { Id: Ids.ArrowId } => "WEAPONS",
        { Use: ItemUse.Armor or ItemUse.Elytra } => "ARMOR",
        { Use: not ItemUse.None } or { Id: Ids.BoatId or Ids.HomePointId } => "TOOLS",
        { FoodPoints: > 0 } or { Id: Ids.CakeItemId or Ids.HoneyBottleItemId or Ids.BucketMilkId } => "FOOD",
        { Group: ItemGroup.Potions } => "POTIONS",
        { Group: ItemGroup.HorseArmor } or { Id: Ids.SpawnEggId or Ids.SaddleId or Ids.LeadItemId or Ids.NameTagId } => "CREATURES",
        _ => "MATERIALS",
    };

    private static IEnumerable<int> Effective => BrewingRecipes.Potions.Where(potion => Potion.Of(potion) != null);

    private static IEnumerable<int> VariantsOf(short itemId) => itemId switch
    {
        // Without an effect, only what others are brewed from.
        Ids.PotionId or Ids.SplashItemId => [PotionIds.Water, .. Effective, PotionIds.Awkward],
        Ids.ArrowId => [0, .. Effective],
        Ids.SpawnEggId => MobKind.All.Values.OrderBy(kind => kind.Temper == Temper.Wild).Select(kind => (int)kind.Type).Where(BodySizes.HasEgg),
        Ids.HeadItemId => Gear.Masks.Where(mask => mask.Item == itemId).Select(mask => mask.Metadata),
        // Logs come plain, with bark all around, and both again stripped.
        Ids.WoodId => new[] { 0, 12, 32, 44 }.SelectMany(cut => Woods.All.Select(wood => wood.LogMetadata | cut)),
        Ids.GrassId => [1, 2],
        Ids.HugeBrownMushroomId or Ids.HugeRedMushroomId => [14],
        _ => Enumerable.Range(0, itemId switch
        {
            Ids.Dye or Ids.BannerItemId => 16,
            Ids.BoatId => 6,
            Ids.Fish => 4,
            Ids.FireworkRocketId => 3,
            Ids.CookedFish or Ids.GoldAppleId => 2,
            _ => ItemKinds.Find(itemId) == null ? BlockKinds.Find(itemId)!.Variants : 1,
        }),
    };
}
