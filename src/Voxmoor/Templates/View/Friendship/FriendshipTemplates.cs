using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Friendship.View;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Templates.View.User;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Friendship;

/// <summary>The friends window and its rows.</summary>
internal static class FriendshipTemplates
{
    private const float ListPart = 0.42f;

    [Template("View/Friendship/Friendship")]
    public static SceneObject Friendship()
    {
        var window = WindowLayout.Make("Friendship");
        var template = window.Root.SceneObject.AddComponent<FriendshipTemplate>();
        template.Template = window.Layout;
        int S(float units) => Theme.Scaled(window.Root, units);

        var left = Theme.Area(window.Content, "Left").Fill(S(10), 0, S(10), S(10));
        left.RightAnchor.Set(ListPart, 0);
        template.SearchInput = SearchField(left);
        var list = Theme.Inset(left, "List").Fill(0, 0, 0, S(42));
        template.UserScrollView = Theme.Scroll(list);
        template.FriendListPanel = template.UserScrollView.Panel;
        template.FriendList = RowTable(template.UserScrollView);
        (template.SearchToggleButton, template.SearchWidgetLabel, _, template.SearchFooter) = Group(template.FriendList, 0, "Search");
        (template.RequestsToggleButton, template.RequestsWidgetLabel, template.RequestsWidgetUnreads, template.RequestsFooter) = Group(template.FriendList,
            1, "People");
        (template.FavoritesToggleButton, template.FavoriteWidgetLabel, template.FavoritesWidgetUnreads, template.FavoritesFooter) = Group(template.FriendList,
            2, "Star");
        (template.FriendsToggleButton, template.FriendsWidgetLabel, template.FriendsWidgetUnreads, template.FriendsFooter) = Group(template.FriendList,
            3, "Heart");

        var right = Theme.Inset(window.Content, "Right").Fill(0, S(10), S(10), S(10));
        right.LeftAnchor.Set(ListPart, S(8));
        Chat(template, right);
        Settings(template, right);
        return window.Root.SceneObject;
    }

    [Template("View/Friendship/FriendshipListItem")]
    public static SceneObject FriendshipListItem()
    {
        var template = UserRows.Make<FriendListItemTemplate>("FriendListItem", 40);
        var row = template.Widget;
        int S(float units) => Theme.Scaled(row, units);
        template.MarkUser.Enabled = false;
        template.Nickname.RightAnchor.Absolute = -S(64);
        template.UnreadMessagesIcon = Theme.Picture(row, "UnreadMessagesIcon", "Dot", ThemeColors.Negative.Lighter(1.4f), PictureType.Simple)
            .Pin(WidgetPivot.Right, S(12), S(12), S(47), S(1));
        template.FriendshipRequestButton = Button("FriendshipRequestButton", "Plus", ThemeColors.Positive);
        template.FriendshipReplyButton = Button("FriendshipReplyButton", "Check", ThemeColors.Positive);
        template.ChatButton = Button("ChatButton", "Chat", ThemeColors.Button);
        template.SettingsButton = Button("SettingsButton", "Gear", ThemeColors.Button);
        template.QuestionMarkButton = Button("QuestionMarkButton", "Help", ThemeColors.Selection);
        return row.SceneObject;

        // At most one of them shows.
        UIButtonAdv Button(string name, string icon, Color color)
        {
            var button = Theme.Button<UIButtonAdv>(row, name, "", color, icon);
            button.GetComponent<Widget>()!.Pin(WidgetPivot.Right, S(36), S(34), S(5));
            return button;
        }
    }

