/*
 * Builds the windows a clan's members use: the member list, the settings, the applicants, the
 * notification choices, the clan chat and the upgrade dialog. All but the upgrade dialog start
 * from a WindowFrame and fill its content; the repeated pieces of a window are made by local
 * functions that capture that content or the plank. Settings and applicants share Split as the
 * border between their two columns. Captions are mostly the objects' own names, so a button shows
 * its name until a text is set.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Game.Windows;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Windows.UserInfoWindow;

namespace Voxmoor.Templates.View.Clans;

/// <summary>The windows of the player's clan.</summary>
internal static class ClanWindows
{
    /// <summary>Where windows with two columns part.</summary>
    private const float Split = 0.4f;

    [Template("View/Clans/MyClan")]
    public static SceneObject MyClan()
    {
        const float sortHeight = 30;
        var window = new WindowFrame("MyClan");
        var content = window.Content;
        // Both ends give up the same width, so the title stays centred between the two chips
        // although these differ in width.
        window.Title.FromLeft(108).FromRight(108);
        Chip("ClanLevelSprite", "Star", 48, WidgetPivot.Left, Theme.PlankEnd);
        Chip("ClanMembersSprite", "People", 96, WidgetPivot.Right, Gaps.Small);
        // Each button gets a third of the row, with i / 3f as its left edge: 0, 0.33 and 0.67.
        foreach (var (i, name) in new[] { "SortByNicknameButton", "SortByRoleButton", "SortByOnlineButton" }.Index())
            Theme.Button(content, name, name).Top(sortHeight, Gaps.Margin, Gaps.Margin).Between(i / 3f, (i + 1) / 3f);
        // Starts under the sort buttons, so its top repeats their margin and height.
        ListParts.WaitingList(content, "List").Inside(Gaps.Margin, bottom: Heights.Footer, top: Gaps.Margin + sortHeight + Gaps.Small);
        Theme.Badge(Theme.Button(content, "ChatButton", "Chat", ThemeColors.Positive, "Chat").InFooter(0, 0.2f));
        Theme.Button(content, "InviteToClanButton", "Invite", icon: "Plus").InFooter(0.2f, 0.5f);
        Theme.Button(content, "ClansRatingButton", "Clans", icon: "Trophy").InFooter(0.5f, 0.75f);
        Theme.Badge(Theme.Button(content, "SettingsButton", "Settings", icon: "Gear").InFooter(0.75f, 1));
        return window.SceneObject;

        // The icon covers 4 to 21 and the label starts at 22. In the level chip, 48 wide, that
        // leaves 22 units for the number.
        void Chip(string name, string icon, float width, WidgetPivot side, float from)
        {
            var chip = Theme.Picture(window.Plank, name, "Track").Pin(side, width, 26, from);
            Theme.Icon(chip, "Icon", icon).Pin(WidgetPivot.Left, 17, 17, 4);
            Theme.Text(chip, "Label", "1", 14).Inside(2, left: 22, right: 4).MaxLineCount = 1;
        }
    }

    [Template("View/Clans/ClanSettings")]
    public static SceneObject ClanSettings()
    {
        const float buttonHeight = 50;
        var window = new WindowFrame("ClanSettings");
        var content = window.Content;
        var card = Theme.Inset(content, "Card").Inside(Gaps.Margin).Between(0, Split);
        Theme.Texture(card, "LogoIcon").Pin(WidgetPivot.Top, 168, 168, 0, 22);
        Theme.Text(card, "ClanMembersLabel", "[1/10]", 20).Bottom(26, Gaps.Margin, 82);
        var purse = Theme.Picture(card, "Purse", "Track").Pin(WidgetPivot.Bottom, 128, 28, 0, 30);
        Theme.Icon(purse, "Icon", "Coin").Pin(WidgetPivot.Left, 18, 18, Gaps.Small);
        Theme.Text(purse, "UserCoinsAmount", "0", 15).Inside(3, left: 26, right: Gaps.Small).MaxLineCount = 1;

        Theme.Badge(Line(0, "UpgradeButton", "Up", ThemeColors.Positive));
        Line(1, "EditClanButton", "Edit");
        Theme.Badge(Line(2, "ViewApplicantsButton", "People"));
        Line(3, "NotificationSettingsButton", "Bell");
        Line(4, "LeaveClanButton", "Close", ThemeColors.Negative);
        return window.SceneObject;

        // Line n begins at the margin plus n times the button height and a margin. It returns the
        // button, so the caller can put a badge on it.
        UIButtonAdv Line(int place, string name, string icon, Color? color = null) => Theme.Button(content, name, name, color, icon)
            .Top(buttonHeight, Gaps.Margin, Gaps.Margin + place * (buttonHeight + Gaps.Margin)).Between(Split, 1);
    }

    [Template("View/Clans/ClanApplicants")]
    public static SceneObject ClanApplicants()
    {
        var window = new WindowFrame("ClanApplicants");
        // PlayerCards.Stats is handed this template further down, so it has to exist before the
        // statistics are built.
        var template = window.SceneObject.AddComponent<UserStatsTemplate>();
        (template.FullScreenWidget, template.SafeAreaWidget) = (window.Backdrop, window.SafeArea);
        var content = window.Content;
        ListParts.WaitingList(content, "List").Inside(Gaps.Margin).Between(0, Split);
        Caption("MessageTopStripLabel", Gaps.Margin);
        var message = Theme.Inset(content, "Message").Top(84, Gaps.Margin, Gaps.Margin + Heights.Caption).Between(Split, 1);
        var scroll = Theme.Scroll(message);
        scroll.ContentPivot = WidgetPivot.TopLeft;
        // Hung into the scroll view's container, found by name, so that it moves with the content.
        // A missing container ends in a null reference here.
        var text = Theme.Text(scroll.SceneObject.Find("Container")!.Transform, "MessageLabel", "", 14, align: WidgetPivot.TopLeft);
        text.Overflow = LabelOverflow.ResizeHeight;
        // The text comes from the applicant, so markup in it is shown as written.
        text.SupportsMarkup = false;
        // The width is taken from the frame around the message, with 8 units left free on the left
        // and 22 on the right. Height comes from the words alone, and what does not fit is
        // scrolled.
        text.LeftAt(message, 0, 8).RightAt(message, 1, -22);
        // This distance is a fixed number, not derived from the parts above. The message ends at
        // the margin plus caption height plus 84, so a higher message needs a new value here and
        // in the statistics' top.
        Caption("StatsLabel", 118);
        var statistics = Theme.Area(content, "StatsGround").Inside(Gaps.Margin, bottom: Heights.Footer, top: 118 + Heights.Caption);
        PlayerCards.Stats(statistics.Between(Split, 1), template);
        // The footer is used only from Split on, because the list on the left runs down to the
        // window's margin.
        Theme.Button(content, "ApproveButton", "Approve", ThemeColors.Positive, "Check").InFooter(Split, 0.7f);
        Theme.Button(content, "DeclineButton", "Decline", ThemeColors.Negative, "Close").InFooter(0.7f, 1);
        return window.SceneObject;

        void Caption(string name, float from) =>
            Theme.Text(content, name, name, 13, ThemeColors.FaintText, WidgetPivot.Left).Top(Heights.Caption, Gaps.Margin, from).Between(Split, 1);
    }

    [Template("View/Clans/ClanNotificationSettings")]
    public static SceneObject ClanNotificationSettings()
    {
        var window = new WindowFrame("ClanNotificationSettings");
        var content = window.Content;
        Theme.Text(content, "SendNotificationsWhenLabel", "Tell me when", color: ThemeColors.FaintText).Top(26, Gaps.Margin, Gaps.Margin);
        var table = Theme.Table(Theme.Inset(content, "Ground").Inside(Gaps.Margin, bottom: Heights.Footer, top: 40), "Checkboxes");
        (table.Order, table.Pivot, table.Padding) = (ChildOrder.Alphabetic, WidgetPivot.Center, new(0, 5));
        // The order here is the order on screen: the table sorts by name, and the loop puts the
        // position in front, as in "1.JoinClanRequestReceived". Lookups by name need that prefix,
        // and from ten entries on "10." would sort before "2.".
        string[] names = ["JoinClanRequestReceived", "UserJoinedClan", "UserLeftClan", "UserChangedRole", "LeaderChanged", "ClanChatMessageReceived"];
        foreach (var (i, name) in names.Index())
            Theme.Toggle(table, $"{i + 1}.{name}", name).Sized(520, Heights.Toggle);
        Theme.Button(content, "SaveButton", "Save", ThemeColors.Positive, "Check").InFooter(0.3f, 0.7f);
        return window.SceneObject;
    }

    [Template("View/Clans/ClanChat")]
    public static SceneObject ClanChat()
    {
        var window = new WindowFrame("ClanChat");
        var list = ListParts.PagedList(window.Content, "ChatList").Inside(Gaps.Margin, bottom: Heights.Footer);
        Theme.Text(list, "Label", "", color: ThemeColors.FaintText).Inside(Gaps.Wide);
        var input = Theme.CheckedInput(window.Content, "MessageInput", multiLine: true);
        // The input takes several lines, yet Return sends the message instead of starting a new
        // one.
        input.ReturnSubmits = true;
        input.WithAction("Next", ThemeColors.Positive.Lighter(1.4f)).Scrolling(WidgetPivot.Left).InFooter();
        return window.SceneObject;
    }

    [Template("View/Clans/UpgradeClanWindow")]
    public static SceneObject UpgradeClanWindow()
    {
        var dialog = DialogFrame.Named("UpgradeClanWindow", 380, 300);
        var root = dialog.Card;
        dialog.AddMessage();
        Theme.Texture(root, "LogoTexture").Pin(WidgetPivot.Top, 112, 112, 0, 58);
        // Sits on the logo's lower right corner. The logo spans 58 to 170 from the top and 56 to
        // each side of the middle; this ground spans 140 to 174 and 39 to 85 right of the middle.
        var level = Theme.Picture(root, "LevelGround", "Knob", ThemeColors.Selection).Pin(WidgetPivot.Top, 46, 34, 62, 140);
        // A sibling laid over the ground by its anchors, so it has to be raised above it to be
        // seen.
        Theme.Text(root, "LevelLabel", "2", 20).RaisedTo(level.Depth + 2).FillOf(level, left: 2, right: 2, bottom: 3, top: 2);
        // Icon and price stand 36 to each side of the middle. The icon ends at -24 and the
        // left-aligned price begins at -19, so they read as one line.
        Theme.Icon(root, "MoneyIconSprite", "Coin").Pin(WidgetPivot.Bottom, 24, 24, -36, 72);
        Theme.Text(root, "PriceLabel", "0", 20, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Bottom, 110, 28, 36, 70);
        dialog.AddButtons();
        return root.SceneObject;
    }
}
