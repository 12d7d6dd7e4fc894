using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates;

namespace Showcase.Pages;

/// <summary>The theme's parts in windows with sample data.</summary>
internal static class WidgetPages
{
    [ShowcasePage("widgets")]
    public static void Widgets(Stage stage)
    {
        var root = Interface.Create(stage);
        Open(root, false);
    }

    /// <summary>The same window in fine units: it has to look the same.</summary>
    [ShowcasePage("widgets-fine")]
    public static void FineWidgets(Stage stage)
    {
        var root = Interface.Create(stage);
        Open(root, true);
    }

    [ShowcasePage("list")]
    public static void LongList(Stage stage)
    {
        var root = Interface.Create(stage);
        Interface.Show(root, () =>
        {
            var window = Theme.Root("Window");
            var frame = Theme.Frame(window).Pin(WidgetPivot.Center, 420, 420);
            Theme.Title(Theme.Plank(frame).Top(40, Gaps.Margin, Gaps.Margin), text: "10,000 rows").Inside(Gaps.Tight);
            var inset = Theme.Inset(frame).Inside(Gaps.Margin, top: 56);
            FillLongList(Theme.Scroll(inset), 370);
            return window;
        });
        foreach (var view in root.SceneObject.GetComponentsInChildren<ScrollView>())
            view.StartRoutine(Reset(view));
    }

    /// <summary>A solid body in a window: before its ground, behind what is nearer.</summary>
    [ShowcasePage("body-in-window")]
    public static void Body(Stage stage)
    {
        var root = Interface.Create(stage);
        Interface.Show(root, () =>
        {
            var window = Theme.Root("Window");
            var frame = Theme.Frame(window).Pin(WidgetPivot.Center, 360, 400);
            Theme.Title(Theme.Plank(frame).Top(40, Gaps.Margin, Gaps.Margin), text: "Turning body").Inside(Gaps.Tight);
            var inset = Theme.Inset(frame).Inside(Gaps.Margin, bottom: 60, top: 56);
            TurningCube(inset, 90);
            Theme.Button(frame, "Ok", "Done", ThemeColors.Positive).Pin(WidgetPivot.Bottom, 160, 40, 0, 12);
            return window;
        });
    }

    /// <summary>All at once: a window over a scene, with a long list, an input, a button and a turning body.</summary>
    [ShowcasePage("sample")]
    public static void Sample(Stage stage)
    {
        var root = Interface.Create(stage);
        stage.Camera.BackgroundColor = new Color(0.45f, 0.65f, 0.88f);
        var material = new Material("Entity/Opaque") { MainTexture = Interface.Checker() };
        for (var x = -6; x <= 6; x++)
        {
            for (var z = 0; z < 8; z++)
                stage.Show(Interface.Cube(), new Vector3(x, (x * x + z) % 3 * 0.25f - 1, z), material);
        }

        Interface.Show(root, () =>
        {
            var window = Theme.Root("Window");
            var frame = Theme.Frame(window).Pin(WidgetPivot.Center, 620, 400);
            Theme.Title(Theme.Plank(frame).Top(40, Gaps.Margin, Gaps.Margin), text: "Choose a player").Inside(Gaps.Tight);
            var list = Theme.Inset(frame).Inside(Gaps.Margin, right: 220, top: 100);
            FillLongList(Theme.Scroll(list), 360);
            var search = Theme.Input(frame, "Search", "Search players…").Pin(WidgetPivot.TopLeft, 390, 34, 10, 58);
            var side = Theme.Inset(frame, "Side").Right(200, Gaps.Margin, Gaps.Margin);
            side.Fill(left: 410, right: Gaps.Margin, bottom: 60, top: 58);
            TurningCube(side, 70);
            var presses = 0;
            var button = Theme.Button(frame, "Ok", "Choose", ThemeColors.Positive);
            button.ClickHandlers.Add(() => button.SceneObject.Find("Label")!.GetComponent<Label>()!.Text = $"Chosen {++presses} ×");
            button.Pin(WidgetPivot.BottomRight, 200, 40, 10, 12);
            return window;
        });
        foreach (var view in root.SceneObject.GetComponentsInChildren<ScrollView>())
            view.StartRoutine(Reset(view));
    }

    private static void FillLongList(ScrollView view, int width)
    {
        var container = view.SceneObject.Find("Container")!;
        for (var i = 0; i < 10_000; i++)
        {
            var row = Theme.Row(container.Transform, $"{i:00000}", i % 7 == 3 ? ThemeColors.Active : null).Sized(width, 32).MovedTo(0, -i * 34);
            Stretch(row, view);
            Theme.Text(row, "Name", $"Player {i * 7919 % 10000}", align: WidgetPivot.Left).Pin(WidgetPivot.Left, 200, 20, 12);
            Theme.Text(row, "Value", $"{i + 1}", color: ThemeColors.FaintText, align: WidgetPivot.Right).Pin(WidgetPivot.Right, 100, 20, 12);
        }
    }

    private static void TurningCube(Widget parent, float size)
    {
        var body = Theme.Group(parent, "Body");
        body.Transform.LocalPosition = new Vector3(0, 0, -80);
        body.Transform.LocalScale = new Vector3(size);
        body.Transform.LocalEulerAngles = new Vector3(-20, 35, 0);
        var renderer = body.AddComponent<MeshRenderer>();
        renderer.Mesh = Interface.Cube();
        renderer.SharedMaterials = [new Material("Entity/Opaque") { MainTexture = Interface.Checker() }];
        body.AddComponent<Turning>();
    }

