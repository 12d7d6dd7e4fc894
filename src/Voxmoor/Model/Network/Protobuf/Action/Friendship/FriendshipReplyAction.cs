/*
 * Uses one message for both answers: IsAccepted tells them apart, and the permissions are written
 * as an integer in either case, even when the request is declined.
 */
using Voxmoor.Model.Core;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Friendship;

/// <summary>Answers a request for friendship.</summary>
public sealed class FriendshipReplyAction : ProtoAction
{
    public FriendshipReplyAction(long targetUserId, bool isAccepted, FriendPermissions permissions)
        : base(MessageType.FriendshipReplyAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.FriendshipReplyAction = new pFriendshipReplyAction
        {
            TargetUserId = targetUserId,
            IsAccepted = isAccepted,
            Permissions = (int)permissions,
        };
}
