using System.Numerics;
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

/// <summary>What the loading screen shows: the valley in the evening.</summary>
public static class LandscapePicture
{
    public static ContentFile File(PictureBook book) => new("Images/ProgressbarPicture.png", () =>
        new Painter(new Valley(name => Tints.Apply(name, book[name])), Mood.Evening)
            .Paint(1280, 720, new Vector3(31, 19.5f, 4), new Vector3(0.33f, -0.2f, 1), 0.95f).ToPng());
}