    [Template("View/Friendship/FriendshipChatItem")]
    public static SceneObject FriendshipChatItem()
    {
        var root = Theme.Root("FriendshipChatItem", TemplateUnits.Fine, 1000, 2);
        root.Pivot = WidgetPivot.Top;
        var template = root.SceneObject.AddComponent<FriendChatItemTemplate>();
        template.Widget = root;
        (template.MyMessageContainer, template.MyMessage) = Bubble("MyMessage", WidgetPivot.TopRight, Color.FromBytes(125, 163, 201));
        (template.OpponentMessageContainer, template.YourMessage) = Bubble("YourMessage", WidgetPivot.TopLeft, Color.FromBytes(205, 217, 225));
        return root.SceneObject;

        (SceneObject Container, Label Label) Bubble(string name, WidgetPivot corner, Color color)
        {
            int S(float units) => Theme.Scaled(root, units);
            var container = Theme.Group(root, $"{name}Container");
            var ground = Theme.Picture(container.Transform, "Background", "Row", color);
            var label = Theme.Text(container.Transform, name, "Message", 14, new Color(0.1f, 0.13f, 0.16f), corner);
            label.RaisedTo(ground.Depth + 1);
            label.Alignment = TextAlignment.Left;
            label.Overflow = LabelOverflow.ResizeFreely;
            label.TopAnchor.Set(root.Transform, 1, -S(8));
            if (corner == WidgetPivot.TopRight) label.RightAnchor.Set(root.Transform, 1, -S(12));
            else label.LeftAnchor.Set(root.Transform, 0, S(12));
            ground.FillOf(label.Transform, -S(8), -S(8), -S(6), -S(5));
            return (container, label);
        }
    }

    /// <summary>A field for names, with a lens that starts the search.</summary>
    internal static UIInputAdvanced SearchField(Widget parent)
    {
        int S(float units) => Theme.Scaled(parent, units);
        var input = Theme.Input<UIInputAdvanced>(parent, "SearchInput");
        input.GetComponent<Widget>()!.Top(S(36));
        input.Label!.RightAnchor.Absolute = -S(40);
        var lens = Theme.Icon(input, "ActionButton", "Search").Pin(WidgetPivot.Right, S(22), S(22), S(9), S(1));
        Theme.MakeTappable(lens);
        input.ActionButton = lens;
        return input;
    }

    /// <summary>Rows of several groups, which their names bring into order.</summary>
    internal static Table RowTable(ScrollView scroll)
    {
        var table = scroll.MiddleContent().AddComponent<Table>();
        (table.Columns, table.Order, table.Pivot) = (1, ChildOrder.Alphabetic, WidgetPivot.Top);
        table.Padding = new(0, Theme.Scaled(scroll, 1));
        return table;
    }

    /// <summary>The header and the footer of a group: their names put them around its rows.</summary>
    internal static (UIButtonAdv Toggle, Label Label, SceneObject Unreads, SceneObject Footer) Group(Table table, int place, string icon)
    {
        int S(float units) => Theme.Scaled(table, units);
        var toggle = Theme.Button<UIButtonAdv>(table, $"{place}0", icon, ThemeColors.Backdrop.Lighter(1.5f), icon, 15);
        var ground = toggle.GetComponent<Widget>()!;
        ground.Height = S(32);
        var panel = table.SceneObject.GetComponentInParent<Panel>()!;
        ground.LeftAnchor.Set(panel.Transform, 0, 0);
        ground.RightAnchor.Set(panel.Transform, 1, 0);
        toggle.SceneObject.AddComponent<DragScroll>();
        var unreads = Theme.Picture(ground, "Unreads", "Dot", ThemeColors.Negative.Lighter(1.4f), PictureType.Simple)
            .Pin(WidgetPivot.Right, S(12), S(12), S(34), S(1)).Hidden();
        // The last picture is the one that turns with the group.
        Theme.Icon(ground, "Arrow", "Down").Pin(WidgetPivot.Right, S(16), S(16), S(9), S(1));
        var footer = Theme.Area(table, $"{place}2");
        footer.SetDimensions(S(40), S(6));
        return (toggle, toggle.Label!, unreads.SceneObject, footer.SceneObject);
    }

