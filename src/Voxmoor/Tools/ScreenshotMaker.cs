using System.Collections;
using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Tools;

/// <summary>Takes pictures of the whole screen, at a quarter of its width and height.</summary>
public sealed class ScreenshotMaker : Component
{
    private const int Reduction = 4;

    /// <summary>Raised for every picture of every maker.</summary>
    public static event Action<Texture2D>? ScreenshotTaken;

    /// <summary>The picture shows this frame once it's drawn to its end.</summary>
    public void TakeScreenshot() => StartRoutine(Capture());

    private static IEnumerator Capture()
    {
        yield return Wait.EndOfFrame;
        var picture = Screen.Capture();
        TextureScale.Bilinear(picture, Screen.Width / Reduction, Screen.Height / Reduction);
        ScreenshotTaken?.Invoke(picture);
    }
}
