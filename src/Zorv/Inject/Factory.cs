using GameEngine.Injection;

namespace Zorv.Inject;

// Factories of sub-containers. Disposing whatever object through one tears down the sub-container that it created last.

public class Factory<TResult> : PlaceholderFactory<TResult>, ITrashBin<TResult> where TResult : class
{
    public event Action? OnDispose;

    public void Dispose(TResult o) => OnDispose?.Invoke();
}

public class Factory<TParam, TResult> : PlaceholderFactory<TParam, TResult>, ITrashBin<TResult> where TResult : class
{
    public event Action? OnDispose;

    public void Dispose(TResult o) => OnDispose?.Invoke();
}

public class Factory<TParam1, TParam2, TResult> : PlaceholderFactory<TParam1, TParam2, TResult>, ITrashBin<TResult> where TResult : class
{
    public event Action? OnDispose;

    public void Dispose(TResult o) => OnDispose?.Invoke();
}

public class Factory<TParam1, TParam2, TParam3, TResult> : PlaceholderFactory<TParam1, TParam2, TParam3, TResult>, ITrashBin<TResult> where TResult : class
{
    public event Action? OnDispose;

    public void Dispose(TResult o) => OnDispose?.Invoke();
}

public class Factory<TParam1, TParam2, TParam3, TParam4, TResult> : PlaceholderFactory<TParam1, TParam2, TParam3, TParam4, TResult>, ITrashBin<TResult> where TResult : class
{
    public event Action? OnDispose;

    public void Dispose(TResult o) => OnDispose?.Invoke();
}
