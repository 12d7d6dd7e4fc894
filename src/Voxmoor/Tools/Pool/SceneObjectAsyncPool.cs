using System.Collections;
using Testables.Interface;

namespace Voxmoor.Tools.Pool;

/// <summary>
/// A pool of scene items whose creation ends later. It never destroys an item that comes back; it grows instead.
/// </summary>
public class SceneObjectAsyncPool<T> : PoolBase<T>, IEnumerable<T> where T : class, IPoolable, IReleasable
{
    private readonly Action<Action<T>> _factoryMethod;

    /// <param name="factoryMethod">Builds one item and passes it on when it is ready, at once or in a later frame.</param>
    public SceneObjectAsyncPool(uint startCapacity, uint maxCapacity, Action<Action<T>> factoryMethod)
        : base(startCapacity, maxCapacity)
    {
        _factoryMethod = factoryMethod;
        for (var i = 0; i < startCapacity; i++)
            AsyncGet(Put);
    }

    /// <summary>Idle items, then those handed out.</summary>
    public List<T> All => [.. Cache, .. ActiveItems.Values];

    /// <summary>The items handed out.</summary>
    public IEnumerator<T> GetEnumerator() => ActiveItems.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>None when no item is idle; see <see cref="AsyncGet"/>.</summary>
    public override T? Get() => TakeCached() is { } item ? HandOut(item) : null;

    public void AsyncGet(Action<T> callback)
    {
        if (Get() is { } item)
            callback(item);
        else
            AsyncCreate(callback);
    }

    public void AsyncCreate(Action<T> callback) => _factoryMethod(item => callback(HandOut(item)));

    public void IncreasePoolCapacity(uint addCapacity)
    {
        Resize(MaxCapacity + addCapacity);
        for (var i = 0; i < addCapacity; i++)
            AsyncCreate(Put);
    }

    /// <summary>Passes idle items on until the start capacity is left.</summary>
    public void ReleaseExcess(Action<T> releaseFunc)
    {
        while (CacheCount > StartCapacity)
            releaseFunc(TakeCached()!);
        Resize(StartCapacity);
    }

    public override void Put(T? obj)
    {
        try
        {
            obj!.OnPutToPool();
        }
        catch (Exception e)
        {
            Log.Error($"Failed to handle obj.OnPutToPool() {obj?.GetType().Name}", e);
            if (obj != null)
                Drop(obj);
            return;
        }

        if (WarnIfCached(obj))
            return;
        RemoveActiveItem(obj);
        if (CacheCount == MaxCapacity)
            Resize(MaxCapacity + 1);
        Cache.Add(obj);
    }

    private void Drop(T obj)
    {
        Cache.Remove(obj);
        RemoveActiveItem(obj);
        try
        {
            obj.Release();
        }
        catch (Exception)
        {
            // The failure that led here was reported.
        }
    }

    private T HandOut(T item)
    {
        item.OnGetFromPool();
        OnGet(item);
        return item;
    }
}
