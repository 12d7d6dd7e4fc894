using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Clan.View;
using Voxmoor.Templates.View.Friendship;
using Voxmoor.Tools.UiExtensions;
using static Voxmoor.Templates.View.Clans.ClanWindowParts;

namespace Voxmoor.Templates.View.Clans;

/// <summary>The windows of those who look for a clan, found one, or invite others.</summary>
internal static class ClanSearchWindows
{
    private const int FieldLabelHeight = 18;

    [Template("View/Clans/ClansRating")]
    public static SceneObject ClansRating()
    {
        var inner = Window("ClansRating");
        var filters = Theme.Area(inner, "Filters", tappable: true).Front().Top(34, Side, Head);
        var search = Theme.Input<UIInputAdvanced>(filters, "SearchInput");
        search.GetComponent<Widget>()!.Left(250);
        search.Label!.RightAnchor.Absolute = -34;
        var lens = Theme.Icon(search, "ActionButton", "Search").Pin(WidgetPivot.Right, 19, 19, 8, 1);
        Theme.MakeTappable(lens);
        search.ActionButton = lens;
        var languages = Languages(filters, 250).Left(194, 0, 258);
        languages.SceneObject.Find("Label")!.GetComponent<Label>()!.Text = "";
        var toggle = Theme.Toggle(filters, "ShowAvailableOnlyToggle").GetComponent<Widget>()!.Pin(WidgetPivot.Right, 64, 30, 6);
        Theme.Icon(toggle, "Icon", "Lock").Pin(WidgetPivot.Right, 19, 19, 8);
        List(inner).Fill(Side, Side, Foot + ButtonHeight + 6, Head + 38);
        Theme.Badge(Button(inner, "ReceivedInvitationsButton", null, "Bell").Part(0, 2));
        Button(inner, "CreateClanButton", ThemeColors.Positive, "Plus").Part(1, 2);
        return inner.Root();
    }

    [Template("View/Clans/ClanInfo")]
    public static SceneObject ClanInfo()
    {
        var inner = Window("ClanInfo");
        Close(inner);
        Logo(inner, "LogoIcon").Pin(WidgetPivot.TopLeft, 150, 150, Side + 16, Head + 14);
        Theme.Text(inner, "ClanNameLabel", "[TAG] Name", 22, ThemeColors.Accent, WidgetPivot.Left).Front().Top(34, 0, Head + 14).Sides(Side + 186, Side + 10);
        Theme.Picture(inner, "LanguageIcon", "UniversalFlag", type: PictureType.Simple).Front().Pin(WidgetPivot.TopLeft, 32, 24, Side + 186, Head + 56);
        Theme.Text(inner, "LanguageLabel", "English", align: WidgetPivot.Left).Front().Top(24, 0, Head + 56).Sides(Side + 226, Side + 10);
        var description = Theme.Inset(inner, "DescriptionBackground").Front().Fill(0, 0, Foot + ButtonHeight + 14, Head + 92).Sides(Side + 186, Side + 10);
        var text = Theme.Text(description, "DescriptionLabel", "", 15, align: WidgetPivot.TopLeft).Fill(12, 12, 10, 10);
        text.SupportsMarkup = false;
        Caption(inner).Part(0, 3);
        Button(inner, "RejectButton", ThemeColors.Negative).Part(1, 3);
        Button(inner, "PositiveButton", ThemeColors.Positive).Part(2, 3);
        return inner.Root();
    }

    [Template("View/Clans/RequestToJoinClan")]
    public static SceneObject RequestToJoinClan()
    {
        var inner = Window("RequestToJoinClan");
        Close(inner);
        Logo(inner, "LogoIcon").Pin(WidgetPivot.TopLeft, 110, 110, Side + 16, Head + 14);
        Theme.Text(inner, "ClanNameLabel", "[TAG] Name", 22, ThemeColors.Accent, WidgetPivot.Left).Front().Top(34, 0, Head + 50).Sides(Side + 146, Side + 10);
        Input(inner, "TextInput", multiLine: true).GetComponent<Widget>()!.Fill(Side + 10, Side + 10, Foot + ButtonHeight + 14, Head + 140);
        Caption(inner).Part(0, 2);
        Button(inner, "SendButton", ThemeColors.Positive, "Next").Part(1, 2);
        return inner.Root();
    }

