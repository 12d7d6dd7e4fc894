/*
 * Lets the player look through those who asked to join the clan and accept or reject them. A click
 * in the view picks an applicant in the list model and fills the stats model with that player's
 * stats; a button click then sends the decision on the picked one through the clans service. The
 * list isn't changed at that point: it is rebuilt from the service when MyClanUpdatedSignal comes,
 * which also takes away the wait spinner.
 */
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.Clans;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.View.Clans;

namespace Voxmoor.Controller.Clans;

public sealed class ClanApplicantsController(
    IClansService clansService, IClanApplicantItemsListViewModel model, ISpinnerController spinnerController, IUserStatsListViewModel statsModel,
    IUpgradeClanController upgradeClanController, IAccount account) : ViewController<IClanApplicantsView>
{
    public override void ShowView()
    {
        base.ShowView();
        DeselectApplicant();
        RefreshClanApplicantsList();
    }

    public override void CloseView()
    {
        // A decision may still be waiting for its answer, and once the window is hidden the
        // MyClanUpdatedSignal handler no longer runs to close the spinner.
        spinnerController.Close(WaitingType.None, MessageType.SetClanRoleAction);
        base.CloseView();
    }

    public void DeselectApplicant() => SelectApplicant(null);

    protected override void Init(IClanApplicantsView view)
    {
        base.Init(view);
        view.SetModel(model);
        view.SetStatsModel(statsModel);
        view.ButtonClicked += ViewOnButtonClicked;
        view.ClanApplicantClicked += SelectApplicant;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowClanApplicantsSignal>(_ =>
        {
            if (account.ClanId != null)
                ShowView();
        });
        SubscribeWhenShown<MyClanUpdatedSignal>(_ =>
        {
            spinnerController.Close(WaitingType.None, MessageType.SetClanRoleAction);
            RefreshClanApplicantsList();
        });
    }

    private void RefreshClanApplicantsList()
    {
        // Filled through the indexer, so if a user id comes twice the later entry wins instead of
        // throwing.
        var applicants = new Dictionary<long, pClanApplicant>();
        foreach (var applicant in clansService.ClanApplicants)
            applicants[applicant.User.Id] = applicant;
        model.Initialize(applicants);
        View.Refresh(true);
    }

    private void SelectApplicant(pClanApplicant? applicant)
    {
        model.SelectedApplicant = applicant;
        statsModel.Initialize(applicant?.User?.Stats);
        View.Refresh(applicant == null);
    }

    private void ViewOnButtonClicked(ClanApplicantsButtonType type)
    {
        if (model.SelectedApplicant is not { } applicant)
        {
            Loggers.Clans.Error("This shouldn't happen. Buttons must be inactive when SelectedApplicant == null");
            return;
        }

        var clan = clansService.MyClanInfo;
        // Only approval needs a free place: with Size 50 of MaxSize 50 the upgrade dialog comes
        // up, nothing is sent and the applicant stays selected, while a rejection goes through.
        if (type == ClanApplicantsButtonType.Approve && clan.Size >= clan.MaxSize)
        {
            Publish(new ShowDialogSignal(LangResources.Clans.ClanIsFullMessage).Warning()
                .On(LangResources.Clans.UpgradeButton, upgradeClanController.Show).On(LangResources.Windows.Close, isEscapeButton: true));
            return;
        }

        if (type == ClanApplicantsButtonType.Approve)
            clansService.AcceptClanApplicant(applicant.User.Id);
        else
            clansService.RejectClanApplicant(applicant.User.Id);
        // With the selection gone, a repeated click ends at the null check above and sends no
        // second decision.
        DeselectApplicant();
        spinnerController.ShowShortWait(MessageType.SetClanRoleAction);
    }
}
