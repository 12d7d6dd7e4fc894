/*
 * Builds the page of help links and the dialog about the latest update. OnlineHelp makes its
 * buttons from a list of names and icons and keeps no references, so other code has to look them
 * up in the scene object. LatestUpdate stores its labels and buttons in a template component
 * instead.
 */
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
        var window = new WindowFrame("OnlineHelpView");
        // Only a small anchor at the centre; the table arranges the buttons around it, whatever
        // their number.
        var area = Theme.Area(window.Content, "Table").Pin(WidgetPivot.Center, 10, 10);
        var table = area.SceneObject.AddComponent<UITableAdvanced>();
        (table.Columns, table.Padding, table.Pivot, table.CellAlignment) = (2, new Vector2(6, 5), WidgetPivot.Center, WidgetPivot.Center);
        foreach (var (name, icon) in new[]
                 {
                     ("Wiki", "Book"), ("Videos", "Play"), ("WebSite", "Globe"), ("Support", "Help"), ("Forum", "Chat"), ("Discord", "People"),
                     ("Facebook", "ThumbUp"), ("Twitter", "Bell"), ("RateUs", "Star"), ("More", "Bag"), ("ReportProblem", "Edit"),
                 })
        {
            // The name serves as both the object's name and the button's text, so a change to it
            // affects both.
            Theme.Button(area, name, name, name == "ReportProblem" ? ThemeColors.Positive : null, icon).Sized(280, 46);
        }

        return window.SceneObject;
    }

    [Template("View/MainMenu/LatestUpdateWindow")]
    public static SceneObject LatestUpdate()
    {
        var dialog = DialogFrame.Typed("LatestUpdateWindow", 500, 260, out LatestUpdateTemplate template, TemplateUnits.Plain);
        (template.WindowLabel, template.MessageLabel) = (dialog.Title, dialog.AddMessage());
        var line = Theme.Area(dialog.Card, "Buttons").InFooter();
        // The cell is as wide as a button and the gap beside it. Button subtracts Gaps.Medium from
        // the same 160, so the two numbers have to change together.
        template.ButtonsGrid = line.SceneObject.AddComponent<Grid>().Cells(160, Heights.Button);
        template.ButtonsGrid.Pivot = WidgetPivot.Center;
        template.LaterButton = Button("LaterButton");
        template.NeedHelpButton = Button("NeedHelpButton");
        template.UpdateButton = Button("UpdateButton", ThemeColors.Positive);
        template.VisitForumButton = Button("VisitForumButton", ThemeColors.Positive);
        template.GotItButton = Button("GotItButton", ThemeColors.Positive);
        return dialog.SceneObject;

        UIButtonAdv Button(string name, Color? color = null) =>
            Theme.Button(line, name, name, color).Sized(160 - Gaps.Medium, Heights.Button);
    }
}
