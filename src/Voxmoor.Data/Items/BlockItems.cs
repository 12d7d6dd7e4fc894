/*
 * Decides which blocks can be carried as items under their own number, and answers questions that
 * span blocks and the items of ItemKinds. A block counts as such an item when BlockKinds knows it
 * and the exclusion set doesn't name it; All lists these numbers and Contains tests one. Stack
 * limits and placed blocks are looked up in ItemKinds first, and what it doesn't know falls back
 * to a default or to the block of the same number. Fuel times go the other way about, from a small
 * table of exceptions to the kind of block. The tables are filled once, when the class is first
 * used, and only read afterwards.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Enums;

namespace Voxmoor.Data.Items;

/// <summary>Which blocks are items under their own number.</summary>
public static class BlockItems
{
    /// <summary>Never carried as such: technical blocks, and those that an item of another number places.</summary>
    private static readonly HashSet<short> NotCarried =
    [
        Ids.AirId, Ids.BedrockId, Ids.WaterId, Ids.StillWaterId, Ids.LavaId, Ids.StillLavaId, Ids.BedBlockId,
        Ids.DoubleSlabId, Ids.FireId, Ids.RedstoneDustBlockId, Ids.CropsBlockId, Ids.FurnaceActiveId, Ids.SignId,
        Ids.WoodDoorId, Ids.WallSignId, Ids.IronDoorId, Ids.GlowingRedstoneOreId, Ids.RedTorchOffId,
        Ids.SugarCaneBlockId, Ids.NetherPortalId, Ids.CakeId, Ids.RepeaterId, Ids.PumpkinStemId, Ids.MelonStemId,
        Ids.BrewingStandId, Ids.CauldronId, Ids.RedstoneLampOnId, Ids.DoubleWoodSlabId, Ids.TripwireId,
        Ids.CommandBlockId, Ids.FlowerPotId, Ids.CarrotBlockId, Ids.PotatoBlockId, Ids.HeadId, Ids.ComparatorId,
        Ids.HopperBlockId, Ids.BarrierId, Ids.BannerId, Ids.WallBannerId, Ids.DoubleRedSandstoneSlabId,
        Ids.SpruceDoorId, Ids.BirchDoorId, Ids.JungleDoorId, Ids.AcaciaDoorId, Ids.DarkOakDoorId, Ids.TvBlockId,
        Ids.BeetrootStemId, Ids.GrassPath, Ids.LuckyBlockId, Ids.StubBlockId, Ids.CrimsonDoorId, Ids.WarpedDoorId,
    ];

    /// <summary>Where the item burns for another time than the kind of block says, in ticks.</summary>
    private static readonly Dictionary<short, int> FuelTimes = new()
    {
        [Ids.SaplingId] = 100,
        [Ids.WoolId] = 100,
        [Ids.CarpetId] = 67,
        [Ids.WoodSlabId] = 150,
        [Ids.NoteBlockId] = 300,
        [Ids.LadderId] = 300,
        [Ids.JukeboxId] = 300,
        [Ids.TrapDoorId] = 300,
        [Ids.AcaciaTrapDoorId] = 300,
        [Ids.BirchTrapDoorId] = 300,
        [Ids.DarkOakTrapDoorId] = 300,
        [Ids.JungleTrapDoorId] = 300,
        [Ids.SpruceTrapDoorId] = 300,
        [Ids.CrimsonTrapDoorId] = 300,
        [Ids.WarpedTrapDoorId] = 300,
    };

    /// <summary>
    /// Keeps the order of BlockKinds.All. The list is built at once by the static initialiser, and
    /// these run in the order of the text, so NotCarried has to stay above this field: below it,
    /// the set would still be null here and the class would fail to load.
    /// </summary>
    public static readonly IReadOnlyList<short> All =
        [.. BlockKinds.All.Select(kind => kind.Id).Where(id => !NotCarried.Contains(id))];

    /// <summary>
    /// An unknown number gives false, as does a block in NotCarried. Ids.SignId is such a case: the
    /// sign is carried as Ids.SignItemId, whose entry in ItemKinds names Ids.SignId as the block to
    /// place.
    /// </summary>
    public static bool Contains(short id) => !NotCarried.Contains(id) && BlockKinds.Find(id) != null;

    /// <summary>The numbers of all items that exist: blocks, the head and <see cref="ItemKinds"/>.</summary>
    public static IEnumerable<short> AllItemIds =>
        All.Append(Ids.HeadItemId).Concat(ItemKinds.All.Select(kind => kind.Id));

    /// <summary>How many of this item fit one slot.</summary>
    public static int StackLimit(int itemId) => ItemKinds.Find(itemId)?.StackLimit ?? 64;

    /// <summary>
    /// The table of exceptions wins over the kind of block, so a wooden slab gives 150 whatever its
    /// kind says. An unknown block gives 0. ItemKinds isn't asked here: items listed there carry
    /// their own FuelTime, such as 200 for the sign.
    /// </summary>
    public static int FuelTime(short blockId) =>
        FuelTimes.TryGetValue(blockId, out var time) ? time : BlockKinds.Find(blockId)?.FuelTime ?? 0;

    /// <summary>Where the creative catalogue offers it.</summary>
    public static InventoryItemGroup Section(short blockId) => blockId switch
    {
        Ids.CobbleId or Ids.WoodenPlanksId or Ids.GlassId or Ids.LapisLazuliBlockId or Ids.SandStoneId or Ids.WoolId
            or Ids.GoldBlockId or Ids.IronBlockId or Ids.SlabId or Ids.BrickBlockId or Ids.MossStoneId
            or Ids.DiamondBlockId or Ids.LadderId or Ids.ClayBlockId or Ids.FenceId or Ids.StainedGlassId
            or Ids.StoneBrickId or Ids.IronBarsId or Ids.GlassPaneId or Ids.FenceGateId or Ids.NetherBrickId
            or Ids.WoodSlabId or Ids.EmeraldBlockId or Ids.CobbleStoneWallId or Ids.RedstoneBlockId or Ids.QuartzId
            or Ids.StainedClayId or Ids.StainedGlassPaneId or Ids.SlimeBlockId or Ids.PrismarineId or Ids.HayBale
            or Ids.CarpetId or Ids.HardenedClayId or Ids.CoalBlockId or Ids.RedSandstoneId or Ids.RedSandstoneSlabId
            or (>= Ids.SpruceFenceGateId and <= Ids.AcaciaFenceId) or Ids.BoneBlockId
            or (>= Ids.CrimsonFenceId and <= Ids.WarpedFenceGateId) => InventoryItemGroup.Constructions,
        Ids.DispenserId or Ids.NoteBlockId or Ids.TNTId or Ids.BookshelfId or Ids.TorchId or Ids.ChestId
            or Ids.WorkBenchId or Ids.FurnaceId or Ids.LeverId or Ids.StonePressurePlateId or Ids.WoodPressurePlateId
            or Ids.RedTorchOnId or Ids.StoneButtonId or Ids.JukeboxId or Ids.GlowStoneId or Ids.RedstoneLampOffId
            or Ids.EnderChestId or Ids.TripwireHookId or Ids.BeaconId or Ids.WoodButtonId or Ids.AnvilId
            or Ids.TrappedChestId or Ids.DaylightDetectorId or Ids.DropperId or Ids.ObserverId
            or Ids.HeadItemId => InventoryItemGroup.Items,
        Ids.StoneId or Ids.DirtWithGrassId or Ids.DirtId or Ids.SaplingId or (>= Ids.SandId and <= Ids.SpongeId)
            or Ids.LapisLazuliOreId or Ids.WebId or Ids.GrassId or Ids.DeadBushId
            or (>= Ids.DandelionId and <= Ids.RedMushroomId) or Ids.ObsidianId or Ids.MobSpawnerBlockId
            or Ids.DiamondOreId or Ids.FarmlandId or Ids.RedstoneOreId or Ids.SnowId or Ids.IceId or Ids.SnowBlockId
            or Ids.CactusId or Ids.PumpkinId or Ids.NetherrackId or Ids.SoulSandId or Ids.JackOLanternId
            or Ids.SilverFishBlockId or Ids.HugeBrownMushroomId or Ids.HugeRedMushroomId or Ids.MelonBlockId
            or Ids.VinesId or Ids.MyceliumId or Ids.LilyPadId or Ids.EmeraldOreId or Ids.DoublePlantsId
            or Ids.NetherWartBlockId or Ids.BambooId => InventoryItemGroup.Natural,
        _ when BlockKinds.Find(blockId)?.Group is ItemGroup.Stairs or ItemGroup.TrapDoor => InventoryItemGroup.Constructions,
        _ => InventoryItemGroup.None,
    };

    /// <summary>Whether putting the item can give such a cell, however it is turned.</summary>
    public static bool Places(int itemId, int itemMetadata, int blockId, int blockMetadata)
    {
        // Signs and banners on a wall are blocks of their own, but their items name just the
        // standing block. Mapping the wall form to the standing one lets Ids.SignItemId match a
        // cell of Ids.WallSignId; other blocks stay as they are.
        var standing = blockId switch { Ids.WallSignId => Ids.SignId, Ids.WallBannerId => Ids.BannerId, _ => blockId };
        // The variant is compared only for blocks carried under their own number, where the item's
        // metadata has to equal what VariantOf gives for the cell. For other items, such as doors
        // and signs, the right block is enough. VariantOf gets the cell's real block, not the
        // mapped one.
        return PlacedBlock(itemId) == standing && (!Contains((short)itemId) || BlockDrops.VariantOf(blockId, blockMetadata) == itemMetadata);
    }

    /// <summary>The block that the item puts into the world; 0 for none.</summary>
    public static short PlacedBlock(int itemId) => itemId switch
    {
        Ids.HeadItemId => Ids.HeadId,
        _ when ItemKinds.Find(itemId) is { } item => item.BlockId,
        _ => Contains((short)itemId) ? (short)itemId : (short)0,
    };
}
