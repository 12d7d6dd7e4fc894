using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Xunit;

namespace GameEngine.Tests.Ui;

public sealed class LayoutTests : IDisposable
{
    private readonly UiScene _ui = new();

    public void Dispose() => _ui.Dispose();

    private static string Places(ChildLayout layout) =>
        string.Join(' ', layout.GetChildren().Select(c => $"{c.SceneObject.Name}:{c.LocalPosition.X:0},{c.LocalPosition.Y:0}"));

    private T Add<T>(params (string Name, int Width, int Height)[] children) where T : ChildLayout, new()
    {
        var layout = new SceneObject("Layout", _ui.Root.SceneObject).AddComponent<T>();
        foreach (var (name, width, height) in children)
            _ui.Add<Widget>(name, layout, width: width, height: height);
        return layout;
    }

    [Fact]
    public void AGridFillsLinesAndLeavesOutInactiveChildren()
    {
        var grid = Add<Grid>(("b", 10, 10), ("a", 10, 10), ("B", 10, 10), ("c", 10, 10));
        (grid.CellWidth, grid.CellHeight, grid.MaxPerLine) = (20, 30, 2);
        var calls = 0;
        grid.Repositioned = () => calls++;
        grid.RepositionNow = true;
        grid.RepositionNow = true;
        GameLoop.Step();
        Assert.Equal(1, calls);
        Assert.Equal("b:0,0 a:20,0 B:0,-30 c:20,-30", Places(grid));
        grid.Order = ChildOrder.Alphabetic;
        grid.SceneObject.Find("a")!.SetActive(false);
        grid.Reposition();
        Assert.Equal("B:0,0 b:20,0 c:0,-30", Places(grid));
        grid.Pivot = WidgetPivot.Center;
        grid.Reposition();
        Assert.Equal("B:-10,15 b:10,15 c:-10,-15", Places(grid));
    }

    [Fact]
    public void AGridHiddenBeforeItsLayoutIsLaidOutWhenItIsShown()
    {
        var grid = Add<Grid>(("a", 10, 10), ("b", 10, 10));
        (grid.CellWidth, grid.CellHeight) = (20, 30);
        grid.RepositionNow = true;
        grid.SceneObject.SetActive(false);
        GameLoop.Step();
        grid.SceneObject.SetActive(true);
        GameLoop.Step();
        Assert.Equal("a:0,0 b:20,0", Places(grid));
    }

    [Fact]
    public void ATableIsAsLargeAsItsContent()
    {
        var table = Add<Table>(("a", 40, 20), ("b", 10, 10), ("c", 20, 30), ("d", 30, 10));
        table.Columns = 2;
        table.Padding = new Vector2(1, 2);
        table.Reposition();
        Assert.Equal("a:21,-12 b:48,-7 c:11,-41 d:58,-31", Places(table));
        table.CellAlignment = WidgetPivot.Center;
        table.Pivot = WidgetPivot.Top;
        table.Reposition();
        Assert.Equal("a:-16,-12 b:21,-12 c:-16,-41 d:21,-41", Places(table));
    }

    [Fact]
    public void ASteadyFrameAllocatesNothingAndEqualTexturesShareADrawCall()
    {
        var panel = _ui.AddPanel("Panel");
        for (var i = 0; i < 40; i++)
        {
            var back = _ui.Add<TextureWidget>($"{i}", panel, width: 10, height: 10, depth: 1);
            back.MainTexture = Texture2D.White;
            var label = _ui.Add<Label>("Text", back, depth: 2);
            label.Text = $"Row {i}";
            label.SetAnchor(back.Transform);
        }

        for (var i = 0; i < 6; i++)
            GameLoop.Step();
        Assert.Equal(2, panel.DrawCalls);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            GameLoop.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void AWidgetFindsItsPanelAfterEveryMove()
    {
        var (a, b) = (_ui.AddPanel("A"), _ui.AddPanel("B"));
        var widget = _ui.Add<TextureWidget>("Widget", a);
        widget.Transform.SetParent(b.Transform);
        GameLoop.Step();
        Assert.Equal(b, widget.Panel);
        Assert.Empty(a.Widgets);
        var inner = new SceneObject("Inner", b.SceneObject);
        widget.Transform.SetParent(inner.Transform);
        var panel = inner.AddComponent<Panel>();
        Assert.Equal(panel, widget.Panel);
        panel.DestroyNow();
        GameLoop.Step();
        Assert.Equal(b, widget.Panel);
    }

    [Fact]
    public void TweensPlayBothWaysAndTellOnce()
    {
        var widget = _ui.Add<Widget>("Widget");
        var tween = widget.SceneObject.AddComponent<TweenAlpha>();
        (tween.From, tween.To, tween.Duration) = (0, 1, 0.5f);
        var calls = 0;
        tween.SetFinishedOnce(() => calls++);
        GameLoop.Step(0.25f); // The first frame shows the start.
        Assert.Equal(0, widget.Alpha);
        GameLoop.Step(0.25f);
        Assert.Equal(0.5f, widget.Alpha, 3);
        GameLoop.Step(1);
        Assert.Equal((1f, false, 1), (widget.Alpha, tween.Enabled, calls));
        tween.PlayReverse();
        for (var i = 0; i < 4; i++)
            GameLoop.Step(0.25f);
        Assert.Equal((0f, 1), (widget.Alpha, calls));
    }
}
