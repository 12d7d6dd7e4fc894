/*
 * Holds one column of the world: a flat array of cells, the chunklets stacked over its height with
 * their locks, and the height and biome maps. Rent, PvP and weather values are passed through to a
 * content object while there is one. Dispose goes in order: it cancels the tasks, takes the arrays
 * away under all the locks, lets go of the content, and only then disposes the content and raises
 * Disposed. After that cell reads give stub data, content values read as false or zero, and cell
 * writers find no lock and give up.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map;

/// <remarks>
/// Cells are read without a lock. Writers hold the lock of their chunklet; disposal holds all of them, so that nobody
/// writes into an array that already belongs to another column.
/// </remarks>
public partial class Chunk : IChunk
{
    private readonly ParentTask _tasks = Tasks.Chunks.CreateDependentParent();
    private readonly short[][] _noHeights = [];
    private readonly Lock _lifetimeGate = new();
    private IBlockSet _blockSet = null!;
    private volatile IChunkContent? _content;
    private int _chunkDangerType;

    public Chunk(Vector2i pos)
    {
        Position = pos;
        // The virtual IsStub is asked before the body of a derived constructor runs, so an
        // override must not depend on anything set there.
        if (!IsStub)
            return;
        // A stub gets zero heights, the same rows for both maps, so that lookups by x and z work;
        // other columns begin with empty maps.
        _noHeights = [.. Enumerable.Range(0, SIZE_X).Select(_ => new short[SIZE_Z])];
        HeightMap = PrecipitationHeightMap = _noHeights;
    }

    public event Action<IChunk>? Disposed;

    public BlockData[]? Blocks { get; private set; }
    public IChunklet[]? Chunklets { get; private set; }
    public object[]? SyncObjects { get; private set; }
    public byte[][] Biomes { get; set; } = [];
    public short[][] HeightMap { get; private set; } = [];
    public short[][] PrecipitationHeightMap { get; private set; } = [];
    public bool LockedForRebuild { get; set; }
    public bool IsReady { get; set; }
    public bool IsGrayscale { get; set; }
    public bool IsMutableByPlayers { get; set; }
    public bool IsSpawnChunk { get; set; }
    public Vector2i Position { get; }
    public Vector2i ServerPosition { get; init; }
    public long TTL { get; set; }
    public int PlayersCount { get; private set; }
    public bool AroundDependDataCalculated { get; set; }
    public ChunkRentStatus RentStatus { get; set; } = ChunkRentStatus.AvailableForRent;

    public virtual bool IsStub => false;

    /// <summary>
    /// Also true for a column that has not been given its chunklets yet.
    /// </summary>
    public bool IsDisposed => Chunklets == null;

    /// <summary>
    /// One cell answers for the whole column. Biomes must be filled first, as the initial empty
    /// array has no row 7.
    /// </summary>
    public byte BiomeId => Biomes[7][7];

    public ChunkDangerType ChunkDangerType
    {
        // Volatile.Read has no overload for enums, so the field is an int.
        get => (ChunkDangerType)Volatile.Read(ref _chunkDangerType);
        set => Interlocked.Exchange(ref _chunkDangerType, (int)value);
    }

    /// <summary>
    /// Without content the getter answers false and the setter does nothing, so a late write to a
    /// disposed column is dropped silently. The rent properties below follow the same rule with 0.
    /// </summary>
    public bool IsRentable
    {
        get => _content?.IsRentable == true;
        set => WithContent(content => content.IsRentable = value);
    }

    public bool IsPopular
    {
        get => _content?.IsPopular == true;
        set => WithContent(content => content.IsPopular = value);
    }

    public long RentLeftTime
    {
        get => _content?.RentTimeLeft ?? 0;
        set => WithContent(content => content.RentTimeLeft = value);
    }

    public long DailyRentPrice
    {
        get => _content?.DailyRentPrice ?? 0;
        set => WithContent(content => content.DailyRentPrice = value);
    }

    public long RenterId
    {
        get => _content?.RenterId ?? 0;
        set => WithContent(content => content.RenterId = value);
    }

    public bool PermitsPvp => _content?.PermitsPvp == true;
    public float Temperature => _content?.Temperature ?? 0;
    public bool CanPrecipitate => _content?.CanPrecipitate == true;
    public string StringTTL => MillisecondsToStringTime(TTL);
    public string StringRentLeftTime => MillisecondsToStringTime(RentLeftTime);

    /// <summary>
    /// Nothing is checked here: z = SIZE_Z at one y gives the index of z = 0 at y + 1, so callers
    /// must keep to the ranges.
    /// </summary>
    public static int IndexOf(int x, int y, int z) => z + (y << SIZE_Z_BITS) + (x << SIZE_YZ_BITS);

    /// <summary>Hours and minutes, or days and hours when it is a day or more.</summary>
    public static string MillisecondsToStringTime(long milliseconds)
    {
        var time = TimeSpan.FromMilliseconds(milliseconds);
        // Hours and Minutes are remainders, not totals: 90,000,000 ms are 25 hours and give 1 day
        // and 1 hour, while 59,999 ms give 0 hours and 0 minutes.
        return time.Days == 0
            ? string.Format(LangResources.Game.TTLHoursMinutes, time.Hours, time.Minutes)
            : string.Format(LangResources.Game.TTLDaysHours, time.Days, time.Hours);
    }

    /// <summary>
    /// Without content RenterId reads as 0 and would match a player id of 0; the time left, then 0
    /// too, makes the answer false.
    /// </summary>
    public bool IsRentedBy(long playerId) => RenterId == playerId && RentLeftTime > 0;

    public BlockData GetBlockData(int x, int y, int z)
    {
        // Read once, since Dispose may set Blocks to null between the check and the use.
        var blocks = Blocks;
        // As uint a negative y becomes huge, so one comparison covers both ends. x and z are not
        // checked.
        return blocks == null || (uint)y >= (uint)SIZE_Y ? BlockDataFactory.StubBlockData : blocks[IndexOf(x, y, z)];
    }

    public BlockData GetBlockData(Vector3i pos) => GetBlockData(pos.X, pos.Y, pos.Z);

    public short GetBlockId(int x, int y, int z) => GetBlockData(x, y, z).Id;

    /// <summary>
    /// The height is the lowest y open to the sky: with 64, a block at 64 sees it and one at 63
    /// does not.
    /// </summary>
    public bool CanBlockSeeTheSky(Vector3i position) => position.Y >= HeightMap[position.X][position.Z];

    /// <summary>
    /// Searches from the top of the world down to the mapped height, that cell included, and
    /// returns the height itself when all of them are empty.
    /// </summary>
    public short HighestNonEmptyBlockPositionY(int x, int z)
    {
        var top = HeightMap[x][z];
        for (var y = SIZE_Y - 1; y >= top; y--)
        {
            if (!GetBlockData(x, y, z).IsEmpty)
                return (short)y;
        }

        return top;
    }

    public void ExecLater(Action action) => _tasks.ExecLater(action);

    public void ExecInMain(Action action, bool immediate) => _tasks.ExecInMain(action, immediate);

    public void Dispose()
    {
        _tasks.Cancel();
        IChunkContent? content;
        lock (_lifetimeGate)
        {
            WithAllLocks(() =>
            {
                Blocks = null;
                Chunklets = null;
                SyncObjects = null;
            });
            LockedForRebuild = false;
            // Taken out under the gate, so that of two concurrent calls only one gets the content.
            // It is disposed after the locks are released, so foreign handlers do not run inside
            // them.
            content = _content;
            _content = null;
        }

        content?.Dispose();
        Disposed?.Invoke(this);
    }

    /// <summary>Runs while no other thread writes a cell.</summary>
    private void WithAllLocks(Action action)
    {
        // Kept in a local, because the action in Dispose sets SyncObjects to null and the finally
        // block must release the very objects that were entered.
        var locks = SyncObjects ?? [];
        foreach (var sync in locks)
            Monitor.Enter(sync);
        try
        {
            action();
        }
        finally
        {
            foreach (var sync in locks)
                Monitor.Exit(sync);
        }
    }

    private void WithContent(Action<IChunkContent> action)
    {
        // The local keeps the content usable for the action even if Dispose clears the field
        // meanwhile.
        if (_content is { } content)
            action(content);
    }
}
