/*
 * Holds the configuration tables in one shared instance and reports on the asset catalogue.
 * Initialize fetches the resource locator in the background, and GetAssetInfo uses it to describe
 * assets in log lines. Failed catalogue loads reach OnLoadFailed through a static event.
 */
using GameEngine.Diagnostics;
using GameEngine.Resources;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;

namespace Voxmoor.Config;

/// <summary>Names the pictures and settings that differ per edition, room kind, texture pack or topic.</summary>
public sealed partial class GlobalConfig
{
    private static readonly Log Log = Log.Get(typeof(GlobalConfig), LogGroup.AssetCatalogs);

    private static ResourceLocator? _resourceLocator;

    /// <summary>
    /// Runs once, when the class is first used, so load failures are logged here only from then on.
    /// </summary>
    static GlobalConfig() => AssetCatalogue.LoadFailed += OnLoadFailed;

    public static GlobalConfig Instance { get; } = new();

    /// <summary>
    /// The enum needs its longer name because the property TexturePack hides it inside this class.
    /// </summary>
    public OneOfAsset<AppType, TexturePack> DefaultTexturePackKey { get; } =
        new((AppType.VoxmoorForge, Model.Options.TexturePack.Classic), (AppType.Stonebloom, Model.Options.TexturePack.Medieval),
            (AppType.Tinkerdell, Model.Options.TexturePack.Technology), (AppType.Farreach, Model.Options.TexturePack.Modern));

    public static TexturePack GetDefaultTexturePack() =>
        Instance.DefaultTexturePackKey.Get(PlatformDependentConstants.AppType);

    /// <summary>Starts the catalogue. Nobody waits for it: only log lines need to know where an asset comes from.</summary>
    public void Initialize() => InitializeResourceLocatorAsync().Forget();

    /// <summary>
    /// Failures are caught and logged, so Initialize can drop the task. The locator then stays
    /// null, and GetAssetInfo answers with a fixed text.
    /// </summary>
    public async Task InitializeResourceLocatorAsync()
    {
        try
        {
            _resourceLocator = await AssetCatalogue.InitializeAsync();
            Log.Info(() => $"Catalogue assets come from: {GetAssetInfo("Atlases/Items/items3", typeof(TextAsset))}");
        }
        catch (Exception e)
        {
            Log.Warn($"GlobalConfig init failed. Status:{AssetStatus.Failed}", e);
        }

        Log.Info(() => $"GlobalConfig. Initialized _resourceLocator: {_resourceLocator != null}");
    }

    /// <summary>For log lines: which file stands behind an asset.</summary>
    public static string GetAssetInfo(string key, Type type)
    {
        if (_resourceLocator == null)
            return "_resourceLocator isn't initialized";
        // An asset that is found without a file is described as "Local".
        return _resourceLocator.Locate(key, type, out var file)
            ? $"{key} {type.Name} {file ?? "Local"} key:{key}"
            : $"Didn't found AssetInfo for {key} resource locations";
    }

    private static void OnLoadFailed(string reference, Exception? error)
    {
        Log.Warn($"GlobalConfig ExceptionHandler: {reference} {error?.Message}", error);
        // Only the outermost exception is tested; a network error wrapped in another one stays a
        // warning.
        if (error is HttpRequestException)
            Log.Error("A catalogue asset failed to load");
    }
}
