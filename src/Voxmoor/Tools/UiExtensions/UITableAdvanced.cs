/*
 * Lets the base lay out the table, then moves an odd last child to the middle when there are two
 * columns.
 */
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>A table that centres a lone last item below two columns.</summary>
public class UITableAdvanced : Table
{
    public override void Reposition()
    {
        base.Reposition();
        var children = GetChildren();
        if (children.Count % 2 == 0 || Columns != 2)
            return;
        // A local X of 0 is the middle only with this pivot.
        if (Pivot != WidgetPivot.Center)
        {
            if (Constants.IsDevelopmentBuild)
                Loggers.GUI.Warn("Add support for others pivots");
            return;
        }

        var last = children[^1];
        last.LocalPosition = last.LocalPosition with { X = 0 };
    }
}
