/*
 * Builds the list of crafting recipes once, when the class is first used, and finds them again by
 * number. Build calls one method per group, each with a Writer that knows the group's category and
 * appends to the one shared list. A recipe's number is its place in that list, so the order of the
 * calls, of the lines within them and of Woods.All all count: a recipe put in the middle shifts
 * the numbers of all later ones.
 */
using static Voxmoor.Data.Ids;

namespace Voxmoor.Data.Recipes;

/// <summary>All crafting recipes. Their numbers count from 1 in the order of this list.</summary>
public static class CraftingRecipes
{
    public static readonly IReadOnlyList<CraftingRecipe> All = Build();

    /// <summary>
    /// Number 1 lies at index 0. Zero, negative numbers and those past the end give null instead of
    /// an exception.
    /// </summary>
    public static CraftingRecipe? Find(int id) => id >= 1 && id <= All.Count ? All[id - 1] : null;

    private static List<CraftingRecipe> Build()
    {
        // All writers share this list, so the numbers run on from one group to the next. Circuits
        // and Others have the same category but lie apart, so the numbers of a category needn't be
        // consecutive.
        var recipes = new List<CraftingRecipe>();
        Blocks(new Writer(recipes, RecipeCategory.Block));
        Colours(new Writer(recipes, RecipeCategory.Block));
        Circuits(new Writer(recipes, RecipeCategory.Other));
        Tools(new Writer(recipes, RecipeCategory.Tool));
        Armour(new Writer(recipes, RecipeCategory.Armor));
        Food(new Writer(recipes, RecipeCategory.Food));
        Others(new Writer(recipes, RecipeCategory.Other));
        Dyes(new Writer(recipes, RecipeCategory.Dyes));
        return recipes;
    }

