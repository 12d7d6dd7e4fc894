/*
 * Tests how a ScrollView places a column of ten rows within its clip region, and how drags,
 * throws, the wheel, a scroll bar and CenterOnChild move it. The constructor builds the scene anew
 * for each test: a clipped panel with the view on the same object, and rows that each have a
 * collider and a DragScroll. Tests act on the view directly or send pointer events through
 * UiScene, then let frames pass with GameLoop.Step where movement takes time. Positions are read
 * back through Top. With the region's middle at 0, its edges are at 50 and -50, and the 200 units
 * of rows overflow it by 100.
 */
using System.Numerics;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Xunit;

namespace GameEngine.Tests.Ui;

public sealed class ScrollTests : IDisposable
{
    private readonly UiScene _ui = new();
    private readonly ScrollView _view;

    /// <summary>A view of 100 x 100 over a column of rows, each 20 high.</summary>
    public ScrollTests()
    {
        var panel = _ui.AddPanel("View");
        panel.Clipping = PanelClipping.Clip;
        // The region is middle x, middle y, width and height: (0, 10, 100, 60) in a later test has
        // its top edge at 10 + 30 = 40.
        panel.BaseClipRegion = new Vector4(0, 0, 100, 100);
        _view = panel.SceneObject.AddComponent<ScrollView>();
        AddRows(10);
        GameLoop.Step();
    }

    public void Dispose() => _ui.Dispose();

