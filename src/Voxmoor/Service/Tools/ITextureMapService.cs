using GameEngine.Graphics;

namespace Voxmoor.Service.Tools;

/// <summary>Reads single pixels of the small maps that give colours.</summary>
public interface ITextureMapService
{
    /// <summary>Places beyond the edge give the nearest pixel.</summary>
    Color32 GetPixel(TextureMapType map, int x, int y);

    /// <param name="uv">0 to 1, from the lower left corner.</param>
    Color32 GetPixel(TextureMapType map, Vector2 uv);

    Texture2D? GetTextureMap(TextureMapType map);
}
