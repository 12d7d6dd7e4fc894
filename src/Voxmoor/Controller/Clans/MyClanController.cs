/*
 * Runs the clan window: member list, sorting, selection, buttons to related windows and
 * notification marks. The list's state lives in the shared model; methods change it and then call
 * View.Refresh. Signals about the account, the clan and its members reload the data, and
 * BecameVisible reloads it whenever the window appears. Losing the clan closes this window
 * together with chat and settings.
 */
using GameEngine.Injection;
using Voxmoor.Controller.Clans.ClanChat;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.Clans;
using Voxmoor.Service;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.UserInfo.Navigation;
using Voxmoor.View.Clans;

namespace Voxmoor.Controller.Clans;

/// <summary>The window of those who have a clan.</summary>
public sealed class MyClanController : ViewController<IMyClanView>
{
    private readonly IClansService _clansService;
    private readonly IMyClanWindowItemsListViewModel _model;
    private readonly IAccount _account;
    private readonly IRedDotNotificationService _redDotNotificationService;
    private readonly IProcessActionService _processActionService;
    private readonly ClanSettingsController _clanSettingsController;
    private readonly ClanChatController _clanChatController;
    private readonly LazyInject<IClansRatingController> _clansRatingController;

    public MyClanController(
        IClansService clansService, IMyClanWindowItemsListViewModel model, IAccount account, IRedDotNotificationService redDotNotificationService,
        IProcessActionService processActionService, ClanSettingsController clanSettingsController, ClanChatController clanChatController,
        LazyInject<IClansRatingController> clansRatingController)
    {
        (_clansService, _model, _account, _processActionService) = (clansService, model, account, processActionService);
        (_clanSettingsController, _clanChatController, _clansRatingController) = (clanSettingsController, clanChatController, clansRatingController);
        _redDotNotificationService = redDotNotificationService;
        // Subscribed for the controller's lifetime and not only while the window is open, which is
        // why UpdateRedDotNotifications checks IsShown itself.
        redDotNotificationService.NotificationDataUpdated += UpdateRedDotNotifications;
    }

    private bool IsManager => _account.ClanRole is ClanRole.Officer or ClanRole.Leader;

    public override void ShowView()
    {
        if (!IsShown)
            base.ShowView();
    }

    public void DeselectUser() => SelectUser(null);

    /// <summary>
    /// Drops the selection, so that the window doesn't come back with a user chosen earlier.
    /// </summary>
    protected override void OnLeftStack() => DeselectUser();

    protected override void Init(IMyClanView view)
    {
        base.Init(view);
        view.SetModel(_model);
        view.SetClanInfo(_clansService.MyClanInfo);
        view.BecameVisible += () =>
        {
            // Reads everything again, because handlers bound to the shown window may have missed
            // changes while it was hidden.
            view.SetClanInfo(_clansService.MyClanInfo);
            view.SetInviteToClanButtonState(IsManager);
            RefreshClanMembers();
            UpdateRedDotNotifications();
        };
        view.UserClicked += SelectUser;
        view.ButtonClicked += ViewOnButtonClicked;
        view.SortingButtonClicked += type =>
        {
            // A click on the current column turns the order round; another column starts
            // unreversed. Clicking A, A, B from a different column gives A, A reversed, B.
            if (type == _model.SortingType)
                _model.Reversed = !_model.Reversed;
            else
                (_model.Reversed, _model.SortingType) = (false, type);
            view.Refresh(true);
        };
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowClanViewSignal>(_ =>
        {
            // Without a clan there is nothing to show, so the signal is ignored.
            if (_account.ClanId != null)
                ShowView();
        });
        // Remembers the state between account updates, since the signal's handler sees only the
        // present one.
        var hadClan = _account.ClanId != null;
        Subscribe<AccountUpdatedSignal>(_ =>
        {
            // Must be computed before hadClan is overwritten. When the clan id goes from 7 to
            // null, this is true once; the next update finds hadClan false and closes nothing.
            var hasLostClan = hadClan && _account.ClanId == null;
            hadClan = _account.ClanId != null;
            // Also when other windows cover it: there is nothing to come back to.
            if (hasLostClan)
            {
                _clanChatController.CloseView();
                _clanSettingsController.CloseView();
                CloseView();
            }
            else if (IsShown)
            {
                RefreshClanMembers();
                View.SetInviteToClanButtonState(IsManager);
            }
        });
        SubscribeWhenShown<MyClanUpdatedSignal>(_ =>
        {
            RefreshClanMembers();
            View.SetClanInfo(_clansService.MyClanInfo);
        });
        SubscribeWhenShown<ClanMateUpdatedSignal>(_ => RefreshClanMembers());
    }

    private void RefreshClanMembers()
    {
        // Passes the model's own sorting type back in, so that new members don't undo the player's
        // choice of column.
        _model.Initialize(_clansService.MyClanMembers, _model.SortingType);
        View.Refresh(true);
    }

    /// <summary>
    /// Null clears the selection; only then is the view refreshed with true.
    /// </summary>
    private void SelectUser(User? user)
    {
        _model.SelectedUser = user;
        View.Refresh(user == null);
    }

    private void ViewOnButtonClicked(MyClanButtonType type)
    {
        switch (type)
        {
            case MyClanButtonType.Chat:
                _clanChatController.ShowView();
                break;
            case MyClanButtonType.Settings:
                _clanSettingsController.ShowView();
                break;
            case MyClanButtonType.ClansRating:
                _clansRatingController.Value.ShowAsClanRating();
                break;
            case MyClanButtonType.InviteToClan:
                Publish(new ShowInviteToClanSignal());
                break;
            // Matches only with a user selected. Without one, the click falls through to the
            // default case and is logged as an error.
            case MyClanButtonType.UserInfo when _model.SelectedUser is { } user:
                var status = SharedLoggedInContext.Instance.Friends.GetStatus(user.Id);
                // Hands over CloseView as a callback, so that an action which ends the user info
                // window's work can close this one too.
                Publish(new ShowUserInfoViewSignal(
                    UserInfoWindowModel.CreateFrom(user, status), UserInfoShowSource.MyClan, UserInfoTeleportButtonStatus.EnabledForFriends,
                    OnTerminalAction: CloseView));
                break;
            default:
                Log.Error($"Unexpected value '{type}' of type '{nameof(MyClanButtonType)}' at {GetType().Name}");
                break;
        }
    }

    private async void UpdateRedDotNotifications()
    {
        // Offline, the mark on the settings button is cleared without asking the service; the chat
        // mark keeps its last state.
        if (!_processActionService.IsOnline)
        {
            if (IsShown)
                View.EnableSettingsButtonNotification(false);
            return;
        }

        // The await applies to the applicants alone; the upgrade is asked about only when there
        // are none.
        var hasNews = await _redDotNotificationService.HasClanApplicantsNotification() || _redDotNotificationService.HasUpgradeNotification();
        // Unread messages raise no mark while the player has chat notifications switched off.
        var hasMessages = _redDotNotificationService.HasUnreadChatMessages() && _clansService.ChatNotificationsEnabled;
        // The window may have been closed during the await, so it is checked again before the view
        // is touched.
        if (!IsShown)
            return;
        View.EnableSettingsButtonNotification(hasNews);
        View.EnableUnreadChatMessagesNotification(hasMessages);
    }
}
