using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Crowns without a trunk fall apart, leaf by leaf.</summary>
internal static class Foliage
{
    private const int Reach = 5, Hold = 4;
    private const int MinTicks = 30, MaxTicks = 500;

    /// <summary>A log has gone from here.</summary>
    public static void Felled(Room room, BlockPos log)
    {
        foreach (var at in Around(log, Reach))
        {
            if (room.Chunks[at].Id == Ids.LeavesId && !IsHeld(room, at))
                room.After(room.Random.Next(MinTicks, MaxTicks), () => Drop(room, at));
        }
    }

    private static void Drop(Room room, BlockPos at)
    {
        var (id, data) = room.Chunks[at];
        if (id != Ids.LeavesId || IsHeld(room, at))
            return;
        room.Edits.Remove(at);
        foreach (var drop in BlockDrops.Of(id, data, room.Random))
            room.Life.Drop(Stacks.Make(drop.ItemId, drop.Count, drop.Metadata), Place.On(at));
    }

    private static bool IsHeld(Room room, BlockPos leaf) => Around(leaf, Hold).Any(at => room.Chunks[at].Id == Ids.WoodId);

    private static IEnumerable<BlockPos> Around(BlockPos middle, int reach)
    {
        for (var x = -reach; x <= reach; x++)
        {
            for (var z = -reach; z <= reach; z++)
            {
                for (var y = -reach; y <= reach; y++)
                    yield return middle + (x, y, z);
            }
        }
    }
}
