/*
 * Tells from a block's number and metadata which neighbour holds it, as a step from the block to
 * that cell. Of first tries the blocks that stand on the cell below whatever their metadata, then
 * those whose metadata selects a side through Pick. Torches, ladders and wall signs or banners
 * have a fallback for values outside their list: torch metadata 1 gives index 0, West, while 0 and
 * 5 give Below.
 */
using Voxmoor.Enums;

namespace Voxmoor.Data.Blocks;

/// <summary>The neighbouring cell that a block needs to stay where it is.</summary>
public static class BlockSupports
{
    private static readonly (int X, int Y, int Z) Below = (0, -1, 0), Above = (0, 1, 0);
    /// <summary>
    /// North is towards greater z here, and east towards greater x.
    /// </summary>
    private static readonly (int X, int Y, int Z) North = (0, 0, 1), South = (0, 0, -1), East = (1, 0, 0), West = (-1, 0, 0);

    private static readonly HashSet<int> Standing =
    [
        Ids.SaplingId, Ids.GrassId, Ids.DeadBushId, Ids.DandelionId, Ids.FlowersId, Ids.BrownMushroomId, Ids.RedMushroomId, Ids.DoublePlantsId,
        Ids.RedstoneDustBlockId, Ids.CropsBlockId, Ids.SignId, Ids.SnowId, Ids.CactusId, Ids.SugarCaneBlockId, Ids.CakeId, Ids.RepeaterId,
        Ids.PumpkinStemId, Ids.MelonStemId, Ids.LilyPadId, Ids.FlowerPotId, Ids.CarrotBlockId, Ids.PotatoBlockId, Ids.ComparatorId,
        Ids.CarpetId, Ids.BannerId, Ids.BeetrootStemId, Ids.BambooId,
    ];

    /// <summary>The step from the block to that cell; none for blocks that can float.</summary>
    public static (int X, int Y, int Z)? Of(int id, int metadata) => id switch
    {
        _ when Standing.Contains(id) || IsDoor(id) || IsPlate(id) => Below,
        Ids.TorchId or Ids.RedTorchOnId or Ids.RedTorchOffId => Pick(metadata - 1, West, East, South, North) ?? Below,
        Ids.LadderId or Ids.WallSignId => Pick(metadata - 2, North, South, East, West) ?? North,
        Ids.WallBannerId => Pick((metadata & 15) - 1, North, South, East, West) ?? North,
        Ids.TripwireHookId => Pick(metadata & 3, South, East, North, West),
        Ids.LeverId => Pick(metadata & 7, Above, West, East, South, North, Below, Below, Above),
        _ when IsButton(id) => Pick(metadata & 7, Above, West, East, South, North, Below),
        _ => null,
    };

    /// <summary>
    /// Both halves count, so the upper half of a door rests on the lower one. A number without a
    /// kind gives null, which equals no group, hence false.
    /// </summary>
    public static bool IsDoor(int id) => BlockKinds.Find(id)?.Group == ItemGroup.Doors;

    public static bool IsButton(int id) => BlockKinds.Find(id)?.Group == ItemGroup.Buttons;

    public static bool IsPlate(int id) => BlockKinds.Find(id)?.Group == ItemGroup.PressurePlates;

    /// <summary>
    /// The cast turns a negative index into a huge number, so one comparison rejects both ends: -1
    /// becomes 4294967295 and gives null.
    /// </summary>
    private static (int X, int Y, int Z)? Pick(int index, params ReadOnlySpan<(int, int, int)> sides) => (uint)index < sides.Length ? sides[index] : null;
}
