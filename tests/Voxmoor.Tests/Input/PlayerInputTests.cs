/*
 * Drives the real keyboard, finger and player input services with queued keys and mouse movements,
 * and compares the events that come out as short lines of text. The constructor subscribes to the
 * events and enables the input; each test then queues input, steps frames and reads the lines with
 * Told. Time passes only through Step, so a number of frames is a length of time: 60 frames are
 * one second.
 */
using System.Numerics;
using GameEngine;
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Input;
using GameEngine.Loop;
using Voxmoor.Model.Persistence;
using Voxmoor.Service;
using Voxmoor.Service.Tools;
using Voxmoor.Service.UserInput;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Input;

/// <summary>Keys and the mouse as a player uses them.</summary>
public sealed class PlayerInputTests : IDisposable
{
    /// <summary>
    /// One line per event in the order raised, so that a single comparison checks kind, values and
    /// order.
    /// </summary>
    private readonly List<string> _told = [];
    private readonly Mouse0 _mouse = new();
    private readonly IToolsService _tools = Substitute.For<IToolsService>();
    private readonly PlayerInputService _service;
    private readonly FingerInputService _fingers;

    public PlayerInputTests()
    {
        EngineSystems.Reset();
        // The middle of 800 by 600 is the 400 300 that the expected lines name.
        Screen.SetSize(800, 600);
        var gestures = Substitute.For<IFingerGesturesWrapper>();
        _fingers = new FingerInputService(gestures);
        var keyboard = new KeyboardInputService(_fingers, new LazyInject<IMouseTarget>(_mouse));
        _service = new PlayerInputService(
            new LazyInject<IKeyboardInputService>(keyboard),
            _tools,
            new LazyInject<ITouchInputController>(Substitute.For<ITouchInputController>()));
        _service.Move += v => _told.Add($"move {v.X:0.##} {v.Y:0.##}");
        _service.FlyUp += s => _told.Add($"up {s}");
        _service.FlyDown += s => _told.Add($"down {s}");
        _service.SneakModeSet += s => _told.Add($"sneak {s}");
        _service.FlyModeSet += s => _told.Add($"fly {s}");
        _service.F3ButtonPressed += () => _told.Add("interact");
        _service.Sprinted += () => _told.Add("sprint");
        _service.Build += p => _told.Add($"build {p.X} {p.Y}");
        // IsUsing is read while the event is raised, which is how one event gives two different
        // lines.
        _service.DigStart += (_, p) => _told.Add($"{(_service.IsUsing ? "use" : "dig")} {p.X} {p.Y}");
        _service.DigStop += _ => _told.Add("stop");
        _service.Look += r => _told.Add($"look {r.X:0.#} {r.Y:0.#}");
        _service.SetSplitControlMode(true);
        _service.Register();
        _service.SetEnabled(true);
        _fingers.Enabled = true;
        // Drops what registering and enabling may have raised, so a test starts with an empty
        // list.
        _told.Clear();
    }

    public void Dispose()
    {
        // Disabling comes first, while the engine state that the service works on still stands; it
        // also unlocks the mouse.
        _service.SetEnabled(false);
        EngineSystems.Reset();
    }

    [Fact]
    public void KeysMoveJumpAndSneak()
    {
        Press(Key.W);
        Press(Key.D);
        Release(Key.W);
        Release(Key.D);
        // Two keys together give a direction of length one: 1 / √2 is 0.71 on both axes.
        Assert.Equal(["move 0 1", "move 0.71 0.71", "move 1 0", "move 0 0"], Told());

        Press(Key.Space);
        Release(Key.Space);
        Press(Key.LeftShift);
        Release(Key.LeftShift);
        Assert.Equal(["up True", "up False", "sneak True", "sneak False"], Told());

        Press(Key.W);
        Release(Key.W);
        Press(Key.W);
        // The second press comes two frames after the first, which is quick enough to count as a
        // double press.
        Assert.Contains("sprint", Told());
    }

    [Fact]
    public void TwoPressesOfTheSpaceBarFlyWhereItIsAllowed()
    {
        // The order matters: the pass with true comes last and leaves the player flying, so that
        // Shift below means down and not sneak.
        foreach (var allowed in new[] { false, true })
        {
            _service.AllowFlyMode = allowed;
            Press(Key.Space);
            Release(Key.Space);
            Press(Key.Space);
            Release(Key.Space);
            Assert.Contains($"fly {allowed}", Told());
        }

        Press(Key.LeftShift);
        Assert.Equal(["down True"], Told());
    }

    [Fact]
    public void TheLeftButtonDigsBlocksAndHitsCreatures()
    {
        // Ten frames are a sixth of a second. The same press digs at a block but gives one hit,
        // told as build, when somebody is there.
        Click(MouseButton.Left, frames: 10);
        Assert.Equal(["dig 400 300", "stop"], Told());
        _mouse.Somebody = true;
        Click(MouseButton.Left, frames: 10);
        Assert.Equal(["build 400 300"], Told());
    }

