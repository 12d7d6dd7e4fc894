/*
 * Holds the widgets of one quest row and sets the captions that are the same for every quest. What
 * depends on the quest, such as name, progress, reward and status, is written by
 * DailyQuestListItemView, which also decides which buttons can be seen.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.DailyQuest.View;

public sealed class DailyQuestListItemTemplate : UIListItemTemplate
{
    /// <summary>The row's ground.</summary>
    public UIButtonAdv SelectButton { get; set; } = null!;

    public UIButtonAdv CollectButton { get; set; } = null!;
    public Label NameLabel { get; set; } = null!;
    public Label DescriptionLabel { get; set; } = null!;
    public UIButtonAdv GoButton { get; set; } = null!;
    public Sprite QuestIcon { get; set; } = null!;
    public Label ProgressLabel { get; set; } = null!;
    public SceneObject RewardGO { get; set; } = null!;
    public Label RewardAmountLabel { get; set; } = null!;
    public Sprite RewardIcon { get; set; } = null!;
    public Label RewardLabel { get; set; } = null!;
    public UIButtonAdv SkipButton { get; set; } = null!;
    public Sprite StatusBackground { get; set; } = null!;
    public SceneObject StatusGO { get; set; } = null!;
    /// <summary>
    /// Has no text of its own here, as its words depend on how the quest ended.
    /// </summary>
    public Label StatusLabel { get; set; } = null!;
    public UIButtonAdv DoubleRewardButton { get; set; } = null!;
    public Label DoubleRewardBottomLabel { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        // Two labels share this caption: one belongs to the reward, the other to the button that
        // doubles it.
        RewardLabel.Text = DoubleRewardBottomLabel.Text = LangResources.Windows.RewardLabel;
        GoButton.Text = LangResources.Windows.GoButton;
        SkipButton.Text = LangResources.Windows.Skip;
        CollectButton.Text = LangResources.Windows.CollectButton;
        DoubleRewardButton.Text = LangResources.Windows.DoubleReward;
    }
}
