using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

internal static class Supports
{
    /// <summary>The cell that a block needs to stay where it is.</summary>
    public static BlockPos? Of(BlockPos at, int id, int data) => BlockSupports.Of(id, data) is { } step ? at + step : null;

    public static bool Carries(int support, int id) => id == Ids.LilyPadId ? Cells.IsWater(support) : support != 0 && !Cells.IsFluid(support);
}
