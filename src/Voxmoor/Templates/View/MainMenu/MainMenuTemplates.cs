/*
 * Builds the main menu as one tree of widgets. MainMenu lays down the backdrop first, then fills a
 * safe area with the logo's place, the carousel of cards, the menu buttons, the back button, the
 * version label and the reward coins. The menu buttons and the coins have panels of their own,
 * whose depths put the coins in front. Positions depend on shared sizes: the room for the carousel
 * is what the top fields and the large buttons leave free. The logo is a separate template, tied
 * to its place by LogoPath.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Config;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.Tools.UiExtensions.AssetCatalog;
using Voxmoor.View.Game.Shared.Button;
using Voxmoor.View.Game.Shared.RewardAnimation;
using Voxmoor.View.Ui;

namespace Voxmoor.Templates.View.MainMenu;

internal static class MainMenuTemplates
{
    /// <summary>
    /// Names the Logo template and is also what the config in MainMenu asks for, so both have to
    /// use the same path.
    /// </summary>
    private const string LogoPath = "View/MainMenu/Logo";
    private const int ButtonWidth = 74;
    private const int ButtonHeight = 56;
    private const int LanguageWidth = 132;
    private const int MoneyWidth = 96;

    /// <summary>Where the row of large buttons begins, above the small ones.</summary>
    private const float ButtonsFrom = Gaps.Margin + Heights.Field + Gaps.Small;

    /// <summary>The cards grow no higher on a high screen. Beside a banner they are lower.</summary>
    private const int CardsHeight = 296;

    /// <summary>Covers the widest screen wherever the frame is moved to.</summary>
    private const int CarouselWidth = 2600;

    /// <summary>The row of dots and arrows below the cards.</summary>
    private const int PagerHeight = 26;

    [Template("View/MainMenu/MainMenuView")]
    public static SceneObject MainMenu()
    {
        var root = Theme.Root("MainMenuView");
        Theme.MakeTappable(root);
        var picture = Theme.Texture(root, "Picture").Depth(root.Depth).Fill();
        // If the picture can't be loaded, the widget stays without one and the rest of the menu is
        // still built.
        if (ResourceLibrary.Load<Texture2D>("Images/ProgressbarPicture") is { } valley)
            picture.ShowCovering(valley);
        Shade(root, "TopShade", true).Top(150);
        var shade = Shade(root, "BottomShade", false).Bottom(150);
        foreach (var edge in new[] { WidgetPivot.Top, WidgetPivot.Bottom, WidgetPivot.Left, WidgetPivot.Right })
            SeasonalPicture.Add(root, root, edge, shade.Depth + 1);

        var safe = Theme.Area(root, "SafeArea");
        var logo = Theme.Area(safe, "Logo").Pin(WidgetPivot.Top, 200, 40, 0, Gaps.Small);
        logo.SceneObject.AddComponent<AssetCatalogTemplateComponent>().TemplateConfig = new AssetCatalogTemplateConfig(LogoPath);
        Carousel(safe);
        var menu = Theme.Area(safe, "Container").Fill();
        menu.SceneObject.AddComponent<Panel>().Depth = 2;
        Account(menu);
        LargeButtons(menu);
        Footer(menu);
        Theme.Button(safe, "BackButton", "Back", icon: "Back").Pin(WidgetPivot.TopLeft, 130, 36, Gaps.Margin, Gaps.Margin).Hidden();
        Theme.Text(safe, "VersionLabel", "", Theme.SmallTextSize, ThemeColors.Text, WidgetPivot.Right)
            .Pin(WidgetPivot.BottomRight, 160, 16, Gaps.Margin + LanguageWidth + Gaps.Medium, Gaps.Margin + 9);
        RewardCoins(safe);
        return root.SceneObject;
    }

    /// <summary>Built only while the menu is shown.</summary>
    [Template(LogoPath)]
    public static SceneObject Logo()
    {
        var logo = new SceneObject("Logo") { Layer = Layers.Ui }.AddComponent<TextureWidget>();
        logo.MainTexture = LogoArt.Texture;
        Theme.MakeTappable(logo);
        logo.SceneObject.AddComponent<UITextureMakeRoll>();
        return logo.SceneObject;
    }

    private static void Carousel(Widget safe)
    {
        var room = Theme.Area(safe, "CarouselRoom").Fill(bottom: ButtonsFrom + ButtonHeight + Gaps.Tight, top: Gaps.Margin + Heights.Field + Gaps.Tight);
        var block = Theme.Area(room, "CardsAndPager").Fill();
        // Limits cards and pager together to 296 + 26 = 322 units; in a lower room the block stays
        // as low as the room.
        block.SceneObject.AddComponent<HeightLimit>().Height = CardsHeight + PagerHeight;
        var area = Theme.Area(safe, "Carousel").Sized(CarouselWidth, CardsHeight).BottomAt(block, 0, PagerHeight).TopAt(block, 1);
        var list = Theme.Scroll<UIScrollViewAdv>(area, "List", ScrollMovement.Horizontal);
        list.Panel.Fill();
        // Switched off before the reference is cleared, because the bar is reached through this
        // property.
        list.HorizontalScrollBar!.SceneObject.SetActive(false);
        list.HorizontalScrollBar = null;
        // Every card can come into the middle, also the first and the last one.
        list.RestrictWithinPanel = false;
        // With this and the next line, cards that all fit can still be dragged, and the mouse
        // wheel does not move them.
        list.DisableDragIfFits = false;
        list.ScrollWheelFactor = 0;
        list.SceneObject.Find("Container")!.AddComponent<CenterOnChild>();
        var dots = Theme.Area(safe, "PageIndicator").LeftAt(block, 0.5f, -80).RightAt(block, 0.5f, 80).BottomAt(block, 0).TopAt(block, 0, PagerHeight);
        // The negative offsets put the arrows outside the 160 units kept for the dots: this one
        // lies between 120 and 80 units left of the middle, the other mirrors it.
        Theme.Button(dots, "PreviousButton", icon: "Back").Pin(WidgetPivot.Left, 40, PagerHeight, -40).IconSized(16);
        Theme.Button(dots, "NextButton", icon: "Next").Pin(WidgetPivot.Right, 40, PagerHeight, -40).IconSized(16);
    }

    private static void Account(Widget menu)
    {
        // An e-mail address can be of any length.
        var account = Theme.Button<UIButtonAdv, UIScrollableLabel>(menu, "LogOutButton", " ").Widget()
            .Pin(WidgetPivot.TopLeft, 190, Heights.Field, Gaps.Margin, Gaps.Margin);
        account.Part("Label").FromLeft(Gaps.Medium).FromRight(26).GetComponent<UIScrollableLabel>()!.SupportsFontChange = true;
        Theme.Icon(account, "LogoutIcon", "Close").Pin(WidgetPivot.Right, 14, 14, 8);
        var money = Theme.Area(menu, "Money").Pin(WidgetPivot.TopRight, 2 * MoneyWidth + 4, 34, Gaps.Margin, Gaps.Margin);
        // Set in from the right by the width of the gems field plus 4, so the coins stand to the
        // left of the gems.
        Money(money, "MoreCoins", "Coin", MoneyWidth + 4);
        Money(money, "MoreGems", "Gem", 0);
    }

    /// <summary>An amount, and a button that leads to more of it.</summary>
    private static void Money(Widget parent, string name, string icon, int from)
    {
        var ground = Theme.Inset(parent, name).Pin(WidgetPivot.TopRight, MoneyWidth, 34, from);
        var more = Theme.Button(ground, "MoreButton", icon: "Plus", color: ThemeColors.Positive).Pin(WidgetPivot.Right, 28, 34);
        var amount = Theme.Text(ground, "Label", "0", 14).Fill(left: 26, bottom: 5, top: 5);
        amount.MaxLineCount = 1;
        amount.RightAt(more, 0, -3);
        // A child of the amount, placed 20 units left of it. As the amount begins at 26, the icon
        // spans 6 to 23 on the ground.
        Theme.Icon(amount, "CurrencySprite", icon).Pin(WidgetPivot.Left, 17, 17, -20);
        // The button gets the amount as its label although that text lies outside it, so setting
        // the button's label changes the amount.
        more.Label = amount;
    }

    /// <summary>What flies to the player's money, above everything else.</summary>
    private static void RewardCoins(Widget safe)
    {
        var panel = new SceneObject("RewardCoins", safe.SceneObject).AddComponent<Panel>();
        panel.Depth = 70;
        for (var i = 0; i < 10; i++)
            Theme.Icon(panel, $"Coin{i}", "Coin").Sized(28, 28).Hidden();
        panel.SceneObject.AddComponent<RewardAnimation>();
    }

    private static void LargeButtons(Widget menu)
    {
        (string Name, string Icon)[] buttons =
        [
            ("PlayerProfileButton", "Person"), ("FriendshipButton", "People"), ("ClansButton", "Shield"), ("DailyQuestsButton", "Scroll"),
            ("StoreButton", "Shop"), ("RewardedVideoButton", "Coin"), ("BonusButton", "Gift"), ("KnowledgeBaseButton", "Book"),
        ];
        // Some editions hide the last button, or move it among the small ones.
        var inRow = Constants.IsAlternativeDesign || Constants.IsFarreachBuild ? buttons.Length - 1 : buttons.Length;
        foreach (var (i, (name, icon)) in buttons.Index())
        {
            // With eight in the row the offsets run from −3.5 to +3.5 steps. With seven they run
            // from −3 to +3, and the last button, which is made all the same, gets +4, just past
            // the right end.
            var x = (i - (inRow - 1) / 2f) * (ButtonWidth + Gaps.Tight);
            Badge(MenuButton(menu, name, icon).Pin(WidgetPivot.Bottom, ButtonWidth, ButtonHeight, x, ButtonsFrom));
        }

        // Found by name, so the loop above has to make the button first, and a new name there has
        // to be repeated here. The outline stands out 2 units on each side.
        var hint = Theme.Picture(menu.Part("KnowledgeBaseButton"), "Hint", "Outline", ThemeColors.Accent).Inside(-2);
        var pulse = hint.SceneObject.AddComponent<TweenAlpha>();
        (pulse.From, pulse.To, pulse.Duration, pulse.Style) = (1, 0.1f, 0.8f, TweenStyle.PingPong);
    }

    private static void Badge(Widget button)
    {
        var dot = Theme.Badge(button).Hidden();
        var badge = dot.SceneObject.AddComponent<NotificationBadge>();
        badge.DotSprite = dot;
        (badge.FromColor, badge.ToColor) = (dot.Color, dot.Color.Lighter(1.3f));
        (badge.JumpFromScale, badge.JumpToScale) = (0.9f, 1.15f);
    }

    private static void Footer(Widget menu)
    {
        // In the alternative design the second Pin replaces this one and puts the list at the top
        // right, one row below the money.
        var language = DropDowns.Make(menu, "LanguageDropDown", 400, icon: true).Pin(WidgetPivot.BottomRight, LanguageWidth, 34, Gaps.Margin, Gaps.Margin);
        // There the list opens downwards.
        if (Constants.IsAlternativeDesign)
            language.Pin(WidgetPivot.TopRight, LanguageWidth, 34, Gaps.Margin, Gaps.Margin + 34 + Gaps.Tight);
        language.SceneObject.Find("Icon")!.GetComponent<Sprite>()!.SpriteName = "Icon/Globe";
        // Left edge of the next button. Add moves it on by the button's width plus 6, so the order
        // of the calls is the order on the screen: the second button starts at the margin plus
        // 124.
        var x = Gaps.Margin;
        Add("OptionsButton", 118, "Gear", " ");
        Add("QuestionMarkButton", 38, "Help");
        Add("ForumButton", 38, "Chat");
        Add("DiscordButton", 38, "People");
        Add("ChangeServerButton", 38, "Refresh");
        // No edition shows these at present.
        Add("InviteButton", 38, "Plus");
        Add("ControlsButton", 38, "Help");
        Add("FBLoginButton", 38, "Person");

        void Add(string name, int width, string icon, string text = "")
        {
            Theme.Button(menu, name, text, icon: icon, size: 14).Pin(WidgetPivot.BottomLeft, width, 34, x, Gaps.Margin);
            x += width + 6;
        }
    }

    /// <summary>A picture with its name below.</summary>
    private static Widget MenuButton(Widget menu, string name, string icon)
    {
        var button = Theme.Button(menu, name, " ", size: 11).Widget();
        // In a button 56 high the label spans 5 to 29 units from the bottom, and the icon begins
        // at 56 - 3 - 24 = 29, so the two meet without overlapping.
        button.Part("Label").Bottom(24, 3, 5);
        // Long names take two lines.
        button.SceneObject.Find("Label")!.GetComponent<Label>()!.MaxLineCount = 2;
        Theme.Icon(button, "Icon", icon).Pin(WidgetPivot.Top, 24, 24, 0, 3);
        return button;
    }

    private static Sprite Shade(Widget root, string name, bool fromTop)
    {
        var shade = Theme.Picture(root, name, "White", new Color(0.04f, 0.07f, 0.1f), PictureType.Simple);
        shade.ApplyGradient = true;
        // Both ends are white and differ only in opacity, so the gradient adds no colour of its
        // own: 0.5 at the edge of the screen, 0 towards the middle.
        var (dark, clear) = (new Color(1, 1, 1, 0.5f), new Color(1, 1, 1, 0));
        (shade.GradientTop, shade.GradientBottom) = fromTop ? (dark, clear) : (clear, dark);
        return shade;
    }
}
