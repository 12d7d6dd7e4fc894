/*
 * Stands between the friends window, the Friends model and the server. Clicks arrive from the view
 * as On… calls and signals from elsewhere in InitSignals; both end in calls to Friends, often
 * after a dialog has asked for confirmation or permissions. The two checkbox dialogs are shared
 * and report through a Closed event, so each use subscribes just before showing and unsubscribes
 * in its handler. Construction registers this object with the event service, and Dispose has to
 * take it out again.
 */
using Voxmoor.Controller;
using Voxmoor.Controller.Friendship;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Module.Friendship.Model;
using Voxmoor.Module.Friendship.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.UserInfo.Navigation;

namespace Voxmoor.Module.Friendship.Controller;

/// <summary>Owns the friends window, and hears of friends while it is closed.</summary>
public sealed partial class FriendshipController : ViewController<IFriendshipView>, IFriendshipController, IFriendsEventListener
{
    private readonly IClansService _clansService;
    private readonly Friends _friends;
    private readonly IAccount _account;
    private readonly IProcessEventService _processEventService;
    /// <summary>
    /// One instance serves both incoming requests and changes of permissions, so a handler left on
    /// Closed would also receive the answer to the next question.
    /// </summary>
    private readonly IFriendshipTwoCheckboxDialogController _friendshipTwoCheckboxDialogController;
    private readonly ITwoCheckboxInputDialogController _twoCheckboxInputController;

    public FriendshipController(
        IClansService clansService, Friends friends, IAccount account, IProcessEventService processEventService,
        IFriendshipTwoCheckboxDialogController friendshipTwoCheckboxDialogController, ITwoCheckboxInputDialogController twoCheckboxInputController)
    {
        (_clansService, _friends, _account, _processEventService) = (clansService, friends, account, processEventService);
        (_friendshipTwoCheckboxDialogController, _twoCheckboxInputController) = (friendshipTwoCheckboxDialogController, twoCheckboxInputController);
        // The service has one slot for a listener, so this replaces whichever controller was there
        // before.
        processEventService.FriendsEventListener = this;
        processEventService.ActionSucceeded += OnActionSucceeded;
        Log.Info(() => $"FriendshipController created {GetHashCode()} \n {System.Environment.StackTrace}");
    }

    public override Enum LoggerGroup => LogGroup.Friend;

    public void OnFindUsersClicked(string text) => _friends.FindUsers(text);

    public void OnFriendshipRequestClicked(User user) => RequestFriendship(user, "Through Main Buddy List window");

    /// <summary>
    /// Asks the player about a request and sends the reply. The dialog starts with the permissions
    /// that the candidate has set and quotes the last chat message, or null if there is none. The
    /// delegate turns true once the candidate is no longer an open request, or is unknown.
    /// </summary>
    public void OnFriendshipReplyClicked(IFriend candidate)
    {
        ArgumentNullException.ThrowIfNull(candidate);
        _friendshipTwoCheckboxDialogController.Closed += OnClosed;
        _friendshipTwoCheckboxDialogController.ShowFriendshipRequestReceived(
            candidate.Nickname, candidate.AllowsChunksEdit, candidate.AllowsTeleport, candidate.ChatMessages is [.., var last] ? last.Message : null,
            () => _friends.AnyById(candidate.Id)?.IsRequest() != true);

        void OnClosed(WindowButtonType button, bool allowEdit, bool allowTeleport)
        {
            // Comes first, so that the handler is gone whatever the answer is. A button that is
            // neither positive nor negative sends no reply, and the request stays open.
            _friendshipTwoCheckboxDialogController.Closed -= OnClosed;
            if (button == WindowButtonType.Positive)
                _friends.FriendshipReply(candidate.Id, true, Permissions(allowEdit, allowTeleport));
            else if (button == WindowButtonType.Negative)
                _friends.FriendshipReply(candidate.Id, false, FriendPermissions.None);
        }
    }

    /// <summary>
    /// Works like the reply to a request, but the checkboxes start with what the friend asks for,
    /// not with what is granted. The delegate turns true when the friendship has ended in the
    /// meantime.
    /// </summary>
    public void OnReviewRequestedPermissionsClicked(IFriend friend)
    {
        Log.Info(() => $"OnReviewRequestedPermissionsClicked {friend}");
        _friendshipTwoCheckboxDialogController.Closed += OnClosed;
        _friendshipTwoCheckboxDialogController.ShowPermissionsRequestReceived(
            friend.Nickname, friend.RequestedPermissions.HasFlag(FriendPermissions.AllowChunkEdit),
            friend.RequestedPermissions.HasFlag(FriendPermissions.AllowTeleport), () => !_friends.IsFriend(friend.Id));

        void OnClosed(WindowButtonType button, bool allowEdit, bool allowTeleport)
        {
            _friendshipTwoCheckboxDialogController.Closed -= OnClosed;
            if (button == WindowButtonType.Positive)
                _friends.ChangeFriendshipPermission(friend.Id, Permissions(allowEdit, allowTeleport));
            if (button != WindowButtonType.Negative)
                return;
            // A refusal is sent as the permissions already in force, so nothing is granted and the
            // server still gets an answer.
            _friends.ChangeFriendshipPermission(friend.Id, friend.Permissions);
            if (allowTeleport)
                _friends.ResetInvitationForPlayer(friend);
        }
    }

