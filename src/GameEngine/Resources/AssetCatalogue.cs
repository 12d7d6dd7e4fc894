using GameEngine.Loop;
using GameEngine.Scene;

namespace GameEngine.Resources;

/// <summary>
/// Assets that are loaded in the background and given back: big pictures, texture packs, tips. The files lie in the same
/// content folder as all others.
/// </summary>
public static class AssetCatalogue
{
    /// <summary>Called for every failed load, with its reference as text.</summary>
    public static event Action<string, Exception?>? LoadFailed;

    /// <summary>Reads the content folder on a pool thread, unless a load has needed it before.</summary>
    public static Task<ResourceLocator> InitializeAsync() => Task.Run(static () => new ResourceLocator(ResourceLibrary.Index));

    /// <summary>Loads the asset on a pool thread; the handle ends on the main thread in a later frame.</summary>
    public static AssetHandle<T> Load<T>(AssetReference<T> reference) where T : EngineObject
    {
        var handle = new AssetHandle<T>(reference);
        Task.Run(() =>
        {
            T? asset = null;
            Exception? error = null;
            try
            {
                asset = ResourceLibrary.Load<T>(reference.Path);
                if (asset == null)
                    error = new FileNotFoundException($"There is no asset {reference}.");
            }
            catch (Exception e)
            {
                error = e;
            }

            MainThread.Post(() =>
            {
                if (asset == null && handle.IsValid)
                    LoadFailed?.Invoke(reference.ToString(), error);
                handle.Finish(asset, error);
            });
        });
        return handle;
    }

    /// <summary>Gives a load back. The asset itself is freed with the next <see cref="ResourceLibrary.UnloadUnused"/>.</summary>
    public static void Release<T>(AssetHandle<T> handle) where T : EngineObject => handle.Invalidate();
}