    private static void Open(UiRoot root, bool typed)
    {
        var u = typed ? TemplateUnits.Fine : TemplateUnits.Plain;
        var shown = Interface.Show(root, () =>
        {
            var window = Theme.Root("Window", u);
            Theme.Backdrop(window, "Backdrop").Fill();
            var frame = Theme.Frame(window).Inside(Gaps.Wide);
            Theme.Title(Theme.Plank(frame).Top(44, 60, 12), text: "Workshop & Options").Inside(Gaps.Tight);
            Theme.Button(frame, "Back", icon: "Back").Pin(WidgetPivot.TopLeft, 42, 42, 12, 12);
            Theme.Button(frame, "Close", icon: "Close", color: ThemeColors.Negative).Pin(WidgetPivot.TopRight, 42, 42, 12, 12);

            var left = Theme.Inset(frame, "Left").Left(290, 14, 12).TopAt(1, -66);
            var y = 0;
            T Row<T>(T widget, int height, int width = 266) where T : Widget
            {
                widget.Pin(WidgetPivot.TopLeft, width, height, 12, 12 + y);
                y += height + 8;
                return widget;
            }

            Row(Theme.Button(left, "Play", "Play now", ThemeColors.Positive, "Next").Widget(), 40);
            Row(Theme.Button(left, "Edit", "Edit skin", icon: "Edit").Widget(), 40);
            var disabled = Theme.Button(left, "Off", "Not available");
            Row(disabled.Widget(), 40);
            disabled.IsActive = false;
            Row(Theme.Input(left, "Search", "Search players…").Widget(), 34);
            var named = Theme.Input(left, "Name");
            named.Value = "Brave Miner 27";
            Row(named.Widget(), 34);
            var toggle = Theme.Toggle(left, "Clouds", "Show clouds");
            toggle.Value = true;
            Row(toggle.Widget(), 26);
            Row(Theme.Toggle(left, "Shadows", "Shadows").Widget(), 26);
            var slider = Theme.Slider(left, "Volume");
            slider.Value = 0.62f;
            Row(slider.Widget(), 28);
            var progress = Theme.ProgressBar(left, "Progress");
            progress.Value = 0.35f;
            Row(progress.Widget(), 14);

            var list = Theme.Inset(frame, "List").Fill(left: 316, right: 250, bottom: 14, top: 66);
            var view = Theme.Scroll(list);
            var container = view.SceneObject.Find("Container")!;
            for (var i = 0; i < 14; i++)
            {
                var row = Theme.Row(container.Transform, $"Row {i}", i == 1 ? ThemeColors.Active : i == 3 ? ThemeColors.SelectedRow : null)
                    .Sized(212, 42).MovedTo(0, -i * 44);
                Stretch(row, view);
                Theme.Icon(row, "Icon", i % 3 == 0 ? "Star" : i % 3 == 1 ? "Heart" : "People").Pin(WidgetPivot.Left, 17.5f, 17.5f, 8);
                Theme.Text(row, "Name", $"Owned room {i + 1}", align: WidgetPivot.Left).Pin(WidgetPivot.TopLeft, 170, 18, 32, 5);
                Theme.Text(row, "Info", $"{i * 3 + 2}/30 online", Theme.SmallTextSize, ThemeColors.FaintText, WidgetPivot.Left)
                    .Pin(WidgetPivot.BottomLeft, 170, 14, 32, 5);
            }

            Theme.Badge(container.Transform.Children[2], "New");

            var right = Theme.Inset(frame, "Right").Right(226, 14, 12).TopAt(1, -66);
            var icons = new[]
            {
                "Close", "Back", "Next", "Up", "Down", "Plus", "Minus", "Check", "Gear", "Search", "Menu", "Star", "Heart", "Lock", "Coin", "Gem",
                "Chat", "People", "Trash", "Help", "Refresh", "Edit", "Camera", "Home", "Bell", "Book", "Sound", "Info", "Pin", "Sort", "Bag", "Sword",
            };
            for (var i = 0; i < icons.Length; i++)
                Theme.Button(right, icons[i], icon: icons[i]).Pin(WidgetPivot.TopLeft, 32, 32, 10 + i % 6 * 35, 10 + i / 6 * 36);
            for (var i = 0; i < 5; i++)
            {
                var slot = Theme.Picture(right, $"Slot {i}", "Slot", ThemeColors.SelectedRow).Pin(WidgetPivot.BottomLeft, 38, 38, 10 + i * 41, 12);
                if (i == 1)
                    Theme.Picture(slot, "Frame", "SlotFrame").Inside(-2);
                Theme.Text(slot, "Count", $"{i * 9 + 5}", Theme.SmallTextSize, align: WidgetPivot.BottomRight)
                    .Fill(left: 2, right: Gaps.Tight, bottom: 3, top: 20).Effect = LabelEffect.Outline;
            }

            var text = Theme.Text(right, "Text",
                "Wrapped text with [FFC857]colours[-] and [b]weight[/b]: it breaks at words and shrinks when there is no room.", 14,
                align: WidgetPivot.TopLeft);
            text.Inside(12, bottom: 60, top: 232);
            return window;
        });
        if (typed)
            shown.Transform.LocalScale = new Vector3(0.3125f);
        foreach (var view in root.SceneObject.GetComponentsInChildren<ScrollView>())
            view.StartRoutine(Reset(view));
    }

    /// <summary>From edge to edge of the view, however wide that is.</summary>
    private static void Stretch(Widget row, ScrollView view)
    {
        row.LeftAt(view, 0).RightAt(view, 1);
    }

    private static System.Collections.IEnumerator Reset(ScrollView view)
    {
        yield return null;
        view.ResetPosition();
    }

    private sealed class Turning : Component
    {
        protected override void OnUpdate() => Transform.Rotate(Vector3.UnitY, 40 * GameEngine.Timing.FrameTime.DeltaTime);
    }
}
