namespace Voxmoor.Desktop.Tour;

// What is shown on the tour, in order. Each new feature adds its station: play until it's on the screen; the picture follows.
internal sealed partial class GameTour
{
    private static readonly (string Name, Action<Robot> Play)[] Stations =
    [
        ("Main menu", MainMenu),
    ];

    private static void MainMenu(Robot robot)
    {
        robot.Until(() => robot.Sees("MainMenuView"), "the main menu");
        robot.Wait(1);
    }
}
