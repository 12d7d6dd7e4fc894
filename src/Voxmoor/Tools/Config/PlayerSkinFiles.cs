using GameEngine.Resources;
using Voxmoor.Model.Options;

namespace Voxmoor.Tools.Config;

/// <summary>The pictures of all player skins of one style: what lies in the style's folder, in the order of the names.</summary>
public sealed class PlayerSkinFiles
{
    private PlayerSkinFiles(string[] resourcesPath) => ResourcesPath = resourcesPath;

    public string[] ResourcesPath { get; }

    public static PlayerSkinFiles Load(SkinsStyle style) =>
        new([.. ResourceLibrary.Index.PathsIn($"Images/{style}Skins").Select(path => $"Assets/Resources/{path}.png")]);
}
