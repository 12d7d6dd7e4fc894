/*
 * Builds the window for choosing a server before a session, along with the rows for a server, a
 * mode and a log group. The window has four pages in one content area and its main buttons on the
 * plank where a title would be. Unlike a typed window it fills no template component, so code that
 * uses it has to find the parts through the hierarchy, and their names count. Server and mode rows
 * share one set of columns, laid out by Put.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.SelectServer;

/// <summary>The developers' window before a session: plain, but with everything at hand.</summary>
internal static class SelectServerTemplate
{
    private const int RowHeight = 32;
    private const int DesignWidth = 800;

    [Template("View/SelectServer/SelectServerView")]
    public static SceneObject Window()
    {
        var window = new WindowFrame("SelectServerView");
        var (root, plank) = (window.Root, window.Plank);
        // The plank stays without its title, since the buttons use its room: from the right, Start
        // takes 4 to 144 and Config 148 to 188.
        window.Title.Hidden();
        Theme.Button(plank, "RightButton", icon: "Next").Pin(WidgetPivot.Left, 40, 32, 48);
        Theme.Button(plank, "StartButton", "Start", ThemeColors.Positive, "Play").Pin(WidgetPivot.Right, 140, 32, 4);
        var config = Theme.Button<UIStateButton>(plank, "ConfigButton", icon: "Globe").Pin(WidgetPivot.Right, 40, 32, 148);
        // The child "Icon" exists because the button was made with an icon. Leave that argument
        // out and this lookup fails.
        config.Icon = config.SceneObject.Find("Icon")!.GetComponent<Sprite>()!;
        config.IconActive = Theme.Icon(config, "IconActive", "Mend").Pin(WidgetPivot.Center, 17, 17, 0, 1);

        var servers = Page("Servers");
        var rows = Theme.Scroll(servers);
        rows.ContentPivot = WidgetPivot.TopLeft;
        rows.GetComponent<Panel>()!.Inside(Gaps.Tight, right: 16, top: 9);

        var logger = Page("Logger");
        Theme.Text(logger, "Info", "", 14, align: WidgetPivot.TopLeft).Top(90, Gaps.Margin, Gaps.Medium);
        var groups = Theme.Area(logger, "Table").Pin(WidgetPivot.TopLeft, 10, 10, 10, 104);
        groups.SceneObject.AddComponent<Table>().Columns = 4;

        var info = Page("Info");
        Theme.Text(info, "Title", "Configuration", 16, ThemeColors.TitleText).Top(26, Gaps.Margin, Gaps.Tight).MaxLineCount = 1;
        var sheet = Theme.Inset(info, "Text").Inside(Gaps.Small, top: 34);
        var scroll = Theme.Scroll(sheet);
        scroll.ContentPivot = WidgetPivot.TopLeft;
        // Made by hand inside the scroll view's container, but anchored to the sheet: the sheet
        // sets the width, and the label grows downwards with its text.
        var text = new SceneObject("Label", scroll.SceneObject.Find("Container")).AddComponent<Label>();
        (text.Pivot, text.FontSize, text.Overflow, text.Color, text.Depth) = (WidgetPivot.TopLeft, 12, LabelOverflow.ResizeHeight, ThemeColors.Text, 8);
        text.Alignment = TextAlignment.Left;
        text.LeftAt(sheet, 0, 10).RightAt(sheet, 1, -22);

        var settings = Page("SystemSettings");
        Theme.Text(settings, "Caption", "Frames per second", 14, align: WidgetPivot.Left).Pin(WidgetPivot.TopLeft, 220, 30, 12, 12);
        Theme.Input(settings, "TargetFrameRate").Pin(WidgetPivot.TopLeft, 120, 32, 240, 12);
        return root.SceneObject;

        // Each page fills the whole content, so the four lie on top of each other. None is hidden
        // here; whoever opens the window has to choose one.
        Widget Page(string name) => Theme.Area(window.Content, name).Fill();
    }

    /// <summary>Choice, id and versions have their size; the address takes the rest.</summary>
    [Template("View/SelectServer/ServerRow")]
    public static SceneObject ServerRow()
    {
        var row = Theme.Root("ServerRow").Sized(DesignWidth, RowHeight);
        var toggle = Theme.Toggle(row, "Toggle");
        // Rows share this number, which makes their toggles one choice across the list.
        toggle.Group = 105;
        Put(toggle.Widget(), 0, 28);
        Put(Input(row, "IdInput"), 34, 60);
        Put(Input(row, "CriticalVersionInput"), 100, 70);
        Put(Input(row, "RecommendedVersionInput"), 176, 70);
        // The address gets 800 - 252 - 50 = 498 and ends at 750, leaving 50 free at the right end.
        Put(Input(row, "Input"), 252, DesignWidth - 252 - 50);
        return row.SceneObject;
    }

    [Template("View/SelectServer/ModeRow")]
    public static SceneObject ModeRow()
    {
        var row = Theme.Root("ModeRow").Sized(DesignWidth, RowHeight);
        // Lines up with the server rows: the input has the place of IdInput, and the ground
        // reaches from 100 to the same end at 750.
        Put(Input(row, "Input"), 34, 60);
        var ground = Theme.Picture(row, "Background", "Row", ThemeColors.Row);
        var label = Theme.Text(ground, "Label", "Mode", 13, align: WidgetPivot.Left).Inside(Gaps.Medium, bottom: 2, top: 2);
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
        label.Sized(150, 22);
        Theme.MakeTappable(label);
        return label.SceneObject;
    }

    private static Widget Input(Widget row, string name) => Theme.Input(row, name).Widget();

    /// <summary>Side by side from the row's left end.</summary>
    private static void Put(Widget part, int x, int width)
    {
        // With the pivot on the left, x is the part's left edge and not its middle. The position
        // is set last, so that neither the pivot nor the size can shift it afterwards.
        part.Pivot = WidgetPivot.Left;
        part.Sized(width, RowHeight);
        part.Transform.LocalPosition = new Vector3(x, 0, 0);
    }
}
