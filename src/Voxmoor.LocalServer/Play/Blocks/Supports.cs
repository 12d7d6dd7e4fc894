using Voxmoor.Data;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>The cell that a block needs to stay where it is.</summary>
internal static class Supports
{
    private static readonly HashSet<int> Standing =
    [
        Ids.SaplingId, Ids.GrassId, Ids.DeadBushId, Ids.DandelionId, Ids.FlowersId, Ids.BrownMushroomId, Ids.RedMushroomId,
        Ids.RedstoneDustBlockId, Ids.CropsBlockId, Ids.SignId, Ids.StonePressurePlateId, Ids.WoodPressurePlateId, Ids.SnowId, Ids.CactusId,
        Ids.SugarCaneBlockId, Ids.CakeId, Ids.RepeaterId, Ids.PumpkinStemId, Ids.MelonStemId, Ids.LilyPadId, Ids.FlowerPotId,
        Ids.CarrotBlockId, Ids.PotatoBlockId, Ids.ComparatorId, Ids.CarpetId, Ids.BannerId, Ids.BeetrootStemId, Ids.BambooId,
        510, 511, 512, 513, 514, 528, 529,
    ];

    public static BlockPos? Of(BlockPos at, int id, int data)
    {
        if (Standing.Contains(id) || (Halves.IsDouble(id) && id != Ids.BedBlockId && (data & 8) == 0))
            return at.Down;
        return id switch
        {
            Ids.TorchId or Ids.RedTorchOnId or Ids.RedTorchOffId => data switch
            {
                1 => at + (-1, 0, 0),
                2 => at + (1, 0, 0),
                3 => at + (0, 0, -1),
                4 => at + (0, 0, 1),
                _ => at.Down,
            },
            Ids.LadderId or Ids.WallSignId => Wall(at, data - 1),
            Ids.WallBannerId => Wall(at, data & 15),
            Ids.LeverId or Ids.StoneButtonId or Ids.WoodButtonId or (>= 500 and <= 504) or 526 or 527 => (data & 7) switch
            {
                1 => at + (-1, 0, 0),
                2 => at + (1, 0, 0),
                3 => at + (0, 0, -1),
                4 => at + (0, 0, 1),
                0 or 7 => at.Up,
                _ => at.Down,
            },
            _ => null,
        };
    }

    private static BlockPos? Wall(BlockPos at, int side) => side switch
    {
        1 => at + (0, 0, 1),
        2 => at + (0, 0, -1),
        3 => at + (1, 0, 0),
        4 => at + (-1, 0, 0),
        _ => null,
    };
}