    private static void Chat(FriendshipTemplate template, Widget right)
    {
        int S(float units) => Theme.Scaled(right, units);
        var area = Theme.Area(right, "Chat").Fill(0, 0, S(46), 0);
        var scroll = template.ChatScrollView = Theme.Scroll(area);
        scroll.ContentPivot = WidgetPivot.Bottom;
        template.ChatMessagesContainer = RowTable(scroll);
        template.ChatMessagesContainer.Padding = new(0, S(2));
        template.ChatHistoryEmptyLabel = Theme.Text(right, "ChatHistoryEmptyLabel", "Empty", color: ThemeColors.FaintText).Fill(S(30), S(30), S(60), S(30));
        template.NobodySelectedLabel = Theme.Text(right, "NobodySelectedLabel", "Empty", color: ThemeColors.FaintText).Fill(S(30), S(30), S(60), S(30));
        var input = template.MessageInput = Theme.Input<UIInputAdvanced>(right, "MessageInput", multiLine: true);
        input.ReturnKey = ReturnKey.Submit;
        input.GetComponent<Widget>()!.Bottom(S(42), S(4), S(4));
        input.Label!.RightAnchor.Absolute = -S(44);
        var send = Theme.Icon(input, "ActionButton", "Next", ThemeColors.Positive.Lighter(1.4f)).Pin(WidgetPivot.Right, S(26), S(26), S(9), S(1));
        Theme.MakeTappable(send);
        input.ActionButton = send;
    }

    private static void Settings(FriendshipTemplate template, Widget right)
    {
        int S(float units) => Theme.Scaled(right, units);
        var pane = Theme.Area(right, "Settings").RaisedTo(right.Depth + 10).Fill(S(14), S(14), S(10), S(12));
        template.Settings = pane.SceneObject;
        var row = 0;
        (template.MakeFavorite, template.MakeFavoriteIcon) = Row("MakeFavorite", "Friendship/AddToFavorite", ThemeColors.Button);
        (template.AllowEditChunksButton, template.AllowEditChunksIcon) = Row("AllowEditChunksButton", "Icon/Check", ThemeColors.Button);
        template.AllowEditOutline = Outline(template.AllowEditChunksIcon, "AllowEditOutline");
        (template.AllowTeleportButton, template.AllowTeleportButtonIcon) = Row("AllowTeleportButton", "Icon/Check", ThemeColors.Button);
        template.AllowTeleportOutline = Outline(template.AllowTeleportButtonIcon, "AllowTeleportOutline");
        template.UserInfoButton = Row("UserInfoButton", "Icon/Info", ThemeColors.Button).Button;
        template.TeleportButton = Row("TeleportButton", "Icon/Next", ThemeColors.Positive).Button;
        template.InviteToPlay = Row("InviteToPlay", "Icon/Play", ThemeColors.Positive).Button;
        template.InviteToClanButton = Row("InviteToClanButton", "Icon/Shield", ThemeColors.Button).Button;
        template.CancelFriendshipButton = Row("CancelFriendshipButton", "Icon/Trash", ThemeColors.Negative).Button;
        template.Settings.SetActive(false);

        (UIButtonAdv Button, Sprite Icon) Row(string name, string icon, Color color)
        {
            var button = Theme.Button<UIButtonAdv>(pane, name, name, color);
            var ground = button.GetComponent<Widget>()!.Top(S(37), 0, S(row++ * 42));
            button.Label!.LeftAnchor.Absolute = S(46);
            button.Label.RightAnchor.Absolute = -S(12);
            button.Label.Pivot = WidgetPivot.Left;
            return (button, Theme.Picture(ground, "Icon", icon, type: PictureType.Simple).Pin(WidgetPivot.Left, S(24), S(24), S(11), S(1)));
        }

        Sprite Outline(Sprite icon, string name) =>
            Theme.Picture(icon.Transform.Parent!, name, "Friendship/Off", type: PictureType.Simple).Pin(WidgetPivot.Left, S(24), S(24), S(11), S(1));
    }
}
