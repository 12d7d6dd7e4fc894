using System.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Maths;
using Voxmoor.LocalServer;

namespace Tour;

/// <summary>
/// The game plays by itself and leaves a picture of each station in a folder. A station that isn't reached, or shows nothing,
/// ends the tour as a failure.
/// </summary>
internal sealed partial class GameTour(Action runFrame, string folder, LocalGameServer server)
{
    private readonly Robot _robot = new(runFrame);
    private Surroundings? _around;
    private int _pictures;

    public int Run()
    {
        Directory.CreateDirectory(folder);
        var clock = Stopwatch.StartNew();
        foreach (var (name, play) in Stations)
        {
            try
            {
                play();
                var picture = TakePicture(name);
                Console.WriteLine($"{clock.Elapsed.TotalSeconds,6:0.0} s  {name}");
                if (!IsBlank(picture))
                    continue;
                Console.Error.WriteLine($"The picture of \"{name}\" is blank");
            }
            catch (RobotException e)
            {
                Console.Error.WriteLine($"The tour ends at \"{name}\": {e.Message}");
                TakePicture($"{name} (missed)");
            }

            return 1;
        }

        return 0;
    }

    private Texture2D TakePicture(string name)
    {
        var picture = Screen.Capture();
        File.WriteAllBytes(Path.Combine(folder, $"{++_pictures:00} {name}.png"), picture.EncodePng());
        return picture;
    }

    // A few hundred samples are enough to tell a scene from one colour.
    private static bool IsBlank(Texture2D picture)
    {
        var colors = new HashSet<Color32>();
        for (var y = 0; y < 20; y++)
        {
            for (var x = 0; x < 20; x++)
                colors.Add(picture.Pixels[y * picture.Height / 20 * picture.Width + x * picture.Width / 20]);
        }

        return colors.Count < 8;
    }
}
