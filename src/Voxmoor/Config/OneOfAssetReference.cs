using GameEngine.Scene;

namespace Voxmoor.Config;

/// <summary>
/// Assets by key, of which one is in use. The old one stays until the new one is there; only the choice made last may
/// take its place, however late others arrive.
/// </summary>
public class OneOfAssetReference<TKey, TReference, TValue> : OneOfAsset<TKey, TReference>
    where TReference : HandledAssetReference<TValue>
    where TValue : EngineObject
{
    private TReference? _wanted;
    private TReference? _shown;

    public OneOfAssetReference(params IEnumerable<(TKey Key, TReference Value)> assets) : base(assets)
    {
    }

    /// <summary>The key must have an entry.</summary>
    public Task LoadAssetAsync(TKey key, Action<TValue> onLoaded)
    {
        var next = Get(key) ?? throw new KeyNotFoundException($"There is no asset for {key}");
        _wanted = next;
        return next.LoadAssetAsync(asset => Show(next, asset, onLoaded));
    }

    public void Release()
    {
        _shown?.Release();
        _wanted?.Release();
        _shown = _wanted = null;
    }

    private void Show(TReference next, TValue asset, Action<TValue> onLoaded)
    {
        if (next != _wanted)
        {
            if (next != _shown)
                next.Release();
            return;
        }
        onLoaded(asset);
        var before = _shown;
        _shown = next;
        if (before != next)
            before?.Release();
    }
}
