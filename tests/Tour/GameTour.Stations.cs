/*
 * Drives the robot through the game, one station after the other, from the main menu through a
 * creative and a survival map and back. Each station starts from the screen, position and camera
 * that the one before left, so a change of order or a skipped step affects those that follow. A
 * station's method returns when there is something to photograph and throws a RobotException when
 * a check fails, which ends the tour. Around belongs to one map: it is built on first use and
 * dropped by Leave.
 */
using System.Diagnostics;
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Input;
using Voxmoor.Enums;
using Voxmoor.Service;
using Voxmoor.Tools.Map;

namespace Tour;

// What is shown on the tour, in order. Each new feature adds its station: play until it's on the screen; the picture follows.
internal sealed partial class GameTour
{
    /// <summary>
    /// The modes are indexes of cards in the menu's list; Enter puts them into the path that it
    /// clicks.
    /// </summary>
    private const int Survival = 0;
    private const int Creative = 1;
    private const int Dusk = 12300;
    private const int Noon = 6000;

    private (string Name, Action Play)[] Stations =>
    [
        ("Main menu", MainMenu),
        ("The options", () => Visit("OptionsButton", "OptionsView")),
        ("Graphics and sound", () =>
        {
            _robot.Click("Groups/Buttons/GraphicsAndSound");
            _robot.Wait(0.3);
        }),
        ("Players' maps", () =>
        {
            _robot.Press(Key.Escape);
            EnterPlayersMaps();
        }),
        ("A new map", () =>
        {
            _robot.Click("Tabs/OwnMaps");
            _robot.Click("OwnMaps/ActionButton");
            _robot.Wait(0.5);
        }),
        ("Back in the menu", () =>
        {
            _robot.Press(Key.Escape);
            _robot.Wait(0.3);
            _robot.Press(Key.Escape);
            _robot.Until(() => !_robot.Sees("OwnedRoomsView/SafeArea"), "the way back");
            _robot.Wait(0.5);
        }),
        ("Arrival", () => Enter(Creative)),
        ("A look around", LookAround),
        ("A walk", Walk),
        ("Out of the spawn zone", LeaveSpawnZone),
        ("Digging", Dig),
        ("Building", Build),
        ("From behind", FromBehind),
        ("Flying", Fly),
        ("Dusk", WatchTheSunset),
        ("The inventory", OpenInventory),
        ("The game menu", OpenMenu),
        ("The main menu again", Leave),
        ("Survival", () => Enter(Survival)),
        ("An animal", FindAnimal),
        ("Home", () =>
        {
            // Leave clicks the quit button, so the game menu has to be open first.
            OpenMenu();
            Leave();
        }),
    ];

    private Surroundings Around => _around ??= new Surroundings(_robot);

    private void MainMenu()
    {
        // A new player is asked first.
        _robot.Until(() => _robot.Sees("MainMenuView") || _robot.Sees("TermsOfServiceWindow"), "the main menu");
        if (_robot.Sees("TermsOfServiceWindow"))
            _robot.Click("TermsOfServiceWindow/PositiveButton");
        // Passes at once if no terms were shown; otherwise it waits until accepting them has led
        // to the menu.
        _robot.Until(() => _robot.Sees("MainMenuView"), "the main menu");
        _robot.Wait(1);
    }

    private void Visit(string button, string window)
    {
        _robot.Click(button);
        _robot.Until(() => _robot.Sees(window), window);
        _robot.Wait(0.5);
    }

    /// <summary>The card is too far to the side for a click.</summary>
    private void EnterPlayersMaps()
    {
        for (var i = 0; i < 2; i++)
        {
            // The pause stands before each key, so the menu has come to rest from the last move
            // when the next key arrives. Two steps to the right select the card, and Enter opens
            // it.
            _robot.Wait(0.7);
            _robot.Press(Key.Right);
        }

        _robot.Wait(0.7);
        _robot.Press(Key.Enter);
        _robot.Until(() => _robot.Sees("OwnedRoomsView/SafeArea"), "players' maps");
        _robot.Wait(1);
    }