    /// <summary>
    /// Only yes acts; no just closes the dialog, since it has no action.
    /// </summary>
    public void OnCancelFriendshipClicked(IFriend friend) => Publish(
        new ShowDialogSignal(LangResources.Friendship.CancelFriendshipConfirmation, LangResources.Friendship.WindowName)
            .OnYes(() => _friends.CancelFriendship(friend)).OnNo());

    public void OnInviteToClanClicked(IFriend friend)
    {
        ArgumentNullException.ThrowIfNull(friend);
        Publish(new ShowDialogSignal(LangResources.Clans.InviteToClanDialog, LangResources.Messages.Attention).OnYes(() =>
        {
            // The clan service says whether the invitation went through, and only then is the
            // player told so.
            if (_clansService.AcceptClanApplicant(friend.Id))
                ShowPopup(string.Format(LangResources.Friendship.UserInvited, friend.Nickname));
        }).OnCancel());
    }

    public void OnInviteToPlayClicked(IFriend friend)
    {
        // The player must be in a room, and its privilege for joining must not be Owner. The view
        // has to keep the button disabled otherwise, so getting here is a programming error.
        if (_account.Room is not { JoinPrivilege: not pMapPrivilege.Owner })
            throw new InvalidOperationException("Can't invite to play. Room is null or not enough join privileges. Button must be disabled");
        // A longer text would be refused, after the player has read that his friend is invited.
        Publish(new ShowInputDialogSignal(LangResources.Friendship.EnterInvitationText, LangResources.Friendship.InviteToPlay)
            .Input(LangResources.Friendship.DefaultInviteToPlay, maxInputLength: _friends.MaxMessageLength)
            .OnOk(text =>
            {
                // The confirmation depends on the result, so a refused invitation isn't reported
                // as sent.
                if (_friends.InviteFriendToPlay(friend.Id, text))
                    ShowPopup(string.Format(LangResources.Friendship.UserInvited, friend.Nickname), friend.Id);
            })
            .OnCancel());
        // The invitation is offered all the same; without the teleport permission, the player is
        // asked in addition to request it.
        if (!friend.AllowsTeleport)
            ShowTeleportPermissionRequiredDialog(friend);
    }

    /// <summary>
    /// With the permission, the friend's message is shown, or the default text if it is empty, and
    /// accepting teleports. Without it, the player is offered to ask for the permission instead.
    /// </summary>
    public void OnReviewInvitationToPlayClicked(IFriend friend)
    {
        if (friend.AllowsTeleport)
        {
            Publish(new ShowDialogSignal(
                    string.IsNullOrEmpty(friend.InviteToPlayMessage) ? LangResources.Friendship.DefaultInviteToPlay : friend.InviteToPlayMessage,
                    LangResources.Common.Teleport)
                .On(LangResources.Windows.Accept, () => OnTeleportClicked(friend)).On(LangResources.Windows.Decline, isEscapeButton: true));
        }
        else
        {
            ShowTeleportPermissionRequiredDialog(friend);
        }

        // The invitation counts as seen once it has been opened, whatever the player answers.
        _friends.ResetInvitationForPlayer(friend);
    }

    /// <summary>
    /// Also the way that an accepted invitation takes, so the permission is checked again here: it
    /// may have been withdrawn while the dialog was open.
    /// </summary>
    public void OnTeleportClicked(IFriend friend)
    {
        if (!_friends.IsTeleportAllowed(friend.Id, true))
            return;
        // The window is closed before the teleport is requested, and stays open when the teleport
        // isn't allowed.
        CloseView();
        AnalyticsWrapper.LogEventWithParameters("TeleportToPlayer", "Source", "User Info Window from Friendship Window");
        Publish(new TeleportToUserSignal(friend.User));
    }

    public void OnUserInfoClicked(IFriend? friend)
    {
        if (friend != null)
        {
            // The window opens with its teleport button disabled, as it was reached from the
            // friends window.
            Publish(new ShowUserInfoViewSignal(
                UserInfoWindowModel.CreateFrom(friend.User, friend.Status), UserInfoShowSource.FriendshipWindow, UserInfoTeleportButtonStatus.Disabled));
        }
    }

    /// <summary>
    /// Checks in order for an empty message, a missing friend and one who isn't approved yet; the
    /// first that applies is shown, and nothing is sent.
    /// </summary>
    public bool OnSendChatClicked(IFriend? friend, string? message)
    {
        var complaint = string.IsNullOrEmpty(message) ? LangResources.Friendship.EmptyMessage
            : friend == null ? LangResources.Friendship.SelectFriend
            : !friend.IsApproved() ? LangResources.Friendship.CantChatWithStranger
            : null;
        // Without a complaint, both friend and message are known not to be null. A bad word
        // doesn't stop the message here; the finding is handed to Friends, whose result is
        // returned.
        if (complaint == null)
            return _friends.SendChat(friend!.Id, message!, BadWordFilter.ContainsBadWord(message));
        ShowPopup(complaint, enqueue: false);
        return true;
    }

