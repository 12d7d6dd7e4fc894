/*
 * Creates the chunklets of each column, keeps track of them and takes them down again. The
 * constructor only connects services and the engine's update event; Initialize has to follow, as
 * it sets the player's position and creates the book service. CreateChunklets registers a column
 * in _chunkletsList, which the building and material code walks through. Destroy empties
 * everything but leaves the controller usable for another Initialize, while Release cuts the event
 * and the timer for good.
 */
using System.Collections.Concurrent;
using GameEngine.Graphics;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.ChestHighlighter;
using Voxmoor.Service.Map;
using Voxmoor.Service.NativeAds;
using Voxmoor.View.Factory;
using Voxmoor.View.Map;
using Voxmoor.View.Materials;
using Zorv.Controller;

namespace Voxmoor.Controller.Map;

public partial class ChunkletsController : BaseController, IChunkletsController
{
    private readonly IChunkletSceneObjectFactory _chunkletSceneObjectFactory;
    private readonly IMap _map;
    private readonly IChunkletBuilder _chunkletBuilder;
    private readonly IMaterialResources _materialResources;
    private readonly IEngineEventService _engineEventService;
    private readonly IItemStackFactory _itemStackFactory;
    private readonly IPoolableFactory<ITextMeshSceneObject> _signTexts;
    private readonly IChestHighlighterService _chestHighlighterService;
    private readonly INativeAdsService _nativeAdsService;
    private readonly IGenericFactory<IEnchantedTableBookSceneObjectService> _bookServiceFactory;
    /// <summary>
    /// Holds a column from CreateChunklets until its Disposed event or Destroy.
    /// </summary>
    private readonly ConcurrentDictionary<IChunk, IChunklet[]> _chunkletsList = new();
    /// <summary>
    /// Null before Initialize and after Destroy, so each use has to allow for that.
    /// </summary>
    private IEnchantedTableBookSceneObjectService? _books;
    /// <summary>
    /// The point from which UpdateMaterials measures the distance for the level of detail.
    /// </summary>
    private Vector3i _playerChunkletPosition;

    public ChunkletsController(
        IChunkletSceneObjectFactory chunkletSceneObjectFactory, IMap map, IChunkletBuilder chunkletBuilder,
        IMaterialResources materialResources, IEngineEventService engineEventService, IItemStackFactory itemStackFactory,
        IPoolableFactory<ITextMeshSceneObject> signTexts, IChestHighlighterService chestHighlighterService,
        INativeAdsService nativeAdsService, IGenericFactory<IEnchantedTableBookSceneObjectService> bookServiceFactory)
    {
        _chunkletSceneObjectFactory = chunkletSceneObjectFactory;
        _map = map;
        _chunkletBuilder = chunkletBuilder;
        _materialResources = materialResources;
        _engineEventService = engineEventService;
        _itemStackFactory = itemStackFactory;
        _signTexts = signTexts;
        _chestHighlighterService = chestHighlighterService;
        _nativeAdsService = nativeAdsService;
        _bookServiceFactory = bookServiceFactory;
        signTexts.Resize(MaxIdleSigns);
        // Created without a due time, it doesn't tick until SetChunkletDirty starts it.
        _buildTimer = new Timer(_ => BuildTimerOnElapsed());
        engineEventService.Update += Update;
    }

    public event Action<Vector3i>? ChunkletBuilt;
    public event Action<Vector3i, bool>? ChunkletVisibilityChanged;

    public override Enum LoggerGroup => LogGroup.Map;

    /// <summary>
    /// Makes a full stack for the column, where the index in the array is also the chunklet's Y.
    /// The chunklets have no scene object yet; Show creates one with the first mesh.
    /// </summary>
    public IChunklet[] CreateChunklets(IChunk chunk)
    {
        var chunklets = new IChunklet[Model.Map.Map.MaxChunkletY];
        for (var y = 0; y < chunklets.Length; y++)
        {
            chunklets[y] = new Chunklet(new Vector3i(chunk.Position.X, y, chunk.Position.Z));
            chunklets[y].VisibleStateChanged += ChunkletOnVisibleStateChanged;
        }

        chunk.Disposed += OnDisposed;
        _chunkletsList[chunk] = chunklets;
        return chunklets;
    }

    public void Initialize(int loadRadius, Vector3i playerChunkletPosition)
    {
        // The player's column plus the radius on both sides: a radius of 8 gives a diameter of 17.
        ResizeMap((uint)(2 * loadRadius + 1));
        _playerChunkletPosition = playerChunkletPosition;
        // It listens to the player, who is made later than this.
        _books ??= _bookServiceFactory.Create();
        _nativeAdsService.Init();
    }

    public void ResizeMap(uint loadDiameter) => _chunkletSceneObjectFactory.Resize((int)loadDiameter);

    public void DisposeChunklet(IChunklet chunklet)
    {
        // Clears what the cells carry while the chunklet is still intact, since the entries are
        // found by its position.
        ClearDecorations(chunklet.Position);
        // The neighbouring chunklets left out the faces that this one covered.
        foreach (var direction in Vector3i.HorizontalDirections)
        {
            if (_map.GetChunkletData(chunklet.Position + direction) is { IsStub: false } neighbour)
                neighbour.HasStubNeighbor = true;
        }

        // SetChunkletDirty and TakeFromQueue check IsDisposed under this lock, so a chunklet can't
        // be disposed between their check and what they do next.
        lock (_buildGate)
            chunklet.Dispose();
    }

    /// <summary>
    /// The order matters: first the queue is emptied so that waiting chunklets aren't built, then
    /// the chunklets go, and last the shared tables and services, which DisposeChunklet still
    /// needs. Builds that finish later find their chunklet disposed, and OnBuilt drops their mesh.
    /// </summary>
    public void Destroy()
    {
        ClearBuildQueue();
        foreach (var chunklets in _chunkletsList.Values)
        {
            foreach (var chunklet in chunklets)
            {
                chunklet.VisibleStateChanged -= ChunkletOnVisibleStateChanged;
                try
                {
                    DisposeChunklet(chunklet);
                }
                catch (Exception e)
                {
                    // The others still have to go.
                    Log.Error($"Error occured {e.Message}", e);
                }
            }
        }

        _chunkletBuilder.Reset();
        _chunkletsList.Clear();
        // Otherwise the columns of the next map would turn gray in SetChunkMaterial.
        _isHighlighting = false;
        ClearAllDecorations();
    }

    /// <summary>
    /// Gives null for a chunklet that is only a stub, so callers have to expect no mesh.
    /// </summary>
    public Mesh? GetChunkletMesh(Vector3i chunkletPosition) =>
        _map.GetChunkletData(chunkletPosition) is { IsStub: false } chunklet ? chunklet.Mesh : null;

    public override IList<IReleasable> Release()
    {
        // The engine's event service would otherwise keep this controller alive and go on calling
        // Update.
        _engineEventService.Update -= Update;
        _buildTimer.Dispose();
        ChunkletBuilt = null;
        ChunkletVisibilityChanged = null;
        // The scene object factory is handed to the caller to be released along with what the base
        // class returns.
        return [.. base.Release(), _chunkletSceneObjectFactory];
    }

    private void OnDisposed(IChunk chunk)
    {
        // The handler removes itself, so the column no longer refers to this controller.
        chunk.Disposed -= OnDisposed;
        _chunkletsList.TryRemove(chunk, out _);
    }

    private void ChunkletOnVisibleStateChanged(Vector3i position, bool isShown) =>
        ChunkletVisibilityChanged?.Invoke(position, isShown);
}
