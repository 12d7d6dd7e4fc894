using Voxmoor.Data.Blocks;

namespace Voxmoor.Data.Items;

/// <summary>Which blocks are items under their own number.</summary>
public static class BlockItems
{
    /// <summary>The head is the one block whose item has another number.</summary>
    public const short HeadItemId = Ids.HeadItemId;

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

    public static readonly IReadOnlyList<short> All =
        [.. BlockKinds.All.Select(kind => kind.Id).Where(id => !NotCarried.Contains(id))];

    public static bool Contains(short id) => !NotCarried.Contains(id) && BlockKinds.Find(id) != null;

    /// <summary>The numbers of all items that exist: blocks, the head and <see cref="ItemKinds"/>.</summary>
    public static IEnumerable<short> AllItemIds =>
        All.Append(HeadItemId).Concat(ItemKinds.All.Select(kind => kind.Id));

    /// <summary>How many of this item fit one slot.</summary>
    public static int StackLimit(int itemId) => ItemKinds.Find(itemId)?.StackLimit ?? 64;

    /// <summary>The block that the item puts into the world; 0 for none.</summary>
    public static short PlacedBlock(int itemId) => itemId switch
    {
        HeadItemId => Ids.HeadId,
        _ when ItemKinds.Find(itemId) is { } item => item.BlockId,
        _ => Contains((short)itemId) ? (short)itemId : (short)0,
    };
}
