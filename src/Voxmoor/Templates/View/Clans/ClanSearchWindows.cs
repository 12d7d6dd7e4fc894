/*
 * Builds the windows for finding, viewing, joining, founding and decorating a clan, and the dialog
 * for inviting friends. Most begin with a WindowFrame and place their parts in its content, with
 * the lowest strip kept for the footer buttons. Card prepares the two windows that show one clan's
 * logo, while Languages and Price add the same flag list and price tag wherever they are needed.
 * Only the invitation dialog fills a typed template; in the others the parts are told apart by
 * their object names.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Clan.View;
using Voxmoor.Templates.View.Friendship;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Clans;

/// <summary>The windows of those who look for a clan, found one, or invite others.</summary>
internal static class ClanSearchWindows
{
    [Template("View/Clans/ClansRating")]
    public static SceneObject ClansRating()
    {
        var window = new WindowFrame("ClansRating");
        var content = window.Content;
        // The strip is shared out as 0 to 0.4 for the search, to 0.7 for the language and to 1 for
        // the toggle. The list below starts at this strip's height plus its margin and a small
        // gap, so both have to change together.
        var filters = Theme.Area(content, "Filters", tappable: true).Top(Heights.Field, Gaps.Margin, Gaps.Margin);
        Theme.SearchField(filters).Fill().Between(0, 0.4f);
        Languages(filters, 340).Fill().Between(0.4f, 0.7f);
        Theme.Toggle(filters, "ShowAvailableOnlyToggle", "Closed ones too").Fill().Between(0.7f, 1);
        ListParts.WaitingList(content, "List").Inside(Gaps.Margin, bottom: Heights.Footer, top: Gaps.Margin + Heights.Field + Gaps.Small);
        var invitations = Theme.Button(content, "ReceivedInvitationsButton", "Invitations", icon: "Bell").InFooter(0, 0.5f);
        invitations.SelectedColor = ThemeColors.Selection;
        Theme.Badge(invitations);
        Theme.Button(content, "CreateClanButton", "Create", ThemeColors.Positive, "Plus").InFooter(0.5f, 1);
        return window.SceneObject;
    }

    [Template("View/Clans/ClanInfo")]
    public static SceneObject ClanInfo()
    {
        // Card puts the logo 1.5 wide gaps from the left. Three gaps plus the logo therefore leave
        // another 1.5 between the logo and the text column.
        const float logo = 150, beside = logo + 3 * Gaps.Wide;
        // The back button takes the first third of the footer, and the two buttons below take the
        // others. The f matters: 1 / 3 in whole numbers would be 0.
        var window = Card("ClanInfo", logo, 1 / 3f);
        var content = window.Content;
        // Top sets the same margin on both sides, and FromLeft then moves the left edge past the
        // logo, so it has to come second.
        Theme.Text(content, "ClanNameLabel", "Name", Theme.TitleSize, ThemeColors.Accent, WidgetPivot.Left).Top(34, Gaps.Margin, Gaps.Wide).FromLeft(beside);
        Theme.Picture(content, "LanguageIcon", "UniversalFlag", type: PictureType.Simple).Pin(WidgetPivot.TopLeft, 32, 24, beside, 58);
        Theme.Text(content, "LanguageLabel", "English", align: WidgetPivot.Left).Top(24, Gaps.Margin, 58).FromLeft(beside + 40);
        var description = Theme.Inset(content, "DescriptionBackground").Inside(Gaps.Margin, left: beside, bottom: Heights.Footer, top: 94);
        // Players write this text, so markup in it is shown as plain characters instead of being
        // carried out.
        Theme.Text(description, "DescriptionLabel", "", 15, align: WidgetPivot.TopLeft).Inside(Gaps.Margin).SupportsMarkup = false;
        Theme.Button(content, "RejectButton", "Reject", ThemeColors.Negative).InFooter(1 / 3f, 2 / 3f);
        Theme.Button(content, "PositiveButton", "Join", ThemeColors.Positive).InFooter(2 / 3f, 1);
        return window.SceneObject;
    }

    [Template("View/Clans/RequestToJoinClan")]
    public static SceneObject RequestToJoinClan()
    {
        const float logo = 110;
        var window = Card("RequestToJoinClan", logo, 0.5f);
        var content = window.Content;
        // As high as the logo and starting at the same height, so the name stands level with the
        // logo's middle.
        Theme.Text(content, "ClanNameLabel", "Name", Theme.TitleSize, ThemeColors.Accent, WidgetPivot.Left).Top(logo, Gaps.Margin, Gaps.Wide)
            .FromLeft(logo + 3 * Gaps.Wide);
        Theme.CheckedInput(content, "TextInput", multiLine: true).Scrolling().Inside(Gaps.Margin, bottom: Heights.Footer, top: logo + 2 * Gaps.Wide);
        Theme.Button(content, "SendButton", "Send", ThemeColors.Positive, "Next").InFooter(0.5f, 1);
        return window.SceneObject;
    }

    [Template("View/Clans/CreateClan")]
    public static SceneObject CreateClan()
    {
        // Fields, captions and toggles fill the left 0.62 of the window, and the logo with its
        // buttons the rest. One fieldStep is a caption, a field of normal height and the gap to
        // the next caption.
        const float split = 0.62f, logo = 128, fieldStep = Heights.Caption + Heights.Field + Gaps.Medium, description = 82;
        var window = new WindowFrame("CreateClan");
        var content = window.Content;
        // The coin button needs room on the right only. Taking the same from both ends keeps the
        // title in the middle.
        window.Title.FromLeft(130).FromRight(130);
        Theme.Button(window.Plank, "MoreCoinsButton", "0", ThemeColors.Positive, "Coin").OnPlank(WidgetPivot.Right, 120);
        Price(Field("ClanName", 0, Heights.Field));
        Price(Field("Tag", 1, Heights.Field));
        Field("Description", 2, description).Scrolling();
        // Where the description's input ends, plus a margin: two normal steps, then its caption
        // and its greater height. Another field above the toggles has to be counted in here.
        const float below = Gaps.Margin + 2 * fieldStep + Heights.Caption + description + Gaps.Margin;
        Theme.Toggle(content, "AutoJoinCheckbox", "Open").Top(Heights.Toggle, Gaps.Margin, below).Between(0, split);
        Theme.Toggle(content, "CancelRecruitmentCheckbox", "Closed").Top(Heights.Toggle, Gaps.Margin, below + Heights.Toggle + Gaps.Small).Between(0, split);

        // Centred in the right column: (1 + 0.62) / 2 is 0.81 of the width, and the edges lie 64
        // to each side of it.
        Theme.Texture(content, "ClanLogoTexture").Top(logo, from: Gaps.Wide).LeftAt((1 + split) / 2, -logo / 2).RightAt((1 + split) / 2, logo / 2);
        Price(Theme.Button(content, "EditLogoButton", "Logo", icon: "Edit").Top(Heights.Field, Gaps.Margin, logo + 20).Between(split, 1));
        Languages(content, 176).Top(Heights.Field, Gaps.Margin, logo + 20 + Heights.Field + Gaps.Small).Between(split, 1);
        Price(Theme.Button(content, "PositiveButton", "Create", ThemeColors.Positive).InFooter(0.25f, 0.75f));
        return window.SceneObject;

        // Makes a caption with its input below and returns the input, so that the caller can add a
        // price or scrolling. Place counts steps from the top. For "Tag" at place 1 the objects
        // are TagHeaderLabel and TagInput. An input higher than a normal field takes several
        // lines.
        UIInputAdvanced Field(string name, int place, float height)
        {
            var from = Gaps.Margin + place * fieldStep;
            Theme.Text(content, $"{name}HeaderLabel", name, 13, ThemeColors.FaintText, WidgetPivot.Left)
                .Top(Heights.Caption, Gaps.Margin, from).Between(0, split);
            return Theme.CheckedInput(content, $"{name}Input", height > Heights.Field).Top(height, Gaps.Margin, from + Heights.Caption).Between(0, split);
        }
    }

    [Template("View/Clans/ClanIconEditor")]
    public static SceneObject ClanIconEditor()
    {
        const float split = 0.66f, result = 170;
        var window = new WindowFrame("ClanIconEditor");
        var content = window.Content;
        var card = Theme.Inset(content, "Card").Inside(Gaps.Margin, bottom: Heights.Footer).Between(split, 1);
        // A sibling of the card, not its child, so it needs a greater depth to show before it. All
        // four edges are anchored to the card's centre, 85 units away, which keeps it square at
        // any window size.
        Theme.Texture(content, "ClanIconResult").Depth(card.Depth + 1)
            .LeftAt(card, 0.5f, -result / 2).RightAt(card, 0.5f, result / 2).BottomAt(card, 0.5f, -result / 2).TopAt(card, 0.5f, result / 2);
        // Names and heights belong together by index. A name without a height would break the loop
        // below.
        string[] names = ["BackgroundColorSelector", "BackgroundShapeSelector", "BackgroundShapeColorSelector", "BadgeSelector"];
        int[] heights = [46, 84, 46, 84];
        var from = Gaps.Wide;
        for (var i = 0; i < names.Length; i++)
        {
            // The choices are as high as their strip.
            var strip = Theme.Area(content, names[i], tappable: true).Sized(460, heights[i]).Top(heights[i], Gaps.Margin, from).Between(0, split);
            // Strips start at 0, 66, 170 and 236 below the first. The 20 units between them hold
            // the scroll bar, which lies 3 to 10 below its strip.
            from += heights[i] + 20;
            var view = Theme.Scroll(strip, "Items", ScrollMovement.Horizontal);
            view.ContentPivot = WidgetPivot.Left;
            // Reaches one unit past the strip above and below, since the choices fill its whole
            // height and the panel would otherwise cut at their very edge.
            view.Panel.Fill(bottom: -1, top: -1);
            // Below the strip, which the choices fill.
            view.HorizontalScrollBar!.Fill(bottom: -10).TopAt(0, -3);
        }

        Theme.Button(content, "SaveButton", "Save", ThemeColors.Positive, "Check").InFooter(0.3f, 0.7f);
        return window.SceneObject;
    }

    [Template("View/Clans/InviteToClanWindow")]
    public static SceneObject InviteToClanWindow()
    {
        var dialog = DialogFrame.Typed("InviteToClanWindow", 480, 452, out InviteToClanTemplate template);
        var card = dialog.Card;
        (template.WindowLabel, template.CloseButton) = (dialog.Title, dialog.AddCloseButton());
        template.SearchInput = Theme.SearchField(card).Top(Heights.Field, Gaps.Margin, Heights.Head);
        // Begins below the search field, which itself starts under the dialog's head.
        var list = Theme.Inset(card, "List").Inside(Gaps.Margin, bottom: Heights.Footer, top: Heights.Head + Heights.Field + Gaps.Small);
        template.ScrollView = Theme.Scroll(list);
        template.FriendList = FriendshipTemplates.RowTable(template.ScrollView);
        (template.SearchToggleButton, _, var searchNews, template.SearchFooter) = FriendshipTemplates.Group(template.FriendList, 0, "Search");
        (template.FriendsToggleButton, _, var friendsNews, template.FriendsFooter) = FriendshipTemplates.Group(template.FriendList, 3, "Heart");
        // The groups come with marks for news. The template gets no reference to them, so they are
        // switched off here.
        searchNews.SetActive(false);
        friendsNews.SetActive(false);
        template.ClanSizeLabel = Theme.Text(card, "ClanSizeLabel", "1/10", 18).InFooter(0, 0.35f);
        template.SendButton = Theme.Button(card, "SendButton", "Send", ThemeColors.Positive, "Next").InFooter(0.35f, 1);
        return dialog.SceneObject;
    }

    /// <summary>A window about one clan, with its logo. The way back has a caption and stands in the footer.</summary>
    private static WindowFrame Card(string name, float logo, float backShare)
    {
        var window = new WindowFrame(name);
        // The frame's own way back is only hidden. The captioned button made below stands in for
        // it, with a share of the footer that the caller fits to its other buttons.
        window.BackButton.Hidden();
        window.AddCloseButton();
        Theme.Texture(window.Content, "LogoIcon").Pin(WidgetPivot.TopLeft, logo, logo, 1.5f * Gaps.Wide, Gaps.Wide);
        Theme.Button(window.Content, "BackButton", "Back").InFooter(0, backShare);
        return window;
    }

    /// <summary>A flag that opens the languages below it.</summary>
    private static Widget Languages(Widget parent, float listHeight) => DropDowns.Make(parent, "LanguageButton", listHeight, icon: true);

    /// <summary>A price at the right end of a field or button.</summary>
    private static void Price(Component parent)
    {
        // Takes any component, as fields and buttons both carry prices. The icon covers 2 to 19
        // from the right and the number ends at 23, so longer sums grow to the left.
        var badge = Theme.Area(parent, "Price").Right(70, from: Gaps.Small);
        Theme.Icon(badge, "Icon", "Coin").Pin(WidgetPivot.Right, 17, 17, 2, 1);
        Theme.Text(badge, "Label", "100", 14, ThemeColors.Accent, WidgetPivot.Right).Fill(left: 2, right: 23).MaxLineCount = 1;
    }
}
