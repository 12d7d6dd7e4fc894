using GameEngine.Diagnostics;
using GameEngine.Scene;

namespace GameEngine.Resources;

public enum AssetStatus
{
    None,
    Succeeded,
    Failed,
}

/// <summary>One load of an asset, shared by all who asked for it meanwhile. Main thread only.</summary>
public sealed class AssetHandle<T> where T : EngineObject
{
    private readonly TaskCompletionSource<T?> _completion = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private Action<AssetHandle<T>>? _completed;

    internal AssetHandle(AssetReference<T> reference) => Reference = reference;

    public AssetReference<T> Reference { get; }

    /// <summary>False once the handle was released; a released handle never calls back.</summary>
    public bool IsValid { get; private set; } = true;

    public bool IsDone => Status != AssetStatus.None;

    public AssetStatus Status { get; private set; }

    public T? Result { get; private set; }

    public Exception? Error { get; private set; }

    /// <summary>Ends with the asset, or with null after a failure or a release.</summary>
    public Task<T?> Task => _completion.Task;

    /// <summary>Called on the main thread; at once when the load has ended already.</summary>
    public event Action<AssetHandle<T>> Completed
    {
        add
        {
            if (IsDone)
                value(this);
            else
                _completed += value;
        }
        remove => _completed -= value;
    }

    internal void Finish(T? result, Exception? error)
    {
        if (!IsValid)
            return;
        Result = result;
        Error = error;
        Status = result == null ? AssetStatus.Failed : AssetStatus.Succeeded;
        _completion.TrySetResult(result);
        var handlers = _completed;
        _completed = null;
        if (handlers is not null)
            Guard.Run(() => handlers(this), Reference.ToString());
    }

    internal void Invalidate()
    {
        IsValid = false;
        _completed = null;
        _completion.TrySetResult(null);
    }
}
