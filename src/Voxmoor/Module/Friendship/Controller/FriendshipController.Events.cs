/*
 * Handles what arrives from the network: events about friends, refusals of the player's own
 * actions and one success. Events go into Friends and, where the player should know, into a popup
 * through ShowPopup; failures all pass through ShowRefusal. Two settings hold popups back: the
 * chat preference, and whether the friends window is open already.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Protobuf.Event.Friendship;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View.Materials;

namespace Voxmoor.Module.Friendship.Controller;

/// <summary>What the server tells of friends, and what the player reads about it.</summary>
public sealed partial class FriendshipController
{
    private const string ChatIcon = "Popup/Chat";

    public void Process(FriendListEvent e) => _friends.Update(e.List);

    public void Process(FriendshipRequestEvent e)
    {
        // Where parents have switched messages off, none may pop up either.
        ShowPopup(string.IsNullOrEmpty(e.Msg) || !Prefs.EnableChat.Value
            ? string.Format(LangResources.Friendship.FriendshipRequested, e.Source.Nickname)
            : string.Format(LangResources.Friendship.FriendshipRequestWithMessage, e.Source.Nickname, e.Msg), e.Source.Id, hasIcon: true);
        _friends.OnRequest(e.Source.Id, e.Msg);
    }

    /// <summary>
    /// An acceptance leads to the new friend by a click; a refusal gives no id, so its popup leads
    /// nowhere.
    /// </summary>
    public void Process(FriendshipReplyEvent e)
    {
        if (e.IsAccepted)
            ShowPopup(string.Format(LangResources.Friendship.UserAcceptedFriendship, e.Source.Nickname), e.Source.Id);
        else
            ShowPopup(string.Format(LangResources.Friendship.UserDeniedFriendship, e.Source.Nickname));
    }

    public void Process(FriendshipCancelledEvent e) => ShowPopup(string.Format(LangResources.Friendship.FriendshipCancelled, e.Source.Nickname));

    public void Process(FriendUpdatedEvent e)
    {
        var id = e.Friend.User.Id;
        // The friendship may have ended while the news was under way.
        if (_friends.ById(id)?.RequestedPermissions is not { } before)
            return;
        // The permissions asked for before must be read ahead of this update, which brings in the
        // new ones. Without that order the comparison below would find no change, and a repeated
        // event couldn't be told from a new request.
        _friends.Update(e.Friend);
        if (e.Friend.HasRequestedPermissions && (FriendPermissions)e.Friend.RequestedPermissions != before)
            ShowPopup(string.Format(LangResources.Friendship.PermissionsChangeRequested, _friends.ById(id)?.Nickname), id);
        // The online state is looked up in Friends after the update, and an open window makes the
        // popup needless.
        if (e.ShowAlert && !IsShown && _friends.ById(id) is { User.IsOnline: true })
            ShowPopup(string.Format(LangResources.Friendship.FriendIsOnline, e.Friend.User.Nickname), id);
    }

    public void Process(FriendChatEvent e)
    {
        // Messages from anyone who isn't among the friends are dropped before they reach the
        // history.
        if (_friends.ById(e.SourceUserId) == null)
            return;
        _friends.OnChatMessage(e.Msg, e.SourceUserId, e.InvitesToPlay, false);
        // Where parents have switched messages off, an invitation comes without the friend's own words.
        var text = Prefs.EnableChat.Value ? e.Msg : e.InvitesToPlay ? LangResources.Friendship.DefaultInviteToPlay : null;
        // The message is stored above in any case. The popup is left out when there's nothing to
        // show, when the window is open and while the player is in a room.
        if (text != null && !IsShown && _account.Room == null)
            ShowPopup($"{_friends.ById(e.SourceUserId)?.Nickname}\n{text}", e.SourceUserId, false, true);
    }

    public void Process(FindUserSucceededEvent e)
    {
        _friends.UpdateSearchResults(e.Result);
        // Checked after the update, so it speaks of this search and not of the one before.
        if (!_friends.SearchResults().Any())
            ShowPopup(LangResources.Friendship.EmptyResults);
    }

    public void ProcessRequestFailed(ActionError error) => ShowRefusal("Request", error, LangResources.Friendship.RequestAlreadySent);

    public void ProcessReplyFailed(ActionError error) => ShowRefusal("Reply", error, LangResources.Friendship.SomethingWentWrong);

    /// <summary>
    /// A bad word has its own fallback text, as the general one wouldn't tell the player what to
    /// change.
    /// </summary>
    public void ProcessChatFailed(ActionError error) =>
        ShowRefusal("Chat", error, error == ActionError.BadWord ? LangResources.Errors.BadWord : LangResources.Friendship.SomethingWentWrong);

    public void ProcessFindUserFailed(ActionError error) => ShowRefusal("FindUser", error, LangResources.Friendship.SomethingWentWrong);

    public void ProcessCancelFriendshipFailed(ActionError error) => ShowRefusal("Cancel", error, LangResources.Friendship.SomethingWentWrong);

    /// <summary>
    /// Hears of every successful action, but only a sent request is confirmed by a popup here.
    /// </summary>
    private void OnActionSucceeded(MessageType type)
    {
        if (type == MessageType.FriendshipRequestAction)
            ShowPopup(LangResources.Friendship.RequestSent, enqueue: false);
    }

    private void ShowRefusal(string action, ActionError error, string otherwise)
    {
        // These three come from what the player typed or from a limit of the account, so they are
        // logged as warnings; other errors count as faults of the program.
        var isExpected = error is ActionError.InvalidChatMessage or ActionError.AccountLimitReached or ActionError.BadWord;
        if (isExpected)
            Log.Warn($"{action} failed: {error}");
        else
            Log.Error($"{action} failed: {error}");
        // The fallback is used only if there is no text for the error itself.
        ShowPopup(LangResources.Friendship.GetOrDefault(error, () => otherwise));
    }

    /// <param name="userId">On whom a click opens the window.</param>
    private void ShowPopup(string text, long? userId = null, bool enqueue = true, bool hasIcon = false) => Publish(new ShowPopupSignal(
        text, bgClick: userId is { } id ? _ => Publish(new ShowFriendsViewSignal(id)) : null, metadata: userId,
        atlas: hasIcon ? AtlasResources.SharedAtlas : null, iconPath: hasIcon ? ChatIcon : null, enqueue: enqueue));
}
