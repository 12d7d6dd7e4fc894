using GameEngine.Resources;
using Voxmoor.Model.Options;

namespace Voxmoor.Tools.Config;

/// <summary>The pictures of all player skins of one style: what lies in the style's folder, in the order of the names.</summary>
public sealed class PlayerSkinFiles
{
    private const string Root = "Assets/Resources/";

    public string[] ResourcesPath { get; private set; } = [];

    public static PlayerSkinFiles Load(SkinsStyle style)
    {
        var files = new PlayerSkinFiles();
        files.SetAssetsPaths([.. ResourceLibrary.Index.PathsIn($"Images/{style}Skins").Select(path => $"{Root}{path}.png")], style);
        return files;
    }

    public static void Unload(PlayerSkinFiles files) => files.ResourcesPath = [];

    /// <summary>Keeps the pictures of one style, in their order.</summary>
    public void SetAssetsPaths(string[] assetsPaths, SkinsStyle pack) => ResourcesPath =
    [
        .. assetsPaths.Select(static path => path.Replace('\\', '/'))
            .Where(path => path.Contains($"{Root}Images/{pack}Skins/", StringComparison.Ordinal) && Path.HasExtension(path)),
    ];
}
