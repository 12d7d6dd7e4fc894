/*
 * Checks the player's decisions about friends and passes them to the action service. Calls on an
 * approved friend mostly go through RequireFriend, which throws for anybody else. Only local state
 * changes here, such as search hits, waiting permissions, invitations and chat, and a signal then
 * tells the views.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Friendship.Model;

namespace Voxmoor.Module.Friendship.Model;

// What the player decides. The list itself changes when the server answers.
public partial class Friends
{
    public void FindUsers(string nickname)
    {
        if (nickname.Length > 0)
            processActionService.FindUser(nickname);
        // Old hits go at once, also for an empty nickname, for which no search is sent. New ones
        // come in through UpdateSearchResults.
        SetSearchResults([]);
    }

    public void FriendshipRequest(long userId, FriendPermissions permissions, string? message)
    {
        if (IsFriend(userId))
            throw new InvalidOperationException("Can't request friendship from a friend");
        // The hit is removed only if the service took the request, so that after a failure the
        // user is still listed and can be asked again.
        if (processActionService.FriendshipRequest(userId, message, permissions) && _searchResults.Remove(userId))
            Publish<FindUsersResultUpdated>();
    }

    public void FriendshipReply(long userId, bool isAccepted, FriendPermissions permissions)
    {
        // ById would return null here, because it finds approved friends only and a request is
        // still pending.
        var friend = AnyById(userId);
        if (friend == null || !friend.IsRequest())
            throw new InvalidOperationException($"Can't request friendship from non pending user: {friend}");
        processActionService.FriendshipReply(userId, isAccepted, permissions);
    }

    public void CancelFriendship(IFriend friend) => processActionService.CancelFriendship(RequireFriend(friend.Id).Id);

    public void ChangeFriendshipFavoriteState(IFriend friend, bool isFavorite) =>
        processActionService.ChangeFriendshipFavoriteState(RequireFriend(friend.Id).Id, isFavorite);

    /// <summary>
    /// XOR flips just the given bits: 0b11 with 0b10 toggled gives 0b01, and toggling again gives
    /// 0b11.
    /// </summary>
    public void TogglePermissions(IFriend friend, FriendPermissions permissions) =>
        ChangeFriendshipPermission(friend.Id, RequireFriend(friend.Id).Permissions ^ permissions);

    public void RequestPermissions(long friendId, FriendPermissions permissions) =>
        ChangeFriendshipPermission(friendId, RequireFriend(friendId).Permissions | permissions);

    public void ChangeFriendshipPermission(long userId, FriendPermissions permissions)
    {
        var friend = RequireFriend(userId);
        // HasFlag needs every bit, so one missing bit is enough to note the whole set as waiting.
        // Friend.Update later clears the bits that were granted.
        if (!friend.Permissions.HasFlag(permissions))
            friend.MyPermissionsRequest |= permissions;
        // The service gets a full set and not a difference. Permissions that still wait are added,
        // or this change would leave them out.
        processActionService.ChangeFriendPermissions(userId, permissions | friend.MyPermissionsRequest);
    }

    /// <returns>False when there is no connection.</returns>
    public bool InviteFriendToPlay(long userId, string? invitationMessage) => processActionService.InviteFriendToPlay(
        userId, string.IsNullOrWhiteSpace(invitationMessage) ? LangResources.Friendship.DefaultInviteToPlay : invitationMessage);

    public void ResetInvitationForPlayer(IFriend friend)
    {
        var entry = RequireFriend(friend.Id);
        // Null and not an empty text, which would still count as an invitation.
        entry.InviteToPlayMessage = null;
        Publish(new FriendUpdatedSignal(entry));
    }

    /// <param name="hasBadWords">Then it only looks as if it was sent.</param>
    /// <returns>False when there is no connection.</returns>
    public bool SendChat(long friendId, string message, bool hasBadWords)
    {
        var friend = RequireFriend(friendId);
        if (message.Length > MaxMessageLength)
            throw new InvalidOperationException("Message length is greater than max message length");
        if (!Prefs.EnableChat.Value)
            throw new InvalidOperationException("Chat is disabled");
        // A message with bad words skips the service but is recorded below like any other. If the
        // service refuses a clean one, nothing is recorded and the caller can try again.
        if (!hasBadWords && !processActionService.FriendChat(friendId, message))
            return false;
        AddMessage(friendId, message, fromMe: true);
        Publish(new FriendUpdatedSignal(friend));
        return true;
    }

    public void MarkChatRead(IFriend friend)
    {
        // MarkRead is true only if something unread became read, so opening a chat that was
        // already read sends no signal.
        if (chatHistory.MarkRead(friend) && AnyById(friend.Id) is { } entry)
            Publish(new FriendUpdatedSignal(entry));
    }

    public void ClearChatHistory() => chatHistory.Clear();

    public void OnAccountRemoved() => chatHistory.Remove();
}
