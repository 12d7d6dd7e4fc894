using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Config;

/// <summary>
/// An asset of the catalogue with its load. Concurrent users share one load; a failed one is forgotten, so that the next
/// starts afresh. Main thread only.
/// </summary>
public class HandledAssetReference<T>(AssetReference<T> reference) where T : EngineObject
{
    private static readonly Log Log = Log.Get(typeof(HandledAssetReference<>), LogGroup.AssetCatalogs);

    private AssetHandle<T>? _handle;

    public HandledAssetReference(string path) : this(new AssetReference<T>(path))
    {
    }

    public AssetReference<T> Reference { get; } = reference;

    /// <summary>Calls the action with the asset, now or when it is there. A failure is logged and calls nothing.</summary>
    public Task<T?> LoadAssetAsync(Action<T>? action = null)
    {
        try
        {
            Log.Debug(() => $"LoadAssetAsync {this}");
            if (!_handle.IsValid())
                _handle = AssetCatalogue.Load(Reference);
            var handle = _handle!;
            if (handle.IsDone)
            {
                if (handle.Result is { } asset)
                    action?.Invoke(asset);
                else
                    Log.Error($"LoadAssetAsync _handle.IsDone null result {this}");
            }
            else
            {
                handle.Completed += done => OnCompleted(done, action);
            }
            return handle.Task();
        }
        catch (Exception e)
        {
            Log.Error("Failed to LoadAssetAsync", e);
            return Task.FromResult<T?>(null);
        }
    }

    /// <summary>The asset, if it is loaded.</summary>
    public T? Get() => _handle.IsValid() && _handle!.IsDone ? _handle.Result : null;

    public void Release()
    {
        var handle = _handle;
        _handle = null;
        if (!handle.IsValid())
            return;
        Log.Debug(() => $"Release {handle!.GetHashCode()} {this}");
        AssetCatalogue.Release(handle!);
    }

    public string GetAssetInfo() => GlobalConfig.GetAssetInfo(Reference.Path, typeof(T));

    public override string ToString() =>
        $"HandledAssetReference {GetAssetInfo()} @{GetHashCode()} Thread:{System.Environment.CurrentManagedThreadId} handleValid:{_handle.IsValid()}";

    private void OnCompleted(AssetHandle<T> handle, Action<T>? action)
    {
        if (handle.Is(AssetStatus.Succeeded))
        {
            if (handle.Result is { } asset)
                action?.Invoke(asset);
            else
                Log.Error($"LoadAssetAsync _handle.Completed null result with AsyncOperationStatus.Succeeded {this}");
            return;
        }
        Log.Warn($"Failed to load {this} {GetDownloadError(handle)} status:{handle.StatusString()}", handle.OperationException());
        if (ReferenceEquals(handle, _handle))
            Release();
    }

    /// <summary>What went wrong with the file itself, if that was it.</summary>
    private static string? GetDownloadError(AssetHandle<T> handle)
    {
        for (var error = handle.OperationException(); error is not null; error = error.InnerException)
        {
            if (error is IOException or HttpRequestException)
                return error.Message;
        }

        return null;
    }
}
