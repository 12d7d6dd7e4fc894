using Voxmoor.Data;
using Voxmoor.Data.Recipes;
using Voxmoor.Data.Texts;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Protocol;
using static Voxmoor.Data.Ids;
using Kind = Voxmoor.Protocol.pMapEntityType;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>The many small achievements, most of them named after the thing that they are about.</summary>
internal static class Milestones
{
    private const string Mining = "mining", Crafting = "crafting", Hunting = "hunting", Farming = "farming";

    /// <summary>Coins for each step that an achievement takes, and the most for one achievement.</summary>
    private const int StepReward = 5, MostReward = 50;

    /// <summary>The woods that grow wild.</summary>
    private static readonly Wood[] WildWoods = [.. Woods.All.Take(6)];

    public static IEnumerable<Goal> All => [.. OfMining, .. OfCrafting, .. OfHunting, .. OfFarming];

    private static Goal[] OfMining =>
    [
        Get("get_flint", Mining, FlintId),
        Dig("get_clay", Mining, ClayBlockId, 5),
        Dig("get_lapiz", Mining, LapisLazuliOreId, 3),
        Dig("get_block_obsidian", Mining, ObsidianId, 3),
        Get("smelt_hardened_clay", Mining, HardenedClayId),
        Get("smelt_ingot_steel", Mining, IronIngotId),
        Get("smelt_ingot_gold", Mining, GoldIngotId),
        Make("craft_block_lapiz", Mining, LapisLazuliBlockId),
        Make("craft_block_gold", Mining, GoldBlockId),
        Make("craft_block_diamond", Mining, DiamondBlockId),
    ];

    private static Goal[] OfCrafting =>
    [
        Dig("get_wood", Crafting, WoodId, 3) with { Name = "Timber", Info = "Cut logs", Subjects = [] },
        .. Tools("pickaxe", ("wood", WoodPickId), ("steel", IronPickId), ("gold", GoldPickId), ("diamond", DiamondPickId)),
        .. Tools("axe", ("wood", WoodAxeId), ("stone", StoneAxeId), ("steel", IronAxeId), ("gold", GoldAxeId), ("diamond", DiamondAxeId)),
        .. Tools("shovel", ("wood", WoodShovelId), ("stone", StoneShovelId), ("steel", IronShovelId), ("gold", GoldShovelId), ("diamond", DiamondShovelId)),
        .. Tools("hoe", ("wood", WoodHoeId), ("stone", StoneHoeId), ("steel", IronHoeId), ("gold", GoldHoeId), ("diamond", DiamondHoeId)),
        .. Tools("sword", ("wood", WoodSwordId), ("stone", StoneSwordId), ("gold", GoldSwordId), ("diamond", DiamondSwordId)),
        Make("craft_chest", Crafting, ChestId),
        Make("craft_sand_stone", Crafting, SandStoneId),
        Make("craft_red_sand_stone", Crafting, RedSandstoneId),
        Make("craft_sand_stone_stairs", Crafting, SandstoneStairsId),
        Variants("craft_sand_stone_slab", "Desert floor", "Get a slab of sandstone", SlabId, [1]) with { Icon = SandStoneId },
        Variants("get_all_wood_types", "Forester", "Get logs of six kinds of trees", WoodId, WildWoods.Select(wood => wood.LogMetadata)),
        Variants("craft_all_wood_slabs", "Parquet", "Get slabs of six kinds of wood", WoodSlabId, WildWoods.Select(wood => wood.Variant)),
        Make("craft_all_wood_doors", Crafting, [.. WildWoods.Select(wood => wood.Door)]),
        Make("craft_all_wood_stairs", Crafting, [.. WildWoods.Select(wood => wood.Stairs)]),
        Make("craft_wood_gates_and_fences", Crafting, FenceId, FenceGateId),
        Make("craft_brewing_stand", Crafting, BrewingStandItem),
        Variants("brew_all_positive_potions", "Healer", "Get every helpful potion", PotionId, Potion.PlainOnes(harmful: false))
            with { IsSurprise = true },
        Variants("brew_all_negative_potions", "Poisoner", "Get every harmful potion", PotionId, Potion.PlainOnes(harmful: true))
            with { IsSurprise = true },
    ];

    private static Goal[] OfHunting =>
    [
        Step("kill_hostile_mob", Hunting, pTaskType.Kill, Deeds.Monster, 1, "First fight", "Defeat a monster", WoodSwordId),
        OnMob("kill_spider", Hunting, pTaskType.Kill, Kind.Spider, 5, "Defeat", SpiderEyeId),
        OnMob("kill_slime", Hunting, pTaskType.Kill, Kind.Slime, 5, "Defeat", Slimeball),
        Make("craft_bow_and_arrow", Hunting, BowId, ArrowId),
        .. Shots("shoot_passive_mob", Deeds.Animal, "Hunter", "Hit animals with arrows"),
        .. Shots("shoot_hostile_mob", Deeds.Monster, "Archer", "Hit monsters with arrows"),
        Step("shoot_mob_from_dist", Hunting, pTaskType.Shoot, Deeds.FromAfar, 1, "Sharp eye", "Hit a creature with an arrow from 20 blocks away", ArrowId),
        Get("get_leather", Hunting, LeatherId),
        Make("craft_armor_leather", Hunting, LeatherChestPlate, LeatherHelmet, LeatherLeggins, LeatherBoots),
        Make("craft_armor_steel", Hunting, IronChestPlate, IronHelmet, IronLeggins, IronBoots),
        Make("craft_armor_gold", Hunting, GoldChestPlate, GoldHelmet, GoldLeggins, GoldBoots),
        Make("craft_armor_diamond", Hunting, DiamondChestPlate, DiamondHelmet, DiamondLeggins, DiamondBoots),
        Step("drink_potion_of_invisibility", Hunting, pTaskType.Consume, Deeds.Variant(PotionId, PotionIds.Invisibility), 1,
            "Unseen", "Drink a potion of invisibility", PotionId),
    ];

