using System.Collections;
using GameEngine.Injection;
using Testables.Interface;

namespace Voxmoor.Tools.Pool;

/// <summary>A pool of scene items, built by the container. One that doesn't fit when it comes back loses its scene object.</summary>
public class SceneObjectPool<T> : PoolBase<T>, IEnumerable<T>, IReleasable where T : class, IPoolable, ITestableComponent, IReleasable
{
    private static readonly Func<Container, T> DefaultResolver = static container => container.Resolve<T>();

    private readonly Container _kernel;
    private readonly Func<Container, T> _resolver;

    public SceneObjectPool(Container kernel, uint startCapacity, uint maxCapacity)
        : this(kernel, startCapacity, maxCapacity, DefaultResolver)
    {
    }

    public SceneObjectPool(Container kernel, uint startCapacity, uint maxCapacity, Func<Container, T> resolver)
        : base(startCapacity, maxCapacity)
    {
        _kernel = kernel;
        _resolver = resolver;
        for (var i = 0; i < startCapacity; i++)
        {
            var item = Resolve();
            item.OnPutToPool();
            Cache.Add(item);
        }
    }

    /// <summary>Idle items, then those handed out.</summary>
    public List<T> All => [.. Cache, .. ActiveItems.Values];

    /// <summary>The items handed out.</summary>
    public IEnumerator<T> GetEnumerator() => ActiveItems.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override T Get() => Get(out _);

    public T Get(out bool newlyCreated)
    {
        var cached = TakeCached();
        newlyCreated = cached == null;
        var item = cached ?? Resolve();
        item.OnGetFromPool();
        OnGet(item);
        return item;
    }

    public override void Put(T obj)
    {
        obj.OnPutToPool();
        base.Put(obj);
    }

    /// <summary>Changes nothing: the caller releases the items.</summary>
    public IList<IReleasable> Release() => [.. All];

    /// <summary>Releases all items. The pool isn't used afterwards.</summary>
    public void Dispose()
    {
        foreach (var item in Release())
            item.Release();
    }

    protected override void Destroy(T obj)
    {
        // Its meshes and listeners go with it.
        obj.Release();
        obj.Obj.Destroy();
    }

    private T Resolve() => _resolver(_kernel);
}
