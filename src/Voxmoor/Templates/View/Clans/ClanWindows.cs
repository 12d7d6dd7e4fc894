using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Shared;
using static Voxmoor.Templates.View.Clans.ClanWindowParts;

namespace Voxmoor.Templates.View.Clans;

/// <summary>The windows of the player's clan.</summary>
internal static class ClanWindows
{
    [Template("View/Clans/MyClan")]
    public static SceneObject MyClan()
    {
        var inner = Window("MyClan");
        var strip = inner.SceneObject.Find("TopStrip")!.GetComponent<Widget>()!;
        Chip("ClanLevelSprite", "Star", 48, WidgetPivot.Left, 50);
        Chip("ClanMembersSprite", "People", 96, WidgetPivot.Right, 6);
        var sorts = new[] { "SortByNicknameButton", "SortByRoleButton", "SortByOnlineButton" };
        for (var i = 0; i < sorts.Length; i++)
        {
            var sort = Button(inner, sorts[i]).Part(i, sorts.Length);
            sort.BottomAnchor.Set(1, -Head - 30);
            sort.TopAnchor.Set(1, -Head);
        }

        List(inner).Fill(Side, Side, Foot + ButtonHeight + 6, Head + 34);
        Theme.Badge(Button(inner, "ChatButton", ThemeColors.Positive, "Chat").Part(0, 4));
        Button(inner, "InviteToClanButton", null, "Plus").Part(1, 4);
        Button(inner, "ClansRatingButton", null, "Trophy").Part(2, 4);
        Theme.Badge(Button(inner, "SettingsButton", null, "Gear").Part(3, 4));
        return inner.Root();

        void Chip(string name, string icon, int width, WidgetPivot side, int from)
        {
            var chip = Theme.Picture(strip, name, "Track").Pin(side, width, 26, from);
            Theme.Icon(chip, "Icon", icon).Pin(WidgetPivot.Left, 17, 17, 4);
            Theme.Text(chip, "Label", "1", 14).Fill(22, 4, 2, 2).MaxLineCount = 1;
        }
    }

    [Template("View/Clans/ClanSettings")]
    public static SceneObject ClanSettings()
    {
        var inner = Window("ClanSettings");
        var card = Theme.Inset(inner, "Card").Front().Fill(Side, 0, Foot, Head + 4);
        card.RightAnchor.Set(0.4f, 0);
        Logo(inner, "LogoIcon").FillOf(card.Transform).RaisedTo(6);
        var logo = inner.SceneObject.Find("LogoIcon")!.GetComponent<Widget>()!;
        Place(logo, 0.5f, -84, 0.5f, 84, 1, -190, 1, -22);
        var members = Theme.Text(inner, "ClanMembersLabel", "[1/10]", 20).RaisedTo(6);
        Place(members, 0, 10, 1, -10, 0, 82, 0, 108);
        var purse = Theme.Picture(inner, "Purse", "Track").RaisedTo(6);
        Place(purse, 0.5f, -64, 0.5f, 64, 0, 30, 0, 58);
        Theme.Icon(purse, "Icon", "Coin").Pin(WidgetPivot.Left, 18, 18, 6);
        Theme.Text(inner, "UserCoinsAmount", "0", 15).RaisedTo(8).FillOf(purse.Transform, 26, 6, 3, 3).MaxLineCount = 1;

        var names = new[]
        {
            ("UpgradeButton", "Up"),
            ("EditClanButton", "Edit"),
            ("ViewApplicantsButton", "People"),
            ("NotificationSettingsButton", "Bell"),
            ("LeaveClanButton", "Close")
        };
        for (var i = 0; i < names.Length; i++)
        {
            var (name, icon) = names[i];
            var button = Button(inner, name, i == 0 ? ThemeColors.Positive : i == names.Length - 1 ? ThemeColors.Negative : null, icon)
                .Top(50, 0, Head + 4 + i * 62);
            button.LeftAnchor.Set(0.4f, 14);
            button.RightAnchor.Set(1, -Side);
            if (i is 0 or 2) Theme.Badge(button);
        }

        return inner.Root();

        void Place(Widget widget, float left, int l, float right, int r, float bottom, int b, float top, int t)
        {
            widget.LeftAnchor.Set(card.Transform, left, l);
            widget.RightAnchor.Set(card.Transform, right, r);
            widget.BottomAnchor.Set(card.Transform, bottom, b);
            widget.TopAnchor.Set(card.Transform, top, t);
        }
    }

