using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Blocks that fill two cells: doors, beds and tall plants. Bit 3 marks the second half.</summary>
internal static class Halves
{
    public static bool IsDouble(int id) => id is Ids.BedBlockId or Ids.DoublePlantsId || IsDoor(id);

    public static bool IsDoor(int id) => BlockSupports.IsDoor(id);

    public static bool IsSecond(int id, int data) => IsDouble(id) && (data & 8) != 0;

    public static BlockPos? Other(BlockPos at, int id, int data)
    {
        if (!IsDouble(id))
            return null;
        var isSecond = (data & 8) != 0;
        if (id != Ids.BedBlockId)
            return isSecond ? at.Down : at.Up;
        // From the second half, the opposite direction.
        return at + BlockDirections.StepOf(id, isSecond ? data + 2 : data);
    }
}
