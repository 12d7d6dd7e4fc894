using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.World;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Blocks that fill two cells: doors, beds and tall plants.</summary>
internal static class Halves
{
    public static bool IsDouble(int id) => id is Ids.BedBlockId or Ids.DoublePlantsId || IsDoor(id);

    public static bool IsDoor(int id) => BlockSupports.IsDoor(id);

    public static bool IsSecond(int id, int data) => IsDouble(id) && (data & UpperHalf) != 0;

    /// <summary>The half that tells how a block stands; nothing if it is missing.</summary>
    public static (BlockPos At, int Data)? First(ChunkStore chunks, BlockPos at, int id, int data)
    {
        if (!IsSecond(id, data))
            return (at, data);
        return Other(at, id, data) is { } first && chunks[first] is var there && there.Id == id ? (first, there.Data) : null;
    }

    public static BlockPos? Other(BlockPos at, int id, int data)
    {
        if (!IsDouble(id))
            return null;
        var isSecond = (data & UpperHalf) != 0;
        if (id != Ids.BedBlockId)
            return isSecond ? at.Down : at.Up;
        // From the second half, the opposite direction.
        return at + BlockDirections.StepOf(id, isSecond ? data + 2 : data);
    }
}
