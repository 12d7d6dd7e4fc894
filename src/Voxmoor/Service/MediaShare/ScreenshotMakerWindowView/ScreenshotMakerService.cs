/*
 * Matches each finished picture with the path given when it was asked for, through a queue. With a
 * path the picture is written and destroyed here; without one it goes to the listeners.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;

namespace Voxmoor.Service.MediaShare.ScreenshotMakerWindowView;

public class ScreenshotMakerService : TestableComponent, IScreenshotMakerService
{
    [Specify(CreateIfMissing = true)] private readonly ScreenshotMaker _screenshotMaker = null!;

    /// <summary>Pictures arrive in the order in which they were asked for.</summary>
    private readonly Queue<string?> _paths = new();

    public ScreenshotMakerService(TestableSceneObject obj)
        : base(obj) => ScreenshotMaker.ScreenshotTaken += Deliver;

    public event Action<Texture2D>? ScreenshotTaken;

    public virtual void TakeScreenshot(string? path)
    {
        _paths.Enqueue(path);
        _screenshotMaker.TakeScreenshot();
    }

    protected override void OnDestroy()
    {
        // The event is static and would keep this object alive and called after its end.
        ScreenshotMaker.ScreenshotTaken -= Deliver;
        base.OnDestroy();
    }

    private void Deliver(Texture2D picture)
    {
        // A picture that nobody queued here goes to the listeners as well.
        if (!_paths.TryDequeue(out var path) || path == null)
        {
            ScreenshotTaken?.Invoke(picture);
            return;
        }

        try
        {
            // A bare name such as "shot.png" has an empty folder part, for which CreateDirectory
            // would throw.
            if (System.IO.Path.GetDirectoryName(path) is { Length: > 0 } folder)
                Directory.CreateDirectory(folder);
            File.WriteAllBytes(path, picture.EncodePng());
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            // A picture that can't be kept is no reason to disturb the game.
            Log.Warn($"The screenshot could not be written to {path}: {e.Message}");
        }
        finally
        {
            picture.Destroy();
        }
    }
}
