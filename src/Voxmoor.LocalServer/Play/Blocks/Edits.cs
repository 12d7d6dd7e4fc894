using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Changes cells and tells everybody who can see them; whatever belongs to a cell goes with it.</summary>
internal sealed class Edits(Room room)
{
    private const int MostDependents = 200;

    private static readonly (int X, int Y, int Z)[] Sides = [(1, 0, 0), (-1, 0, 0), (0, 0, 1), (0, 0, -1), (0, 1, 0), (0, -1, 0)];

    public void Set(BlockPos at, int id, int data = 0, long userId = 0)
    {
        if ((uint)at.Y >= Column.Height || !room.Chunks.Contains(at.Chunk))
            return;
        room.Chunks.Set(at, id, data);
        Tell(at, userId);
        if (userId != 0)
            room.FreeLand?.Changed(at.Chunk);
        room.Nature.Disturb(at);
        room.Circuits.Disturb(at);
    }

    public void Tell(BlockPos at, long userId = 0) => room.SendToHolders(at.Chunk, Describe(at, userId));

    /// <summary>Shows one player what really stands there, after he drew something else.</summary>
    public void Restore(Player player, BlockPos at) => player.Send(Describe(at, 0));

    private pPutBlockEvent Describe(BlockPos at, long userId)
    {
        var (id, data) = room.Chunks[at];
        var message = new pPutBlockEvent { ChunkPosition = at.Chunk.ToMessage(), BlockIndex = at.Index, BlockTdl = id | (data << 16) };
        if (userId != 0)
            message.UserId = userId;
        return message;
    }

    /// <summary>Removes a block with its other half and with all that stood on it or hung from it.</summary>
    public List<(BlockPos At, int Id, int Data)> Remove(BlockPos at, long userId = 0)
    {
        var removed = new List<(BlockPos, int, int)>();
        var open = new Queue<BlockPos>([at]);
        while (open.TryDequeue(out var next) && removed.Count < MostDependents)
        {
            var (id, data) = room.Chunks[next];
            if (id == 0 || (next != at && Cells.IsFluid(id)))
                continue;
            removed.Add((next, id, data));
            Set(next, 0, 0, userId);
            if (Halves.Other(next, id, data) is { } half && room.Chunks[half].Id == id)
            {
                Set(half, 0, 0, userId);
                Release(half, open);
            }
            Release(next, open);
        }
        return removed;
    }

    /// <summary>Finds what has lost its hold beside a cell that is now empty.</summary>
    private void Release(BlockPos empty, Queue<BlockPos> open)
    {
        foreach (var side in Sides)
        {
            var near = empty + side;
            var (id, data) = room.Chunks[near];
            if (id != 0 && Supports.Of(near, id, data) is { } support && support == empty)
                open.Enqueue(near);
        }
    }

    /// <summary>Puts a block and the half that belongs to it.</summary>
    public void Put(BlockPos at, int id, int data, long userId)
    {
        Replace(at, id, data, userId);
        if (Halves.Other(at, id, data) is { } half && !Halves.IsSecond(id, data))
            Replace(half, id, data | 8, userId);
    }

    /// <summary>A tall plant makes room with both of its halves.</summary>
    private void Replace(BlockPos at, int id, int data, long userId)
    {
        var (there, thereData) = room.Chunks[at];
        if (there != id && Halves.Other(at, there, thereData) is { } half && room.Chunks[half].Id == there)
            Set(half, 0, 0, userId);
        Set(at, id, data, userId);
    }
}
