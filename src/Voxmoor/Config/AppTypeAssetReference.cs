/*
 * Narrows a set of assets by edition to the entry of the running one. An edition without an entry
 * loads null and never calls the action.
 */
using GameEngine.Scene;
using Voxmoor.Model.Core;

namespace Voxmoor.Config;

/// <summary>An asset that differs between the editions.</summary>
public class AppTypeAssetReference<T> : OneOfAssetReference<AppType, HandledAssetReference<T>, T> where T : EngineObject
{
    public AppTypeAssetReference(params IEnumerable<(AppType Key, HandledAssetReference<T> Value)> assets) : base(assets)
    {
    }

    public HandledAssetReference<T>? GetAssetReference() => Get(PlatformDependentConstants.AppType);

    public Task<T?> LoadAssetAsync(Action<T>? action = null) =>
        GetAssetReference()?.LoadAssetAsync(action) ?? Task.FromResult<T?>(null);

    /// <summary>
    /// Hides the base method, which releases only what was loaded by key.
    /// </summary>
    public new void Release() => GetAssetReference()?.Release();
}
