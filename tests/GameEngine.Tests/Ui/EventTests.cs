using System.Numerics;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Xunit;

namespace GameEngine.Tests.Ui;

public sealed class EventTests : IDisposable
{
    private readonly UiScene _ui = new();
    private readonly List<string> _log = [];

    public void Dispose() => _ui.Dispose();

    private Widget AddArea(string name, Component? parent, float x, int depth)
    {
        var widget = _ui.Add<Widget>(name, parent, x, depth: depth);
        widget.SceneObject.AddComponent<BoxCollider>();
        widget.ResizeCollider();
        var listener = EventListener.Of(widget.SceneObject);
        listener.Clicked += o => _log.Add($"click {o.Name}");
        listener.Pressed += (o, down) => _log.Add($"{(down ? "press" : "release")} {o.Name}");
        listener.Dragged += (o, _) => _log.Add($"drag {o.Name}");
        return widget;
    }

    [Fact]
    public void HitsGoByPanelDepthThenWidgetDepthAndPassThroughWhatIsClippedOrOff()
    {
        var low = _ui.AddPanel("Low", depth: 1);
        var high = _ui.AddPanel("High", depth: 2);
        AddArea("a", high, 0, depth: 0);
        var b = AddArea("b", high, 0, depth: 5);
        AddArea("c", low, 0, depth: 99);
        string? Top() => UiHits.ObjectAt(_ui.Pixels(0, 0))?.Name;
        Assert.Equal("b", Top());
        b.GetComponent<BoxCollider>()!.Enabled = false;
        Assert.Equal("a", Top());
        high.Clipping = PanelClipping.Clip;
        high.BaseClipRegion = new Vector4(0, 100, 50, 50);
        Assert.Equal("c", Top());
        low.Alpha = 0;
        Assert.Null(Top());
    }

    [Fact]
    public void ThePressedObjectGetsDragsAndReleaseAndNoClickAfterADrag()
    {
        AddArea("a", null, -100, 0);
        AddArea("b", null, 100, 0);
        _ui.Click(-100, 0);
        _ui.Drag(new Vector2(-100, 0), new Vector2(100, 0), steps: 2);
        Assert.Equal(["press a", "release a", "click a", "press a", "drag a", "drag a", "release a"], _log);
    }

    [Fact]
    public void AButtonClicksOnceAFrameOnlyWhenEnabledAndOnlyWithTheLeftButton()
    {
        var area = _ui.Add<Widget>("Button");
        area.SceneObject.AddComponent<BoxCollider>();
        area.ResizeCollider();
        var button = area.SceneObject.AddComponent<Button>();
        var clicks = 0;
        button.ClickHandlers.Add(() => throw new InvalidOperationException("A failing handler."));
        button.ClickHandlers.Add(() => clicks++);
        GameLoop.Step();
        _ui.Click(0, 0);
        _ui.Click(0, 0);
        Assert.Equal(1, clicks);
        GameLoop.Step();
        _ui.Click(0, 0, UiTouch.RightMouse);
        button.Enabled = false;
        _ui.Click(0, 0);
        Assert.Equal(1, clicks);
        button.Enabled = true;
        _ui.Click(0, 0);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void ANewWindowTakesNoClickThatBeganBeforeIt()
    {
        AddArea("old", null, 0, 0);
        GameLoop.Step(0.1f);
        _ui.Click(0, 0);
        AddArea("new", null, 0, 1);
        UiEvents.OnNewWindow();
        // The first comes too early to be meant, the second makes a double click of the one before the window.
        for (var early = 0; early < 2; early++)
        {
            GameLoop.Step(0.1f);
            _ui.Click(0, 0);
        }

        Assert.DoesNotContain("press new", _log);
        GameLoop.Step(0.1f);
        _ui.Click(0, 0);
        Assert.Contains("click new", _log);
    }

    [Fact]
    public void ASliderTellsAPlayersMoveFromOneByCode()
    {
        var bar = _ui.Add<Sprite>("Bar", width: 200, height: 20);
        bar.SceneObject.AddComponent<BoxCollider>();
        bar.ResizeCollider();
        var slider = bar.SceneObject.AddComponent<Slider>();
        slider.ForegroundWidget = bar;
        slider.NumberOfSteps = 5;
        var (changes, moves) = (0, 0);
        slider.Changed += _ => changes++;
        slider.Moved += _ => moves++;
        slider.Value = 0.3f;
        Assert.Equal((0.25f, 1, 0), (slider.Value, changes, moves));
        _ui.Drag(new Vector2(-50, 0), new Vector2(47, 0));
        Assert.Equal((0.75f, 3, 2), (slider.Value, changes, moves));
    }
}
