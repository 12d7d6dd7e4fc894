/*
 * Draws one quest and passes its buttons to the controller. Show writes the texts and leaves the
 * state to ShowStatus, which picks buttons, ground colour and status strip; Hide puts the row back
 * into a neutral look. A click changes nothing in the row: the controller asks the server, and the
 * new state appears when Show is called with the updated quest.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Module.DailyQuest.Controller;
using Voxmoor.Protocol;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.DailyQuest.View;

/// <summary>One quest: what to do, how far it is, what it brings, and what the player can do with it now.</summary>
public sealed class DailyQuestListItemView : UIListItemView<DailyQuestListItemTemplate, pTask>
{
    private static readonly Color GreenBackground = Color.FromBytes(74, 101, 38);
    private static readonly Color GreenSemiTransparentBackground = Color.FromBytes(17, 43, 23, 154);
    private static readonly Color GreenText = Color.FromBytes(135, 245, 59);
    private static readonly Color GreyBackground = Color.FromBytes(63, 71, 77);
    private static readonly Color OrangeSemiTransparentBackground = Color.FromBytes(48, 30, 19, 154);
    private static readonly Color OrangeText = Color.FromBytes(218, 159, 36);

    private readonly IDailyQuestsController _controller;

    public DailyQuestListItemView(DailyQuestListItemTemplate template, IDailyQuestsController controller) : base(template)
    {
        _controller = controller;
        Bind(template.GoButton, controller.OnGoButtonClicked);
        Bind(template.SkipButton, controller.OnSkipButtonClicked);
        Bind(template.CollectButton, controller.OnCollectButtonClicked);
        Bind(template.DoubleRewardButton, controller.OnDoubleRewardButtonClicked);
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform);
    }

    public override void Show(string name, pTask model)
    {
        base.Show(name, model);
        // An unlisted type still gets a picture, Misc.
        Template.QuestIcon.SpriteName = IconOf(model.Type);
        Template.NameLabel.Text = model.Name;
        Template.DescriptionLabel.Text = model.Info;
        Template.ProgressLabel.Text = $"{model.Progress}/{model.RequiredProgress}";
        ShowStatus(model.State);
        // A quest may come without a reward. The whole block is then hidden and the method ends,
        // since there is nothing to make Money from.
        Template.RewardGO.SetActive(model.Reward != null);
        if (model.Reward == null)
            return;
        var reward = Money.Create(model.Reward);
        Template.RewardIcon.SpriteName = reward.GetSpriteName();
        Template.RewardAmountLabel.Text = $"{reward.Amount}";
    }

    public override void Hide()
    {
        // Undoes what Show may have left, so that a row used again for another quest carries over
        // neither the green ground nor a status or reward.
        SetBackground(GreyBackground);
        Template.StatusBackground.Color = Color.White;
        Template.StatusGO.SetActive(false);
        Template.RewardGO.SetActive(false);
        base.Hide();
    }

    private static string IconOf(pTaskType type) => type switch
    {
        pTaskType.Craft => "Craft",
        pTaskType.Kill or pTaskType.Shoot => "Kill",
        pTaskType.Dig or pTaskType.Receive => "Mine",
        _ => "Misc",
    };

    /// <summary>
    /// The quest is looked up at the click and not when the button is bound, so one subscription in
    /// the constructor is enough for every quest the row shows. Without a model the click is
    /// ignored.
    /// </summary>
    private void Bind(UIButtonAdv button, Action<string> action) => button.Clicked += () =>
    {
        if (Model is { } quest)
            action(quest.Id);
    };

    private void ShowStatus(pTaskState state)
    {
        var isRewarded = state is pTaskState.Rewarded or pTaskState.DoubleRewarded;
        // The strip is for quests that are over, whether rewarded or skipped.
        Template.StatusGO.SetActive(isRewarded || state == pTaskState.Skipped);
        SetBackground(state == pTaskState.Active ? GreenBackground : GreyBackground);
        // The state decides the buttons: Pending offers Go, Active offers Skip, Done offers
        // Collect and, if a video is ready, the doubled reward. Rewarded and skipped quests offer
        // none of them.
        Template.GoButton.Enabled = state == pTaskState.Pending;
        Template.SkipButton.Enabled = state == pTaskState.Active;
        Template.CollectButton.Enabled = state == pTaskState.Done;
        // Readiness is asked once, while drawing, so a video that loads later brings the button
        // out at the next Show.
        Template.DoubleRewardButton.Enabled = state == pTaskState.Done && _controller.IsRewardedAdReady;
        // Other states set no text; the strip is hidden then, and what it last said cannot be
        // seen.
        if (isRewarded)
            SetStatus(LangResources.Windows.QuestDone, GreenText, GreenSemiTransparentBackground);
        else if (state == pTaskState.Skipped)
            SetStatus(LangResources.Windows.QuestSkipped, OrangeText, OrangeSemiTransparentBackground);
    }

    private void SetStatus(string text, Color color, Color background)
    {
        (Template.StatusLabel.Text, Template.StatusLabel.Color) = (text, color);
        Template.StatusBackground.Color = background;
    }

    private void SetBackground(Color color)
    {
        var button = Template.SelectButton;
        // All three colours are the same, so the row's ground does not react to the pointer and
        // shows the state alone.
        button.DefaultColor = button.HoverColor = button.PressedColor = color;
    }
}
