namespace Voxmoor.Model.Options;

public static class TexturePackExtension
{
    /// <summary>Loaded in the background; the other two come with the program's resources.</summary>
    public static bool IsAssetCatalog(this TexturePack texturePack) =>
        texturePack is not (TexturePack.Medieval or TexturePack.Renovation);
}
