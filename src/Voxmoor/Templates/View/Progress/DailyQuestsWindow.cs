using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.DailyQuest.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Progress;

internal static class DailyQuestsWindow
{
    /// <summary>What a row's buttons, reward and progress take on the right.</summary>
    private const float Right = 286;

    [Template("View/DailyQuests/DailyQuestsWindow")]
    public static SceneObject Window()
    {
        var window = WindowLayout.Make("DailyQuestsWindow");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<DailyQuestsTemplate>();
        template.Template = window.Layout;
        template.TimerLabel = Theme.Text(content, "TimerLabel", "00:00", 16).Top(S(30), S(16), S(8));
        var quests = Theme.Inset(content, "Quests").Fill(S(10), S(10), S(10), S(42));
        template.QuestsGO = quests.SceneObject;
        (template.ScrollView, template.QuestsContainer) = FineRows.List(quests);
        template.MessageLabel = Theme.Text(content, "MessageLabel", "Message", 20).Fill(S(60), S(60), S(150), S(80));
        template.PlayButton = Theme.Button<UIButtonAdv>(content, "PlayButton", "Play", ThemeColors.Positive, size: 20);
        template.PlayButton.GetComponent<Widget>()!.Pin(WidgetPivot.Bottom, S(220), S(52), 0, S(70));
        return window.Root.SceneObject;
    }

    [Template("View/DailyQuests/DailyQuestListItem")]
    public static SceneObject Item()
    {
        var (template, root, ground) = FineRows.Make<DailyQuestListItemTemplate>("DailyQuestListItem", 76);
        int S(float units) => Theme.Scaled(root, units);
        template.SelectButton = ground;
        var hole = Theme.Inset(ground, "IconGround").Pin(WidgetPivot.Left, S(60), S(60), S(8));
        template.QuestIcon = Theme.Picture(hole, "QuestIcon", "Misc", type: PictureType.Simple).Pin(WidgetPivot.Center, S(46), S(46));
        template.NameLabel = Theme.Text(ground, "NameLabel", "Name", 17, align: WidgetPivot.Left).Fill(S(78), S(Right), S(40), S(6));
        template.NameLabel.MaxLineCount = 1;
        template.DescriptionLabel = Theme.Text(ground, "DescriptionLabel", "Description", 13, ThemeColors.FaintText, WidgetPivot.TopLeft)
            .Fill(S(78), S(Right), S(4), S(38));
        template.ProgressLabel = Theme.Text(ground, "ProgressLabel", "0/0", 16).Pin(WidgetPivot.Right, S(64), S(30), S(216));

        var reward = Theme.Area(ground, "Reward").Pin(WidgetPivot.Right, S(76), S(60), S(136));
        template.RewardGO = reward.SceneObject;
        template.RewardLabel = Theme.Text(reward, "RewardLabel", "Reward", 11, ThemeColors.FaintText).Top(S(20), 0, S(4));
        template.RewardIcon = Theme.Picture(reward, "RewardIcon", "Store/CoinIcon", type: PictureType.Simple)
            .Pin(WidgetPivot.BottomLeft, S(22), S(22), S(6), S(8));
        template.RewardAmountLabel = Theme.Text(reward, "RewardAmountLabel", "0", 16, ThemeColors.Accent, WidgetPivot.Left).Fill(S(32), 0, S(8), S(30));

        template.GoButton = Button("GoButton", ThemeColors.Positive, 8);
        template.SkipButton = Button("SkipButton", ThemeColors.Button, 8);
        template.CollectButton = Button("CollectButton", ThemeColors.Selection, 8);
        template.DoubleRewardButton = Button("DoubleRewardButton", ThemeColors.Positive, 136);
        template.DoubleRewardBottomLabel = Theme.Text(template.DoubleRewardButton, "Bottom", "Reward", 10).Bottom(S(14), S(4), S(7));
        template.DoubleRewardButton.Label!.Fill(S(4), S(4), S(16), S(2));

        template.StatusBackground = Theme.Picture(ground, "Status", "White").Pin(WidgetPivot.Right, S(122), S(34), S(8));
        template.StatusGO = template.StatusBackground.SceneObject;
        template.StatusLabel = Theme.Text(template.StatusBackground, "StatusLabel", "Done", 14).Fill(S(2), S(2));
        return root.SceneObject;

        UIButtonAdv Button(string name, GameEngine.Maths.Color color, float from)
        {
            var button = Theme.Button<UIButtonAdv>(ground, name, name, color, size: 14);
            button.GetComponent<Widget>()!.RaisedTo(10).Pin(WidgetPivot.Right, S(122), S(44), S(from));
            return button;
        }
    }
}
