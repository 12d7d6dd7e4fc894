/*
 * Draws a white cloud on a clear square by comparing noise, weighted by the distance from the
 * middle, with a density.
 */
using GameEngine.Graphics;
using Zorv.Tools;

namespace Voxmoor.Model.Environment;

public interface ICloudTextureGenerator
{
    /// <summary>A blob that is solid in the middle and frays towards its edge.</summary>
    Texture2D GenerateTexture(int size, float density);
}

public class CloudTextureGenerator : ICloudTextureGenerator
{
    public Texture2D GenerateTexture(int size, float density)
    {
        var texture = new Texture2D(size, size);
        texture.Fill(Color32.Clear);
        // Shifts the place in the noise, so that clouds of the same size differ.
        var offset = RandomUtils.Random(-10000, 9999);
        var half = size / 2;
        for (var y = 0; y < size; y++)
        {
            for (var x = 0; x < size; x++)
            {
                var noise = PerlinSimplexNoise.noise((offset + x) / 5f, (offset + y) / 5f);
                var distance = (x - half) * (x - half) + (y - half) * (y - half);
                // The squared distance makes the value 0 in the middle. With a size of 20, a texel
                // 5 from the middle and a noise of 0.6 give 0.6 * 25 / 100 * 2 = 0.3, which a
                // density of 0.4 fills.
                if (MathU.Clamp01(noise * distance / (half * half) * 2) < density)
                    texture.SetPixel(x, y, Color32.White);
            }
        }

        texture.Apply();
        return texture;
    }
}
