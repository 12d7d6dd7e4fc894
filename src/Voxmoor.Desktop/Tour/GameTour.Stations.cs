/*
 * Lists the stops of the tour, each a name and the moves that lead to it, which the Robot carries
 * out with queued mouse and keyboard input. The stations form one chain: each begins on the screen
 * where the one before ended, so moving, adding or dropping one must leave the next its starting
 * point. The helpers wait until a named object shows or the map is there, then a little longer. A
 * condition that doesn't come true within 60 seconds throws a TimeoutException.
 */
using GameEngine.Input;
using Voxmoor.Service;

namespace Voxmoor.Desktop.Tour;

// What is shown on the tour, in order. Each new feature adds its station: play until it's on the screen; the picture follows.
internal sealed partial class GameTour
{
    private static readonly (string Name, Action<Robot> Play)[] Stations =
    [
        ("Main menu", MainMenu),
        ("The options", static robot => Visit(robot, "OptionsButton", "OptionsView")),
        ("Graphics and sound", static robot =>
        {
            robot.Click("Groups/Buttons/GraphicsAndSound");
            robot.Wait(0.3);
        }),
        ("Players' maps", static robot =>
        {
            // Leaves the options, which the two stations before this one used.
            robot.Press(Key.Escape);
            EnterPlayersMaps(robot);
        }),
        ("A new map", static robot =>
        {
            robot.Click("Tabs/OwnMaps");
            robot.Click("OwnMaps/ActionButton");
            robot.Wait(0.5);
        }),
        ("Back in the menu", static robot =>
        {
            robot.Press(Key.Escape);
            robot.Wait(0.3);
            robot.Press(Key.Escape);
            robot.Until(() => !robot.Sees("OwnedRoomsView/SafeArea"), "the way back");
            robot.Wait(0.5);
        }),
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
        // Needed after the click on the terms; returns at once when the menu was there from the
        // start.
        robot.Until(() => robot.Sees("MainMenuView"), "the main menu");
        robot.Wait(1.5);
    }

    private static void Visit(Robot robot, string button, string window)
    {
        robot.Click(button);
        robot.Until(() => robot.Sees(window), window);
        robot.Wait(0.5);
    }

    /// <summary>The card is too far to the side for a click.</summary>
    private static void EnterPlayersMaps(Robot robot)
    {
        // Must match how far the card lies from the one selected at first. With 2, Right is
        // pressed twice and then Enter, each after 0.7 s.
        const int steps = 2;
        for (var i = 0; i < steps; i++)
        {
            robot.Wait(0.7);
            robot.Press(Key.Right);
        }

        robot.Wait(0.7);
        robot.Press(Key.Enter);
        robot.Until(() => robot.Sees("OwnedRoomsView/SafeArea"), "players' maps");
        robot.Wait(1);
    }

    /// <param name="card">The place of the mode in the menu.</param>
    private static void Enter(Robot robot, int card)
    {
        // The number is the object's name: 1 clicks the object "1" whose parents are Container and
        // List.
        robot.Click($"List/Container/{card}");
        // Both must hold: a map context alone doesn't count while the progress bar is still shown.
        robot.Until(() => SharedMapContext.Instance is not null && !robot.Sees("ProgressBarView"), "the map");
        robot.Wait(3);
    }
}
