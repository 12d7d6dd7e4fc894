/*
 * The game is played through Fingers, which presses, slides and taps on the screen, and the tests
 * watch the player, the map and the input service for the effect. The constructor reports a touch
 * screen and answers the question how to play, so each test begins with touch input chosen. Enter
 * and Leave move between the menu and a map. Only the test that restores the default options goes
 * over to mouse and keys, and it switches back to touch before its last map.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Events;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Model.Map;
using Voxmoor.Module.Chat.View;
using Voxmoor.Module.Minimap.View;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.UserInput;
using Voxmoor.Tests.Layout;
using Voxmoor.Tools.Map;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>The whole game on a device with a touch screen, with fingers alone.</summary>
public sealed class TouchTests : IDisposable
{
    private readonly WholeGame _game = new();
    private readonly Fingers _fingers;

    public TouchTests()
    {
        // As the window reports when it opens.
        Touches.IsScreenPresent = true;
        // The screen has to be reported before the wait below, since the question about the input
        // depends on it.
        _fingers = new Fingers(_game);
        _game.Until(() => _game.Reads(LangResources.MainMenu.WindowsStoreInputType), "the question how to play");
        _fingers.Tap("Buttons2/Button0");
    }

    /// <summary>
    /// The player is asked for anew at each use, because one test goes through several maps.
    /// </summary>
    private Model.Entity.Player Me => _game.Get<Model.Entity.Player>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void FingersWalkJumpDigBuildAndFly()
    {
        Enter(MenuCard.Creative);
        var input = _game.Get<IPlayerInputService>();
        // The handlers keep the latest direction of the pad and count each build and each start of
        // digging. The count must still be 0 after the walk, the slide, the look and the jump, as
        // none of them may reach the world as a touch.
        var (move, touchesOfTheWorld) = (Vector2.Zero, 0);
        input.Move += direction => move = direction;
        input.Build += _ => touchesOfTheWorld++;
        input.DigStart += (_, _) => touchesOfTheWorld++;
        var (start, rotation) = (Me.Position, Me.Rotation);
        _fingers.Hold("2.ForwardButton", () => Vector3.Distance(Me.Position, start) > 1, "a walk");

        // Between its buttons the pad is a stick, and sliding over it doesn't turn the view; a second finger does.
        var (ahead, right, pad) = (_game.Robot.PlaceOf("2.ForwardButton"), _game.Robot.PlaceOf("5.RightButton"), _game.Robot.PlaceOf("1.SneakButton"));
        // The offsets of the two buttons from the middle of the pad are added and shortened to
        // 0.8. With ahead at (0, 100) and right at (100, 0) from the middle, the finger goes to
        // (80, 80), and its mirror image below lies at (-80, -80).
        var aheadRight = pad + (ahead + right - 2 * pad) * 0.8f;
        var backLeft = 2 * pad - aheadRight;
        _fingers.Down(1, aheadRight);
        _game.Until(() => move is { X: > 0.5f, Y: > 0.5f }, "a diagonal step");
        _fingers.Slide(1, aheadRight, backLeft);
        Assert.True(move is { X: < -0.5f, Y: < -0.5f }, $"{move}");
        Assert.Equal(rotation, Me.Rotation);
        var middle = Screen.Size / 2;
        // The second finger drags while the first still rests on the pad, so walking and looking
        // are tried together.
        _fingers.Drag(2, middle + new Vector2(0, 160), middle - new Vector2(0, 160));
        _fingers.Up(1, backLeft);
        _game.Until(() => Me.Rotation.X > 40 && move == Vector2.Zero && Me is { IsMoving: false, IsGrounded: true }, "a look down");

        // The walk has moved the player, so the jump needs a new height to be measured from.
        start = Me.Position;
        _fingers.Tap("Hotbar/1");
        _fingers.Hold("2.JumpButton", () => Me.Position.Y > start.Y + 0.5f, "a jump");
        _game.Until(() => Me.IsGrounded, "the landing");
        Assert.Equal(0, touchesOfTheWorld);

        // A finger that rests digs, a tap builds.
        var around = Me.Position3I;
        // The blocks are counted around a fixed point, so the count doesn't change when the player
        // himself moves or falls into his hole.
        var blocks = CountBlocks(around);
        var hasStopped = false;
        _fingers.Hold(middle, () => CountBlocks(around) < blocks, "a hole");
        input.DigStop += _ => hasStopped = true;
        _game.Until(() => hasStopped, "the end of the digging");
        // The count is taken again once the digging has ended, because more than one block may be
        // gone by then.
        blocks = CountBlocks(around);
        _fingers.Tap(middle);
        _game.Until(() => CountBlocks(around) > blocks, "a block");

        // The place is looked up once beforehand, so that nothing comes between the two taps,
        // which count as a double tap only together.
        var jump = _game.Robot.PlaceOf("2.JumpButton");
        _fingers.Tap(jump);
        _fingers.Tap(jump);
        _game.Until(() => !Me.IsGravity, "flight");
        start = Me.Position;
        _fingers.Hold("1.UpButton", () => Me.Position.Y > start.Y + 3, "a climb");
        start = Me.Position;
        _fingers.Hold("3.DownButton", () => Me.Position.Y < start.Y - 2, "a descent");
    }

    [Fact]
    public void FingersChatAboveTheScreenKeyboardAndZoomTheMapWithoutMovingItsPin()
    {
        Enter(MenuCard.Creative);
        _fingers.Tap("ChatButton");
        _game.Until(() => TextEntry.IsActive, "the chat");
        ScreenKeyboard.IsShown = true;
        // The input line counts as raised when it lies above the origin of the chat's widget, and
        // as lowered when it lies below.
        _game.Until(() => Find<ChatTemplate>().Footer.Transform.Position.Y > Find<ChatTemplate>().Widget.Transform.Position.Y, "the input above the keyboard");
        ScreenKeyboard.IsShown = false;
        _game.Until(() => Find<ChatTemplate>().Footer.Transform.Position.Y < Find<ChatTemplate>().Widget.Transform.Position.Y, "the input at the bottom");
        _fingers.Tap(Find<ChatTemplate>().Back.SceneObject.Name);

        _fingers.Tap("MenuButton");
        _fingers.Tap("MapButton");
        _game.Until(() => _game.Robot.Sees("MinimapView") && Find<MinimapTemplate>().MapTexture.MainTexture is not null, "the map's picture");
        var map = Find<MinimapTemplate>();
        // Corners 0 and 2 lie opposite each other, so their mean is the middle of the visible map,
        // which is then turned into a place on the screen.
        var middle = UiRoot.Active!.WorldToScreen((map.MapScrollView.Panel.WorldCorners[0] + map.MapScrollView.Panel.WorldCorners[2]) / 2);
        var target = map.CoordinatesInput.Value;
        _fingers.Tap(middle + new Vector2(90, 60));
        Assert.NotEqual(target, map.CoordinatesInput.Value);

        (target, var scale) = (map.CoordinatesInput.Value, map.ParentTransform.LocalScale.X);
        // The fingers start 60 apart, and the second moves 150 away, to 210. The map must grow and
        // the coordinates must stay, although the gesture passes over places where a tap would set
        // the pin.
        var (resting, moving) = (middle - new Vector2(80, 40), middle - new Vector2(20, 40));
        _fingers.Down(1, resting);
        _fingers.Drag(2, moving, moving + new Vector2(150, 0));
        _fingers.Up(1, resting);
        Assert.True(map.ParentTransform.LocalScale.X > scale);
        Assert.Equal(target, map.CoordinatesInput.Value);
    }

    [Fact]
    public void FingersSurviveOnOneMapAfterAnotherUntilTheKeysAreBackAndThenAgain()
    {
        Enter(MenuCard.Survival);
        // A second map in the same run shows whether anything of the first stays in the way of the
        // fingers.
        Leave();
        Enter(MenuCard.Survival);

        // Nothing unseen keeps a finger from the world.
        var places = from x in Enumerable.Range(1, 9) from y in Enumerable.Range(4, 5) select Screen.Size * new Vector2(x, y) / 10;
        // The grid has 45 points, from 10 to 90 percent of the width and 40 to 80 percent of the
        // height. One object of the interface over any of them would take the touch away from the
        // world.
        _game.Until(() => places.All(place => UiHits.ObjectAt(place) == null), "a free way to the world", 20);

        _game.OnServer(player =>
        {
            player.Inventory[0] = Stacks.Make(Ids.GoldAppleId, 2);
            player.Send(new pMyPlayerUpdatedEvent { Player = new pPlayer { Inventory = player.Inventory.ToMessage() } });
        });
        _game.Until(() => _game.Reads("2"), "the apples");
        // The bite is read from the server's inventory, so an effect that only the client shows
        // doesn't count.
        _fingers.Hold(Screen.Size / 2, () => _game.OnServer(player => player.Inventory[0].Size) < 2, "a bite");
        _fingers.Tap("ShowInventoryButton");
        _fingers.Tap("Plank/BackButton");

        // The options' defaults are mouse and keys, at once; what the fingers began ends with them.
        _fingers.Tap("1.SneakButton");
        _fingers.Tap("1.SneakButton");
        // Both taps are over by now, so the crouch lasts without a finger and has to be ended by
        // the change of input.
        _game.Until(() => Me.IsSneaking, "a crouch");
        _fingers.Tap("MenuButton");
        _fingers.Tap("OptionsButton");
        _fingers.Tap("Buttons/Profile");
        _fingers.Tap("RestoreDefaults/Collider");
        _fingers.Tap("Buttons2/Button0");
        _fingers.Tap("Plank/BackButton");
        _game.Until(() => Mouse.Locked && _game.Robot.Sees("HelpButton") && _game.Robot.Sees("Cross"), "the game for mouse and keys");
        Assert.False(_game.Robot.Sees("2.ForwardButton") || _game.Robot.Sees("RightButtons/MenuButton") || Me.IsSneaking);
        var (start, rotation) = (Me.Position, Me.Rotation);
        InputQueue.Press(Key.W);
        _game.Until(() => Vector3.Distance(Me.Position, start) > 1, "a walk by key");
        Assert.Equal(rotation, Me.Rotation);
        InputQueue.Release(Key.W);

        _game.Robot.Press(Key.Escape);
        _game.Robot.Click("QuitButton");
        _game.ToMenu();
        _game.Robot.Click("OptionsButton");
        _game.Robot.Click("Buttons/Controls");
        _game.Robot.Click("WSATouchOrClassical/Collider");
        _game.Robot.Click("Plank/BackButton");
        Enter(MenuCard.Survival);
        // A free mouse shows that the choice of touch input has reached the new map.
        Assert.False(Mouse.Locked);
        start = Me.Position;
        _fingers.Hold("2.ForwardButton", () => Vector3.Distance(Me.Position, start) > 1, "a walk by finger");
    }

    private void Leave()
    {
        _fingers.Tap("MenuButton");
        _fingers.Tap("QuitButton");
        _game.ToMenu();
    }

    [Theory]
    [InlineData(MenuCard.Survival)]
    [InlineData(MenuCard.Creative)]
    public void TheHudForFingersIsWhole(MenuCard card)
    {
        Enter(card);
        LayoutCheck.AssertTopViewIsWhole(_game);
    }

    /// <summary>
    /// The waits come in this order because the services of the second are asked for only when the
    /// map's context exists and the progress bar is gone. The player must also stand on the ground,
    /// since the tests measure heights and distances from there.
    /// </summary>
    private void Enter(MenuCard card)
    {
        _game.ToMenu();
        _fingers.Tap($"List/Container/{(int)card}");
        _game.Until(() => SharedMapContext.Instance is not null && !_game.Robot.Sees("ProgressBarView"), "the map");
        _game.Until(() => _game.Get<IPlayerController>().Enabled && Me.IsGrounded && _game.Get<ITouchInputController>().FingerInputService.Enabled,
            "the player");
    }

    /// <summary>
    /// Single makes the test fail when the scene holds none or more than one of the type.
    /// </summary>
    private static T Find<T>() where T : class => SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<T>()).Single();

    /// <summary>
    /// The box around the given block is 13 wide, 8 high and 13 deep, from 4 below to 3 above,
    /// which makes 1352 blocks.
    /// </summary>
    private int CountBlocks(Vector3i middle)
    {
        var (map, count) = (_game.Get<IMap>(), 0);
        for (var x = -6; x <= 6; x++)
        {
            for (var y = -4; y <= 3; y++)
            {
                for (var z = -6; z <= 6; z++)
                    count += map.GetBlock(middle + new Vector3i(x, y, z)).IsEmpty ? 0 : 1;
            }
        }

        return count;
    }
}
