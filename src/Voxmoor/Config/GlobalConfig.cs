using GameEngine.Resources;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;

namespace Voxmoor.Config;

/// <summary>Names the pictures and settings that differ per edition, room kind, texture pack or topic.</summary>
public sealed partial class GlobalConfig
{
    private static readonly Log Log = Log.Get(typeof(GlobalConfig), LogGroup.AssetCatalogs);

    private static bool _isInitialized;

    static GlobalConfig() => AssetCatalogue.LoadFailed += (reference, error) =>
        Log.Warn($"GlobalConfig ExceptionHandler: {reference} {error?.Message}", error);

    public static GlobalConfig Instance { get; } = new();

    public OneOfAsset<AppType, TexturePack> DefaultTexturePackKey { get; } =
        new((AppType.VoxmoorForge, Model.Options.TexturePack.Classic), (AppType.Stonebloom, Model.Options.TexturePack.Medieval),
            (AppType.Tinkerdell, Model.Options.TexturePack.Technology), (AppType.Farreach, Model.Options.TexturePack.Modern));

    public static TexturePack GetDefaultTexturePack() =>
        Instance.DefaultTexturePackKey.Get(PlatformDependentConstants.AppType);

    /// <summary>From now on log lines can tell where an asset comes from.</summary>
    public void Initialize()
    {
        _isInitialized = true;
        Log.Info(() => $"GlobalConfig. Initialized _resourceLocator: {_isInitialized}");
    }

    /// <summary>For log lines: which file stands behind an asset.</summary>
    public static string GetAssetInfo(string key, Type type)
    {
        if (!_isInitialized)
            return "_resourceLocator isn't initialized";
        return ResourceLibrary.Index.Find(key, ".png", ".txt", ".xml", ".json", ".tsv", ".ogg") is { } file
            ? $"{key} {type.Name} {Path.GetFileName(file)} key:{key}"
            : $"Didn't found AssetInfo for {key} resource locations";
    }
}
