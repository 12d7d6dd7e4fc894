/*
 * Draws named pictures into a grid on a blue-grey ground and returns the sheet as PNG bytes. Make
 * takes tiles, enlarges them and repeats them side by side when there are few, which shows whether
 * their edges join; Pictures takes encoded images and fits each into a box of fixed size. Both
 * fill the grid row by row in the order of the list, which needs at least one entry, as the row
 * count is divided by the column count.
 */
using SkiaSharp;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Atlases;

/// <summary>
/// A sheet to judge drawings by: each one repeated and enlarged, with its name. Tinted ones are shown in a tint.
/// </summary>
public static class ContactSheet
{
    public static byte[] Make(IReadOnlyList<(string Name, Tile Tile)> tiles)
    {
        // Up to 24 tiles are shown 3 × 3 times at zoom 4, in at most four columns; from 25 on,
        // once each at zoom 6 in eight columns.
        int columns = Math.Min(tiles.Count, tiles.Count > 24 ? 8 : 4), repeat = tiles.Count > 24 ? 1 : 3, zoom = tiles.Count > 24 ? 6 : 4;
        // Adding columns - 1 rounds up: 10 tiles in 4 columns give 13 / 4 = 3 rows.
        int cell = Tile.Size * repeat * zoom, rows = (tiles.Count + columns - 1) / columns;
        using var bitmap = new SKBitmap(columns * (cell + 8), rows * (cell + 20));
        using var canvas = new SKCanvas(bitmap);
        using var font = new SKFont(SKTypeface.Default, 12);
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.Clear(new SKColor(88, 110, 140));
        for (int i = 0; i < tiles.Count; i++)
        {
            (string name, Tile tile) = tiles[i];
            int left = i % columns * (cell + 8), top = i / columns * (cell + 20);
            canvas.DrawText(name, left, top + 13, SKTextAlign.Left, font, white);
            using SKBitmap one = tile.ToBitmap();
            using SKImage image = SKImage.FromBitmap(one);
            // Larger ones are made smaller, smaller ones stay so.
            float scale = zoom * MathF.Min(1, Tile.Size / (float)Math.Max(tile.Width, tile.Height));
            for (int y = 0; y < repeat; y++)
            {
                for (int x = 0; x < repeat; x++)
                {
                    // The step is always a full Tile.Size, whatever the tile's own size. One twice
                    // as high as Tile.Size gets half the zoom and so fills the height of its step.
                    // Nearest keeps the enlarged pixels sharp.
                    canvas.DrawImage(image, SKRect.Create(left + x * Tile.Size * zoom, top + 18 + y * Tile.Size * zoom,
                        tile.Width * scale, tile.Height * scale), new SKSamplingOptions(SKFilterMode.Nearest));
                }
            }
        }
        using SKData data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>Finished pictures of any size, side by side.</summary>
    public static byte[] Pictures(IReadOnlyList<(string Name, byte[] Png)> pictures)
    {
        const int wide = 260, high = 240;
        int columns = Math.Min(6, pictures.Count), rows = (pictures.Count + columns - 1) / columns;
        using var bitmap = new SKBitmap(columns * wide, rows * high);
        using var canvas = new SKCanvas(bitmap);
        using var font = new SKFont(SKTypeface.Default, 12);
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.Clear(new SKColor(88, 110, 140));
        for (int i = 0; i < pictures.Count; i++)
        {
            int left = i % columns * wide, top = i / columns * high;
            canvas.DrawText(pictures[i].Name, left + 4, top + 13, SKTextAlign.Left, font, white);
            using SKImage image = SKImage.FromEncodedData(pictures[i].Png);
            // The smaller factor wins, so the whole picture fits: 640 × 480 gives min(252 / 640,
            // 218 / 480) = 0.39 and is drawn 252 × 189. Small pictures are enlarged in the same
            // way.
            float scale = MathF.Min((wide - 8f) / image.Width, (high - 22f) / image.Height);
            canvas.DrawImage(image, SKRect.Create(left + 4, top + 18, image.Width * scale, image.Height * scale),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        using SKData data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
