using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.LatestUpdate.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.MainMenu;

internal static class HelpTemplates
{
    [Template("View/MainMenu/OnlineHelpView")]
    public static SceneObject OnlineHelp()
    {
        var window = PlainWindow.Make("OnlineHelpView");
        var content = Theme.Frame(window.SafeArea, "Content").Fill(PlainWindow.Edge, PlainWindow.Edge, PlainWindow.Edge, PlainWindow.Top);
        var area = Theme.Area(content, "Table").Pin(WidgetPivot.Center, 10, 10);
        var table = area.SceneObject.AddComponent<Table>();
        (table.Columns, table.Padding, table.Pivot, table.CellAlignment) = (2, new Vector2(6, 5), WidgetPivot.Center, WidgetPivot.Center);
        foreach (var (name, icon) in new[]
                 {
                     ("Wiki", "Book"), ("Videos", "Play"), ("WebSite", "Globe"), ("Support", "Help"), ("Forum", "Chat"), ("Discord", "People"),
                     ("Facebook", "ThumbUp"), ("Twitter", "Bell"), ("RateUs", "Star"), ("More", "Bag"), ("ReportProblem", "Edit"),
                 })
            Theme.Button<UIButtonAdv>(area, name, name, name == "ReportProblem" ? ThemeColors.Positive : null, icon)
                .GetComponent<Widget>()!.SetDimensions(280, 46);
        return window.Root.SceneObject;
    }

    [Template("View/MainMenu/LatestUpdateWindow")]
    public static SceneObject LatestUpdate()
    {
        var root = Theme.Root("LatestUpdateWindow", width: 640, height: 480);
        var template = root.SceneObject.AddComponent<LatestUpdateTemplate>();
        template.FullScreenWidget = Theme.Backdrop(root, "Shade", ThemeColors.Shade);
        template.SafeAreaWidget = root;
        var ground = Theme.Frame(root).RaisedTo(3).Pin(WidgetPivot.Center, 500, 260);
        Theme.MakeTappable(ground);
        template.WindowLabel = Theme.Title(ground, "WindowLabel");
        template.WindowLabel.Transform.Parent!.GetComponent<Widget>()!.Top(36, 10, 10);
        template.MessageLabel = Theme.Text(ground, "Message", "Message").Fill(18, 18, 72, 54);
        var line = Theme.Area(ground, "Buttons").Pin(WidgetPivot.Bottom, 10, 40, 0, 14);
        template.ButtonsGrid = line.SceneObject.AddComponent<Grid>();
        (template.ButtonsGrid.CellWidth, template.ButtonsGrid.CellHeight, template.ButtonsGrid.Pivot) = (156, 40, WidgetPivot.Center);
        template.LaterButton = Button("LaterButton");
        template.NeedHelpButton = Button("NeedHelpButton");
        template.UpdateButton = Button("UpdateButton", ThemeColors.Positive);
        template.VisitForumButton = Button("VisitForumButton", ThemeColors.Positive);
        template.GotItButton = Button("GotItButton", ThemeColors.Positive);
        return root.SceneObject;

        UIButtonAdv Button(string name, Color? color = null)
        {
            var button = Theme.Button<UIButtonAdv>(line, name, name, color);
            button.GetComponent<Widget>()!.SetDimensions(148, 40);
            return button;
        }
    }
}
