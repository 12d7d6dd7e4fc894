using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.SelectServer;

/// <summary>The developers' window before a session: plain, but with everything at hand.</summary>
internal static class SelectServerTemplate
{
    private const int Edge = PlainWindow.Edge;
    private const int RowHeight = 32;
    private const int DesignWidth = 800;

    [Template("View/SelectServer/SelectServerView")]
    public static SceneObject Window()
    {
        var root = Theme.Root("SelectServerView");
        Theme.Backdrop(root, "Backdrop").Fill();
        var safe = Theme.Area(root, "SafeArea").Fill().RaisedTo(2);
        var plank = Theme.Picture(safe, "Plank", "Wood").Top(PlainWindow.PlankHeight, Edge, Edge);
        Theme.Button<UIButtonAdv>(plank, "LeftButton", icon: "Back").GetComponent<Widget>()!.Pin(WidgetPivot.Left, 40, 32, 4);
        Theme.Button<UIButtonAdv>(plank, "RightButton", icon: "Next").GetComponent<Widget>()!.Pin(WidgetPivot.Left, 40, 32, 48);
        Theme.Button<UIButtonAdv>(plank, "StartButton", "Start", ThemeColors.Positive, "Play").GetComponent<Widget>()!.Pin(WidgetPivot.Right, 140, 32, 4);
        var config = Theme.Button<UIStateButton>(plank, "ConfigButton", icon: "Globe");
        config.GetComponent<Widget>()!.Pin(WidgetPivot.Right, 40, 32, 148);
        config.Icon = config.SceneObject.Find("Icon")!.GetComponent<Sprite>()!;
        config.IconActive = Theme.Icon(config, "IconActive", "Mend").Pin(WidgetPivot.Center, 17, 17, 0, 1);

        var servers = Page("Servers");
        var rows = Theme.Scroll(servers);
        rows.ContentPivot = WidgetPivot.TopLeft;
        rows.GetComponent<Panel>()!.Fill(4, 16, 4, 9);

        var logger = Page("Logger");
        Theme.Text(logger, "Info", "", 14, align: WidgetPivot.TopLeft).Top(90, 10, 8);
        var groups = Theme.Area(logger, "Table").Pin(WidgetPivot.TopLeft, 10, 10, 10, 104);
        groups.SceneObject.AddComponent<Table>().Columns = 4;

        var info = Page("Info");
        Theme.Text(info, "Title", "Configuration", 16, ThemeColors.TitleText).Top(26, 10, 4).MaxLineCount = 1;
        var scroll = Theme.Scroll(Theme.Inset(info, "Text").Fill(6, 6, 6, 34));
        scroll.ContentPivot = WidgetPivot.TopLeft;
        var text = new SceneObject("Label", scroll.SceneObject.Find("Container")).AddComponent<Label>();
        (text.Pivot, text.FontSize, text.Overflow, text.Color, text.Depth) = (WidgetPivot.TopLeft, 12, LabelOverflow.ResizeHeight, ThemeColors.Text, 8);
        (text.Width, text.Alignment) = (590, TextAlignment.Left);

        var settings = Page("SystemSettings");
        Theme.Text(settings, "Caption", "Frames per second", 14, align: WidgetPivot.Left).Pin(WidgetPivot.TopLeft, 220, 30, 12, 12);
        Theme.Input<UIInputAdvanced>(settings, "TargetFrameRate").GetComponent<Widget>()!.Pin(WidgetPivot.TopLeft, 120, 32, 240, 12);
        return root.SceneObject;

        Sprite Page(string name) => Theme.Frame(safe, name).Fill(Edge, Edge, Edge, PlainWindow.Top);
    }

    /// <summary>Choice, id and versions have their size; the address takes the rest.</summary>
    [Template("View/SelectServer/ServerRow")]
    public static SceneObject ServerRow()
    {
        var row = Theme.Root("ServerRow", width: DesignWidth, height: RowHeight);
        var toggle = Theme.Toggle(row, "Toggle");
        toggle.Group = 105;
        Put(toggle.GetComponent<Widget>()!, 0, 28);
        Put(Input(row, "IdInput"), 34, 60);
        Put(Input(row, "CriticalVersionInput"), 100, 70);
        Put(Input(row, "RecommendedVersionInput"), 176, 70);
        Put(Input(row, "Input"), 252, DesignWidth - 252 - 50);
        return row.SceneObject;
    }

    [Template("View/SelectServer/ModeRow")]
    public static SceneObject ModeRow()
    {
        var row = Theme.Root("ModeRow", width: DesignWidth, height: RowHeight);
        Put(Input(row, "Input"), 34, 60);
        var ground = Theme.Picture(row, "Background", "Row", ThemeColors.Row);
        var label = Theme.Text(ground, "Label", "Mode", 13, align: WidgetPivot.Left).Fill(8, 8, 2, 2);
        label.MaxLineCount = 1;
        Theme.MakeTappable(label);
        Put(ground, 100, DesignWidth - 150);
        return row.SceneObject;
    }

    [Template("View/SelectServer/LogGroup")]
    public static SceneObject LogGroup()
    {
        var label = new SceneObject("LogGroup").AddComponent<Label>();
        (label.FontSize, label.Pivot, label.Depth) = (14, WidgetPivot.Left, 8);
        label.SetDimensions(150, 22);
        Theme.MakeTappable(label);
        return label.SceneObject;
    }

    private static Widget Input(Widget row, string name) => Theme.Input<UIInputAdvanced>(row, name).GetComponent<Widget>()!;

    /// <summary>Side by side from the row's left end.</summary>
    private static void Put(Widget part, int x, int width)
    {
        part.Pivot = WidgetPivot.Left;
        part.SetDimensions(width, RowHeight);
        part.Transform.LocalPosition = new Vector3(x, 0, 0);
    }
}