    private static void Blocks(Writer r)
    {
        // A loop of its own, so the planks of all woods come before anything made from them. A
        // log's metadata and the variant of its planks are separate values of the wood.
        foreach (var wood in Woods.All)
            r.ByHand((WoodenPlanksId, 4, wood.Variant), (WoodId, 1, wood.LogMetadata));
        foreach (var wood in Woods.All)
        {
            // Asks for planks of this very wood, so that mixed planks don't make a birch door,
            // say. Recipes further down leave the variant out and take any planks.
            Ingredient Planks(int count) => new(WoodenPlanksId, count, wood.Variant);
            // Slabs of all woods share one item and differ by variant, while stairs, fences,
            // gates, doors and the rest take their item from the wood.
            r.AtWorkbench((WoodSlabId, 6, wood.Variant), Planks(3));
            r.AtWorkbench((wood.Stairs, 4), Planks(6));
            r.AtWorkbench((wood.Fence, 3), Planks(4), (StickId, 2));
            r.AtWorkbench(wood.Gate, Planks(2), (StickId, 4));
            r.AtWorkbench((wood.Door, 3), Planks(6));
            r.AtWorkbench((wood.TrapDoor, 2), Planks(6));
            r.ByHand(wood.Button, Planks(1));
            r.ByHand(wood.PressurePlate, Planks(2));
        }

        // Has to be possible by hand, as a workbench would otherwise be needed to make the first
        // one.
        r.ByHand(WorkBenchId, (WoodenPlanksId, 4));
        r.AtWorkbench(ChestId, (WoodenPlanksId, 8));
        r.AtWorkbench(FurnaceId, (CobbleId, 8));
        r.AtWorkbench((LadderId, 3), (StickId, 7));
        r.AtWorkbench((SignItemId, 3), (WoodenPlanksId, 6), StickId);
        r.AtWorkbench(BookshelfId, (WoodenPlanksId, 6), (BookId, 3));
        r.ByHand((TorchId, 4), CoalId, StickId);
        r.AtWorkbench(JackOLanternId, PumpkinId, TorchId);

        // Stone and stone bricks keep their kinds in the metadata, so it is given wherever the
        // kind matters. Without it, the recipe that turns stone 1 into stone 2 would accept its
        // own result.
        r.AtWorkbench((StoneBrickId, 4, 0), (StoneId, 4, 0));
        r.AtWorkbench((StoneBrickId, 1, 1), (StoneBrickId, 1, 0), VinesId);
        r.AtWorkbench((StoneBrickId, 1, 3), (SlabId, 2, 5));
        r.AtWorkbench(MossStoneId, CobbleId, VinesId);
        r.AtWorkbench((StoneId, 2, 3), (CobbleId, 2), (NetherQuartzId, 2));
        r.AtWorkbench((StoneId, 1, 1), (StoneId, 1, 3), NetherQuartzId);
        r.AtWorkbench((StoneId, 2, 5), (StoneId, 1, 3), CobbleId);
        r.AtWorkbench((StoneId, 4, 2), (StoneId, 4, 1));
        r.AtWorkbench((StoneId, 4, 4), (StoneId, 4, 3));
        r.AtWorkbench((StoneId, 4, 6), (StoneId, 4, 5));

        // The second argument is the slab's metadata, and other recipes rely on it: two slabs of
        // 5, 1 and 7 make the special kinds of stone brick, sandstone and quartz. Change a number
        // here and those recipes take the wrong slab.
        Slab(r, 0, new(StoneId, 3, 0));
        Slab(r, 1, new(SandStoneId, 3));
        Slab(r, 3, new(CobbleId, 3));
        Slab(r, 4, new(BrickBlockId, 3));
        Slab(r, 5, new(StoneBrickId, 3));
        Slab(r, 6, new(NetherBrickId, 3));
        Slab(r, 7, new(QuartzId, 3));
        r.AtWorkbench((RedSandstoneSlabId, 6, 0), (RedSandstoneId, 3));
        r.AtWorkbench((StoneStairsId, 4), (CobbleId, 6));
        r.AtWorkbench((BrickStairsId, 4), (BrickBlockId, 6));
        r.AtWorkbench((StoneBrickStairsId, 4), (StoneBrickId, 6));
        r.AtWorkbench((NetherBrickStairsId, 4), (NetherBrickId, 6));
        r.AtWorkbench((SandstoneStairsId, 4), (SandStoneId, 6));
        r.AtWorkbench((RedSandstoneStairsId, 4), (RedSandstoneId, 6));
        r.AtWorkbench((QuartzStairsId, 4), (QuartzId, 6));
        r.AtWorkbench((CobbleStoneWallId, 6, 0), (CobbleId, 6));
        r.AtWorkbench((CobbleStoneWallId, 6, 1), (MossStoneId, 6));

        // The sand's metadata decides between the two sandstones: 0 gives the plain one, 1 the red
        // one.
        r.ByHand((SandStoneId, 1, 0), (SandId, 4, 0));
        r.AtWorkbench((SandStoneId, 1, 1), (SlabId, 2, 1));
        r.AtWorkbench((SandStoneId, 4, 2), (SandStoneId, 4, 0));
        r.ByHand((RedSandstoneId, 1, 0), (SandId, 4, 1));
        r.AtWorkbench((RedSandstoneId, 1, 1), (RedSandstoneSlabId, 2, 0));
        r.AtWorkbench((RedSandstoneId, 4, 2), (RedSandstoneId, 4, 0));
        r.ByHand((QuartzId, 1, 0), (NetherQuartzId, 4));
        r.AtWorkbench((QuartzId, 1, 1), (SlabId, 2, 7));
        r.AtWorkbench((QuartzId, 2, 2), (QuartzId, 2, 0));
        r.ByHand(BrickBlockId, (BrickId, 4));
        r.ByHand(ClayBlockId, (ClayId, 4));
        r.ByHand(SnowBlockId, (SnowBallId, 4));
        r.AtWorkbench((SnowId, 6), (SnowBlockId, 3));
        r.ByHand(GlowStoneId, (GlowstoneDust, 4));
        r.AtWorkbench((GlassPaneId, 16), (GlassId, 6));
        r.AtWorkbench((IronBarsId, 16), (IronIngotId, 6));
        r.AtWorkbench((DirtId, 4, 1), (DirtId, 2, 0), (GravelId, 2));
        r.ByHand((WoolId, 1, 0), (StringId, 4));
        r.AtWorkbench(MelonBlockId, (MelonId, 9));
        r.AtWorkbench(SlimeBlockId, (Slimeball, 9));
        r.AtWorkbench(HayBale, (WheatId, 9));
        r.ByHand((WheatId, 9), HayBale);
        // Takes nine of dye 15; Dyes has the way back, which returns the same nine.
        r.AtWorkbench(BoneBlockId, (Dye, 9, 15));
        r.ByHand(HoneycombBlockId, (HoneycombItemId, 4));
        r.ByHand(HoneyBlockId, (HoneyBottleItemId, 4));

        // Coal and lapis lazuli give their metadata, as their items come in several kinds; the way
        // back then returns the same kind.
        Storage(r, IronBlockId, new(IronIngotId));
        Storage(r, GoldBlockId, new(GoldIngotId));
        Storage(r, DiamondBlockId, new(DiamondId));
        Storage(r, EmeraldBlockId, new(EmeraldId));
        Storage(r, CoalBlockId, new(CoalId, 1, 0));
        Storage(r, RedstoneBlockId, new(RedstoneDustItemId));
        Storage(r, LapisLazuliBlockId, new(Dye, 1, 4));
    }

