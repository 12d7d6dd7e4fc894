using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.Templates.View;

/// <summary>Lists of typed windows and their rows, which get as wide as their list.</summary>
internal static class FineRows
{
    /// <summary>A row with a ground that can be tapped and dragged.</summary>
    /// <param name="height">In interface units.</param>
    public static (T Template, Widget Root, UIButtonAdv Ground) Make<T>(string name, float height) where T : UIListItemTemplate, new()
    {
        var root = Theme.Root(name, TemplateUnits.Fine).Sized(560, height);
        (root.LeftAnchor.Relative, root.RightAnchor.Relative) = (0, 1);
        var ground = Theme.Row(root, "Ground").Fill();
        var button = ground.SceneObject.AddComponent<UIButtonAdv>();
        (button.HoverColor, button.PressedColor) = (ThemeColors.SelectedRow, ThemeColors.SelectedRow);
        var template = root.SceneObject.AddComponent<T>();
        template.Widget = root;
        return (template, root, button);
    }

    /// <summary>A table of such rows that scrolls in its parent.</summary>
    public static (ScrollView View, Table Table) List(Component parent, float gap = 2)
    {
        var scroll = Theme.Scroll(parent);
        scroll.ContentPivot = WidgetPivot.Top;
        var table = Theme.Table(scroll.MiddleContent().Transform, "Table");
        table.Pivot = WidgetPivot.Top;
        table.Order = ChildOrder.Alphabetic;
        table.Padded(0, gap);
        return (scroll, table);
    }

    /// <summary>Something without a look that can be tapped, and dragged to scroll the list.</summary>
    public static UIButtonAdv TapArea(Component parent, string name, int depth)
    {
        var area = Theme.Area(parent, name, tappable: true).Fill().RaisedTo(depth);
        area.SceneObject.AddComponent<DragScroll>();
        return area.SceneObject.AddComponent<UIButtonAdv>();
    }
}