    [Template("View/Clans/ClanApplicants")]
    public static SceneObject ClanApplicants()
    {
        var inner = Window("ClanApplicants");
        var list = List(inner).Fill(Side, 0, Foot, Head + 4);
        list.RightAnchor.Set(0.4f, 0);
        RightOf(Theme.Text(inner, "MessageTopStripLabel", "Message", 14, ThemeColors.FaintText, WidgetPivot.Left).Front().Top(20, 0, Head + 2));
        var message = RightOf(Theme.Inset(inner, "Message").Front().Top(84, 0, Head + 24));
        var scroll = Theme.Scroll(message);
        scroll.ContentPivot = WidgetPivot.TopLeft;
        var text = Theme.Text(scroll.SceneObject.Find("Container")!.Transform, "MessageLabel", "", 14, align: WidgetPivot.TopLeft);
        text.Overflow = LabelOverflow.ResizeHeight;
        text.SupportsMarkup = false;
        text.LeftAnchor.Set(message.Transform, 0, 8);
        text.RightAnchor.Set(message.Transform, 1, -22);
        RightOf(Theme.Text(inner, "StatsLabel", "Stats", 14, ThemeColors.FaintText, WidgetPivot.Left).Front().Top(20, 0, Head + 112));
        RightOf(ListParts.PagedList(inner, "StatsList").Front().Fill(0, 0, Foot + ButtonHeight + 6, Head + 134));
        Half(Button(inner, "ApproveButton", ThemeColors.Positive, "Check"), 0.4f, 12, 0.7f, -22);
        Half(Button(inner, "DeclineButton", ThemeColors.Negative, "Close"), 0.7f, -16, 1, -Side);
        return inner.Root();

        T RightOf<T>(T widget) where T : Widget
        {
            widget.LeftAnchor.Set(0.4f, 12);
            widget.RightAnchor.Set(1, -Side);
            return widget;
        }

        void Half(Widget button, float left, int l, float right, int r)
        {
            button.Bottom(ButtonHeight, 0, Foot);
            button.LeftAnchor.Set(left, l);
            button.RightAnchor.Set(right, r);
        }
    }

    [Template("View/Clans/ClanNotificationSettings")]
    public static SceneObject ClanNotificationSettings()
    {
        var inner = Window("ClanNotificationSettings");
        Theme.Text(inner, "SendNotificationsWhenLabel", "Tell me when", color: ThemeColors.FaintText).Front().Top(26, Side, Head + 4);
        var ground = Theme.Inset(inner, "Ground").Front().Fill(Side, Side, Foot + ButtonHeight + 8, Head + 34);
        var table = Theme.Table(inner, "Checkboxes");
        (table.Order, table.Pivot, table.Padding) = (ChildOrder.Alphabetic, WidgetPivot.Center, new(0, 5));
        table.Transform.LocalPosition = new(0, -4, 0);
        string[] names = ["JoinClanRequestReceived", "UserJoinedClan", "UserLeftClan", "UserChangedRole", "LeaderChanged", "ClanChatMessageReceived"];
        for (var i = 0; i < names.Length; i++)
        {
            var toggle = Theme.Toggle(table, $"{i + 1}.{names[i]}", names[i]).GetComponent<Widget>()!.RaisedTo(ground.Depth + 2);
            toggle.SetDimensions(520, 30);
        }

        Button(inner, "SaveButton", ThemeColors.Positive, "Check").Pin(WidgetPivot.Bottom, 220, ButtonHeight, 0, Foot);
        return inner.Root();
    }

    [Template("View/Clans/ClanChat")]
    public static SceneObject ClanChat()
    {
        var inner = Window("ClanChat");
        var list = ListParts.PagedList(inner, "ChatList").Front().Fill(Side, Side, Foot + ButtonHeight + 6, Head + 2);
        Theme.Text(list, "Label", "", color: ThemeColors.FaintText).Fill(20, 20);
        var input = Input(inner, "MessageInput", multiLine: true);
        input.GetComponent<Widget>()!.Bottom(ButtonHeight, Side, Foot);
        input.Label!.RightAnchor.Absolute = -38;
        var send = Theme.Icon(input, "ActionButton", "Next", ThemeColors.Positive.Lighter(1.4f)).Pin(WidgetPivot.Right, 24, 24, 8, 1);
        Theme.MakeTappable(send);
        input.ActionButton = send;
        return inner.Root();
    }

    [Template("View/Clans/UpgradeClanWindow")]
    public static SceneObject UpgradeClanWindow()
    {
        var root = DialogParts.Dialog("UpgradeClanWindow", 380, 300);
        int S(float units) => Theme.Scaled(root, units);
        DialogParts.Message(root, DialogParts.Title(root));
        Theme.Texture(root, "LogoTexture").Pin(WidgetPivot.Top, S(112), S(112), 0, S(58));
        var level = Theme.Picture(root, "LevelGround", "Knob", ThemeColors.Selection).Pin(WidgetPivot.Top, S(46), S(34), S(62), S(140));
        Theme.Text(root, "LevelLabel", "2", 20).RaisedTo(level.Depth + 2).FillOf(level.Transform, S(2), S(2), S(3), S(2));
        Theme.Icon(root, "MoneyIconSprite", "Coin").Pin(WidgetPivot.Bottom, S(24), S(24), -S(36), S(72));
        Theme.Text(root, "PriceLabel", "0", 20, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Bottom, S(110), S(28), S(36), S(70));
        DialogParts.Buttons(root);
        return root.SceneObject;
    }
}
