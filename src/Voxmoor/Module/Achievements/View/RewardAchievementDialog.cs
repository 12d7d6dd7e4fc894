/*
 * Asks whether the player takes a reward as it is or doubled. The dialog holds no state of its
 * own: the constructor wires the buttons, and both claim buttons close the dialog and then call
 * the controller. The code that opens it decides through EnableDoubleRewardButton whether doubling
 * is on offer.
 */
using Voxmoor.Module.Achievements.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Texts = Voxmoor.Enums.LangResources.Achievements;

namespace Voxmoor.Module.Achievements.View;

public interface IRewardAchievementDialog : IView
{
    void EnableDoubleRewardButton(bool isEnabled);
}

public sealed class RewardAchievementTemplate : BaseDialogTemplate
{
    public UILabelAdvanced Title { get; set; } = null!;
    public UILabelAdvanced Description { get; set; } = null!;
    public UIButtonAdv DoubleRewardButton { get; set; } = null!;
    public UIButtonAdv ClaimButton { get; set; } = null!;
    public UIButtonAdv CloseButton { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Title.Text = Texts.DoubleReward;
        Description.Text = Texts.DoubleRewardDescription;
        DoubleRewardButton.Text = Texts.DoubleReward;
        ClaimButton.Text = Texts.Claim;
        CloseButton.Text = LangResources.Windows.Close;
    }
}

/// <summary>Gives a reward, or twice as much for a video.</summary>
public sealed class RewardAchievementDialog : Dialog<RewardAchievementTemplate>, IRewardAchievementDialog
{
    public RewardAchievementDialog(RewardAchievementTemplate template, IRewardAchievementController controller, ILocalizationService localizationService)
        : base(template, localizationService)
    {
        template.CloseButton.Clicked += OnEscapePressed;
        template.ClaimButton.Clicked += () =>
        {
            // The close request goes out before the claim, so what the controller does next no
            // longer starts from an open dialog. The doubled claim keeps the same order.
            OnEscapePressed();
            controller.Claim();
        };
        template.DoubleRewardButton.Clicked += () =>
        {
            OnEscapePressed();
            controller.ClaimDoubled();
        };
    }

    /// <summary>
    /// SetClickable also fades the label to half and switches off the collider, so a disabled
    /// button looks dull and takes no press.
    /// </summary>
    public void EnableDoubleRewardButton(bool isEnabled) => Template.DoubleRewardButton.SetClickable(isEnabled);
}
