/*
 * Shows the card of one player and carries out what is chosen on it: friendship, trade, chat,
 * teleport, muting, reports and clan membership. A ShowUserInfoViewSignal fills the fields that
 * describe the current card, and Refresh draws from them; later friend, account and clan signals
 * change the model where needed and call Refresh again. ComposeButtons decides which buttons the
 * view offers, and the view's clicks come back through IUserInfoController. Clan changes first ask
 * in a dialog, and the handler behind the answer checks the rights again, since roles and members
 * may have changed while the question was open.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.Clans;
using Voxmoor.Service;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Options;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Clan.Model;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Friendship.Model;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Report.Navigation;
using Voxmoor.Signals.UserInfo.Navigation;
using Voxmoor.View.Entity;
using Voxmoor.View.Game.Windows.UserInfoWindow;

namespace Voxmoor.Controller.Game.Windows.UserInfoWindow;

public interface IUserInfoController
{
    /// <summary>
    /// Expects a single button. A combined value, like the set that ComposeButtons returns, matches
    /// no case and ends in the default branch, which closes the window.
    /// </summary>
    void OnButtonClicked(UserInfoButton button);

    void OnClanRoleDropDownClicked(ClanRole newRole);
}

/// <summary>Decides what the player may do with another one.</summary>
public sealed class UserInfoController(IOptionsService optionsService, IClansService clansService, IAccount account,
    IUserStatsListViewModel userStatsListViewModel, IClanLogosContainer clanLogosContainer) : ViewController<UserInfoView>, IUserInfoController
{
    private UserInfoWindowModel _userData = new();
    private UserInfoShowSource _showSource;
    private UserInfoTeleportButtonStatus _teleportButtonStatus;
    private HashSet<ILivingMapEntityView>? _tradeCandidates;
    private Action? _onTerminalAction;

    /// <summary>
    /// Looked up anew at each use, so it follows the current member list; null when the shown
    /// player isn't in the player's own clan.
    /// </summary>
    private User? TargetMember => clansService.MyClanMembers.TryGetValue(_userData.Id, out var member) ? member : null;

    public void OnButtonClicked(UserInfoButton button)
    {
        // Taken out of the field before anything runs, so the action runs at most once per
        // showing.
        var terminalAction = _onTerminalAction;
        _onTerminalAction = null;
        switch (button)
        {
            case UserInfoButton.AddToFriends:
                Publish(new RequestFriendshipSignal(_userData.GetShortUserInfo(), $"{_showSource}"));
                break;
            case UserInfoButton.ReviewFriendshipRequest:
                Publish(new ReplyFriendshipSignal(_userData.Id));
                break;
            case UserInfoButton.TradeInvitation:
                terminalAction?.Invoke();
                Publish(new InviteToTradeSignal(_userData.GetShortUserInfo()));
                break;
            case UserInfoButton.PrivateChat:
                terminalAction?.Invoke();
                Publish(new ShowFriendsViewSignal(_userData.Id, StartChat: true));
                CloseView();
                break;
            case UserInfoButton.Teleport:
                terminalAction?.Invoke();
                AnalyticsWrapper.LogEventWithParameters("TeleportToPlayer", "Source", $"User Info Window from {_showSource}");
                Publish(new TeleportToUserSignal(_userData.GetShortUserInfo()));
                CloseView();
                break;
            case UserInfoButton.Mute or UserInfoButton.Unmute:
                // The muted list has changed but the model hasn't, so only the buttons are
                // composed again, which swaps Mute and Unmute.
                optionsService.SetEnemyMuted(_userData.Id, button == UserInfoButton.Mute);
                View.UpdateButtons(ComposeButtons());
                break;
            case UserInfoButton.InviteToClan:
                Publish(Ask(LangResources.Clans.InviteToClanDialog).OnYes(Invite).OnCancel(CloseView));
                break;
            // Both buttons share one path; RemoveFromClan tells leaving from removing by comparing
            // the member's id with the account's.
            case UserInfoButton.ClanKick or UserInfoButton.LeaveClan:
                Publish(Ask(LangResources.Clans.RemoveUserFromClanDialog).OnYes(RemoveFromClan).OnNo());
                break;
            case UserInfoButton.Report:
                Publish(new ReportUserSignal(_userData.Name));
                break;
            default:
                CloseView();
                break;
        }
    }

    public void OnClanRoleDropDownClicked(ClanRole newRole)
    {
        // Choosing the role that the member already has asks nothing and sends nothing.
        if (TargetMember is not { } member)
            ReportMissingMember();
        else if (member.ClanRole != newRole)
            Publish(Ask(LangResources.Clans.ChangeClanRoleDialog).OnYes(() => ChangeClanRole(newRole)).OnNo());
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowUserInfoViewSignal>(Show);
        SubscribeWhenShown<FriendListUpdatedSignal>(_ => UpdateFriendship(SharedLoggedInContext.Instance.Friends.GetStatus(_userData.Id)));
        SubscribeWhenShown<FriendUpdatedSignal>(_ => UpdateFriendship(SharedLoggedInContext.Instance.Friends.GetStatus(_userData.Id)));
        SubscribeWhenShown<AccountUpdatedSignal>(_ => Refresh());
        SubscribeWhenShown<MyClanUpdatedSignal>(_ =>
        {
            if (TargetMember is not { } member)
                return;
            // Refresh draws clan data from the model alone, so the member's new data is copied
            // there first. A player who isn't in the clan's member list has nothing to copy.
            _userData.SetClanInfo(member.ClanInfo);
            _userData.ClanRole = member.ClanRole;
            Refresh();
        });
    }

    private void Show(ShowUserInfoViewSignal signal)
    {
        (_userData, _showSource, _teleportButtonStatus) = (signal.UserInfoWindowModel, signal.UserInfoShowSource, signal.UserInfoTeleportButtonStatus);
        (_tradeCandidates, _onTerminalAction) = (signal.TradeCandidates, signal.OnTerminalAction);
        // The shared statistics model is filled for this player before the view receives it.
        userStatsListViewModel.Initialize(_userData.Stats);
        View.EnableDeviceIDCopy(account.IsPrivilegeStatus);
        ShowView();
        View.SetStatsModel(userStatsListViewModel);
        Refresh();
    }

    private void UpdateFriendship(FriendshipStatus status)
    {
        _userData.FriendshipStatus = status;
        Refresh();
    }

    private void Refresh()
    {
        View.Initialize(_userData, ComposeButtons(), PlayerSkins.Get(_userData.SkinId).Texture);
        LoadClanLogo();
    }

    /// <summary>
    /// Clears the old logo at once, so that the former player's logo isn't seen while the new one
    /// loads. A LogoId of 0 means there is nothing to load.
    /// </summary>
    private async void LoadClanLogo()
    {
        View.SetClanLogo(null);
        var shown = _userData;
        if (shown.ClanInfo.LogoId == 0)
            return;
        var logo = await clanLogosContainer.GetIconAsync(shown.ClanInfo.LogoId);
        // During the wait the window may have closed or moved on to another player. Show replaces
        // the model object, so comparing references is enough to drop a logo that arrives for an
        // earlier card.
        if (IsShown && shown == _userData)
            View.SetClanLogo(logo.Texture);
    }

    /// <summary>
    /// Adds up flags, starting from Close, which is there for everyone. For example, a befriended,
    /// unmuted player outside any clan gets Close, Report, PrivateChat and Mute, then Teleport if
    /// the status allows it and InviteToClan if the clan service does.
    /// </summary>
    private UserInfoButton ComposeButtons()
    {
        var isMe = _userData.Id == account.Id;
        var buttons = UserInfoButton.Close;
        if (!isMe)
        {
            // The switch binds tighter than the bar, so Report is joined by exactly one of the
            // three friendship buttons.
            buttons |= UserInfoButton.Report | _userData.FriendshipStatus switch
            {
                FriendshipStatus.Pending => UserInfoButton.ReviewFriendshipRequest,
                FriendshipStatus.Approved => UserInfoButton.PrivateChat,
                _ => UserInfoButton.AddToFriends,
            };
            buttons |= Prefs.MutedEnemyIdsList.Contains(_userData.Id) ? UserInfoButton.Unmute : UserInfoButton.Mute;
            // EnabledForFriends counts only with an approved friendship; any status other than
            // these two leaves the button out.
            if (_teleportButtonStatus == UserInfoTeleportButtonStatus.Enabled ||
                _teleportButtonStatus == UserInfoTeleportButtonStatus.EnabledForFriends && _userData.FriendshipStatus == FriendshipStatus.Approved)
            {
                buttons |= UserInfoButton.Teleport;
            }

            // Both signs of membership must be missing, the clan tag and the role, before an
            // invitation is offered.
            if (string.IsNullOrEmpty(_userData.ClanInfo.Tag) && _userData.ClanRole == ClanRole.None && clansService.AllowToSendInviteToClan())
                buttons |= UserInfoButton.InviteToClan;
            if (account.IsUserInClan && clansService.CanManageTargetUser(_userData.Id))
                buttons |= UserInfoButton.ClanKick | UserInfoButton.ChangeClanRole;
        }
        else if (account.IsUserInClan)
        {
            buttons |= UserInfoButton.LeaveClan;
        }

        // Trade is offered only if the signal brought candidates and one of them is an enemy view
        // with this player's id. No set at all gives null, which counts as no.
        return _tradeCandidates?.Any(candidate => candidate is IEnemyView enemy && enemy.EntityId == _userData.Id) == true
            ? buttons | UserInfoButton.TradeInvitation
            : buttons;
    }

    private void Invite()
    {
        // The popup appears only if the service accepts the call; the window closes either way.
        if (clansService.AcceptClanApplicant(_userData.Id))
            Publish(new ShowPopupSignal(string.Format(LangResources.Friendship.UserInvited, _userData.Name)));
        CloseView();
    }

    private void RemoveFromClan()
    {
        var member = TargetMember;
        // One's own membership ends here unless one leads a clan that has other members. Such a
        // leader fails the next condition too, because a leader can't be removed, and gets the
        // refusal. A player missing from the member list also ends there, as null matches neither
        // condition.
        if (member?.Id == account.Id && (clansService.MyClanInfo.Size == 1 || account.ClanRole < ClanRole.Leader))
            clansService.LeaveClan();
        else if (member is { ClanRole: not ClanRole.Leader } && account.ClanRole >= ClanRole.Officer)
            clansService.RemoveMemberFromClan(member.Id);
        else
            Publish(new ShowPopupSignal(LangResources.Clans.CantRemoveUserFromClan));
        CloseView();
    }

    private void ChangeClanRole(ClanRole newRole)
    {
        if (TargetMember is not { } member)
        {
            ReportMissingMember();
            return;
        }

        // Making someone leader takes at least an officer, and also that the player leads the
        // clan, that it has no leader, or that the leader has been offline for more than the set
        // number of days; exactly that number isn't enough. Any other role can be given to
        // everyone but the leader, who thus can't be demoted directly.
        var leader = clansService.MyClanMembers.Values.FirstOrDefault(static user => user.ClanRole == ClanRole.Leader);
        var isAllowed = account.ClanRole >= ClanRole.Officer && (newRole == ClanRole.Leader
            ? account.ClanRole == ClanRole.Leader || leader == null || leader.OfflineDays > GameConstants.DaysOfflineToLoseLeaderRole
            : member.ClanRole != ClanRole.Leader);
        if (isAllowed)
            clansService.ChangeClanRole(member.Id, newRole);
        else
            Publish(Ask(LangResources.Clans.CantChangeClanRoleMessage));
    }

    private void ReportMissingMember()
    {
        Publish(new ShowPopupSignal(LangResources.Clans.UserNotFound));
        CloseView();
    }

    private static ShowDialogSignal Ask(string question) => new(question, LangResources.Messages.Attention);
}
