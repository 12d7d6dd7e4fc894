/*
 * Builds the daily quests window and the row for a single quest, each returned as a scene object
 * under its Template path. Both methods go the same way: a frame helper makes the skeleton
 * together with a typed template component, parts are added to it, and those that other code has
 * to reach are stored in the template's fields. No quest data is read here, so those fields are
 * the way in for whatever fills and switches the parts.
 */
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
        var window = WindowFrame.Typed("DailyQuestsWindow", out DailyQuestsTemplate template);
        var content = window.Content;
        template.TimerLabel = Theme.Text(content, "TimerLabel", "00:00", 16).Top(30, Gaps.Wide, Gaps.Medium);
        var quests = Theme.Inset(content, "Quests").Inside(Gaps.Margin, top: 42);
        template.QuestsGO = quests.SceneObject;
        (template.ScrollView, template.QuestsContainer) = FineRows.List(quests);
        // The message and the Play button lie in the same area as the list, so they would cover
        // each other if shown together. QuestsGO holds the list's whole inset and can switch it as
        // one.
        template.MessageLabel = Theme.Text(content, "MessageLabel", "Message", 20).Inside(60, bottom: 150, top: 80);
        template.PlayButton = Theme.Button(content, "PlayButton", "Play", ThemeColors.Positive, size: 20).Pin(WidgetPivot.Bottom, 220, 52, 0, 70);
        return window.SceneObject;
    }

    [Template("View/DailyQuests/DailyQuestListItem")]
    public static SceneObject Item()
    {
        var (template, root, ground) = FineRows.Make<DailyQuestListItemTemplate>("DailyQuestListItem", 76);
        template.SelectButton = ground;
        var hole = Theme.Inset(ground, "IconGround").Pin(WidgetPivot.Left, 60, 60, 8);
        template.QuestIcon = Theme.Picture(hole, "QuestIcon", "Misc", type: PictureType.Simple).Pin(WidgetPivot.Center, 46, 46);
        // In a row 76 high the name ends 40 above the lower edge, which is 36 from the top, and
        // the description begins at 38. Both start at 78, past the icon's ground, which ends at 8
        // + 60 = 68.
        template.NameLabel = Theme.Text(ground, "NameLabel", "Name", 17, align: WidgetPivot.Left).Fill(left: 78, right: Right, bottom: 40, top: Gaps.Small);
        template.NameLabel.MaxLineCount = 1;
        template.DescriptionLabel = Theme.Text(ground, "DescriptionLabel", "Description", 13, ThemeColors.FaintText, WidgetPivot.TopLeft)
            .Fill(left: 78, right: Right, bottom: Gaps.Tight, top: 38);
        // Columns count from the right edge: buttons from 8 to 130, reward from 136 to 212,
        // progress from 216 to 280. Right is 286 to keep the texts clear of them, so a wider
        // column means moving those further left and Right as well.
        template.ProgressLabel = Theme.Text(ground, "ProgressLabel", "0/0", 16).Pin(WidgetPivot.Right, 64, 30, 216);

        var reward = Theme.Area(ground, "Reward").Pin(WidgetPivot.Right, 76, 60, 136);
        template.RewardGO = reward.SceneObject;
        template.RewardLabel = Theme.Text(reward, "RewardLabel", "Reward", 11, ThemeColors.FaintText).Top(20, from: Gaps.Tight);
        template.RewardIcon = Theme.Picture(reward, "RewardIcon", "Store/CoinIcon", type: PictureType.Simple).Pin(WidgetPivot.BottomLeft, 22, 22, 6, 8);
        template.RewardAmountLabel = Theme.Text(reward, "RewardAmountLabel", "0", 16, ThemeColors.Accent, WidgetPivot.Left)
            .Fill(left: 32, bottom: Gaps.Medium, top: 30);

        // Go, Skip, the status and the pair of Collect and DoubleReward share one place 122 wide,
        // so they can't all be visible at once. The pair splits the height: the upper one ends at
        // 5 + 32 = 37, the lower one begins at 76 - 37 = 39.
        template.GoButton = Button("GoButton", ThemeColors.Positive).Pin(WidgetPivot.Right, 122, 44, 8);
        template.SkipButton = Button("SkipButton", ThemeColors.Button).Pin(WidgetPivot.Right, 122, 44, 8);
        template.CollectButton = Button("CollectButton", ThemeColors.Positive).Pin(WidgetPivot.TopRight, 122, 32, 8, 5);
        template.DoubleRewardButton = Button("DoubleRewardButton", ThemeColors.Selection, "Play").Pin(WidgetPivot.BottomRight, 122, 32, 8, 5);
        // Of the button's 122 units this label ends at 122 - 70 = 52, and the second label begins
        // at 54.
        template.DoubleRewardButton.Label!.Fill(left: 26, right: 70, bottom: 4, top: 2);
        template.DoubleRewardBottomLabel = Theme.Text(template.DoubleRewardButton, "Bottom", "Reward", 12, align: WidgetPivot.Left)
            .Fill(left: 54, right: Gaps.Tight, bottom: 4, top: 2);

        template.StatusBackground = Theme.Picture(ground, "Status", "White").Pin(WidgetPivot.Right, 122, 34, 8);
        template.StatusGO = template.StatusBackground.SceneObject;
        template.StatusLabel = Theme.Text(template.StatusBackground, "StatusLabel", "Done", 14).Fill(left: 2, right: 2);
        return root.SceneObject;

        // Raised, because the ground below is itself the row's SelectButton.
        UIButtonAdv Button(string name, GameEngine.Maths.Color color, string icon = "") =>
            Theme.Button(ground, name, name, color, icon, size: 14).RaisedTo(10);
    }
}
