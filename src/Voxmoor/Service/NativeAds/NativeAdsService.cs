/*
 * Puts advertisement boards into the world and takes them back to the factory's pool. Init must
 * succeed first; until then, and after PutAllAndStopService, Create does nothing. The dictionary
 * of boards by cell tells which cells are taken.
 */
using System.Collections.Concurrent;
using GameEngine.Graphics;
using Voxmoor.Service.Configuration;
using Voxmoor.View.Factory;
using Voxmoor.View.Map;

namespace Voxmoor.Service.NativeAds;

/// <summary>Keeps at most one board at each block position, while the configuration has a key for the supplier.</summary>
public sealed class NativeAdsService(
    IPoolableFactory<INativeAdsSceneObject> sceneObjectFactory, IGameConfigurationService gameConfigurationService, INativeAdsSupplier supplier)
    : INativeAdsService
{
    /// <summary>
    /// Moves a board to the middle of its cell but leaves it on the floor: (3, 64, -2) becomes
    /// (3.5, 64, -1.5).
    /// </summary>
    private static readonly Vector3 Offset = new(0.5f, 0, 0.5f);

    private readonly ConcurrentDictionary<Vector3i, INativeAdsSceneObject> _boards = new();
    private bool _initialized;

    public ICollection<Vector3i> Positions => _boards.Keys;

    public void Init()
    {
        if (_initialized || gameConfigurationService.AdsConfiguration.NativeAdsAppKey is not { Length: > 0 } key)
            return;
        try
        {
            supplier.GrantConsent();
            supplier.Initialize(
                new NativeAdsSettings(key, PlatformDependentConstants.BundleId, VerboseLog: false, UseEngineVideoLoader: !Zorv.Tools.Device.IsIOS));
            supplier.Camera = Camera.Main;
            // Set last, so that a supplier that throws leaves the service off and a later Init
            // tries again.
            _initialized = true;
        }
        catch (Exception e)
        {
            Log.Error("NativeAdsService Init: " + e);
        }
    }

    public void Create(Vector3i worldPosition, int yaw, NativeAdsPlacement placement)
    {
        if (!_initialized || _boards.ContainsKey(worldPosition))
            return;
        var board = _boards[worldPosition] = sceneObjectFactory.Create();
        board.Init((Vector3)worldPosition + Offset, yaw, placement);
    }

    public void Put(Vector3i worldPosition)
    {
        // Removing and fetching in one step gives a board back only once; an empty cell is
        // ignored.
        if (_boards.TryRemove(worldPosition, out var board))
            sceneObjectFactory.Put(board);
    }

    public void PutAllAndStopService()
    {
        if (!_initialized)
            return;
        // Cleared first, so that no board is created while the others are taken back.
        _initialized = false;
        sceneObjectFactory.PutAll();
        _boards.Clear();
        supplier.Camera = null;
        supplier.Shutdown();
    }
}
