/*
 * Shows the result of a match and keeps track of whether its reward is still open. Initialize
 * fills the window from the event and makes the reward available again. A click on either reward
 * button ends that before the controller is told, and Exit and New Game pass the current state
 * along so that an open reward is taken on leaving. After a successful video the controller calls
 * SetDoubleRewardReceived, which shows the doubled amount.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Module.GameOver.Controller;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.View;

namespace Voxmoor.Module.GameOver.View;

public interface IGameOverView : IView
{
    void Initialize(pGameOverEvent e, bool isDoubleRewardAvailable, string? deathMessage, string? bonusSprite);

    void SetDoubleRewardReceived();
}

/// <summary>The end of a match: who won, how well the player did, and what he gets for it.</summary>
public sealed class GameOverView : View<GameOverTemplate>, IGameOverView
{
    private const int MaxWinnerNameLength = 16;

    private static readonly Color WhiteColor = Color.White;
    private static readonly Color DisableSpectateColor = Color.FromBytes(2, 109, 175);
    private static readonly Color WinnerEffectColor = Color.FromBytes(18, 136, 1);
    private static readonly Color LoseEffectColor = Color.FromBytes(158, 56, 5);
    private static readonly Color WinnerButtonColor = new(0, 0.78039217f, 1);
    private static readonly Color LoseButtonColor = Color.FromBytes(255, 0, 221);

    /// <summary>
    /// Worked out with the reward in UpdateReward, since the success of the video is reported later
    /// and without an amount.
    /// </summary>
    private long _doubleReward;

    /// <summary>False once it was taken; leaving takes it otherwise.</summary>
    private bool _isRewardAvailable;

    public GameOverView(GameOverTemplate template, IGameOverController controller, ILocalizationService localizationService)
        : base(template, localizationService)
    {
        Loggers.GUI.Debug(() => $"GameOverView {GetHashCode()}, template {template.GetHashCode()}");
        // The field is read at the click, not at wiring, so a reward taken in the meantime isn't
        // asked for again.
        template.ExitButton.Clicked += () => controller.OnExitClicked(_isRewardAvailable);
        template.NewGameButton.Clicked += () => controller.OnNewGameClicked(_isRewardAvailable);
        template.LeaderboardButton.Clicked += controller.OnLeaderboardButtonClicked;
        template.SpectateButton.Clicked += controller.OnSpectateButtonClicked;
        template.RewardButton.Clicked += () =>
        {
            // Comes before the call, so that neither a second click nor leaving can take the same
            // reward twice.
            DisableRewards();
            controller.OnRewardClicked();
        };
        template.DoubleRewardButton.Clicked += () =>
        {
            // Also switches off the single reward while the video runs. Should the video fail, the
            // controller takes the single one.
            DisableRewards();
            controller.OnDoubleRewardClicked();
        };
    }

    public override bool SupportsBanner => false;

    public void Initialize(pGameOverEvent e, bool isDoubleRewardAvailable, string? deathMessage, string? bonusSprite)
    {
        var buttonColor = e.IsWinner ? WinnerButtonColor : LoseButtonColor;
        foreach (var button in new[] { Template.NewGameButton, Template.ExitButton })
            button.HoverColor = button.DefaultColor = buttonColor;
        Template.WinObjects.ForEach(obj => obj.SetActive(e.IsWinner));
        Template.LoseObjects.ForEach(obj => obj.SetActive(!e.IsWinner));
        Template.KillsLabel.Text = $"{e.Kills}";
        // 125 seconds give 02:05. Minutes aren't split into hours, so 3725 seconds give 62:05.
        Template.DurationLabel.Text = $"{e.SecondsPlayed / 60:D2}:{e.SecondsPlayed % 60:D2}";
        Template.PlaceLabel.Text = $"{e.Rank}";
        if (e.IsWinner)
        {
            Template.WinnerLabel.Text = LangResources.Messages.YouWinner;
        }
        else
        {
            // A name of 20 characters is cut to its first 16. With no winner, or one without a
            // nickname, the death message is shown, or nothing if that is missing too.
            Template.LoseLabel.Text = e.Winner?.Nickname is { Length: > 0 } winner
                ? string.Format(LangResources.Messages.TheWinnerIs, winner.Length > MaxWinnerNameLength ? winner[..MaxWinnerNameLength] : winner)
                : deathMessage ?? "";
        }

        // Undoes DisableRewards, which may have run for an earlier match in the same window.
        _isRewardAvailable = Template.RewardButton.IsActive = true;
        Template.DoubleRewardButton.IsActive = isDoubleRewardAvailable;
        UpdateReward(e.Reward);
        UpdateColors(e.IsWinner, e.CanSpectate);
    }

    public void SetDoubleRewardReceived()
    {
        Template.RewardLabel.Text = $"{_doubleReward}";
        DisableRewards();
    }

    private void UpdateReward(pMoney? reward)
    {
        Template.RewardSceneObject.SetActive(reward != null);
        // Shows 0 without a reward, though the object around it is hidden then.
        Template.RewardLabel.Text = $"{reward?.Amount ?? 0}";
        if (reward == null)
            return;
        Template.CurrencyIcon.SpriteName = Money.Create(reward).GetSpriteName();
        // A reward of 50 is kept as 100, and the label changes from 50 to 100 after the video.
        _doubleReward = reward.Amount * 2;
    }

    private void UpdateColors(bool isWinner, bool canSpectate)
    {
        foreach (var label in new[]
        {
            Template.KillsLabel, Template.DurationLabel, Template.PlaceLabel, Template.LoseLabel, Template.YourPlace, Template.WinnerLabel, Template.RewardLabel
        })
        {
            label.EffectColor = isWinner ? WinnerEffectColor : LoseEffectColor;
        }

        // The sprite and the button are switched against each other, so one of them stands in the
        // place at a time.
        Template.SpectateButtonOff.SceneObject.SetActive(!canSpectate);
        Template.SpectateButton.Enabled = canSpectate;
        Template.SpectateButton.Label!.Color = Template.SpectateButtonLabel.Color = canSpectate ? WhiteColor : DisableSpectateColor;
    }

    /// <summary>
    /// One claim closes both offers and clears the flag, so leaving afterwards takes nothing more.
    /// </summary>
    private void DisableRewards() => _isRewardAvailable = Template.RewardButton.IsActive = Template.DoubleRewardButton.IsActive = false;
}
