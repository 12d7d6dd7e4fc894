namespace Voxmoor.Service.Tools;

/// <summary>Reads single pixels of the small maps that give colours.</summary>
public interface ITextureMapService
{
    /// <param name="uv">0 to 1, from the lower left corner.</param>
    Color32 GetPixel(TextureMapType type, Vector2 uv);
}
