using System.Numerics;
using GameEngine.Maths;
using GameEngine.Resources;

namespace GameEngine.Graphics;

/// <summary>
/// A picture of 8-bit colours that stays readable in memory. Row 0 is the bottom row. Changes show after
/// <see cref="Apply"/>.
/// </summary>
public sealed class Texture2D : Texture
{
    /// <summary>Of a picture that is read. Its file can name any size, and room is made for all of it.</summary>
    public const int LongestSide = 4096;

    private static Texture2D? _white;
    private Color32[] _pixels;
    private bool _changed = true;

    static Texture2D() => ResourceLibrary.Register(
        [".png"],
        static (_, file) => FromPng(File.ReadAllBytes(file), mipMaps: true)
            ?? throw new InvalidDataException($"No picture of at most {LongestSide} x {LongestSide} pixels"),
        isFreedWhenUnused: true);

    /// <param name="mipMaps">Also keep halved copies for distant drawing.</param>
    public Texture2D(int width, int height, bool mipMaps = false)
    {
        Width = width;
        Height = height;
        _pixels = new Color32[width * height];
        MipMaps = mipMaps;
    }

    /// <summary>One white pixel: for materials without a picture.</summary>
    public static Texture2D White
    {
        get
        {
            if (_white is { IsAlive: true })
                return _white;
            _white = new Texture2D(1, 1) { Name = "White" };
            _white.Fill(Color32.White);
            return _white;
        }
    }

    public bool MipMaps { get; }

    /// <summary>All pixels, row by row from the bottom. Writable; call <see cref="Apply"/> after.</summary>
    public Span<Color32> Pixels => _pixels;

    internal override bool HasMipMaps => MipMaps;

    /// <summary>Reads a PNG file's bytes; null when they are no picture, or too large a one.</summary>
    public static Texture2D? FromPng(ReadOnlySpan<byte> file, bool mipMaps = false, int longestSide = LongestSide)
    {
        if (PngCodec.Decode(file, longestSide, out var width, out var height) is not { } pixels)
            return null;
        return new Texture2D(0, 0, mipMaps) { Width = width, Height = height, _pixels = pixels };
    }

    /// <summary>Replaces this picture, size included; false (and no change) when the bytes are no picture, or too large a one.</summary>
    public bool LoadPng(ReadOnlySpan<byte> file)
    {
        if (PngCodec.Decode(file, LongestSide, out var width, out var height) is not { } pixels)
            return false;
        (Width, Height, _pixels) = (width, height, pixels);
        Apply();
        return true;
    }

    public byte[] EncodePng() => PngCodec.Encode(_pixels, Width, Height);

    public Color32 GetPixel(int x, int y) => _pixels[y * Width + x];

    public void SetPixel(int x, int y, Color32 color) => _pixels[y * Width + x] = color;

    public void SetPixels(ReadOnlySpan<Color32> pixels) => pixels.CopyTo(_pixels);

    /// <summary>A cut-out, bottom row first.</summary>
    public Color32[] GetPixels(int x, int y, int width, int height)
    {
        var part = new Color32[width * height];
        for (var row = 0; row < height; row++)
            _pixels.AsSpan((y + row) * Width + x, width).CopyTo(part.AsSpan(row * width));
        return part;
    }

    public void Fill(Color32 color)
    {
        _pixels.AsSpan().Fill(color);
        Apply();
    }

    /// <summary>Makes the changed pixels visible at the next drawing.</summary>
    public void Apply()
    {
        _changed = true;
        MarkChanged();
    }

    /// <summary>Changes the size; the pixels become transparent.</summary>
    public void Resize(int width, int height)
    {
        (Width, Height, _pixels) = (width, height, new Color32[width * height]);
        Apply();
    }

    public Texture2D Copy()
    {
        var copy = new Texture2D(0, 0, MipMaps) { Name = Name, Width = Width, Height = Height, Wrap = Wrap, Filter = Filter };
        copy._pixels = (Color32[])_pixels.Clone();
        return copy;
    }

    /// <summary>The colour between the four nearest texel centres of a point in 0..1.</summary>
    public Color Sample(float u, float v)
    {
        var (x, y) = (u * Width - 0.5f, v * Height - 0.5f);
        var (x0, y0) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (fx, fy) = (x - x0, y - y0);
        var bottom = Vector4.Lerp(At(x0, y0), At(x0 + 1, y0), fx);
        var top = Vector4.Lerp(At(x0, y0 + 1), At(x0 + 1, y0 + 1), fx);
        return Color.FromVector4(Vector4.Lerp(bottom, top, fy));
    }

    /// <summary>The picture at half size, every pixel the mean of four.</summary>
    public Texture2D Halved()
    {
        var result = new Texture2D(Math.Max(1, Width / 2), Math.Max(1, Height / 2)) { Name = Name, Wrap = Wrap, Filter = Filter };
        for (var y = 0; y < result.Height; y++)
        {
            for (var x = 0; x < result.Width; x++)
            {
                result._pixels[y * result.Width + x] = (Color32)Color.FromVector4(
                    (At(2 * x, 2 * y) + At(2 * x + 1, 2 * y) + At(2 * x, 2 * y + 1) + At(2 * x + 1, 2 * y + 1)) / 4);
            }
        }

        return result;
    }

    internal override void Prepare(Gl.Device device)
    {
        if (_changed || Handle == 0 || DeviceStamp != device.Stamp)
            device.UploadTexture(this, _pixels);
        _changed = false;
    }

    private Vector4 At(int x, int y)
    {
        (x, y) = Wrap == TextureWrap.Repeat
            ? ((x % Width + Width) % Width, (y % Height + Height) % Height)
            : (Math.Clamp(x, 0, Width - 1), Math.Clamp(y, 0, Height - 1));
        return ((Color)_pixels[y * Width + x]).ToVector4();
    }
}
