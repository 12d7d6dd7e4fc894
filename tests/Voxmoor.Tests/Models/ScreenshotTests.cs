/*
 * Requests one screenshot with a path and one without, and lets a single engine step serve both.
 * The first must end up as a file, the second must arrive through the ScreenshotTaken event.
 */
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Service.MediaShare.ScreenshotMakerWindowView;
using Xunit;

namespace Voxmoor.Tests.Models;

public sealed class ScreenshotTests
{
    [Fact]
    public void APictureWithAPathBecomesAFileAndOneWithoutIsHandedOn()
    {
        var folder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        // Neither the random folder nor "new" exists yet, so the service has to create the
        // directories itself.
        var file = Path.Combine(folder, "new", "picture.png");
        var service = new ScreenshotMakerService(new EngineSceneObject(new SceneObject("Screenshots")));
        var handed = new List<Texture2D>();
        service.ScreenshotTaken += handed.Add;
        try
        {
            service.TakeScreenshot(file);
            service.TakeScreenshot(null);
            GameLoop.Step();
            // Only the request without a path raises the event. The picture has a quarter of the
            // screen's width and height.
            var picture = Assert.Single(handed);
            Assert.Equal((Screen.Width / 4, Screen.Height / 4), (picture.Width, picture.Height));
            Assert.True(File.Exists(file));
        }
        finally
        {
            // If the test failed early the folder may not exist, and deleting it would then throw
            // and hide the real failure.
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
        }
    }
}
