/*
 * Turns clicks in the friends window into calls, so that views depend on this contract and not on
 * the class that acts on them. OnFriendshipRequestClicked takes a User, because somebody found by
 * search has no friend entry yet. Only OnSendChatClicked returns a value, from which the caller
 * learns whether the typed text is still needed.
 */
using Voxmoor.Model.Core;

namespace Voxmoor.Module.Friendship.Controller;

/// <summary>What the friends window and its rows ask for.</summary>
public interface IFriendshipController
{
    void OnFindUsersClicked(string text);

    void OnFriendshipRequestClicked(User user);

    void OnFriendshipReplyClicked(IFriend candidate);

    /// <returns>False when the message is still to be sent.</returns>
    bool OnSendChatClicked(IFriend? friend, string? message);

    void OnUserInfoClicked(IFriend? friend);

    void OnInviteToClanClicked(IFriend friend);

    void OnReviewInvitationToPlayClicked(IFriend friend);

    void OnCancelFriendshipClicked(IFriend friend);

    void OnTeleportClicked(IFriend friend);

    void OnInviteToPlayClicked(IFriend friend);

    void OnFavoriteToggleClicked(IFriend friend);

    void OnSelectClicked(long userId);

    void OnEditChunksPermissionClicked(IFriend friend);

    void OnEditTeleportPermissionClicked(IFriend friend);

    void OnReviewRequestedPermissionsClicked(IFriend friend);

    void MarkChatRead(IFriend friend);

    void OnShowChatWidgetClicked();

    void OnShowSettingsWidgetClicked();
}
