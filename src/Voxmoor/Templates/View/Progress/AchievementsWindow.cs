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
    private const float Groups = 176;

    [Template("View/Achievements/Achievements")]
    public static SceneObject Window()
    {
        var window = WindowLayout.Make("Achievements");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<AchievementsTemplate>();
        template.Template = window.Layout;
        var title = window.Layout.Title;
        title.Effect = LabelEffect.Shadow;
        // Its colours are hard to read on wood.
        Theme.Picture(title.SceneObject.Parent!.GetComponent<Widget>()!, "TitleGround", "Track").Fill(S(52), S(220), S(6), S(6)).Depth(title.Depth);
        title.Depth++;
        template.Widget = content;
        (var groups, template.GroupTable) = FineRows.List(Theme.Inset(content, "Groups").Left(S(Groups), S(10), S(10)));
        template.GroupsListPanel = groups.Panel;
        var right = Theme.Area(content, "Right").Fill(S(Groups + 18), S(10), S(10), S(10));
        var strip = Theme.Picture(right, "Strip", "Track").Top(S(28));
        Theme.Icon(strip, "Icon", "Trophy").Pin(WidgetPivot.Center, S(20), S(20), -S(40));
        template.ProgressValue = (UILabelAdvanced)Theme.Text(strip, "ProgressValue", "0/0", 16, ThemeColors.Accent)
            .Pin(WidgetPivot.Center, S(90), S(24), S(14));
        (template.AchievementScrollView, template.AchievementTable) = FineRows.List(Theme.Inset(right, "List").Fill(0, 0, 0, S(32)));
        template.AchievementsListPanel = template.AchievementScrollView.Panel;
        return window.Root.SceneObject;
    }

    [Template("View/Achievements/AchievementGroupItem")]
    public static SceneObject Group()
    {
        var root = Theme.Root("AchievementGroupItem", TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        root.SetDimensions(S(Groups - 20), S(50));
        (root.LeftAnchor.Relative, root.RightAnchor.Relative) = (0, 1);
        var template = root.SceneObject.AddComponent<AchievementGroupListItemTemplate>();
        template.Widget = root;
        template.ButtonBackground = Theme.Picture(root, "ButtonBackground", "Row", ThemeColors.Selection).Fill();
        template.Button = FineRows.TapArea(root, "Button", 2);
        template.Sprite = Picture(root, "Sprite", "Groups/Survival").RaisedTo(3).Pin(WidgetPivot.Left, S(40), S(40), S(5));
        template.Label = Theme.Text(root, "Label", "Group", 14, align: WidgetPivot.Left).RaisedTo(3).Fill(S(51), S(4));
        template.NotificationBadge = Theme.Badge(root).RaisedTo(5).Pin(WidgetPivot.TopLeft, S(13), S(13), S(36), S(3));
        return root.SceneObject;
    }

    [Template("View/Achievements/AchievementListItem")]
    public static SceneObject Item()
    {
        var (template, root, ground) = FineRows.Make<AchievementListItemTemplate>("AchievementListItem", 62);
        int S(float units) => Theme.Scaled(root, units);
        template.Button = ground;
        template.Active = Theme.Picture(ground, "Active", "Row", ThemeColors.Active).Fill().SceneObject;
        var hole = Theme.Inset(ground, "IconGround").RaisedTo(3).Pin(WidgetPivot.Left, S(50), S(50), S(6));
        template.IconBackground = Theme.Area(hole, "IconBackground").At(0, 0, S(44), S(44));
        template.Icon = Picture(hole, "Icon", "Skins").RaisedTo(5).Pin(WidgetPivot.Center, S(42), S(42));
        template.Count = Theme.Text(hole, "Count", "0", 13, align: WidgetPivot.BottomRight).RaisedTo(20).Fill(S(2), S(4), S(3), S(2));
        template.Count.Effect = LabelEffect.Outline;
        template.Name = Theme.Text(ground, "Name", "Name", 16, align: WidgetPivot.Left).RaisedTo(3).Fill(S(66), S(214), S(26), S(5));
        template.Progress = Theme.Text(ground, "Progress", "0/0", 13, ThemeColors.FaintText, WidgetPivot.Left).RaisedTo(3).Fill(S(66), S(214), S(5), S(34));

        var reward = Theme.Area(ground, "Reward").Pin(WidgetPivot.Right, S(82), S(30), S(126)).RaisedTo(3);
        template.Currency = Theme.Picture(reward, "Currency", "Store/CoinIcon", type: PictureType.Simple).Pin(WidgetPivot.Left, S(22), S(22), S(4));
        template.Coins = Theme.Text(reward, "Coins", "0", 16, ThemeColors.Accent, WidgetPivot.Left).Fill(S(30));
        var secret = Theme.Picture(reward, "SecretReward", "Track").RaisedTo(8).Fill();
        Theme.Text(secret, "Label", "?", 16, ThemeColors.Accent).Fill();
        template.SecretReward = secret.SceneObject;

        template.Complete = Mark("Complete", "Check", ThemeColors.Positive.Lighter(1.5f));
        template.Lock = Mark("Lock", "Lock", null);
        template.ClaimButton = Button("ClaimButton", ThemeColors.Positive);
        template.FightButton = Button("FightButton", ThemeColors.Negative);
        var unavailable = Theme.Picture(ground, "UnavailableFight", "Button", ThemeColors.Disabled).RaisedTo(10).Pin(WidgetPivot.Right, S(112), S(40), S(8));
        Theme.Text(unavailable, "Label", "Fight", 14, ThemeColors.FaintText).Fill(S(4), S(4), S(5), S(3));
        template.UnavailableFight = unavailable.SceneObject;
        return root.SceneObject;

        SceneObject Mark(string name, string icon, GameEngine.Maths.Color? color) =>
            Theme.Icon(ground, name, icon, color).RaisedTo(10).Pin(WidgetPivot.Right, S(30), S(30), S(48)).SceneObject;

        UIButtonAdv Button(string name, GameEngine.Maths.Color color)
        {
            var button = Theme.Button<UIButtonAdv>(ground, name, name, color, size: 14);
            button.GetComponent<Widget>()!.RaisedTo(10).Pin(WidgetPivot.Right, S(112), S(40), S(8));
            return button;
        }
    }

    [Template("View/Achievements/AchievementDetails")]
    public static SceneObject Details()
    {
        var (root, card) = FineDialog.Make("AchievementDetails", 420, 330);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<AchievementDetailsTemplate>();
        FineDialog.Bind(template, root);
        template.WindowLabel = FineDialog.Title(card, "WindowLabel");
        var hole = Theme.Inset(card, "IconGround").At(0, 0, S(96), S(96)).Pin(WidgetPivot.TopLeft, S(96), S(96), S(16), S(58));
        template.Sprite = Picture(hole, "Sprite", "Skins").Pin(WidgetPivot.Center, S(80), S(80));
        template.Count = Theme.Text(hole, "Count", "0", 18, align: WidgetPivot.BottomRight).RaisedTo(20).Fill(S(2), S(6), S(4), S(2));
        template.Count.Effect = LabelEffect.Outline;
        template.DescriptionLabel = Theme.Text(card, "DescriptionLabel", "Description", 16, align: WidgetPivot.Left).Fill(S(126), S(16), S(176), S(58));
        template.MessageLabel = Theme.Text(card, "MessageLabel", "Message", 15, ThemeColors.FaintText).Fill(S(16), S(16), S(64), S(164));
        var reward = Theme.Picture(card, "Reward", "Track").Bottom(S(90), S(16), S(66));
        template.RewardContainer = reward.SceneObject;
        template.RewardMessage = Theme.Text(reward, "RewardMessage", "You get", 13, ThemeColors.FaintText).Top(S(22), S(8), S(6));
        template.RewardCurrencySprite = Theme.Picture(reward, "Currency", "Store/CoinIcon", type: PictureType.Simple)
            .Pin(WidgetPivot.Center, S(26), S(26), -S(24));
        template.RewardCoins = Theme.Text(reward, "RewardCoins", "0", 20, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Center, S(90), S(28), S(40));
        template.RewardMessage2 = Theme.Text(reward, "RewardMessage2", "for it", 13, ThemeColors.FaintText).Bottom(S(22), S(8), S(6));
        template.PositiveButton = FineDialog.Button(card, "PositiveButton", 0.5f, 1, ThemeColors.Positive);
        template.NegativeButton = FineDialog.Button(card, "NegativeButton", 0, 0.5f);
        return root.SceneObject;
    }

    [Template("View/Achievements/RewardAchievement")]
    public static SceneObject Reward()
    {
        var (root, card) = FineDialog.Make("RewardAchievement", 400, 272);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<RewardAchievementTemplate>();
        FineDialog.Bind(template, root);
        template.Title = (UILabelAdvanced)FineDialog.Title(card, "Title");
        template.Description = (UILabelAdvanced)Theme.Text(card, "Description", "Description", 16).Fill(S(18), S(18), S(108), S(54));
        template.DoubleRewardButton = FineDialog.Button(card, "DoubleRewardButton", 0, 1, ThemeColors.Selection, 46);
        template.ClaimButton = FineDialog.Button(card, "ClaimButton", 0.5f, 1, ThemeColors.Positive);
        template.CloseButton = FineDialog.Button(card, "CloseButton", 0, 0.5f);
        return root.SceneObject;
    }

    private static Sprite Picture(Component parent, string name, string picture)
    {
        var sprite = Theme.Picture(parent, name, "White", type: PictureType.Simple);
        (sprite.Atlas, sprite.SpriteName) = (AtlasResources.AchievementAtlas, picture);
        return sprite;
    }
}