    /// <param name="card">The place of the mode in the menu.</param>
    private void Enter(int card)
    {
        // Back to the first cards, wherever the menu stands.
        for (var i = 0; i < 2; i++)
        {
            _robot.Press(Key.Left);
            _robot.Wait(0.7);
        }

        _robot.Click($"List/Container/{card}");
        // Both conditions count: the map context can exist while the progress bar still covers the
        // picture.
        _robot.Until(() => SharedMapContext.Instance is not null && !_robot.Sees("ProgressBarView"), "the map");
        _robot.Until(() => Around.Player.IsGrounded, "ground below the feet", 10);
        _robot.Wait(2);
    }

    private void LookAround()
    {
        var yaw = Around.Player.Rotation.Y;
        Around.Aim(yaw + 120, 5);
        // The remainder folds the difference into -180 to 180, so passing the full circle does no
        // harm. From a yaw of 300 the aim is 420; a reading of 60 gives 60 - 300 - 120 = -360,
        // which folds to 0 and passes.
        _robot.Until(() => MathF.Abs(MathF.IEEERemainder(Around.Player.Rotation.Y - yaw - 120, 360)) < 5, "the turn", 5);
    }

    private void Walk()
    {
        var start = Around.Player.Position;
        _robot.Hold(1.5, Key.W);
        if (Vector3.Distance(Around.Player.Position, start) < 1)
            throw new RobotException("Nobody moved");
    }

    /// <summary>The first try at digging is refused with the offer of a free chunk.</summary>
    private void LeaveSpawnZone()
    {
        // Outside the spawn zone there is no offer to click, and waiting for its text would end
        // the tour.
        if (!IsInSpawnZone())
            return;
        Around.Aim(Around.Player.Rotation.Y, 60);
        _robot.Hold(0.2, MouseButton.Left);
        _robot.ClickText(LangResources.Common.TeleportToFreeChunk);
        // The chunk alone isn't enough: the player must also have landed and the mouse be locked
        // again, since the next stations aim and dig from here.
        _robot.Until(() => !IsInSpawnZone() && Around.Player.IsGrounded && Mouse.Locked, "a free chunk");
        _robot.Wait(2);

        bool IsInSpawnZone() => Around.Map.GetChunk(Around.Player.ChunkPosition).IsSpawnChunk;
    }

    private void Dig()
    {
        Around.Aim(Around.Player.Rotation.Y, 60);
        // Remembers what was there before the button goes down. The hole counts only where a block
        // that was fully opaque then has Id 0 now, so a broken plant doesn't end the wait and the
        // button stays down until the ground gives way.
        var before = Around.Blocks();
        InputQueue.Press(MouseButton.Left);
        // Plants go first.
        _robot.Until(() => before.Any(cell => Around.Map.GetBlock(cell.Value).IsFullyOpaque && Around.Map.GetBlockData(cell.Key).Id == 0), "a hole", 15);
        InputQueue.Release(MouseButton.Left);
        _robot.Wait(0.3);
    }

    private void Build()
    {
        // The offer to rent the chunk would be in one picture and not in the other.
        _robot.Press(Key.N);
        var yaw = Around.OpenWay();
        Around.Aim(yaw, 20);
        _robot.Wait(1);
        // Taken at the same yaw and pitch as the second picture below, so that the new block is
        // the main difference between the two.
        var picture = Screen.Capture();
        // A larger yaw is further right: the block is placed 28 degrees to the right of the view
        // in the pictures, which is what the mirror check relies on.
        Around.Aim(yaw + 28, 32);
        var before = Around.Blocks();
        var id = Around.Player.CurrentItem.Item.BlockId;
        Vector3i? placed = null;
        for (var i = 0; i < 5 && placed == null; i++)
        {
            _robot.Hold(0, MouseButton.Right);
            _robot.Wait(0.4);
            // Finds a cell that holds the item's block now and held something else before. A cell
            // missing from the first snapshot falls back to id and is left out, because nothing
            // shows that it has changed.
            placed = Around.Blocks()
                .Where(cell => cell.Value == id && before.GetValueOrDefault(cell.Key, id) != id)
                .Select(cell => (Vector3i?)cell.Key)
                .FirstOrDefault();
        }

        if (placed is not { } block)
            throw new RobotException("No block was placed");
        Around.Aim(yaw, 20);
        _robot.Wait(0.5);
        // The first check looks at the block's place in the world, the second at the pixels. A
        // mirrored picture passes the first and fails the second.
        if (!Around.IsToTheRight(block) || !Surroundings.IsChangeToTheRight(picture, Screen.Capture()))
            throw new RobotException("The picture is mirrored: the new block isn't on the side where it was built");
    }

