/*
 * Hands out views of map entities from one pool per kind, so that they can be reused. A request is
 * resolved to a type, the key in _asyncPools, whose lazy pool is built on first use unless the
 * kind is marked AtOnce. A pool that needs another view calls Make, which runs Steps through the
 * main-thread task runner and passes the finished view to the callback. A view goes back to its
 * pool by raising PutToPoolRequest.
 */
using System.Collections;
using GameEngine.Injection;
using Voxmoor.Data.Bodies;
using Voxmoor.Protocol;
using Voxmoor.Tools.Performance;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Entity;

public class MapEntityViewPool : IMapEntityViewPool
{
    private const float Reserve = 1.1f;

    /// <summary>Views for more players are made when those appear, not on the server's word.</summary>
    private const int MaxPreparedEnemies = 100;
    private const int Young = 1;

    private static readonly Log Log = LogGroup.Entity.GetLogger();

    private readonly Container _container;
    /// <summary>
    /// Keyed by the exact type, so asking for a base or derived type of a key doesn't find its
    /// pool.
    /// </summary>
    private readonly Dictionary<Type, Lazy<SceneObjectAsyncPool<IMapEntityView>>> _asyncPools;

    public MapEntityViewPool(Container container)
    {
        _container = container;
        // The first use plans all bodies, which takes a while: done now, behind the loading screen.
        _ = BodyPlans.Names;
        _asyncPools = MapEntityKind.All.ToDictionary(kind => kind.View, CreatePool);
        // Other players aren't the map's, and are asked for by their contract.
        _asyncPools[typeof(IEnemyView)] = CreatePool(MapEntityKind.Enemy);
        // Reading Value builds these pools now; the others wait for their first use.
        foreach (var kind in MapEntityKind.All.Where(kind => kind.AtOnce))
            _ = _asyncPools[kind.View].Value;
    }

    public void AsyncGet<T>(Action<T> callback) where T : class, IMapEntityView => AsyncGet(typeof(T), view => callback((T)view));

    public void AsyncGet(pMapEntity mapEntity, Action<IMapEntityView> callback) => AsyncGet(KindOf(mapEntity).View, callback);

    public void IncreaseEnemiesPoolIfNeeded(int totalEnemies) => Tasks.Map.ExecInMain(() =>
    {
        if (GetPool(typeof(IEnemyView)) is not { } pool || totalEnemies < pool.MaxCapacity)
            return;
        // With a MaxCapacity of 20, 50 players give 50 * 1.1 - 20 = 35 more views, and 500 count
        // as 100 and give 90. With a MaxCapacity of 120, 200 players give -10, which the check
        // below keeps out of the cast to uint.
        var missing = (int)(Math.Min(totalEnemies, MaxPreparedEnemies) * Reserve - pool.MaxCapacity);
        if (missing > 0)
            pool.IncreasePoolCapacity((uint)missing);
    });

    public void ReleaseExcessPools()
    {
        foreach (var pool in _asyncPools.Values)
        {
            // Reading Value of a pool nobody has used would build it just to trim it.
            if (pool.IsValueCreated)
                pool.Value.ReleaseExcess(view => Tasks.NonCancellable.ExecInMain(view.Destroy));
        }
    }

    private static MapEntityKind KindOf(pMapEntity entity)
    {
        if (entity is { Type: pMapEntityType.Egg, Metadata: not 0 })
            return MapEntityKind.SpawnEgg;
        // A type with a single kind gives the same one for young and grown entities, as first and
        // last coincide.
        if (MapEntityKind.ByType.TryGetValue(entity.Type, out var kinds))
            return entity.Maturity == Young ? kinds[^1] : kinds[0];
        Log.Warn($"Unsupported map entity type: {entity.Type}");
        return entity.ProjectileEntity != null ? MapEntityKind.UnknownProjectile : MapEntityKind.UnknownMob;
    }

    private void AsyncGet(Type type, Action<IMapEntityView> callback)
    {
        // Without a pool the callback is never called; GetPool has logged why.
        if (GetPool(type) is not { } pool)
            return;
        pool.AsyncGet(view =>
        {
            // The view drops its subscribers when it goes back.
            view.PutToPoolRequest += pool.Put;
            // Comes after subscribing, so that a view released within the callback still reaches
            // the pool.
            callback(view);
        });
    }

    private SceneObjectAsyncPool<IMapEntityView>? GetPool(Type type)
    {
        try
        {
            return _asyncPools[type].Value;
        }
        catch (Exception e)
        {
            Log.Error($"Pool of {type.Name} doesn't exist", e);
            return null;
        }
    }

    private Lazy<SceneObjectAsyncPool<IMapEntityView>> CreatePool(MapEntityKind kind) => new(() => DeviceInfo.IsLowMemory
        ? new SceneObjectAsyncPool<IMapEntityView>(1, 1, callback => Make(kind, callback))
        : new SceneObjectAsyncPool<IMapEntityView>(kind.Start, kind.Max, callback => Make(kind, callback)));

    private void Make(MapEntityKind kind, Action<IMapEntityView> callback) => Tasks.Map.ExecInMain(Steps(kind, callback));

    /// <summary>One view, in as many steps as it wants.</summary>
    private IEnumerator Steps(MapEntityKind kind, Action<IMapEntityView> callback)
    {
        IMapEntityView? view = null;
        // The lambda fills view, so Invoke has to run it before returning: the null check reads it
        // at once.
        FrameProfiler.Invoke(() => view = kind.MakeView(_container), () => $"MapEntityViewPool: {kind.View.Name}", null);
        if (view == null)
            yield break;
        if (view.GetInitializer() is { } initializer)
        {
            // An initializer that yields twice takes three calls of Advance, with a pause after
            // the first two. The values it yields are ignored.
            for (var step = 1; Advance(initializer, kind.View, step); step++)
                yield return null;
        }

        FrameProfiler.Invoke(() => callback(view), () => $"MapEntityViewPool: {kind.View.Name} is ready", null);
    }

    private static bool Advance(IEnumerator initializer, Type type, int step)
    {
        var goesOn = false;
        FrameProfiler.Invoke(() => goesOn = initializer.MoveNext(), () => $"MapEntityViewPool: {type.Name}, step {step}", null);
        return goesOn;
    }
}
