/*
 * Serves as the hub of the clan's settings: its buttons open the windows for upgrading, editing,
 * applicants and notifications, or leave the clan after a confirmation. What the view shows is
 * recomputed as a whole from the account and the services whenever the window becomes visible or,
 * while it is shown, the account or the clan changes. The logo and the applicants' red dot are
 * awaited, so they may appear after the rest.
 */
using Voxmoor.Controller.Clans.NotificationSettings;
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.View.Clans;

namespace Voxmoor.Controller.Clans;

public sealed class ClanSettingsController(
    IClansService clansService, IClanLogosContainer clanLogosContainer, IAccount account,
    IRedDotNotificationService redDotNotificationService, IProcessActionService processActionService, ClanApplicantsController clanApplicantsController,
    IEditClanController editClanController, IUpgradeClanController upgradeClanController,
    ClanNotificationSettingsController clanNotificationSettingsController) : ViewController<IClanSettingsView>
{
    /// <summary>Also closes what it has opened.</summary>
    public override void CloseView()
    {
        clanApplicantsController.CloseView();
        clanNotificationSettingsController.CloseView();
        upgradeClanController.CloseView();
        editClanController.CloseView();
        base.CloseView();
    }

    protected override void Init(IClanSettingsView view)
    {
        base.Init(view);
        view.ButtonClicked += ViewOnButtonClicked;
        view.BecameVisible += RefreshView;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowClanSettingsSignal>(_ =>
        {
            if (account.ClanId != null)
                ShowView();
        });
        SubscribeWhenShown<AccountUpdatedSignal>(_ => RefreshView());
        SubscribeWhenShown<MyClanUpdatedSignal>(_ => RefreshView());
    }

    private async void RefreshView()
    {
        var clan = clansService.MyClanInfo;
        var role = account.ClanRole;
        View.SetClanUpgradeButtonName(clansService.IsReachedMaxLevel() ? LangResources.Clans.MaxLevel : LangResources.Clans.UpgradeButton);
        View.ActivateClanUpgradeButton(clansService.UpgradeClanAllowed);
        View.SetUpgradeNotificationActive(redDotNotificationService.HasUpgradeNotification());
        // Cleared first, so that an earlier logo isn't seen while the current one loads.
        View.SetLogoIcon(null);
        View.ActivateEditClanButton(role == ClanRole.Leader);
        // A leader may leave only as the last member: with Size 1 the button is active, with Size
        // 5 it is not. Other roles may leave at any size.
        View.ActivateLeaveClanButton(clan.Size == 1 || role != ClanRole.Leader);
        View.SetUserCoinsAmount($"{account.Coins}");
        View.ActivateViewApplicantsButton(role is ClanRole.Officer or ClanRole.Leader);
        View.SetClanMembersAmount(clan.Size, clan.MaxSize);
        UpdateRedDotNotification();
        var logo = await clanLogosContainer.GetIconAsync(clan.LogoId);
        // The window may have been closed during the wait, hence the look at IsShown before the
        // view is touched again.
        if (IsShown)
            View.SetLogoIcon(logo.Texture);
    }

    /// <summary>
    /// The dot starts hidden. Offline it stays so and the service isn't asked; online it comes back
    /// only if there are applicants and the window is still shown after the wait.
    /// </summary>
    private async void UpdateRedDotNotification()
    {
        View.SetApplicantsNotificationActive(false);
        if (!processActionService.IsOnline)
            return;
        var hasApplicants = await redDotNotificationService.HasClanApplicantsNotification();
        if (IsShown)
            View.SetApplicantsNotificationActive(hasApplicants);
    }

    private void ViewOnButtonClicked(ClanSettingsButtonType type)
    {
        switch (type)
        {
            case ClanSettingsButtonType.Upgrade:
                upgradeClanController.Show();
                break;
            case ClanSettingsButtonType.EditClan:
                editClanController.ShowMyClanInfo();
                break;
            case ClanSettingsButtonType.ViewApplicants:
                clanApplicantsController.ShowView();
                break;
            case ClanSettingsButtonType.NotificationSettings:
                clanNotificationSettingsController.ShowView();
                break;
            case ClanSettingsButtonType.LeaveClan:
                // Yes calls LeaveClan and at once closes this window with those it opened, without
                // waiting for the clan to be updated; Cancel leaves everything as it was.
                Publish(new ShowDialogSignal(LangResources.Clans.LeaveClanMessage, LangResources.Messages.Attention).OnYes(() =>
                {
                    clansService.LeaveClan();
                    CloseView();
                }).OnCancel());
                break;
            // A button type that has no case above does nothing but log an error, so a new enum
            // member needs its own case.
            default:
                Log.Error($"Unexpected value '{type}' of type '{nameof(ClanSettingsButtonType)}' at {GetType().Name}");
                break;
        }
    }
}
