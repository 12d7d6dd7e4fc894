/*
 * Holds the grid of columns around the player's window and hands out columns and chunklets by
 * position. The services and InitBounds supply what the position checks need, Init makes the grid,
 * SetChunk fills it and Resize moves it. Readers go through GetChunk and GetChunkletData, which
 * answer with a shared stub where there is nothing to give, so that callers needn't check for
 * null.
 */
using Voxmoor.Model.Map.Block;
using Voxmoor.Service.Map;
using Voxmoor.Signals.Map.Model;
using Zorv.Model;

namespace Voxmoor.Model.Map;

/// <remarks>
/// One object for the whole run: every joined map initializes it anew. Any thread reads; the window of columns changes on
/// the main thread, and a reader that meets an empty place or a column that isn't ready gets the stub.
/// </remarks>
public partial class Map : BaseModel, IMap
{
    /// <summary>
    /// Static, so all maps share the stubs, and each new Map replaces them. Code that recognises a
    /// stub should ask IsStub rather than keep a reference.
    /// </summary>
    private static StubChunk _stubChunk = new();
    private static StubChunklet _stubChunklet = new();

    private readonly IBlockSet _blockSet;
    private IBlocksProcessService? _blocksProcessService;
    /// <summary>
    /// Null until SetCoordinateOffsetService is called; the checks against the map's borders need
    /// it.
    /// </summary>
    private ICoordinatesOffsetService _coordinatesOffsetService = null!;
    private Grid<IChunk>? _chunks;
    private Bounds2i _mapBounds;

    public Map(IBlockSet blockSet)
    {
        _blockSet = blockSet;
        _stubChunk = new StubChunk();
        _stubChunklet = new StubChunklet();
        blockSet.SetMap(this);
    }

    /// <summary>Chunklets in each column.</summary>
    public static int MaxChunkletY => Chunk.SIZE_Y / Chunklet.SizeY;

    /// <summary>The height of the world in blocks.</summary>
    public static int MaxBlockY => Chunk.SIZE_Y;

    public override Enum LoggerGroup => LogGroup.Map;

    public Grid<IChunk> Chunks => _chunks!;
    public bool Ready => _chunks != null;
    public Bounds3i NearChunklets { get; set; } = Bounds3i.Empty;
    public bool DisableLightRecalculate { get; set; }
    public bool SupportsStatusEffectVisualization { get; set; }

    public Vector2i CentralChunk => Chunks.Bounds.Min + Chunks.Bounds.Size / 2;
    public Vector2i MaxChunk => Chunks.Bounds.Max;
    public Vector2i MinChunk => Chunks.Bounds.Min;

    /// <summary>Before the first column of a map is made.</summary>
    public static void InitHeight(int worldHeight)
    {
        Chunk.InitHeight(worldHeight);
        if (Chunk.SIZE_Y != worldHeight)
            Loggers.Map.Error($"A world can't be {worldHeight} blocks high; taking {Chunk.SIZE_Y}");
        // Comes after the height is settled, which may differ from the one asked for.
        ChunkContent.RecalculateBlockIndexMapping();
    }

    /// <summary>
    /// Makes a new grid, so columns of the former one are no longer reachable here. Radius 4 gives
    /// a side of 9: four columns each way and the central one.
    /// </summary>
    public void Init(Vector2i minChunkPosition, Vector2i maxChunkPosition, int lookRadius) => _chunks = new Grid<IChunk>(
        minChunkPosition, maxChunkPosition, IsInLookRadiusAndInMapBounds, 2 * lookRadius + 1);

    public void InitBounds(Bounds2i mapBounds)
    {
        _mapBounds = mapBounds;
        // Bounds may arrive before the offset service; the log then shows them as they came.
        Log.Info(() => $"MapController - SetBounds: {_coordinatesOffsetService?.ApplyOffset(mapBounds) ?? mapBounds}");
    }

    public void SetBlockProcessService(IBlocksProcessService blocksProcessService) =>
        _blocksProcessService = blocksProcessService;

    public void SetCoordinateOffsetService(ICoordinatesOffsetService coordinatesOffsetService) =>
        _coordinatesOffsetService = coordinatesOffsetService;

    public IChunk GetChunk(Vector2i chunkPosition) => GetChunk(chunkPosition.X, chunkPosition.Z);

    public IChunk GetChunk(int x, int z)
    {
        // Read once, so that the borders and the column come from the same grid even if Init
        // replaces it meanwhile.
        var chunks = Chunks;
        try
        {
            if (x >= chunks.MinX && x <= chunks.MaxX && z >= chunks.MinZ && z <= chunks.MaxZ
                && chunks.Get(x, z) is { IsReady: true } chunk)
            {
                return chunk;
            }
        }
        catch (IndexOutOfRangeException)
        {
            ReportMissingColumn(new Vector2i(x, z));
            // The stub is for positions outside the window and columns not ready; this failure is
            // logged and goes on to the caller.
            throw;
        }

        return _stubChunk;
    }

    // Apart, so that the line's text costs nothing while all is well.
    private void ReportMissingColumn(Vector2i position) =>
        Log.Info(() => $"Got IndexOutOfRangeException in GetChunk for {position}");

    /// <summary>
    /// Unlike GetChunk it also returns a column that isn't ready, and null for an empty place
    /// inside the window. The stub means that the position doesn't belong to the window or the map.
    /// </summary>
    public IChunk? GetChunkInstance(Vector2i chunkPos) =>
        IsCorrectChunkPosition(chunkPos, true) ? Chunks.Get(chunkPos) : _stubChunk;

    public void SetChunk(IChunk chunk)
    {
        Chunks.Set(chunk, chunk.Position.X, chunk.Position.Z);
        // After the grid has the column, so that listeners can already look it up.
        Publish(new ChunkMetadataUpdatedSignal(chunk));
    }

    public void Resize(Bounds2i newBounds)
    {
        Log.Info(() => $"Map resize - new bounds: {newBounds}");
        Chunks.Resize(newBounds);
    }

    public IChunklet GetChunkletData(Vector3i pos)
    {
        var column = new Vector2i(pos.X, pos.Z);
        // The cast checks both ends at once: a Y of -1 becomes 4294967295 and fails. Y counts
        // chunklets here, not blocks.
        return (uint)pos.Y < (uint)MaxChunkletY && IsCorrectChunkPosition(column, true)
            && Chunks.Get(column)?.Chunklets is { } chunklets ? chunklets[pos.Y] : _stubChunklet;
    }
}
