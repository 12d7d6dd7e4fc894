/*
 * Halves a picture once per call; Halve picks the four source pixels and Mean blends them,
 * weighted by alpha.
 */
using GameEngine.Maths;

namespace GameEngine.Graphics;

/// <summary>Smaller copies of pictures for distant drawing.</summary>
internal static class MipMaps
{
    /// <summary>Every pixel is the mean of four. Clear ones don't count for the colour: they would give leaves dark edges.</summary>
    public static (Color32[] Pixels, int Width, int Height) Halve(ReadOnlySpan<Color32> pixels, int width, int height)
    {
        // An odd size loses its last row or column: 5 becomes 2. A size of 1 stays 1, and the
        // Math.Min calls below then take the same pixel twice.
        var (halfWidth, halfHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        var half = new Color32[halfWidth * halfHeight];
        for (var y = 0; y < halfHeight; y++)
        {
            var lower = pixels.Slice(2 * y * width, width);
            var upper = pixels.Slice(Math.Min(2 * y + 1, height - 1) * width, width);
            for (var x = 0; x < halfWidth; x++)
            {
                var (left, right) = (2 * x, Math.Min(2 * x + 1, width - 1));
                half[y * halfWidth + x] = Mean(lower[left], lower[right], upper[left], upper[right]);
            }
        }

        return (half, halfWidth, halfHeight);
    }

    private static Color32 Mean(Color32 a, Color32 b, Color32 c, Color32 d)
    {
        int weight = a.A + b.A + c.A + d.A;
        if (weight == 0)
        {
            return new Color32(
                (byte)(a.R + b.R + c.R + d.R + 2 >> 2), (byte)(a.G + b.G + c.G + d.G + 2 >> 2), (byte)(a.B + b.B + c.B + d.B + 2 >> 2), 0);
        }

        // Half the divisor is added to round to the nearest number. One opaque red pixel among
        // three clear ones has weight 255: red stays 255, while alpha becomes 257 >> 2 = 64.
        var rounding = weight / 2;
        return new Color32(
            (byte)((a.R * a.A + b.R * b.A + c.R * c.A + d.R * d.A + rounding) / weight),
            (byte)((a.G * a.A + b.G * b.A + c.G * c.A + d.G * d.A + rounding) / weight),
            (byte)((a.B * a.A + b.B * b.A + c.B * c.A + d.B * d.A + rounding) / weight),
            (byte)(weight + 2 >> 2));
    }
}
