using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>What blocks hold beyond their cell: slots, signs, liquids. Made when first needed.</summary>
internal sealed class Containers(Room room)
{
    private readonly Dictionary<BlockPos, Container> _all = [];

    public Container? At(BlockPos at)
    {
        var (id, data) = room.Chunks[at];
        if (Container.TypeOf(id) is not { } type)
            return null;
        // What is in it will be saved: so must be the land that it came with.
        if (room.Chunks.ColumnAt(at.Chunk).Version == 0)
            room.Chunks.Set(at, id, data);
        if (_all.TryGetValue(at, out var known) && known.Fits(id))
            return known;
        var made = Container.Make(room, at, type);
        if (type == pBlockEntityType.Chest)
            Loot.Fill(made.Slots, Hash.Of(room.Realm.Options.Seed, at.X, at.Z, at.Y));
        return _all[at] = made;
    }

    /// <summary>A player has just built this one: it is empty, whatever the land would have put there.</summary>
    public void Begin(BlockPos at, int id)
    {
        if (Container.TypeOf(id) is { } type)
            _all[at] = Container.Make(room, at, type);
    }

    public IEnumerable<pBlockEntity> ToRecords() => _all.Values.Select(container => container.ToRecord());

    public void Restore(pBlockEntity record)
    {
        if (record.ChunkPosition.ToBlock(record.BlockIndex) is not { } at)
            return;
        _all[at] = Container.Make(room, at, record.Type);
        _all[at].Restore(record);
    }

    public void WriteSign(BlockPos at, string title)
    {
        if (At(at) is not Sign sign)
            return;
        sign.Title = title;
        sign.Tell();
    }

    /// <summary>The content falls out when the block goes.</summary>
    public void Spill(BlockPos at)
    {
        if (At(at) is not { } container)
            return;
        _all.Remove(at);
        for (var slot = 0; slot < container.Slots.Size; slot++)
            room.Life.Drop(container.Slots[slot], Place.On(at) with { Y = at.Y + 0.4 });
    }

    public void Forget(ChunkPos chunk)
    {
        foreach (var at in _all.Keys.Where(at => at.Chunk == chunk).ToList())
            _all.Remove(at);
    }

    /// <summary>What shows without opening: signs, pots and cauldrons of a chunk.</summary>
    public IEnumerable<pBlockEntity> Visible(ChunkPos chunk) =>
        _all.Values.Where(container => container.At.Chunk == chunk && container.IsVisible).Select(container => container.ToMessage());

    public pBlockEntity? VisibleAt(BlockPos at) => _all.GetValueOrDefault(at) is { IsVisible: true } container ? container.ToMessage() : null;

    public void Tick()
    {
        foreach (var container in _all.Values.ToArray())
            container.Tick();
    }
}
