using GameEngine.Injection;

namespace Voxmoor.Tools.Pool;

/// <summary>A pool of plain objects, built by the container or by a function.</summary>
public class InterfacePool<T> : PoolBase<T> where T : class
{
    private readonly Func<T> _factoryMethod;

    public InterfacePool(Container container, uint startCapacity, uint maxCapacity)
        : this(startCapacity, maxCapacity, () => container.Resolve<T>())
    {
    }

    public InterfacePool(uint startCapacity, uint maxCapacity, Func<T> factoryMethod) : base(startCapacity, maxCapacity)
    {
        _factoryMethod = factoryMethod;
        Fill();
    }

    public override T Get() => HandOut(TakeCached() ?? CreateItem());

    /// <summary>Always a new item.</summary>
    public T ForceCreate() => HandOut(CreateItem());

    /// <summary>Drops the idle items for new ones.</summary>
    public void Recreate()
    {
        Cache.Clear();
        Fill();
    }

    public T CreateItem() => _factoryMethod();

    private void Fill()
    {
        for (var i = 0; i < StartCapacity; i++)
            Cache.Add(CreateItem());
    }

    private T HandOut(T item)
    {
        OnGet(item);
        return item;
    }
}