    [Fact]
    public void TheRightButtonBuildsAtOnceAndUsesWhatMustBeHeld()
    {
        Click(MouseButton.Right, frames: 3);
        Assert.Equal(["build 400 300"], Told());
        // Holding for 32 frames, about half a second, repeats the build until there are three,
        // while three frames gave one.
        Click(MouseButton.Right, frames: 32);
        Assert.Equal(3, Told().Count);

        _mouse.Use = MouseUse.Hold;
        Click(MouseButton.Right, frames: 3);
        Assert.Equal(["build 400 300"], Told());
        // For a thing that must be held, the length decides: 3 frames (0.05 s) still build, and 30
        // frames (0.5 s) use it until the release.
        Click(MouseButton.Right, frames: 30);
        Assert.Equal(["use 400 300", "stop"], Told());
    }

    /// <summary>
    /// With somebody at the point, a click interacts once, even when 40 frames would have repeated
    /// a build. Throwing starts within one frame and does not depend on who is there.
    /// </summary>
    [Theory]
    [InlineData(MouseUse.Build, true, 40, "interact")]
    [InlineData(MouseUse.Hold, true, 3, "interact")]
    [InlineData(MouseUse.Throw, true, 1, "use 400 300,stop")]
    [InlineData(MouseUse.Throw, false, 1, "use 400 300,stop")]
    public void TheRightButtonThrowsAndNeverHits(MouseUse use, bool atSomebody, int frames, string told)
    {
        (_mouse.Use, _mouse.Somebody) = (use, atSomebody);
        Click(MouseButton.Right, frames);
        Assert.Equal(told.Split(','), Told());
    }

    [Fact]
    public void TheAimFollowsTheClockUntilTheEnd()
    {
        var aims = 0;
        _service.Select += (_, _) => aims++;
        _tools.TimeController.Tick += Raise.Event<Action>();
        Assert.Equal(1, aims);
        // After the release another tick must leave the count at one.
        _service.Release();
        _tools.TimeController.Tick += Raise.Event<Action>();
        Assert.Equal(1, aims);
    }

    [Fact]
    public void ALoadedCrossbowShootsOnceAtThePress()
    {
        (_mouse.Use, _mouse.Somebody, _mouse.HasLoadedWeapon) = (MouseUse.Hold, true, true);
        InputQueue.Press(MouseButton.Right);
        Step();
        Assert.Equal(["build 400 300"], Told());
        // A full second of holding and then the release add nothing, so the shot belongs to the
        // press alone.
        Step(frames: 60);
        InputQueue.Release(MouseButton.Right);
        Step(frames: 15);
        Assert.Empty(Told());
    }

    [Theory]
    [InlineData(MouseUse.Build)]
    [InlineData(MouseUse.Hold)]
    public void ASlowFrameLeavesAClickOneClick(MouseUse use)
    {
        _mouse.Use = use;
        InputQueue.Press(MouseButton.Right);
        Step();
        InputQueue.Release(MouseButton.Right);
        // The release is seen in a frame of 0.3 s. By the clock alone the button would seem held
        // long enough to repeat or to use, yet one build must come.
        Step(frames: 3, seconds: 0.3f);
        Assert.Equal(["build 400 300"], Told());
    }

    [Fact]
    public void TheShortestClickDigsLongEnoughForAPlant()
    {
        var dug = 0f;
        // The last Dig event wins, so this ends as the time dug, less the delay before digging.
        // The click lasts only a sixtieth of a second, so digging must go on after the release to
        // reach 0.15 s.
        _service.Dig += (_, dig) => dug = GameEngine.Timing.FrameTime.Time - dig.TimeDigStart - dig.DigTimeDelay;
        Click(MouseButton.Left, frames: 1);
        Assert.InRange(dug, 0.15f, 0.25f);
    }

    [Fact]
    public void AHeldKeyCountsAgainAfterAStop()
    {
        Press(Key.W);
        _service.RepeatHeldKeys();
        Step();
        // The second line comes without a new press, because W is still down.
        Assert.Equal(["move 0 1", "move 0 1"], Told());
    }

    [Fact]
    public void TheMouseTurnsTheViewUpToTheZenith()
    {
        // A pitch of 350 degrees is the same as -10, from which the expected values count.
        _service.InitializeRotationAngle(new Vector2(350, 90));
        InputQueue.MoveMouse(default, new Vector2(100, 0));
        Step();
        // The first movement after locking is a jump of the cursor.
        _told.Clear();
        InputQueue.MoveMouse(default, new Vector2(50, 5));
        Step();
        var factor = FingerInputService.LookFactor;
        Assert.Equal([$"look {-10 - 5 * factor:0.#} {90 + 50 * factor:0.#}"], Told());
        InputQueue.MoveMouse(default, new Vector2(0, 5000));
        Step();
        // The huge movement stops at the limit near -89 instead of turning over; only the start is
        // compared, so decimals may follow.
        Assert.StartsWith("look -89", Assert.Single(Told()));
        // Turned round, the same movement leads back down from there.
        Prefs.InvertYAxis.Value = true;
        InputQueue.MoveMouse(default, new Vector2(0, 10));
        Step();
        Prefs.InvertYAxis.Value = false;
        Assert.StartsWith($"look {-89 + 10 * factor:0.#}", Assert.Single(Told()));
    }

