/*
 * Shows a row of day cards with claim buttons and a countdown. Update places the cards, marks
 * claimed and current days, scrolls, and sets up the buttons once the state of rewarded ads is
 * known. OnEngineUpdate then compares the account with the claim button and calls SetupButtons
 * when the bonus becomes available or is used up, so the button's IsActive doubles as the state
 * last shown. Clicks are passed on as ClaimButtonClicked; the change comes back through the
 * account or a new Update.
 */
using System.Globalization;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Model.Options;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.SpinnerView;

namespace Voxmoor.View.Shared.Windows.DailyBonus;

public interface IDailyBonusDialog : IView
{
    event Action<ClaimState>? ClaimButtonClicked;

    /// <summary>The place of the cards.</summary>
    ITransform ItemsTransform { get; }

    ISpinner Spinner { get; }

    /// <param name="accountRegularBonusProgress">The last claimed day, counted from 0; −1 for none.</param>
    /// <param name="rewardedAdsReady">None while nobody knows.</param>
    void Update(List<IDailyBonusItem> list, int accountRegularBonusProgress, bool availableBonus, bool? rewardedAdsReady);
}

/// <summary>A strip with a card for every day, and the time until the next.</summary>
public sealed class DailyBonusDialog : LegacyDialog, IDailyBonusDialog
{
    /// <summary>
    /// Up to this many cards, the strip stays at its start position.
    /// </summary>
    private const int CardsWithoutScrolling = 4;

    [Specify("Background")] private readonly Sprite _background = null!;
    [Specify("Claim")] private readonly UIButtonAdv _claimButton = null!;
    [Specify("DoubleClaim")] private readonly UIButtonAdv _doubleClaimButton = null!;
    [Specify("DoubleClaim/Icon")] private readonly Sprite _doubleClaimVideoIcon = null!;
    [Specify("MessageLabel")] private readonly Label _messageLabel = null!;
    [Specify("TimeLeftLabel")] private readonly Label _timeLeft = null!;
    [Specify("TimeLeftLabel2")] private readonly Label _timeLeft2 = null!;
    [Specify("ListBackground/Items")] private readonly ScrollView _uiScrollView = null!;
    private readonly IAccount _account;
    private readonly AnchorAbsolute _originalClaimButtonAnchor;
    /// <summary>
    /// Kept from the last Update, because OnEngineUpdate changes the cards between updates. Empty
    /// until then, which SetupButtons has to allow for.
    /// </summary>
    private List<IDailyBonusItem> _list = [];

