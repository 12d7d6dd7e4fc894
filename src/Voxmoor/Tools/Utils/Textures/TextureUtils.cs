/*
 * Makes textures from PNG bytes and compares textures by content.
 */
using GameEngine.Graphics;

namespace Voxmoor.Tools.Utils.Textures;

public static class TextureUtils
{
    /// <summary>A small empty picture when the bytes are none.</summary>
    public static Texture2D CreateTexture2DFromPng(byte[] pngAsBytes)
    {
        // Clamp keeps the edges from blending with the opposite side.
        var texture = new Texture2D(2, 2) { Wrap = TextureWrap.Clamp };
        texture.LoadPng(pngAsBytes);
        return texture;
    }

    /// <summary>
    /// Compares pixel values in order, so two separate textures can be equal.
    /// </summary>
    public static bool CompareTextures(Texture2D first, Texture2D second) => first.Pixels.SequenceEqual(second.Pixels);
}
