/*
 * Puts and removes single blocks in the map and brings everything that hangs on a cell after it.
 * PutBlockData and RemoveBlockData write the cell first, then tell neighbours if asked, and end in
 * Follow, which leaves light and marking to the column's later work. That work collects chunklets
 * in _changedChunklets and borders in _markedBorders, and OnTick hands both to the chunklets
 * controller. The two collections are concurrent because marks may come while OnTick is taking
 * them. The flag sendEvent means an own change: the server is told and the meshes get priority.
 */
using System.Collections.Concurrent;
using Testables.Interface;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.Map;
using Voxmoor.Controller.SFX;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;

namespace Voxmoor.Service.Map;

/// <remarks>
/// A cell changes at once, before the server has agreed; when it refuses, it sends the true cell. Light and meshes follow in
/// the background.
/// </remarks>
public partial class BlocksProcessService : BaseService, IBlocksProcessService
{
    private readonly IBlockDataFactory _blockDataFactory;
    private readonly ILightCalculationService _lightCalculationService;
    private readonly IMap _map;
    private readonly IProcessActionService _processActionService;
    private readonly IToolsService _toolsService;
    private readonly IEnvironmentController _environmentController;
    private readonly IBlockSfxController _blockSfxController;
    private readonly IChunkletsController _chunkletsController;
    private readonly IItemBlockValidator _itemBlockValidator;
    private readonly ColumnLight _columnLight;
    /// <summary>
    /// Holds the strongest status asked for each chunklet since it was last taken, so many changes
    /// in one chunklet cost one rebuild.
    /// </summary>
    private readonly ConcurrentDictionary<Vector3i, DirtyStatus> _changedChunklets = new();
    /// <summary>
    /// Border changes that were begun in Follow and wait for EndBorderChange, which must come after
    /// their chunklets are set dirty.
    /// </summary>
    private readonly ConcurrentQueue<IReadOnlyList<IChunklet>> _markedBorders = new();
    private bool _isEvenTick;

    public BlocksProcessService(
        IBlockDataFactory blockDataFactory, ILightCalculationService lightCalculationService, IMap map,
        IProcessActionService processActionService, IToolsService toolsService, IEnvironmentController environmentController,
        IBlockSfxController blockSfxController, IChunkletsController chunkletsController, IItemBlockValidator itemBlockValidator)
    {
        _blockDataFactory = blockDataFactory;
        _lightCalculationService = lightCalculationService;
        _map = map;
        _processActionService = processActionService;
        _toolsService = toolsService;
        _environmentController = environmentController;
        _blockSfxController = blockSfxController;
        _chunkletsController = chunkletsController;
        _itemBlockValidator = itemBlockValidator;
        _columnLight = new ColumnLight(map, lightCalculationService);
        // The event is read when the height changes, so listeners that subscribe after the
        // constructor are told too.
        _columnLight.PrecipitationHeightChanged += column => PrecipitationHeightMapChanged?.Invoke(column);
        // From here on others can call this object, so all fields must be set before.
        map.SetBlockProcessService(this);
        toolsService.TimeController.Tick += OnTick;
    }

    public event Action<Vector2i>? PrecipitationHeightMapChanged;

    public override Enum LoggerGroup => LogGroup.Block;

    public void SetFancyGraphics(bool fancyGraphics) => _lightCalculationService.SetFancyGraphics(fancyGraphics);

    public void PutBlockData(
        short blockId, byte metaData, Vector3i pos, bool sendEvent, bool notifyNeighbour, pBlockEntity? blockEntity)
    {
        var old = _map.GetBlockData(pos);
        var isSame = old.Id == blockId && old.Metadata == metaData;
        // Air has to go through RemoveBlockData. An identical cell is skipped unless it is an own
        // change, which still goes to the server.
        if (blockId == BlockFactory.AirId || old.IsIndestructible || (isSame && !sendEvent))
            return;
        var chunkPosition = Chunk.ToChunkPosition(pos);
        if (_map.GetChunkInstance(chunkPosition) is not { IsDisposed: false } column)
            return;
        var block = _map.GetBlock(blockId);
        // The same block in another state, such as metadata going from 1 to 5, gives its usage
        // effect; a new block doesn't.
        if (old.Id == blockId && !isSame)
            _blockSfxController.PlayUsageEffect(pos, block.GetUsageEffect(pos, metaData));
        var cell = _blockDataFactory.CreateBlockData(blockId, metaData, old.SkyLight, old.BlockLight);
        column.SetBlockData(cell, Chunk.ToLocalPosition(pos));
        // Runs after the cell is written, so that a block which places more cells finds itself in
        // the map.
        block.DependentPut(metaData, pos);
        if (notifyNeighbour)
            NotifyNeighbours(pos);
        if (blockId == BlockFactory.EnchantmentTableId)
            _chunkletsController.AddEnchantmentBook(pos);
        // The view changes only when opacity does: glass for stone does so, stone for another
        // fully opaque block doesn't.
        Follow(column, pos, sendEvent, _map.GetBlock(old.Id).IsFullyOpaque != block.IsFullyOpaque);
        if (sendEvent)
        {
            _processActionService.PutBlockAction(
                Chunk.ToLocalPosition(pos), chunkPosition, blockId, _itemBlockValidator.TrimMetadata(cell), blockEntity);
        }
    }

