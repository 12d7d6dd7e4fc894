/*
 * Builds the window's scene tree in one pass and returns its root object. Window makes the frame,
 * then the tab row under the head, then the pages, which lie over one another in the space that is
 * left. Nothing here hides a page or ties a tab to one. No reference to the parts is kept, so
 * other code has only their object names to find them by.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Shared;

namespace Voxmoor.Templates.View.OwnedRooms;

/// <summary>The window with players' rooms: a strip, six tabs, and below them one page at a time.</summary>
internal static class OwnedRoomsTemplates
{
    private const int TabHeight = 36;
    private const int IconTab = 50;

    [Template("View/OwnedRooms/OwnedRoomsView")]
    public static SceneObject Window()
    {
        var window = new WindowFrame("OwnedRoomsView");
        window.Title.FromLeft(152).FromRight(152);
        Theme.Button(window.Plank, "RefreshButton", "Refresh", icon: "Refresh", size: 14).OnPlank(WidgetPivot.Right, 144);
        Tabs(Theme.Area(window.SafeArea, "Tabs").Top(TabHeight, Gaps.Medium, WindowFrame.Head));
        var inner = window.Content.FromTop(WindowFrame.Head + TabHeight + Gaps.Tight);

        var lists = Theme.Area(inner, "Lists").Inside(Gaps.Tight, bottom: Gaps.Medium);
        Public(lists, "First", 0);
        Public(lists, "Second", 1);
        Public(lists, "Third", 2);
        ListParts.WaitingList(Page(inner, "Friends"), "List").Inside(Gaps.Medium);
        ListParts.WaitingList(Page(inner, "Recent"), "List").Inside(Gaps.Medium);

        var own = Page(inner, "OwnMaps");
        // The 56 kept free below the list is the button's height of 40 with 8 under it and 8 over
        // it.
        ListParts.WaitingList(own, "List").Inside(Gaps.Medium, bottom: 56);
        Theme.Button(own, "ActionButton", "New map", ThemeColors.Positive, "Plus").Pin(WidgetPivot.Bottom, 220, 40, 0, 8);

        var find = Page(inner, "Find");
        var input = Theme.Input(find, "Input");
        input.CharacterLimit = GameConstants.MaxRoomNameLength;
        input.Top(36, Gaps.Medium, Gaps.Medium).RightAt(1, -70);
        Theme.Button(find, "ActionButton", "", ThemeColors.Positive, "Search").Pin(WidgetPivot.TopRight, 56, 36, Gaps.Medium, Gaps.Medium);
        ListParts.WaitingList(find, "List").Inside(Gaps.Medium, top: 52);

        RoomFormTemplate.Build(Theme.Frame(inner, "Create").Fill());
        return window.SceneObject;
    }

    private static Widget Page(Widget inner, string name) => Theme.Area(inner, name).Fill();

    /// <summary>Three names share what three pictures leave.</summary>
    private static void Tabs(Widget row)
    {
        // Each name gets a third of the row, and its edges move left by 50 per tab to leave 150
        // for the pictures. With i = 1 the tab runs from a third minus 48 to two thirds minus 102.
        // The tab before it ends at a third minus 52, so the gap is 4.
        foreach (var (i, name) in new[] { "OwnMaps", "Creative", "Survival" }.Index())
        {
            var tab = Tab(name, "", name).Fill().LeftAt(i / 3f, i == 0 ? 0 : 2 - i * IconTab).RightAt((i + 1) / 3f, -2 - (i + 1) * IconTab);
        }

        foreach (var (i, (name, icon)) in new[] { ("RecentRooms", "Clock"), ("Find", "Search"), ("FriendsRooms", "People") }.Index())
            Tab(name, icon, "").Right(IconTab - 4, from: i * IconTab);

        Widget Tab(string name, string icon, string text)
        {
            var button = Theme.Button(row, name, text, icon: icon, size: 14);
            (button.Selectable, button.SelectedColor) = (true, ThemeColors.Selection);
            return button.Widget();
        }
    }

    private static void Public(Widget lists, string name, int column)
    {
        var list = ListParts.WaitingList(lists, name).Fill(top: 30).LeftAt(column / 3f, 4).RightAt((column + 1) / 3f, -4);
        // The header is the list's own "Label", which must exist or this line throws. Its offset
        // of -28 lifts it above the list, where its 24 fit into the 30 left free by Fill.
        var header = list.SceneObject.Find("Label")!.GetComponent<Label>()!.Top(24, Gaps.Tight, -28);
        (header.Color, header.Bold, header.MaxLineCount) = (ThemeColors.TitleText, true, 1);
        Theme.MakeTappable(header);
    }
}
