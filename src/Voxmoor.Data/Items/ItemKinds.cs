/*
 * Holds one fixed catalogue of item kinds and finds an entry by its number. All is the source: the
 * dictionary behind Find is built from it once, when the class is first used, and nothing changes
 * either of them later. BlockItems leans on this class: it asks Find for the stack limit and for
 * the block that an item places, and joins the numbers in All to those of the carried blocks to
 * list the items that exist. To add an item, it is enough to add its entry to All, provided that
 * its number isn't taken there.
 */
using Voxmoor.Enums;

namespace Voxmoor.Data.Items;

/// <summary>
/// All items that aren't simply the inventory form of a block, by number. Most blocks are items too, under their own
/// number: see <see cref="BlockItems"/>.
/// </summary>
public static class ItemKinds
{
    /// <summary>
    /// Entries state only what differs from the defaults of ItemKind, such as a stack of 64. Tools
    /// with a Tier and armour leave out Durability, since its getter takes it from the material and
    /// would ignore a value set here: an iron chest plate, slot 1, endures 15 * 16 = 240 hits and
    /// protects by 6. Horse armour has no Armor, so its Protection is set outright, for iron 2 + 6
    /// + 5 + 2 = 15. Crimson and warped doors use one number for item and block; BlockItems
    /// excludes these blocks, or AllItemIds would list them twice.
    /// </summary>
    public static readonly IReadOnlyList<ItemKind> All =
    [
        new(Ids.IronShovelId, "IRON_SHOVEL", "iron_shovel", ItemGroup.Shovels)
            { Use = ItemUse.Shovel, Tier = ToolTier.Iron, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.IronPickId, "IRON_PICKAXE", "iron_pickaxe", ItemGroup.Pickaxes)
            { Use = ItemUse.Pickaxe, Tier = ToolTier.Iron, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.IronAxeId, "IRON_AXE", "IronAxe", ItemGroup.Axes)
            { Use = ItemUse.Axe, Tier = ToolTier.Iron, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.FlintAndSteelId, "FlintAndSteel", "flint_and_steel", ItemGroup.FlintAndSteel)
            { Use = ItemUse.FlintAndSteel, Durability = 65, Section = InventoryItemGroup.Equipment, IsHidden = true
              },
        new(Ids.AppleId, "APPLE", "apple", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 4 },
        new(Ids.BowId, "BOW", "bow", ItemGroup.BowAndArrows)
            { Use = ItemUse.Bow, StackLimit = 1, Durability = 385, FuelTime = 200, Section =
              InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.ArrowId, "ARROW", "arrow", ItemGroup.BowAndArrows)
            { Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.CoalId, "COAL", "coal", ItemGroup.Coal) { FuelTime = 1600, Section = InventoryItemGroup.Items },
        new(Ids.DiamondId, "DIAMOND", "diamond_ingot", ItemGroup.Diamond) { Section = InventoryItemGroup.Items },
        new(Ids.IronIngotId, "IRON_INGOT", "iron_ingot", ItemGroup.Ingots) { Section = InventoryItemGroup.Items },
        new(Ids.GoldIngotId, "GOLD_INGOT", "gold_ingot", ItemGroup.Ingots) { Section = InventoryItemGroup.Items },
        new(Ids.IronSwordId, "IRON_SWORD", "IronSword", ItemGroup.Swords)
            { Use = ItemUse.Sword, Tier = ToolTier.Iron, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.WoodSwordId, "WOOD_SWORD", "WoodSword", ItemGroup.Swords)
            { Use = ItemUse.Sword, Tier = ToolTier.Wood, StackLimit = 1, FuelTime = 200, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.WoodShovelId, "WOOD_SHOVEL", "wood_shovel", ItemGroup.Shovels)
            { Use = ItemUse.Shovel, Tier = ToolTier.Wood, StackLimit = 1, FuelTime = 200, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.WoodPickId, "WOOD_PICKAXE", "wood_pickaxe", ItemGroup.Pickaxes)
            { Use = ItemUse.Pickaxe, Tier = ToolTier.Wood, StackLimit = 1, FuelTime = 200, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.WoodAxeId, "WOOD_AXE", "WoodAxe", ItemGroup.Axes)
            { Use = ItemUse.Axe, Tier = ToolTier.Wood, StackLimit = 1, FuelTime = 200, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.StoneSwordId, "STONE_SWORD", "StoneSword", ItemGroup.Swords)
            { Use = ItemUse.Sword, Tier = ToolTier.Stone, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.StoneShovelId, "STONE_SHOVEL", "stone_shovel", ItemGroup.Shovels)
            { Use = ItemUse.Shovel, Tier = ToolTier.Stone, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.StonePickId, "STONE_PICKAXE", "stone_pickaxe", ItemGroup.Pickaxes)
            { Use = ItemUse.Pickaxe, Tier = ToolTier.Stone, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.StoneAxeId, "STONE_AXE", "StoneAxe", ItemGroup.Axes)
            { Use = ItemUse.Axe, Tier = ToolTier.Stone, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.DiamondSwordId, "DIAMOND_SWORD", "DiamondSword", ItemGroup.Swords)
            { Use = ItemUse.Sword, Tier = ToolTier.Diamond, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.DiamondShovelId, "DIAMOND_SHOVEL", "diamond_shovel", ItemGroup.Shovels)
            { Use = ItemUse.Shovel, Tier = ToolTier.Diamond, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.DiamondPickId, "DIAMOND_PICKAXE", "diamond_pickaxe", ItemGroup.Pickaxes)
            { Use = ItemUse.Pickaxe, Tier = ToolTier.Diamond, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.DiamondAxeId, "DIAMOND_AXE", "DiamondAxe", ItemGroup.Axes)
            { Use = ItemUse.Axe, Tier = ToolTier.Diamond, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.StickId, "STICK", "stick", ItemGroup.Stick) { FuelTime = 100, Section = InventoryItemGroup.Items },
        new(Ids.BowlId, "BOWL", "bowl", ItemGroup.Bowl) { FuelTime = 100, Section = InventoryItemGroup.Items },
        new(Ids.MushroomStewId, "MUSHROOM_STEW", "mushroom_stew", ItemGroup.MushroomStew)
            { StackLimit = 1, Section = InventoryItemGroup.Equipment, FoodPoints = 6, IsHidden = true },
        new(Ids.GoldSwordId, "GOLD_SWORD", "GoldSword", ItemGroup.Swords)
            { Use = ItemUse.Sword, Tier = ToolTier.Gold, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.GoldShovelId, "GOLD_SHOVEL", "gold_shovel", ItemGroup.Shovels)
            { Use = ItemUse.Shovel, Tier = ToolTier.Gold, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.GoldPickId, "GOLD_PICKAXE", "gold_pickaxe", ItemGroup.Pickaxes)
            { Use = ItemUse.Pickaxe, Tier = ToolTier.Gold, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.GoldAxeId, "GOLD_AXE", "GoldAxe", ItemGroup.Axes)
            { Use = ItemUse.Axe, Tier = ToolTier.Gold, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.StringId, "STRING", "string", ItemGroup.Tripwire)
            { BlockId = Ids.TripwireId, Section = InventoryItemGroup.Items },
        new(Ids.FeatherId, "FEATHER", "feather", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.Gunpowder, "Gunpowder", "gunpowder", ItemGroup.Ingredients)
            { Section = InventoryItemGroup.Items, IsHidden = true, IsPotionIngredient = true },
        new(Ids.WoodHoeId, "WOOD_HOE", "wood_hoe", ItemGroup.Hoes)
            { Use = ItemUse.Hoe, Tier = ToolTier.Wood, StackLimit = 1, FuelTime = 200, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.StoneHoeId, "STONE_HOE", "stone_hoe", ItemGroup.Hoes)
            { Use = ItemUse.Hoe, Tier = ToolTier.Stone, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.IronHoeId, "IRON_HOE", "iron_hoe", ItemGroup.Hoes)
            { Use = ItemUse.Hoe, Tier = ToolTier.Iron, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.DiamondHoeId, "DIAMOND_HOE", "diamond_hoe", ItemGroup.Hoes)
            { Use = ItemUse.Hoe, Tier = ToolTier.Diamond, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.GoldHoeId, "GOLD_HOE", "gold_hoe", ItemGroup.Hoes)
            { Use = ItemUse.Hoe, Tier = ToolTier.Gold, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.SeedsId, "SEEDS", "seeds", ItemGroup.StubBlocks)
            { BlockId = Ids.CropsBlockId, IsHidden = true, Section = InventoryItemGroup.Natural },
        new(Ids.WheatId, "WHEAT", "wheat", ItemGroup.Wheat) { Section = InventoryItemGroup.Natural, IsHidden = true },
        new(Ids.BreadId, "BREAD", "bread", ItemGroup.Bread)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 5, IsHidden = true },
        new(Ids.LeatherHelmet, "LEATHER_HELMET", "LeatherHelmet", ItemGroup.Helmets)
            { Use = ItemUse.Armor, ArmorSlot = 0, Armor = ArmorTier.Leather, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.LeatherChestPlate, "LEATHER_CHEST", "LeatherChestPlate", ItemGroup.Chestplates)
            { Use = ItemUse.Armor, ArmorSlot = 1, Armor = ArmorTier.Leather, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.LeatherLeggins, "LEATHER_LEGS", "LeatherLeggins", ItemGroup.Leggings)
            { Use = ItemUse.Armor, ArmorSlot = 2, Armor = ArmorTier.Leather, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.LeatherBoots, "LEATHER_BOOTS", "LeatherBoots", ItemGroup.Boots)
            { Use = ItemUse.Armor, ArmorSlot = 3, Armor = ArmorTier.Leather, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.ChainHelmet, "CHAIN_HELMET", "ChainHelmet", ItemGroup.Helmets)
            { Use = ItemUse.Armor, ArmorSlot = 0, Armor = ArmorTier.Chain, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.ChainChestPlate, "CHAIN_CHEST", "ChainChestPlate", ItemGroup.Chestplates)
            { Use = ItemUse.Armor, ArmorSlot = 1, Armor = ArmorTier.Chain, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.ChainLeggins, "CHAIN_LEGS", "ChainLeggins", ItemGroup.Leggings)
            { Use = ItemUse.Armor, ArmorSlot = 2, Armor = ArmorTier.Chain, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.ChainBoots, "CHAIN_BOOTS", "ChainBoots", ItemGroup.Boots)
            { Use = ItemUse.Armor, ArmorSlot = 3, Armor = ArmorTier.Chain, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.IronHelmet, "IRON_HELMET", "IronHelmet", ItemGroup.Helmets)
            { Use = ItemUse.Armor, ArmorSlot = 0, Armor = ArmorTier.Iron, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.IronChestPlate, "IRON_CHEST", "IronChestPlate", ItemGroup.Chestplates)
            { Use = ItemUse.Armor, ArmorSlot = 1, Armor = ArmorTier.Iron, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.IronLeggins, "IRON_LEGS", "IronLeggins", ItemGroup.Leggings)
            { Use = ItemUse.Armor, ArmorSlot = 2, Armor = ArmorTier.Iron, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.IronBoots, "IRON_BOOTS", "IronBoots", ItemGroup.Boots)
            { Use = ItemUse.Armor, ArmorSlot = 3, Armor = ArmorTier.Iron, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.DiamondHelmet, "DIAMOND_HELMET", "DiamondHelmet", ItemGroup.Helmets)
            { Use = ItemUse.Armor, ArmorSlot = 0, Armor = ArmorTier.Diamond, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.DiamondChestPlate, "DIAMOND_CHEST", "DiamondChestPlate", ItemGroup.Chestplates)
            { Use = ItemUse.Armor, ArmorSlot = 1, Armor = ArmorTier.Diamond, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.DiamondLeggins, "DIAMOND_LEGS", "DiamondLeggins", ItemGroup.Leggings)
            { Use = ItemUse.Armor, ArmorSlot = 2, Armor = ArmorTier.Diamond, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.DiamondBoots, "DIAMOND_BOOTS", "DiamondBoots", ItemGroup.Boots)
            { Use = ItemUse.Armor, ArmorSlot = 3, Armor = ArmorTier.Diamond, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.GoldHelmet, "GOLD_HELMET", "GoldHelmet", ItemGroup.Helmets)
            { Use = ItemUse.Armor, ArmorSlot = 0, Armor = ArmorTier.Gold, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.GoldChestPlate, "GOLD_CHEST", "GoldChestPlate", ItemGroup.Chestplates)
            { Use = ItemUse.Armor, ArmorSlot = 1, Armor = ArmorTier.Gold, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.GoldLeggins, "GOLD_LEGS", "GoldLeggins", ItemGroup.Leggings)
            { Use = ItemUse.Armor, ArmorSlot = 2, Armor = ArmorTier.Gold, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.GoldBoots, "GOLD_BOOTS", "GoldBoots", ItemGroup.Boots)
            { Use = ItemUse.Armor, ArmorSlot = 3, Armor = ArmorTier.Gold, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.FlintId, "Flint", "flint", ItemGroup.StubBlocks) { Section = InventoryItemGroup.Items },
        new(Ids.RawPorkchopId, "RAW_PORKCHOP", "raw_porkchop", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 3, IsHidden = true },
        new(Ids.CookedPorkchopId, "COOKED_PORKCHOP", "cooked_porkchop", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 8, IsHidden = true },
        new(Ids.GoldAppleId, "GOLDEN_APPLE", "golden_apple", ItemGroup.GoldenApple)
            { Section = InventoryItemGroup.Natural, FoodPoints = 4, IsHidden = true },
        new(Ids.SignItemId, "SIGN", "sign", ItemGroup.Sign)
            { StackLimit = 16, FuelTime = 200, BlockId = Ids.SignId, Section = InventoryItemGroup.Items },
        new(Ids.WoodDoorItemId, "WOOD_DOOR", "wooddoor_item", ItemGroup.StubBlocks)
            { FuelTime = 200, BlockId = Ids.WoodDoorId, Section = InventoryItemGroup.Constructions },
        new(Ids.BucketEmptyId, "BUCKET_EMPTY", "bucket", ItemGroup.Bucket)
            { Use = ItemUse.Bucket, StackLimit = 16, IsHidden = true, Section = InventoryItemGroup.Items },
        new(Ids.BucketWaterId, "BUCKET_WATER", "water_bucket", ItemGroup.StubBlocks)
            { Use = ItemUse.Bucket, StackLimit = 1, FluidId = Ids.WaterId, Section = InventoryItemGroup.Items },
        new(Ids.BucketLavaId, "BUCKET_LAVA", "lava_bucket", ItemGroup.StubBlocks)
            { Use = ItemUse.Bucket, StackLimit = 1, FuelTime = 20000, FluidId = Ids.LavaId, Section =
              InventoryItemGroup.Items },
        new(Ids.SaddleId, "SADDLE", "Saddle", ItemGroup.Saddle) { StackLimit = 1 },
        new(Ids.IronDoorItemId, "IRON_DOOR", "irondoor_item", ItemGroup.StubBlocks)
            { BlockId = Ids.IronDoorId, Section = InventoryItemGroup.Constructions },
        new(Ids.RedstoneDustItemId, "REDSTONE_DUST", "redstone_dust", ItemGroup.RedstoneDust)
            { BlockId = Ids.RedstoneDustBlockId, Section = InventoryItemGroup.Items, IsPotionIngredient = true },
        new(Ids.SnowBallId, "SNOWBALL", "snowball", ItemGroup.StubBlocks)
            { StackLimit = 16, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.LeatherId, "LEATHER", "leather", ItemGroup.Leather)
            { Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.BucketMilkId, "BUCKET_MILK", "milk_bucket", ItemGroup.StubBlocks)
            { StackLimit = 1, Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.BrickId, "BRICK", "brick_item", ItemGroup.StubBlocks) { Section = InventoryItemGroup.Items },
        new(Ids.ClayId, "CLAY", "clay_item", ItemGroup.StubBlocks) { Section = InventoryItemGroup.Items },
        new(Ids.SugarCaneId, "SUGAR_CANE", "sugar_cane_item", ItemGroup.StubBlocks)
            { BlockId = Ids.SugarCaneBlockId, Section = InventoryItemGroup.Natural },
        new(Ids.PaperId, "Paper", "paper", ItemGroup.Books) { IsHidden = true },
        new(Ids.BookId, "Book", "book", ItemGroup.Books) { IsHidden = true },
        new(Ids.Slimeball, "SLIMEBALL", "slimeball", ItemGroup.Ingredients)
            { Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.EggId, "EGG", "egg", ItemGroup.StubBlocks)
            { StackLimit = 16, Section = InventoryItemGroup.Natural, IsHidden = true },
        new(Ids.GlowstoneDust, "GLOWSTONE_DUST", "glowstone_dust", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Items, IsHidden = true, IsPotionIngredient = true },
        new(Ids.Fish, "RAW_FISH", "fish", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 2, IsHidden = true, IsPotionIngredient = true },
        new(Ids.CookedFish, "COOKED_FISH", "cooked_fish", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 5, IsHidden = true },
        new(Ids.Dye, "LapisLazuli", "lapis_lazuli", ItemGroup.WoolDyes) { Section = InventoryItemGroup.Natural },
        new(Ids.BoneId, "BONE", "bone", ItemGroup.StubBlocks) { Section = InventoryItemGroup.Natural, IsHidden = true },
        new(Ids.SugarId, "SUGAR", "sugar", ItemGroup.Sugar)
            { Section = InventoryItemGroup.Natural, IsPotionIngredient = true },
        new(Ids.CakeItemId, "CAKE", "cake", ItemGroup.Cake)
            { StackLimit = 1, BlockId = Ids.CakeId, Section = InventoryItemGroup.Equipment },
        new(Ids.BedItemId, "BED", "bed_item", ItemGroup.BedBlock)
            { StackLimit = 1, BlockId = Ids.BedBlockId, Section = InventoryItemGroup.Items },
        new(Ids.RepeaterItemId, "REPEATER", "repeater_item", ItemGroup.Repeater)
            { BlockId = Ids.RepeaterId, Section = InventoryItemGroup.Items },
        new(Ids.CookieId, "COOKIE", "cookie", ItemGroup.Cookie)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 2, IsHidden = true },
        new(Ids.ShearsId, "SHEARS", "shears", ItemGroup.Shears)
            { Use = ItemUse.Shears, Durability = 238, IsHidden = true },
        new(Ids.MelonId, "MELON_SLICE", "melon_slice", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 2, IsHidden = true },
        new(Ids.PumpkinSeedsId, "PUMPKIN_SEEDS", "pumpkin_seeds", ItemGroup.StubBlocks)
            { BlockId = Ids.PumpkinStemId, IsHidden = true, Section = InventoryItemGroup.Natural },
        new(Ids.MelonSeedsId, "MELON_SEEDS", "melon_seeds", ItemGroup.StubBlocks)
            { BlockId = Ids.MelonStemId, IsHidden = true, Section = InventoryItemGroup.Natural },
        new(Ids.RawBeefId, "RAW_BEEF", "raw_beef", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 3, IsHidden = true },
        new(Ids.SteakId, "STEAK", "steak", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 8, IsHidden = true },
        new(Ids.RawChickenId, "RAW_CHICKEN", "raw_chicken", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 2, IsHidden = true },
        new(Ids.CookedChickenId, "COOKED_CHICKEN", "cooked_chicken", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 6, IsHidden = true },
        new(Ids.RottenFleshId, "ROTTEN_FLESH_ID", "rotten_flesh", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 4, IsHidden = true },
        new(Ids.EnderPearlId, "EnderPearl", "ender_pearl", ItemGroup.StubBlocks)
            { StackLimit = 16, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.BlazeRodId, "BlazeRod", "blaze_rod", ItemGroup.Ingredients)
            { FuelTime = 2400, Section = InventoryItemGroup.Items },
        new(Ids.GhastTear, "GHAST_TEAR", "ghast_tear", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Items, IsPotionIngredient = true },
        new(Ids.GoldNugget, "GOLD_NUGGET", "gold_nugget", ItemGroup.GoldenNugget)
            { Section = InventoryItemGroup.Items },
        new(Ids.NetherWartItemId, "NETHER_WART", "nether_wart", ItemGroup.StubBlocks)
            { BlockId = Ids.NetherWartId, IsPotionIngredient = true, Section = InventoryItemGroup.Natural },
        new(Ids.PotionId, null, null, ItemGroup.Potions)
            { StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.GlassBottleId, "GLASSBOTTLE", "bottle_empty", ItemGroup.GlassBottle)
            { Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.SpiderEyeId, "SpiderEye", "spider_eye", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 2, IsPotionIngredient = true },
        new(Ids.FermentedSpiderEye, "FERMENTED_SPIDER_EYE", "spider_eye_fermented", ItemGroup.Ingredients)
            { Section = InventoryItemGroup.Items, IsPotionIngredient = true },
        new(Ids.BlazePowderId, "BLAZEPOWDER", "blaze_powder", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Items, IsPotionIngredient = true },
        new(Ids.MagmaCream, "MAGMA_CREAM", "magma_cream", ItemGroup.Ingredients)
            { Section = InventoryItemGroup.Items, IsPotionIngredient = true },
        new(Ids.BrewingStandItem, "BREWING_STAND", "brewing_stand", ItemGroup.BrewingStand)
            { BlockId = Ids.BrewingStandId, Section = InventoryItemGroup.Items },
        new(Ids.CauldronItemId, "CAULDRON", "cauldron_item", ItemGroup.Cauldron)
            { BlockId = Ids.CauldronId, Section = InventoryItemGroup.Items },
        new(Ids.GlisteringMelon, "GLISTERING_MELON", "melon_glistering", ItemGroup.GlisteringMelon)
            { Section = InventoryItemGroup.Natural, IsHidden = true, IsPotionIngredient = true },
        new(Ids.SpawnEggId, "SPAWN_EGG", null, ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, IsHidden = true },
        new(Ids.FireChargeId, "FIREBALL", "fire_charge", ItemGroup.Fire)
            { Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.EmeraldId, "EMERALD", "emerald", ItemGroup.Emerald) { Section = InventoryItemGroup.Items },
        new(Ids.FlowerPotItem, "FLOWER_POT", "flower_pot_item", ItemGroup.FlowerPot)
            { BlockId = Ids.FlowerPotId, Section = InventoryItemGroup.Items },
        new(Ids.CarrotId, "CARROT", "carrot_item", ItemGroup.StubBlocks)
            { BlockId = Ids.CarrotBlockId, Section = InventoryItemGroup.Natural, FoodPoints = 3 },
        new(Ids.PotatoId, "POTATO", "potato_item", ItemGroup.StubBlocks)
            { BlockId = Ids.PotatoBlockId, Section = InventoryItemGroup.Natural, FoodPoints = 1, IsHidden = true },
        new(Ids.CookedPotatoId, "COOKED_POTATO", "cooked_potato", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 5, IsHidden = true },
        new(Ids.PoisonousPotatoId, "POISONOUS_POTATO", "poisonous_potato", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 2, IsHidden = true },
        new(Ids.GoldenCarrot, "GOLDEN_CARROT", "carrot_golden", ItemGroup.GoldenCarrot)
            { Section = InventoryItemGroup.Natural, FoodPoints = 6, IsHidden = true, IsPotionIngredient = true },
        new(Ids.PumpkinPieId, "PUMPKIN_PIE", "pumpkin_pie", ItemGroup.PumpkinPie)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 8, IsHidden = true },
        new(Ids.FireworkRocketId, "FIREWORK_ROCKET", "FireworkRocket", ItemGroup.FireworkRocket)
            { Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.EnchantedBookId, "EnchantedBook", "enchanted_book", ItemGroup.Books)
            { StackLimit = 1, IsHidden = true },
        new(Ids.ComparatorItem, "COMPARATOR", "comparator_item", ItemGroup.Comparator)
            { BlockId = Ids.ComparatorId, Section = InventoryItemGroup.Items },
        new(Ids.NetherQuartzId, "NETHER_QUARTZ", "NetherQuartz", ItemGroup.NetherQuartz)
            { Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.HopperItemId, "Hopper", "HopperItem", ItemGroup.Hopper)
            { BlockId = Ids.HopperBlockId, Section = InventoryItemGroup.Items },
        new(Ids.RawRabbit, "RAW_RABBIT", "raw_rabbit", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 3, IsHidden = true },
        new(Ids.CookedRabbit, "COOKED_RABBIT", "cooked_rabbit", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 5, IsHidden = true },
        new(Ids.RabbitStew, "RABBIT_STEW", "rabbit_stew", ItemGroup.RabbitStew)
            { StackLimit = 1, Section = InventoryItemGroup.Equipment, FoodPoints = 10, IsHidden = true },
        new(Ids.RabbitFoot, "RABBIT_FOOT", "rabbit_foot", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Items, IsHidden = true, IsPotionIngredient = true },
        new(Ids.RabbitHide, "RabbitHide", "rabbit_hide", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.LeatherHorseArmorId, "LEATHER_HORSE_ARMOR", "HorseArmorLeather", ItemGroup.HorseArmor)
            { StackLimit = 1, IsHidden = true, Protection = ArmorTier.Leather.ProtectionOfSuit },
        new(Ids.IronHorseArmorId, "IRON_HORSE_ARMOR", "HorseArmorIron", ItemGroup.HorseArmor)
            { StackLimit = 1, IsHidden = true, Protection = ArmorTier.Iron.ProtectionOfSuit },
        new(Ids.GoldenHorseArmorId, "GOLDEN_HORSE_ARMOR", "HorseArmorGold", ItemGroup.HorseArmor)
            { StackLimit = 1, IsHidden = true, Protection = ArmorTier.Gold.ProtectionOfSuit },
        new(Ids.DiamondHorseArmorId, "DIAMOND_HORSE_ARMOR", "HorseArmorDiamond", ItemGroup.HorseArmor)
            { StackLimit = 1, IsHidden = true, Protection = ArmorTier.Diamond.ProtectionOfSuit },
        new(Ids.LeadItemId, "LEAD", "lead", ItemGroup.Lead) { StackLimit = 1 },
        new(Ids.NameTagId, "NAME_TAG", "NameTag", ItemGroup.StubBlocks) { Section = InventoryItemGroup.Items },
        new(Ids.RawMuttonId, "RawMutton", "raw_mutton", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 2, IsHidden = true },
        new(Ids.CookedMuttonId, "CookedMutton", "cooked_mutton", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Equipment, FoodPoints = 6, IsHidden = true },
        new(Ids.BannerItemId, "BANNER", "BannerItem", ItemGroup.Banner)
            { StackLimit = 16, FuelTime = 300, BlockId = Ids.BannerId, Section = InventoryItemGroup.Items },
        new(Ids.SpruceDoorItemId, "SPRUCE_DOOR", "sprucedoor_item", ItemGroup.StubBlocks)
            { FuelTime = 200, BlockId = Ids.SpruceDoorId, Section = InventoryItemGroup.Constructions },
        new(Ids.BirchDoorItemId, "BIRCH_DOOR", "birchdoor_item", ItemGroup.StubBlocks)
            { FuelTime = 200, BlockId = Ids.BirchDoorId, Section = InventoryItemGroup.Constructions },
        new(Ids.JungleDoorItemId, "JUNGLE_DOOR", "jungledoor_item", ItemGroup.StubBlocks)
            { FuelTime = 200, BlockId = Ids.JungleDoorId, Section = InventoryItemGroup.Constructions },
        new(Ids.AcaciaDoorItemId, "ACACIA_DOOR", "acaciadoor_item", ItemGroup.StubBlocks)
            { FuelTime = 200, BlockId = Ids.AcaciaDoorId, Section = InventoryItemGroup.Constructions },
        new(Ids.DarkOakDoorItemId, "DARKOAK_DOOR", "darkoakdoor_item", ItemGroup.StubBlocks)
            { FuelTime = 200, BlockId = Ids.DarkOakDoorId, Section = InventoryItemGroup.Constructions },
        new(Ids.BeetrootId, "Beetroot", "beetroot", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 1, IsHidden = true },
        new(Ids.BeetrootSeeds, "BeetrootSeeds", "beetroot_seed", ItemGroup.StubBlocks)
            { BlockId = Ids.BeetrootStemId, IsHidden = true, Section = InventoryItemGroup.Natural },
        new(Ids.BeetrootSoup, "BeetrootSoup", "beetroot_soup", ItemGroup.BeetrootSoup)
            { StackLimit = 1, Section = InventoryItemGroup.Equipment, FoodPoints = 6, IsHidden = true },
        new(Ids.SplashItemId, null, null, ItemGroup.Potions)
            { StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.ShieldId, "SHIELD", "Shield", ItemGroup.Shield)
            { Use = ItemUse.Shield, StackLimit = 1, Durability = 337, Section = InventoryItemGroup.Equipment,
              IsHidden = true },
        new(Ids.ElytraId, "ELYTRA", "elytra", ItemGroup.Elytra)
            { Use = ItemUse.Elytra, StackLimit = 1, Durability = 432, Section = InventoryItemGroup.Equipment,
              IsHidden = true },
        new(Ids.PhantomMembraneId, "PhantomMembrane", "phantom_membrane", ItemGroup.Elytra) { IsHidden = true },
        new(Ids.CrossbowId, "CROSSBOW", "crossbow", ItemGroup.Crossbow)
            { Use = ItemUse.Crossbow, StackLimit = 1, Durability = 326, FuelTime = 200, Section =
              InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.SweetBerriesItemId, "SWEET_BERRIES", "SweetBerries", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Natural, FoodPoints = 2, IsHidden = true },
        new(Ids.CrimsonDoorId, "CRIMSON_DOOR", "crimsondoor_item", ItemGroup.StubBlocks)
            { FuelTime = 200, BlockId = Ids.CrimsonDoorId, Section = InventoryItemGroup.Constructions },
        new(Ids.WarpedDoorId, "WARPED_DOOR", "warpeddoor_item", ItemGroup.StubBlocks)
            { FuelTime = 200, BlockId = Ids.WarpedDoorId, Section = InventoryItemGroup.Constructions },
        new(Ids.HoneyBottleItemId, "HONEY_BOTTLE", "HoneyBottle", ItemGroup.Honey)
            { StackLimit = 16, Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.HoneycombItemId, "HONEYCOMB", "HoneycombItem", ItemGroup.Honey)
            { Section = InventoryItemGroup.Items, IsHidden = true },
        new(Ids.BeeQueenHelmetId, "HELMET", "Helmet", ItemGroup.Helmets)
            { Use = ItemUse.Armor, ArmorSlot = 0, Armor = ArmorTier.BeeQueen, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.BeeQueenSwordId, "SWORD", "Sword", ItemGroup.Swords)
            { Use = ItemUse.Sword, Tier = ToolTier.BeeQueen, StackLimit = 1, Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.InventoryProtectionPotionId, null, null, ItemGroup.Potions)
            { Section = InventoryItemGroup.Equipment, IsHidden = true },
        new(Ids.HomePointId, "HOME_POINT", "home_point", ItemGroup.StubBlocks) { Section = InventoryItemGroup.Items },
        new(Ids.BoatId, null, "boat_oak", ItemGroup.Boats)
            { StackLimit = 1, FuelTime = 800, Section = InventoryItemGroup.Items },
        new(Ids.CompassId, "COMPASS", "Compass", ItemGroup.StubBlocks)
            { Section = InventoryItemGroup.Items, IsHidden = true },
    ];

    /// <summary>
    /// Has to stay below All, because static initialisers run in the order of the text and All
    /// would otherwise still be null. ToDictionary throws when two entries share a number, so a
    /// duplicate in All shows itself as a failure to load the class at its first use, not as one
    /// entry hiding the other. The numbers are widened to int so that Find can take an int as it
    /// is: one beyond the range of short simply isn't found, where a cast to short could wrap it
    /// round to another item's number.
    /// </summary>
    private static readonly Dictionary<int, ItemKind> ById = All.ToDictionary(kind => (int)kind.Id);

    /// <summary>
    /// Gives null for a number without an entry, which is the normal case for a block carried under
    /// its own number, so callers need a fallback. BlockItems.StackLimit turns null into 64, while
    /// the sign's entry gives 16; BlockItems.PlacedBlock goes on to check whether the number is a
    /// carried block. Callers get the shared entry itself, not a copy. Its properties can be set
    /// only during creation, so a variation needs a "with" expression, which leaves the catalogue
    /// untouched.
    /// </summary>
    public static ItemKind? Find(int id) => ById.GetValueOrDefault(id);
}
