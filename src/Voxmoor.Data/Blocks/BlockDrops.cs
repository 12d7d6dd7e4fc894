/*
 * Decides which items a dug block leaves behind. Of tries its sources in a fixed order: crops,
 * blocks with rules of their own, the table Others, double slabs, banners and heads, and at last
 * the block itself if it exists as an item. The first source that claims a block ends the search,
 * so a block listed in an earlier one never reaches a later one. Whole is the other way in, for
 * digging that keeps the block, and shares VariantOf with Of to strip the metadata that only tells
 * how a block stands. Of is an iterator: the dice are rolled while its result is enumerated, and a
 * second enumeration rolls them again.
 */
namespace Voxmoor.Data.Blocks;

/// <summary>What an item stack on the ground holds.</summary>
public readonly record struct Drop(short ItemId, int Metadata, int Count);

/// <summary>What is left when a player digs a block.</summary>
public static class BlockDrops
{
    /// <summary>Blocks that leave another item than themselves; 0 leaves nothing.</summary>
    private static readonly Dictionary<int, (short Item, int Metadata, int Min, int Max)> Others = new()
    {
        [Ids.DirtWithGrassId] = (Ids.DirtId, 0, 1, 1),
        [Ids.MyceliumId] = (Ids.DirtId, 0, 1, 1),
        [Ids.FarmlandId] = (Ids.DirtId, 0, 1, 1),
        [Ids.GrassPath] = (Ids.DirtId, 0, 1, 1),
        [Ids.CoalOreId] = (Ids.CoalId, 0, 1, 1),
        [Ids.DiamondOreId] = (Ids.DiamondId, 0, 1, 1),
        [Ids.EmeraldOreId] = (Ids.EmeraldId, 0, 1, 1),
        [Ids.LapisLazuliOreId] = (Ids.Dye, 4, 4, 8),
        [Ids.RedstoneOreId] = (Ids.RedstoneDustItemId, 0, 4, 5),
        [Ids.GlowingRedstoneOreId] = (Ids.RedstoneDustItemId, 0, 4, 5),
        [Ids.ClayBlockId] = (Ids.ClayId, 0, 4, 4),
        [Ids.GlowStoneId] = (Ids.GlowstoneDust, 0, 2, 4),
        [Ids.MelonBlockId] = (Ids.MelonId, 0, 3, 7),
        [Ids.BookshelfId] = (Ids.BookId, 0, 3, 3),
        [Ids.WebId] = (Ids.StringId, 0, 1, 1),
        [Ids.TripwireId] = (Ids.StringId, 0, 1, 1),
        [Ids.SnowId] = (Ids.SnowBallId, 0, 1, 1),
        [Ids.SnowBlockId] = (Ids.SnowBallId, 0, 4, 4),
        [Ids.RedstoneDustBlockId] = (Ids.RedstoneDustItemId, 0, 1, 1),
        [Ids.SugarCaneBlockId] = (Ids.SugarCaneId, 0, 1, 1),
        [Ids.SignId] = (Ids.SignItemId, 0, 1, 1),
        [Ids.WallSignId] = (Ids.SignItemId, 0, 1, 1),
        [Ids.BedBlockId] = (Ids.BedItemId, 0, 1, 1),
        [Ids.RepeaterId] = (Ids.RepeaterItemId, 0, 1, 1),
        [Ids.ComparatorId] = (Ids.ComparatorItem, 0, 1, 1),
        [Ids.BrewingStandId] = (Ids.BrewingStandItem, 0, 1, 1),
        [Ids.CauldronId] = (Ids.CauldronItemId, 0, 1, 1),
        [Ids.HopperBlockId] = (Ids.HopperItemId, 0, 1, 1),
        [Ids.FlowerPotId] = (Ids.FlowerPotItem, 0, 1, 1),
        [Ids.PumpkinStemId] = (Ids.PumpkinSeedsId, 0, 0, 3),
        [Ids.MelonStemId] = (Ids.MelonSeedsId, 0, 0, 3),
        [Ids.FurnaceActiveId] = (Ids.FurnaceId, 0, 1, 1),
        [Ids.RedstoneLampOnId] = (Ids.RedstoneLampOffId, 0, 1, 1),
        [Ids.RedTorchOffId] = (Ids.RedTorchOnId, 0, 1, 1),
        [Ids.WoodDoorId] = (Ids.WoodDoorItemId, 0, 1, 1),
        [Ids.IronDoorId] = (Ids.IronDoorItemId, 0, 1, 1),
        [Ids.SpruceDoorId] = (Ids.SpruceDoorItemId, 0, 1, 1),
        [Ids.BirchDoorId] = (Ids.BirchDoorItemId, 0, 1, 1),
        [Ids.JungleDoorId] = (Ids.JungleDoorItemId, 0, 1, 1),
        [Ids.AcaciaDoorId] = (Ids.AcaciaDoorItemId, 0, 1, 1),
        [Ids.DarkOakDoorId] = (Ids.DarkOakDoorItemId, 0, 1, 1),
        [Ids.CrimsonDoorId] = (Ids.CrimsonDoorId, 0, 1, 1),
        [Ids.WarpedDoorId] = (Ids.WarpedDoorId, 0, 1, 1),
        [Ids.HugeBrownMushroomId] = (Ids.BrownMushroomId, 0, 0, 2),
        [Ids.HugeRedMushroomId] = (Ids.RedMushroomId, 0, 0, 2),
        [Ids.DeadBushId] = (Ids.StickId, 0, 0, 2),
        [Ids.EnderChestId] = (Ids.EnderChestId, 0, 1, 1),
        [Ids.GlassId] = default,
        [Ids.FestId] = default,
        [Ids.TvBlockId] = default,
        [Ids.GlassPaneId] = default,
        [Ids.StainedGlassId] = default,
        [Ids.StainedGlassPaneId] = default,
        [Ids.IceId] = default,
        [Ids.CakeId] = default,
        [Ids.FireId] = default,
        [Ids.MobSpawnerBlockId] = default,
        [Ids.SilverFishBlockId] = default,
    };