    [Template("View/Clans/CreateClan")]
    public static SceneObject CreateClan()
    {
        const float right = 0.62f;
        var inner = Window("CreateClan");
        var coins = Button(inner, "MoreCoinsButton", ThemeColors.Positive, "Coin").Pin(WidgetPivot.TopRight, 120, 30, Side + 4, 23);
        coins.RaisedTo(6);
        Field("ClanName", "ClanNameInput", 0, 34);
        Field("Tag", "TagInput", 1, 34);
        Field("Description", "DescriptionInput", 2, 64);
        Logo(inner, "ClanLogoTexture").Top(128, 0, Head + 8).Around(right + 0.155f, 64);
        Price(Button(inner, "EditLogoButton", null, "Edit").Top(34, 0, Head + 142).Around(right, 8, 1, -Side));
        Languages(inner, 130).Front().Top(34, 0, Head + 182).Around(right, 8, 1, -Side);
        Theme.Toggle(inner, "AutoJoinCheckbox", "Open").GetComponent<Widget>()!.Front().Top(28, 0, Head + 224).Around(0, Side, right, -6);
        Theme.Toggle(inner, "CancelRecruitmentCheckbox", "Closed").GetComponent<Widget>()!.Front().Top(28, 0, Head + 256).Around(0, Side, right, -6);
        Price(Button(inner, "PositiveButton", ThemeColors.Positive).Pin(WidgetPivot.Bottom, 300, 44, 0, Foot));
        return inner.Root();

        void Field(string header, string name, int place, int height)
        {
            var from = Head + 4 + place * (FieldLabelHeight + 38);
            Theme.Text(inner, $"{header}HeaderLabel", header, 13, ThemeColors.FaintText, WidgetPivot.Left)
                .Front()
                .Top(FieldLabelHeight, 0, from)
                .Around(0, Side + 2, right, -6);
            var input = Input(inner, name, multiLine: height > 40).GetComponent<Widget>()!.Top(height, 0, from + FieldLabelHeight).Around(0, Side, right, -6);
            if (height <= 40) Price(input);
        }
    }

    [Template("View/Clans/ClanIconEditor")]
    public static SceneObject ClanIconEditor()
    {
        var inner = Window("ClanIconEditor", "Close");
        var card = Theme.Inset(inner, "Card").Front().Fill(0, Side, Foot + ButtonHeight + 10, Head + 4);
        card.LeftAnchor.Set(0.66f, 8);
        Theme.Texture(inner, "ClanIconResult").Depth(7).Top(170, 0, Head + 62).Around(0.66f + 0.14f, 85);
        string[] names = ["BackgroundColorSelector", "BackgroundShapeSelector", "BackgroundShapeColorSelector", "BadgeSelector"];
        int[] heights = [46, 84, 46, 84];
        var from = Head + 6;
        for (var i = 0; i < names.Length; i++)
        {
            // The choices are as high as their strip.
            var strip = Theme.Area(inner, names[i], tappable: true).Front();
            strip.SetDimensions(460, heights[i]);
            strip.Top(heights[i], 0, from).Around(0, Side, 0.66f, 0);
            from += heights[i] + 16;
            var view = Theme.Scroll(strip, "Items", ScrollMovement.Horizontal);
            view.ContentPivot = WidgetPivot.Left;
            view.Panel.Fill(0, 0, -1, -1);
            // Below the strip, which the choices fill.
            view.HorizontalScrollBar!.GetComponent<Widget>()!.Fill(0, 0, -10).TopAnchor.Set(0, -3);
        }

        Button(inner, "SaveButton", ThemeColors.Positive, "Check").Pin(WidgetPivot.Bottom, 220, ButtonHeight, 0, Foot);
        return inner.Root();
    }

    [Template("View/Clans/InviteToClanWindow")]
    public static SceneObject InviteToClanWindow()
    {
        var dialog = DialogCard<InviteToClanTemplate>.Make("InviteToClanWindow", 480, 452);
        var (template, card) = (dialog.Template, dialog.Card);
        int S(float units) => Theme.Scaled(card, units);
        (template.WindowLabel, template.CloseButton) = (dialog.Title, dialog.CloseButton);
        var head = Theme.Area(card, "Head").Top(S(36), S(12), S(52));
        template.SearchInput = FriendshipTemplates.SearchField(head);
        var list = Theme.Inset(card, "List").Fill(S(12), S(12), S(58), S(94));
        template.ScrollView = Theme.Scroll(list);
        template.FriendList = FriendshipTemplates.RowTable(template.ScrollView);
        (template.SearchToggleButton, _, var searchNews, template.SearchFooter) = FriendshipTemplates.Group(template.FriendList, 0, "Search");
        (template.FriendsToggleButton, _, var friendsNews, template.FriendsFooter) = FriendshipTemplates.Group(template.FriendList, 3, "Heart");
        searchNews.SetActive(false);
        friendsNews.SetActive(false);
        template.ClanSizeLabel = Theme.Text(card, "ClanSizeLabel", "1/10", 18).Bottom(S(36), S(16), S(13));
        template.ClanSizeLabel.RightAnchor.Set(0.35f, 0);
        template.SendButton = Theme.Button<UIButtonAdv>(card, "SendButton", "Send", ThemeColors.Positive, "Next");
        template.SendButton.GetComponent<Widget>()!.Bottom(S(38), S(12), S(12)).LeftAnchor.Set(0.35f, 0);
        return dialog.Root.SceneObject;
    }

    /// <summary>The way back with a caption, at the lower edge.</summary>
    private static Widget Caption(Widget inner)
    {
        inner.SceneObject.Find("BackButton")!.DestroyNow();
        return Button(inner, "BackButton");
    }

    private static T Sides<T>(this T widget, int left, int right) where T : Widget => widget.Around(0, left, 1, -right);

    private static T Around<T>(this T widget, float middle, int half) where T : Widget => widget.Around(middle, -half, middle, half);

    private static T Around<T>(this T widget, float left, int leftOffset, float right, int rightOffset) where T : Widget
    {
        widget.LeftAnchor.Set(left, leftOffset);
        widget.RightAnchor.Set(right, rightOffset);
        return widget;
    }
}