    private void FromBehind()
    {
        _robot.Press(Key.F5);
        _robot.Wait(0.7);
    }

    private void Fly()
    {
        // FromBehind has switched the camera, so F5 is pressed until the mode is 0 again, however
        // many modes lie between.
        while (Voxmoor.Model.Persistence.Prefs.CameraMode.Value != 0)
            _robot.Press(Key.F5);
        var start = Around.Player.Position.Y;
        // Where frames take long, the second press can come too late: release and press again within one frame.
        for (var i = 0; i < 12 && Around.Player.IsGravity; i++)
        {
            _robot.Wait(0.6);
            InputQueue.Press(Key.Space);
            _robot.Frames(1);
            InputQueue.Release(Key.Space);
            InputQueue.Press(Key.Space);
            _robot.Frames(1);
            InputQueue.Release(Key.Space);
            _robot.Frames(1);
        }

        // The height in start was read before the attempts above, so what they gained counts
        // towards the 5 units.
        InputQueue.Press(Key.Space);
        _robot.Until(() => !Around.Player.IsGrounded && Around.Player.Position.Y >= start + 5, "a flight", 20);
        InputQueue.Release(Key.Space);
        _robot.Wait(0.5);
        Around.Aim(Around.Player.Rotation.Y, 18);
    }

    private void WatchTheSunset()
    {
        server.SkipTo(Dusk);
        // The skip happens on the server, so the game needs time to follow. The range leaves room
        // for the clock to run on: 12300 passes, 13300 doesn't.
        _robot.Until(() => Around.TimeOfDay is >= Dusk and < Dusk + 1000, "dusk", 15);
        // The sun sets in the west.
        Around.Aim(-90, 0);
        _robot.Wait(0.5);
    }

    private void OpenInventory()
    {
        _robot.Press(Key.E);
        _robot.Until(() => _robot.Sees("CreativeInventoryView"), "the inventory", 10);
        _robot.Wait(0.7);
        // Ends the dusk of the earlier station while the inventory is open, before the next one is
        // played.
        server.SkipTo(Noon);
    }

    private void OpenMenu()
    {
        // The first Escape may only close another window, such as the inventory. Looking before
        // each press keeps a further Escape from closing the menu once it is there.
        for (var i = 0; i < 3 && !_robot.Sees("GameMenuView"); i++)
        {
            _robot.Press(Key.Escape);
            _robot.Wait(0.7);
        }

        _robot.Until(() => _robot.Sees("GameMenuView"), "the game menu", 5);
    }

    private void Leave()
    {
        _robot.Click("QuitButton", 10);
        _robot.Until(() => SharedMapContext.Instance == null && _robot.Sees("MainMenuView") && !_robot.Sees("ProgressBarView"), "the main menu");
        // The next map needs surroundings of its own; without this, Around would go on returning
        // those of the map just left.
        _around = null;
        _robot.Wait(1);
    }

    private void FindAnimal()
    {
        _robot.Until(() => Around.NearestMob is not null, "an animal", 25);
        // Up to it, over what lies in the way; it may be on the other side of a river.
        for (var clock = Stopwatch.StartNew(); clock.Elapsed.TotalSeconds < 20 && Around.NearestMob is { } mob;)
        {
            // Aims anew before each stretch, because the animal moves. Not reaching it is no
            // failure: after 20 seconds, or when none is near any more, the picture is taken from
            // where the player stands.
            Around.AimAt(mob.Mob.Position + new Vector3(0, 0.5f, 0));
            if (Vector3.Distance(mob.Mob.Position, Around.Player.Position) < 5)
                break;
            _robot.Hold(0.8, Key.W, Key.Space);
        }

        _robot.Frames(5);
    }
}
