using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>A shoot becomes a stalk, which carries its leaves at the top and thickens as it rises.</summary>
internal static class Bamboo
{
    private const int ThickFrom = 4, MostHeight = 10;

    /// <summary>Adds a cell to the stalk that <paramref name="at"/> is part of; false when it is fully grown or has no room.</summary>
    public static bool Grow(Room room, BlockPos at)
    {
        var top = at;
        while (room.Chunks[top].Id == Ids.BambooId)
            top = top.Up;
        var height = 1;
        while (room.Chunks[top + (0, -height, 0)].Id == Ids.BambooId)
            height++;
        if (height > MostHeight || top.Y >= Column.Height || room.Chunks[top].Id != 0)
            return false;
        for (var depth = 0; depth < height; depth++)
        {
            var leaves = depth == height - 1 || depth > 2 ? 0 : depth == 2 || height == 2 ? SmallBambooLeaves : BigBambooLeaves;
            room.Edits.Set(top + (0, -depth, 0), Ids.BambooId, leaves | (height >= ThickFrom ? ThickBamboo : 0));
        }
        return true;
    }
}
