using GameEngine.Graphics;

namespace Voxmoor.Service.MediaShare;

public interface IMediaShareService
{
    event Action<Texture2D>? ScreenshotTaken;

    /// <summary>Sounds like a camera and announces the picture a moment later.</summary>
    void TakeScreenshot();
}
