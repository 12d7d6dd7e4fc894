/*
 * Builds, for each skin style, the list of its picture paths and offers it through the resource
 * library under a config asset path. The static constructor registers a function that turns such a
 * path into a list made from the library's index. Load asks the library for the same path, and
 * Unload hands the list back.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Config;
using Voxmoor.Model.Options;

namespace Voxmoor.Tools.Config;

/// <summary>The pictures of all player skins of one style: what lies in the style's folder, in the order of the names.</summary>
public sealed class PlayerSkinFiles : EngineObject
{
    public const string PathToConfig = Root + "Config/";

    private const string Root = "Assets/Resources/";

    /// <summary>
    /// Static fields are initialized before the static constructor's body runs, so the table is
    /// ready when the function is registered.
    /// </summary>
    public static readonly IReadOnlyDictionary<SkinsStyle, ResourceLocation> AssetLocations = Enum.GetValues<SkinsStyle>()
        .ToDictionary(static style => style, static style => new ResourceLocation($"{PathToConfig}Player{style}SkinFilesPath.asset"));

    /// <summary>
    /// The query is lazy: only the list of the matching style is built, and an unknown path gives
    /// null.
    /// </summary>
    static PlayerSkinFiles() => ResourceLibrary.RegisterCode(
        static path => AssetLocations.Where(list => list.Value.ResourcePath == path).Select(static list => List(list.Key)).FirstOrDefault());

    public string[] ResourcesPath { get; private set; } = [];

    public static PlayerSkinFiles Load(SkinsStyle style) => ResourceLibrary.Load<PlayerSkinFiles>(AssetLocations[style].ResourcePath)!;

    public static void Unload(PlayerSkinFiles files) => ResourceLibrary.Unload(files);

    /// <summary>Keeps the pictures of one style, in their order.</summary>
    public void SetAssetsPaths(string[] assetsPaths, SkinsStyle pack) => ResourcesPath =
    [
        .. assetsPaths.Select(static path => path.Replace('\\', '/'))
            .Where(path => path.Contains($"{Root}Images/{pack}Skins/", StringComparison.Ordinal) && Path.HasExtension(path)),
    ];

    private static PlayerSkinFiles List(SkinsStyle style)
    {
        var files = new PlayerSkinFiles();
        // Adds the root and extension that the filter in SetAssetsPaths demands: Images/…/name
        // becomes Assets/Resources/Images/…/name.png.
        files.SetAssetsPaths([.. ResourceLibrary.Index.PathsIn($"Images/{style}Skins").Select(path => $"{Root}{path}.png")], style);
        return files;
    }
}
