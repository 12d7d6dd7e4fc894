using GameEngine.Graphics;

namespace Voxmoor.Service.MediaShare.ScreenshotMakerWindowView;

public interface IScreenshotMakerService
{
    /// <summary>A picture that was asked for without a path. It belongs to the listeners.</summary>
    event Action<Texture2D>? ScreenshotTaken;

    /// <summary>Writes the picture to a PNG file, or hands it to the listeners when there's no path.</summary>
    void TakeScreenshot(string? path);
}