    /// <summary>
    /// The starting pitch must keep its sign under inversion: 350 is seen as -10, and 20 stays 20.
    /// The movement is sideways only, so the pitch may not change.
    /// </summary>
    [Theory]
    [InlineData(350, -10)]
    [InlineData(20, 20)]
    public void AnInvertedViewGoesOnFromWhereThePlayerLooks(int pitch, int seen)
    {
        Prefs.InvertYAxis.Value = true;
        _service.InitializeRotationAngle(new Vector2(pitch, 90));
        InputQueue.MoveMouse(default, new Vector2(100, 0));
        Step();
        _told.Clear();
        InputQueue.MoveMouse(default, new Vector2(50, 0));
        Step();
        Prefs.InvertYAxis.Value = false;
        Assert.StartsWith($"look {seen} ", Assert.Single(Told()));
    }

    [Fact]
    public void AWindowReleasesWhatIsHeldAndKeysCountAgainAfterIt()
    {
        Press(Key.W);
        InputQueue.Press(MouseButton.Left);
        Step(10);
        _told.Clear();
        _service.SetEnabled(false);
        // Only the last line is checked, as letting go of the keys may be told before it.
        Assert.Equal("stop", Told()[^1]);
        Assert.False(Mouse.Locked);
        Step(5);
        Assert.Empty(Told());
        _service.SetEnabled(true);
        Step();
        // W was never released, so its movement is told again. The left button is still down too,
        // but starts no new dig.
        Assert.Equal(["move 0 1"], Told());
        Click(MouseButton.Right, frames: 1);
        Assert.Equal(["build 400 300"], Told());
    }

    [Fact]
    public void TheControlKeyFreesTheCursor()
    {
        Press(Key.W);
        Press(Key.LeftControl);
        Assert.False(Mouse.Locked);
        _told.Clear();
        Click(MouseButton.Left, 10);
        Assert.Empty(Told());
        Release(Key.LeftControl);
        Assert.True(Mouse.Locked);
        // The held W is told anew once the cursor is locked again.
        Assert.Equal(["move 0 1"], Told());
    }

    /// <summary>
    /// The dead zone goes by axis, not by length: 0.29 and -0.29 give zero although their length is
    /// 0.41. Once one axis passes, both count: (0.1, 0.5) has length 0.51 and becomes (0.196,
    /// 0.981).
    /// </summary>
    [Theory]
    [InlineData(0.29f, -0.29f, 0, 0)]
    [InlineData(0.31f, 0, 1, 0)]
    [InlineData(0.1f, 0.5f, 0.196f, 0.981f)]
    public void SticksHaveADeadMiddle(float x, float y, float toX, float toY)
    {
        var direction = PlayerInputService.Normalize(new Vector2(x, y));
        Assert.Equal(toX, direction.X, 3);
        Assert.Equal(toY, direction.Y, 3);
    }

    /// <summary>
    /// Reading empties the list, so each comparison covers only what happened since the one before.
    /// </summary>
    private List<string> Told()
    {
        List<string> told = [.. _told];
        _told.Clear();
        return told;
    }

    private void Press(Key key)
    {
        InputQueue.Press(key);
        Step();
    }

    private void Release(Key key)
    {
        InputQueue.Release(key);
        Step();
    }

    private void Click(MouseButton button, int frames)
    {
        InputQueue.Press(button);
        Step(frames);
        InputQueue.Release(button);
        // A quarter of a second for what follows a release, such as the end of a dig, and to keep
        // clicks apart.
        Step(15);
    }

    private void Step(int frames = 1, float seconds = 1 / 60f)
    {
        for (var i = 0; i < frames; i++)
        {
            // The loop moves on first, so that the service works with the time and input of this
            // frame.
            GameLoop.Step(seconds);
            _service.OnEngineUpdate();
        }
    }

    /// <summary>
    /// Gives the same answer for every point, so a test sets the situation without placing anything
    /// in a world.
    /// </summary>
    private sealed class Mouse0 : IMouseTarget
    {
        public bool Somebody { get; set; }

        public MouseUse Use { get; set; }

        public bool HasLoadedWeapon { get; set; }

        public MouseUse UseAt(Vector2 point) => Use;

        public bool IsSomebodyAt(Vector2 point) => Somebody;

        public void SwingAtNothing(Vector2 point)
        {
        }
    }
}