    private static Goal[] OfFarming =>
    [
        Harvest("harvest_carrot", CarrotBlockId, CarrotId),
        Harvest("harvest_beetroot", BeetrootStemId, BeetrootId),
        Harvest("harvest_pumpkin", PumpkinId, PumpkinId),
        OnMob("breed_cow", Farming, pTaskType.Breed, Kind.Cow, 1, "Breed", LeatherId),
        OnMob("breed_sheep", Farming, pTaskType.Breed, Kind.Sheep, 1, "Breed", WoolId),
        OnMob("breed_pig", Farming, pTaskType.Breed, Kind.Pig, 1, "Breed", RawPorkchopId),
        OnMob("breed_rabbit", Farming, pTaskType.Breed, Kind.Rabbit, 1, "Breed", RabbitHide),
        Step("use_shears_on_sheep", Farming, pTaskType.Apply, Deeds.UsedOn(ShearsId, Kind.Sheep), 1, NameOf(ShearsId), "Shear a sheep", ShearsId),
        Step("use_bucket_on_cow", Farming, pTaskType.Apply, Deeds.UsedOn(BucketEmptyId, Kind.Cow), 1, NameOf(BucketEmptyId), "Milk a cow", BucketEmptyId),
        Step("drink_milk_bucket", Farming, pTaskType.Consume, Deeds.Variant(BucketMilkId, 0), 1, NameOf(BucketMilkId), "Drink milk", BucketMilkId),
        Get("smelt_pork_cooked", Farming, CookedPorkchopId),
        Make("craft_golden_carrot", Farming, GoldenCarrot),
        Make("craft_beetroot_soup", Farming, BeetrootSoup),
        Make("craft_pumpkin_pie", Farming, PumpkinPieId),
        Eat("eat_apple_gold", GoldAppleId),
        Eat("eat_all_pies", CookieId, PumpkinPieId),
        Eat("eat_all_vegetables", CookedPotatoId, PotatoId, CarrotId, BeetrootId),
        Eat("eat_all_soups", MushroomStewId, BeetrootSoup, RabbitStew),
        Eat("eat_all_raw_meat", RawBeefId, RawPorkchopId, RawChickenId, RawMuttonId, RawRabbit),
        Eat("eat_all_cooked_meat", SteakId, CookedPorkchopId, CookedChickenId, CookedMuttonId, CookedRabbit),
    ];

    private static string NameOf(short item) => EnglishTexts.NameOf(item);

    private static Goal Step(string id, string group, pTaskType type, int target, int count, string name, string info, int icon) =>
        new(id, group, type, target, count, Math.Min(MostReward, StepReward * count), name, info, icon);

    private static Goal Each(string id, string group, pTaskType type, string verb, short[] items) =>
        Step(id, group, type, items[0], items.Length, NameOf(items[0]), verb, items[0]) with
        {
            Collection = [.. items.Select(item => (int)item)],
            Subjects = [.. items.Select(NameOf)],
        };

    private static Goal Make(string id, string group, params short[] items) => Each(id, group, pTaskType.Craft, "Make", items);

    private static Goal Get(string id, string group, short item) => Each(id, group, pTaskType.Receive, "Get", [item]);

    private static Goal Eat(string id, params short[] foods) => Each(id, Farming, pTaskType.Consume, "Eat", foods);

    private static Goal Dig(string id, string group, short block, int count) =>
        Step(id, group, pTaskType.Dig, block, count, NameOf(block), "Dig", block) with { Subjects = [NameOf(block)] };

    private static Goal Harvest(string id, short plant, short crop) =>
        Step(id, Farming, pTaskType.Dig, plant, 5, NameOf(crop), "Gather", crop) with { Subjects = [NameOf(crop)] };

    private static Goal OnMob(string id, string group, pTaskType type, Kind mob, int count, string verb, short icon) =>
        Step(id, group, type, (int)mob, count, $"{mob}", verb, icon) with { Subjects = [$"{mob}"] };

    private static Goal Variants(string id, string name, string info, short item, IEnumerable<int> variants)
    {
        int[] all = [.. variants.Select(metadata => Deeds.Variant(item, metadata))];
        return Step(id, Crafting, pTaskType.Receive, all[0], all.Length, name, info, item) with { Collection = all };
    }

    private static IEnumerable<Goal> Tools(string tool, params (string Material, short Item)[] kinds) =>
        kinds.Select(kind => Make($"craft_{tool}_{kind.Material}", Crafting, kind.Item));

    private static IEnumerable<Goal> Shots(string id, int target, string name, string info) =>
        new[] { 1, 10, 50 }.Select((count, i) =>
            Step($"{id}_{i + 1}", Hunting, pTaskType.Shoot, target, count, name, info, BowId) with { After = i == 0 ? null : $"{id}_{i}" });
}
