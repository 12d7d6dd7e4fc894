namespace Voxmoor.Config;

/// <summary>A project path, and what the resource library wants of it.</summary>
public sealed class ResourceLocation
{
    private const string ResourcesFolder = "Assets/Resources/";

    public ResourceLocation(string assetDatabasePath)
    {
        AssetDatabasePath = assetDatabasePath.Replace('\\', '/');
        ResourcePath = AssetDatabasePath.Replace(ResourcesFolder, "");
        ResourcePath = ResourcePath[..ResourcePath.LastIndexOf('.')];
        Filename = ResourcePath[(ResourcePath.LastIndexOf('/') + 1)..];
    }

    public string AssetDatabasePath { get; }

    /// <summary>Without the resource folder and the extension.</summary>
    public string ResourcePath { get; }

    public string Filename { get; }

    public override string ToString() => AssetDatabasePath;
}
