/*
 * Measures UI frames by calling GameLoop.Step on a prepared scene. Each setup resets the engine
 * through Start, builds its own widgets and steps five frames, which keeps the work of the first
 * frames out of the measurement. The three window benchmarks share the labels and panel of
 * BuildWindow, while the scrolling one needs the view of BuildList. The counter runs on between
 * calls, so that each changing benchmark gives the next frame something new to do.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using GameEngine;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates;

namespace Voxmoor.Benchmarks;

/// <summary>
/// A window of 500 widgets, half of them texts: a frame in which nothing changes, one text changes, or everything is built
/// anew. One change has to cost less than a tenth of all. And a scrolled list of 10,000 rows.
/// </summary>
[MemoryDiagnoser]
public class InterfaceLayout
{
    private readonly List<Label> _labels = [];
    private Panel _panel = null!;
    private ScrollView _view = null!;
    private int _count;

    [GlobalSetup(Targets = [nameof(NothingChanges), nameof(OneTextChanges), nameof(EverythingIsBuiltAnew)])]
    public void BuildWindow()
    {
        var root = Start();
        var window = Theme.Root("Window");
        window.Transform.SetParent(root.Transform);
        for (var i = 0; i < 250; i++)
        {
            var row = Theme.Row(window, $"{i}").Sized(90, 8).MovedTo(i % 5 * 100 - 200, i / 5 * 9 - 220);
            _labels.Add(Theme.Text(row, "Text", $"Row number {i}", 8).Fill(4, 4));
        }

        _panel = new SceneObject("Panel", root.SceneObject).AddComponent<Panel>();
        window.Transform.SetParent(_panel.Transform);
        for (var i = 0; i < 5; i++)
            GameLoop.Step();
    }

    [GlobalSetup(Target = nameof(ScrollTenThousandRows))]
    public void BuildList()
    {
        var root = Start();
        var window = Theme.Root("Window").Sized(400, 400);
        window.Transform.SetParent(root.Transform);
        _view = Theme.Scroll(window);
        var container = _view.SceneObject.Find("Container")!;
        for (var i = 0; i < 10_000; i++)
        {
            var row = Theme.Row(container.Transform, $"{i:00000}").Sized(370, 32).MovedTo(0, -i * 34);
            Theme.Text(row, "Name", $"Player {i}", align: WidgetPivot.Left).Pin(WidgetPivot.Left, 200, 20, 12);
            Theme.Text(row, "Value", $"{i}", align: WidgetPivot.Right).Pin(WidgetPivot.Right, 100, 20, 12);
        }

        for (var i = 0; i < 5; i++)
            GameLoop.Step();
        _view.ResetPosition();
    }

    [Benchmark]
    public void NothingChanges() => GameLoop.Step();

    [Benchmark]
    public void OneTextChanges()
    {
        // The index is evaluated before the increment, so both sides use the same count. Counts 0
        // to 249 write "one" to each label in turn and 250 to 499 write "two", so a label never
        // receives the text it already has.
        _labels[_count % _labels.Count].Text = _count++ / _labels.Count % 2 == 0 ? "Row number one" : "Row number two";
        GameLoop.Step();
    }

    [Benchmark(Baseline = true)]
    public void EverythingIsBuiltAnew()
    {
        _count++;
        foreach (var label in _labels)
            label.Text = _count % 2 == 0 ? "Row number one" : "Row number two";
        _panel.Invalidate();
        GameLoop.Step();
    }

    [Benchmark]
    public void ScrollTenThousandRows()
    {
        // 1,000 steps of 7 are followed by 1,000 steps of -7, so the moves add up to zero after
        // 2,000 calls and the list doesn't drift towards an end.
        _view.MoveRelative(new Vector3(0, _count++ % 2000 < 1000 ? 7 : -7, 0));
        GameLoop.Step();
    }

    [GlobalCleanup]
    public void End() => EngineSystems.Reset();

    private static UiRoot Start()
    {
        EngineSystems.Reset();
        return new SceneObject("UIRoot") { Layer = Layers.Ui }.AddComponent<UiRoot>();
    }
}