    private static void Slab(Writer r, int variant, Ingredient material) => r.AtWorkbench((SlabId, 6, variant), material);

    /// <summary>Nine of an item make a block, and back.</summary>
    private static void Storage(Writer r, short block, Ingredient item)
    {
        // Replaces the count but keeps the metadata: dye 4 becomes nine of dye 4 for the block,
        // and the block gives nine of dye 4 back. The count the caller passes doesn't matter.
        r.AtWorkbench(block, item with { Count = 9 });
        r.ByHand(item with { Count = 9 }, block);
    }

    private static void Colours(Writer r)
    {
        // Adds six recipes per colour, but five for colour 0, which makes 95 in all.
        for (var colour = 0; colour < 16; colour++)
        {
            // Dyes count the other way round from wool, glass and clay: colour 0 takes dye 15,
            // colour 15 takes dye 0.
            var dye = new Ingredient(Dye, 1, 15 - colour);
            // Colour 0 is the wool that dyeing starts from, so its recipe would only turn it into
            // itself.
            if (colour > 0)
                r.ByHand((WoolId, 1, colour), (WoolId, 1, 0), dye);
            r.ByHand((CarpetId, 3, colour), (WoolId, 2, colour));
            r.AtWorkbench((StainedClayId, 8, colour), (HardenedClayId, 8), dye);
            r.AtWorkbench((StainedGlassId, 8, colour), (GlassId, 8), dye);
            // Panes are cut from glass of the same colour; there is no recipe that dyes plain
            // panes.
            r.AtWorkbench((StainedGlassPaneId, 16, colour), (StainedGlassId, 6, colour));
            r.AtWorkbench((BannerItemId, 1, colour), (WoolId, 6, colour), StickId);
        }
    }

    private static void Circuits(Writer r)
    {
        r.ByHand(RedTorchOnId, RedstoneDustItemId, StickId);
        r.ByHand(LeverId, CobbleId, StickId);
        // Metadata 0 keeps the other kinds of stone out, here and in the recipes below that use
        // stone.
        r.ByHand(StoneButtonId, (StoneId, 1, 0));
        r.ByHand(StonePressurePlateId, (StoneId, 2, 0));
        r.AtWorkbench((TripwireHookId, 2), IronIngotId, StickId, WoodenPlanksId);
        r.AtWorkbench(RepeaterItemId, (StoneId, 3, 0), (RedTorchOnId, 2), RedstoneDustItemId);
        r.AtWorkbench(ComparatorItem, (StoneId, 3, 0), (RedTorchOnId, 3), NetherQuartzId);
        r.AtWorkbench(NoteBlockId, (WoodenPlanksId, 8), RedstoneDustItemId);
        r.AtWorkbench(JukeboxId, (WoodenPlanksId, 8), DiamondId);
        r.AtWorkbench(RedstoneLampOffId, GlowStoneId, (RedstoneDustItemId, 4));
        r.AtWorkbench(DaylightDetectorId, (GlassId, 3), (NetherQuartzId, 3), (WoodSlabId, 3));
        r.AtWorkbench(DispenserId, (CobbleId, 7), BowId, RedstoneDustItemId);
        r.AtWorkbench(DropperId, (CobbleId, 7), RedstoneDustItemId);
        r.AtWorkbench(ObserverId, (CobbleId, 6), (RedstoneDustItemId, 2), NetherQuartzId);
        r.AtWorkbench(HopperItemId, (IronIngotId, 5), ChestId);
        r.AtWorkbench(TNTId, (Gunpowder, 5), (SandId, 4));
        r.AtWorkbench((IronDoorItemId, 3), (IronIngotId, 6));
        r.AtWorkbench(IronTrapDoorId, (IronIngotId, 4));
        r.AtWorkbench(TrappedChestId, ChestId, TripwireHookId);
    }

