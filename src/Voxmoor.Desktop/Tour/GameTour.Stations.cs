using GameEngine.Input;
using Voxmoor.Service;

namespace Voxmoor.Desktop.Tour;

// What is shown on the tour, in order. Each new feature adds its station: play until it's on the screen; the picture follows.
internal sealed partial class GameTour
{
    private static readonly (string Name, Action<Robot> Play)[] Stations =
    [
        ("Main menu", MainMenu),
        ("Arrival", static robot => Enter(robot, 1)),
        ("A look around", static robot => robot.Look(600, 60)),
        ("A walk", static robot => robot.Hold(3, Key.W)),
        ("The inventory", static robot =>
        {
            robot.Press(Key.E);
            robot.Wait(1);
        }),
        ("Back on the map", static robot =>
        {
            robot.Press(Key.Escape);
            robot.Wait(0.5);
        }),
    ];

    private static void MainMenu(Robot robot)
    {
        // A new player is asked first.
        robot.Until(() => robot.Sees("MainMenuView") || robot.Sees("TermsOfServiceWindow"), "the main menu");
        if (robot.Sees("TermsOfServiceWindow"))
            robot.Click("TermsOfServiceWindow/PositiveButton");
        robot.Until(() => robot.Sees("MainMenuView"), "the main menu");
        robot.Wait(1.5);
    }

    /// <param name="card">The place of the mode in the menu.</param>
    private static void Enter(Robot robot, int card)
    {
        robot.Click($"List/Container/{card}");
        robot.Until(() => SharedMapContext.Instance is not null && !robot.Sees("ProgressBarView"), "the map");
        robot.Wait(3);
    }
}
