/*
 * Builds the small achievements that Goals puts into its own table. The four group lists are
 * written with short makers, which all end in Step, where the reward is reckoned from the count.
 * Makers that go through Named or Each take name and info from the thing and a verb, while goals
 * made by Step or Variants alone have texts under their own id. A goal counts either one target
 * again and again or a collection whose members count once each.
 */
using Voxmoor.Data;
using Voxmoor.Data.Recipes;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;
using static Voxmoor.Data.Ids;
using Kind = Voxmoor.Protocol.pMapEntityType;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>The many small achievements, most of them named after the thing that they are about.</summary>
internal static class Milestones
{
    /// <summary>
    /// They must match the group names in Goals.Groups.
    /// </summary>
    private const string Mining = "mining", Crafting = "crafting", Hunting = "hunting", Farming = "farming";

    /// <summary>Coins for each step that an achievement takes, and the most for one achievement.</summary>
    private const int StepReward = 5, MostReward = 50;

    /// <summary>The woods that grow wild.</summary>
    private static readonly Wood[] WildWoods = [.. Woods.All.Take(6)];

    /// <summary>
    /// Built anew at each reading, in the order in which the goals then stand among the
    /// achievements.
    /// </summary>
    public static IEnumerable<Goal> All => [.. OfMining, .. OfCrafting, .. OfHunting, .. OfFarming];

    /// <summary>
    /// Dig counts broken blocks, Get the receipt of an item. Clay takes 5 blocks and so brings 25
    /// coins, lapis 3 blocks and 15 coins.
    /// </summary>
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

    /// <summary>
    /// The stone pickaxe and the steel sword are left out of the tools because Goals has them with
    /// rewards of their own; listed here too, their ids would occur twice. Logs, slabs and potions
    /// share one item id and differ in metadata, so they need Variants, while each wood's door and
    /// stairs have their own ids and go through Make.
    /// </summary>
    private static Goal[] OfCrafting =>
    [
        Step("get_wood", Crafting, pTaskType.Dig, WoodId, 3, WoodId),
        .. Tools("pickaxe", ("wood", WoodPickId), ("steel", IronPickId), ("gold", GoldPickId), ("diamond", DiamondPickId)),
        .. Tools("axe", ("wood", WoodAxeId), ("stone", StoneAxeId), ("steel", IronAxeId), ("gold", GoldAxeId), ("diamond", DiamondAxeId)),
        .. Tools("shovel", ("wood", WoodShovelId), ("stone", StoneShovelId), ("steel", IronShovelId), ("gold", GoldShovelId), ("diamond", DiamondShovelId)),
        .. Tools("hoe", ("wood", WoodHoeId), ("stone", StoneHoeId), ("steel", IronHoeId), ("gold", GoldHoeId), ("diamond", DiamondHoeId)),
        .. Tools("sword", ("wood", WoodSwordId), ("stone", StoneSwordId), ("gold", GoldSwordId), ("diamond", DiamondSwordId)),
        Make("craft_chest", Crafting, ChestId),
        Make("craft_sand_stone", Crafting, SandStoneId),
        Make("craft_red_sand_stone", Crafting, RedSandstoneId),
        Make("craft_sand_stone_stairs", Crafting, SandstoneStairsId),
        Variants("craft_sand_stone_slab", SlabId, [1]) with { Icon = SandStoneId },
        Variants("get_all_wood_types", WoodId, WildWoods.Select(wood => wood.LogMetadata)),
        Variants("craft_all_wood_slabs", WoodSlabId, WildWoods.Select(wood => wood.Variant)),
        Make("craft_all_wood_doors", Crafting, [.. WildWoods.Select(wood => wood.Door)]),
        Make("craft_all_wood_stairs", Crafting, [.. WildWoods.Select(wood => wood.Stairs)]),
        Make("craft_wood_gates_and_fences", Crafting, FenceId, FenceGateId),
        Make("craft_brewing_stand", Crafting, BrewingStandItem),
        Variants("brew_all_positive_potions", PotionId, Potion.PlainOnes(harmful: false)) with { IsSurprise = true },
        Variants("brew_all_negative_potions", PotionId, Potion.PlainOnes(harmful: true)) with { IsSurprise = true },
    ];

