using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Shared;

internal static class ListParts
{
    /// <summary>The frame of a paged list. It is placed like any widget; its rows come from a factory.</summary>
    public static Widget PagedList(Component parent, string name)
    {
        var list = Theme.Inset(parent, name);
        var view = Theme.Scroll<UIScrollViewAdv>(list);
        view.VerticalScrollBar!.SceneObject.Name = "ScrollBar";
        view.ContentPivot = WidgetPivot.Top;
        return list;
    }

    /// <summary>The object that holds what is scrolled, put below the middle of the view, where centred rows belong.</summary>
    public static SceneObject MiddleContent(this ScrollView scroll)
    {
        var container = scroll.SceneObject.Find("Container")!;
        var panel = scroll.Panel;
        container.Transform.LocalPosition = new((panel.LeftAnchor.Absolute + panel.RightAnchor.Absolute) / 2f, 0, 0);
        return container;
    }

    /// <summary>The same with a notice for when it is empty and a sign for when it is being filled.</summary>
    public static Widget WaitingList(Component parent, string name)
    {
        var list = PagedList(parent, name);
        Theme.Text(list, "Label", "", Theme.TextSize, ThemeColors.FaintText).Fill(left: 20, right: 20);
        Theme.Spinner(list);
        return list;
    }
}
