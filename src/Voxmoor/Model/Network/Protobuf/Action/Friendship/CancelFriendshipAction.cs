/*
 * Names the other user by ID in the FriendId field, and works for both the LoggedIn and OnMap
 * states.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Friendship;

/// <summary>Ends a friendship.</summary>
public sealed class CancelFriendshipAction : ProtoAction
{
    public CancelFriendshipAction(long userId)
        : base(MessageType.CancelFriendshipAction, ApplicationState.LoggedIn | ApplicationState.OnMap) =>
        Msg.CancelFriendshipAction = new pCancelFriendshipAction { FriendId = userId };
}
