using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>Changes cells and tells everybody who can see them; whatever belongs to a cell goes with it.</summary>
internal sealed class Edits(Room room)
{
    /// <summary>What a block waits for shows in its cell. So it isn't saved: in loaded land all of them begin to wait anew.</summary>
    public void Wake(ChunkPos chunk)
    {
        var column = room.Chunks.ColumnAt(chunk);
        if (column.IsAwake)
            return;
        column.IsAwake = true;
        for (var index = 0; index < Column.CellCount; index++)
        {
            int id = column.Ids[index];
            if (id == Ids.LeavesId && (column.Data[index] & ChunkPacker.LooseLeaf) != 0)
                room.Foliage.Loosen(BlockPos.Of(chunk, index));
            if (!Circuits.Concerns(id) && id is not (Ids.WaterId or Ids.LavaId or Ids.GlowingRedstoneOreId))
                continue;
            var at = BlockPos.Of(chunk, index);
            room.Nature.Wake(at);
            room.Switches.Wake(at);
            room.Circuits.Wake(at);
        }
    }

    /// <summary>Changes a cell. Its old block goes with both halves, and what the new one can't carry falls off.</summary>
    public void Set(BlockPos at, int id, int data = 0, long userId = 0)
    {
        if ((uint)at.Y >= Column.Height || !room.Chunks.Contains(at.Chunk))
            return;
        var there = room.Chunks[at].Id;
        if (id == 0 || (there != id && Halves.IsDouble(there)))
            Remove(at, userId);
        if (id == 0)
            return;
        Write(at, id, data, userId);
        Break(LooseBeside(at), userId);
    }

    private void Write(BlockPos at, int id, int data, long userId)
    {
        var before = room.Chunks[at];
        room.Chunks.Set(at, id, data);
        Tell(at, userId);
        if (userId != 0)
            room.FreeLand?.Changed(at.Chunk);
        room.Nature.Disturb(at, before, userId);
        room.Circuits.Disturb(at, before.Id, userId);
        room.Switches.Wake(at);
    }

    public void Tell(BlockPos at, long userId = 0) => room.SendToHolders(at.Chunk, Describe(at, userId));

    /// <summary>
    /// Shows one player what really stands there, after he drew something else. What he took away also took what hung on it.
    /// </summary>
    public void Restore(Player player, BlockPos at)
    {
        if (!player.Feed.Holds(at.Chunk))
            return;
        foreach (var cell in BlockPos.Sides.Select(side => at + side).Prepend(at))
        {
            Show(player, cell);
            var (id, data) = room.Chunks[cell];
            if (Halves.Other(cell, id, data) is { } half)
                Show(player, half);
        }
    }

    private void Show(Player player, BlockPos at)
    {
        if ((uint)at.Y >= Column.Height || !player.Feed.Holds(at.Chunk))
            return;
        player.Send(Describe(at, 0));
        if (room.Containers.VisibleAt(at) is { } content)
            player.Send(new pBlockEntityUpdatedEvent { Entity = content });
    }

    private pPutBlockEvent Describe(BlockPos at, long userId)
    {
        var (id, data) = room.Chunks[at];
        var message = new pPutBlockEvent { ChunkPosition = at.Chunk.ToMessage(), BlockIndex = at.Index, BlockTdl = id | (ChunkPacker.Shown(id, data) << 16) };
        if (userId != 0)
            message.UserId = userId;
        return message;
    }

    /// <summary>
    /// Removes a block with its other half. What it held falls to the ground, and so does all that stood on it or hung from it; what
    /// becomes of the block itself is up to the caller.
    /// </summary>
    public void Remove(BlockPos at, long userId = 0) => Break(Clear(at, userId), userId);

    /// <summary>Takes away blocks that nobody digs: they leave what they would give to a hand with the right tool.</summary>
    public void Break(IReadOnlyCollection<BlockPos> cells, long userId = 0)
    {
        if (cells.Count == 0)
            return;
        var drops = new List<(BlockPos At, Drop Drop)>();
        var open = new Queue<BlockPos>(cells);
        while (open.TryDequeue(out var at))
        {
            var (id, data) = room.Chunks[at];
            // Liquids leave nothing, and air in their place would cost a lily pad its hold.
            if (id == 0 || Cells.IsFluid(id))
                continue;
            Clear(at, userId).ForEach(open.Enqueue);
            // A brook or a felled tree would leave dozens of snowballs. Only players pile snow up.
            if ((id, data) != (Ids.SnowId, 0) || userId != 0)
                drops.AddRange(BlockDrops.Of(id, data, room.Random).Select(drop => (at, drop)));
        }
        // A crater leaves a few stacks, not hundreds of single blocks.
        foreach (var same in drops.GroupBy(drop => drop.Drop with { Count = 0 }))
        {
            foreach (var places in same.SelectMany(drop => Enumerable.Repeat(drop.At, drop.Drop.Count)).Chunk(BlockItems.StackLimit(same.Key.ItemId)))
                Leave(places[0], same.Key with { Count = places.Length });
        }
    }

    /// <summary>Puts on the ground what a block has given, on maps where one has to gather things.</summary>
    public void Leave(BlockPos at, Drop drop)
    {
        if (room.DropsItems)
            room.Life.Drop(Stacks.Make(drop.ItemId, drop.Count, drop.Metadata), Place.On(at) with { Y = at.Y + 0.2 });
    }

    /// <summary>Empties a cell, and the one with its other half. Returns what has lost its hold.</summary>
    private List<BlockPos> Clear(BlockPos at, long userId)
    {
        var (id, data) = room.Chunks[at];
        if (id == 0)
            return [];
        room.Containers.Spill(at);
        Write(at, 0, 0, userId);
        var loose = LooseBeside(at);
        if (Halves.Other(at, id, data) is { } half && room.Chunks[half].Id == id)
        {
            Write(half, 0, 0, userId);
            loose.AddRange(LooseBeside(half));
        }
        if (id == Ids.WoodId)
            room.Foliage.Felled(at);
        return loose;
    }

    /// <summary>What hung on a cell that can't carry it any more.</summary>
    private List<BlockPos> LooseBeside(BlockPos changed) =>
        [.. BlockPos.Sides.Select(side => changed + side).Where(near =>
            room.Chunks[near] is var (id, data) && Supports.Of(near, id, data) == changed && !Supports.Carries(room.Chunks[changed].Id, id))];

    /// <summary>Puts a block and the half that belongs to it.</summary>
    public void Put(BlockPos at, int id, int data, long userId)
    {
        Set(at, id, data, userId);
        if (Halves.Other(at, id, data) is { } half && !Halves.IsSecond(id, data))
            Set(half, id, data | UpperHalf, userId);
    }
}
