using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Crowns without a trunk fall apart, leaf by leaf.</summary>
internal sealed class Foliage(Room room) : IMapFeature
{
    private const int Reach = 5, Hold = 4;
    private const int MinTicks = 30, MaxTicks = 500;

    private readonly PriorityQueue<BlockPos, int> _loose = new();

    public void Dug(Player player, BlockPos at, int id)
    {
        if (id != Ids.WoodId)
            return;
        foreach (var leaf in Around(at, Reach))
        {
            if (room.Chunks[leaf] is not (Ids.LeavesId, var data) || IsHeld(leaf))
                continue;
            room.Chunks.Set(leaf, Ids.LeavesId, data | ChunkPacker.LooseLeaf);
            Loosen(leaf);
        }
    }

    /// <summary>The leaf falls after a while, if nothing holds it then.</summary>
    public void Loosen(BlockPos leaf) => _loose.Enqueue(leaf, room.Ticks + room.Random.Next(MinTicks, MaxTicks));

    public void Tick(int tick)
    {
        while (_loose.TryPeek(out var at, out var due) && due <= tick)
        {
            _loose.Dequeue();
            Drop(at);
        }
    }

    private void Drop(BlockPos at)
    {
        var (id, data) = room.Chunks[at];
        if (id != Ids.LeavesId || IsHeld(at))
            return;
        room.Edits.Remove(at);
        foreach (var drop in BlockDrops.Of(id, data, room.Random))
            room.Life.Drop(Stacks.Make(drop.ItemId, drop.Count, drop.Metadata), Place.On(at));
    }

    private bool IsHeld(BlockPos leaf) => Around(leaf, Hold).Any(at => room.Chunks[at].Id == Ids.WoodId);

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