    public void RemoveBlockData(Vector3i pos, bool sendEvent, bool notifyNeighbour)
    {
        var old = _map.GetBlockData(pos);
        // Outside the world the packed position would name another cell.
        if (old.IsIndestructible || old.IsEmpty || (uint)pos.Y >= (uint)Chunk.SIZE_Y)
            return;
        Log.Info(() => $"Removing block in chunklet: {Chunklet.ToChunkletPosition(pos)} pos: {Chunklet.ToLocalPosition(pos)}");
        var chunkPosition = Chunk.ToChunkPosition(pos);
        // Sent before the column is looked up, so the server hears of an own removal even if the
        // column is missing or disposed.
        if (sendEvent)
            _processActionService.PutBlockAction(Chunk.ToLocalPosition(pos), chunkPosition, BlockFactory.AirId, 0);
        if (_map.GetChunkInstance(chunkPosition) is not { IsDisposed: false } column)
            return;
        column.SetBlockData(
            _blockDataFactory.CreateBlockData(BlockFactory.AirId, 0, old.SkyLight, old.BlockLight), Chunk.ToLocalPosition(pos));
        // Needs the data read at the start, because the cell in the map is air by now.
        CleanUp(old, pos);
        if (notifyNeighbour)
            NotifyNeighbours(pos);
        Follow(column, pos, sendEvent, _map.GetBlock(old.Id).IsFullyOpaque);
    }

    /// <summary>
    /// Only asks the server; no cell changes here.
    /// </summary>
    public void ApplyItemToBlock(Vector3i globalPosition, pItem handItem, int tdl) => _processActionService.ApplyItemToBlockAction(
        Chunk.ToChunkPosition(globalPosition), Chunk.ToLocalPosition(globalPosition), handItem, tdl);

    public override IList<IReleasable> Release()
    {
        // Ticks stop first, so that OnTick doesn't work on collections that are being cleared.
        _toolsService.TimeController.Tick -= OnTick;
        _changedChunklets.Clear();
        _markedBorders.Clear();
        _delayedUpdates.Clear();
        PrecipitationHeightMapChanged = null;
        return base.Release();
    }

    private void NotifyNeighbours(Vector3i pos)
    {
        // Must come after the cell is written: neighbours look at the map to decide whether they
        // can stay, and may change cells themselves.
        foreach (var direction in Vector3i.Directions)
        {
            if (_map.GetBlock(pos + direction) is { IsEmpty: false } neighbour)
                neighbour.OnNeighborBlockChange(pos, direction);
        }
    }

    /// <summary>What belonged to a block beside its cell.</summary>
    private void CleanUp(BlockData old, Vector3i pos)
    {
        _chunkletsController.RemoveDecorations(old.Id, pos);
        // Only double plants get their particles here, centred on the first box; without a box
        // there is no place to show them.
        if (old.Id != BlockFactory.DoublePlantsId)
            return;
        var block = _map.GetBlock(old.Id);
        var boxes = block.GetSelectedBoundingBoxes(pos, old.Metadata);
        if (boxes.Length > 0)
        {
            _blockSfxController.ShowCrashParticles(
                boxes[0].Center, block, old.Metadata, _environmentController.GetBlockLight(pos));
        }
    }

    private void Follow(IChunk column, Vector3i pos, bool isOwn, bool opensView)
    {
        // The border change begins at once, while the rest waits for the column's later work; an
        // empty list stands for no change of view.
        var border = opensView ? _chunkletsController.BeginBorderChange(pos) : [];
        column.ExecLater(() =>
        {
            _columnLight.Update(column, pos, _changedChunklets);
            var status = isOwn ? DirtyStatus.PriorityDirty : DirtyStatus.Dirty;
            Mark(pos, status);
            // A block at the edge of a chunklet also shapes the mesh next door, so each
            // neighbouring cell marks its own chunklet. Inside a chunklet these marks fall on the
            // same key.
            foreach (var direction in Vector3i.Directions)
                Mark(pos + direction, status);
            // Queued after the marks. OnTick counts borders before it takes marks, so the
            // chunklets of a border that it counts are already marked.
            if (border.Count > 0)
                _markedBorders.Enqueue(border);
        });
    }

    /// <summary>
    /// The greater status wins: a plain mark after a priority one doesn't lower it. The functions
    /// may run more than once when threads compete, so they must have no side effects.
    /// </summary>
    private void Mark(Vector3i pos, DirtyStatus status) => _changedChunklets.AddOrUpdate(
        Chunklet.ToChunkletPosition(pos), static (_, added) => added,
        static (_, present, added) => present > added ? present : added, status);

    private void OnTick()
    {
        _isEvenTick = !_isEvenTick;
        // Every second tick does the work, which gathers the changes of two ticks into one
        // rebuild. The first tick turns the flag to true and is skipped.
        if (_isEvenTick || _changedChunklets.IsEmpty)
            return;
        // Those that come meanwhile may have marks that stay for the next time.
        var borders = _markedBorders.Count;
        // The status in the enumeration may be out of date, so it is ignored; TryRemove takes the
        // latest one together with the entry.
        foreach (var (position, _) in _changedChunklets)
        {
            // Marks that come meanwhile stay for the next time.
            if (_changedChunklets.TryRemove(position, out var status)
                && _map.GetChunkletData(position) is { IsStub: false, IsDisposed: false } chunklet)
            {
                _chunkletsController.SetChunkletDirty(chunklet, status);
            }
        }

        // Ends at most as many borders as were counted before the marks were taken.
        for (; borders > 0 && _markedBorders.TryDequeue(out var border); borders--)
            _chunkletsController.EndBorderChange(border);
    }
}
