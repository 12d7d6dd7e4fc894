/*
 * Converts between PNG files and arrays of pixels by way of SkiaSharp. Both directions pin a
 * managed array so that the native code can work on it directly, and both turn the rows over in
 * place: decoding after the pixels are read, encoding before they are written.
 */
using System.Runtime.InteropServices;
using GameEngine.Maths;
using SkiaSharp;

namespace GameEngine.Graphics;

/// <summary>Reads and writes PNG. The one place where pictures are turned upside down: files begin at the top row, textures at the bottom one.</summary>
internal static class PngCodec
{
    /// <returns>The pixels, not premultiplied; null when the bytes are no whole picture, or one with a longer side.</returns>
    public static Color32[]? Decode(ReadOnlySpan<byte> file, int longestSide, out int width, out int height)
    {
        // Both sizes stay 0 on each path that returns null.
        width = height = 0;
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        // The size comes from the header, so a picture that is too large is turned down before its
        // pixels are allocated.
        if (codec == null || codec.Info.Width > longestSide || codec.Info.Height > longestSide)
            return null;
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var pixels = new Color32[info.Width * info.Height];
        var handle = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        try
        {
            // A file that is cut short gives a result other than Success, and its partly filled
            // pixels are dropped.
            if (codec.GetPixels(info, handle.AddrOfPinnedObject()) != SKCodecResult.Success)
                return null;
        }
        finally
        {
            handle.Free();
        }

        (width, height) = (info.Width, info.Height);
        FlipRows(pixels, width, height);
        return pixels;
    }

    public static byte[] Encode(ReadOnlySpan<Color32> pixels, int width, int height)
    {
        // The flip works in place, so it needs a copy; the caller's pixels stay as they are.
        var flipped = pixels.ToArray();
        FlipRows(flipped, width, height);
        var info = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var handle = GCHandle.Alloc(flipped, GCHandleType.Pinned);
        try
        {
            using var pixmap = new SKPixmap(info, handle.AddrOfPinnedObject());
            using var data = pixmap.Encode(SKPngEncoderOptions.Default) ?? throw new InvalidOperationException("The picture can't be written.");
            return data.ToArray();
        }
        finally
        {
            handle.Free();
        }
    }

    private static void FlipRows(Span<Color32> pixels, int width, int height)
    {
        var row = new Color32[width];
        // Swaps pairs from the outside in. With 5 rows, 0 trades with 4 and 1 with 3, while row 2
        // stays.
        for (var y = 0; y < height / 2; y++)
        {
            var upper = pixels.Slice(y * width, width);
            var lower = pixels.Slice((height - 1 - y) * width, width);
            upper.CopyTo(row);
            lower.CopyTo(upper);
            row.CopyTo(lower);
        }
    }
}
