/*
 * Scales in three stages: it copies the texture's pixels, computes each new pixel from that copy,
 * and only then resizes the texture, fills it and raises the event. Rows are computed in parallel
 * without a lock, because they only read the copy and each row writes its own stretch of the
 * result.
 */
using GameEngine.Graphics;

namespace Voxmoor.Tools;

/// <summary>Changes the size of a picture in place, on all cores.</summary>
public static class TextureScale
{
    public static event Action<Texture2D>? TextureScaled;

    /// <summary>Takes the nearest pixel.</summary>
    public static void Point(Texture2D tex, int newWidth, int newHeight) => ThreadedScale(tex, newWidth, newHeight, false);

    /// <summary>Blends the four nearest pixels.</summary>
    public static void Bilinear(Texture2D tex, int newWidth, int newHeight) => ThreadedScale(tex, newWidth, newHeight, true);

    private static void ThreadedScale(Texture2D tex, int newWidth, int newHeight, bool useBilinear)
    {
        var (width, height) = (tex.Width, tex.Height);
        var source = tex.Pixels.ToArray();
        var result = new Color32[newWidth * newHeight];
        // Blending also reads the next pixel, so its steps span one pixel less: from width 4 to 8
        // the ratio is 3/8, and x = 7 reads at 2.625, between pixels 2 and 3.
        var last = useBilinear ? 1 : 0;
        var ratioX = (float)(width - last) / newWidth;
        var ratioY = (float)(height - last) / newHeight;

        Parallel.For(0, newHeight, y =>
        {
            for (var x = 0; x < newWidth; x++)
                result[y * newWidth + x] = useBilinear ? Blend(x * ratioX, y * ratioY) : source[(int)(y * ratioY) * width + (int)(x * ratioX)];
        });

        tex.Resize(newWidth, newHeight);
        tex.SetPixels(result);
        tex.Apply();
        TextureScaled?.Invoke(tex);

        Color32 Blend(float x, float y)
        {
            var (x0, y0) = ((int)x, (int)y);
            // Keeps the neighbour inside a picture that is one pixel wide or high.
            var (x1, y1) = (Math.Min(x0 + 1, width - 1), Math.Min(y0 + 1, height - 1));
            var top = Color.Lerp(source[y0 * width + x0], source[y0 * width + x1], x - x0);
            var bottom = Color.Lerp(source[y1 * width + x0], source[y1 * width + x1], x - x0);
            return (Color32)Color.Lerp(top, bottom, y - y0);
        }
    }
}
