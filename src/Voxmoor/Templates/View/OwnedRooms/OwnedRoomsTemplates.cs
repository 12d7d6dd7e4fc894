using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.OwnedRooms;

/// <summary>The window with players' rooms: a strip, six tabs, and below them one page at a time.</summary>
internal static class OwnedRoomsTemplates
{
    private const int Edge = PlainWindow.Edge;
    private const int TabHeight = 36;
    private const int IconTab = 50;
    private const int Margin = 8;

    [Template("View/OwnedRooms/OwnedRoomsView")]
    public static SceneObject Window()
    {
        var root = Theme.Root("OwnedRoomsView");
        Theme.Backdrop(root, "Backdrop").Fill();
        var safe = Theme.Backdrop(root, "SafeArea");
        safe.RaisedTo(2);

        var strip = Theme.Picture(safe, "TopStrip", "Wood").Top(PlainWindow.PlankHeight, Edge, Edge);
        Theme.Button<UIButtonAdv>(strip, "BackButton", icon: "Back").GetComponent<Widget>()!.Pin(WidgetPivot.Left, 40, 32, 4);
        var title = Theme.Text(strip, "Title", "Maps", Theme.TitleSize, ThemeColors.TitleText).Fill(152, 152, 3, 3);
        (title.Bold, title.MaxLineCount) = (true, 1);
        Theme.Button<UIButtonAdv>(strip, "RefreshButton", "Refresh", icon: "Refresh", size: 14).GetComponent<Widget>()!.Pin(WidgetPivot.Right, 144, 32, 4);

        Tabs(Theme.Area(safe, "Tabs").Top(TabHeight, Edge, PlainWindow.Top - 2));
        var inner = Theme.Frame(safe, "Inner").Fill(Edge, Edge, Edge, PlainWindow.Top + TabHeight + 2);
        Theme.MakeTappable(inner);

        var lists = Theme.Area(inner, "Lists").Fill(4, 4, Margin, 4);
        Public(lists, "First", 0);
        Public(lists, "Second", 1);
        Public(lists, "Third", 2);
        ListParts.WaitingList(Page(inner, "Friends"), "List").Fill(Margin, Margin, Margin, Margin);
        ListParts.WaitingList(Page(inner, "Recent"), "List").Fill(Margin, Margin, Margin, Margin);

        var own = Page(inner, "OwnMaps");
        ListParts.WaitingList(own, "List").Fill(Margin, Margin, 56, Margin);
        Theme.Button<UIButtonAdv>(own, "ActionButton", "New map", ThemeColors.Positive, "Plus").GetComponent<Widget>()!.Pin(WidgetPivot.Bottom, 220, 40, 0, 8);

        var find = Page(inner, "Find");
        var input = Theme.Input<UIInputAdvanced>(find, "Input");
        input.CharacterLimit = 50;
        input.GetComponent<Widget>()!.Top(36, Margin, Margin).RightAnchor.Set(1, -70);
        Theme.Button<UIButtonAdv>(find, "ActionButton", "", ThemeColors.Positive, "Search")
            .GetComponent<Widget>()!.Pin(WidgetPivot.TopRight, 56, 36, Margin, Margin);
        ListParts.WaitingList(find, "List").Fill(Margin, Margin, Margin, 52);

        RoomFormTemplate.Build(Theme.Frame(inner, "Create").Fill());
        return root.SceneObject;
    }

    private static Widget Page(Widget inner, string name) => Theme.Area(inner, name).Fill();

    /// <summary>Three names share what three pictures leave.</summary>
    private static void Tabs(Widget row)
    {
        foreach (var (i, name) in new[] { "OwnMaps", "Creative", "Survival" }.Index())
        {
            var tab = Tab(name, "", name).Fill();
            tab.LeftAnchor.Set(i / 3f, i == 0 ? 0 : 2 - i * IconTab);
            tab.RightAnchor.Set((i + 1) / 3f, -2 - (i + 1) * IconTab);
        }

        foreach (var (i, (name, icon)) in new[] { ("RecentRooms", "Clock"), ("Find", "Search"), ("FriendsRooms", "People") }.Index())
            Tab(name, icon, "").Right(IconTab - 4, 0, i * IconTab);

        Widget Tab(string name, string icon, string text)
        {
            var button = Theme.Button<UIButtonAdv>(row, name, text, icon: icon, size: 14);
            (button.Selectable, button.SelectedColor) = (true, ThemeColors.Selection);
            return button.GetComponent<Widget>()!;
        }
    }

    private static void Public(Widget lists, string name, int column)
    {
        var list = ListParts.WaitingList(lists, name).Fill(0, 0, 0, 30);
        list.LeftAnchor.Set(column / 3f, 4);
        list.RightAnchor.Set((column + 1) / 3f, -4);
        var header = list.SceneObject.Find("Label")!.GetComponent<Label>()!.Top(24, 4, -28);
        (header.Color, header.Bold, header.MaxLineCount) = (ThemeColors.TitleText, true, 1);
        Theme.MakeTappable(header);
    }
}
