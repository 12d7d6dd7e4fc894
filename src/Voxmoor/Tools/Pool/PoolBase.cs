using System.Collections.Concurrent;

namespace Voxmoor.Tools.Pool;

/// <summary>
/// Keeps idle items for reuse. <see cref="MaxCapacity"/> bounds how many stay idle, not how many are handed out. Callers
/// that share a pool between threads lock it.
/// </summary>
public abstract class PoolBase<T> where T : class
{
    protected readonly ConcurrentDictionary<T, T> ActiveItems = new(ReferenceEqualityComparer.Instance);
    protected readonly HashSet<T> Cache = [];

    protected PoolBase(uint startCapacity, uint maxCapacity)
    {
        if (maxCapacity < startCapacity)
            throw new ArgumentException("Start capacity larger than maximum capacity");
        StartCapacity = startCapacity;
        MaxCapacity = maxCapacity;
    }

    /// <summary>Items handed out.</summary>
    public int Count => ActiveItems.Count;

    /// <summary>Idle items.</summary>
    public int CacheCount => Cache.Count;

    public uint StartCapacity { get; private set; }

    public uint MaxCapacity { get; set; }

    public abstract T? Get();

    /// <summary>Takes an item back; one that doesn't fit is destroyed later, on the main thread.</summary>
    public virtual void Put(T obj)
    {
        if (WarnIfCached(obj))
            return;
        RemoveActiveItem(obj);
        if (CacheCount < MaxCapacity)
            Cache.Add(obj);
        else
            Core.Tasks.Tasks.NonCancellable.ExecInMain(() => Destroy(obj));
    }

    public void PutAll()
    {
        foreach (var item in ActiveItems.Values.ToArray())
            Put(item);
    }

    public void RemoveActiveItem(T obj) => ActiveItems.TryRemove(obj, out _);

    /// <summary>Idle items beyond the new capacity stay until they are taken.</summary>
    public void Resize(uint newCapacity)
    {
        MaxCapacity = newCapacity;
        StartCapacity = Math.Min(StartCapacity, newCapacity);
    }

    protected virtual void Destroy(T obj)
    {
    }

    protected void OnGet(T obj) => ActiveItems[obj] = obj;

    protected bool WarnIfCached(T obj)
    {
        if (!Cache.Contains(obj))
            return false;
        Log.Warn($"Cache already contains {obj}");
        return true;
    }

    protected T? TakeCached()
    {
        foreach (var item in Cache)
        {
            Cache.Remove(item);
            return item;
        }

        return null;
    }
}
