/*
 * Checks the window stack: which windows are visible, which one is on top, and which calls they
 * get when windows are shown, moved and closed. Fake windows and the stack's own events write to
 * one list, so the tests compare the order across all of them. Take returns that list and empties
 * it, so each assertion covers only what happened since the last one. Frames come from
 * GameLoop.Step.
 */
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Scene;
using Testables.Impl;
using Xunit;
using Zorv.Tools;
using Zorv.View;

namespace Zorv.Tests;

public sealed class ViewStackTests : SceneTest
{
    private readonly List<string> _calls = [];
    private readonly ViewStack _stack;

    public ViewStackTests()
    {
        _stack = new ViewStack(Container.Resolve<IEngineEventService>(), Container.Resolve<IMainThreadExecutor>(), new EmptyViewVisibilityChangeAnimation());
        _stack.TopViewUpdated += view => _calls.Add($"top {view}");
        _stack.OnUpdated += () => _calls.Add("count");
    }

    [Fact]
    public void AFullScreenWindowCoversAndUncoversDownToTheNextOne()
    {
        var (a, b, c) = (Window("A", true), Window("B", false), Window("C", true));
        _stack.Show(a);
        _stack.Show(b);
        // Raised by hand so that the next window must take account of it: C goes to 200, above B's
        // 130.
        b.Depth = 130;
        _calls.Clear();

        _stack.Show(c);
        // Covered windows are hidden from the top down before the new one becomes visible.
        Assert.Equal(["B hidden", "A hidden", "C visible", "top C", "count"], Take());
        Assert.Equal(200, c.Depth);

        _stack.Close(c);
        // Uncovering also runs downwards and ends at A, the next full-screen window. B is now on
        // top, so A is sent to the background again.
        Assert.Equal(["C left", "C hidden", "B visible", "B uncovered", "A visible", "A uncovered", "A background", "top B", "count"], Take());
        Assert.Equal([a, b], _stack.VisibleViews());

        _stack.Close(b);
        // A was visible already, so it only comes to the foreground.
        Assert.Equal(["B left", "B hidden", "A foreground", "top A", "count"], Take());
    }

    [Fact]
    public void WindowsMoveUpAndOthersCloseAboveThem()
    {
        var (a, b, c) = (Window("A", true), Window("B", false), Window("C", false));
        _stack.Show(a);
        _stack.Show(b);
        _stack.Show(c);
        _calls.Clear();
        _stack.Show(c);
        Assert.Empty(Take());
        // B is already in the stack and moves above C, so the order is now A, C, B. That is why B
        // leaves before C below.
        _stack.Show(b);
        Assert.Equal(["C background", "B visible", "top B"], Take());

        _stack.CloseOtherToMakeVisible(a);
        Assert.Equal(["B left", "C left"], Take().Where(static call => call.EndsWith("left", StringComparison.Ordinal)));
        Assert.True(_stack.IsOnTop(a));
        // B has left the stack by now, so the request only logs a warning.
        _stack.CloseOtherToMakeVisible(b);
        Assert.Single(Lines.Warnings);

        _stack.CloseAll();
        Assert.Empty(_stack.VisibleViews());
        Assert.Null(_stack.OptionalPeek());
    }

    [Fact]
    public void OnlyTheTopWindowGetsFramesAndTheBackKey()
    {
        var (a, b) = (Window("A", true), Window("B", false));
        _stack.Show(a);
        _stack.Show(b);
        _calls.Clear();
        GameLoop.Step();
        Assert.Equal(["B update", "B late"], Take());
        InputQueue.Press(Key.Escape);
        InputQueue.Release(Key.Escape);
        GameLoop.Step();
        // The calls of the frame that takes the key are dropped, since the back call comes in the
        // next one. There it replaces Update for one frame, while LateUpdate still runs.
        _calls.Clear();
        GameLoop.Step();
        Assert.Equal(["B back", "B late"], Take());
        GameLoop.Step();
        Assert.Equal(["B update", "B late"], Take());
    }

    [Fact]
    public void OtherThreadsMayShowWindowsAndFailingOnesDontStopIt()
    {
        var a = Window("A", true);
        a.Fails = true;
        var thread = new Thread(() => _stack.Show(a));
        thread.Start();
        // By now the other thread has handed over its request, yet nothing is called until the
        // main thread's next frame.
        thread.Join();
        Assert.Empty(_calls);
        GameLoop.Step();
        Assert.True(_stack.IsOnTop(a));
        // The failure in OnVisible is logged, and the window stays on top all the same.
        Assert.Contains("view.OnVisible for FakeWindow", Assert.Single(Lines.Errors));
    }

    private FakeWindow Window(string name, bool fullScreen) => new(name, fullScreen, _calls);

    private string[] Take()
    {
        // Copies before clearing, since the windows keep writing to the same list.
        var calls = _calls.ToArray();
        _calls.Clear();
        return calls;
    }

    private sealed class FakeWindow(string name, bool fullScreen, List<string> calls) : IView
    {
        public bool Fails { get; set; }
        public SceneObject RootSceneObject { get; } = new(name);
        public float Opacity { get; set; }
        public int Depth { get; set; }

        public void OnVisible()
        {
            // Recorded before the throw, so a failing window still leaves its call in the list.
            calls.Add($"{name} visible");
            if (Fails)
                throw new InvalidOperationException();
        }

        public void OnHidden() => calls.Add($"{name} hidden");
        public void OnLeftStack() => calls.Add($"{name} left");
        public void OnUncovered() => calls.Add($"{name} uncovered");
        public void OnForegrounded() => calls.Add($"{name} foreground");
        public void OnBackgrounded() => calls.Add($"{name} background");
        public void OnEngineUpdate() => calls.Add($"{name} update");
        public void OnEngineLateUpdate() => calls.Add($"{name} late");
        public bool IsFullScreen() => fullScreen;
        public void OnBackButtonClicked() => calls.Add($"{name} back");
        public void Dispose() { }
        /// <summary>
        /// The name is what the top entries of the recorded calls print.
        /// </summary>
        public override string ToString() => name;
    }
}
