/*
 * Builds the help window that lists the controls. Window divides the page by fractions, one share
 * for each column across and one for each line down, and Show fills a share with its line. Whether
 * Cap and Icon are set decides if that line becomes a heading, a key with text or a key with an
 * icon.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.ControlsHelp.View;

namespace Voxmoor.Templates.View.MainMenu;

/// <summary>The keys in two columns, each on a cap beside what it does.</summary>
internal static class ControlsHelpWindow
{
    private const float CapWidth = 78;

    [Template("View/MainMenu/ControlsHelp")]
    public static SceneObject Window()
    {
        var window = new WindowFrame("ControlsHelp");
        var page = Theme.Area(window.Content, "Keys").Inside(Gaps.Margin);
        // The longest column sets the row height for all. Being a float, it also keeps row / rows
        // from being an integer division: with 10 rows, row 2 spans 0.8 down to 0.7.
        var rows = (float)ControlsHelpLine.Columns.Max(column => column.Length);
        foreach (var (column, lines) in ControlsHelpLine.Columns.Index())
        {
            foreach (var (row, line) in lines.Index())
                Show(Theme.Area(page, line.Name).Fill().Between(column / 2f, (column + 1) / 2f).TopAt(1 - row / rows).BottomAt(1 - (row + 1) / rows), line);
        }

        return window.SceneObject;
    }

    private static void Show(Widget row, ControlsHelpLine line)
    {
        var isHeading = line.Cap == null;
        Theme.Text(row, "Label", line.Name, isHeading ? 16 : 14, isHeading ? ThemeColors.Accent : null, WidgetPivot.Left)
            .Fill(left: isHeading ? 2 : CapWidth + Gaps.Medium).MaxLineCount = 1;
        if (isHeading)
            return;
        var cap = Theme.Picture(row, "Cap", "Button", ThemeColors.Button).Pin(WidgetPivot.Left, CapWidth, 25);
        var text = Theme.Text(cap, "Text", line.Cap!, 13).Inside(3, bottom: 4, top: 1);
        text.MaxLineCount = 1;
        if (line.Icon == null)
            return;
        // With an empty cap text the icon stands in the middle; otherwise it moves aside and the
        // text makes room for it.
        var hasText = line.Cap!.Length > 0;
        Theme.Icon(cap, "Icon", line.Icon).Pin(WidgetPivot.Center, Theme.IconSize, Theme.IconSize, hasText ? 22 : 0, 1);
        text.FromRight(hasText ? 26 : 3);
    }
}
