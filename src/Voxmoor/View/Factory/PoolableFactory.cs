/*
 * Puts a pool behind the factory interface: Create takes an item from it and Put returns one. The
 * other methods pass straight to the pool, which holds all the state.
 */
using System.Collections;
using GameEngine.Injection;
using Testables;
using Testables.Interface;
using Voxmoor.Tools.Pool;
using Zorv.Inject;

namespace Voxmoor.View.Factory;

/// <summary>A factory whose products come from a pool and go back there.</summary>
public interface IPoolableFactory<T> : IGenericFactory<T>, IEnumerable<T> where T : class
{
    void Put(T item);

    void PutAll();

    void Resize(uint newMaxCapacity);
}

public class PoolableFactory<T>(Container container) : GenericFactory<T>(container), IPoolableFactory<T>, IReleasable, ILazyDisposable
    where T : class, IPoolable, ITestableComponent, IReleasable
{
    private readonly SceneObjectPool<T> _itemPool = new(container, 0, 40);

    /// <summary>
    /// Hides the base's Create rather than overriding it, so a call through a
    /// GenericFactory&lt;T&gt; variable would bypass the pool.
    /// </summary>
    public new virtual T Create() => _itemPool.Get();

    /// <summary>
    /// Sends interface calls to the virtual Create above, and so to the pool or a subclass's
    /// override.
    /// </summary>
    T IGenericFactory<T>.Create() => Create();

    public virtual void Put(T item) => _itemPool.Put(item);

    public virtual void PutAll() => _itemPool.PutAll();

    public virtual void Resize(uint newMaxCapacity) => _itemPool.Resize(newMaxCapacity);

    /// <summary>All items, idle or handed out: the caller releases them.</summary>
    public virtual IList<IReleasable> Release() => _itemPool.Release();

    public virtual void Dispose() => _itemPool.Dispose();

    public virtual IEnumerator<T> GetEnumerator() => _itemPool.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
