/*
 * Addresses the friend by ID and sends text and invitation flag in one message, so an invitation
 * is a chat message with InvitesToPlay set.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Friendship;

/// <summary>Writes to a friend.</summary>
public sealed class FriendChatAction : ProtoAction
{
    public FriendChatAction(long targetUserId, string message, bool invitesToPlay)
        : base(MessageType.FriendChatAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.FriendChatAction = new pFriendChatAction
        {
            FriendId = targetUserId,
            Message = message,
            InvitesToPlay = invitesToPlay,
        };
}
