/*
 * Decides when to ask for a rating and what follows the answer. The constructor updates counters
 * in the stored preferences once per run, and ShowRateUs, called directly or by its signal, checks
 * them. A refusal starts a cooldown; a rating is logged and ends the asking for good. Good ratings
 * also start the store's review flow, and thanks are shown for good and low ones alike.
 */
using GameEngine.Platform;
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.CrashWatcher;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Shared.Windows.RateUsWindowView;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Shared.Windows.RateUsWindow;

/// <summary>Asks for a rating after a good moment: not too early, not after a crash, and not soon after a refusal.</summary>
public sealed class RateUsController : LegacyDialogController<IRateUsDialog>
{
    private const int SessionsCountBeforeShowRateUs = 3;
    private const int SessionWithoutRateUsCooldown = 5;
    private const int MaxPeriod = 5;

    /// <summary>The fourth star, counted from 0.</summary>
    private const int LeastGoodRating = 3;

    private readonly IThanksAfterReviewDialogController _thanksAfterReviewDialogController;

    /// <summary>Counts the run.</summary>
    public RateUsController(IThanksAfterReviewDialogController thanksAfterReviewDialogController, ICrashWatcherService crashWatcherService)
    {
        _thanksAfterReviewDialogController = thanksAfterReviewDialogController;
        // After a refusal the cooldown is 5 and the period 0: five runs without a crash bring the
        // cooldown to 0, the next three bring the period to 3, so the eighth run may ask again. A
        // crash sets the period back to 0 and leaves the cooldown as it is.
        if (crashWatcherService.CrashedLastTime)
            Prefs.RateUsPeriod.Value = 0;
        else if (Prefs.RateUsCooldown.Value <= 0)
            Prefs.RateUsPeriod.Value = Math.Min(MaxPeriod, Prefs.RateUsPeriod.Value + 1);
        else
            Prefs.RateUsCooldown.Value--;
        // The good moment has to come in this run; one from the last run doesn't count.
        Prefs.IsLastEventPositiveForRating.Value = false;
    }

    public void ShowRateUs()
    {
        try
        {
            if (Prefs.IsLastEventPositiveForRating.Value && !Prefs.Rated.Value && Prefs.RateUsPeriod.Value >= SessionsCountBeforeShowRateUs)
                ShowView();
        }
        catch (Exception e)
        {
            Log.Error($"Error occured {e.Message}", e);
        }
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowRateUsSignal>(_ => ShowRateUs());
    }

    protected override void Init(IRateUsDialog view)
    {
        base.Init(view);
        view.PositiveButtonClicked += ViewOnPositiveButtonClicked;
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        base.OnButtonClicked(button);
        // Both are needed: the cooldown delays the counting, and the period then has to grow from
        // 0 again.
        if (button == WindowButtonType.Negative)
        {
            Prefs.RateUsPeriod.Value = 0;
            Prefs.RateUsCooldown.Value = SessionWithoutRateUsCooldown;
            return;
        }

        var rating = View.Rating;
        // A rating below 0 means that no star was chosen. Nothing is stored then, so the question
        // can come again.
        if (button != WindowButtonType.Positive || rating < 0)
            return;
        AnalyticsWrapper.LogEventWithParameters("RateUs", "rating", rating);
        // Set for low ratings too, before the two ways part.
        Prefs.Rated.Value = true;
        // Ratings count from 0, so 3 leads to the store and 2 only to the thanks.
        if (rating >= LeastGoodRating)
        {
            Rate();
            return;
        }

        _thanksAfterReviewDialogController.ShowDialog();
        Log.Info(() => $"Show thanks after review dialog with low rating: {rating}");
    }

    private void ViewOnPositiveButtonClicked() =>
        Publish(new PlayGuiAudioSignal(View.Rating < 0 ? GuiAudioType.Warning : GuiAudioType.ButtonClick));

    /// <summary>The thanks don't wait for the store.</summary>
    private void Rate()
    {
        Log.Info(static () => "RequestAndLaunchAndroidReview");
        // Returns at its first unfinished await, so the thanks below are queued while the store
        // may still be working.
        RequestAndLaunchAndroidReview();
        Tasks.Root.ExecInMain(() =>
        {
            Log.Info(static () => "Show thanks after review dialog");
            _thanksAfterReviewDialogController.ShowDialog();
        });
    }

    private async void RequestAndLaunchAndroidReview()
    {
        var store = PlatformServices.StoreReview;
        // Both flows answer with an error text, or null on success. A missing store yields a text
        // as well, so the launch is reached only with a store.
        if ((store == null ? "NoStore" : await store.RequestFlowAsync()) is { } requestError)
            Log.Info(() => $"RequireRate requestFlowOperation: {requestError}");
        else if (await store!.LaunchFlowAsync() is { } launchError)
            Log.Info(() => $"RequireRate launchFlowOperation: {launchError}");
    }
}
