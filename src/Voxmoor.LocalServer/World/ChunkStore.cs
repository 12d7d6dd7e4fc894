using System.Collections.Concurrent;

namespace Voxmoor.LocalServer.World;

/// <summary>
/// The cells of one map. Chunks are made when somebody first needs them and packed on worker threads; cells are changed on
/// the game's thread only.
/// </summary>
internal sealed class ChunkStore(IChunkSource source, Workers workers, ChunkPos min, ChunkPos max)
{
    private sealed class Slot(ChunkPos position, IChunkSource source)
    {
        public readonly Lazy<Column> Column = new(() => source.Make(position));

        /// <summary>Grows with every change that shows in the packed chunk, its light included.</summary>
        public int Version;

        public volatile PackedChunk? Packed;
    }

    private sealed record PackedChunk(int Version, byte[] Bytes);

    private readonly ConcurrentDictionary<ChunkPos, Slot> _slots = new();

    [ThreadStatic] private static Lighting? s_lighting;

    public ChunkPos Min => min;
    public ChunkPos Max => max;

    public bool Contains(ChunkPos chunk) => chunk.X >= min.X && chunk.X <= max.X && chunk.Z >= min.Z && chunk.Z <= max.Z;

    public Column ColumnAt(ChunkPos chunk) => SlotAt(chunk).Column.Value;

    /// <summary>The chunk if it exists already: what wanders about must not make land.</summary>
    public Column? Peek(ChunkPos chunk) =>
        _slots.TryGetValue(chunk, out var slot) && slot.Column.IsValueCreated ? slot.Column.Value : null;

    public (int Id, int Data) this[BlockPos position]
    {
        get
        {
            if ((uint)position.Y >= Column.Height || !Contains(position.Chunk))
                return (0, 0);
            var column = ColumnAt(position.Chunk);
            var index = position.Index;
            return (column.Ids[index], column.Data[index]);
        }
    }

    public void Set(BlockPos position, int id, int data)
    {
        var column = ToChange(position.Chunk);
        var index = position.Index;
        column.Ids[index] = (short)id;
        column.Data[index] = (byte)data;
        Touch(column);
    }

    /// <summary>Gives a chunk all the cells of another column for the same place.</summary>
    public void Replace(Column cells)
    {
        var column = ToChange(cells.Position);
        cells.Ids.CopyTo(column.Ids, 0);
        cells.Data.CopyTo(column.Data, 0);
        Touch(column);
    }

    private Column ToChange(ChunkPos chunk)
    {
        var column = ColumnAt(chunk);
        column.Snapshot?.Keep();
        column.Snapshot = null;
        return column;
    }

    private void Touch(Column column)
    {
        Interlocked.Increment(ref column.Version);
        for (var dx = -1; dx <= 1; dx++)
        {
            for (var dz = -1; dz <= 1; dz++)
            {
                if (_slots.TryGetValue(new ChunkPos(column.Position.X + dx, column.Position.Z + dz), out var near))
                    Interlocked.Increment(ref near.Version);
            }
        }
    }

    /// <summary>Packs the chunk on a worker and hands over bytes and version there.</summary>
    public void Pack(ChunkPos chunk, Action<byte[], int> done)
    {
        var slot = SlotAt(chunk);
        if (slot.Packed is { } ready && ready.Version == Volatile.Read(ref slot.Version))
        {
            done(ready.Bytes, ready.Version);
            return;
        }
        workers.Run(() =>
        {
            var (bytes, version) = PackNow(chunk);
            done(bytes, version);
        });
    }

    public bool IsCurrent(ChunkPos chunk, int version) => Volatile.Read(ref SlotAt(chunk).Version) == version;

    public (byte[] Bytes, int Version) PackNow(ChunkPos chunk)
    {
        var slot = SlotAt(chunk);
        var version = Volatile.Read(ref slot.Version);
        if (slot.Packed is { } ready && ready.Version == version)
            return (ready.Bytes, version);
        var around = new Column[9];
        for (var i = 0; i < 9; i++)
            around[i] = ColumnAt(new ChunkPos(chunk.X + (i / 3) - 1, chunk.Z + (i % 3) - 1));
        Span<byte> light = new byte[Column.CellCount];
        (s_lighting ??= new Lighting()).Compute(around, light);
        var bytes = ChunkPacker.Pack(around[4], light);
        slot.Packed = new PackedChunk(version, bytes);
        return (bytes, version);
    }

    public IEnumerable<Column> Unsaved() =>
        _slots.Values.Where(slot => slot.Column.IsValueCreated).Select(slot => slot.Column.Value).Where(column => column.Version != column.SavedVersion);

    /// <summary>Frees chunks that no player has, once there are many. Those with unsaved changes stay.</summary>
    public void Trim(int most, Func<ChunkPos, bool> isNeeded)
    {
        if (_slots.Count <= most)
            return;
        foreach (var (position, slot) in _slots)
        {
            if (!isNeeded(position) && (!slot.Column.IsValueCreated || slot.Column.Value.Version == slot.Column.Value.SavedVersion))
                _slots.TryRemove(position, out _);
        }
    }

    private Slot SlotAt(ChunkPos chunk) => _slots.GetOrAdd(chunk, static (position, from) => new Slot(position, from), source);
}
