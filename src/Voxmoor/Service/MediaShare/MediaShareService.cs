/*
 * Plays the shutter sound, asks for a picture without a path and passes on only as many pictures
 * as were asked for here.
 */
using GameEngine.Graphics;
using Voxmoor.Enums.Audio;
using Voxmoor.Service.MediaShare.ScreenshotMakerWindowView;
using Voxmoor.Signals.Sound;

namespace Voxmoor.Service.MediaShare;

public class MediaShareService : BaseService, IMediaShareService
{
    private readonly IScreenshotMakerService _screenshotShareService;
    private int _awaited;

    public MediaShareService(IScreenshotMakerService screenshotShareService)
    {
        _screenshotShareService = screenshotShareService;
        _screenshotShareService.ScreenshotTaken += Announce;
    }

    public event Action<Texture2D>? ScreenshotTaken;

    public virtual void TakeScreenshot()
    {
        Publish(new PlayGuiAudioSignal(GuiAudioType.PhotoShoot));
        // Counted before the request, so that a picture delivered at once isn't dropped.
        _awaited++;
        _screenshotShareService.TakeScreenshot(null);
    }

    private void Announce(Texture2D picture)
    {
        // Pictures without a path that others asked for arrive here too and are ignored.
        if (_awaited == 0)
            return;
        _awaited--;
        ScreenshotTaken?.Invoke(picture);
    }
}