    /// <summary>
    /// Row i has its middle at -20 * i, so the rows touch without gaps. Names and places start from
    /// 0 on each call: a second call puts its rows exactly over the first ones, under the same
    /// names.
    /// </summary>
    private void AddRows(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var row = _ui.Add<Sprite>($"{i}", _view, width: 90, height: 20);
            row.Transform.LocalPosition = new Vector3(0, -20 * i, 0);
            row.SceneObject.AddComponent<BoxCollider>();
            row.ResizeCollider();
            row.SceneObject.AddComponent<DragScroll>();
        }
    }

    /// <summary>
    /// The upper edge of a row in units of the root, whatever the scale of the root: the middle of
    /// the row is converted back into root space, and 10 is half its height. The row must exist, or
    /// Find gives null and this throws.
    /// </summary>
    private float Top(int row) => _ui.Root.Transform.InverseTransformPoint(_view.SceneObject.Find($"{row}")!.Transform.Position).Y + 10;

    [Fact]
    public void ItStartsAtTheTopAndKeepsWithinItsEnds()
    {
        _view.ResetPosition();
        Assert.Equal(50, Top(0), 2);
        _view.MoveRelative(new Vector3(0, 500, 0));
        Assert.True(_view.RestrictWithinBounds(true));
        // The last row rests on the lower edge: its bottom is at -50 and its top 20 higher. The
        // push of 500 was cut back to the 100 that the rows overflow by.
        Assert.Equal(-50 + 20, Top(9), 2);
        _view.SetDragAmount(0, 0.5f);
        // Half of the overflow of 100 is scrolled away, so the first row is 50 above the edge at
        // 50.
        Assert.Equal(100, Top(0), 2);
        Assert.False(_view.ShouldMoveHorizontally);
        Assert.True(_view.ShouldMoveVertically);
    }

    [Fact]
    public void ContentThatFitsStaysWhereItsPivotSays()
    {
        // Two rows are left, 40 high together, which fit into 100.
        for (var i = 2; i < 10; i++)
            _view.SceneObject.Find($"{i}")!.SetActive(false);
        _view.ResetPosition();
        Assert.Equal(50, Top(0), 2);
        _view.ContentPivot = WidgetPivot.Bottom;
        _view.ResetPosition();
        // With the lower pivot the 40 units stand on the edge at -50, so their top is at -10.
        Assert.Equal(-10, Top(0), 2);
        Assert.False(_view.ShouldMoveVertically);
    }

    /// <summary>Also when nobody asks for it.</summary>
    [Fact]
    public void AListThatGetsShorterAndAViewOfAnotherSizeShowTheRowsFromTheStart()
    {
        _view.ResetPosition();
        _view.Panel.BaseClipRegion = new Vector4(0, 10, 100, 60);
        GameLoop.Step();
        Assert.Equal(40, Top(0), 2);

        // The view is at its end before the region grows, and has to be at its end afterwards too,
        // without a call to the view itself.
        _view.SetDragAmount(0, 1);
        GameLoop.Step();
        _view.Panel.BaseClipRegion = new Vector4(0, 0, 100, 100);
        GameLoop.Step();
        Assert.Equal(-50 + 20, Top(9), 2);
        RemoveFrom(6);
        GameLoop.Step();
        // Six rows of 20 still overflow by 20, so the view stays at an end, now that of row 5.
        Assert.Equal(-50 + 20, Top(5), 2);

        // On its way back from beyond the old end it finds the new one.
        _view.MoveRelative(new Vector3(0, 50, 0));
        // Without the immediate move the way back takes frames, so the rows vanish while it is
        // still under way. The two that remain fit, and row 0 has to arrive at 50.
        _view.RestrictWithinBounds(false);
        RemoveFrom(2);
        Assert.True(GameLoop.StepUntil(() => MathF.Abs(Top(0) - 50) < 0.6f));

        void RemoveFrom(int first)
        {
            for (var i = first; i < 10; i++)
                _view.SceneObject.Find($"{i}")!.SetActive(false);
        }
    }

    [Fact]
    public void APullBeyondTheEndSpringsBackAndAThrowGoesOn()
    {
        _view.ResetPosition();
        // Pulls the content down by 40 although it is already at its start. It must have followed
        // at least 5 of them when the pointer lets go.
        _ui.Drag(new Vector2(0, 20), new Vector2(0, -20));
        Assert.True(Top(0) < 45);
        Assert.True(GameLoop.StepUntil(() => MathF.Abs(Top(0) - 50) < 0.6f));

        // Ten units for each frame, and the release follows with no pause, so that there is
        // momentum left to carry the rows on.
        _ui.Drag(new Vector2(0, -30), new Vector2(0, 0), steps: 3);
        var released = Top(0);
        for (var i = 0; i < 60; i++)
            GameLoop.Step();
        Assert.True(Top(0) > released + 5);
        // The momentum has to come to exactly 0 within the 60 frames, not just fade to something
        // small.
        Assert.Equal(0, _view.CurrentMomentum.Length());
    }

    [Fact]
    public void TheBarShowsThePlaceAndMovesIt()
    {
        var track = _ui.Add<Sprite>("Bar", x: 100, width: 10, height: 100);
        track.SceneObject.AddComponent<BoxCollider>();
        track.ResizeCollider();
        var bar = track.SceneObject.AddComponent<ScrollBar>();
        bar.IsVertical = true;
        bar.ForegroundWidget = track;
        _view.VerticalScrollBar = bar;
        _view.ResetPosition();
        Assert.Equal(0, bar.Value);
        // 100 visible units of 200.
        Assert.Equal(0.5f, bar.BarSize, 3);
        _ui.Click(0, 0);
        // The bar's foreground is half of the track, 50 units high, and so has 50 units to travel.
        // It starts between 50 and 0, where the press at 40 takes hold of it; 25 units down are
        // then 25 / 50 = 0.5.
        UiEvents.Press(UiTouch.LeftMouse, _ui.Pixels(100, 40));
        UiEvents.MoveMouse(_ui.Pixels(100, 15));
        Assert.Equal(0.5f, bar.Value, 3);
        Assert.Equal(100, Top(0), 1);
        // These rows cover the old ones, so the content keeps its height and the bar must keep its
        // value.
        AddRows(10);
        _view.UpdatePosition();
        Assert.Equal(0.5f, bar.Value, 3);

        // What takes the view's place has nothing to scroll.
        _view.SceneObject.SetActive(false);
        _view.ResetPosition();
        Assert.Equal(0, bar.Alpha);
        _view.SceneObject.SetActive(true);
        GameLoop.Step();
        Assert.Equal(1, bar.Alpha);
    }

    [Fact]
    public void TheWheelScrollsAlsoOverAButtonInsideAndPastTheEnd()
    {
        _view.ResetPosition();
        _view.SceneObject.Find("1")!.GetComponent<DragScroll>()!.DestroyNow();
        // After the reset row 1 lies between 30 and 10, so the pointer is over its middle. It has
        // a collider but no longer a DragScroll of its own.
        UiEvents.MoveMouse(_ui.Pixels(0, 20));
        UiEvents.Scroll(-1);
        for (var i = 0; i < 3; i++)
            GameLoop.Step();
        Assert.True(Top(0) > 55);
        var beyond = false;
        for (var i = 0; i < 60; i++)
        {
            UiEvents.Scroll(-1);
            GameLoop.Step();
            // The last row's top rests at -30 at the end. Each frame is looked at, because the
            // view may be beyond the end for only some of them.
            beyond |= Top(9) > -30 + 1;
        }

        Assert.True(beyond);
        Assert.True(GameLoop.StepUntil(() => MathF.Abs(Top(9) + 30) < 0.6f));
    }

    [Fact]
    public void OnlyVisibleRowsAreDrawnAndAChildCanBeCentred()
    {
        _view.ResetPosition();
        GameLoop.Step();
        Assert.Null(UiHits.ObjectAt(_ui.Pixels(0, 60)));
        var center = _view.SceneObject.AddComponent<CenterOnChild>();
        SceneObject? centered = null;
        center.Centered += o => centered = o;
        center.CenterOn(_view.SceneObject.Find("5")!, immediate: true);
        // The middle of row 5 is at 0, so its top is at 10. No frame passes here: an immediate
        // move and its Centered event must be done when CenterOn returns.
        Assert.Equal(10, Top(5), 2);
        Assert.Equal("5", centered?.Name);
    }
}
