/*
 * Lends pooled items by key, keeping the lent ones in a dictionary over the pool of
 * PoolableFactory. Create and Put by key are the intended way; the keyless ones work but log a
 * warning.
 */
using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Factory;

public interface IDictionaryPoolableFactory<in TKey, T> : IPoolableFactory<T> where T : class
{
    /// <summary>The item held under the key, or a new one.</summary>
    T Create(TKey key);

    void Put(TKey key);
}

/// <summary>Pooled items that are known by keys.</summary>
public class DictionaryPoolableFactory<TKey, T>(Container container) : PoolableFactory<T>(container), IDictionaryPoolableFactory<TKey, T>
    where TKey : notnull where T : class, IPoolable, ITestableComponent, IReleasable
{
    private readonly Dictionary<TKey, T> _poolDictionary = [];

    /// <summary>
    /// Calls the base's Create, which skips the warning, and stores the item before returning it.
    /// </summary>
    public T Create(TKey key) => _poolDictionary.TryGetValue(key, out var held) ? held : _poolDictionary[key] = base.Create();

    public void Put(TKey key)
    {
        // An unknown key does nothing, so putting a key twice returns its item once.
        if (_poolDictionary.Remove(key, out var held))
            base.Put(held);
    }

    public override T Create()
    {
        WarnAboutKeylessUse();
        return base.Create();
    }

    public override void Put(T item)
    {
        WarnAboutKeylessUse();
        foreach (var (key, held) in _poolDictionary)
        {
            if (!ReferenceEquals(held, item))
                continue;
            // Changing the dictionary inside the loop works because the loop ends straight after.
            _poolDictionary.Remove(key);
            break;
        }

        base.Put(item);
    }

    public override void PutAll()
    {
        _poolDictionary.Clear();
        base.PutAll();
    }

    private static void WarnAboutKeylessUse() => Log.Warn("Don't use this method in DictionaryPoolableFactory");
}
