/*
 * Builds a request that carries the offered permissions as an integer and, if there is one, a
 * message.
 */
using Voxmoor.Model.Core;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Action.Friendship;

/// <summary>Asks a user for friendship.</summary>
public sealed class FriendshipRequestAction : ProtoAction
{
    public FriendshipRequestAction(long targetUserId, string? message, FriendPermissions permissions)
        : base(MessageType.FriendshipRequestAction, ApplicationState.LoggedIn | ApplicationState.OnMap)
    {
        var request = new pFriendshipRequestAction { TargetUserId = targetUserId, Permissions = (int)permissions };
        // Null, empty or blank text leaves the field unset; other text is sent untrimmed.
        if (!string.IsNullOrWhiteSpace(message))
            request.Message = message;
        Msg.FriendshipRequestAction = request;
    }
}
