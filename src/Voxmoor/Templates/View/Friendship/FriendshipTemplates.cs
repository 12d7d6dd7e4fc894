/*
 * Builds the friends window, a row of its list and a chat message as scene objects, and hands
 * their parts to typed templates. Friendship splits the window into a list on the left and a pane
 * on the right, which Chat and Settings both fill; the settings lie above the chat and start
 * hidden. Group puts the header and footer of each group into one table made by RowTable, where
 * names alone decide the order. Rows and messages are templates of their own, which the window's
 * tables hold none of at first.
 */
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
    /// <summary>
    /// Share of the content's width at which the list ends; the right pane begins 8 units further
    /// on.
    /// </summary>
    private const float ListPart = 0.42f;

    [Template("View/Friendship/Friendship")]
    public static SceneObject Friendship()
    {
        var window = WindowFrame.Typed("Friendship", out FriendshipTemplate template);

        // Fill ties all four edges first, then RightAt moves the right one to the split, so the
        // order matters.
        var left = Theme.Area(window.Content, "Left").Fill(left: Gaps.Margin, bottom: Gaps.Margin, top: Gaps.Margin).RightAt(ListPart);
        template.SearchInput = Theme.SearchField(left).Top(Heights.Field);
        // The upper 42 units stay free for the search field.
        var list = Theme.Inset(left, "List").Fill(top: 42);
        template.UserScrollView = Theme.Scroll(list);
        template.FriendListPanel = template.UserScrollView.Panel;
        // The table has to lie in the scroll view before Group runs, because Group looks for the
        // panel among the table's parents. The places 0 to 3 passed below set the order of the
        // groups on screen.
        template.FriendList = RowTable(template.UserScrollView);
        (template.SearchToggleButton, template.SearchWidgetLabel, _, template.SearchFooter) = Group(template.FriendList, 0, "Search");
        (template.RequestsToggleButton, template.RequestsWidgetLabel, template.RequestsWidgetUnreads, template.RequestsFooter) =
            Group(template.FriendList, 1, "People");
        (template.FavoritesToggleButton, template.FavoriteWidgetLabel, template.FavoritesWidgetUnreads, template.FavoritesFooter) =
            Group(template.FriendList, 2, "Star");
        (template.FriendsToggleButton, template.FriendsWidgetLabel, template.FriendsWidgetUnreads, template.FriendsFooter) =
            Group(template.FriendList, 3, "Heart");

        // Chat and Settings get the same pane, so only depth and the active state keep them apart.
        var right = Theme.Inset(window.Content, "Right").Fill(right: Gaps.Margin, bottom: Gaps.Margin, top: Gaps.Margin).LeftAt(ListPart, 8);
        Chat(template, right);
        Settings(template, right);
        return window.SceneObject;
    }

    [Template("View/Friendship/FriendshipListItem")]
    public static SceneObject FriendshipListItem()
    {
        var template = UserRows.Make<FriendListItemTemplate>("FriendListItem", 40);
        var row = template.Widget;
        template.MarkUser.Enabled = false;
        // Counted from the right edge, a button takes 5 to 41 and the unread dot 47 to 59, so a
        // name that ends at 64 meets neither.
        template.Nickname.FromRight(64);
        template.UnreadMessagesIcon = Theme.Picture(row, "UnreadMessagesIcon", "Dot", ThemeColors.Negative.Lighter(1.4f), PictureType.Simple)
            .Pin(WidgetPivot.Right, 12, 12, 47, 1);
        // The five buttons share one spot and none is switched off here, so the code that fills
        // the row has to choose among them.
        template.FriendshipRequestButton = Button("FriendshipRequestButton", "Plus", ThemeColors.Positive);
        template.FriendshipReplyButton = Button("FriendshipReplyButton", "Check", ThemeColors.Positive);
        template.ChatButton = Button("ChatButton", "Chat", ThemeColors.Button);
        template.SettingsButton = Button("SettingsButton", "Gear", ThemeColors.Button);
        template.QuestionMarkButton = Button("QuestionMarkButton", "Help", ThemeColors.Selection);
        return row.SceneObject;

        // At most one of them shows.
        UIButtonAdv Button(string name, string icon, Color color) =>
            Theme.Button(row, name, "", color, icon).Pin(WidgetPivot.Right, 36, 34, 5);
    }

    /// <summary>
    /// One template serves both sides of a chat: it holds a bubble for each, in a container that
    /// can be switched as a whole.
    /// </summary>
    [Template("View/Friendship/FriendshipChatItem")]
    public static SceneObject FriendshipChatItem()
    {
        // The root gives the width and an upper edge to hang the bubbles from. Its height of 0.5
        // says nothing about the height of the message.
        var root = Theme.Root("FriendshipChatItem", TemplateUnits.Fine).Sized(312, 0.5f);
        root.Pivot = WidgetPivot.Top;
        var template = root.SceneObject.AddComponent<FriendChatItemTemplate>();
        template.Widget = root;
        (template.MyMessageContainer, template.MyMessage) = Bubble("MyMessage", WidgetPivot.TopRight, Color.FromBytes(125, 163, 201));
        (template.OpponentMessageContainer, template.YourMessage) = Bubble("YourMessage", WidgetPivot.TopLeft, Color.FromBytes(205, 217, 225));
        return root.SceneObject;

        (SceneObject Container, Label Label) Bubble(string name, WidgetPivot corner, Color color)
        {
            // The text leads and the ground follows: the label grows with its message, and the
            // ground is tied around it last. The label keeps 12 units from the row's side and the
            // ground reaches 8 beyond the label, which leaves 4 free; at the top, 8 less 5 leaves
            // 3.
            var container = Theme.Group(root, $"{name}Container");
            var ground = Theme.Picture(container.Transform, "Background", "Row", color);
            // The corner becomes the label's pivot, the point that stays put while the text grows.
            // The alignment is set apart from it, so that lines in a bubble on the right start at
            // the left too.
            var label = Theme.Text(container.Transform, name, "Message", 14, new Color(0.1f, 0.13f, 0.16f), corner);
            label.RaisedTo(ground.Depth + 1);
            label.Alignment = TextAlignment.Left;
            label.Overflow = LabelOverflow.ResizeFreely;
            label.TopAt(root, 1, -8);
            // Only the side edge at the bubble's corner is tied; tying both would fix the width,
            // which has to come from the text.
            if (corner == WidgetPivot.TopRight)
                label.RightAt(root, 1, -12);
            else
                label.LeftAt(root, 0, 12);
            ground.FillOf(label, left: -8, right: -8, bottom: -6, top: -5);
            return (container, label);
        }
    }

    /// <summary>Rows of several groups, which their names bring into order.</summary>
    internal static Table RowTable(ScrollView scroll)
    {
        // Sorting by name means that the order of creation has no effect, so whoever adds a row
        // must give it a name that sorts to its place. The friend list and the chat both rely on
        // this.
        var table = scroll.MiddleContent().AddComponent<Table>();
        (table.Columns, table.Order, table.Pivot) = (1, ChildOrder.Alphabetic, WidgetPivot.Top);
        table.Padded(0, 1);
        return table;
    }

    /// <summary>The header and the footer of a group: their names put them around its rows.</summary>
    internal static (UIButtonAdv Toggle, Label Label, SceneObject Unreads, SceneObject Footer) Group(Table table, int place, string icon)
    {
        // Place 1 gives "10" for the header and "12" for the footer, so a row of that group needs
        // a name between them, such as one that begins with "11". Places must stay single digits:
        // 10 would give "100", which sorts into group 1. The icon's name doubles as the first text
        // of the label.
        var toggle = Theme.Button(table, $"{place}0", icon, ThemeColors.Backdrop.Lighter(1.5f), icon, 15);
        var ground = toggle.Widget();
        ground.High(32);
        // The header takes its width from the panel, not from the table. This needs a table that
        // already lies below a panel.
        var panel = table.SceneObject.GetComponentInParent<Panel>()!;
        ground.LeftAt(panel, 0).RightAt(panel, 1);
        // Without this, a drag that begins on a header wouldn't scroll the list.
        toggle.SceneObject.AddComponent<DragScroll>();
        // Hidden until there is something unread. It takes 34 to 46 units from the right, clear of
        // the arrow at 9 to 25.
        var unreads = Theme.Picture(ground, "Unreads", "Dot", ThemeColors.Negative.Lighter(1.4f), PictureType.Simple)
            .Pin(WidgetPivot.Right, 12, 12, 34, 1).Hidden();
        // The last picture is the one that turns with the group.
        Theme.Icon(ground, "Arrow", "Down").Pin(WidgetPivot.Right, 16, 16, 9, 1);
        var footer = Theme.Area(table, $"{place}2").Sized(40, 6);
        return (toggle, toggle.Label!, unreads.SceneObject, footer.SceneObject);
    }

    /// <summary>
    /// Fills the right pane with the messages and, below them, the input.
    /// </summary>
    private static void Chat(FriendshipTemplate template, Widget right)
    {
        // The 46 units at the bottom make room for the input, which is 42 high and starts a small
        // gap above the edge.
        var area = Theme.Area(right, "Chat").Fill(bottom: 46);
        var scroll = template.ChatScrollView = Theme.Scroll(area);
        // The messages are held at the lower edge, next to the input, unlike the friend list.
        scroll.ContentPivot = WidgetPivot.Bottom;
        template.ChatMessagesContainer = RowTable(scroll);
        // Replaces the gap of 1 that RowTable sets.
        template.ChatMessagesContainer.Padded(0, 2);
        template.ChatHistoryEmptyLabel = Theme.Text(right, "ChatHistoryEmptyLabel", "Empty", color: ThemeColors.FaintText).Inside(30, bottom: 60);
        var input = template.MessageInput = Theme.Input(right, "MessageInput", multiLine: true);
        // The field takes several lines, yet Return sends the text instead of breaking the line.
        input.ReturnSubmits = true;
        input.Bottom(42, Gaps.Tight, Gaps.Tight);
        input.WithAction("Next", ThemeColors.Positive.Lighter(1.4f)).Scrolling(WidgetPivot.Left);
    }

    /// <summary>
    /// Stacks eight buttons from the top, in the order of the Row calls. Each call moves the shared
    /// counter on, so a new call in between pushes down what follows.
    /// </summary>
    private static void Settings(FriendshipTemplate template, Widget right)
    {
        // Ten above the pane's own depth, to lie over the chat in the same place.
        var pane = Theme.Area(right, "Settings").RaisedTo(right.Depth + 10).Inside(14, bottom: 10, top: 12);
        template.Settings = pane.SceneObject;
        var row = 0;
        (template.MakeFavorite, template.MakeFavoriteIcon) = Row("MakeFavorite", "Friendship/AddToFavorite", ThemeColors.Button);
        (template.AllowEditChunksButton, template.AllowEditChunksIcon) = Row("AllowEditChunksButton", "Icon/Check", ThemeColors.Button);
        // An outline needs the icon that Row has just made: it goes into the same button, at the
        // same spot, and takes up no row.
        template.AllowEditOutline = Outline(template.AllowEditChunksIcon, "AllowEditOutline");
        (template.AllowTeleportButton, template.AllowTeleportButtonIcon) = Row("AllowTeleportButton", "Icon/Check", ThemeColors.Button);
        template.AllowTeleportOutline = Outline(template.AllowTeleportButtonIcon, "AllowTeleportOutline");
        template.UserInfoButton = Row("UserInfoButton", "Icon/Info", ThemeColors.Button).Button;
        template.TeleportButton = Row("TeleportButton", "Icon/Next", ThemeColors.Positive).Button;
        template.InviteToPlay = Row("InviteToPlay", "Icon/Play", ThemeColors.Positive).Button;
        template.InviteToClanButton = Row("InviteToClanButton", "Icon/Shield", ThemeColors.Button).Button;
        template.CancelFriendshipButton = Row("CancelFriendshipButton", "Icon/Trash", ThemeColors.Negative).Button;
        // The window opens on the chat; showing the settings means switching this object on.
        template.Settings.SetActive(false);

        (UIButtonAdv Button, Sprite Icon) Row(string name, string icon, Color color)
        {
            var button = Theme.Button(pane, name, name, color);
            // Buttons are 37 high and start 42 apart, which leaves gaps of 5. The eighth starts at
            // 7 * 42 = 294 and ends at 331.
            var ground = button.Widget().Top(37, from: row++ * 42);
            // The icon ends at 11 + 24 = 35, so the text starts 11 units after it.
            button.Label!.FromLeft(46).FromRight(12).Pivot = WidgetPivot.Left;
            return (button, Theme.Picture(ground, "Icon", icon, type: PictureType.Simple).Pin(WidgetPivot.Left, 24, 24, 11, 1));
        }

        Sprite Outline(Sprite icon, string name) => Theme.Picture(icon.Transform.Parent!, name, "Friendship/Off", type: PictureType.Simple)
            .Pin(WidgetPivot.Left, 24, 24, 11, 1);
    }
}