    /// <summary>
    /// Monster, Animal and FromAfar are negative targets for whole classes of deeds, which no
    /// single mob id could name. A set of armor needs its four pieces once each, for 20 coins. The
    /// invisibility potion's target is made by Deeds.Variant, so that a longer one counts as well.
    /// </summary>
    private static Goal[] OfHunting =>
    [
        Step("kill_hostile_mob", Hunting, pTaskType.Kill, Deeds.Monster, 1, WoodSwordId),
        OnMob("kill_spider", Hunting, pTaskType.Kill, Kind.Spider, 5, "Defeat", SpiderEyeId),
        OnMob("kill_slime", Hunting, pTaskType.Kill, Kind.Slime, 5, "Defeat", Slimeball),
        Make("craft_bow_and_arrow", Hunting, BowId, ArrowId),
        .. Shots("shoot_passive_mob", Deeds.Animal),
        .. Shots("shoot_hostile_mob", Deeds.Monster),
        Step("shoot_mob_from_dist", Hunting, pTaskType.Shoot, Deeds.FromAfar, 1, ArrowId),
        Get("get_leather", Hunting, LeatherId),
        Make("craft_armor_leather", Hunting, LeatherChestPlate, LeatherHelmet, LeatherLeggins, LeatherBoots),
        Make("craft_armor_steel", Hunting, IronChestPlate, IronHelmet, IronLeggins, IronBoots),
        Make("craft_armor_gold", Hunting, GoldChestPlate, GoldHelmet, GoldLeggins, GoldBoots),
        Make("craft_armor_diamond", Hunting, DiamondChestPlate, DiamondHelmet, DiamondLeggins, DiamondBoots),
        Step("drink_potion_of_invisibility", Hunting, pTaskType.Consume, Deeds.Variant(PotionId, PotionIds.Invisibility), 1, PotionId),
    ];

