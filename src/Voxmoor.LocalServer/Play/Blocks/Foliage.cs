/*
 * Lets leaves decay once a log has gone. Felled marks the leaves around it as loose and queues
 * them with random due ticks; Tick takes out those that are due, and Drop breaks each one or
 * clears its mark if wood is near. The mark is kept in the block's data, the due tick only in the
 * queue.
 */
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Crowns without a trunk fall apart, leaf by leaf.</summary>
internal sealed class Foliage(Room room) : IMapFeature
{
    private const int Reach = 5, Hold = 4;
    /// <summary>
    /// The upper end is excluded, so a leaf waits 30 to 499 ticks.
    /// </summary>
    private const int MinTicks = 30, MaxTicks = 500;

    private readonly PriorityQueue<BlockPos, int> _loose = new();

    /// <summary>A log has gone.</summary>
    public void Felled(BlockPos log)
    {
        foreach (var leaf in Around(log, Reach))
        {
            // Loose leaves are skipped because they have been marked before, and leaves put by
            // players because they need no trunk.
            if (room.Chunks[leaf] is not (Ids.LeavesId, var data) || (data & (ChunkPacker.LooseLeaf | ChunkPacker.PutLeaf)) != 0)
                continue;
            room.Chunks.Set(leaf, Ids.LeavesId, data | ChunkPacker.LooseLeaf);
            Loosen(leaf);
        }
    }

    /// <summary>A player has put the leaf there: it needs no trunk.</summary>
    public void Keep(BlockPos leaf) => room.Chunks.Set(leaf, Ids.LeavesId, room.Chunks[leaf].Data | ChunkPacker.PutLeaf);

    /// <summary>The leaf falls after a while, if nothing holds it then.</summary>
    public void Loosen(BlockPos leaf) => _loose.Enqueue(leaf, room.Ticks + room.Random.Next(MinTicks, MaxTicks));

    public void Tick(int tick)
    {
        // The earliest due tick comes first, so the loop may stop at the first leaf that isn't
        // due.
        while (_loose.TryPeek(out var at, out var due) && due <= tick)
        {
            _loose.Dequeue();
            Drop(at);
        }
    }

    private void Drop(BlockPos at)
    {
        // The cell may have changed while it waited, so it is read afresh.
        if (room.Chunks[at] is not (Ids.LeavesId, var data) || (data & ChunkPacker.LooseLeaf) == 0)
            return;
        // Any log within 4 cells on each axis holds the leaf, connected or not, even one of
        // another tree.
        if (Around(at, Hold).Any(near => room.Chunks[near].Id == Ids.WoodId))
            room.Chunks.Set(at, Ids.LeavesId, data & ~ChunkPacker.LooseLeaf);
        else
            room.Edits.Break([at]);
    }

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
