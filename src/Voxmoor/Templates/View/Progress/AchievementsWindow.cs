/*
 * Builds the achievements window, the two kinds of row for its lists and two dialogs, one with an
 * achievement's details and one for a reward. Each method makes a root with a typed template
 * component, stores the widgets that will change in that component's fields and returns the root
 * object. Texts such as "0/0" or "Name" only fill the place until real values are set. The window
 * makes its lists empty; Group and Item build the rows separately.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Achievements.View;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Materials;

namespace Voxmoor.Templates.View.Progress;

/// <summary>Achievements: groups on the left, the chosen one's entries on the right.</summary>
internal static class AchievementsWindow
{
    /// <summary>
    /// The window and the group rows both depend on this width: a row is made 176 - 20 = 156 wide,
    /// and the right side begins at 176 + 18 = 194.
    /// </summary>
    private const float Groups = 176;

    /// <summary>What a row's reward and buttons take on the right.</summary>
    private const float Right = 128;

    [Template("View/Achievements/Achievements")]
    public static SceneObject Window()
    {
        var window = WindowFrame.Typed("Achievements", out AchievementsTemplate template);
        var content = window.Content;
        var title = window.Title;
        // The title's colours are hard to read on light wood, and blur with a shadow of their own shade.
        title.Effect = LabelEffect.None;
        // The ground takes the title's present depth, and the title is raised by one only
        // afterwards. Raised earlier, both would share a depth and the title would not be sure to
        // stand in front. LeftAt and RightAt replace the sides taken from the title and make the
        // ground 240 wide.
        Theme.Picture(window.Plank, "TitleGround", "Wood", new Color(0.5f, 0.46f, 0.46f)).Depth(title.Depth)
            .FillOf(title).LeftAt(0.5f, -120).RightAt(0.5f, 120);
        title.Depth++;
        template.Widget = content;
        (var groups, template.GroupTable) = FineRows.List(Theme.Inset(content, "Groups").Left(Groups, Gaps.Margin, Gaps.Margin));
        template.GroupsListPanel = groups.Panel;
        var right = Theme.Area(content, "Right").Inside(Gaps.Margin, left: Groups + 18);
        var strip = Theme.Picture(right, "Strip", "Track").Top(28);
        // Icon and number stand on opposite sides of the centre, at -40 and 14, so that they look
        // centred as a pair.
        Theme.Icon(strip, "Icon", "Trophy").Pin(WidgetPivot.Center, 20, 20, -40);
        template.ProgressValue = Theme.Text(strip, "ProgressValue", "0/0", 16, ThemeColors.Accent).Pin(WidgetPivot.Center, 90, 24, 14);
        (template.AchievementScrollView, template.AchievementTable) = FineRows.List(Theme.Inset(right, "List").Fill(top: 32));
        // Reads the scroll view that the line above has stored, so it cannot move before it.
        template.AchievementsListPanel = template.AchievementScrollView.Panel;
        return window.SceneObject;
    }

    [Template("View/Achievements/AchievementGroupItem")]
    public static SceneObject Group()
    {
        // The width given here is only a starting size. The relative anchors 0 and 1 on the next
        // line tie the sides to those of the parent the row is later put under.
        var root = Theme.Root("AchievementGroupItem", TemplateUnits.Fine).Sized(Groups - 20, 50);
        (root.LeftAnchor.Relative, root.RightAnchor.Relative) = (0, 1);
        var template = root.SceneObject.AddComponent<AchievementGroupListItemTemplate>();
        template.Widget = root;
        template.ButtonBackground = Theme.Picture(root, "ButtonBackground", "Row", ThemeColors.Selection).Fill();
        template.Button = FineRows.TapArea(root, "Button", 2);
        template.Sprite = Picture(root, "Sprite", "Groups/Survival").RaisedTo(3).Pin(WidgetPivot.Left, 40, 40, 5);
        template.Label = Theme.Text(root, "Label", "Group", 14, align: WidgetPivot.Left).RaisedTo(3).Fill(left: 51, right: Gaps.Tight);
        // The badge sits over the picture's upper right corner. The picture ends at 45 and the
        // badge covers 36 to 49, just short of the label at 51.
        template.NotificationBadge = Theme.Badge(root).RaisedTo(5).Pin(WidgetPivot.TopLeft, 13, 13, 36, 3);
        return root.SceneObject;
    }

    [Template("View/Achievements/AchievementListItem")]
    public static SceneObject Item()
    {
        var (template, root, ground) = FineRows.Make<AchievementListItemTemplate>("AchievementListItem", 67);
        template.Button = ground;
        // Has no raised depth, unlike the parts that follow, so that the tint stays behind the
        // icon and the texts. It is kept as a scene object, which can be switched on and off as a
        // whole.
        template.Active = Theme.Picture(ground, "Active", "Row", ThemeColors.Active).Fill().SceneObject;
        var hole = Theme.Inset(ground, "IconGround").RaisedTo(3).Pin(WidgetPivot.Left, 50, 50, 6);
        template.IconBackground = Theme.Area(hole, "IconBackground").Sized(44, 44);
        template.Icon = Picture(hole, "Icon", "Skins").RaisedTo(5).Pin(WidgetPivot.Center, 42, 42);
        template.Count = Theme.Text(hole, "Count", "0", 13, align: WidgetPivot.BottomRight).RaisedTo(20).Inside(2, right: 4, bottom: 3);
        template.Count.Effect = LabelEffect.Outline;
        // Name and progress share the row's height of 67: the name takes 5 to 37, and the progress
        // goes on from 37 to 62. Both stop 128 before the right edge, clear of the buttons' 112.
        template.Name = Theme.Text(ground, "Name", "Name", 16, align: WidgetPivot.Left).RaisedTo(3).Fill(left: 66, right: Right, bottom: 30, top: 5);
        template.Name.MaxLineCount = 1;
        template.Progress = Theme.Text(ground, "Progress", "0/0", 14, ThemeColors.FaintText, WidgetPivot.Left)
            .RaisedTo(3).Fill(left: 66, right: Right, bottom: 5, top: 37);

        var reward = Theme.Area(ground, "Reward").Pin(WidgetPivot.TopRight, 82, 24, 22, 3).RaisedTo(3);
        template.Currency = Theme.Picture(reward, "Currency", "Store/CoinIcon", type: PictureType.Simple).Pin(WidgetPivot.Left, 22, 22, 4);
        template.Coins = Theme.Text(reward, "Coins", "0", 16, ThemeColors.Accent, WidgetPivot.Left).Fill(left: 30);
        // Lies over the whole reward, and its depth of 8 puts it before the coin and the amount,
        // so showing it is enough to hide them.
        var secret = Theme.Picture(reward, "SecretReward", "Track").RaisedTo(8).Fill();
        Theme.Text(secret, "Label", "?", 16, ThemeColors.Accent).Fill();
        template.SecretReward = secret.SceneObject;

        template.Complete = Mark("Complete", "Check", ThemeColors.Positive.Lighter(1.5f));
        template.Lock = Mark("Lock", "Lock", null);
        // Claim, fight and the unavailable fight take the same rectangle at the same depth.
        // Whoever fills the row has to show no more than one of them; nothing here chooses. The
        // two marks above likewise share one place.
        template.ClaimButton = Button("ClaimButton", ThemeColors.Positive);
        template.FightButton = Button("FightButton", ThemeColors.Negative);
        var unavailable = Theme.Picture(ground, "UnavailableFight", "Button", ThemeColors.Disabled)
            .RaisedTo(10).Pin(WidgetPivot.BottomRight, 112, 32, Gaps.Medium, Gaps.Small);
        Theme.Text(unavailable, "Label", "Fight", 14, ThemeColors.FaintText).Inside(Gaps.Tight, bottom: 5, top: 3);
        template.UnavailableFight = unavailable.SceneObject;
        return root.SceneObject;

        // Returns the scene object, not the icon, since a mark is only shown or hidden. Without a
        // colour, as for the lock, the choice is left to Theme.Icon.
        SceneObject Mark(string name, string icon, Color? color) =>
            Theme.Icon(ground, name, icon, color).RaisedTo(10).Pin(WidgetPivot.BottomRight, 30, 30, 48, Gaps.Small).SceneObject;

        UIButtonAdv Button(string name, Color color) =>
            Theme.Button(ground, name, name, color, size: 14).RaisedTo(10).Pin(WidgetPivot.BottomRight, 112, 32, Gaps.Medium, Gaps.Small);
    }

    [Template("View/Achievements/AchievementDetails")]
    public static SceneObject Details()
    {
        var dialog = DialogFrame.Typed("AchievementDetails", 420, 330, out AchievementDetailsTemplate template);
        var card = dialog.Card;
        template.WindowLabel = dialog.Title;
        var hole = Theme.Inset(card, "IconGround").Sized(96, 96).Pin(WidgetPivot.TopLeft, 96, 96, 16, 58);
        template.Sprite = Picture(hole, "Sprite", "Skins").Pin(WidgetPivot.Center, 80, 80);
        template.Count = Theme.Text(hole, "Count", "0", 18, align: WidgetPivot.BottomRight).RaisedTo(20).Inside(2, right: 6, bottom: 4);
        template.Count.Effect = LabelEffect.Outline;
        // Runs level with the icon's hole: both begin at 58, and the hole's 96 end at 154, which
        // is also 330 - 176. The hole ends at 112 from the left, so 14 lie between them.
        template.DescriptionLabel = Theme.Text(card, "DescriptionLabel", "Description", 16, align: WidgetPivot.Left)
            .Fill(left: 126, right: Gaps.Wide, bottom: 176, top: 58);
        // The message and the reward use the same space: in a card of 330 the message covers 164
        // to 266 and the reward 174 to 264. They are meant to be shown in turn, which is why the
        // reward's container is stored as one object.
        template.MessageLabel = Theme.Text(card, "MessageLabel", "Message", 15, ThemeColors.FaintText).Inside(Gaps.Wide, bottom: 64, top: 164);
        var reward = Theme.Picture(card, "Reward", "Track").Bottom(90, Gaps.Wide, 66);
        template.RewardContainer = reward.SceneObject;
        template.RewardMessage = Theme.Text(reward, "RewardMessage", "You get", 13, ThemeColors.FaintText).Top(22, Gaps.Medium, Gaps.Small);
        template.RewardCurrencySprite = Theme.Picture(reward, "Currency", "Store/CoinIcon", type: PictureType.Simple).Pin(WidgetPivot.Center, 26, 26, -24);
        template.RewardCoins = Theme.Text(reward, "RewardCoins", "0", 20, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Center, 90, 28, 40);
        template.RewardMessage2 = Theme.Text(reward, "RewardMessage2", "for it", 13, ThemeColors.FaintText).Bottom(22, Gaps.Medium, Gaps.Small);
        // The footer is split by fractions of its width: 0.5 to 1 is the right half, and 0 to 0.5
        // below is the left.
        template.PositiveButton = Theme.Button(card, "PositiveButton", "Positive", ThemeColors.Positive).InFooter(0.5f, 1);
        template.NegativeButton = Theme.Button(card, "NegativeButton", "Negative").InFooter(0, 0.5f);
        return dialog.SceneObject;
    }

    [Template("View/Achievements/RewardAchievement")]
    public static SceneObject Reward()
    {
        var dialog = DialogFrame.Typed("RewardAchievement", 400, 272, out RewardAchievementTemplate template);
        var card = dialog.Card;
        template.Title = dialog.Title;
        // Leaves 108 free at the bottom, against 64 in the details dialog, because the footer here
        // has a second row for the double reward.
        template.Description = Theme.Text(card, "Description", "Description", 16).Inside(18, bottom: 108, top: Heights.Head);
        template.DoubleRewardButton = Theme.Button(card, "DoubleRewardButton", "DoubleReward", ThemeColors.Selection).InFooter(row: 1);
        template.ClaimButton = Theme.Button(card, "ClaimButton", "Claim", ThemeColors.Positive).InFooter(0.5f, 1);
        template.CloseButton = Theme.Button(card, "CloseButton", "Close").InFooter(0, 0.5f);
        return dialog.SceneObject;
    }

    /// <summary>
    /// The sprite is first made with the theme's plain "White" and then switched to the achievement
    /// atlas, so the picture's name must exist there, not among the theme's sprites. Coins are made
    /// with Theme.Picture directly for that reason.
    /// </summary>
    private static Sprite Picture(Component parent, string name, string picture)
    {
        var sprite = Theme.Picture(parent, name, "White", type: PictureType.Simple);
        (sprite.Atlas, sprite.SpriteName) = (AtlasResources.AchievementAtlas, picture);
        return sprite;
    }
}
