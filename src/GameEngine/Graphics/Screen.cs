using System.Numerics;
using GameEngine.Diagnostics;

namespace GameEngine.Graphics;

/// <summary>The drawn area in pixels. The window keeps it up to date; without one it has a fixed size.</summary>
public static class Screen
{
    /// <summary>Raised on the main thread after the size changed.</summary>
    public static event Action? Resized;

    public static int Width { get; private set; } = 1280;

    public static int Height { get; private set; } = 720;

    public static Vector2 Size => new(Width, Height);

    /// <summary>Pixels for each unit of the system's own coordinates; 2 on many small sharp displays.</summary>
    public static float PixelDensity { get; private set; } = 1;

    /// <summary>For the window, and for tests of layouts.</summary>
    public static void SetSize(int width, int height, float pixelDensity = 1)
    {
        if (width <= 0 || height <= 0 || (width == Width && height == Height && pixelDensity == PixelDensity))
            return;
        (Width, Height, PixelDensity) = (width, height, pixelDensity);
        if (Resized is not { } handlers)
            return;
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
            Guard.Run(handler);
    }

    /// <summary>The picture of the last drawn frame; transparent when nothing can be drawn here.</summary>
    public static Texture2D Capture()
    {
        var picture = new Texture2D(Width, Height) { Name = "Screen" };
        if (Gl.Device.Current is not { } device)
            return picture;
        device.ReadPixels(null, picture.Pixels, Width, Height);
        foreach (ref var pixel in picture.Pixels)
            pixel = pixel with { A = 255 };
        return picture;
    }

    public static void Reset()
    {
        Resized = null;
        (Width, Height, PixelDensity) = (1280, 720, 1);
    }
}
