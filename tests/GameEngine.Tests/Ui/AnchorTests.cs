using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Ui.Widgets;
using Xunit;

namespace GameEngine.Tests.Ui;

public sealed class AnchorTests : IDisposable
{
    private readonly UiScene _ui = new();

    public void Dispose() => _ui.Dispose();

    [Fact]
    public void AScaledWidgetFillsTheScreenAndFollowsItsSize()
    {
        // 1280 x 960 pixels are 640 x 480 units, or 2048 x 1536 of a template's.
        var window = _ui.Add<Widget>("Window");
        window.Transform.LocalScale = new Vector3(0.3125f);
        window.SetAnchor(_ui.Root.Transform);
        var corner = _ui.Add<Widget>("Corner", window, width: 50, height: 50);
        corner.LeftAnchor.Set(window.Transform, 1, -60);
        corner.RightAnchor.Set(window.Transform, 1, -10);
        corner.TopAnchor.Set(window.Transform, 1, -10);
        GameLoop.Step();
        Assert.Equal((2048, 1536), (window.Width, window.Height));
        Assert.True(Vector3.Distance(new Vector3(1024 - 35, 768 - 35, 0), corner.Transform.LocalPosition) < 0.01f);
        Screen.SetSize(1920, 1080);
        GameLoop.Step();
        Assert.Equal((2731, 1536), (window.Width, window.Height));
        Assert.Equal(16 / 9f, window.WorldCorners[2].X, 4);
        Assert.Equal(50, corner.Height);
    }

    [Fact]
    public void TargetsMayLieInOtherPanelsBeInactiveAndHangOnOthers()
    {
        var panel = _ui.AddPanel("Panel");
        panel.Transform.LocalScale = new Vector3(0.5f);
        var first = _ui.Add<Widget>("First", panel, width: 100, height: 40);
        first.RightAnchor.Set(_ui.Root.Transform, 1, 0);
        first.SceneObject.SetActive(false);
        var second = _ui.Add<Widget>("Second", width: 30, height: 20);
        second.RightAnchor.Set(first.Transform, 0, -5);
        GameLoop.Step();
        // The first is 100 wide at half scale and ends at the screen's edge (320); the second ends 5 before it.
        Assert.Equal(320 - 50 - 5 - 15, second.Transform.LocalPosition.X, 3);
        second.LeftAnchor.Set(_ui.Root.Transform, 0, 0);
        GameLoop.Step();
        Assert.Equal(585, second.Width);
        Assert.Equal(20, second.Height);
    }

    [Fact]
    public void AWidgetFollowsWhenBothItsSidesMoveAtOnce()
    {
        var panel = _ui.Add<Widget>("Panel", width: 200, height: 100);
        var inner = _ui.Add<Widget>("Inner", panel);
        inner.SetAnchor(panel.Transform, 0, 0, 0, 0);
        foreach (var (margin, width) in new[] { (0.1f, 160), (0.3f, 80), (0.2f, 120), (0.4f, 40) })
        {
            (inner.LeftAnchor.Relative, inner.RightAnchor.Relative) = (margin, 1 - margin);
            GameLoop.Step();
            Assert.Equal(width, inner.Width);
        }
    }

    [Fact]
    public void SizesSetByCodeHoldAgainstAnchorsAndListenersHearOfThem()
    {
        var panel = _ui.Add<Widget>("Panel", width: 200, height: 100);
        var inner = _ui.Add<Widget>("Inner", panel);
        inner.SetAnchor(panel.Transform, 10, -10, 10, -10);
        var calls = 0;
        inner.DimensionsChanged = () =>
        {
            calls++;
            if (calls == 3)
                inner.DimensionsChanged = null;
        };
        GameLoop.Step();
        GameLoop.Step();
        Assert.Equal((180, 80, 1), (inner.Width, inner.Height, calls));
        inner.Width = 100;
        GameLoop.Step();
        Assert.Equal((100, 2, 50), (inner.Width, calls, inner.LeftAnchor.Absolute));
        panel.SceneObject.SetActive(false);
        GameLoop.Step();
        panel.SceneObject.SetActive(true);
        GameLoop.Step();
        panel.Width = 300;
        GameLoop.Step();
        Assert.Equal((200, 3), (inner.Width, calls));
    }

    [Fact]
    public void ChangingThePivotKeepsThePicture()
    {
        var widget = _ui.Add<Widget>("Widget", x: 10, y: 20, width: 40, height: 30);
        var before = widget.WorldCorners.ToArray();
        foreach (var pivot in Enum.GetValues<WidgetPivot>())
        {
            widget.Pivot = pivot;
            for (var i = 0; i < 4; i++)
                Assert.True(Vector3.Distance(before[i], widget.WorldCorners[i]) < 1e-5f, $"{pivot}");
        }
    }
}