    /// <summary>
    /// The new state is the opposite of the one that the friend has at the click.
    /// </summary>
    public void OnFavoriteToggleClicked(IFriend friend) => _friends.ChangeFriendshipFavoriteState(friend, !friend.IsFavorite());

    /// <summary>
    /// Flips this one permission; the teleport permission has its own toggle below.
    /// </summary>
    public void OnEditChunksPermissionClicked(IFriend friend) => _friends.TogglePermissions(friend, FriendPermissions.AllowChunkEdit);

    public void OnEditTeleportPermissionClicked(IFriend friend) => _friends.TogglePermissions(friend, FriendPermissions.AllowTeleport);

    public void OnSelectClicked(long userId) => View.Select(userId, false, false);

    public void MarkChatRead(IFriend friend) => _friends.MarkChatRead(friend);

    public void OnShowChatWidgetClicked() => View.ShowChatWidget(true);

    public void OnShowSettingsWidgetClicked() => View.ShowSettingsWidget();

    public override void Dispose()
    {
        Log.Info(() => $"Dispose FriendshipController {GetHashCode()} \n {System.Environment.StackTrace}");
        // Signals and the view go first, and only then does the service let go of this object.
        base.Dispose();
        // The next login's controller may be there already.
        if (_processEventService.FriendsEventListener == this)
            _processEventService.FriendsEventListener = null;
        // Unlike the single listener slot, the event holds many handlers, so removing this one
        // leaves a successor's in place.
        _processEventService.ActionSucceeded -= OnActionSucceeded;
    }

    /// <summary>
    /// These subscriptions let other windows start the same actions as the friends window. A
    /// request or a reply goes through the same private or public method as a click, so the dialogs
    /// and checks are the same.
    /// </summary>
    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ClearFriendChatHistorySignal>(_ => _friends.ClearChatHistory());
        Subscribe<DeleteAccountSignal>(_ => _friends.OnAccountRemoved());
        Subscribe<RequestFriendshipSignal>(signal => RequestFriendship(signal.User, $"Through {signal.SourceView}"));
        Subscribe<ReplyFriendshipSignal>(signal => OnFriendshipReplyClicked(_friends.AnyById(signal.UserId)!));
        Subscribe<ShowFriendsViewSignal>(Show);
    }

    protected override void OnEscapePressed()
    {
        // Clears the view while it is still open, before the base class handles escape.
        View.Reset();
        base.OnEscapePressed();
    }

    /// <summary>
    /// Combines two checkboxes into flags: edit alone gives AllowChunkEdit, both give the two flags
    /// together, and neither gives None.
    /// </summary>
    private static FriendPermissions Permissions(bool allowEdit, bool allowTeleport) =>
        (allowEdit ? FriendPermissions.AllowChunkEdit : FriendPermissions.None) | (allowTeleport ? FriendPermissions.AllowTeleport : FriendPermissions.None);

    /// <summary>
    /// Opens the window at a certain user. Reset comes before Select, as it would otherwise undo
    /// the selection.
    /// </summary>
    private void Show(ShowFriendsViewSignal signal)
    {
        ShowView();
        View.Reset();
        // Someone known, be it a friend or an open request, is selected directly. A stranger can
        // only be searched for by nickname, and without one the window just opens.
        if (_friends.AnyById(signal.UserId) != null)
            View.Select(signal.UserId, signal.StartChat, signal.ShowSettings);
        else if (!string.IsNullOrEmpty(signal.Nickname))
            _friends.FindUsers(signal.Nickname);
    }

    /// <summary>
    /// Shared by the window and by RequestFriendshipSignal; the source only tells the log and the
    /// analytics where the request began.
    /// </summary>
    private void RequestFriendship(User user, string source)
    {
        Log.Info(() => $"OnFriendshipRequestClicked {user} source:{source}");
        _twoCheckboxInputController.Closed += OnClosed;
        _twoCheckboxInputController.ShowFriendshipRequestSendWindow(user.Nickname);

        void OnClosed(WindowButtonType button, bool allowEdit, bool allowTeleport, string message)
        {
            _twoCheckboxInputController.Closed -= OnClosed;
            // The analytics event and the request come after this check, so a cancelled dialog
            // leaves no trace in either.
            if (button != WindowButtonType.Positive)
                return;
            AnalyticsWrapper.LogEventWithParameters("AddToFriends", "Method", source);
            _friends.FriendshipRequest(user.Id, Permissions(allowEdit, allowTeleport), message);
        }
    }

    /// <summary>
    /// Asks the friend for the permission only if the player agrees; cancelling changes nothing.
    /// </summary>
    private void ShowTeleportPermissionRequiredDialog(IFriend friend) => Publish(
        new ShowDialogSignal(LangResources.Friendship.TeleportPermissionRequired).Warning()
            .On(LangResources.Friendship.AllowTeleport, () => _friends.RequestPermissions(friend.Id, FriendPermissions.AllowTeleport)).OnCancel());
}
