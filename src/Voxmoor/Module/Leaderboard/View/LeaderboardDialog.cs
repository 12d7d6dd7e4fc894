/*
 * Shows the leaderboard with its rewards and a countdown to the new season. UpdateView rebuilds it
 * all from the model, both when the window becomes visible and when the model signals new data.
 * Between those, OnEngineUpdate only refreshes the countdown. The rewards sit in a bubble whose
 * open state is kept in the info button alone. LeaderboardWidget makes the rows and RewardWidget
 * the reward items.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Service;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Leaderboard.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Leaderboard.View;

public interface ILeaderboardView : IView
{
    /// <summary>No answer will come.</summary>
    void EndLoading();
}

/// <summary>Rows are known by their position in the answer: two players can share a rank.</summary>
public sealed class LeaderboardWidget(Table table, IGenericFactory<LeaderboardListItemView> itemFactory, ILeaderboard model, Action onUpdate)
    : StandardWidget<LeaderboardStatItems, LeaderboardListItemView>(
        table, itemFactory, () => model.Stats, row => PositionOf(row, model), row => $"{PositionOf(row, model):D4}", onUpdate)
{
    /// <summary>
    /// Compares references, so two rows with equal contents still have positions of their own. The
    /// row must come from the current Stats; for any other, the search runs past the end and
    /// throws. The row's name pads the result to four digits, so "0002" stays before "0010" even
    /// when compared as text.
    /// </summary>
    private static int PositionOf(LeaderboardStatItems row, ILeaderboard model)
    {
        var position = 0;
        while (!ReferenceEquals(model.Stats[position].PlayerStats, row.PlayerStats))
            position++;
        return position;
    }
}

/// <summary>The best players of a season, the player's own row, and how long the season lasts.</summary>
public sealed class LeaderboardDialog : Dialog<LeaderboardTemplate>, ILeaderboardView
{
    private const int TimerIntervalInSeconds = 1;
    private const float Half = 0.5f;

    /// <summary>Above and below the rewards.</summary>
    private const int RewardMargin = 26;

    private readonly ILeaderboard _model;
    private readonly LeaderboardWidget _leaderboardWidget;
    private readonly RewardWidget _rewardWidget;
    /// <summary>
    /// Replaced as a whole by UpdateRewards; the reward widget reads the field through a lambda and
    /// so gets the new list.
    /// </summary>
    private List<RewardItemViewModel> _rewards = [];
    /// <summary>
    /// Lets the scroll event be logged once per opening; OnVisible resets it.
    /// </summary>
    private bool _reachedHalf;
    private float _nextTick;

    public LeaderboardDialog(
        LeaderboardTemplate template, ILeaderboard model, IGenericFactory<LeaderboardListItemView> itemFactory,
        IGenericFactory<LeaderboardRewardListItemView> rewardFactory, ILocalizationService localizationService)
        : base(template, localizationService)
    {
        _model = model;
        _leaderboardWidget = new LeaderboardWidget(template.LeaderboardContainer, itemFactory, model, Invalidate);
        _rewardWidget = new RewardWidget(template.RewardContainer, rewardFactory, () => _rewards, Invalidate);
        template.InfoButton.Selectable = true;
        template.InfoButton.Clicked += ToggleRewards;
        template.CloseButton.Clicked += OnEscapePressed;
        template.ScrollView.VerticalScrollBar!.Changed += OnScrolled;
        // While the bubble is open, a click on the blocking area or on the bubble's background
        // closes it.
        template.InfoBlockingCollider.GetUIEventListener().Clicked += _ => CloseRewards();
        template.RewardBackground.GetUIEventListener().Clicked += _ => CloseRewards();
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform, template.Title);
    }

    public void EndLoading() => Template.LoadingLabel.SceneObject.SetActive(false);

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<LeaderboardUpdatedSignal>(_ => UpdateView(), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // Undoes what the last opening left behind: scroll position, open rewards and the logged
        // half. The bubble is set straight to its start value, so it does not visibly close.
        _reachedHalf = false;
        Template.ScrollView.ResetPosition();
        Template.InfoBubbleTweener.Value = Template.InfoBubbleTweener.From;
        Template.InfoButton.SetColorsSelectedState(false);
        Template.InfoBlockingCollider.SceneObject.SetActive(false);
        UpdateView();
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        var now = GameEngine.Timing.FrameTime.Time;
        if (now < _nextTick)
            return;
        // Counted from this frame, not from the planned time: a tick at 10.4 makes the next one
        // due at the first frame from 11.4 on.
        _nextTick = now + TimerIntervalInSeconds;
        UpdateNewSeasonTimer();
    }

    private void UpdateView()
    {
        var rows = _model.Stats.Count;
        // The player's own row has index 0 and is left out: with it and 100 leaders there are 101
        // rows, but the title says 100.
        var others = _model.Stats.Count(static row => row.Index != 0);
        Template.Title.Text = LangResources.Windows.Leaderboard + "\n" + (rows > 0 ? $"[6CFF00]{LangResources.Common.Top} {others}" : "");
        // No rows means that no answer has come yet, so the label shows until there is at least
        // one.
        Template.LoadingLabel.SceneObject.SetActive(rows == 0);
        UpdateRewards();
        _leaderboardWidget.Update();
        Template.LeaderboardContainer.Reposition();
        Template.ScrollView.ResetUpdateDelayed(2, true);
        UpdateNewSeasonTimer();
    }

    private void UpdateRewards()
    {
        // If the shops, the rewards or the category are missing, the list is empty and the info
        // button is switched off.
        _rewards = RewardItemViewModel.Group(
            SharedLoggedInContext.Instance.Shops?.GetMiniGameRewards()?.LeaderboardCategory?.Select(static item => item.Price) ?? []);
        Template.InfoButton.IsActive = _rewards.Count > 0;
        _rewardWidget.Update();
        var grid = Template.RewardContainer;
        // Integer division rounded up: 7 rewards at 3 per line give 9 / 3 = 3 lines, and 6 give 8
        // / 3 = 2. MaxPerLine must not be 0.
        var lines = (_rewards.Count + grid.MaxPerLine - 1) / grid.MaxPerLine;
        // Three lines of height 40 give 120, plus a margin of 26 above and below, so 172.
        Template.RewardBackground.Height = (int)(lines * grid.CellHeight) + 2 * RewardMargin;
        grid.Reposition();
    }

    private void UpdateNewSeasonTimer()
    {
        var left = _model.TimeToNewSeason;
        // Below one day the time is shown to the second; from then on only whole days count, so 1
        // day and 23 hours shows as 1.
        Template.Timer.Text = left.Days == 0 ? $"{left:hh\\:mm\\:ss}" : $"{left.Days}{LangResources.Game.TTLDays}";
    }

    private void CloseRewards()
    {
        // Without this check, a click while the rewards are closed would open them.
        if (Template.InfoButton.IsSelected)
            ToggleRewards();
    }

    /// <summary>
    /// Reads the state from the button, flips it, and brings the blocking area and the bubble into
    /// line. Each change is logged, closing included.
    /// </summary>
    private void ToggleRewards()
    {
        var isOpen = !Template.InfoButton.IsSelected;
        Template.InfoButton.SetColorsSelectedState(isOpen);
        Template.InfoBlockingCollider.SceneObject.SetActive(isOpen);
        if (isOpen)
            Template.InfoBubbleTweener.PlayForward();
        else
            Template.InfoBubbleTweener.PlayReverse();
        AnalyticsWrapper.LogEvent("LeaderboardInfoButton");
    }

    private void OnScrolled(ProgressBar bar)
    {
        // Exactly half already counts. Later scrolling returns here at once, until the window is
        // opened again.
        if (_reachedHalf || bar.Value < Half)
            return;
        _reachedHalf = true;
        AnalyticsWrapper.LogEvent("LeaderboardReachedHalfList");
    }
}