    /// <summary>The crops, with their fruit, their seed, and the stage at which they are ripe.</summary>
    private static readonly Dictionary<int, (short Fruit, short Seed, int Ripe)> Crops = new()
    {
        [Ids.CropsBlockId] = (Ids.WheatId, Ids.SeedsId, 7),
        [Ids.CarrotBlockId] = (Ids.CarrotId, Ids.CarrotId, 7),
        [Ids.PotatoBlockId] = (Ids.PotatoId, Ids.PotatoId, 7),
        [Ids.BeetrootStemId] = (Ids.BeetrootId, Ids.BeetrootSeeds, 3),
    };

    /// <summary>The drops of one cell, dug by someone whose tool suits it.</summary>
    public static IEnumerable<Drop> Of(int blockId, int metadata, Random random)
    {
        // For crops the metadata is the stage of growth, so they are settled before any rule that
        // reads it as a variant.
        if (Crops.TryGetValue(blockId, out var crop))
        {
            // A ripe plant gives its fruit. Where fruit and seed are the same item, as with
            // carrots and potatoes, this one stack stands for both and holds 1 to 3; the upper
            // bound of Next is exclusive. Wheat and beetroot give exactly one fruit here.
            if (metadata >= crop.Ripe)
                yield return new(crop.Fruit, 0, crop.Fruit == crop.Seed ? random.Next(1, 4) : 1);
            // An unripe plant returns the single seed that was put in. A ripe one adds 1 to 3
            // seeds, but only if they differ from the fruit. So wheat at stage 7 leaves one wheat
            // and 1 to 3 seeds, a carrot at 7 just 1 to 3 carrots, and a carrot at 3 one carrot.
            if (metadata < crop.Ripe || crop.Fruit != crop.Seed)
                yield return new(crop.Seed, 0, metadata < crop.Ripe ? 1 : random.Next(1, 4));
            // Without this a crop would go on to the later rules and might drop a second time.
            yield break;
        }
        // Blocks whose drop depends on chance or on metadata in a way that the table Others can't
        // express. What matches no case goes on to the rules below.
        switch (blockId)
        {
            // Only plain stone, metadata 0, breaks into cobble; the other variants drop as
            // themselves and keep their metadata.
            case Ids.StoneId:
                yield return metadata == 0 ? new(Ids.CobbleId, 0, 1) : new(Ids.StoneId, metadata, 1);
                yield break;
            // One time in ten the flint replaces the gravel; the two never drop together.
            case Ids.GravelId:
                yield return new(random.Next(10) == 0 ? Ids.FlintId : Ids.GravelId, 0, 1);
                yield break;
            // Sapling and apple are rolled separately, so leaves may give one, both or, mostly,
            // nothing. The lower three bits are the kind of tree, and the sapling takes them over;
            // the higher bits must be masked off.
            case Ids.LeavesId:
                if (random.Next(20) == 0)
                    yield return new(Ids.SaplingId, metadata & 7, 1);
                // Only leaves of kind 0 bear apples, one time in 200.
                if ((metadata & 7) == 0 && random.Next(200) == 0)
                    yield return new(Ids.AppleId, 0, 1);
                // Ends here even when nothing fell, or else the leaves might drop themselves
                // through the last rule.
                yield break;
            // One time in eight grass gives seeds. The guard holds for both ids, and the die is
            // rolled before IsGrass is asked, so a tall flower uses up a roll as well.
            case Ids.GrassId or Ids.DoublePlantsId when random.Next(8) == 0 && IsGrass(blockId, metadata):
                yield return new(Ids.SeedsId, 0, 1);
                yield break;
            // The other seven times grass leaves nothing. The guard below belongs to the double
            // plants alone; those that aren't grass match no case and drop as the block itself
            // further down, if it can be carried.
            case Ids.GrassId:
            case Ids.DoublePlantsId when IsGrass(blockId, metadata):
                yield break;
        }
        // Being listed is what counts, even with an empty row. Glass is found here with all zeros
        // and so leaves nothing, while a block that isn't listed goes on to the rules below.
        if (Others.TryGetValue(blockId, out var other))
        {
            // Next excludes its upper bound, hence the + 1: lapis with 4 and 8 gives 4 to 8. Equal
            // bounds give a fixed number, and an empty row gives Next(0, 1), which is 0.
            var count = random.Next(other.Min, other.Max + 1);
            // A count of 0 yields no stack at all, as for a pumpkin stem, which rolls 0 to 3
            // seeds.
            if (count > 0)
                yield return new(other.Item, other.Metadata, count);
            // Keeps a listed block from also dropping itself when the count was 0.
            yield break;
        }
        // A double slab comes apart into two single ones of the same variant: wooden ones with
        // metadata 10 give two slabs with 10 & 7 = 2, while red sandstone always gives 0. A banner
        // keeps its variant in the upper four bits, so 83 gives 5, and a head passes its metadata
        // on unchanged. Whatever is left drops as one piece of itself if it is among the block
        // items; otherwise nothing is yielded.
        if (DoubleSlabs.TryGetValue(blockId, out var slab))
            yield return new(slab, slab == Ids.RedSandstoneSlabId ? 0 : metadata & 7, 2);
        else if (blockId is Ids.BannerId or Ids.WallBannerId)
            yield return new(Ids.BannerItemId, metadata >> 4, 1);
        else if (blockId == Ids.HeadId)
            yield return new(Ids.HeadItemId, metadata, 1);
        else if (Items.BlockItems.Contains((short)blockId))
            yield return new((short)blockId, VariantOf(blockId, metadata), 1);
    }