    public DailyBonusDialog([Resource("View/Shared/Windows/DailyBonusWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService, IAccount account) : base(obj, localizationService)
    {
        _account = account;
        ItemsTransform = new EngineTransform(_uiScrollView.SceneObject);
        _claimButton.Clicked += () => ClaimButtonClicked?.Invoke(ClaimState.Claim);
        _doubleClaimButton.Clicked += () => ClaimButtonClicked?.Invoke(ClaimState.DoubleClaim);
        // Taken before PlaceClaimButton first moves the button, so that its place beside the other
        // one can be restored.
        _originalClaimButtonAnchor = _claimButton.Background!.GetAnchorsAbsolute();
        if (Constants.IsAlternativeDesign)
            _background.SpriteName = "BlackWithFrame";
    }

    public event Action<ClaimState>? ClaimButtonClicked;

    public ITransform ItemsTransform { get; }

    [Specify("ListBackground/Spinner")]
    public ISpinner Spinner { get; private set; } = null!;

    public void Update(List<IDailyBonusItem> list, int accountRegularBonusProgress, bool availableBonus, bool? rewardedAdsReady)
    {
        _list = list;
        // Becomes true once the open card is passed, so the days after it start out dark.
        var shaded = false;
        IDailyBonusItem? current = null;
        for (var i = 0; i < list.Count; i++)
        {
            var card = list[i];
            card.Shade(shaded);
            if (i > 0)
                card.SetAfter(SetAfterDirection.Right, list[i - 1], list[i - 1].Widget.Width + 6);
            // Nothing claimed yet: the first card stays bright, the rest turn dark, and current
            // stays null. SetupButtons may mark the first card as current afterwards.
            if (accountRegularBonusProgress == -1)
            {
                shaded = true;
            }
            else if (i == Math.Min(accountRegularBonusProgress + (availableBonus ? 1 : 0), list.Count - 1))
            {
                // With 7 cards and progress 2, an available bonus makes index 3 current: 0 to 2
                // are marked as claimed, 4 to 6 stay dark. Without one, index 2 is current and
                // bears the mark itself. The index stops at the last card.
                card.SetCurrent(!availableBonus);
                if (!availableBonus)
                    card.MarkAsClaimed(false);
                (current, shaded) = (card, true);
            }
            else
            {
                if (!shaded)
                    card.MarkAsClaimed(true);
                card.Shade(true);
            }
        }

        // Comes after the loop, because SetCurrent would replace the texture of the final day.
        if (list.Count > 0)
            list[^1].SetLastBonus();
        ScrollToCurrent(accountRegularBonusProgress, current);
        // While this is unknown, the cards are already laid out but both buttons keep their state
        // and place.
        if (rewardedAdsReady is not { } isVideoReady)
            return;
        _doubleClaimButton.Enabled = isVideoReady;
        PlaceClaimButton(isVideoReady);
        SetupButtons(accountRegularBonusProgress, availableBonus);
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _timeLeft.Text = LangResources.Messages.Time;
        _messageLabel.Text = LangResources.Messages.BonusWindowMessage;
        _claimButton.Text = LangResources.MainMenu.Claim;
        _doubleClaimButton.Text = $"{LangResources.MainMenu.Claim} X2";
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        SetParameters(LangResources.Messages.RegularBonus, null);
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        // An expired timer may be negative and is shown as zero. The format gets the parts of the
        // span: 3,725,000 ms gives 1, 2 and 5.
        var left = TimeSpan.FromMilliseconds(Math.Max(0, _account.BonusTimeLeftMs));
        _timeLeft2.Text = string.Format(CultureInfo.InvariantCulture, LangResources.Game.TTLHoursMinutesSeconds, left.Hours, left.Minutes, left.Seconds);
        if (_account.BonusAvailable != _claimButton.IsActive)
            SetupButtons(_account.RegularBonusProgress, _account.BonusAvailable);
    }

    private void PlaceClaimButton(bool besideAnother)
    {
        var ground = _claimButton.Background!;
        if (besideAnother)
        {
            ground.SetUnifiedAnchor(_originalClaimButtonAnchor);
            return;
        }

        // Without a neighbour the button is centred: both sides hang on the middle of the target,
        // so a width of 200 gives −100 and 100. Bottom and top keep their stored offsets.
        var half = ground.Width / 2;
        ground.SetUnifiedAnchor(_originalClaimButtonAnchor.Target,
            [-half, half, _originalClaimButtonAnchor.BottomAbsolute, _originalClaimButtonAnchor.TopAbsolute], [0.5f, 0.5f, 0, 0]);
    }

    private void ScrollToCurrent(int progress, IDailyBonusItem? current)
    {
        _uiScrollView.ResetPosition();
        if (_list.Count <= CardsWithoutScrolling)
            return;
        // Keeps the outer two cards at either end from being centred. With 7 cards, progress below
        // 3 takes index 2, progress from 4 on takes index 4, and progress 3 takes the current
        // card. The early return above guarantees the five cards these indexes need.
        var target = progress < 3 ? _list[2] : current == null || progress >= _list.Count - 3 ? _list[^3] : current;
        _uiScrollView.Center(target.Widget, true, true);
    }

    private void SetupButtons(int progress, bool bonusAvailable)
    {
        _claimButton.IsActive = bonusAvailable;
        _doubleClaimButton.IsActive = bonusAvailable;
        _doubleClaimVideoIcon.Alpha = bonusAvailable ? 1 : 0.5f;
        if (_list.Count == 0)
            return;
        var last = _list.Count - 1;
        // Clears mark and shade of the last claimed card, so the branches below start from a plain
        // one. Progress −1 is clamped to the first card.
        _list[Math.Clamp(progress, 0, last)].Reset(false);
        // With 7 cards and an available bonus, progress 2 makes index 3 current and marks index 2
        // as claimed; progress −1 makes index 0 current and marks none. Progress 6 is the end of
        // the row, so the cards are reset and index 0 is current again.
        if (!bonusAvailable)
        {
            var today = _list[Math.Clamp(progress, 0, last)];
            today.SetCurrent(true);
            today.MarkAsClaimed(false);
        }
        else if (progress == last)
        {
            // A new round begins.
            foreach (var card in _list)
                card.Reset(true);
            _list[0].SetCurrent(false);
            // Progress 0 lets a long strip go back to its beginning; the Min keeps the index valid
            // in a short one.
            ScrollToCurrent(0, _list[Math.Min(2, last)]);
        }
        else
        {
            _list[Math.Min(progress + 1, last)].SetCurrent(false);
            if (progress >= 0)
                _list[Math.Min(progress, last)].MarkAsClaimed(true);
        }
    }
}