    private static void Tools(Writer r)
    {
        // Planks are given without a variant, so wooden tools can be made from any wood.
        Toolset(r, WoodenPlanksId, WoodPickId, WoodAxeId, WoodShovelId, WoodHoeId, WoodSwordId);
        Toolset(r, CobbleId, StonePickId, StoneAxeId, StoneShovelId, StoneHoeId, StoneSwordId);
        Toolset(r, IronIngotId, IronPickId, IronAxeId, IronShovelId, IronHoeId, IronSwordId);
        Toolset(r, GoldIngotId, GoldPickId, GoldAxeId, GoldShovelId, GoldHoeId, GoldSwordId);
        Toolset(r, DiamondId, DiamondPickId, DiamondAxeId, DiamondShovelId, DiamondHoeId, DiamondSwordId);
        r.AtWorkbench(BowId, (StickId, 3), (StringId, 3));
        r.AtWorkbench(CrossbowId, (StickId, 3), (StringId, 2), IronIngotId, TripwireHookId);
        r.AtWorkbench((ArrowId, 4, 0), FlintId, StickId, FeatherId);
        r.ByHand(FlintAndSteelId, IronIngotId, FlintId);
        r.ByHand(ShearsId, (IronIngotId, 2));
        r.AtWorkbench(BucketEmptyId, (IronIngotId, 3));
        r.AtWorkbench(LeadItemId, (StringId, 4), Slimeball);
        r.ByHand((FireworkRocketId, 3), PaperId, Gunpowder);
    }

    /// <summary>
    /// The tools are all plain numbers of the same type, so two swapped arguments still compile and
    /// only show as a wrong recipe. The order is pick, axe, shovel, hoe, sword.
    /// </summary>
    private static void Toolset(Writer r, short material, short pick, short axe, short shovel, short hoe, short sword)
    {
        r.AtWorkbench(pick, (material, 3), (StickId, 2));
        r.AtWorkbench(axe, (material, 3), (StickId, 2));
        r.AtWorkbench(shovel, material, (StickId, 2));
        r.AtWorkbench(hoe, (material, 2), (StickId, 2));
        r.AtWorkbench(sword, (material, 2), StickId);
    }

    private static void Armour(Writer r)
    {
        Suit(r, LeatherId, LeatherHelmet, LeatherChestPlate, LeatherLeggins, LeatherBoots);
        Suit(r, IronIngotId, IronHelmet, IronChestPlate, IronLeggins, IronBoots);
        Suit(r, GoldIngotId, GoldHelmet, GoldChestPlate, GoldLeggins, GoldBoots);
        Suit(r, DiamondId, DiamondHelmet, DiamondChestPlate, DiamondLeggins, DiamondBoots);
        r.AtWorkbench(ShieldId, (WoodenPlanksId, 6), IronIngotId);
        r.AtWorkbench(LeatherHorseArmorId, (LeatherId, 7));
    }

    /// <summary>
    /// As with Toolset, only the order tells the pieces apart: helmet, chest plate, leggings,
    /// boots. A full suit takes 5 + 8 + 7 + 4 = 24 of the material.
    /// </summary>
    private static void Suit(Writer r, short material, short helmet, short chestPlate, short leggings, short boots)
    {
        r.AtWorkbench(helmet, (material, 5));
        r.AtWorkbench(chestPlate, (material, 8));
        r.AtWorkbench(leggings, (material, 7));
        r.AtWorkbench(boots, (material, 4));
    }

    private static void Food(Writer r)
    {
        r.AtWorkbench(BreadId, (WheatId, 3));
        r.AtWorkbench((CookieId, 8), (WheatId, 2), (Dye, 1, 3));
        r.AtWorkbench(CakeItemId, (WheatId, 3), (SugarId, 2), EggId, (BucketMilkId, 3));
        r.ByHand(PumpkinPieId, PumpkinId, SugarId, EggId);
        r.ByHand(SugarId, SugarCaneId);
        r.ByHand(MushroomStewId, BrownMushroomId, RedMushroomId, BowlId);
        r.AtWorkbench(BeetrootSoup, (BeetrootId, 6), BowlId);
        r.AtWorkbench(RabbitStew, CookedRabbit, CarrotId, CookedPotatoId, BrownMushroomId, BowlId);
        r.AtWorkbench((GoldAppleId, 1, 0), AppleId, (GoldIngotId, 8));
        // This carrot and the melon below are also brewing ingredients, for night vision and
        // healing.
        r.AtWorkbench(GoldenCarrot, CarrotId, (GoldNugget, 8));
        r.AtWorkbench(GlisteringMelon, MelonId, (GoldNugget, 8));
        r.ByHand(PumpkinSeedsId, PumpkinId);
        r.ByHand(MelonSeedsId, MelonId);
    }

