/*
 * Holds the widgets of the leaderboard dialog, including the bubble with the rewards, and sets its
 * fixed texts when the localization is updated.
 */
using GameEngine.Ui;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Leaderboard.View;

public sealed class LeaderboardTemplate : BaseDialogTemplate
{
    public Label Title { get; set; } = null!;
    public Label TimerTitle { get; set; } = null!;
    public Label Timer { get; set; } = null!;
    public Label LoadingLabel { get; set; } = null!;
    public UIButtonAdv InfoButton { get; set; } = null!;
    public UIButtonAdv CloseButton { get; set; } = null!;
    public Table LeaderboardContainer { get; set; } = null!;
    public ScrollView ScrollView { get; set; } = null!;
    public Grid RewardContainer { get; set; } = null!;

    /// <summary>Grows with the rewards.</summary>
    public Widget RewardBackground { get; set; } = null!;

    /// <summary>Closes the bubble with the rewards.</summary>
    public Widget InfoBlockingCollider { get; set; } = null!;

    public TweenScale InfoBubbleTweener { get; set; } = null!;

    /// <summary>
    /// Only the timer's caption and the loading text are set here. Title and Timer get nothing from
    /// this method, so whoever uses the template has to fill them.
    /// </summary>
    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        TimerTitle.Text = LangResources.Messages.NewSeasonTimer;
        LoadingLabel.Text = LangResources.Messages.Loading;
    }
}
