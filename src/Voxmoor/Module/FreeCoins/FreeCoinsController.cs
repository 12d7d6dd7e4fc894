/*
 * Leads a claim from the clicked row to the server. OnClaimFreeCoins remembers the task and
 * publishes a RewardActionSignal; its callback publishes the outcome as another signal, which
 * brings OnAnswer to report the activity.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Reward.Navigation;
using Zorv.Signal;

namespace Voxmoor.Module.FreeCoins;

public interface IFreeCoinsController
{
    void OnClaimFreeCoins(FreeCoinsItemViewModel model);
}

/// <summary>Has an activity performed and then asks the server for its reward.</summary>
public sealed class FreeCoinsController(IProcessActionService processActionService) : ViewController<IFreeCoinsView>, IFreeCoinsController
{
    /// <summary>
    /// The callback signal carries only success or failure, so the task has to be remembered until
    /// then.
    /// </summary>
    private pPayableTask? _claimingTask;

    public readonly record struct FreeCoinsCallbackSignal(bool Success) : ICommandCallbackSignal;

    public void OnClaimFreeCoins(FreeCoinsItemViewModel model)
    {
        _claimingTask = model.Task;
        Publish(new RewardActionSignal(model.Task, success => Publish(new FreeCoinsCallbackSignal(success))));
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowFreeCoinsSignal>(_ => ShowView());
        Subscribe<FreeCoinsCallbackSignal>(signal => OnAnswer(signal.Success));
    }

    private void OnAnswer(bool success)
    {
        Prefs.IsLastEventPositiveForRating.Value = true;
        if (success && _claimingTask is { } task)
            processActionService.RewardedActivityAction(task.Type);
        // Cleared after failure too, so a later answer can't report this task again.
        _claimingTask = null;
    }
}