    private static void Others(Writer r)
    {
        r.ByHand((StickId, 4), (WoodenPlanksId, 2));
        r.AtWorkbench((BowlId, 4), (WoodenPlanksId, 3));
        r.AtWorkbench((PaperId, 3), (SugarCaneId, 3));
        r.ByHand(BookId, (PaperId, 3), LeatherId);
        r.ByHand(LeatherId, (RabbitHide, 4));
        r.AtWorkbench(BedItemId, (WoolId, 3), (WoodenPlanksId, 3));
        // The same exchange as Storage, with the ingot as the larger piece: splitting works by
        // hand, joining needs a workbench.
        r.ByHand((GoldNugget, 9), GoldIngotId);
        r.AtWorkbench(GoldIngotId, (GoldNugget, 9));
        r.AtWorkbench((GlassBottleId, 3), (GlassId, 3));
        r.AtWorkbench(FlowerPotItem, (BrickId, 3));
        r.AtWorkbench(CauldronItemId, (IronIngotId, 7));
        r.AtWorkbench(BrewingStandItem, BlazeRodId, (CobbleId, 3));
        r.ByHand((BlazePowderId, 2), BlazeRodId);
        r.ByHand(MagmaCream, BlazePowderId, Slimeball);
        r.ByHand(FermentedSpiderEye, SpiderEyeId, BrownMushroomId, SugarId);
        r.ByHand((FireChargeId, 3), BlazePowderId, CoalId, Gunpowder);
        r.AtWorkbench(EnchantmentTableId, (ObsidianId, 4), (DiamondId, 2), BookId);
        r.AtWorkbench(AnvilId, (IronBlockId, 3), (IronIngotId, 4));
        r.AtWorkbench(BeehiveId, (WoodenPlanksId, 6), (HoneycombItemId, 3));
        // Each boat has the variant of its planks. The limit is a number of its own, so a wood
        // added to Woods.All gets no boat by itself.
        for (var variant = 0; variant < 6; variant++)
            r.AtWorkbench((BoatId, 1, variant), (WoodenPlanksId, 5, variant));
    }

    private static void Dyes(Writer r)
    {
        // All dyes are one item, told apart by metadata alone, so every dye here names it; without
        // it any dye would do.
        r.ByHand((Dye, 3, 15), BoneId);
        r.ByHand((Dye, 9, 15), BoneBlockId);
        r.ByHand((Dye, 1, 11), DandelionId);
        r.ByHand((Dye, 1, 1), (FlowersId, 1, 0));
        r.ByHand((Dye, 1, 12), (FlowersId, 1, 1));
        r.ByHand((Dye, 1, 13), (FlowersId, 1, 2));
        r.ByHand((Dye, 1, 7), (FlowersId, 1, 3));
        r.ByHand((Dye, 1, 14), (FlowersId, 1, 5));
        r.ByHand((Dye, 1, 9), (FlowersId, 1, 7));
        // Two dyes give two of the mixture, and some mixtures build on others: 0 and 15 make 8,
        // then 8 and 15 make 7. Likewise 13 needs 5 and 9, which are both mixtures themselves.
        r.ByHand((Dye, 2, 8), (Dye, 1, 0), (Dye, 1, 15));
        r.ByHand((Dye, 2, 7), (Dye, 1, 8), (Dye, 1, 15));
        r.ByHand((Dye, 2, 14), (Dye, 1, 1), (Dye, 1, 11));
        // Dye 2 comes from no crafting recipe but from smelting cactus.
        r.ByHand((Dye, 2, 10), (Dye, 1, 2), (Dye, 1, 15));
        r.ByHand((Dye, 2, 9), (Dye, 1, 1), (Dye, 1, 15));
        r.ByHand((Dye, 2, 12), (Dye, 1, 4), (Dye, 1, 15));
        r.ByHand((Dye, 2, 6), (Dye, 1, 4), (Dye, 1, 2));
        r.ByHand((Dye, 2, 5), (Dye, 1, 4), (Dye, 1, 1));
        r.ByHand((Dye, 2, 13), (Dye, 1, 5), (Dye, 1, 9));
    }

    /// <summary>
    /// Holds only a reference to the list, so copies of a writer still add to the same one.
    /// </summary>
    private readonly struct Writer(List<CraftingRecipe> recipes, RecipeCategory category)
    {
        /// <summary>
        /// Thanks to the conversions of Ingredient, callers can pass a bare item, an item with a
        /// count, or one with count and metadata.
        /// </summary>
        public void ByHand(Ingredient result, params Ingredient[] ingredients) => Add(false, result, ingredients);

        public void AtWorkbench(Ingredient result, params Ingredient[] ingredients) => Add(true, result, ingredients);

        /// <summary>
        /// The count is read before the recipe is added, so the first gets number 1. Find relies on
        /// this, so recipes must be added only here and never removed or sorted.
        /// </summary>
        private void Add(bool requiresWorkbench, Ingredient result, Ingredient[] ingredients) =>
            recipes.Add(new(recipes.Count + 1, category, requiresWorkbench, result, ingredients));
    }
}
