/*
 * Feeds raw events into InputQueue, advances the engine with GameLoop.Step and checks what
 * Keyboard, Mouse and GestureRecognizer report for that frame. Queued input shows only after a
 * step, so each test alternates between the two. Gesture events are written to a list of short
 * texts, which lets a test compare their exact order. The input classes are static, so the engine
 * is reset before and after each test.
 */
using System.Numerics;
using GameEngine.Input;
using GameEngine.Loop;
using Xunit;

namespace GameEngine.Tests.Input;

public sealed class InputTests : IDisposable
{
    private readonly List<string> _calls = [];

    /// <summary>
    /// The handlers are attached after the reset. Swipe has none here, since it may come many
    /// times; the test that needs it adds its own.
    /// </summary>
    public InputTests()
    {
        EngineSystems.Reset();
        GestureRecognizer.TouchStart += g => _calls.Add($"start{g.FingerIndex}");
        GestureRecognizer.TouchUp += g => _calls.Add($"up{g.FingerIndex}");
        GestureRecognizer.SwipeStart += _ => _calls.Add("swipe");
        GestureRecognizer.SwipeEnd += _ => _calls.Add("swipeEnd");
        // Rounded to a whole number so that the text can be compared.
        GestureRecognizer.Pinch += g => _calls.Add($"pinch{g.DeltaPinch:0}");
        GestureRecognizer.PinchEnd += _ => _calls.Add("pinchEnd");
        GestureRecognizer.OverUiElement += _ => _calls.Add("ui");
        GestureRecognizer.UiElementTouchUp += _ => _calls.Add("uiUp");
    }

    public void Dispose()
    {
        EngineSystems.Reset();
    }

    [Fact]
    public void APressAndItsReleaseFallIntoTwoFrames()
    {
        InputQueue.Press(Key.Space);
        // Both events are queued before the first step. The release has to wait for the second, or
        // a quick tap would never be seen as held.
        InputQueue.Release(Key.Space);
        GameLoop.Step();
        Assert.True(Keyboard.WasPressed(Key.Space) && Keyboard.IsDown(Key.Space) && Keyboard.AnyPressed);
        GameLoop.Step();
        Assert.True(Keyboard.WasReleased(Key.Space) && !Keyboard.IsDown(Key.Space) && !Keyboard.WasPressed(Key.Space));
        GameLoop.Step();
        Assert.False(Keyboard.WasReleased(Key.Space));
    }

    [Fact]
    public void ALockedMouseReportsMovementWithoutTheJumpIntoTheLock()
    {
        InputQueue.MoveMouse(new Vector2(100, 50));
        GameLoop.Step();
        Mouse.Locked = true;
        // The jump into the lock: 320 - 100 = 220 and 240 - 50 = 190. It must not count as
        // movement.
        InputQueue.MoveMouse(new Vector2(320, 240), new Vector2(220, 190));
        InputQueue.MoveMouse(new Vector2(325, 240), new Vector2(5, 0));
        InputQueue.MoveMouse(new Vector2(325, 242), new Vector2(0, 2));
        GameLoop.Step();
        // Only the later moves add up, (5, 0) + (0, 2), and the position stays where it was before
        // the lock.
        Assert.Equal((new Vector2(100, 50), new Vector2(5, 2)), (Mouse.Position, Mouse.Delta));
        GameLoop.Step();
        Assert.Equal(Vector2.Zero, Mouse.Delta);
    }

    [Fact]
    public void ASwipeEndsBeforeItsTouch()
    {
        InputQueue.MoveMouse(new Vector2(10, 10));
        InputQueue.Press(MouseButton.Left);
        GameLoop.Step();
        // Five units from the start are not yet a swipe; the thirty reached by the next move are.
        InputQueue.MoveMouse(new Vector2(15, 10));
        GameLoop.Step();
        InputQueue.MoveMouse(new Vector2(40, 10));
        GameLoop.Step();
        InputQueue.Release(MouseButton.Left);
        GameLoop.Step();
        Assert.Equal(["start0", "swipe", "swipeEnd", "up0"], _calls);
    }

    [Fact]
    public void ATouchThatBeganOnAWidgetBelongsToItUntilItLifts()
    {
        // Everything left of x = 50 counts as interface.
        GestureRecognizer.IsOverInterface = point => point.X < 50;
        InputQueue.Touch(7, TouchPhase.Began, new Vector2(10, 10));
        GameLoop.Step();
        // The finger is now outside that area, but where the touch began decides, so no start or
        // swipe is reported.
        InputQueue.Touch(7, TouchPhase.Held, new Vector2(300, 10));
        GameLoop.Step();
        InputQueue.Touch(7, TouchPhase.Ended, new Vector2(300, 10));
        GameLoop.Step();
        Assert.Equal(["ui", "ui", "uiUp"], _calls);
    }

    [Fact]
    public void AWholeSwipeWithinOneFrameBeginsWhereItBeganAndLosesNoneOfItsWay()
    {
        var (start, way) = (Vector2.Zero, Vector2.Zero);
        GestureRecognizer.TouchStart += g => start = g.Position;
        GestureRecognizer.Swipe += g => way += g.DeltaPosition;
        InputQueue.Touch(7, TouchPhase.Began, new Vector2(10, 10));
        InputQueue.Touch(7, TouchPhase.Held, new Vector2(100, 10));
        InputQueue.Touch(7, TouchPhase.Ended, new Vector2(300, 10));
        // Three events of one finger are queued at once; two steps are given for them to come out
        // as separate gestures.
        GameLoop.Step();
        GameLoop.Step();
        Assert.Equal(["start0", "swipe", "swipeEnd", "up0"], _calls);
        // The way is the sum of all swipe deltas, 90 + 200 = 290, so the middle event may not be
        // swallowed. Touch id 7 is reported as finger 0.
        Assert.Equal((new Vector2(10, 10), new Vector2(290, 0)), (start, way));
    }

    [Fact]
    public void TwoFingersPinch()
    {
        InputQueue.Touch(1, TouchPhase.Began, new Vector2(100, 100));
        InputQueue.Touch(2, TouchPhase.Began, new Vector2(200, 100));
        GameLoop.Step();
        InputQueue.Touch(2, TouchPhase.Held, new Vector2(230, 100));
        GameLoop.Step();
        InputQueue.Touch(2, TouchPhase.Ended, new Vector2(230, 100));
        GameLoop.Step();
        // The fingers are 100 apart at first and 130 after the move, which gives the deltas 0 and
        // 30. Lifting one finger ends the pinch before its own touch ends.
        Assert.Equal(["start0", "start1", "pinch0", "pinch30", "pinchEnd", "up1"], _calls);
    }
}