    /// <summary>The block itself, for those who dig it with care; nothing when it can't be carried.</summary>
    public static Drop? Whole(int blockId, int metadata) => blockId switch
    {
        Ids.GlowingRedstoneOreId => new Drop(Ids.RedstoneOreId, 0, 1),
        // Whoever breaks one is paid for it.
        Ids.FestId => null,
        _ => Items.BlockItems.Contains((short)blockId) ? new Drop((short)blockId, VariantOf(blockId, metadata), 1) : null,
    };

    /// <summary>
    /// From a double slab to the single slab it is made of. A new double slab needs a row here and
    /// must not be listed in Others, which is asked first.
    /// </summary>
    private static readonly Dictionary<int, short> DoubleSlabs = new()
    {
        [Ids.DoubleSlabId] = Ids.SlabId,
        [Ids.DoubleWoodSlabId] = Ids.WoodSlabId,
        [Ids.DoubleRedSandstoneSlabId] = Ids.RedSandstoneSlabId,
    };

    /// <summary>
    /// Tells grass from the other double plants by the lower three bits: 2 and 3 are grass, and so
    /// is 10, since 10 &amp; 7 is 2. For any id but GrassId only the metadata is looked at, so the
    /// caller must have made sure that it is a double plant.
    /// </summary>
    private static bool IsGrass(int blockId, int metadata) =>
        blockId == Ids.GrassId || (metadata & 7) is 2 or 3;

    /// <summary>The variant of the item that a cell gives; the rest of its metadata says how it stands.</summary>
    public static int VariantOf(int blockId, int metadata) => blockId switch
    {
        // A log that lies on its side is carried upright; 12 is bark all around.
        Ids.WoodId => (metadata & 12) == 12 ? metadata : metadata & ~12,
        Ids.SlabId or Ids.WoodSlabId or Ids.SaplingId or Ids.DoublePlantsId or Ids.LeavesId => metadata & 7,
        Ids.QuartzId => metadata > 2 ? 2 : metadata,
        Ids.AnvilId => metadata >> 2 & 3,
        _ => BlockKinds.Find(blockId) is { Variants: > 1 } kind && metadata < kind.Variants ? metadata : 0,
    };
}