    /// <summary>
    /// Shears, bucket and milk have targets that join an item with a mob or metadata. Step would
    /// name them by their id, so they are given the item's name and keep only the info text of
    /// their own.
    /// </summary>
    private static Goal[] OfFarming =>
    [
        Harvest("harvest_carrot", CarrotBlockId, CarrotId),
        Harvest("harvest_beetroot", BeetrootStemId, BeetrootId),
        Harvest("harvest_pumpkin", PumpkinId, PumpkinId),
        OnMob("breed_cow", Farming, pTaskType.Breed, Kind.Cow, 1, "Breed", LeatherId),
        OnMob("breed_sheep", Farming, pTaskType.Breed, Kind.Sheep, 1, "Breed", WoolId),
        OnMob("breed_pig", Farming, pTaskType.Breed, Kind.Pig, 1, "Breed", RawPorkchopId),
        OnMob("breed_rabbit", Farming, pTaskType.Breed, Kind.Rabbit, 1, "Breed", RabbitHide),
        Step("use_shears_on_sheep", Farming, pTaskType.Apply, Deeds.UsedOn(ShearsId, Kind.Sheep), 1, ShearsId) with { Name = Line.NameOf(ShearsId) },
        Step("use_bucket_on_cow", Farming, pTaskType.Apply, Deeds.UsedOn(BucketEmptyId, Kind.Cow), 1, BucketEmptyId)
            with { Name = Line.NameOf(BucketEmptyId) },
        Step("drink_milk_bucket", Farming, pTaskType.Consume, Deeds.Variant(BucketMilkId, 0), 1, BucketMilkId)
            with { Name = Line.NameOf(BucketMilkId) },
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

    /// <summary>
    /// 5 coins a step up to 50: 3 steps bring 15, 10 bring 50, and 50 still bring 50.
    /// </summary>
    private static Goal Step(string id, string group, pTaskType type, int target, int count, int icon) =>
        new(id, group, type, target, count, Math.Min(MostReward, StepReward * count), icon);

    /// <summary>Bears the name of what it is about, and tells only what to do with it.</summary>
    private static Goal Named(Goal goal, string verb, params Line[] subjects) =>
        goal with { Name = subjects[0], Info = new Line($"Goals/{verb}"), Subjects = subjects };

    /// <summary>
    /// Each item must be had once, so the count is the number of items: bow and arrow make 2 steps
    /// and 10 coins. While the collection is filled, Goal.Counts ignores the target, and the first
    /// item serves just as icon. At least one item is needed, or items[0] throws.
    /// </summary>
    private static Goal Each(string id, string group, pTaskType type, string verb, short[] items) =>
        Named(Step(id, group, type, items[0], items.Length, items[0]), verb, [.. items.Select(item => Line.NameOf(item))]) with
        {
            Collection = [.. items.Select(item => (int)item)],
        };

    private static Goal Make(string id, string group, params short[] items) => Each(id, group, pTaskType.Craft, "Make", items);

    /// <summary>
    /// Only the receipt is checked, not where the item came from, even for ids that begin with
    /// "smelt".
    /// </summary>
    private static Goal Get(string id, string group, short item) => Each(id, group, pTaskType.Receive, "Get", [item]);

    private static Goal Eat(string id, params short[] foods) => Each(id, Farming, pTaskType.Consume, "Eat", foods);

    /// <summary>
    /// Without a collection the same block counts each time, unlike in Each.
    /// </summary>
    private static Goal Dig(string id, string group, short block, int count) =>
        Named(Step(id, group, pTaskType.Dig, block, count, block), "Dig", Line.NameOf(block));

    /// <summary>
    /// The plant is the block that must be dug, the crop what the player sees as name and icon; for
    /// carrots these are two ids, for the pumpkin one. Five are needed, which makes 25 coins.
    /// </summary>
    private static Goal Harvest(string id, short plant, short crop) =>
        Named(Step(id, Farming, pTaskType.Dig, plant, 5, crop), "Gather", Line.NameOf(crop));

    /// <summary>
    /// The text key comes from the enum's name, Cow giving "Mobs/COW", so renaming a member loses
    /// its text. The invariant culture keeps the key the same on every machine, as some languages
    /// have another capital for "i".
    /// </summary>
    private static Goal OnMob(string id, string group, pTaskType type, Kind mob, int count, string verb, short icon) =>
        Named(Step(id, group, type, (int)mob, count, icon), verb, new Line($"Mobs/{mob.ToString().ToUpperInvariant()}"));

    /// <summary>
    /// For kinds of one item that only metadata tells apart. They count when received, even where
    /// the id says "craft" or "brew".
    /// </summary>
    private static Goal Variants(string id, short item, IEnumerable<int> variants)
    {
        // Each kind becomes one negative number: item 5 with metadata 2 is 5 + 2 * 65536 = 131077,
        // inverted to -131078. The list must not be empty, since its first member is also the
        // target.
        int[] all = [.. variants.Select(metadata => Deeds.Variant(item, metadata))];
        return Step(id, Crafting, pTaskType.Receive, all[0], all.Length, item) with { Collection = all };
    }

    /// <summary>
    /// One goal for each material, such as "craft_axe_gold", each worth a single step of 5 coins.
    /// </summary>
    private static IEnumerable<Goal> Tools(string tool, params (string Material, short Item)[] kinds) =>
        kinds.Select(kind => Make($"craft_{tool}_{kind.Material}", Crafting, kind.Item));

    /// <summary>
    /// Three stages in a chain for 1, 10 and 50 hits, worth 5, 50 and 50 coins. The ids end in 1 to
    /// 3, and as i starts at 0, "_{i}" names the stage before: the second waits for "_1", the third
    /// for "_2". All three share the texts of the bare id, where Step would look for a text for
    /// each stage.
    /// </summary>
    private static IEnumerable<Goal> Shots(string id, int target) =>
        new[] { 1, 10, 50 }.Select((count, i) =>
            Step($"{id}_{i + 1}", Hunting, pTaskType.Shoot, target, count, BowId) with
            {
                Name = new Line($"Goals/{id}"),
                Info = new Line($"Goals/{id}_info"),
                After = i == 0 ? null : $"{id}_{i}",
            });
}
