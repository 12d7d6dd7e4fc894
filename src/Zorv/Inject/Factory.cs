/*
 * Creates products through PlaceholderFactory, with none to four parameters, and leaves their
 * lifetime to a SubContainers object that each factory holds. Create hands that object the base
 * creation as a function, Dispose hands it the product, and OnDispose handlers are registered
 * there as well. The classes differ only in the parameters they pass on, so a change to one
 * usually belongs in the others too.
 */
using GameEngine.Injection;

namespace Zorv.Inject;

// Factories of sub-containers. Disposing a product tears down the sub-container that was made for it.

public class Factory<TResult> : PlaceholderFactory<TResult>, ITrashBin<TResult> where TResult : class
{
    private readonly SubContainers _subContainers = new();

    /// <summary>
    /// The accessors pass handlers on to SubContainers, so this class keeps none and can't raise
    /// the event itself.
    /// </summary>
    public event Action? OnDispose
    {
        add => _subContainers.Add(value);
        remove => _subContainers.Remove(value);
    }

    /// <summary>
    /// Inside the lambda, base still means PlaceholderFactory's Create. Calling plain Create there
    /// would enter this override again without end.
    /// </summary>
    public override TResult Create() => _subContainers.Create(() => base.Create());

    /// <summary>
    /// Give a product back to the factory that created it, because another factory has a different
    /// SubContainers.
    /// </summary>
    public void Dispose(TResult o) => _subContainers.Dispose(o);
}

public class Factory<TParam, TResult> : PlaceholderFactory<TParam, TResult>, ITrashBin<TResult> where TResult : class
{
    private readonly SubContainers _subContainers = new();

    public event Action? OnDispose
    {
        add => _subContainers.Add(value);
        remove => _subContainers.Remove(value);
    }

    /// <summary>
    /// The lambda captures the parameter, so SubContainers sees a function without parameters and
    /// can serve every one of these classes.
    /// </summary>
    public override TResult Create(TParam param) => _subContainers.Create(() => base.Create(param));

    public void Dispose(TResult o) => _subContainers.Dispose(o);
}

/// <summary>
/// ITrashBin names only the product type, so code that disposes products needn't know the parameter
/// types.
/// </summary>
public class Factory<TParam1, TParam2, TResult> : PlaceholderFactory<TParam1, TParam2, TResult>, ITrashBin<TResult> where TResult : class
{
    private readonly SubContainers _subContainers = new();

    public event Action? OnDispose
    {
        add => _subContainers.Add(value);
        remove => _subContainers.Remove(value);
    }

    public override TResult Create(TParam1 param1, TParam2 param2) => _subContainers.Create(() => base.Create(param1, param2));

    public void Dispose(TResult o) => _subContainers.Dispose(o);
}

public class Factory<TParam1, TParam2, TParam3, TResult> : PlaceholderFactory<TParam1, TParam2, TParam3, TResult>, ITrashBin<TResult> where TResult : class
{
    private readonly SubContainers _subContainers = new();

    public event Action? OnDispose
    {
        add => _subContainers.Add(value);
        remove => _subContainers.Remove(value);
    }

    public override TResult Create(TParam1 param1, TParam2 param2, TParam3 param3) => _subContainers.Create(() => base.Create(param1, param2, param3));

    public void Dispose(TResult o) => _subContainers.Dispose(o);
}

public class Factory<TParam1, TParam2, TParam3, TParam4, TResult>
    : PlaceholderFactory<TParam1, TParam2, TParam3, TParam4, TResult>, ITrashBin<TResult> where TResult : class
{
    private readonly SubContainers _subContainers = new();

    public event Action? OnDispose
    {
        add => _subContainers.Add(value);
        remove => _subContainers.Remove(value);
    }

    /// <summary>
    /// The parameters live only in the lambda of this call; the factory stores none of them.
    /// </summary>
    public override TResult Create(TParam1 param1, TParam2 param2, TParam3 param3, TParam4 param4) =>
        _subContainers.Create(() => base.Create(param1, param2, param3, param4));

    public void Dispose(TResult o) => _subContainers.Dispose(o);
}
