/*
 * Shows one achievement, or a whole category, with title, picture, required count, description and
 * reward. SetModel fills the dialog from a task and is called before each showing, because the
 * widgets keep what the last task left in them. A category gets a message with its group's title
 * and a general description, a single task its own info and reward. The texts that don't depend on
 * the task are set in UpdateLocalization.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Shared.ToolButton;
using Texts = Voxmoor.Enums.LangResources.Achievements;

namespace Voxmoor.Module.Achievements.View;

public interface IAchievementDetailsDialog : IView
{
    void SetModel(pTask task);
}

/// <summary>
/// The widgets are assigned from outside, and those that the dialog's constructor uses, the two
/// buttons and the sprite, must be there before it runs.
/// </summary>
public sealed class AchievementDetailsTemplate : BaseDialogTemplate
{
    public Label WindowLabel { get; set; } = null!;
    public Label MessageLabel { get; set; } = null!;
    public UIButtonAdv PositiveButton { get; set; } = null!;
    public UIButtonAdv NegativeButton { get; set; } = null!;
    public Label Count { get; set; } = null!;
    public Label DescriptionLabel { get; set; } = null!;
    public Label RewardCoins { get; set; } = null!;
    public Sprite RewardCurrencySprite { get; set; } = null!;
    public Label RewardMessage { get; set; } = null!;
    public Label RewardMessage2 { get; set; } = null!;
    public Sprite Sprite { get; set; } = null!;
    public SceneObject RewardContainer { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        PositiveButton.Text = LangResources.Common.Play;
        NegativeButton.Text = LangResources.Windows.Close;
        RewardMessage.Text = Texts.YouWillGet;
        RewardMessage2.Text = Texts.ByCompletingAchievement;
    }
}

/// <summary>What to do for an achievement.</summary>
public sealed class AchievementDetailsDialog : Dialog<AchievementDetailsTemplate>, IAchievementDetailsDialog
{
    private readonly AchievementIcon _icon;

    public AchievementDetailsDialog(AchievementDetailsTemplate template, ILocalizationService localizationService, IToolIcon toolIcon,
        IItemStackFactory itemStackFactory) : base(template, localizationService)
    {
        // Both buttons end in OnEscapePressed; the one labelled Play starts nothing by itself.
        template.PositiveButton.Clicked += OnEscapePressed;
        template.NegativeButton.Clicked += OnEscapePressed;
        // A hidden picture must not hide the item in its place.
        _icon = new AchievementIcon(toolIcon, template.Sprite.Transform.Parent!.GetComponent<Widget>()!, template.Sprite, itemStackFactory);
    }

    public void SetModel(pTask task)
    {
        Template.WindowLabel.Text = AchievementListItemView.TitleOf(task);
        // Switched both ways, since the previous task may have left the message visible.
        Template.MessageLabel.SceneObject.SetActive(task.IsCategory);
        if (task.IsCategory)
            Template.MessageLabel.Text = string.Format(Texts.CategoryRewardMessage, AchievementGroupListItemView.TitleOf(task.Id));
        // A count is shown from 2 on, and neither for categories nor for locked tasks: 10 while
        // Pending shows "10", but 1 while Pending or 10 while Locked shows nothing.
        Template.Count.SceneObject.SetActive(task is { RequiredProgress: >= 2, IsCategory: false } && task.State != pTaskState.Locked);
        Template.Count.Text = $"{task.RequiredProgress}";
        _icon.Show(task);
        // Clickable while the task is still to be done; a Done or Rewarded one turns the button
        // off.
        Template.PositiveButton.SetClickable(task.State is pTaskState.Pending or pTaskState.Locked or pTaskState.Active);
        Template.DescriptionLabel.Text = task.IsCategory ? Texts.CategoryDescription : task.Info;
        // A category's reward stays hidden even if it has one, although the labels below are still
        // filled.
        Template.RewardContainer.SetActive(task is { Reward: not null, IsCategory: false });
        // Without a reward the labels keep their old values, which the hidden container conceals.
        if (task.Reward is { } reward)
        {
            var money = Money.Create(reward);
            (Template.RewardCoins.Text, Template.RewardCurrencySprite.SpriteName) = ($"{money.Amount}", money.GetSpriteName());
        }

        // Comes last, when texts and visibility are final.
        Invalidate();
    }
}
