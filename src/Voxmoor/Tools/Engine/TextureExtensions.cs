using GameEngine.Graphics;

namespace Voxmoor.Tools.Engine;

/// <summary>Puts pictures together from layers.</summary>
public static class TextureExtensions
{
    /// <summary>Lays the second texture over the first and keeps the result there.</summary>
    public static void MergeSrcAlphaOneMinusSourceAlpha(this Texture2D srcTexture, Texture2D dstTexture, bool shouldApply)
    {
        if (srcTexture.Width != dstTexture.Width || srcTexture.Height != dstTexture.Height)
        {
            Log.Error($"Cannot merge texture '{srcTexture.Name}' into a '{dstTexture.Name}' texture at " +
                      $"'{nameof(MergeSrcAlphaOneMinusSourceAlpha)}' as they has different sizes: " +
                      $"source texture has {srcTexture.Width * srcTexture.Height} pixels, " +
                      $"destination texture has {dstTexture.Width * dstTexture.Height} pixels");
            return;
        }

        var pixels = srcTexture.Pixels;
        var layer = dstTexture.Pixels;
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = (Color32)((Color)layer[i]).MergeSrcAlphaOneMinusSourceAlpha(pixels[i]);
        if (shouldApply)
            srcTexture.Apply();
    }

    /// <summary>Dyes every pixel; the alphas stay.</summary>
    public static void SetColorMask(this Texture2D srcTexture, Color colorMask, bool shouldApply)
    {
        foreach (ref var pixel in srcTexture.Pixels)
            pixel = (Color32)((Color)pixel).ApplyColorMask(colorMask);
        if (shouldApply)
            srcTexture.Apply();
    }

    public static Texture2D CloneTexture2D(this Texture2D texture, bool shouldApply)
    {
        var clone = new Texture2D(texture.Width, texture.Height, texture.MipMaps);
        clone.SetPixels(texture.Pixels);
        if (shouldApply)
            clone.Apply();
        return clone;
    }
}
