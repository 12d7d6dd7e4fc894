using SkiaSharp;

namespace Voxmoor.Content.Drawing;

/// <summary>
/// A small picture to draw on, 32 × 32 unless said otherwise; the origin is the top left corner.
/// Block tiles wrap: what leaves one edge comes in at the other. Sprites clip.
/// </summary>
public sealed class Tile(int width = Tile.Size, int height = Tile.Size, bool wraps = true)
{
    public const int Size = 32;

    private readonly Rgba[] _pixels = new Rgba[width * height];

    public int Width => width;

    public int Height => height;

    public ReadOnlySpan<Rgba> Pixels => _pixels;

    public static Tile Sprite(int width = Size, int height = Size) => new(width, height, false);

    public Rgba this[int x, int y]
    {
        get => Place(ref x, ref y) ? _pixels[y * width + x] : Rgba.Clear;
        set
        {
            if (Place(ref x, ref y))
                _pixels[y * width + x] = value;
        }
    }

    public Tile Copy(bool? newWraps = null)
    {
        var copy = new Tile(width, height, newWraps ?? wraps);
        _pixels.CopyTo(copy._pixels, 0);
        return copy;
    }

    public Tile Fill(Rgba color) => Each((_, _, _) => color);

    /// <summary>Replaces every pixel by what the function makes of it.</summary>
    public Tile Each(Func<int, int, Rgba, Rgba> change)
    {
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
                _pixels[y * width + x] = change(x, y, _pixels[y * width + x]);
        }

        return this;
    }

    public Tile Map(Func<Rgba, Rgba> change) => Each((_, _, c) => c.A == 0 ? c : change(c));

    public Tile Rect(int x, int y, int w, int h, Rgba color)
    {
        for (int j = 0; j < h; j++)
        {
            for (int i = 0; i < w; i++)
                this[x + i, y + j] = color;
        }

        return this;
    }

    public Tile Line(float x0, float y0, float x1, float y1, Rgba color)
    {
        int steps = (int)MathF.Ceiling(MathF.Max(MathF.Abs(x1 - x0), MathF.Abs(y1 - y0)));
        for (int i = 0; i <= steps; i++)
        {
            float t = steps == 0 ? 0 : i / (float)steps;
            this[(int)MathF.Floor(x0 + (x1 - x0) * t + 0.5f), (int)MathF.Floor(y0 + (y1 - y0) * t + 0.5f)] = color;
        }
        return this;
    }

    /// <summary>Lays another picture over this one; its clear pixels leave what is there.</summary>
    public Tile Over(Tile other, int x = 0, int y = 0, bool flipX = false)
    {
        for (int j = 0; j < other.Height; j++)
        {
            for (int i = 0; i < other.Width; i++)
            {
                Rgba c = other[flipX ? other.Width - 1 - i : i, j];
                if (c.A != 0)
                    this[x + i, y + j] = c;
            }
        }

        return this;
    }

    /// <summary>
    /// Draws rows of characters: digits are tones of the ramp, letters come from the second ramp
    /// (a is its darkest), everything else leaves what is there.
    /// </summary>
    public Tile Stamp(int x, int y, Ramp ramp, string art, Ramp? letters = null)
    {
        string[] rows = art.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        for (int j = 0; j < rows.Length; j++)
        {
            for (int i = 0; i < rows[j].Length; i++)
            {
                char c = rows[j][i];
                if (char.IsAsciiDigit(c))
                    this[x + i, y + j] = ramp[c - '0'];
                else if (c is >= 'a' and <= 'g' && letters is not null)
                    this[x + i, y + j] = letters[c - 'a'];
                else if (c == '_')
                    this[x + i, y + j] = Rgba.Clear;
            }
        }

        return this;
    }

    public Tile FlipX()
    {
        Tile old = Copy();
        return Each((x, y, _) => old[width - 1 - x, y]);
    }

    /// <summary>Turns a square picture by 90° clockwise.</summary>
    public Tile Turn()
    {
        Tile old = Copy();
        return Each((x, y, _) => old[y, width - 1 - x]);
    }

    public byte[] ToPng()
    {
        using SKBitmap bitmap = ToBitmap();
        using SKPixmap pixmap = bitmap.PeekPixels();
        using SKData data = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.AllFilters, 6))!;
        return data.ToArray();
    }

    public unsafe SKBitmap ToBitmap()
    {
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        fixed (Rgba* pixels = _pixels)
            Buffer.MemoryCopy(pixels, (void*)bitmap.GetPixels(), bitmap.ByteCount, _pixels.Length * sizeof(Rgba));
        return bitmap;
    }

    private bool Place(ref int x, ref int y)
    {
        if ((uint)x < (uint)width && (uint)y < (uint)height)
            return true;
        if (!wraps)
            return false;
        x = ((x % width) + width) % width;
        y = ((y % height) + height) % height;
        return true;
    }
}
